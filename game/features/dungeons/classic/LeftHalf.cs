namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A view that fills the window left of the pane, and upright the whole page. What it shows is 1000 wide and grows with it.</summary>
internal sealed class LeftHalf : Component, IFitsWindow
{
    public const float Width = 1000;

    private readonly Group _inside = new();

    public LeftHalf(params ReadOnlySpan<Node> children)
    {
        this.With(new Mask().Fill().With(_inside.With(children)));
        if (ScreenManager.IsLandscape) this.With(Artwork.Frame("border").Fill(-24, 0, -14, 0));
    }

    /// <summary>For a painting of the stage's height, which has to fill a higher window too.</summary>
    public bool Covers { get; init; }

    public void Fit(WindowFit window)
    {
        var free = WindowFit.SeenBy(this, window.Free);
        if (ScreenManager.IsLandscape) free.Right = StageGrid.Middle;
        this.At(free.Left, free.Top, free.Width, free.Height);
        float scale = Math.Max(free.Width / Width, Covers ? free.Height / StageGrid.Height : 0);
        _inside.Sized(Width, Covers ? StageGrid.Height : free.Height / scale).Rect.Scale = new(scale);
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }
}
