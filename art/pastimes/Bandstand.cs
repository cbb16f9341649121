/*
 * Paints the stand and the pieces that hang or lie before it, each on a ground whose size is given
 * by the constants here or in its summary. Whole and Narrow both go through Stand, which works
 * from back to front: curtain, two floors, posts if it is free, then the awning. Storey has no
 * awning and calls Curtain and Floor itself. The pieces rely on the same order, so moving a call
 * changes what is hidden. Only Heap rolls dice.
 */
namespace VantorGames.Art.Pastimes;

/// <summary>The stand that the band plays on, and what is hung before it when there is no more music to make.</summary>
internal static class Bandstand
{
    public const int Width = 2000, Height = 1440, NarrowWidth = 1000, FloorHeight = 560;
    /// <summary>Room for its posts, its ridge and its plinth, which only windows of another shape show.</summary>
    public const int PostRoom = 100, RidgeRoom = 50;
    /// <summary>
    /// LeisureFamily takes its picture sizes from these, while many coordinates below are plain
    /// numbers that suit them. The roll is wider than the banner so that its cloth, 48 to 1132, is
    /// as wide as the banner's with 4 to spare.
    /// </summary>
    public const int BannerWidth = 1100, BannerHeight = 600, RollWidth = 1180, RollHeight = 84, HeapHeight = 300,
        CordWidth = 100, CordHeight = 200;

    private static readonly Finish Body = new(6, 20, 5, 0.4f), Part = new(5, 10, 3, 0), Fine = new(3.6f, 5, 2, 0);
    private static readonly SKColor Velvet = Palette.Hex(0x4C1C30), Planks = Palette.Hex(0xB07C48), BannerCloth = Palette.Hex(0x343E7C);

    /// <summary>Two floors of five under one awning.</summary>
    public static void Whole(Ink ink)
    {
        // Moves the origin in by the margins, so that Stand can use the same coordinates as in
        // Narrow, and posts and beams can lie at negative ones.
        using var _ = ink.Posed(PostRoom, RidgeRoom);
        Stand(ink, Width, places: 5, pitch: 389, isFree: true);
        // The ridge comes after the stand because it has to cover the top edge of the awning, and
        // the plinth likewise covers the feet of the posts.
        Beam(ink, -PostRoom + 4, -RidgeRoom + 6, 4);
        Beam(ink, -PostRoom + 12, Height - 4, Height + RidgeRoom - 8);
    }

    /// <summary>As much of it as a narrow window shows.</summary>
    public static void Narrow(Ink ink) => Stand(ink, NarrowWidth, places: 2, pitch: 470);

    /// <summary>One floor of two, for a narrow window that has five of them below each other.</summary>
    public static void Storey(Ink ink)
    {
        Curtain(ink, NarrowWidth, -20, FloorHeight);
        // The boards below a floor end 266 under its line, so 296 brings them to 562, just past
        // the lower edge at 560.
        Floor(ink, NarrowWidth, 296, places: 2, pitch: 470);
    }

    /// <summary>The stone that all the others were chips of. On a ground of 512.</summary>
    public static void GreatRune(Ink ink)
    {
        using var _ = ink.Posed(24, 6, 0, 0.91f);
        var stone = Form.Blob(246, 30, 372, 66, 432, 220, 420, 400, 350, 480, 160, 484, 90, 400, 80, 210, 130, 80).Wobble(4, 5, 60);
        // The grown shape is painted first and the stone over it, which leaves a gold rim 16 wide.
        // Rim, glow and gems all start from the one wobbled stone and so follow the same edge.
        ink.Metal(stone.Grow(16), Palette.Gold, Body with { Hatch = 0 });
        ink.Paint(stone, Palette.Hex(0x5A5488), new(5, 34, 8, 0.6f));
        // The glow reaches 230 from its centre, further than the stone, and has to be clipped to
        // it.
        using (ink.Within(stone))
            ink.Glow(256, 262, 230, Palette.Arcane, 0.7f);
        ink.Stroke(Form.Line(350, 70, 330, 116, 352, 140, 338, 176), 5);
        ink.Stroke(Form.Line(110, 420, 150, 404, 160, 372), 5);
        ink.Rune(256, 266, 290, 0, Palette.Hex(0xE8FCFC), Palette.Arcane);
        for (int gem = 0; gem < 8; gem++)
        {
            // Growing by 8 puts the gems on the middle of the rim. The division must be in floats,
            // as whole numbers would put all eight at the start.
            var place = stone.Grow(8).Along(gem / 8f).Point;
            ink.Gem(place.X, place.Y, 16, gem % 2 == 0 ? Palette.Brick : Palette.Teal);
        }
    }

