namespace VantorGames.HarnockAndZindle.Models;

/// <summary>A buff or debuff of the legendary dungeon. Durations count rooms.</summary>
public readonly record struct DungeonBuff(DungeonBuffType Type, int OriginalDuration, int Duration, int Power)
{
    /// <summary>The server sends duration and power as one number.</summary>
    public DungeonBuff(DungeonBuffType type, int combined, int originalDuration)
        : this(type, originalDuration, combined / Dungeons.BuffDurationMultiplier, combined % Dungeons.BuffDurationMultiplier) { }
}

public readonly record struct DungeonMerchantItem(DungeonBuffType Type, int Duration, int Power, int KeyPrice)
{
    public DungeonMerchantItem(DungeonBuffType type, int combined, int keyPrice)
        : this(type, combined / Dungeons.BuffDurationMultiplier, combined % Dungeons.BuffDurationMultiplier, keyPrice) { }
}

public readonly record struct GemOfFateData(
    DungeonGemOfFate Type,
    DungeonGemOfFateEffect PositiveEffect, int PositiveValue,
    DungeonGemOfFateEffect NegativeEffect, int NegativeValue,
    DungeonGemOfFateGenerationEffect GenEffect)
{
    /// <summary>So many are held, and so many offered.</summary>
    public const int Places = 3;
    /// <summary>As many numbers tell of each.</summary>
    public const int Size = 6;

    public static GemOfFateData Read(ReadOnlySpan<long> values) => new(
        (DungeonGemOfFate)values[0], (DungeonGemOfFateEffect)values[1], (int)values[2],
        (DungeonGemOfFateEffect)values[3], (int)values[4], (DungeonGemOfFateGenerationEffect)values[5]);

    public long[] Write() => [(long)Type, (long)PositiveEffect, PositiveValue, (long)NegativeEffect, NegativeValue, (long)GenEffect];
}

/// <summary>A special room of a floor, as the floor map shows it.</summary>
public readonly record struct DungeonFloorExtraData(DungeonStep StepType, bool HasBeenVisited);

/// <summary>The rooms from <paramref name="startRoom"/> to the boss in <paramref name="endRoom"/>.</summary>
public sealed class DungeonFloorData(int startRoom, int endRoom, int bossFaceID, int extraCount)
{
    public int StartRoom => startRoom;
    public int EndRoom => endRoom;
    public int BossFaceID => bossFaceID;
    public DungeonFloorExtraData[] Extra { get; } = new DungeonFloorExtraData[extraCount];

    public int Rooms => endRoom - startRoom + 1;
    public bool IsActive(int room) => startRoom <= room && room <= endRoom;
    public bool InfoIsVisible(int room) => room <= endRoom;
    public bool HasAreaStarted(int current) => current >= startRoom;
    public bool IsAreaFinished(int current) => current > endRoom;
}
