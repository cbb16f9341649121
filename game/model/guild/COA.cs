using System.Globalization;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>
/// The coat of arms of a guild: seven pictures and four colours, each the number of a variant of <see cref="COAData"/>.
/// Its text form is two hexadecimal digits for each.
/// </summary>
public sealed class COA
{
    private const int ColorCount = 4;

    private static readonly int[] Variants = [.. COAData.CoaElementCount, .. Enumerable.Repeat(COAData.Colors.Count, ColorCount)];

    private readonly int[] _values = new int[Variants.Length];

    /// <summary>What a guild bears until it chooses. Its id decides, so that every guild looks different.</summary>
    public COA(int guildID)
    {
        for (int i = 0, last = 0; i < _values.Length; i++)
            _values[i] = last = GuildRandom(Variants[i], last, guildID);
    }

    /// <summary>Reads the text form. What is missing, broken or beyond the variants becomes the first variant.</summary>
    public COA(string text)
    {
        for (int i = 0; i < _values.Length && i * 2 + 1 < text.Length; i++)
            if (int.TryParse(text.AsSpan(i * 2, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out int value) && value < Variants[i])
                _values[i] = value;
    }

    public COA(int helm, int supporter, int shield, int banner, int helmet, int order, int emblem,
        int shieldColor1, int shieldColor2, int emblemColor) =>
        _values = [helm, supporter, shield, banner, helmet, order, emblem, shieldColor1, shieldColor1, shieldColor2, emblemColor];

    public int Helm => _values[0];
    public int Supporter => _values[1];
    public int Shield => _values[2];
    public int Banner => _values[3];
    public int Helmet => _values[4];
    public int Order => _values[5];
    public int Emblem => _values[6];
    /// <summary>Travels with the others, but nothing is painted in it.</summary>
    public int Color => _values[7];
    public int ShieldColor1 => _values[8];
    public int ShieldColor2 => _values[9];
    public int EmblemColor => _values[10];

    /// <summary>A number below <paramref name="val"/> that follows from the one before and the guild.</summary>
    public static int GuildRandom(int val, int lastResult, int guildID) => Math.Abs(unchecked(lastResult + guildID) % val);

    public override string ToString() => Convert.ToHexString([.. _values.Select(value => (byte)value)]);
}
