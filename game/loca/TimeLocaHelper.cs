/*
 * Turns a DateTime into text by filling a template of letters such as "d", "m" and "hh". The
 * public methods differ in where the template comes from: a text of the current language, looked
 * up through Localized, or a fixed constant. All of them end in LocalizeTime, except where a
 * message date is just "today" or "yesterday". LocalizeTime can come back to itself through
 * DayInWords, which fills a second template for days further away. What counts as today comes from
 * VantorDateTime, not from the system clock directly.
 */
using System.Globalization;
using VantorGames.VantorSystem;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Dates and times in the order of the current language.</summary>
public static partial class TimeLocaHelper
{
    /// <summary>
    /// Minutes are "ii" because LocalizeTime takes any "m" for the month.
    /// </summary>
    private const string HourAndMinute = "hh:ii";
    private const string WithSeconds = "hh:ii:ss";

    public static string LocalizeGuildFightTime(DateTime time) => Localized("time_format_guild_fight", time);
    public static string LocalizeWorkTime(DateTime time) => Localized("time_format_work", time);
    public static string LocalizeListsTime(DateTime time) => Localized("time_format_lists", time);
    public static string LocalizeFortressTime(DateTime time) => Localized("time_format_fort", time);
    public static string LocalizeServerStart(DateTime time) => Localized("time_format_server_start", time);
    public static string LocalizeDate(DateTime date) => Localized("time_format_witch", date);
    /// <summary>Its "yy" is the whole year.</summary>
    public static string LocalizePotionTime(DateTime time) =>
        LocalizeTime(time, LocaProvider.Localize("time_format_potion").Replace("yy", "yyyy", StringComparison.Ordinal));

    public static string LocalizeMessageTime(DateTime time) => LocalizeTime(time, HourAndMinute);
    public static string LocalizeChatTime(DateTime time) => LocalizeTime(time, HourAndMinute);
    public static string LocalizeArenaTime(DateTime time) => LocalizeTime(time, WithSeconds);
    /// <summary>The hour of today, or an earlier day.</summary>
    public static string LocalizeListTime(DateTime time) =>
        time.Date == VantorDateTime.Today.Date ? LocalizeTime(time, HourAndMinute) : LocalizeDate(time);
    /// <summary>
    /// Only the dates are compared, so 23:59 of the day before is already "yesterday". Days to come
    /// get the plain date.
    /// </summary>
    public static string LocalizeMessageDate(DateTime time) =>
        time.Date == VantorDateTime.Today.Date ? LocaProvider.Localize("today")
        : time.Date == VantorDateTime.Yesterday.Date ? LocaProvider.Localize("yesterday")
        : LocalizeDate(time);

    /// <summary>
    /// Month, day, year, hour, minute and second replace their letters wherever these stand in the template.
    /// "N" is the name of the month, and "D," the day in words: "today" or "3 June,".
    /// </summary>
    public static string LocalizeTime(DateTime time, string template)
    {
        // Order matters here: "yyyy" goes before "yy", which would otherwise match twice inside
        // it. On 3 June at 9:05, "d.m. hh:ii" becomes "3.6. 09:05".
        string text = new StringBuilder(template)
            .Replace("m", Plain(time.Month)).Replace("d", Plain(time.Day))
            .Replace("yyyy", Plain(time.Year)).Replace("yy", Plain(time.Year % 100))
            .Replace("hh", TwoDigits(time.Hour)).Replace("ii", TwoDigits(time.Minute)).Replace("ss", TwoDigits(time.Second))
            .ToString();
        // Words go in after the numbers, or the "m" and "d" in a name like "December" would be
        // replaced as well.
        return template.Contains("D,", StringComparison.Ordinal) ? text.Replace("D,", DayInWords(time), StringComparison.Ordinal)
            : text.Replace("N", MonthOf(time), StringComparison.Ordinal);

        static string Plain(int number) => number.ToString(CultureInfo.InvariantCulture);
        static string TwoDigits(int number) => number.ToLeadingZeroesString(2);
    }

    /// <summary>
    /// Takes the name from the game's language, not from the culture of the thread.
    /// </summary>
    private static string MonthOf(DateTime time) => LocaProvider.CurrentCultureInfo.DateTimeFormat.GetMonthName(time.Month);

    /// <summary>
    /// Counts whole days between midnights, so the time of day has no influence. The two date
    /// templates must not contain "D," themselves, or LocalizeTime and this method would call each
    /// other without end.
    /// </summary>
    private static string DayInWords(DateTime time) => (time.Date - VantorDateTime.Today.Date).Days switch
    {
        0 => LocaProvider.Localize("day_today"),
        1 => LocaProvider.Localize("day_tomorrow"),
        -1 => LocaProvider.Localize("day_yesterday"),
        _ => Localized(time.Year == VantorDateTime.Today.Year ? "time_format_day" : "time_format_witch", time) + ","
    };

    private static string Localized(string textID, DateTime time) => LocalizeTime(time, LocaProvider.Localize(textID));
}
