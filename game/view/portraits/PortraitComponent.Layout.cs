namespace VantorGames.HarnockAndZindle.View;

/// <summary>What stands round a portrait: nothing, the rim of a slot, or carved wood for large ones.</summary>
public enum PortraitFrame { None, Rim, Carved }

public partial class PortraitComponent
{
    private const float LargeWidth = 320;

    private readonly HeroPicture _ground = new(), _head = new();
    private readonly Image _prizeGround = new(), _specialFace = new();
    private readonly Image _frame = new() { Kind = ImageKind.Sliced };
    private readonly PortraitFrame _usualFrame;
    private readonly Eyelids? _eyelids;

    public PortraitComponent() : this(PortraitFrame.Rim) { }

    public PortraitComponent(PortraitFrame frame)
    {
        _usualFrame = frame;
        this.With(_ground.Fill(Inset).With(_prizeGround.Fill()), _head.Fill(Inset).With(_specialFace.Hidden()));
        // Nobody sees a small face blink.
        if (frame == PortraitFrame.Carved) this.With((_eyelids = new Eyelids(_head)).Fill(Inset));
        this.With(_frame.Fill()).Sized(236, 236);
        (ShowGoldFrame, ImagesEnabled) = (false, false);
    }

    /// <summary>Says the name of whoever is shown, wherever it stands.</summary>
    public LocaText? NameText { get; set; }
    /// <summary>Only the winners of a guild tournament get a ground; others stand before whatever the screen has.</summary>
    public bool HideBackgroundIfNotSpecial { get; init; }

    public bool ShowGoldFrame
    {
        set
        {
            _frame.Sprite = value ? Artwork.Part("gold_frame") : _usualFrame switch
            {
                PortraitFrame.Rim => Artwork.Part("rim"),
                PortraitFrame.Carved => Artwork.Part("picture"),
                _ => null
            };
            _frame.Enabled = _frame.Sprite != null;
        }
    }

    public virtual bool ImagesEnabled
    {
        get => _head.Enabled;
        set => _head.Enabled = _specialFace.Enabled = _ground.Enabled = _prizeGround.Enabled = value;
    }

    // Gold is thick, and would leave little of a small face.
    private void FitFrame() => _frame.PixelsPerUnitMultiplier = Math.Clamp(LargeWidth / Rect.Width, 1, 2.2f);

    protected override void OnShown() => FitFrame();
    protected override void OnResized() => FitFrame();

    private float Inset => _usualFrame switch { PortraitFrame.Rim => 13, PortraitFrame.Carved => 38, _ => 0 };
}
