/*
 * Holds the parts of the game state and ties them to one root. The constructor creates each part
 * with this model as its root and registers it through Add, which fills the list that ResetModel
 * walks. An update is passed on to the GameStateMachine alone, which watches for the end of the
 * action and of the mount. GameModelManager creates the model on first use and then loads the
 * settings.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The game as the server last told it. It lives for the whole run, and a logout empties its parts in place.</summary>
public sealed class GameModel : AUpdatableModel<GameModel>, IGameModel
{
    /// <summary>
    /// In order of creation, which is also the order of the reset.
    /// </summary>
    private readonly List<AModel<GameModel>> _parts = [];

    /// <summary>
    /// The model is the root itself, so it has no root to hand to its base.
    /// </summary>
    public GameModel() : base(null)
    {
        // A part sees only those created above it; the properties further down are still null
        // while its constructor runs. Nor may it ask GameModelManager for the model at that time:
        // the field there is set only after this constructor returns, so the question would start
        // another model, and so on without end.
        ErrorHandlers = Add(new ErrorHandlers(this));
        PostponedResponses = Add(new PostponedResponses(this));
        Server = Add(new Server(this));
        GameStateMachine = Add(new GameStateMachine(this));
        Achievements = Add(new Achievements(this));
        Album = Add(new Album(this));
        Tracking = Add(new Tracking(this));
        Players = Add(new Players(this));
        Ressources = Add(new Ressources(this));
        Guilds = Add(new Guilds(this));
        Blacksmith = Add(new Blacksmith(this));
        Pets = Add(new Pets(this));
        Settings = Add(new Settings(this));
        Messages = Add(new Messages(this));
        Friends = Add(new Friends(this));
        CombatLog = Add(new CombatLog(this));
        Tavern = Add(new Tavern(this));
        Fortresses = Add(new Fortresses(this));
        Underworld = Add(new Underworld(this));
        Production = Add(new Production(this));
        Dungeons = Add(new Dungeons(this));
        Towers = Add(new Towers(this));
        Arena = Add(new Arena(this));
        Calendar = Add(new Calendar(this));
        MagicShop = Add(new MagicShop(this));
        WeaponShop = Add(new WeaponShop(this));
        RerollTimes = Add(new RerollTimes(this));
        Tutorial = Add(new Tutorial(this));
        Wheel = Add(new Wheel(this));
        Battles = Add(new Battles(this));
        Ranking = Add(new Ranking(this));
        TV = Add(new TV(this));
        Payment = Add(new Payment(this));
        ArenaManager = Add(new ArenaManager(this));
        RewardTrack = Add(new RewardTrack(this));
        GuildTournament = Add(new GuildTournament(this));
    }

    /// <summary>
    /// The parts can be set only in the constructor, so a reference to one stays valid after a
    /// logout.
    /// </summary>
    public ErrorHandlers ErrorHandlers { get; }
    public PostponedResponses PostponedResponses { get; }
    public Server Server { get; }
    public GameStateMachine GameStateMachine { get; }
    public Achievements Achievements { get; }
    public Album Album { get; }
    public Tracking Tracking { get; }
    public Players Players { get; }
    public Ressources Ressources { get; }
    public Guilds Guilds { get; }
    public Blacksmith Blacksmith { get; }
    public Pets Pets { get; }
    public Settings Settings { get; }
    public Messages Messages { get; }
    public Friends Friends { get; }
    public CombatLog CombatLog { get; }
    public Tavern Tavern { get; }
    public Fortresses Fortresses { get; }
    public Underworld Underworld { get; }
    public Production Production { get; }
    public Dungeons Dungeons { get; }
    public Towers Towers { get; }
    public Arena Arena { get; }
    public Calendar Calendar { get; }
    public MagicShop MagicShop { get; }
    public WeaponShop WeaponShop { get; }
    public RerollTimes RerollTimes { get; }
    public Tutorial Tutorial { get; }
    public Wheel Wheel { get; }
    public Battles Battles { get; }
    public Ranking Ranking { get; }
    public TV TV { get; }
    public Payment Payment { get; }
    public ArenaManager ArenaManager { get; }
    public RewardTrack RewardTrack { get; }
    public GuildTournament GuildTournament { get; }

    /// <summary>
    /// Created before the constructor body runs, so the parts can already reach it. It is not in
    /// the list, and a reset leaves it alone.
    /// </summary>
    public PlatformServices Services { get; } = new();

    /// <summary>Absent until the start has read it. A logout keeps it.</summary>
    public Config? Config { get; set; }

    /// <summary>The player as outside services know him: player, account and world.</summary>
    public string PlayerIDString =>
        FormattableString.Invariant($"{Players.Own.ID}_{Server.PaymentID}_{Config.GetServerID(Server.CurrentServerDomain)}_1");

    public override void ResetModel()
    {
        // Some resets do more than clear values: the GameStateMachine also drops the listeners of
        // its ActionEndedEvent, which have to subscribe again.
        foreach (var part in _parts) part.ResetModel();
    }

    protected override void DoUpdate() => GameStateMachine.Update();

    /// <summary>
    /// Returns the part with its own type, so that one line both registers and assigns it. A part
    /// assigned without this call would keep its old data after a logout.
    /// </summary>
    private T Add<T>(T part) where T : AModel<GameModel>
    {
        _parts.Add(part);
        return part;
    }
}
