/*
 * Keeps the drawers of the menu up to date. Frame pulses them on each call and lets Update through
 * at most every 0.1 seconds; Update looks at the other accounts, then asks SectionNews about each
 * section and hands the answer to Show. A forced hint is stored in ForceFlashSection and joined
 * with the news in Show, so both share one flashing state. The counts on the hints do not go this
 * way: they change by events, which are bound while a GameModel is set.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The menu: a drawer for each section of the game, which says when something waits there.</summary>
public sealed partial class ButtonPanel : APanel, IFrameStep
{
    private const double UpdateSeconds = 0.1;

    private double _nextUpdate;
    private const int RereadSeconds = 20;

    private int _otherAccountsCheckedAt;
    /// <summary>
    /// What the list was read for. Any change in hero, world or period makes CheckOtherAccounts
    /// read it again.
    /// </summary>
    private (long Hero, string World, int Period) _otherAccountsReadFor;
    private List<PlayerData> _otherAccounts = [];
    private bool _alwaysShowTime;
    private string _world = "";

    /// <summary>Seconds until another character of this device is done: 0 when he is, and -1 when they all do nothing.</summary>
    public int OtherAccountActionTimer { get; private set; } = -1;

    public bool ButtonsEnabled
    {
        get => _drawers[0].Interactable;
        set
        {
            // The hint has to go first, or Show below would set its drawer flashing again.
            if (!value)
            {
                ForceFlashSection = NavigationSection.None;
                AppTitle.SetTitle(AppTitle.GameTitle);
            }
            foreach (var drawer in _drawers)
            {
                drawer.Interactable = value;
                // Empty news takes away flashing, progress and time. Update leaves the drawers
                // alone while they are disabled, so nothing else would clear them.
                if (!value) Show(drawer, default);
            }
        }
    }

    /// <summary>Says why the buttons do nothing before a world opens.</summary>
    public bool NotAvailableTooltipEnabled { set => _notAvailable.Shown = value; }

    /// <summary>Where the player is.</summary>
    public NavigationSection CurrentNavSection
    {
        set
        {
            foreach (var drawer in _drawers) drawer.Highlighted = drawer.NavigationSection == value;
        }
    }

    /// <summary>Where a hint leads.</summary>
    public NavigationSection ForceFlashSection
    {
        get;
        set
        {
            // Only the old drawer is dealt with here, while field still names it. The new one
            // starts to flash when Show next runs for it.
            GetButtonForSection(field)?.IsFlashing = false;
            field = value;
        }
    }

    /// <summary>The dealer does not count: he always has something.</summary>
    public bool IsAnyButtonFlashing
    {
        get
        {
            // The flags may be stale while the panel is not shown, so they are renewed before they
            // are read.
            if (!IsShown) Update();
            return OtherAccountActionTimer == 0
                || Array.Exists(_drawers, static drawer => drawer is { IsFlashing: true, NavigationSection: not NavigationSection.Dealer });
        }
    }

    /// <summary>
    /// Null for a section without a drawer, such as None, Toilet or Pets.
    /// </summary>
    public NavigationButton? GetButtonForSection(NavigationSection section) => Array.Find(_drawers, drawer => drawer.NavigationSection == section);

    public void Fold() => Node.GetAbove<Cabinet>()?.Fold();

    /// <summary>The tools below the drawers.</summary>
    public static void SetLogingStateActive(bool isActive) => PanelManager.Instance?.FramePanel.LoginState.Shown = isActive;

    public override void OpenPanel() { }
    public override void ClosePanel() { }

    protected override void RegisterEvents()
    {
        EventBus.Instance?.OnFeatureUnlocksChangedEvent += CountUnlocks;
        EventBus.Instance?.OnPreLogoutEvent += ClearCounts;
    }

    /// <summary>
    /// Removing a handler that is not bound does nothing, so this can run again when the panel is
    /// destroyed.
    /// </summary>
    public override void UnregisterEvents()
    {
        EventBus.Instance?.OnFeatureUnlocksChangedEvent -= CountUnlocks;
        EventBus.Instance?.OnPreLogoutEvent -= ClearCounts;
    }

    public void Frame()
    {
        foreach (var drawer in _drawers) drawer.Pulse();
        if (Clock.RealTime < _nextUpdate) return;
        _nextUpdate = Clock.RealTime + UpdateSeconds;
        Update();
    }

    private void Update()
    {
        if (GameModel is not { } model) return;
        CheckOtherAccounts();
        // Stands before the check of ButtonsEnabled, so the beta button follows a change of world
        // even while the drawers are disabled.
        if (_world != model.Server.CurrentServerDomain) (_world, _betaBanner.Shown) = (model.Server.CurrentServerDomain, BetaHelper.IsBeta);
        if (!ButtonsEnabled) return;
        _alwaysShowTime = model.Settings.AlwaysShowTimer;
        foreach (var drawer in _drawers) Show(drawer, SectionNews.Of(drawer.NavigationSection, model));
    }

    private void Show(NavigationButton drawer, SectionNews news)
    {
        bool calls = news.Calls || drawer.NavigationSection == ForceFlashSection;
        // Written only on a change, though Show runs many times a second.
        if (drawer.IsFlashing != calls) drawer.IsFlashing = calls;
        drawer.Progress = news.Progress;
        if (news.Time == null) drawer.ResetText();
        else drawer.HoverTextFunc = news.Time;
        drawer.DoUpdate(GameModel!, _alwaysShowTime);
    }

    private void CheckOtherAccounts()
    {
        int now = UnixTimestamp.UtcSeconds;
        // Timers count in whole seconds, so the further calls within one second end here. A change
        // of hero is therefore noticed in the next second at the latest.
        if (now == _otherAccountsCheckedAt) return;
        _otherAccountsCheckedAt = now;
        var (id, world) = (GameModel!.Players.Own.ID, GameModel.Server.CurrentServerDomain);
        // The others do nothing while this hero is played, unless it is in another window.
        if ((id, world, now / RereadSeconds) is var wanted && wanted != _otherAccountsReadFor)
            (_otherAccountsReadFor, _otherAccounts) = (wanted, ReadOtherAccounts(id, world));
        // Below zero means nothing to wait for and is passed over: -1, 40 and 15 give 15, and with
        // no other value than -1 the result stays -1.
        int soonest = -1;
        foreach (var player in _otherAccounts)
            if (player.GetNextActionTime(now) is >= 0 and var seconds && (soonest < 0 || seconds < soonest)) soonest = seconds;
        OtherAccountActionTimer = soonest;
    }

    /// <summary>
    /// Only a match in both id and world is left out, since the same id on another world is another
    /// character.
    /// </summary>
    private static List<PlayerData> ReadOtherAccounts(long id, string world) =>
        PlayerPrefHandling.GetPlayers().FindAll(player => player.PlayerID != id || player.Server != world);

    private static void OnBetaBannerClicked() => new OpenBetaScenarioDialog().Execute();

    /// <summary>
    /// Needs both drawers to exist and a model to be set, which holds while the event is bound by
    /// RegisterEvents.
    /// </summary>
    private void CountUnlocks()
    {
        GetButtonForSection(NavigationSection.Dungeons)!.Hint.UpdateAmount(SectionNews.DungeonKeys(GameModel!));
        GetButtonForSection(NavigationSection.Stable)!.Hint.UpdateAmount(SectionNews.Eggs(GameModel!));
    }

    private void ClearCounts(Player player)
    {
        foreach (var drawer in _drawers) drawer.Hint.UpdateAmount(0);
    }

    /// <summary>
    /// The server's own words are used only on a public beta and only if they are not empty; in all
    /// other cases the localized text stands in.
    /// </summary>
    private static string TellWhyNotAvailable() =>
        GameModelManager.CurrentGameModel is { Server.IsPublicBeta: true, Config.beta_not_available: { Length: > 0 } words }
            ? PlainText.From(words)
            : LocaProvider.Localize("serverstart_not_available");
}
