/*
 * Lists the gems of a run in a dialog, with the good and the bad effect of each. The rows are
 * built once, and Open fills or hides them from the array that it is given, so nothing is kept
 * between two openings. GemSides is also the panel under the three cushions in the gem choice.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The gems that a run holds, each with what it gives and what it takes.</summary>
internal sealed class DungeonGemOfFateOverview : Component
{
    /// <summary>
    /// One row for each socket of the run. Open walks these rows and not the gems, so a fourth gem
    /// would not appear.
    /// </summary>
    private readonly (Line Row, Image Icon, Caption Name, GemSides Sides)[] _gemsOfFate = [Row(), Row(), Row()];

    public DungeonGemOfFateOverview()
    {
        var dialog = Dialog.Large("gof_overview_title", [new Scroller(new Column([.. _gemsOfFate.Select(gem => gem.Row.Node)]).Apart(Gap.Group))]);
        dialog.Width = 1500;
        this.Fill().With(dialog.OfScene());
    }

    public void Open(GemOfFateData[] gems)
    {
        foreach (var (i, (row, icon, name, sides)) in _gemsOfFate.Index())
        {
            // An array shorter than three gives a default gem here, and the check below counts on
            // its type being None. With one gem, rows two and three are hidden.
            var gem = gems.ElementAtOrDefault(i);
            row.Shown = gem.Type != DungeonGemOfFate.None;
            if (!row.Shown) continue;
            (icon.Sprite, name.TextID) = (GemOfFate.SpriteOf(gem.Type), DotLocaHelper.GetGemOfFateNameKey(gem.Type));
            sides.Show(gem);
        }
        Shown = true;
    }

    /// <summary>
    /// Makes the nodes of one row and returns them together, so that Open can fill them later. The
    /// icon's size follows the orientation at the time of building.
    /// </summary>
    private static (Line, Image, Caption, GemSides) Row()
    {
        float size = ScreenManager.IsPortrait ? 140 : 190;
        var (icon, name, sides) = (new Image(), new Caption("", 42).ToLeft(), new GemSides());
        return (new Line(icon.Wide(size).High(size), new Column(name, sides).Apart(Gap.Sign).Grows()).Apart(Gap.Group), icon, name, sides);
    }
}

/// <summary>The advantage and the disadvantage of a gem, each in a tray.</summary>
internal sealed class GemSides : Column
{
    private readonly Paragraph _advantage = new(), _disadvantage = new();

    public GemSides() => this.With(
        new Halves(Side(Sign.Plus, Role.Good, _advantage), Side(Sign.Minus, Role.Bad, _disadvantage)).Apart(Gap.Row).Grows());

    /// <summary>
    /// Both texts come from the same gem and differ only in isPositive, so the two trays can't show
    /// different gems.
    /// </summary>
    public void Show(GemOfFateData gem) => (_advantage.Text, _disadvantage.Text) =
        (DotLocaHelper.GetGemOfFateEffectText(gem, isPositive: true), DotLocaHelper.GetGemOfFateEffectText(gem, isPositive: false));

    /// <summary>
    /// Takes the paragraph from its caller, because Show has to reach it again after the tray is
    /// built.
    /// </summary>
    private static Tray Side(Sign sign, Role role, Paragraph words)
    {
        words.VerticalAlign = VerticalAlign.Middle;
        return new Tray().Holding(new Edges(24, 18, 24, 18), new Line(new Icon(sign, 64) { Color = Roles.OnWood[role] }, words.Grows()).Grows());
    }
}
