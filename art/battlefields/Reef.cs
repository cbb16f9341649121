/*
 * Paints an underwater scene from back to front: water, a whale behind a veil, ridges, sand, the
 * wreck, then rocks, growth and animals, and last the light. Seabed holds the order and calls the
 * helpers for the single things, which share the colours of Bed and draw from the dice of the ink.
 * A new draw from the dice therefore changes whatever is painted after it. Kelp also serves the
 * sunken world of Portals.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>The bottom of the sea, where a ship has gone down under full sail.</summary>
internal static class Reef
{
    /// <summary>
    /// The land of this scene. Its near colour is the sand, both of the ground and of the heap at
    /// the wreck, and its leaf colour is the kelp, wherever that is painted.
    /// </summary>
    private static readonly Land Bed = new(Sky.Noon, Palette.Hex(0x5C9CB0), Palette.Hex(0xC8BC90), Palette.Hex(0xE0D0A0))
    {
        Leaf = Palette.Hex(0x3E8A6E)
    };
    private static readonly SKColor Deep = Palette.Hex(0x2E6088), Shallow = Palette.Hex(0x74BCC8);

    public static Setting Seabed() => new(244, Palette.Hex(0x6C8494), (ink, light) =>
    {
        // From shallow at the top to deep at 1000, and a little past every edge, so that no border
        // shows.
        ink.Fill(Form.Box(-20, -20, 2580, 1470), Shallow, Deep, new(0, 0), new(0, 1000));
        var line = ink.LineColor;
        // The line colour is kept by the ink, so it stays changed for the whale and the ridges
        // until it is set back below, before the near things.
        ink.LineColor = Palette.Mix(line, Deep, 0.7f); // the water takes the ink out of far lines
        using (ink.Posed(420, 560))
            Features.Put(ink, Deeps.Whale, new Beast(1, Mood.Calm, ink.Dice) { Temper = Temper.Sleepy }, 0, 0, 0.8f);
        // The veil lets about a third of the whale through. The ridges come after it, as their
        // colours are already those of the distance.
        ink.Fill(Form.Box(-20, -20, 2580, 1000), Palette.Fade(Palette.Hex(0x5496AE), 0.66f)); // and he is far away
        foreach (var (y, tone) in new[] { (780f, 0x4C88A4u), (870f, 0x447C94u) })
            Sky.Ridge(ink, y, 60, Palette.Hex(tone), (int)y, 1200, rocky: true, line: 2);
        ink.LineColor = line;
        ink.Paint(Form.Blob(-40, 1480, -40, 1480, -40, 960, 500, 930, 1280, 980, 2000, 930, 2600, 950, 2600, 1480, 2600, 1480), Bed.Near,
            new(5, 0, 8, 0));
        Bed.Drifts(ink, 960);
        Wreck(ink);
        Land.Crag(ink, Form.Poly(-40, 1020, -40, 420, 90, 380, 230, 470, 290, 640, 420, 740, 470, 900, 560, 1020).Wobble(2, 16, 60),
            Palette.Hex(0x5E7C90), Palette.Hex(0x5E9A7A));
        // The cave goes on top of the crag, and the eyes on top of its darkness, 30 to either side
        // of its middle at 190.
        ink.Paint(CutStone.Opening(190, 1010, 110, 260).Wobble(2, 9, 50), Palette.Hex(0x1C3448), Large);
        foreach (int side in Sides)
            ink.Eye(190 + side * 30, 880, 22, Palette.Candle, Palette.InkNight, 0.3f);
        foreach (var (x, y, size, tone) in new[]
        {
            (480f, 1040f, 250f, Palette.Rose), (640f, 1060f, 150f, Palette.Pumpkin), (2440f, 1050f, 330f, Palette.Witch),
                (2260f, 1090f, 170f, Palette.Ochre),
            (1200f, 990f, 110f, Palette.Rose)
        })
            Coral(ink, x, y, size, tone);
        foreach (var (x, y, size) in new[] { (360f, 1070f, 110f), (2560f, 1130f, 190f), (1090f, 1000f, 80f) })
            Land.Rock(ink, x, y, size, Palette.Hex(0x6E8C96));
        foreach (var (x, y, tall) in new[] { (60f, 1110f, 620f), (130f, 1130f, 470f), (740f, 1010f, 300f), (790f, 1020f, 220f),
            (2520f, 1120f, 760f), (2370f, 1100f, 520f) })
            Kelp(ink, x, y, tall);
        School(ink, 1010, 470);
        Features.Put(ink, Waters.Turtle, new Beast(0, Mood.Calm, ink.Dice) { Temper = Temper.Learned }, 1180, 880, 0.4f, -8);
        Chest(ink, 900, 1090, 150, true);
        // Halving the height lays the starfish flat on the sand. Each of the ten corners gives two
        // numbers, and the polygon takes them as one flat list.
        foreach (var (x, y, turn) in new[] { (680f, 1200f, 10f), (1990f, 1180f, 40f) })
            using (ink.Posed(x, y, turn, 1, 0.5f))
                ink.Paint(Form.Poly([.. Enumerable.Range(0, 10).SelectMany(Ray)]).Wobble(1, 2, 20), Palette.Pumpkin, Medium);
        for (int i = 0; i < 34; i++)
        {
            // They rise in strings from the cave and the wreck.
            float up = i / 34f, r = 5 + 13 * ink.Dice.Unit();
            // Even numbers rise from the cave, odd ones from the wreck, and the string widens on
            // its way up. Number 17 has up = 0.5: it floats around 1840 with a spread of 80, at a
            // height of 410.
            ink.Contour(Form.Oval((i % 2 == 0 ? 230 : 1840) + ink.Dice.Around(0, 50 + 60 * up), 800 - 780 * up, r, r), 4,
                Palette.Fade(SKColors.White, 0.7f));
        }
        // Each shaft is 90 wide at the surface and leans left as it falls, widening to 230 for the
        // first and 330 for the last.
        for (int i = 0; i < 6; i++)
            light.Shaft(Form.Poly(260 + i * 380, -20, 350 + i * 380, -20, 170 + i * 420, 1500, -60 + i * 400, 1500),
                Palette.Hex(0xC8F4F0), 0.09f, 26, true);
        light.Lamp(1180, 60, 1700, Palette.Hex(0x98C8C8), 0.6f);
        light.Lamp(1280, 1180, 1000, Palette.Hex(0x98B0A0), 0.4f, 0.5f);
        light.Haze(1280, 960, 1700, Palette.Hex(0x4C8CA4), 0.3f, 0.12f);
        // Both lower corners darken, which keeps the eye in the middle.
        light.Gloom(0, 1440, 900, 0.6f);
        light.Gloom(2560, 1440, 900, 0.6f);
    });

    /// <summary>
    /// Corners lie 36 degrees apart, far and near in turn, which makes five arms: corner 0 is at
    /// 62, 0 and corner 1 at about 21, 15.
    /// </summary>
    private static IEnumerable<float> Ray(int corner)
    {
        var (sin, cos) = MathF.SinCos(corner * MathF.PI / 5);
        float reach = corner % 2 == 0 ? 62 : 26;
        return [cos * reach, sin * reach];
    }

    private static void Wreck(Ink ink)
    {
        ink.CastShadow(1880, 990, 560, 50);
        // The clip is set before the pose, so its box is measured in the picture and not turned
        // and enlarged with the ship. It cuts the hull off at 1040.
        using (ink.Within(Form.Box(1200, 0, 2560, 1040)))
        using (ink.Posed(1840, 950, 13, 2.7f))
            QuestPlaces.Ship(ink, 0, 0, 1);
        Tone sand = Bed.Near;
        // Sand in the colour of the ground covers the cut edge of the hull, so the ship seems sunk
        // into it. The heap has no outline of its own; the stroke after it draws only the crest,
        // through the same points.
        ink.Paint(Form.Blob(1350, 1060, 1350, 1060, 1520, 985, 1760, 1010, 1980, 990, 2240, 1020, 2400, 1090, 2400, 1090, 1900, 1120), sand,
            Finish.Bare);
        ink.Stroke(Form.Line(1420, 1030, 1520, 985, 1760, 1010, 1980, 990, 2240, 1020, 2340, 1060), 7);
    }

    /// <summary>Boughs with round ends, the hind ones darker.</summary>
    private static void Coral(Ink ink, float x, float y, float size, Tone tone)
    {
        ink.CastShadow(x, y, size * 0.5f, size * 0.08f);
        // From the outside in, so that the upright middle bough ends up in front.
        foreach (int i in new[] { 0, 4, 1, 3, 2 })
        {
            // Outer boughs lean 0.6 and reach 70 percent of the size, the next 85 and the middle
            // one all of it, before the dice vary this a little.
            float lean = (i - 2) * 0.3f, height = size * (1 - MathF.Abs(lean) * 0.5f) * ink.Dice.Range(0.85f, 1.1f), half = size * 0.07f;
            SKPoint fork = new(x + lean * size * 0.6f, y - height * 0.5f), tip = new(x + lean * size * 1.3f, y - height);
            // The twig leaves to the right on odd boughs and to the left on even ones.
            int side = i % 2 * 2 - 1;
            ink.Merge(tone.Darker(MathF.Abs(lean) * 0.5f), size > 200 ? Large : Medium,
                Form.Ribbon(Form.Line(fork.X, fork.Y, fork.X + side * half * 2.4f, fork.Y - height * 0.1f, fork.X + side * half * 2.8f,
                    fork.Y - height * 0.3f)
                    .Resample(9), _ => half * 0.7f),
                Form.Oval(fork.X + side * half * 2.8f, fork.Y - height * 0.3f, half, half),
                Form.Ribbon(Form.Line(x + lean * size * 0.15f, y + 4, fork.X, fork.Y, tip.X, tip.Y).Resample(14), t => half * (1.2f - 0.3f * t)),
                Form.Oval(tip.X, tip.Y, half * 1.2f, half * 1.2f));
        }
    }

    /// <summary>
    /// The foot stays at x, y, while the dice move the middle by the sway and the tip by twice as
    /// much.
    /// </summary>
    public static void Kelp(Ink ink, float x, float y, float tall)
    {
        float sway = ink.Dice.Around(0, 50);
        var stem = Form.Line(x, y, x + 30 + sway, y - tall * 0.35f, x - 24 + sway, y - tall * 0.7f, x + 20 + sway * 2, y - tall);
        // A blade at every 46 of the height, none at the foot or the tip: 300 gives six, at 0.15
        // to 0.92 of the stem. At 46 or less only the stem is left.
        for (int i = 1; i < tall / 46; i++)
        {
            var (at, angle) = stem.Along(i * 46 / tall);
            // A blade is drawn pointing up, so 90 degrees turn it along the stem, and 52 more or
            // less spread it to alternate sides.
            using var _ = ink.Posed(at.X, at.Y, angle + 90 + (i % 2 == 0 ? 52 : -52));
            ink.Paint(Form.Blob(0, 0, 0, 0, 15, -36, 0, -92, 0, -92, -15, -36), Blade(i), Fine);
        }
        // The stem comes last and covers the feet of the blades.
        ink.Stroke(stem, 11, ((Tone)Bed.Leaf).Dark, 1, 0.3f);
    }

    private static SKColor Blade(int number) => number % 3 == 0 ? Palette.Lit(Bed.Leaf, 0.5f) : Bed.Leaf;

    /// <summary>They all swim one way, but for the one who forgot something.</summary>
    private static void School(Ink ink, float x, float y)
    {
        for (int i = 0; i < 11; i++)
        {
            float size = ink.Dice.Range(0.7f, 1.15f);
            // Rows of four, each 80 lower and 50 farther right, with every second fish 26 lower.
            // The heads point left; the negative width mirrors number 6.
            using var _ = ink.Posed(x + i % 4 * 130 + i / 4 * 50, y + i / 4 * 80 + i % 2 * 26, -8, i == 6 ? -size : size, size);
            ink.Paint(Form.Blob(30, 0, 30, 0, 66, -26, 66, -26, 56, 0, 66, 26, 66, 26), Palette.Ochre, Fine);
            var body = Form.Blob(-46, 2, -20, -24, 16, -20, 38, 0, 16, 20, -20, 24);
            ink.Paint(body, Palette.Rose, Medium);
            // The stripe is taller than the fish, and the clip trims it to the body.
            using (ink.Within(body))
                ink.Fill(Form.Box(-8, -40, 8, 40), Palette.Wine);
            ink.Fill(Form.Oval(-27, -4, 6, 7), Palette.Ink);
        }
    }
}
