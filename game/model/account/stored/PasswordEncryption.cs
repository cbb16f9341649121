using System.Security.Cryptography;

namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>Passwords as they are kept on this device. Their key lies with the device's secrets, apart from them.</summary>
public static class PasswordEncryption
{
    public const string EncodedPrefix = "¦¦¦¦¦";

    private const string KeyName = "passwordKey";
    private const int KeyLength = 25;

    public static string EncodePW(string pw) =>
        pw.StartsWith(EncodedPrefix, StringComparison.Ordinal) ? pw : EncodedPrefix + Convert.ToHexString(Turn(Encoding.UTF8.GetBytes(pw)));

    /// <summary>A damaged one is empty.</summary>
    public static string DecodePW(string pw)
    {
        if (!pw.StartsWith(EncodedPrefix, StringComparison.Ordinal)) return pw;
        string hex = pw[EncodedPrefix.Length..];
        return hex.Length % 2 == 0 && hex.All(char.IsAsciiHexDigit) ? Encoding.UTF8.GetString(Turn(Convert.FromHexString(hex))) : "";
    }

    private static byte[] Turn(byte[] bytes)
    {
        byte[] key = Encoding.UTF8.GetBytes(GetKey());
        for (int i = 0; i < bytes.Length; i++) bytes[i] ^= key[i % key.Length];
        return bytes;
    }

    private static string GetKey()
    {
        var secrets = GameLoop.Current.Secrets;
        if (secrets.Get(KeyName, "") is { Length: > 0 } key) return key;
        key = RandomNumberGenerator.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_", KeyLength);
        secrets.Set(KeyName, key);
        secrets.Save();
        return key;
    }
}
