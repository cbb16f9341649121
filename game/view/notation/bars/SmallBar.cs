namespace VantorGames.HarnockAndZindle.View;

/// <summary>A small bar, 44 to 48 high.</summary>
public sealed class SmallBar : LiquidBar
{
    public SmallBar(SKColor liquid) : base("small_bar", "small_fill", liquid, new(10, 9, 10, 9)) => this.Sized(300, 46);
}
