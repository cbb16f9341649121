namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Fits the game into its window: the cabinet at the left, and in the middle of what it leaves free the stage of 2000 x 1440.
/// Where the cabinet has no room beside the stage it is folded.
/// </summary>
public sealed class WindowFit : Component
{
    public const float OpenCabinet = 560, FoldedCabinet = 140;
    /// <summary>In a wider window the scenes would be enlarged until their lower places are out of sight.</summary>
    public const float Widest = 3460;

    public WindowFit()
    {
        Node.AddChild(Screens);
        Node.Rect.Stretch();
    }

    /// <summary>
    /// Holds the screens. Places on it are those of the <see cref="StageGrid"/>: the stage begins at 560, where an open cabinet ends.
    /// </summary>
    public Node Screens { get; } = new() { Name = "screens" };
    public bool IsFolded => Rect.Width < OpenCabinet + StageGrid.Width - 0.5f;
    public float Cabinet => IsFolded ? FoldedCabinet : OpenCabinet;

    /// <summary>On a squarish tablet the player may prefer a smaller stage to a folded cabinet.</summary>
    public static bool KeepsCabinetOpen =>
        DeviceInfo.IsMobile && DeviceInfo.Is4to3AspectRatio && !GameModelManager.CurrentGameModel.Settings.FoldableMenu;

    /// <summary>The whole window, as <see cref="Screens"/> measures it.</summary>
    public SKRect Whole => SKRect.Create(-Corner.X, -Corner.Y, Rect.Width, Rect.Height);
    /// <summary>What the cabinet leaves free.</summary>
    public SKRect Free => ScreenManager.IsPortrait
        ? new(StageGrid.Middle - Upright.Width / 2, Whole.Top + Upright.TopBar, StageGrid.Middle + Upright.Width / 2,
            Whole.Bottom - Upright.BottomBar)
        : Whole with { Left = Whole.Left + Cabinet };

    /// <summary>An area of the window as a part measures it, whose screen may be pushed aside.</summary>
    public static SKRect SeenBy(Component part, SKRect area)
    {
        if (ScreenManager.IsPortrait) area.Offset(-part.Node.GetAbove<AScreen>()?.PortraitShift ?? 0, 0);
        return area;
    }

    /// <summary>The stage and the folded cabinet always have room.</summary>
    public static float Wide(SKSizeI window) => Math.Min(window.Height / StageGrid.Height,
        window.Width / ((KeepsCabinetOpen ? OpenCabinet : FoldedCabinet) + StageGrid.Width));

    /// <summary>The page and its two bars always have room.</summary>
    public static float High(SKSizeI window) => Math.Min(window.Height / Upright.Height, window.Width / Upright.Width);

    public static float PixelsPerUnit(SKSizeI window) => ScreenManager.IsPortrait ? High(window) : Wide(window);

    protected override void OnCreated()
    {
        GameLoop.Current.Fit = PixelsPerUnit;
        ScreenManager.PaneDistance = StageGrid.Span(6) + StageGrid.Gutter;
        Fit();
    }

    protected override void OnResized() => Fit();

    private SKPoint Corner => ScreenManager.IsPortrait
        ? new(Rect.Width / 2 - StageGrid.Middle, Upright.TopBar - 4 + (Rect.Height - Upright.Height) / 2)
        : new(Cabinet + (Rect.Width - Cabinet - StageGrid.Width) / 2 - StageGrid.Left, (Rect.Height - StageGrid.Height) / 2);

    private void Fit()
    {
        Screens.Rect.PlaceAt(Corner.X, Corner.Y, StageGrid.Right, StageGrid.Height);
        foreach (var part in Node.GetAllBelow<IFitsWindow>(hidden: true)) part.Fit(this);
    }
}
