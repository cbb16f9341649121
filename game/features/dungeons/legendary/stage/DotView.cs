using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// What the hero sees of the legendary dungeon: a painting of 2560 x 1440 with all that stands on it, and the camera that moves it.
/// Upright, and in a window that is as narrow, the painting is made so small that both choices are in sight.
/// </summary>
public sealed class DotView : Component, IFitsWindow, IDyesWood
{
    public const float Width = 2560, Height = 1440;
    // Upright, this line of the painting is so far below the top bar, as a share of the page.
    private const float EyeLine = 610, EyeShare = 0.46f, DuskHeight = 170, AccentInDark = 0.16f;
    private static readonly SKColorF Dark = new(0.07f, 0.05f, 0.1f);

    private readonly Node _content = new();
    private readonly Image _shade = new() { Color = Dark, Shown = false };
    // What is dark above and below the painting, where it does not fill the height.
    private readonly Image[] _dark = [new(), Dusk(-2, flip: 1), Dusk(Height - DuskHeight + 2, flip: -1), new()];
    private readonly DotAir _air = new();
    private readonly DotRipples _ripples = new() { Shown = false };

    /// <param name="children">On the painting, from the back to the front.</param>
    public DotView(params ReadOnlySpan<Node> children)
    {
        Picture.ShapeChanged += DyedWood.Dye;
        Picture.ShapeChanged += DyeDark;
        Picture.Sized(Width, Height).With(_ripples.Fill()).With(children).With(_air.Fill());
        _content.AddChild(Picture);
        foreach (var image in _dark) image.Color = Dark;
        // Lakes and lava reach a little below the painting, to hide their lower contour.
        Picture.With(_dark[1], _dark[2], _dark[3].At(0, Height, Width, 20));
        this.With(_dark[0].Fill(), _content, _shade.Fill());
        if (!ScreenManager.IsPortrait) this.With(Artwork.Frame("border").Fill(-24, 0, 0, 0));
        Node.Add(new Mask());
        Camera = Node.Add(new DotCamera(Picture.Rect, _shade));
    }

    public Image Picture { get; } = new() { TakesHits = true };
    public Sprite? Painting => DyedWood.PaintingOf(Picture);
    public DotCamera Camera { get; }

    /// <summary>How much of the painting's width every window shows at least; less for a room with one thing in its middle.</summary>
    public float LeastWidth
    {
        get;
        set
        {
            field = value;
            Place();
        }
    } = 1540;

    /// <summary>Lets the dust, snow or sparks of a floor drift through the room, and its water stir.</summary>
    public void SetAir(DotRoomSprites? floor, Dungeons dungeons)
    {
        _air.Show(floor, dungeons);
        _ripples.Show(floor?.Ripples.FirstOrDefault());
    }

    public void Fit(WindowFit window)
    {
        var free = WindowFit.SeenBy(this, window.Free);
        Rect.PlaceAt(free.Left, free.Top, free.Width, free.Height);
        Place();
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    protected override void OnShown() => DyedWood.Enter(this);
    protected override void OnHidden() => DyedWood.Leave(this);

    /// <summary>Lets an edge of the painting sink into the dark round it.</summary>
    private static Image Dusk(float top, float flip)
    {
        var edge = new Image(Artwork.Get("dot/edges", "dusk")).At(0, top, Width, DuskHeight);
        edge.Rect.Scale = new(1, flip);
        return edge;
    }

    /// <summary>The dark takes on a little of the room's colour, and keeps it until the next painting is there.</summary>
    private void DyeDark()
    {
        if (Painting is not { } painting) return;
        var color = painting.Accent is { } accent ? Dark.Mix(accent, AccentInDark) : Dark;
        foreach (var image in _dark) image.Color = color;
    }

    private void Place()
    {
        bool isUpright = ScreenManager.IsPortrait;
        float most = Rect.Width / LeastWidth, scale = isUpright ? most : Math.Min(most, Math.Max(Rect.Width / Width, Rect.Height / Height));
        bool isLow = isUpright || Height * scale < Rect.Height - 1;
        foreach (var image in _dark) image.Shown = isLow;
        _content.Rect.Scale = new(scale);
        _content.Rect.Position = new(0, isUpright ? MathF.Round(Rect.Height * (0.5f - EyeShare) - (Height / 2 - EyeLine) * scale) : 0);
        Camera.Window = new Vector2(Rect.Width, isLow ? 0 : Rect.Height) / scale;
    }
}
