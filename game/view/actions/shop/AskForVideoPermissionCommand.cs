/*
 * Shows a dialog whose two answers set TV.HasUserPermission. Consent then runs
 * PermissionGrantedAction, if there is one; a refusal also turns the TV off in the settings and
 * saves them.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Asks once whether the player wants videos, which come from others.</summary>
public sealed class AskForVideoPermissionCommand : AUIAction
{
    public Action? PermissionGrantedAction { get; init; }

    protected override void DoExecute() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "tv_permission_title",
        Sign = Sign.Video,
        ContentTextID = GameModel.Server.SkipAllowVideo ? "tv_permission_text_skip" : "tv_permission_text",
        ForceShowCancelButton = true,
        OKAction = () =>
        {
            // Set before the callback, so that what it starts, such as InitAdMediationCommand,
            // already finds the consent.
            TV.HasUserPermission = true;
            PermissionGrantedAction?.Invoke();
        },
        CancelAction = () =>
        {
            TV.HasUserPermission = false;
            GameModel.Settings.TVOff = true;
            GameModel.Settings.SaveInPreferences();
        },
    }, PopupType.Automatic).Execute();
}
