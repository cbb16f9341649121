/*
 * Opens the underworld with its building and unit dialogs, and leads a hero from the first look to
 * being lured. NextHeroToLure in the model links the steps: the prefight dialog needs it, and
 * agreeing to the confirmation sets it. After that LurePlayerCommand takes over, with the fight
 * screen as its follow-up.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the underworld; from there it leads back up to the fortress.</summary>
public sealed class OpenUnderworldCommand(bool forceUnderworld = false, bool openLureDialog = false, bool playJingle = false) : AUIAction
{
    /// <summary>
    /// OpenFortressCommand checks for the underworld before it offers it, but other callers need
    /// not, so the check is repeated here.
    /// </summary>
    public override bool CanExecute => base.CanExecute && Restrictions.HasUnderworld(GameModel);

    protected override void DoExecute()
    {
        // The jingle comes before the choice of screen, so it is played even when the way leads up
        // to the fortress.
        if (playJingle) SoundPlayer.LoadAndPlay(SoundPaths.DungeonJingle, SoundType.Effect);
        // An underworld that is already open is left for the fortress unless forceUnderworld is
        // set. The flag for the lure dialog travels as OpenAttack, because both places share one
        // record.
        if (IsOpen(ScreenType.Underworld) && !forceUnderworld) new OpenFortressCommand().Execute();
        else Open(ScreenType.Underworld, new BuildingScreenProperties(openLureDialog));
    }
}

public sealed class OpenUnderworldBuildingInfoDialogCommand(UnderworldBuildingType buildingType, long level)
    : OpenDialogAction<UnderworldBuildingInfoScreenProperties>(
        ScreenType.UnderworldBuildingInfoDialog, new UnderworldBuildingInfoScreenProperties(buildingType, level));

public sealed class OpenUnderworldUnitDialogCommand(UnderworldUnitType unitType)
    : OpenDialogAction<UnderworldUnitDialogScreenProperties>(
        ScreenType.UnderworldUnitDialog, new UnderworldUnitDialogScreenProperties(unitType));

/// <summary>Looks at the hero who is to be lured.</summary>
public sealed class OpenUnderworldPrefightDialogCommand : AUIAction
{
    /// <summary>
    /// The dialog is about a certain hero, so without one the command cannot run.
    /// </summary>
    public override bool CanExecute => base.CanExecute && GameModel.Underworld.NextHeroToLure != null;

    /// <summary>
    /// The hero is read when the command runs, not when it is made, so a change in between is taken
    /// over.
    /// </summary>
    protected override void DoExecute() => new OpenDialogAction<PvPPrefightScreenProperties>(
        ScreenType.PvPPrefightDialog, new PvPPrefightScreenProperties(GameModel.Underworld.NextHeroToLure, FightType.Underworld), PopupType.Automatic)
        .Execute();
}

/// <summary>Lures a hero into the underworld, once the player has agreed.</summary>
public sealed class UnderworldLureHeroCommand(Player player) : AUIAction
{
    protected override void DoExecute()
    {
        // The figures in the text are those at the time of asking. They are not read again when
        // the player agrees.
        var underworld = GameModel.Underworld;
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "dungeon_pull_confirmation_title",
            ContentTextID = "dungeon_pull_confirmation_text",
            ContentTextValues =
            [
                player.Name, player.Character.Level.ToString(CultureInfo.InvariantCulture), underworld.EnemyLevel.ToNumberString(),
                underworld.BattlesToday.ToNumberString(), underworld.HeroesLuredMax.ToNumberString(),
            ],
            Sign = Sign.Lure,
            ForceShowCancelButton = true,
            OKAction = Lure,
        }).Execute();
    }

    /// <summary>
    /// Runs from the OK button, so cancelling leaves the model as it was and sends nothing.
    /// </summary>
    private void Lure()
    {
        // Set before the command starts, so whatever reads the model from then on finds this hero.
        GameModel.Underworld.NextHeroToLure = player;
        new LurePlayerCommand(player, new OpenFightScreenCommand(FightType.Underworld) { UserTriggered = true }).Execute();
    }
}

public sealed record UnderworldBuildingInfoScreenProperties(UnderworldBuildingType UnderworldBuildingType, long Level) : IScreenProperties;

public sealed record UnderworldUnitDialogScreenProperties(UnderworldUnitType UnderworldUnitType) : IScreenProperties;
