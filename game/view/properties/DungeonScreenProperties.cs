/*
 * Carries the choice of world, dungeon or pet dungeon to the screens that show it, mostly as
 * immutable records that are compared by value.
 */
namespace VantorGames.HarnockAndZindle.View;

public enum DungeonScreenMode { Empty = 0, RequireNewKeys = 1, NewKeyDungeon = 2, NextDungeon = 3, NextEnemy = 4, Default = 5 }

public sealed record DungeonsOverviewProperties(DungeonCardType WorldType, bool IsUnlock) : IScreenProperties;

public sealed record DungeonsScreenProperties(bool IsShadow, DungeonType DungeonToSelect, DungeonScreenMode DungeonScreenMode) : IScreenProperties
{
    /// <summary>
    /// Not a constructor argument, so it is 0 until set; it still counts when two of these records
    /// are compared.
    /// </summary>
    public int DungeonOpenedIndex { get; set; }
}

public sealed record PreDungeonsScreenProperties(DungeonType Type, bool IsShadow, DungeonScreenMode DungeonScreenMode) : IScreenProperties;
public sealed record DungeonScreenProperties(DungeonType DungeonType, bool IsShadow, DungeonScreenMode ScreenMode) : IScreenProperties;
public sealed record PetDungeonScreenProperties(PetType PetType, int PetID) : IScreenProperties;
