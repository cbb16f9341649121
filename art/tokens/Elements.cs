/*
 * Paints the three elements as square signs and as wide rims in two halves, and keeps them all in
 * one table by name. Paint draws a sign at any place and size, so other pictures can set one on
 * top of their own. Rim sets thirteen flames, shards or bolts along a base line, low in the middle
 * and high at the ends, and turns the whole upside down for the upper half. Heights and some
 * shapes come from the ink's dice, so the order in which they are thrown shapes the result.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>
/// The order counts: Rim adds the value to 5, so fire passes 5, ice 6 and lightning 7 to
/// Studio.Figure.
/// </summary>
internal enum Element { Fire, Ice, Lightning }

/// <summary>Fire, ice and lightning as signs, and the rims of those who fight with them.</summary>
internal static class Elements
{
    private const int RimWidth = 480, RimHeight = 170, RimMargin = 44;

    public static readonly Dictionary<string, Picture> All = new()
    {
        ["fire"] = Sign(Element.Fire), ["ice"] = Sign(Element.Ice), ["lightning"] = Sign(Element.Lightning),
        ["fire_frame/0"] = Rim(Element.Fire, false), ["fire_frame/1"] = Rim(Element.Fire, true), ["ice_frame/0"] = Rim(Element.Ice, false),
        ["ice_frame/1"] = Rim(Element.Ice, true),
        ["lightning_frame/0"] = Rim(Element.Lightning, false), ["lightning_frame/1"] = Rim(Element.Lightning, true)
    };

    private static Picture Sign(Element element) => Painted(128, ink => Paint(ink, element, 64, 64, 104));

    /// <summary>
    /// The shapes are drawn around the origin in a space about 100 units high, and the pose moves
    /// and scales them: size 104 gives a scale of 1.04. The pose ends with the method, so the
    /// caller's coordinates hold again afterwards.
    /// </summary>
    public static void Paint(Ink ink, Element element, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 0, size / 100);
        switch (element)
        {
            case Element.Fire:
                ink.Paint(Form.Blob(6, -50, 6, -50, 16, -26, 30, -16, 36, -32, 36, -32, 44, 6, 34, 38, 0, 50, -34, 38, -42, 8, -26, -20, -22, -4,
                    -22, -4, -6, -22), Palette.Hex(0xD9502C), Medium);
                ink.Fill(Form.Blob(4, -20, 4, -20, 12, -2, 24, -4, 26, 22, 0, 42, -24, 22, -18, 4, -10, 8), Palette.Hex(0xF59A34));
                ink.Fill(Form.Blob(2, 4, 2, 4, 14, 22, 0, 38, -12, 24), Palette.Hex(0xFFE9A0));
                break;
            case Element.Ice:
                // The whole flake is laid down dark and broad first, then again paler and narrower
                // (8 on 15 for the arms), which leaves a dark outline. All six dark arms must be
                // flushed before the pale ones, or they would cover the pale lines where they
                // meet.
                for (int i = 0; i < 6; i++)
                    using (ink.Posed(0, 0, i * 60))
                    {
                        ink.AddStroke(Form.Line(0, 0, 0, -48), 15, 1, 1);
                        foreach (int side in Sides)
                            ink.AddStroke(Form.Line(0, -24, side * 14, -38), 12, 1, 1);
                    }
                ink.FlushStrokes(Palette.Hex(0x3E6E9C));
                for (int i = 0; i < 6; i++)
                    using (ink.Posed(0, 0, i * 60))
                    {
                        ink.AddStroke(Form.Line(0, 0, 0, -45), 8, 1, 1);
                        foreach (int side in Sides)
                            ink.AddStroke(Form.Line(0, -24, side * 12, -36), 6, 1, 1);
                    }
                ink.FlushStrokes(Palette.Hex(0xC4ECFA));
                ink.Paint(Form.Oval(0, 0, 10, 10), Palette.Hex(0xE8FAFF), Tiny);
                break;
            default:
                ink.Paint(Form.Poly(10, -50, -30, 8, -6, 8, -16, 50, 32, -14, 8, -12, 26, -50), Palette.Hex(0xF6CB45), Large);
                ink.Fill(Form.Poly(10, -42, -16, 2, -8, 2, 14, -42), Palette.Fade(Palette.Cream, 0.8f));
                break;
        }
    }

    /// <summary>The lower half carries most of it; the upper one only ends it.</summary>
    private static Picture Rim(Element element, bool upper) =>
        new(RimWidth, RimHeight, () => Studio.Figure(RimWidth, RimHeight, 5 + (int)element, ink =>
    {
        // For the upper half y is mirrored, so the base line at RimHeight lands on the top edge
        // and everything grows downwards. The code below can draw both halves as if they stood on
        // the ground.
        using var _ = ink.Posed(0, upper ? RimHeight : 0, 0, 1, upper ? -1 : 1);
        for (int i = 0; i <= 12; i++)
        {
            // The middle has edge 0 and both ends have 1. A lower rim is thus 50 to 66 high in the
            // middle and 126 to 142 at the ends; an upper one starts from 34 and 79.6 before the
            // dice add up to 16.
            float x = RimMargin + i * (RimWidth - 2 * RimMargin) / 12f, edge = MathF.Abs(i - 6) / 6f,
                h = (upper ? 34 : 50) + 76 * edge * edge * (upper ? 0.6f : 1) + ink.Dice.Range(0, 16);
            switch (element)
            {
                case Element.Fire:
                    if (upper)
                        Smoke(ink, x, RimHeight, h);
                    else
                        ink.Flames(x, RimHeight - 2, 66, edge < 1 ? h : h / 2);
                    break;
                case Element.Ice:
                    ink.Paint(Form.Poly(x - 24, RimHeight, x - 10, RimHeight - h * 0.7f, x + ink.Dice.Around(0, 8), RimHeight - h, x + 13,
                        RimHeight - h * 0.6f, x + 24, RimHeight), Palette.Mix(Palette.Hex(0x86C4E4), Palette.Hex(0xD6F2FC), ink.Dice.Unit()), Medium);
                    break;
                default:
                    // The tip goes to 1.06 of the height, so the tallest bolt is about 150 and
                    // stays inside the 170 of the rim.
                    ink.Paint(Form.Poly(x - 15, RimHeight, x - 4, RimHeight - h * 0.45f, x - 18, RimHeight - h * 0.5f, x + 10, RimHeight - h * 1.06f,
                        x + 4, RimHeight - h * 0.62f, x + 18, RimHeight - h * 0.56f, x + 12, RimHeight), Palette.Hex(0xF6CB45), Medium);
                    break;
            }
        }
    }, RimWidth, 3.4f, new Aura(element switch { Element.Fire => Palette.Ember, Element.Ice => Palette.Arcane, _ => Palette.Candle }, 8, 0.8f),
        ink => Sparks(ink, element == Element.Fire && upper ? 9 : 0), grain: false));

    /// <summary>Fire does not hang; what it sends up gathers there, with a few sparks.</summary>
    private static void Smoke(Ink ink, float x, float y, float height)
    {
        // A puff of height 50 gets a radius between 21 and 31.
        float r = 14 + height * ink.Dice.Range(0.14f, 0.34f);
        ink.Fill(Form.Oval(x, y - height * 0.3f, r * 1.2f, r).Tufts((int)x, 14, 4, round: true), Palette.Hex(0x5C4450));
        // Rim calls this while y is mirrored, so the 5 taken off here moves the paler patch down
        // in the finished picture, not up.
        ink.Fill(Form.Oval(x - 4, y - height * 0.3f - 5, r * 0.8f, r * 0.6f), Palette.Hex(0x7C5E62));
    }

    private static void Sparks(Ink ink, int count)
    {
        for (int i = 0; i < count; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(RimMargin, RimWidth - RimMargin), ink.Dice.Range(30, 92), 2.4f, 3.2f),
                i % 2 == 0 ? Palette.Candle : Palette.Ember);
    }
}
