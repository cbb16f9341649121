/*
 * Leads to the dealer's pages and to what a device can add: its store, rewarded videos and
 * support. The stops at the dealer begin with ToDealer and click on from there, and Then goes on
 * from the screen reached to further pictures. Date and IsOn tie a stop to a day and to certain
 * devices.
 */
using VantorGames.App.Devices;
using VantorGames.App.LocalServices;
using VantorGames.Core.UI;
using Hero = VantorGames.World.Players.Hero;

namespace VantorGames.App.Tour;

/// <summary>The dealer, and what the device's services show.</summary>
internal static class ShopStops
{
    /// <summary>
    /// These must stay above All, whose initializer reads them at once: static fields are set in
    /// the order written, and further down they would still hold the default date.
    /// </summary>
    private static readonly DateTimeOffset Christmas = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero),
        PlainDay = new(2026, 6, 2, 12, 0, 0, TimeSpan.Zero);
    /// <summary>
    /// The "offer" stop clicks "dealer_buy" alone; narrowing it to a Card aims at a package
    /// instead.
    /// </summary>
    private static readonly Target FirstPackage = ((Target)"dealer_buy").In<Card>(), Confirm = ((Target)"button_confirm").In<Sheet>();

    /// <summary>
    /// BuyAllOffers comes before ToDealer, so the page opens on stock already marked as bought.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.InAppPurchase, tour => tour.ToDealer()),
        new(ScreenType.InAppPurchase, tour => tour.ToDealer())
        {
            Variant = "sale", Date = Christmas, Then = tour => tour.PointAt(FirstPackage.Number(6)).Picture("packages")
        },
        new(ScreenType.MushroomDealer, tour => tour.Arrange(BuyAllOffers).ToDealer()) { IsOn = TourStop.Wide, Date = PlainDay },
        new(ScreenType.InAppPurchaseDialog, tour => tour.ToDealer().Click("dealer_buy")) { Variant = "offer" },
        new(ScreenType.InAppPurchaseDialog, tour => tour.ToDealer().Click(FirstPackage))
        {
            Variant = "package",
            Then = tour => tour.Click("dealer_buy").Wait(1).Picture("store").Click(Confirm).WaitFor(ScreenType.Dialog).Wait(0.3).Picture("sold")
        },
        new(ScreenType.Voucher, tour => tour.ToDealer().Click("dealer_voucher"))
        {
            Then = tour => tour.Click("voucher_hint").Type("TURNIP").Press(Key.Return).WaitFor(ScreenType.Dialog).Wait(1).Picture("refused")
        },
        new(ScreenType.VideoPlayer, tour => tour.ToDealer().Click("dealer_offer_wall").Picture("offers").Click("offer_wall_watch"))
        {
            Then = tour => tour.Click("video_play").Wait(1).Picture("playing").WaitFor(ScreenType.Reward).Wait(1).Picture("paid")
        },
        new(ScreenType.Tavern, tour => tour.Drawer(NavigationSection.Tavern))
        {
            Variant = "tv",
            IsOn = device => device != Device.Desktop,
            Date = PlainDay,
            Then = tour => tour.Click("tv_tooltip").Picture("consent").Click("ok").Wait(2.6).Picture("film")
                .WaitFor(ScreenType.Reward).Wait(1).Picture("paid")
        },
        new(ScreenType.PvPPrefightDialog, tour => tour.Arrange((hero, realm) => hero.PvpNextFreeFight = realm.Now + 600)
            .Drawer(NavigationSection.Arena).Click("arena_fight"), Needs.HeroWithPast)
        {
            // The next free fight was moved 600 seconds ahead, so the dialog opens with ten
            // minutes still to wait.
            Variant = "video", IsOn = device => device.Has(Services.RewardedVideos)
        },
        new(ScreenType.Options, tour => tour.Menu("nav_help").Click("help_support"))
        {
            Variant = "support", IsOn = device => device != Device.Desktop
        },
    ];

    /// <summary>
    /// The extra second lets the page settle before a caller clicks on it.
    /// </summary>
    private static Visitor ToDealer(this Visitor tour) => tour.Drawer(NavigationSection.Dealer).WaitFor(ScreenType.InAppPurchase).Wait(1);

    /// <summary>
    /// Overwrites each slot in place, whatever the length: counts of 0 and 3 both become 1.
    /// </summary>
    private static void BuyAllOffers(Hero hero) => Array.Fill(hero.StockBought, 1);
}
