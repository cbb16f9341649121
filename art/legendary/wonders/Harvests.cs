/*
 * Paints four obstacles, each in two tableaux: boulders, a woodpile, a larder of souls and a
 * growth of crystal, first as found and then as what remains. The same painter serves both states
 * and takes a flag, a number of rows or a height, so that the remains match what stood there
 * before. Moving parts are listed with their offset and lie over the still painting. Within a
 * painter the order of calls is the order of depth, and 0, 0 is usually where a thing stands, with
 * negative y upwards. Scattered sizes, places and shades are drawn from ink.Dice.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What lies in the way and is taken along: as it was found, and what is left of it.</summary>
internal static class Harvests
{
    private static readonly Tone Granite = Palette.Hex(0xA89C94), Bark = Palette.Walnut, Cut = Palette.Hex(0xE0BC80);
    private static readonly SKColor Spirit = Palette.Hex(0x8AE8D0), Shard = Palette.Hex(0xC88CF0);

    /// <summary>
    /// The second picture keeps only the scree and the smallest of the four boulders, moved in from
    /// 560 to 330. The note belongs to the two boulders with a negative gazeY, which are painted
    /// with a whistling mouth.
    /// </summary>
    public static Wonder Rocks { get; } = new(1280, 1080,
        new Tableau(Scree, new(Stir.Sway, -40, -330, ink => Boulder(ink, 170, 0.45f, -0.4f)),
            new(Stir.Sway, -290, -20, ink => Boulder(ink, 220, 0.5f, 0)),
            new(Stir.Sway, 220, -10, ink => Boulder(ink, 250, -0.45f, -0.4f)), new(Stir.Wag, 560, 0, ink => Boulder(ink, 84, -0.4f, 0)),
            new(Stir.Rise, 60, -170, Note)),
        new Tableau(Scree, new MovingPart(Stir.Wag, 330, 0, ink => Boulder(ink, 84, -0.4f, 0))));

    /// <summary>
    /// The offset of the sleeper depends on the number of rows: five rows have their top logs
    /// centred at -486, a single row at -70. Change the rows and the log would hang in the air or
    /// sink into the pile.
    /// </summary>
    public static Wonder Firewood { get; } = new(1280, 1080,
        new Tableau(ink => Woodpile(ink, 5), new(Stir.Breathe, -40, -500, ink => Sleeper(ink, isAwake: false)), Snore(130, -740, 34),
            Snore(220, -790, 48)),
        new Tableau(ink => Woodpile(ink, 1), new MovingPart(Stir.Sway, -40, -110, ink => Sleeper(ink, isAwake: true))));

    /// <summary>
    /// The souls take their places from the same Jars by which Larder sets the glasses, raised by
    /// 76 to float at about half the height of a glass. The index becomes the number that gives
    /// each its looks. In the second picture one is left, loose above the shelves.
    /// </summary>
    public static Wonder Souls { get; } = new(1280, 1080,
        new Tableau(ink => Larder(ink, isFull: true), [.. Jars.Select((jar, i) => new MovingPart(Stir.Bob, jar.X, jar.Y - 76, ink => Soul(ink, i)))]),
        new Tableau(ink => Larder(ink, isFull: false), new MovingPart(Stir.Bob, 330, -760, ink => Soul(ink, 0))))
    {
        Lamp = (0, -400, 1000, Palette.Hex(0x80B0A0))
    };

    /// <summary>
    /// The cat is the same in both pictures and at the same place; the crystals shrink to a fifth
    /// around her and the glints go out.
    /// </summary>
    public static Wonder Splinters { get; } = new(1280, 1080,
        new Tableau(ink => Shards(ink, 1), new(Stir.Bob, -20, -40, Cat), Glint(-420, -560, 50, Palette.Cream), Glint(470, -440, 44, Palette.Cream),
            Glint(-250, -260, 30, Palette.Cream), Glint(640, -200, 32, Palette.Cream), Glint(-640, -220, 36, Palette.Cream)),
        new Tableau(ink => Shards(ink, 0.2f), new MovingPart(Stir.Bob, -20, -40, Cat)))
    {
        Lamp = (0, -300, 1100, Palette.Hex(0xB098C8))
    };

    /// <summary>
    /// Twelve places, counted from the bottom left, row by row: number 5 is row 1, column 1, at
    /// -95, -310. The heights are the upper edges of the three lower shelves in Larder, so both
    /// have to change together.
    /// </summary>
    private static IEnumerable<(float X, float Y)> Jars =>
        from row in Enumerable.Range(0, 3) from column in Enumerable.Range(0, 4) select (-285f + column * 190, -70f - row * 240);

    private static void Scree(Ink ink)
    {
        ink.CastShadow(0, -10, 660, 60);
        // The stones come lower by 4 with each step, from -70 to 14, so the nearer ones cover
        // those behind them.
        for (int i = 0; i < 22; i++)
        {
            float size = ink.Dice.Range(22, 58);
            ink.Paint(Form.Oval(ink.Dice.Range(-620, 620), -70 + i * 4, size, size * 0.7f, 0.3f).Wobble(i, 6), Granite.Darker(i % 3 * 0.2f), Medium);
        }
    }

    /// <summary>It looks elsewhere, as if it had always lain there.</summary>
    private static void Boulder(Ink ink, float radius, float gazeX, float gazeY)
    {
        // The remainder of the radius serves as a cheap variation: 84 keeps the plain granite, 220
        // and 250 come out 0.12 darker, 170 twice that.
        Tone stone = Granite.Darker(radius % 3 * 0.12f);
        // The shape is drawn as if the radius were 100 and then enlarged. Lifting it by 0.9 of the
        // radius puts its underside, 92 below the middle, almost on the origin: for 250 it ends 5
        // below.
        using var _ = ink.Posed(0, -radius * 0.9f, 0, radius / 100);
        var body = Form.Poly(-96, 40, -104, -20, -66, -78, -6, -100, 62, -84, 102, -26, 98, 48, 52, 92, -50, 92).Wobble((int)radius, 3);
        ink.Paint(body, stone, new(8, radius * 0.17f, 8, 0.5f));
        ink.Fill(Form.Poly(-92, -22, -62, -72, -8, -92, -36, -48), Palette.Fade(stone.Light, 0.6f));
        ink.Stroke(Form.Line(92, 10, 66, 26, 66, 26, 72, 48, 72, 48, 54, 66), 6, null, 1, 0.1f);
        ink.Paint(Form.Blob(-50, -82, -6, -108, 60, -92, 80, -60, 30, -72, -10, -66).Tufts(1, 12, 6), Palette.Moss, Medium);
        ink.Eyes(0, -16, 21, stone, gazeY < 0 ? 0.1f : 0.45f, -8, gazeX, gazeY);
        // Looking up goes with a round, whistling mouth that is shifted towards the gaze;
        // otherwise the mouth is a flat line.
        if (gazeY < 0)
            ink.Paint(Form.Oval(gazeX * 50, 38, 9, 11), Dark, Medium);
        else
            ink.Stroke(Form.Line(-30, 40, 0, 36, 32, 44), 8, null, 0.6f, 0.6f);
    }

    private static void Note(Ink ink) =>
        ink.Merge(Palette.Cream, Fine, Form.Oval(0, 0, 20, 15), Form.Box(12, -76, 21, 0), Form.Poly(12, -76, 50, -56, 46, -40, 12, -56));

    /// <summary>
    /// The letter is drawn between -1 and 1 and then scaled, so size is half its height: 34 gives
    /// one 68 high and about 48 wide.
    /// </summary>
    private static MovingPart Snore(float x, float y, float size) => new(Stir.Rise, x, y, ink =>
        ink.Paint(Form.Poly(-1, -1, 1, -1, 1, -0.6f, -0.3f, 0.6f, 1, 0.6f, 1, 1, -1, 1, -1, 0.6f, 0.3f, -0.6f, -1, -0.6f)
            .Scale(size * 0.7f, size, 0, 0),
            Palette.Cream, Fine));

    private static void Woodpile(Ink ink, int rows)
    {
        ink.CastShadow(0, -10, 640, 56);
        // Each row has one log fewer than the one below, so five rows make 7 + 6 + 5 + 4 + 3 = 25
        // logs.
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < 7 - row; i++)
            {
                // The row is centred on -40. Row 0 starts at -40 - 3 * 128 = -424, row 1 at -40 -
                // 2.5 * 128 = -360, which is half a log further in, so each log lies over a gap.
                // That half is lost if 2f becomes a whole number.
                float x = -40 + (i - (6 - row) / 2f) * 128 + ink.Dice.Around(0, 6), y = -70 - row * 104, radius = ink.Dice.Range(58, 70);
                ink.Paint(Form.Oval(x, y, radius, radius).Wobble(i + row, 3), Bark, Large);
                ink.Paint(Form.Oval(x, y, radius - 13, radius - 13), Cut.Darker(ink.Dice.Range(0, 0.35f)), Fine);
                foreach (float ring in new[] { 0.22f, 0.5f })
                    ink.Contour(Form.Oval(x, y, radius * ring, radius * ring).Wobble(i, 2), 3.4f, Cut.Dark);
                ink.Stroke(Form.Line(x, y, x + ink.Dice.Around(0, 40), y - radius + 16), 5, Bark.Dark);
            }
        // From here on everything stands round 560, on the chopping block. The pose must not begin
        // before the loop, or the pile would move with it.
        using var _ = ink.Posed(560, 0);
        ink.Paint(Form.Blob(-120, 0, -120, 0, -92, -60, -92, -170, -92, -170, 92, -170, 92, -170, 92, -60, 124, 0, 124, 0, 0, 16), Bark, Bold);
        ink.Paint(Form.Oval(0, -170, 92, 26), Cut, Medium);
        ink.Rod(Palette.Pine, 13, -10, -250, 80, -360, 150, -470);
        ink.Metal(Form.Blob(-70, -170, -70, -170, -50, -290, -50, -290, 16, -300, 16, -300, 50, -176, 50, -176), Palette.Steel, Large);
    }

    private static void Sleeper(Ink ink, bool isAwake)
    {
        var log = Form.Box(-200, -170, 270, 0, 60);
        ink.Limb(Bark, 20, 12, 0, 120, -150, 150, -210, 190, -230);
        ink.Paint(log, Bark.Lighter(0.15f), Bold);
        ink.Strands(Form.Line(-100, -150, 60, -156, 250, -146), Form.Line(-100, -20, 60, -14, 250, -24), 6, 6, Bark.Dark);
        // The quilt is there only while he sleeps. The cut end with the face is painted later,
        // together with all that tells the two states apart.
        if (!isAwake)
        {
            var quilt = Form.Blob(0, -180, 0, -180, 200, -184, 286, -130, 290, 20, 290, 20, 150, 34, 10, 24, 10, 24, 20, -80);
            ink.Paint(quilt, Palette.Brick, Smooth);
            ink.Spots(quilt, 12, 16, Palette.Cream);
        }
        ink.Paint(Form.Oval(-170, -88, 108, 104), Bark, Large);
        ink.Paint(Form.Oval(-170, -88, 92, 88), Cut, Medium);
        if (isAwake)
            ink.Eyes(-170, -108, 28, Cut, 0.36f, 22);
        else
            foreach (int s in Sides)
                ink.Stroke(Form.Line(-170 + s * 14, -114, -170 + s * 40, -98, -170 + s * 66, -114), 8, null, 0.7f, 0.7f);
        // Asleep the mouth is a round, toothless hole for snoring; awake it becomes wide and flat
        // and shows its teeth.
        ink.Maw(Form.Oval(-170, -40, isAwake ? 44 : 26, isAwake ? 18 : 26), isAwake ? 4 : 0, 0, 14);
        ink.Limb(Bark.Lighter(0.3f), 15, 12, 0, -164, -84, -200, -78, -236, -88);
        ink.Nightcap(-170, -170, 170, Palette.Denim);
    }

    private static void Larder(Ink ink, bool isFull)
    {
        ink.CastShadow(0, -6, 540, 50);
        if (isFull)
            ink.Glow(0, -400, 640, Spirit, 0.7f, 0.8f);
        // There are four boards but only three rows of jars, so the topmost board stays empty.
        for (int row = 0; row < 4; row++)
            ink.Plank(-430, -70 - row * 240, 430, -36 - row * 240, Palette.Oak, 1);
        foreach (int s in Sides)
            ink.Plank(s * 410 - 24, -820, s * 410 + 24, 0, Palette.Walnut);
        // The upper edge of the board is the zero line of each glass. An emptied jar loses its
        // glow, its colour and its lid, but stays in its place.
        foreach (var (x, y) in Jars)
        {
            using var _ = ink.Posed(x, y);
            if (isFull)
                ink.Glow(0, -80, 130, Spirit, 0.7f);
            var glass = Form.Blob(-66, 0, -66, 0, -76, -110, -50, -150, -48, -164, -48, -164, 48, -164, 48, -164, 50, -150, 76, -110, 66, 0, 66, 0);
            ink.Paint(glass, isFull ? Palette.Teal : Palette.Slate, Medium);
            ink.Stroke(Form.Line(-54, -24, -60, -80, -48, -126), 9, Palette.Fade(Palette.Cream, 0.7f));
            if (isFull)
                ink.Paint(Form.Box(-56, -186, 56, -158, 8), ink.Dice.Pick(Palette.Brick, Palette.Ochre, Palette.Plum), Medium);
        }
        // The web starts exactly in the corner where the left side, -410 + 24, meets the underside
        // of the top board, -36 - 720.
        Setting.Web(ink, -386, -756, 130, 1);
    }

    private static void Soul(Ink ink, int number)
    {
        // The looks follow from remainders by 2, 3 and 4, which repeat together only after twelve,
        // so no two of the twelve souls in the jars are alike. Number 5 is half cream, has its
        // lids at 0.14 and its eyes tilted by 14, and gets a mouth of 17 by 7.
        Tone mist = Palette.Mix(Spirit, Palette.Cream, number % 3 * 0.25f);
        // Even numbers give -1 and odd ones 1. The same sign places the arm and mirrors the wisp,
        // so the two stay matched.
        int side = number % 2 * 2 - 1;
        ink.Limb(mist, 10, 8, 0, side * 26, 6, side * 48, -6, side * 52, -34);
        var wisp = Form.Blob(-40, -10, -30, -44, -6, -56, 14, -70, 14, -70, 16, -54, 36, -36, 38, 4, 18, 40, -10, 56, -38, 50,
            -38, 50, -18, 36, -30, 18);
        ink.Paint(wisp.Scale(side, 1, 0, 0), mist, Fine);
        ink.Eyes(0, -24, 13, mist, number % 4 * 0.14f, number % 3 * 14 - 14);
        ink.Fill(Form.Oval(0, 8, 7 + number % 3 * 5, 11 - number % 3 * 2), Dark);
    }

    private static void Shards(Ink ink, float height)
    {
        ink.Glow(0, -140 * height, 860, Shard, 0.3f + 0.4f * height, 0.5f * height + 0.05f);
        ReadOnlySpan<(float X, float Y, float High, float Lean)> shards =
        [
            (-540, -80, 420, -22), (-420, -70, 620, -6), (-320, -60, 330, 16), (440, -70, 520, 10), (330, -60, 300, -18), (570, -60, 340, 28),
            (-660, -10, 220, -34), (-470, 0, 200, 8), (650, 0, 190, 20), (420, 10, 160, -8), (-230, 10, 120, -14), (220, 14, 130, 22),
            (-30, 20, 80, 6), (90, -110, 110, 12), (-120, -110, 90, -20)
        ];
        foreach (var (x, y, high, lean) in shards)
        {
            // The width comes from the full height and not from what is left of it. The tallest,
            // 620, is 78 wide in both pictures while its tip drops from -620 to -124, so the
            // remains read as stumps of the same crystals.
            float w = 16 + high * 0.1f, top = -high * height;
            ink.CastShadow(x + w * 0.8f, y, w * 2.6f, w * 0.6f, 0.7f);
            // Only the crystal leans; the shadow before and the rubble after are painted outside
            // the pose and stay flat on the floor.
            using (ink.Posed(x, y, lean))
            {
                ink.Paint(Form.Poly(-w * 0.9f, 4, -w, top * 0.64f, w * 0.1f, top, w, top * 0.5f, w * 1.1f, 4), Shard, new(6, 0, 0, 0));
                ink.Fill(Form.Poly(w * 0.1f, 2, -w * 0.1f, top * 0.58f, w * 0.1f, top + 8, w - 4, top * 0.5f, w * 1.1f - 4, 2),
                    Palette.Shade(Shard, 0.8f));
                ink.Stroke(Form.Line(-w * 0.6f, -20, -w * 0.66f, top * 0.6f), 9, Palette.Cream);
            }
            // It has broken through the floor.
            for (int i = -2; i <= 2; i++)
                ink.Paint(Form.Poly(-w * 0.5f, w * 0.3f, -w * 0.2f, -w * 0.45f, w * 0.35f, -w * 0.3f, w * 0.5f, w * 0.3f)
                    .Turn(i * 31, 0, 0).Move(x + i * w * 0.62f, y + w * (0.12f - i * i * 0.04f)), Granite.Toward(Palette.Plum, 0.45f), Fine);
        }
    }

    /// <summary>She shows how it is done, and has learnt it the hard way.</summary>
    private static void Cat(Ink ink)
    {
        // The far legs get the darker fur and are painted before the trunk, which hides their
        // hips; the near hind leg follows after it.
        Tone fur = Palette.Pumpkin, far = fur.Darker(0.35f);
        SKColor white = Palette.Cream;
        // The tail keeps its full width until a seventh of its length is left, at t = 0.86, and
        // then runs to a point.
        var tail = Form.Ribbon(Form.Line(150, -300, 236, -330, 262, -420, 214, -500, 236, -590).Resample(16),
            t => 25 * MathF.Min(1, MathF.Sqrt((1 - t) * 7)));
        ink.Paint(tail, fur, Large);
        // The white patch is a rough shape cut off at the outline of the tail. It covers the inner
        // side of that outline, which is why the contour is drawn again afterwards.
        using (ink.Within(tail))
            ink.Paint(Form.Poly(160, -556, 190, -540, 216, -552, 250, -536, 290, -550, 290, -640, 160, -640), white, Fine);
        ink.Contour(tail, 5);
        Leg(far, 44, 96, -230, 62, -140, 110, -76, 84, -12);
        Leg(far, 36, -66, -230, -52, -130, -74, -70, -62, -12);
        // The paw that is still in the air.
        ink.Paint(Form.Ribbon(Form.Line(-100, -240, -166, -206, -206, -160, -186, -110), t => 44 - t * 24), fur, Large);
        Paw(-190, -92);
        var trunk = Form.Blob(-150, -250, -150, -330, -90, -372, 0, -376, 90, -400, 174, -370, 212, -280, 190, -204, 110, -196, 10, -178, -90, -186);
        ink.Paint(trunk, fur, Bold);
        ink.Fill(Form.Blob(-110, -196, -40, -212, 40, -208, 90, -204, 10, -186, -70, -190), Palette.Fade(white, 0.8f));
        // Each stripe narrows from 12 to nothing on its way down the flank, and the start is
        // shifted a little so that they do not look ruled.
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Ribbon(Form.Line(-30 + i * 48, -376 - i % 4 * 6, -22 + i * 46, -330, -30 + i * 46, -296), t => 12 * (1 - t)), fur.Dark,
                Finish.Bare);
        ink.Paint(Form.Blob(92, -216, 104, -290, 160, -322, 210, -290, 222, -216, 188, -150, 204, -92, 178, -6, 178, -6, 142, -10, 142, -10,
            152, -86, 116, -146), fur, Large);
        Paw(152, 4);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Blob(-176 + s * 34, -440, -176 + s * 34, -440, -176 + s * 86, -530, -176 + s * 86, -530, -176 + s * 100, -400),
                fur, Large);
            ink.Fill(Form.Poly(-176 + s * 52, -446, -176 + s * 82, -502, -176 + s * 88, -420), Palette.Rose);
        }
        // The head comes after the ears and covers their lower ends, and before the face that is
        // laid upon it.
        ink.Paint(Form.Blob(-176, -470, -100, -448, -70, -380, -70, -380, -44, -346, -44, -346, -84, -328, -120, -292, -176, -282, -232, -292,
            -268, -328, -308, -346, -308, -346, -282, -380, -282, -380, -252, -448), fur, Bold);
        foreach (int i in new[] { -1, 0, 1 })
            ink.Stroke(Form.Line(-176 + i * 24, -462 + i * i * 4, -176 + i * 17, -428), 10, fur.Dark, 1, 0.1f);
        ink.Eyes(-182, -382, 33, fur, 0, 0, 0, 0.4f);
        foreach (int s in Sides)
            ink.Paint(Form.Oval(-184 + s * 22, -320, 28, 21), white, Fine);
        ink.Paint(Form.Blob(-202, -346, -202, -346, -166, -346, -166, -346, -184, -326, -184, -326), Palette.Rose, Fine);
        foreach (int s in Sides)
            for (int i = 0; i < 2; i++)
                ink.Stroke(Form.Line(-184 + s * 44, -322 + i * 10, -184 + s * 146, -336 + i * 30), 4, white, 1, 0.2f);

        // The square root makes the leg slim down quickly: a thigh of 44 is at 30.5 after a
        // quarter of the way and 17 at the foot. The ribbon stops 8 above the foot so that its end
        // disappears under the paw.
        void Leg(Tone coat, float thigh, float hipX, float hipY, float kneeX, float kneeY, float heelX, float heelY, float footX, float footY)
        {
            ink.Paint(Form.Ribbon(Form.Line(hipX, hipY, kneeX, kneeY, heelX, heelY, footX, footY - 8), t => thigh + (17 - thigh) * MathF.Sqrt(t)),
                coat, Large);
            Paw(footX - 8, footY);
        }

        // On tiptoe.
        void Paw(float x, float y)
        {
            ink.Paint(Form.Blob(x - 34, y + 10, x - 30, y - 16, x, y - 28, x + 24, y - 12, x + 24, y + 10, x - 4, y + 15), white, Medium);
            foreach (int toe in new[] { -16, -2 })
                ink.Stroke(Form.Line(x + toe, y - 6, x + toe - 2, y + 10), 4);
        }
    }
}
