/*
 * Looks up how world events are shown and how strongly they multiply, from two fixed tables. A
 * main event leads through a dictionary to its tavern bundle, and GetCurrentEvent takes the event
 * from the current game model. Sub events are flags: GetSubEvent finds the row of a single flag
 * and feeds the multiplier and colour lookups, while GetActiveEventsData splits a combined value
 * into its rows. Unknown events give null, -1 or an empty colour instead of an exception.
 */
using System.Globalization;
using SkiaSharp;

namespace VantorGames.HarnockAndZindle.Common;

/// <summary>
/// Type is the key of the Events table, where a second row with the same Type would make
/// ToDictionary throw while the provider is being initialised. Bundles may repeat: several events
/// share "generic".
/// </summary>
public sealed record SpecialEventData(SpecialEvent Type, string TavernBundle);

/// <param name="Type">One event.</param>
/// <param name="Color">The colour of its texts.</param>
/// <param name="Multiplicator">How many times as much there is of what the event is about.</param>
public sealed record SpecialSubEventData(SpecialSubEvent Type, SKColorF Color, int Multiplicator);

/// <summary>How the events of the world look, and what they multiply.</summary>
public static class SpecialEventProvider
{
    /// <summary>The mushrooms on top during a sale, in percent.</summary>
    public static readonly string DealerEventMushroomPercentage = DealerSales.Season.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Counted per mount above the first: mount 2 saves 30 * (2 - 1) = 30 seconds, mount 3 saves 60
    /// and mount 4 saves 90. Numbers outside 2 to 4 save 0.
    /// </summary>
    private const int PetDaySecondsPerMount = 30;

    // The bundles that decorate the tavern. Without one it looks as always.
    private static readonly Dictionary<SpecialEvent, SpecialEventData> Events = new SpecialEventData[]
    {
        new(SpecialEvent.AnniversaryLDStart, "anniversary_start"),
        new(SpecialEvent.AnniversaryLDEnd, "anniversary_end"),
        new(SpecialEvent.XmasLDStart, "xmas_start"),
        new(SpecialEvent.XmasLDEnd, "xmas_end"),
        new(SpecialEvent.EasterLDStart, "easter_start"),
        new(SpecialEvent.EasterLDEnd, "easter_end"),
        new(SpecialEvent.Halloween, "halloween"),
        new(SpecialEvent.Oktoberfest, "oktoberfest"),
        new(SpecialEvent.Serverstart, "serverstart"),
        new(SpecialEvent.StPatrick, "stpatrick"),
        new(SpecialEvent.LaborDay, "laborday"),
        new(SpecialEvent.Generic, "generic"),
        new(SpecialEvent.Blackfriday, "blackfriday"),
        new(SpecialEvent.WalpurgisNight, "generic"),
        new(SpecialEvent.Casino, "casino"),
        new(SpecialEvent.DSTChange, "generic"),
        new(SpecialEvent.WinterSale, "wintersale"),
        new(SpecialEvent.SummerSale, "summersale"),
        new(SpecialEvent.Fair, "generic"),
        new(SpecialEvent.NewYearsEve, "newyear"),
        new(SpecialEvent.Pentecost, "pentecost"),
        new(SpecialEvent.BlackfridaySpeedserver, "blackfridayspeed"),
        new(SpecialEvent.OctoberLDStart, "octoberld_start"),
        new(SpecialEvent.OctoberLDEnd, "octoberld_end"),
        new(SpecialEvent.SummerGTEnd, "summergt_end"),
        new(SpecialEvent.FallGTStart, "fallgt_start"),
        new(SpecialEvent.ValentinsDay, "valentinesday"),
        new(SpecialEvent.ValentinsBlessing, "valentinesblessing"),
        new(SpecialEvent.SpringGTStart, "springgt_start"),
        new(SpecialEvent.Event100, "event100"),
        new(SpecialEvent.Event101, "event101"),
        new(SpecialEvent.Event102, "event102"),
        new(SpecialEvent.Event103, "event103"),
        new(SpecialEvent.Event104, "event104"),
        new(SpecialEvent.Event105, "event105"),
        new(SpecialEvent.Speedserver_Weekend01, "speed01"),
        new(SpecialEvent.Speedserver_Weekend02, "speed02"),
    }.ToDictionary(static data => data.Type);

