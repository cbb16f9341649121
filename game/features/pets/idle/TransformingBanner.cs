namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A banner that unrolls from its rod, and rolls up again at a click.</summary>
public sealed class TransformingBanner : Component, IFrameStep
{
    // Measured on its pictures. Heights count from the rod downwards.
    private const float Width = 1180, ClothWidth = 1100, OpenHeight = 600, ClosedHeight = 56, RollHeight = 84;
    private const float Speed = 520, CordWidth = 100, CordHeight = 200, SwingDegrees = 5, SwingsPerSecond = 0.5f, SwingSteps = 12;

    private readonly Image _rod = new(), _movingBottom = new();
    // It shows that there is something to unroll.
    private readonly Image _cord = new(Artwork.Get("idlegame/bandstand", "cord")) { TakesHits = true };
    private readonly Group _window = new();
    private readonly Hotspot _toggle = new() { NoChildDisabledState = true };
    private float _height = OpenHeight;

    public TransformingBanner()
    {
        _window.Node.Add(new Mask());
        _cord.Rect.Pivot = new(0.5f, 1);
        this.Sized(Width, OpenHeight + RollHeight).With(
            BackgroundGlow.Fill(-260, -120, -260, -160), _window.With(BackgroundOpened.At(0, 0, ClothWidth, OpenHeight)),
            _rod.At(0, 0, Width, RollHeight), _toggle.Tip("idle_game_banner_info").OnClick(ToggleState).With(
                _cord.At((Width - CordWidth) / 2, RollHeight - 20, CordWidth, CordHeight), _movingBottom.Fill()));
        Place();
    }

    /// <summary>The cloth. What is put on it rolls up with it.</summary>
    public Image BackgroundOpened { get; } = new();

    public Image BackgroundGlow { get; } = new();

    /// <summary>It is open, or on its way there.</summary>
    public bool IsOpening { get; private set; } = true;

    public bool CanToggle { set => _toggle.Interactable = value; }

    public float TargetHeight => IsOpening ? OpenHeight : ClosedHeight;

    private bool IsDone => _height == TargetHeight;

    public void Paint(IdleGameCompletedSprites sprites) => (BackgroundOpened.Sprite, BackgroundGlow.Sprite, _rod.Sprite, _movingBottom.Sprite) =
        (sprites.BannerOpened, sprites.BannerBackgroundGlow, sprites.MovingBannerBottom, sprites.MovingBannerBottom);

    public void Set(bool open, bool isInstant)
    {
        IsOpening = open;
        if (isInstant) _height = TargetHeight;
        Place();
    }

    public void ToggleState()
    {
        if (IsDone) Set(!IsOpening, isInstant: false);
    }

    public void Frame()
    {
        if (_cord.Shown) Swing();
        if (IsDone) return;
        _height = Math.Clamp(_height + (IsOpening ? Speed : -Speed) * Clock.Delta, ClosedHeight, OpenHeight);
        Place();
    }

    private void Place()
    {
        _window.At((Width - ClothWidth) / 2, RollHeight / 2, ClothWidth, _height);
        _toggle.At(0, _height, Width, RollHeight);
        // The roll grows thinner as it gives up its cloth.
        _movingBottom.Rect.Scale = new(1, 1.2f - 0.45f * _height / OpenHeight);
        BackgroundGlow.Shown = IsDone && IsOpening;
        _cord.Shown = IsDone && !IsOpening;
    }

    private void Swing()
    {
        double time = Math.Floor(Clock.GameTime * SwingSteps) / SwingSteps;
        _cord.Rect.Turn = SwingDegrees * (float)Math.Sin(time * SwingsPerSecond * Math.Tau);
    }
}
