/*
 * Builds two scenes, a well and a sewer outfall, each a static Wonder with a single tableau.
 * WellHouse and Outfall paint the still pictures, and the other painters are hung on as moving
 * parts with their own anchors. The still picture and its parts are aligned by matching numbers
 * alone, so a change in one painter often needs the same change in the property that lists the
 * parts.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>Where something may be found by whoever dares to reach in: the well and the sewer.</summary>
internal static partial class Hoards
{
    /// <summary>
    /// Must stay above Sewer: static initialisers run in the order of the text, and Sewer reads
    /// Ooze.Light while it is being built. Further down, Ooze would still be unset at that moment.
    /// </summary>
    private static readonly Tone Ooze = Palette.Hex(0x8CC040), Mossy = Palette.Hex(0x9CA090);

    /// <summary>
    /// WellWall follows the bucket and the arm so that the front of the well covers the lower end
    /// of the arm. It is anchored at (0, 0) because its numbers are those of WellHouse.
    /// </summary>
    public static Wonder Well { get; } = new(1030, 1070, new Tableau(WellHouse,
        new(Stir.Sway, 110, -590, Bucket), new(Stir.Peek, -90, -300, ReturnedWish), new(Stir.Still, 0, 0, WellWall),
        Glint(40, -380, 30, Palette.Cream), Glint(-220, -520, 24, Palette.Arcane), Glint(200, -340, 22, Palette.Candle)))
    {
        Lamp = (-40, -380, 860, Palette.Hex(0x98B0A8))
    };

    /// <summary>
    /// The lids take the same place, size and tone as the eyes that Outfall paints behind the bars,
    /// (-20, -600) and 26. Change both, or the blink will miss the eyes.
    /// </summary>
    public static Wonder Sewer { get; } = new(1030, 1070, new Tableau(Outfall,
        Lids(-20, -600, 26, Dark), Drop(-70, -330, 13, Ooze.Light), Drop(40, -280, 10, Ooze.Light), new(Stir.Drift, -240, -50, Crocodile),
        new(Stir.Bob, 260, -40, Sailor), Bubble(90, -40, 17, Ooze.Light), Fume(-380, -130, Palette.Fel), Fume(400, -150, Palette.Fel)))
    {
        Lamp = (0, -300, 900, Palette.Hex(0x98B070))
    };

    private static void WellHouse(Ink ink)
    {
        ink.CastShadow(20, -14, 420, 54);
        ink.Glow(0, -380, 400, Palette.Arcane, 0.6f);
        ink.Paint(Form.Oval(0, -290, 300, 66), Mossy.Lighter(0.2f), Large);
        ink.Paint(Form.Oval(0, -286, 236, 42), Palette.Teal, new(5, 0, 0, 0));
        foreach (int s in Sides)
            ink.Plank(s * 262 - 22, -720, s * 262 + 22, -290, Palette.Walnut, 1);
        ink.Plank(-300, -616, 300, -576, Palette.Oak);
        ink.Rod(Palette.Iron, 9, 300, -596, 350, -596, 350, -596, 350, -510, 350, -510, 410, -510);
        for (int i = 0; i < 6; i++)
            ink.Paint(Form.Box(50 + i * 18, -626, 68 + i * 18, -566, 8), Palette.Pine, Fine);
        // Lays the tiles from the lowest row up, so that each row overlaps the one below: a tile
        // is 82 high and the rows are 60 apart.
        for (int row = 2; row >= 0; row--)
            for (int i = 0; i < 7 + row; i++)
            {
                // Centres 7, 8 or 9 tiles on x 0. Dividing by 2f shifts row 1 by half a tile
                // against its neighbours. The square term lowers the ends, by about 17 at x 328 in
                // row 2.
                float x = (i - (6 + row) / 2f) * 82, y = -860 + row * 60 + x * x * 0.00016f;
                ink.Paint(Form.Blob(x - 42, y, x - 42, y, x + 42, y, x + 42, y, x + 40, y + 56, x, y + 82, x - 40, y + 56),
                    Palette.Mix(Palette.Brick, Palette.Clay, ink.Dice.Unit()), Medium);
            }
        ink.Rod(Palette.Walnut, 17, -300, -852, 0, -866, 300, -852);
    }

    private static void Bucket(Ink ink)
    {
        ink.Rod(Palette.Pine, 5, 0, 0, 0, 90);
        ink.Rod(Palette.Iron, 4, -54, 150, -40, 100, 0, 86, 40, 100, 54, 150);
        Props.Barrel(ink, 0, 240, 112, 100, Palette.Oak);
    }

    /// <summary>Somebody had wished for a fish.</summary>
    private static void ReturnedWish(Ink ink)
    {
        Tone skin = Palette.Hex(0x78B8A0);
        ink.Limb(skin, 30, 22, 3, 10, 110, 0, -20, -20, -130);
        using (ink.Posed(-24, -186, -16))
        {
            ink.Paint(Form.Poly(60, 0, 140, -44, 124, 0, 140, 44), Palette.Sky, Medium);
            ink.Paint(Form.Oval(-10, 0, 96, 44), Palette.Silver, Large);
            ink.Eye(-62, -8, 16, Palette.Denim, Palette.Silver, 0.45f);
            ink.Paint(Form.Poly(10, -40, -26, -86, -26, -40, 10, -44, 46, -40, 46, -86), Blood, Fine);
            ink.Fill(Form.Box(2, -42, 20, 42), Blood);
        }
        ink.Fist(-18, -136, 38, skin);
    }

    private static void WellWall(Ink ink)
    {
        // Works upward so that the rim, row 0, is painted last. Odd rows start 0.15 early, and the
        // clamp to -1 below turns their first block into a half one, which staggers the joints.
        for (int row = 3; row >= 0; row--)
            for (float from = -1 - row % 2 * 0.15f; from < 1; from += 0.3f)
            {
                float left = MathF.Max(-1, from), right = MathF.Min(1, from + 0.3f), top = -290 + row * 58, reach = row == 0 ? 304 : 286;
                SKPoint[] corners = [At(left, top), At((left + right) / 2, top), At(right, top), At(right, top + 58), At(left, top + 58)];
                ink.Paint(Form.Of(corners, true), Mossy.Darker(row == 0 ? 0 : ink.Dice.Range(0.1f, 0.45f)), Medium);

                // Wraps a flat position from -1 to 1 around the front of a cylinder. The sine
                // narrows blocks towards the sides: with reach 286, the step from 0 to 0.3 is
                // about 130 wide, the one from 0.7 to 1 about 31. The cosine lowers the middle by
                // 46.
                SKPoint At(float along, float y) => new(reach * MathF.Sin(along * MathF.PI / 2), y + 46 * MathF.Cos(along * MathF.PI / 2));
            }
        ink.Foliage(Form.Blob(-320, -30, -300, -150, -240, -110, -190, -10), Palette.Leaf, 34, Fine);
        // The remainders scatter the coins without dice, so they lie the same way at each
        // painting. They apply to the products: i = 6 gives 246 % 230 = 16, so x is 156.
        for (int i = 0; i < 7; i++)
            ink.Paint(Form.Oval(140 + i * 41 % 230, -10 + i * 17 % 30, 22, 11), Palette.Gold, Fine);
    }

    private static void Outfall(Ink ink)
    {
        ink.Glow(0, -160, 520, Ooze.Base, 0.55f, 0.7f);
        ink.Rod(Palette.Rust, 34, -420, -1066, -420, -800, -420, -640, -390, -570, -260, -560);
        ink.Rod(Palette.Bronze, 24, 250, -640, 370, -650, 400, -700, 400, -800, 400, -1066);
        foreach (var (x, half, metal) in new[] { (-420f, 48f, Palette.Rust), (400, 38, Palette.Bronze) })
            ink.Metal(Form.Box(x - half, -880, x + half, -848, 8), metal, Medium);
        ink.Hoop(Form.Oval(-420, -720, 60, 60), 22, 12, Blood);
        for (int spoke = 0; spoke < 5; spoke++)
            using (ink.Posed(-420, -720, spoke * 72))
                ink.Rod(Blood, 6, 0, 0, 0, -56);
        ink.Rivet(-420, -720, 15, Palette.Brass);
        ink.Metal(Form.Oval(-10, -560, 290, 290), Palette.Hex(0x7C8C80), Bold);
        ink.Paint(Form.Oval(-10, -560, 222, 222), Palette.Soot, Large);
        ink.Fill(Form.Oval(-16, -570, 180, 180), Dark);
        // Radius 256 lies midway between the dark opening at 222 and the outer edge at 290, so the
        // rivets run along the middle of the flange.
        for (int i = 0; i < 14; i++)
            ink.Rivet(-10 + MathF.Cos(i * MathF.Tau / 14) * 256, -560 + MathF.Sin(i * MathF.Tau / 14) * 256, 14, Palette.Rust);
        ink.Eyes(-20, -600, 26, Dark, 0.25f, 16);
        // Something has bent the bars to get in.
        foreach (int s in Sides)
        {
            ink.Rod(Palette.Iron, 11, -10 + s * 50, -776, -10 + s * 116, -600, -10 + s * 50, -344);
            ink.Rod(Palette.Iron, 11, -10 + s * 150, -724, -10 + s * 166, -570, -10 + s * 150, -396);
        }
        ink.Paint(Form.Oval(0, -50, 490, 86), Mossy.Darker(0.3f), Bold);
        ink.Paint(Form.Oval(0, -56, 440, 62).Wobble(2, 5), Ooze, new(5, 0, 6, 0));
        var fall = Form.Blob(-150, -410, -150, -410, -10, -426, 130, -410, 130, -410, 84, -320, 70, -80, 70, -80, -90, -80, -90, -80, -104, -320);
        ink.Paint(fall, Ooze, Medium);
        ink.Strands(Form.Line(-100, -400, -70, -300, -64, -100), Form.Line(80, -400, 50, -300, 44, -100), 5, 8, Ooze.Light);
        // The foam goes last to hide the straight foot of the fall at y -80.
        ink.Paint(Form.Oval(-10, -78, 130, 26).Tufts(3, 34, 12, round: true), Ooze.Lighter(0.7f), Fine);
    }

    /// <summary>It wears the hat of the last one who tried the depth.</summary>
    private static void Crocodile(Ink ink)
    {
        Tone hide = Palette.Fir;
        // The outline ends in a flat line at y 6, as if cut off by the surface, so the body needs
        // no painting.
        ink.Paint(Form.Blob(-130, 6, -130, 6, -126, -34, -90, -44, -50, -26, 20, -46, 110, -44, 130, 6, 130, 6), hide.Lighter(0.3f), Large);
        ink.Eyes(56, -62, 27, hide.Lighter(0.3f), 0.42f, 8, 0.2f);
        for (int i = 0; i < 5; i++)
            ink.Paint(Form.Poly(-112 + i * 30, 6, -100 + i * 30, -20, -88 + i * 30, 6), Palette.Bone, Finish.Flat);
        ink.Metal(Form.Blob(6, -92, 6, -92, 20, -146, 60, -166, 100, -146, 114, -92, 114, -92), Palette.Steel, Medium);
        foreach (int s in Sides)
            ink.Horn(Form.Line(60 + s * 44, -124, 60 + s * 80, -144, 60 + s * 84, -190), 13, Palette.Bone, 0);
    }

    private static void Sailor(Ink ink)
    {
        ink.Rat(10, -30, 150);
        ink.Paint(Form.Box(-84, -176, -66, -116, 4).Turn(14, -70, -130), Palette.Pine, Fine);
        ink.Paint(Form.Poly(-130, -74, 0, -50, 130, -74, 80, 8, -80, 8), Palette.Parchment, Large);
        ink.Stroke(Form.Line(0, -50, -76, 4), 4);
    }
}
