/*
 * Paints three opaque pictures of the dungeon's mountain: its two entrances by night, the ground
 * before the gate with a cart on rails, and a cut through the layers. Scene wraps a painter in a
 * Picture of the Vault's size; Night adds a shared backdrop and then runs the painter it was
 * given, so Gate, Maw and Cart stand in front of sky, rock and trees. Shapes are laid from back to
 * front and later ones hide the roots and seams of earlier ones, so the order of calls matters.
 * Frames posed on the ink do not move the light map, which gets whole-picture coordinates.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The last mountain from outside, by night, and cut open.</summary>
internal static class MountainGates
{
    /// <summary>
    /// The height at which the ground begins. Gate and Maw pose their frames here, so inside them y
    /// 0 is the ground and negative y goes up. Ridge and mountain run on to 1100, so that the
    /// ground, painted later from here down, hides their lower edge.
    /// </summary>
    private const float Foot = 1030;
    private static readonly Tone Cliff = Palette.Hex(0x686880), Dressed = Palette.Hex(0xA49C9C);

    /// <summary>The usual gate at the left and the dear one at the right, each over the middle of its pane.</summary>
    public static readonly Picture Both = Night(new(1900, 226), (ink, light) =>
    {
        // The centres leave a gap: the gate's lower step reaches 390 to the right, to 1184, while
        // the left gold heap of the maw begins 475 left of 1766, at 1291.
        Gate(ink, light, 794);
        Maw(ink, light, 1766);
    });

    /// <summary>Whoever has died is wheeled out. Somebody has tied the soul on, so that it does not get lost.</summary>
    public static readonly Picture Aftermath = Night(new(420, 270), (ink, light) =>
    {
        Gate(ink, light, 700);
        // The cart follows the gate because it stands nearer: its rails lie at 1320, which is 290
        // below the foot of the gate.
        Cart(ink, light, 840, 1320);
    });

    /// <summary>Layer under layer, in the colours of the four floors.</summary>
    public static readonly Picture Strata = Scene(Palette.Hex(0x58526A), (ink, light) =>
    {
        ink.Fill(Form.Box(0, 0, Vault.Width, Vault.Height), Palette.Night);
        // Each band reaches down to 1500 and the next is painted over its lower part, so only a
        // slanting strip of it stays visible. The first covers the picture from the top. The
        // fourth starts near 1800 at the left, below the picture, and climbs to about 708 at x
        // 2600, so it shows only towards the right. Vault.Mountain needs at least four entries.
        for (int i = 0; i < 4; i++)
        {
            // The two lower corners come first; the loop then adds the ragged upper edge from left
            // to right. Its last x is 2600, straight above the first corner, so the outline closes
            // without crossing itself.
            List<float> edge = [2600, 1500, -40, 1500];
            for (float x = -40; x < 2700; x += 110)
                edge.AddRange([x, -60 + i * 620 - x * 0.42f + ink.Dice.Range(-34, 34)]);
            Rock(ink, Form.Poly([.. edge]), Palette.Shade(Vault.Mountain[i].Wall, 0.4f), 130);
        }
        Fossil(ink, 470, 1000);
        var cave = Form.Poly(1890, 330, 1900, 260, 1960, 196, 2060, 170, 2170, 192, 2226, 260, 2230, 330, 2060, 346);
        ink.Paint(cave, Gloom, Large);
        // The crystals are rooted at 346, on the lowest point of the cave's floor, and clipped to
        // the cave, so their feet vanish where the floor is higher. The largest comes last and
        // stands in front.
        using (ink.Within(cave))
            foreach (var (x, size) in new[] { (1950f, 90f), (2170, 104), (2056, 136) })
                Cluster(ink, light, x, 346, size, 0, Palette.Arcane);
        light.Lamp(620, 1010, 460, Palette.Hex(0x786850), 0.6f, 0.5f);
        light.Lamp(2200, 1200, 900, Palette.Brick, 0.6f);
    });

    /// <summary>A dragon of long ago, from the skull to the tip of the tail.</summary>
    private static void Fossil(Ink ink, float x, float y)
    {
        Tone bone = Palette.Shade(Palette.Bone, 0.3f);
        using var _ = ink.Posed(x, y);
        var spine = Form.Line(0, -6, 120, -30, 260, -6, 400, 50, 540, 60, 660, 14);
        // Runs from the tail to the neck, so that a vertebra nearer the skull overlaps the one
        // behind it. Dividing by 17.5 keeps the last at 0.97 of the spine, just short of its end,
        // where the scale has shrunk to 0.42.
        for (int i = 17; i >= 0; i--)
        {
            var (at, angle) = spine.Along(i / 17.5f);
            using var vertebra = ink.Posed(at.X, at.Y, angle, 1 - i * 0.034f);
            // Ribs grow on vertebrae 2 to 7 and are longest at 4: they end at 124 there, at 96 on
            // 2 and at 82 on 7, before the vertebra's own scale shrinks them further. The vertebra
            // is painted afterwards and covers the joint.
            if (i is > 1 and < 8)
                ink.Horn(Form.Line(0, 0, -8, 60, 18, 124 - Math.Abs(i - 4) * 14), 10, bone, 0);
            ink.Paint(Form.Poly(-18, 14, -18, -12, 6, -38, 18, -12, 18, 14), bone, Fine);
        }
        ink.Horn(Form.Line(-20, -30, 10, -60, 54, -70), 14, bone, 2);
        ink.Paint(Form.Poly(-10, 20, -120, 64, -116, 80, -20, 54), bone, Medium);
        // The teeth come before the skull, whose lower edge then hides their roots.
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(-130 + i * 22, 16, -120 + i * 22, 42, -112 + i * 22, 16), bone, Finish.Flat);
        ink.Paint(Form.Blob(6, -10, -34, -46, -80, -24, -136, -12, -138, 20, -138, 20, -10, 26), bone, Medium);
        ink.Fill(Form.Oval(-44, -12, 15, 13), Palette.Ink);
    }

    /// <summary>
    /// The picture is declared opaque, so the painter must cover the full area; Night and Strata
    /// both begin by filling it with a box. The seed 11 is shared by the three pictures.
    /// </summary>
    private static Picture Scene(SKColor ambient, Action<Ink, LightMap> paint) =>
        new(Vault.Width, Vault.Height, () => Studio.Background(Vault.Width, Vault.Height, 11, ambient, paint)) { IsOpaque = true };

    /// <summary>
    /// The moon is painted before the mountain, so its place must be clear of the outline. At 1900,
    /// 226 its disc ends at 302, and the slope there lies at about 316.
    /// </summary>
    private static Picture Night(SKPoint moon, Action<Ink, LightMap> things) => Scene(Palette.Hex(0x565676), (ink, light) =>
    {
        ink.Fill(Form.Box(0, 0, Vault.Width, Vault.Height), Palette.Night, Palette.Hex(0x9A78A8), new(0, 0), new(0, 800));
        for (int i = 0; i < 90; i++)
            ink.Spark(ink.Dice.Range(0, 2560), ink.Dice.Range(0, 520), ink.Dice.Range(4, 13), Palette.Cream);
        var disc = Form.Oval(moon.X, moon.Y, 76, 76);
        ink.Paint(disc, Palette.Parchment, new(0, 16, 0, 0));
        ink.Spots(disc, 7, 16, Palette.ParchmentDark);
        light.Lamp(moon.X, moon.Y, 380, Palette.Parchment, 0.36f);
        light.Haze(moon.X, moon.Y, 240, Palette.Moon, 0.16f);
        ink.Paint(Form.Poly(-20, 560, 150, 400, 330, 540, 1280, 600, 2200, 480, 2370, 330, 2580, 520, 2580, 1100, -20, 1100), Palette.Dusk, Medium);
        var mountain = Form.Poly(-20, 900, 200, 760, 330, 520, 470, 450, 600, 270, 760, 230, 900, 150, 1040, 170, 1180, 40, 1290, -30, 1440, 90,
            1560, 130, 1700, 270, 1960, 330, 2090, 420, 2220, 500, 2340, 740, 2580, 880, 2580, 1100, -20, 1100);
        Rock(ink, mountain, Cliff, 130);
        // The snow is clipped to the mountain, so its upper corners can lie far outside; only the
        // jagged lower edge is really drawn by this polygon.
        using (ink.Within(mountain))
            ink.Paint(Form.Poly(820, -60, 1700, -60, 1600, 220, 1500, 180, 1440, 290, 1390, 230, 1340, 250, 1270, 340, 1200, 230,
                1110, 290, 1040, 220, 960, 244, 900, 196, 790, 240), Palette.Cream, new(5, 30, 0, 0));
        // The outline is 100 high, so high / 100 stretches it to the wanted height while the width
        // stays: 600 gives a factor of 6. The base lies 10 below Foot and disappears under the
        // ground.
        foreach (var (x, high) in new[] { (1250f, 600f), (1130, 420), (1370, 380), (330, 420), (2250, 440) })
            using (ink.Posed(x, Foot + 10, 0, 1, high / 100))
                ink.Paint(Form.Poly(-170, 0, -120, -56, -60, -70, -20, -100, 60, -88, 90, -52, 140, -40, 170, 0),
                    Cliff.Darker(0.5f), new(3, 14, 3, 0));
        ink.Paint(Form.Box(-20, Foot, 2580, 1460), Palette.Hex(0x484660), Large);
        // Paving in perspective: u 7 is the middle at x 1280, and a unit of u widens from 190 at
        // the horizon to about 392 at v 4.6. The far row spans -50 to 2610 and so still fills the
        // width.
        Blocks(ink, (u, v) => new(1280 + (u - 7) * (190 + v * 44), Foot + v * (50 + v * 11)), new(14, 4.6f), new(1, 0.66f), _ => Cliff.Darker(0.1f));
        foreach (var (x, size) in new[] { (150f, 520f), (330, 380), (1270, 330), (2290, 420), (2470, 560) })
            for (int tier = 0; tier < 4; tier++)
            {
                // Higher tiers are narrower and overlap the lower ones. For size 520 the half
                // width falls from 140 to 62 and the base rises from 1050 to 707, which puts the
                // tip near 509.
                float y = Foot + 20 - tier * size * 0.22f, w = size * (0.27f - tier * 0.05f);
                ink.Paint(Form.Poly(x - w, y, x, y - size * 0.38f, x + w, y, x + w * 0.4f, y - 12, x, y + 10, x - w * 0.4f, y - 12),
                    Palette.Fir, Medium);
            }
        things(ink, light);
        light.Gloom(1280, 1540, 1500, 0.5f, 0.25f);
    });

    private static void Gate(Ink ink, LightMap light, float x)
    {
        using (ink.Posed(x, Foot))
        {
            ink.Paint(Form.Box(-330, -560, 330, 0), Dressed.Darker(1), Large);
            // The wall has 200 units to the metre: 3.3 metres make its 660 of width. The seventh
            // course starts at 2.4, still below 2.7, and ends at 2.8, which is the full 560 of
            // height.
            Blocks(ink, (u, v) => new(-330 + u * 200, -560 + v * 200), new(3.3f, 2.7f), new(0.7f, 0.4f), _ => Dressed.Darker(0.5f));
            ink.Paint(Form.Poly(-390, -550, -390, -590, 0, -730, 390, -590, 390, -550), Dressed, Large);
            ink.Paint(Form.Poly(-230, -584, 0, -684, 230, -584), Dressed.Darker(0.6f), Medium);
            foreach (int side in new[] { -1, 1 })
                using (ink.Posed(0, -630, 0, side, 1))
                    GameIcon.On(ink, Sign.Hammer, 0, 0, 100);
            for (int i = -8; i <= 8; i++)
                ink.Paint(Form.Poly(i * 44 - 16, -556, i * 44, -582, i * 44 + 16, -556), Dressed.Darker(0.6f), Finish.Bare);
            // Opening and Arch must get the same 180 and 450, since both follow the same Bow; the
            // wedges then sit exactly on the rim of the passage.
            Passage(ink, Opening(180, 450), new(0, -190), Palette.Arcane);
            Arch(ink, 180, 450, 64, Dressed, 13);
            Steps(ink, 330, Dressed);
            ink.Paint(Form.Poly(-120, -6, 120, -6, 136, 18, 136, 34, -136, 34, -136, 18), Palette.Brick, Medium);
        }
        // Back outside the frame, because a torch takes ink and light at one point, and in the
        // posed frame the two would drift apart.
        foreach (int side in new[] { -1, 1 })
            Torch(ink, light, x + side * 296, Foot - 350, 0.72f);
        light.Lamp(x, Foot - 160, 520, Palette.Hex(0x4890A8), 0.7f);
        light.Haze(x, Foot - 200, 260, Palette.Arcane, 0.4f);
    }

    private static void Maw(Ink ink, LightMap light, float x)
    {
        Tone hide = Palette.Hex(0x8A5458);
        Finish bold = new(8, 26, 7, 0.6f);
        using (ink.Posed(x, Foot))
        {
            // Horns and frills start inside the outline of the head, which is painted next and
            // hides their roots. Factor s mirrors x, here and below.
            foreach (int s in new[] { -1, 1 })
            {
                ink.Horn(Form.Line(s * 220, -590, s * 390, -610, s * 440, -720, s * 390, -830), 64, Palette.Gold, 6);
                ink.Paint(Form.Poly(s * 280, -520, s * 440, -500, s * 370, -430, s * 430, -350, s * 350, -320, s * 400, -220, s * 300, -200),
                    hide.Darker(0.5f));
            }
            var head = Form.Blob(-340, 10, -340, 10, -350, -300, -300, -580, -150, -710, 0, -730, 150, -710, 300, -580, 350, -300, 340, 10, 340, 10);
            Rock(ink, head, hide, 140);
            var mouth = Form.Blob(-230, 10, -230, 10, -266, -220, -236, -380, -110, -372, 0, -356, 110, -372, 236, -380, 266, -220, 230, 10, 230, 10);
            // Scaling about y 10 keeps the lip's base on the ground while its sides and top grow.
            // The passage then covers the middle and leaves a rim.
            ink.Paint(mouth.Scale(1.12f, 1.1f, 0, 10), hide.Darker(0.4f), Large);
            Passage(ink, mouth, new(0, -150), Palette.Hex(0xFFA83C));
            for (int i = -3; i <= 3; i++)
            {
                // The outermost teeth are fangs of 190. In C# the remainder keeps its sign, so i =
                // 1 gives 80, i = -1 gives 64 and the even ones give 72, which makes the row
                // uneven.
                float at = i * 64, length = Math.Abs(i) == 3 ? 190 : 72 + i % 2 * 8, top = -366 - Math.Abs(i) * 9;
                ink.Paint(Form.Blob(at - 32, top, at - 32, top, at + 32, top, at + 32, top, at + 20, top + length * 0.6f, at - i * 2, top + length,
                    at - i * 2, top + length, at - 22, top + length * 0.6f), i == 1 ? Palette.Gold : Palette.Bone, Medium);
            }
            foreach (int s in new[] { -1, 1 })
            {
                ink.Eye(s * 146, -556, 66, Palette.Ember, hide, 0.3f, -s * 20, -0.2f, 0.3f, slit: true);
                ink.Paint(Form.Poly(s * 36, -570, s * 60, -630, s * 250, -690, s * 268, -630), hide.Darker(0.5f), Large);
            }
            ink.Paint(Form.Blob(-30, -560, 30, -560, 60, -490, 104, -450, 70, -404, 0, -396, -70, -404, -104, -450, -60, -490),
                hide.Lighter(0.25f), bold);
            foreach (int s in new[] { -1, 1 })
                ink.Fill(Form.Oval(s * 48, -438, 22, 15), Palette.Ink);
            // The tongue comes after the passage and runs on to 124 below the ground line, so it
            // lies out of the mouth as the way in.
            ink.Paint(Form.Blob(-70, -70, -70, -70, 70, -70, 70, -70, 150, 10, 190, 80, 0, 124, -190, 80, -150, 10), Palette.Hex(0xA84450), bold);
            ink.Stroke(Form.Line(0, -60, 4, 20, 0, 90), 8, Palette.Wine);
            foreach (int s in new[] { -1, 1 })
            {
                ink.Horn(Form.Line(s * 214, 20, s * 222, -70, s * 190, -150), 36, Palette.Bone, 2);
                GoldHeap(ink, s * 330, 70, 290);
            }
            Setting.Skull(ink, 330, -6, 86);
            ink.Gem(-330, -30, 30, Palette.Witch);
        }
        light.Lamp(x, Foot - 200, 800, Palette.Hex(0xE07838), 0.85f);
        light.Lamp(x, Foot - 620, 480, Palette.Hex(0x987058), 0.6f);
        light.Haze(x, Foot - 160, 300, Palette.Ember, 0.45f);
    }

    private static void Cart(Ink ink, LightMap light, float x, float y)
    {
        Tone soul = Palette.Hex(0xA8CCD4);
        ink.CastShadow(x, y, 400, 50);
        for (float at = 20; at < 1500; at += 150)
            ink.Paint(Form.Poly(at, y - 40, at + 60, y - 40, at + 50, y + 50, at - 24, y + 50), Palette.Walnut, Medium);
        foreach (float top in new[] { y - 34, y })
            ink.Metal(Form.Box(-20, top, 1500, top + 18), Palette.Iron, Medium);
        // Load, cart and soul share this frame and so tilt together by 2 degrees; the rails stay
        // level outside it.
        using (ink.Posed(x, y, -2))
        {
            // Blanket, flower and boots come before the boards, which hide their lower ends, so
            // that they seem to lie in the cart.
            var blanket = Form.Blob(-290, -290, -262, -380, -206, -424, -150, -376, -10, -420, 140, -380, 250, -300);
            ink.Paint(blanket, Palette.ParchmentDark, new(7, 20, 6, 0.4f));
            ink.Strands(Form.Line(-206, -410, -230, -360, -250, -310), Form.Line(-190, -404, -170, -360, -140, -320), 3, 5, Palette.Leather);
            ink.Paint(Form.Poly(10, -396, 76, -386, 70, -336, 4, -342), Palette.Denim, Fine);
            ink.Stroke(Form.Line(-206, -420, -212, -470, -200, -510), 9, Palette.Leaf, 1, 1);
            ink.Paint(Form.Oval(-200, -520, 30, 30).Tufts(1, 22, 12, round: true), Palette.Linen, Fine);
            ink.Paint(Form.Oval(-200, -520, 13, 13), Palette.Gold, Finish.Flat);
            foreach (var (at, lean) in new[] { (150f, 22f), (216, 44) })
                using (ink.Posed(at, -320, lean))
                {
                    ink.Paint(Form.Box(-30, -90, 30, 30, 8), Palette.Denim, Large);
                    ink.Paint(Form.Blob(-36, -80, -36, -80, -36, -140, -100, -156, -112, -200, -112, -200, 42, -204, 42, -204, 38, -80, 38, -80),
                        Palette.Leather, Large);
                    ink.Paint(Form.Box(-118, -218, 48, -196, 8), Palette.Bog, Medium);
                    ink.Paint(Form.Box(-44, -96, 46, -66, 8), Palette.Oak, Medium);
                }
            for (int i = 0; i < 3; i++)
            {
                // A board is 74 high and loses 18 on either side towards its lower edge, just
                // where the next begins: half widths 310, 292 and 274, with the last ending at
                // 256.
                float top = -300 + i * 74, w = 310 - i * 18;
                ink.Board(new(new(-w, top), new(w, top), new(w - 18, top + 74), new(18 - w, top + 74)), Palette.Oak, Large, 4, 2, 1);
            }
            ink.Metal(Form.Box(-326, -318, 326, -282, 8), Palette.Iron, Large);
            foreach (int s in new[] { -1, 1 })
            {
                ink.Metal(Form.Poly(s * 310, -284, s * 266, -284, s * 218, -78, s * 258, -78), Palette.Iron, Medium);
                ink.Metal(Form.Oval(s * 160, -68, 72, 72), Palette.Iron, Large);
                ink.Paint(Form.Oval(s * 160, -68, 46, 46), Palette.Rust, Medium);
                ink.Rivet(s * 160, -68, 16, Palette.Steel);
            }
            // Painted after the boards, so that the arm hangs over the side. The sleeve then
            // covers the wrist, and the fold of blanket covers the shoulder.
            ink.Hand(-70, -206, 40, Palette.Steel, -96);
            ink.Limb(Palette.Brick, 32, 28, 3, -56, -356, -78, -306, -72, -216);
            ink.Paint(Form.Blob(-136, -330, -136, -330, -100, -384, -30, -392, -6, -316, -6, -316, -70, -326), Palette.ParchmentDark, Medium);
            // The string runs from the second leg to the tail of the soul, which is painted later
            // and covers its end. The short thick stroke is the loop round the leg.
            ink.Stroke(Form.Line(262, -430, 318, -392, 360, -470, 316, -590, 332, -690), 6, Palette.Linen, 1, 1);
            ink.Stroke(Form.Line(262, -430, 296, -396, 318, -376), 12, Palette.Linen, 1, 1);
            using (ink.Posed(330, -820, 8))
            {
                ink.Paint(Form.Blob(-96, -20, -70, -110, 0, -136, 74, -106, 98, -10, 70, 70, 20, 136, 20, 136, 6, 92, -60, 66),
                    soul, new(6, 20, 6, 0));
                foreach (int s in new[] { -1, 1 })
                    ink.Eye(-8 + s * 36, -44, 26, Palette.Denim, soul, 0.5f, 0, -0.3f, 0.4f);
                ink.Stroke(Form.Line(-34, 18, -8, 10, 22, 16), 7);
                foreach (int s in new[] { -1, 1 })
                    ink.Limb(soul, 17, 12, 0, s * 80, 14, s * 116, 34, s * 140, 4);
                // The gold ring of 9 lies on a wider one of 17, which leaves an edge of 4 on both
                // sides.
                ink.Contour(Form.Oval(0, -166, 58, 14), 17);
                ink.Contour(Form.Oval(0, -166, 58, 14), 9, Palette.Gold);
            }
        }
        light.Lamp(x - 40, y - 280, 620, Palette.Hex(0xA08058), 0.7f);
        // The soul's middle at 330, -820 in the cart's frame lands at about 301, -831 once turned
        // by -2 degrees. Whoever moves the soul or changes the tilt must work out this point
        // again.
        light.Lamp(x + 300, y - 830, 300, Palette.Hex(0x608890), 0.45f);
        light.Haze(x + 300, y - 830, 240, Palette.Arcane, 0.2f);
    }
}
