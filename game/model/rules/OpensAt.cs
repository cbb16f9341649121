namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>The levels of a hero at which places and features open to him.</summary>
public static class OpensAt
{
    /// <summary>Somebody has left one by the road.</summary>
    public const int Album = 6;
    public const int Mail = 10;
    public const int DailyQuest = 10;
    public const int Dungeons = 10;
    public const int Tournament = 10;
    public const int Guild = 15;
    public const int Fortress = 25;
    public const int Mirror = 50;
    public const int LegendaryDungeon = 50;
    /// <summary>Somebody sells one.</summary>
    public const int Doll = 56;
    public const int Witch = 66;
    public const int Pets = 75;
    public const int HolyGrail = 85;
    public const int Blacksmith = 90;
    /// <summary>The hero's own, and that of his guild.</summary>
    public const int Portal = 99;
    public const int Toilet = 100;
    public const int IdleGame = 105;
    /// <inheritdoc cref="Doll"/>
    public const int NewWheel = 118;
    public const int Underworld = 125;
    public const int Tower = 125;
    public const int Whirlwind = 130;
    public const int ShadowWorld = 140;
    public const int Stage = 222;
}
