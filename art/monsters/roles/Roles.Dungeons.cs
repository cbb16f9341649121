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
    /// <summary>The circus, the office and the stage.</summary>
    private static Role[] Troupes =>
    [
        Cast(243, Slimes.Clowns, PartyHat),
        Cast(244, Who(Pig, Stout, Tights, Teal, Held(Bomb), Cape), PitHelmet, Little(Contraptions.Cannon)),
        Cast(245, Who(Skull, Lanky, Uniform, Brick, Held(Scissors)), Fez, Drum),
        Cast(246, Athletes.Leaper, TopHat, Coffin),
        Cast(247, Who(Man, Hulk, Stripes, Brick, Dumbbell, Moustache), prop: Weight),
        Boss(248, Who(Man, Stout, Uniform, Brick, Whip, Moustache | RedNose | Cape), TopHat, Drum),
        Cast(249, Who(Mouse, Small, Stripes, Plum, Cleaver), Headband, Apple),
        Cast(250, Wildlife.Lion, prop: ink => Features.Put(ink, TopHat, 0, -16, 0.86f)),
        Cast(251, Animals.Spider, Tiara, Mirror),
        Cast(252, Who(Lady, Stout, Gown, Plum, Staff, Mane | Old), Turban, Crystals),
        Cast(253, Furniture.Desk, Laurel, Flowers),
        Cast(254, Animals.Bear, Bowler, Moneybag),
        Cast(255, Who(Lady, Lanky, Suit, Teal, Quill, Bun | Glasses), prop: Balance),
        Cast(256, Folk.Crab, Cap, Door),
        Cast(257, Who(Zombie, Stout, Suit, Walnut, Held(Letter), Glasses), prop: Coffin),
        Cast(258, Notices.Binder, Wig),
        Cast(259, Who(Skull, Small, Suit, Palette.Sky, Served(Teacup))),
        new(260, Clock, PitHelmet, Hydras.Of(Trunk.Seated), Heads: 4) { Variant = 5 },
        Cast(261, Who(Owl, Stout, Uniform, Royal, Held(Teacup)), Cap, Lantern),
        new(262, Moneybag, TopHat, Hydras.Of(Trunk.Seated), Heads: 5, IsBoss: true),
        // Nobody's foe: what an angry druid turns into.
        Cast(299, Animals.Bear, Antlers) with { Variant = 1 },
        new(1320, Mirror, Body: Rogues.Vampire),
        Cast(1321, Who(Goblin, Small, Stripes, Pumpkin, Vanity), Cap),
        new(1322, Present, Body: Animals.Wolf), new(1323, Bucket, Mortarboard, Oddities.Slime),
        Cast(1324, Who(Pig, Hulk, Bare, Teal, Dumbbell), Headband),
        Cast(1325, Who(Skull, Lanky, Gown, Rose, Vanity, Mane), Bow, Balance),
        Cast(1326, Toads.Astonished), new(1327, Mirror, Bow, Brutes.Ogre), new(1328, Clock, Nightcap, Oddities.Toadstool),
        Cast(1329, Runaways.RatPack, Bowler),
        new(1330, Letter, Body: Undead.Ghost), Cast(1331, Runaways.WebSpinner, Bow, Lens) with { Variant = 1 }, new(1332, Laundry, Body: Folk.Hag),
        new(1333, Flowers, Bonnet, Oddities.Flytrap), new(1334, Teddy, Nightcap, Animals.Bear), new(1335, Bomb, PartyHat, Spirits.Imp),
        new(1336, Scroll, Beret, Folk.Crab), new(1337, Tombstone, Bowler, Undead.Zombie), new(1338, Hat: Bow, Body: Serpents.Knot),
        new(1339, Balance, Body: Oddities.Scarecrow), Boss(1340, Brutes.Troll, Crown, Letter)
    ];

    /// <summary>Round the throne, at school and in its laboratory, and on the ring road.</summary>
    private static Role[] Courts =>
    [
        new(600, Column, PlumedHelm),
        Cast(601, Who(Man, Hulk, Furs, Walnut, Hammer, Beard | Mane)),
        Cast(602, Who(Man, Lanky, Robe, Royal, Sword, Old | Beard | Cape), Crown, Tooth),
        Cast(603, Who(Man, Small, Uniform, Wine, Held(Mug), Beard), Beret, Barrel),
        new(604, Crystals, Nightcap),
        Cast(605, Who(Lady, Lanky, Gown, Fir, Held(Potion), Mane), Tiara, Present),
        new(606, Lute, TopHat), new(607, Signpost),
        Cast(608, Who(Helm, Stout, Plate, Steel, Sword), prop: Banner),
        Cast(609, Serpents.BroodingWyrm, Bonnet) with { Variant = 1 },
        Cast(610, Who(Goblin, Small, Uniform, Plum, Duster), Beret, Key),
        Cast(611, Who(Helm, Hulk, Plate, Slate, Axe), HornedHelm),
        Cast(612, Who(Skull, Plain, Furs, Slate, Axe), prop: Tombstone),
        Cast(613, Wildlife.Bird(Wine, Ember, isHooked: false), prop: Bonfire),
        new(614, Lantern, Cap, Runaways.Howler),
        Boss(615, Furniture.Throne, Crown),
        new(616, Moneybag),
        Cast(617, Who(Hood, Stout, Robe, Ochre, Held(Letter)), prop: Spyglass),
        new(618, Books, Cap, IsBoss: true, IsLearned: true),
        Cast(619, Who(Zombie, Lanky, Suit, Night, Quill, Cape | Glasses, Hex(0xA4C4DC)), Tiara, Lantern),

        Boss(1100, Spirits.Grimoire, Mortarboard, Scroll),
        Cast(1101, Who(Lady, Lanky, Gown, Slate, Cane, Old | Bun | Glasses), prop: Hourglass),
        Cast(1102, Who(Demon, Small, Robe, Royal, Wand), Cap, Apple),
        Cast(1103, Oddities.Soup, Toque),
        Cast(1104, Toads.Pupil, Cap),
        Cast(1105, Who(Eyeball, Hulk, Robe, Fir, Staff), Mortarboard),
        new(1106, Bucket, Cap),
        Cast(1107, Papers.OpenBook, prop: Clock),
        Cast(1108, Folk.Hag, Mortarboard, Bell),
        Cast(1109, Curios.Wind(Hex(0xB0C488)), Cap, Laundry),
        new(1110, Potion, Body: Oddities.Flytrap), Cast(1111, Toads.LeftHanded, prop: Present),
        Cast(1112, Who(Eyeball, Lanky, Apron, Teal, Held(Potion)), Mortarboard, Cauldron),
        Cast(1113, Contraptions.Chime, prop: Clock),
        Cast(1114, Curios.Jar, Mortarboard, Books),
        Cast(1115, Who(Lady, Stout, Robe, Plum, Held(Potion), Old | Spikes | Glasses), prop: Moneybag),
        Cast(1116, Curios.Flask, prop: Bomb),
        Boss(1117, Who(Zombie, Hulk, Overalls, Walnut, Held(Trophy), Glasses)),
        Cast(1118, Who(Man, Lanky, Apron, Denim, Held(Flowers), Old | Spikes | Glasses), prop: Books),
        Cast(1119, Curios.Jar),

        Cast(1200, Who(Goblin, Lanky, Suit, Teal, Held(Lens), Old), Cap, Umbrella),
        Cast(1201, Furniture.ShyDoor) with { Variant = 2 },
        Cast(1202, Spinsters.Stairs), new(1203, Hourglass),
        Cast(1204, Who(Hood, Lanky, Robe, Soot, Sword, Cape), prop: Signpost),
        Cast(1205, Who(Man, Plain, Robe, Rust, Held(Padlock), Old | Beard | Wings), Nightcap, Bonfire),
        Cast(1206, Who(Nobody, Plain, Furs, Slate, Whip, Wings), TopHat, Little(Animals.Wolf)),
        Cast(1207, Who(Goblin, Stout, Suit, Walnut, Held(Teacup), Glasses), Bowler, Balance),
        Cast(1208, Who(Nobody, Stout, Robe, Stone, Sword), Crown, Column),
        Cast(1209, Spinsters.Packer),
        Cast(1210, Who(Man, Lanky, Robe, Teal, Staff, Old | Beard), Turban, Hourglass),
        Cast(1211, Who(Goblin, Hulk, Plate, Iron, Axe), PlumedHelm, Door),
        Cast(1212, Spirits.Watcher, prop: Bonfire),
        Cast(1213, Wildlife.Hounds(Walnut, 2), HornedHelm, Roast),
        Cast(1214, Who(Man, Small, Furs, Moss, Fork, Mane), prop: Roast),
        Cast(1215, Who(Goblin, Stout, Apron, Bog, Hammer, Beard), prop: Bonfire),
        Cast(1216, Runaways.WebSpinner, Beret),
        new(1217, Weight),
        Boss(1218, Curios.Glove),
        Boss(1219, Curios.Ring)
    ];

    /// <summary>The hall of the horned and the mountain of the gods.</summary>
    private static Role[] Legends =>
    [
        Cast(1400, Who(Man, Stout, Furs, Walnut, Axe, Beard | Mane, hair: Rust), HornedHelm),
        Cast(1401, Farmyard.Ram, HornedHelm, Trophy),
        Cast(1402, Who(Lady, Hulk, Furs, Teal, Oar, Mane, hair: Gold), HornedHelm, Roast),
        Cast(1403, Animals.Snake, Bow, Lute),
        Cast(1404, Who(Man, Lanky, Furs, Moss, Held(Mug), Moustache | Mane | RedNose), HornedHelm, Barrel),
        Cast(1405, Folk.Yeti, IceCrown, Little(Wildlife.Bird(Soot, Slate, isHooked: false))),
        Cast(1406, Runaways.Howler, Bow, Wool) with { Variant = 1 },
        Cast(1407, Who(Goblin, Hulk, Apron, Leather, Wrench, Mane), prop: Bonfire),
        Cast(1408, Hydras.Of(Trunk.Coiled)) with { Heads = 1, Prop = Anchor },
        Boss(1409, Who(Man, Hulk, Furs, Denim, Hammer, Beard | Cape, hair: Pumpkin), HornedHelm),
        Cast(1410, Who(Eyeball, Lanky, Toga, Linen, Held(Lens)), Laurel, Barrel),
        new(1411, Lute, Laurel, Hydras.Of(Trunk.Swimming), Heads: 5),
        Cast(1412, Brutes.Bull, prop: Wool),
        Cast(1413, Who(Skull, Lanky, Robe, Dusk, Oar), Cap, Lantern),
        new(1414, Scissors, Body: Myths.Gorgon),
        Cast(1415, Brutes.Cyclops, Beret, Little(Farmyard.Ram)),
        Cast(1416, Wildlife.Hounds(Hex(0x605468), 3)),
        Cast(1417, Brutes.Bull, Laurel, Weight),
        Cast(1418, Who(Owl, Plain, Apron, Teal, Fork), PlumedHelm, Books),
        Boss(1419, Farmyard.Goose, Crown, Column) with { Variant = 0 }
    ];

    /// <summary>The birthday, the dragons, the creaking house, the roofs, the dojo and the town of large feet.</summary>
    private static Role[] Holidays =>
    [
        Cast(1120, Spirits.Cake),
        Cast(1121, Furniture.Basket, prop: Present),
        Cast(1122, Larder.Jelly, PartyHat),
        Cast(1123, Who(Man, Stout, Apron, Rose, Axe, Masked | Moustache), Toque),
        Cast(1124, Curios.Parcel),
        Cast(1125, Oddities.Soup, PartyHat, Lute),
        Cast(1126, Who(Man, Lanky, Tails, Pumpkin, Held(Balloons), RedNose | Moustache, Linen, Rose), Bowler, Flowers),
        Cast(1127, Contraptions.JackInTheBox, prop: Balloons),
        Cast(1128, Who(Lady, Stout, Gown, Ochre, Fork, Old | Bun), prop: Cauldron),
        Boss(1129, Who(Man, Small, Stripes, Teal, Held(Candlestick), Old | Beard), PartyHat, Little(Spirits.Cake)),

        new(1130, Teddy, Bonnet, Serpents.Whelp) { Variant = 0 },
        new(1131, Scroll, Body: Hydras.Of(Trunk.Winged, null, Wig), Heads: 2),
        Cast(1132, Serpents.Goldbelly, Tiara),
        new(1133, Apple, Toque, Hydras.Of(Trunk.Seated), Heads: 4) { Variant = 3 },
        Cast(1134, Serpents.Sneezer, Nightcap),
        new(1135, Heart, Tiara, Hydras.Of(Trunk.Winged), Heads: 5),
        new(1136, Umbrella, Bow, Hydras.Of(Trunk.Swimming), Heads: 1) { Variant = 5 },
        new(1137, Wool, Bonnet, Hydras.Of(Trunk.Coiled), Heads: 4) { Variant = 0 },
        Cast(1138, Serpents.OldWyrm, Fez) with { Variant = 2, IsLearned = true },
        Boss(1139, Waters.Crocodile, Crown, Egg),

        Cast(1140, Oddities.Scarecrow, prop: Broom),
        Cast(1141, Who(Lady, Lanky, Robe, Linen, null, Ghostly | Mane, hair: Fir), prop: Bucket),
        Cast(1142, Furniture.Portal, TopHat),
        Cast(1143, Furniture.Window, Cap),
        Cast(1144, Who(Mummy, Lanky, Suit, Walnut, Held(Candlestick), Glasses | Scarf), Bowler, Barrel),
        Cast(1145, Furniture.Wardrobe),
        Cast(1146, Who(Zombie, Stout, Overalls, Denim, Fork), prop: Little(Who(Zombie, Stout, Overalls, Brick, Fork))),
        Cast(1147, Who(Lady, Small, Gown, Rose, Held(Scissors), Mane, Cream, Gold), Bow, Teddy),
        Cast(1148, Curios.Wind(Hex(0xB4C8C0)), prop: Bell),
        Boss(1149, Who(Skull, Lanky, Gown, Plum, Held(Candlestick), Mane | Old), Tiara, Coffin),

        Cast(1150, Who(Tin, Lanky, Suit, Slate, Held(Teacup), Cape | Glasses), Bowler, Books),
        Cast(1151, Who(Mouse, Small, Tights, Rose, null, Cape | Wings), Bow, Balloons),
        Cast(1152, Who(Eyeball, Plain, Tights, Teal, Fork, Cape), Cap, Anchor) with { IsLearned = true },
        Cast(1153, Who(Badger, Hulk, Tights, Slate, Brolly, Cape)),
        Cast(1154, Spinsters.KnowAll),
        Cast(1155, Ironmongery.Can),
        Cast(1156, Who(Mouse, Lanky, Apron, Plum, Held(Bomb), Glasses | Spikes | Old), prop: Scroll),
        Cast(1157, Who(Man, Stout, Tights, Leaf, null, Masked | Spikes | Cape, Hex(0xD86078), Leaf)),
        Cast(1158, Who(Nobody, Plain, Tights, Plum, Held(Letter), Cape)),
        new(1159, Balance, Body: Hydras.Of(Trunk.Winged, Headband, PlumedHelm, Cap, Tiara, Wig), Heads: 5, IsBoss: true),

        Cast(1160, Slimes.Seven),
        Cast(1161, Toads.OnATwig),
        Cast(1162, Who(Tin, Hulk, Plate, Denim, Held(Books), Wings), Cap),
        Cast(1163, Oddities.Toadstool, Bow, Heart) with { Variant = 0 },
        Cast(1164, Who(Man, Plain, Belted, Linen, Held(Bonfire), Spikes, hair: Brick), prop: Logs),
        Cast(1165, Athletes.StrongBlob, Halo, Crystals),
        Cast(1166, Athletes.OneLegged, Headband, LongSword),
        Cast(1167, Who(Cat, Lanky, Belted, Royal, Held(Letter), Scarf)),
        Cast(1168, Oddities.Toadstool, Cap, Potion) with { Variant = 2 },
        Boss(1169, Who(Demon, Hulk, Belted, Plum, Held(Crystals), Spikes | Wings, hair: Moon)),

        Cast(1170, Who(Man, Hulk, Uniform, Moss, Held(Tuba), Moustache), Cap, Hamlet),
        Cast(1171, Who(Ape, Hulk, Bare, Walnut, Held(Spyglass), skin: Hex(0xB8B8C4)), prop: Hamlet),
        new(1172, Hamlet, Body: Hydras.Of(Trunk.Shelled), Heads: 6),
        Cast(1173, Athletes.Leaper, Bonnet, Hamlet) with { Variant = 1 },
        Cast(1174, Waters.Turtle, prop: Hamlet),
        Cast(1175, Folk.Kraken, Cap, Tuba),
        Cast(1176, Athletes.BigFeet, prop: Hamlet),
        Cast(1177, Wildlife.Moth, prop: Hamlet),
        Boss(1178, Toads.BigPrince, Crown, Hamlet),
        Cast(1179, Curios.Minster, prop: Hamlet)
    ];

    /// <summary>The twenty hydras.</summary>
    private static Role[] Brood =>
    [
        new(1300, Signpost, Heads: 1),
        new(1301, Balance, Body: Hydras.Of(Trunk.Coiled), Heads: 2),
        new(1302, Teddy, Bow, Hydras.Of(Trunk.Hatching), Heads: 2),
        new(1303, Teacup, Body: Hydras.Of(Trunk.Shelled, Bonnet, Wig), Heads: 2),
        new(1304, Anchor, Body: Hydras.Of(Trunk.Swimming, Cap, null, Bicorne)),
        new(1305, Trophy, Headband, Hydras.Of(Trunk.Coiled)),
        new(1306, Scissors, Bowler, Hydras.Of(Trunk.Striped), Heads: 4),
        new(1307, Cauldron, Toque, Hydras.Motley(Trunk.Squat, Hex(0xB8C050), Moon, Rose)),
        new(1308, Laundry, Turban, Hydras.Of(Trunk.Bathing), Heads: 4),
        new(1309, Roast, Body: Hydras.Of(Trunk.Shelled)),
        new(1310, Potion, Tiara, Hydras.Motley(Trunk.Winged, Plum, Teal, Rose)),
        new(1311, Bonfire, Body: Hydras.HotAndCold, Heads: 2),
        new(1312, Letter, Body: Hydras.Of(Trunk.Striped, Beret, TopHat, Cap, Bonnet, Fez), Heads: 5),
        new(1313, Signpost, Body: Hydras.Of(Trunk.Coiled, Fez, Bowler, PartyHat)),
        new(1314, Bell, Body: Hydras.Of(Trunk.Hatching), Heads: 6),
        new(1315, Weight, HornedHelm, Hydras.Of(Trunk.Winged), Heads: 1),
        new(1316, Roast, Body: Hydras.Of(Trunk.Bathing, Halo, Laurel, Toque)),
        new(1317, Books, Bowler, Hydras.Of(Trunk.Seated), Heads: 5),
        new(1318, Scroll, Wig, Hydras.Of(Trunk.Seated), Heads: 7, IsBoss: true),
        new(1319, Body: Hydras.Of(Trunk.Winged, HornedHelm, IceCrown, FireCrown, null, null, null, Crown), Heads: 7, IsBoss: true)
    ];

    /// <summary>Another monster, small enough to be a belonging.</summary>
    private static Action<Ink> Little(Body body) => ink => Features.Put(ink, body, new Beast(0, Mood.Calm, ink.Dice), 0, 0, 0.42f);
}
