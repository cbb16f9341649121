namespace VantorGames.HarnockAndZindle.View;

/// <summary>The fortress and the underworld.</summary>
public sealed record BuildingScreenProperties(bool OpenAttack) : IScreenProperties;

/// <param name="FortressScreen">The screen that it is opened from.</param>
public sealed record FortressBuildingInfoScreenProperties(AScreen FortressScreen, BuildingType BuildingType, int Level) : IScreenProperties
{
    public bool IsBuilt => Level > 0;
}

/// <param name="FortressScreen">The screen that it is opened from.</param>
public sealed record FortressSecretResourceDepotScreenProperties(AScreen FortressScreen) : IScreenProperties;
public sealed record FortressTrainUnitsScreenProperties(UnitType UnitType) : IScreenProperties;
public sealed record UnderworldBuildingInfoScreenProperties(UnderworldBuildingType UnderworldBuildingType, long Level) : IScreenProperties;
public sealed record UnderworldUnitDialogScreenProperties(UnderworldUnitType UnderworldUnitType) : IScreenProperties;
