/*
 * Builds the scene of the muster hall, with its row of banners and trophies, its podium and its
 * light. MusterHall returns a RoomScene made of a painting callback, a lighting callback and a
 * dictionary of parts, one great banner for each calling. One array of callings feeds both the row
 * on the wall and the parts, and its order settles sign, place and part name together. The
 * remaining methods draw single pieces from the back forward, so their order of calls is also
 * their order of depth.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Rooms;

/// <summary>Where new heroes are looked over: a banner and a weapon for each calling, and a podium in the light.</summary>
internal static partial class Halls
{
    private static RoomScene MusterHall()
    {
        // The order of the callings below carries meaning. An index picks the sign as Sign.Warrior
        // + index and names the part as index + 1, so a calling moved in this list also changes
        // its sign, its place on the wall and its key.
        const float middle = 1280, bannerHalf = 340;
        (Tone Cloth, string Weapon)[] callings =
        [
            (Palette.Brick, "itm1_3_2_1"), (Palette.Royal, "itm1_6_3_2"), (Palette.Fir, "itm1_9_4_3"), (Palette.Soot, "itm1_10_5_1"),
            (Palette.Denim, "itm1_7_2_1"), (Palette.Wine, "itm1_23_3_1"), (Palette.Plum, "itm1_21_4_3"), (Palette.Moss, "itm1_24_5_2"),
            (Palette.Ochre, "itm1_27_2_2")
        ];
        var chamber = new Chamber(Walls.Plaster, Palette.Hex(0xC4AC88), Floors.Flags, Palette.Hex(0x9A8670))
        {
            Panels = 0.8f, Posts = [-5.1f, 5.1f]
        };
        return new(63, Palette.Hex(0x645864), chamber, ink =>
        {
            chamber.Paint(ink);
            foreach (var (i, (cloth, weapon)) in callings.Index())
            {
                // The division is between integers: 9 / 2 is 4, so the fifth banner hangs exactly
                // at 1280, the first at 296 and the last at 2264. An even number of callings would
                // hang half a step to the left.
                float x = middle + (i - callings.Length / 2) * 246;
                Banner(ink, x, 236, 150, 290, cloth, Sign.Warrior + i);
                Trophy(ink, x, 660, cloth, weapon);
            }
            Podium(ink, middle, 1078);
            foreach (float x in new[] { 130f, 2430f })
                Stables.Torch(ink, x, 560);
            Props.Barrel(ink, 2250, 1090, 170, 210, Palette.Hex(0x8A5530));
            Props.Stool(ink, 2020, 1120, 140, Palette.Hex(0x8A5530));
            Props.SleepingCat(ink, 660, 1110, 150, Palette.Hex(0xC8803C));
            ink.Below(() => Practice(ink, 2200, 2110));
        }, light =>
        {
            // One warm light falls on whoever stands on the podium; the other callings hang in the half-dark.
            light.Lamp(middle, 620, 820, Palette.Hex(0xE8B070), 0.8f);
            light.Lamp(middle, 1080, 760, Palette.Hex(0xE0A058), 0.8f, 0.4f);
            light.Shaft(Form.Poly(1280, -734, 1740, 1090, 820, 1090), Palette.Hex(0xFFE8B0), 0.14f, 18, true);
            foreach (float x in new[] { 130f, 2430f })
            {
                light.Lamp(x, 500, 420, Palette.Hex(0xD08848), 0.7f);
                light.Haze(x, 500, 180, Palette.Ember, 0.35f);
            }
            foreach (int side in Sides)
                light.Gloom(middle + side * 800, 460, 620, 0.62f);
        })
        {
            // Keys run from "banner/1" to "banner/9", one above the index. The rectangle is 860 to
            // 1700 across and 110 to 1010 down, and has to hold what GreatBanner draws: the knobs
            // of the rod reach 398 from the middle, and the shadow of the tips ends at 980. A
            // longer or wider banner needs a larger rectangle.
            Parts = callings.Index().ToDictionary(calling => $"banner/{calling.Index + 1}", calling => new RoomPart(
                new((int)(middle - bannerHalf) - 80, 110, (int)(middle + bannerHalf) + 80, 1010),
                (ink, _) => GreatBanner(ink, middle, 150, bannerHalf, calling.Item.Cloth, Sign.Warrior + calling.Index))
            { Rare = true })
        };
    }

    /// <summary>A barrel of blunt swords. Even so, one is missing a point.</summary>
    private static void Practice(Ink ink, float x, float y)
    {
        // The swords come before the barrel, which then hides whatever part of them lies inside
        // it. Half a turn is added to each small tilt.
        foreach (var (aside, turn, kind) in new[] { (-70f, -14f, 2), (0, 4, 7), (66, 16, 12), (-16, -5, 19) })
            using (ink.Posed(x + aside, y - 410, 180 + turn))
                WeaponIcon.InHand(ink, WeaponKind.Sword, kind, 1);
        Props.Barrel(ink, x, y, 340, 370, Palette.Hex(0x7A4E30), lid: 0.24f);
    }

    /// <summary>It hangs behind a head, so its signs run down both sides and stand over the middle.</summary>
    private static void GreatBanner(Ink ink, float x, float top, float half, Tone cloth, Sign sign)
    {
        const float length = 740;
        float foot = top + length;
        // The lower edge has two tips, 70 below the foot and half way out on each side. The inset
        // leaves the top edge where it is and draws in the sides and the foot. With a top of 150
        // the foot is at 890 and the tips at 960; an inset of 24 lifts the tips to 926.4.
        Form Cloth(float inset) => Form.Poly(x - half + inset, top, x + half - inset, top, x + half - inset, foot - inset,
            x + half / 2, foot + 70 - inset * 1.4f, x, foot - inset, x - half / 2, foot + 70 - inset * 1.4f, x - half + inset, foot - inset);
        ink.Fill(Cloth(0).Move(16, 20), Palette.Fade(Palette.Ink, 0.35f));
        ink.Drape(Cloth(0), cloth, Form.Line(x - half * 0.9f, top + 8, x - half * 0.9f, foot - 10),
            Form.Line(x + half * 0.9f, top + 8, x + half * 0.9f, foot - 10), 6, Large);
        ink.Contour(Cloth(24), 9, Palette.Gold);
        GameIcon.On(ink, sign, x, top + 84, 130);
        foreach (int side in Sides)
            for (int row = 0; row < 4; row++)
                GameIcon.On(ink, sign, x + side * half * 0.76f, top + 110 + row * 172, 96);
        // The rod goes on after the cloth, because it covers the upper edge, where the gold
        // contour also runs straight across.
        ink.Paint(Form.Box(x - half - 34, top - 18, x + half + 34, top + 14, 12), Palette.Brass, Medium);
        foreach (int side in Sides)
            ink.Paint(Form.Oval(x + side * (half + 34), top - 2, 24, 24), Palette.Gold, Medium);
    }

    /// <summary>A weapon on a plaque of wood and cloth; x, y is its middle.</summary>
    private static void Trophy(Ink ink, float x, float y, Tone cloth, string weapon)
    {
        ink.Fill(Plaque(x + 8, y + 12, 96), Palette.Fade(Palette.Ink, 0.28f));
        ink.Paint(Plaque(x, y, 96), Palette.Hex(0x8A5530), Large);
        // A radius of 78 on a plaque of 96 leaves a rim of wood. Mixing in linen makes the cloth
        // paler than the banner above it, which uses the same tone.
        ink.Paint(Plaque(x, y - 2, 78), Palette.Mix(cloth.Base, Palette.Linen, 0.45f), Fine);
        Item(ink, weapon, x, y - 4, 176);
        foreach (int side in Sides)
            ink.Paint(Form.Oval(x + side * 82, y - 84, 7, 7), Palette.Brass, Fine);

        // The outline is taller than it is wide: for r = 96 it reaches about 104 above the middle
        // and 115 below. Its parameters hide those of Trophy, which lets the shadow, the wood and
        // the cloth each pass their own middle and size.
        static Form Plaque(float x, float y, float r) =>
            Form.Blob(x - r, y - r, x - r, y - r, x, y - r * 1.08f, x + r, y - r, x + r, y - r, x + r * 0.94f, y + r * 0.4f,
                x, y + r * 1.2f, x, y + r * 1.2f, x - r * 0.94f, y + r * 0.4f);
    }

    /// <summary>Two round steps of stone under a red cloth; x, y is where the feet stand.</summary>
    private static void Podium(Ink ink, float x, float y)
    {
        ink.Fill(Form.Oval(x + 10, y + 50, 510, 72), Palette.Fade(Palette.Ink, 0.3f));
        // The lower, wider step has to come first, since the upper one stands on it and covers its
        // middle. The cloth follows last.
        Step(y + 22, 480, 66);
        Step(y - 8, 410, 56);
        ink.Paint(Form.Oval(x, y - 10, 366, 46), Palette.Wine, Medium);
        ink.Contour(Form.Oval(x, y - 10, 336, 38), 6, Palette.Gold);

        void Step(float top, float width, float depth)
        {
            const float rise = 24;
            // The side of the step is the same oval moved down by the rise. The top is painted
            // after the joints and leaves only the front of that side in view.
            ink.Paint(Form.Oval(x, top + rise, width, depth), Palette.Hex(0x8E7E70), Large);
            for (int joint = -4; joint <= 4; joint++)
            {
                // Angles run from -1.24 to 1.24 radians, where the cosine stays positive, so the
                // joints keep to the front edge. For the last joint of the lower step, 480 wide
                // and 66 deep, that is about 454 across and 21 down.
                float angle = joint * 0.31f, across = x + width * MathF.Sin(angle), down = top + depth * MathF.Cos(angle);
                ink.Stroke(Form.Line(across, down, across, down + rise), 4, Palette.Fade(Palette.Ink, 0.6f), 1, 1);
            }
            ink.Paint(Form.Oval(x, top, width, depth), Palette.Hex(0xBCAA92), Large);
        }
    }
}
