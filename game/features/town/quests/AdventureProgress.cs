namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The way of a quest from the tavern to the fight. A snail carries the time along it.</summary>
internal sealed class AdventureProgress : Component
{
    private const float SnailWidth = 110, SnailHeight = 86, SnailTop = -58, Ends = 34;

    private readonly Bar _bar = new(Dye.Ochre);
    private readonly Image _snail = new();
    private readonly Icon _goal = new(Sign.Attack, 92);
    private Sprite[] _steps = [];
    private long _shown = -1;

    public AdventureProgress(float width)
    {
        this.With(
            _bar.Fill(0, 8, 0, 8), new Icon(Sign.Tavern, 92).At(-46, -10), _goal,
            _snail.At(0, SnailTop, SnailWidth, SnailHeight)).Sized(width, 74);
        _goal.Rect.AnchorMin = _goal.Rect.AnchorMax = new(1, 0.5f);
    }

    public void Init(Sprite[]? snail)
    {
        _steps = snail ?? [];
        _shown = -1;
    }

    /// <summary>Returns the share of the way that is done.</summary>
    public float Show(GameStateMachine state)
    {
        double left = state.ActionSecondsLeft, barMaxValue = state.ActionEndTime - state.ActionStartTime;
        float passed = barMaxValue > 0 ? (float)Math.Clamp(1 - left / barMaxValue, 0, 1) : 1;
        long seconds = Math.Max(0, (long)left);
        if (seconds != _shown)
        {
            _shown = seconds;
            _bar.Text.Text = TimeLocaHelper.LocalizeDuration(seconds, showMinuteZeros: true);
            _bar.Value = passed;
        }
        UpdateWorm(passed);
        return passed;
    }

    /// <summary>It pushes its nose forward, and then the house follows.</summary>
    private void UpdateWorm(float passed)
    {
        if (_steps.Length == 0) return;
        bool stretches = (int)(Clock.GameTime * 2) % 2 == 1;
        _snail.Sprite = _steps[stretches ? ^1 : 0];
        _snail.At(MathF.Round(Ends + passed * (Rect.Width - 2 * Ends) - SnailWidth / 2 + (stretches ? 3 : 0)), SnailTop);
    }
}
