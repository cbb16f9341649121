/*
 * Paints a stretch of battlements by day or night and lights it in the same callback. The scene is
 * built from back to front: sky, mountains, town, parapet, walkway, and then the things that stand
 * on it. The helpers draw one object each from the point where it meets the ground, and share no
 * state. Flags, axes and lamps are placed by numbers that match the merlons, the rack and the
 * braziers, so moving one means moving its partner.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>The wall that the city guard stands on. Nothing has ever happened here, and that is what they are paid for.</summary>
internal static class CityWall
{
    public static Setting Wall(bool isNight) => new(260, isNight ? Palette.Hex(0x66608C) : Palette.Hex(0x8A8276), (ink, light) =>
    {
        Tone stone = isNight ? Palette.Hex(0x9A8E9C) : Palette.Hex(0xA79C90);
        (isNight ? Sky.Night : Sky.Noon).Paint(ink, 760, 5);
        Distance.Mountains(ink, 800, 230, isNight ? Palette.Hex(0x5C5C92) : Palette.Hex(0xA9B4B0), true, 4);
        Roofs(ink, isNight);
        ink.Masonry(new(new(-20, 800), new(2580, 800), new(2580, 1010), new(-20, 1010)), stone, 3, 140, Medium);
        // Merlons 170 wide every 300 leave gaps of 130. They reach down to 812, past the parapet's
        // top at 800, so no sky shows between them.
        for (float x = -40; x < 2600; x += 300)
        {
            ink.Masonry(new(new(x, 660), new(x + 170, 660), new(x + 176, 812), new(x - 6, 812)), stone.Lighter(0.1f), 2, 88, Medium);
            ink.Paint(Form.Box(x - 14, 636, x + 186, 674, 6), stone.Lighter(0.25f), Large);
        }
        // Only the floor of this interior is painted. The bend covers that one statement, so tower
        // and furniture stay unbent.
        using (ink.Bent(Interior.Bend))
            new Interior(Bond.Ashlar, default, stone.Darker(0.35f).Base, default, Exit.None).PaintFloor(ink);
        House.Tower(ink, 2300, 1010, 420, 760, stone, Palette.Hex(0x5E4A6E), 0, isNight);
        Arch(ink, 2300, 1008, 170, 260, Palette.Hex(0x2A2034), stone.Lighter(0.2f));
        Brazier(ink, 560, 1110, 190);
        Brazier(ink, 1990, 1110, 170);
        // The flags rise from merlons: one begins at 260, so its middle is 345, and another at
        // 1760 has its middle at 1845.
        House.Flag(ink, 345, 640, 230, Palette.Brick);
        House.Flag(ink, 1850, 640, 210, Palette.Ochre);
        Rack(ink, 1742, 1026);
        using (ink.Posed(1700, 900, -8))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 33, 0.8f);
        using (ink.Posed(1780, 900, 6))
            WeaponIcon.InHand(ink, WeaponKind.Axe, 24, 0.8f);
        Bell(ink, 740, 1030);
        Table(ink, 900, 1110);
        Props.SleepingCat(ink, 1530, 1080, 120, Palette.Ochre);
        Props.Barrel(ink, 130, 1130, 160, 180, Palette.Oak);
        // The same x as the two braziers. At night their light reaches 1000 instead of 420 and is
        // over twice as strong.
        foreach (var (x, y) in new[] { (560f, 930f), (1990f, 930f) })
        {
            light.Lamp(x, y, isNight ? 1000 : 420, Palette.Hex(0xD88440), isNight ? 0.95f : 0.4f);
            light.Haze(x, y, 220, Palette.Ember, isNight ? 0.4f : 0.15f);
        }
        light.Lamp(1010, 170, 1400, isNight ? Palette.Hex(0x8890C8) : Palette.Hex(0xB89A68), 0.5f);
        // Falls in the tower's archway, which stands at the same x.
        if (isNight)
            light.Lamp(2300, 900, 400, Palette.Hex(0xC89048), 0.6f);
        light.Gloom(0, 1440, 800, 0.5f);
        light.Gloom(2560, 1440, 800, 0.5f);
    });

    /// <summary>For an alarm. A bird has nested on it.</summary>
    private static void Bell(Ink ink, float x, float foot)
    {
        // The top is fixed, so foot changes only the length of the post; at foot 1030 it is 600
        // long, from 430 on, plus the 20 that stand above the beam.
        const float top = 430;
        ink.CastShadow(x, foot, 60, 12, 0.5f);
        ink.Paint(Form.Ribbon(Form.Line(x, top + 130, x + 96, top + 26), _ => 11), Palette.Walnut, Medium);
        ink.Board(new Patch(new(x - 18, top - 20), new(x + 18, top - 20), new(x + 22, foot), new(x - 22, foot)).Turned, Palette.Oak, Large, 2);
        ink.Stroke(Form.Line(x + 170, top + 20, x + 170, top + 70), 10, null, 1, 1);
        ink.Board(new(new(x - 40, top), new(x + 236, top - 4), new(x + 236, top + 30), new(x - 40, top + 34)), Palette.Oak, Large, 2);
        // Comes before the bell, which then hides where the rope begins.
        ink.Stroke(Form.Line(x + 170, top + 170, x + 176, top + 270, x + 168, top + 350), 8, Palette.ParchmentDark, 1, 1);
        GameIcon.On(ink, Sign.Bell, x + 170, top + 120, 160);
        // Eggs before nest: they reach down to top - 17 and the nest up to top - 32, so their
        // lower halves sink into it.
        foreach (float egg in (float[])[-14, 14])
            ink.Paint(Form.Oval(x + 170 + egg, top - 34, 13, 17), Palette.Cream, Fine);
        ink.Paint(Form.Oval(x + 170, top - 16, 48, 16).Tufts(3, 14, 7), Palette.Pine, Fine);
    }

    /// <summary>What the axes lean against.</summary>
    private static void Rack(Ink ink, float x, float foot)
    {
        ink.CastShadow(x, foot, 150, 16, 0.5f);
        foreach (int side in Sides)
            ink.Paint(Form.Box(x + side * 118 - 12, foot - 230, x + side * 118 + 12, foot, 3), Palette.Walnut, Medium);
        // The rails come after the uprights and jut out beyond them, 146 against 118. The cast
        // gives the bracketed list a type to loop over.
        foreach (float top in (float[])[foot - 196, foot - 40])
            ink.Board(new(new(x - 146, top), new(x + 146, top), new(x + 146, top + 30), new(x - 146, top + 30)), Palette.Oak, Large, 2);
    }

    private static void Table(Ink ink, float x, float foot)
    {
        ink.CastShadow(x, foot, 130, 16, 0.5f);
        foreach (int side in Sides)
            ink.Paint(Form.Box(x + side * 84 - 11, foot - 110, x + side * 84 + 11, foot, 3), Palette.Walnut, Medium);
        // Wider in front than behind, 244 against 212, so that one sees onto the top. It ends 6
        // below the upper ends of the legs and covers them.
        ink.Board(new(new(x - 106, foot - 140), new(x + 106, foot - 140), new(x + 122, foot - 104), new(x - 122, foot - 104)), Palette.Oak, Large,
            3);
        Props.Mug(ink, x - 56, foot - 124, 74, Palette.Pine);
        ink.Sheet(new(new(x + 4, foot - 140), new(x + 86, foot - 142), new(x + 96, foot - 116), new(x - 2, foot - 114)), 2, Fine);
    }

    /// <summary>The town below, asleep or pretending to work.</summary>
    private static void Roofs(Ink ink, bool isNight)
    {
        ReadOnlySpan<SKColor> roofs = [Palette.Brick, Palette.Denim, Palette.Hex(0x9A8E46), Palette.Clay, Palette.Hex(0x7A5A80)];
        // The far row first. The near one stands 130 lower with larger houses and less haze, moved
        // 170 aside to fill the gaps; the parapet later hides its feet.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 8; i++)
            {
                // Stands in for chance, so the town is the same by day and night. House 4 is 100 +
                // 148 % 50 = 148 high in the far row; the 3 gives the two houses of a column
                // different roofs.
                int number = i + row * 3;
                House.Paint(ink, 60 + i * 330 + row * 170, 700 + row * 130,
                    new(150 + row * 60, 100 + number * 37 % 50 + row * 60, Palette.Hex(0xD8BE90), roofs[number % roofs.Length])
                    {
                        Side = number % 3 == 0 ? -1 : 1, Depth = 90 + row * 40, Lean = number % 2 - 0.4f, Stone = 0, Lit = isNight,
                        Haze = 0.4f - row * 0.3f
                    });
            }
    }

    private static void Brazier(Ink ink, float x, float y, float size)
    {
        ink.CastShadow(x, y, size * 0.7f, size * 0.12f, 0.5f);
        foreach (int s in Sides)
            ink.Paint(Form.Ribbon(Form.Line(x + s * size * 0.14f, y - size * 0.6f, x + s * size * 0.46f, y), _ => size * 0.045f),
                Palette.Iron, Medium);
        // The flames start at 0.72 of size and the bowl spans 0.5 to 0.9, so painting the bowl
        // afterwards hides their base.
        ink.Flames(x, y - size * 0.72f, size * 0.9f, size * 1.15f);
        ink.Paint(Form.Blob(x - size * 0.5f, y - size * 0.9f, x - size * 0.5f, y - size * 0.9f, x + size * 0.5f, y - size * 0.9f,
            x + size * 0.5f, y - size * 0.9f, x + size * 0.3f, y - size * 0.5f, x - size * 0.3f, y - size * 0.5f), Palette.Iron, Large);
        // Four slots, 0.08 of size wide and 0.17 apart, run from -0.3 to 0.29 and so sit evenly in
        // the bowl.
        for (int i = 0; i < 4; i++)
            ink.Fill(Form.Box(x - size * 0.3f + i * size * 0.17f, y - size * 0.8f, x - size * 0.22f + i * size * 0.17f, y - size * 0.64f, 3),
                Palette.Ember);
    }
}
