/*
 * Builds the gallery page for toggles and sliders. Build puts the sections together, while Check,
 * Option and Slider assemble each control from pictures and hand it back ready for a row. Value
 * ties a text to a slider through its Changed event. Progress is a slider that nobody can move and
 * that sets its own value each frame.
 */
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

internal static class ChoicesPage
{
    public static Node Build()
    {
        var choices = Row(Option("Warrior"), Option("Mage"), Option("Scout"));
        // The group goes on the row that holds the three options, which makes them one choice. It
        // is added before the first option is switched on.
        choices.Node.Add(new ToggleGroup());
        choices.Node.GetBelow<Toggle>()!.IsOn = true;

        var locked = Check("Cannot be changed", isOn: true);
        locked.Interactable = false;
        // The tuple below assigns from left to right, so the range and the whole steps are set
        // before the value 3.
        var whole = Slider(600);
        (whole.Max, whole.WholeNumbers, whole.Value) = (10, true, 3);
        var smooth = Slider(600);
        smooth.Value = 0.6f;
        var off = Slider(600);
        (off.Value, off.Interactable) = (0.4f, false);
        return Column(
            Section("On or off", Row(Check("Music", isOn: true), Check("Sound", isOn: false), locked)),
            Section("One of three", choices),
            Section("Whole numbers", Row(whole, Value(whole, "0"))),
            Section("Any number", Row(smooth, Value(smooth, "0.00"))),
            Section("Locked", off),
            Section("A bar that runs by itself", new Progress()));
    }

    private static Toggle Check(string text, bool isOn)
    {
        var toggle = new Toggle { Target = Picture("checkbox").Sized(60, 60), Colors = new() { Normal = new SKColor(0xFFD0D0D0) } };
        var mark = new Image(Sign("check")).Sized(44, 44);
        // The mark is a child of the box, so it lies on top of it; Toggle shows it through Mark.
        toggle.Target.Node.AddChild(mark);
        (toggle.Mark, toggle.IsOn) = (mark, isOn);
        var row = new Stack(Axis.Horizontal, toggle.Target, Text(text)) { Spacing = 16 };
        row.Rect.Stretch();
        toggle.Node.AddChild(row);
        return toggle.Sized(400, 60);
    }

    private static Toggle Option(string text)
    {
        var toggle = new Toggle().Sized(260, 84);
        // The frame is added to the toggle's own node, while the mark is a child that fills it and
        // so covers the frame when on.
        toggle.Node.Add(Picture("choice"));
        toggle.Mark = Picture("choice_on").Filling();
        toggle.Node.AddChild(toggle.Mark);
        return toggle.Labelled(text, 30);
    }

    private static Slider Slider(float width)
    {
        var slider = new Slider().Sized(width, 60);
        var rail = Picture("rail");
        rail.Rect.Stretch(0, 14, 0, 14);
        // The track is 56 narrower than the slider, which is the width of the knob. On a slider of
        // 600 it is 544 wide, so the knob can reach both ends without standing out over them.
        var track = new Node { Rect = { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeDelta = new(-56, 0) } };
        slider.Node.AddChild(rail);
        slider.Node.AddChild(track);
        slider.Target = Picture("knob").Sized(56, 60);
        slider.Handle = slider.Target.Node;
        track.AddChild(slider.Handle);
        return slider;
    }

    private static TextBlock Value(Slider slider, string format)
    {
        // The text is written once from the present value, because the binding below only hears
        // later changes. So the slider's value must be set before this call: 0.6 with "0.00"
        // begins as 0.60.
        var text = Text(slider.Value.ToString(format, null)).Sized(120, 40);
        slider.Changed.Bind(value => text.Value = value.ToString(format, null));
        return text;
    }

    private sealed class Progress : Slider, IFrameStep
    {
        public Progress()
        {
            Interactable = false;
            // The bar is always disabled, so white for that state keeps its pictures from being
            // dimmed.
            Colors = new StateColors { Disabled = SKColors.White };
            this.Sized(900, 56);
            Node.Add(Picture("bar"));
            var track = new Node();
            track.Rect.Stretch(19, 15, 19, 13);
            Node.AddChild(track);
            Fill = Picture("bar_fill").Filling();
            track.AddChild(Fill);
        }

        /// <summary>
        /// Runs from 0 towards 1 in 8 units of game time and then begins again: at 12 it is 1.5 % 1
        /// = 0.5.
        /// </summary>
        public void Frame() => Value = (float)(Clock.GameTime / 8 % 1);
    }
}
