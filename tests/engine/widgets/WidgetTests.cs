/*
 * Drives buttons, toggles and a slider on a TestStage by simulated clicks, drags and key presses,
 * and checks what their listeners hear. Each test opens a stage of its own and disposes it at the
 * end. The callbacks write into a local string, list or counter, so that one comparison proves
 * both the number of events and their order. Labelled supplies buttons that a test finds again by
 * their text, and Gauge overrides the method through which a slider's changes pass.
 */
using System.Numerics;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Text;
using VantorGames.Engine.Widgets;

namespace VantorGames.Engine.Tests.Widgets;

public sealed class WidgetTests
{
    private static Button Labelled(string text)
    {
        var button = new Button();
        button.Rect.SizeDelta = new(200, 60);
        var label = new TextBlock { Value = text };
        label.Rect.Stretch();
        button.Node.AddChild(label);
        return button;
    }

    [Fact]
    public void A_button_is_clicked_with_the_left_button_only_and_only_when_it_may_be()
    {
        using var stage = new TestStage();
        int clicks = 0;
        var button = stage.Show(Labelled("Sail").OnClick(() => clicks++));
        stage.Click("Sail");
        stage.Click("Sail", PointerButton.Right);
        Assert.Equal(1, clicks);

        button.Interactable = false;
        stage.Click("Sail");
        // Made interactable again first, so that only the group can hold back the next click.
        button.Interactable = true;
        var group = button.Node.Add(new Group { Interactable = false });
        stage.Click("Sail");
        Assert.Equal((1, WidgetState.Disabled), (clicks, button.State));
        group.Interactable = true;
        // The pointer still rests on the button after the last click, so the state goes straight
        // to Highlighted, without a frame in between.
        Assert.Equal(WidgetState.Highlighted, button.State);
    }

    [Fact]
    public void Listeners_of_the_layout_stay_when_the_others_are_removed()
    {
        using var stage = new TestStage();
        string heard = "";
        var button = stage.Show(Labelled("Sail").OnClick(() => heard += "a"));
        button.Clicked.Add(() => heard += "b");
        // Runs after "b" in the first click, and removes "b" and itself. The listener given to
        // OnClick does not count as added, so the second click yields one more "a".
        button.Clicked.Add(() => button.Clicked.RemoveAdded());
        stage.Click(button);
        stage.Click(button);
        Assert.Equal("aba", heard);
    }

    [Fact]
    public void The_keyboard_walks_through_the_widgets_in_reading_order_and_presses_them()
    {
        using var stage = new TestStage();
        string pressed = "";
        var ring = new Node();
        stage.Loop.Focus.Ring = ring;
        // They are shown as D, B, A, C, so only their places can lead to A, B, C, D. B stands 5
        // higher than A and still comes second: so small a difference makes no new row.
        foreach (var (name, x, y) in new[] { ("D", 0, -100), ("B", 150, 105), ("A", -150, 100), ("C", -150, -100) })
        {
            var button = Labelled(name).OnClick(() => pressed += name);
            button.Rect.Position = new(x, y);
            stage.Show(button);
        }
        for (int i = 0; i < 5; i++)
        {
            stage.Press(Key.Tab);
            stage.Press(Key.Return);
        }
        Assert.Equal("ABCDA", pressed);
        // The fifth Tab has wrapped from D to A. The ring reaches 8 beyond the button on each
        // side: 200 + 16 by 60 + 16.
        Assert.Equal((true, new Vector2(216, 76), new Vector2(-150, 100)), (ring.ActiveInTree, ring.Rect.Size, ring.Rect.WorldPosition));

        // Back from A wraps to D. Up from D then finds A, which is 200 higher, before B, which is
        // 205 higher.
        stage.Press(Key.Tab, KeyModifiers.Shift);
        stage.Press(Key.Space);
        stage.Press(Key.Up);
        stage.Press(Key.Space);
        Assert.Equal("ABCDADA", pressed);

        // Something lies over them, and asks for the keys.
        stage.Loop.Focus.Area = stage.Show(Labelled("E")).Node;
        stage.Frame();
        // The focused button lies outside the area, which hides the ring but does not lose the
        // focus: without the area it returns. A click hides it too.
        Assert.False(ring.ActiveInTree);
        stage.Loop.Focus.Area = null;
        stage.Frame();
        Assert.True(ring.ActiveInTree);
        stage.Click("B");
        Assert.False(ring.ActiveInTree);
    }

