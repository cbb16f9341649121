/*
 * Shows a bar with a tool for work in progress and a badge for a possible upgrade. The bar has
 * three modes: a store through SetProgress, a running time through SetTimeProgress and a fixed
 * text through SetTextID. Only a store drains slowly: SetProgress notes the goal in _drainsTo and
 * Frame moves towards it, while the other two modes cancel it.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Stands over a building: who works there, how far he has come, and whether it could be enlarged.</summary>
public sealed class BuildingInfoComponent : Component, IFrameStep
{
    /// <summary>
    /// The drain is a share of the maximum, so a full bar of any size empties in two seconds.
    /// </summary>
    private const float DrainPerSecond = 0.5f, Tolerance = 0.5f;

    private readonly SmallBar _bar = new(Dye.Ochre) { FollowsAtOnce = true };
    private readonly WorkingTool _tool = new();
    private readonly Badge _canGrow = new(Dye.Leaf) { Text = "!" };
    private readonly Component _work;
    private Func<long, string> _write = amount => amount.ToNumberString();
    private float? _drainsTo;

    public BuildingInfoComponent()
    {
        _bar.Text.Fill(40, 0, 12, 2);
        _work = new Image { Enabled = false }.With(Artwork.Frame("shadow").Fill(-20), _bar.At(26, 5, 214, 46), _tool.At(-18, -12, 76, 76));
        this.With(_work.Fill(), _canGrow).Sized(240, 56);
        (InProgress, UpgradePossible) = (false, false);
    }

    public ToolType Tool { set => _tool.Tool = value; }
    public bool IsWorking { set => _tool.IsWorking = value; }

    public bool InProgress
    {
        get => _work.Node.ActiveSelf;
        set
        {
            if (_work.Node.ActiveSelf != value) _work.Shown = value;
            _canGrow.Rect.Position = new(value ? 128 : 0, 0);
        }
    }

    public bool UpgradePossible
    {
        get => _canGrow.Node.ActiveSelf;
        set
        {
            if (_canGrow.Node.ActiveSelf != value) _canGrow.Shown = value;
        }
    }

    /// <summary>A store. It empties before the eyes of whoever has opened it.</summary>
    public void SetProgress(long value, long max, Func<long, string>? write = null)
    {
        if (write != null) _write = write;
        // New values are ignored while the bar drains; a later call catches up. The text is tested
        // too, since a fresh bar may already match the numbers without having been written.
        if (_drainsTo != null || Math.Abs(_bar.Max - max) <= Tolerance && Math.Abs(_bar.Value - value) <= Tolerance && _bar.Text.Text.Length > 0)
            return;
        // This must be worked out before Max is overwritten. A changed maximum makes the bar jump
        // instead of drain.
        bool drains = value < _bar.Value && Math.Abs(_bar.Max - max) <= Tolerance;
        _bar.Max = max;
        if (drains) _drainsTo = value;
        else Show(value);
    }

    /// <summary>Something takes so many seconds.</summary>
    public void SetTimeProgress(double passed, long duration)
    {
        _drainsTo = null;
        if (Math.Abs(_bar.Max - duration) <= Tolerance && Math.Abs(_bar.Value - passed) <= Tolerance && _bar.Text.Text.Length > 0) return;
        _bar.Max = duration;
        _bar.Value = (float)passed;
        // Fractions are cut off: 30.5 of 90 seconds leaves 59. Time past the end shows as zero.
        _bar.Text.Text = TimeLocaHelper.LocalizeDuration(Math.Max(0, (long)(duration - passed)));
    }

    /// <summary>It is full, or done.</summary>
    public void SetTextID(string textID)
    {
        _drainsTo = null;
        (_bar.Max, _bar.Value) = (1, 1);
        _bar.Text.Text = LocaProvider.Localize(textID);
    }

    /// <summary>
    /// The bar stays where it stopped, and the next SetProgress decides anew.
    /// </summary>
    public void ResetEmptyBarAnimationValues() => _drainsTo = null;

    public void Frame()
    {
        if (_drainsTo is not { } end) return;
        // The lower bound keeps a long frame from overshooting the goal. From 80 of 100 down to 0
        // takes 1.6 seconds.
        float next = Math.Max(end, _bar.Value - DrainPerSecond * _bar.Max * Clock.SmoothDelta);
        Show(next);
        if (next <= end) _drainsTo = null;
    }

    private void Show(float value)
    {
        _bar.Value = value;
        _bar.Text.Text = _write((long)value);
    }
}
