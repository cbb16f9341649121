/*
 * Holds the pictures of events and picks among them by enum value. EventIconSprites maps small
 * events, sales and reward tracks to icons; some lookups return null where there is no picture, so
 * callers must be ready for that. EventTownPortalSprites works in two steps: its static methods
 * build the identifier under which one event's portal set is found, and an instance then chooses
 * between the day and night pictures. The other records only carry sprites.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

public sealed record EventIconSprites(Sprite EventIconXP, Sprite EventIconGold, Sprite EventIconCleaningDay, Sprite EventIconPetDay,
    Sprite EventIconFortress, Sprite EventIconUnderworld, Sprite EventIconWitch, Sprite EventIconHourglass, Sprite EventIconBlacksmith,
    Sprite EventIconEpicShop, Sprite EventIconEpicAdventure, Sprite EventIconEpicGamble, Sprite EventIconMushroom,
    Sprite EventIconLegendaryDungeon, Sprite EventIconFreeBeer, Sprite EventIconSkipAdventure, Sprite EventIconSummer, Sprite EventIconLuckyDay,
    Sprite EventIconSpeedServer, Sprite EventIconBlackFriday, Sprite EventIconSale, Sprite EventIconSaleChristmas, Sprite EventIconSaleNewYear,
    Sprite EventIconGroupTournament, Sprite EventIconEggHunt, Sprite EventIconValentine)
{
    /// <summary>Of one small event; several at once have no icon.</summary>
    public Sprite? GetEventSprite(SpecialSubEvent eventType) => eventType switch
    {
        SpecialSubEvent.XP => EventIconXP,
        SpecialSubEvent.Gold => EventIconGold,
        SpecialSubEvent.CleaningDay => EventIconCleaningDay,
        SpecialSubEvent.PetDay => EventIconPetDay,
        SpecialSubEvent.Fortress => EventIconFortress,
        SpecialSubEvent.Underworld => EventIconUnderworld,
        SpecialSubEvent.Witch => EventIconWitch,
        SpecialSubEvent.Hourglass => EventIconHourglass,
        SpecialSubEvent.Blacksmith => EventIconBlacksmith,
        SpecialSubEvent.EpicShop => EventIconEpicShop,
        SpecialSubEvent.EpicAdventure => EventIconEpicAdventure,
        SpecialSubEvent.EpicGamble => EventIconEpicGamble,
        SpecialSubEvent.FreeBeer => EventIconFreeBeer,
        SpecialSubEvent.SkipAdventure => EventIconSkipAdventure,
        SpecialSubEvent.LuckyDay => EventIconLuckyDay,
        SpecialSubEvent.Valentine => EventIconValentine,
        _ => null
    };

    /// <summary>
    /// The arms are tried from the top, so a mushroom sale wins over the season: MushroomSale
    /// during NewYearsEve gives EventIconMushroom, while another sale at that time gives
    /// EventIconSaleNewYear. The last arm catches every other event, so a sale has an icon even
    /// when no season matches.
    /// </summary>
    public Sprite GetSaleEventSprite(SpecialSubEvent saleEventType, SpecialEvent eventType) => eventType switch
    {
        _ when saleEventType == SpecialSubEvent.MushroomSale => EventIconMushroom,
        SpecialEvent.XmasLDStart or SpecialEvent.XmasLDEnd => EventIconSaleChristmas,
        SpecialEvent.Blackfriday or SpecialEvent.BlackfridaySpeedserver => EventIconBlackFriday,
        SpecialEvent.NewYearsEve => EventIconSaleNewYear,
        _ => EventIconSale
    };

    /// <summary>
    /// Null for a track other than these two; a new seasonal track needs its own arm here to get an
    /// icon.
    /// </summary>
    public Sprite? GetRewardTrackEventSprite(RewardTrackType type) => type switch
    {
        RewardTrackType.Easter => EventIconEggHunt,
        RewardTrackType.Summer => EventIconSummer,
        _ => null
    };

    public Sprite GetGroupTournamentSprite() => EventIconGroupTournament;
    public Sprite GetLegendaryDungeonSprite() => EventIconLegendaryDungeon;
    public Sprite GetSpeedServerSprite() => EventIconSpeedServer;
}

/// <summary>The way from the town into an event. Some have a figure beside it.</summary>
public sealed record EventTownPortalSprites(Sprite PortalDay, Sprite PortalNight, Sprite[] Special, Sprite[] SpecialNight)
{
    public static ContentIdentifier GetGTIdentifier() => Identify("gt/portal", "gt_portal");

    /// <summary>
    /// The place follows from the name of the enum member, so renaming a member changes where its
    /// portal is looked for. A member Abc would give the bundle "dot/abc_portal" and the asset
    /// "abc_portal", each with the suffix added.
    /// </summary>
    public static ContentIdentifier GetDotIdentifier(IADungeonType type)
    {
        string name = type.ToString().ToLowerInvariant() + "_portal";
        return Identify("dot/" + name, name);
    }

    public Sprite GetSprite(Daytime time) => time == Daytime.Night ? PortalNight : PortalDay;
    /// <summary>
    /// Null when the array for that time is empty; only its first picture is used here.
    /// </summary>
    public Sprite? GetSpecialSprite(Daytime time) => (time == Daytime.Night ? SpecialNight : Special).FirstOrDefault();

    /// <summary>
    /// Sets up the figure beside the portal. Without special pictures the image is hidden and keeps
    /// whatever sprite it had.
    /// </summary>
    public void SetSpecialSprite(Daytime time, Image image)
    {
        image.Shown = Special.Length > 0;
        if (Special.Length > 0) image.Sprite = GetSpecialSprite(time);
    }

    /// <summary>
    /// The type is the same for all portals, so they are told apart by bundle and asset name alone.
    /// </summary>
    private static ContentIdentifier Identify(string bundle, string asset) =>
        new(typeof(EventTownPortalSprites), bundle + ContentIdentifierHelper.Suffix, asset + ContentIdentifierHelper.Suffix);
}

public sealed record EventIntroSprites(Sprite Background);

/// <summary>What moves before or behind other pictures.</summary>
public sealed record AnimatedOverlaySprites(Sprite[] CoinFrameSprites, Sprite[] BandCoinFrameSprites, Sprite[] BluePortalFrameSprites);

/// <summary>What lies over a background and belongs to it, picture by picture.</summary>
public sealed record BackgroundOverlay(Sprite[] Overlay);
