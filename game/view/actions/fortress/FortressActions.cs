/*
 * Opens the fortress and prepares attacks on other fortresses. OpenFortressCommand switches
 * between fortress and underworld, handing the latter to OpenUnderworldCommand. An attack first
 * needs an enemy, taken from the model, loaded by id or requested from the server, and all these
 * ways meet in OpenAttack, which checks the soldiers. The records carry what the building dialogs
 * and screens show.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the fortress, and the underworld below it, by turns.</summary>
public sealed class OpenFortressCommand(bool forceFortress = false) : AUIAction
{
    protected override void DoExecute()
    {
        if (ScreenManager.Transition.Current != ScreenTransition.None) return;
        // With forceFortress, or without an underworld, the list holds one screen, so there is
        // nothing to alternate with.
        bool hasBoth = !forceFortress && Restrictions.HasUnderworld(GameModel);
        ScreenType[] screens = hasBoth ? [ScreenType.Fortress, ScreenType.Underworld] : [ScreenType.Fortress];
        if (ScreenManager.Choices.Cycle(screens) == ScreenType.Underworld) new OpenUnderworldCommand().Execute();
        else Open(ScreenType.Fortress, new BuildingScreenProperties(OpenAttack: false));
    }
}

/// <summary>Sends soldiers against another fortress.</summary>
/// <param name="combatLogID">The attack that is to be revenged; 0 for a new enemy.</param>
public sealed class OpenFortressAttackScreen(long combatLogID = 0) : AUIAction
{
    protected override void DoExecute()
    {
        long enemyID = GameModel.Fortresses.Own.NextEnemyID;
        // A revenge needs the enemy of that log entry, and an id of 0 or less means that no next
        // enemy is known, so both ask the server. Otherwise a player already in the model is used
        // at once. If enemy 812 is not there, he is looked up, and OnGotEnemy goes on when the
        // lookup does not return true.
        if (combatLogID > 0 || enemyID <= 0) FindEnemy();
        else if (GameModel.Players.HasPlayer(enemyID) || GameModel.Players.TryGetPlayer(
            enemyID, WhileChosen<Player?>(ScreenType.FortressAttack, OnGotEnemy), out _,
            dontShowErrors: true, invokeWithNullOnError: true, useUpToDatePlayerData: true)) OpenAttack();
    }

    private void OnGotEnemy(Player? enemy)
    {
        // The lookup is told to report an error as null and to show no message, so a next enemy
        // who cannot be loaded is quietly replaced by one from the server.
        if (enemy == null) FindEnemy();
        else OpenAttack();
    }

    /// <summary>
    /// An unsuccessful reply opens nothing here.
    /// </summary>
    private void FindEnemy() => Fetch(new FortressEnemyRequest(useCoins: false, combatLogID), response =>
    {
        if (response.Success) OpenAttack();
    });

    private void OpenAttack()
    {
        // Soldiers are counted after the enemy is found, so the number is that of the moment when
        // the dialog would open.
        if (GameModel.Fortresses.Own.Soldiers > 0) OpenDialog(ScreenType.FortressAttack);
        else Say("fort_error_no_soldiers_title", "fort_error_no_soldiers_text", PopupType.Automatic);
    }
}

public sealed class OpenFortressBuildingInfoDialog(AScreen fortressScreen, BuildingType buildingType, int level)
    : OpenDialogAction<FortressBuildingInfoScreenProperties>(
        ScreenType.FortressBuildingInfoDialog, new FortressBuildingInfoScreenProperties(fortressScreen, buildingType, level));

/// <summary>The fortress and the underworld.</summary>
public sealed record BuildingScreenProperties(bool OpenAttack) : IScreenProperties;

/// <param name="FortressScreen">The screen that it is opened from.</param>
public sealed record FortressBuildingInfoScreenProperties(AScreen FortressScreen, BuildingType BuildingType, int Level) : IScreenProperties
{
    /// <summary>
    /// Level 0 stands for a building that is not there yet, level 1 for the first stage built.
    /// </summary>
    public bool IsBuilt => Level > 0;
}

/// <param name="FortressScreen">The screen that it is opened from.</param>
public sealed record FortressSecretResourceDepotScreenProperties(AScreen FortressScreen) : IScreenProperties;

public sealed record FortressTrainUnitsScreenProperties(UnitType UnitType) : IScreenProperties;
