/*
 * Lays winter over the inn, in two steps: SnowOnRoof covers the roof down from a given ridge, and
 * Winter does the rest from the eaves to the street. Winter paints from back to front and leaves
 * the falling snow until last, so that it drifts before everything else. Below and Above take the
 * painting for the strips outside the picture's height of 1440. Light goes to the LightMap and not
 * to the ink, and both steps draw on the ink's dice.
 */
namespace VantorGames.Art.Pastimes;

/// <summary>The inn in December: snow, icicles, fir on the beams, and a snowman who waits for his turn.</summary>
internal static partial class CalendarHouse
{
    private static readonly SKColor Snow = Palette.Hex(0xEEF2FA), Ice = Palette.Hex(0xBCDCF0);
    private static readonly SKColor[] Baubles = [Palette.Brick, Palette.Gold, Palette.Sky];

    private static void SnowOnRoof(Ink ink, float ridge)
    {
        ink.Paint(Form.Blob(1456, 72, 1476, 44, 1540, 38, 1592, 48, 1604, 74, 1530, 80), Snow, Medium);
        var blanket = Form.Poly(Left + 24, ridge - 24, 1280, ridge - 8, Right - 24, ridge - 24, Right + 66, Eaves - 56, Left - 66, Eaves - 56);
        // The order matters: resampling gives the long edges points, then tufts grow on those more
        // than 60 below the ridge, which keeps the top smooth, and the wobble comes last.
        ink.Paint(blanket.Resample(260).Tufts(6, 70, 24, 0, 1, point => point.Y > ridge + 60, round: true).Wobble(3, 5, 80), Snow, new(5, 22, 5, 0));
        for (int drift = 0; drift < 26; drift++)
        {
            float x = ink.Dice.Range(Left + 60, Right - 160), y = ink.Dice.Range(ridge + 20, Eaves - 80);
            ink.AddStroke(Form.Line(x, y, x + 40, y + 8, x + 90, y + 2), 5);
        }
        ink.FlushStrokes(Palette.Fade(Palette.Denim, 0.4f));
    }

    private static void Winter(Ink ink, LightMap light)
    {
        // The step is rolled anew after each icicle and is at least 18, so icicles 14 wide never
        // touch at the root.
        for (float x = Left - 60; x < Right + 50; x += ink.Dice.Range(18, 44))
            ink.Paint(Form.Poly(x, Eaves, x + 14, Eaves, x + 7, Eaves + ink.Dice.Range(22, 64)), Ice, new(2.4f, 4, 2, 0));
        for (int floor = 1; floor < Floors; floor++)
            Garland(ink, light, Eaves + floor * FloorHeight);
        var street = Form.Poly(-40, Street - 10, 2600, Street - 10, 2600, 1480, -40, 1480).Resample(200).Wobble(8, 12, 150);
        ink.Paint(street, Snow, new(5, 10, 4, 0));
        ink.Below(() =>
        {
            // Carries the street on below the picture, starting 4 above its edge so that no seam
            // shows.
            ink.Extend(street, Form.Box(-40, 1436, 2600, 1440 + Picture.Beyond), Snow);
            for (int drift = 0; drift < 60; drift++)
            {
                float x = ink.Dice.Range(-100, 2500), y = ink.Dice.Range(1480, 1440 + Picture.Beyond), length = ink.Dice.Range(60, 170);
                ink.AddStroke(Form.Line(x, y, x + length / 2, y + 12, x + length, y + 2), 7);
            }
            ink.FlushStrokes(Palette.Fade(Palette.Denim, 0.3f));
            Flakes(ink, 380, 1440, 1440 + Picture.Beyond);
        });
        // Footprints in an arc that rises by 60 near step 14. The remainder sets every second one
        // 24 lower, as left and right feet.
        for (int step = 0; step < 30; step++)
            ink.Fill(Form.Oval(330 + step * 66, 1390 - 60 * MathF.Sin(step * 0.11f) + step % 2 * 24, 19, 8), Palette.Fade(Palette.Denim, 0.35f));
        Snowman(ink, Left + 50, 1410);
        // Sizes fall from 112 to 94 and 76, and the middle parcel stands 26 lower. The remainder
        // keeps the colour index within Paints, however many there are.
        for (int parcel = 0; parcel < 3; parcel++)
            Parcel(ink, Right - 130 + parcel * 88, 1384 + parcel % 2 * 26, 112 - parcel * 18, Paints[(parcel * 2 + 4) % Paints.Length]);
        Flakes(ink, 420, 0, 1440);
        ink.Above(() => Flakes(ink, 350, -Picture.Beyond, 0));
        light.Lamp(1280, 240, 1200, Palette.Hex(0x485880), 0.6f, 0.25f);
    }

