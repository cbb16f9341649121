using System.Globalization;
using System.Security.Cryptography;

namespace VantorGames.HarnockAndZindle.Network.Requests;

public static class RequestHelper
{
    /// <summary>Belongs to the accounts of the server, and comes from the settings.</summary>
    public static string PasswordSalt { get; set; } = "";

    /// <summary>How a parameter is written. Free text must be escaped before.</summary>
    public static string AsString(object? parameter) => parameter switch
    {
        null => "",
        // Names and addresses travel as they were typed, but must not reach into the next field. Without these signs they would be
        // somebody else's.
        string text => text.Replace("/", "$s").Replace("|", "$p"),
        LastWords words => words.Text,
        bool flag => flag ? "1" : "0",
        // The server counts dungeons from 1.
        DungeonType dungeon => Text((int)dungeon + 1),
        Enum value => value.ToString("D"),
        IEnumerable<int> numbers => string.Join(',', numbers.Select(number => Text(number))),
        _ => Text(parameter),
    };

    public static string HashPasswordSaltOnly(string password) => GetSha1Hash(password + PasswordSalt, Encoding.UTF8);

    /// <summary>Proves the password at one login only: the server counts them.</summary>
    /// <param name="encoding">Old accounts were made with ASCII; UTF-8 when nothing is given.</param>
    public static string HashPassword(string password, long loginCount, Encoding? encoding = null)
    {
        encoding ??= Encoding.UTF8;
        return GetSha1Hash(GetSha1Hash(password + PasswordSalt, encoding) + Text(loginCount), encoding);
    }

#pragma warning disable CA5350 // The server keeps its accounts with this hash.
    private static string GetSha1Hash(string text, Encoding encoding) => Convert.ToHexStringLower(SHA1.HashData(encoding.GetBytes(text)));
#pragma warning restore CA5350

    private static string Text(object value) => string.Create(CultureInfo.InvariantCulture, $"{value}");
}

/// <summary>The last parameter of a request that goes out letter for letter, such as what a store has signed.</summary>
internal sealed record LastWords(string Text);
