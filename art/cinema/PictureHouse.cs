/*
 * Paints one upright picture of a theatre, with room in its middle for a film. Find answers to a
 * single name, and Render paints from back to front: curtain, frame, stage and two rows of
 * spectators, each covering the loose ends of what came before. The order of these calls therefore
 * matters. Places are counted in the pixels of the whole picture, save in Spectator, which paints
 * round the middle of a head that Row has put in its seat.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Cinema;

/// <summary>A small theatre seen from its last row. In an upright window a film runs in the opening of its stage, which is the middle.</summary>
internal sealed class PictureHouse : IFamily
{
    private const string Bundle = "cinema", Name = "picture_house";
    private const int Width = 1400, Height = 2400, Middle = Width / 2, StageFloor = 1500;

    /// <summary>
    /// Its middle is that of the whole picture, and 928 to 522 is 16 to 9, the shape of the
    /// pictures from Reel. Frame takes its measures from here, but the crest and the stage have
    /// fixed heights and would not move along.
    /// </summary>
    private static readonly SKRect Opening = SKRect.Create(Middle - 464, Height / 2 - 261, 928, 522);
    private static readonly SKColor Dusk = Palette.Hex(0x1C1220);

    private enum Head { Bun, Ears, Horns, Hat }

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, [Name])];

    public Picture? Find(string bundle, AssetName asset) =>
        bundle == Bundle && asset.Name == Name ? new(Width, Height, Render) { IsOpaque = true } : null;

    private static SKImage Render() => Studio.Background(Width, Height, 31, Palette.Hex(0x5C4C68), (ink, light) =>
    {
        // Covers the whole picture and goes over its edges. It stays visible between the foot of
        // the stage and the first rail.
        ink.Fill(Form.Box(-10, -10, Width + 10, Height + 10), Dusk);
        Curtain(ink);
        Frame(ink);
        Stage(ink, light);
        // The farther row comes first, as the nearer one is larger and paints over it. Seven heads
        // get 200 each, six get 233.
        Row(ink, y: 1730, size: 1, [Head.Horns, Head.Bun, Head.Ears, Head.Hat, Head.Bun, Head.Horns, Head.Ears], Palette.Hex(0x5A4058));
        Row(ink, y: 1980, size: 1.3f, [Head.Bun, Head.Hat, Head.Horns, Head.Ears, Head.Bun, Head.Hat], Palette.Hex(0x3C2A44));
        light.Lamp(Middle, Height / 2, 1250, Palette.Hex(0xC8A078), 0.8f);
        light.Lamp(Middle, 640, 620, Palette.Hex(0xB88858), 0.5f);
    }, Width);

    private static void Curtain(Ink ink)
    {
        ink.Fill(Form.Box(-10, -10, Width + 10, StageFloor), Palette.Shade(Palette.Wine, 1.5f));
        // The folds are 96 apart but only 76 wide at the top, so the cloth filled in before shows
        // between them; at the foot they are 96 wide and close up. They hang 100 below the stage
        // floor, where the boards cover them.
        for (int fold = 0; fold < 15; fold++)
        {
            float x = fold * 96 - 16 + ink.Dice.Range(-8, 8);
            ink.Paint(Form.Blob(x, -200, x + 76, -200, x + 80, 700, x + 88, StageFloor + 100, x - 8, StageFloor + 100, x - 2, 700), Palette.Wine,
                new(4, 26, 6, 0));
        }
        // Five swags of 280 make up the width of 1400, so a change of one number needs the others.
        for (int swag = 0; swag < 5; swag++)
        {
            float x = swag * 280;
            ink.Paint(Form.Blob(x, -20, x, -20, x + 280, -20, x + 280, -20, x + 280, 400, x + 280, 400, x + 226, 468, x + 140, 492, x + 54, 468,
                x, 400, x, 400), Palette.Brick, Large);
            ink.Stroke(Form.Line(x + 10, 400, x + 60, 456, x + 140, 478, x + 220, 456, x + 270, 400), 12, Palette.Gold, 0.8f, 0.8f);
        }
        // The tassels hang where two swags meet, at 280, 560, 840 and 1120. They have a loop of
        // their own because the next swag would cover the right half of each.
        for (int x = 280; x < Width; x += 280)
        {
            ink.Stroke(Form.Line(x, 400, x, 520), 7, Palette.Gold, 1, 1);
            ink.Paint(Form.Poly(x - 10, 520, x + 10, 520, x + 22, 590, x - 22, 590), Palette.Gold, Fine);
            ink.Paint(Form.Oval(x, 516, 16, 16), Palette.Brass, Fine);
        }
    }

    /// <summary>A rim of brass round the film, under a crest.</summary>
    private static void Frame(Ink ink)
    {
        const float rim = 26, crest = 790;
        foreach (int side in Sides)
        {
            ink.Paint(Form.Blob(Middle, crest, Middle + side * 170, crest + 40, Middle + side * 330, Opening.Top - 60, Middle + side * 400,
                Opening.Top, Middle, Opening.Top), Palette.Walnut, Large);
            // Outwards the stars sink and shrink, from 27 to 17.
            for (int star = 1; star <= 3; star++)
                Tokens.Token.Star(ink, Middle + side * (90 + 62 * star), crest + 66 + 11 * star, 32 - 5 * star, Palette.Gold, Fine);
        }
        // Comes after both halves of the crest, to hide the upper end of their seam.
        ink.Paint(Form.Oval(Middle, crest, 116, 116), Palette.Brass, Large);
        ink.Paint(Form.Oval(Middle, crest, 96, 96), Palette.Teal, Medium);
        GameIcon.On(ink, Sign.Mushroom, Middle, crest, 150);
        ink.Paint(Form.Box(Opening.Left - rim, Opening.Top - rim, Opening.Right + rim, Opening.Bottom + rim, 14), Palette.Brass, Medium);
        // Reaches 4 beyond the opening, so a dark edge stays round the film and 22 of the brass
        // remain to be seen.
        ink.Fill(Form.Box(Opening.Left - 4, Opening.Top - 4, Opening.Right + 4, Opening.Bottom + 4), Palette.Ink);
        for (float x = Opening.Left; x <= Opening.Right; x += Opening.Width / 12)
        {
            // This is 14 from the opening, near the middle of the brass that is left.
            ink.Rivet(x, Opening.Top - rim / 2 - 1, 6, Palette.Gold);
            ink.Rivet(x, Opening.Bottom + rim / 2 + 1, 6, Palette.Gold);
        }
    }

    private static void Stage(Ink ink, LightMap light)
    {
        const float edge = StageFloor + 90, foot = edge + 150;
        ink.Board(new(new(-10, StageFloor - 10), new(Width + 10, StageFloor - 10), new(Width + 10, edge), new(-10, edge)), Palette.Oak, Large, 6);
        ink.Board(new(new(-10, edge), new(Width + 10, edge), new(Width + 10, foot), new(-10, foot)), Palette.Walnut, Large, 5);
        // The rest of 700 / 170 is 20, so the candles stand at 20, 190 and so on, with one right
        // in the middle at 700 and the last at 1380.
        for (int x = Middle % 170; x < Width; x += 170)
        {
            ink.Paint(Form.Oval(x, edge - 16, 34, 11), Palette.Brass, Fine);
            var flame = Props.Candle(ink, x, edge - 18, 72);
            // The haze is set where the candle says that its flame is, and so follows it if the
            // candle changes.
            light.Haze(flame.X, flame.Y, 90, Palette.Candle, 0.4f);
        }
    }

    /// <summary>The backs of the audience, behind the rail of their bench.</summary>
    private static void Row(Ink ink, float y, float size, Head[] heads, Tone shade)
    {
        foreach (var (seat, head) in heads.Index())
        {
            using var _ = ink.Posed((seat + 0.5f) * Width / heads.Length, y + ink.Dice.Range(-14, 14), ink.Dice.Range(-7, 7), size);
            Spectator(ink, head, shade);
        }
        // The shoulders go down to 170, so the rail at 130 cuts them off even when a seat is
        // thrown 14 higher. The fill below it hides the rest of them and whatever was painted
        // there.
        float rail = y + 130 * size;
        ink.Fill(Form.Box(-10, rail, Width + 10, Height + 10), Dusk);
        ink.Board(new(new(-10, rail), new(Width + 10, rail), new(Width + 10, rail + 56 * size), new(-10, rail + 56 * size)),
            Palette.Walnut, Large, 4);
    }

    private static void Spectator(Ink ink, Head head, Tone shade)
    {
        ink.Paint(Form.Blob(-92, 170, -84, 84, -30, 48, 30, 48, 84, 84, 92, 170), shade, Large);
        // Ears and horns come before the head, which covers their roots; the bun and the hat come
        // after, since they are seen from behind.
        foreach (int side in Sides)
        {
            ink.Paint(head == Head.Ears ? Form.Poly(side * 44, -22, side * 116, -44, side * 48, 26) : Form.Oval(side * 56, 8, 13, 18), shade, Medium);
            if (head == Head.Horns)
                ink.Paint(Form.Blob(side * 22, -46, side * 56, -72, side * 58, -112, side * 58, -112, side * 80, -66, side * 48, -24), shade, Medium);
        }
        ink.Paint(Form.Oval(0, 0, 56, 62), shade, Large);
        if (head == Head.Bun)
            ink.Paint(Form.Oval(0, -58, 30, 28), shade, Medium);
        if (head != Head.Hat)
            return;
        ink.Paint(Form.Blob(-48, -30, -48, -30, -16, -104, 30, -142, 30, -142, 22, -92, 48, -30, 48, -30), shade, Medium);
        // The brim goes over the lower end of the crown.
        ink.Paint(Form.Oval(0, -28, 84, 17), shade, Medium);
    }
}
