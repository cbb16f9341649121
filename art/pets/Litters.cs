/*
 * Holds the looks of the hundred pets, one Cub each, in five arrays of twenty that All joins.
 * Position is identity: Cubs subtracts 800 from the monster number and takes that place in All,
 * then divides the place by 20 for the habitat and uses the remainder to decide on the collar.
 * Inserting, removing or swapping entries therefore changes which monster looks like what, and the
 * compiler doesn't notice. The static import lets an entry name its pose without a prefix, and a
 * Snout passed by name skips the ears, which keep their default.
 */
using static VantorGames.Art.Pets.Pose;

namespace VantorGames.Art.Pets;

/// <summary>The hundred pets, habitat by habitat, in the order of their names.</summary>
internal static class Litters
{
    /// <summary>
    /// Places 0 to 19, monsters 800 to 819, with the moon as emblem. From the Ball with the heart
    /// on, the last six entries have remainders 14 to 19 and pass the test in Cubs.Collar. Places
    /// 1, 12 and 16 have a toy, which makes Cubs.Paint draw the pet at 0.88 instead of 0.94 and at
    /// x 280 instead of 256, unless the caller wants the pet alone. The Stand at place 17 has a
    /// woolly back: Trunk paints such a pet in its trim colour and would ignore any marks added to
    /// it.
    /// </summary>
    private static readonly Cub[] Shadow =
    [
        new(Fly, 0x7E62A8, 0x4E4480, Ears.Fox, Snout.Fangs) { Back = Back.Wings },
        new(Cheer, 0x9A94AC, 0x4A4460, Ears.Round, Snout.Muzzle) { Marks = Marks.Mask, Tail = Tail.Ringed, Toy = Belongings.Moneybag },
        new(Crawl, 0x8A5C94, 0x54406C, Snout: Snout.Smile) { Eyes = Eyes.Glasses, Top = Hats.Bonnet },
        new(Drift, 0xDCD4EC, 0xA898D0, Snout: Snout.Wide) { Back = Back.Sheet },
        new(Fly, 0xB878B8, 0xC8E0F0, Ears.Feelers, Snout.Smile) { Eyes = Eyes.One, Back = Back.Gauze, Tail = Tail.Spade },
        new(Crawl, 0x565A9C, 0x3C8C90, Snout: Snout.Smile) { Back = Back.Shell, Top = Crests.Horn, Eyes = Eyes.Grumpy },
        new(Stand, 0x7880A8, 0x4C5078, Ears.Fox, Snout.Muzzle) { Tail = Tail.Brush, Marks = Marks.Cheeks, Outline = Outline.Shaggy },
        new(Sit, 0x8C8898, 0x646078, Ears.Horns, Snout.Tusks) { Back = Back.Wings, Outline = Outline.Block, Eyes = Eyes.Grumpy },
        new(Coil, 0x504460, 0xE090B8, Snout: Snout.Fangs) { Marks = Marks.Stripes, Outline = Outline.Flat },
        new(Ball, 0x5A5268, 0x423C50, Snout: Snout.Smile) { Back = Back.Spikes, Eyes = Eyes.Huge, Top = Hats.TopHat },
        new(Lie, 0x4C4C84, 0xD8D0F0, Ears.Cat) { Eyes = Eyes.Asleep, Tail = Tail.Thin, Top = Crests.Quiff },
        new(Stand, 0x544C64, 0xECE4F0, Ears.Round) { Marks = Marks.Blaze, Tail = Tail.Plume, Eyes = Eyes.Wink },
        new(Perch, 0x48507C, 0x343858, Snout: Snout.Beak) { Top = Crests.Quiff, Toy = Belongings.Key },
        new(Peek, 0x7C6480, 0xE8A8A8, Snout: Snout.Pig) { Eyes = Eyes.Glad, Top = Hats.PitHelmet },
        new(Ball, 0x9078B8, 0x64508C, Ears.Tufts, Snout.Beak) { Back = Back.Feathers, Eyes = Eyes.Huge, Marks = Marks.Heart },
        new(Crawl, 0xA85888, 0x74386C, Snout: Snout.Fangs) { Back = Back.Claws, Tail = Tail.Sting, Outline = Outline.Flat },
        new(Sit, 0x6C5C88, 0x4C4068, Ears.Round, Snout.Muzzle) { Eyes = Eyes.Grumpy, Top = Hats.Nightcap, Toy = Belongings.Teddy },
        new(Stand, 0xB0A0C0, 0x504868, Ears.Curls, Snout.Cow) { Back = Back.Wool, Eyes = Eyes.Asleep },
        new(Fly, 0xD8C0E8, 0x8C58C0, Ears.Feelers, Snout.Smile) { Back = Back.Butterfly, Top = Hats.Tiara, Outline = Outline.Shaggy },
        new(Cheer, 0x5C4894, 0xA6DB55, Ears.Horns, Snout.Teeth) { Back = Back.Wings, Tail = Tail.Spade, Top = Hats.Crown }
    ];

