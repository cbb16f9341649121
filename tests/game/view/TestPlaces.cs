/*
 * A ScreenManager is built on top of a TestWorld and its pool filled with pages that have no
 * content, so tests can run real commands and see where they lead. Run executes a command and
 * answers the requests it causes; Top, Dialog and With then tell what is open and which properties
 * it was given. The pool is static while the model and the transport belong to the TestWorld,
 * which Dispose ends.
 */
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Tests.View;

/// <summary>A world with the screens that the game has, but empty: one sees where the player gets, and with what.</summary>
internal sealed class TestPlaces : IDisposable
{
    private readonly TestWorld _world = new();

    public TestPlaces()
    {
        Node container = new(), black = new(), dark = new();
        Screens = new ScreenManager(container, black, dark) { CloseAction = new LeaveScreenAction().Execute };
        // The manager joins the scene together with the three nodes it works on, before the first
        // screen is opened.
        GameLoop.Current.Scene.Root.AddChild(new Node(container, black, dark, Screens));
        Screens.GetModelFunc = GameModelManager.GetCurrentGameModel;
        // The loop registers how to make a page and makes none yet. A page is built when its
        // screen is asked for.
        foreach (var type in Enum.GetValues<ScreenType>().Where(ScreenTable.Has)) Add(type);
        (Model.Server.IsConnected, Model.Players.Own.ID, Model.Players.Own.Character.Level) = (true, 7, 1);
        // Nothing is behind the next door of the calendar yet.
        Model.Calendar.NextDate = long.MaxValue;
    }

    public ScreenManager Screens { get; }
    public TestTransport Server => _world.Transport;
    public GameModel Model => _world.Model;
    /// <summary>
    /// This needs an open dialog whose page holds DialogScreenProperties; with none open, or with
    /// one of another kind, reading it throws.
    /// </summary>
    public DialogScreenProperties Dialog => ((AScreen<DialogScreenProperties>)Screens.CurrentDialog!).Properties;
    /// <summary>What lies on top.</summary>
    public ScreenType Top => Screens.CurrentDialog?.Type ?? Screens.CurrentScreenType;

    /// <summary>For a test about the way to a screen that the game does not have.</summary>
    public static void Add(ScreenType type) => ScreenManager.ScreenPool.Add(type, type switch
    {
        ScreenType.Town => () => new Page<TownScreenProperties>(type),
        ScreenType.Calendar => () => new Page<CalendarScreenProperties>(type),
        ScreenType.Tavern => () => new Page<TavernScreenProperties>(type),
        ScreenType.Shop => () => new Page<ShopScreenProperties>(type),
        ScreenType.Inbox => () => new Page<InboxScreenProperties>(type),
        ScreenType.Mail => () => new Page<MailScreenProperties>(type),
        ScreenType.Fight => () => new Page<FightScreenProperties>(type),
        ScreenType.Character or ScreenType.Pets => () => new Page<CharacterScreenProperties>(type),
        ScreenType.HallOfFame or ScreenType.GlobalHallOfFame => () => new Page<RankingScreenProperties>(type),
        ScreenType.DungeonRoom => () => new Page<DungeonRoomScreenProperties>(type),
        ScreenType.RegisterSelectClassScreen => () => new Page<RegisterScreenProperties>(type),
        ScreenType.Dialog or ScreenType.Tutorial => () => new Page<DialogScreenProperties>(type),
        _ => () => new Page<NullScreenProperties>(type),
    });

    /// <summary>
    /// The dialog goes before the screen beneath it, as in Top. T must be the type that Add chose
    /// for the page, or the cast throws.
    /// </summary>
    public T With<T>() where T : IScreenProperties => ((AScreen<T>)(Screens.CurrentDialog ?? Screens.CurrentScreen)!).Properties;

    /// <summary>Runs a command. The server agrees to all that is asked.</summary>
    public void Run(ACommand command, string answer = "success:")
    {
        // An answer can make the game send the next request, so the loop goes on until none is
        // waiting. All of them get the same answer, and a test that needs different ones has to
        // use Server itself.
        command.Execute();
        while (_world.Transport.Waiting > 0) _world.Transport.Answer(answer);
    }

    public void Pass(double seconds) => _world.Pass(seconds);

    public void Dispose() => _world.Dispose();

    private sealed class Page<T>(ScreenType type) : AScreen<T> where T : IScreenProperties
    {
        public override ScreenType Type => type;
        /// <summary>
        /// Only the calendar has something to do after it is closed, such as going on to the town.
        /// Pages with other properties give null.
        /// </summary>
        public override ACommand? AfterCloseClickedAction => (Properties as CalendarScreenProperties)?.FollowAction;
        protected override Node BuildLayout() => new();
        public override void SetKeyMappings() { }
        protected override void RegisterEvents() { }
        protected override void UnregisterEvents() { }
        public override void OnOpenScreen() { }
    }
}
