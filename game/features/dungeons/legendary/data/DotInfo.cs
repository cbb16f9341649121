using VantorGames.Core.Helper;
using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a boss stands on the card of his floor.</summary>
public sealed record DotBossOverviewInfo(int Id, Vector2 Size, Vector2 Position);

/// <summary>The look of a theme. Levels count from 0; places are anchors on the painting: left, bottom, right, top.</summary>
public sealed class DotInfo
{
    public required SKColorF TintLevel01 { get; init; }
    public required SKColorF TintLevel02 { get; init; }
    public required SKColorF TintLevel03 { get; init; }
    public required SKColorF TintLevel04a { get; init; }
    public required SKColorF TintLevel04b { get; init; }
    /// <summary>For each level, the turn of the flames' hue and their saturation.</summary>
    public required (float Hue, float Saturation)[] HsvLevels { get; init; }
    /// <summary>All places of torches are by <see cref="GetIndex"/>.</summary>
    public required Vector4[] DoorLeftTorchPos { get; init; }
    public required Vector4[] DoorCenterTorchPos { get; init; }
    public required Vector4[] DoorRightTorchPos { get; init; }
    public required Vector4[] CorridorLeftTorchPos { get; init; }
    public required Vector4[] CorridorRightTorchPos { get; init; }
    public required Vector4[] RoomLeftTorchPos { get; init; }
    public required Vector4[] RoomRightTorchPos { get; init; }
    public required DotBossOverviewInfo[] Bosses { get; init; }

    /// <summary>Only the floors of the party differ in where their fire burns.</summary>
    public static int GetIndex(IADungeonType dungeonType, int currentLevel, int look) =>
        dungeonType != IADungeonType.Birthday ? 0 : FloorOf(currentLevel, look);

    /// <summary>The light of the floor on whatever stands in it.</summary>
    public SKColorF GetDungeonLevelColor(int level, int look) => FloorOf(level, look) switch
    {
        1 => TintLevel02,
        2 => TintLevel03,
        3 => TintLevel04a,
        4 => TintLevel04b,
        _ => TintLevel01,
    };

    public float GetTorchHue(int level) => HsvOf(level).Hue;
    public float GetTorchSaturation(int level) => HsvOf(level).Saturation;

    public void SetDoorRoomTorches(
        LayoutRect leftTorch, LayoutRect middleTorch, LayoutRect rightTorch, IADungeonType dungeonType, int currentLevel, int look)
    {
        int index = GetIndex(dungeonType, currentLevel, look);
        leftTorch.Span(DoorLeftTorchPos[index]);
        middleTorch.Span(DoorCenterTorchPos[index]);
        rightTorch.Span(DoorRightTorchPos[index]);
    }

    public void SetCorridorTorches(LayoutRect leftTorch, LayoutRect rightTorch, IADungeonType dungeonType, int currentLevel, int look)
    {
        leftTorch.Span(CorridorLeftTorchPos[GetIndex(dungeonType, currentLevel, look)]);
        rightTorch.Span(CorridorRightTorchPos[GetIndex(dungeonType, currentLevel, look)]);
    }

    public void SetRoomTorches(LayoutRect leftTorch, LayoutRect rightTorch, IADungeonType dungeonType, int currentLevel, int look)
    {
        leftTorch.Span(RoomLeftTorchPos[GetIndex(dungeonType, currentLevel, look)]);
        rightTorch.Span(RoomRightTorchPos[GetIndex(dungeonType, currentLevel, look)]);
    }

    public void GetBossOverviewAnchor(LayoutRect bossImage, int curID)
    {
        if (Array.FindLast(Bosses, boss => boss.Id == curID) is { } found) (bossImage.SizeDelta, bossImage.Position) = (found.Size, found.Position);
    }

    private static int FloorOf(int level, int look) => level switch
    {
        1 or 2 => level,
        3 => look == DungeonRuns.CakeLook ? 3 : 4,
        _ => 0,
    };

    private (float Hue, float Saturation) HsvOf(int level) => level >= 0 && level < HsvLevels.Length ? HsvLevels[level] : (0, 1);
}

/// <summary>Rectangles on the painting of a <see cref="DotView"/>, as anchors: left, bottom, right, top.</summary>
internal static class DotAnchors
{
    /// <summary>Measured from the upper left corner of the painting.</summary>
    public static Vector4 Of(float middle, float foot, float width, float height) => new(
        (middle - width / 2) / DotView.Width, 1 - foot / DotView.Height, (middle + width / 2) / DotView.Width, 1 - (foot - height) / DotView.Height);

    public static Vector4 Of(LayoutRect rect) => new(rect.AnchorMin, rect.AnchorMax.X, rect.AnchorMax.Y);

    public static void Span(this LayoutRect rect, Vector4 anchors)
    {
        rect.SetAnchors(new(anchors.X, anchors.Y), new(anchors.Z, anchors.W));
        (rect.SizeDelta, rect.Position) = (Vector2.Zero, Vector2.Zero);
    }
}
