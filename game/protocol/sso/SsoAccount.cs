/*
 * Holds the heroes that the sign-on server reports and the list of those the player declined.
 * SsoAccount.Parse reads a reply, asks SsoManager whether each hero may be imported, and queues
 * those that may in SsoManager.ImportableAccounts. That check consults SsoIgnoredAccountsList,
 * which lives in memory as id and world and goes to the preferences as one text. LoadFromPrefs has
 * to run before stored entries count, and Persist after Add for new ones to last.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Sso;

/// <summary>A hero whom the sign-on server knows for the player.</summary>
/// <param name="SsoMethod">The normalised name of the method.</param>
public sealed record SsoAccount(int PlayerID, string PlayerName, int ServerID, string SsoMethod)
{
    /// <summary>The name of a message with heroes is the method's name and this.</summary>
    public const string MessageSuffix = "ssoaccounts";

    /// <summary>Queues the heroes of "id,name,world;id,name,world" who are not on this device yet.</summary>
    public static void Parse(Response response, string type)
    {
        // The type is both the key of the content and the source of the method's name:
        // "steamssoaccounts" yields "steam".
        foreach (string piece in response.GetContent(type).Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            // A piece with fewer than three parts is skipped, and parts after the third are
            // ignored.
            if (piece.UnescapeString().Split(',') is not [var id, var name, var world, ..]) continue;
            var account = new SsoAccount(Number(id), name, Number(world), type.Replace(MessageSuffix, ""));
            if (!SsoManager.IsAccountImportable(account))
            {
                Log.Info($"SSO: Found NON-importable account (already imported / invalid / ignored): {account}");
                continue;
            }
            SsoManager.ImportableAccounts.Enqueue(account);
            // Counted apart from the queue, whose own count falls as heroes are taken out of it.
            SsoManager.ImportableAccountsFound++;
            Log.Info($"SSO: Found importable account: {account}");
        }
    }

    public override string ToString() => $"{PlayerID}, {PlayerName}, {ServerID} ({Config.GetWorldDomain(ServerID)}), {SsoMethod}";

    /// <summary>
    /// Text that is no number, or one too large for an int, becomes 0 and does not stop the
    /// parsing.
    /// </summary>
    private static int Number(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;
}

/// <summary>The heroes whom the player did not want on this device. They are stored as "1234:45,5678:9,": each id with its world.</summary>
public sealed class SsoIgnoredAccountsList
{
    public const string IgnoreImportListPrefKey = "ignoreimport";
    public const char IgnoreImportKeyValueSeparator = ':', IgnoreImportListSeparator = ',';

    /// <summary>
    /// Player id to world. An id has room for one world, so adding 1234:46 after 1234:45 replaces
    /// the 45.
    /// </summary>
    private readonly OrderedDictionary<int, int> _worlds = [];

    public void Reset()
    {
        _worlds.Clear();
        Persist();
    }

    public void LoadFromPrefs() => Parse(GameLoop.Current.Preferences.Get(IgnoreImportListPrefKey, ""));

    public void Parse(string text)
    {
        // Replaces the list and does not add to it. "1234:45,5678:9," ends in an empty piece,
        // which has no two parts and is skipped like any other malformed one.
        _worlds.Clear();
        foreach (string piece in text.Split(IgnoreImportListSeparator))
        {
            if (piece.Split(IgnoreImportKeyValueSeparator) is [var player, var world]
                && int.TryParse(player, CultureInfo.InvariantCulture, out int playerID)
                && int.TryParse(world, CultureInfo.InvariantCulture, out int serverID)) _worlds[playerID] = serverID;
        }
    }

    public void Persist()
    {
        var preferences = GameLoop.Current.Preferences;
        // An empty list removes the key. LoadFromPrefs reads a missing key as an empty text, so
        // the result is the same.
        if (_worlds.Count == 0) preferences.Delete(IgnoreImportListPrefKey);
        else preferences.Set(IgnoreImportListPrefKey, string.Concat(_worlds.Select(Write)));
        preferences.Save();
    }

    public void Add(SsoAccount account)
    {
        // Changes memory only. Accounts with a negative id or world are left out.
        if (account is { PlayerID: >= 0, ServerID: >= 0 }) _worlds[account.PlayerID] = account.ServerID;
    }

    /// <summary>
    /// Id and world must both match: with 1234:45 stored, hero 1234 on world 46 is not ignored.
    /// Name and method play no part.
    /// </summary>
    public bool Contains(SsoAccount account) => _worlds.TryGetValue(account.PlayerID, out int serverID) && serverID == account.ServerID;

    private static string Write(KeyValuePair<int, int> entry) =>
        FormattableString.Invariant($"{entry.Key}{IgnoreImportKeyValueSeparator}{entry.Value}{IgnoreImportListSeparator}");
}
