/*
 * Builds the game's ScreenManager over blank artwork and a TestTransport, for tests that open
 * screens and answer requests. A test calls Open, lets the screen send what it wants, and then
 * calls Answer; Top tells where the player has ended up. Much of the state is static, so it is
 * reset before the bundles are made and again in Dispose, and two of these must not live at the
 * same time.
 */
using VantorGames.Core.Tests;
using VantorGames.HarnockAndZindle.Tests.View;

namespace VantorGames.HarnockAndZindle.Tests.Features;

/// <summary>A hero of level 10 before real screens, with a server that answers when the test says so. Server time begins at 1000.</summary>
internal sealed class TestScreens : IDisposable
{
    public const int Hero = 7;

    /// <summary>
    /// Initializers run from top to bottom, so the statics are reset here before Model below takes
    /// the current game model.
    /// </summary>
    private readonly TestBundles _bundles = FreshProcess.With(() => new TestBundles());

    public TestScreens(params (string ID, string Text)[] texts)
    {
        Artwork.Source = new BlankArtwork();
        // Registers itself as the current language. It needs the running loop, which the bundles
        // have brought.
        _ = new TestTexts(texts);
        (Model.Server.CurrentServerDomain, Model.Server.LastTimeStamp, Model.Server.IsConnected) = ("s1.game.net", 1000, true);
        (Model.Players.Own.ID, Model.Players.Own.Character.Level, Model.Calendar.NextDate) = (Hero, 10, long.MaxValue);
        Models.Server.AesDefaultKey = Models.Server.AesDefaultIV = new byte[16];
        ARequest.Transport = Server;
        var (window, black, dark) = (new WindowFit(), new Node(), new Node());
        Screens = new ScreenManager(window.Screens, black, dark)
        {
            GetModelFunc = GameModelManager.GetCurrentGameModel, CloseAction = new LeaveScreenAction().Execute
        };
        // The manager has to be part of the scene, beside its event bus, before a screen is
        // opened.
        GameLoop.Current.Scene.Root.AddChild(new Node(new EventBus(), Screens));
        Stage.Show(window);
    }

    public GameModel Model { get; } = GameModelManager.CurrentGameModel;
    public TestTransport Server { get; } = new();
    public ScreenManager Screens { get; }
    public TestStage Stage => _bundles.Game;
    /// <summary>
    /// An open dialog goes before the screen beneath it.
    /// </summary>
    public ScreenType Top => Screens.CurrentDialog?.Type ?? Screens.CurrentScreenType;

    /// <summary>A place to which the screen leads.</summary>
    public static void AddPage<T>(ScreenType type) where T : IScreenProperties => ScreenManager.ScreenPool.Add(type, () => new Page<T>(type));

    public void Open<T>(ScreenType type, T properties) where T : IScreenProperties
    {
        Screens.OpenScreen(type, properties);
        Stage.Settle();
        Stage.Advance(0.1);
    }

    /// <summary>Everything that was asked gets the same answer.</summary>
    public void Answer(string text = "success:")
    {
        while (Server.Waiting > 0) Server.Answer(text);
        // Waiting is read anew after each answer, so requests sent in reply to one are answered as
        // well.
        Stage.Settle();
    }

    public void Dispose()
    {
        _bundles.Dispose();
        Statics.Reset();
    }

    /// <summary>
    /// An empty screen that only reports its type, enough to see through Top that the player was
    /// led there.
    /// </summary>
    private sealed class Page<T>(ScreenType type) : AScreen<T> where T : IScreenProperties
    {
        public override ScreenType Type => type;
        protected override Node BuildLayout() => new();
        public override void SetKeyMappings() { }
        protected override void RegisterEvents() { }
        protected override void UnregisterEvents() { }
        public override void OnOpenScreen() { }
    }
}
