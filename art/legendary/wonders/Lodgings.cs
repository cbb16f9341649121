/*
 * Furnishes three monster rooms as Wonder values, built from Tableau that pair a backdrop method
 * with moving parts. The properties are filled once, at class initialisation, and hand over the
 * private methods as delegates. A backdrop draws in room coordinates, where y grows downwards and
 * things above the floor have negative y; a part draws about its own origin, which its x and y
 * place in the room. The two share no variables, so numbers that must meet have to be changed
 * together.
 */
using static VantorGames.Art.Legendary.Oddments;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What stands round a monster that has a room of its own. The middle is left to the monster.</summary>
internal static class Lodgings
{
    private static readonly Tone Pig = Palette.Hex(0xF0A8A0);

    /// <summary>
    /// The glow at -560, -790 lies on the lamp that Trial paints on its post: the post is posed at
    /// x -560 and the lamp spans y -836 to -756.
    /// </summary>
    public static Wonder TestRoom { get; } = new(1250, 1076, new Tableau(Trial,
        new(Stir.Sway, 520, -1000, Weight), new(Stir.Twinkle, -560, -790, ink => ink.Glow(0, 0, 130, Blood)), new(Stir.Sway, 560, -10, Dummy)))
    {
        Lamp = (0, -400, 1400, Palette.Hex(0xA89868))
    };

    /// <summary>
    /// These places follow Houses. The wooden stakes stand on y -120 and are some 330 to 370 high,
    /// so the second piglet at -470 is up among their tops. The chimney spans x 610 to 680 and ends
    /// at -60 - 570 = -630, just below the smoke.
    /// </summary>
    public static Wonder PigHouses { get; } = new(1250, 1076, new Tableau(Houses,
        new(Stir.Sway, -600, -20, ink => Piglet(ink, 0)), new(Stir.Bob, -380, -470, ink => Piglet(ink, 1)),
        new(Stir.Sway, 500, -10, ink => Piglet(ink, 2)), Fume(640, -640, Palette.Moon)))
    {
        Lamp = (0, -400, 1400, Palette.Hex(0xA89868))
    };

    /// <summary>A room that somebody has just moved out of, and the glitter of one that nobody knows.</summary>
    public static Wonder Decorations { get; } = new(1250, 1076,
        new Tableau(Vacancy, new(Stir.Drift, 420, -20, Emigrant), new(Stir.Sway, -420, -1090, Dangler)),
        new Tableau(_ => { }, Glint(-200, -500, 50, Palette.Candle), Glint(160, -620, 36, Palette.Cream), Glint(60, -300, 42, Palette.Arcane)));

    private static void Vacancy(Ink ink)
    {
        ink.CastShadow(-440, -20, 220, 30);
        ink.Rod(Palette.Pine, 9, -560, -560, -480, -130);
        var bristles = Form.Poly(-506, -150, -458, -158, -390, -24, -540, -14);
        ink.Paint(bristles, Palette.Ochre, Medium);
        ink.Strands(Form.Line(-500, -140, -526, -22), Form.Line(-464, -146, -404, -30), 6, 4, Palette.Bronze);
        ink.LongBone(10, -380, -10, -250, -34);
        ink.LongBone(9, -360, -44, -270, 0);
        ink.LiveSkull(-320, -30, 104, Dark);
    }

    private static void Emigrant(Ink ink)
    {
        ink.CastShadow(0, 0, 130, 18);
        // Rat looks to the left, so the x scale of -1 turns it to the right. The pose ends before
        // the hat, which is in plain coordinates: at size 200 the crown, -16, -96 in Rat, lands at
        // 32, -192, under the brim.
        using (ink.Posed(0, 0, 0, -1, 1))
            ink.Rat(0, 0, 200);
        ink.Paint(Form.Blob(-22, -186, -22, -186, 0, -196, 4, -236, 50, -236, 56, -192, 80, -180, 80, -180), Palette.Soot, Medium);
        ink.Contour(Form.Oval(86, -80, 20, 16), 7, Palette.Brass);
        ink.Paint(Form.Box(30, -78, 146, -4, 9), Palette.Leather, Medium);
        ink.Paint(Form.Oval(110, -42, 17, 17), Palette.Sky, Finish.Flat);
    }

