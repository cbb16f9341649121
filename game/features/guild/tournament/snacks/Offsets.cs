namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The columns of a line that compares two values.</summary>
/// <param name="Offset">Where the present value begins.</param>
/// <param name="ColumnOffset">From there to the arrow.</param>
/// <param name="Arrow">From the arrow to the new value.</param>
public readonly record struct Offsets(int Offset, int ColumnOffset, int Arrow)
{
    // What a tooltip on an upright page has room for, before a new value of the usual length.
    private const int UprightRoom = 770;

    public static Offsets Default
    {
        get
        {
            var (start, width) = ItemLocaHelper.GetItemTooltipColumnOffset(useWeaponOffset: false, hasGemAndAttrUpgrade: false);
            return new(Scaled(start, 0.95), Scaled(width, 0.8), UsualArrow);
        }
    }

    /// <summary>For the least, the most and the mean damage of a weapon.</summary>
    public static Offsets Damage
    {
        get
        {
            var (start, width) = ItemLocaHelper.GetItemTooltipColumnOffset(useWeaponOffset: true, hasGemAndAttrUpgrade: false);
            return new((int)(start * 0.4), (int)(width * 1.9), UsualArrow);
        }
    }

    public Offsets WithLongPercentColumn => this with { Offset = 700, ColumnOffset = Scaled(ColumnOffset, 1.2) };
    public Offsets WithPercentColumn => this with { ColumnOffset = Scaled(ColumnOffset, 0.75), Arrow = Scaled(Arrow, 0.9) };
    public Offsets WithSmallOffset => this with { Offset = Scaled(Offset, 0.8) };
    public Offsets WithLargeValueColumn => this with { ColumnOffset = Scaled(ColumnOffset, 1.15) };
    public Offsets WithLargerArrow => this with { Arrow = Scaled(Arrow, 1.1) };
    /// <summary>Moved to the left where the new value would leave an upright page.</summary>
    public Offsets OnPage => ScreenManager.IsPortrait ? this with { Offset = Math.Min(Offset, UprightRoom - ColumnOffset - Arrow) } : this;

    private static int UsualArrow => ScreenManager.IsPortrait ? 99 : 60;

    private static int Scaled(int value, double factor) => (int)Math.Round(value * factor);
}
