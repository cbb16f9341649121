/*
 * Checks where a ScrollView puts its content when it is dragged, thrown, wheeled, moved by its bar
 * or led by the keyboard. The constructor builds one list for all tests, and Top gives the upper
 * edge of a row in world space. The view stands in the middle with y growing upwards, so its edges
 * lie at 200 and -200. The rows take 2000, which leaves 1600 to scroll.
 */
using System.Numerics;
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Widgets;

namespace VantorGames.Engine.Tests.Widgets;

public sealed class ScrollViewTests : IDisposable
{
    private readonly TestStage _stage = new();
    private readonly Button[] _rows = [.. Enumerable.Range(0, 20).Select(_ => new Button())];
    private readonly Stack _column;
    private readonly ScrollView _view;

    /// <summary>20 rows of 100 in a view of 400.</summary>
    public ScrollViewTests()
    {
        _column = new Stack(Axis.Vertical, [.. _rows.Select(row => row.Node)]) { Stretch = true };
        // Fits the column's height to its rows and leaves its width alone. The scroll range
        // follows from that height.
        _column.Node.Add(new ContentSize { Horizontal = false });
        _view = new ScrollView(_column);
        _view.Rect.SizeDelta = new(300, 400);
        _stage.Show(_view);
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void It_begins_at_the_top_and_finds_every_place()
    {
        // The position counts from 1 at the top to 0 at the bottom.
        Assert.Equal(1, _view.VerticalNormalizedPosition);
        Assert.Equal(200, Top(_rows[0]), 2);
        _view.VerticalNormalizedPosition = 0;
        // The last row's lower edge, 100 below its top, meets the lower edge of the view.
        Assert.Equal(-200, Top(_rows[^1]) - 100, 2);
        _view.VerticalNormalizedPosition = 0.5f;
        // Half of 1600 has gone by, and row 10 starts 1000 below the first: 200 + 800 - 1000 = 0.
        Assert.Equal(0, Top(_rows[10]), 2);

        // Three rows remain, 300 in a view of 400, so there is nothing left to scroll and the list
        // must return to the top.
        for (int i = 3; i < _rows.Length; i++) _rows[i].Node.SetActive(false);
        _stage.Advance(2);
        Assert.Equal((1, 200), (_view.VerticalNormalizedPosition, Top(_rows[0])));
    }

    /// <summary>
    /// The last move is 100 window pixels downwards. Unrestricted follows it by 200 units, from 200
    /// to 0, and stays there. Elastic yields half of that and springs back on release, and Clamped
    /// does not move.
    /// </summary>
    [Theory]
    [InlineData(ScrollMovement.Clamped, 200, 200)]
    [InlineData(ScrollMovement.Elastic, 100, 200)]
    [InlineData(ScrollMovement.Unrestricted, 0, 0)]
    public void Pulling_past_the_top_follows_the_movement(ScrollMovement movement, float pulled, float settled)
    {
        (_view.Movement, _view.HasInertia) = (movement, false);
        foreach (var input in new RawInput[]
        {
            new RawInput.Pressed(new(640, 300)), new RawInput.Moved(new(640, 310)), new RawInput.Moved(new(640, 410))
        })
        {
            _stage.Loop.Input.Add(input);
            // A frame after each input makes the view handle press, first move and pull one after
            // the other.
            _stage.Frame();
        }
        Assert.Equal(pulled, Top(_rows[0]), 1);
        _stage.Loop.Input.Add(new RawInput.Released(new(640, 410)));
        _stage.Advance(2);
        Assert.Equal(settled, Top(_rows[0]), 1);
        Assert.Equal(Vector2.Zero, _view.Velocity);
    }

    [Fact]
    public void A_thrown_list_runs_on_and_comes_to_rest()
    {
        _stage.Drag(_rows[3], _rows[1]);
        float released = Top(_rows[0]);
        _stage.Frame();
        // More than one unit in the first frame after release shows that the list still has speed.
        Assert.True(Top(_rows[0]) > released + 1);
        _stage.Advance(10);
        float resting = Top(_rows[0]);
        _stage.Advance(1);
        // Compared without tolerance: at rest the list must not creep at all.
        Assert.Equal(resting, Top(_rows[0]));
        Assert.InRange(_view.VerticalNormalizedPosition, 0, 1);
    }

    [Fact]
    public void A_thrown_list_stays_where_it_is_put()
    {
        _stage.Drag(_rows[3], _rows[1]);
        // Placing the list has to take away the speed of the throw, or it would drift off during
        // the next second.
        _view.VerticalNormalizedPosition = 1;
        _stage.Advance(1);
        Assert.Equal(200, Top(_rows[0]), 2);
    }

    /// <summary>
    /// Either the vertical or the horizontal value leads, whichever is larger, and both rows must
    /// move the list on by 120, from 200 to 320. The weaker value is not added.
    /// </summary>
    [Theory]
    [InlineData(0.1f, -1)]
    [InlineData(1, 0.1f)]
    public void The_stronger_axis_of_a_touchpad_moves_it(float x, float y)
    {
        _stage.PointAt(_view);
        _stage.Loop.Input.Add(new RawInput.Wheel(new(x, y)));
        _stage.Frame();
        Assert.Equal(320, Top(_rows[0]), 1);
    }

    [Fact]
    public void Wheel_bar_and_keyboard_move_it_within_its_ends()
    {
        var bar = new ScrollBar(Axis.Vertical, new Node());
        bar.Node.AddChild(bar.Handle);
        (bar.Rect.SizeDelta, bar.Rect.Position) = (new(20, 400), new(200, 0));
        _view.VerticalBar = bar;
        _stage.Show(bar);
        // The view shows 400 of 2000, a fifth, so the handle takes a fifth of the bar's 400. At
        // the top its middle lies at 200 - 40 = 160.
        Assert.Equal(80, bar.Handle.Rect.Height, 2);
        Assert.Equal(160, bar.Handle.Rect.LocalPosition.Y, 2);

        _stage.Scroll(_view, -1);
        Assert.Equal(320, Top(_rows[0]), 1);
        Assert.Equal(_view.VerticalNormalizedPosition, bar.Value);
        // Fifty notches back are far more than the way to the top, where the list has to stop.
        _stage.Scroll(_view, 50);
        Assert.Equal(200, Top(_rows[0]), 1);

        // The target lies far below the bar, so the handle stops at its end.
        _stage.Drag(bar.Handle, new Vector2(200, -1000));
        Assert.Equal(0, _view.VerticalNormalizedPosition, 4);

        // The list stands at its bottom, so choosing the first row has to scroll it into view.
        _stage.Press(Key.Tab);
        Assert.Equal(200, Top(_rows[0]), 1);
        _stage.Press(Key.Tab, KeyModifiers.Shift);
        // Going back from the first row leads round to the last, whose top at -100 puts its lower
        // edge at the view's.
        Assert.Equal(-100, Top(_rows[^1]), 1);
    }

    private static float Top(Component row) => row.Rect.LocalToWorld(row.Rect.Max).Y;
}
