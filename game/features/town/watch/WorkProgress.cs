/*
 * Shows how much of a shift has passed, as a bar with a glow at its tip and the time left as text.
 * The owner calls Init when its screen opens and UpdateWorking each frame; bar and text change
 * only when the whole seconds left do.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A shift burns down like a fuse, with embers and smoke at its end.</summary>
internal sealed class WorkProgress : Component
{
    private const int GlowSteps = 16;

    private readonly Bar _bar = new Bar(Dye.Brick).WithEffects(ParticleEffects.Smoke, ParticleEffects.Embers);
    private readonly Image _embers = new(Artwork.Particle("glow")) { Color = new(1, 0.7f, 0.25f, 0.8f) };
    private long _progress = -1;

    public WorkProgress()
    {
        var track = new Group { TakesHits = false }.With(_embers.Sized(110, 72));
        this.With(_bar.With(track.Fill(19, 0, 19, 0)).Fill());
        // It glows behind the time that is left.
        _bar.Text.Node.ToFront();
    }

    /// <summary>
    /// The seconds left are never below 0, so -1 forces a full redraw.
    /// </summary>
    public void Init() => _progress = -1;

    public void UpdateWorking(GameModel model)
    {
        var state = model.GameStateMachine;
        long left = Math.Max(0, (long)state.ActionSecondsLeft), barMaxValue = state.ActionEndTime - state.ActionStartTime;
        UpdateEmbers();
        if (left == _progress) return;
        _progress = left;
        // With 900 of 3600 seconds left the bar stands at 0.75. A shift without length counts as
        // full, which avoids dividing by zero.
        UpdateBar(barMaxValue > 0 ? Math.Clamp(1 - (float)left / barMaxValue, 0, 1) : 1);
        UpdateProgressText(model.Server.ToWallClock(state.ActionEndTime));
    }

    private void UpdateBar(float fill)
    {
        _bar.Value = fill;
        _embers.Rect.AnchorMin = _embers.Rect.AnchorMax = new(fill, 0.5f);
    }

    /// <summary>
    /// Dark while the wave is negative; otherwise the brightness moves in steps of 1/16.
    /// </summary>
    private void UpdateEmbers() => _embers.Tint = new(1, 1, 1, MathF.Round(Math.Max(0, Wave.Sine(1)) * GlowSteps) / GlowSteps);

    private void UpdateProgressText(DateTime end)
    {
        string left = TimeLocaHelper.LocalizeDuration(_progress);
        _bar.Text.Text = _progress == 0 ? left : LocaProvider.Localize("work_progress", left, TimeLocaHelper.LocalizeWorkTime(end));
    }
}
