namespace VantorGames.HarnockAndZindle.View;

/// <summary>All that a screen shows, from the back to the front. Places on it are those of the <see cref="StageGrid"/>.</summary>
public sealed class Stage : Component
{
    public Stage(params ReadOnlySpan<Node> children)
    {
        Rect.Stretch();
        foreach (var child in children) Node.AddChild(child);
    }
}
