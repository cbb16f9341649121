/*
 * Small records for rewards, snacks and brackets; all but the bracket are plain immutable values.
 */
namespace VantorGames.HarnockAndZindle.Common.Models;

public readonly record struct GuildTournamentReward(GuildTournamentRewardType Type, GuildTournamentAmountType AmountType, long Amount);

public readonly record struct GuildTournamentSnack(
    GuildTournamentSnackType Type, GuildTournamentSnackRarity Rarity, long Amount, long Power)
{
    /// <summary>
    /// False for the default value, which stands for no snack after a reset.
    /// </summary>
    public bool IsActive => Amount > 0;
    public bool IsEpic => Rarity == GuildTournamentSnackRarity.Epic;
}

public readonly record struct GuildTournamentSnackPurchaseData(GuildTournamentSnack Snack, long Cost);

/// <summary>The ranks from <paramref name="RankStart"/> to <paramref name="RankEnd"/> that share their final rewards.</summary>
public sealed record GuildTournamentBracket(int Number, int RankStart, int RankEnd)
{
    /// <summary>
    /// Compared by reference, so two brackets with equal ranks are still unequal.
    /// </summary>
    public List<GuildTournamentReward> Rewards { get; } = [];
    /// <summary>
    /// Both ends count: ranks 4 to 10 make 7.
    /// </summary>
    public int Size => RankEnd - RankStart + 1;
}
