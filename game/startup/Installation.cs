using System.Security.Cryptography;
using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>
/// What differs from one installation to the next: where the servers are, and what only they and the client may know.
/// It stands in a file of the user's settings folder that is made at the first start, with secrets of its own.
/// </summary>
public sealed record Installation
{
    public string WorldHost { get; init; } = "world.harnock.localhost";
    public string ConfigHost { get; init; } = "config.harnock.localhost";
    public string ContentHost { get; init; } = "content.harnock.localhost";
    public string SignOnHost { get; init; } = "account.harnock.localhost";
    public string StorePage { get; init; } = "https://content.harnock.localhost/store.html";

    /// <summary>Encrypt requests until the world has given a key of its own: 16 bytes each.</summary>
    public required byte[] RequestKey { get; init; }
    public required byte[] RequestVector { get; init; }
    public required string PasswordSalt { get; init; }

    public static Installation Open(string folder) => JsonFile.Open(Path.Combine(folder, "installation.json"), () => new Installation
    {
        RequestKey = RandomNumberGenerator.GetBytes(16),
        RequestVector = RandomNumberGenerator.GetBytes(16),
        PasswordSalt = RandomNumberGenerator.GetHexString(32)
    });

    /// <summary>From now on the client talks to these servers.</summary>
    public void Apply()
    {
        WebConstants.ConfigPath = AddressOf(ConfigHost);
        WebConstants.ContentPath = AddressOf(ContentHost);
        WebConstants.SSOPath = AddressOf(SignOnHost);
        WebConstants.StorePage = StorePage;
        Server.AesDefaultKey = RequestKey;
        Server.AesDefaultIV = RequestVector;
        RequestHelper.PasswordSalt = PasswordSalt;
    }

    private static string AddressOf(string host) => $"https://{host}/";
}
