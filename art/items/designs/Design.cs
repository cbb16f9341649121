namespace VantorGames.Art.Items;

/// <summary>The glow and the materials of an epic thing, in the order of the themes of <see cref="Grade"/>.</summary>
internal enum Hue { Violet, Blue, Amber, Green, Golden, Red }

/// <summary>The drawing of one item after its name, from back to front. Items without one get the common shape of their number.</summary>
internal sealed record Design(int Picture, Hue? Hue, Func<Grade, Layer[]> Draw)
{
    private const int FirstEpic = 50;

    /// <summary>By type and calling.</summary>
    private static readonly Dictionary<(int Type, int Hero), Design[]> Tables = new()
    {
        [(1, 1)] = [.. WeaponDesigns.Everyday, .. WeaponDesigns.Table], [(1, 2)] = StaffDesigns.Table, [(1, 3)] = BowDesigns.Table,
        [(2, 1)] = ShieldDesigns.Table,
        [(3, 1)] = ArmourDesigns.Warriors, [(3, 2)] = ArmourDesigns.Mages, [(3, 3)] = ArmourDesigns.Scouts,
        [(4, 1)] = BootDesigns.Warriors, [(4, 2)] = BootDesigns.Mages, [(4, 3)] = BootDesigns.Scouts,
        [(5, 1)] = GloveDesigns.Warriors, [(5, 2)] = GloveDesigns.Mages, [(5, 3)] = GloveDesigns.Scouts,
        [(6, 1)] = HatDesigns.Warriors, [(6, 2)] = HatDesigns.Mages, [(6, 3)] = HatDesigns.Scouts,
        [(7, 1)] = BeltDesigns.Warriors, [(7, 2)] = BeltDesigns.Mages, [(7, 3)] = BeltDesigns.Scouts,
        [(8, 1)] = [.. JewelDesigns.EverydayAmulets, .. JewelDesigns.Amulets], [(9, 1)] = [.. JewelDesigns.EverydayRings, .. JewelDesigns.Rings],
        [(10, 1)] = [.. TalismanDesigns.Everyday, .. TalismanDesigns.Table]
    };

    /// <summary>Everyday things take their colours from their dye, and legends from their number.</summary>
    public Design(int picture, Func<Grade, Layer[]> draw) : this(picture, null, draw)
    {
    }

    /// <summary>An epic or legend that a calling has no drawing of has the same name as the warriors', and so their drawing.</summary>
    public static Design? Of(int type, int hero, int picture) =>
        Tables.GetValueOrDefault((type, hero))?.FirstOrDefault(design => design.Picture == picture)
        ?? (hero != 1 && (picture >= FirstEpic || !Tables.ContainsKey((type, hero))) ? Of(type, 1, picture) : null);

    public Grade GradeOf(int dye, int count) => Grade.Of(Hue is { } hue ? FirstEpic + (int)hue : Picture, dye, count);

    public void Paint(Ink ink, Grade grade) => Layers.All(Draw(grade))(ink);
}
