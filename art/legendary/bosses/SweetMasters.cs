/*
 * Paints figures made of pastry and sweets, one for each public method, on the canvas it is given.
 * Calls run from back to front, so their order is the layering, and moving one changes what hides
 * what. Apart from ToffeeHound, the methods open with Standing and hold its result until they
 * return, which puts x = 0 on the figure's middle line. Parts that come in pairs are looped over
 * Sides, whose value s mirrors x. The beast is passed on to the helpers that draw faces, and the
 * methods share no state beyond the three tones.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Legendary;

/// <summary>The masters of the house of sweets.</summary>
internal static class SweetMasters
{
    /// <summary>
    /// Declared as Tone rather than plain colours because the methods derive shades from them, such
    /// as Dough.Darker or Icing.Base.
    /// </summary>
    private static readonly Tone Dough = Hex(0xC8884C), Icing = Hex(0xF6E8DC), Candy = Hex(0xE878A0);

    /// <summary>A pie with an aunt in it.</summary>
    public static void Crumble(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        // This arm comes before the body, which then covers its shoulder end. The limb stops at
        // (-204, 196), so the hand at (-206, 180) has to move with it.
        ink.Limb(Dough.Darker(0.2f), 32, 22, 4, -90, 240, -180, 264, -204, 196);
        ink.Hand(-206, 180, 38, Dough, 70);
        var bosom = Form.Blob(-80, 180, 80, 180, 140, 260, 160, 370, -160, 370, -140, 260).Tufts(2, 30, 6, round: true);
        ink.Paint(bosom, Dough, Mass);
        ink.Spots(bosom, 18, 8, Bog);
        // Both top corners are listed twice. Move the two entries of such a pair together, or they
        // become separate points and the outline changes.
        ink.Paint(Form.Blob(-66, 226, -66, 226, 56, 226, 56, 226, 84, 350, -94, 350).Tufts(1, 20, 7, round: true), Icing, Detail);
        ink.Gem(-6, 284, 17, Brick);
        ink.Metal(Form.Poly(-206, 376, 206, 376, 168, 470, -168, 470), Steel, Mass);
        ink.Strands(Form.Line(-180, 390, -154, 464), Form.Line(180, 390, 154, 464), 13, 6, Iron);
        // Drips start at y 370 and end at 380 + length, so -20 with length 76 reaches 456, still
        // on the tin, which ends at 470.
        foreach (var (x, length) in new[] { (-130f, 56f), (-20f, 76f), (110f, 48f) })
            ink.Limb(Wine, 13, 17, 0, x, 370, x + 2, 380 + length);
        // The crust spans y 342 to 394. It hides the gap between the body's end at 370 and the
        // tin's rim at 376, and the tops of the drips, so it must follow all three.
        ink.Paint(Form.Oval(0, 368, 216, 26).Tufts(3, 36, 11, round: true), Dough.Lighter(0.5f), Detail);
        ink.Limb(Dough, 34, 24, 4, 96, 236, 176, 280, 198, 220);
        // The pin goes between the arm and the fist, which is set at the same point, so the
        // fingers close over it.
        Put(ink, Gear.RollingPin, 200, 208, 1, 6);
        ink.Fist(200, 208, 32, Dough);
        ink.Paint(Form.Oval(4, 50, 58, 34).Tufts(1, 28, 9, round: true), Icing, Detail);
        ink.Rivet(8, 16, 17, Brick);
        ink.Paint(Form.Oval(-6, 148, 100, 82).Wobble(2, 3), Dough.Lighter(0.3f), Mass);
        ink.Paint(Form.Blob(-112, 140, -96, 76, 0, 56, 92, 76, 104, 144, 70, 104, -6, 86, -76, 104).Tufts(4, 26, 9, round: true), Icing, Detail);
        // The cheeks sit at -78 and 58. The shift of -10 follows the face, which is centred on -12
        // and not on 0.
        foreach (int s in Sides)
            ink.Fill(Form.Oval(s * 68 - 10, 172, 20, 15), Fade(Brick, 0.5f));
        Face(ink, b, -12, 138, 24, Dough, Plum);
    }

    public static void Liquorice(Ink ink, Beast b)
    {
        Tone black = Hex(0x4C3C50);
        using var _ = Standing(ink, 200);
        foreach (int s in Sides)
        {
            ink.Limb(black, 17, 14, 0, s * 36, 370, s * 96, 390, s * 70, 430, s * 96, 458);
            ink.Paint(Form.Box(s * 96 - 44, 438, s * 96 + 36, 470, 14), Candy, Detail);
            var whip = Form.Line(s * 90, 270, s * 180, 316, s * 238, 250, s * 240, 140, s * 200, 90, s * 172, 126, s * 204, 152);
            // The width falls along the whip from 17 at its root to 8 at its tip.
            ink.Paint(Form.Ribbon(whip.Resample(60), t => 17 - 9 * t), black, Detail);
            ink.Limb(Brick, 13, 6, 0, s * 60, 320, s * 150, 384, s * 220, 350, s * 234, 410, s * 190, 430);
        }
        // He is rolled up from a single lace, and the end of it is the tongue.
        ink.Paint(Form.Ribbon(Form.Line(-30, 260, 70, 326, -60, 368, 20, 404).Resample(40), t => 27 - 7 * t), black, Detail);
        // The disc reaches down to y 328 and so covers the start of the lace ribbon at 260, which
        // seems to unroll from beneath it.
        ink.Paint(Form.Oval(0, 180, 152, 148), black, Mass);
        // A spiral of 90 points, 0.2 radians apart. The last, i = 89, lies at 17.8 radians, nearly
        // three turns, with a radius of 38. The factor 0.97 flattens it to match the disc's 152 by
        // 148. From i = 124 the radius would be negative and the spiral would open out again on
        // the far side.
        var lace = Form.Of([.. Enumerable.Range(0, 90).Select(i => (Turn: i * 0.2f, Radius: 136 - i * 1.1f))
            .Select(at => new SKPoint(at.Radius * MathF.Cos(at.Turn), 180 + at.Radius * 0.97f * MathF.Sin(at.Turn)))], false);
        ink.Stroke(lace, 7, black.Dark, 1, 0.6f);
        ink.Stroke(Form.Line(-118, 130, -90, 84, -40, 54), 9, Fade(Cream, 0.5f), 0.6f, 0.6f);
        Face(ink, b, -10, 156, 38, black, Rose);
        ink.Limb(Brick, 13, 6, 0, 0, 248, -14, 290, -70, 300, -86, 268);
    }

    /// <summary>Her skirt is what is left of the palace.</summary>
    public static void Queen(Ink ink, Beast b)
    {
        Tone skin = Hex(0xF0BCB0);
        using var _ = Standing(ink, 220);
        // Tiers are stacked from the ground up, with half widths 214, 170 and 126 and feet at 470,
        // 408 and 346. A tier is 74 high but the step is 62, so each upper one overlaps the one
        // below by 12.
        for (int i = 0; i < 3; i++)
        {
            float half = 214 - i * 44, y = 470 - i * 62;
            ink.Paint(Form.Box(-half, y - 74, half, y, 26), i == 1 ? Plum : Candy, Mass);
            // The test on p.Y keeps the drips to the lower part of the icing, leaving its top edge
            // smooth.
            ink.Paint(Form.Box(-half - 4, y - 78, half + 4, y - 52, 12).Tufts(i, 34, 13, 0, 1, p => p.Y > y - 60, round: true), Icing, Trim);
            // Windows stand 58 apart from 34 inside the left edge, and stop 20 short of the right.
            // The three tiers get 7, 5 and 4 of them.
            for (float x = 34 - half; x < half - 20; x += 58)
                ink.Paint(Form.Blob(x - 9, y - 6, x - 9, y - 6, x - 9, y - 26, x, y - 34, x + 9, y - 26, x + 9, y - 6, x + 9, y - 6), Candle, Trim);
        }
        ThinArms(ink, b, 130, 270, skin, Turret);
        ink.Paint(Form.Oval(0, 200, 150, 86).Tufts(2, 34, 20), Icing, Detail);
        ink.Paint(Form.Oval(0, 116, 118, 66).Tufts(3, 34, 12, round: true), Hex(0xD8B0E0), Mass);
        ink.Paint(Form.Blob(-70, 100, 0, 84, 66, 100, 112, 200, 70, 268, -76, 268, -122, 200), skin, Mass);
        foreach (int s in Sides)
            ink.Fill(Form.Oval(s * 80 - 6, 190, 23, 18), Fade(Brick, 0.45f));
        Eyes(ink, b, -8, 138, 22, skin, Teal);
        ink.Paint(Form.Oval(-8, 218, 64, 38).Wobble(1, 3, 16), Brick, Detail);
        // The mouth is smaller than the lips beneath it by 14 across and 12 down, and that
        // difference is the visible rim.
        ink.Maw(Form.Oval(-8, 218, 50, 26), 0, 0, 0);
        ink.Paint(Form.Oval(-14, 170, 22, 17), skin.Toward(Brick, 0.25f), Trim);
        Put(ink, Hats.Crown, 0, 78, 0.62f, -6);

        static void Turret(Ink ink)
        {
            ink.Paint(Form.Box(-24, -104, 24, 10, 4), Dough, Detail);
            ink.Paint(Form.Poly(-36, -102, 0, -164, 8, -150, 0, -134, 20, -130, 36, -102), Candy, Detail);
            ink.Paint(Form.Box(-8, -84, 8, -56, 6), Candle, Trim);
        }
    }

    public static void ToffeeHound(Ink ink, Beast b)
    {
        Tone toffee = Hex(0xC07C30);
        // There is no Standing here, so these are plain canvas coordinates with the middle at x =
        // 256.
        ink.Paint(Form.Oval(256, 458, 236, 18).Wobble(1, 6, 50), toffee.Darker(0.3f), Detail);
        // The outer pose moves to (256, 470) and scales, and the inner one moves back by the same
        // amount. The hound is thus enlarged about its ground point and its feet stay at 470. Both
        // poses end after this one call.
        using (ink.Posed(256, 470, 0, 1.04f, 1.14f))
        using (ink.Posed(-256, -470))
            Wildlife.Hound(ink, b, toffee, [(-84, 200, 1.3f)]);
        // The width is 11.5 at both ends and 4 in the middle, the shape of a sticky thread being
        // pulled.
        foreach (var (x, top) in new[] { (110f, 310f), (196f, 320f), (316f, 370f) })
            ink.Paint(Form.Ribbon(Form.Line(x, top, x + 3, 400, x, 460), t => 4 + 30 * (t - 0.5f) * (t - 0.5f)), toffee.Lighter(0.4f), Trim);
        ink.Stroke(Form.Line(310, 240, 366, 254, 420, 290), 12, Fade(Cream, 0.8f));
        ink.Stroke(Form.Line(110, 96, 150, 70, 190, 66), 10, Fade(Cream, 0.8f));
        using (ink.Posed(424, 446))
            ink.Boot(40, 22, 44, Plum);
    }

    public static void Gummy(Ink ink, Beast b)
    {
        Tone gum = Hex(0x58B068);
        using var _ = Standing(ink, 210);
        // Drawn before the body, so that the sword and the axe appear to be stuck in it.
        Put(ink, Gear.Sword, 196, 190, 1.1f, -130);
        Put(ink, Gear.Axe, -90, 230, 0.9f, -40);
        var belly = Form.Oval(0, 316, 144, 138, 0.15f);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Oval(s * 84, 44, 40, 40), gum, Detail);
            ink.Fill(Form.Oval(s * 84, 44, 20, 20), gum.Dark);
            ink.Limb(gum, 52, 46, 2, s * 90, 230, s * 170, 270, s * 196, 350);
        }
        ink.Paint(belly, gum, Mass);
        var swallowed = Form.Oval(-4, 330, 96, 92);
        // Clips the swallowed things to the oval. The clip must end before the tint is laid over
        // them, and the tint at 0.42 lets them show through.
        using (ink.Within(swallowed))
        {
            Put(ink, Hats.HornedHelm, -26, 330, 0.5f, -24);
            Put(ink, Belongings.Key, 30, 410, 0.44f, 10);
            Put(ink, Gear.Hammer, -66, 400, 0.4f, 50);
        }
        ink.Fill(swallowed, Fade(Fel, 0.42f));
        foreach (int s in Sides)
        {
            ink.Paint(Form.Oval(s * 104, 430, 62, 42, 0.2f), gum, Detail);
            // The offsets from the foot's centre are not multiplied by s, so the shine falls on
            // the left of both feet, as from one light.
            ink.Stroke(Form.Line(s * 104 - 40, 424, s * 104 - 22, 406, s * 104 + 6, 402), 9, Fade(Cream, 0.8f));
        }
        ink.Paint(Form.Oval(-2, 126, 112, 94, 0.15f), gum, Mass);
        ink.Fill(Form.Oval(-10, 166, 70, 44), gum.Light);
        Face(ink, b, -10, 108, 27, gum, Ochre);
        ink.Stroke(Form.Line(-96, 110, -84, 70, -50, 48), 12, Fade(Cream, 0.85f));
        ink.Stroke(Form.Line(-126, 330, -122, 270, -96, 228), 13, Fade(Cream, 0.85f));
    }

    /// <summary>A lucky pig on a cake stand. Somebody has begun at the wrong end.</summary>
    public static void Marquis(Ink ink, Beast b)
    {
        Tone pig = Hex(0xF0B0B0), nougat = Hex(0x8C5840);
        using var _ = Standing(ink, 190);
        ink.Metal(Form.Blob(-30, 420, 30, 420, 44, 450, 120, 472, -120, 472, -44, 450), Silver, Mass);
        ink.Paint(Form.Oval(0, 412, 216, 30).Tufts(2, 34, 11, round: true), Icing, Detail);
        ink.Metal(Form.Oval(0, 418, 190, 20), Silver, Detail);
        ink.Paint(Form.Blob(-190, 390, -190, 300, -100, 230, 60, 220, 160, 250, 160, 250, 176, 400, 176, 400, 0, 420), pig, Mass);
        // Where the slice is missing, one sees what he is made of.
        ink.Paint(Form.Blob(160, 246, 200, 270, 214, 340, 196, 404, 168, 404, 150, 330), nougat, Detail);
        ink.Contour(Form.Oval(182, 334, 17, 42), 7, Candle);
        foreach (float x in new[] { -120f, 70 })
        {
            ink.Paint(Form.Oval(x, 398, 58, 27), pig, Detail);
            ink.Stroke(Form.Line(x - 52, 400, x - 30, 396), 6, null, 1, 1);
        }
        ink.Drape(Form.Blob(-10, 222, 100, 214, 150, 250, 150, 250, 140, 350, 140, 350, 60, 366, -20, 346), Plum, Form.Line(10, 240, 0, 340),
            Form.Line(120, 240, 124, 344), 4, Detail);
        ink.Paint(Form.Oval(-66, 260, 112, 48).Tufts(3, 30, 12, round: true), Icing, Detail);
        // The head is centred on x = -70, so the ears are mirrored about that line and not about
        // 0. The left one is darkened.
        foreach (int s in Sides)
            ink.Paint(Form.Blob(s * 60 - 70, 90, s * 90 - 70, 40, s * 126 - 70, 60, s * 110 - 70, 130), pig.Darker(s < 0 ? 0.2f : 0), Detail);
        ink.Paint(Form.Oval(-70, 158, 124, 106), pig, Mass);
        foreach (int s in Sides)
            ink.Fill(Form.Oval(s * 84 - 76, 194, 23, 17), Fade(Brick, 0.4f));
        // The changed temper applies to a copy used for the eyes alone. The mouth below still gets
        // the beast's own.
        Eyes(ink, b with { Temper = Temper.Learned }, -76, 132, 27, pig, Teal);
        b.Mouth(ink, Form.Blob(-130, 226, -130, 226, -80, 232, -20, 222, -20, 222, -50, 248, -100, 250), 3, 2, 10);
        ink.Paint(Form.Oval(-84, 190, 48, 33), pig.Lighter(0.5f), Detail);
        // Palette.Ink is written in full because Ink by itself also names the canvas type.
        foreach (int s in Sides)
            ink.Fill(Form.Oval(s * 19 - 86, 188, 8, 12), Palette.Ink);
        ink.Paint(Form.Oval(40, 262, 32, 30).Tufts(1, 20, 8, round: true), Candy, Detail);
        ink.Contour(Form.Oval(40, 262, 12, 11), 4);
        Put(ink, Hats.Wig, -66, 74, 1.1f, 4);
    }

    /// <summary>She wears her house as a skirt.</summary>
    public static void OldWoman(Ink ink, Beast b)
    {
        using var _ = Standing(ink, 220);
        // She is painted whole, and the house then covers her from the roof down. The lambda's ink
        // hides the outer one, so the cane goes on the canvas that the callee hands over.
        Put(ink, Person.Who(Visage.Lady, Physique.Lanky, Attire.Gown, Plum, ink => Put(ink, Clutter.Cane, 0, 90, 0.9f),
            Traits.Old | Traits.Mane | Traits.Glasses, Hex(0xB8BC88)), b with { Variant = 4, Hat = Hats.Bonnet }, 10, 464, 0.98f);
        ink.Paint(Form.Poly(-166, 360, 166, 360, 178, 470, -178, 470), Dough, Mass);
        var door = Form.Blob(-46, 470, -46, 470, -44, 412, 0, 388, 44, 412, 46, 470, 46, 470);
        ink.Paint(door, Wine, Detail);
        // The flames are rooted at 476, below the sill at 470, and the clip trims them to the
        // doorway.
        using (ink.Within(door))
            ink.Flames(0, 476, 90, 80);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Box(s * 112 - 26, 402, s * 112 + 26, 448, 8), Candle, Trim);
            ink.Contour(Form.Box(s * 112 - 30, 398, s * 112 + 30, 452, 8), 7, Icing.Base);
        }
        // The eaves reach 378 and the walls begin at 360, so the roof must come after the walls to
        // cover their top.
        var roof = Form.Blob(-56, 276, -56, 276, 64, 276, 64, 276, 140, 320, 212, 378, 212, 378, -212, 378, -212, 378, -136, 320);
        ink.Paint(roof, Walnut, Mass);
        ink.Scales(roof, 28, Icing.Lighter(1));
        ink.Paint(Form.Box(-216, 366, 216, 386, 9).Tufts(1, 30, 12, 0, 1, p => p.Y > 380, round: true), Icing, Trim);
        // In C# -1 % 2 is -1, so testing for 0 treats negative odd numbers correctly. The gems run
        // Brick, Fel, Brick, Fel, Brick.
        for (int i = -2; i <= 2; i++)
            ink.Gem(i * 62, 346, 12, i % 2 == 0 ? Brick : Fel);
    }
}