    [Fact]
    public void The_keyboard_goes_through_one_part_of_the_screen_after_the_other()
    {
        using var stage = new TestStage();
        string order = "";
        // The right column is shown first, so the order of adding cannot explain that the left one
        // is walked first, and to its end.
        stage.Show(Column(200, 130, "C", "D"));
        stage.Show(Column(-200, 200, "A", "B"));
        for (int i = 0; i < 4; i++)
        {
            stage.Press(Key.Tab);
            stage.Press(Key.Return);
        }
        Assert.Equal("ABCD", order);

        Stack Column(float x, float y, params string[] names)
        {
            var column = new Stack(Axis.Vertical, [.. names.Select(name => Labelled(name).OnClick(() => order += name).Node)]);
            (column.Rect.Position, column.Rect.SizeDelta) = (new(x, y), new(200, 200));
            return column;
        }
    }

    [Fact]
    public void Of_the_toggles_in_a_group_one_is_on()
    {
        using var stage = new TestStage();
        Toggle[] toggles = [new(), new(), new()];
        List<string> changes = [];
        foreach (var toggle in toggles) toggle.Changed.Add(isOn => changes.Add($"{Array.IndexOf(toggles, toggle)} {isOn}"));
        var row = new Stack(Axis.Horizontal, [.. toggles.Select(toggle => toggle.Node)]) { Spacing = 10 };
        row.Node.Add(new ToggleGroup());
        toggles[0].SetIsOnSilently(true);
        stage.Show(row);
        stage.Click(toggles[2]);
        // A click on the toggle that is on changes nothing, as the group keeps one on. The first
        // click has turned the old one off before the new one on.
        stage.Click(toggles[2]);
        Assert.Equal(["0 False", "2 True"], changes);
        toggles[1].SetIsOnSilently(true);
        Assert.Equal([false, true, false], toggles.Select(toggle => toggle.IsOn));
        Assert.Equal(2, changes.Count);
    }

    private sealed class Gauge : Slider
    {
        public List<float> Steps { get; } = [];

        protected override void Set(float input, bool sendCallback = true)
        {
            // Noted before the base class rounds and limits it, so Steps holds the raw input.
            Steps.Add(input);
            base.Set(input, sendCallback);
        }
    }

    [Fact]
    public void Every_change_of_a_slider_passes_one_step()
    {
        using var stage = new TestStage();
        var handle = new Node();
        var slider = new Gauge { Min = 1, Max = 5, WholeNumbers = true };
        slider.Node.AddChild(handle);
        slider.Handle = handle;
        slider.Rect.SizeDelta = new(400, 40);
        stage.Show(slider);
        slider.Steps.Clear();
        List<float> heard = [];
        slider.Changed.Add(heard.Add);

        // The slider spans -200 to 200, so 90 is 290 / 400 = 0.725 of the way: 1 + 0.725 * 4 =
        // 3.9, which is rounded to 4.
        stage.Click(new Vector2(90, 0));
        stage.Drag(new Vector2(90, 0), new Vector2(500, 0));
        stage.Press(Key.Left);
        slider.SetValueSilently(2);
        // The silent 2 is not heard, but the new maximum pushes the value down to 1, and that is.
        // With Min equal to Max the handle stands at the left end.
        slider.Max = 1;
        Assert.Equal([4, 5, 4, 1], heard);
        Assert.Equal(1, slider.Value);
        Assert.Equal(-200, handle.Rect.LocalPosition.X);
        Assert.Equal(3.9f, slider.Steps[0], 3);
    }
}
