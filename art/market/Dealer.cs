/*
 * Paints the dealer's booth, his portrait, and small overlays that change only his eyes. Booth
 * stacks the scene from the wood at the back to the roof in front and lights it at the end, while
 * Season supplies the awning, the trimmings and the weather. Eyes renders the head twice through
 * HeadOf and keeps the pixels that differ. That works only while HeadOf and Booth place and light
 * him alike, so both take their numbers from the same constants.
 */
namespace VantorGames.Art.Market;

/// <summary>The man with the mushrooms, in his booth at the edge of the wood. Where he gets them nobody asks.</summary>
internal static class Dealer
{
    public const int Width = 1000, Height = 1300, Looks = 5;
    /// <summary>
    /// Counter is the height of the counter's edge. The keeper, the boards, the trimmings and the
    /// loose mushrooms are all placed by it.
    /// </summary>
    private const int BustSize = 600, BustX = 500, Counter = 960;
    /// <summary>
    /// The part of the booth, 360 by 160, that Eyes repaints. Whatever changes with the eyes has to
    /// lie inside it.
    /// </summary>
    private static readonly SKRectI Face = new(330, 540, 690, 700);
    private static readonly SKColor DayLight = Palette.Hex(0x8A8076);
    private static readonly Finish Large = new(6, 16, 5, 0.3f), Medium = new(5, 9, 3, 0), Fine = new(3.6f, 6, 2, 0);
    private static readonly HeroLook Look = Guests.Look(HeroClass.Bard, HeroRace.DarkElf, false, 4, 2, 1, 4, 21, 4, 6, 3, 10);

    /// <summary>
    /// Handed to the portrait and to the keeper alike, so he wears the same hat in both.
    /// </summary>
    private static void Cap(Ink ink)
    {
        var cap = Form.Blob(-236, 30, -206, -110, -90, -210, 40, -216, 170, -150, 240, 20, 150, 66, 0, 78, -150, 68);
        ink.Paint(Form.Blob(-170, 40, 0, 60, 170, 40, 140, 104, 0, 120, -140, 104), Palette.Linen, new(5, 14, 3, 0));
        ink.Paint(cap, Palette.Hex(0xC9482F), new(6, 34, 8, 0.4f));
        // The spots are held within the outline of the cap, so those near the rim cannot spill
        // over it.
        using (ink.Within(cap)) foreach (var (x, y, r) in new[] { (-110f, -90f, 40f), (20f, -150f, 34f), (110f, -50f, 44f), (-20f, -20f, 30f), (-200f, 10f, 26f), (210f, 20f, 26f) }) ink.Paint(Form.Oval(x, y, r, r * 0.8f), Palette.Cream, new(0, 6, 2, 0));
    }

    public static SKImage Portrait(string season, int size) => Studio.Portrait(size, 9, ink =>
    {
        var look = Season.Of(season);
        ink.Fill(Form.Box(0, 0, 512, 512), Palette.Mix(look.Awning, Palette.Cream, 0.5f));
        // Nine rays begin 40 degrees apart, and each is 0.35 radians wide, about 20 degrees, so
        // rays and gaps are alike. Their length of 600 passes the farthest corner, about 388 away.
        for (int i = 0; i < 9; i++) { var (s, c) = MathF.SinCos(i * MathF.Tau / 9); var (s2, c2) = MathF.SinCos(i * MathF.Tau / 9 + 0.35f); ink.Fill(Form.Poly(256, 220, 256 + c * 600, 220 + s * 600, 256 + c2 * 600, 220 + s2 * 600), Palette.Fade(look.Awning, 0.4f)); }
    }, ink =>
    {
        using var bust = HeroPortrait.WideBust(Look, 400, Cap);
        ink.Canvas.DrawImage(bust, -50, -88, new SKSamplingOptions(SKFilterMode.Linear));
    });

    /// <summary>His eyes when he looks elsewhere: what differs in the face, and nothing else.</summary>
    public static Picture Eyes(int number) => Picture.Part(Face, Width, Height, () =>
    {
        using var usual = SKBitmap.FromImage(HeadOf(Look));
        // Number 0 gives eyes 20 and number 4 gives 28. The with expressions copy the look, so the
        // shared one stays as it is.
        using var other = SKBitmap.FromImage(HeadOf(Look with { Features = Look.Features with { Eyes = 20 + number * 2 } }));
        ReadOnlySpan<byte> before = usual.GetPixelSpan(), after = other.GetPixelSpan();
        byte[] eyes = new byte[after.Length];
        // Walks one pixel of four bytes at a time. Equal pixels stay zero and thus transparent;
        // the others are copied from the second head. Both heads need the same size and layout for
        // the offsets to agree.
        for (int i = 0; i < eyes.Length; i += 4)
            if (!before.Slice(i, 4).SequenceEqual(after.Slice(i, 4))) after.Slice(i, 4).CopyTo(eyes.AsSpan(i));
        return SKImage.FromPixelCopy(other.Info, eyes);
    });

