namespace VantorGames.Engine.Drawing;

/// <summary>How a sprite fills the rectangle of its image.</summary>
public enum ImageKind
{
    Plain,
    /// <summary>The sprite's edges keep their size; the rest is stretched.</summary>
    Sliced,
    Tiled,
    /// <summary>Only a share of the picture shows, as in bars and clocks.</summary>
    Filled
}

public enum FillDirection { FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise }

/// <summary>Shows a sprite in its rectangle; without one it draws nothing, unless it is a plate.</summary>
public partial class Image : Graphic
{
    private bool _hasHadSprite;

    public Image() { }

    public Image(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set => ChangeShape(ref field, value); }
    /// <summary>Shown in place of <see cref="Sprite"/> while it is set.</summary>
    public Sprite? OverrideSprite { get; set => ChangeShape(ref field, value); }
    public Sprite? ShownSprite => OverrideSprite ?? Sprite;

    /// <summary>
    /// Without a sprite its rectangle is filled with the colour. An image that has a colour other than white and has never had a sprite is
    /// a plate without saying so.
    /// </summary>
    public bool IsPlate { get; set => Change(ref field, value); }
    public ImageKind Kind { get; set => Change(ref field, value); }
    /// <summary>Above 1, the edges and tiles of the sprite are drawn smaller.</summary>
    public float PixelsPerUnitMultiplier { get; set => Change(ref field, value); } = 1;
    public float FillAmount { get; set => Change(ref field, Math.Clamp(value, 0, 1)); } = 1;
    public FillDirection FillDirection { get; set => Change(ref field, value); }
    public bool IsMirrored { get; set => Change(ref field, value); }
    public bool PreserveAspect { get; set => Change(ref field, value); }

    /// <summary>Pointers pass through where the picture is less opaque than this.</summary>
    public float HitAlpha { get; set; }
    /// <summary>Corners of the area that pointers meet, as fractions of the rectangle from its upper left corner.</summary>
    public Vector2[]? RaycastFilter { get; set; }

    /// <summary>Makes the rectangle as large as the sprite.</summary>
    public void SetNativeSize()
    {
        if (ShownSprite is { } sprite) Rect.Size = sprite.Size / PixelsPerUnitMultiplier;
    }

    private void ChangeShape(ref Sprite? field, Sprite? value)
    {
        if (field == value) return;
        field = value;
        _hasHadSprite = true;
        MarkShape();
    }
}
