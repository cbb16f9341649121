/*
 * Paints what is left of a dead hero: the grave, the soul, the cart and the flask of life. Each
 * picture is built from back to front, so whatever is painted later hides what is beneath, and
 * moving a call changes what shows. Boot, Daisy, Rat and LifeFlask paint in coordinates of their
 * own, or from a given foot, so that several pictures can share them. The pictures are kept in
 * fields, except Drink, which makes a new one at each call.
 */
using static VantorGames.Art.Legendary.Regalia;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What becomes of a hero who has died in the legendary dungeon.</summary>
internal static class Aftermath
{
    private static readonly Tone Spirit = Palette.Hex(0xA8DCE4), Fur = Palette.Hex(0x8A7C80);

    /// <summary>The boots stick out of the mound, and three rats hold up their marks.</summary>
    public static readonly Picture Grave = Figure(820, 560, ink =>
    {
        Tone stone = Palette.Hex(0x8A869A);
        // The stone is drawn upwards from its foot at 0, 0 to a height of 410, then set down at
        // 300, 460 and tilted. The pose must end before the boots and the mound, which count from
        // the corner of the picture.
        using (ink.Posed(300, 460, -5))
        {
            ink.Paint(Form.Blob(-150, 0, -150, 0, -156, -270, -100, -380, 0, -410, 100, -380, 156, -270, 150, 0, 150, 0), stone, new(7, 26, 6, 0.5f));
            ink.Stroke(Form.Line(70, -392, 52, -350, 78, -326, 62, -292), 6);
            using (ink.Posed(0, -262))
                Skull(ink, 0.72f, stone.Lighter(0.7f), null);
            // Two worn lines of writing, each bent at its thirds: a half of 96 gives x of -96,
            // -32, 32 and 96 at heights of -156, -161, -152 and -156.
            foreach (var (y, half) in new[] { (-156f, 96f), (-122, 70) })
                ink.Stroke(Form.Line(-half, y, -half / 3, y - 5, half / 3, y + 4, half, y), 10, stone.Darker(1).Base, 0.8f, 0.8f);
            ink.Paint(Form.Blob(-160, -270, -116, -376, -40, -414, -70, -366, -110, -340, -126, -280).Tufts(2, 20, 9), Palette.Moss, Fine);
        }
        // The boots come before the mound. Their legs reach down to about 450 and the earth begins
        // near 400, so it hides the ends.
        foreach (var (x, lean) in new[] { (470f, 4f), (566, 26) })
            Boot(ink, x, 420, lean);
        var mound = Form.Blob(30, 540, 30, 540, 130, 440, 300, 400, 520, 396, 690, 450, 790, 540, 790, 540).Wobble(3, 5);
        ink.Paint(mound, Palette.Walnut, new(6, 22, 6, 0.5f));
        ink.Spots(mound, 22, 9, Palette.Bog);
        Daisy(ink, 330, 440);
        // Both rats look towards the stone, the right one because it is mirrored.
        Rat(ink, 96, 540, 1, 3);
        Rat(ink, 730, 544, -1, 4);
    });

    /// <summary>The soul has seen this before.</summary>
    public static readonly Picture Soul = Figure(320, 360, ink =>
    {
        using var _ = ink.Posed(160, 204);
        // The arms go first, so that the body covers their shoulders.
        foreach (int s in Sides)
            ink.Limb(Spirit, 17, 12, 0, s * 76, 14, s * 114, 34, s * 138, 4);
        ink.Paint(Form.Blob(-96, -20, -70, -110, 0, -136, 74, -106, 98, -10, 70, 70, 6, 146, 6, 146, -2, 96, -60, 66), Spirit, new(6, 20, 6, 0));
        // The eyes are mirrored round -8 and not round 0, at -44 and 28, which turns the face a
        // little to the left.
        foreach (int s in Sides)
            ink.Eye(-8 + s * 36, -44, 26, Palette.Denim, Spirit, 0.5f, 0, -0.3f, 0.4f);
        ink.Stroke(Form.Line(-34, 18, -8, 10, 22, 16), 7);
        ink.Hoop(Form.Oval(0, -170, 58, 14), 17, 9, Palette.Gold);
    });

