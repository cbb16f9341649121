/*
 * Rewrites tags in localized guild texts by plain string replacement, with sizes and columns taken
 * from ScreenManager.IsPortrait at each call. After the window turns, the unadjusted text has to
 * be run through again, as the tags searched for are gone from the result.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fits the markup of the longer guild texts to the way the window stands.</summary>
public static class GuildTabHelper
{
    private static readonly string Color = ((SKColor)ColorProvider.FontColors.Default) is var color
        ? $"<color=#{color.Red:X2}{color.Green:X2}{color.Blue:X2}{color.Alpha:X2}>"
        : "";

    /// <summary>Numbers end below each other.</summary>
    public static string AdjustUpgradeText(string text)
    {
        var (size, half, end) = ScreenManager.IsPortrait ? (40, 250, 500) : (32, 220, 440);
        return text.Replace("<white>", $"<uppercase><size={size}>{Color}", StringComparison.Ordinal)
            .Replace("</white>", "</color></size></uppercase>", StringComparison.Ordinal)
            .Replace("<tab:120>", $"<tab:{half}>", StringComparison.Ordinal)
            .Replace("<pos=240>", $"<end={end}>", StringComparison.Ordinal);
    }

    public static string AdjustPetsText(string text)
    {
        bool isPortrait = ScreenManager.IsPortrait;
        // Portrait opens no size tag, so its closing part leaves that out as well. Both
        // replacements must choose alike or the tags no longer pair up.
        text = text.Replace("<white>", isPortrait ? $"<uppercase>{Color}" : $"<uppercase><size=32>{Color}", StringComparison.Ordinal)
            .Replace("</white>", isPortrait ? "</color></uppercase>" : "</color></size></uppercase>", StringComparison.Ordinal);
        return isPortrait ? text.Replace("<tab:100>", "<pos=250>", StringComparison.Ordinal) : text;
    }
}
