namespace VantorGames.HarnockAndZindle.View;

public enum DotOverviewMode { Default = 0, BossVictory = 1, Death = 2 }

/// <summary>The map of the floors.</summary>
public sealed record DotOverviewProperties(DotOverviewMode Mode, int GemOfFateIndex, int StartRoom, int EndRoom) : IScreenProperties;

public sealed record DotModeSelectScreenProperties(bool OpenedFromEndScreen) : IScreenProperties;

/// <param name="IsRespawn">The run has just gone on after a death.</param>
/// <param name="OpenedFromInteraction">It comes after a finished room, whose effects are still to be shown.</param>
public sealed record DungeonDoorsScreenProperties(bool IsRespawn, bool OpenedFromInteraction) : IScreenProperties;

/// <param name="OpenedFromInteraction">The player has just come through a door.</param>
/// <param name="DoorType">What stood on that door.</param>
public sealed record DungeonRoomScreenProperties(bool OpenedFromInteraction, DungeonStep DoorType) : IScreenProperties;

public sealed record DotMultiRewardProperties(Action? OnAllItemsHandled, bool Animate, bool Legendary) : IScreenProperties;
