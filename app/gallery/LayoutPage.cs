/*
 * Shows stacks and a grid at work: a shelf for each Align value, one more with a box that
 * stretches, and a grid whose cells and width change by buttons. The buttons act on the same grid
 * that is placed below them.
 */
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

internal static class LayoutPage
{
    public static Node Build()
    {
        var grid = new Grid { CellSize = new(114, 114), Spacing = new(12), Align = Align.Center }.Sized(1600, 380);
        // Counts up and is not lowered by a removal: after 14 cells and one removal, the next cell
        // reads 15.
        int next = 0;
        for (int i = 0; i < 14; i++) Add();
        var more = Trigger("One more").OnClick(Add);
        var less = Trigger("One less").OnClick(() => GameObjectHelper.RemoveFirstActiveChild(grid));
        // With cells of 114 and gaps of 12, twelve fit into 1600 and six into 800, so 14 cells go
        // from two rows to three.
        var narrow = Trigger("Narrower").OnClick(() => grid.Rect.Width = grid.Rect.Width > 900 ? 800 : 1600);

        var rows = Column();
        foreach (var align in Enum.GetValues<Align>()) rows.Node.AddChild(Shelf(align, Box(90), Box(150), Box(120)));
        rows.Node.AddChild(Shelf(Align.Start, Box(90), Box(150).Flexible(), Box(120)));
        return Column(Section("Start, center, end, and one that takes the rest", rows), Section("A grid", Row(more, less, narrow), grid));

        void Add() => grid.Node.AddChild(Box(114).Labelled($"{++next}", 40));
    }

    private static Stack Shelf(Align align, params ReadOnlySpan<Node> boxes)
    {
        var shelf = new Stack(Axis.Horizontal, boxes) { Along = align, Spacing = 12, Padding = new(12, 12, 12, 12) }.Sized(1600, 100);
        shelf.Node.Add(Picture("tray"));
        return shelf;
    }

    /// <summary>
    /// The height of 76 is a shelf's 100 less its padding of 12 above and below.
    /// </summary>
    private static Image Box(float width) => Picture("card").Sized(width, 76);
}
