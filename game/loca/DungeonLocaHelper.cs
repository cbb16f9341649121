/*
 * Works out the text ids for the titles, names and stories of dungeons and for the elements of
 * their monsters. Most methods return an id that the caller still has to localize, while
 * PrependWithDungeonNumber and GetMonsterElementalTooltip return text to show. Numbers in the
 * dungeon ids count from one and are padded to two digits by Number.
 */
using System.Globalization;
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>The stories of the dungeons, and the elements of their monsters.</summary>
public static partial class DungeonLocaHelper
{
    private const int LevelsOfDungeon = 10;

    public static string PrependWithDungeonNumber(string text, DungeonType type) =>
        string.Create(CultureInfo.InvariantCulture, $"{type.ToOrderNumber()}. {text}");

    public static string DungeonTitleTextID(DungeonType type, bool shadow) =>
        type == DungeonType.SinglePortal && !shadow ? "dungeon_enemy_title_portal_single" : "dungeon_enemy_title_regular";

    /// <summary>What the player meets on a level.</summary>
    public static string DungeonDescriptionTextID(DungeonType type, int level, bool shadow)
    {
        // The portal and the tower have one text for all levels, so they must leave before an id
        // with a level is built.
        if (type == DungeonType.SinglePortal && !shadow) return "dungeon_enemy_text_portal";
        if (type == DungeonType.Tower) return shadow ? "dungeon_15_text" : "dungeon_enemy_text_tower";
        // The second part of a dungeon goes on with the levels of the first.
        var first = type.MapToAVariantsOnly();
        // Level 3 of a second part becomes level 13 under the number of the first part. The enum
        // value is raised by one because the ids count from one.
        return $"dungeon_{Number((int)first + 1)}_level_{Number(first == type ? level : level + LevelsOfDungeon)}_text";
    }

    /// <summary>
    /// Expects an index that already counts from one: 3 gives dungeon_03_title.
    /// </summary>
    public static string DungeonNameTextID(int index) => $"dungeon_{Number(index)}_title";
    /// <summary>
    /// The index counts from one, hence the one added to the enum value in the comparison.
    /// </summary>
    public static string DungeonCommentTextID(int index, bool isShadow) =>
        index == (int)DungeonType.SinglePortal + 1 && isShadow ? "dungeon_18_text" : $"dungeon_{Number(index)}_comment";

    public static string GetMonsterElementalTooltip(ElementalType type)
    {
        // Other elements have no id, and the tooltip then stays empty.
        if (GetElementalDamageTextID(type) is not { } textID) return "";
        string damage = Localize(textID).Colorize("white");
        return Localize("monster_elemental_type", damage, damage);
    }

    public static string? GetElementalDamageTextID(ElementalType type) => ElementName(type) is { } element ? $"elemental_damage_{element}" : null;
    public static string? GetElementalReductionTextID(ElementalType type) =>
        ElementName(type) is { } element ? $"elemental_resistance_{element}" : null;

    /// <summary>
    /// The null from here passes through both id methods, so a new element needs its name only in
    /// this place.
    /// </summary>
    private static string? ElementName(ElementalType type) => type switch
    {
        ElementalType.Fire => "fire",
        ElementalType.Ice => "ice",
        ElementalType.Lightning => "lightning",
        _ => null,
    };

    private static string Number(int number) => number.ToLeadingZeroesString(2);
}
