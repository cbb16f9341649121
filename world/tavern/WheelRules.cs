/*
 * Runs one turn of the wheel per request: Spin checks the daily limit, takes the payment, draws a
 * field and tells the client the result. GetFields narrows the draw to prizes the hero has a use
 * for, and Win hands the prize over. What a field holds depends on the hero's WheelType, so prizes
 * are compared by name and not by field number.
 */
namespace VantorGames.World.Features;

/// <summary>The wheel of fortune.</summary>
internal static class WheelRules
{
    private const string Thing = "surprise";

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
            // The next free turn has to wait until the day of this one is over. It counts towards
            // the daily limit like a paid one.
            default:
                call.Need(call.Now > hero.LuckyNextFreeTurn);
                hero.LuckyNextFreeTurn = Days.GetEnd(call.Now);
                break;
        }
        hero.LuckyTurnsToday++;
        TaskRules.Count(hero, RewardTrackTaskType.WheelTurns);
        int field = call.Chance.GetItems(GetFields(hero), 1)[0];
        // An item needs a free place, so without one the turn pays out the field MuchGold instead.
        if (GetPrize(hero, field) == Thing && !hero.HasRoom) field = WheelFields.MuchGold;
        var (result, amount) = Win(hero, field, call.Chance);
        call.Say("wheelresult", $"{result}/{amount}");
    }

    /// <summary>The wheel never stops at what he cannot spend yet.</summary>
    private static int[] GetFields(Hero hero) =>
        [.. Enumerable.Range(0, WheelFields.Count).Where(field => GetKind(GetPrize(hero, field)) is not { } kind || hero.HasUseFor(kind))];

    /// <summary>
    /// Null for the surprise, pet food and experience: GetFields then keeps the field without
    /// asking for a use, and Win takes what is left as experience.
    /// </summary>
    private static Resource? GetKind(string prize) => prize switch
    {
        "mushroom" => Resource.Mushrooms,
        "arcane" => Resource.Arcane,
        "souls" => Resource.Souls,
        "wood_small" or "wood_large" => Resource.Wood,
        "stones_small" or "stones_large" => Resource.Stone,
        "gold_small" or "gold_large" => Resource.Silver,
        _ => null
    };

    private static string GetPrize(Hero hero, int field) => WheelFields.GetPrize(field, hero.WheelType);

    private static (int Field, long Amount) Win(Hero hero, int field, Random chance)
    {
        string prize = GetPrize(hero, field);
        if (prize == Thing)
        {
            // Read before the item goes in, since the free place is another one afterwards.
            int place = hero.FreePlace;
            hero.TryAddItem(hero.Enjoys(SpecialSubEvent.EpicGamble) ? Wares.Find(hero, Quality.Epic, chance) : Wares.Find(hero, chance));
            return (field, place + 1);
        }
        if (prize is "petfood" or "petfoodnew")
        {
            int fruit = chance.Next(5);
            hero.Gain(Resource.Fruit + fruit, hero.GetFactor(Resource.Fruit));
            // The client gets a picture here instead of an amount, and KnownFruit whichever pet
            // food field was drawn.
            return (WheelFields.KnownFruit, ItemPictures.FirstFruit + fruit);
        }
        if (prize == "mushroom") AchievementRules.Advance(hero, AchievementType.MRBIGWHEEL);
        long silver = Growth.SilverOfQuest(hero.Level), exp = Growth.ExpOfQuest(hero.Level), material = 2 * hero.Level;
        // At level 10 material is 20, so a large load of wood or stones is 60 before the factor. A
        // prize without a line of its own pays the full experience of a quest.
        long amount = prize switch
        {
            "mushroom" => 1,
            "arcane" => hero.Level,
            "souls" or "wood_small" or "stones_small" => material,
            "wood_large" or "stones_large" => 3 * material,
            "gold_small" => silver / 2,
            "gold_large" => 2 * silver,
            "exp_small" => exp / 3,
            _ => exp
        };
        var kind = GetKind(prize);
        amount *= kind is { } won ? hero.GetFactor(won) : hero.GetFactor(SpecialSubEvent.XP);
        if (kind is { } resource) hero.Gain(resource, amount);
        else Growth.GainExp(hero, amount);
        return (field, amount);
    }
}
