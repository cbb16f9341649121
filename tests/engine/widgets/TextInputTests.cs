/*
 * Checks the text field as a player uses it: keys, mouse, touch, clipboard, input method and
 * scrolling. Input goes in through the TestStage, and results are read from the field's value, its
 * label or the window's clipboard. Show gives the field a size, puts it on the stage and selects
 * it, so that keys reach it. At and IsInView turn the place of a letter into a point in the
 * window, for clicking or for finding out what has scrolled away.
 */
using System.Numerics;
using SkiaSharp;
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Widgets;

namespace VantorGames.Engine.Tests.Widgets;

public sealed class TextInputTests : IDisposable
{
    private readonly TestStage _stage = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Keys are parted by spaces, with modifiers before a plus, and the bar in the result shows
    /// where the caret ended. Left with a selection goes to its start without a further step.
    /// Backspace takes a whole visible character, be it a letter with its accent or an emoji with
    /// its skin tone. Up through a short line keeps the horizontal place, not the count of letters:
    /// after "third li" it lands behind "first lin".
    /// </summary>
    [Theory]
    [InlineData("a brave world", "Left Left", "a brave wor|ld")]
    [InlineData("a brave world", "Control+Left Control+Left", "a |brave world")]
    [InlineData("a brave world", "Home Control+Right Delete", "a|brave world")]
    [InlineData("a brave world", "Control+Backspace", "a brave |")]
    [InlineData("a brave world", "Shift+Left Shift+Left Left", "a brave wor|ld")]
    [InlineData("a brave world", "Control+A", "|")]
    [InlineData("a brave world", "Shift+Home Backspace", "|")]
    [InlineData("a brave world", "Shift+Left Control+X Home Control+V", "d|a brave worl")]
    [InlineData("cafe\u0301 \U0001F44D\U0001F3FD", "Backspace Backspace Backspace", "caf|")]
    [InlineData("first line\nx\nthird line", "Left Left Up", "first line\nx|\nthird line")]
    [InlineData("first line\nx\nthird line", "Left Left Up Up", "first lin|e\nx\nthird line")]
    [InlineData("first line\nx\nthird line", "Up Up Home Return Up", "|\nfirst line\nx\nthird line")]
    [InlineData("first line\nx\n", "Up End Shift+Down", "first line\nx|")]
    [InlineData("first line\nx", "Tab Shift+Tab", "first line\nx\t|")]
    public void Keys_edit_as_everywhere(string text, string keys, string result)
    {
        // Only texts with a line break are edited as multi-line, so Up, Return and Tab act there
        // as they do in longer texts.
        var input = Show(new TextInput { IsMultiLine = text.Contains('\n'), Value = text });
        foreach (string key in keys.Split(' '))
        {
            string[] parts = key.Split('+');
            // The last part is the key and those before it are combined as flags. A key without a
            // plus leaves None.
            var modifiers = parts[..^1].Aggregate(KeyModifiers.None, (all, part) => all | Enum.Parse<KeyModifiers>(part));
            _stage.Press(Enum.Parse<Key>(parts[^1]), modifiers);
        }
        // The typed bar marks the caret and also replaces what is selected, which is why Control+A
        // leaves the bar alone.
        _stage.Type("|");
        Assert.Equal(result, input.Value);
    }

    [Theory]
    [InlineData(false, "!")]
    [InlineData(true, "a brave world!")]
    public void Tab_leads_to_a_line_to_write_it_anew_and_to_the_end_of_a_longer_text(bool isMultiLine, string result)
    {
        // Put on the stage without the Show helper, which would select the field: here Tab itself
        // has to lead there. A single line is then selected whole and overwritten, while a longer
        // text gets the caret at its end.
        var input = _stage.Show(new TextInput { IsMultiLine = isMultiLine, Value = "a brave world" });
        _stage.Press(Key.Tab);
        _stage.Type("!");
        Assert.Equal(result, input.Value);
    }

    [Fact]
    public void The_mouse_chooses_letters_words_and_everything()
    {
        var input = Show(new TextInput { Value = "a brave world" });
        // From the left edge of letter 2 to that of letter 4 covers letters 2 and 3, "br".
        _stage.Drag(At(input, 2), At(input, 4));
        Assert.Equal("br", Copied());
        // The pause keeps the press of the drag from counting as the first click of a double
        // click.
        _stage.Advance(1);
        _stage.Click(At(input, 9));
        _stage.Click(At(input, 9));
        Assert.Equal("world", Copied());
        // A third click at the same place widens the choice from the word to the whole text.
        // Copying in between must not break the count.
        _stage.Click(At(input, 9));
        Assert.Equal("a brave world", Copied());
    }

