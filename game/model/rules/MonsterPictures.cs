namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Numbers among those of the monsters that stand for the hero himself and for his companions.</summary>
public static class MonsterPictures
{
    /// <summary>The player meets himself.</summary>
    public const int OwnHero = -1;
    public const int FirstCompanion = 391;
    public const int LastCompanion = 393;
    /// <summary>The tenants of the tower follow each other from floor to floor.</summary>
    public const int FirstInTower = 400;
}
