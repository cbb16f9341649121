namespace VantorGames.Engine.Drawing;

/// <summary>
/// For a veil: its object and all that is drawn before it are kept as one picture, so that what moves above costs only its own drawing.
/// What changes below still shows.
/// </summary>
public sealed class Underlay : Component
{
    private GameScene? _scene;

    protected override void OnShown() => (_scene = Node.Scene!).Underlays.Add(this);

    protected override void OnHidden() => _scene?.Underlays.Remove(this);
}
