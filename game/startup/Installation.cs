using System.Security.Cryptography;
using System.Text.Json.Serialization;
using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// What differs from one installation to the next: where the servers are, and what only they and the client may know.
/// It stands in a file of the user's settings folder that is made at the first start, with secrets of its own.
/// </summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
public sealed record Installation
{
    /// <summary>The names that the world on this computer answers. All others are looked for in the web.</summary>
    public const string
        LocalWorldHost = "world" + WebConstants.LocalDomain, LocalConfigHost = "config" + WebConstants.LocalDomain,
        LocalContentHost = "content" + WebConstants.LocalDomain, LocalSignOnHost = "account" + WebConstants.LocalDomain;

    private const int KeyLength = 16;

    /// <summary>The world that the local configuration names. Another configuration host names its worlds itself.</summary>
    public string WorldHost { get; init; } = LocalWorldHost;
    public string ConfigHost { get; init; } = LocalConfigHost;
    public string ContentHost { get; init; } = LocalContentHost;
    public string SignOnHost { get; init; } = LocalSignOnHost;
    public string StorePage { get; init; } = $"https://{LocalContentHost}/store.html";
    /// <summary>The game's pages at social networks, by their names, for those that the configuration does not have.</summary>
    public Dictionary<string, string> SocialPages { get; init; } = [];

    // Empty where there is no such server.
    public string TestConfigHost { get; init; } = "";
    public string DevConfigHost { get; init; } = "";
    public string BetaHost { get; init; } = "";
    public string BetaTestHost { get; init; } = "";
    public string TestSignOnHost { get; init; } = "";

    /// <summary>Encrypt requests until the world has given a key of its own: 16 bytes each.</summary>
    public byte[] RequestKey { get; init; } = [];
    public byte[] RequestVector { get; init; } = [];
    public string PasswordSalt { get; init; } = "";

    public static Installation Make() => new()
    {
        RequestKey = RandomNumberGenerator.GetBytes(KeyLength),
        RequestVector = RandomNumberGenerator.GetBytes(KeyLength),
        PasswordSalt = RandomNumberGenerator.GetHexString(32)
    };

    /// <exception cref="SettingsException">Somebody has edited the file and made a mistake.</exception>
    public static Installation Open(KeptFile file)
    {
        if (file.Read<Installation>(static read => read.FindMistake(), isWrittenByHand: true) is { } known) return known;
        var made = Make();
        file.Write(made);
        return made;
    }

    /// <summary>From now on the client talks to these servers.</summary>
    public void Apply()
    {
        WebConstants.ConfigPath = AddressOf(ConfigHost);
        WebConstants.TestConfigPath = AddressOf(TestConfigHost);
        WebConstants.DevConfigPath = AddressOf(DevConfigHost);
        WebConstants.BetaConfigPath = AddressOf(BetaHost);
        WebConstants.BetaTestConfigPath = AddressOf(BetaTestHost);
        WebConstants.ContentPath = AddressOf(ContentHost);
        WebConstants.SSOPath = AddressOf(SignOnHost);
        WebConstants.SSOTestPath = AddressOf(TestSignOnHost);
        WebConstants.StorePage = StorePage;
        WebConstants.SocialPages = SocialPages;
        Server.AesDefaultKey = RequestKey;
        Server.AesDefaultIV = RequestVector;
        RequestHelper.PasswordSalt = PasswordSalt;
    }

    private string? FindMistake()
    {
        (string Field, bool IsRight)[] checks =
        [
            (nameof(WorldHost), WebConstants.IsHost(WorldHost)),
            (nameof(ConfigHost), WebConstants.IsHost(ConfigHost)),
            (nameof(ContentHost), WebConstants.IsHost(ContentHost)),
            (nameof(SignOnHost), WebConstants.IsHost(SignOnHost)),
            (nameof(StorePage), Uri.IsWellFormedUriString(StorePage, UriKind.Absolute)),
            (nameof(SocialPages), SocialPages.Values.All(static page => Uri.IsWellFormedUriString(page, UriKind.Absolute))),
            (nameof(TestConfigHost), IsHostOrEmpty(TestConfigHost)),
            (nameof(DevConfigHost), IsHostOrEmpty(DevConfigHost)),
            (nameof(BetaHost), IsHostOrEmpty(BetaHost)),
            (nameof(BetaTestHost), IsHostOrEmpty(BetaTestHost)),
            (nameof(TestSignOnHost), IsHostOrEmpty(TestSignOnHost)),
            (nameof(RequestKey), RequestKey.Length == KeyLength),
            (nameof(RequestVector), RequestVector.Length == KeyLength),
            (nameof(PasswordSalt), PasswordSalt.Length > 0),
        ];
        return Array.Find(checks, static check => !check.IsRight).Field;
    }

    private static bool IsHostOrEmpty(string host) => host.Length == 0 || WebConstants.IsHost(host);

    private static string AddressOf(string host) => host.Length == 0 ? "" : $"{WebConstants.Https}{host}/";
}
