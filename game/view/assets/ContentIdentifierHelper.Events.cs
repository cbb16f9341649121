/*
 * Builds the identifiers of pictures that depend on an offer, an event, the season or the time of
 * day. For the dealer, GetEventName turns the event into a word, from which both the background
 * and the portrait make their bundle and asset names. Single pictures mostly go through Picture,
 * which adds the quality suffix; sets and overlays name their own type and add it themselves.
 * Nothing is loaded here, so a wrong name shows only when the content is asked for.
 */
using System.Globalization;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What the dealer shows, and what events add to other places.</summary>
public static partial class ContentIdentifierHelper
{
    public static ContentIdentifier NewWheelIdentifier => Picture("wheel/wheel_2", "ovl_wheel_2");

    /// <param name="starterpackAssetBundleName">The offer's own bundle, if it has one.</param>
    public static ContentIdentifier GetPaymentAssetsIdentifier(Type type, string? starterpackAssetBundleName = null)
    {
        // The offer's own bundle counts for SpecialOfferSprites only and is ignored for the other
        // types. Null or empty leads to "specialofferdefault". A type that is not listed throws.
        string name = type.Name switch
        {
            nameof(BasicOfferSprites) => "basicoffer",
            nameof(SpecialOfferIcons) => "specialoffericons",
            nameof(SpecialOfferSprites) => string.IsNullOrEmpty(starterpackAssetBundleName) ? "specialofferdefault" : starterpackAssetBundleName,
            nameof(SpecialOfferAnimationSprites) => "specialofferanimations",
            nameof(DealerSprites) => "dealersprites",
            _ => throw Unknown(type)
        };
        // One name serves as file and as asset, so an offer's own bundle must contain a set that
        // is called like the bundle.
        return new(type, $"dealer/{name}{Suffix}", name + Suffix);
    }

    public static ContentIdentifier GetDealerBackground(Daytime daytime, SpecialEvent currentSpecialEvent, bool isMushroomSale)
    {
        // Any daytime but Night counts as day. A mushroom sale on a winter night without an event
        // gives "crazywinter_night".
        string name = GetEventName(currentSpecialEvent, isMushroomSale, SeasonHelper.IsWinter) + (daytime == Daytime.Night ? "_night" : "_day");
        return new(typeof(Sprite), $"mushroomdealer/{name}{Suffix}", "bg_" + name);
    }

    /// <summary>He has no winter clothes for his portrait.</summary>
    public static ContentIdentifier GetDealerCheckoutPortrait(SpecialEvent currentSpecialEvent, bool isMushroomSale)
    {
        // Winter could enter the name in two ways: through the winter sale, which becomes the
        // summer sale here and yields "sale", and through the season, which is switched off in the
        // next call.
        var season = currentSpecialEvent == SpecialEvent.WinterSale ? SpecialEvent.SummerSale : currentSpecialEvent;
        string name = GetEventName(season, isMushroomSale, isWinter: false);
        return Picture("dealerportrait/portrait_" + name, "dealerportrait_" + name);
    }

    /// <summary>
    /// A listed event outranks both flags; mushroom sale and winter count only when no event
    /// matches. Then the four results are "default", "defaultwinter", "crazy" and "crazywinter".
    /// The words are parts of bundle and asset names, so changing one means changing the content
    /// too.
    /// </summary>
    public static string GetEventName(SpecialEvent currentSpecialEvent, bool isMushroomSale, bool isWinter) => currentSpecialEvent switch
    {
        SpecialEvent.AnniversaryLDStart or SpecialEvent.AnniversaryLDEnd => "anniversary",
        SpecialEvent.XmasLDStart or SpecialEvent.XmasLDEnd => "xmas",
        SpecialEvent.EasterLDStart or SpecialEvent.EasterLDEnd => "easter",
        SpecialEvent.Halloween => "halloween",
        SpecialEvent.Oktoberfest => "october",
        SpecialEvent.Blackfriday or SpecialEvent.BlackfridaySpeedserver => "blackfriday",
        SpecialEvent.WinterSale => "salewinter",
        SpecialEvent.SummerSale => "sale",
        SpecialEvent.NewYearsEve => "newyear",
        _ => (isMushroomSale ? "crazy" : "default") + (isWinter ? "winter" : "")
    };

    /// <summary>
    /// File and asset differ by more than the folder: "stable/evileventsprites" holds
    /// "evilanimaleventsprites".
    /// </summary>
    public static ContentIdentifier GetStableEventOverlays(bool isEvil)
    {
        string side = isEvil ? "evil" : "good";
        return new(typeof(StableEventSprites), $"stable/{side}eventsprites{Suffix}", $"{side}animaleventsprites{Suffix}");
    }

    /// <summary>What an event adds to the arena or the underworld.</summary>
    public static ContentIdentifier GetEventOverlay(ScreenType screenType)
    {
        // Only these two screens have such an overlay. Any other throws, so callers must check the
        // screen first.
        string place = screenType switch
        {
            ScreenType.Arena => "arena",
            ScreenType.Underworld => "underworld",
            _ => throw new ArgumentException("Could not find ContentIdentfier for type " + screenType)
        };
        return new(typeof(BackgroundOverlay), $"locations{Suffix}/{place}eventbackground-ol{Suffix}", $"{place}_event{Suffix}");
    }

    /// <summary>
    /// The index goes into the asset name as it is, without a shift or a check: 3 asks for
    /// "hz_icon_idlegame_3".
    /// </summary>
    public static ContentIdentifier GetIdleIconIdentifier(int index) =>
        Picture("idlegame/idlegameicons", string.Create(CultureInfo.InvariantCulture, $"hz_icon_idlegame_{index}"));

    public static ContentIdentifier SpeedServerTownOverlay(bool isNight)
    {
        string hour = isNight ? "night" : "day";
        return Picture("town/speedserveroverlay" + hour, "town_speedserver_overlay_" + hour);
    }

    /// <summary>What the tavern's window shows by day. At night the room has its own view.</summary>
    public static ContentIdentifier TavernWindow => Picture("tavern/window", "window_day");

    /// <summary>
    /// Callers pass bare names, since the suffix is added to both here: "tavern/window" and
    /// "window_day" become "tavern/window_sd" and "window_day_sd" with smaller pictures.
    /// </summary>
    internal static ContentIdentifier Picture(string bundle, string asset) => new(typeof(Sprite), bundle + Suffix, asset + Suffix);
}
