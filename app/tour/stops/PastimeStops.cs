/*
 * Lists the stops for the album, the calendar and the idle game with its merchant. The Open
 * methods bring the tour to a screen, and the methods that take a Hero set up what it should
 * display: found items, upgrades, money or a visiting merchant. The hero is arranged before the
 * screen is opened, apart from the band's first stop, which enriches him again while the game is
 * open.
 */
using VantorGames.Core.UI;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.World;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.App.Tour;

/// <summary>The album, the calendar and the goblin band.</summary>
internal static class PastimeStops
{
    /// <summary>
    /// The merchant needs the band's screen to be open, so his stop goes through OpenBand and
    /// clicks on from there.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.Album, OpenAlbum, OpensAt.Album)
        {
            // The wait of 0.17 is short on purpose, to catch the page while it turns. TurnTo moves
            // the slider of the current screen, so the tab must be clicked first. Upright it uses
            // the page number as it is; otherwise two pages share a position, so page 12 gives (12
            // + 1) / 2 = 6 and page 13 gives 7.
            Then = tour => tour.Click("album_previous_page").Wait(1).Picture("last-feats")
                .Click("album_tab_monster_info").Wait(1).Picture("monsters")
                .Press(Key.Right).Wait(0.17).Picture("turning").Wait(1).Click("album_previous_page").Wait(1).Click("album_previous_page").Wait(1)
                .Picture("unknown-monsters")
                .Click("album_tab_warrior_info").Wait(1).Picture("colours")
                .Click("album_tab_item_info").Run(() => TurnTo(12)).Wait(1).Picture("empty-page")
                .Run(() => TurnTo(13)).Wait(1).Picture("epics")
                .Click("album_tab_legendary_info").Wait(1).Picture("legends")
        },
        new(ScreenType.Calendar, tour => OpenCalendar(tour, opened: 9))
        {
            Date = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero),
            Then = tour => tour.Click("calendar_open_door").Wait(0.2).Picture("opens").Wait(3).Click("calendar_show_rewards").Wait(1).Picture("done")
        },
        new(ScreenType.Calendar, tour => OpenCalendar(tour, opened: 19), Needs.HeroWithPast)
        {
            Variant = "advent",
            Date = new(2026, 12, 20, 12, 0, 0, TimeSpan.Zero)
        },
        new(ScreenType.IdleGame, tour => OpenBand(tour.Arrange(Boost)), OpensAt.IdleGame)
        {
            // The money arrives after the screen has opened with the small upgrades from Boost, so
            // the same visit shows a poor band and then a rich one.
            Then = tour => tour.Arrange(hero => Enrich(hero, 3.21e122)).Click("idle_game_amount").Click("idle_game_sacrifice").Picture("rich")
                .Upright(page => page.PointAt("idle_game_item_10").Picture("last-floor"))
        },
        new(ScreenType.IdleGame, tour => OpenBand(tour.Arrange(hero => Enrich(hero, 1e158))), OpensAt.IdleGame)
        {
            // Here the riches are in place before the screen opens. The wait of 6 lets the
            // sacrifice run to its end before the picture.
            Variant = "end",
            Then = tour => tour.Click("idle_game_sacrifice").Click("idle_game_word_and_amount").Wait(6).Picture("completed")
                .Click("idle_game_banner_info").Wait(2).Picture("rolled-up")
        },
        new(ScreenType.Merchant, tour => OpenBand(tour.Arrange(CallMerchant)).Click("idle_game_visit_merchant"), OpensAt.IdleGame)
        {
            Then = tour => tour.Click("idle_game_money_boost").Picture("chosen").Click("buy").Wait(1).Picture("question")
        }
    ];

    /// <summary>
    /// Clicks the hero's face twice: the first click opens the character screen, the second opens
    /// the album from there. The wait in between must name the right screen, which differs between
    /// portrait and landscape.
    /// </summary>
    private static void OpenAlbum(Visitor tour) => tour.Arrange(FindTreasures)
        .Click(Target.Of<HeroFace>()).WaitFor(ScreenManager.IsPortrait ? ScreenType.CharacterPortrait : ScreenType.Character)
        .Click(Target.Of<HeroFace>());

    /// <summary>
    /// The next date is set one second into the past, so a door is already due. With opened at 9,
    /// the tenth door is the next one.
    /// </summary>
    private static Visitor OpenCalendar(Visitor tour, int opened) =>
        tour.Arrange((hero, realm) => (hero.CalendarDoors, hero.NextCalendarDate) = (opened, realm.Now - 1)).Drawer(NavigationSection.Wheel);

    /// <summary>
    /// The arena's section may open on another screen first. In that case the drawer is used once
    /// more, and the wait at the end makes sure that the band is there.
    /// </summary>
    private static Visitor OpenBand(Visitor tour) =>
        tour.Drawer(NavigationSection.Arena).Wait(1).Unless(ScreenType.IdleGame, arena => arena.Drawer(NavigationSection.Arena))
            .WaitFor(ScreenType.IdleGame);

    /// <summary>As the slider does.</summary>
    private static void TurnTo(int page) =>
        ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<AmountSlider>()!.Value = ScreenManager.IsPortrait ? page : (page + 1) / 2;

    /// <summary>
    /// Gives the album a few found items, so that its pages are not all blank.
    /// </summary>
    private static void FindTreasures(Hero hero)
    {
        AlbumRules.Note(hero, new World.Players.Slot { Type = ItemType.Necklace, PicIndex = 50 });
        foreach (var type in (ItemType[])[ItemType.Weapon, ItemType.Shield, ItemType.Helmet, ItemType.Ring])
            AlbumRules.Note(hero, new World.Players.Slot { Type = type, PicIndex = 100 });
    }

    /// <summary>
    /// Sets three upgrades by their index: speed 0 and money 1 to level 1, and money 3 to level 3.
    /// The others keep their values.
    /// </summary>
    private static void Boost(Hero hero) => (hero.Idle.SpeedUpgrade[0], hero.Idle.MoneyUpgrade[1], hero.Idle.MoneyUpgrade[3]) = (1, 1, 3);

    /// <summary>
    /// The notes are a double because the amounts, up to 1e158, are far beyond a long. The runes
    /// are the notes divided by 1e18, so 1e158 notes give 1e140 runes.
    /// </summary>
    private static void Enrich(Hero hero, double notes)
    {
        var idle = hero.Idle;
        (idle.Money, idle.MoneyGainedThisSession, idle.RunesTotal) = (notes, notes, notes / 1e18);
        // Each level is 70 below the one before: 4100, 4030, 3960 and so on. The result stays
        // above zero up to index 58.
        for (int i = 0; i < idle.Level.Length; i++) idle.Level[i] = 4100 - 70 * i;
    }

    /// <summary>
    /// The merchant stays for another 6900 seconds, just under two hours, and is next due in 28,800
    /// seconds, which is eight hours. The first time must lie ahead, or he would be gone before the
    /// route clicks on him.
    /// </summary>
    private static void CallMerchant(Hero hero, Realm realm) =>
        (hero.Idle.MerchantUntil, hero.Idle.MerchantNextAppear) = (realm.Now + 6900, realm.Now + 28_800);
}
