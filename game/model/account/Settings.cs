namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the player has chosen on this device. Changes count at once and outlive the program once they are saved.</summary>
public sealed class Settings(GameModel root) : AModel<GameModel>(root)
{
    public bool CompareItems { get; set; }
    /// <summary>Offers no videos for a reward.</summary>
    public bool TVOff { get; set; }
    public float FightSpeed { get; set; }
    public bool RedGreenAccessibility { get; set; }
    public bool SkipWheelAnimation { get; set; }
    public bool AlwaysShowTimer { get; set; }
    public bool ChatSound { get; set; }
    public ChatAlertLevel ChatBlink { get; set; }
    public string Language { get; set; } = "";
    public bool ForceLandscape { get; set; }
    public bool AutoLogin { get; set; }
    public bool FoldableMenu { get; set; }
    public bool SdGraphics { get; set; }
    /// <summary>Fewer animations in the legendary dungeon.</summary>
    public bool DotLessAnimations { get; set; }
    public bool UseCustomCursorGraphics { get; set; }
    /// <summary>Fewer animations in the guild tournament.</summary>
    public bool GTLessAnimations { get; set; }
    public bool HideMushrooms { get; set; }
    public bool PushNotificationsActive { get; set; }

    /// <summary>As the account has it on the server.</summary>
    public PushNotificationLevel DisablePushServer { get; set; }

    // For this run only.
    public bool ShowAlbumWobble { get; set; }
    public bool ShowAllItems { get; set; }

    public override void ResetModel() => DisablePushServer = PushNotificationLevel.VirbrationOnly;
}
