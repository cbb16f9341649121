/*
 * Splits the inside of a tag once into a closing mark, a name and the rest, and reads a value out
 * of the rest only when a property is asked for. The values go through FirstOf, which deals with
 * quotes and a slash at the end. A length, alignment or colour that cannot be read is null, while
 * an index falls back to 0.
 */
using System.Globalization;

namespace VantorGames.Engine.Text;

/// <summary>What stands between two angle brackets: <c>size=75%</c>, <c>/size</c>, <c>sprite="coin" index=0</c>, <c>#FFD37A</c>.</summary>
internal readonly ref struct Tag
{
    public Tag(ReadOnlySpan<char> body)
    {
        Closes = body.StartsWith("/");
        if (Closes) body = body[1..];
        // For sprite="coin" index=0 the name ends at '=', and the rest is "coin" index=0 with its
        // quotes.
        int end = body.IndexOfAny('=', ' ');
        // The short form of a colour has no name.
        bool isColor = body.StartsWith("#");
        // The slash is trimmed so that "br/" is read as "br".
        Name = isColor ? "color" : end < 0 ? body.TrimEnd('/') : body[..end];
        Rest = isColor ? body : end < 0 ? default : body[(end + 1)..];
    }

    public bool Closes { get; }
    public ReadOnlySpan<char> Name { get; }
    /// <summary>Everything behind the name.</summary>
    private ReadOnlySpan<char> Rest { get; }

    public ReadOnlySpan<char> Value => FirstOf(Rest);
    /// <summary>
    /// Text is the namespace here; Length alone would mean this property.
    /// </summary>
    public Length? Length => Text.Length.Parse(Value);
    public TextAlign? Align => Enum.TryParse<TextAlign>(Value, true, out var align) ? align : null;

    public int Index
    {
        get
        {
            // The 6 skips "index=" itself. Only plain digits are taken, so a sign as in "-1" gives
            // 0.
            int at = Rest.IndexOf("index=");
            return at >= 0 && int.TryParse(FirstOf(Rest[(at + 6)..]), NumberStyles.None, CultureInfo.InvariantCulture, out int index) ? index : 0;
        }
    }

    /// <summary>Named colours are those of the game's paint pots, to be read on wood and on parchment.</summary>
    public SKColor? Color => Value switch
    {
        "white" => SKColors.White,
        "black" => SKColors.Black,
        "red" => new(0xF0, 0x55, 0x3E),
        "green" => new(0x5F, 0xC9, 0x4A),
        "blue" => new(0x5E, 0x9A, 0xD0),
        "yellow" => new(0xFF, 0xD8, 0x4A),
        "orange" => new(0xF0, 0x8A, 0x34),
        "purple" => new(0xB7, 0x7B, 0xE0),
        "cyan" => new(0x6F, 0xD0, 0xE0),
        "grey" => new(0xA9, 0xA9, 0xA9),
        var value => Hex(value.TrimStart('#'))
    };

    private static SKColor? Hex(ReadOnlySpan<char> digits)
    {
        if (digits.Length is not (6 or 8)) return null;
        if (!uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value)) return null;
        // Six digits have no alpha, so a full one is put behind them: FFD37A becomes FFD37AFF.
        // Eight digits already end in theirs.
        if (digits.Length == 6) value = value << 8 | 0xFF;
        return new SKColor((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
    }

    private static ReadOnlySpan<char> FirstOf(ReadOnlySpan<char> values)
    {
        bool isQuoted = values.StartsWith("\"");
        if (isQuoted) values = values[1..];
        // A quoted value may hold spaces and ends at the next quote, others end at a space;
        // without such an end, everything left is the value.
        int end = values.IndexOf(isQuoted ? '"' : ' ');
        return (end < 0 ? values : values[..end]).TrimEnd('/');
    }
}
