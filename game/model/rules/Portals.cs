namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The portals of heroes and guilds lead to as many demons.</summary>
public static class Portals
{
    public const int Levels = 50;
    public const int LevelsOfAct = 10;
    /// <summary>The pictures of the demons follow one another.</summary>
    public const int FirstDemon = 550;
    public const int FirstDemonOfGuild = 500;
}
