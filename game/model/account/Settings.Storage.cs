/*
 * Loads and saves the player's settings through one shared table. Exchange runs the same rows in
 * both directions, and the Store passed to it decides whether a row reads a preference or writes
 * one, so keys cannot drift apart between loading and saving. Loading then applies the start
 * parameters and the language; saving ends by having the preferences store themselves.
 */
using VantorGames.Engine.Storage;

namespace VantorGames.HarnockAndZindle.Models;

public sealed partial class Settings
{
    public void LoadFromPreferences()
    {
        Exchange(new Store(IsSaving: false));
        // Comes after the stored values, which would otherwise overwrite the choice made by
        // parameter.
        ChangeSettingsViaAppParams();
        // Reads Language only now that Exchange has loaded it.
        SetLanguage(Language);
    }

    public void ChangeSettingsViaAppParams()
    {
        // With both parameters present "sd" wins; with neither, the loaded value stays.
        if (AppParameters.HasParam("sd")) SdGraphics = true;
        else if (AppParameters.HasParam("hd")) SdGraphics = false;
    }

    public void SaveInPreferences()
    {
        // Each row also assigns its property here, but gets back the value it passed in.
        Exchange(new Store(IsSaving: true));
        GameLoop.Current.Preferences.Save();
    }

    // Each row loads or saves one setting: its key, its value and what holds until the player has chosen.
    private void Exchange(Store store)
    {
        MasterVolume = store.Number("volumeMaster", MasterVolume, 50);
        EffectVolume = store.Number("volumeEffect", EffectVolume, 50);
        AmbientVolume = store.Number("volumeAmbient", AmbientVolume, 50);
        VoiceVolume = store.Number("volumeVoice", VoiceVolume, 50);
        // The literal 1f picks the float overload of Number; the same overload serves the fight
        // speed.
        Brightness = store.Number("brightness", Brightness, 1f);
        CompareItems = store.Flag("compareItems", CompareItems, true);
        TVOff = store.Flag("tvOff", TVOff, false);
        FightSpeed = store.Number("fightSpeed", FightSpeed, 1.5f);
        RedGreenAccessibility = store.Flag("redGreenAccessibility", RedGreenAccessibility, false);
        SkipWheelAnimation = store.Flag("skipWheelAnimation", SkipWheelAnimation, false);
        AlwaysShowTimer = store.Flag("alwaysShowTimer", AlwaysShowTimer, false);
        ChatSound = store.Flag("chatSound", ChatSound, false);
        // Kept as a number, so a stored 2 comes back as ChatMessages. Renumbering the enum would
        // change the meaning of saved settings.
        ChatBlink = (ChatAlertLevel)store.Number("chatBlink", (int)ChatBlink, (int)ChatAlertLevel.ChatMessages);
        Language = store.Text("language", Language, "");
        // This default depends on the device, so it can differ between devices until a value is
        // saved.
        ForceLandscape = store.Flag("forceLandscape", ForceLandscape, DeviceInfo.IsTablet);
        AutoLogin = store.Flag("autologin", AutoLogin, DeviceInfo.Is4to3AspectRatio);
        FoldableMenu = store.Flag("foldableMenu", FoldableMenu, true);
        SdGraphics = store.Flag("sdGraphics", SdGraphics, DeviceInfo.IsSdDevice);
        DotLessAnimations = store.Flag("dotLessAnimations", DotLessAnimations, false);
        UseCustomCursorGraphics = store.Flag("customCursorGraphics", UseCustomCursorGraphics, false);
        GTLessAnimations = store.Flag("gtLessAnimations", GTLessAnimations, false);
        HideMushrooms = store.Flag("hideMushrooms", HideMushrooms, false);
        PushNotificationsActive = store.Flag("pushNotifications", PushNotificationsActive, true);
    }

    private readonly record struct Store(bool IsSaving)
    {
        private static IPreferences Preferences => GameLoop.Current.Preferences;

        /// <summary>
        /// Flags are stored as integers: true is written as 1, and only 1 reads back as true.
        /// </summary>
        public bool Flag(string key, bool value, bool otherwise) => Number(key, value ? 1 : 0, otherwise ? 1 : 0) == 1;

        public int Number(string key, int value, int otherwise)
        {
            // Loading ignores the value passed in and falls back to the default; saving ignores
            // the default.
            if (!IsSaving) return Preferences.Get(key, otherwise);
            Preferences.Set(key, value);
            return value;
        }

        public float Number(string key, float value, float otherwise)
        {
            if (!IsSaving) return Preferences.Get(key, otherwise);
            Preferences.Set(key, value);
            return value;
        }

        public string Text(string key, string value, string otherwise)
        {
            if (!IsSaving) return Preferences.Get(key, otherwise);
            Preferences.Set(key, value);
            return value;
        }
    }
}
