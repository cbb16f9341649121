/*
 * Checks a strip that scrolls without end by jumping a whole copy of its content when it runs too
 * far. The constructor makes the content several copies wide, records each jump with its
 * direction, and centres the strip before showing it.
 */
using System.Numerics;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.UI;

public sealed class InfiniteScrollerTests : IDisposable
{
    /// <summary>
    /// The width of one copy and therefore the exact distance of a jump.
    /// </summary>
    private const float Row = 1000;

    private readonly TestStage _stage = new();
    private readonly InfiniteScroller _ring = new(new Node());
    private readonly List<bool> _jumps = [];

    public InfiniteScrollerTests()
    {
        (_ring.Rect.SizeDelta, _ring.Content.Rect.SizeDelta) = (new(600, 100), new(InfiniteScroller.Copies * Row, 100));
        _ring.OnWrap = _jumps.Add;
        _ring.Center();
        _stage.Show(_ring);
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_drag_past_the_end_jumps_once_and_stays_under_the_finger()
    {
        // Without a glide after the release, the end position depends on the drag alone.
        _ring.HasInertia = false;
        _ring.Position = new(-300, 0);
        _stage.Drag(new Vector2(-250, 0), new Vector2(250, 0));
        Assert.Equal([true], _jumps);
        // The first quarter of the way only begins the drag.
        Assert.Equal(-300 + 375 - Row, _ring.Position.X, tolerance: 1);
    }

    [Fact]
    public void A_glide_across_a_jump_ends_on_the_same_item()
    {
        _ring.AutoScrollCenter(-2950);
        _stage.Advance(5);
        Assert.Equal([false], _jumps);
        // Half the view of 600 is 300, so the target lies at -2650, and the jump on the way adds
        // one copy: -1650.
        Assert.Equal(300 - 2950 + Row, _ring.Position.X, tolerance: 1.5f);
    }
}
