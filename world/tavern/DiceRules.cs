namespace VantorGames.World.Features;

/// <summary>Five dice: three of a kind win, and what they show decides what.</summary>
internal static class DiceRules
{
    private const int LevelsOfDie = 10;

    private static readonly Dictionary<int, Resource> Prizes = new()
    {
        [DiceThrows.Gold] = Resource.Silver, [DiceThrows.Stone] = Resource.Stone, [DiceThrows.Wood] = Resource.Wood,
        [DiceThrows.Souls] = Resource.Souls, [DiceThrows.Splinters] = Resource.Arcane, [DiceThrows.Hourglasses] = Resource.HourGlasses,
    };

    public static RequestTable Requests { get; } = new() { ["RollDice"] = Roll };

    /// <summary>The first roll lies on the table until the game is over, even for who comes back later.</summary>
    public static Report[] Reports { get; } =
    [
        (_, hero) => hero.Dice[0] == 0 ? null : Describe(hero.Dice),
        // It grows with the hero, and dice that are named once more would count as the second throw.
        (_, hero) => hero.Dice[0] == 0 ? null : DescribePrize(hero, hero.Dice),
    ];

    public static void BeginDay(Hero hero) => hero.DiceRollsLeft =
        hero.Enjoys(SpecialSubEvent.LuckyDay) ? Tavern.DiceRollPerDayEvent : Tavern.DiceRollPerDay;

    private static void Roll(Call call)
    {
        var hero = call.Hero;
        var pay = (PayType)call.Number(0, 0, (int)PayType.Hourglass);
        long[] kept = [.. Enumerable.Range(1, hero.Dice.Length).Select(i => (long)call.Number(i, 0, DiceThrows.Sides))];
        if (hero.Dice[0] == 0)
        {
            call.Need(kept.All(die => die == 0) && hero.DiceRollsLeft > 0, "no more turns today");
            if (pay == PayType.None)
            {
                call.Need(call.Now > hero.NextFreeDiceRoll);
                hero.NextFreeDiceRoll = Days.GetEnd(call.Now);
            }
            else call.Pay(pay == PayType.Mushroom ? Resource.Mushrooms : Resource.HourGlasses, 1);
            hero.DiceRollsLeft--;
            Throw(hero.Dice, call.Chance);
            TaskRules.Count(hero, RewardTrackTaskType.DiceRolls);
            return;
        }
        call.Need(pay == PayType.None && kept.Zip(hero.Dice).All(die => die.First == 0 || die.First == die.Second));
        // A thing needs a place, and the dice lie there until he has made one.
        call.Need(hero.HasRoom || !IsEpic(hero, Resource.Silver) || !DiceThrows.MayWinGold(kept), Refusals.BackpackFull);
        if (call.Refusal != null) return;
        bool isClaimed = !kept.Contains(0);
        Throw(kept, call.Chance);
        if (kept.Distinct().Count() == 1) AchievementRules.Advance(hero, AchievementType.DICE5);
        if (!isClaimed) call.Messages.Add(Describe(kept));
        // Whoever takes it right after midnight sees what it is worth now.
        if (DescribePrize(hero, kept) is { } won) call.Messages.Add(won);
        if (GetPrize(hero, kept) is { } prize) Give(call, Prizes[prize.Type], prize.Amount);
        Array.Clear(hero.Dice);
    }

    private static bool IsEpic(Hero hero, Resource prize) =>
        prize == Resource.Silver && hero.Enjoys(SpecialSubEvent.EpicGamble);

    /// <summary>An epic prize is a thing, and the more dice have won it, the higher its level.</summary>
    private static void Give(Call call, Resource prize, long amount)
    {
        var hero = call.Hero;
        if (!IsEpic(hero, prize))
        {
            hero.Gain(prize, amount);
            return;
        }
        int place = hero.FreePlace;
        hero.TryAddItem(Wares.Find(hero, Quality.Epic, call.Chance, LevelsOfDie * (amount - 1)));
        // The client shows what lies in the first place as the prize.
        hero.Stored(0).Swap(hero.Stored(place));
    }

    /// <summary>Only dice that nobody has kept.</summary>
    private static void Throw(long[] dice, Random chance)
    {
        for (int i = 0; i < dice.Length; i++)
            if (dice[i] == 0) dice[i] = chance.Next(DiceThrows.Sides) + 1;
    }

    private static string Describe(long[] dice) => $"dicestatus:{string.Join('/', dice)}";

    private static string? DescribePrize(Hero hero, long[] dice) =>
        GetPrize(hero, dice) is { } prize ? $"dicereward:{prize.Type}/{prize.Amount}" : null;

    private static (int Type, long Amount)? GetPrize(Hero hero, long[] dice)
    {
        for (int side = 1; side <= DiceThrows.Sides; side++)
        {
            int count = dice.Count(die => die == side);
            if (count < DiceThrows.Needed) continue;
            if (IsEpic(hero, Prizes[side - 1])) return (side - 1, count - DiceThrows.Needed + 1);
            // A fourth and a fifth of a kind are worth four times as much each.
            long factor = 1 << 2 * (count - DiceThrows.Needed);
            return (side - 1, factor * hero.GetFactor(Prizes[side - 1]) * Prizes[side - 1] switch
            {
                Resource.Silver => Growth.SilverOfQuest(hero.Level),
                Resource.HourGlasses => 1,
                Resource.Arcane => 1 + hero.Level / 20,
                _ => 5 * hero.Level,
            });
        }
        return null;
    }
}
