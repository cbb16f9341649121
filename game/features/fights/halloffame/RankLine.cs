namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How somebody in a list is related to the player.</summary>
public enum RankTie { None, Own, OwnGuild, Attacked }

/// <summary>One place of a hall of fame, as its row shows it.</summary>
/// <param name="Other">The guild, its leader, or the world.</param>
/// <param name="Number">Whatever the list counts beside the honour.</param>
public sealed record RankLine(long Rank, string Name, string Other, long Number, long Honour)
{
    public Class? Class { get; init; }
    public string Country { get; init; } = "";
    public RankTie Tie { get; init; }
}
