namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What three or more dice of one value win. The type of a reward is that value, counted from 0.</summary>
public static class DiceRewards
{
    public const int None = -1, RewardGoldOrEpic = DiceThrows.Gold, RewardStone = DiceThrows.Stone, RewardWood = DiceThrows.Wood,
        RewardSouls = DiceThrows.Souls, RewardArcane = DiceThrows.Splinters, RewardHourglass = DiceThrows.Hourglasses;

    /// <summary>The amount of an epic prize: 1 for three of a kind, and one more for each further die.</summary>
    public const int MostEpic = 3;

    private static readonly Dictionary<int, (Sign Sign, SpecialSubEvent Event)> All = new()
    {
        [RewardGoldOrEpic] = (Sign.Gold, SpecialSubEvent.Gold),
        [RewardStone] = (Sign.Stone, SpecialSubEvent.Fortress),
        [RewardWood] = (Sign.Wood, SpecialSubEvent.Fortress),
        [RewardSouls] = (Sign.Soul, SpecialSubEvent.Underworld),
        [RewardArcane] = (Sign.Splinter, SpecialSubEvent.Blacksmith),
        [RewardHourglass] = (Sign.Hourglass, SpecialSubEvent.Hourglass),
    };

    /// <summary>What a roll of the server wins, and how many dice show it.</summary>
    public static (int Type, int Factor) Read(long[] roll)
    {
        for (int type = 0; type < DiceThrows.Sides; type++)
            if (roll.AsSpan().Count(type + 1L) is >= DiceThrows.Needed and var count) return (type, count);
        return (None, 0);
    }

    public static bool IsEpic(int type, SpecialSubEvent events) => type == RewardGoldOrEpic && events.HasFlag(SpecialSubEvent.EpicGamble);

    public static Sign SignOf(int type, SpecialSubEvent events) => IsEpic(type, events) ? Sign.Chest : All[type].Sign;

    /// <summary>0 where no event raises it.</summary>
    public static long GetEventMultiplier(int type, SpecialSubEvent events) =>
        type == None || IsEpic(type, events) || !events.HasFlag(All[type].Event) ? 0 : SpecialEventProvider.GetSubEventMultiplicator(All[type].Event);

    public static string Describe(int type, long amount, SpecialSubEvent events) => type switch
    {
        _ when IsEpic(type, events) => LocaProvider.Localize($"dice_epic_reward_{amount}"),
        RewardGoldOrEpic => ResourceLocaHelper.LocalizeCoinsIconFirst(amount, showSilver: true),
        RewardStone => ResourceLocaHelper.LocalizeStoneSmall(amount),
        RewardWood => ResourceLocaHelper.LocalizeWoodSmall(amount),
        RewardSouls => ResourceLocaHelper.LocalizeSouls(amount, showZero: true),
        RewardArcane => ResourceLocaHelper.LocalizeArcaneIconFirst(amount, showZero: true),
        RewardHourglass => ResourceLocaHelper.LocalizeHourglassIconFirst(amount),
        _ => ""
    };
}
