namespace VantorGames.Engine.Content;

/// <summary>
/// Marks pictures of a set that a screen can open without, since it shows few of them at first. Each is painted when the scene first shows
/// it. All others are painted with their set.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
public sealed class PaintedWhenSeenAttribute : Attribute;
