namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class SettingsPage
{
    private readonly OptionRow _videos, _fineGraphics, _goldenFrame;
    private readonly Image _hero = new() { Enabled = false };
    private readonly LanguageOption _language;
    private readonly Note _version = new();
    private readonly Paragraph _legal = new("options_legal", Sizes.Note) { Role = Role.Link };

    public SettingsPage(LanguageOption language, FlagOption flag)
    {
        _language = language;
        _videos = new SwitchRow("options_no_videos", () => Settings.TVOff, SetVideosOff);
        _fineGraphics = new SwitchRow("options_fine_graphics", () => !Settings.SdGraphics, SetFineGraphics, "options_needs_restart");
        _goldenFrame = new SwitchRow("options_hide_frame", () => Model.Players.Own.HideGoldFrame, SetFrameHidden);
        Group(_hero, "options_heading_logged_in",
            new SwitchRow("options_no_advice", () => !Model.Tutorial.IsEnabled, SetTutorialsOff),
            new SwitchRow("options_no_invitations", () => Model.Players.Own.NoGroupInvite, SetInvitationsOff),
            _goldenFrame);

        this.Fill().With(
            new Panel(
                Group("options_heading_sound",
                    Volume("options_volume_all", () => Settings.MasterVolume, (settings, volume) => settings.MasterVolume = volume),
                    Volume("options_volume_effects", () => Settings.EffectVolume, (settings, volume) => settings.EffectVolume = volume),
                    Volume("options_volume_ambient", () => Settings.AmbientVolume, (settings, volume) => settings.AmbientVolume = volume),
                    Volume("options_volume_voices", () => Settings.VoiceVolume, (settings, volume) => settings.VoiceVolume = volume))
                    .At(54, 52, 840, 350),
                Group("options_heading_visual",
                    new SliderRow("options_heading_brightness", () => BrightnessStep, SetBrightness),
                    new SwitchRow("options_full_screen", () => GameLoop.Current.Window.IsFullScreen, SetFullScreen),
                    _fineGraphics,
                    Toggle("options_other_colours", settings => settings.RedGreenAccessibility,
                        (settings, isOn) => settings.RedGreenAccessibility = isOn))
                    .At(54, 422, 840, 350),
                new Heading("options_language_and_flag").At(54, 794),
                _language.At(54, 862, 520, 88), flag.At(594, 862, 300, 88),
                _version.At(54, 1020, 420, 50),
                _legal.ToRight().At(480, 1020, 414, 50)).OnColumns(0, 6, top: 248),
            new Panel(
                Group("options_heading_play",
                    Toggle("options_compare", settings => settings.CompareItems, (settings, isOn) => settings.CompareItems = isOn),
                    Toggle("options_show_times", settings => settings.AlwaysShowTimer, (settings, isOn) => settings.AlwaysShowTimer = isOn,
                        "options_show_times_note"),
                    Toggle("options_skip_wheel", settings => settings.SkipWheelAnimation, (settings, isOn) => settings.SkipWheelAnimation = isOn,
                        "options_skip_wheel_note"),
                    Toggle("options_calm_dungeon", settings => settings.DotLessAnimations, (settings, isOn) => settings.DotLessAnimations = isOn,
                        "options_calm_note"),
                    Toggle("options_calm_tournament", settings => settings.GTLessAnimations, (settings, isOn) => settings.GTLessAnimations = isOn,
                        "options_calm_note"),
                    _videos,
                    Toggle("options_auto_login", settings => settings.AutoLogin, (settings, isOn) => settings.AutoLogin = isOn)).At(54, 52, 840, 560),
                Group("options_heading_chat",
                    Toggle("options_chat_sound", settings => settings.ChatSound, (settings, isOn) => settings.ChatSound = isOn),
                    new SliderRow(
                        "options_chat_alert", () => (int)Settings.ChatBlink,
                        level => Set(settings => settings.ChatBlink = (ChatAlertLevel)(int)level),
                        steps: 3, level => LocaProvider.Localize($"options_chat_alert_{(int)level}"))).At(54, 632, 840, 210),
                _hero.At(54, 852, 840, 280)).OnColumns(6, 6, top: 248));
    }

    private static Image Group(string headingID, params ReadOnlySpan<OptionRow> rows) => Group(new Image { Enabled = false }, headingID, rows);

    private static Image Group(Image group, string headingID, params ReadOnlySpan<OptionRow> rows)
    {
        group.With(new Heading(headingID).At(0, 0));
        for (int i = 0; i < rows.Length; i++) group.With(rows[i].At(0, 62 + i * OptionRow.Height));
        return group;
    }
}
