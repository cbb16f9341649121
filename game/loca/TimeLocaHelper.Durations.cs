using System.Globalization;
using static VantorGames.HarnockAndZindle.Rules.Periods;

namespace VantorGames.HarnockAndZindle.Loca;

public static partial class TimeLocaHelper
{
    private static readonly string Clock = ResourceLocaHelper.Icon("duration", 0);

    /// <summary>Days, hours, minutes and seconds, from the first that counts: "2d 1:07:05".</summary>
    /// <param name="showMinuteZeros">Seconds alone have a minute before them.</param>
    /// <param name="showLeadingMinuteZero">Minutes have two digits even when they come first.</param>
    /// <param name="showReadyText">When nothing is left, a word says so.</param>
    public static string LocalizeDuration(long seconds, bool showMinuteZeros = false, bool showLeadingMinuteZero = true, bool showReadyText = true)
    {
        if (seconds < 1) return showReadyText ? LocaProvider.Localize("ready") : "";
        long days = seconds / Day, hours = seconds % Day / Hour, minutes = seconds % Hour / Minute, rest = seconds % Minute;
        bool hasClock = hours + minutes + rest > 0;

        var text = new StringBuilder();
        if (days > 0) text.Append(CultureInfo.InvariantCulture, $"{days}{LocaProvider.Localize("day_abbreviation")} ");
        if (!hasClock) return text.ToString();
        if (days + hours > 0) text.Append(CultureInfo.InvariantCulture, $"{hours}:");
        bool hasMinutes = days + hours + minutes > 0 || showMinuteZeros;
        if (hasMinutes) text.Append(minutes.ToLeadingZeroesString(hours > 0 || showLeadingMinuteZero ? 2 : 1)).Append(':');
        return text.Append(rest.ToLeadingZeroesString(hasMinutes ? 2 : 1)).ToString();
    }

    /// <summary>The two greatest units, by name: "1 h 54 min", "13 d".</summary>
    public static string LocalizeSpan(long seconds)
    {
        (string TextID, long Count)[] units =
        [
            ("span_days", seconds / Day), ("span_hours", seconds % Day / Hour), ("span_minutes", seconds % Hour / Minute),
            ("span_seconds", seconds % Minute)
        ];
        var shown = units.SkipWhile(unit => unit.Count < 1).Take(2).Where(unit => unit.Count > 0).DefaultIfEmpty((units[^1].TextID, Count: 0));
        return string.Join(' ', shown.Select(unit => LocaProvider.Localize(unit.TextID, unit.Count.ToNumberString())));
    }

    public static string LocalizeDurationWithIcon(long seconds, bool showMinuteZeros = false, bool showLeadingMinuteZero = true) =>
        $"{Clock} {LocalizeDuration(seconds, showMinuteZeros, showLeadingMinuteZero)}";
    public static string LocalizeDurationWithIconLast(long seconds, bool showMinuteZeros = false, bool showLeadingMinuteZero = true) =>
        $"{LocalizeDuration(seconds, showMinuteZeros, showLeadingMinuteZero)} {Clock}";

    /// <summary>Minutes and seconds, and hours when there are any.</summary>
    public static string LocalizeArenaDuration(double seconds)
    {
        var time = Server.UnixTimeStampToDateTime(seconds);
        return LocalizeTime(time, time.Hour == 0 ? "ii:ss" : WithSeconds);
    }

    /// <summary>The greatest unit of which there are at least two.</summary>
    public static string LocalizeTimeLeft(double seconds)
    {
        long left = (long)seconds;
        if (left < 1) return LocaProvider.Localize("ready");
        var (textID, unit) = left switch
        {
            >= 2 * Day => ("until_days", Day),
            >= 2 * Hour => ("until_hours", Hour),
            >= 2 * Minute => ("until_minutes", Minute),
            _ => ("until_seconds", 1),
        };
        return $"{Clock} {LocaProvider.Localize(textID, (left / unit).ToString(CultureInfo.InvariantCulture))}";
    }
}
