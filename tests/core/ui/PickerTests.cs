/*
 * Moves through controls that let a player pick one of several things, and through layouts that
 * arrange them. A stage supplies time and pointer input, and since most controls glide to their
 * goal, the tests advance the clock before they look at the result. Positions are compared with a
 * tolerance where frame steps matter.
 */
using System.Numerics;
using VantorGames.Core.UI.Components;
using VantorGames.Core.UI.Layouts;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.UI;

public sealed class PickerTests : IDisposable
{
    private readonly TestStage _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The strip runs for the given seconds less ten and then for the extra ones: 30 seconds in the
    /// first row, 40 in the second. Without turning it rests at 0; with it, it is already on its
    /// way back.
    /// </summary>
    [Theory]
    [InlineData(false, 40, 0, 0)]
    [InlineData(true, 40, 10, -414)]
    public void A_strip_slides_at_its_speed_and_stops_or_turns_at_its_end(bool turns, double seconds, double more, float place)
    {
        var strip = new UIHorizontalScroller { MinToMax = true, PingPong = turns };
        _game.Show(strip);
        _game.Advance(seconds - 10);
        _game.Advance(more);
        Assert.Equal(place, strip.Offset, 15f);
    }

    [Fact]
    public void A_wheel_chooses_what_comes_to_rest_in_its_middle()
    {
        List<int> chosen = [];
        var wheel = new UIVerticalScroller(static () => new() { Rect = { SizeDelta = new(200, 100) } }) { Rect = { SizeDelta = new(200, 300) } };
        wheel.IndexChanged.Bind(chosen.Add);
        for (int i = 0; i < 5; i++) wheel.AddItem("");
        wheel.InitElements();
        _game.Show(wheel);
        // Five items end at index 4, so 7 is brought down to 4, and that is the first index
        // reported.
        wheel.CurrentIndex = 7;
        wheel.ScrollUp();
        _game.Advance(8);
        // Items away from the middle are drawn smaller.
        Assert.Equal(0.7f, wheel.Node.Children[0].Rect.Scale.X);
        _game.Scroll(wheel, 1);
        _game.Advance(0.1);
        _game.Drag(wheel, new Vector2(0, -190));
        _game.Advance(8);
        // ScrollUp gives 3 and one notch of the wheel gives 2. The drag passes item 1 without
        // reporting it, because only the item that comes to rest counts.
        Assert.Equal([4, 3, 2, 0], chosen);
    }

    [Fact]
    public void A_swipe_turns_a_carousel_by_one_page_and_a_short_one_springs_back()
    {
        var carousel = new Carousel(static () => new() { Rect = { SizeDelta = new(100, 100) } }) { Rect = { SizeDelta = new(400, 200) } };
        for (int i = 0; i < 3; i++) carousel.AddElement(i);
        _game.Show(carousel);
        _game.Advance(0.5);
        // Each pair is the way dragged and the page expected after it. 20 units are too few and
        // spring back, 190 turn one page although that is nearly two elements wide, and the second
        // -60 finds no page after the last.
        foreach (var (way, page) in (ReadOnlySpan<(float, int)>)[(-20, 0), (-190, 1), (-60, 2), (-60, 2), (60, 1)])
        {
            _game.Drag(carousel, new Vector2(way, 0));
            _game.Advance(0.5);
            Assert.Equal((page, 0), (carousel.SelectedElementIndex, carousel.Selected!.Rect.Position.X));
        }
        _game.Click(carousel.GetChild(0)!);
        // Three elements end at index 2, so the selection stays at 0, where the click had put it.
        carousel.SelectedElementIndex = 3;
        Assert.Equal(0, carousel.SelectedElementIndex);
    }

    [Fact]
    public void A_ring_brings_its_chosen_thing_to_the_front()
    {
        Node[] things = [new(), new(), new()];
        var ring = _game.Show(new CreateCarousel(things) { DistanceFromCenter = 100 });
        ring.RotateTheCarouselLeft();
        _game.Advance(3);
        // Turning left from the first thing wraps round to the last, index 2, which also moves to
        // the end of the children.
        Assert.Equal((2, things[2]), (ring.ChosenObject, ring.Node.Children[^1]));
        Assert.Equal(0, things[2].Rect.Position.X, 0.01f);
    }

    [Fact]
    public void An_icon_and_its_text_stand_in_the_middle_together()
    {
        var (icon, text) = (new Image(), new VantorText { Text = "Stew" });
        icon.Rect.SizeDelta = new(30, 30);
        var pair = new CenterIconText(icon, text);
        pair.Rect.SizeDelta = new(200, 50);
        _game.Show(pair);
        _game.Frame();
        Assert.Equal(text.PreferredSize.X, text.Rect.Width, 0.1f);
        // The left edge of the icon and the right edge of the text are equally far from the middle
        // at 0.
        Assert.Equal(-Left(icon), Left(text) + text.Rect.Width, 0.1f);

        text.Text = "Stew, and after it more stew, and then the cook's hat";
        _game.Frame();
        // The text is too long and gets cut to what is left: the icon spans -80 to -50, then comes
        // a gap of 5, and the text spans -45 to 80. That leaves 20 free on each side of the 200.
        Assert.Equal((-80, -45, 125), (Left(icon), Left(text), MathF.Round(text.Rect.Width)));

        static float Left(Graphic part) => MathF.Round(part.Rect.LocalToWorld(part.Rect.Min).X, 2);
    }

    [Fact]
    public void A_grid_fills_its_room_and_a_cycle_shows_one_at_a_time()
    {
        var grid = new AutoGridLayout { Columns = 3 };
        for (int i = 0; i < 7; i++) grid.Node.AddChild(new Node());
        grid.Rect.SizeDelta = new(300, 300);
        _game.Show(grid);
        _game.Frame();
        // Seven children in three columns need three rows, so each cell is 300 / 3 on both sides.
        Assert.Equal(new Vector2(100), grid.Node.Children[6].Rect.Size);

        Group[] groups = [new(), new(), new()];
        var cycle = new CanvasGroupCycle(groups);
        foreach (var group in groups) cycle.Node.AddChild(new Node(group));
        // The cycle has to pass over a hidden group: after three seconds the third one is visible,
        // not the second.
        groups[1].Node.SetActive(false);
        _game.Show(cycle);
        _game.Advance(1);
        Assert.Equal([1, 0, 0], groups.Select(group => group.Alpha));
        _game.Advance(2);
        Assert.Equal([0, 0, 1], groups.Select(group => group.Alpha));
    }
}