    private static void Flakes(Ink ink, int count, float top, float foot)
    {
        for (int flake = 0; flake < count; flake++)
        {
            float size = ink.Dice.Range(2.5f, 7);
            ink.Fill(Form.Oval(ink.Dice.Range(0, 2560), ink.Dice.Range(top, foot), size, size), Palette.Fade(Snow, 0.85f));
        }
    }

    private static void Garland(Ink ink, LightMap light, float y)
    {
        for (float x = Left - 10; x < Right + 30; x += 74)
            ink.Foliage(Form.Oval(x, y + 2, 52, 18), Palette.Hex(0x3E7048), 20, Fine);
        // Runs up to and including Columns, because a row of doors has one more post than doors.
        for (int post = 0; post <= Columns; post++)
        {
            float x = Left + post * DoorWidth;
            ink.Paint(Form.Oval(x, y + 36, 17, 17), Baubles[post % Baubles.Length], Fine);
            foreach (int side in Sides)
                ink.Paint(Form.Poly(x, y + 6, x + side * 32, y - 12, x + side * 32, y + 22), Palette.Brick, Fine);
            ink.Rivet(x, y + 6, 8, Palette.Gold);
            light.Haze(x, y + 30, 56, Palette.Candle, 0.3f);
        }
    }

    private static void Snowman(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y, -4, 0.74f);
        ink.CastShadow(10, 0, 110, 18);
        // The arms come before the body, which hides where they start. The balls follow from the
        // bottom up, each overlapping the one beneath.
        foreach (int side in Sides)
            ink.Stroke(Form.Line(side * 50, -150, side * 104, -166, side * 128, -200), 10, Palette.Walnut, 1, 0.4f);
        ink.Paint(Form.Oval(0, -60, 86, 66), Snow, Large);
        ink.Paint(Form.Oval(0, -140, 62, 48), Snow, Large);
        ink.Paint(Form.Oval(0, -208, 46, 42), Snow, Large);
        ink.Paint(Form.Poly(-48, -184, 48, -184, 44, -164, 40, -110, 16, -114, 20, -164, -44, -164), Palette.Brick, Medium);
        ink.Metal(Form.Poly(-40, -234, -28, -282, 34, -276, 42, -230), Palette.Iron, Medium);
        ink.Paint(Form.Poly(4, -212, 70, -202, 4, -194), Palette.Pumpkin, Fine);
        foreach (var (coalX, coalY) in (ReadOnlySpan<(float, float)>)[(-16, -216), (20, -219), (-6, -134), (-4, -84), (-4, -50)])
            ink.Fill(Form.Oval(coalX, coalY, 7, 7), Palette.Ink);
    }

    private static void Parcel(Ink ink, float x, float y, float size, Tone paper)
    {
        // The point (x, y) is the middle of the lower edge, so a parcel tilts about its foot and
        // stays on the ground.
        using var _ = ink.Posed(x, y, ink.Dice.Range(-7, 7));
        ink.CastShadow(8, 0, size * 0.7f, 12);
        ink.Paint(Form.Box(-size / 2, -size, size / 2, 0, 4), paper, Medium);
        ink.Paint(Form.Box(-9, -size, 9, 0), Palette.Gold, Fine);
        foreach (int side in Sides)
            ink.Paint(Form.Blob(0, -size, 0, -size, side * 22, -size - 30, side * 40, -size - 10), Palette.Gold, Fine);
    }
}
