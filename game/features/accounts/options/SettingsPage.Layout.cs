using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class SettingsPage
{
    private const float Top = 248;

    private readonly OptionRow _videos, _landscape, _fineGraphics, _goldenFrame;
    private readonly Stack _hero;
    private readonly LanguageOption _language;
    private readonly Note _version = new();
    private readonly Paragraph _legal = new("options_legal", Sizes.Note) { Role = Role.Link };

    public SettingsPage(LanguageOption language, FlagOption flag)
    {
        _language = language;
        _videos = new SwitchRow("options_no_videos", () => Settings.TVOff, SetVideosOff);
        _fineGraphics = new SwitchRow("options_fine_graphics", () => !Settings.SdGraphics, SetFineGraphics, "options_needs_restart");
        _landscape = new SwitchRow("options_landscape", () => Settings.ForceLandscape, SetLandscape, "options_needs_restart");
        _goldenFrame = new SwitchRow("options_hide_frame", IsFrameHidden, SetFrameHidden);
        _hero = Group("options_heading_logged_in",
            new SwitchRow("options_no_advice", AreTutorialsOff, SetTutorialsOff),
            new SwitchRow("options_no_invitations", AreInvitationsOff, SetInvitationsOff),
            _goldenFrame);

        Node[] device = [Sound(), Visual(), Language(flag)], play = [Play(), Chat(), _hero];
        this.Fill();
        if (ScreenManager.IsPortrait) this.With(Pane([.. device, .. play, About()]).OnPage(Top, StageGrid.Bottom));
        else this.With(Pane([.. device, About()]).OnColumns(0, 6, Top), Pane(play).OnColumns(6, 6, Top));
    }

    private static Stack Sound() => Group("options_heading_sound",
        Volume("options_volume_all", () => Settings.MasterVolume, (settings, volume) => settings.MasterVolume = volume),
        Volume("options_volume_effects", () => Settings.EffectVolume, (settings, volume) => settings.EffectVolume = volume),
        Volume("options_volume_ambient", () => Settings.AmbientVolume, (settings, volume) => settings.AmbientVolume = volume),
        Volume("options_volume_voices", () => Settings.VoiceVolume, (settings, volume) => settings.VoiceVolume = volume));

    private Stack Visual() => Group("options_heading_visual",
        new SliderRow("options_heading_brightness", () => BrightnessStep, SetBrightness),
        Only(DeviceInfo.IsStandalone, new SwitchRow("options_full_screen", () => GameLoop.Current.Window.IsFullScreen, SetFullScreen)),
        Only(DeviceInfo.IsWebGL,
            Toggle("options_custom_cursor", settings => settings.UseCustomCursorGraphics,
                (settings, isOn) => settings.UseCustomCursorGraphics = isOn)),
        Only(DeviceInfo.IsMobile, _landscape),
        Only(DeviceInfo.IsMobile && DeviceInfo.Is4to3AspectRatio && ScreenManager.IsLandscape,
            Toggle("options_foldable_menu", settings => settings.FoldableMenu, (settings, isOn) => settings.FoldableMenu = isOn)),
        _fineGraphics,
        Toggle("options_other_colours", settings => settings.RedGreenAccessibility, (settings, isOn) => settings.RedGreenAccessibility = isOn));

    private Stack Language(FlagOption flag) => Group("options_language_and_flag",
        Line(100, _language.At(0, 6, 520, 88), flag.At(540, 6, 300, 88)));

    private Image About() => Line(50, _version.At(0, 0, 420, 50), _legal.ToRight().At(426, 0, 414, 50));

    private Stack Play() => Group("options_heading_play",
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
        Toggle("options_auto_login", settings => settings.AutoLogin, (settings, isOn) => settings.AutoLogin = isOn),
        Only(DeviceInfo.IsMobile,
            Toggle("options_push", settings => settings.PushNotificationsActive, (settings, isOn) => settings.PushNotificationsActive = isOn)));

    private static Stack Chat() => Group("options_heading_chat",
        Toggle("options_chat_sound", settings => settings.ChatSound, (settings, isOn) => settings.ChatSound = isOn),
        new SliderRow("options_chat_alert", () => (int)Settings.ChatBlink, level => Set(settings => settings.ChatBlink = (ChatAlertLevel)(int)level),
            steps: 3, level => LocaProvider.Localize($"options_chat_alert_{(int)level}")));

    /// <summary>Groups below each other; they scroll where a device has more rows than the panel holds.</summary>
    private static Panel Pane(Node[] groups) =>
        new(new Scroller(new Stack(Axis.Vertical, groups) { Spacing = 14, Across = Align.Start }).Fill(54, 48, 28, 44));

    private static Stack Group(string headingID, params ReadOnlySpan<Node> rows) =>
        new(Axis.Vertical, [Line(60, new Heading(headingID).At(0, 0)), .. rows]);

    private static Image Line(float height, params ReadOnlySpan<Node> parts) =>
        new Image { Enabled = false }.Sized(OptionRow.Width, height).With(parts);

    private static OptionRow Only(bool isOffered, OptionRow row) => isOffered ? row : row.Hidden();
}
