using System.Text.RegularExpressions;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Names of game worlds. Those of the game itself are "s" or "w" and a number, before its own domain.</summary>
public static partial class WorldSelectLocaHelper
{
    private const string OwnDomain = "hzgame";

    /// <summary>What follows the name and password of a guarded world.</summary>
    public static string StripCredentials(string host) => host.Split('@') is [_, var world, ..] ? world : host;

    public static string WorldCountryTextID(string countryCode)
    {
        string textID = $"country_name_{countryCode}";
        if (LocaProvider.HasLoca(textID)) return textID;
        return countryCode switch { "eu" => "worlds_eu", "dev" => "dev", _ => "country_name_00" };
    }

    public static string SpecialWorldTextID(string name) => $"special_world_{name}";

    /// <summary>"#12", or "INT #3" for a world of all countries. A world with a name of its own has no country.</summary>
    public static string GetShortWorldName(string host, out string tld)
    {
        tld = "";
        if (LocaProvider.HasLoca(host)) return LocaProvider.Localize(host);
        string[] labels = host.Split('.');
        tld = labels switch { [_, _, _, var fourth, ..] => fourth, [_, _, var third] => third, _ => "" };
        if (!IsOwn(labels)) return StripCredentials(host);
        if (NumberedWorld().Match(labels[0]) is { Success: true } world)
            return world.Value[0] is 's' or 'S' ? $"#{world.Groups[1]}" : $"INT #{world.Groups[1]}";
        return BetaHelper.IsBeta ? "Beta" : StripCredentials(labels[0].ToLowerInvariant());
    }

    /// <summary>The text id of a world's name, and its number when it has one.</summary>
    public static string GetWorldName(string host, out string? value)
    {
        string[] labels = host.Split('.');
        value = null;
        if (!IsOwn(labels)) return StripCredentials(host);
        if (NumberedWorld().Match(labels[0]) is not { Success: true } world) return SpecialWorldTextID(labels[0]);
        value = world.Groups[1].Value;
        return labels is [_, _, var country, ..] && country.Equals("eu", StringComparison.OrdinalIgnoreCase) ? "worlds_eu" : "world";
    }

    public static string GetLocalizedWorldName(string host)
    {
        string textID = GetWorldName(host, out string? value);
        if (!LocaProvider.HasLoca(textID)) return BetaHelper.IsBeta ? "Beta" : StripCredentials(host);
        return value == null ? LocaProvider.Localize(textID) : $"{LocaProvider.Localize(textID)} {value}";
    }

    private static bool IsOwn(string[] labels) => labels.Length > 1 && labels[1].Equals(OwnDomain, StringComparison.OrdinalIgnoreCase);

    [GeneratedRegex("^[sw]([0-9]+)$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex NumberedWorld();
}
