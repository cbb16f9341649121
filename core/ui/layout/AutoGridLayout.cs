using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Layouts;

/// <summary>A grid whose cells fill all of its room. With <see cref="Grid.Columns"/> the rows follow, otherwise the columns.</summary>
public sealed class AutoGridLayout(params ReadOnlySpan<Node> children) : Grid(children)
{
    public override void Place(Axis axis)
    {
        int count = Node.Children.Count(child => child.ActiveSelf);
        if (count == 0) return;
        int columns = Columns > 0 ? Columns : (count + Math.Max(1, Rows) - 1) / Math.Max(1, Rows), rows = (count + columns - 1) / columns;
        var cells = new Vector2(columns, rows);
        var padding = new Vector2(Padding.Both(Axis.Horizontal), Padding.Both(Axis.Vertical));
        CellSize = (Rect.Size - (cells - Vector2.One) * Spacing - padding) / cells;
        base.Place(axis);
    }
}
