namespace VantorGames.HarnockAndZindle.Models;

public enum UnlockType
{
    None = 0, MirrorShards = 1, WheelOfFortune = 2, Toilet = 3, Underworld = 4, Album = 5, HolyGrail = 6, Doll = 7,
    PetNest = 20, Pet = 21, Dungeon = 30, ShadowDungeon = 31, SinglePortal = 32, Fortress = 1000, Witch = 1001,
    Blacksmith = 1002, IdleGame = 1003, MirrorCompleted = 1004,
}

/// <summary>A feature or reward that the server has just opened to the player.</summary>
public sealed record Unlock(UnlockType Type, int ID);
