/*
 * Checks the order in which screens and dialogs open, close, fade and wait for each other. Test
 * pages are registered in the static pool by type, and each writes its callbacks into one shared
 * list, so the order across screens can be compared. The constructor puts the manager into a
 * running stage, where frames move its fades on. Pages that load late, refuse to open or fade
 * stand for the special cases.
 */
using VantorGames.Core.UI;
using VantorGames.Engine.Scene;

namespace VantorGames.Core.Tests.UI;

public sealed class ScreenManagerTests : IDisposable
{
    private sealed record Nothing : IScreenProperties;

    /// <summary>
    /// A screen whose answers are set from outside. Only a page of type Fight holds back queued
    /// popups.
    /// </summary>
    private sealed class Page(ScreenType type, List<string> events) : AScreen<Nothing>
    {
        public override ScreenType Type => type;
        public ScreenTransition Fades { get; init; }
        public bool Opens { get; init; } = true;
        /// <summary>
        /// When set, loading stays unfinished until the test calls Arrive; otherwise the data is
        /// there at once.
        /// </summary>
        public bool WaitsForData { get; init; }
        public void Arrive() => OnLoadedData();
        protected override void DoLoadData()
        {
            if (!WaitsForData) OnLoadedData();
        }
        public override ScreenTransition Transition => Fades;
        public override bool CanOpen => Opens;
        public override bool KeepsPopupsWaiting => type == ScreenType.Fight;
        protected override Node BuildLayout() => new();
        public override void SetKeyMappings() { }
        protected override void RegisterEvents() => events.Add($"{type} listens");
        protected override void UnregisterEvents() => events.Add($"{type} is deaf");
        public override void OnOpenScreen() => events.Add($"{type} opens");
        public override void OnRefocusScreen() => events.Add($"{type} is on top");
        protected override void OnGivenUp() => events.Add($"{type} is given up");
    }

    private readonly TestStage _game = new();
    private readonly List<string> _events = [];
    private readonly ScreenManager _manager;
    /// <summary>
    /// Covers the screen during a fade over black; the tests read its active state to tell whether
    /// such a fade is running.
    /// </summary>
    private readonly Node _black = new();

