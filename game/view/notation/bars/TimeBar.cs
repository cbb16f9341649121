/*
 * Joins a small bar and an icon over a shadow; the fill is set through Bar, the words through
 * Time.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>A time that runs, over the thing that it belongs to.</summary>
public sealed class TimeBar : Component
{
    public TimeBar(Sign sign, SKColor liquid)
    {
        Bar = new SmallBar(liquid);
        this.With(Artwork.Frame("shadow").Fill(-20), Bar.At(26, 5, 238, 46), (Icon = new Icon(sign, 64)).At(-12, -4));
        // The icon reaches from -12 to 52 and covers the bar's first 26 units, so the text begins
        // at 40.
        Bar.Text.Fill(40, 0, 12, 2);
        this.Sized(264, 56);
        if (ScreenManager.IsPortrait) Rect.Scale = new(1.4f);
    }

    public SmallBar Bar { get; }
    public Icon Icon { get; }
    public string Time { set => Bar.Text.Text = value; }
}
