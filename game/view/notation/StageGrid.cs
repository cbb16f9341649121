namespace VantorGames.HarnockAndZindle.View;

/// <summary>The stage that screens are set on: 2000 x 1440 right of the cabinet, from 560 to 2560, with twelve columns.</summary>
public static class StageGrid
{
    public const float Left = 560, Middle = 1560, Right = 2560, Width = 2000, Height = 1440, Margin = 40, Top = 152, Bottom = 1400,
        Column = 138, Gutter = 24;

    /// <summary>Left edge of a column, from 0 to 11.</summary>
    public static float X(int column) => Left + Margin + column * (Column + Gutter);

    /// <summary>Width of so many columns.</summary>
    public static float Span(int columns) => columns * Column + (columns - 1) * Gutter;
}
