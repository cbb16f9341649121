/*
 * Paints magic: a flying ball and a burst for each element, and a shield and a glove that have
 * none. ElementOf turns the index of a weapon's picture into the element that Ball and Burst take;
 * both get their three colours from ColorsOf. Ball, Burst, Glove and Bolt move the origin with
 * Posed and hold it until they return, so their numbers are offsets from that point. Shield uses
 * plain picture coordinates.
 */
namespace VantorGames.Art.Fights;

/// <summary>
/// The order matters, because ElementOf casts (index + 4) % 5 to this type: index 3 gives 7 % 5 =
/// 2, which is Fire. Moving or adding a member changes which weapon has which element. An index
/// below -4 can give a negative number that no member has.
/// </summary>
internal enum Element { Arcane, Thunder, Fire, Ice, Nature }

/// <summary>What comes out of a staff, and what it does when it arrives.</summary>
internal static class Spells
{
    private static readonly Finish Fine = new(5, 10, 3, 0);

    /// <summary>Some pictures of weapons belong to one element; the others take turns.</summary>
    public static Element ElementOf(int index) => index switch
    {
        54 or 57 or 65 or 52 => Element.Fire,
        63 or 55 => Element.Ice,
        2 => Element.Thunder,
        _ => (Element)((index + 4) % 5)
    };

    /// <summary>
    /// Arcane has no case of its own but shares the last one with values outside the enum. Burst
    /// does the same with its default, so colours and shape agree there.
    /// </summary>
    private static (SKColor Core, SKColor Light, SKColor Dark) ColorsOf(Element element) => element switch
    {
        Element.Fire => (Palette.Hex(0xFFE08A), Palette.Hex(0xF07A2E), Palette.Hex(0xB4301E)),
        Element.Ice => (Palette.Hex(0xF2FCFF), Palette.Hex(0x7CC4EE), Palette.Hex(0x3C78B8)),
        Element.Thunder => (Palette.Hex(0xFFFBE0), Palette.Hex(0xFFD83A), Palette.Hex(0x8A6AD0)),
        Element.Nature => (Palette.Hex(0xEFFFB0), Palette.Hex(0x8FD04E), Palette.Hex(0x2F7A3C)),
        _ => (Palette.Hex(0xF8E6FF), Palette.Hex(0xB58AE8), Palette.Hex(0x5A2E8C))
    };

    public static void Ball(Ink ink, Element element)
    {
        var (core, light, dark) = ColorsOf(element);
        using var _ = ink.Posed(300, 256);
        // Four layers from dark to white, each smaller than the one below, so that a rim of every
        // colour stays visible. The tail reaches 296 to the left of the origin at 300 and so ends
        // at x = 4.
        ink.Paint(Form.Blob(130, 0, 96, -96, 0, -132, -90, -104, -180, -110, -286, -60, -170, -44, -296, 10, -170, 36, -270, 84, -110, 104, 0, 132,
            96, 96), dark, new(5, 0, 0, 0));
        ink.Fill(Form.Blob(110, 0, 78, -78, 0, -104, -76, -76, -190, -60, -110, -20, -214, 24, -90, 56, 0, 104, 78, 78), light);
        ink.Fill(Form.Oval(16, 0, 70, 66), core);
        ink.Fill(Form.Oval(40, -22, 22, 16), SKColors.White);
        if (element == Element.Thunder)
            Bolt(ink, 0, 0, 0.7f, core);
    }

