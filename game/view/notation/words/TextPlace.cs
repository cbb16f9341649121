namespace VantorGames.HarnockAndZindle.View;

public static class TextPlace
{
    public static T Centered<T>(this T text) where T : LocaText => text.Aligned(TextAlign.Center);

    /// <summary>Ends at the right edge, as numbers in a column do.</summary>
    public static T ToRight<T>(this T text) where T : LocaText => text.Aligned(TextAlign.Right);

    public static T ToLeft<T>(this T text) where T : LocaText => text.Aligned(TextAlign.Left);

    /// <summary>Begins with a sign, whatever the words are.</summary>
    public static T After<T>(this T text, Sign sign) where T : LocaText
    {
        text.Settings = LocaSettings.None with { PostProcess = words => $"{Artwork.InText(sign)} {words}" };
        return text;
    }

    private static T Aligned<T>(this T text, TextAlign align) where T : LocaText
    {
        text.Align = align;
        return text;
    }
}
