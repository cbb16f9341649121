/*
 * Draws passwords from the cryptographic random generator and grades given ones by how many kinds
 * of characters they mix.
 */
using System.Security.Cryptography;

namespace VantorGames.Core.Tools;

public static class PasswordTools
{
    private const int MinSafePasswordLength = 8;
    private const string Numerals = "0123456789";
    private const string UpperCase = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    private const string LowerCase = "abcdefghijklmnopqrstuvwxyz";

    private static readonly string[] Kinds = [Numerals, UpperCase, LowerCase];

    public static string GeneratePassword(int length) => string.Create(length, 0, static (password, _) =>
    {
        foreach (ref char c in password)
        {
            // The kind is drawn before the character, so digits come up one time in three although
            // there are just ten. No kind is certain to appear.
            string kind = Kinds[RandomNumberGenerator.GetInt32(Kinds.Length)];
            c = kind[RandomNumberGenerator.GetInt32(kind.Length)];
        }
    });

    /// <summary>From 0 to 4: how many of digits, upper case, lower case and other signs it has. A short one never reaches 4.</summary>
    public static int GetPasswordQuality(string pw)
    {
        int grade = pw.Select(KindOf).Distinct().Count();
        // "aB1!" has all four kinds but four characters, so it gets 3.
        return pw.Length < MinSafePasswordLength ? Math.Min(grade, 3) : grade;
    }

    /// <summary>
    /// Letters without case equal both conversions and fall under 3, like punctuation.
    /// </summary>
    private static int KindOf(char c) =>
        Numerals.Contains(c) ? 0
        : c != char.ToLowerInvariant(c) ? 1
        : c != char.ToUpperInvariant(c) ? 2
        : 3;
}