    /// <summary>
    /// Uses the same 31, daylight, keeper and lamps as the booth by day. Any difference besides the
    /// eyes would show as a patch when the overlay lies on the booth.
    /// </summary>
    private static SKImage HeadOf(HeroLook look) => Studio.Layer(Face, 31, DayLight, ink => Fittings.Keeper(ink, look, BustX, Counter, BustSize, Cap), light => Lamps(light, false));

    private static void Lamps(LightMap light, bool night)
    {
        // These two stand where Booth hangs its lamps, at 190 and 810, so move both together. At
        // night they shine at 0.95 instead of 0.35.
        foreach (float x in new[] { 190f, 810f }) { light.Lamp(x, 340, 620, Palette.Hex(0xD09450), night ? 0.95f : 0.35f); light.Haze(x, 330, 130, Palette.Candle, night ? 0.5f : 0.2f); }
        light.Lamp(500, 700, 640, Palette.Hex(0xB08458), night ? 0.6f : 0.45f);
    }

    public static SKImage Render(string season, bool night) => Booth(season, night, Look);

    private static SKImage Booth(string name, bool night, HeroLook look)
    {
        var season = Season.Of(name);
        return Studio.Background(Width, Height, 31, night ? Palette.Hex(0x5A5686) : DayLight, (ink, light) =>
        {
            Wood(ink, night, season);
            foreach (float x in new[] { 84f, 916f }) ink.Board(new Patch(new(x - 26, 150), new(x + 26, 150), new(x + 30, 1010), new(x - 30, 1010)).Turned, Palette.Hex(0x7A4E30), Large, 4, 2, 1);
            Shelves(ink);
            // The keeper comes before the counter, whose boards hide where he ends.
            Fittings.Keeper(ink, look, BustX, Counter, BustSize, Cap);
            ink.Board(new(new(10, Counter - 16), new(990, Counter - 22), new(1010, Counter + 40), new(-10, Counter + 44)), Palette.Hex(0xA87448), Large, 6, 3, 2);
            ink.Board(new(new(24, Counter + 44), new(976, Counter + 40), new(970, 1330), new(30, 1330)), Palette.Hex(0x7E5232), Large, 8, 3, 3);
            for (int i = 0; i < 3; i++) Crate(ink, 190 + i * 310, 1250 - i % 2 * 16, i);
            // Sets the origin that the trimmings count from, at 500, 950. A height of -690 in
            // Season is therefore 260 in this picture.
            using (ink.Posed(BustX, Counter - 10)) season.Trim(ink);
            // The trimming of "default" is empty, so its mushrooms are laid out here. StartsWith
            // also lets "defaultwinter" through.
            if (name.StartsWith("default", StringComparison.Ordinal)) foreach (var (x, s) in new[] { (150f, 130f), (240f, 90f), (860f, 140f) }) GameIcon.On(ink, Sign.Mushroom, x, Counter - s * 0.42f, s);
            // Comes after the trimmings, so the awning hangs in front of whatever reaches up to
            // it.
            Roof(ink, season);
            foreach (float x in new[] { 190f, 810f }) Fittings.HangingLamp(ink, x, 330, 34, 210);
            Lamps(light, night);
            light.Gloom(0, 1300, 520, 0.5f); light.Gloom(1000, 1300, 520, 0.5f);
            if (night) for (int i = 0; i < 6; i++) light.Haze(120 + i * 150, 260 + i * 97 % 300, 40, Palette.Fel, 0.5f);
        }, Width);
    }

