/*
 * Shows the life of the hero and of the enemy. LifeGauge does the drawing for both: it runs from a
 * start to an end value and leaves a ghost of what was lost. HeroLifeBar reads the gauge's current
 * share in each frame to set the pace and strength of the heartbeat, so the heart follows the bar
 * as it runs. EnemyBoard puts a gauge under a name and keeps its board up as long as one of the
 * two is shown.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Life as a bar with its numbers. What has just been lost stays for a moment, striped.</summary>
internal sealed class LifeGauge : Component
{
    /// <summary>
    /// LossStays counts from the start of the change, not from the end of the run, so the ghost
    /// fades between 0.6 and 0.95 seconds.
    /// </summary>
    private const float RunSeconds = 0.2f, LossStays = 0.6f, LossFades = 0.35f, NearCap = 0.92f;

    private readonly Image _glow = new(Artwork.Particle("glow"));
    private Sequence? _change;

    public LifeGauge(SKColor liquid)
    {
        Bar = new Bar(liquid) { FollowsAtOnce = true };
        this.With(Bar.Fill().With(new Stage(_glow.Sized(64, 76)).Fill(19, 0, 19, 0)));
        Bar.Text.Node.ToFront();
        GlowColor = Dye.Pale(liquid);
    }

    public Bar Bar { get; }
    public SKColorF GlowColor { set => _glow.Color = value.WithAlpha(0.7f); }

    public void Show(long start, long end, long max, bool immediate)
    {
        // An earlier change still running would go on writing its own values into the same bar.
        _change?.Stop();
        if (immediate || !IsShown)
        {
            Pour(end, max);
            Bar.Ghost = 0;
            return;
        }
        // Going from 800 to 500 of 1000, the bar runs from 0.8 to 0.5 in 0.2 seconds while the
        // ghost stays at 0.8; later the ghost sinks towards 0.5 and is set to 0 at the end. When
        // life rises there is no ghost.
        float before = Share(start, max), after = Share(end, max);
        _change = new Sequence()
            .Change(0, RunSeconds, Ease.Linear, passed =>
            {
                Pour(start + (long)((end - start) * (double)passed), max);
                Bar.Ghost = before > after ? before : 0;
            })
            .Change(LossStays, LossStays + LossFades, Ease.InQuad,
                passed => Bar.Ghost = before > after && passed < 1 ? float.Lerp(before, after, passed) : 0);
        _change.Play(this);
    }

    private void Pour(long life, long max)
    {
        // The inner Max matters when max is negative, since Math.Clamp throws if its upper bound
        // lies below the lower one.
        life = Math.Clamp(life, 0, Math.Max(0, max));
        (Bar.Value, Bar.Text.Text) = (Share(life, max), $"{life.ToNumberString()} / {max.ToNumberString()}");
        // The glow rides on the edge of the liquid, and is hidden when the bar is empty or at
        // least 92 percent full.
        _glow.Rect.AnchorMin = _glow.Rect.AnchorMax = new(Bar.Value, 0.5f);
        _glow.Shown = life > 0 && Bar.Value < NearCap;
    }

    /// <summary>
    /// A max of zero or less counts as an empty bar, which avoids the division.
    /// </summary>
    private static float Share(long life, long max) => max <= 0 ? 0 : Math.Clamp((float)life / max, 0, 1);
}

/// <summary>The hero's life behind a heart, which beats faster the less there is.</summary>
internal sealed class HeroLifeBar : Component, IFrameStep
{
    public const float Height = 104;

    private const float CalmBeats = 0.9f, FranticBeats = 2.4f, BeatShare = 0.3f;

    private readonly LifeGauge _gauge = new(Dye.Brick);
    private float _beat;

    public HeroLifeBar() => this.With(_gauge.Fill(70, 23, 0, 23), Heart.At(0, 0));

    public Icon Heart { get; } = new(Sign.Friend, Height);

    public void Show(long start, long end, long max, bool immediate) => _gauge.Show(start, end, max, immediate);

    public void Frame()
    {
        if (Pace.IsCovered(this)) return;
        float danger = 1 - _gauge.Bar.Value;
        // Squaring keeps the heart calm until life runs low: at half life danger is 0.5 and the
        // rate 0.9 + 1.5 * 0.25 = 1.275 beats a second. With no life left the phase is held at
        // BeatShare, where the heart rests at its normal size.
        _beat = danger >= 1 ? BeatShare : (_beat + Clock.Delta * float.Lerp(CalmBeats, FranticBeats, danger * danger)) % 1;
        Heart.Rect.Scale = new(1 + (_beat < BeatShare ? Ease.Arc(_beat / BeatShare) * (0.06f + 0.14f * danger) : 0));
    }
}

/// <summary>Name and life of the monster. Without either it is not there.</summary>
internal sealed class EnemyBoard : Column
{
    private readonly Caption _name = new() { Wraps = true };
    private readonly Label _titles = new Label("", Sizes.Note) { Role = Role.Quiet, Wraps = true }.Centered();
    private readonly LifeGauge _life = new(Dye.Plum);
    private readonly Board _board;

    public EnemyBoard() =>
        this.With(_board = new Board().Holding(new Column(_name.Hidden(), _titles.Hidden()).Apart(0), _life.High(58).Hidden()).Hidden());

    public bool HasBoard => _board.Shown;

    /// <param name="name">What follows its first line is written smaller.</param>
    public void ShowName(string name)
    {
        // Splits at the first break only, so "A\nB\nC" gives the name "A" and the smaller text
        // "B\nC". An empty name still yields one line, and both captions are hidden.
        string[] lines = name.Split(["\n", "<br>"], 2, StringSplitOptions.None);
        (_name.Text, _name.Shown) = (lines[0], name.Length > 0);
        (_titles.Text, _titles.Shown) = (lines.ElementAtOrDefault(1) ?? "", lines.Length > 1);
        _board.Shown = _name.Shown || _life.Shown;
    }

    /// <param name="light">The colour of the floor.</param>
    public void ShowLife(long start, long end, long max, SKColorF? light)
    {
        // Must come before Show, because a gauge that is not shown jumps to the end value instead
        // of running there.
        _board.Shown = _life.Shown = true;
        _life.GlowColor = light ?? SKColors.White;
        _life.Show(start, end, max, immediate: false);
    }

    /// <summary>
    /// The board stays up while a name is still on it.
    /// </summary>
    public void HideLife() => (_life.Shown, _board.Shown) = (false, _name.Shown);
}
