namespace VantorGames.HarnockAndZindle.PlayerPreferences;

/// <summary>The title of a reminder names its hero: "Anna@DE 12: Quest done".</summary>
public static partial class PlayerPrefHandling
{
    private const string WorldLabel = "hzgame", InternationalSuffix = $".{WorldLabel}.net", International = "INT ";

    /// <summary>A world as the title has it: "DE 12", "INT 5", or its own name.</summary>
    public static string GetShortNameFromDomain(string domain)
    {
        string name = WorldSelectLocaHelper.GetShortWorldName(domain, out string country).Replace("#", "");
        return country is "" or "net" ? name : $"{country.ToUpperInvariant()} {name}";
    }

    public static PlayerData? GetPlayerFromNotificationTitle(string title)
    {
        if (title.Split(':')[0].Split('@', 2, StringSplitOptions.TrimEntries) is not [{ Length: > 0 } name, var world]) return null;
        string domain = GetDomainFromShortName(world);
        if (!domain.Contains('.')) return null;
        Log.Info($"NOTIFICATION: GetPlayerFromNotificationTitle Name {name} | Server {domain}");
        return GetPlayers().Find(player =>
        {
            Log.Info($"NOTIFICATION: Current Player {player.Name} | Player Server {player.Server}");
            return player.Name == name && player.Server == domain;
        });
    }

    /// <summary>The worlds of the stored heroes are known by whatever name the titles give them. Others are put together.</summary>
    public static string GetDomainFromShortName(string shortName)
    {
        string name = shortName.Replace("#", "");
        if (name.Length == 0) return "";
        if (GetPlayers().Find(player => GetShortNameFromDomain(player.Server) == name) is { } known) return known.Server;
        if (name.StartsWith(International, StringComparison.Ordinal)) return $"w{name[International.Length..]}{InternationalSuffix}";
        if (name.Split(' ', 2) is [var number, var country]) return $"s{number}.{WorldLabel}.{country.ToLowerInvariant()}";
        return name.Contains('.') ? name : name.ToLowerInvariant() + InternationalSuffix;
    }
}
