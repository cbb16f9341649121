/*
 * Defines the immutable rows of the rankings, which differ in their details but share a name, a
 * rank and a time. ARanking works through IRankItem alone: it files each row under its rank and
 * its name, and judges its age by the time.
 */
namespace VantorGames.HarnockAndZindle.RankingModel;

/// <summary>A row of a hall of fame as the server sent it at <see cref="TimeStamp"/>.</summary>
public interface IRankItem
{
    /// <summary>
    /// Used in lower case as a key, so names that differ only in case replace one another.
    /// </summary>
    string Name { get; }
    long Rank { get; }
    /// <summary>
    /// Compared with the estimated server time, so it must use the same clock and unit.
    /// </summary>
    long TimeStamp { get; }
}

public sealed record HeroRank(
    long Rank, string PlayerName, string GuildName, int Level, int Honor, Class PlayerClass, string Country, long TimeStamp) : IRankItem
{
    public string Name => PlayerName;
}

public sealed record GuildRank(
    long Rank, string GuildName, string LeaderName, int Member, int Honor, bool IsAttackable, long TimeStamp) : IRankItem
{
    /// <summary>
    /// Guild rows are found by the guild, not by its leader.
    /// </summary>
    public string Name => GuildName;
}

public sealed record FortressRank(long Rank, string PlayerName, string GuildName, int Upgrade, int Honor, long TimeStamp) : IRankItem
{
    public string Name => PlayerName;
}

public sealed record UnderworldRank(long Rank, string PlayerName, string GuildName, int Level, int Honor, long TimeStamp) : IRankItem
{
    public string Name => PlayerName;
}

public sealed record PetsRank(long Rank, string PlayerName, string GuildName, int Number, int Honor, long TimeStamp) : IRankItem
{
    public string Name => PlayerName;
}

public sealed record GuildTournamentRank(long Rank, string GuildName, int Points, long TimeStamp) : IRankItem
{
    public string Name => GuildName;
}
