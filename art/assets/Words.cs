using System.Text.RegularExpressions;

namespace VantorGames.Art.Assets;

/// <summary>Takes names apart.</summary>
internal static partial class Words
{
    /// <summary>"WeaponShop" and "weaponShop" become "weapon_shop".</summary>
    public static string Snake(string name) => string.Join('_', Of(name));

    /// <summary>The words of a name, in small letters: those of "eventIconXP_02" are event, icon, xp and 02.</summary>
    public static string[] Of(string name) => [.. Word().Matches(name).Select(match => match.Value.ToLowerInvariant())];

    [GeneratedRegex("[A-Z]+(?![a-z])|[A-Z]?[a-z]+|[0-9]+")]
    private static partial Regex Word();
}
