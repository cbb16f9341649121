/*
 * Places the parts of the panel about a class, which is otherwise filled and faded by its other
 * half. The constructor puts them all inside one group, so that a single alpha dims the whole
 * panel. In wide windows Fit sets the place of the panel.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class ClassInfo : IFitsWindow
{
    private const float FarthestAside = 320;

    private readonly Icon _sign = new(Sign.Warrior, 132);
    private readonly Caption _name = new Caption("", 60).ToLeft();
    private readonly Label _attribute = new();
    private readonly Paragraph _text = new("", 36);
    private readonly Card _card = new();
    private readonly Group _group = new();

    public ClassInfo() => this.With(_group.Fill().With(new Panel(
        _sign.At(56, 56),
        _name.At(210, 60, 520, 76),
        _attribute.At(212, 138, 530, 48),
        _card.With(new Column(_text) { Along = Engine.Layout.Align.Center }.Fill(34, 8, 28, 12)).Fill(50, 222, 50, 50)).Fill()));

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }

    /// <summary>In wide windows the hero stands farther to the right, and there is room to make way for him.</summary>
    public void Fit(WindowFit window)
    {
        // Upright, StandUpright gives the panel its place, and the lines below would take it away
        // again.
        if (ScreenManager.IsPortrait) return;
        // The room beyond the right edge of the grid is added to column 7, within 0 and 320. An
        // edge 100 beyond moves the panel by 100, one 500 beyond by 320, one inside the grid not
        // at all.
        this.At(StageGrid.X(7) + Math.Clamp(window.Free.Right - StageGrid.Right, 0, FarthestAside), StageGrid.Top, StageGrid.Span(5), 540);
    }
}
