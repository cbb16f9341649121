/*
 * Ties scroll bars to the content both ways: a bar's change sets NormalizedPosition, and Report
 * calls Show to update the bars.
 */
namespace VantorGames.Engine.Widgets;

public partial class ScrollView
{
    public ScrollBar? HorizontalBar { get; set => Connect(out field, value); }
    public ScrollBar? VerticalBar { get; set => Connect(out field, value); }
    public BarVisibility BarVisibility { get; set; }

    private void Connect(out ScrollBar? field, ScrollBar? bar)
    {
        field = bar;
        // NaN equals nothing, so the next Report updates the new bar even if nothing moved.
        _seenPosition = new(float.NaN);
        bar?.Changed.Bind(value =>
        {
            Velocity = Vector2.Zero;
            NormalizedPosition = NormalizedPosition.With(bar.Axis, value);
        });
    }

    private void Show(ScrollBar? bar, Axis axis, Vector2 position, Vector2 hidden)
    {
        if (bar.Alive() == null) return;
        float view = Viewport.Rect.Size.Along(axis), whole = view + Math.Max(hidden.Along(axis), 0);
        // 200 in view and 600 hidden give 0.25.
        bar!.Size = whole > 0 ? view / whole : 1;
        // Raising Changed here would zero Velocity and stop a glide.
        bar.SetSilently(position.Along(axis));
        if (BarVisibility == BarVisibility.WhenNeeded) bar.Node.SetActive(hidden.Along(axis) > Tolerance);
    }
}
