/*
 * Turns clicks on the fortress screen into commands and dialogs. Hall, mine and smithy share Open,
 * which suits dialogs that take no properties; the attack and the underworld have commands of
 * their own.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where its buttons lead.</summary>
public sealed partial class FortressScreen
{
    private void OnAttackClicked()
    {
        // Without barracks a click does nothing, since that is where soldiers are trained.
        if (Fortress.HasBuilding(BuildingType.Barracks)) new OpenFortressAttackScreen().Execute();
    }

    private void OnOpenUnderworldClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.FlipCoin, SoundType.Effect);
        new OpenUnderworldCommand().Execute();
    }

    private void OnHallOFKnightsClicked() => Open(ScreenType.HallOfKnightsDialog);
    private void OnMineSearchClicked() => Open(ScreenType.MineSearchDialog);

    /// <summary>While the smithy is under construction, its button tells about that.</summary>
    private void OnBlacksmithClicked()
    {
        // BuildIndex names the building under construction, and the info dialog is given its
        // current level.
        if (Fortress.BuildIndex == BuildingType.Smithy)
            new OpenFortressBuildingInfoDialog(this, BuildingType.Smithy, Fortress.GetBuildingLevel(BuildingType.Smithy)).Execute();
        else Open(ScreenType.FortressUnitUpgradeDialog);
    }

    private static void Open(ScreenType dialog) => new OpenDialogAction<NullScreenProperties>(dialog, NullScreenProperties.Properties).Execute();
}
