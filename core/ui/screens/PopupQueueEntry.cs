namespace VantorGames.Core.UI.Screens;

/// <summary>A dialog that waits until nothing is in its way. It stays at the head of the queue while it is shown.</summary>
public readonly record struct PopupQueueEntry(ScreenType ScreenType, PopupType PopupType, Func<AScreen?> ShowAction);
