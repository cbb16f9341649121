/*
 * Lists the look of each dungeon floor by bundle name. Sweets, Tower and Party each hold what the
 * floors of one theme share, and the entries of All copy them with their own seed, colours and
 * painters; the gloria floors come ready from Vault.Mountain. Where two of the static usings offer
 * the same name the class is written out, as with Books in Claddings and Belongings. Static fields
 * are set from top to bottom, so the shared colours and the three bases must stay above All, which
 * reads them.
 */
using static VantorGames.Art.Legendary.Claddings;
using static VantorGames.Art.Legendary.Clutter;
using static VantorGames.Art.Monsters.Belongings;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Legendary;

/// <summary>The floors of the four themes, by the names of their bundles.</summary>
internal static class VaultFloors
{
    /// <summary>
    /// Three floors glow in Pink, but birthday_rooms04a does not take PinkFire with it and so keeps
    /// the fire that it gets from Party.
    /// </summary>
    private static readonly SKColor Pink = Hex(0xE878B0), PinkFire = Hex(0xB8507C);

    /// <summary>
    /// Walls and Paving take the same kind of painter, so one cladding can serve as either: Toffee
    /// is the Paving here and the Walls of treat_rooms03, while Biscuits are the Walls here and the
    /// Paving of birthday_rooms04a.
    /// </summary>
    private static readonly Vault Sweets = new(11, Hex(0x8E6038), Hex(0x6A4634), Palette.Candle, Hex(0x52506C))
    {
        Keeper = Doorkeepers.Gingerbread, Walls = Biscuits, Paving = Toffee, Fringe = Fringes.Drips(Hex(0xD8C4BC)), Stripes = Brick,
        Things = [Cookies, Cane, Gumdrops], Runner = Hex(0xB85868)
    };

    /// <summary>
    /// Royal is given twice because the curtains get their colour when the Fringe is made. A copy
    /// that changes only the Runner would keep royal curtains, so wizard_rooms02 and wizard_rooms04
    /// name their colour for both.
    /// </summary>
    private static readonly Vault Tower = new(21, Hex(0x7C6098), Hex(0x6E5E80), Witch, Hex(0x585070))
    {
        Keeper = Doorkeepers.Portrait, Walls = Wallpaper, Paving = Chequered, Fringe = Fringes.Curtains(Royal), Air = Twinkle,
        Things = [HatPile, Broom, Umbrella], Runner = Royal, Fire = Hex(0x9C64C0)
    };

    /// <summary>
    /// The bunting belongs to the Fringe and not to the Vault. A copy with other curtains has to
    /// ask for it again, as birthday_rooms02 and 03 do, and one with Drips or Stalactites goes
    /// without.
    /// </summary>
    private static readonly Vault Party = new(31, Hex(0x9C5C68), Hex(0x7A5440), Palette.Candle, Hex(0x62546A))
    {
        Keeper = Doorkeepers.Butler, Walls = Wallpaper, Paving = Boards, Fringe = Fringes.Curtains(Wine, hasBunting: true),
        Things = [Umbrella, Balloons, HatPile], Runner = Wine
    };

