/*
 * Tells which special event and which smaller bonuses are running. Special gives the event's
 * number, and the properties for single events compare against it through SpecialEvent, so an
 * override switches them all at once. The smaller events are independent bits in SpecialSub:
 * several can run together, and the override leaves them alone. Occasion joins number, bonuses and
 * end into one value to compare.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The special event of the world, and the smaller events beside it.</summary>
public sealed partial class Tavern
{
    private const int NoOverride = 99;

    /// <summary>A developer's choice in place of the server's event, unless it is 0 or 99.</summary>
    public int EventOverride { get; set; }
    /// <summary>The number of the event that counts.</summary>
    public int Special
    {
        // With 3 from the server, an override of 5 gives 5, while 0, 99 or a negative one gives 3.
        // The setter stores the server's number even during an override, so it shows again once
        // that is taken back.
        get => EventOverride is > 0 and not NoOverride ? EventOverride : field;
        set;
    }
    public int SpecialEnd { get; set; }
    public SpecialSubEvent SpecialSub { get; set; }
    /// <summary>
    /// The cast accepts any number; one without a name in the enum matches none of the events
    /// below.
    /// </summary>
    public SpecialEvent SpecialEvent => (SpecialEvent)Special;
    /// <summary>
    /// Built anew at each read and compared by value, so a kept copy differs as soon as the number,
    /// the bonuses or the end changes. An override changes it too.
    /// </summary>
    public TavernOccasion Occasion => new(Special, SpecialSub, SpecialEnd);

    public bool AnniversaryStart => SpecialEvent == SpecialEvent.AnniversaryLDStart;
    public bool AnniversaryEnd => SpecialEvent == SpecialEvent.AnniversaryLDEnd;
    public bool XmasStart => SpecialEvent == SpecialEvent.XmasLDStart;
    public bool XmasEnd => SpecialEvent == SpecialEvent.XmasLDEnd;
    public bool EasterStart => SpecialEvent == SpecialEvent.EasterLDStart;
    public bool EasterEnd => SpecialEvent == SpecialEvent.EasterLDEnd;
    public bool Halloween => SpecialEvent == SpecialEvent.Halloween;
    public bool Oktoberfest => SpecialEvent == SpecialEvent.Oktoberfest;
    public bool StPatrick => SpecialEvent == SpecialEvent.StPatrick;
    public bool WinterSale => SpecialEvent == SpecialEvent.WinterSale;
    public bool SummerSale => SpecialEvent == SpecialEvent.SummerSale;
    public bool IsPentecost => SpecialEvent == SpecialEvent.Pentecost;
    /// <summary>
    /// Speed servers have a number of their own for this event, and there the ordinary one does not
    /// count.
    /// </summary>
    public bool BlackFriday => SpecialEvent == (Root.Server.IsSpeed ? SpecialEvent.BlackfridaySpeedserver : SpecialEvent.Blackfriday);

    public bool IsXPEvent => IsSubEventActive(SpecialSubEvent.XP);
    public bool IsGoldEvent => IsSubEventActive(SpecialSubEvent.Gold);
    public bool IsCleaningEvent => IsSubEventActive(SpecialSubEvent.CleaningDay);
    public bool IsPetEvent => IsSubEventActive(SpecialSubEvent.PetDay);
    public bool IsFortressEvent => IsSubEventActive(SpecialSubEvent.Fortress);
    public bool IsUnderworldEvent => IsSubEventActive(SpecialSubEvent.Underworld);
    public bool IsWitchEvent => IsSubEventActive(SpecialSubEvent.Witch);
    public bool IsHourglassEvent => IsSubEventActive(SpecialSubEvent.Hourglass);
    public bool IsBlacksmithEvent => IsSubEventActive(SpecialSubEvent.Blacksmith);
    public bool IsEpicShopEvent => IsSubEventActive(SpecialSubEvent.EpicShop);
    public bool IsEpicAdventureEvent => IsSubEventActive(SpecialSubEvent.EpicAdventure);
    public bool IsEpicGambleEvent => IsSubEventActive(SpecialSubEvent.EpicGamble);
    public bool IsSkipAdventureEvent => IsSubEventActive(SpecialSubEvent.SkipAdventure);
    public bool IsLuckyDayEvent => IsSubEventActive(SpecialSubEvent.LuckyDay);
    public bool IsMushroomSale => IsSubEventActive(SpecialSubEvent.MushroomSale);
    public bool IsSeasonalSale => IsSubEventActive(SpecialSubEvent.SeasonalSale);

    /// <summary>
    /// Either source is enough: the Oktoberfest brings free beer without the bonus bit.
    /// </summary>
    public bool IsFreeBeerEvent => Oktoberfest || IsSubEventActive(SpecialSubEvent.FreeBeer);
    /// <summary>
    /// WinterSale and SummerSale are special events and do not count here; IsSeasonalSale reads a
    /// bonus bit instead.
    /// </summary>
    public bool IsAnySale => IsMushroomSale || IsSeasonalSale || BlackFriday;
    /// <summary>The event fills a cauldron that waits for nothing.</summary>
    public bool IsWitchEventAvailable => IsWitchEvent && Root.MagicShop.NextXP == -1;

    /// <summary>
    /// One shared bit is enough, so a combined argument asks whether any of its bonuses runs. An
    /// argument of 0 gives false.
    /// </summary>
    public bool IsSubEventActive(SpecialSubEvent type) => (SpecialSub & type) != 0;
}

/// <summary>What makes one event another, for whatever has been fetched for it.</summary>
public readonly record struct TavernOccasion(int Event, SpecialSubEvent Bonuses, int End);
