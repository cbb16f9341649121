/*
 * Rearranges for portrait the parts that BuildLayout has made, shrinking the pot and turning the
 * rack into one row that scrolls sideways.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Her words stand beside her, and the scrolls in one row below both, which is pushed sideways.</summary>
public sealed partial class WitchScreen
{
    /// <summary>
    /// The pane is centred on StagePage.Right, so its left edge lies half a pane before that.
    /// </summary>
    private const float PageLeft = (float)StagePage.Right - Upright.Pane / 2, PotScale = 0.86f, RackInset = 30;

    protected override StagePage UprightPage => StagePage.Right;

    protected override void LayOutUpright(Node stage)
    {
        _pot.At(PageLeft + 400, -36, PotWidth, PotHeight).Rect.Scale = new(PotScale);
        // The pot is drawn at 0.86 of its size, so dividing by that brings its captions back to
        // the size of a note.
        _fruitHint.Size = _progress.Text.Size = Sizes.Note / PotScale;
        _card.At(PageLeft, 170, 430, 400);
        _fruitView.At(PageLeft + 32, 220);
        _switchCompanionButton.At(PageLeft, 610, 430, 120);
        _rack.At(PageLeft, 768, Upright.Pane, 234);
        _heading.ToLeft().At(RackInset + Gap.Row, 24, 400, 46);
        _price.ToRight().At(Upright.Pane - RackInset - Gap.Row - 400, 28, 400, 40);
        var view = new Group();
        view.Node.Add(new Mask());
        // The shelf is as wide as all scrolls together, while the masked group around it is only
        // as wide as the rack without its insets. What sticks out is cut off until it is pulled
        // into view.
        view.With(_shelf.At(0, 0, Cauldron.Scrolls * ScrollSize, ScrollSize));
        var row = new VantorScrollRect(view, _shelf) { Horizontal = true, Vertical = false };
        _rack.With(row.With(view.Fill()).At(RackInset, 72, Upright.Pane - 2 * RackInset, ScrollSize));
    }
}
