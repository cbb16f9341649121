/*
 * Plays dialogs through the screen manager with mouse, keyboard and clock, and checks which of
 * their actions run and how often. The constructor builds the window, the manager and the texts. A
 * test opens a dialog with an OpenDialogAction, mostly through Ask, works the stage and then
 * compares _events, where the actions made by Note leave their words in order.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class DialogScreenTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _events = [];

    public DialogScreenTests()
    {
        Artwork.Source = new BlankArtwork();
        _ = new TestTexts(("ok", "Fine"), ("cancel", "No"), ("sell", "Sell it?"), ("sure", "I am sure"), ("nav_mushroom_time_hint", "In %1"));
        var (window, black, dark) = (new WindowFit(), new Node(), new Node());
        // The manager asks for the model through this function, so mushrooms that a test changes
        // are seen by an open dialog.
        var manager = new ScreenManager(window.Screens, black, dark) { GetModelFunc = () => _world.Model };
        ScreenManager.ScreenPool.Add(ScreenType.Dialog, () => new DialogScreen());
        _world.Stage.Show(window);
        window.Node.Add(manager);
        window.With(black, dark);
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_question_is_answered_once_with_the_mouse_or_the_keyboard()
    {
        Ask(new() { ContentTextID = "sell", OKAction = Note("sold"), CancelAction = Note("kept") });
        _world.Stage.Click("Fine");
        // The same question is asked again after each answer, so an action left over from an
        // earlier round would show as an extra word in _events.
        Ask(new() { ContentTextID = "sell", OKAction = Note("sold"), CancelAction = Note("kept") });
        _world.Stage.Press(Key.Return);
        Ask(new() { ContentTextID = "sell", OKAction = Note("sold"), CancelAction = Note("kept") });
        _world.Stage.Click("No");
        Assert.Equal(["sold", "sold", "kept"], _events);
        Assert.DoesNotContain("Sell it?", _world.Stage.Texts);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_dear_price_is_paid_only_by_a_key_that_comes_after_a_pause(bool isChosen)
    {
        _world.Model.Ressources.Mushrooms = 10;
        // Opened without Ask, whose half second would already be the pause that is tested here.
        new OpenDialogAction(new DialogScreenProperties { ContentTextID = "sell", Price = Price.Mushrooms(1), OKAction = Note("bought") }).Execute();
        _world.Stage.Frame();
        while (isChosen && _world.Stage.Loop.Focus.Selected is not MainButton) _world.Stage.Press(Key.Tab);
        // Ten presses with 0.1 seconds between them last about a second in all, yet buy nothing:
        // what counts is the pause since the last press, not the time that the dialog has been
        // open.
        for (int press = 0; press < 10; press++)
        {
            _world.Stage.Press(Key.Return);
            _world.Stage.Advance(0.1);
        }
        Assert.Empty(_events);
        _world.Stage.Advance(0.5);
        _world.Stage.Press(Key.Return);
        Assert.Equal(["bought"], _events);
    }

    [Fact]
    public void What_happens_when_OK_is_pressed_down_happens_once_also_with_the_keyboard()
    {
        // A click both presses and releases the button, and Return has no pointer at all; either
        // way the action must run exactly once.
        Ask(new() { ContentTextID = "sell", OKPointerDownAction = Note("mouse") });
        _world.Stage.Click("Fine");
        Ask(new() { ContentTextID = "sell", OKPointerDownAction = Note("key") });
        _world.Stage.Press(Key.Return);
        Assert.Equal(["mouse", "key"], _events);
    }

    [Fact]
    public void A_question_that_wants_a_tick_waits_for_it()
    {
        Ask(new()
        {
            ContentTextID = "sell", ToggleTextID = "sure", OkayOnlyIfToggleOn = true, OKWithToggleAction = isOn => _events.Add($"sold {isOn}")
        });
        // Without the tick neither the mouse nor the keyboard may get through. The tick is then
        // handed to the action as True.
        _world.Stage.Click("Fine");
        _world.Stage.Press(Key.Return);
        Assert.Empty(_events);
        _world.Stage.Click("I am sure");
        _world.Stage.Click("Fine");
        Assert.Equal(["sold True"], _events);
    }

    [Fact]
    public void A_dialog_that_must_not_be_closed_stays_and_counts_down()
    {
        // The world's clock starts at 1000, so 65 seconds remain and the text reads 01:05.
        Ask(new() { ContentTextID = "sell", PreventClosing = true, EndTime = 1000 + 65, OKAction = Note("sold") });
        Assert.Contains("In 01:05", _world.Stage.Texts);
        _world.Stage.Advance(64);
        // With the half second from Ask 64.5 seconds are gone, and the button reads "In 1" instead
        // of "Fine". It can be clicked during the countdown, and the dialog stays open.
        _world.Stage.Click("In 1");
        _world.Stage.Advance(2);
        // Passing the end time must not run the action a second time; it only gives the button its
        // word back.
        Assert.Equal(["sold"], _events);
        Assert.Contains("Sell it?", _world.Stage.Texts);
        Assert.Contains("Fine", _world.Stage.Texts);
    }

    [Fact]
    public void A_dialog_and_its_buttons_grow_with_their_words_and_a_price_must_be_paid()
    {
        Ask(new() { Message = "Sell it?" });
        // The rect and the button are kept as objects and read again later, which works because
        // the next dialog uses the same ones. The height and width are copied as numbers to
        // compare with.
        var (sheet, ok) = (_world.Stage.Find("Sell it?").GetAbove<Parchment>()!.Rect, _world.Stage.Find("Fine").GetAbove<MainButton>()!);
        var (low, narrow) = (sheet.Height, ok.Rect.Width);
        _world.Stage.Click("Fine");

        _world.Model.Ressources.Mushrooms = 1_000_000;
        // The price is one mushroom more than the player has, so the click on the button must do
        // nothing until one is added.
        Ask(new() { Message = string.Join('\n', Enumerable.Repeat("Long", 60)), Price = Price.Mushrooms(1_000_001), OKAction = Note("paid") });
        // Sixty lines must make the sheet at least 500 units higher, but not higher than the
        // stage.
        Assert.InRange(sheet.Height, low + 500, StageGrid.Height);
        Assert.True(ok.Rect.Width > narrow && !ok.Text!.IsCut && ok.Text.FittedSize == Sizes.MainButton);
        _world.Stage.Click(ok);
        Assert.Empty(_events);

        _world.Model.Ressources.Mushrooms++;
        // Gives the open dialog time to notice the new mushroom before the next click.
        _world.Stage.Advance(0.1);
        _world.Stage.Click(ok);
        Assert.Equal(["paid"], _events);
    }

    /// <summary>
    /// Lets half a second pass after opening, so that the tests work on a dialog that is past its
    /// first frames.
    /// </summary>
    private void Ask(DialogScreenProperties properties)
    {
        new OpenDialogAction(properties).Execute();
        _world.Stage.Advance(0.5);
    }

    private Action Note(string what) => () => _events.Add(what);
}
