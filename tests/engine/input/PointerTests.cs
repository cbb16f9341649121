/*
 * Drives the pointer of a test stage with clicks, drags, raw presses and touches, and checks which
 * objects hear of it and in what order. Box, Item and Slot append their events to the list _notes,
 * which each test compares as a whole or by its last entries. Items are placed with At and entered
 * with stage.Show, and what is shown later lies on top unless a canvas order says otherwise. Raw
 * input is only queued by Input.Add, and a following Frame makes the pointer answer it.
 */
using System.Numerics;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Input;
using VantorGames.Engine.Scene;

namespace VantorGames.Engine.Tests.Input;

public sealed class PointerTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so the list starts empty every time.
    /// </summary>
    private readonly List<string> _notes = [];

    /// <summary>A rectangle that writes down what the pointer does to it.</summary>
    private class Box(string name, List<string> notes) : Component, IHitArea, IPointerOver, IPointerPress, IPointerClick
    {
        public bool IsHit(Vector2 worldPoint) => Rect.Contains(worldPoint);
        public void OnPointerEnter(PointerEvent pointer) => notes.Add($"{name} enter");
        public void OnPointerExit(PointerEvent pointer) => notes.Add($"{name} exit");
        public void OnPointerDown(PointerEvent pointer) => notes.Add($"{name} down");
        public void OnPointerUp(PointerEvent pointer) => notes.Add($"{name} up");
        /// <summary>
        /// The count is part of the note, so that a fresh click ("click 1") can be told from the
        /// second half of a double one ("click 2").
        /// </summary>
        public void OnPointerClick(PointerEvent pointer) => notes.Add($"{name} click {pointer.ClickCount}");
    }

    /// <summary>
    /// Adds dragging to a Box. OnDrag stays empty, so the item does not follow the pointer, and a
    /// pointer that is dragged away really leaves it.
    /// </summary>
    private sealed class Item(string name, List<string> notes) : Box(name, notes), IPointerDrag
    {
        private readonly string _name = name;
        /// <summary>
        /// The same list that Box writes to, which keeps presses and drags in one common order.
        /// </summary>
        private readonly List<string> _notes = notes;

        public void OnBeginDrag(PointerEvent pointer) => _notes.Add($"{_name} begin");
        public void OnDrag(PointerEvent pointer) { }
        public void OnEndDrag(PointerEvent pointer) => _notes.Add($"{_name} end");
    }

    private sealed class Slot(string name, List<string> notes) : Box(name, notes), IPointerDrop
    {
        private readonly List<string> _notes = notes;

        /// <summary>
        /// Needs Dragged to be set still while the drop is delivered. The note holds the type name,
        /// hence "Item dropped" with a capital.
        /// </summary>
        public void OnDrop(PointerEvent pointer) => _notes.Add($"{pointer.Dragged!.Get<Item>()!.GetType().Name} dropped");
    }

    /// <summary>
    /// Gives a square on the line y = 0 and hands it back, so that placing fits into an expression.
    /// Position counts from the middle: a size of 100 at x = 0 covers -50 to 50.
    /// </summary>
    private static T At<T>(T box, float x, float size = 100) where T : Component
    {
        (box.Rect.Position, box.Rect.SizeDelta) = (new(x, 0), new(size));
        return box;
    }

    [Fact]
    public void A_click_reaches_the_uppermost_object_and_hovering_all_above_it()
    {
        using var stage = new TestStage();
        var outer = At(new Box("outer", _notes), 0, 400);
        var inner = At(new Box("inner", _notes), 0);
        outer.Node.AddChild(inner);
        stage.Show(outer);
        stage.Click(inner);
        stage.Click(inner);
        // Both boxes are entered, but only the inner one is pressed, although the outer one lies
        // under the pointer as well.
        Assert.Equal(["outer enter", "inner enter", "inner down", "inner up", "inner click 1", "inner down", "inner up", "inner click 2"], _notes);

        _notes.Clear();
        // 150 lies outside the inner box (up to 50) and inside the outer one (up to 200), so only
        // the inner one is left.
        stage.PointAt(new Vector2(150, 0));
        Assert.Equal(["inner exit"], _notes);

        _notes.Clear();
        outer.Node.SetActive(false);
        stage.Frame();
        Assert.Empty(stage.Loop.Pointer.Hits);
    }

    /// <summary>
    /// Vanishes when clicked and so uncovers what lies behind. Naming IPointerClick again makes
    /// calls through the interface end here and not in Box, so no "door click" is noted.
    /// </summary>
    private sealed class Door(List<string> notes) : Box("door", notes), IPointerClick
    {
        void IPointerClick.OnPointerClick(PointerEvent pointer) => Node.SetActive(false);
    }

    /// <param name="apart">Seconds between the presses, as the window has measured them.</param>
    /// <param name="frame">How long the game took to answer the first one.</param>
    [Theory]
    [InlineData(0.2, 0.02, false)]
    [InlineData(0.2, 2, false)]
    [InlineData(0.6, 0.02, true)]
    public void The_second_half_of_a_double_click_does_not_press_what_its_first_half_has_uncovered(double apart, double frame, bool clicks)
    {
        using var stage = new TestStage();
        stage.Show(At(new Box("behind", _notes), 0));
        stage.Show(At(new Door(_notes), 0));
        Press(10);
        // The length of this frame must not matter: with presses 0.2 apart, a frame of 2 seconds
        // still leaves them a double click, because the times in the presses decide.
        stage.Frame(frame);
        Press(10 + apart);
        // At 0.6 apart the second press is one of its own, and the box behind counts it as its
        // first click.
        Assert.Equal(clicks, _notes.Contains("behind click 1"));

        void Press(double time)
        {
            stage.Loop.Input.Add(new RawInput.Pressed(new(640, 360)) { Time = time });
            stage.Loop.Input.Add(new RawInput.Released(new(640, 360)));
            stage.Frame();
        }
    }

    [Fact]
    public void A_drop_reaches_its_target_before_the_drag_ends_and_is_no_click()
    {
        using var stage = new TestStage();
        var (item, slot) = (At(new Item("item", _notes), -200), At(new Slot("slot", _notes), 200));
        stage.Show(slot);
        stage.Show(item);
        stage.Drag(item, slot);
        // The order is the point: the target hears of the drop after the item is let go and before
        // its drag ends. A click would show as one more note.
        Assert.Equal(["item enter", "item down", "item begin", "item exit", "slot enter", "item up", "Item dropped", "item end"], _notes);

        _notes.Clear();
        // Moves 2 away from the middle at -200, too little for a drag, so it remains a click. It
        // counts as 1, since the drag before it was none.
        stage.Drag(item, new Vector2(-198, 0));
        Assert.Equal("item click 1", _notes[^1]);
    }

    [Fact]
    public void What_is_let_go_beside_the_window_drops_on_nothing_that_lies_there()
    {
        using var stage = new TestStage();
        // The slot covers 1350 to 1450, beyond the edge of the window, yet the pointer is let go
        // right over it.
        var (item, slot) = (At(new Item("item", _notes), 0), At(new Slot("slot", _notes), 1400));
        stage.Show(slot);
        stage.Show(item);
        stage.Drag(item, slot);
        // "Item dropped" would stand between these two if the slot had been reached.
        Assert.Equal(["item up", "item end"], _notes[^2..]);
    }

    [Fact]
    public void A_list_that_is_pulled_takes_the_press_from_its_button()
    {
        using var stage = new TestStage();
        // The list can be dragged and the button on it cannot, so the press goes to the button and
        // the drag to its parent.
        var (list, button) = (At(new Item("list", _notes), 0, 400), At(new Box("button", _notes), 0));
        list.Node.AddChild(button);
        stage.Show(list);
        stage.Drag(button, new Vector2(30, 0));
        // Leaves out the exits, by their x, and the enters. A click of the button would pass this
        // filter and fail the comparison.
        Assert.Equal(["button down", "button up", "list begin", "list end"], _notes.Where(note => !note.Contains('x') && !note.Contains("enter")));
    }

    [Fact]
    public void A_window_that_loses_the_focus_ends_a_drag_without_a_drop()
    {
        using var stage = new TestStage();
        // The small slot lies beneath the item and under the pointer, so a drop would find a
        // target here.
        var (item, slot) = (At(new Item("item", _notes), 0), At(new Slot("slot", _notes), 0, 50));
        stage.Show(slot);
        stage.Show(item);
        stage.Loop.Input.Add(new RawInput.Pressed(new(640, 360)));
        // (640, 360) is the middle of the stage, where the boxes at 0 lie. Ten further is enough
        // to begin a drag and still within the slot, which reaches 25.
        stage.Loop.Input.Add(new RawInput.Moved(new(650, 360)));
        stage.Frame();
        stage.Loop.Input.Add(new RawInput.FocusChanged(false));
        stage.Frame();
        Assert.Equal(["item up", "item end"], _notes[^2..]);
        Assert.Null(stage.Loop.Pointer.Dragged);
    }

    [Fact]
    public void Hits_follow_masks_groups_shapes_and_raised_canvases()
    {
        using var stage = new TestStage();
        var back = At(new Box("back", _notes), 0, 400);
        var raised = At(new Box("raised", _notes), 0, 300);
        var front = At(new Box("front", _notes), 0, 200);
        raised.Node.Add(new CanvasOrder { Order = 3 });
        stage.Show(back);
        stage.Show(raised);
        stage.Show(front);
        // The raised one comes first by its order of 3, though front was shown after it. The other
        // two follow, the later one first.
        Assert.Equal([raised.Node, front.Node, back.Node], Hits(0));

        raised.Node.Add(new Group { TakesHits = false });
        Assert.Equal([front.Node, back.Node], Hits(0));

        var cut = At(new Box("cut", _notes), 0, 300);
        front.Node.AddChild(cut);
        front.Node.Add(new Mask());
        Assert.Equal([cut.Node, front.Node, back.Node], Hits(0));
        // The child cut reaches to 150, but the mask of front ends at 100, so at 120 only back is
        // left.
        Assert.Equal([back.Node], Hits(120));

        // A triangle within the square, with corners given as fractions of its size. At x = 0 the
        // point is in the middle and hits it; x = 90 is 0.95 of the way across, outside the
        // triangle at this height, and cut is hit instead.
        var roof = At(new Image { TakesHits = true, RaycastFilter = [new(0, 1), new(0.5f, 0), new(1, 1)] }, 0, 200);
        stage.Show(roof);
        Assert.Equal(roof.Node, Hits(0)[0]);
        Assert.Equal(cut.Node, Hits(90)[0]);

        IReadOnlyList<Node> Hits(float x)
        {
            stage.PointAt(new Vector2(x, 40));
            // A copy, so that a later call cannot change a list that was handed out earlier.
            return [.. stage.Loop.Pointer.Hits];
        }
    }

    [Fact]
    public void The_first_finger_is_the_pointer_and_a_second_one_takes_its_click_away()
    {
        using var stage = new TestStage();
        var box = stage.Show(At(new Box("box", _notes), 0));
        Touch(1, 640, isDown: true);
        Touch(2, 700, isDown: true);
        // A finger that is down already and comes down again has moved: from 700 to 720 gives the
        // change of 20, while the first finger shows none.
        Touch(2, 720, isDown: true);
        Assert.Equal([new Touch(1, new(640, 360), default), new Touch(2, new(720, 360), new(20, 0))], stage.Loop.Input.Touches);
        Touch(2, 720, isDown: false);
        Touch(1, 641, isDown: false);
        // The first finger is lifted only 1 from where it came down, and still there is no click,
        // because a second one was there meanwhile.
        Assert.Equal(["box enter", "box down", "box up", "box exit"], _notes);

        void Touch(long finger, float x, bool isDown)
        {
            stage.Loop.Input.Add(new RawInput.Touch(finger, new(x, 360), isDown));
            stage.Frame();
        }
    }

    /// <summary>
    /// Each step is a finger and what it does: v comes down, ^ is lifted, x is cancelled. In the
    /// third case finger 2 stays down throughout, so finger 1 never clicks; in the last one all are
    /// gone before finger 2 comes alone.
    /// </summary>
    [Theory]
    [InlineData("1v 1^", true)]
    [InlineData("1v 1x", false)]                // the system cancels it
    [InlineData("1v 2v 1^ 1v 1^ 2^", false)]    // it takes hold again in the middle of a pinch
    [InlineData("1v 2v 1^ 2^ 2v 2^", true)]
    public void Only_a_finger_that_comes_and_goes_alone_clicks(string fingers, bool clicks)
    {
        using var stage = new TestStage();
        stage.Show(At(new Box("box", _notes), 0));
        foreach (string step in fingers.Split(' '))
        {
            // The character itself serves as the number of the finger; it only has to be the same
            // from step to step.
            stage.Loop.Input.Add(new RawInput.Touch(step[0], new(640, 360), IsDown: step[1] == 'v', IsCancelled: step[1] == 'x'));
            stage.Frame();
        }
        Assert.Equal(clicks, _notes.Exists(note => note.StartsWith("box click", StringComparison.Ordinal)));
    }
}
