/*
 * Gives the events their name and description keys, the values that fill the descriptions, and the
 * finished texts of sales. NameOf holds the part of the key that names and descriptions share, and
 * an empty answer from it means there is no text. Sales have no description key;
 * GetSaleEventDescription puts theirs together from bullet points. The values of the dungeon and
 * the tournament come from the current game model and pass through Days and Mark.
 */
using System.Globalization;
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What the events of the world are called, and the numbers in their descriptions.</summary>
public static class IngameEventLocaHelper
{
    /// <summary>
    /// Black Friday takes its percentage from here, not from the bonus that GetSaleEventDescription
    /// looks up for the other sales.
    /// </summary>
    private const int PackCountBlackFriday = 4, MushroomPercentageBlackFriday = DealerSales.BlackFriday;
    /// <summary>
    /// RemovePortalSentence counts points by this tag, so it only works on texts whose points close
    /// with it.
    /// </summary>
    private const string BulletEnd = "</indent>";

    /// <summary>
    /// Without the test for length, an unknown type would yield the bare prefix as a key.
    /// </summary>
    public static string GetEventNameKey(EventIconType type) => NameOf(type) is { Length: > 0 } name ? $"event_name_{name}" : "";

    /// <summary>Sales have none; see <see cref="GetSaleEventDescription"/>.</summary>
    public static string GetEventDescriptionKey(EventIconType type) => type switch
    {
        EventIconType.BlackFriday or EventIconType.SaleSeasonal or EventIconType.SaleChristmas or EventIconType.SaleNewYear => "",
        EventIconType.RewardTrackSummer or EventIconType.RewardTrackEaster => "event_description_rewardtrack",
        _ => NameOf(type) is { Length: > 0 } name ? $"event_description_{name}" : "",
    };

    /// <summary>Nothing for an event whose description has no numbers.</summary>
    public static string[]? GetEventValues(EventIconType type)
    {
        // The smaller events have a flag each, in the order of their icons.
        var subEvent = type <= EventIconType.MushroomSale ? (SpecialSubEvent)(1 << ((int)type - 1)) : SpecialSubEvent.None;
        // An icon with the number 3 has the flag 1 << 2 = 4; icons after MushroomSale ask with
        // None. The factor is fetched even for types that do not use it. The invariant culture
        // writes fractions with a point in every language.
        string factor = SpecialEventProvider.GetSubEventMultiplicator(subEvent).ToString(CultureInfo.InvariantCulture);
        // The place in the array ties a value to its place in the text, so a factor is repeated
        // wherever the text needs it again. Dropping or moving one shifts all that follow.
        return type switch
        {
            EventIconType.XP => [factor, factor, factor, factor, factor, Localize("monster_name_816")],
            EventIconType.Gold => [factor, factor, "50", factor, factor, Localize("monster_name_856")],
            EventIconType.CleaningDay => [Localize("monster_name_875")],
            EventIconType.PetDay => [factor, factor, "9", factor],
            EventIconType.Fortress => [factor, factor],
            EventIconType.Underworld => [factor, factor, factor, factor],
            EventIconType.Hourglass => [factor],
            EventIconType.Blacksmith => ["15", "5", factor, factor],
            EventIconType.EpicShop => [Localize("monster_name_837")],
            EventIconType.LuckyDay => ["40", "20", "20", "10"],
            EventIconType.MushroomSale => [SpecialEventProvider.DealerEventMushroomPercentage],
            EventIconType.Speed => ["4", "6", "2", "2", "2", "3", "9"],
            EventIconType.LegendaryDungeon => GetLegendaryDungeonEventValues(useBold: false),
            EventIconType.GuildTournament => GetGuildTournamentEventValues(useBold: false),
            _ => null,
        };
    }

    /// <summary>What a sale offers, point by point.</summary>
    public static string GetSaleEventDescription(SpecialEvent specialEvent)
    {
        int bonus = DealerSales.GetBonus(specialEvent, isSeason: false);
        // Dealer adds two points, so WinterSale has three in all and Blackfriday four. An event
        // that is no sale gives an empty text.
        return specialEvent switch
        {
            SpecialEvent.Blackfriday => Bullet("event_info_gems_blackfriday") + Packs(PackCountBlackFriday) + Dealer(MushroomPercentageBlackFriday),
            SpecialEvent.WinterSale => Packs(4) + Dealer(bonus),
            SpecialEvent.SummerSale => Packs(3) + Dealer(bonus),
            SpecialEvent.NewYearsEve => Bullet("event_info_special_pack") + Dealer(bonus),
            SpecialEvent.XmasLDEnd => Packs(3) + Dealer(bonus),
            _ => "",
        };

        static string Packs(int count) => Bullet("event_info_special_packs", count.ToNumberString());
        // The line about quest mushrooms comes with every dealer bonus, so no sale has to add it.
        static string Dealer(int percent) => Bullet("event_info_dealer_percentage", percent.ToNumberString()) + Bullet("event_info_quest_mushrooms");
        static string Bullet(string textID, params string[] values) => HZRichTextHelper.ToBulletPoint(Localize(textID, values));
    }