    /// <summary>
    /// Places 20 to 39, monsters 820 to 839; 20 / 20 up to 39 / 20 all give home 1, the sun.
    /// Monster 825 is the one pet in all five tables with the pose Hatch, which Painter reaches
    /// through its fallback arm. The Lie at place 24 has wool, so its trim is the colour of the
    /// fleece. Toys are at places 30, 31, 33 and 35. The last of these, the Perch with the clock,
    /// leaves 35 % 20 = 15 and so counts as rare as well.
    /// </summary>
    private static readonly Cub[] Light =
    [
        new(Sit, 0xF4E8CC, 0xE0B880, Ears.Lop, Snout.Buck) { Tail = Tail.Puff, Marks = Marks.Patch },
        new(Fly, 0xF4C848, 0x5C4430, Ears.Feelers, Snout.Smile) { Back = Back.Gauze, Marks = Marks.Stripes },
        new(Wade, 0xF8F0E0, 0xD8CCB4, Snout: Snout.Bill) { Eyes = Eyes.Grumpy, Top = Hats.Bow },
        new(Stand, 0xFAECE8, 0xF0A8C0, Ears.Cat, Snout.Cow) { Top = Crests.Unicorn, Back = Back.Mane, Tail = Tail.Brush },
        new(Lie, 0xE8C8A0, 0xFAF2DC, Ears.Floppy) { Back = Back.Wool, Top = Crests.Fleece },
        new(Hatch, 0xF8D858, 0xF0B840, Snout: Snout.Beak) { Top = Crests.Eggshell },
        new(Potted, 0xF8E8C0, 0xD8A840, Snout: Snout.Smile) { Outline = Outline.Block, Top = Crests.Flame, Eyes = Eyes.Asleep },
        new(Cheer, 0xD8C8B8, 0xE8A098, Ears.Saucers, Snout.Buck) { Tail = Tail.Thin },
        new(Potted, 0xF8C8D0, 0x80C0C8, Snout: Snout.Wide) { Outline = Outline.Cloud, Top = Crests.Cherry, Marks = Marks.Spots, Eyes = Eyes.Glad },
        new(Drift, 0xF8D050, 0xF0A830, Snout: Snout.Wide) { Outline = Outline.Star, Eyes = Eyes.Wink },
        new(Lie, 0xE8B868, 0xA87040, Ears.Floppy, Snout.Muzzle) { Tail = Tail.Brush, Marks = Marks.Blaze, Toy = Belongings.Wool },
        new(Stand, 0xF8ECD0, 0xD8A048, Ears.Horns, Snout.Cow) { Marks = Marks.Patch, Tail = Tail.Thin, Toy = Belongings.Bell },
        new(Fly, 0xF4B8A8, 0xFAF4E4, Ears.Cat, Snout.Pig) { Back = Back.Feathers, Tail = Tail.Curl, Top = Hats.Halo, Eyes = Eyes.Glad },
        new(Coil, 0xD8E4A0, 0xF8F0C0, Ears.Feelers, Snout.Smile) { Eyes = Eyes.Glasses, Marks = Marks.Spots, Toy = Belongings.Lantern },
        new(Drift, 0xECF0F4, 0x90C8E8, Snout: Snout.Smile) { Outline = Outline.Cloud, Eyes = Eyes.Asleep, Top = Crests.Sun },
        new(Perch, 0xF0C880, 0x58A090, Snout: Snout.Beak) { Top = Crests.Comb, Tail = Tail.Plume, Eyes = Eyes.Huge, Toy = Belongings.Clock },
        new(Sit, 0xD8D0D8, 0xE8B0A8, Ears.Saucers, Snout.Trunk) { Top = Hats.PartyHat, Tail = Tail.Thin },
        new(Wade, 0xF0C868, 0xB87838, Ears.Stalks, Snout.Cow) { Marks = Marks.Spots, Tail = Tail.Thin },
        new(Perch, 0xF8F0D8, 0xF0C040, Snout: Snout.Beak) { Tail = Tail.Fan, Top = Hats.Tiara, Eyes = Eyes.Wink },
        new(Sit, 0xF4D078, 0xF0A038, Ears.Round, Snout.Muzzle) { Back = Back.Petals, Top = Hats.Crown, Tail = Tail.Flame }
    ];

