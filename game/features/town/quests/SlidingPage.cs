namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A column whose content follows the finger sideways, and is cut off at the column's edges meanwhile.</summary>
internal sealed class SlidingPage : Column
{
    private const float SlideSeconds = 0.3f;

    private readonly Mask _mask;

    public SlidingPage() => _mask = Node.Add(new Mask { Enabled = false });

    public void Pull(float way)
    {
        StopRoutines();
        Shift(way);
    }

    /// <param name="side">1 to come in from the right, -1 from the left.</param>
    public void SlideIn(int side)
    {
        StopRoutines();
        this.Move(SlideSeconds, Ease.OutCubic, passed => Shift(side * Rect.Width * (1 - passed)));
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        Shift(0);
    }

    private void Shift(float way) => (Padding, _mask.Enabled) = (new(way, 0, -way, 0), way != 0);
}
