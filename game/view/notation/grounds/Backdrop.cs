using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A painting of 2560 x 1440 that covers all that the cabinet leaves free and is never squeezed. What lies on it has its place on
/// the painting and moves with it.
/// </summary>
public sealed class Backdrop : Component, IFitsWindow, IDyesWood
{
    private const float Width = 2560, Height = 1440;

    private float _middle = StageGrid.Middle;
    private readonly Image _above = new(), _below = new();
    private readonly Image _shade = new() { Color = SKColors.Transparent };
    private readonly Image? _upon;

    public Backdrop(params ReadOnlySpan<Node> children)
    {
        foreach (var child in children) Picture.Node.AddChild(child);
        _upon = children.IsEmpty ? null : children[0].GetBelow<Image>(hidden: true);
        foreach (var part in (Image?[])[Picture, _upon])
        {
            part?.ShapeChanged += DyedWood.Dye;
            part?.ShapeChanged += GoOn;
        }
        Node.AddChild(Picture.Sized(Width, Height));
        Picture.Node.AddChild(_above).ToBack();
        Picture.Node.AddChild(_below).ToBack();
        Node.AddChild(_shade.Fill());
        if (!ScreenManager.IsPortrait) Node.AddChild(SceneBorder.Moulding());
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
    /// In a high window the painting keeps its size where more is painted above and below, so that nothing is cut off at its sides. On an
    /// upright page only what needs all of the width does.
    /// </summary>
    public bool KeepsSizeUpright { get; init; }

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
    public float Cover => CoverOf(new(Rect.Width, Rect.Height - Reach(_above) - Reach(_below)));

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
        _above.Shown = _below.Shown = Rect.Height > Height * scale;
        var spare = Vector2.Max(Vector2.Zero, new Vector2(Width, Height) * scale - Rect.Size) / 2;
        // On whole units, so that a slow journey is not drawn anew all the time.
        var aside = new Vector2(MathF.Round(Aim * (Rect.Width - Width * Cover) / 2), 0);
        // Upright, it stays where it is behind the stage, and a keeper behind his counter.
        if (ScreenManager.IsPortrait) aside.X = MathF.Round((Aim * (StageGrid.Width - Width) / 2 + StageGrid.Middle - _middle) * Cover);
        (Picture.Rect.Scale, Picture.Rect.Position) = (new(scale), Vector2.Clamp(Cover * Shift + aside, -spare, spare));
    }

    private void GoOn()
    {
        var painting = ScreenManager.IsPortrait && !KeepsSizeUpright ? null : Painting;
        if (painting?.Above == _above.Sprite) return;
        (_above.Sprite, _below.Sprite) = (painting?.Above, painting?.Below);
        _above.At(0, -Reach(_above), Width, Reach(_above) + Sprite.Overlap);
        _below.At(0, Height - Sprite.Overlap, Width, Reach(_below) + Sprite.Overlap);
        Place();
    }

    private static float Reach(Image part) => part.Sprite == null ? 0 : part.Sprite.Size.Y - Sprite.Overlap;
}
