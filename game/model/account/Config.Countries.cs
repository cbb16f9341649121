/*
 * Files game worlds into one list for each country code and finds the list for a code. The lists
 * start empty: ParseServers fills and sorts them once the configuration has been read, and
 * UpdateWorlds later puts a newly opened world at the front of its list. All of this goes through
 * GetCountry, so a new country needs both a property and a case there; without the case its worlds
 * land among the international ones.
 */
using System.Text.Json.Serialization;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The list of worlds of each country.</summary>
public sealed partial class Config
{
    /// <summary>
    /// Takes the worlds of each code that GetCountry has no case for. The match is exact and
    /// case-sensitive, so "DE" or "uk" ends up here, while "de" and "gb" do not. Unknown codes
    /// share this one list, though GameWorldCategories keeps an entry for each.
    /// </summary>
    [JsonIgnore] public List<GameWorld> GameWorldsInt { get; } = [];
    /// <summary>
    /// Left out of the JSON because it is derived from servers. Sorting clears and refills the same
    /// list object, so a reference to it stays current.
    /// </summary>
    [JsonIgnore] public List<GameWorld> GameWorldsAE { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsBR { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsCA { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsCL { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsCZ { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsDE { get; } = [];
    /// <summary>
    /// Filled by the category "dev" of a world, not by the host names in TestWorlds.
    /// </summary>
    [JsonIgnore] public List<GameWorld> GameWorldsDev { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsDK { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsES { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsEU { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsFR { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsGB { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsGR { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsHU { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsIN { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsIT { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsJP { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsMX { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsNL { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsPL { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsPT { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsRO { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsRU { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsSE { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsSK { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsTR { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsUS { get; } = [];

    /// <summary>A code without a list of its own counts as international.</summary>
    private List<GameWorld> GetCountry(string code) => code switch
    {
        "ae" => GameWorldsAE,
        "br" => GameWorldsBR,
        "ca" => GameWorldsCA,
        "cl" => GameWorldsCL,
        "cz" => GameWorldsCZ,
        "de" => GameWorldsDE,
        "dev" => GameWorldsDev,
        "dk" => GameWorldsDK,
        "es" => GameWorldsES,
        "eu" => GameWorldsEU,
        "fr" => GameWorldsFR,
        "gb" => GameWorldsGB,
        "gr" => GameWorldsGR,
        "hu" => GameWorldsHU,
        "in" => GameWorldsIN,
        "it" => GameWorldsIT,
        "jp" => GameWorldsJP,
        "mx" => GameWorldsMX,
        "nl" => GameWorldsNL,
        "pl" => GameWorldsPL,
        "pt" => GameWorldsPT,
        "ro" => GameWorldsRO,
        "ru" => GameWorldsRU,
        "se" => GameWorldsSE,
        "sk" => GameWorldsSK,
        "tr" => GameWorldsTR,
        "us" => GameWorldsUS,
        _ => GameWorldsInt,
    };
}
