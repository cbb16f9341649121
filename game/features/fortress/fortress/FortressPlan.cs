namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The yard, from the back to the front.</summary>
internal static class FortressPlan
{
    public static readonly (BuildingType Building, BuildingPlace Place)[] Places =
    [
        (BuildingType.Fortifications, new(1660, 690, 0.45f, Box: -6)),
        // The woodcutter's roof hides its foot.
        (BuildingType.MagesTower, new(500, 730, 0.74f, Box: -110)),
        // Beside it hangs the clock of the fortress.
        (BuildingType.Academy, new(850, 735, 0.9f, Box: -78)),
        (BuildingType.Fortress, new(1240, 740, 0.7f, Box: 6)),
        (BuildingType.GemMine, new(1996, 742, 0.74f, Box: -20)),
        (BuildingType.WoodCuttersHut, new(486, 905, 1.08f, Box: -6)),
        (BuildingType.Treasury, new(1600, 950, 0.66f, Box: -4)),
        // The labourers' roof hides its foot.
        (BuildingType.Quarry, new(2046, 1012, 0.88f, Box: -150)),
        (BuildingType.Barracks, new(980, 1165, 1.08f, Box: 8)),
        (BuildingType.LaborersQuarters, new(1800, 1165, 1.14f, Box: 8)),
        (BuildingType.Archery, new(510, 1170, 1.1f, Box: 8)),
        (BuildingType.Smithy, new(1392, 1175, 0.95f, Box: 8))
    ];
}
