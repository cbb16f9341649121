using static VantorGames.HarnockAndZindle.SpecialEventModel.SpecialSubEvent;

namespace VantorGames.World.Features;

/// <summary>What the town celebrates, and what is better than usual meanwhile.</summary>
internal readonly record struct Occasion(SpecialEvent Event, SpecialSubEvent Bonuses);

/// <summary>The festivals of the year, and an event on the weekends between them.</summary>
internal static class EventCalendar
{
    /// <summary>A weekend in the first days of a month has no event.</summary>
    private const int FirstWeekendDay = 4;

    private static readonly (int Month, int First, int Last, SpecialEvent Event, SpecialSubEvent Bonuses)[] Festivals =
    [
        (1, 15, 18, SpecialEvent.WinterSale, SeasonalSale | Gold),
        (2, 13, 14, SpecialEvent.ValentinsDay, Valentine | PetDay),
        (2, 15, 16, SpecialEvent.ValentinsBlessing, Valentine | XP),
        (3, 17, 18, SpecialEvent.StPatrick, LuckyDay | SpecialSubEvent.Blacksmith | FreeBeer),
        (4, 30, 30, SpecialEvent.WalpurgisNight, Witch | SpecialSubEvent.Underworld),
        (5, 1, 2, SpecialEvent.LaborDay, SpecialSubEvent.Fortress | SkipAdventure),
        (5, 3, 5, SpecialEvent.SpringGTStart, CleaningDay | XP),
        (6, 22, 24, SpecialEvent.AnniversaryLDStart, XP | Gold | EpicShop | EpicAdventure | FreeBeer | LuckyDay),
        (6, 28, 30, SpecialEvent.AnniversaryLDEnd, SpecialSubEvent.Fortress | PetDay | EpicGamble),
        (7, 16, 19, SpecialEvent.SummerSale, SeasonalSale | XP),
        (8, 8, 10, SpecialEvent.SummerGTEnd, Gold | SpecialSubEvent.Blacksmith),
        (8, 20, 23, SpecialEvent.Fair, LuckyDay | EpicShop),
        (9, 1, 3, SpecialEvent.FallGTStart, XP | Hourglass),
        (9, 19, 27, SpecialEvent.Oktoberfest, FreeBeer),
        (10, 1, 3, SpecialEvent.OctoberLDStart, EpicAdventure | Witch),
        (10, 29, 31, SpecialEvent.Halloween, Witch | SpecialSubEvent.Underworld | EpicAdventure),
        (12, 4, 6, SpecialEvent.XmasLDStart, XP | EpicAdventure),
        (12, 24, 27, SpecialEvent.XmasLDEnd, SeasonalSale | Gold | EpicShop),
        (12, 30, 31, SpecialEvent.NewYearsEve, SeasonalSale | LuckyDay | SpecialSubEvent.Fortress),
    ];

    /// <summary>Those that follow Easter or a weekday, by their first day. The fixed ones go before them.</summary>
    private static readonly (Func<int, DateOnly> GetFirst, int Days, SpecialEvent Event, SpecialSubEvent Bonuses)[] MovableFestivals =
    [
        (year => GetEaster(year).AddDays(-2), 4, SpecialEvent.EasterLDStart, XP | PetDay),
        (year => GetEaster(year).AddDays(6), 4, SpecialEvent.EasterLDEnd, Gold | EpicAdventure),
        (year => GetEaster(year).AddDays(48), 3, SpecialEvent.Pentecost, XP | Hourglass),
        (year => GetLast(DayOfWeek.Sunday, new(year, 10, 31)), 1, SpecialEvent.DSTChange, Hourglass | SkipAdventure),
        // The clocks may change on one of its days.
        (year => new(year, 10, 26), 3, SpecialEvent.OctoberLDEnd, Gold | SpecialSubEvent.Blacksmith | FreeBeer),
        // The day after the fourth Thursday.
        (year => GetLast(DayOfWeek.Thursday, new(year, 11, 28)).AddDays(1), 4, SpecialEvent.Blackfriday, SeasonalSale | EpicShop),
    ];

    private static readonly Occasion[] Weekends =
    [
        new(SpecialEvent.Generic, XP | EpicAdventure),
        new(SpecialEvent.Generic, SpecialSubEvent.Fortress | SpecialSubEvent.Underworld | SpecialSubEvent.Blacksmith),
        new(SpecialEvent.Casino, LuckyDay | EpicGamble),
        new(SpecialEvent.Generic, Gold | EpicShop),
        new(SpecialEvent.Generic, PetDay | Witch | CleaningDay),
        new(SpecialEvent.Generic, Hourglass | MushroomSale),
    ];

    public static Occasion At(long now) => On(GetDay(now));

    /// <summary>When the present event is over; 0 without one.</summary>
    public static long GetEnd(long now)
    {
        var occasion = At(now);
        if (occasion == default) return 0;
        long end = Days.GetEnd(now);
        while (At(end) == occasion) end = Days.GetEnd(end);
        return end;
    }

    public static DateOnly GetDay(long now) => DateOnly.FromDateTime(DateTimeOffset.FromUnixTimeSeconds(now).UtcDateTime);

    private static Occasion On(DateOnly day)
    {
        foreach (var festival in Festivals)
            if (day.Month == festival.Month && day.Day >= festival.First && day.Day <= festival.Last) return new(festival.Event, festival.Bonuses);
        foreach (var festival in MovableFestivals)
            if (day.DayNumber - festival.GetFirst(day.Year).DayNumber is >= 0 and var passed && passed < festival.Days)
                return new(festival.Event, festival.Bonuses);
        bool isWeekend = day is { DayOfWeek: DayOfWeek.Saturday or DayOfWeek.Sunday, Day: >= FirstWeekendDay };
        // Day numbers begin on a Monday, so Saturday and Sunday are of one week.
        return isWeekend ? Weekends[day.DayNumber / 7 % Weekends.Length] : default;
    }

    private static DateOnly GetLast(DayOfWeek weekday, DateOnly until) => until.AddDays(-(((int)until.DayOfWeek - (int)weekday + 7) % 7));

    /// <summary>The Sunday after the first full moon of spring, by the rule of Gauss for the years 1900 to 2099.</summary>
    public static DateOnly GetEaster(int year)
    {
        int moon = (19 * (year % 19) + 24) % 30;
        int sunday = (2 * (year % 4) + 4 * (year % 7) + 6 * moon + 5) % 7;
        int days = moon + sunday;
        if (days == 35 || (days == 34 && moon == 28 && year % 19 > 10)) days -= 7;
        return new DateOnly(year, 3, 22).AddDays(days);
    }
}
