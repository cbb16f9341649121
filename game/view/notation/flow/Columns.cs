using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Things beside each other that share the width equally. Where they would get too narrow, they go on in further rows.</summary>
public class Columns(params ReadOnlySpan<Node> children) : LayoutGroup(children)
{
    private readonly List<Node> _cells = [];

    public float Spacing { get; set => Change(ref field, value); } = Gap.Row;
    /// <summary>The least width of one thing.</summary>
    public float Narrowest { get; set => Change(ref field, value); } = 240;

    /// <summary>As many as fit, but spread evenly: four things stand two and two rather than three and one.</summary>
    private int PerRow
    {
        get
        {
            int count = Math.Max(1, _cells.Count), fitting = Math.Max(1, (int)((Rect.Width + Spacing) / (Narrowest + Spacing)));
            int rows = (count + fitting - 1) / fitting;
            return (count + rows - 1) / rows;
        }
    }

    public override void Place(Axis axis)
    {
        int perRow = PerRow;
        float width = (Rect.Width + Spacing) / perRow - Spacing, top = 0;
        for (int first = 0; first < _cells.Count; first += perRow)
        {
            float height = axis == Axis.Vertical ? RowHeight(first, perRow) : 0;
            for (int i = first; i < Math.Min(first + perRow, _cells.Count); i++)
            {
                if (axis == Axis.Horizontal) _cells[i].Rect.Put(axis, (i - first) * (width + Spacing), width);
                else _cells[i].Rect.Put(axis, top, height);
            }
            top += height + Spacing;
        }
    }

    protected override LayoutWish Wish(Axis axis)
    {
        ListPlaced(_cells);
        if (axis == Axis.Horizontal) return new(0, Math.Max(0, _cells.Count * (Narrowest + Spacing) - Spacing), 1);
        float height = 0;
        for (int first = 0, perRow = PerRow; first < _cells.Count; first += perRow) height += RowHeight(first, perRow) + (first > 0 ? Spacing : 0);
        return new(height, height, 0);
    }

    private float RowHeight(int first, int perRow)
    {
        float height = 0;
        for (int i = first; i < Math.Min(first + perRow, _cells.Count); i++)
            height = Math.Max(height, LayoutWish.Of(_cells[i], Axis.Vertical).Preferred);
        return height;
    }
}
