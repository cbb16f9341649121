/*
 * Shows the guild tournament from its announcement to the prizes after its end. Stop gives each
 * entry a day within the tournament, which an entry can replace. Joined writes a hero's progress
 * into the world, and OnFloor then enters through the portal. AtStall, OfferedSnack and Fight go
 * on from there, so they need OnFloor first, and OfferedSnack needs AtStall as well.
 */
using VantorGames.Core.UI;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.World.Guilds;

namespace VantorGames.App.Tour;

/// <summary>The guild tournament, before, during and after its week.</summary>
internal static class TournamentStops
{
    /// <summary>
    /// In seconds, as are the realm's times and Wait. The fractions multiply before they divide, so
    /// integers lose nothing: 4 * Day / 3 is 115,200, or 32 hours, and Day * 2 / 3 is 57,600, or 16
    /// hours.
    /// </summary>
    private const int Day = 86_400;

    /// <summary>
    /// During must come first, as the others are counted from it, and all of them must precede All,
    /// which reads them while it is built. LastEvening lies 102 hours after During; the 32 hours
    /// waited in the "over" stop lead to hour 134, ten hours short of After.
    /// </summary>
    private static readonly DateTimeOffset During = new(2026, 6, 9, 15, 0, 0, TimeSpan.Zero), After = During.AddDays(6), Before = During.AddDays(-3),
        LastEvening = During.AddDays(4).AddHours(6);

    /// <summary>
    /// Floor 50 is the last of its area, so the strengthened hero needs one won fight there to see
    /// the switch; OtherAreas shows the later ones. MaxLevels + 1 stands one past the last floor
    /// for "bottom". An empty Arrange changes nothing on the hero, so after the long waits it
    /// serves only for what Arrange itself does; keep it between the wait and the next click.
    /// </summary>
    public static readonly TourStop[] All =
    [
        Stop(ScreenType.Town, tour => tour.Wait(0), OpensAt.Tournament) with
        {
            Variant = "tournament-coming", Date = Before, Then = tour => tour.PointAt("town_portal").Picture("tooltip")
        },
        Stop(ScreenType.Town, tour => tour.Run(new OpenTownCommand(checkCalendar: false)), OpensAt.Tournament) with { Variant = "tournament" },
        Stop(ScreenType.Town, tour => tour.Run(new OpenTownCommand(checkCalendar: false)), OpensAt.Tournament) with
        {
            Variant = "tournament-over", Date = After
        },
        Stop(ScreenType.GuildTournamentIntro, tour => tour.Click("town_portal"), OpensAt.Tournament) with
        {
            Then = tour => tour.Click("dot_enter").WaitFor(ScreenType.Info).Wait(1).Picture("rules").Press(Key.Escape).Wait(2).Picture("joined")
        },
        Stop(ScreenType.GuildTournamentMonster, tour => tour.OnFloor(135)) with
        {
            Then = tour => tour.Fight().Picture("result").Press(Key.Return).WaitFor(ScreenType.GuildTournamentMonster).Wait(0.4).Picture("arriving")
        },
        Stop(ScreenType.Info, tour => tour.OnFloor(10).Click(((Target)Sign.Help).In<GuildTournamentInteractionFrameScreen>())) with
        {
            Variant = "tournament"
        },
        Stop(ScreenType.GuildTournamentShop, tour => tour.OnFloor(72).AtStall()) with
        {
            Then = tour => tour.PointAt(Target.Of<GuildTournamentShopSnackItem>()).Picture("tooltip")
        },
        Stop(ScreenType.GuildTournamentShopPurchaseDialog, tour => tour.OnFloor(222).AtStall().OfferedSnack().Click("buy").Wait(1).OfferedSnack()),
        Stop(ScreenType.GuildTournamentAreaSwitch, tour => tour.Arrange(FightStops.Strengthen).OnFloor(50).Fight().Press(Key.Return).Wait(1)) with
        {
            Then = OtherAreas
        },
        Stop(ScreenType.GuildTournamentRanking, tour => tour.OnFloor(275).Page(Sign.HallOfFame)) with
        {
            Then = tour => tour.Click("gt_tab_guilds").Wait(1).Picture("guilds")
                .Click("lists_search").Type("51").Press(Key.Return).Wait(1).Picture("no-reward")
        },
        Stop(ScreenType.GuildTournamentRanking,
            tour => tour.Joined(210).Drawer(NavigationSection.Guild).Picture("page").Click("gt_rank_current")) with
        {
            Variant = "from-guild"
        },
        Stop(ScreenType.GuildTournamentRewardPreview, tour => tour.OnFloor(160).Page(Sign.HallOfFame).Click("gt_tab_guilds").Click("gt_rewards")),
        Stop(ScreenType.GuildTournamentDailyLevelUpDialog, tour => tour.OnFloor(20).Page(Sign.HallOfFame).Click("gt_collect")) with
        {
            OnlyOnce = "Everything has been collected."
        },
        Stop(ScreenType.GuildTournamentDailyDialog, tour => tour.Joined(30).Wait(Day / 2).Arrange(_ => { }).Click("town_portal")) with
        {
            OnlyOnce = "It greets once a day."
        },
        Stop(ScreenType.GuildTournamentInteractionFrame, tour => tour.OnFloor(GuildTournament.MaxLevels + 1)) with { Variant = "bottom" },
        Stop(ScreenType.GuildTournamentInteractionFrame, tour => tour.Arrange(hero => hero.GroupID = 0).OnFloor(1), OpensAt.Tournament) with
        {
            Variant = "no-guild"
        },
        Stop(ScreenType.GuildTournamentInteractionFrame,
            tour => tour.Joined(480, points: 12_000).Wait(4 * Day / 3).Arrange(_ => { }).Click("town_portal")) with
        {
            Variant = "over", Date = LastEvening,
            Then = tour => tour.Click("gt_open_chest").Wait(1).Picture("reward").Click("gt_collect").Wait(3).Picture("collected")
                .Wait(2 * Day).Arrange(_ => { }).Drawer(NavigationSection.Guild).Wait(1).Picture("banner")
                .Run(new ShowGuildCommand(AllGuilds.GetID(10))).Wait(1).Picture("third")
        }
    ];

