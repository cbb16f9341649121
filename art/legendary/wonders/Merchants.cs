/*
 * Draws one shop in two moods, chosen by the flag isBad, which the primary constructor keeps for
 * the instance. Good and Bad each read Shop once, at class initialisation; the Wonder it returns
 * holds delegates to the instance's methods, so the flag is still at hand when they draw. Stall
 * paints the room with the body and the arm that carries the lantern, while head, lantern, fist
 * and offering arm are separate parts that have to meet it at the right points.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Two brothers have made a shop of a hole in the wall, and have waited in it ever since.</summary>
internal sealed class Merchants(bool isBad)
{
    public static Wonder Good { get; } = new Merchants(isBad: false).Shop;
    public static Wonder Bad { get; } = new Merchants(isBad: true).Shop;

    private Tone Skin => isBad ? Palette.Hex(0xB4B49A) : Flesh;
    private Tone Hair => isBad ? Palette.Hex(0x4E4458) : Palette.Hex(0xC8C0B0);
    private Tone Coat => isBad ? Palette.Plum : Palette.Ochre;

    /// <summary>
    /// Each read builds a new Wonder. The fist comes after the lantern so that it closes over the
    /// start of the handle, and both sit at the end of the arm that Stall draws to -244, -236.
    /// </summary>
    private Wonder Shop => new(900, 870, new Tableau(Stall,
        new(Stir.Wag, 160, -100, OfferingArm), new(Stir.Sway, 20, -170, Head), new(Stir.Sway, -250, -266, Lantern),
        new(Stir.Still, -246, -262, ink => ink.Fist(0, 0, 36, Skin)), Fume(-310, -300, isBad ? Palette.Fel : Palette.Linen)))
    {
        // The u suffix makes the result a uint. A choice that depends on isBad is no constant, so
        // an int result would not turn into a uint by itself.
        Lamp = (-100, -220, 860, Palette.Hex(isBad ? 0x88B078u : 0xC09C60u))
    };

    private void Stall(Ink ink)
    {
        var hole = Form.Poly(-350, 0, -372, -170, -330, -180, -366, -400, -320, -560, 320, -560, 372, -410, 336, -300, 374, -180, 350, 0);
        ink.CastShadow(20, 226, 440, 40);
        ink.Paint(hole.Scale(1.08f, 1.04f, 0, 0), Palette.Stone, Large);
        ink.Paint(hole, Palette.Hex(isBad ? 0x38244Au : 0x54301Fu), Large);
        using (ink.Within(hole))
            for (int row = 0; row < 3; row++)
            {
                for (int i = 0; i < 9; i++)
                    Ware(ink, -310 + i * 78, -350 + row * 130, i + row);
                Shelf(ink, -380, 380, -350 + row * 130, Palette.Walnut);
            }
        // Dims the wares already painted. The merchant and the counter come later and keep their
        // full colour.
        ink.Fill(hole, Palette.Fade(Dark, 0.3f));
        Setting.Web(ink, 350, -530, 190, -1);
        ink.Glow(-304, -140, 240, isBad ? Palette.Fel : Palette.Candle, 0.7f);
        ink.Paint(Form.Blob(-150, 10, -150, 10, -140, -120, -60, -190, 100, -190, 176, -120, 190, 10, 190, 10), Coat, Bold);
        ink.Limb(Coat, 38, 30, 4, -110, -130, -200, -120, -244, -236);
        ink.Board(new(new(-340, 30), new(340, 30), new(330, 230), new(-330, 230)), Palette.Walnut, Large, 7, 2, 2);
        ink.Board(new(new(-400, -14), new(400, -14), new(420, 40), new(-420, 40)), isBad ? Palette.Slate : Palette.Oak, Large, 4, 2, 1);
        // The remainder by 9 hangs the keys a little unevenly, at 0, 0, 1 and 6 degrees.
        foreach (float at in new[] { -270f, -180, 190, 276 })
        {
            ink.Key(at, 78, 104, at % 9);
            ink.Rivet(at, 80, 7, Palette.Iron);
        }
        for (int i = 0; i < 9; i++)
        {
            // The nine stripes run from -360 to 360 at the top and from -423 to 423 at the hem, so
            // the awning spreads and stays centred. On the bad shop the tips are ragged: i * 37 %
            // 60 is worked from left to right and gives 0, 37, 14, 51 and so on, which puts the
            // first tips at -470, -507, -484 and -521.
            float top = -360 + i * 80, hem = -423 + i * 94, tip = isBad ? -470 - i * 37 % 60 : -512;
            var stripe = isBad ? Form.Poly(top, -680, top + 80, -680, hem + 94, -560, hem + 70, tip - 20, hem + 52, -540, hem + 30, tip, hem, -560)
                : Form.Blob(top, -680, top, -680, top + 80, -680, top + 80, -680, hem + 94, -560, hem + 94, -560, hem + 80, -524, hem + 47, tip,
                    hem + 14, -524, hem, -560, hem, -560);
            ink.Paint(stripe, i % 2 == 0 ? isBad ? Palette.Plum : Palette.Wine : isBad ? Palette.Soot : Palette.Linen, Medium);
        }
        ink.Plank(-390, -700, 390, -668, Palette.Oak);
    }

    private void Ware(Ink ink, float x, float y, int number)
    {
        if (isBad)
            Jar(ink, x, y, 96, ink.Dice.Pick(Palette.Fel, Palette.Witch, Palette.Moss), number);
        else
            Props.Bottle(ink, x, y, ink.Dice.Range(76, 104), ink.Dice.Pick(Palette.Brick, Palette.Teal, Palette.Plum, Palette.Moss), number % 3);
    }

    private void OfferingArm(Ink ink)
    {
        ink.Limb(Coat, 36, 30, 4, -10, -20, 46, 30, 96, 14);
        ink.Hand(122, 2, 44, Skin, 160, isBad ? Palette.Soot : (Tone?)null);
    }

    private void Head(Ink ink)
    {
        // Cancels the part's place of 20, -170, so the numbers below are room coordinates. Change
        // one and the other must follow; Lantern does the same.
        using var _ = ink.Posed(-20, 170);
        foreach (int s in Sides)
            ink.Paint(Form.Blob(20 + s * 90, -320, 20 + s * 196, -366, 20 + s * 196, -366, 20 + s * 160, -270, 20 + s * 96, -246), Skin, Large);
        ink.Paint(Form.Oval(20, -286, 118, 116), Skin, Smooth);
        ink.Paint(Form.Blob(-100, -372, -100, -372, -70, -450, 40, -490, 170, -456, 236, -380, 236, -380, 140, -410, 136, -366, 136, -366,
            20, -392), isBad ? Palette.Wine : Palette.Teal, Bold);
        if (isBad)
            Setting.Skull(ink, 238, -336, 56);
        else
            ink.Paint(Form.Oval(238, -366, 24, 24).Tufts(1, 14, 6), Palette.Ochre, Medium);
        foreach (int s in Sides)
        {
            // In the terms of Eyes, which passes -s * lean, this is a lean of 18 for the bad
            // brother, angry, and of -8 for the good one, a little sad.
            ink.Eye(24 + s * 50, -310, 36, isBad ? Blood : Palette.Leaf, Skin, isBad ? 0.42f : 0.12f, s * (isBad ? -18 : 8), 0.3f);
            ink.Hoop(Form.Oval(24 + s * 50, -310, 45, 45), 13, 6, isBad ? Palette.Steel : Palette.Gold);
            // The bad brother's brows are 50 lower at the inner end than at the outer, a frown;
            // the good one's are 16 higher.
            float inner = isBad ? -346 : -372, outer = isBad ? -396 : -356;
            ink.Paint(Form.Blob(24 + s * 14, inner, 24 + s * 60, -392, 24 + s * 112, outer, 24 + s * 60, -364).Tufts(s, 18, 7), Hair, Medium);
        }
        ink.Paint(Form.Blob(-92, -254, -92, -254, 24, -226, 134, -254, 134, -254, 124, -110, 74, 10, 70, 120, 10, 214, 10, 214,
            -6, 110, -34, 0, -84, -120).Tufts(5, 40, 12, 0, 0.8f), Hair, Bold);
        ink.Strands(Form.Line(-56, -170, -16, -10, 14, 170), Form.Line(104, -170, 56, -10, 44, 130), 6, 5, Hair.Dark);
        ink.Maw(Form.Blob(-36, -214, -36, -214, 90, -216, 90, -216, 62, -162, -4, -160), isBad ? 5 : 0, 0, 26);
        if (!isBad)
            ink.Paint(Form.Box(14, -210, 40, -184, 4), Palette.Gold, Fine);
        foreach (int s in Sides)
        {
            float tip = isBad ? -282 : -232;
            ink.Paint(Form.Blob(28, -246, 28 + s * 60, -250, 28 + s * 130, tip, 28 + s * 130, tip, 28 + s * 76, -206, 28, -214), Hair, Medium);
        }
        ink.Paint(Form.Blob(14, -304, 40, -300, 78, -262, 44, -228, -4, -244), Skin.Toward(Palette.Brick, 0.3f), Large);
    }

    private void Lantern(Ink ink)
    {
        using var _ = ink.Posed(250, 266);
        ink.Rod(Palette.Brass, 6, -250, -268, -296, -266, -304, -214);
        ink.Paint(Form.Box(-346, -190, -262, -86, 12), isBad ? Palette.Fel : Palette.Candle, Medium);
        ink.Flames(-304, -96, 36, 66);
        ink.Paint(Form.Poly(-358, -186, -304, -228, -250, -186), Palette.Brass, Medium);
        ink.Paint(Form.Box(-354, -92, -254, -72, 5), Palette.Brass, Medium);
    }
}
