namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>Seconds until the next free fight.</summary>
public static class Pauses
{
    public const int Arena = 10 * Periods.Minute;
    public const int Dungeon = Periods.Hour;
}
