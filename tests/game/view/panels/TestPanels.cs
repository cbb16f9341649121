/*
 * Sets up the panels for tests without the real screens. The constructor clears the statics, puts
 * in artwork, stage, texts and model, hangs screens, event bus and panels into the scene and only
 * then logs the hero in. Tests work through Stage, Model, Panels and Drawer. Much of this state is
 * static, so an instance must be disposed before the next is made.
 */
using VantorGames.Core.UI.Screens;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Tests.View.Panels;

/// <summary>A window with the panels and an empty screen for each that the game has. A hero of level 10 plays; server time begins at 1000.</summary>
internal sealed class TestPanels : IDisposable
{
    public TestPanels(int width = 1280, int height = 720)
    {
        // Comes first, so that the model fetched below and the screen pool carry nothing over.
        Statics.Reset();
        Artwork.Source = new BlankArtwork();
        Stage = new TestStage(width, height);
        _ = new TestTexts(("nav_tavern", "Tavern"), ("nav_arena", "Arena"), ("nav_fortress", "Fortress"));
        Model = GameModelManager.CurrentGameModel;
        (Model.Server.CurrentServerDomain, Model.Server.LastTimeStamp) = ("s1.game.net", 1000);
        (Model.Players.Own.ID, Model.Players.Own.Character.Level, Model.Calendar.NextDate) = (7, 10, long.MaxValue);

        var (window, black, dark, tips) = (new WindowFit(), new Node(), new Node(), new Node());
        var screens = new ScreenManager(window.Screens, black, dark) { GetModelFunc = GameModelManager.GetCurrentGameModel };
        // Only types known to ScreenTable get a page, and each is made when the pool calls its
        // function.
        foreach (var type in Enum.GetValues<ScreenType>().Where(ScreenTable.Has)) ScreenManager.ScreenPool.Add(type, () => new Page(type));
        // The event bus is created here, before the login below reaches it through
        // EventBus.Instance.
        GameLoop.Current.Scene.Root.AddChild(new Node(new EventBus(), screens, tips, new FloatingTextManager { Screen = tips }));
        Panels = window.Node.Add(new PanelManager(window) { GameModel = Model });
        Panels.SetUpPanels();
        Stage.Show(window);
        // In the order of a login: the panels are there before the player is.
        Model.Server.IsConnected = true;
        EventBus.Instance!.OnPlayerSwitched(Model.Players.Own);
    }

    public TestStage Stage { get; }
    public GameModel Model { get; }
    public PanelManager Panels { get; }

    /// <summary>
    /// Only for sections that have a button.
    /// </summary>
    public NavigationButton Drawer(NavigationSection section) => Panels.ButtonPanel.GetButtonForSection(section)!;

    public void Dispose()
    {
        // The panels unregister while the stage still stands, and the statics go last.
        Panels.UnregisterPanelManager();
        Stage.Dispose();
        Statics.Reset();
    }

    /// <summary>
    /// Answers with its type and does nothing else, so a screen can open without its real layout.
    /// </summary>
    private sealed class Page(ScreenType type) : AScreen<NullScreenProperties>
    {
        public override ScreenType Type => type;
        protected override Node BuildLayout() => new();
        public override void SetKeyMappings() { }
        protected override void RegisterEvents() { }
        protected override void UnregisterEvents() { }
        public override void OnOpenScreen() { }
    }
}
