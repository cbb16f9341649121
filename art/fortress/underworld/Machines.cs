/*
 * Paints three working buildings: a gold pit with a winch, a still that draws souls into jars, and
 * a clock tower. Each public method works out a few heights from the level first and hangs its
 * parts on them, so that what belongs together rises together. Extras join at fixed levels, and
 * their place in the sequence decides what they cover. The smaller parts below take a position and
 * a size and know nothing of the building, except that a few are given the level.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Fortress.PitParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>The buildings of the underworld that make something: gold, souls and time.</summary>
internal static class Machines
{
    public static void GoldPit(Ink ink, int level)
    {
        Slab(ink, 170 + level * 4);
        if (level >= 10)
            Mint(ink, level);
        // The top of the frame, from which wheel, rope, bucket and lamp are measured: -201 at
        // level 1, -300 at level 10. From level 10 the whole pit moves 30 to the left to make room
        // for the mint.
        float top = -190 - level * 11, x = level >= 10 ? -44 : -14;
        // These are the two rear legs. The front pair follows after the bucket, so that the wheel,
        // the pit and the bucket stand between them.
        foreach (int side in Sides)
            Beam(ink, x + side * 84 + 30, -80, x + side * 30 + 22, top - 8, 8, Palette.Walnut);
        if (level >= 5)
            Wheel(ink, x + 10, top - 14, 34 + level * 1.6f, level >= 13 ? Palette.Gold : Palette.Bronze);
        Drum(ink, x, -26, 112, 52, PitParts.Wall, 26);
        ink.Paint(Form.Oval(x, -78, 90, 17), Palette.Ember, new(4, 0, 0, 0));
        ink.Paint(Form.Blob(x - 78, -74, x - 78, -74, x - 30, -92 - level, x + 16, -96 - level * 1.4f, x + 78, -74, x + 78, -74, x, -62)
            .Tufts(level, 15, 5, round: true), Palette.Gold, Fine);
        Rope(ink, x + 4, top, x + 4, top + 66);
        // The load comes before the bucket, whose rim hides its lower half. Both hang where the
        // rope ends.
        ink.Paint(Form.Oval(x + 4, top + 70, 32, 15).Tufts(1, 13, 5, round: true), Palette.Gold, Fine);
        ink.Paint(Form.Blob(x - 32, top + 72, x - 32, top + 72, x + 4, top + 80, x + 40, top + 72, x + 40, top + 72, x + 30, top + 116,
            x - 22, top + 116), Iron, Medium);
        foreach (int side in Sides)
            Beam(ink, x + side * 118, -24, x + side * 32, top, 10);
        Beam(ink, x - 62, top + 16, x + 66, top + 14, 10, Palette.Pine);
        if (level >= 3)
            Lamp(ink, x - 66, top + 30, Palette.Candle);
        // One bar for each level after the first, up to ten at level 11.
        for (int bar = 0; bar < Math.Min(10, level - 1); bar++)
        {
            // Stacks the bars in rows of 4, 3, 2 and 1. The term row * (9 - row) / 2 is the number
            // of bars in the rows below: 0, 4, 7 and 9. Bar 5 is in row 1 at place 1, so its left
            // edge is 66 + 36 + 18 = 120; the 18 is half a step, which sets each bar over a joint.
            int row = bar switch { < 4 => 0, < 7 => 1, < 9 => 2, _ => 3 }, place = bar - row * (9 - row) / 2;
            float left = 66 + place * 36 + row * 18;
            Box(ink, left, left + 32, 8 - row * 17, -8 - row * 17, Palette.Gold, 18);
        }
        if (level >= 7)
            Cart(ink, -164, 8);
        foreach (var (aside, y) in new[] { (-40f, -112f), (44f, -100f), (10f, top + 56) })
            ink.Spark(x + aside, y, 17, Palette.Cream);
    }

    public static void Extractor(Ink ink, int level)
    {
        Slab(ink, 176 + level * 3);
        // The flask grows upwards only. Its centre rises by 0.86 of the radius while its oval
        // reaches down 0.94, so the lower edge stays near -111 and keeps sitting in the copper
        // ring. At level 10 the radius is 88, the centre about -194 and the neck about -306, where
        // the pipe begins.
        float radius = 66 + level * 2.2f, middle = -118 - radius * 0.86f, neck = middle - radius - 24;
        if (level >= 10)
            Tank(ink, -172, 130 + level * 10);
        if (level >= 6)
            Flask(ink, 74, -150, 46, 1);
        Pipe(ink, Form.Line(-46, neck + 14, -24, neck - 30, 80, neck - 24, 150, neck + 50, 152, -190), 10, Copper);
        // One coil more for every third level, each 20 above the last, up to five from level 12
        // on.
        for (int coil = 0; coil < Math.Min(5, 1 + level / 3); coil++)
            Pipe(ink, Form.Line(124, -158 - coil * 20, 152, -150 - coil * 20, 182, -170 - coil * 20), 9, Copper);
        Pipe(ink, Form.Line(152, -150, 152, -112), 7, Copper);
        Block(ink, -136, 30, -10, -104, PitParts.Wall);
        Opening(ink, -54, -12, 38, 70, Palette.Brick);
        ink.Flames(-52, -14, 56, 56);
        Drum(ink, -38, -114, 62, 16, Copper);
        Flask(ink, -42, middle, radius, 1 + level / 4);
        if (level >= 8)
        {
            ink.Paint(Form.Oval(-116, -74, 22, 22), Palette.Brass, Fine);
            ink.Paint(Form.Oval(-116, -74, 14, 14), Palette.Cream, Finish.Flat);
            ink.Stroke(Form.Line(-116, -74, -106, -84), 5, Palette.Brick, 1, 0.4f);
        }
        if (level >= 13)
            foreach (float aside in new[] { -110f, 20 })
                GameIcon.On(ink, Sign.Soul, aside, neck - 40 + aside * 0.1f, 46);
        (float X, float Foot, float Height)[] jars =
            [(152, -24, 74), (98, -6, 58), (198, -8, 56), (146, 10, 48), (-168, -4, 56), (54, 14, 42), (-126, 14, 42), (-202, 4, 40)];
        // The order of the table is the order in which jars arrive, one at every odd level: one at
        // levels 1 and 2, two at 3, all eight at 15. It is also the order of painting, so a new
        // jar covers its neighbours.
        foreach (var (x, foot, height) in jars.Take((level + 1) / 2))
            SoulJar(ink, x, foot, height);
    }

    public static void Clock(Ink ink, int level)
    {
        Slab(ink, 160 + level * 4);
        // The dial's centre sits half a radius above the case, so the face overlaps its upper edge
        // at any size. Level 10 gives a top of -220, a radius of 78 and a face at -259.
        float top = -170 - level * 5, radius = 62 + level * 1.6f, face = top - radius * 0.5f;
        if (level >= 10)
            Halo(ink, face, radius + 50, level);
        (float X, float Y, float Radius, Tone Metal)[] gears =
            [(108, -84, 54, Copper), (-104, -130, 56, Palette.Bronze), (136, -170, 42, Palette.Steel), (-150, -206, 34, Palette.Brass),
                (176, -104, 30, Palette.Brass)];
        // One gear at first and one more for every third level, all five from level 12. They are
        // painted before the case, which hides part of them.
        foreach (var gear in gears.Take(1 + level / 3))
            Halls.Gear(ink, gear.X, gear.Y, gear.Radius, (int)(gear.Radius / 6), gear.Metal);
        Box(ink, -104, 76, -8, -34, Palette.Brass, 40);
        Box(ink, -78, 52, -38, top, Palette.Denim, 38);
        foreach (float x in new[] { -72f, 46 })
            Pipe(ink, Form.Line(x, -40, x, top + 6), 7, Palette.Brass);
        // The height grows with the case and leaves 54 free above the opening: at level 10 it is
        // 120, which reaches from -46 to -166.
        Opening(ink, -13, -46, 42, -top - 100, Palette.Arcane);
        GameIcon.On(ink, Sign.Hourglass, -11, -94, 86);
        // The two bells lean outwards and are placed by the radius, so they stay on the rim as the
        // dial grows. The dial comes later and covers their lower edges.
        if (level >= 5)
            foreach (int side in Sides)
                using (ink.Posed(side * radius * 0.68f - 4, face - radius * 0.86f, side * 36))
                    ink.Paint(Form.Blob(-38, 6, -38, 6, -24, -26, 24, -26, 38, 6, 38, 6), Palette.Gold, Medium);
        ink.Paint(Form.Oval(8, face - 7, radius, radius), ((Tone)Palette.Brass).Darker(1), Medium);
        Dial(ink, -12, face, radius);
        if (level >= 2)
        {
            Pipe(ink, Form.Line(-78, -84, -128, -86, -134, -64), 6, Copper);
            GameIcon.On(ink, Sign.Tavern, -132, -28, 62);
        }
        if (level >= 7)
            Props.Barrel(ink, 146, 6, 62, 74, Palette.Oak, shadow: false);
        if (level >= 12)
            Dial(ink, -190, -40, 32);
    }

    /// <summary>Where the gold is counted, with a chimney for where it is melted.</summary>
    private static void Mint(Ink ink, int level)
    {
        // Wall and roof hang on this height, and the chimney stands on it. Chimney and flames are
        // painted first, so that the roof covers the foot of the chimney.
        float top = -110 - level * 7;
        Drum(ink, 170, top, 18, 110, Rock, 20);
        ink.Flames(170, top - 108, 34, 50);
        Block(ink, 50, 180, -44, top, PitParts.Wall, 36);
        Roof(ink, 34, 226, top + 4, top - 62, 50, level >= 14 ? Palette.Gold : Palette.Wine);
        Opening(ink, 128, top + 90, 22, 60, Palette.Candle);
    }

    private static void Cart(Ink ink, float x, float foot)
    {
        // The gold comes first, so that the side of the cart hides all but the heap above the rim.
        ink.Paint(Form.Oval(x + 8, foot - 62, 42, 20).Tufts(3, 14, 6, round: true), Palette.Gold, Fine);
        ink.Gem(x + 14, foot - 76, 12, Palette.Brick);
        ink.Paint(Form.Poly(x + 40, foot - 58, x + 58, foot - 66, x + 48, foot - 22, x + 32, foot - 14), Iron.Darker(0.8f), Finish.Flat);
        ink.Paint(Form.Poly(x - 42, foot - 58, x + 40, foot - 58, x + 32, foot - 14, x - 34, foot - 14), Palette.Rust, Fine);
        foreach (int side in Sides)
            ink.Rivet(x + side * 20, foot - 12, 13, Iron);
    }

    private static void Flask(Ink ink, float x, float y, float radius, int souls)
    {
        Drum(ink, x, y - radius * 0.86f, radius * 0.3f, radius * 0.36f, Copper);
        ink.Paint(Form.Oval(x, y, radius, radius * 0.94f), Glass, new(5.5f, radius * 0.2f, 6, 0));
        ink.Fill(Form.Oval(x - 3, y, radius * 0.74f, radius * 0.68f), Palette.Fade(Palette.Arcane, 0.4f));
        ink.Fill(Form.Oval(x - 3, y, radius * 0.46f, radius * 0.42f), Palette.Fade(Palette.Cream, 0.3f));
        (float X, float Y, float Size)[] places = [(0, -0.1f, 0.9f), (-0.52f, 0.14f, 0.5f), (0.5f, 0.16f, 0.52f), (0.04f, 0.52f, 0.4f)];
        // Places and sizes are fractions of the radius, so the souls keep their arrangement in a
        // flask of any size. Take stops at the four places, even when more souls are asked for.
        foreach (var soul in places.Take(souls))
            GameIcon.On(ink, Sign.Soul, x + soul.X * radius, y + soul.Y * radius, soul.Size * radius);
        ink.Stroke(Form.Line(x - radius * 0.8f, y - radius * 0.14f, x - radius * 0.64f, y - radius * 0.52f, x - radius * 0.3f, y - radius * 0.76f),
            radius * 0.09f, Palette.Cream);
    }

    private static void Tank(Ink ink, float x, float height)
    {
        Pipe(ink, Form.Line(x, -40 - height, x + 20, -76 - height, x + 110, -50 - height), 7, Copper);
        Drum(ink, x, -40, 38, 30, Copper);
        Drum(ink, x, -70, 33, height - 50, Glass);
        // A soul every 52 up the glass: a height of 230 gives three, at -100, -152 and -204. The
        // remainder keeps the sign of y, so they sway to the left by 2, 5 and 1.
        for (float y = -100; y > -height; y -= 52)
            GameIcon.On(ink, Sign.Soul, x + y % 7, y, 40);
        // The glass starts at -70 and is height - 50 tall, so it ends where this lid begins.
        Drum(ink, x, -20 - height, 38, 22, Copper);
    }

    /// <summary>
    /// All parts scale with the height. The glass takes 0.8 of it, and the lid starts at that same
    /// point, so the two figures must change together.
    /// </summary>
    private static void SoulJar(Ink ink, float x, float foot, float height)
    {
        Drum(ink, x, foot - 4, height * 0.38f, height * 0.8f, Glass);
        Drum(ink, x, foot - 4 - height * 0.8f, height * 0.26f, height * 0.14f, Palette.Brass);
        GameIcon.On(ink, Sign.Soul, x, foot - height * 0.36f, height * 0.6f);
    }

    /// <summary>A ring with one light for each level from the tenth on, at both sides.</summary>
    private static void Halo(Ink ink, float y, float radius, int level)
    {
        ink.Hoop(Form.Oval(-4, y, radius, radius), 19, 11, Copper.Base);
        // Counts from the top of the ring to both sides in steps of 0.3 radians. Level 10 gives
        // -1, 0 and 1, so three lights, and level 15 gives thirteen; the one at the top belongs to
        // neither side.
        for (int i = 9 - level; i <= level - 9; i++)
            ink.Gem(-4 + radius * MathF.Sin(i * 0.3f), y - radius * MathF.Cos(i * 0.3f), 13, Palette.Arcane);
    }

    /// <summary>It has thirteen hours, and one hand that has been to tomorrow and back.</summary>
    private static void Dial(Ink ink, float x, float y, float radius)
    {
        // Everything after this is drawn for a radius of 100 and scaled to the one wanted, so the
        // strokes get thinner with it. The small dial of radius 32 is drawn at 0.32.
        using var _ = ink.Posed(x, y, 0, radius / 100);
        ink.Paint(Form.Oval(0, 0, 100, 100), Palette.Brass, Large);
        ink.Fill(Form.Oval(0, 0, 80, 80), Palette.Hex(0x8CC0C4));
        ink.Fill(Form.Oval(5, 6, 73, 72), Palette.Hex(0xE4F8EC));
        ink.Contour(Form.Oval(0, 0, 80, 80), 5);
        // The 360f keeps the division from being cut to whole degrees: the marks stand about 27.7
        // degrees apart, and the thirteenth step would close the circle exactly.
        for (int hour = 0; hour < 13; hour++)
            ink.Stroke(Form.Line(0, -72, 0, -58).Turn(hour * 360f / 13, 0, 0), 6, null, 1, 1);
        ink.Stroke(Form.Line(0, 0, -14, -28, 8, -40, -6, -64), 10, Palette.Brick, 1, 0.3f);
        ink.Stroke(Form.Line(0, 0, 44, 22), 11, null, 1, 0.4f);
        ink.Rivet(0, 0, 9, Palette.Brass);
    }
}
