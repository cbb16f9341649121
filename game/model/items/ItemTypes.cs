/*
 * Defines the item, rune and potion codes that items and their identifiers use.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

public enum ItemType
{
    /// <summary>
    /// Order matters: Item tests for epic and legendary up to Talisman, ItemIdentifier keeps the
    /// colour only below Talisman, and its parser refuses numbers above Doll.
    /// </summary>
    BardFlute = -52, BardLute = -51, BardHarp = -50, DruidCat = -12, DruidBear = -11, DruidEagle = -10,
    StoneFist = -7, Fire = -6, Bone = -5, Club = -4, Splat = -3, Swoosh = -2, Claw = -1, None = 0, Weapon = 1,
    Shield = 2, Armor = 3, Shoes = 4, Gloves = 5, Helmet = 6, Belt = 7, Necklace = 8, Ring = 9, Talisman = 10,
    Key = 11, Potion = 12, Album = 13, Scroll = 14, Gem = 15, Egg = 16, Hourglass = 17, Heart = 18, NewWheel = 19,
    Doll = 20,
}

public enum RuneAttributeType
{
    None = 0, AdventureGoldBonus = 31, FindEpicChance = 32, BetterItemQuality = 33, AdventureXpBonus = 34,
    AdventureHealthBonus = 35, ResistanceFire = 36, ResistanceIce = 37, ResistanceThunder = 38, ResistanceAll = 39,
    DamageFire = 40, DamageIce = 41, DamageThunder = 42,
}

public enum PotionSize { None = 0, Small = 1, Medium = 2, Big = 3 }