    [Fact]
    public void Only_what_is_permitted_is_written()
    {
        var input = Show(new TextInput { MaxLength = 6, Accepts = char.IsDigit, Value = "12" });
        // The letter is dropped, which leaves "1234" and room for two more.
        _stage.Type("3a4");
        // Pasting obeys the same rules: the line break is not a digit, and of 56789 only 56 fits.
        _stage.Loop.Window.Clipboard.Text = "5\r\n6789";
        _stage.Press(Key.V, KeyModifiers.Control);
        Assert.Equal("123456", input.Value);
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied()
    {
        var input = Show(new TextInput { Mode = InputMode.Password });
        _stage.Loop.Window.Clipboard.Text = "secret\r\n";
        _stage.Press(Key.V, KeyModifiers.Control);
        // Emptied so that the last check can tell whether copying wrote anything. The pasted text
        // would otherwise still be there.
        _stage.Loop.Window.Clipboard.Text = "";
        Assert.Equal("secret", input.Value);
        Assert.DoesNotContain(_stage.Texts, text => text.Contains('s'));
        _stage.Press(Key.A, KeyModifiers.Control);
        Assert.Equal("", Copied());
    }

    [Fact]
    public void Listeners_hear_what_the_player_does()
    {
        List<string> heard = [];
        var input = new TextInput();
        // Bound before the field is shown, because Show selects it and that must be heard.
        input.Selected.Bind(() => heard.Add("selected"));
        input.Deselected.Bind(() => heard.Add("deselected"));
        input.Changed.Bind(text => heard.Add("changed " + text));
        input.EndedEdit.Bind(text => heard.Add("ended " + text));
        input.Submitted.Bind(text => heard.Add("submitted " + text));
        Show(input);
        _stage.Type("a");
        // Changes the value without a "changed" entry, yet the later events carry "ab".
        input.SetSilently("ab");
        // Return ends the edit, lifts the selection and only then submits. What is typed
        // afterwards reaches no field and is not heard.
        _stage.Press(Key.Return);
        _stage.Type("lost");
        Assert.Equal(["selected", "changed a", "ended ab", "deselected", "submitted ab"], heard);
    }

    [Fact]
    public void An_input_method_shows_its_text_before_it_is_written()
    {
        var input = Show(new TextInput { Value = "汤：" });
        _stage.Loop.Input.Add(new RawInput.Composing("tang", 4));
        _stage.Frame();
        // The text being composed appears in the label behind the value, while the value itself
        // stays as it was.
        Assert.Equal(("汤：", "汤：tang"), (input.Value, input.Label.Value));
        // During composing, Backspace belongs to the input method and must not delete from the
        // value. The typed character then takes the place of the composed text.
        _stage.Press(Key.Backspace);
        _stage.Type("汤");
        Assert.Equal(("汤：汤", "汤：汤"), (input.Value, input.Label.Value));
    }

    [Fact]
    public void A_long_text_follows_the_caret()
    {
        var input = Show(new TextInput { Value = string.Concat(Enumerable.Repeat("soup ", 50)) });
        // The field is 400 wide and holds 250 letters, so the last one is in view only because the
        // text has scrolled to the caret.
        Assert.True(IsInView(input, 249));
        _stage.Press(Key.Home);
        Assert.True(IsInView(input, 0));
        Assert.False(IsInView(input, 249));
    }

    [Fact]
    public void The_scroll_bar_and_the_wheel_move_many_lines()
    {
        var bar = new ScrollBar(Axis.Vertical, new Node());
        // The bar is not put on the stage: it is only read and set here as the field's partner.
        var input = Show(new TextInput { IsMultiLine = true, VerticalBar = bar, Value = string.Concat(Enumerable.Repeat("soup\n", 50)) });
        input.MoveCaretToEnd();
        // The caret at the end has brought the text to its bottom, which is 0 as in a scroll view.
        Assert.Equal(0, bar.Value);
        // The size is the share of the text that is in view, a small part of some fifty lines.
        Assert.InRange(bar.Size, 0.05f, 0.15f);
        bar.Value = 1;
        Assert.True(IsInView(input, 0));
        // One notch is enough to take the first line out of view.
        _stage.Scroll(input, notches: -1);
        Assert.False(IsInView(input, 0));
        // A single line fits whole, so the handle fills the bar.
        input.Value = "soup";
        Assert.Equal(1, bar.Size);
    }

    [Fact]
    public void A_long_text_stays_under_a_tap_and_follows_a_finger()
    {
        var input = Show(new TextInput { IsMultiLine = true, Value = string.Concat(Enumerable.Repeat("soup\n", 50)) });
        // The field starts without focus and at its top, so the tap below is what selects it.
        // Selecting must not make the text jump to its end.
        _stage.Loop.Focus.Select(null);
        input.ResetScroll();
        Touch(360, 360);
        Assert.True(IsInView(input, 0));
        // The finger goes far up beyond the window, which draws the text to its end. The last
        // visible letter is at Length - 2, before the closing line break.
        Touch(360, 300, 100, -2000);
        Assert.True(IsInView(input, input.Value.Length - 2));
        _stage.Type("x");
        // 250 letters and the new one: had the finger selected anything, typing would have
        // replaced it.
        Assert.Equal(251, input.Value.Length);

        void Touch(params float[] way)
        {
            foreach (var (i, y) in way.Index())
            {
                // The finger is down at all places but the last, where it lifts. A tap is
                // therefore two equal heights, and each step takes half a second.
                _stage.Loop.Input.Add(new RawInput.Touch(1, new(640, y), IsDown: i < way.Length - 1));
                _stage.Advance(0.5);
            }
        }
    }

    [Fact]
    public void The_caret_blinks_while_the_player_writes()
    {
        // Nothing else is given this red, so a pixel of it means that the caret is drawn.
        Show(new TextInput { IsMultiLine = true, CaretColor = SKColors.Red, Value = string.Concat(Enumerable.Repeat("soup\n", 50)) });
        Assert.True(IsCaretShown());
        // Long enough to reach the dark part of the blinking. Typing then has to start it again
        // with the caret visible.
        _stage.Advance(0.6);
        Assert.False(IsCaretShown());
        _stage.Type("x");
        Assert.True(IsCaretShown());
        _stage.Loop.Focus.Select(null);
        _stage.Advance(0.6);
        // Without focus there must be no caret.
        Assert.False(IsCaretShown());

        bool IsCaretShown()
        {
            _stage.Frame();
            using var picture = SKBitmap.FromImage(_stage.Picture());
            return picture.Pixels.Contains(SKColors.Red);
        }
    }

    [Fact]
    public void A_text_to_read_obeys_its_tags_and_is_copied_without_them()
    {
        var input = Show(new TextInput { IsReadOnly = true, Value = "See <link=\"a\"><u>the inn</u></link>" });
        _stage.Press(Key.A, KeyModifiers.Control);
        // Copying takes the letters as shown, without the tags of the value.
        Assert.Equal("See the inn", Copied());
        // A field that is only read ignores typing, so the link afterwards still has its text.
        _stage.Type("x");
        Assert.Equal("the inn", Assert.Single(input.Label.Links).Text);
    }

    private TextInput Show(TextInput input)
    {
        // The size has to be set before the field is shown and selected, as wrapping and scrolling
        // depend on it.
        input.Rect.Size = new(400, 200);
        _stage.Show(input);
        _stage.Loop.Focus.Select(input);
        return input;
    }

    private string Copied()
    {
        // When nothing is copied, the clipboard keeps its former text and that is returned. A test
        // that expects no copy has to empty it first.
        _stage.Press(Key.C, KeyModifiers.Control);
        return _stage.Loop.Window.Clipboard.Text;
    }

    /// <summary>Just right of the left edge of a letter.</summary>
    private static Vector2 At(TextInput input, int letter)
    {
        // One unit inside the left edge, so that a click there puts the caret before this letter
        // and not behind it. The letter must have a box. Its height is counted from the top and so
        // is taken off the label's upper edge.
        var box = input.Label.BoxesOf(letter, 1)[0];
        return input.Label.Rect.LocalToWorld(new(input.Label.Rect.Min.X + box.Left + 1, input.Label.Rect.Max.Y - box.MidY));
    }

    /// <summary>
    /// Looks at a single point, near the left edge and at half height, so a letter that is partly
    /// cut off may still count as in view.
    /// </summary>
    private static bool IsInView(TextInput input, int letter) => input.Rect.Contains(At(input, letter));
}
