/*
 * Checks how stacks, grids, content sizes and plain rectangles place their children. Each test
 * builds a small tree, gives the outermost rectangle a size, shows it on a stage and compares
 * places as Place tells them. A change to a tree takes effect with the next Frame, or at once
 * through Layout.Rebuild. Words stands in for text whose height depends on its width, and Watcher
 * records the sizes it is told of.
 */
using System.Numerics;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Layout;

public sealed class LayoutTests
{
    /// <summary>Wants one line of 300 x 20, or as many as its width needs.</summary>
    private sealed class Words : Component, ILayoutElement
    {
        /// <summary>
        /// A new length has to mark the layout, or nothing around would be measured again. The
        /// first 300 goes straight into the field without passing the setter.
        /// </summary>
        public float Length
        {
            get; set
            {
                field = value;
                MarkLayout();
            }
        } = 300;

        /// <summary>
        /// The height rests on the width that is already set, so widths must be settled first: 300
        /// at a width of 100 makes 3 lines, or 60. The lower limit of 1 keeps a width of zero from
        /// dividing by zero.
        /// </summary>
        public float Preferred(Axis axis) => axis == Axis.Horizontal ? Length : 20 * MathF.Ceiling(Length / Math.Max(Rect.Width, 1));
    }

    private sealed class Watcher : Component
    {
        public List<Vector2> Sizes { get; } = [];

        protected override void OnResized() => Sizes.Add(Rect.Size);
    }

    /// <summary>
    /// Only a flexible box gets a LayoutSize; with 0 it has nothing but its own size.
    /// </summary>
    private static Node Box(float width, float height, float flexible = 0)
    {
        var node = new Node { Rect = { SizeDelta = new(width, height) } };
        if (flexible > 0) node.Add(new LayoutSize { Flexible = new(flexible) });
        return node;
    }

    /// <summary>Left, top, width and height within the parent.</summary>
    private static (float, float, float, float) Place(Node node)
    {
        // Y grows upwards in the rectangles, so the distance from the top is the upper edge of the
        // parent less the upper edge of the node.
        var (rect, parent) = (node.Rect, node.Parent!.Rect);
        return (rect.LocalPosition.X + rect.Min.X - parent.Min.X, parent.Max.Y - rect.LocalPosition.Y - rect.Max.Y, rect.Width, rect.Height);
    }

    [Fact]
    public void A_stack_shares_its_room_and_leaves_out_the_hidden()
    {
        using var stage = new TestStage();
        Node first = Box(50, 30), second = Box(20, 40, flexible: 1), third = Box(30, 30), ignored = Box(500, 500);
        ignored.Add(new LayoutSize { IsIgnored = true });
        var row = new Stack(Axis.Horizontal, first, second, third, ignored) { Spacing = 10, Padding = new(5, 0, 5, 0), Across = Align.Start };
        row.Rect.SizeDelta = new(200, 100);
        stage.Show(row);
        Assert.Equal((5, 0, 50, 30), Place(first));
        // 200 less 10 of padding, 80 of fixed widths and two gaps of 10 leaves 90. It begins at 5
        // + 50 + 10 = 65, and being flexible it fills the height as well. The ignored box takes
        // neither room nor a gap.
        Assert.Equal((65, 0, 90, 100), Place(second));
        Assert.Equal((165, 0, 30, 30), Place(third));

        first.SetActive(false);
        stage.Frame();
        // With the first one hidden its gap goes too: 200 - 10 - 30 - 10 = 150.
        Assert.Equal((5, 0, 150, 100), Place(second));

        second.SetActive(false);
        row.Along = Align.End;
        stage.Frame();
        // At the end of the row: 200 - 5 of padding - 30 = 165.
        Assert.Equal((165, 0, 30, 30), Place(third));
    }

    [Fact]
    public void Stretched_children_find_back_to_the_size_they_were_given()
    {
        using var stage = new TestStage();
        var child = Box(80, 20);
        var column = new Stack(Axis.Vertical, child) { Stretch = true };
        column.Rect.SizeDelta = new(300, 300);
        stage.Show(column);
        Assert.Equal((0, 0, 300, 20), Place(child));
        column.Stretch = false;
        stage.Frame();
        // The width of 80 must have outlived the stretching to 300. It is centred again, at (300 -
        // 80) / 2 = 110.
        Assert.Equal((110, 0, 80, 20), Place(child));
        child.Rect.Width = 100;
        stage.Frame();
        Assert.Equal((100, 0, 100, 20), Place(child));
    }

