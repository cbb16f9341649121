/*
 * Runs the event portal on the square: its look, its time bar and where a click leads.
 * SetPortalSprites paints what GetCurrentTownPortalType names and remembers it, and IsOutOfDate
 * compares that memory with the model. UpdateBar decides for itself, by the starting times of the
 * two events. LeadsToDungeon is shared by look, tooltip and click, where the dungeon goes before
 * the tournament.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the portal looks like. The first four are the themes of the legendary dungeon, by their numbers.</summary>
internal enum TownPortalType { None = 0, DotTreat = 1, DotGloria = 2, DotWizard = 3, DotBirthday = 4, GTLustAngerOpen = 5, GTLustAngerFinished = 6 }

/// <summary>The frame on the square through which the events of the whole world are reached.</summary>
internal sealed partial class EventPortal
{
    private readonly TownTimer _timer = new(Sign.Portal, Dye.Plum);
    /// <summary>
    /// The type chosen last. It is set before its pictures have loaded, and the loading callback
    /// checks against it.
    /// </summary>
    private TownPortalType _displayedDungeonPortal;

    public EventPortal() => Frame = new TownPlace(TownSpriteType.Portal, "town_portal", Way);

    public TownPlace Frame { get; }
    /// <summary>Somebody who stands beside it for an event.</summary>
    public Image Special { get; } = new Image().Hidden();
    public Image Glow { get; } = new Image(Artwork.Particle("glow")) { Color = Rarity.Legendary.WithAlpha(170) }.Hidden();
    public FlipBook Light { get; } = new(0.08f);
    public Beckoning News { get; } = new(Sign.News);
    public TimeBar Timer => _timer.Bar;
    /// <summary>An event has begun or ended since it was painted.</summary>
    public bool IsOutOfDate => _displayedDungeonPortal != GetCurrentTownPortalType(Model);

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>
    /// Stays true after the dungeon has closed, as long as there are legendaries left to claim.
    /// </summary>
    public static bool LeadsToDungeon(GameModel model) =>
        model.Dungeons.OpenDungeonType != IADungeonType.None || DotTools.LegendariesLeftAndAllowToClaim(model);

    /// <summary>
    /// A dungeon outside the four themes gives None, and the tournament isn't considered then. The
    /// cast needs both enums to use the same numbers for the themes.
    /// </summary>
    public static TownPortalType GetCurrentTownPortalType(GameModel model)
    {
        if (LeadsToDungeon(model))
            return model.Dungeons.DungeonType is >= IADungeonType.Treat and <= IADungeonType.Birthday and var theme
                ? (TownPortalType)theme
                : TownPortalType.None;
        if (model.GuildTournament.CurrentTournamentType != GuildTournamentType.LustAnger) return TownPortalType.None;
        // Only IsActive is asked, so a tournament of this type that isn't running counts as
        // finished.
        return model.GuildTournament.IsActive ? TownPortalType.GTLustAngerOpen : TownPortalType.GTLustAngerFinished;
    }

    public void Open()
    {
        Frame.Open();
        // Handed over as a function, so the text comes from the model as it is when the function
        // runs.
        Frame.Describe(() => Describe(Model));
    }

    public void SetPortalSprites(Daytime time)
    {
        // Has to be remembered before the loading starts, or the callback would compare with the
        // former type.
        var type = _displayedDungeonPortal = GetCurrentTownPortalType(Model);
        bool isTournament = type is TownPortalType.GTLustAngerOpen or TownPortalType.GTLustAngerFinished;
        Light.Material = isTournament ? MaterialProvider.PortalGT : type == TownPortalType.None ? MaterialProvider.DefaultUI
            : MaterialProvider.PortalDot;
        (Glow.Shown, Special.Shown) = (type == TownPortalType.GTLustAngerOpen, false);
        // An event makes the frame higher.
        Timer.At(1980, type == TownPortalType.None ? 676 : 584);
        // The plain portal comes from the town's own sprites and needs no loading of event art.
        if (type == TownPortalType.None)
        {
            Frame.Show(ContentManager.GetContent<TownSprites>()?.GetSprite(TownSpriteType.Portal, time));
            return;
        }
        // The cast back is valid because None and both tournament types are ruled out by now,
        // which leaves the themes 1 to 4.
        var asset = isTournament ? EventTownPortalSprites.GetGTIdentifier() : EventTownPortalSprites.GetDotIdentifier((IADungeonType)type);
        ContentManager.LoadContent(asset, () =>
        {
            // Loading may end late. If the frame is gone, the art is missing or another type has
            // been chosen meanwhile, the result is dropped, so that old art doesn't replace newer.
            if (Frame.IsGone || type != _displayedDungeonPortal || ContentManager.GetContent<EventTownPortalSprites>(asset) is not { } art) return;
            Frame.Show(art.GetSprite(time));
            art.SetSpecialSprite(time, Special);
            Special.AsPainted();
        });
    }

    /// <summary>Whichever event begins last has the bar, the light and the mark.</summary>
    public void UpdateBar(GameModel model)
    {
        var (opens, starts) = (model.Dungeons.OpenTime, model.GuildTournament.StartTime);
        // With opening times of 500 for the dungeon and 300 for the tournament, the dungeon gets
        // the bar. If both are equal, such as 0 and 0, neither branch applies and everything is
        // hidden. Legendaries left to claim count even without a positive opening time, provided
        // it is still the later one.
        if (opens > starts && (opens > 0 || DotTools.LegendariesLeftAndAllowToClaim(model))) UpdateBarLegendaryDungeon(model);
        else if (starts > 0 && starts > opens) UpdateBarGuildTournament(model);
        else Light.Shown = News.Shown = Timer.Shown = false;
    }

    /// <summary>
    /// The news mark needs an open dungeon that costs no mushrooms to enter.
    /// </summary>
    private void UpdateBarLegendaryDungeon(GameModel model)
    {
        var (dungeons, now) = (model.Dungeons, model.Server.EstimatedServerTime);
        bool isOpen = LeadsToDungeon(model);
        Timer.Icon.Sprite = dungeons.IsUltimate ? IconProvider.LegendaryDungeonUltimate : IconProvider.LegendaryDungeon;
        (Light.Shown, News.Shown) = (isOpen, isOpen && dungeons.DotEnterMushroomCost == 0);
        // Before the opening the bar counts down to it. Afterwards it is asked for only when the
        // hero is dead and entering costs mushrooms, and then runs for a day from the last try: a
        // quarter of a day later, three quarters are left. The clamp keeps it within that day.
        if (!isOpen) ShowCountdown(dungeons.OpenTime - now);
        else _timer.Show(dungeons is { DotEnterMushroomCost: > 0, Status: DungeonStatus.Dead },
            Math.Clamp(Periods.Day - (now - dungeons.IADungeonLastTry), 0, Periods.Day), Periods.Day);
    }

    private void UpdateBarGuildTournament(GameModel model)
    {
        var tournament = model.GuildTournament;
        Timer.Icon.Sprite = IconProvider.GroupTournament;
        (Light.Shown, News.Shown) = (tournament.IsActive, tournament is { IsActive: true, Joined: false });
        // Once the tournament has started the difference is no longer positive, so ShowCountdown
        // passes false.
        ShowCountdown(tournament.StartTime - model.Server.EstimatedServerTime);
    }

    /// <summary>Nothing of an event has passed before it begins, so its bar is empty.</summary>
    private void ShowCountdown(double seconds) => _timer.Show(seconds > 0, seconds);

    /// <summary>
    /// Asks in the same order as the tooltip, so that a click leads to what the text describes. A
    /// tournament can also be entered while its rewards are being claimed.
    /// </summary>
    private static ACommand Way() => LeadsToDungeon(Model) ? new StartDungeonCommand()
        : Model.GuildTournament is { IsActive: true } or { IsInClaimPhase: true } ? new StartGuildTournamentCommand()
        : new LockedPortalAction();

    /// <summary>A click on the portal while no event runs.</summary>
    private sealed class LockedPortalAction : AUIAction
    {
        protected override void DoExecute() => Refuse("dot_enter_locked");
    }
}
