using static VantorGames.Art.Fortress.PitParts;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Fortress;

/// <summary>The ten buildings of the underworld. Each has a light of its own, and gains a part with nearly every level.</summary>
internal static class Pits
{
    /// <summary>The side of the square that a building stands in, and how far below its top the foot is.</summary>
    public const float Side = 480, Foot = 452;
    public const int TopLevel = 15;

    private static readonly Action<Ink, int>[] Buildings =
    [
        Shrines.Heart, Shrines.Gate, Machines.GoldPit, Machines.Extractor, Dwellings.GoblinPit, Schools.Chamber, Schools.Arena, Dwellings.Flats,
        Machines.Clock, Dwellings.Lodge
    ];

    /// <summary>0, 0 is the middle of the foot.</summary>
    public static void Paint(Ink ink, int building, int level)
    {
        level = Math.Min(level, TopLevel);
        using var grown = ink.Posed(0, 0, 0, 0.85f + level * 0.01f);
        using var crooked = ink.Bent(p => new(p.X + 3 * MathF.Sin(p.Y / 70 + building), p.Y + 2 * MathF.Sin(p.X / 60 + building)));
        if (level == 0)
            Site(ink, building);
        else
            Buildings[building - 1](ink, level);
    }

    /// <summary>The first stones in their scaffold, and what they are to become.</summary>
    private static void Site(Ink ink, int building)
    {
        Slab(ink, 170);
        foreach (float x in new[] { -110f, 20, 120 })
            BuildingParts.Beam(ink, x, -30, x + 6, -250, 7);
        BuildingParts.Beam(ink, -110, -60, 24, -200, 5);
        BuildingParts.Beam(ink, -136, -196, 150, -204, 9, Palette.Pine);
        BuildingParts.Rope(ink, 70, -200, 70, -150);
        Block(ink, -104, 10, -70, -124, Wall, 30);
        Block(ink, -104, 80, -8, -70, Wall, 30);
        BuildingParts.Ladder(ink, 140, -6, -210, -26);
        Land.Rock(ink, -130, 6, 54, Rock);
        ink.Sheet(new(new(-104, -346), new(52, -340), new(50, -204), new(-102, -210)), 0, Fine);
        using var sheet = ink.Within(Form.Box(-98, -340, 46, -209));
        using var _ = ink.Posed(-26, -220, 2, 0.38f);
        Buildings[building - 1](ink, 1);
    }
}