    public static void Burst(Ink ink, Element element)
    {
        var (core, light, dark) = ColorsOf(element);
        using var _ = ink.Posed(256, 256);
        switch (element)
        {
            case Element.Fire:
                ink.Paint(Bursts.Star(61, 11, 220, 110), light, Fine);
                ink.Fill(Bursts.Star(61, 11, 168, 88), core);
                ink.Flames(0, 84, 130, 190);
                break;
            case Element.Ice:
                // Nine spikes, 40 degrees apart. The remainders make them uneven: the tips lie
                // 190, 212 and 234 out in turn. As nine is odd, the first and the last are
                // neighbours of the same colour.
                for (int i = 0; i < 9; i++)
                    using (ink.Posed(0, 0, i * 40 + 9))
                        ink.Paint(Form.Poly(-24, -30, -34, -120 - i % 3 * 30, 0, -190 - i % 3 * 22, 30, -116 - i % 2 * 30, 22, -30),
                            i % 2 == 0 ? light : core, Fine);
                ink.Fill(Form.Oval(0, 0, 46, 46), core);
                break;
            case Element.Thunder:
                ink.Paint(Bursts.Star(63, 9, 200, 78), dark, Fine);
                Bolt(ink, 0, 0, 1.5f, light);
                break;
            case Element.Nature:
                // Eight petals, 45 degrees apart; as the count is even, the two colours alternate
                // all the way round. Their inner ends lie 40 out and disappear under the oval of
                // 56 painted afterwards.
                for (int i = 0; i < 8; i++)
                    using (ink.Posed(0, 0, i * 45))
                        ink.Paint(Form.Blob(0, -40, 0, -40, 46, -110, 0, -210, 0, -210, -46, -110), i % 2 == 0 ? light : dark, Fine);
                ink.Fill(Form.Oval(0, 0, 56, 56), core);
                break;
            default:
                ink.Paint(Bursts.Star(67, 12, 220, 130), dark, Fine);
                ink.Fill(Bursts.Star(68, 12, 172, 104), light);
                ink.Rune(0, 0, 130, 4, core, light);
                break;
        }
    }

    /// <summary>A bubble that has an answer to everything.</summary>
    public static void Shield(Ink ink)
    {
        ink.Glow(256, 256, 250, Palette.Arcane, 0.55f);
        ink.Fill(Form.Oval(256, 256, 206, 226), Palette.Fade(Palette.Arcane, 0.3f));
        ink.Contour(Form.Oval(256, 256, 206, 226), 12, Palette.Hex(0xD8F6FF));
        ink.Contour(Form.Oval(256, 256, 172, 190), 5, Palette.Fade(Palette.Hex(0xD8F6FF), 0.7f));
        for (int i = 0; i < 8; i++)
        {
            // The runes go round on an oval of 188 by 207, about halfway between the outlines of
            // 206 by 226 and 172 by 190, so they sit in the band. If one of the outlines changes,
            // these numbers have to follow.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            ink.Rune(256 + cos * 188, 256 + sin * 207, 34, i + 2, Palette.Cream, Palette.Arcane);
        }
        ink.Stroke(Form.Line(120, 170, 150, 110, 210, 76), 16, Palette.Fade(SKColors.White, 0.8f));
    }

    public static void Glove(Ink ink)
    {
        using var _ = ink.Posed(230, 256);
        Tone leather = Palette.Plum;
        // The scale of -1 mirrors the hand from left to right. It ends with this statement, so the
        // cuff, the band and the gem painted over the hand are not mirrored.
        using (ink.Posed(40, 10, 0, -1, 1))
            ink.Hand(0, 0, 116, leather);
        ink.Paint(Form.Blob(-180, -90, -180, -90, -30, -52, -30, -52, -30, 72, -30, 72, -180, 110, -180, 110, -160, 10), leather, new(6, 20, 5, 0));
        ink.Paint(Form.Box(-52, -60, -16, 80, 12), Palette.Gold, Fine);
        ink.Gem(40, 10, 34, Palette.Ember);
    }

    private static void Bolt(Ink ink, float x, float y, float size, SKColor color)
    {
        // Comes on top of the caller's pose and is undone on return. The bolt is 240 high at size
        // 1, so Burst, with 1.5, makes it 360.
        using var _ = ink.Posed(x, y, 0, size);
        ink.Paint(Form.Poly(16, -120, -56, 14, -8, 14, -30, 120, 58, -26, 10, -26, 44, -120), color, new(4.5f, 0, 0, 0));
    }
}
