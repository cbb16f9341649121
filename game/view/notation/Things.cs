namespace VantorGames.HarnockAndZindle.View;

/// <summary>A hollow for one thing, 114 to 164 large. Its rim tells how rare the thing is.</summary>
public sealed class SlotFrame : Component
{
    private readonly Image _rim = Artwork.Frame("slot", View.Rarity.Plain), _thing = new() { PreserveAspect = true };
    private readonly Caption _count = new Caption("", 30).ToRight();
    private readonly Icon _better = new(Sign.Level, 40);
    private readonly Image _empty;

    /// <param name="empty">The sign of what belongs here.</param>
    public SlotFrame(float size, Sign? empty = null)
    {
        _empty = empty is { } sign ? new Icon(sign, size / 2) { IsFaded = true } : new Image { PreserveAspect = true, Color = SKColors.Transparent }.Fill(size * 0.14f);
        this.With(_rim.Fill(), _empty).Sized(size, size);
        this.With(_thing.Fill(12).Hidden(), _count.At(12, size - 56, size - 34, 40), _better.At(size - 44, 4).Hidden());
    }

    public SKColor Rarity { set => _rim.Sprite = Artwork.Part("slot", value); }
    /// <summary>How many lie here; one does not need to be counted.</summary>
    public int Count { set => _count.Text = value > 1 ? value.ToString(LocaProvider.CurrentCultureInfo) : ""; }
    /// <summary>Better than what is worn.</summary>
    public bool IsBetter { set => _better.Node.SetActive(value); }

    public Image Picture => _thing;
    /// <summary>Stands here while nothing else does.</summary>
    public Image Empty => _empty;
    public SKColorF Tint { set => _rim.Tint = value; }

    /// <summary>For what has been taken.</summary>
    public bool IsFaded { set => _thing.Tint = value ? new SKColorF(1, 1, 1, 0.35f) : SKColors.White; }

    public Sprite? Thing
    {
        set
        {
            _thing.Sprite = value;
            IsFilled = value != null;
        }
    }

    /// <summary>Shows the thing, or the sign of what belongs here.</summary>
    public bool IsFilled
    {
        set
        {
            _thing.Node.SetActive(value);
            _empty.Node.SetActive(!value);
        }
    }
}

/// <summary>A rim of brass round a picture, such as a face.</summary>
public sealed class PictureFrame : Component
{
    private const float RimWidth = 26;

    public PictureFrame(Image picture) => this.With(Artwork.Frame("slot", Dye.Brass).Fill(), picture.Fill(RimWidth));
}

/// <summary>A count on a corner of something. It grows in width, and a count of nothing is not shown.</summary>
public sealed class Badge : Component, IGround
{
    private readonly Caption _text = new("", Sizes.Number);

    public Badge(SKColor? enamel = null)
    {
        Node.Add(Artwork.Frame("badge", enamel ?? Dye.Brick));
        Node.Add(new TextWidth(_text, around: 28, atLeast: 52));
        this.With(_text.Fill(0, 0, 0, 2)).Sized(52, 52);
    }

    public Roles Roles => Roles.OnWood;
    public string Text { set => _text.Text = value; }

    public int Count
    {
        set
        {
            Text = value.ToString(LocaProvider.CurrentCultureInfo);
            Node.SetActive(value > 0);
        }
    }
}

/// <summary>What the player owns of something, 60 high.</summary>
public sealed class Purse : Component, IGround
{
    private readonly Caption _amount = new Caption("", 32).ToRight();

    public Purse(Sign sign)
    {
        Node.Add(Artwork.Frame("plate"));
        this.With(new Icon(sign, 48).At(10, 6), _amount.Fill(64, 0, 20, 0)).Sized(258, 60);
    }

    public Roles Roles => Roles.OnWood;
    public string Amount { set => _amount.Text = value; }
}
