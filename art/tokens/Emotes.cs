/*
 * Puts together chat faces from a kind of eyes, a kind of lips, an optional extra and an optional
 * skin colour. Face paints ears, head, eyes and mouth in that order and runs the extra last, so
 * that tears, hands and hats lie on top. Eye is called once for each side and Mouth once, and both
 * choose their shapes by a switch with a default. All parts share one set of coordinates with the
 * middle of the face at x 64, so moving the head means moving the features too.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>Faces for the chat. They are seen at the height of a letter, so each has one thing that is larger than life.</summary>
internal static class Emotes
{
    private enum Eyes { Dots, Happy, Shut, Wide, Hearts, Glasses, Crosses, Sideways, Wink }
    private enum Lips { Smile, Grin, Tongue, Kiss, Sad, Flat, Open, Wave, Shout }

    /// <summary>
    /// Every key gets the prefix emote_ at the end, so "smile" is found as emote_smile. A key
    /// written twice in the list would silently keep the later face, since the entries are set
    /// through the indexer.
    /// </summary>
    public static readonly Dictionary<string, Picture> All = new Dictionary<string, Picture>
    {
        ["smile"] = Face(Eyes.Dots, Lips.Smile), ["laugh"] = Face(Eyes.Happy, Lips.Grin, Tears), ["wink"] = Face(Eyes.Wink, Lips.Smile),
        ["tongue"] = Face(Eyes.Wink, Lips.Tongue), ["kiss"] = Face(Eyes.Happy, Lips.Kiss, ink => GameIcon.On(ink, Sign.Friend, 100, 96, 44)),
        ["love"] = Face(Eyes.Hearts, Lips.Grin), ["cool"] = Face(Eyes.Glasses, Lips.Smile), ["cry"] = Face(Eyes.Shut, Lips.Sad, Tears),
        ["sad"] = Face(Eyes.Dots, Lips.Sad, ink => Brows(ink, -7)),
        ["angry"] = Face(Eyes.Dots, Lips.Sad, ink => Brows(ink, 9), Palette.Hex(0xE0704A)),
        ["shock"] = Face(Eyes.Wide, Lips.Open), ["sleep"] = Face(Eyes.Shut, Lips.Open, Snore), ["sick"] = Face(Eyes.Crosses, Lips.Wave, null,
            Palette.Hex(0xA4BE62)), ["think"] = Face(Eyes.Sideways, Lips.Flat, Finger), ["blush"] = Face(Eyes.Happy, Lips.Smile, Cheeks),
        ["party"] = Face(Eyes.Happy, Lips.Grin, Hat)
    }.ToDictionary(face => "emote_" + face.Key, face => face.Value);

    private static Picture Face(Eyes eyes, Lips lips, Action<Ink>? more = null, SKColor? colour = null) => Painted(96, ink =>
    {
        // The two poses together shrink the face to 0.9 around the point (64, 66), which itself
        // stays in place. The parts can therefore reach a little beyond the edge: the ball on the
        // hat tops out at y -3 and ends up at 66 - 0.9 * 69 = 3.9.
        using var _ = ink.Posed(64, 66, 0, 0.9f);
        using var centre = ink.Posed(-64, -66);
        Tone skin = colour ?? Palette.Hex(0xF2BE48);
        // The ears come before the head so that its oval hides their inner ends.
        foreach (int side in Sides)
            ink.Paint(Form.Blob(64 + side * 40, 50, 64 + side * 40, 50, 64 + side * 63, 32, 64 + side * 63, 32, 64 + side * 58, 66,
                64 + side * 42, 76), skin.Darker(0.2f), Medium);
        ink.Paint(Form.Oval(64, 68, 51, 50), skin, Large);
        foreach (int side in Sides)
            Eye(ink, eyes, 64 + side * 20, 58, side);
        Mouth(ink, lips);
        more?.Invoke(ink);
    });

    /// <summary>
    /// x and y are the middle of one eye, 44 or 84 across and 58 down. side tells which one it is
    /// and matters to the wink and the glasses.
    /// </summary>
    private static void Eye(Ink ink, Eyes kind, float x, float y, int side)
    {
        switch (kind)
        {
            // Only the eye on the right closes in a wink. For the other one the guard fails and
            // the switch goes on to the default, an open dot.
            case Eyes.Wink when side > 0:
            case Eyes.Happy:
                ink.Stroke(Form.Line(x - 12, y + 5, x, y - 8, x + 12, y + 5), 8, null, 0.9f, 0.9f);
                break;
            case Eyes.Shut:
                ink.Stroke(Form.Line(x - 12, y - 2, x, y + 7, x + 12, y - 2), 8, null, 0.9f, 0.9f);
                break;
            case Eyes.Wide:
                ink.Paint(Form.Oval(x, y, 15, 18), SKColors.White, Tiny);
                ink.Fill(Form.Oval(x, y, 5, 6), Palette.Ink);
                break;
            case Eyes.Hearts:
                GameIcon.On(ink, Sign.Friend, x, y, 40);
                break;
            case Eyes.Glasses:
                // The lenses reach from 25 to 63 and from 65 to 103, which leaves a gap of 2 at
                // the nose.
                ink.Fill(Form.Blob(x - 19, y - 12, x - 19, y - 12, x + 19, y - 12, x + 19, y - 12, x + 16, y + 10, x, y + 14, x - 16, y + 10),
                    Palette.Ink);
                // The bar runs from each eye 34 units inwards, past the nose, and so closes the
                // gap between the lenses.
                ink.Fill(Form.Box(x - side * 34, y - 12, x, y - 5), Palette.Ink);
                ink.Stroke(Form.Line(x - 9, y + 5, x + 3, y - 7), 5, Palette.Fade(Palette.Cream, 0.7f));
                break;
            case Eyes.Crosses:
                // The sign of way flips the slope, so the two strokes make an X.
                foreach (int way in Sides)
                    ink.Stroke(Form.Line(x - 9, y - 9 * way, x + 9, y + 9 * way), 7, null, 1, 1);
                break;
            case Eyes.Sideways:
                ink.Paint(Form.Oval(x, y, 13, 13), SKColors.White, Tiny);
                // The shift is not multiplied by side: both pupils go right and up, so the eyes
                // look the same way.
                ink.Fill(Form.Oval(x + 5, y - 5, 6.4f, 6.4f), Palette.Ink);
                break;
            default:
                ink.Fill(Form.Oval(x, y, 8, 10), Palette.Ink);
                ink.Fill(Form.Oval(x - 2.4f, y - 4, 3, 3), Palette.Cream);
                break;
        }
    }

    private static void Mouth(Ink ink, Lips kind)
    {
        switch (kind)
        {
            case Lips.Smile:
                ink.Stroke(Form.Line(40, 82, 64, 97, 88, 82), 8, null, 0.9f, 0.9f);
                break;
            case Lips.Grin:
                // The dark mouth goes first, then the teeth along its upper edge; the other way
                // round they would vanish.
                ink.Paint(Form.Blob(34, 78, 34, 78, 64, 82, 94, 78, 94, 78, 82, 104, 64, 110, 46, 104), Palette.Hex(0x6A1E28), Tiny);
                ink.Fill(Form.Blob(40, 80, 64, 84, 88, 80, 84, 89, 64, 92, 44, 89), SKColors.White);
                break;
            case Lips.Tongue:
                ink.Stroke(Form.Line(42, 82, 64, 92, 86, 82), 8, null, 0.9f, 0.9f);
                // The tongue is painted after the line of the mouth so that it hangs over it.
                ink.Paint(Form.Blob(54, 90, 54, 90, 80, 86, 80, 86, 82, 106, 68, 114, 56, 106), Palette.Rose, Tiny);
                break;
            case Lips.Kiss:
                ink.Paint(Form.Blob(56, 84, 68, 82, 72, 89, 64, 93, 72, 98, 66, 104, 56, 101), Palette.Brick, Tiny);
                break;
            case Lips.Sad:
                // The smile turned over: the ends lie at 99 and the middle at 84, and y grows
                // downwards.
                ink.Stroke(Form.Line(42, 99, 64, 84, 86, 99), 8, null, 0.9f, 0.9f);
                break;
            case Lips.Flat:
                ink.Stroke(Form.Line(44, 92, 64, 88, 82, 91), 8, null, 0.9f, 0.9f);
                break;
            case Lips.Wave:
                ink.Stroke(Form.Line(38, 92, 50, 84, 62, 94, 76, 85, 90, 93), 8, null, 0.9f, 0.9f);
                break;
            // Kinds without a case of their own get this round open mouth.
            default:
                ink.Paint(Form.Oval(64, 94, 12, 15), Palette.Hex(0x6A1E28), Tiny);
                break;
        }
    }

    /// <summary>Lowered towards the nose in anger, raised in grief.</summary>
    private static void Brows(Ink ink, float fall)
    {
        foreach (int side in Sides)
            ink.Stroke(Form.Line(64 + side * 34, 42 - fall, 64 + side * 8, 42 + fall), 8, null, 1, 1);
    }

    private static void Tears(Ink ink)
    {
        foreach (int side in Sides)
            ink.Paint(Form.Blob(64 + side * 36, 58, 64 + side * 36, 58, 64 + side * 48, 80, 64 + side * 38, 92, 64 + side * 28, 80),
                Palette.Hex(0x78C4E8), Tiny);
    }

    private static void Cheeks(Ink ink)
    {
        foreach (int side in Sides)
            ink.Fill(Form.Oval(64 + side * 34, 78, 12, 9), Palette.Fade(Palette.Brick, 0.6f));
    }

    private static void Snore(Ink ink)
    {
        // Two letters Z, the second larger, higher and further right, as if it drifted away.
        foreach (var (x, y, s) in new[] { (88f, 40f, 13f), (106f, 18f, 18f) })
        {
            ink.Stroke(Form.Line(x - s, y - s, x - s, y - s, x + s * 0.6f, y - s, x + s * 0.6f, y - s, x - s, y + s * 0.5f, x - s, y + s * 0.5f,
                x + s * 0.7f, y + s * 0.5f), 9, null, 1, 1);
            // The same path again, 4 wide on 9, leaves 2.5 of the first stroke on either side as
            // an outline. Change both paths together.
            ink.Stroke(Form.Line(x - s, y - s, x - s, y - s, x + s * 0.6f, y - s, x + s * 0.6f, y - s, x - s, y + s * 0.5f, x - s, y + s * 0.5f,
                x + s * 0.7f, y + s * 0.5f), 4, Palette.Arcane, 1, 1);
        }
    }

    private static void Finger(Ink ink)
    {
        Tone hand = Palette.Hex(0xF6CC68);
        // The pieces overlap in this order: the fist covers the foot of the upright finger, and
        // the long one lies across the fist below the mouth.
        ink.Paint(Form.Box(24, 88, 35, 114, 5).Turn(-12, 30, 110), hand, Medium);
        ink.Paint(Form.Box(26, 104, 58, 127, 9), hand, Medium);
        ink.Paint(Form.Box(34, 102, 80, 113, 5).Turn(-8, 34, 108), hand, Medium);
        ink.Stroke(Form.Line(44, 119, 57, 119), 2.4f);
    }

    private static void Hat(Ink ink)
    {
        ink.Paint(Form.Poly(34, 34, 74, 22, 40, -6 + 8), Palette.Plum, Medium);
        // The ball covers the tip of the hat, which is at (40, 2).
        ink.Paint(Form.Oval(40, 6, 9, 9), Palette.Candle, Tiny);
        foreach (var (x, y, tone) in new[]
        {
            (96f, 22f, Palette.Brick), (110f, 44f, Palette.Teal), (14f, 100f, Palette.Leaf), (112f, 104f, Palette.Plum)
        })
            ink.Paint(Form.Box(x - 5, y - 4, x + 6, y + 5), tone, Tiny);
    }
}