    /// <summary>
    /// Places 40 to 59, monsters 840 to 859, with the leaf as emblem. The border of the rare ones
    /// runs through here like this: monster 853, the Stand with antlers, leaves 53 % 20 = 13 and
    /// gets no collar, while 854, the Ball with the toadstool, leaves 14 and passes. Trunk draws
    /// only stripes, spots and a patch, so the cheeks at place 48 and the heart at place 55 have no
    /// effect there. Places 48 and 56 have toys.
    /// </summary>
    private static readonly Cub[] Earth =
    [
        new(Ball, 0xD8B888, 0x7C5838, Ears.Round) { Back = Back.Spikes, Top = Crests.Apple },
        new(Stand, 0x946844, 0x604028, Ears.Cat, Snout.Tusks) { Marks = Marks.Stripes, Tail = Tail.Curl },
        new(Creep, 0xB8C478, 0xB87040, Ears.Stalks, Snout.Smile) { Back = Back.Spiral, Eyes = Eyes.Asleep },
        new(Sit, 0xC87840, 0xA85828, Ears.Tufts, Snout.Buck) { Tail = Tail.Plume, Top = Crests.Acorn },
        new(Stand, 0x90B060, 0x7C6840, Snout: Snout.Smile) { Back = Back.Shell, Outline = Outline.Flat },
        new(Peek, 0xB89870, 0xF0E0C0, Ears.Long, Snout.Buck) { Eyes = Eyes.Wink },
        new(Coil, 0x78B048, 0xE8D860, Ears.Feelers, Snout.Wide) { Marks = Marks.Stripes },
        new(Lie, 0x8C6040, 0x68442C, Ears.Round, Snout.Muzzle) { Eyes = Eyes.Asleep, Tail = Tail.Puff, Top = Crests.Sprout },
        new(Ball, 0xE0A860, 0xF8ECD0, Ears.Round, Snout.Buck) { Marks = Marks.Cheeks, Eyes = Eyes.Glad, Toy = Belongings.Apple },
        new(Stand, 0x94988C, 0x6C7068, Ears.Round, Snout.Cow) { Top = Crests.Horn, Eyes = Eyes.Grumpy, Outline = Outline.Block, Tail = Tail.Thin },
        new(Potted, 0x68A058, 0xB86840, Snout: Snout.Smile) { Back = Back.Arms, Top = Crests.Flower, Marks = Marks.Spots },
        new(Lie, 0xE0A890, 0x7C5434, Ears.Floppy, Snout.Pig) { Marks = Marks.Patch, Tail = Tail.Curl, Eyes = Eyes.Glad },
        new(Crawl, 0x786858, 0xD04830, Ears.Feelers, Snout.Wide) { Back = Back.Shell, Marks = Marks.Spots },
        new(Stand, 0xC89860, 0xF4E4C0, Ears.Fox) { Top = Hats.Antlers, Marks = Marks.Spots, Tail = Tail.Puff },
        new(Ball, 0xECDCB8, 0xC8B488, Snout: Snout.Smile) { Top = Crests.Toadstool },
        new(Cheer, 0x886040, 0xE8C498, Ears.Saucers, Snout.Wide) { Marks = Marks.Heart, Tail = Tail.Thin, Top = Crests.Quiff },
        new(Sit, 0xA06C44, 0x5C4434, Ears.Round, Snout.Buck) { Tail = Tail.Paddle, Toy = Belongings.Logs, Eyes = Eyes.Patch },
        new(Cheer, 0x9C9888, 0x6C9848, Snout: Snout.Tusks) { Outline = Outline.Block, Marks = Marks.Patch, Top = Crests.Sprout, Eyes = Eyes.One },
        new(Potted, 0x88B850, 0xE87890, Snout: Snout.Teeth) { Back = Back.Petals, Top = Hats.Tiara },
        new(Sit, 0x58904C, 0xD8C060, Ears.Horns, Snout.Jaws) { Back = Back.Wings, Tail = Tail.Thick, Top = Hats.Crown }
    ];

