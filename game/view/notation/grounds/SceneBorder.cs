namespace VantorGames.HarnockAndZindle.View;

/// <summary>The moulding round the scene once more, for a screen where figures that stand before its <see cref="Backdrop"/> reach over it.</summary>
public sealed class SceneBorder : Component, IFitsWindow
{
    public SceneBorder()
    {
        if (ScreenManager.IsPortrait) return;
        Node.AddChild(Moulding());
        Node.Add(new Mask());
    }

    /// <summary>At the left the post of the cabinet is the border.</summary>
    public static Node Moulding() => new Image(Artwork.Part("border")) { Kind = ImageKind.Sliced }.Fill(-24, 0, 0, 0);

    public void Fit(WindowFit window) => Rect.PlaceAt(window.Free.Left, window.Free.Top, window.Free.Width, window.Free.Height);

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }
}