    private static void Dangler(Ink ink)
    {
        // Moves the drawing down by 90, so that the thread, which starts at y -90, begins exactly
        // at the part's origin.
        using var _ = ink.Posed(0, 90);
        ink.Stroke(Form.Line(0, -90, 0, 340), 4, Palette.Moon, 1, 1);
        foreach (int s in Sides)
            for (int i = 0; i < 3; i++)
                ink.Stroke(Form.Line(0, 360, s * 50, 330 + i * 24, s * 70, 360 + i * 24), 7, null, 1, 0.4f);
        ink.Paint(Form.Oval(0, 364, 36, 38), Palette.Plum, Medium);
        ink.Eyes(0, 368, 12, Palette.Plum, 0.4f);
    }

    private static void Trial(Ink ink)
    {
        using var _ = ink.Posed(-560, 0);
        ink.CastShadow(0, -10, 240, 30);
        ink.Plank(-16, -760, 16, -10, Palette.Walnut);
        ink.Paint(Form.Blob(-40, -756, -40, -756, -34, -816, 0, -836, 34, -816, 40, -756, 40, -756), Blood, Medium);
        ink.Paint(Form.Poly(0, -750, 190, -420, -190, -420), Palette.Gold, Large);
        ink.Contour(Form.Poly(0, -700, 146, -446, -146, -446), 10);
        // On the sign, a weight and somebody under it.
        ink.Fill(Form.Poly(-22, -630, 22, -630, 36, -580, -36, -580), Palette.Ink);
        ink.Fill(Form.Oval(0, -546, 15, 15), Palette.Ink);
        foreach (int s in Sides)
            ink.Stroke(Form.Line(s * 44, -548, 0, -516, 0, -516, 0, -496, 0, -496, s * 28, -460), 10, null, 1, 1);
        foreach (int s in Sides)
            ink.Plank(s * 150 - 14, -260, s * 150 + 14, 0, Palette.Oak);
        var bar = Form.Box(-210, -240, 210, -160, 4);
        ink.Paint(bar, Palette.Cream, Medium);
        // Five slanted stripes start at x -250, -150, -50, 50 and 150. The outer ones stick out
        // beyond the bar, which runs from -210 to 210, and the clip cuts them off. The outline has
        // to follow once the clip has ended.
        using (ink.Within(bar))
            for (float x = -250; x < 210; x += 100)
                ink.Fill(Form.Poly(x, -160, x + 50, -240, x + 100, -240, x + 50, -160), Palette.Brick);
        ink.Contour(bar, 6);
    }

    /// <summary>
    /// Its lower edge at 430 comes to -1000 + 430 = -570 in the room. The dummy's top is at -10 -
    /// 356 - 34 = -400, which leaves 170 between them.
    /// </summary>
    private static void Weight(Ink ink)
    {
        ink.Rod(Palette.Pine, 6, 0, -70, 0, 230);
        ink.Contour(Form.Oval(0, 244, 26, 26), 14, Palette.Iron);
        ink.Metal(Form.Poly(-84, 264, 84, 264, 130, 430, -130, 430), Palette.Slate, Bold);
        Setting.Skull(ink, 0, 396, 100);
    }

    /// <summary>The last one on whom it was tested.</summary>
    private static void Dummy(Ink ink)
    {
        ink.Plank(-90, -30, 90, 0, Palette.Walnut);
        ink.Plank(-12, -200, 12, -26, Palette.Oak);
        ink.Plank(-150, -300, 150, -276, Palette.Oak);
        ink.Paint(Form.Oval(0, -230, 84, 104, 0.3f), Palette.Parchment, Bold);
        for (int i = 0; i < 3; i++)
            ink.Paint(Form.Oval(0, -226, 56 - i * 19, 56 - i * 19), i == 1 ? Palette.Cream : Blood, Finish.Flat);
        ink.Paint(Form.Oval(0, -356, 96, 34, 0.4f), Palette.Parchment, Large);
        ink.Eyes(0, -358, 17, Palette.Parchment, 0.45f, -14, 0, -0.3f);
    }