    /// <summary>
    /// The rows stand in ascending order of their flags, and GetActiveEventsData relies on that for
    /// the order of its result: the value 10, which is 2 + 8, gives Gold and then PetDay. A row for
    /// None must not be added, because HasFlag is true for zero and the row would show up as active
    /// at any time.
    /// </summary>
    private static readonly SpecialSubEventData[] SubEvents =
    [
        new(SpecialSubEvent.XP, new(0.56f, 0.83f, 0.98f), 2),
        new(SpecialSubEvent.Gold, new(0.98f, 0.81f, 0.26f), 3),
        new(SpecialSubEvent.CleaningDay, new(0.60f, 0.92f, 0.86f), 2),
        new(SpecialSubEvent.PetDay, new(0.67f, 0.86f, 0.42f), 3),
        new(SpecialSubEvent.Fortress, new(0.87f, 0.72f, 0.53f), 2),
        new(SpecialSubEvent.Underworld, new(0.93f, 0.42f, 0.32f), 2),
        new(SpecialSubEvent.Witch, new(0.76f, 0.55f, 0.95f), 2),
        new(SpecialSubEvent.Hourglass, new(0.95f, 0.88f, 0.66f), 2),
        new(SpecialSubEvent.Blacksmith, new(0.97f, 0.60f, 0.27f), 2),
        new(SpecialSubEvent.EpicShop, new(0.97f, 0.52f, 0.76f), 2),
        new(SpecialSubEvent.EpicAdventure, new(0.94f, 0.48f, 0.62f), 2),
        new(SpecialSubEvent.EpicGamble, new(0.87f, 0.50f, 0.88f), 2),
        new(SpecialSubEvent.FreeBeer, new(0.96f, 0.75f, 0.34f), 2),
        new(SpecialSubEvent.SkipAdventure, new(0.72f, 0.80f, 0.97f), 2),
        new(SpecialSubEvent.LuckyDay, new(0.52f, 0.89f, 0.55f), 2),
        new(SpecialSubEvent.MushroomSale, new(0.96f, 0.45f, 0.40f), 2),
        new(SpecialSubEvent.SeasonalSale, new(0.98f, 0.66f, 0.44f), 2),
        new(SpecialSubEvent.Valentine, new(0.98f, 0.48f, 0.58f), 2),
    ];

    /// <summary>
    /// Null for an event without a tavern bundle, such as XP or None, so callers have to be ready
    /// to keep the usual look.
    /// </summary>
    public static SpecialEventData? GetEvent(SpecialEvent type) => Events.GetValueOrDefault(type);
    /// <summary>
    /// Reads the model anew on each call, so the answer changes as soon as the tavern reports
    /// another event or another model becomes current.
    /// </summary>
    public static SpecialEventData? GetCurrentEvent() => GetEvent(GameModelManager.CurrentGameModel.Tavern.SpecialEvent);

    /// <summary>
    /// Takes a single flag. For a combined value use GetActiveEventsData.
    /// </summary>
    public static SpecialSubEventData? GetSubEvent(SpecialSubEvent type)
    {
        // Compares for equality and not by flag, so XP and Gold together, the value 3, match no
        // row.
        foreach (var data in SubEvents)
            if (data.Type == type) return data;
        return null;
    }

    /// <summary>
    /// Gold gives 3, and an event without a row gives -1. Check for that before multiplying, or an
    /// amount would turn negative.
    /// </summary>
    public static int GetSubEventMultiplicator(SpecialSubEvent type) => GetSubEvent(type)?.Multiplicator ?? -1;
    /// <summary>
    /// An event without a row gets the empty colour, which is fully transparent, so text drawn with
    /// it can't be seen.
    /// </summary>
    public static SKColorF GetSubEventColor(SpecialSubEvent type) => GetSubEvent(type)?.Color ?? SKColorF.Empty;

    /// <summary>All that run, in the order of their numbers.</summary>
    public static IEnumerable<SpecialSubEventData> GetActiveEventsData(SpecialSubEvent events) =>
        SubEvents.Where(data => events.HasFlag(data.Type));

    /// <summary>The seconds that a mount saves on every quest of a pet day. The first mount saves none.</summary>
    public static int GetMountQuestTimeReduction(int mount) => mount is >= 2 and <= 4 ? PetDaySecondsPerMount * (mount - 1) : 0;
}