    private static void Wood(Ink ink, bool night, Season season)
    {
        // Night is asked first, so a snowy season still has the night sky after dark.
        var sky = night ? Sky.Night : season.Snow ? Sky.Winter : Sky.Noon;
        ink.Fill(Form.Box(-20, -20, 1020, 1320), sky.High, sky.Low, new(0, 0), new(0, 800));
        // AddStroke gathers the 14 rays of a burst and FlushStrokes draws them in one colour, so
        // the flush belongs inside the outer loop. All of this comes before the trees, which stand
        // in front.
        if (season.Fireworks) for (int i = 0; i < 5; i++) { float x = 120 + i * 190, y = 190 + i * 71 % 160; for (int k = 0; k < 14; k++) { var (s, c) = MathF.SinCos(k * MathF.Tau / 14); ink.AddStroke(Form.Line(x + c * 16, y + s * 16, x + c * 84, y + s * 84), 8, 0.1f, 1); } ink.FlushStrokes(new[] { Palette.Candle, Palette.Rose, Palette.Arcane }[i % 3]); }
        Tone leaf = season.Snow ? Palette.Hex(0x7C9A94) : Palette.Hex(0x5E8246);
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 5; i++) Plants.Tree(ink, i * 260 - 20 + row * 120, 820 + row * 60, 620 - row * 60, Palette.Mix(leaf.Base, sky.Low, 0.4f - row * 0.25f), i % 2 == row ? TreeKind.Fir : TreeKind.Oak, 0, season.Snow);
        ink.Fill(Form.Box(-20, 860, 1020, 1320), Palette.Shade(leaf.Base, 0.4f));
    }

    private static void Shelves(Ink ink)
    {
        foreach (var (x0, x1) in new[] { (112f, 300f), (700f, 890f) })
            for (int row = 0; row < 2; row++)
            {
                float y = 560 + row * 190;
                Fittings.Shelf(ink, x0, x1, y, Palette.Hex(0x8A5C38));
                // Jars and mushrooms change places from row to row. A jar stands only where i +
                // row is 0 or 2; both values of x0 leave 1 when divided by 3, so the first jar is
                // Witch and the second Fel.
                for (int i = 0; i < 2; i++)
                    if ((i + row) % 2 == 0) Fittings.Jar(ink, x0 + 50 + i * 88, y + 2, 110, new[] { Palette.Fel, Palette.Witch, Palette.Ochre }[(i + row + (int)x0) % 3], i + row);
                    else GameIcon.On(ink, Sign.Mushroom, x0 + 50 + i * 88, y - 44, 96);
            }
    }

    private static void Crate(Ink ink, float x, float y, int kind)
    {
        // The mushrooms precede the board, which hides their lower parts and makes them look
        // packed.
        for (int i = 0; i < 5; i++) GameIcon.On(ink, Sign.Mushroom, x - 84 + i * 42, y - 120 - i % 2 * 18, 84);
        ink.Board(new(new(x - 124, y - 100), new(x + 124, y - 104), new(x + 116, y), new(x - 116, y)), Palette.Hex(0xB4845A), Large, 4, 2, 1);
        ink.Paint(Form.Box(x - 44, y - 78, x + 44, y - 26, 4).Turn(-4, x, y), Palette.Cream, Medium);
        // Shows one coin more than kind, centred on the label. Dividing by 2f keeps the half: kind
        // 1 puts its coins at -12 and 12.
        for (int i = 0; i <= kind; i++) GameIcon.On(ink, Sign.Gold, x + (i - kind / 2f) * 24, y - 52, 40);
    }

    private static void Roof(Ink ink, Season season)
    {
        ink.Board(new(new(20, 130), new(980, 122), new(990, 176), new(10, 182)), Palette.Hex(0x6A4228), Large, 5);
        // Eleven stripes of 93 run from -10 to 1013, past both edges. The odd number gives both
        // ends the season's colour.
        for (int i = 0; i < 11; i++)
        {
            float x = -10 + i * 93;
            ink.Paint(Form.Blob(x + 12, -20, x + 12, -20, x + 82, -20, x + 82, -20, x + 93, 170, x + 80, 216, x + 46, 232, x + 12, 216, x, 170), i % 2 == 0 ? season.Awning : Palette.Cream, Large);
        }
        if (!season.Snow) return;
        // Each icicle starts at 222, on the cloth, and the remainder varies its length: for i = 2,
        // 58 % 40 = 18 puts the tip at 280.
        for (int i = 0; i < 12; i++) { float x = 30 + i * 86; ink.Paint(Form.Poly(x - 10, 222, x + 10, 222, x, 262 + i * 29 % 40), Palette.Hex(0xD6ECF6), Fine); }
        ink.Paint(Form.Blob(-30, -40, -30, -40, 1030, -40, 1030, -40, 1030, 60, 900, 96, 780, 62, 640, 100, 500, 70, 360, 104, 220, 66, 90, 98, -30, 60), House.Snowy, Large);
    }
}
