using System.Globalization;
using System.Text.RegularExpressions;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A slate that explains what lies under the pointer. It grows with its text; columns make it as wide as they need.</summary>
public sealed partial class TooltipBoard : ToolTipWindow, IGround
{
    private const float Inset = 30, Widest = 560, WidestUpright = 760, WidestWithColumns = 1100;

    public TooltipBoard() : base(Artwork.Frame("tooltip"), new LocaText { Size = ScreenManager.IsPortrait ? 34 : 30 })
    {
        Background.Fill();
        Text.Fill(Inset);
        Text.Color = Roles[Role.Text];
    }

    public Roles Roles => Roles.OnWood;

    public override void FitText()
    {
        string text = Text.Text.TrimEnd();
        // With its id it would be written anew on its first frame, and the columns would stand where they were.
        Text.TextID = "";
        Text.Text = text;
        bool hasColumns = Text.Text.Contains("<pos=") || Text.Text.Contains("<end=");
        float widest = hasColumns ? WidestWithColumns : ScreenManager.IsPortrait ? WidestUpright : Widest;
        if (ScreenManager.IsPortrait) widest = Math.Min(widest, Upright.Width - 2 * Inset - 2);
        float width = Math.Min(Text.PreferredSize.X, widest);
        if (hasColumns) Text.Text = EndAt((int)width, Text.Text);
        // One more, so that the last word is not taken for too long.
        Rect.SizeDelta = new(MathF.Ceiling(width) + 1 + 2 * Inset, Text.Measure(Text.Text, width + 1).Y + 2 * Inset);
    }

    /// <summary>Where a name or a sentence is wider than the columns, they move to the right edge together.</summary>
    private static string EndAt(int width, string text)
    {
        int aside = width - ColumnEnd().Matches(text).Select(PlaceOf).DefaultIfEmpty(width).Max();
        return aside <= 0 || ColumnStart().IsMatch(text) ? text
            : ColumnEnd().Replace(text, end => string.Create(CultureInfo.InvariantCulture, $"<end={PlaceOf(end) + aside}>"));
    }

    private static int PlaceOf(Match end) => int.Parse(end.Groups[1].ValueSpan, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"<end=(\d+)>")]
    private static partial Regex ColumnEnd();

    /// <summary>One that is measured in letters only keeps clear of a sign.</summary>
    [GeneratedRegex(@"<pos=\d+>")]
    private static partial Regex ColumnStart();
}
