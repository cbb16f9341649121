using System.Security.Cryptography;

namespace VantorGames.Core.Tools;

public static class HashUtils
{
    /// <summary>The MD5 digest of a file, or "0" when it cannot be read.</summary>
    public static string GetMD5Hash(string filename)
    {
        try
        {
            using var file = File.OpenRead(filename);
#pragma warning disable CA5351 // It tells files apart, and guards nothing.
            return Convert.ToHexStringLower(MD5.HashData(file));
#pragma warning restore CA5351
        }
        catch (Exception)
        {
            return "0";
        }
    }
}
