using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>The twelve buildings of a fortress, in the order in which the game counts them.</summary>
internal enum FortressWorks { Keep, Quarters, Woodcutter, Quarry, GemMine, Academy, Archery, Barracks, MageTower, Treasury, Smithy, Walls }

/// <summary>A building is put up in timber, rebuilt in stone, and at last made grand.</summary>
internal enum BuildStage { Timber, Stone, Grand }

/// <summary>The buildings of the fortress, each with its foot at 0, 0. Within a stage they grow a little with every level.</summary>
internal static class FortressBuildings
{
    private const int FirstOfStone = 6, FirstGrand = 13;

    private static readonly Action<Ink, BuildStage>[] Painters =
    [
        Defences.Keep, Workshops.Quarters, Workshops.Sawmill, Diggings.Quarry, Diggings.Mine, Studies.Observatory, DrillYards.Archery,
        DrillYards.Barracks, Studies.MageTower, Defences.Treasury, Workshops.Forge, Defences.Gatehouse
    ];

    public static void Paint(Ink ink, FortressWorks works, int level)
    {
        if (level == 0)
        {
            Plot(ink, works);
            return;
        }
        var (stage, first) = level switch
        {
            >= FirstGrand => (BuildStage.Grand, FirstGrand),
            >= FirstOfStone => (BuildStage.Stone, FirstOfStone),
            _ => (BuildStage.Timber, 1)
        };
        using var grown = ink.Posed(0, 0, 0, 0.93f + 0.01f * (level - first));
        using var crooked = ink.Bent(p => new(p.X + 4 * MathF.Sin(p.Y / 70 + (int)works), p.Y + 3 * MathF.Sin(p.X / 60 + (int)works)));
        Painters[(int)works](ink, stage);
    }

    /// <summary>Four pegs, a string, and what the builder believes that it will look like.</summary>
    private static void Plot(Ink ink, FortressWorks works)
    {
        ink.Paint(Form.Poly(-130, 0, -90, -70, 110, -70, 150, 0), Palette.Plaster, Finish.Flat);
        foreach (var (x, y) in new[] { (-130f, 0f), (-90f, -70f), (110f, -70f), (150f, 0f) })
            ink.Paint(Form.Box(x - 6, y - 44, x + 6, y + 4, 2), Palette.Oak, Fine);
        ink.Stroke(Form.Line(-130, -32, 150, -32), 3.4f, Palette.Cream, 1, 1);
        ink.Stroke(Form.Line(-90, -102, 110, -102), 3, Palette.Cream, 1, 1);
        foreach (int side in Sides)
            ink.Paint(Form.Box(side * 84 - 7, -150, side * 84 + 7, -14, 2), Palette.Leather, Fine);
        ink.Sheet(new(new(-122, -226), new(124, -230), new(120, -80), new(-118, -74)), 0, Fine);
        using var _ = ink.Posed(0, -90, -2, 0.32f);
        Painters[(int)works](ink, BuildStage.Timber);
    }
}
