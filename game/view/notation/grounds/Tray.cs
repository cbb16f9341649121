namespace VantorGames.HarnockAndZindle.View;

/// <summary>A hollow inside a panel, for one thing or one result.</summary>
public sealed class Tray(params ReadOnlySpan<Node> children) : Ground(new DyedWood("tray"), children);