    [Fact]
    public void Texts_wrap_where_room_is_short_and_everything_around_follows_their_height()
    {
        using var stage = new TestStage();
        var words = new Words();
        var row = new Stack(Axis.Horizontal, Box(60, 20), words);
        var column = new Stack(Axis.Vertical, row, Box(10, 10)) { Stretch = true };
        column.Rect.SizeDelta = new(160, 0);
        column.Node.Add(new ContentSize { Horizontal = false });
        stage.Show(column);
        // Of 160 the box takes 60, and the words get 100 of the 300 they want. That makes three
        // lines of 20.
        Assert.Equal((60, 0, 100, 60), Place(words));
        // 60 for the row and 10 for the box below. ContentSize leaves the width alone, as
        // Horizontal is off.
        Assert.Equal(new Vector2(160, 70), column.Rect.Size);

        words.Length = 90;
        // Works without a frame, and from the words up through the row to the column: one line of
        // 20 and the box of 10 give 30.
        stage.Loop.Scene.Layout.Rebuild(words.Node);
        Assert.Equal(new Vector2(160, 30), column.Rect.Size);
    }

    /// <summary>
    /// Cells are 60 x 40 with gaps of 10, so a step is 70 across and 50 down. Two columns put the
    /// fifth cell first in the third row. Two rows make three columns, and it is second in the
    /// second row. With neither given, 280 has room for four, and it begins the second row.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 10, 0, 100)]
    [InlineData(0, 2, 10, 70, 50)]
    [InlineData(0, 0, 280, 0, 50)]
    public void A_grid_places_its_fifth_cell(int columns, int rows, float width, float left, float top)
    {
        using var stage = new TestStage();
        Node[] cells = [Box(1, 1), Box(1, 1), Box(1, 1), Box(1, 1), Box(1, 1)];
        var grid = new Grid(cells) { CellSize = new(60, 40), Spacing = new(10), Columns = columns, Rows = rows };
        grid.Rect.SizeDelta = new(width, 100);
        stage.Show(grid);
        Assert.Equal((left, top, 60, 40), Place(cells[4]));
    }

    [Fact]
    public void Components_hear_once_of_a_new_size_and_an_idle_layout_allocates_nothing()
    {
        using var stage = new TestStage();
        var watcher = new Watcher();
        // Keeps 10 from each edge of the parent, so a parent of 200 x 100 leaves 180 x 80.
        watcher.Rect.Stretch(10, 10, 10, 10);
        var parent = Box(100, 100);
        parent.AddChild(watcher);
        stage.Loop.Scene.Root.AddChild(parent);
        var row = new Stack(Axis.Horizontal, Box(10, 10), Box(10, 10));
        stage.Show(row);
        _ = watcher.Rect.Size;

        parent.Rect.Width = 150;
        parent.Rect.Width = 200;
        parent.Rect.Position = new(5, 5);
        stage.Frame();
        // Three changes before one frame make a single note with the final size. The 150 in
        // between is not heard of, and moving the parent adds nothing.
        Assert.Equal([new Vector2(180, 80)], watcher.Sizes);

        long before = GC.GetAllocatedBytesForCurrentThread();
        // Calls the loop itself, so that only its own work is counted, in frames where nothing has
        // changed.
        for (int i = 0; i < 100; i++) stage.Loop.Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Turned_and_mirrored_objects_convert_points_both_ways()
    {
        using var stage = new TestStage();
        var child = Box(100, 50);
        var parent = Box(400, 400);
        (parent.Rect.Scale, parent.Rect.Turn, parent.Rect.Position) = (new(-2, 1), 90, new(30, 0));
        parent.AddChild(child);
        child.Rect.Position = new(10, 0);
        stage.Loop.Scene.Root.AddChild(parent);
        // Mirrored, 10 to the right becomes 20 to the left; turned, that is 20 down.
        Assert.True(Vector2.Distance(new(30, -20), child.Rect.WorldPosition) < 0.001f);
        // The point lies off both axes, so that a mixed up axis or sign would show.
        Assert.True(Vector2.Distance(new(7, 9), child.Rect.WorldToLocal(child.Rect.LocalToWorld(new(7, 9)))) < 0.001f);

        child.SetParent(stage.Loop.Scene.Root, keepPlace: true);
        Assert.True(Vector2.Distance(new(30, -20), child.Rect.WorldPosition) < 0.001f);
        // The product holds the mirroring and the area, whichever of the two axes carries the
        // minus sign after the move.
        Assert.Equal(-2, child.Rect.Scale.X * child.Rect.Scale.Y, 3);
    }
}
