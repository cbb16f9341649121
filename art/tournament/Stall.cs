/*
 * Paints a snack seller and her surroundings for two pictures: Keeper, a portrait at the size
 * asked for, and Room, the wide view across her counter. Both hand lambdas to Studio and both
 * place the same Vendor figure, so a change to her shows in both. Blackboard paints onto an ink it
 * is given, in coordinates that begin near 0, 0, and its caller decides where it stands. Later
 * paint covers earlier paint, so the order of calls matters.
 */
using static VantorGames.Art.Rooms.Fittings;
using static VantorGames.Art.Tournament.Lift;

namespace VantorGames.Art.Tournament;

/// <summary>The snack stall behind the doors of the lift, and the devil who keeps it.</summary>
internal static class Stall
{
    public static SKImage Keeper(int size) => Studio.Portrait(size, 63, ink =>
    {
        // Each stripe ends where the next begins, since i * 78 + 66 equals (i + 1) * 78 - 12;
        // seven of them cover -12 to 534.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Box(i * 78 - 12, -10, i * 78 + 66, 530), i % 2 == 0 ? Palette.Teal : Palette.Fir, Finish.Flat);
        ink.Glow(256, 240, 300, Palette.Candle, 0.4f);
    }, ink =>
    {
        using (ink.Posed(276, 520, 0, 1.28f))
            Vendor(ink);
    });

    /// <summary>The dish of the day is written on it.</summary>
    public static void Blackboard(Ink ink)
    {
        // The legs come first: the frame reaches down to 178 and hides their upper ends, which
        // leaves 18 units of each in view.
        foreach (float x in (float[])[30, 166])
            ink.Paint(Form.Box(x, 160, x + 16, 196), Palette.Walnut, Fine);
        ink.Paint(Form.Box(6, 6, 206, 178, 10), Palette.Pine, Medium);
        ink.Paint(Form.Box(18, 18, 194, 166, 5), Palette.Soot, Finish.Flat);
    }

    public static SKImage Room() => Studio.Background(ViewWidth, ViewHeight, 62, Palette.Hex(0x7C7070), (ink, light) =>
    {
        const float counter = 380;
        for (int i = 0; i < 10; i++)
            ink.Paint(Form.Box(i * 78 - 8, -10, i * 78 + 70, counter), i % 2 == 0 ? Palette.Teal : Palette.Fir, Finish.Flat);
        Shelf(ink, 0, 124, 230, Palette.Oak);
        Jar(ink, 68, 232, 96, Palette.Rose, 0);
        // She stands at counter + 10 and is painted before the counter, whose edge, from about
        // counter - 8 to counter + 35, then hides where she is cut off at the waist.
        using (ink.Posed(344, counter + 10, 0, 0.92f))
            Vendor(ink);
        ink.Board(new(new(-10, counter + 30), new(770, counter + 30), new(770, 940), new(-10, 940)), Palette.Hex(0x5E3A2A), Large, 12, 2, 3);
        ink.Board(new(new(-10, counter - 6), new(770, counter - 10), new(770, counter + 34), new(-10, counter + 36)), Palette.Pine, Large, 3);
        light.Lamp(330, 200, 520, Palette.Hex(0xC89858), 0.6f);
        light.Gloom(ViewWidth / 2, 930, 600, 0.4f);
    }, ViewWidth);

    /// <summary>She toasts everything on the fork that she has anyway. 0, 0 is the middle of her waist.</summary>
    private static void Vendor(Ink ink)
    {
        Tone skin = Palette.Hex(0xD4604A), dress = Palette.Plum, hair = Palette.Soot;
        ink.Paint(Form.Blob(-140, 10, -140, 10, -132, -90, -70, -140, 70, -140, 136, -90, 146, 10, 146, 10), dress, new(6, 24, 6, 0.4f));
        ink.Paint(Form.Blob(-76, 10, -76, 10, -62, -96, -62, -96, 62, -96, 62, -96, 80, 10, 80, 10), Palette.Linen, Large);
        GameIcon.On(ink, Sign.Friend, 0, -48, 54);
        ink.Paint(Form.Oval(0, -236, 122, 100).Tufts(3, 40, 14, round: true), hair, Large);
        foreach (int side in Sides)
        {
            ink.Horn(Form.Line(side * 66, -290, side * 116, -320, side * 112, -378), 22, Palette.Bone);
            ink.Paint(Form.Blob(side * 86, -236, side * 156, -268, side * 156, -268, side * 130, -206, side * 90, -186), skin.Darker(0.15f), Medium);
            ink.Contour(Form.Oval(side * 118, -178, 14, 17), 7, Palette.Gold);
        }
        ink.Paint(Form.Blob(-96, -230, -66, -294, 0, -308, 68, -294, 98, -230, 100, -160, 50, -112, -50, -112, -102, -160), skin, new(6, 20, 6, 0));
        ink.Paint(Form.Poly(-74, -288, -58, -356, 4, -338, 66, -366, 78, -296, 0, -280), Palette.Cream, Large);
        ink.Stroke(Form.Line(-70, -302, 0, -296, 76, -312), 10, Palette.Teal, 1, 1);
        foreach (int side in Sides)
        {
            ink.Fill(Form.Oval(side * 68, -180, 20, 14), Palette.Fade(Palette.Wine, 0.35f));
            ink.Eye(side * 40, -230, 25, Palette.Ochre, Palette.Witch, 0.36f, side * 6, 0.1f, 0.3f);
            ink.Stroke(Form.Line(side * 16, -264, side * 42, -274, side * 68, -262), 7);
        }
        var smile = Form.Blob(-50, -172, -50, -172, 0, -164, 54, -176, 54, -176, 30, -138, -24, -136);
        ink.Paint(smile.Grow(6), Palette.Wine, Finish.Bare);
        ink.Maw(smile, 2, 0, 16);
        ink.Paint(Form.Oval(-4, -196, 21, 17), skin.Lighter(0.2f), Fine);
        ink.Limb(skin, 28, 22, 3, 126, -78, 150, -26, 70, -24);
        ink.Fist(60, -28, 30, skin);
        using (ink.Posed(-178, -60, -4))
        {
            ink.Paint(Form.Box(-6, -190, 6, 70, 3), Palette.Iron, Fine);
            for (int prong = -1; prong <= 1; prong++)
                ink.Horn(Form.Line(0, -170, prong * 28, -196, prong * 30, -290), 8, Palette.Steel, 0);
            ink.Flames(0, -250, 80, 84);
            // For t from 0 to 1 the sine's argument runs from 0.05 to 3.05, just inside 0 to pi,
            // so the root stays real. The width is about 12 at one end, 21 in the middle and 13 at
            // the other.
            ink.Paint(Form.Ribbon(Form.Line(-62, -224, 0, -246, 62, -230), t => 10 + 11 * MathF.Sqrt(MathF.Sin(0.05f + t * 3))),
                Palette.Clay, Medium);
        }
        // This arm and fist follow the fork so that the hand closes over its shaft, which passes x
        // = -178 beside the fist at -176.
        ink.Limb(skin, 28, 22, 3, -118, -84, -150, -34, -176, -70);
        ink.Fist(-176, -80, 30, skin, 20);
    }
}