    /// <summary>
    /// What an entry leaves out it has from its base, not from the entry above: HasLeftTorch in
    /// birthday_rooms01 does not reach birthday_rooms02. To be rid of something inherited, an entry
    /// must say so, as treat_rooms04 does with Stripes = null and wizard_rooms02 by putting
    /// Vault.Torchlight in place of the Tower's fire. The lists of Things written here have three
    /// entries, and a thing may be named twice to fill them. The fourth birthday floor has two
    /// variants, a and b, and no key without a letter.
    /// </summary>
    public static readonly Dictionary<string, Vault> All = new()
    {
        ["treat_rooms01"] = Sweets,
        ["treat_rooms02"] = Sweets with
        {
            Seed = 12,
            Wall = Hex(0x54445E),
            Ground = Hex(0x645070),
            Glow = Pink,
            Ambient = Hex(0x60587C),
            Walls = Liquorice,
            Paving = Chequered,
            Fringe = Fringes.Drips(Hex(0x3C3048)),
            Stripes = Hex(0x3C3048),
            Things = [Lollipop, Gumdrops, Cane],
            Fire = PinkFire,
            Air = Twinkle
        },
        ["treat_rooms03"] = Sweets with
        {
            Seed = 13,
            Wall = Hex(0xA86830),
            Ambient = Hex(0x5C4E60),
            Walls = Toffee,
            Fringe = Fringes.Drips(Hex(0xC8802C)),
            Stripes = Walnut,
            Things = [Tooth, Lollipop, Cane],
            Flood = Hex(0xC8802C),
            Air = Drop
        },
        ["treat_rooms04"] = Sweets with
        {
            Seed = 14,
            Wall = Hex(0x9A4838),
            Ground = Hex(0x584048),
            Glow = Ember,
            Ambient = Hex(0x5C4458),
            Walls = Bricks,
            Paving = Hewn,
            Fringe = Fringes.Drips(Hex(0x4A2C28)),
            Stripes = null,
            Things = [Logs, Bonfire, Cauldron],
            Runner = Soot,
            Fire = Hex(0xD86420),
            Air = Twinkle
        },

        ["gloria_rooms01"] = Vault.Mountain[0], ["gloria_rooms02"] = Vault.Mountain[1],
        ["gloria_rooms03"] = Vault.Mountain[2], ["gloria_rooms04"] = Vault.Mountain[3],

        ["wizard_rooms01"] = Tower,
        ["wizard_rooms02"] = Tower with
        {
            Seed = 22,
            Wall = Hex(0x7E5A40),
            Ground = Hex(0x70503C),
            Glow = Palette.Candle,
            Walls = Claddings.Books,
            Paving = Boards,
            Fringe = Fringes.Curtains(Fir),
            Things = [Scroll, Ladder, Belongings.Books],
            Runner = Fir,
            Fire = Vault.Torchlight,
            Air = Page
        },
        ["wizard_rooms03"] = Tower with
        {
            Seed = 23,
            Wall = Hex(0x5C8C7C),
            Ground = Hex(0x68705C),
            Glow = Fel,
            Ambient = Hex(0x5C6C74),
            Walls = Panes,
            Paving = Hewn,
            Fringe = Fringes.Creepers,
            Things = [Flowers, Snapper, Snapper],
            Runner = Moss,
            Fire = Hex(0x68A058),
            HasTorches = false,
            Air = Clutter.Leaf
        },
        ["wizard_rooms04"] = Tower with
        {
            Seed = 24,
            Wall = Hex(0x586498),
            Ground = Hex(0x585C84),
            Glow = Arcane,
            Ambient = Hex(0x505274),
            Walls = Hewn,
            Fringe = Fringes.Curtains(Plum),
            Things = [Potion, Spyglass, Hourglass],
            Runner = Plum,
            Fire = Hex(0x4888B8)
        },

        ["birthday_rooms01"] = Party with { HasLeftTorch = true },
        ["birthday_rooms02"] = Party with
        {
            Seed = 32,
            Wall = Hex(0x54508C),
            Ground = Hex(0x7C68A0),
            Glow = Pink,
            Ambient = Hex(0x585480),
            Paving = Chequered,
            Fringe = Fringes.Curtains(Plum, hasBunting: true),
            Things = [Drum, Tuba, Balloons],
            Runner = Plum,
            Fire = PinkFire,
            Air = Confetti
        },
        ["birthday_rooms03"] = Party with
        {
            Seed = 33,
            Wall = Hex(0x7C8C54),
            Ground = Hex(0x8C6C50),
            Glow = Fel,
            Paving = Chequered,
            Fringe = Fringes.Curtains(Pumpkin, hasBunting: true),
            Things = [Roast, Cauldron, Barrel],
            Air = Twinkle
        },
        ["birthday_rooms04b"] = Party with
        {
            Seed = 34,
            Wall = Hex(0x7C5C5C),
            Ground = Hex(0x5C4C54),
            Glow = Hex(0xD86888),
            Walls = Bricks,
            Paving = Hewn,
            Fringe = Fringes.Stalactites,
            Things = [Mug, Barrel, Barrel],
            Flood = Hex(0x8C2848),
            Air = Confetti
        },
        ["birthday_rooms04a"] = Party with
        {
            Seed = 35,
            Wall = Hex(0xA87C4C),
            Ambient = Hex(0x544C6C),
            Ground = Hex(0x8C5848),
            Glow = Pink,
            Walls = Sponge,
            Paving = Biscuits,
            Fringe = Fringes.Drips(Hex(0xE098A8)),
            Stripes = Rose,
            Things = [Present, Balloons, Gumdrops],
            Runner = Rose,
            Air = Confetti
        },
    };
}
