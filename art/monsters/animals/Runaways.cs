/*
 * Paints one-off monsters as stacks of shapes on an Ink canvas, one static method to a picture,
 * with the Beast supplying the temper and mood that vary it. Nothing is kept between calls.
 * Standing or Posed opens a coordinate scope that must stay open until the last shape placed in it
 * is down. After that, the order of calls is the depth: far limbs first, then body, head and face,
 * with later shapes covering the roots of earlier ones. In the Standing pictures x runs either
 * side of 0, y grows downwards, and standing feet end near 470.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Monsters;

/// <summary>Beasts of which there is only one.</summary>
internal static class Runaways
{
    /// <summary>Monster 513: "Beelzebull".</summary>
    public static void Bullfly(Ink ink, Beast b)
    {
        Tone hide = Hex(0x58506C), wing = Hex(0xB8CCD0);
        using var _ = Standing(ink, 150);
        foreach (int side in Sides)
        {
            // The hind wing comes first and the larger front wing covers it. For a true mirror
            // image both the turn and the horizontal scale take the sign of side; flipping only
            // the scale would leave the two sides tilted unevenly.
            foreach (var (turn, size) in new[] { (34f, 1f), (-8f, 1.25f) })
                using (ink.Posed(side * 60, 230, side * turn, side * size, size))
                {
                    var sail = Form.Blob(0, 0, 70, -100, 160, -130, 204, -70, 160, 10, 60, 36);
                    ink.Paint(sail, wing, Mass);
                    for (int i = 0; i < 3; i++)
                        ink.Stroke(Form.Line(10, 0, 80, -30 - i * 16, 170, -100 + i * 44), 4, wing.Dark, 1, 0.3f);
                }
            for (int i = 0; i < 3; i++)
            {
                // Each arm ends lower and further in than the one above: 120, 96 and 72 from the
                // middle, at y 390, 424 and 458. The hoof box starts 10 above that point, so it
                // covers the end of the limb.
                ink.Limb(hide.Darker(0.3f), 13, 8, 0, side * 50, 330 + i * 20, side * (130 - i * 20), 340 + i * 26, side * (120 - i * 24),
                    390 + i * 34);
                ink.Paint(Form.Box(side * (120 - i * 24) - 15, 380 + i * 34, side * (120 - i * 24) + 15, 404 + i * 33, 5), Soot, Trim);
            }
        }
        ink.Paint(Form.Blob(-96, 300, 0, 250, 96, 300, 80, 390, 0, 444, -80, 390).Tufts(3, 30, 12, 0, 0.4f), hide, Mass);
        for (int i = 0; i < 3; i++)
            ink.Stroke(Form.Line(-70 + i * 9, 356 + i * 27, 0, 372 + i * 27, 70 - i * 9, 356 + i * 27), 13, Gold, 0.6f, 0.6f);
        foreach (int side in Sides)
        {
            ink.Horn(Form.Line(side * 80, 150, side * 160, 140, side * 166, 64), 23, Bone, 3);
            ink.Paint(Form.Blob(side * 90, 190, side * 150, 176, side * 170, 210, side * 110, 226), hide.Darker(0.2f), Detail);
        }
        ink.Paint(Form.Oval(0, 210, 120, 104).Tufts(5, 30, 9, 0, 0.5f), hide, Mass);
        Eyes(ink, b, -4, 178, 40, hide, Brick);
        ink.Paint(Form.Oval(-6, 260, 76, 44), Rose, Detail);
        Nostrils(ink, -6, 250, 30, 11, 8);
        ink.Hoop(Form.Oval(-6, 290, 22, 24), 14, 7, Gold);
        Wear(ink, b, 0, 112, 0.9f);
    }

    /// <summary>Monster 1329: "The Rat Trio".</summary>
    public static void RatPack(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        // List order is depth: the outer two come first, and the middle rat, larger and 12 lower,
        // is drawn over them. He alone keeps the temper of b.
        foreach (var (x, cloth, temper) in new[] { (-144f, Wine, Temper.Sly), (150f, Fir, Temper.Startled), (0f, Royal, b.Temper) })
        {
            var rat = Person.Who(Visage.Mouse, Physique.Lanky, Attire.Tails, cloth);
            // The cast binds before the division, so Variant comes from whole numbers: x -144
            // gives 6 / 100 = 0, x 150 gives 300 / 100 = 3 and x 0 gives 150 / 100 = 1. Moving a
            // rat can therefore change its variant too. The with expression makes a copy and
            // leaves b as it was.
            Put(ink, rat, b with { Temper = temper, Variant = (int)(x + 150) / 100 }, x, x == 0 ? 474 : 462, x == 0 ? 0.86f : 0.72f);
        }
    }

    /// <summary>Monster 574: "The Winged Whine".</summary>
    public static void Mosquito(Ink ink, Beast b)
    {
        Tone skin = Hex(0x8A6C7C), belly = Hex(0xB84848), wing = Hex(0xC4D4D0);
        using var _ = Standing(ink, 150);
        foreach (var (turn, size) in new[] { (-34f, 0.86f), (2f, 1f) })
            using (ink.Posed(56, 220, turn, size))
            {
                ink.Paint(Form.Blob(0, 0, -36, -110, 0, -210, 54, -170, 60, -70), wing, Mass);
                ink.Stroke(Form.Line(6, -10, 0, -100, 14, -180), 4, wing.Dark, 1, 0.3f);
            }
        // Here side shifts a leg instead of mirroring it: the feet of the first pair land at x
        // -162 and 30, and each later pair 60 further right. The negative side is the far one and
        // gets the darker skin.
        for (int i = 0; i < 3; i++)
            foreach (int side in Sides)
                ink.Limb(skin.Darker(side < 0 ? 0.35f : 0), 9, 5, 0, 30 + i * 20, 270, side * 60 + i * 56 - 40, 236 + i * 26,
                    side * 84 + i * 62 - 50, 380, side * 96 + i * 60 - 66, 466);
        var tail = Form.Blob(50, 250, 110, 234, 204, 310, 236, 420, 236, 420, 150, 410, 70, 330);
        ink.Paint(tail, belly, Mass);
        // The stripes run past the edge of the tail, and Within trims them to its outline. The
        // scope ends with the loop, so the shapes after it are not clipped.
        using (ink.Within(tail))
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(130 + i * 30, 220 + i * 42, 110 + i * 30, 290 + i * 36, 70 + i * 34, 340 + i * 36), 13, skin.Base, 1, 1);
        ink.Paint(Form.Oval(40, 252, 66, 58).Tufts(2, 26, 10), skin, Mass);
        ink.Horn(Form.Line(-110, 220, -170, 262, -240, 316), 13, Steel, 0);
        ink.Paint(Form.Oval(-60, 184, 80, 72), skin.Lighter(0.2f), Mass);
        foreach (int side in Sides)
            ink.Limb(skin, 6, 4, 0, -60 + side * 26, 120, -66 + side * 54, 70, -76 + side * 90, 64);
        Eyes(ink, b, -68, 168, 33, skin, Brick);
        // A calm beast gets a flatter mouth, 15 against 21 across; in other moods both radii are
        // 21 and the mouth is round.
        ink.Maw(Form.Oval(-36, 232, 21, b.Mood == Mood.Calm ? 15 : 21), 0, 0, 0);
        Wear(ink, b, -56, 116, 0.7f);
    }

    /// <summary>Monster 523: "The Golden Calf, Grown".</summary>
    public static void GoldenCalf(Ink ink, Beast b)
    {
        Tone gold = Gold, pale = gold.Lighter(0.5f);
        using var _ = Standing(ink, 220);
        // The plinth is two slabs that overlap by 4. The top of the upper one, 412, is also where
        // the calf's legs end, so neither can be moved without the other.
        ink.Paint(Form.Box(-200, 436, 210, 470, 5), Stone, Mass);
        ink.Paint(Form.Box(-180, 412, 190, 440, 5), Plaster, Detail);
        ink.Limb(gold.Darker(0.2f), 9, 6, 0, 170, 230, 216, 230, 220, 300, 204, 340);
        ink.Paint(Form.Oval(202, 350, 17, 26), gold.Darker(0.4f), Detail);
        foreach (var (x, shade) in new[] { (-50f, 0.4f), (104f, 0.4f), (-94f, 0f), (146f, 0f) })
            ink.Metal(Form.Poly(x - 26, 300, x + 30, 300, x + 18, 386, x + 24, 412, x - 24, 412, x - 17, 386), gold.Darker(shade), Detail);
        ink.Metal(Form.Blob(-140, 250, -60, 186, 60, 212, 160, 196, 196, 260, 170, 340, 40, 350, -90, 350), gold, Mass);
        ink.Metal(Form.Blob(20, 200, 20, 200, 100, 200, 100, 200, 112, 300, 112, 300, 16, 304, 16, 304), Brick, Detail);
        ink.Gem(62, 250, 21, Arcane);
        foreach (int side in Sides)
        {
            // The head sits around x -120, so side is applied about that centre and not about 0:
            // the horns start at -170 and -70.
            ink.Horn(Form.Line(-120 + side * 50, 110, -120 + side * 104, 90, -120 + side * 96, 30), 19, Cream, 2);
            ink.Metal(Form.Blob(-120 + side * 60, 140, -120 + side * 120, 118, -120 + side * 130, 160, -120 + side * 70, 172), gold.Darker(0.2f),
                Detail);
        }
        ink.Metal(Form.Blob(-190, 120, -120, 86, -50, 120, -60, 220, -80, 280, -160, 280, -184, 220), gold, Mass);
        ink.Metal(Form.Oval(-122, 262, 72, 42), pale, Detail);
        Nostrils(ink, -122, 250, 28, 10, 7);
        ink.Stroke(Form.Line(-166, 278, -120, 288, -76, 274), 6, null, 0.6f, 0.6f);
        Eyes(ink, b, -124, 168, 28, gold, Brick);
        Wear(ink, b, -118, 94, 0.85f);
    }

    /// <summary>Monster 563: "The Stampede".</summary>
    public static void Stampede(Ink ink, Beast b)
    {
        Tone dust = Hex(0xC4A078);
        (float X, float Y, Tone Hide, Temper Temper)[] herd =
        [
            (96, 180, Hex(0x7A5040), Temper.Startled),
            (-30, 150, Hex(0x54485C), Temper.Mad),
            (-100, 270, Hex(0x9A5C40), b.Temper),
            (66, 290, Hex(0x6C5C50), Temper.Worried)
        ];
        using var _ = Standing(ink, 230);
        foreach (var (x, y, r) in new[] { (190f, 250f, 70f), (200f, 350f, 74f), (130f, 130f, 44f), (170f, 180f, 54f) })
            Puff(ink, x, y, r, dust);
        // Beasts later in the list are painted over earlier ones. The one at x -100 is special:
        // the test below knows him by that exact number and gives him the headgear, and his entry
        // is the one that takes b.Temper. His x can't be changed in the list alone.
        foreach (var (x, y, hide, temper) in herd)
        {
            using var head = ink.Posed(x, y, -6);
            foreach (int side in Sides)
                ink.Horn(Form.Line(side * 46, -34, side * 92, -44, side * 94, -92), 17, Bone, 2);
            ink.Paint(Form.Blob(-74, -40, 0, -66, 74, -40, 60, 40, 40, 92, -44, 92, -62, 40), hide, Mass);
            ink.Paint(Form.Oval(-4, 72, 56, 32), hide.Lighter(0.8f), Detail);
            Nostrils(ink, -4, 64, 22, 8, 6);
            Eyes(ink, b with { Temper = temper }, -4, -4, 23, hide, Ochre);
            if (x == -100)
                Wear(ink, b, 0, -50, 0.8f);
        }
        // The herd is drawn as heads only, and this lighter dust fills the space below them. The
        // loose legs come after it, so that they seem to stick out of the cloud.
        foreach (var (x, y, r) in new[] { (-196f, 400f, 46f), (-120f, 420f, 58f), (-20f, 410f, 62f), (80f, 416f, 64f), (176f, 420f, 60f) })
            Puff(ink, x, y, r, dust.Lighter(0.3f));
        foreach (var (x, y, turn) in new[] { (-160f, 392f, 40f), (-60f, 436f, -8f), (40f, 400f, 24f), (130f, 440f, -20f) })
            using (ink.Posed(x, y, turn))
            {
                ink.Limb(Walnut, 17, 14, 0, 20, -46, 0, 0);
                ink.Paint(Form.Blob(-26, 26, -26, 26, -17, -8, 17, -8, 22, 26, 22, 26), Soot, Detail);
            }
    }

    /// <summary>Monsters 1216 and 1331: "The Web Designer" and "Webcam Wendy".</summary>
    public static void WebSpinner(Ink ink, Beast b)
    {
        Tone hide = b.Pick(Hex(0x74588C), Hex(0xA85C4C));
        // The shadow is cast in canvas coordinates before the origin moves to 256, 250; after
        // Posed it would shift along with it. With the origin there, the web can be worked out as
        // rings around 0, 0.
        ink.CastShadow(262, 470, 150, 20, 0.45f);
        using var _ = ink.Posed(256, 250);
        for (int ring = 1; ring < 5; ring++)
            for (int i = 0; i < 9; i++)
            {
                // SinCos returns the sine first, hence s before c. A step of 0.698 radians is a
                // ninth of a turn, so nine of them, 6.282, close the ring. The radius grows from
                // 54 to 216.
                var ((s, c), (s2, c2), r) = (MathF.SinCos(i * 0.698f), MathF.SinCos((i + 1) * 0.698f), ring * 54f);
                // The middle point is pulled inwards so that the thread sags. Half the sum of the
                // two ends would lie on the straight chord, about 0.94 r from the centre; the
                // factor 0.44 brings it to about 0.83 r.
                var thread = Form.Line(c * r, s * r, (c + c2) * r * 0.44f, (s + s2) * r * 0.44f, c2 * r, s2 * r);
                ink.Cord(thread, 10, 5, Moon);
                // Spokes wait for the last ring, so each angle gets one only; at 226 they reach 10
                // past the outermost thread.
                if (ring < 4)
                    continue;
                ink.Cord(Form.Line(0, 0, c * 226, s * 226), 11, 6, Moon);
            }
        foreach (int side in Sides)
            for (int i = 0; i < 4; i++)
            {
                ink.Limb(hide.Darker(side < 0 ? 0.3f : 0.1f), 12, 8, 0, side * 50, i * 22 - 20, side * (120 - i * 4), i * 50 - 120,
                    side * (170 - i * 12), i * 76 - 90);
                // The colours are indexed by the leg number and there are four of them, so a fifth
                // leg needs a fifth colour or the index throws.
                ink.Paint(Form.Oval(side * (172 - i * 12), i * 76 - 86, 17, 13), new[] { Brick, Ochre, Teal, Rose }[i], Trim);
            }
        ink.Paint(Form.Oval(0, -50, 62, 60).Tufts(3, 26, 8), hide.Darker(0.3f), Mass);
        ink.Paint(Form.Oval(0, 26, 100, 88).Tufts(4, 28, 8, 0, 0.4f), hide, Mass);
        foreach (int side in Sides)
            b.Eye(ink, side * 74 - 4, -16, 13, hide, Ochre, side);
        Face(ink, b, -4, 6, 31, hide, Fel);
        Wear(ink, b, 0, -52);
    }

    /// <summary>Monster 230: "The Matador's Last Job".</summary>
    public static void Pantomime(Ink ink, Beast b)
    {
        Tone cloth = Hex(0x9C6048), patch = Hex(0xD8AC6C);
        using var _ = Standing(ink, 220);
        // Two pairs of trousers, one colour each, make two people under a single hide. The legs
        // begin at y 330, and the hide painted later reaches below that and covers their tops.
        foreach (var (x, trousers) in new[] { (-90f, Royal), (-30f, Royal), (90f, Moss), (150f, Moss) })
        {
            ink.Limb(trousers, 23, 19, 0, x, 330, x - 10, 400, x, 452);
            ink.Boot(x, 470, 46, Bog);
        }
        Rod(ink, cloth, 9, 180, 220, 226, 240, 224, 330);
        ink.Paint(Form.Oval(224, 344, 17, 24).Tufts(1, 16, 8), Soot, Detail);
        var hide = Form.Blob(-140, 240, -60, 186, 20, 216, 100, 184, 190, 220, 200, 330, 170, 388, 90, 374, 20, 392, -60, 374, -130, 380);
        ink.Paint(hide, cloth, Mass);
        foreach (var (x, y, turn) in new[] { (110f, 260f, 12f), (-20f, 320f, -9f) })
        {
            // The patch turns about its own centre while its stitches stay upright. They run from
            // 8 above to 8 below the untilted top edge at y - 34, which is enough: at a turn of 12
            // the edge shifts by no more than about 8 at the outermost stitch.
            ink.Paint(Form.Box(x - 40, y - 34, x + 40, y + 34, 3).Turn(turn, x, y), patch, Detail);
            for (int i = -2; i <= 2; i++)
                ink.Stroke(Form.Line(x + i * 17, y - 42, x + i * 17, y - 26), 4, null, 1, 1);
        }
        // Down the middle it is buttoned, and somebody looks out.
        for (int i = 0; i < 5; i++)
            ink.Rivet(40, 232 + i * 34, 9, Gold);
        foreach (int side in Sides)
        {
            ink.Horn(Form.Line(-110 + side * 64, 100, -110 + side * 120, 90, -110 + side * 116, 30), 20, Bone, 2);
            ink.Paint(Form.Blob(-110 + side * 70, 130, -110 + side * 130, 130, -110 + side * 130, 170, -110 + side * 74, 168), cloth.Darker(0.3f),
                Detail);
        }
        ink.Paint(Form.Blob(-200, 110, -110, 70, -20, 110, -30, 230, -60, 290, -160, 290, -192, 230), cloth.Lighter(0.15f), Mass);
        // The mouth is opened in the finished head, the two plain eyes go inside it, and the
        // muzzle then overlaps its upper edge. Those eyes have fixed colours; the cow's own pair
        // comes from Eyes further down.
        ink.Maw(Form.Box(-164, 232, -56, 284, 16), 0, 0, 0);
        b.Eye(ink, -130, 258, 13, Linen, Walnut, -1);
        b.Eye(ink, -94, 258, 14, Linen, Walnut, 1);
        ink.Paint(Form.Oval(-112, 208, 74, 32), patch, Detail);
        Nostrils(ink, -112, 206, 28, 9, 7);
        Eyes(ink, b, -112, 146, 28, cloth, Ochre);
        Wear(ink, b, -110, 76, 0.85f);
    }

    /// <summary>Monsters 614 and 1406: "The Lamplighter" and "The Wolf on the Ribbon".</summary>
    public static void Howler(Ink ink, Beast b)
    {
        Tone fur = b.Pick(Hex(0x7C8498), Hex(0x98704C), Hex(0x605868)), belly = fur.Toward(Linen, 0.6f);
        using var _ = Standing(ink, 170);
        // The tail measures 12 at the root, about 40 just past the middle and about 19 at the tip.
        // The factor 2.9 stays under pi, so the sine never turns negative and the width never
        // drops below 12.
        ink.Paint(Form.Ribbon(Form.Line(90, 430, 180, 450, 226, 400, 236, 320).Resample(24), t => 12 + 28 * MathF.Sin(t * 2.9f)).Tufts(2, 32, 12),
            fur, Mass);
        ink.Limb(fur.Darker(0.3f), 25, 17, 2, -40, 320, -60, 400, -50, 452);
        ink.Paw(-58, 470, 52, fur.Darker(0.3f), Bone);
        ink.Paint(Form.Blob(-70, 230, 0, 180, 80, 230, 140, 340, 140, 430, 60, 462, -20, 440, -70, 340).Tufts(3, 40, 10, 0, 0.5f), fur, Mass);
        ink.Paint(Form.Blob(-74, 220, -10, 210, 10, 290, -16, 370, -60, 350, -80, 290).Tufts(4, 30, 12, 0, 0.8f), belly, Detail);
        ink.Paw(96, 472, 88, fur, Bone);
        ink.Limb(fur, 28, 19, 2, 16, 310, 10, 400, 4, 454);
        ink.Paw(-4, 472, 58, fur, Bone);
        // The head is thrown back, and the nose points at whatever he complains of.
        using var head = ink.Posed(-4, 170, 44);
        // From here on everything, headgear included, is in the turned space of the head, drawn as
        // if it looked straight left. The ears precede the skull, which covers their bases. Both
        // scopes end with the method, the head's first.
        foreach (var (x, shade) in new[] { (46f, 0.3f), (84f, 0f) })
            ink.Paint(Form.Blob(x - 30, -40, x - 30, -40, x + 26, -100, x + 26, -100, x + 20, -4, x + 20, -4), fur.Darker(shade), Detail);
        ink.Maw(Form.Blob(-150, 20, -150, 20, -60, 10, 30, 20, 30, 20, 0, 64, -70, 76, -130, 70), 5, 4, 15);
        ink.Paint(Form.Blob(-140, 76, -140, 76, -60, 76, 10, 56, 60, 30, 40, 90, -40, 104, -110, 96), fur.Darker(0.1f), Detail);
        ink.Paint(Form.Blob(-176, 4, -150, -24, -80, -34, -40, -74, 40, -76, 90, -20, 80, 50, 30, 60, -40, 22, -150, 34), fur, Mass);
        ink.Paint(Form.Oval(-168, 2, 21, 17), Soot, Detail);
        Eyes(ink, b, -14, -34, 21, fur, Ochre);
        Wear(ink, b, 30, -66, 0.75f);
    }

    /// <summary>Monster 546: "The Armoured Alibi".</summary>
    public static void Armadillo(Ink ink, Beast b)
    {
        Tone plate = Hex(0x8C8494), skin = Hex(0xC89C88);
        using var _ = Standing(ink, 210);
        ink.Paint(Form.Ribbon(Form.Line(150, 400, 220, 440, 250, 400), t => 24 * (1.05f - t)), plate, Detail);
        foreach (var (x, shade) in new[] { (-30f, 0.3f), (110f, 0.3f), (-70f, 0f), (70f, 0f) })
            ink.Paw(x, 472, 62, skin.Darker(shade), Bone);
        var shell = Form.Blob(-120, 420, -130, 300, -60, 200, 50, 176, 150, 230, 200, 340, 180, 430, 180, 430, 30, 446);
        ink.Paint(shell, plate, Mass);
        // The grooves overshoot the shell, running from y 150 to 460, and are trimmed to its
        // outline. Each has a light copy 9 to its right.
        using (ink.Within(shell))
            for (int i = 0; i < 7; i++)
            {
                var band = Form.Line(-70 + i * 36, 150, -84 + i * 40, 300, -96 + i * 44, 460);
                ink.Stroke(band, 7, null, 1, 1);
                ink.Stroke(band.Move(9, 0), 6, plate.Light, 1, 1);
                // Odd columns sit 16 lower, as i % 2 * 16 is worked out from left to right: column
                // 2 starts at y 200 and column 3 at 216.
                for (int row = 0; row < 6; row++)
                    ink.Fill(Form.Oval(-62 + i * 40, 200 + row * 40 + i % 2 * 16, 8, 8), plate.Dark);
            }
        foreach (var (x, shade) in new[] { (-150f, 0.25f), (-76f, 0f) })
            ink.Paint(Form.Blob(x - 20, 260, x - 34, 190, x - 4, 160, x + 26, 196, x + 18, 260), skin.Darker(shade), Detail);
        ink.Paint(Form.Blob(-244, 400, -220, 360, -180, 330, -160, 260, -100, 230, -46, 270, -50, 350, -100, 396, -190, 420), skin, Mass);
        ink.Paint(Form.Blob(-166, 280, -150, 236, -100, 214, -44, 250, -50, 276, -110, 262), plate, Detail);
        ink.Paint(Form.Oval(-238, 394, 17, 15), Rose, Detail);
        Eyes(ink, b, -120, 306, 25, skin, Walnut);
        b.Mouth(ink, Form.Blob(-210, 396, -210, 396, -160, 394, -110, 376, -110, 376, -140, 410, -180, 416), 2, 2, 9);
        Wear(ink, b, -100, 232, 0.9f);
    }

    /// <summary>Monster 536: "The Ninth Knight".</summary>
    public static void ChessKnight(Ink ink, Beast b)
    {
        Tone wood = Hex(0x8C5438), pale = Hex(0xE0BC80);
        using var _ = Standing(ink, 170);
        // The slabs are stacked from the ground up, widest first. Each is 46 high but rises by
        // only 34 or 28, so the next one covers the top of the one below.
        foreach (var (half, top, tone) in new[] { (170f, 424f, wood), (134f, 390f, pale), (112f, 362f, wood) })
            ink.Paint(Form.Box(-half, top, half, top + 46, 20), tone, Mass);
        ink.Paint(Form.Blob(20, 40, 20, 40, 110, 80, 146, 190, 130, 290, 110, 372, 110, 372, 40, 372, 60, 200).Tufts(4, 44, 15, 0.6f, 0.3f), pale,
            Mass);
        foreach (var (x, shade) in new[] { (-14f, 0.3f), (40f, 0f) })
            ink.Paint(Form.Poly(x - 26, 80, x + 4, 0, x + 34, 78), wood.Darker(shade), Detail);
        ink.Paint(Form.Blob(-196, 230, -180, 180, -110, 140, -70, 76, 20, 50, 90, 100, 100, 230, 104, 370, 104, 370, -104, 370, -104, 370, -80,
            300, -30, 250, -90, 256, -150, 282, -190, 266), wood, Mass);
        // The colour keeps its qualifier because Ink is also the name of the canvas type.
        ink.Fill(Form.Oval(-172, 216, 9, 7), Palette.Ink);
        Eyes(ink, b, -46, 142, 31, wood, Ochre);
        b.Mouth(ink, Form.Blob(-184, 244, -184, 244, -130, 244, -80, 222, -80, 222, -110, 262, -160, 270), 4, 2, 12);
        ink.Metal(Form.Blob(-90, 310, -90, 310, 0, 326, 104, 300, 104, 300, 104, 336, 0, 356, -100, 340), Steel, Detail);
        Wear(ink, b, 6, 64, 0.8f);
    }
}