    /// <summary>
    /// During is set first, and a Date given in a with expression replaces it in the copy, as for
    /// "tournament-over".
    /// </summary>
    private static TourStop Stop(ScreenType screen, Action<Visitor> way, int from = OpensAt.Guild) => new(screen, way, from) { Date = During };

    /// <summary>The hero has been at it for some days, and today already.</summary>
    private static Visitor Joined(this Visitor tour, int floor, int? points = null) => tour.Arrange((hero, realm) =>
    {
        // Without given points a hero has seven for each floor: floor 210 makes 1,470, while the
        // "over" stop passes 12,000 for floor 480. NextFall is 16 hours off, so the half day
        // waited for the daily dialog stays short of it, and the 32 hours of "over" go past it.
        var own = hero.Tournament;
        (own.Level, own.BestLevel, own.LevelAtDawn, own.Points, own.PointsToday) = (floor, floor, floor, points ?? 7 * floor, 40);
        (own.Since, own.Tickets, own.NextTicket, own.NextFall) = (realm.Now, 7, realm.Now + 740, realm.Now + Day * 2 / 3);
        (own[0], own[1], own[2]) = ((4, 0, 1, 5, 10), (7, 0, 2, 8, 10), (14, 1, 9, 12, 25));
    }).Wait(1);

    /// <summary>
    /// Opens the area screen directly instead of winning a fight for each picture.
    /// </summary>
    private static void OtherAreas(Visitor tour)
    {
        // The action carries no floor, so one instance serves for all five pictures and the hero's
        // Level has to be set before each run.
        var story = new OpenScreenAction<NullScreenProperties>(ScreenType.GuildTournamentAreaSwitch, NullScreenProperties.Properties);
        // First floors of areas that are fifty floors long; the switch to 51 is the picture of the
        // stop itself.
        foreach (int floor in (int[])[101, 151, 201, 251, 301])
            tour.Arrange(hero => hero.Tournament.Level = floor).Wait(0.2).Run(story).Wait(2.2).Picture($"floor {floor}");
    }

    /// <summary>
    /// Joined comes first, so that the portal opens on the progress just written.
    /// </summary>
    private static Visitor OnFloor(this Visitor tour, int floor) => tour.Joined(floor).Click("town_portal").Wait(1);

    /// <summary>
    /// The long wait is for the way to the stall; the snacks are clicked or pointed at right after
    /// it.
    /// </summary>
    private static Visitor AtStall(this Visitor tour) => tour.Click(IconProvider.GTShop, inBar: IconProvider.GTShop).Wait(2.5);

    /// <summary>
    /// Used twice in the purchase stop: once to buy, then again so that the dialog is open for the
    /// picture.
    /// </summary>
    private static Visitor OfferedSnack(this Visitor tour) => tour.Click("gt_buy_for");

    /// <summary>
    /// The Return pressed here leads on to the result. Callers press it once more to leave the
    /// fight.
    /// </summary>
    private static Visitor Fight(this Visitor tour) => tour.Click("fight_free").WaitFor(ScreenType.Fight).Wait(1).Press(Key.Return).Wait(1.5);
}
