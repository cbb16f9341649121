namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The places of a guild: some hold members, and some wait for them.</summary>
public static class GuildPlaces
{
    public const int Count = 50;
    /// <summary>In place of a member: somebody may come in.</summary>
    public const int Open = -1;
    /// <summary>Added to the level of whoever has signed up.</summary>
    public const int JoinsAttack = 1000, JoinsDefense = 2 * JoinsAttack;
}
