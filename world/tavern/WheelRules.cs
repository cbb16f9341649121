namespace VantorGames.World.Features;

/// <summary>The wheel of fortune.</summary>
internal static class WheelRules
{
    private const int Mushroom = 0;
    private const int Item = 5;
    private const int LargeSilver = 4;

    public static RequestTable Requests { get; } = new() { ["WheelOfFortune"] = Spin };

    public static void BeginDay(Hero hero) => hero.LuckyTurnsToday = 0;

    private static void Spin(Call call)
    {
        var hero = call.Hero;
        int most = hero.Enjoys(SpecialSubEvent.LuckyDay) ? Wheel.EventMaxTurns : Wheel.DefaultMaxTurns;
        call.Need(hero.LuckyTurnsToday < most, "no more turns today");
        switch ((WheelTurnType)call.Number(0, 0, (int)WheelTurnType.FreeTurn))
        {
            case WheelTurnType.LuckyCoins:
                call.Pay(Resource.LuckyCoins, Prices.WheelTurn);
                break;
            case WheelTurnType.UseMushroom:
                call.Pay(Resource.Mushrooms, 1);
                break;
            default:
                call.Need(call.Now > hero.LuckyNextFreeTurn);
                hero.LuckyNextFreeTurn = Days.GetEnd(call.Now);
                break;
        }
        hero.LuckyTurnsToday++;
        TaskRules.Count(hero, RewardTrackTaskType.WheelTurns);
        int field = call.Chance.Next(WheelFields.Count);
        if (field == Item && !hero.HasRoom) field = LargeSilver;
        if (field == Mushroom) AchievementRules.Advance(hero, AchievementType.MRBIGWHEEL);
        var (result, amount) = Win(hero, field, call.Chance);
        call.Say("wheelresult", $"{result}/{amount}");
    }

    private static (int Field, long Amount) Win(Hero hero, int field, Random chance)
    {
        bool isNew = hero.WheelType != WheelType.Normal;
        if (field == Item)
        {
            int place = hero.FreePlace;
            hero.Store(hero.Enjoys(SpecialSubEvent.EpicGamble) ? Wares.Find(hero, Quality.Epic, chance) : Wares.Find(hero, chance));
            return (field, place + 1);
        }
        if (field == WheelFields.Fruit && isNew)
        {
            int fruit = chance.Next(5);
            hero.Gain(Resource.Fruit + fruit, hero.GetFactor(Resource.Fruit));
            return (WheelFields.KnownFruit, ItemPictures.FirstFruit + fruit);
        }
        long silver = Growth.SilverOfQuest(hero.Level), exp = Growth.ExpOfQuest(hero.Level), material = 2 * hero.Level;
        (Resource? kind, long amount) = field switch
        {
            Mushroom => (Resource.Mushrooms, 1L),
            1 => isNew ? (Resource.Arcane, 1 + hero.Level / 20) : (Resource.Wood, material),
            2 => ((Resource?)null, exp),
            3 => (Resource.Stone, material),
            LargeSilver => (Resource.Silver, 2 * silver),
            6 => (Resource.Wood, 3 * material),
            7 => (null, exp / 3),
            8 => (Resource.Stone, 3 * material),
            _ => isNew ? (Resource.Souls, material) : (Resource.Silver, silver / 2),
        };
        amount *= kind is { } prize ? hero.GetFactor(prize) : hero.GetFactor(SpecialSubEvent.XP);
        if (kind is { } resource) hero.Gain(resource, amount);
        else Growth.GainExp(hero, amount);
        return (field, amount);
    }
}
