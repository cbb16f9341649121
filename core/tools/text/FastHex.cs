namespace VantorGames.Core.Tools;

public static class FastHex
{
    public static string ByteArrayToHex(byte[] bytes) => Convert.ToHexString(bytes);

    /// <summary>Nothing for a text of odd length. Whatever follows a character that is no digit is zero.</summary>
    public static byte[] HexToByteArray(string hex)
    {
        if (hex.Length % 2 != 0) return [];
        byte[] bytes = new byte[hex.Length / 2];
        Convert.FromHexString(hex, bytes, out _, out _);
        return bytes;
    }
}

public static class IntExtensions
{
    /// <summary>Steps through <paramref name="max"/> places in a circle: below the first comes the last.</summary>
    public static int Wrap(this int value, int max) => value < 0 ? max - 1 : value % max;

    /// <summary>Two digits for a byte value.</summary>
    public static string ToHex(this int d) => Math.Min(d, 255).ToString("X2", CultureInfo.InvariantCulture);
}
