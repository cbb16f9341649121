/*
 * Operates single controls on a stage with a simulated pointer and clock, and checks what they
 * report. It covers the option button, the cursor over a button, the button that repeats while
 * held, the line breaks of tooltips and the fading video overlay. One stage serves each test and
 * is disposed after it.
 */
using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.UI;

public sealed class ControlTests : IDisposable
{
    private readonly TestStage _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_press_chooses_the_next_option_round_and_round()
    {
        List<int> chosen = [];
        var picture = new Sprite(new Texture("blank", SkiaSharp.SKImage.Create(new(4, 4))));
        var button = new MultiSelectionButton { Sequence = [picture, picture, picture] };
        button.Rect.SizeDelta = new(100, 100);
        button.Node.Add(new Image { TakesHits = true });
        button.OptionSelectedEvent.Bind(chosen.Add);
        _game.Show(button);
        for (int i = 0; i < 3; i++) _game.Click(button);
        // Setting the option in code raises no event, but the next click goes on from it, to 2.
        button.SetSelectionOption(1);
        _game.Click(button);
        Assert.Equal([1, 2, 0, 2], chosen);
    }

    [Fact]
    public void The_cursor_follows_what_becomes_of_the_button_under_it()
    {
        List<string> shown = [];
        CursorManager.ChangeCursorAction = shown.Add;
        var button = new VantorButton { Rect = { SizeDelta = new(100, 100) } };
        _game.PointAt(_game.Show(button));
        // The pointer stays where it is from here on, so the cursor has to change because the
        // button does.
        button.Interactable = false;
        button.Shown = false;
        // The action is static and would otherwise go on writing into this test's list.
        CursorManager.ChangeCursorAction = null;
        // Distinct drops repeated reports, so what counts is the order in which the cursors first
        // appear.
        Assert.Equal([CursorManager.CursorHand, CursorManager.CursorNotAllowed, CursorManager.CursorDefault], shown.Distinct());
    }

    /// <summary>
    /// A hold of 0.9 seconds ends before the first repeat, so its one click comes from letting go.
    /// At 4.3 seconds three more clicks have followed those at one and two, so the pauses are
    /// shorter than a second.
    /// </summary>
    [Theory]
    [InlineData(0.9, 1)]
    [InlineData(2.5, 2)] // at one and at two seconds, and none when it is let go
    [InlineData(4.3, 5)]
    public void A_held_button_clicks_sooner_and_sooner(double seconds, int clicks)
    {
        int count = 0;
        var button = _game.Show(new VantorHoldButton { Rect = { SizeDelta = new(100, 100) } });
        button.Clicked.Bind(() => count++);
        _game.Hold(button, seconds);
        Assert.Equal(clicks, count);
    }

    /// <summary>
    /// A line break already in the text does not restart the count: in the second row three, four
    /// and five are still words three to five. A short text stays whole even with twelve words, and
    /// one with tags is left alone unless forced.
    /// </summary>
    [Theory]
    [InlineData("one two three four five six seven", false, "one two three four five \nsix seven ")]
    [InlineData("one two\n three four five six", false, "one two\nthree four five \nsix ")]
    [InlineData("a b c d e f g h i j k lm", false, "a b c d e f g h i j k lm")]
    [InlineData("<b>one</b> two three four five six", false, "<b>one</b> two three four five six")]
    [InlineData("<b>one</b> two three four five six", true, "<b>one</b> two three four five \nsix ")]
    public void A_long_tooltip_breaks_before_its_sixth_word(string text, bool force, string broken) =>
        Assert.Equal(broken, ToolTip.BreakString(text, force));

    [Fact]
    public void A_video_can_be_skipped_while_it_appears_and_opened_again_while_it_goes()
    {
        Group whole = new(), video = new(), controls = new();
        var overlay = new VideoPlayerUI(whole, new Node(), video, controls, new VantorButton(), new VantorButton(),
            new VantorButton())
        { FadeDuration = 1 };
        overlay.Node.AddChild(whole);
        _game.Show(overlay);
        overlay.Open();
        _game.Advance(0.5);
        overlay.Skip();
        _game.Advance(0.2);
        // The overlay is still fading out here. That fade must be given up, or it would hide the
        // overlay after it was opened again.
        overlay.Open();
        _game.Advance(1.5);
        Assert.Equal((true, 1f), (whole.Node.ActiveSelf, whole.Alpha));
        overlay.Skip();
        // One and a half seconds outlast the fade of one second, and the overlay is then switched
        // off, not just transparent.
        _game.Advance(1.5);
        Assert.False(whole.Node.ActiveSelf);
    }
}
