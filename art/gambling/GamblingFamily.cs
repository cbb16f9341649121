/*
 * Supplies the pictures of the two gambling tables and a shadow through the family's lookup, and
 * those of the cup and the ball through properties. Find looks a name up in All, whose keys are
 * also what Contents reports, so an entry added there is both listed and found. Table clips and
 * outlines, while DiceBoard or CupTable paints the inside; the two share Cloth and Coins. Painters
 * work from back to front, so the order of their calls decides what covers what.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Gambling;

/// <summary>The shell gamer's tables, his cups and his ball.</summary>
internal sealed class GamblingFamily : IFamily
{
    private const string Bundle = "dicegame3d";
    private const int Width = 1150, BoardHeight = 656, TableHeight = 520;

    /// <summary>
    /// Static fields are set in the order they are written, so the colours and Edge stand before
    /// All, whose entries refer to painters that use them.
    /// </summary>
    private static readonly SKColor Baize = Palette.Hex(0x2F6B52), Shade = Palette.Hex(0x120C1E);
    private static readonly Finish Edge = new(5, 8, 3, 0);

    private static readonly Dictionary<string, Picture> All = new()
    {
        ["dice_board"] = Table(BoardHeight, DiceBoard), ["cup_table"] = Table(TableHeight, CupTable),
        ["shadow"] = Picture.Square(128, size => Studio.Figure(size, size, 1, Shadow, 128, 0, grain: false))
    };

    /// <summary>
    /// A new Picture is made at each access. Neither Cup nor Ball has an entry in All, so Find does
    /// not answer to them.
    /// </summary>
    public static Picture Cup => Picture.Square(320, size => Studio.Figure(size, 1, Beaker));

    public static Picture Ball => Picture.Square(112, size => Studio.Figure(size, 2, ink =>
    {
        var ball = Form.Oval(256, 270, 190, 186);
        ink.Paint(ball, Palette.Brick, new(16, 60, 20, 0));
        // The gold band starts at x = 60, left of the ball's own edge at 66, so the clip is needed
        // to keep it on the ball.
        using (ink.Within(ball))
            ink.Stroke(Form.Line(60, 330, 250, 350, 460, 230), 46, Palette.Gold, 1, 1);
        ink.Fill(Form.Oval(192, 190, 48, 32), Palette.Fade(Palette.Cream, 0.85f));
    }));

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, All.Keys)];

    /// <summary>
    /// The asset's size plays no part here: the tables have the fixed sizes given above.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => bundle == Bundle ? All.GetValueOrDefault(asset.Name) : null;

    private static Picture Table(int height, Action<Ink> paint) => new(Width, height, () => Studio.Figure(Width, height, 7, ink =>
    {
        // The inset of 3 is half of the 6 given to Contour. Painters may run past the edges, as
        // Planks does, because the clip cuts them off; the contour waits until the clip has ended,
        // so that it is not cut as well.
        var whole = Form.Box(3, 3, Width - 3, height - 3, 16);
        using (ink.Within(whole))
            paint(ink);
        ink.Contour(whole, 6);
    }, Width, 0));

    private static void Shadow(Ink ink)
    {
        // The radii shrink from 60 to 34, so the outermost 2 units get a single faint layer and
        // the middle gets all fourteen, which makes a soft edge without a blur.
        for (int ring = 0; ring < 14; ring++)
            ink.Fill(Form.Oval(64, 64, 60 - 2 * ring, 60 - 2 * ring), Palette.Fade(Shade, 0.065f));
    }

    /// <summary>A tray seen from above. The corners of its cloth are where the walls of the simulation are seen.</summary>
    private static void DiceBoard(Ink ink)
    {
        // Both arrays run clockwise from the top left. Corner i of the cloth must face corner i of
        // the rim, or the walls built from them below would twist.
        SKPoint[] cloth = [new(84, 186), new(1066, 186), new(1098, 623), new(52, 623)];
        SKPoint[] rim = [new(34, 148), new(1116, 148), new(1130, 634), new(20, 634)];
        Planks(ink, BoardHeight, Palette.Walnut);
        ink.Paint(Form.Box(4, 130, Width - 4, BoardHeight - 2, 22), Palette.Oak, Edge);
        // Sides 0 to 3 are top, right, bottom and left; the modulo closes the frame by joining
        // side 3 to corner 0 again.
        for (int side = 0; side < 4; side++)
        {
            var wall = new Patch(rim[side], rim[(side + 1) % 4], cloth[(side + 1) % 4], cloth[side]);
            ink.Board(wall, Palette.Shade(Palette.Walnut, side is 0 or 3 ? 0.9f : 0.1f), new(3.5f, 0, 0, 0), grain: 2, wobble: 0.5f);
        }
        // The ring is centred on the cloth: 575 is half of Width, and 404 lies midway between the
        // cloth's edges at 186 and 623.
        Cloth(ink, Form.Of(cloth, closed: true), 575, 404, 430, 178);
        // The brass comes after the walls because it covers the places where two of them meet.
        foreach (var corner in rim)
        {
            ink.Paint(Form.Box(corner.X - 24, corner.Y - 18, corner.X + 24, corner.Y + 18, 9), Palette.Brass, Fine);
            ink.Rivet(corner.X, corner.Y, 8, Palette.Gold);
        }

        ink.Paint(Form.Box(322, 6, 828, 130, 16), Palette.Brass, Fine);
        var rack = Form.Box(330, 12, 820, 124, 11);
        ink.Fill(rack, Palette.Shade(Palette.Wine, 1.3f), Palette.Wine, new(0, 12), new(0, 124));
        ink.Contour(rack, 3);
        ink.Paint(Form.Oval(84, 104, 54, 18), Palette.Brass, Fine);
        Props.Candle(ink, 84, 104, 84);
        Coins(ink, 196, 100, 4);
        Coins(ink, 254, 108, 2);
    }

    /// <summary>A table seen from a stool, before a curtain.</summary>
    private static void CupTable(Ink ink)
    {
        const int horizon = 214, front = 468;
        ink.Fill(Form.Box(0, 0, Width, horizon + 20), Palette.Shade(Palette.Wine, 1.5f));
        // Fourteen folds at steps of 88 reach from -20 to beyond the right edge, even with the
        // shift of up to 10. They hang down to 260, below the horizon, so the table top has to be
        // painted after them.
        for (int fold = 0; fold < 14; fold++)
        {
            float x = fold * 88 - 20 + ink.Dice.Range(-10, 10);
            ink.Paint(Form.Blob(x, -40, x + 66, -40, x + 74, 120, x + 78, 260, x - 6, 260, x - 2, 120), Palette.Shade(Palette.Wine, 0.5f),
                new(3, 22, 5, 0));
        }
        ink.Glow(575, 190, 520, Palette.Ember, 0.3f, 0.5f);
        // Five swags of 230 fill the Width of 1150 exactly.
        for (int swag = 0; swag < 5; swag++)
        {
            float x = swag * 230;
            ink.Paint(Form.Blob(x, -10, x, -10, x + 230, -10, x + 230, -10, x + 200, 30, x + 115, 52, x + 30, 30), Palette.Wine, Medium);
            ink.Stroke(Form.Line(x + 8, 8, x + 50, 38, x + 115, 50, x + 180, 38, x + 222, 8), 7, Palette.Gold, 0.8f, 0.8f);
        }
        // The top is wider in front than at the back, for the view from a stool. It ends at front
        // + 14, and the rail below starts at front + 8, so no gap can open between them.
        ink.Board(new(new(10, horizon), new(1140, horizon), new(1210, front + 14), new(-60, front + 14)), Palette.Oak, Edge, grain: 6);
        Cloth(ink, Form.Poly(104, horizon + 22, 1046, horizon + 22, 1122, front - 10, 28, front - 10), 575, 356, 466, 84);
        ink.Board(new(new(-10, front + 8), new(1160, front + 8), new(1160, TableHeight + 6), new(-10, TableHeight + 6)), Palette.Walnut, Edge, 3);
        // The nails run from x = 47 to 1103, which leaves 47 on either side.
        for (int nail = 0; nail < 12; nail++)
            ink.Rivet(47 + nail * 96, front + 30, 8, Palette.Brass);
        ink.Paint(Form.Oval(58, 246, 40, 13), Palette.Brass, Fine);
        // Candle returns where its flame is, so the glow follows when the candle is moved.
        var flame = Props.Candle(ink, 58, 244, 130);
        ink.Glow(flame.X, flame.Y, 130, Palette.Candle, 0.45f);
        Coins(ink, 1076, 238, 7);
        Coins(ink, 1108, 268, 3);
    }

    private static void Planks(Ink ink, int height, Tone wood)
    {
        // The planks start at -6 and the last begins above the lower edge, so they always cover
        // the height: for 656 the tenth runs from 624 to 694.
        for (int top = -6; top < height; top += 70)
            ink.Board(new(new(-10, top), new(Width + 10, top), new(Width + 10, top + 70), new(-10, top + 70)), wood, new(3, 6, 2, 0), 4, knots: 1);
    }

    /// <summary>Worn in the middle, with a golden ring stitched round the place where it happens.</summary>
    private static void Cloth(Ink ink, Form cloth, float x, float y, float radiusX, float radiusY)
    {
        var (box, thread) = (cloth.Bounds, Palette.Fade(Palette.Gold, 0.55f));
        ink.Fill(cloth, Palette.Shade(Baize, 0.7f), Baize, new(box.Left, box.Top), new(box.Left + 60, box.Bottom));
        // Within the clip the glow cannot spill over the edge, and of the broad, faint contour at
        // the end just the inner part remains, as a shade along the border. The sharp outline
        // follows outside the clip.
        using (ink.Within(cloth))
        {
            ink.Glow(x, y, radiusX * 1.2f, Palette.Hex(0x7FB06A), 0.35f, radiusY / radiusX * 1.3f);
            ink.Hatch(cloth, 35, 9, 1.2f, Palette.Fade(Shade, 0.07f));
            ink.Contour(Form.Oval(x, y, radiusX, radiusY, 0.35f), 4, thread);
            var seam = Form.Oval(x, y, radiusX - 16, radiusY - 12, 0.35f);
            // A stitch fills the first half of its share of the seam and leaves the second half as
            // a gap. The last ends at 71.5 / 72, so Along is never asked for more than 1.
            for (int stitch = 0; stitch < 72; stitch++)
            {
                var (from, to) = (seam.Along(stitch / 72f).Point, seam.Along((stitch + 0.5f) / 72).Point);
                ink.Stroke(Form.Line(from.X, from.Y, to.X, to.Y), 3, thread, 1, 1);
            }
            // The star is flattened with the ring: 178 / 170 is capped at 1 on the dice board,
            // while 84 / 170 gives about 0.49 on the cup table.
            using (ink.Posed(x, y, 0, 1, Math.Min(1, radiusY / 170)))
                Tokens.Token.Star(ink, 0, 0, 104, Palette.Fade(Palette.Gold, 0.16f), Finish.Bare, points: 8, inner: 0.42f);
            ink.Contour(cloth, 22, Palette.Fade(Shade, 0.22f));
        }
        ink.Contour(cloth, 4);
    }

    private static void Coins(Ink ink, float x, float y, int count)
    {
        ink.CastShadow(x + 6, y + 6, 34, 12, 0.5f);
        // Coins are stacked upwards by 10, the lowest first, so that each covers part of the one
        // beneath. The sideways shift is drawn once per coin to keep its brass edge and its golden
        // face together. A count of 0 would leave just the shadow.
        for (int i = 0; i < count; i++)
        {
            float aside = x + ink.Dice.Range(-3, 3);
            ink.Paint(Form.Oval(aside, y - i * 10, 26, 11), Palette.Brass, new(2.6f, 0, 0, 0));
            ink.Paint(Form.Oval(aside, y - i * 10 - 5, 26, 10), Palette.Gold, new(2.6f, 3, 2, 0));
        }
    }

    /// <summary>Of stitched leather with brass hoops, standing on its mouth.</summary>
    private static void Beaker(Ink ink)
    {
        var leather = Palette.Hex(0xB5602F);
        var body = Form.Blob(142, 84, 142, 84, 370, 84, 370, 84, 392, 250, 436, 424, 436, 424, 256, 474, 76, 424, 76, 424, 120, 250);
        ink.Paint(body, leather, new(8, 74, 16, 0));
        using (ink.Within(body))
        {
            ink.Stroke(Form.Line(180, 170, 166, 270, 142, 380), 24, Palette.Fade(Palette.Cream, 0.4f), 0.5f, 0.3f);
            ink.Stroke(Form.Line(336, 130, 354, 270, 384, 430), 5, Palette.InkSoft, 1, 1);
            // The stitches follow the seam drawn above by numbers of their own: the fourth lies at
            // 356.8, 278, close to the seam's middle point 354, 270. Move both together.
            for (int stitch = 0; stitch < 7; stitch++)
            {
                var (x, y) = (340 + stitch * 5.6f, 182 + stitch * 32);
                ink.Stroke(Form.Line(x - 13, y + 5, x + 13, y - 5), 6, Palette.Linen, 0.8f, 0.8f);
            }
        }
        // The hoops are painted outside the clip because they stand out a little beyond the
        // leather.
        Hoop(ink, 112, 124, 28, 17);
        Hoop(ink, 410, 186, 50, 25);
        ink.Paint(Form.Oval(256, 82, 120, 40), Palette.Brass, new(7, 8, 4, 0));
        ink.Paint(Form.Oval(256, 80, 94, 26), Palette.Lit(leather, 0.5f), new(5, 8, 0, 0));
        ink.Paint(Form.Poly(252, 226, 300, 296, 252, 366, 204, 296), Palette.Brass, new(6, 10, 4, 0));
        ink.Paint(Form.Poly(252, 258, 278, 296, 252, 334, 226, 296), Palette.Teal, new(4, 8, 4, 0));
    }

    private static void Hoop(Ink ink, float y, float halfWidth, float sag, float halfHeight)
    {
        var arc = Form.Line(256 - halfWidth, y, 256 - halfWidth * 0.6f, y + sag * 0.75f, 256, y + sag, 256 + halfWidth * 0.6f, y + sag * 0.75f,
            256 + halfWidth, y);
        ink.Paint(Form.Ribbon(arc, _ => halfHeight), Palette.Brass, new(7, 14, 6, 0));
        // Five rivets sit at sixths of the arc, the third at its lowest point; the ends stay bare.
        for (int nail = 1; nail < 6; nail++)
            ink.Rivet(arc.Along(nail / 6f).Point.X, arc.Along(nail / 6f).Point.Y, halfHeight * 0.36f, Palette.Gold);
    }
}
