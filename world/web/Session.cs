using System.Security.Cryptography;

namespace VantorGames.World.Web;

/// <summary>While this stays the same, no report has anything new to say.</summary>
/// <param name="Acts">How many requests have been able to change the world.</param>
internal readonly record struct Moment(long Acts, long Minute, int Hero, int Guilds, long Talk);

/// <summary>A login with its keys, and all that it has heard so far.</summary>
/// <param name="login">The number of the request that has begun it.</param>
internal sealed class Session(long heroID, long login)
{
    private const int MostInASecond = 500;

    private long _lastRequest = login;
    private long _second;
    private int _inSecond;

    public long HeroID => heroID;
    public string ID { get; } = RandomNumberGenerator.GetHexString(32, lowercase: true);
    public string CryptoID { get; } = $"1-{RandomNumberGenerator.GetHexString(14, lowercase: true)}";
    public string CryptoKey { get; } = RandomNumberGenerator.GetHexString(16, lowercase: true);
    /// <summary>What each report said last.</summary>
    public Dictionary<Report, string?> Heard { get; } = [];
    public long[]? HeardSave { get; set; }
    /// <summary>How things stood when it last heard all reports.</summary>
    public Moment? HeardAt { get; set; }

    /// <summary>What the last answer celebrated.</summary>
    public string[] Celebrated { get; set; } = [];

    /// <summary>
    /// Whoever enters anew with the very next request has missed the last answer. After a logout he counts from the beginning, and when a later
    /// request was lost on its way, a number is missing.
    /// </summary>
    public string[] GetMissed(long request) => request == _lastRequest + 1 ? Celebrated : [];

    /// <summary>Requests are counted. One that was listened to and sent again comes too late.</summary>
    public bool Accepts(long request, long now)
    {
        _inSecond = now == _second ? _inSecond + 1 : 1;
        _second = now;
        if (request <= _lastRequest || _inSecond > MostInASecond) return false;
        _lastRequest = request;
        return true;
    }
}
