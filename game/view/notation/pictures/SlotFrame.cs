namespace VantorGames.HarnockAndZindle.View;

/// <summary>A hollow for one thing, 114 to 164 large. Its rim tells how rare the thing is.</summary>
public sealed class SlotFrame : Component
{
    private readonly Image _rim = Artwork.Frame("slot_empty"), _thing = new() { PreserveAspect = true };
    private readonly Caption _count = new Caption("", 30).ToRight();
    private readonly Icon _better = new(Sign.Level, 40);
    private readonly Image _empty;
    private SKColor _rarity = View.Rarity.Plain;
    private bool _isFilled;

    /// <param name="empty">The sign of what belongs here.</param>
    public SlotFrame(float size, Sign? empty = null)
    {
        _empty = empty is { } sign
            ? new Icon(sign, size / 2) { IsFaded = true }
            : new Image { PreserveAspect = true, Color = SKColors.Transparent }.Fill(size * 0.14f);
        this.With(_rim.Fill(), _empty).Sized(size, size);
        this.With(_thing.Fill(size * 0.08f).Hidden(), _count.At(12, size - 56, size - 34, 40), _better.At(size - 44, 4).Hidden());
    }

    public SKColor Rarity
    {
        set
        {
            _rarity = value;
            ShowRim();
        }
    }

    /// <summary>How many lie here; one does not need to be counted.</summary>
    public int Count { set => _count.Text = value > 1 ? value.ToString(LocaProvider.CurrentCultureInfo) : ""; }
    /// <summary>Better than what is worn.</summary>
    public bool IsBetter { set => _better.Shown = value; }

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
            _thing.Shown = _isFilled = value;
            _empty.Shown = !value;
            ShowRim();
        }
    }

    private void ShowRim() => _rim.Sprite = _isFilled ? Artwork.Part("slot", _rarity) : Artwork.Part("slot_empty");
}
