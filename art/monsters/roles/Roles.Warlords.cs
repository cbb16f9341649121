/*
 * Lists the bosses numbered 193 to 242 and what sets each apart: prop, hat, body, number of heads.
 * The list is a property, so it is built when read and does not lean on the order of static field
 * initialisers, which C# leaves open between source files. The initialiser of ByNumber reads it
 * and copies each entry with IsBoss set, so no entry has to set it here. Entries made with new
 * give the prop before the hat, while Cast takes the hat before the prop.
 */
using static VantorGames.Art.Monsters.Attire;
using static VantorGames.Art.Monsters.Belongings;
using static VantorGames.Art.Monsters.Gear;
using static VantorGames.Art.Monsters.Hats;
using static VantorGames.Art.Monsters.Person;
using static VantorGames.Art.Monsters.Physique;
using static VantorGames.Art.Monsters.Traits;
using static VantorGames.Art.Monsters.Visage;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

internal static partial class Roles
{
    /// <summary>Those who lead raids and wait at the bottom of the first dungeons: bosses, all of them.</summary>
    private static Role[] Warlords =>
    [
        new(193, Hat: HornedHelm),
        new(194, Scroll, Wig, Hydras.Of(Trunk.Seated), Heads: 5),
        new(195, Key, Laurel, Grounds.Arch), new(196, Moneybag, Cap, Deeps.Angler),
        new(197, Hat: Fez, Body: Notices.OneWay), new(198, Bonfire, FireCrown),
        Cast(199, Who(Ape, Stout, Robe, Rust, Staff, Old, Moon), Mitre, Bell),
        new(200, Banner, Bicorne), new(201, Lantern, Antlers), new(202, Moneybag, TopHat),
        Cast(203, Who(Lady, Hulk, Furs, Walnut, Served(Roast), Bun, Hex(0xA8B070)), HornedHelm, Roast),
        new(204, Hat: Crown, Body: Hydras.Motley(Trunk.Winged, Brick, Teal), Heads: 2),
        new(205, Pickaxe, PitHelmet, Grounds.Cobbles), new(206, Anchor, Tiara, Deeps.Jellyfish), new(207, Hat: TopHat, Body: Gazes.Monocle),
        Cast(208, Serpents.OldWyrm, Nightcap) with { Variant = 3 },
        Cast(209, Who(Lady, Stout, Gown, Palette.Sky, Held(Crystals), Mane | Cape, Hex(0xB4CCE4), Cream), IceCrown),
        Cast(210, Who(Pig, Hulk, Apron, Wine, Cleaver), Toque, Roast),
        new(211, Balance, Wig, Grounds.Stump),
        Cast(212, Who(Goblin, Stout, Tails, Walnut, Held(Key), Moustache, Hex(0x94805C)), TopHat, Bucket),
        new(213, Flowers, Antlers),
        new(214, Lute, Body: Hydras.Of(Trunk.Coiled), Heads: 6),
        Cast(215, Grounds.Footing), Cast(216, Haberdashery.YarnBall, Crown), new(217, Column, Laurel, Gazes.Blind),
        Cast(218, Hearth.TileStove, Bow),
        new(219, Crystals, HornedHelm, Ironmongery.Hailstone), new(220, Hat: Crown), Cast(221, Grounds.Bramble),
        Cast(222, Broad(Who(Helm, Stout, Plate, Bronze, Hammer, Cape))),
        Cast(223, Who(Goblin, Hulk, Stripes, Brick, null, Gloves | Moustache), Bowler, Weight),
        new(224, Signpost, Body: Hydras.Of(Trunk.Shelled, Bowler, Beret, Fez, Bonnet), Heads: 4),
        Cast(225, Grounds.Doorstep, Crown),
        new(226, Balance, Wig, Deeps.Squid),
        Cast(227, Who(Eyeball, Hulk, Apron, Teal, Held(Lens)), prop: Spyglass),
        Cast(228, Hearth.Volcano),
        Cast(229, Household.Snowman, prop: Banner),
        new(230, Flowers, PlumedHelm, Runaways.Pantomime), Cast(231, Grounds.FamilyTree, Crown),
        Cast(232, Slimes.Sludge, prop: Cauldron),
        Cast(233, Who(Man, Stout, Furs, Teal, Fork, Beard | Mane), HornedHelm, Cauldron),
        new(234, Teacup, Bonnet, Hydras.Motley(Trunk.Bathing, Rose, Moss, Plum)),
        Cast(235, Grounds.Corner, Mitre),
        Cast(236, Who(Zombie, Stout, Uniform, Royal, Sword, Beard | Cape), Bicorne, Anchor),
        Cast(237, Grounds.Lighthouse, Bicorne), Cast(238, Hearth.Sun, Crown), Cast(239, Ironmongery.IceBlock, PitHelmet),
        Cast(240, Wildlife.Hounds(Leather, 3), Antlers, Bell),
        new(241, Moneybag, Body: Larder.Root), new(242, Tombstone, Crown)
    ];

    /// <summary>As wide as the door that it has to stay outside of.</summary>
    private static Body Broad(Body body) => (ink, b) =>
    {
        // The outer frame puts the origin at (256, 470) and stretches from there: 1.32 times as
        // wide, 0.88 times as high. That point stays where it is, so the body grows sideways and
        // shrinks towards its feet. A point at (356, 370) lands at (388, 382).
        using var wide = ink.Posed(256, 470, 0, 1.32f, 0.88f);
        // Moves the origin back inside the stretched frame, so that the body can go on drawing in
        // its usual coordinates. It has to come after the stretch: the other way round, the fixed
        // point would be lost.
        using var origin = ink.Posed(-256, -470);
        // Both frames are still open here; they close in reverse order once the body has been
        // drawn.
        body(ink, b);
    };
}