    /// <summary>Whoever has died is wheeled out. The string on the boot holds the soul, so that it does not get lost.</summary>
    public static readonly Picture Cart = Figure(800, 760, ink =>
    {
        // 0, 0 is the ground under the middle of the cart, and the whole cart is tilted round it.
        // The wheels have their centres at -72 and a radius of 72, so they just touch the ground.
        using var _ = ink.Posed(360, 744, -2);
        ink.Paint(Form.Blob(-290, -290, -262, -380, -206, -424, -150, -376, -10, -420, 140, -380, 250, -300), Palette.ParchmentDark,
            new(7, 20, 6, 0.4f));
        ink.Strands(Form.Line(-206, -410, -230, -360, -250, -310), Form.Line(-190, -404, -170, -360, -140, -320), 3, 5, Palette.Leather);
        ink.Paint(Form.Poly(10, -396, 76, -386, 70, -336, 4, -342), Palette.Denim, Fine);
        Daisy(ink, -206, -420);
        Boot(ink, 150, -320, 22);
        Boot(ink, 216, -320, 44);
        for (int i = 0; i < 3; i++)
        {
            // Each plank narrows by 18 on either side, to just the width at which the next begins:
            // the first goes from 310 to 292 and the second starts at 292. Change one 18 and the
            // other has to follow, or the sides get steps.
            float top = -300 + i * 74, half = 310 - i * 18;
            ink.Board(new(new(-half, top), new(half, top), new(half - 18, top + 74), new(18 - half, top + 74)), Palette.Walnut, Large, 4, 2, 1);
        }
        ink.Metal(Form.Box(-326, -318, 326, -282, 8), Palette.Slate, Large);
        foreach (int s in Sides)
        {
            ink.Metal(Form.Poly(s * 310, -284, s * 266, -284, s * 218, -78, s * 258, -78), Palette.Slate, Medium);
            ink.Metal(Form.Oval(s * 160, -72, 72, 72), Palette.Slate, Large);
            ink.Paint(Form.Oval(s * 160, -72, 46, 46), Palette.Rust, Medium);
            ink.Rivet(s * 160, -72, 16, Palette.Steel);
        }
        ink.Hand(-70, -206, 40, Palette.Steel, -96);
        // The arm is painted after the planks, to hang over the side. It covers the wrist of the
        // hand above, and the sheet below then covers the shoulder.
        ink.Limb(Palette.Brick, 32, 28, 3, -56, -356, -78, -306, -72, -216);
        ink.Paint(Form.Blob(-136, -330, -136, -330, -100, -384, -30, -392, -6, -316, -6, -316, -70, -326), Palette.ParchmentDark, Medium);
        ink.Stroke(Form.Line(262, -430, 318, -392, 360, -470, 322, -600, 338, -730), 5, Palette.Linen, 1, 1);
        ink.Stroke(Form.Line(262, -430, 296, -396, 318, -376), 12, Palette.Linen, 1, 1);
    });

    /// <summary>
    /// The smaller flask is also set lower, so that both stand on about the same line: 154 + 92 =
    /// 246 when full, and about 181 + 66 = 247 otherwise.
    /// </summary>
    public static Picture Drink(bool isFull) => Figure(260, 260, ink =>
    {
        float size = isFull ? 1 : 0.72f;
        using var _ = ink.Posed(130, 250 - 96 * size, 0, size);
        LifeFlask(ink, isFull);
    });

