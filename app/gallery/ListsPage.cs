/*
 * Shows scrolling lists that are longer than their windows: an upright one for each ScrollMovement
 * value, with a bar at its side, and a sideways one without a bar. In both, a stack sized by its
 * content is handed to a ScrollView of fixed size.
 */
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

internal static class ListsPage
{
    public static Node Build()
    {
        var lists = Row();
        lists.Spacing = 60;
        foreach (var movement in Enum.GetValues<ScrollMovement>()) lists.Node.AddChild(Section(movement.ToString(), Vertical(movement)));
        return Column(lists, Section("Sideways", Horizontal()));
    }

    private static Stack Vertical(ScrollMovement movement)
    {
        var rows = new Stack(Axis.Vertical) { Spacing = 4, Stretch = true };
        rows.Rect.Stretch();
        // The height follows the rows, while the width is left to the stretch above. Forty rows of
        // 82 with gaps of 4 make 3436, seen through a window of 760.
        rows.Node.Add(new ContentSize { Horizontal = false });
        for (int i = 1; i <= 40; i++) rows.Node.AddChild(new Button().Lit("row", 100, 82).Labelled($"Row {i}", 30));
        var view = new ScrollView(rows) { Movement = movement }.Sized(420, 760);
        // The view is told of its bar here, but the bar gets its place from the row below, beside
        // the view.
        view.VerticalBar = Bar(Axis.Vertical).Sized(28, 760);
        var row = Row(view, view.VerticalBar);
        row.Spacing = 8;
        return row;
    }

    private static Stack Horizontal()
    {
        var cards = new Stack(Axis.Horizontal) { Spacing = 16 };
        cards.Node.Add(new ContentSize());
        for (int i = 1; i <= 30; i++) cards.Node.AddChild(new Button().Lit("slot", 160, 160).Labelled(i.ToString(null, null), 46));
        var view = new ScrollView(cards) { Horizontal = true, Vertical = false }.Sized(1560, 180);
        return Column(view);
    }
}
