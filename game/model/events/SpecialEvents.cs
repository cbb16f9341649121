/*
 * Numbers the world events in three ways: SpecialEvent names one main event at a time,
 * SpecialSubEvent combines as bits, and EventIconType counts the icons. SpecialEventProvider uses
 * the first two as keys of its tables, so a new member needs a row there before it has a bundle,
 * colour or multiplier.
 */
namespace VantorGames.HarnockAndZindle.SpecialEventModel;

public enum SpecialEvent
{
    None = 0, XP = 1, Epic = 2, Gold = 3, Forestrarities = 4, AnniversaryLDStart = 5, XmasLDStart = 6,
    EasterLDStart = 7, Halloween = 8, Oktoberfest = 9, Serverstart = 10, StPatrick = 11, LaborDay = 12,
    Generic = 13, Blackfriday = 14, ValentinsDay = 15, WalpurgisNight = 16, Casino = 17, DSTChange = 18,
    WinterSale = 19, SummerSale = 20, Fair = 21, NewYearsEve = 22, Pentecost = 23, BlackfridaySpeedserver = 24,
    XmasLDEnd = 25, EasterLDEnd = 26, AnniversaryLDEnd = 27, OctoberLDStart = 28, OctoberLDEnd = 29,
    SummerGTEnd = 30, FallGTStart = 31, ValentinsBlessing = 32, SpringGTStart = 33, Event100 = 100, Event101 = 101,
    Event102 = 102, Event103 = 103, Event104 = 104, Event105 = 105, Speedserver_Weekend01 = 112,
    Speedserver_Weekend02 = 113,
}

/// <summary>
/// Each member but None is one bit, so a sum names several events: 10 is Gold and PetDay. A new
/// member takes the next power of two, 262144.
/// </summary>
[Flags]
public enum SpecialSubEvent
{
    None = 0, XP = 1, Gold = 2, CleaningDay = 4, PetDay = 8, Fortress = 16, Underworld = 32, Witch = 64,
    Hourglass = 128, Blacksmith = 256, EpicShop = 512, EpicAdventure = 1024, EpicGamble = 2048, FreeBeer = 4096,
    SkipAdventure = 8192, LuckyDay = 16384, MushroomSale = 32768, SeasonalSale = 65536, Valentine = 131072,
}

/// <summary>
/// Up to MushroomSale an icon equals the position of its flag, as PetDay is bit 8 and icon 4. After
/// that the match ends: Valentine is the 18th flag but icon 26, so later icons need a mapping of
/// their own.
/// </summary>
public enum EventIconType
{
    None = 0, XP = 1, Gold = 2, CleaningDay = 3, PetDay = 4, Fortress = 5, Underworld = 6, Witch = 7, Hourglass = 8,
    Blacksmith = 9, EpicShop = 10, EpicAdventure = 11, EpicGamble = 12, FreeBeer = 13, SkipAdventure = 14,
    LuckyDay = 15, MushroomSale = 16, LegendaryDungeon = 17, RewardTrackSummer = 18, Speed = 19, BlackFriday = 20,
    SaleSeasonal = 21, GuildTournament = 22, RewardTrackEaster = 23, SaleChristmas = 24, SaleNewYear = 25,
    Valentine = 26,
}
