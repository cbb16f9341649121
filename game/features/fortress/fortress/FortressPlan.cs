namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where a building stands in the painting of the yard.</summary>
/// <param name="X">The middle of its foot.</param>
/// <param name="Box">The upper edge of what tells about its work.</param>
internal readonly record struct FortressPlace(BuildingType Building, float X, float Foot, float Scale, float Box);

/// <summary>The yard, from the back to the front.</summary>
internal static class FortressPlan
{
    public static readonly FortressPlace[] Places =
    [
        new(BuildingType.Fortifications, 1660, 690, 0.45f, 420),
        new(BuildingType.MagesTower, 500, 730, 0.74f, 270),
        new(BuildingType.Academy, 850, 735, 0.9f, 330),
        new(BuildingType.Fortress, 1240, 740, 0.7f, 290),
        new(BuildingType.GemMine, 1996, 742, 0.74f, 462),
        new(BuildingType.WoodCuttersHut, 486, 905, 1.08f, 650),
        new(BuildingType.Treasury, 1600, 950, 0.66f, 690),
        new(BuildingType.Quarry, 2046, 1012, 0.88f, 728),
        new(BuildingType.Barracks, 980, 1165, 1.08f, 910),
        new(BuildingType.LaborersQuarters, 1800, 1165, 1.14f, 850),
        new(BuildingType.Archery, 510, 1170, 1.1f, 930),
        new(BuildingType.Smithy, 1392, 1175, 0.95f, 910)
    ];

    public static FortressPlace Of(BuildingType building) => Array.Find(Places, place => place.Building == building);
}
