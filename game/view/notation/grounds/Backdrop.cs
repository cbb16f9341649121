using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A painting of 2560 x 1440 that covers all that the cabinet leaves free and is never squeezed. What lies on it has its place on
/// the painting and moves with it.
/// </summary>
public sealed class Backdrop : Component, IFitsWindow, IDyesWood
{
    private const float Width = 2560, Height = 1440;
    // The outermost rows of a painting are darker, and lie under the mirror image.
    private const float Seam = 8;

    private float _middle = StageGrid.Middle, _reflection;
    private readonly Image _above = new();
    // Stones and boards that are drawn out are none any more, so in high windows the ground goes on in several mirror images.
    private readonly Image[] _below = [new(), new(), new(), new()];
    private readonly Image _shade = new() { Color = SKColors.Transparent };
    private readonly Image? _upon;

    public Backdrop(params ReadOnlySpan<Node> children)
    {
        foreach (var child in children) Picture.Node.AddChild(child);
        _upon = children.IsEmpty ? null : children[0].GetBelow<Image>(hidden: true);
        Picture.ShapeChanged += DyedWood.Dye;
        _upon?.ShapeChanged += DyedWood.Dye;
        Node.AddChild(Picture.Sized(Width, Height));
        Node.AddChild(_shade.Fill());
        // At the left the post of the cabinet is the border.
        if (!ScreenManager.IsPortrait) Node.AddChild(new Image(Artwork.Part("border")) { Kind = ImageKind.Sliced }.Fill(-24, 0, 0, 0));
        Node.Add(new Mask());
    }

    public Image Picture { get; } = new() { TakesHits = true };
    /// <summary>What it shows of a place: its own picture, or the first that lies on it. Nothing while that is on its way.</summary>
    public Sprite? Painting => DyedWood.PaintingOf(Picture) ?? DyedWood.PaintingOf(_upon);

    /// <summary>Comes nearer to what matters in the painting, where panels would cover it.</summary>
    public float Zoom { get; init; } = 1;
    /// <summary>How far the painting is pushed then, upwards and to the right.</summary>
    public Vector2 Shift { get; init; }

    /// <summary>How much it is darkened, so that what lies before it stands out.</summary>
    public float Shade { get; set => _shade.Color = Veil.Color(field = value); }

    /// <summary>
    /// In a squarish window the painting keeps its size, and nothing is cut off at its sides. Above and below its mirror image goes on, made of
    /// so much of its edges.
    /// </summary>
    public float Reflection
    {
        get => _reflection;
        init
        {
            if (ScreenManager.IsLandscape) Reflect(value);
        }
    }

    /// <summary>The same on a page that is higher than the painting, for what needs all of the page's width.</summary>
    public float UprightReflection
    {
        init
        {
            if (ScreenManager.IsPortrait) Reflect(value);
        }
    }

    /// <summary>So much more lies above the painting and below it, for squarish windows.</summary>
    public float Margin { get; init => field = ScreenManager.IsPortrait ? 0 : value; }

    /// <summary>Which part of the painting is shown where it is wider than its room: from -1, its left side, to 1.</summary>
    public float Aim
    {
        get;
        set
        {
            field = value;
            Place();
        }
    }

    /// <summary>How much the painting is enlarged to cover its room.</summary>
    public float Cover => CoverOf(new(Rect.Width, Reflection > 0 ? 0 : Rect.Height - 2 * Margin));

    public static float CoverOf(SKSize room) => Math.Max(1, Math.Max(room.Width / Width, room.Height / Height));

    /// <summary>From now on the painting is placed by whoever moves the holder.</summary>
    public void HandPictureTo(Node holder)
    {
        Node.AddChild(holder).ToBack();
        holder.AddChild(Picture);
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    protected override void OnShown() => DyedWood.Enter(this);
    protected override void OnHidden() => DyedWood.Leave(this);

    public void Fit(WindowFit window)
    {
        var free = WindowFit.SeenBy(this, window.Free);
        _middle = free.MidX;
        Rect.PlaceAt(free.Left, free.Top, free.Width, free.Height);
        Place();
    }

    /// <summary>However far the painting is pushed, it covers everything.</summary>
    private void Place()
    {
        if (Picture.Node.Parent != Node) return;
        float scale = Cover * Zoom;
        if (Reflection > 0) PlaceReflections(missing: (Rect.Height / scale - Height) / 2 - Margin);
        var spare = Vector2.Max(Vector2.Zero, new Vector2(Width, Height) * scale - Rect.Size) / 2;
        // On whole units, so that a slow journey is not drawn anew all the time.
        var aside = new Vector2(MathF.Round(Aim * (Rect.Width - Width * Cover) / 2), 0);
        // Upright, it stays where it is behind the stage, and a keeper behind his counter.
        if (ScreenManager.IsPortrait) aside.X = MathF.Round((Aim * (StageGrid.Width - Width) / 2 + StageGrid.Middle - _middle) * Cover);
        (Picture.Rect.Scale, Picture.Rect.Position) = (new(scale), Vector2.Clamp(Cover * Shift + aside, -spare, spare));
    }

    private void Reflect(float height)
    {
        _reflection = height;
        foreach (var strip in (Image[])[_above, .. _below]) Picture.Node.AddChild(strip).ToBack();
        Picture.ShapeChanged += CutReflections;
        _upon?.ShapeChanged += CutReflections;
    }

    private void CutReflections()
    {
        if (Painting is not { } painting) return;
        float height = Height + 2 * Margin, pixels = painting.Area.Height / height;
        _above.Sprite = Strip(Seam);
        var ground = Strip(height - Seam - Reflection);
        foreach (var strip in _below) strip.Sprite = ground;

        Sprite Strip(float top) => new(painting.Name, painting.Texture,
            SKRect.Create(painting.Area.Left, painting.Area.Top + top * pixels, painting.Area.Width, Reflection * pixels));
    }

    /// <param name="missing">How much is free above the painting, and below it.</param>
    private void PlaceReflections(float missing)
    {
        float height = Math.Max(Reflection, missing + Seam), share = Math.Max(Reflection, (missing + Seam) / _below.Length);
        _above.At(0, Seam - Margin - height, Width, height).Rect.Scale = new(1, -1);
        _above.Shown = missing > 0;
        foreach (var (i, strip) in _below.Index())
        {
            strip.At(0, Height + Margin - Seam + i * share, Width, share).Rect.Scale = new(1, i % 2 == 0 ? -1 : 1);
            strip.Shown = missing + Seam > i * share && missing > 0;
        }
    }
}
