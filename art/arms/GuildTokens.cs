/*
 * Makes the pictures of a treasure and an instructor, and small signs that show readiness. The two
 * large ones pair a background painter with a figure painter on a ground of 512 units: Vault with
 * Hoard, Blackboard with Teacher. Readiness returns four pictures under names built from the given
 * one; Faded draws the plain one, and Marked the others by putting a Tick or a Dash on a coloured
 * disc. Within a painter, later strokes cover earlier ones, so their order matters.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Arms;

/// <summary>The two things that members pay for, and the signs that tell who has joined a fight.</summary>
internal static class GuildTokens
{
    private const int Size = 320;

    private static readonly HeroLook Veteran = Guests.Look(HeroClass.Warrior, HeroRace.Dwarf, false, 0, 7, 2, 2, 5, 7, 4, 2, 3);

    public static Picture Treasure => Picture.Square(Size, size => Studio.Portrait(size, 71, Vault, Hoard));
    public static Picture Instructor => Picture.Square(Size, size => Studio.Portrait(size, 72, Blackboard, Teacher));

    /// <summary>A shadow while there is no such fight. Otherwise its mark tells by shape as well as by colour whether somebody is in.</summary>
    public static IEnumerable<KeyValuePair<string, Picture>> Readiness(string name, Sign sign) => new Dictionary<string, Picture>
    {
        [$"{name}/plain"] = Picture.Square(96, size => Faded(sign, size)),
        [$"{name}/not_ready"] = Marked(sign, Palette.Hex(0x7C6862), Dash),
        [$"{name}/ready"] = Marked(sign, Palette.Hex(0x5E9E3E), Tick),
        [$"{name}/blue"] = Marked(sign, Palette.Hex(0x3F84D0), Tick)
    };

    /// <summary>
    /// Draws the sign at 42 percent opacity on an empty ground. The snapshot outlives the surface,
    /// which is disposed on return, and belongs to the caller.
    /// </summary>
    private static SKImage Faded(Sign sign, int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var icon = GameIcon.Render(sign, size);
        // For a coloured image the paint's alpha counts and its white does not, so the sign fades
        // without getting lighter.
        using var paint = new SKPaint { Color = Palette.Fade(SKColors.White, 0.42f) };
        surface.Canvas.Clear(SKColors.Transparent);
        surface.Canvas.DrawImage(icon, 0, 0, SKSamplingOptions.Default, paint);
        return surface.Snapshot();
    }

    /// <summary>
    /// Ready and blue share the tick and differ in enamel alone; not ready has its own shape too.
    /// </summary>
    private static Picture Marked(Sign sign, Tone enamel, Action<Ink> mark) => Token.Painted(96, ink =>
    {
        GameIcon.On(ink, sign, 56, 56, 104);
        // The disc spans 59 to 121 and covers the lower right of the sign, so it has to follow it.
        // Tick and Dash are centred on about (90, 90) and must move with it.
        ink.Paint(Form.Oval(90, 90, 31, 31), enamel, Token.Tiny);
        mark(ink);
    });

    private static void Tick(Ink ink) => ink.Fill(Form.Poly(69, 91, 77, 83, 86, 92, 104, 72, 112, 80, 86, 109), Palette.Cream);

    /// <summary>Not yet: a quiet mark, for most members join late.</summary>
    private static void Dash(Ink ink) => ink.Fill(Form.Box(73, 85, 107, 95, 4), Palette.Cream);

    private static void Vault(Ink ink)
    {
        // Reaches 10 units past the ground on every side, so that no bare edge shows.
        ink.Fill(Form.Box(-10, -10, 522, 522), Palette.Bog);
        ink.Masonry(new(new(-10, -10), new(522, -10), new(522, 522), new(-10, 522)), Palette.Dusk, 7, 130, Fine);
        ink.Glow(256, 250, 330, Palette.Candle, 0.8f);
    }

    /// <summary>An open chest that has long been too small.</summary>
    private static void Hoard(Ink ink)
    {
        // The open lid, then its lining, stand behind the hoard and end at 290, where the brass
        // rim begins.
        ink.Paint(Form.Blob(96, 290, 96, 290, 84, 130, 130, 66, 130, 66, 382, 66, 382, 66, 428, 130, 416, 290, 416, 290), Palette.Gold, Large);
        ink.Paint(Form.Blob(118, 290, 118, 290, 110, 138, 144, 90, 144, 90, 368, 90, 368, 90, 402, 138, 394, 290, 394, 290), Palette.Wine, Medium);
        ink.Paint(Form.Blob(90, 310, 140, 236, 256, 176, 372, 236, 422, 310).Tufts(4, 30, 9, round: true), Palette.Gold, Medium);
        // Coins are painted in the order given, so a later one lies over its neighbours.
        Coins(ink, 62, (256, 196), (204, 222), (308, 224), (150, 262), (256, 250), (364, 264), (204, 282), (310, 284));
        GameIcon.On(ink, Sign.Tournament, 268, 146, 112);
        // The front hides the foot of the heap, which ends at 310; the rim at 290 to 324 then
        // covers the joint and the tops of the straps.
        ink.Board(new(new(84, 300), new(428, 300), new(414, 474), new(98, 474)), Palette.Walnut, Large, 4);
        foreach (float x in (float[])[122, 358])
            ink.Paint(Form.Box(x, 300, x + 32, 474), Palette.Brass, Fine);
        ink.Paint(Form.Box(74, 290, 438, 324, 8), Palette.Brass, Medium);
        GameIcon.On(ink, Sign.Guild, 256, 384, 140);
        // Two heaps in the foreground, cut off by the ground's edges: the left one starts at x =
        // -100.
        foreach (float x in (float[])[30, 486])
            ink.Paint(Form.Oval(x, 510, 130, 84).Tufts(5, 30, 9, round: true), Palette.Gold, Medium);
        Coins(ink, 66, (36, 440), (92, 468), (40, 492), (156, 496), (474, 436), (420, 474), (484, 488));
        ink.Gem(350, 490, 30, Palette.Teal);
        foreach (var (x, y) in new[] { (172f, 190f), (356, 176), (60, 380), (452, 372) })
            ink.Spark(x, y, 28, Palette.Cream);
    }

    private static void Coins(Ink ink, float size, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
            GameIcon.On(ink, Sign.Gold, x, y, size);
    }

    /// <summary>The first lesson: the pointed end goes to the other one.</summary>
    private static void Blackboard(Ink ink)
    {
        var chalk = Palette.Fade(Palette.Cream, 0.85f);
        ink.Fill(Form.Box(-10, -10, 522, 522), Palette.Plaster);
        // The board runs off the right edge, as its frame ends at 560.
        ink.Paint(Form.Box(14, 14, 560, 430, 10), Palette.Oak, Medium);
        ink.Paint(Form.Box(36, 36, 540, 408, 4), Palette.Fir, Finish.Flat);
        ink.Contour(Form.Oval(436, 110, 30, 32), 7, chalk);
        // A stick figure: the body starts at 142, the lowest point of the head (110 + 32), the
        // legs part at (438, 230) and the arms meet at (436, 176).
        foreach (var line in (Form[])[Form.Line(436, 142, 438, 230), Form.Line(400, 290, 438, 230), Form.Line(438, 230, 478, 290),
            Form.Line(390, 150, 436, 176), Form.Line(436, 176, 484, 146)])
            ink.Stroke(line, 8, chalk, 0.7f, 0.7f);
        ink.Glow(200, 220, 300, Palette.Candle, 0.3f);
    }

    private static void Teacher(Ink ink)
    {
        using var bust = HeroPortrait.WideBust(Veteran, 320);
        // The bust is larger than the ground and cropped by it. The cap has fixed coordinates, so
        // a change to this rectangle must be carried over to Cap.
        ink.Canvas.DrawImage(bust, SKRect.Create(-130, -124, 644, 644), ink.Sampling);
        Cap(ink);
        // The pointer thins from 11 at the hand to 6 at the tip, beside the chalk figure.
        ink.Paint(Form.Ribbon(Form.Line(396, 500, 448, 250), t => 11 - 5 * t), Palette.Pine, Medium);
        // At y = 470 the pointer passes x = 402, so the fist closes around it. It is painted last
        // to cover the shaft.
        ink.Fist(402, 470, 42, Palette.Leather, 12);
    }

    private static void Cap(Ink ink)
    {
        ink.Paint(Form.Blob(104, 130, 104, 130, 330, 130, 330, 130, 352, 226, 352, 226, 214, 196, 80, 222, 80, 222), Palette.Soot, Medium);
        // The board lies over the top of the headband. The cord starts near its middle and ends at
        // (62, 214), under the tassel that is painted next.
        ink.Paint(Form.Poly(26, 128, 206, 62, 396, 112, 222, 168), Palette.Royal, Medium);
        ink.Stroke(Form.Line(212, 112, 110, 126, 68, 156, 62, 214), 10, Palette.Gold, 1, 1);
        ink.Paint(Form.Poly(52, 204, 72, 204, 82, 262, 42, 262), Palette.Gold, Fine);
    }
}
