namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fits the markup of the longer guild texts to the way the window stands.</summary>
public static class GuildTabHelper
{
    private static readonly string Color = ((SKColor)ColorProvider.FontColors.Default) is var color
        ? $"<color=#{color.Red:X2}{color.Green:X2}{color.Blue:X2}{color.Alpha:X2}>"
        : "";

    public static string AdjustUpgradeText(string text)
    {
        var (size, column) = ScreenManager.IsPortrait ? (52, 440) : (32, 270);
        return text.Replace("<white>", $"<uppercase><size={size}>{Color}", StringComparison.Ordinal)
            .Replace("</white>", "</color></size></uppercase>", StringComparison.Ordinal)
            .Replace("<tab:120>", $"<tab:{column / 2}>", StringComparison.Ordinal)
            .Replace("<pos=240>", $"<pos={column}>", StringComparison.Ordinal);
    }

    public static string AdjustPetsText(string text)
    {
        bool isPortrait = ScreenManager.IsPortrait;
        text = text.Replace("<white>", isPortrait ? $"<uppercase>{Color}" : $"<uppercase><size=32>{Color}", StringComparison.Ordinal)
            .Replace("</white>", isPortrait ? "</color></uppercase>" : "</color></size></uppercase>", StringComparison.Ordinal);
        return isPortrait ? text.Replace("<tab:100>", "<pos=250>", StringComparison.Ordinal) : text;
    }
}
