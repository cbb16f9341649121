namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where the portal of the town leads just now.</summary>
internal enum PortalUse { None, LegendaryDungeon, Tournament, TournamentPrize }

/// <summary>The frame on the square through which the events of the whole world are reached.</summary>
internal sealed class EventPortal
{
    private const int RefillSeconds = 86_400;

    private static readonly SKColorF Red = new(1, 0.55f, 0.45f);

    private readonly TownTimer _timer = new(Sign.Portal, Dye.Plum);

    public EventPortal() =>
        Frame = new TownPlace(TownSpriteType.Portal, "town_portal", ScreenType.Town, () => Way(GameModelManager.CurrentGameModel));

    public TownPlace Frame { get; }
    public FlipBook Light { get; } = new(0.08f);
    public Beckoning News { get; } = new(Sign.Warning);
    public TimeBar Timer => _timer.Bar;

    public static PortalUse UseOf(GameModel model) =>
        model.Dungeons.OpenDungeonType != IADungeonType.None || DotTools.LegendariesLeftAndAllowToClaim(model) ? PortalUse.LegendaryDungeon
        : model.GuildTournament.IsActive ? PortalUse.Tournament
        : model.GuildTournament.IsInClaimPhase ? PortalUse.TournamentPrize : PortalUse.None;

    public void Open()
    {
        Frame.Open();
        Frame.Describe(() => Describe(GameModelManager.CurrentGameModel));
    }

    /// <summary>Whichever event began last has the portal.</summary>
    public void Show(GameModel model)
    {
        var (dungeons, tournament, use) = (model.Dungeons, model.GuildTournament, UseOf(model));
        double now = model.Server.EstimatedServerTime;
        Light.Shown = use is PortalUse.LegendaryDungeon or PortalUse.Tournament;
        Light.Tint = use == PortalUse.Tournament ? Red : SKColors.White;
        News.Shown = use == PortalUse.LegendaryDungeon && dungeons.DotEnterMushroomCost == 0 || use == PortalUse.Tournament && !tournament.Joined
            || use == PortalUse.TournamentPrize && tournament.CanClaimFinalReward;
        long opens = Math.Max(dungeons.OpenTime, tournament.StartTime);
        if (use == PortalUse.LegendaryDungeon)
        {
            bool isWaiting = dungeons.DotEnterMushroomCost > 0 && dungeons.Status == DungeonStatus.Dead;
            _timer.Show(isWaiting, Math.Clamp(RefillSeconds - (now - dungeons.IADungeonLastTry), 0, RefillSeconds), RefillSeconds);
        }
        else _timer.Show(use == PortalUse.None && opens > now, opens - now, 0);
    }

    private static ACommand Way(GameModel model) => UseOf(model) switch
    {
        PortalUse.LegendaryDungeon => new StartDungeonCommand(),
        PortalUse.Tournament or PortalUse.TournamentPrize => new StartGuildTournamentCommand(),
        _ => new LockedPortalAction()
    };

    private static string Describe(GameModel model)
    {
        var tournament = model.GuildTournament;
        return UseOf(model) switch
        {
            PortalUse.LegendaryDungeon when model.Dungeons.DotSecondsLeft >= 1 =>
                Lines("dot_title", Text("dot_available", model.Dungeons.DotSecondsLeft)),
            PortalUse.LegendaryDungeon => Lines("dot_title", Text("claimable_for", model.Dungeons.DotSecondsLeftWithGracePeriod)),
            PortalUse.Tournament => Lines("event_name_gt", Text("gt_available", tournament.SecondsLeft)),
            PortalUse.TournamentPrize => Lines("gt_end_dialog_title", tournament.CanClaimFinalReward
                ? LocaProvider.Localize("gt_can_claim") + "\n" + Text("claimable_for", tournament.SecondsLeftClaiming)
                : LocaProvider.Localize("gt_no_claim")),
            _ when tournament.StartTime > model.Server.EstimatedServerTime => Lines("event_name_gt", Text("gt_coming_soon", tournament.SecondsLeft)),
            _ => LocaProvider.Localize("town_popup_portal")
        };

        static string Lines(string titleID, string text) => $"{LocaProvider.Localize(titleID).MakeWhite()}\n{text}";
        static string Text(string textID, double seconds) =>
            LocaProvider.Localize(textID, TimeLocaHelper.LocalizeDuration((long)Math.Max(0, seconds)));
    }

    /// <summary>Nothing is on.</summary>
    private sealed class LockedPortalAction : AUIAction
    {
        protected override void DoExecute() =>
            FloatingTextManager.Create(FloatingTextManager.Center, LocaProvider.Localize("dot_enter_locked").Colorize(ColorProvider.FontColors.Red));
    }
}
