namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where the columns of a ranking begin, for its rows and its headings. A wider list gives all of them more room.</summary>
public static class RankColumns
{
    public const float Rank = 26, Name = 136, Number = 628, Honour = 712, End = 846;

    private const float Width = 852, Gap = 10;

    /// <summary>An odd number of rows fills the list, so that the one in the middle has whole ones around it.</summary>
    public const float ListHeight = 902;

    /// <summary>With the gap to the next row. Fingers get larger ones.</summary>
    public static float RowHeight => ListHeight / (ScreenManager.IsPortrait ? 9 : 11);

    /// <summary>The left edge and the width of what lies between two columns.</summary>
    public static (float Left, float Width) Between(float from, float to, float rowWidth) =>
        (from * rowWidth / Width, (to - from) * rowWidth / Width - Gap);
}
