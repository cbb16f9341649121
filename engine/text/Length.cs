using System.Globalization;

namespace VantorGames.Engine.Text;

/// <summary>A length as a tag gives it: in layout units, in sizes of the text ("0.5em"), or as a share of something larger ("75%").</summary>
internal readonly record struct Length(float Value, Length.Unit In)
{
    internal enum Unit : byte { Layout, Size, Percent }

    public static readonly Length Whole = new(100, Unit.Percent);

    // Beyond this a number is an accident or an attack, not a length.
    private const float Longest = 10_000;

    public float Of(float size, float whole) => In switch { Unit.Size => Value * size, Unit.Percent => Value / 100 * whole, _ => Value };

    public static Length? Parse(ReadOnlySpan<char> text)
    {
        var unit = text.EndsWith("em") ? Unit.Size : text.EndsWith("%") ? Unit.Percent : Unit.Layout;
        text = text[..^(unit switch { Unit.Size => 2, Unit.Percent => 1, _ => 0 })];
        const NumberStyles Number = NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint;
        return float.TryParse(text, Number, CultureInfo.InvariantCulture, out float value) && Math.Abs(value) <= Longest ? new(value, unit) : null;
    }
}
