/*
 * Paints one of four large figures for the middle of a view and tells the caller where a flame
 * belongs on it. Each method moves the origin to an anchor of its own and paints from back to
 * front in local coordinates, so later shapes cover the ends of earlier ones. The point it returns
 * is a constant in the coordinates of the view, and has to be kept in step by hand with the pose
 * and with the pipe, stick or candle beneath the flame.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Who waits between the two doors. Each holds the middle fire, and returns where its foot is.</summary>
internal static class Doorkeepers
{
    /// <summary>The old king, hewn from the wall. The fire is in his pipe.</summary>
    public static SKPoint King(Ink ink, Vault floor)
    {
        const float x = 1280, y = 526;
        Tone stone = Palette.Mix(floor.Wall, floor.Dressed.Base, 0.3f), beard = stone.Lighter(0.15f), gilt = stone.Toward(Palette.Brass, 0.4f);
        Finish bold = new(7, 20, 6, 0.4f);
        using (ink.Posed(x, y, 0, 0.88f))
        {
            ink.Paint(Form.Box(-160, 400, 160, 520, 8), stone.Darker(0.4f), Large);
            foreach (int s in Sides)
                ink.Paint(Form.Oval(s * 150, -14, 34, 48), stone.Darker(0.15f), Medium);
            ink.Paint(Form.Blob(-146, -30, -186, 130, -150, 300, -70, 410, 0, 480, 0, 480, 70, 410, 150, 300, 186, 130, 146, -30)
                .Tufts(4, 56, 16, 0, 0.8f), beard, bold);
            ink.Strands(Form.Line(-130, 70, -150, 220, -50, 410), Form.Line(130, 70, 150, 220, 50, 410), 13, 6, beard.Dark);
            foreach (int s in Sides)
            {
                // Beads are laid from the bottom, y 338, up to 170, so each upper one overlaps the
                // one below. The term i % 2 * 10 - 5 shifts them by 5 to and fro; it isn't
                // multiplied by s, so both braids sway the same way.
                for (int i = 4; i >= 0; i--)
                    ink.Paint(Form.Oval(s * (118 - i * 4) + i % 2 * 10 - 5, 170 + i * 42, 36 - i * 2, 31), beard, Medium);
                ink.Metal(Form.Box(s * 100 - 30, 356, s * 100 + 30, 392, 8), gilt, Medium);
            }
            ink.Paint(Form.Oval(0, -16, 136, 112, 0.3f), stone, bold);
            foreach (int s in Sides)
            {
                ink.Eye(s * 62, -30, 31, Palette.Teal, stone, 0.36f, s * 8, 0, 0.25f);
                ink.Paint(Form.Blob(s * 16, -80, s * 60, -100, s * 132, -58, s * 132, -58, s * 60, -66).Tufts(s, 22, 7), beard, Medium);
            }
            ink.Paint(Form.Blob(-158, -112, -158, -112, -124, -214, 0, -272, 124, -214, 158, -112, 158, -112), stone.Darker(0.25f), bold);
            ink.Metal(Form.Poly(-168, -100, -176, -206, -112, -158, -66, -232, -34, -166, 0, -262, 34, -166, 66, -232, 112, -158, 176, -206,
                168, -100), gilt, Large);
            for (int i = -1; i <= 1; i++)
                ink.Gem(i * 96, -132, i == 0 ? 24 : 15, i == 0 ? floor.Glow : stone.Light);
            ink.Paint(Form.Blob(-40, 92, 0, 96, 40, 92, 24, 132, -24, 132), Gloom, Medium);
            // The stem starts within the mouth and ends within the bowl. The moustache and the
            // bowl, painted later, cover its two ends.
            ink.Paint(Form.Ribbon(Form.Line(6, 112, 26, 200, 70, 256, 120, 240), t => 9 + 9 * t), Palette.Bog, Medium);
            foreach (int s in Sides)
                ink.Paint(Form.Blob(0, 50, s * 70, 42, s * 130, 70, s * 196, 44, s * 196, 44, s * 150, 118, s * 60, 112), beard, Large);
            ink.Paint(Form.Blob(-20, -50, 20, -50, 36, 4, 58, 44, 0, 80, -58, 44, -36, 4), stone.Toward(Palette.Rose, 0.25f), Large);
            ink.Paint(Form.Blob(78, 186, 78, 186, 174, 186, 174, 186, 168, 250, 126, 282, 84, 250), Palette.Walnut, Large);
            ink.Paint(Form.Box(72, 178, 180, 200, 7), Palette.Brass, Medium);
        }
        // The middle of the pipe's rim: local 126, 192, scaled by 0.88 and moved by 1280, 526,
        // gives 1391, 695. If the pose or the bowl changes, this has to follow.
        return new(1391, 695);
    }

    /// <summary>A man of gingerbread. Somebody has bitten into him, and he remembers who.</summary>
    public static SKPoint Gingerbread(Ink ink, Vault floor)
    {
        Tone dough = Palette.Hex(0xC07C3C);
        Finish baked = new(7, 20, 7, 0.3f);
        using var _ = ink.Posed(1270, 1010);
        ink.CastShadow(10, 0, 190, 26);
        var head = Form.Blob(-20, -650, 36, -640, 36, -640, 26, -606, 56, -590, 56, -590, 62, -556, 98, -552, 98, -552, 84, -462, -20, -416,
            -126, -470, -122, -596);
        Form[] body =
        [
            Form.Oval(-10, -290, 108, 150, 0.3f), Biscuit(-50, -220, -86, -50), Biscuit(34, -220, 70, -50), Biscuit(-70, -370, -146, -250),
            Biscuit(50, -370, 132, -330)
        ];
        // An edge of icing sets him off from walls of his own colour.
        ink.Merge(Palette.Cream, baked, body);
        // The merged parts already lie there in cream. Painting each again 11 smaller and without
        // a contour leaves a rim of icing, and no lines where the limbs meet the body.
        foreach (var part in body)
            ink.Paint(part.Grow(-11), dough, baked with { Contour = 0 });
        ink.Paint(head, Palette.Cream, baked);
        // The brown oval lies around the bite. The smaller head painted afterwards covers all but
        // its outer 12, so along the bite the rim shows bare dough instead of icing.
        using (ink.Within(head))
            ink.Fill(Form.Oval(78, -592, 64, 60), Palette.Hex(0xA8682C));
        // The brown fill ran over the inner part of the outline, so that is drawn again.
        ink.Contour(head, baked.Contour);
        ink.Paint(head.Grow(-12), dough, baked with { Contour = 0 });
        foreach (var (x, y, lean) in new[] { (-80f, -76f, 12f), (66, -76, -12), (-132, -274, 32) })
            using (ink.Posed(x, y, lean))
                ink.Stroke(Form.Line(-42, 0, -28, -10, -14, 6, 0, -10, 14, 6, 28, -10, 42, 0), 10, Palette.Cream, 1, 1);
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(-10, -346 + i * 62, 21, 21), i == 1 ? Palette.Leaf : Palette.Brick, Medium);
        foreach (int s in Sides)
        {
            ink.Eye(-30 + s * 42, -544, 27, floor.Glow, dough, 0.34f, -s * 18, 0, 0.2f);
            ink.Stroke(Form.Line(-30 + s * 14, -572, -30 + s * 66, -594), 13, Palette.Cream, 1, 0.6f);
        }
        ink.Maw(Form.Blob(-92, -498, -92, -498, -26, -484, 44, -502, 44, -502, 16, -456, -26, -444, -68, -458), 5, 4, 15);
        ink.Paint(Form.Box(112, -468, 148, -300, 6), Palette.Cream, Medium);
        using (ink.Posed(130, 0))
            ink.Wrapping(-450, -310, 18, Palette.Rose, 30);
        // The hand comes after the stick and its stripes, so that it closes around them.
        ink.Paint(Form.Oval(130, -334, 44, 38), dough, Large);
        // Just above the top of the stick: local 130, -470 from the origin at 1270, 1010.
        return new(1400, 540);

        // Makes a limb between two joints: half their distance plus 50 to either side of the
        // middle, so it reaches past both. For the first leg the joints are 36 and 170 apart,
        // about 174 in a straight line, which gives a half length of 137, a turn of 102 degrees
        // and a centre at -68, -135. It is turned about 0, 0 before it is moved; the other way
        // round it would swing away from its place.
        static Form Biscuit(float x, float y, float toX, float toY) =>
            Form.Oval(0, 0, float.Hypot(toX - x, toY - y) / 2 + 50, 50, 0.45f).Turn(float.RadiansToDegrees(MathF.Atan2(toY - y, toX - x)), 0, 0)
                .Move((x + toX) / 2, (y + toY) / 2);
    }

    /// <summary>The wizard has gone on holiday, and so has his portrait.</summary>
    public static SKPoint Portrait(Ink ink, Vault floor)
    {
        Tone skin = Palette.Hex(0xEC9078), hat = Palette.Royal;
        using var _ = ink.Posed(1280, 540);
        var canvas = Form.Oval(0, 0, 150, 200, 0.2f);
        // The frame is a solid shape, larger than the canvas by 30. The canvas, filled afterwards,
        // covers its middle.
        ink.Metal(canvas.Grow(30).Tufts(2, 40, 10, round: true), Palette.Gold, Large);
        using (ink.Within(canvas))
        {
            ink.Fill(canvas, Palette.Arcane, Palette.Cream, new(0, -200), new(0, 80));
            ink.Paint(Form.Oval(104, -84, 34, 34), Palette.Candle, Fine);
            ink.Paint(Form.Box(-170, 40, 170, 220).Wobble(2, 5), Palette.Teal, Fine);
            ink.Paint(Form.Oval(0, 190, 120, 130), Palette.Brick, Large);
            ink.Spots(Form.Oval(0, 180, 110, 100), 16, 14, Palette.Candle);
            ink.Paint(Form.Blob(-66, -10, -70, 90, 0, 190, 0, 190, 70, 90, 66, -10).Tufts(3, 30, 10, 0, 0.7f), Palette.Linen, Large);
            ink.Paint(Form.Oval(0, -20, 62, 56), skin, Large);
            ink.Paint(Form.Oval(0, 54, 26, 14), Gloom, Fine);
            foreach (int s in Sides)
            {
                ink.Paint(Form.Oval(s * 32, -30, 30, 23, 0.4f), Palette.Night, Medium);
                ink.Stroke(Form.Line(s * 32 - 14, -26, s * 32 + 2, -42), 6, Palette.Cream);
                ink.Paint(Form.Blob(0, 16, s * 44, 14, s * 84, 44, s * 84, 44, s * 30, 46), Palette.Linen, Medium);
            }
            ink.Paint(Form.Oval(0, 2, 21, 22), skin.Toward(Palette.Brick, 0.4f), Medium);
        }
        ink.Contour(canvas, 7);
        // Painted once the clip has ended, so the hat can rise out of the picture: it reaches
        // -268, past the canvas edge at -200 and the frame around it.
        ink.Paint(Form.Blob(-64, -72, -64, -72, -30, -190, 20, -268, 84, -250, 84, -250, 38, -220, 62, -72, 62, -72), hat, Large);
        ink.Paint(Form.Oval(0, -72, 108, 19), hat.Darker(0.2f), Medium);
        ink.Spark(0, -140, 28, Palette.Candle);
        // Books from the lowest up, each 42 high and 28 narrower than the last. The top one ends
        // near y 344, so the candle, whose lower end is at 346, stands on it.
        for (int i = 0; i < 3; i++)
            using (ink.Posed(i * 9 - 8, 470 - i * 42, i * 3 - 3))
            {
                ink.Paint(Form.Box(-130 + i * 14, -42, 130 - i * 14, 0, 8), i == 1 ? Palette.Teal : Palette.Wine, Large);
                ink.Paint(Form.Box(-100 + i * 14, -32, 126 - i * 14, -10, 3), Palette.Linen, Fine);
            }
        ink.Stroke(Form.Line(0, 292, 4, 274, -2, 262), 6, null, 1, 0.6f);
        ink.Paint(Form.Box(-22, 288, 22, 346, 6), floor.Dressed.Toward(Palette.Cream, 0.8f), Medium);
        // Local 0, 286: just above the candle's top at 288, where the wick comes out.
        return new(1280, 826);
    }

    /// <summary>He has been handing round the same cake for three hundred years.</summary>
    public static SKPoint Butler(Ink ink, Vault floor)
    {
        Tone coat = Palette.Hex(0x3C3858), bone = Palette.Bone;
        using var _ = ink.Posed(1280, 1010);
        ink.CastShadow(10, 0, 170, 24);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Poly(s * 30, -260, s * 96, -260, s * 110, -70), coat.Darker(0.4f), Medium);
            ink.Limb(bone, 13, 10, 0, s * 34, -200, s * 44, -110, s * 36, -24);
            ink.Paint(Form.Oval(s * 60, -14, 52, 19), Palette.Soot, Medium);
        }
        ink.Paint(Form.Blob(-112, -430, 0, -456, 112, -430, 84, -180, 84, -180, -84, -180, -84, -180), coat, Large);
        ink.Paint(Form.Poly(-48, -452, 48, -452, 0, -270), Palette.Linen, Medium);
        // The corners are listed crosswise, so two edges cross at 0, -431 and a single polygon
        // makes both wings of the bow tie.
        ink.Paint(Form.Poly(-46, -452, 46, -410, 46, -452, -46, -410), floor.Glow, Medium);
        ink.Paint(Form.Box(-46, -504, 46, -452, 16), bone.Darker(0.2f), Medium);
        ink.Paint(Form.Blob(0, -656, 82, -620, 88, -540, 54, -508, 46, -480, -46, -480, -54, -508, -88, -540, -82, -620), bone, Large);
        foreach (int s in Sides)
        {
            ink.Fill(Form.Oval(s * 38, -566, 29, 31), Gloom);
            ink.Eye(s * 38, -564, 20, floor.Glow, bone.Darker(0.6f), 0.52f, s * 8, 0, 0.2f);
            ink.Paint(Form.Blob(0, -520, s * 40, -526, s * 92, -548, s * 92, -548, s * 56, -502), Palette.Steel, Fine);
            ink.Limb(coat, 30, 22, 3, s * 104, -410, s * 150, -260, s * 100, -164);
        }
        for (int i = -1; i <= 1; i++)
            ink.Stroke(Form.Line(i * 20, -498, i * 20, -464), 4);
        using (ink.Posed(26, -640, 16, 0.8f))
            Hats.PartyHat(ink);
        // The tray has to come between sleeves and hands: it covers the ends of the arms drawn
        // above, and the fingers drawn next fold over its edge.
        ink.Metal(Form.Oval(0, -166, 160, 22), Palette.Silver, Medium);
        foreach (int s in Sides)
            using (ink.Posed(s * 122, -170, 0, s, 1))
            {
                ink.Paint(Form.Box(-26, -42, 30, -18, 7), Palette.Linen, Medium);
                for (int i = 0; i < 4; i++)
                    ink.Limb(bone, 7, 6, 0, i * 13 - 18, -20, i * 14 - 22, 0, i * 13 - 20, 20);
            }
        ink.Paint(Form.Box(-92, -240, 92, -170, 12), Palette.Rose, Large);
        ink.Paint(Form.Oval(0, -236, 98, 16).Tufts(1, 26, 9, 0, 0.6f, round: true), Palette.Cream, Medium);
        ink.Paint(Form.Box(-9, -280, 9, -238, 3), Palette.Arcane, Fine);
        // The five threads meet at 190, -480; their other ends step down along the sleeve from
        // -420 to -260.
        for (int i = 0; i < 5; i++)
            ink.Stroke(Form.Line(110 + i * 8, -420 + i * 40, 190, -480), 2.6f, Palette.Fade(Palette.Cream, 0.6f), 1, 1);
        // Local 0, -280, the top of the candle on the cake.
        return new(1280, 730);
    }
}