    /// <summary>How many days the event lasts, and how many are left.</summary>
    public static string[] GetLegendaryDungeonEventValues(bool useBold)
    {
        var dungeons = GameModelManager.CurrentGameModel.Dungeons;
        // The length comes first and the rest second; the text relies on this order.
        return Mark(useBold, Days(dungeons.CloseTime - dungeons.OpenTime), Days(dungeons.DotSecondsLeft));
    }

    /// <summary>The same of the tournament, then its floors, the hours between two falls, and the floors of a fall.</summary>
    public static string[] GetGuildTournamentEventValues(bool useBold)
    {
        var tournament = GameModelManager.CurrentGameModel.GuildTournament;
        // Five values in fixed order. The last three are constants of the tournament, not its
        // current state.
        return Mark(useBold, Days(tournament.EndTime - tournament.StartTime), Days(tournament.SecondsLeft),
            GuildTournament.MaxLevels, GuildTournament.DelevelTime, GuildTournament.DelevelAmount);
    }

    /// <summary>Leaves out the second point of a list.</summary>
    public static string RemovePortalSentence(string description)
    {
        // A text with fewer than two end tags is returned unchanged.
        int first = description.IndexOf(BulletEnd, StringComparison.Ordinal);
        int second = first < 0 ? -1 : description.IndexOf(BulletEnd, first + 1, StringComparison.Ordinal);
        // Cuts from behind the first end tag to behind the second. With the tags at 1 and 11 and
        // nine characters long, ten characters go from index 10: the single letter of the second
        // point and its tag. Both ends lie one tag further on, so second - first is the right
        // length.
        return second < 0 ? description : description.Remove(first + BulletEnd.Length, second - first);
    }

    /// <summary>
    /// A day that has begun counts as whole: a little over one day gives 2, exactly one gives 1,
    /// and 0 stays 0. The parameter is a double so that the division keeps its fraction for
    /// Ceiling.
    /// </summary>
    private static int Days(double seconds) => (int)Math.Ceiling(seconds / Periods.Day);

    /// <summary>
    /// Keeps number and order of the values; useBold only changes how they look.
    /// </summary>
    private static string[] Mark(bool useBold, params int[] values) =>
        Array.ConvertAll(values, value =>
            useBold ? value.ToNumberString().Bold().Colorize($"#{HZRichTextHelper.InfoColor}") : value.ToNumberString());

    /// <summary>
    /// These are parts of text IDs and need not resemble the type: SkipAdventure is "work" and
    /// MushroomSale "dealer". Changing one changes the name key and, unless GetEventDescriptionKey
    /// has its own case for the type, the description key as well.
    /// </summary>
    private static string NameOf(EventIconType type) => type switch
    {
        EventIconType.XP => "xp",
        EventIconType.Gold => "gold",
        EventIconType.CleaningDay => "cleaning",
        EventIconType.PetDay => "petday",
        EventIconType.Fortress => "fortress",
        EventIconType.Underworld => "underworld",
        EventIconType.Witch => "witch",
        EventIconType.Hourglass => "hourglass",
        EventIconType.Blacksmith => "blacksmith",
        EventIconType.EpicShop => "epic_shop",
        EventIconType.EpicAdventure => "epic_adventure",
        EventIconType.EpicGamble => "epic_gamble",
        EventIconType.FreeBeer => "free_beer",
        EventIconType.SkipAdventure => "work",
        EventIconType.LuckyDay => "luckyday",
        EventIconType.MushroomSale => "dealer",
        EventIconType.LegendaryDungeon => "dot",
        EventIconType.RewardTrackSummer => "summer",
        EventIconType.Speed => "speed",
        EventIconType.BlackFriday => "blackfriday",
        EventIconType.SaleSeasonal => "sale",
        EventIconType.GuildTournament => "gt",
        EventIconType.RewardTrackEaster => "egghunt",
        EventIconType.SaleChristmas => "salechristmas",
        EventIconType.SaleNewYear => "salenewyear",
        EventIconType.Valentine => "valentine",
        _ => "",
    };
}
