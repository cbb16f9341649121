/*
 * Holds the chests and resources for a span of levels as an immutable value. It can be built from
 * a row of ten numbers, asked for its chests by type, or turned into a list of rewards. The
 * default value holds only zeros and gives an empty list.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

/// <summary>The daily chests from one level to another, and what they hold together.</summary>
public readonly record struct GuildTournamentDailyReward(
    long StartLevel, long EndLevel, long GoldChests, long FortressChests, long BlackSmithChests,
    long Gold, long Wood, long Stone, long Arcane, long Metal)
{
    /// <summary>
    /// The order must match the parameters above. Fewer than ten values throw; further ones are
    /// ignored.
    /// </summary>
    public GuildTournamentDailyReward(ReadOnlySpan<long> values)
        : this(values[0], values[1], values[2], values[3], values[4], values[5], values[6], values[7], values[8], values[9]) { }

    public long GetChestCount(int type) => type switch
    {
        0 => GoldChests,
        1 => FortressChests,
        2 => BlackSmithChests,
        _ => 0,
    };

    public List<GuildTournamentReward> ToRewardList()
    {
        var rewards = new List<GuildTournamentReward>();
        Add(GuildTournamentRewardType.Gold, Gold);
        Add(GuildTournamentRewardType.Wood, Wood);
        Add(GuildTournamentRewardType.Stone, Stone);
        Add(GuildTournamentRewardType.Arcane, Arcane);
        Add(GuildTournamentRewardType.Metal, Metal);
        return rewards;

        void Add(GuildTournamentRewardType type, long amount)
        {
            // Leaves out empty resources, so the list holds just what there is.
            if (amount > 0) rewards.Add(new GuildTournamentReward(type, GuildTournamentAmountType.Fixed, amount));
        }
    }
}
