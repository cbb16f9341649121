/*
 * Gives the town screen its pictures by building and time of day. TownSprites holds two complete
 * TownParts, one for day and one for night, and GetSprite first picks the set and then the part
 * that a TownSpriteType names. The lamp stands outside both sets because it looks the same at any
 * hour. The animation and portal records carry frame arrays that are read directly, without a
 * lookup.
 */
using VantorGames.Engine.Content;

namespace VantorGames.HarnockAndZindle.View;

public enum TownSpriteType
{
    /// <summary>
    /// The numbers are written out, so members can be reordered or added without shifting the value
    /// of another.
    /// </summary>
    None = 0, Arena = 1, Background = 2, Blacksmith = 3, Dealer = 4, Guild = 5, HOF = 6, MagicShop = 7, Pets = 8, Stable = 9, Tavern = 10,
    WeaponShop = 11, Wheel = 12, Witch = 13, CityWall = 14, CityWallOverlay = 15, TreesAndCrates = 16, Well = 17, GoldenFrameGuy = 18,
    Portal = 19, Lamp = 20, TodoDisplay = 21, Fortress = 22, Dungeon = 23,
}

/// <summary>The parts of the town at one time of the day. Placed as painted, they make the whole.</summary>
public sealed record TownParts(Sprite Background, Sprite Witch, Sprite Arena, Sprite Hof, Sprite Tavern, Sprite Blacksmith, Sprite WeaponShop,
    Sprite MagicShop, Sprite Dealer, Sprite Guild, Sprite Stables, Sprite Pets, Sprite Well, Sprite CityWall, Sprite CityWallOverlay,
    Sprite TreesAndCrates, Sprite Waggon, Sprite GoldenFrameGuy, Sprite Portal, Sprite TodoDisplay, Sprite Fortress, Sprite Dungeon);

[PaintedWhenSeen]
public sealed record TownSprites(TownParts Day, TownParts Night, Sprite Lamp)
{
    /// <summary>
    /// Some members and parts go by different names: Wheel shows the Waggon, Stable the Stables.
    /// None, and a value without an arm, gives null, so a new member stays without a picture until
    /// it has a part in TownParts and an arm here.
    /// </summary>
    public Sprite? GetSprite(TownSpriteType buttontype, Daytime time)
    {
        // Only Night takes the night set; any other time of day falls back to the day set.
        var town = time == Daytime.Night ? Night : Day;
        return buttontype switch
        {
            TownSpriteType.Arena => town.Arena,
            TownSpriteType.Background => town.Background,
            TownSpriteType.Blacksmith => town.Blacksmith,
            TownSpriteType.Dealer => town.Dealer,
            TownSpriteType.Guild => town.Guild,
            TownSpriteType.HOF => town.Hof,
            TownSpriteType.MagicShop => town.MagicShop,
            TownSpriteType.Pets => town.Pets,
            TownSpriteType.Stable => town.Stables,
            TownSpriteType.Tavern => town.Tavern,
            TownSpriteType.WeaponShop => town.WeaponShop,
            TownSpriteType.Wheel => town.Waggon,
            TownSpriteType.Witch => town.Witch,
            TownSpriteType.CityWall => town.CityWall,
            TownSpriteType.CityWallOverlay => town.CityWallOverlay,
            TownSpriteType.TreesAndCrates => town.TreesAndCrates,
            TownSpriteType.Well => town.Well,
            TownSpriteType.GoldenFrameGuy => town.GoldenFrameGuy,
            TownSpriteType.Portal => town.Portal,
            TownSpriteType.TodoDisplay => town.TodoDisplay,
            TownSpriteType.Fortress => town.Fortress,
            TownSpriteType.Dungeon => town.Dungeon,
            TownSpriteType.Lamp => Lamp,
            _ => null
        };
    }
}

/// <summary>What moves in the town, picture by picture.</summary>
public sealed record TownAnimationSprites(Sprite[] Guard1IdleFrames, Sprite[] Guard1ReactionFrames, Sprite[] Guard2IdleDayFrames,
    Sprite[] Guard2ReactionDayFrames, Sprite[] Guard2IdleNightFrames, Sprite[] Guard2ReactionNightFrames, Sprite[] Guard3IdleFrames,
    Sprite[] Guard3ReactionFrames, Sprite[] Flag1, Sprite[] Flag2, Sprite[] ChimneySmoke, Sprite[] BlacksmithFire, Sprite[] GuardFire,
    Sprite FloatingGems);

public sealed record YellowPortalSprites(Sprite[] YellowPortalFrameSprites);
