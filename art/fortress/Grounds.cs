/*
 * Paints three backdrops for dialogs: a meadow, a ledge in a cavern and a hall with knights round
 * a table. All maps a name to the method that makes the image, so nothing is painted until the
 * function is called. Each method gives Studio.Background one callback that paints from back to
 * front and then sets the lights. Meadow and Ledge are built from shared scenery, while Hall has
 * StainedGlass and Knight as helpers of its own.
 */
using VantorGames.Art.Heroes;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>What is seen behind the subject of a dialog. A narrow frame shows the middle third, a low one the lower half.</summary>
internal static class Grounds
{
    public const int Width = 1300, Height = 860;
    /// <summary>
    /// This is 650, and the middle third runs from about 433 to 867. Things that should show in a
    /// narrow frame are therefore placed by their distance from here.
    /// </summary>
    private const float Middle = Width / 2f;

    /// <summary>
    /// Names must match exactly, case included; looking up an unknown one with the indexer throws.
    /// Each call of a function paints the image again through Studio.Background.
    /// </summary>
    public static readonly Dictionary<string, Func<SKImage>> All = new() { ["meadow"] = Meadow, ["ledge"] = Ledge, ["hall"] = Hall };

    private static SKImage Meadow() => Studio.Background(Width, Height, 78, Palette.Hex(0x868078), (ink, light) =>
    {
        Tone grass = Palette.Hex(0x93A556), path = Palette.Hex(0xD8BC88);
        ink.Fill(Form.Box(-10, -10, Width + 10, Height), Palette.Hex(0x7CA4C0), Palette.Hex(0xF8DCA8), new(0, 0), new(0, 600));
        ink.Fill(Form.Oval(520, 250, 74, 74), Palette.Cream);
        // The test p.Y < y leaves tufts only on the upper half of each oval, so the clouds keep a
        // flat underside.
        foreach (var (x, y, size) in new[] { (800f, 150f, 120f), (420f, 330f, 100f), (160f, 180f, 150f), (1120f, 340f, 130f) })
            ink.Fill(Form.Oval(x, y, size, size / 5).Tufts((int)x, size / 2, size / 5, 0, -1, p => p.Y < y, round: true),
                Palette.Fade(Palette.Cream, 0.8f));
        // Pale outlines are for the mountains alone. The colour stays on the ink, so it is set
        // back before the trees.
        var line = ink.LineColor;
        ink.LineColor = Palette.Mix(line, Palette.Sky, 0.6f);
        Distance.Mountains(ink, 680, 300, Palette.Hex(0xA8B6C0), snow: true, 4);
        ink.LineColor = line;
        // The remainder varies the sizes from 120 up to less than 180. The trees stand at 670, and
        // the meadow painted next, with its edge between 640 and 660, hides their feet.
        for (int i = 0; i < 15; i++)
            Plants.Tree(ink, 10 + i * 92, 670, 120 + i * 37 % 60, Palette.Hex(0x4E7458), TreeKind.Fir, 0.35f);
        ink.Paint(Form.Blob(-20, 880, -20, 880, -20, 660, 300, 644, 700, 654, 1000, 640, 1320, 656, 1320, 880, 1320, 880), grass, Medium);
        Plants.Meadow(ink, new(0, 670, Width, Height), 60, grass);
        ink.Fill(Form.Oval(Middle, 790, 330, 66).Wobble(3, 8, 50), Palette.Mix(grass.Base, path.Base, 0.5f));
        ink.Paint(Form.Oval(Middle, 790, 290, 52).Wobble(4, 6, 40), path, Finish.Bare);
        // The same point as the sun's disc above, so the two have to be moved together.
        light.Lamp(520, 250, 900, Palette.Hex(0xC89860), 0.3f);
        light.Gloom(Middle, Height + 60, 700, 0.3f, 0.3f);
    }, Width);

    private static SKImage Ledge() => Studio.Background(Width, Height, 79, Palette.Hex(0x70666E), (ink, light) =>
    {
        ink.Fill(Form.Box(-10, -10, Width + 10, Height), Palette.Hex(0x342846), Palette.Hex(0xC45C3C), new(0, 60), new(0, 700));
        // Ordered by the last value, from 0.2 to 0.7, so that the stronger pillars are painted
        // over the fainter ones.
        foreach (var (x, half, dark) in new[] { (560f, 24f, 0.2f), (770f, 30f, 0.25f), (380f, 44f, 0.55f), (930f, 50f, 0.55f), (110f, 50f, 0.7f) })
            Cavern.Pillar(ink, x, 380, half, 720, dark);
        Cavern.Lake(ink, 660, Width, Height);
        ink.Paint(Form.Blob(-20, 880, -20, 880, -20, 730, 300, 712, 650, 700, 1000, 714, 1320, 726, 1320, 880, 1320, 880).Wobble(2, 6, 60),
            Cavern.Top, Large);
        ink.Cuts(new(0, 740, Width, Height), 16, 34, Cavern.Top.Dark);
        Cavern.Stalactites(ink, Width);
        Setting.Crystal(ink, 200, 800, 130, Palette.Arcane);
        Setting.Skull(ink, 1090, 810, 60);
        light.Lamp(Middle, 660, 700, Palette.Hex(0xD08048), 0.55f);
        light.Haze(Middle, 560, 380, Palette.Ember, 0.25f);
    }, Width);

