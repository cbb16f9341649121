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
        Enum value => Text(Convert.ToInt64(value, CultureInfo.InvariantCulture)),
        IEnumerable<int> numbers => string.Join(',', numbers.Select(number => Text(number))),
        _ => Text(parameter),
    };

    /// <param name="plusOne">Some requests count the elements from 1.</param>
    public static string AsString(PetType element, bool plusOne) => Text((int)element + (plusOne ? 1 : 0));

    /// <param name="world">The domain of the account's world; the current one when nothing is given.</param>
    public static string HashPasswordSaltOnly(string password, string? world = null) => GetSha1Hash(password + SaltOf(world));

    /// <summary>Proves the password at one login only: the server counts them.</summary>
    /// <param name="encoding">Old accounts were made with ASCII; UTF-8 when nothing is given.</param>
    /// <param name="world">The domain of the account's world; the current one when nothing is given.</param>
    public static string HashPassword(string password, long loginCount, Encoding? encoding = null, string? world = null) =>
        GetSha1Hash(GetSha1Hash(password + SaltOf(world), encoding) + Text(loginCount), encoding);

#pragma warning disable CA5350 // The server keeps its accounts with this hash.
    public static string GetSha1Hash(string text, Encoding? encoding = null) =>
        Convert.ToHexStringLower(SHA1.HashData((encoding ?? Encoding.UTF8).GetBytes(text)));
#pragma warning restore CA5350

    public static void AddSessionHeaders(IDictionary<string, string> headers, GameModel model)
    {
        if (model.Server.SessionID is { Length: > 0 } session) headers["VT-Session"] = session;
        if (model.Players.Own.ID is > 0 and var player) headers["VT-Player"] = AsString(player);
    }

    /// <summary>The text of a request that was answered. Any other ending is logged and handed to <paramref name="onError"/>.</summary>
    public static bool TryGetResponseFromAsyncOperation(WebReply operation, out string text, Action<string>? onError = null)
    {
        bool isAnswered = WasAnswered(operation);
        text = isAnswered ? operation.Text : "";
        if (!isAnswered) onError?.Invoke(operation.Error);
        return isAnswered;
    }

    /// <summary>The picture that a request has brought.</summary>
    public static bool TryGetResponseFromAsyncOperation(WebReply operation, [NotNullWhen(true)] out Sprite? sprite)
    {
        sprite = WasAnswered(operation) ? CustomRequestSprite.Decode(operation.Body, "download") : null;
        return sprite != null;
    }

    private static bool WasAnswered(WebReply reply)
    {
        if (reply.Outcome == WebOutcome.Answered) return true;
        Log.Warning($"{(reply.Outcome == WebOutcome.Refused ? "Http" : "Network")} error: {reply.Error}");
        return false;
    }

    private static string SaltOf(string? world)
    {
        var server = GameModelManager.CurrentGameModel.Server;
        return server.HomeWorld is { } home && home.Domain == (world ?? server.CurrentServerDomain) ? home.PasswordSalt : PasswordSalt;
    }

    private static string Text(object value) => string.Create(CultureInfo.InvariantCulture, $"{value}");
}

/// <summary>The last parameter of a request that goes out letter for letter, such as what a store has signed.</summary>
internal sealed record LastWords(string Text);
