/*
 * Joins the separate tables of sounds into one lookup by path, with a fallback for dot voices and
 * numbered bosses.
 */
using System.Globalization;

namespace VantorGames.Art.Sound;

/// <summary>Every sound of the game by its path.</summary>
internal static class Catalogue
{
    private static readonly char[] Digits = [.. "0123456789"];

    /// <summary>
    /// ToDictionary throws on a repeated key, so no two tables may share a path.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Recipe> Sounds = new[]
    {
        Things.Sounds, Household.Sounds, Games.Sounds, Works.Sounds, Animals.Sounds, Arsenal.Sounds,
        Monsters.Sounds, Dungeon.Sounds, StrangeRooms.Sounds, Arrivals.Sounds,
        Jingles.Sounds, Loops.Sounds
    }.SelectMany(sounds => sounds).ToDictionary();

    public static Recipe? Find(string path)
    {
        if (Sounds.TryGetValue(path, out var recipe))
            return recipe;
        if (path.Split('/') is ["sounds", "voice", _, "dot", var room, _])
            return Sounds.GetValueOrDefault(Arrivals.Folder + room);
        // Splits a trailing number off: "x12" gives "x" and 12. Without digits the empty rest
        // fails to parse, and the answer is null.
        string family = path.TrimEnd(Digits);
        if (!Monsters.Bosses.TryGetValue(family, out var boss))
            return null;
        return int.TryParse(path.AsSpan(family.Length), CultureInfo.InvariantCulture, out int number) ? boss(number) : null;
    }
}
