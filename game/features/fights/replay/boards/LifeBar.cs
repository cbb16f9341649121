/*
 * Draws life as a bar with a number, and lets a loss drain away. Reset sets everything without
 * draining, Change names a new target, and Frame moves the shown life towards it. The liquid
 * stands at the target at once, while the glowing piece reaches from there to the life still
 * shown.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The life of a fighter. What a blow takes glows for a moment before it is gone.</summary>
public sealed class LifeBar : Component, IFrameStep
{
    private const float DrainPerSecond = 5, CapWidth = 42;

    private readonly Image _liquid = Artwork.Frame("bar_fill", Dye.Brick), _lost = Artwork.Frame("bar_fill", new SKColor(0xFFE08A2C));
    private readonly Node _track = new() { Name = "track" };
    private readonly Caption _text = new("", 30) { MinSize = 20 };
    private long _shown;

    public LifeBar()
    {
        _track.Rect.Stretch(19, 15, 19, 15);
        _track.AddChild(_lost);
        _track.AddChild(_liquid);
        this.With(Artwork.Frame("bar").Fill(), _track, _text.Fill(CapWidth, 0, CapWidth, 2)).Sized(600, 58);
    }

    /// <summary>Where it drains from, and to.</summary>
    public long StartLife { get; private set; }
    public long TargetLife { get; private set; }
    public long Maximum { get; private set; }
    public float Speed { get; set; } = 1;

    public void Reset(long maximum, long life)
    {
        (Maximum, StartLife, TargetLife) = (maximum, life, life);
        Show(life);
    }

    /// <summary>Somebody who is healed has it all at once.</summary>
    public void Change(long life)
    {
        // The same life again must not restart anything: StartLife would become equal to
        // TargetLife, and a running drain would jump to its end.
        if (life == TargetLife) return;
        (StartLife, TargetLife) = (TargetLife, life);
    }

    public void Frame()
    {
        if (_shown == TargetLife) return;
        // The whole loss drains in about 0.2 seconds at speed 1, however large it is. From 1000 to
        // 400 with a delta of 0.0625 the step is 187.5, rounded up to 188, which shows 812.
        // Rounding up keeps small losses moving.
        long step = (long)MathF.Ceiling(Clock.SmoothDelta * Speed * (StartLife - TargetLife) * DrainPerSecond);
        // Healing goes straight to the target. If a second blow falls during a drain, StartLife is
        // the former target, and the shown life drops to it at once.
        Show(_shown > TargetLife && _shown > 0 ? Math.Max(TargetLife, Math.Min(StartLife, _shown - step)) : TargetLife);
    }

    private void Show(long life)
    {
        _shown = life;
        LiquidBar.Spread(_liquid, 0, ShareOf(TargetLife));
        LiquidBar.Spread(_lost, ShareOf(TargetLife), ShareOf(life));
        _text.Text = $"{Math.Max(0, life).ToNumberString()} / {Maximum.ToNumberString()}";
    }

    private float ShareOf(float life) => Maximum > 0 ? Math.Clamp(life / Maximum, 0, 1) : 0;
}