    private static SKImage Hall() => Studio.Background(Width, Height, 80, Palette.Hex(0x7A706C), (ink, light) =>
    {
        CutStone.Lay(ink, new(new(-20, -20), new(Width + 20, -20), new(Width + 20, 700), new(-20, 700)), Palette.Hex(0xA89884), Bond.Ashlar, 54);
        ink.Paint(Form.Box(-20, 690, Width + 20, Height + 20), Palette.Wine, Medium);
        foreach (float x in new[] { Middle - 440, Middle, Middle + 440 })
            StainedGlass(ink, x, 380);
        foreach (int side in Sides)
            Banner(ink, Middle + side * 205, 70, 110, 290, side < 0 ? Palette.Royal : Palette.Wine, side < 0 ? Sign.Defend : Sign.Attack);
        // The outer knights come first, so that those nearer the middle are painted over them. The
        // feet lie at 800 in the middle and at 823.8 for the outermost; the table hides them, so
        // it has to come after this loop.
        foreach (var (number, aside) in new[] { (3, -340f), (4, 340f), (1, -170f), (2, 170f), (0, 0f) })
            Knight(ink, number, Middle + aside, 800 + MathF.Abs(aside) * 0.07f);
        // Two ovals, the dark one set 22 lower, give the table its thickness.
        ink.Paint(Form.Oval(Middle, 812, 520, 104), Palette.Walnut, Large);
        ink.Paint(Form.Oval(Middle, 790, 520, 100), Palette.Oak, Large);
        ink.Contour(Form.Oval(Middle, 790, 440, 74), 5, Palette.Brass);
        foreach (var (sign, aside, y) in new[] { (Sign.Tavern, -170f, 730f), (Sign.Constitution, 10f, 770f), (Sign.Tavern, 190f, 736f),
            (Sign.Dice, -110f, 812f), (Sign.HallOfFame, 350f, 760f), (Sign.Tavern, -350f, 762f) })
            GameIcon.On(ink, sign, Middle + aside, y, sign == Sign.Constitution ? 130 : 76);
        light.Lamp(Middle, 560, 620, Palette.Hex(0xC89860), 0.5f);
        light.Haze(Middle, 260, 240, Palette.Candle, 0.3f);
        light.Gloom(Middle, -60, 700, 0.4f, 0.4f);
    }, Width);

    private static void StainedGlass(Ink ink, float x, float sill)
    {
        var opening = CutStone.Opening(x, sill, 84, 290);
        SKColor[] panes = [Palette.Candle, Palette.Sky, Palette.Rose, Palette.Cream, Palette.Arcane];
        using (ink.Within(opening))
            for (int row = 0; row < 11; row++)
                for (int column = -2; column <= 2; column++)
                {
                    // The diamonds are 56 wide and 60 high, and odd rows move by half a width, so
                    // they join without gaps. The top row reaches 300 + 30 = 330 above the sill,
                    // past the opening's 290, and the bounds cut off the rest.
                    float px = x + column * 56 + row % 2 * 28, py = sill - row * 30;
                    ink.Paint(Form.Poly(px, py - 30, px + 28, py, px, py + 30, px - 28, py), ink.Dice.Pick<SKColor>(panes), Finish.Flat);
                }
        ink.Contour(opening, 7);
        // 290 - 84 = 206 is the height at which the straight sides end and a round top of radius
        // 84 begins.
        CutStone.Arch(ink, x, sill - 206, 84, 24, Palette.Linen);
        ink.Paint(Form.Box(x - 104, sill - 4, x + 104, sill + 18, 4), Palette.Linen, Medium);
    }

    private static void Knight(Ink ink, int number, float x, float foot)
    {
        // The chair is painted before the knight, so that he covers it. Its back is 400 high
        // against his 380 and shows above his head.
        ink.Paint(CutStone.Opening(x, foot, 76, 400), Palette.Walnut, Large);
        ink.Paint(CutStone.Opening(x, foot, 58, 380), Palette.Brick, Fine);
        ink.Rivet(x, foot - 404, 14, Palette.Gold);
        // The number decides more than the order: each knight gets dice of his own, from 94 to 98,
        // number 1 differs in the third argument, and number 2 cheers.
        var look = new HeroLook(HeroClass.Warrior, HeroRace.Human, number == 1, HeroFeatures.Roll(new Dice(number + 94)));
        // Those on the left face right. The one in the middle stands exactly at Middle, so the
        // test fails for him and he faces left.
        HeroFigure.Place(ink.Canvas, look, HeroPose.Of(number == 2 ? "cheer" : "stand"), x, foot, 380, x < Middle);
    }
}