    /// <summary>Cloth with two staves of gold, on which the band stands like notes.</summary>
    public static void Banner(Ink ink)
    {
        var cloth = Form.Box(10, -20, BannerWidth - 10, BannerHeight + 20);
        ink.Drape(cloth, BannerCloth, Form.Line(10, -20, 16, 300, 10, BannerHeight + 20),
            Form.Line(BannerWidth - 10, -20, BannerWidth - 16, 300, BannerWidth - 10, BannerHeight + 20), 9, Part);
        foreach (float foot in (float[])[284, 540])
        {
            for (int place = 0; place < 5; place++)
                ink.Glow(142 + place * 204, foot - 100, 140, Palette.Candle, 0.55f);
            // The lines of both staves are only gathered here. The one flush after the loops
            // paints them over the glows of both rows, in one translucent colour.
            for (int line = 0; line < 5; line++)
                ink.AddStroke(Form.Line(44, foot - line * 30, BannerWidth - 44, foot - line * 30), 4, 1, 1);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Gold, 0.6f));
        foreach (float x in (float[])[14, BannerWidth - 42])
        {
            ink.Paint(Form.Box(x, -20, x + 28, BannerHeight + 20), Palette.Ochre, Fine);
            for (float y = 14; y < BannerHeight; y += 44)
                ink.Fill(Form.Poly(x + 14, y, x + 22, y + 12, x + 14, y + 24, x + 6, y + 12), Palette.Wine);
        }
    }

    /// <summary>The rod at either end of the banner, with the lining of the cloth rolled round it.</summary>
    public static void Roll(Ink ink)
    {
        ink.Metal(Form.Box(20, 30, RollWidth - 20, 52, 8), Palette.Gold, Fine);
        // Covers the middle of the rod, whose ends stay bare for the knobs.
        var roll = Form.Box(48, 10, RollWidth - 48, 72, 20);
        ink.Paint(roll, Palette.Wine, new(5, 20, 7, 0));
        ink.Hatch(roll, 60, 56, 7, Palette.Fade(Palette.Gold, 0.7f));
        foreach (float x in (float[])[54, RollWidth - 82])
            ink.Paint(Form.Box(x, 9, x + 28, 73, 8), Palette.Ochre, Part);
        foreach (float x in (float[])[26, RollWidth - 26])
            ink.Rivet(x, 41, 21, Palette.Gold);
    }

    /// <summary>Hangs from the rolled banner and wants to be pulled.</summary>
    public static void Cord(Ink ink)
    {
        ink.Paint(Form.Ribbon(Form.Line(50, -8, 46, 50, 50, 104), _ => 6), Palette.Gold, Fine);
        ink.Paint(Form.Blob(38, 118, 38, 118, 62, 118, 62, 118, 70, 150, 80, 186, 80, 186, 50, 192, 20, 186, 20, 186, 30, 150), Palette.Wine, Part);
        // The threads fan out, 5 apart at the top and 12 at the bottom, so the outermost runs from
        // 60 to 74.
        for (int thread = -2; thread <= 2; thread++)
            ink.Stroke(Form.Line(50 + thread * 5, 124, 50 + thread * 12, 186), 3, Palette.Fade(Palette.Gold, 0.8f), 1, 1);
        ink.Rivet(50, 110, 17, Palette.Gold);
    }

    /// <summary>More runes than anybody can count, piled highest at both sides.</summary>
    public static void Heap(Ink ink)
    {
        for (int row = 0; row < 5; row++)
            for (float x = row % 2 * 36; x < Width + 40; x += 74)
            {
                // Here aside is 0 in the middle and 1 at the edges, and its square makes a hollow:
                // the first row lies near 226 in the middle and near 56 at the sides.
                float aside = Math.Abs(x - Width / 2f) / (Width / 2f), y = 226 - 170 * aside * aside + row * 56 + ink.Dice.Range(-10, 10);
                // Stones wholly below the ground are skipped, such as the last row in the middle,
                // near 450. The height has used its roll by then, so a change to this limit also
                // changes the dice for later stones.
                if (y > HeapHeight + 40)
                    continue;
                // The outer pose turns and scales about (x, y), and the inner one brings the
                // middle of the stone's ground of 128 there. Swapped, the stones would swing about
                // a corner.
                using (ink.Posed(x, y, ink.Dice.Range(-50, 50), ink.Dice.Range(0.72f, 0.95f)))
                using (ink.Posed(-64, -64))
                {
                    Tone stone = ink.Dice.Pick(Palette.Dusk, Palette.Hex(0x5A5488), Palette.Slate, Palette.Hex(0x4A5A84));
                    // Rows further back are darker, from 0.5 in the first to 0.1 in the last.
                    ink.Paint(Band.RuneStone.Wobble((int)x, 5, 40), stone.Darker(0.5f - 0.1f * row), Token.Large);
                    // Only a few are still awake.
                    bool glows = ink.Dice.Range(0, 1) < 0.22f;
                    ink.Rune(64, 66, 60, (int)ink.Dice.Range(0, 12), glows ? Palette.Arcane : Palette.Night, glows ? Palette.Arcane : null);
                }
            }
    }

    /// <summary>On a ground of 240 by 84.</summary>
    public static void PriceTag(Ink ink)
    {
        ink.Paint(Form.Poly(8, 42, 44, 8, 232, 8, 232, 76, 44, 76), Palette.Wine, Part);
        ink.Contour(Form.Poly(20, 42, 48, 16, 224, 16, 224, 68, 48, 68), 2.4f, Palette.Fade(Palette.Gold, 0.8f));
        ink.Rivet(42, 42, 8, Palette.Gold);
    }

    /// <param name="isFree">It has posts, and its awning hangs over them.</param>
    private static void Stand(Ink ink, float width, int places, float pitch, bool isFree = false)
    {
        Curtain(ink, width, 120, Height);
        foreach (float floor in (float[])[456, 1000])
            Floor(ink, width, floor, places, pitch);
        // One more flap at each end covers the posts. The first then has index -1, whose remainder
        // is -1 and not 0, so it takes the odd colour and the stripes still alternate.
        int overhang = isFree ? 1 : 0;
        if (isFree)
            foreach (float x in (float[])[-62, width - 6])
            {
                Post(ink, x, 68, 60);
                // The foot is 24 wider than the post and starts 12 further left, which centres it.
                Post(ink, x - 12, 92, Height - 150);
            }
        for (int i = -overhang; i < width / 100 + overhang; i++)
        {
            float x = i * 100;
            var flap = Form.Blob(x, -10, x, -10, x + 100, -10, x + 100, -10, x + 100, 124, x + 100, 124, x + 50, 160, x, 124, x, 124);
            ink.Paint(flap, i % 2 == 0 ? Palette.Fir : Palette.Hex(0xC8AC78), Body);
        }
    }

    private static void Post(Ink ink, float x, float width, float top) =>
        ink.Board(new Patch(new(x, top), new(x + width, top), new(x + width, Height), new(x, Height)).Turned, Planks, Body, 4);

    /// <summary>
    /// Mirrors x about the middle of the constant Width, so it fits the whole stand only. An x of
    /// -96 ends at 2096.
    /// </summary>
    private static void Beam(Ink ink, float x, float top, float bottom) =>
        ink.Board(new(new(x, top), new(Width - x, top), new(Width - x, bottom), new(x, bottom)), Planks, Body);

    private static void Curtain(Ink ink, float width, float top, float bottom) => ink.Drape(Form.Box(-10, top, width + 10, bottom), Velvet,
        Form.Line(0, top, 10, (top + bottom) / 2, 0, bottom), Form.Line(width, top, width - 10, (top + bottom) / 2, width, bottom),
        (int)(width / 45), Body);

    private static void Floor(Ink ink, float width, float floor, int places, float pitch)
    {
        const float depth = 46;
        // Centres the row of places: five at 389 on 2000 start at 222, two at 470 on 1000 start at
        // 265. Glows, shadows and candles all count from here and must agree with where the
        // players are put.
        float first = (width - (places - 1) * pitch) / 2;
        for (int i = 0; i < places; i++)
            ink.Glow(first + i * pitch, floor - 130, 250, Palette.Hex(0xFF9C38), 1.1f);
        ink.Board(new(new(30, floor - depth), new(width - 30, floor - depth), new(width + 12, floor + 22), new(-12, floor + 22)), Planks, Part, 7);
        for (float x = -12; x < width; x += 82)
            ink.Board(new Patch(new(x, floor + 22), new(x + 82, floor + 22), new(x + 82, floor + 266), new(x, floor + 266)).Turned,
                Palette.Bog, Fine, 3);
        for (int i = 0; i < places; i++)
            ink.CastShadow(first + i * pitch, floor - 6, 120, 18);
        // Candles stand between the places, one fewer than there are; with two places the only one
        // is at 500, the middle. Candle returns where its flame is, and the glow goes there.
        for (int i = 0; i < places - 1; i++)
        {
            var flame = Props.Candle(ink, first + (i + 0.5f) * pitch, floor + 4, 76);
            ink.Glow(flame.X, flame.Y, 70, Palette.Candle, 0.9f);
        }
    }
}
