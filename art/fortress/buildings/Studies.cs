/*
 * Paints the academy and the tower of the mages, reached through the table in FortressBuildings.
 * Measures that follow the stage are worked out once, and the parts are placed from them, from
 * back to front, since later paint covers earlier paint. Hat and telescope are drawn at a fixed
 * size in a posed frame that lasts until their method ends, so the caller gets its own frame back.
 * Timber is also the plan on an empty plot, so that branch must be complete by itself.
 */
using static VantorGames.Art.Fortress.BuildingParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>Where the learned live: the academy with its observatory, and the tower of the mages.</summary>
internal static class Studies
{
    private static readonly SKColor Verdigris = Palette.Hex(0x58A092), Violet = Palette.Hex(0x7650A0), Lilac = Palette.Hex(0xBCA8BC);

    public static void Observatory(Ink ink, BuildStage stage)
    {
        if (stage == BuildStage.Timber)
        {
            // The trestle's legs meet at 66, -236. The beam laid later at -188 covers their feet.
            Beam(ink, 44, -190, 66, -236, 4);
            Beam(ink, 88, -190, 66, -236, 4);
            Telescope(ink, 84, -226, 0.6f);
            Wall(ink, 16, 116, 0, -184, stage);
            Beam(ink, 2, -188, 130, -188, 8);
            Wall(ink, -130, 30, 0, -90, stage);
            Roof(ink, -154, 44, -86, -166, 48, Straw);
            Gate(ink, -74, 22, 68, stage);
            Pane(ink, 62, -120);
            Ladder(ink, 140, 4, -200, -18);
            return;
        }
        bool isGrand = stage == BuildStage.Grand;
        // The tower is built about 46, from -46 to 138 when grand and from -30 to 122 in stone.
        // Dome, slit and telescope use the same two values and so move and grow with it.
        float top = isGrand ? -240 : -186, radius = isGrand ? 92 : 76;
        Wall(ink, 46 - radius, 46 + radius, 0, top, stage);
        Dome(ink, 46, top, radius, radius * 1.08f, Verdigris);
        // The slit must follow the dome that it opens, and precede the telescope that looks out of
        // it.
        ink.Paint(Form.Poly(2, top - 12, 14, top - radius * 0.94f, 42, top - radius, 40, top - 12), Hollow, Fine);
        Telescope(ink, 26, top - radius * 0.42f, isGrand ? 1.1f : 0.85f);
        foreach (float x in new[] { 6f, 56 })
            Pane(ink, x, top + 66, 12);
        // Painted after the tower, whose left side it covers.
        Wall(ink, -150, 0, 0, -104, stage);
        if (isGrand)
            Portico(ink);
        else
        {
            Roof(ink, -170, 10, -102, -160, 40, Palette.Teal);
            Pane(ink, -116, -36);
            Pane(ink, -66, -36);
        }
        Gate(ink, 44, 26, 80, stage);
    }

