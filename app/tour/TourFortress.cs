/*
 * Opens the dialogs of the fortress and takes a few actions in them, for the ways and moments in
 * TourStops. Dialogs that need no data share Open, while the others build their own properties.
 * LookAt and OpenDepot pass on the current screen, so one must be open before they are called.
 * Build and SearchGems first run the game's command and then open the dialog that shows its
 * effect.
 */
using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;

namespace VantorGames.App.Tour;

internal static class TourFortress
{
    public static void Open(ScreenType dialog) => new OpenDialogAction<NullScreenProperties>(dialog, NullScreenProperties.Properties).Execute();

    /// <summary>
    /// The level is read from the player's own fortress at the moment of the call, not remembered
    /// from an earlier look.
    /// </summary>
    public static void LookAt(BuildingType building) => new OpenFortressBuildingInfoDialog(
        ScreenManager.Instance!.CurrentScreen!, building, GameModelManager.CurrentGameModel.Fortresses.Own.GetBuildingLevel(building)).Execute();

    /// <summary>
    /// The command comes first, so that the dialog is opened, and the level read, after building
    /// has been ordered. The other way round it would be opened on the state before.
    /// </summary>
    public static void Build(BuildingType building)
    {
        new FortressBuildCommand(building).Execute();
        LookAt(building);
    }

    public static void Train(UnitType unit) =>
        new OpenDialogAction<FortressTrainUnitsScreenProperties>(ScreenType.FortressTrainUnitsDialog, new FortressTrainUnitsScreenProperties(unit))
            .Execute();

    public static void OpenDepot() => new OpenDialogAction<FortressSecretResourceDepotScreenProperties>(
        ScreenType.SecretResourceDepotDialog, new FortressSecretResourceDepotScreenProperties(ScreenManager.Instance!.CurrentScreen!)).Execute();

    /// <summary>
    /// Mining is started before the dialog opens, which sets this picture apart from the plain
    /// MineSearchDialog that the same stop shows first.
    /// </summary>
    public static void SearchGems()
    {
        new FortressStartMiningCommand().Execute();
        Open(ScreenType.MineSearchDialog);
    }

    public static void ChooseSoldiers()
    {
        // Takes the first slider below the dialog. With no dialog the expression is null, and
        // neither null nor an empty result matches the pattern, so nothing happens in both cases.
        if (ScreenManager.Instance!.CurrentDialog?.Node.GetAllBelow<VantorSlider>() is [var slider, ..]) slider.Value = 8;
    }
}