    /// <summary>
    /// Places 60 to 79, monsters 860 to 879. Their emblem is the one sign that Homes leaves to
    /// Elements. The Cheer with the bomb is place 68, monster 868, and has the only toy of this
    /// home; 68 % 20 = 8, so it isn't rare. Places 65, 71, 74 and 77 are striped, and Trunk takes
    /// the colour of the stripes from the trim, so a trim close to the coat would make them hard to
    /// see.
    /// </summary>
    private static readonly Cub[] Fire =
    [
        new(Ball, 0xF49838, 0xF8D058, Snout: Snout.Wide) { Outline = Outline.Drop, Marks = Marks.Heart, Top = Crests.Flame },
        new(Lie, 0xD84830, 0xF8C040, Snout: Snout.Smile) { Outline = Outline.Flat, Marks = Marks.Spots, Tail = Tail.Thick, Top = Crests.Sprout },
        new(Potted, 0xF0A860, 0x6C6870, Ears.Round, Snout.Wide) { Top = Hats.Toque, Eyes = Eyes.Glad },
        new(Stand, 0xE87838, 0xFCE6C4, Ears.Fox, Snout.Muzzle) { Marks = Marks.Cheeks, Tail = Tail.Brush, Eyes = Eyes.Wink },
        new(Ball, 0xC88048, 0xFCE6B4, Ears.Long, Snout.Buck) { Marks = Marks.Blaze, Eyes = Eyes.Grumpy },
        new(Lie, 0xF0A048, 0xC05C28, Ears.Cat) { Marks = Marks.Stripes, Tail = Tail.Flame, Eyes = Eyes.Asleep },
        new(Coil, 0xE86038, 0xF8D060, Ears.Fins, Snout.Fangs) { Marks = Marks.Spots, Top = Hats.Fez },
        new(Stand, 0x984838, 0x5C3030, Ears.Horns, Snout.Cow) { Eyes = Eyes.Grumpy, Tail = Tail.Flame, Top = Crests.Quiff },
        new(Cheer, 0xD84C40, 0x70303C, Ears.Horns, Snout.Fangs) { Tail = Tail.Spade, Eyes = Eyes.Wink, Toy = Belongings.Bomb },
        new(Sit, 0x685458, 0xF08A34, Ears.Floppy, Snout.Muzzle) { Marks = Marks.Patch, Tail = Tail.Flame },
        new(Fly, 0xF8B040, 0xFCF0C0, Ears.Feelers, Snout.Wide) { Back = Back.Gauze, Tail = Tail.Flame, Eyes = Eyes.Huge },
        new(Crawl, 0xC86030, 0x84402C, Ears.Feelers, Snout.Teeth) { Marks = Marks.Stripes, Top = Hats.Bowler },
        new(Perch, 0xE04838, 0xF8C040, Snout: Snout.Beak) { Marks = Marks.Cheeks, Top = Crests.Quiff, Tail = Tail.Brush },
        new(Cheer, 0xF8E8D8, 0xB87040, Snout: Snout.Wide) { Outline = Outline.Block, Marks = Marks.Patch, Top = Crests.Flame, Eyes = Eyes.Glad },
        new(Sit, 0xD2503A, 0xF4BE50, Ears.Horns, Snout.Muzzle) { Back = Back.Wings, Tail = Tail.Flame, Marks = Marks.Stripes },
        new(Wade, 0xF09080, 0xB84848, Snout: Snout.Beak) { Top = Crests.Comb, Tail = Tail.Plume, Eyes = Eyes.Huge },
        new(Creep, 0xF08838, 0x584448, Ears.Stalks, Snout.Wide) { Back = Back.Spiral, Top = Crests.Flame },
        new(Stand, 0xF49430, 0x583028, Ears.Round, Snout.Fangs) { Marks = Marks.Stripes, Tail = Tail.Ringed, Outline = Outline.Shaggy },
        new(Cheer, 0xE8A048, 0xC83828, Ears.Round, Snout.Muzzle) { Back = Back.Mane, Tail = Tail.Flame, Top = Hats.Crown },
        new(Fly, 0xE85830, 0xF8B838, Snout: Snout.Beak) { Back = Back.Feathers, Tail = Tail.Fan, Top = Hats.FireCrown }
    ];

