/*
 * Builds cave-like rooms and a round portal out of drawing calls. Each room hands Vaulted a
 * number, a colour, an Interior and two callbacks, the first painting with ink and the second
 * placing lights. Order of painting is depth: what is drawn later covers what came before. The two
 * callbacks share no variables, so a light finds its lamp, torch or crystal only through matching
 * coordinates typed in both. PortalRing stands apart: it takes place, size and colours from its
 * caller and scales its shapes by radius.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Scenery.TreeKind;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

internal static partial class Dungeons
{
    private static Setting Catacombs() =>
        Vaulted(101, Palette.Hex(0x605E7C), new Interior(Bond.Brick, Palette.Hex(0x968890), Palette.Hex(0x7C7880), Ghostly, Exit.Right), ink =>
    {
        // Over the three rows (row + i * 2) % 3 gives 0 2 1, 1 0 2 and 2 1 0, so no row or column
        // repeats a filling.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3; i++)
                BoneNiche(ink, 920 + i * 300, 400 + row * 220, (row + i * 2) % 3);
        Coffin(ink, 660, 1060, 460, true);
        for (int i = 0; i < 4; i++)
            Skull(ink, 1600 + i * 50, 1010 - i % 2 * 44, 70);
        Web(ink, 690, 60, 380, 1);
        Stables.Torch(ink, 1750, 560);
    }, light => Burn(light, Torchlight, 1000, (1750, 500)));

    /// <summary>
    /// Draws one skull more than asked, so 0 still gives one, and a loose bone then fills the space
    /// beside it. With 2 they stand at x - 50, x + 2 and x + 54 in sizes 70, 64 and 58. The ledge
    /// comes last and overlaps whatever reaches below the sill.
    /// </summary>
    private static void BoneNiche(Ink ink, float x, float sill, int skulls)
    {
        ink.Paint(CutStone.Opening(x, sill, 100, 140), Palette.Hex(0x342C3C), Medium);
        CutStone.Arch(ink, x, sill - 40, 100, 24, Palette.Hex(0xA8A0A4));
        for (int i = 0; i <= skulls; i++)
            Skull(ink, x - 50 + i * 52, sill, 70 - i * 6);
        if (skulls == 0)
            Stables.Bone(ink, x + 40, sill - 14, 80, 8);
        ink.Paint(Form.Box(x - 130, sill, x + 130, sill + 20, 3), Palette.Hex(0xA8A0A4), Medium);
    }

    private static Setting Mines() =>
        Vaulted(102, Palette.Hex(0x5E5474), new Interior(null, Palette.Hex(0x8A7468), Palette.Hex(0x8A6C58), Torchlight, Exit.Left), ink =>
    {
        using (ink.Posed(-520, 0))
            new Road(Paving.Rails, 1070, 770, 24).Paint(ink, new(Sky.Night, default, Palette.Hex(0x8A6C58), Palette.Hex(0x94765E)));
        // Listed from far to near, so each frame overlaps the one behind. Size also sets the
        // shade: 1.1 - size darkens the farthest by 0.6 and the nearest not at all.
        foreach (var (x, foot, size) in new[] { (545f, 820f, 0.5f), (510f, 890f, 0.74f), (470f, 990f, 1.1f) })
            using (ink.Posed(x, foot, 0, size))
            {
                var wood = ((Tone)Palette.Oak).Darker(1.1f - size);
                foreach (int side in Sides)
                {
                    BuildingParts.Beam(ink, side * 270, -480, side * 170, -610, 18, wood);
                    // The posts lean outward, from 260 off the axis at the top to 290 at the foot.
                    // The crossbeam is painted after them and hides their upper ends.
                    ink.Board(new Patch(new(side * 260 - 30, -620), new(side * 260 + 30, -620), new(side * 290 + 34, 0), new(side * 290 - 34, 0))
                        .Turned, wood, Large, 4);
                }
                ink.Board(new(new(-340, -660), new(340, -672), new(340, -600), new(-340, -594)), wood, Large, 5);
            }
        Crystal(ink, 1640, 990, 420, Palette.Witch);
        Crystal(ink, 1330, 985, 190, Palette.Arcane);
        Crystal(ink, 1900, 1040, 170, Palette.Fel);
        using (ink.Posed(1060, 1010, 0, 3))
            Diggings.Cart(ink, 0, 0);
        HangingLamp(ink, 1100, 380, 46);
    }, light =>
    {
        Burn(light, Torchlight, 950, (1100, 380));
        light.Lamp(1640, 800, 560, Palette.Witch, 0.5f);
    });

    private static Setting Grotto() =>
        Vaulted(104, Palette.Hex(0x56587C), new Interior(null, Palette.Hex(0x6C7888), Palette.Hex(0x94806A), Palette.Sky, Exit.Right), ink =>
    {
        var lagoon = Form.Blob(1960, 770, 1960, 770, 2080, 770, 2080, 770, 2300, 900, 2560, 1020, 2100, 1080, 1540, 1040, 1760, 950);
        ink.Paint(lagoon, Palette.Hex(0x4A8CA0), new(6, 0, 8, 0));
        QuestPlaces.Afloat(ink, 2040, 980, 1.5f);
        Skull(ink, 2110, 730, 80);
        Hoard(ink, 1160, 1020, 520);
        Chest(ink, 860, 1060, 300, true);
        Props.Barrel(ink, 600, 1050, 150, 180, Palette.Oak, true);
        Stables.Torch(ink, 1060, 600);
    }, light =>
    {
        Burn(light, Torchlight, 900, (1060, 540));
        light.Shaft(Form.Poly(1500, -20, 1700, -20, 2200, 1020, 1700, 1020), Palette.Hex(0xA8D0E0), 0.14f, 20, true);
    });

    private static Setting Magma() =>
        Vaulted(107, Palette.Hex(0x645064), new Interior(null, Palette.Hex(0x5E4A56), Palette.Hex(0x64505A), Palette.Ember, Exit.Left), ink =>
    {
        // The width grows with the square of t: 46 at 0, 63.5 at 0.5 and 116 at 1, so the fall
        // spreads mostly near the pool.
        var fall = Form.Ribbon(Form.Line(1560, 300, 1540, 480, 1570, 720, 1560, 990).Resample(24), t => 46 + 70 * t * t);
        ink.Paint(Form.Oval(1560, 310, 110, 70).Wobble(2, 12, 50), Palette.Bog, Large);
        ink.Merge(Lava, new(7, 18, 9, 0), fall,
            Form.Blob(500, 756, 500, 756, 540, 756, 540, 756, 520, 820, 600, 890, 720, 960, 1000, 975, 1500, 950, 2000, 990, 2400, 1040, 1700, 1080,
            900, 1060, 520, 1010, 470, 900, 450, 820).Wobble(1, 7, 60));
        ink.Strands(Form.Line(1530, 320, 1510, 560, 1480, 970), Form.Line(1590, 320, 1590, 560, 1640, 970), 9, 11, Lava.Light);
        // The remainders by 3, 4 and 2 repeat together only after 12 steps, so no two of the 11
        // crusts share the same offsets and size.
        for (int i = 0; i < 11; i++)
            ink.Paint(Form.Oval(600 + i * 136, 985 + i * 5 + i % 3 * 12, 26 + i % 4 * 12, 9 + i % 2 * 4).Wobble(i, 4, 20), Palette.Wine, Fine);
        foreach (var (x, size) in new[] { (1380f, 150f), (1760f, 200f), (1900f, 110f) })
            Land.Rock(ink, x, 1010, size, Palette.Hex(0x5A444C));
        foreach (var (x, height) in new[] { (1100f, 400f), (1010f, 290f), (1190f, 230f), (1070f, 140f), (940f, 110f) })
        {
            Tone basalt = Palette.Hex(0x6E5460);
            ink.Paint(Form.Box(x - 48, 970 - height, x + 48, 970, 4), basalt, new(6, 34, 5, 0.3f));
            // The six-sided top is centred on the column's upper edge, so its lower half has to be
            // painted over the shaft.
            ink.Paint(Form.Poly(x - 48, 970 - height, x - 20, 952 - height, x + 26, 952 - height, x + 48, 970 - height, x + 20, 988 - height, x - 26,
                988 - height), basalt.Lighter(0.4f), Medium);
        }
    }, light =>
    {
        light.Lamp(1560, 700, 1000, Hot, 0.9f);
        light.Lamp(1100, 1010, 1300, Hot, 0.7f, 0.4f);
        light.Haze(1280, 1000, 1100, Palette.Ember, 0.2f, 0.25f);
    });

    public static void PortalRing(Ink ink, float x, float y, float radius, Tone stone, SKColor heart)
    {
        ink.Paint(Form.Oval(x, y, radius * 0.84f, radius), Palette.Mix(heart, Palette.Night, 0.4f), Large);
        for (int i = 1; i < 5; i++)
            ink.Fill(Form.Oval(x, y, radius * (0.84f - i * 0.16f), radius * (1 - i * 0.19f)), Palette.Fade(Palette.InkNight, 0.36f));
        for (int i = 0; i < 5; i++)
        {
            // 1.26 is close to a fifth of a full turn in radians, which spreads the five arms
            // evenly.
            float turn = i * 1.26f;
            var line = Form.Line([.. Enumerable.Range(0, 12).SelectMany(k =>
            {
                // Twelve points, each 0.4 radians further round, run from 0.1 to 0.815 of the
                // radius, which keeps the arm inside the dark oval.
                var (s, c) = MathF.SinCos(turn + k * 0.4f);
                float r = radius * (0.1f + k * 0.065f);
                return new[] { x + c * r * 0.9f, y + s * r };
            })]);
            // The width is zero at t = 0, greatest at about two thirds and nearly closed at t = 1,
            // where the sine is taken of 3.0.
            ink.Paint(Form.Ribbon(line, t => radius * 0.06f * t * MathF.Sin(0.2f + t * 2.8f)),
                i % 2 == 0 ? Palette.Lit(heart, 1.2f) : heart, Finish.Bare);
        }
        int stones = 17;
        for (int i = 0; i < stones; i++)
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / stones);
            // SinCos wants radians and Posed gets degrees, hence two formulas for one angle. The
            // stones reach in to roughly 0.83 of the radius sideways and 0.97 upright, just enough
            // to hide the rim of the oval.
            using (ink.Posed(x + c * radius * 0.96f, y + s * radius * 1.1f, i * 360f / stones))
            {
                ink.Paint(Form.Blob(-radius * 0.13f, -radius * 0.2f, radius * 0.13f, -radius * 0.22f, radius * 0.14f, radius * 0.2f,
                    -radius * 0.13f, radius * 0.19f).Wobble(i, 4, 24), stone.Lighter(i % 3 * 0.12f), Large);
                if (i % 3 == 0)
                    ink.Rune(0, 0, radius * 0.17f, i, Palette.Mix(heart, Palette.Cream, 0.6f), heart);
            }
        }
    }

    private static Setting Hoards() => Vaulted(122, Palette.Hex(0x62566E),
        new Interior(null, Palette.Hex(0x74686C), Palette.Hex(0x84684C), Palette.Teal, Exit.Left), ink =>
    {
        Statue(ink, 40, 1420, 860, 760, Palette.Hex(0xA86A50));
        Hoard(ink, 1420, 1020, 1100);
        Hoard(ink, 2000, 1100, 520);
        Chest(ink, 900, 1050, 230, true);
        Stables.Torch(ink, 930, 560);
        foreach (float x in new[] { 700f, 1180, 1660 })
            Skull(ink, x, 1070, 66);
    }, light =>
    {
        // As in the other rooms with a torch, the light sits 60 above the point given to Torch:
        // 560 - 60 = 500.
        Burn(light, Torchlight, 900, (930, 500));
        light.Lamp(1280, 950, 1300, Palette.Hex(0xD8A850), 0.8f, 0.6f);
        light.Haze(1280, 900, 600, Palette.Gold, 0.2f, 0.5f);
    });
}