    public ScreenManagerTests()
    {
        Node container = new(), dark = new();
        _manager = new ScreenManager(container, _black, dark);
        _game.Loop.Scene.Root.AddChild(new Node(container, _black, dark, _manager));
        // These types keep the default transition, so opening one takes effect within the call and
        // needs no frame.
        foreach (var type in new[] { ScreenType.Town, ScreenType.Tavern, ScreenType.Fight, ScreenType.Dialog, ScreenType.LevelUp, ScreenType.Reward })
            ScreenManager.ScreenPool.Add(type, () => new Page(type, _events));
        ScreenManager.ScreenPool.Add(ScreenType.Arena, () => new Page(ScreenType.Arena, _events) { Fades = ScreenTransition.Crossfade });
        ScreenManager.ScreenPool.Add(ScreenType.Fortress, () => new Page(ScreenType.Fortress, _events) { Fades = ScreenTransition.FadeOverBlack });
        ScreenManager.ScreenPool.Add(ScreenType.HallOfFame, () => new Page(ScreenType.HallOfFame, _events) { WaitsForData = true });
        ScreenManager.ScreenPool.Add(ScreenType.Voucher, () => new Page(ScreenType.Voucher, _events) { Opens = false });
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void One_full_screen_is_open_and_none_listens_while_it_is_hidden()
    {
        Open(ScreenType.Town);
        Open(ScreenType.Tavern);
        Open(ScreenType.Town);
        // The old screen stops listening before the new one opens, and a screen starts listening
        // after its own opening.
        Assert.Equal(["Town opens", "Town listens", "Town is deaf", "Tavern opens", "Tavern listens", "Tavern is deaf", "Town opens", "Town listens"],
            _events);
        Assert.Equal([ScreenType.Town], Shown());
        // Three openings leave two pages, so returning to Town does not add a second one.
        Assert.Equal(2, ScreenManager.ScreenPool.InstantiatedScreens.Count);
    }

    [Fact]
    public void The_shown_screen_closes_before_the_next_opens_however_often_that_was_asked_for()
    {
        Open(ScreenType.Town);
        Open(ScreenType.HallOfFame);
        // The page is still loading, so a second request must neither start it again nor open it
        // twice later.
        Open(ScreenType.HallOfFame);
        ((Page)_manager.CurrentScreen!).Arrive();
        // Town goes on listening until the data has arrived, and CurrentScreen already names the
        // loading page by then.
        Assert.Equal(["Town opens", "Town listens", "Town is deaf", "HallOfFame opens", "HallOfFame listens"], _events);
    }

    [Fact]
    public void A_screen_that_comes_too_late_stays_away()
    {
        Open(ScreenType.Town);
        Open(ScreenType.HallOfFame);
        var late = (Page)_manager.CurrentScreen!;
        // A newer request gives up the loading page at once, before Town closes, so its late data
        // must change nothing.
        Open(ScreenType.Tavern);
        late.Arrive();
        Assert.Equal([ScreenType.Tavern], Shown());
        Assert.Equal(["Town opens", "Town listens", "HallOfFame is given up", "Town is deaf", "Tavern opens", "Tavern listens"], _events);

        var dialog = (Page)_manager.OpenDialog(ScreenType.HallOfFame, new Nothing(), PopupType.UserTriggered)!;
        // The dialog is closed before its data arrives, and the arrival must not bring it back.
        _manager.CloseCurrentDialog();
        dialog.Arrive();
        Assert.Equal([ScreenType.Tavern], Shown());
    }

    [Fact]
    public void While_a_screen_loads_the_shown_one_is_still_the_one_to_return_to_or_to_close()
    {
        Open(ScreenType.Town);
        Open(ScreenType.HallOfFame);
        // Town is still shown while the other page loads. Asking for it again must find that page
        // and not build another.
        Open(ScreenType.Town);
        Assert.Single(ScreenManager.ScreenPool.InstantiatedScreens, screen => screen.Type == ScreenType.Town);

        Open(ScreenType.HallOfFame);
        // Closing now has to remove the visible Town and also drop the page that is loading, so
        // nothing is left on view.
        _manager.CloseCurrentScreen();
        Assert.Empty(Shown());
    }

    [Fact]
    public void A_fading_screen_covers_the_old_one_before_that_closes()
    {
        Open(ScreenType.Town);
        Open(ScreenType.Arena);
        _game.Frame(0.1);
        // During a crossfade both screens are visible, and the old one is closed when the fade is
        // over.
        Assert.Equal([ScreenType.Town, ScreenType.Arena], Shown());
        Assert.InRange(_manager.Transition.Progress, 0.01f, 0.99f);
        for (int i = 0; i < 20; i++) _game.Frame(0.1);
        Assert.Equal([ScreenType.Arena], Shown());
        // Finishing the fade must close the old screen once, not once per frame.
        Assert.Equal(1, _events.Count(line => line == "Town is deaf"));
    }

    [Theory]
    [InlineData(ScreenType.Arena)]
    [InlineData(ScreenType.Fortress)]
    public void Whoever_does_not_wait_for_a_fade_ends_it(ScreenType fading)
    {
        Open(ScreenType.Town);
        Open(fading);
        _game.Frame(0.1);
        Assert.Equal(fading == ScreenType.Fortress, _black.ActiveSelf);
        // No frame runs between this call and the checks, so opening the dialog must itself finish
        // the fade, hide the black and close Town.
        _manager.OpenDialog(ScreenType.Dialog, new Nothing(), PopupType.Automatic);
        Assert.False(_black.ActiveSelf);
        Assert.Equal([fading, ScreenType.Dialog], Shown());

        Open(ScreenType.Town);
        Open(fading);
        _game.Frame(0.1);
        // The same holds for a full screen opened in mid-fade: both Town and the fading page have
        // to be gone when the call returns.
        Open(ScreenType.Tavern);
        Assert.Equal([ScreenType.Tavern], Shown());
        Assert.DoesNotContain(_game.LogLines, static line => line.StartsWith("Error", StringComparison.Ordinal));
    }

    [Fact]
    public void Dialogs_of_the_game_wait_for_their_turn_and_for_the_end_of_a_fight()
    {
        Open(ScreenType.Fight);
        // This page refuses to open, so it is passed over when its turn comes and does not block
        // those behind it.
        Queue(ScreenType.Voucher);
        Queue(ScreenType.LevelUp);
        Queue(ScreenType.Reward);
        Assert.Null(_manager.CurrentDialog);

        // Leaving the fight releases the queue, and the first dialog that can open appears without
        // a further call.
        Open(ScreenType.Town);
        Assert.Equal(ScreenType.LevelUp, _manager.CurrentDialogType);
        // A dialog opened directly goes on top of the current one, which comes back before the
        // queue moves on to Reward.
        _manager.OpenDialog(ScreenType.Dialog, new Nothing(), PopupType.Automatic);
        Assert.Equal(ScreenType.Dialog, _manager.CurrentDialogType);
        _manager.CloseCurrentDialog();
        Assert.Equal(ScreenType.LevelUp, _manager.CurrentDialogType);
        _manager.CloseCurrentDialog();
        Assert.Equal(ScreenType.Reward, _manager.CurrentDialogType);
        _manager.CloseCurrentDialog();
        Assert.Null(_manager.CurrentDialog);
        // The screen below is told that it is on top again once the last dialog has closed.
        Assert.Equal("Town is on top", _events[^1]);
    }

    private void Open(ScreenType type) => _manager.OpenScreen(type, new Nothing());

    private void Queue(ScreenType type) => _manager.OpenOrQueueDialog(type, new Nothing(), PopupType.Queueable);

    /// <summary>
    /// Lists visible dialogs as well as full screens, in the order in which the pool holds them.
    /// </summary>
    private static IEnumerable<ScreenType> Shown() =>
        ScreenManager.ScreenPool.InstantiatedScreens.Where(screen => screen.Visible).Select(screen => screen.Type);
}
