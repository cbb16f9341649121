namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the player has chosen on this device. A change counts at once, and outlives the program once it is saved.</summary>
public sealed partial class Settings(GameModel root) : AModel<GameModel>(root)
{
#pragma warning disable CA1822 // The sound player keeps the volumes, but they are settings like the others.
    public int MasterVolume
    {
        get => Percent(SoundPlayer.MainVolume);
        set => (SoundPlayer.IsSoundEnabled, SoundPlayer.MainVolume) = Loudness(value);
    }
    public int EffectVolume
    {
        get => Percent(SoundPlayer.EffectVolume);
        set => (SoundPlayer.IsEffectEnabled, SoundPlayer.EffectVolume) = Loudness(value);
    }
    public int AmbientVolume
    {
        get => Percent(SoundPlayer.AmbientVolume);
        set => (SoundPlayer.IsAmbientEnabled, SoundPlayer.AmbientVolume) = Loudness(value);
    }
    public int VoiceVolume
    {
        get => Percent(SoundPlayer.VoiceVolume);
        set => (SoundPlayer.IsVoiceEnabled, SoundPlayer.VoiceVolume) = Loudness(value);
    }
#pragma warning restore CA1822
    public float Brightness
    {
        get;
        set
        {
            field = value;
            ScreenManager.Instance?.Brightness = value;
        }
    }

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
    /// <summary>The wish for smaller pictures. It counts from the next start; what is shown follows <see cref="SdGraphicsInUse"/>.</summary>
    public bool SdGraphics { get; set; }
    public bool SdGraphicsInUse { get; private set; }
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

    /// <summary>Speaks another language from now on.</summary>
    public void SetLanguage(string language)
    {
        if (language.Length == 0) return;
        Language = language;
        LocaProvider.CurrentLanguage = language;
        Changed();
    }

    /// <summary>Only while no screen is open: the sets of pictures that screens have loaded go by other names afterwards.</summary>
    public void ApplyGraphics() => SdGraphicsInUse = SdGraphics;

    public override void ResetModel()
    {
        DisablePushServer = PushNotificationLevel.VirbrationOnly;
        string spoken = Language;
        LoadFromPreferences();
        // The language that the start has picked is not stored until something saves the settings.
        if (Language.Length == 0) Language = spoken;
    }

    private static int Percent(float volume) => (int)MathF.Round(volume * 100);
    private static (bool IsOn, float Volume) Loudness(int percent) => (percent > 0, Math.Clamp(percent / 100f, 0, 1));
}
