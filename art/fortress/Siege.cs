/*
 * Paints the pictures shown before an attack: a wide landscape with a road and tents, and a
 * sergeant whose face follows a number from 0 to 4. Field lays sky, hills and grass, then hands
 * the same ink to Land and Camp, so whatever is painted later covers what is there. Both sergeant
 * pictures fill a 512-unit square with a ground and pass on to Bust, which works out the whole
 * expression from worry. WaitingSergeant takes the middle value and adds sheet, quill and hand on
 * top.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>Before an attack: the field between the two sides, and the sergeant who has an opinion.</summary>
internal static class Siege
{
    public const int Width = 1820, Height = 540;

    public static SKImage Field() => Studio.Background(Width, Height, 77, Palette.Hex(0x827A78), (ink, light) =>
    {
        Tone grass = Palette.Hex(0x8CA050);
        ink.Fill(Form.Box(-10, -10, Width + 10, Height), Palette.Hex(0x7C90B8), Palette.Hex(0xFAC890), new(0, 0), new(0, 300));
        ink.Fill(Form.Oval(880, 200, 96, 96), Palette.Cream);
        Sky.Ridge(ink, 290, 60, Palette.Hex(0xA8A0A8), 3, Height, Width);
        // The trees stand 120 apart from 20 to 1820, so the row reaches the right edge. Heights
        // follow 110 + (i * 37) % 60, which looks uneven without dice: 110, 147, 124, 161 for the
        // first four.
        for (int i = 0; i < 16; i++)
            Plants.Tree(ink, 20 + i * 120, 330, 110 + i * 37 % 60, Palette.Fir, TreeKind.Fir, 0.35f);
        ink.Paint(Form.Blob(-20, 560, -20, 560, -20, 320, 500, 312, 900, 326, 1400, 290, 1840, 300, 1840, 560, 1840, 560), grass, Medium);
        Land(ink, grass);
        Camp(ink, light);
        // The lamp sits on the sun painted above at 880, 200, so the two have to move together.
        light.Lamp(880, 200, 900, Palette.Hex(0xC89860), 0.3f);
        light.Gloom(0, Height, 400, 0.4f);
        light.Gloom(Width, Height, 400, 0.4f);
    }, Width);

    /// <summary>A trodden road through a meadow that falls towards the beholder in waves.</summary>
    private static void Land(Ink ink, Tone grass)
    {
        SKColor sand = Palette.Hex(0xD8B880);
        // From far to near: each band starts lower and is darker than the one before, and covers
        // its lower part. All run down to 580, past the bottom edge at 540.
        foreach (var (y, wave, shade) in new[] { (352f, 10f, 0.05f), (392, 16, 0.1f), (486, 20, 0.2f) })
            ink.Paint(Form.Blob(-20, 580, -20, 580, -20, y, 420, y - wave, 900, y + wave, 1380, y - wave, 1840, y, 1840, 580, 1840, 580),
                grass.Darker(shade), Finish.Bare);
        // The wider, darker ribbon goes first and shows as a border 14 wide at the left end, where
        // 84 meets 70, and about 2 at the right.
        ink.Paint(Road(84), grass.Darker(0.3f), Finish.Bare);
        ink.Paint(Road(70), sand, Finish.Bare);
        // The ruts close in from 26 to 3 beside the middle line, at about the rate at which Road
        // narrows.
        foreach (int side in Sides)
            ink.Stroke(Form.Line(-40, 450 + side * 26, 500, 460 + side * 21, 1000, 430 + side * 15, 1400, 392 + side * 9, 1860, 350 + side * 3), 9,
                Palette.Fade(Palette.Shade(sand, 0.7f), 0.5f), 1, 0.2f);
        for (int stone = 0; stone < 46; stone++)
        {
            // x comes first because size, scatter and height all depend on it: near falls from 1
            // at the left edge to about 0.24 at the right.
            float x = ink.Dice.Range(0, Width), near = 1 - x / 2400;
            float y = RoadAt(x) + ink.Dice.Around(0, 60 * near), size = near * ink.Dice.Range(3, 8);
            ink.Fill(Form.Oval(x + 2, y + 3, size * 1.7f, size), Palette.Shade(sand, 0.6f));
            ink.Fill(Form.Oval(x, y, size * 1.6f, size * 0.9f), Palette.Hex(0xBCB0A0));
        }
        for (int bush = 0; bush < 9; bush++)
            Plants.Bush(ink, 60 + bush * 211 + ink.Dice.Range(-50, 50), 350 + bush * 7 % 16, ink.Dice.Range(34, 62), Palette.Moss);
        // The filter keeps the far meadow behind the road: the gap above the middle line is 76 at
        // the left edge and shrinks to about 19 at the right.
        Plants.Meadow(ink, new(0, 338, Width, 396), 360, grass.Darker(0.1f), 11, foot => foot.Y < RoadAt(foot.X) - 76 + foot.X / 32);
        // Here grass may grow on both sides, as long as it keeps 80 from the middle line at the
        // left and about 19 at the right.
        Plants.Meadow(ink, new(0, 390, Width, Height), 420, grass.Darker(0.1f), 17,
            foot => MathF.Abs(foot.Y - RoadAt(foot.X)) > 80 - foot.X / 30);

        // Half the width is given, and 17 percent of it is left at the far end.
        static Form Road(float width) => Form.Ribbon(Form.Line(-40, 450, 500, 460, 1000, 430, 1400, 392, 1860, 350), t => width * (1 - t * 0.83f));
        // Approximates the middle line of Road with straight pieces, for stones and grass: at 1400
        // it gives 388 where the ribbon passes through 392. Whoever bends the road must change
        // this and the ruts too.
        static float RoadAt(float x) => x < 500 ? 456 : 460 - (x - 500) * (x < 1000 ? 0.06f : 0.08f);
    }

    /// <summary>Where those wait who are not sent.</summary>
    private static void Camp(Ink ink, LightMap light)
    {
        // The smaller tent stands farther back and is painted first, so the near one may overlap
        // it.
        foreach (var (x, y, size, cloth) in new[] { (610f, 372f, 0.78f, Palette.Brick), (440, 392, 1f, Palette.Linen) })
            using (ink.Posed(x, y, 0, size))
            {
                ink.CastShadow(10, 0, 130, 14, 0.4f);
                ink.Rod(Palette.Oak, 5, 0, -120, 0, -196);
                ink.Paint(Form.Poly(4, -194, 62, -176, 4, -156), Palette.Ochre, Fine);
                // The cloth covers the pole up to its peak at -150, so only the upper part with
                // the flag stays visible.
                ink.Paint(Form.Blob(-118, 0, -118, 0, -54, -70, 0, -150, 0, -150, 54, -70, 118, 0, 118, 0), cloth, Large);
                ink.Fill(Form.Blob(-34, 0, -34, 0, -14, -60, 0, -112, 0, -112, 14, -60, 34, 0, 34, 0), Palette.Bog);
                ink.Paint(Form.Blob(34, 0, 34, 0, 12, -60, 0, -112, 0, -112, 38, -66, 62, 0, 62, 0), Palette.Lit(cloth), Fine);
            }
        foreach (int lean in Sides)
            ink.Rod(Palette.Walnut, 7, 540 - lean * 34, 412, 540 + lean * 30, 396);
        ink.Flames(540, 402, 34, 52);
        light.Lamp(540, 380, 190, Palette.Hex(0xD88840), 0.5f);
    }

    /// <param name="worry">From 0, who would charge at once, to 4.</param>
    public static SKImage Sergeant(int worry, int size)
    {
        // worry is the index, so it must lie between 0 and 4; anything else throws when the ground
        // is painted.
        SKColor[] grounds = [Palette.Leaf, Palette.Moss, Palette.Ochre, Palette.Pumpkin, Palette.Brick];
        return Studio.Portrait(size, 12, ink =>
        {
            ink.Fill(Form.Box(0, 0, 512, 512), grounds[worry]);
            ink.Fill(Form.Oval(256, 250, 230, 230), Palette.Lit(grounds[worry]));
        }, ink => Bust(ink, worry));
    }

    /// <summary>Before he has an opinion, he holds the muster roll.</summary>
    public static SKImage WaitingSergeant(int size) => Studio.Portrait(size, 12, ink =>
    {
        ink.Fill(Form.Box(0, 0, 512, 512), Palette.Denim);
        ink.Fill(Form.Oval(256, 250, 230, 230), Palette.Lit(Palette.Denim));
    }, ink =>
    {
        // At 2 the droop is 0, which leaves brows and moustache in their resting place.
        Bust(ink, 2);
        using (ink.Posed(120, 440, -12))
            ink.Sheet(Features.Area(-84, -60, 84, 100), 5, Medium);
        Features.Put(ink, Gear.Quill, 440, 470, 1, 8);
        // The hand goes over the quill at the same point, so that it seems to grip it. Its colour
        // must match the skin in Bust.
        ink.Fist(440, 470, 44, Palette.Hex(0xE0A078));
    });

    private static void Bust(Ink ink, int worry)
    {
        Tone skin = Palette.Hex(0xE0A078), hair = Palette.Hex(0xB8602C);
        // Runs from -60 to 60, and y grows downwards. At 4 the inner ends of the brows rise to 188
        // and the outer ones sink to 222; at 0 they are at 224 and 186, a frown.
        float droop = (worry - 2) * 30;
        ink.Paint(Form.Blob(30, 520, 30, 520, 70, 430, 256, 390, 442, 430, 482, 520, 482, 520), Palette.Brick, Large);
        foreach (int side in Sides)
        {
            ink.Metal(Form.Oval(256 + side * 180, 480, 84, 62), Palette.Steel, Large);
            ink.Paint(Form.Oval(256 + side * 134, 268, 26, 36), skin.Darker(0.2f), Medium);
        }
        ink.Paint(Form.Oval(256, 300, 132, 146, 0.3f), skin, new(6, 24, 6, 0.3f));
        foreach (int side in Sides)
        {
            ink.Eye(256 + side * 54, 244, 27 + worry * 1.5f, Palette.Denim, skin, worry == 4 ? 0.02f : 0.26f, side * droop * 0.3f, 0.3f);
            ink.Stroke(Form.Line(256 + side * 18, 206 - droop * 0.3f, 256 + side * 56, 196, 256 + side * 98, 204 + droop * 0.3f), 20, hair.Dark);
        }
        // The absolute value opens the mouth equally far at both extremes: the lower lip is at 430
        // for 0 and for 4, and at 394 for 2.
        ink.Maw(Form.Blob(200, 366, 200, 366, 256, 362, 312, 366, 312, 366, 256, 394 + MathF.Abs(droop) * 0.6f), 0, 0, 10);
        // The tips move most, from 232 at worry 0 to 400 at worry 4. The sine makes each half
        // thickest a good third of the way out and nearly pointed at the end.
        foreach (int side in Sides)
            ink.Paint(Form.Ribbon(Form.Line(256, 330, 256 + side * 70, 346, 256 + side * 134, 340 + droop * 0.5f,
                256 + side * 176, 316 + droop * 1.4f),
                t => 34 * MathF.Sin(0.6f + t * 2.5f)), hair, Medium);
        // The nose comes after the moustache and hides where its halves meet.
        ink.Paint(Form.Oval(256, 294, 42, 38), skin.Toward(Palette.Brick, 0.35f), Medium);
        // The pose lasts until the method returns, so helmet, brim and drop of sweat tilt
        // together, from -6 at worry 0 to 2 at worry 4. What a caller paints afterwards is upright
        // again.
        using var _ = ink.Posed(256, 160, worry * 2 - 6);
        ink.Metal(Form.Blob(-134, 0, -134, 0, -110, -90, 0, -136, 110, -90, 134, 0, 134, 0), Palette.Steel, Large);
        ink.Paint(Form.Box(-14, -140, 14, -6, 6), Palette.Brass, Medium);
        ink.Paint(Form.Blob(-204, 24, -204, 24, -130, -18, 0, -28, 130, -18, 204, 24, 204, 24, 0, 12), Palette.Steel, Large);
        if (worry > 2)
            ink.Paint(Form.Blob(150, 40, 150, 40, 168, 78, 152, 94, 136, 78), Palette.Arcane, Fine);
    }
}
