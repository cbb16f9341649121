namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The two fonts of the game. Titles take what they lack from the bold one.</summary>
public static class FontProvider
{
    public static Font RegularFont => Fonts.Text;
    public static Font BoldFont => Fonts.Bold;
    /// <summary>Letters with an edge, which can be read on any picture.</summary>
    public static TextStyle ReadableStyle => TextStyle.Caption;

    public static void ClearFallbacks()
    {
        BoldFont.ClearFallbacks();
        RegularFont.ClearFallbacks();
    }
}