    public static void MageTower(Ink ink, BuildStage stage)
    {
        // The stages give a floor of -150, -176 and -202 and a half width of 58, 63 and 68, while
        // the room above stays 76 high.
        float floor = -150 - 26 * (int)stage, brim = floor - 76, half = 58 + 5 * (int)stage;
        if (stage == BuildStage.Grand)
        {
            // The turret's arm goes first, for the shaft has to cover its root at 20.
            ink.Paint(Form.Ribbon(Form.Line(20, -110, 84, -130, 102, -180), t => 12 + 12 * t), Lilac, Medium);
            Wall(ink, 78, 128, -172, -232, stage, Lilac);
            Pane(ink, 98, -188, 8);
            Hat(ink, 102, -232, 42, 84, Palette.Royal);
        }
        if (stage == BuildStage.Timber)
        {
            ink.Paint(Form.Blob(-66, 4, -66, 4, -26, -40, -30, -100, -56, floor, -56, floor, 56, floor, 56, floor, 22, -96, 28, -36, 70, 4, 70, 4),
                Palette.Walnut, new(6, 18, 4, 0.6f));
            Ladder(ink, -62, 6, floor, 26);
        }
        else
        {
            CutStone.Lay(ink, new(new(-40, floor), new(40, floor), new(58, 2), new(-58, 2)), Palette.Shade(Lilac, 0.25f), Bond.Ashlar, 22);
            // The collar narrows from the width of the room to the 40 of the shaft's top, and so
            // carries the wider room.
            ink.Paint(Form.Poly(-half, floor, half, floor, 40, floor + 30, -40, floor + 30), Palette.Shade(Lilac, 0.6f), Fine);
            Gate(ink, -4, 22, 64, stage);
            ink.Rune(0, floor + 62, 30, (int)stage, Palette.Cream, Palette.Arcane);
        }
        // Timber passes no tone of its own; the cast gives the conditional a type, as null has
        // none.
        Wall(ink, -half, half, floor, brim, stage, stage == BuildStage.Timber ? null : (Tone?)Lilac);
        Pane(ink, -32, floor - 16);
        Pane(ink, 8, floor - 16);
        Hat(ink, 0, brim, half + 34, 130 + 18 * (int)stage, Violet);
    }

    /// <summary>A roof like a wizard's hat, whose tip nods to the left under the weight of a gem.</summary>
    private static void Hat(Ink ink, float x, float y, float brim, float height, Tone felt)
    {
        // The hat is drawn for a brim of 100 and a height of 150, then stretched: the turret's 42
        // and 84 become factors of 0.42 and 0.56, for stars, band and gem too.
        using var _ = ink.Posed(x, y, -4, brim / 100, height / 150);
        ink.Paint(Form.Oval(0, -2, 100, 17), felt.Darker(0.2f), Medium);
        ink.Paint(Form.Blob(-62, -8, -62, -8, -34, -70, -20, -116, -66, -122, -66, -122, -14, -150, 22, -112, 40, -60, 64, -8, 64, -8, 0, 2), felt,
            new(5, 20, 5, 0));
        ink.Paint(Form.Ribbon(Form.Line(-58, -18, 0, -9, 60, -18), _ => 8), Palette.Gold, Fine);
        foreach (var (starX, starY) in new[] { (-14f, -48f), (16f, -72f), (-2f, -108f) })
            ink.Spark(starX, starY, 12, Palette.Candle);
        ink.Gem(-68, -106, 11, Palette.Arcane, 1.4f);
    }

    private static void Telescope(Ink ink, float x, float y, float size)
    {
        using var _ = ink.Posed(x, y, 32, size);
        // Each tube is 5 wider to either side than the last, 11, 16 and 21, and the third ends at
        // -136, where the lens closes it.
        for (int i = 0; i < 3; i++)
            ink.Metal(Form.Box(-48 - i * 44, -11 - i * 5, 4 - i * 48, 11 + i * 5, 3), i == 1 ? Palette.Wine : Palette.Gold, Fine);
        ink.Paint(Form.Oval(-136, 0, 9, 23), Palette.Arcane, Fine);
    }

    private static void Portico(Ink ink)
    {
        ink.Fill(Form.Box(-146, -104, -16, 0), Palette.Fade(Hollow, 0.7f));
        // Columns stand at -146, -103, -60 and -17. They end 4 above the gable's base, so that the
        // gable covers their tops.
        for (int i = 0; i < 4; i++)
            Beam(ink, -146 + i * 43, 0, -146 + i * 43, -108, 10, Palette.Cream);
        ink.Paint(Form.Box(-166, -6, 4, 10, 2), Palette.Linen, Fine);
        ink.Paint(Form.Poly(-172, -104, -82, -172, 8, -104), Palette.Cream, Medium);
        foreach (float eaves in new[] { -178f, 14 })
            Beam(ink, eaves, -104, -82, -176, 7, Verdigris);
        GameIcon.On(ink, Sign.Experience, -82, -130, 40);
    }
}