    /// <summary>Life in a glass heart, round 0, 0.</summary>
    public static void LifeFlask(Ink ink, bool isFull)
    {
        var glass = Form.Blob(0, -44, 0, -44, 40, -80, 88, -60, 94, -4, 52, 52, 0, 92, 0, 92, -52, 52, -94, -4, -88, -60, -40, -80);
        ink.Paint(Form.Box(-20, -142, 20, -104, 6), Palette.Oak, Medium);
        ink.Paint(Form.Box(-24, -112, 24, -40, 4), Palette.Sky, Medium);
        ink.Paint(Form.Box(-32, -118, 32, -100, 6), Palette.Gold, Medium);
        ink.Paint(glass, Palette.Sky, Large);
        // The liquid is a plain box that is larger than the heart, and the clip gives it its
        // shape. Only its top edge matters: -62 when full and -8 when not, so some is left even
        // then. It paints over the inner part of the outline, which is why the contour is drawn
        // again at the end.
        using (ink.Within(glass))
            ink.Paint(Form.Box(-110, isFull ? -62 : -8, 110, 110).Wobble(2, 4), Palette.Hex(0xD8404A), Medium);
        ink.Stroke(Form.Line(-74, -10, -72, -44, -46, -62), 13, Palette.Cream);
        ink.Contour(glass, 7);
    }

    /// <summary>
    /// Upside down, with the sole on top at -218. The leg ends openly 30 below x, y, so the caller
    /// has to paint something over it.
    /// </summary>
    private static void Boot(Ink ink, float x, float y, float lean)
    {
        using var _ = ink.Posed(x, y, lean);
        ink.Paint(Form.Box(-30, -90, 30, 30, 8), Palette.Denim, Large);
        ink.Paint(Form.Blob(-36, -80, -36, -80, -36, -140, -100, -156, -112, -200, -112, -200, 42, -204, 42, -204, 38, -80, 38, -80),
            Palette.Leather, Large);
        ink.Paint(Form.Box(-118, -218, 48, -196, 8), Palette.Bog, Medium);
        ink.Paint(Form.Box(-44, -96, 46, -66, 8), Palette.Oak, Medium);
    }

    /// <summary>
    /// x, y is the foot of the stalk; the flower sits 100 higher.
    /// </summary>
    private static void Daisy(Ink ink, float x, float y)
    {
        ink.Stroke(Form.Line(x, y, x - 6, y - 50, x + 6, y - 90), 9, Palette.Leaf, 1, 1);
        ink.Paint(Form.Oval(x + 6, y - 100, 30, 30).Tufts(1, 22, 12, round: true), Palette.Linen, Fine);
        ink.Paint(Form.Oval(x + 6, y - 100, 13, 13), Palette.Gold, Finish.Flat);
    }

    /// <summary>
    /// x, y is the ground between the feet. The rat is drawn looking right, and a facing of -1
    /// mirrors it.
    /// </summary>
    private static void Rat(Ink ink, float x, float y, int facing, int stars)
    {
        using var _ = ink.Posed(x, y, 0, facing, 1);
        ink.Stroke(Form.Line(-24, -14, -64, -12, -78, -46, -60, -70), 10, Palette.Rose, 1, 0.3f);
        ink.Stroke(Form.Line(10, -60, 4, -200), 9, Palette.Oak, 1, 1);
        ink.Paint(Form.Box(-62, -262, 70, -180, 6).Turn(-5, 4, -220), Palette.Linen, Medium);
        // The row is centred on x = 4 for any number: three stars stand at -26, 4 and 34, four at
        // -41, -11, 19 and 49. The 2f matters, as whole division would push an even row aside.
        // Each star is 3 higher than the last, to follow the tilt of the card.
        for (int i = 0; i < stars; i++)
            Token.Star(ink, 4 + (i - (stars - 1) / 2f) * 30, -220 - (i - (stars - 1) / 2f) * 3, 16, Palette.Brick, Finish.Bare);
        ink.Paint(Form.Blob(-38, 0, -40, -56, -14, -100, 22, -92, 36, -44, 32, 0), Fur, Medium);
        ink.Paint(Form.Oval(-22, -136, 19, 21), Palette.Rose, Fine);
        ink.Paint(Form.Blob(-26, -110, -6, -136, 30, -126, 70, -104, 70, -104, 20, -84), Fur, Medium);
        ink.Fill(Form.Oval(70, -105, 8, 7), Palette.Rose);
        ink.Eye(22, -116, 10, Palette.Ink, Fur, 0.4f);
    }
}