    private static void Houses(Ink ink)
    {
        using (ink.Posed(-390, -120))
        {
            // Eleven stakes, 30 apart at the foot and about 27 at the top, so the wall narrows
            // upwards. The colour test compares with 0 because C# gives -5 % 2 as -1, not 1; the
            // colours thus alternate on both sides.
            for (int i = -5; i <= 5; i++)
                ink.Rod(i % 2 == 0 ? Palette.Oak : Palette.Walnut, 15, i * 30, 0, i * 27 + ink.Dice.Around(0, 14), -330 - ink.Dice.Range(0, 40));
            foreach (float y in new[] { -80f, -260 })
                ink.Rod(Palette.Pine, 8, -170, y, 0, y + 12, 170, y - 8);
            ink.Paint(Form.Box(-50, -170, 50, 0, 30), Dark, Medium);
        }
        using (ink.Posed(-680, -50))
        {
            ink.CastShadow(60, 0, 300, 36);
            var hut = Form.Blob(-190, 0, -190, 0, -170, -220, 0, -420, 0, -420, 170, -220, 190, 0, 190, 0).Tufts(1, 30, 14, 0, 0.8f);
            ink.Paint(hut, Palette.Gold, Bold);
            ink.Strands(Form.Line(-10, -400, -130, -220, -160, -10), Form.Line(10, -400, 130, -220, 160, -10), 16, 5, Palette.Bronze);
            ink.Paint(Form.Box(-60, -180, 60, 0, 44), Dark, Medium);
        }
        using (ink.Posed(600, -60))
        {
            ink.CastShadow(0, 0, 280, 36);
            ink.Paint(Form.Box(10, -570, 80, -400), Palette.Brick, Large);
            ink.Masonry(new(new(-190, -340), new(190, -340), new(190, 0), new(-190, 0)), Palette.Brick, 8, 90, Fine);
            House.Shingles(ink, new(new(-30, -520), new(30, -520), new(236, -330), new(-236, -330)), Palette.Denim, 6);
            ink.Metal(Form.Box(10, -230, 150, 0, 20), Palette.Iron, Large);
            // Locks at y -216, -148 and -80. At size 50 a lock reaches 58 below its y, so the last
            // ends at -22, still on the door.
            for (int i = 0; i < 3; i++)
                ink.Padlock(80, -216 + i * 68, 50, Palette.Gold);
        }
    }

    /// <summary>The worried one, the one with a pitchfork, and the one who has built properly.</summary>
    private static void Piglet(Ink ink, int number)
    {
        // number has to be 0, 1 or 2, as it indexes the cloth array below. The pitchfork is drawn
        // first, so that the arm ending at -98, -66 passes over its shaft.
        if (number == 1)
        {
            ink.Rod(Palette.Pine, 6, -96, 10, -110, -250);
            ink.Rod(Palette.Steel, 5, -140, -310, -134, -256, -110, -246, -86, -260, -84, -314);
        }
        foreach (int s in Sides)
            ink.Paint(Form.Box(s * 34 - 18, -50, s * 34 + 18, 0, 8), Pig.Darker(0.3f), Medium);
        Tone cloth = new[] { Palette.Moss, Palette.Ochre, Palette.Denim }[number];
        var belly = Form.Oval(0, -84, 80, 66);
        foreach (int s in Sides)
            ink.Limb(Pig, 20, 15, 2, s * 50, -128, s * 90, -106, s * 98, -66);
        ink.Paint(belly, Pig, Large);
        using (ink.Within(belly))
            ink.Paint(Form.Poly(-90, -74, -40, -74, -36, -130, 36, -130, 40, -74, 90, -74, 90, 0, -90, 0), cloth, Medium);
        ink.Paint(Form.Box(-20, -84, 20, -52, 8), cloth.Darker(0.4f), Fine);
        foreach (int s in Sides)
            ink.Rivet(s * 25, -102, 7, Palette.Brass);
        ink.Paint(Form.Blob(0, -250, 56, -234, 84, -170, 60, -126, 0, -114, -60, -126, -84, -170, -56, -234), Pig, Large);
        foreach (int s in Sides)
        {
            ink.Paint(Form.Blob(s * 32, -244, s * 66, -268, s * 100, -246, s * 106, -204, s * 106, -204, s * 68, -220), Pig.Darker(0.2f), Medium);
            ink.Fill(Form.Oval(s * 56, -164, 14, 10), Palette.Fade(Palette.Rose, 0.7f));
        }
        ink.Stroke(Form.Line(-28, -134, 0, -126 - number % 2 * 6, 28, -134), 5);
        // The lids close further with the number: 0, 0.24, 0.48. The lean makes piglet 0 sad and
        // piglet 1 angry, and leaves piglet 2 level.
        ink.Eyes(0, -206, 20, Pig, number * 0.24f, number == 0 ? -16 : number == 1 ? 20 : 0);
        ink.Paint(Form.Oval(0, -162, 36, 25), Palette.Rose, Medium);
        foreach (int s in Sides)
            ink.Fill(Form.Oval(s * 13, -162, 6, 10), Palette.Wine);
    }
}
