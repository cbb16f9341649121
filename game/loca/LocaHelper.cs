namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Text ids that end in a number.</summary>
public static class LocaHelper
{
    /// <summary>Empty for a number outside of the range.</summary>
    public static string GetTextIDFromBaseKey(string baseKey, int number, int min, int max, int digits) =>
        number < min || number > max ? "" : baseKey + number.ToLeadingZeroesString(digits);

    /// <summary>The number goes where the template has "{0}"; outside of the range nothing does.</summary>
    public static string GetTextIDFromTemplateKey(string templateKey, int number, int min, int max, int digits) =>
        templateKey.Replace("{0}", GetTextIDFromBaseKey("", number, min, max, digits), StringComparison.Ordinal);
}
