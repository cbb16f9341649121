namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>By their numbers monsters are known, and who fights like one.</summary>
public static class MonsterPictures
{
    /// <summary>The player meets himself.</summary>
    public const int OwnHero = -1;
    public const int FirstCompanion = 391;
    public const int LastCompanion = 393;
}
