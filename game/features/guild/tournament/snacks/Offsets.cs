namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The columns of a line that compares two values. Numbers end where their column ends, so that they stand below each other.</summary>
/// <param name="Offset">Where the column of the present value begins.</param>
/// <param name="ColumnOffset">From there to the arrow. The column of the new value is as wide.</param>
/// <param name="Arrow">From the arrow to the column of the new value.</param>
public readonly record struct Offsets(int Offset, int ColumnOffset, int Arrow)
{
    public static Offsets Default
    {
        get
        {
            var (start, width) = ItemLocaHelper.GetItemTooltipColumnOffset(useWeaponOffset: false, hasGemAndAttrUpgrade: false);
            return (Scaled(start, 0.95), Scaled(width, 0.8), UsualArrow);
        }
    }

    public Offsets WithLongPercentColumn => this with { Offset = 700, ColumnOffset = Scaled(ColumnOffset, 1.2) };
    public Offsets WithPercentColumn => this with { ColumnOffset = Scaled(ColumnOffset, 0.75), Arrow = Scaled(Arrow, 0.9) };
    public Offsets WithSmallOffset => this with { Offset = Scaled(Offset, 0.8) };
    public Offsets WithLargeValueColumn => this with { ColumnOffset = Scaled(ColumnOffset, 1.15) };
    public Offsets WithLargerArrow => this with { Arrow = Scaled(Arrow, 1.1) };

    private int End => Offset + 2 * ColumnOffset + Arrow;

    /// <summary>For lines of both kinds below each other: the wider columns, which end at the same edge.</summary>
    public Offsets And(Offsets other)
    {
        var widest = new Offsets(Math.Min(Offset, other.Offset), Math.Max(ColumnOffset, other.ColumnOffset), Math.Max(Arrow, other.Arrow));
        return widest.Until(Math.Max(End, other.End));
    }

    /// <summary>Moved to the left where it would end beyond the edge, so that lines of every kind end below each other.</summary>
    public Offsets Until(int edge) => this with { Offset = Math.Min(Offset, edge - 2 * ColumnOffset - Arrow) };

    /// <summary>For the least, the most and the mean damage of a weapon.</summary>
    public static Offsets Damage(bool isLong)
    {
        var (start, width) = ItemLocaHelper.GetItemTooltipColumnOffset(useWeaponOffset: true, hasGemAndAttrUpgrade: false);
        var usual = new Offsets((int)(start * 0.4), (int)(width * 1.9), UsualArrow);
        return (isLong ? usual with { ColumnOffset = ScreenManager.IsPortrait ? 350 : 310 } : usual).Until(ScreenManager.IsPortrait ? 920 : 1000);
    }

    /// <summary>That of a record would write out the copies above, and theirs, without end.</summary>
    public override string ToString() => $"({Offset}, {ColumnOffset}, {Arrow})";

    private static int UsualArrow => ScreenManager.IsPortrait ? 99 : 60;

    public static implicit operator Offsets((int Offset, int ColumnOffset, int Arrow) columns) =>
        new(columns.Offset, columns.ColumnOffset, columns.Arrow);
    public static implicit operator (int Offset, int ColumnOffset, int Arrow)(Offsets offsets) =>
        (offsets.Offset, offsets.ColumnOffset, offsets.Arrow);

    private static int Scaled(int value, double factor) => (int)Math.Round(value * factor);
}
