/*
 * Lists where each underworld building stands, with its scale and, for most, a box offset.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The ledges of the cave, from the back to the front.</summary>
internal static class UnderworldPlan
{
    /// <summary>
    /// The order is that of drawing: UnderworldScreen makes plots and buildings in this sequence,
    /// so a later entry lies over an earlier one. The rows run from about 530 down to about 1200; a
    /// new building belongs in the row that fits its height.
    /// </summary>
    public static readonly (UnderworldBuildingType Building, BuildingPlace Place)[] Places =
    [
        (UnderworldBuildingType.TimeMachine, new(500, 530, 0.7f, Box: 8)),
        (UnderworldBuildingType.GoblinPit, new(850, 532, 0.7f, Box: 8)),
        (UnderworldBuildingType.TrollBlock, new(1710, 540, 0.7f, Box: 8)),
        (UnderworldBuildingType.UnderworldGate, new(2060, 542, 0.7f, Box: 8)),
        (UnderworldBuildingType.HeartOfDarkness, new(1280, 832, 0.92f, Box: -10)),
        (UnderworldBuildingType.SoulExtractor, new(560, 888, 0.66f, Box: 8)),
        (UnderworldBuildingType.TortureChamber, new(2020, 888, 0.66f, Box: 8)),
        (UnderworldBuildingType.GoldPit, new(860, 1196, 0.66f)),
        (UnderworldBuildingType.Keeper, new(1280, 1204, 0.68f, Box: -8)),
        (UnderworldBuildingType.GladiatorTrainer, new(1700, 1200, 0.66f, Box: -4))
    ];
}