    /// <summary>
    /// Places 80 to 99, monsters 880 to 899, with home 4, which Emblem draws in its default case as
    /// the drop. The pose Swim occurs in this table alone, at places 86, 93, 96, 97 and 98, so a
    /// change to its painter touches just these five. The umbrella at place 88 is the only toy. The
    /// Coil with the ice crown is monster 899, the last that Cubs.Has accepts: an entry added after
    /// it would be place 100, monster 900, and be refused.
    /// </summary>
    private static readonly Cub[] Water =
    [
        new(Sit, 0x60B890, 0x388868, Snout: Snout.Wide) { Outline = Outline.Flat, Marks = Marks.Spots, Eyes = Eyes.Huge, Top = Crests.Flower },
        new(Crawl, 0xE88870, 0xC86050, Snout: Snout.Smile) { Back = Back.Claws, Outline = Outline.Flat, Top = Hats.Bow },
        new(Perch, 0x48608C, 0x34486C, Snout: Snout.Beak) { Marks = Marks.Heart, Top = Hats.Cap },
        new(Drift, 0xB0A8E8, 0xE8B8E0, Snout: Snout.Smile) { Marks = Marks.Spots, Eyes = Eyes.Glad },
        new(Creep, 0x8C94A8, 0x687088, Snout: Snout.Walrus) { Eyes = Eyes.Grumpy },
        new(Drift, 0x58B0B8, 0xE4F4F0, Snout: Snout.Wide) { Back = Back.Arms, Eyes = Eyes.Wink },
        new(Swim, 0xF0B050, 0x4890C8, Snout: Snout.Buck) { Back = Back.Fin, Marks = Marks.Stripes },
        new(Lie, 0x509880, 0x34705C, Snout: Snout.Jaws) { Back = Back.Spikes, Tail = Tail.Thick, Outline = Outline.Flat },
        new(Ball, 0x68B8E8, 0xC0E8F8, Snout: Snout.Smile) { Outline = Outline.Drop, Toy = Belongings.Umbrella },
        new(Sit, 0xE4F0F4, 0x88B8D8, Ears.Round, Snout.Muzzle) { Top = Hats.Nightcap, Eyes = Eyes.Asleep },
        new(Cheer, 0x8C8078, 0xE4DCC8, Ears.Round, Snout.Muzzle) { Marks = Marks.Cheeks, Tail = Tail.Thick, Eyes = Eyes.Glad, Top = Crests.Drop },
        new(Crawl, 0x6890D0, 0xF0D8B8, Ears.Stalks, Snout.Smile) { Back = Back.Spiral },
        new(Creep, 0xB8D4E0, 0x7898B0, Snout: Snout.Muzzle) { Marks = Marks.Spots, Top = Crests.Ball },
        new(Swim, 0x5080C0, 0x3C64A0, Snout: Snout.Smile) { Top = Crests.Spout, Eyes = Eyes.Glad },
        new(Wade, 0x68A8A0, 0x8C7058, Snout: Snout.Bill) { Eyes = Eyes.Patch, Top = Hats.Bicorne },
        new(Cheer, 0xF0C0C8, 0xE06890, Ears.Gills, Snout.Smile) { Outline = Outline.Flat, Tail = Tail.Paddle },
        new(Swim, 0x7890A8, 0x587088, Snout: Snout.Teeth) { Back = Back.Fin, Eyes = Eyes.Grumpy },
        new(Swim, 0xC8D890, 0x88B0A0, Snout: Snout.Pig) { Back = Back.Spikes, Eyes = Eyes.Huge, Marks = Marks.Spots },
        new(Swim, 0xA0C8E8, 0x7880D0, Snout: Snout.Wide) { Top = Crests.Unicorn, Marks = Marks.Spots, Eyes = Eyes.Wink },
        new(Coil, 0x48A8C0, 0xE8F4F8, Ears.Fins, Snout.Jaws) { Back = Back.Mane, Top = Hats.IceCrown }
    ];

    /// <summary>
    /// Has to stay below the five arrays. Static initialisers run from top to bottom, so further up
    /// it would spread arrays that are still null and the class would fail to load. The order of
    /// the spreads fixes the habitats and must match Homes.Names: place 45 skips 20 of Shadow and
    /// 20 of Light and lands on entry 5 of Earth, counted from 0, the Peek with the long ears. The
    /// total must stay equal to Cubs.Count.
    /// </summary>
    public static IReadOnlyList<Cub> All { get; } = [.. Shadow, .. Light, .. Earth, .. Fire, .. Water];
}
