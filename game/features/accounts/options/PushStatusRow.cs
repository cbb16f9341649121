using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Whether the device lets the game remind the player, and the way to where that is decided.</summary>
internal sealed class PushStatusRow : OptionRow
{
    public PushStatusRow() : base("push_status_denied") =>
        this.With(new SmallButton("options_device_settings").OnClick(OnOpenNativeSettings).At(Width - 330, 0, 330, Rect.Height));

    public override void Refresh() => (Name.TextID, Name.Role) =
        NotificationManager.CanUsePushNotification ? ("push_status_allowed", Role.Good) : ("push_status_denied", Role.Bad);

    private static void OnOpenNativeSettings() => GameModelManager.CurrentGameModel.Services.Reminders?.OpenSettings();
}
