/*
 * Works out cell places in two passes, widths before heights, because the number of rows can
 * depend on how many columns fit the width already set. Wish tells the parent group how much room
 * the grid wants, and Place then puts each counted child by a running index. Both take their
 * columns from ColumnCount, which callers divide by, so it returns at least 1.
 */
namespace VantorGames.Engine.Layout;

/// <summary>Sets its children into cells of one size, row by row from the top left.</summary>
public class Grid(params ReadOnlySpan<Node> children) : LayoutGroup(children)
{
    public Vector2 CellSize { get; set => Change(ref field, value); } = new(100);
    public Vector2 Spacing { get; set => Change(ref field, value); }
    /// <summary>Fixed number of columns; with 0 it follows from <see cref="Rows"/>, or as many as fit.</summary>
    public int Columns { get; set => Change(ref field, value); }
    /// <summary>Fixed number of rows, when the columns are not fixed.</summary>
    public int Rows { get; set => Change(ref field, value); }
    /// <summary>Where the cells of each row stand in a wider grid.</summary>
    public Align Align { get; set => Change(ref field, value); }

    public override void Place(Axis axis)
    {
        int columns = ColumnCount(Rect.Width), count = CountChildren(), index = 0;
        float step = CellSize.Along(axis) + Spacing.Along(axis), start = Padding.Before(axis);
        var children = Node.Children;
        for (int i = 0; i < children.Count; i++)
        {
            if (!LayoutWish.Counts(children[i])) continue;
            if (axis == Axis.Horizontal && index % columns == 0)
            {
                // A short last row is aligned by its own length: with 7 children in 3 columns,
                // index 6 leaves 1 cell.
                float used = Length(axis, Math.Min(columns, count - index));
                start = Padding.Before(axis) + Offset(Align, Math.Max(Rect.Width - Padding.Both(axis) - used, 0));
            }
            children[i].Rect.Put(axis, start + step * (axis == Axis.Horizontal ? index % columns : index / columns), CellSize.Along(axis));
            index++;
        }
    }

    protected override LayoutWish Wish(Axis axis)
    {
        int count = CountChildren();
        if (axis == Axis.Vertical)
        {
            // Rounds up: 7 children in 3 columns give (7 + 2) / 3 = 3 rows.
            float height = Padding.Both(axis) + Length(axis, (count + ColumnCount(Rect.Width) - 1) / ColumnCount(Rect.Width));
            return new(height, height, 0);
        }
        bool isFixed = Columns > 0 || Rows > 0;
        // Fixed counts ignore the width, so 0 will do here. Otherwise the grid prefers a single
        // row and can shrink to one column.
        float width = Padding.Both(axis) + Length(axis, Math.Min(isFixed ? ColumnCount(0) : count, count));
        return new(isFixed ? width : Padding.Both(axis) + Length(axis, Math.Min(count, 1)), width, 0);
    }

    private int CountChildren()
    {
        int count = 0;
        var children = Node.Children;
        for (int i = 0; i < children.Count; i++)
            if (LayoutWish.Counts(children[i])) count++;
        return count;
    }

    private int ColumnCount(float width)
    {
        if (Columns > 0) return Columns;
        if (Rows > 0) return Math.Max((CountChildren() + Rows - 1) / Rows, 1);
        float step = CellSize.X + Spacing.X;
        // The last cell needs no spacing after it, so one is added: width 320, cells of 100 and
        // spacing 10 give 330.01 / 110, so 3 columns. The 0.01 absorbs rounding errors.
        return step > 0 ? Math.Max((int)((width - Padding.Both(Axis.Horizontal) + Spacing.X + 0.01f) / step), 1) : 1;
    }

    private float Length(Axis axis, int cells) => cells * CellSize.Along(axis) + Math.Max(cells - 1, 0) * Spacing.Along(axis);
}
