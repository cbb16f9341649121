/*
 * Draws the emblem of a habitat and the two halves of a straw nest. Emblem works around the origin
 * in a space about 100 wide and scales it to the size asked for, so collars and icons share the
 * same shapes. Nest paints one half per call, which lets a pet go between them, and scatters its
 * stalks with the dice of the ink.
 */
namespace VantorGames.Art.Pets;

/// <summary>The signs of the five habitats, and the nest.</summary>
internal static class Homes
{
    /// <summary>
    /// The order is that of the cases in Emblem and of the tables in Litters, so moving a name
    /// alone would put it on the wrong sign.
    /// </summary>
    public static readonly string[] Names = ["shadow", "light", "earth", "fire", "water"];

    private static readonly Finish Body = new(6, 26, 6, 0), Fine = new(4, 5, 2, 0);

    /// <summary>The sign of a home: moon, sun, leaf, flame or drop.</summary>
    public static void Emblem(Ink ink, int home, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 0, size / 100);
        switch (home)
        {
            case 0:
                ink.Paint(Form.Blob(16, -48, 16, -48, -30, -34, -44, 8, -18, 44, 22, 44, 46, 18, 46, 18, 8, 18, -6, -14), Palette.Witch, Fine);
                break;
            case 1:
                Token.Star(ink, 0, 0, 52, Palette.Gold, Fine, 8, 0.62f);
                ink.Paint(Form.Oval(0, 0, 25, 25), Palette.Hex(0xFFEEB0), Fine);
                break;
            case 2:
                ink.Paint(Form.Blob(34, -48, 34, -48, 40, 4, 8, 38, -26, 38, -26, 38, -36, -2, -8, -34), Palette.Hex(0x7CB048), Fine);
                ink.Stroke(Form.Line(-34, 50, -4, 8, 22, -28), 6, Palette.Fir, 1, 0.2f);
                break;
            case 3:
                Elements.Paint(ink, Tokens.Element.Fire, 0, 0, 100);
                break;
            // Water is home 4, but any other number outside 0 to 3 ends here too and gets the
            // drop.
            default:
                ink.Paint(Form.Blob(2, -50, 2, -50, 24, -14, 36, 18, 20, 44, -20, 44, -36, 18, -20, -14), Palette.Hex(0x58B0E4), Fine);
                ink.Stroke(Form.Line(-14, -4, -22, 16, -14, 32), 7, Palette.Cream);
                break;
        }
    }

    /// <summary>What the chosen pet sits in: the half behind it, or the half before it. 640 x 240.</summary>
    public static void Nest(Ink ink, bool isFront)
    {
        Tone straw = Palette.Hex(0xC8984A);
        var shape = isFront ? Form.Blob(34, 84, 34, 84, 150, 126, 320, 138, 490, 126, 606, 84, 606, 84, 570, 176, 450, 222, 190, 222, 70, 176)
            : Form.Oval(320, 92, 286, 66);
        ink.Paint(shape.Tufts(3, 30, 10), isFront ? straw.Darker(0.4f) : straw.Darker(0.9f), Body);
        for (int i = 0; i < (isFront ? 90 : 26); i++)
        {
            float across = ink.Dice.Range(-0.86f, 0.86f), x = 320 + across * 270, lean = -across * 26 + ink.Dice.Around(0, 16);
            // Bends the band of stalks along the rim: at across 0.86 the front ones rise by about
            // 46 and the rear ones sink by about 33, while in the middle neither moves.
            float y = isFront ? ink.Dice.Range(142, 212) - across * across * 62 : ink.Dice.Range(30, 60) + across * across * 44;
            // The stalk is 2 wide at both ends and 6 halfway.
            var stalk = Form.Ribbon(Form.Line(-52, -4, 0, 4, 52, -4), t => 2 + 4 * MathF.Sin(t * MathF.PI));
            using (ink.Posed(x, y, isFront ? lean : -lean))
                ink.Paint(stalk, straw.Lighter(ink.Dice.Unit()), new(2.4f, 3, 0, 0));
        }
    }
}
