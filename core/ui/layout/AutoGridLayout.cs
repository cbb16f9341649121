using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.Core.UI.Layouts;

/// <summary>
/// A grid whose cells fill all of its room. Columns or rows are given and the others follow; one column when neither is. Only the gallery uses it.
/// </summary>
public sealed class AutoGridLayout(params ReadOnlySpan<Node> children) : Grid(children)
{
    public override void Place(Axis axis)
    {
        int count = Node.ActiveChildCount();
        if (count == 0) return;
        int given = Math.Max(1, Rows > 0 && Columns <= 0 ? Rows : Columns), following = (count + given - 1) / given;
        var cells = Rows > 0 && Columns <= 0 ? new Vector2(following, given) : new Vector2(given, following);
        var padding = new Vector2(Padding.Both(Axis.Horizontal), Padding.Both(Axis.Vertical));
        CellSize = (Rect.Size - (cells - Vector2.One) * Spacing - padding) / cells;
        base.Place(axis);
    }
}
