/*
 * Builds the settings page from groups of option rows, each switch or slider wired to a function
 * that reads its setting and a handler that changes it. In landscape the groups for the device and
 * those for play stand in two scrolling panes; in portrait they all go into one. Rows that do not
 * suit the device are built but hidden here, while some others are shown or hidden anew by
 * Refresh.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

internal sealed partial class SettingsPage
{
    private const float Top = 248;

    /// <summary>
    /// These are kept in fields because Refresh shows or hides them, or because the restart dialog
    /// must redraw its row when the player declines.
    /// </summary>
    private readonly OptionRow _videos, _landscape, _fineGraphics, _goldenFrame;
    private readonly Stack _hero;
    private readonly LanguageOption _language;
    private readonly Note _version = new();
    /// <summary>
    /// WithoutCookieLink cuts the cookie link out of the localized text before it is shown.
    /// </summary>
    private readonly Paragraph _legal = new("options_legal", Sizes.Note)
    {
        Role = Role.Link, VerticalAlign = VerticalAlign.Middle, Settings = LocaSettings.None with { PostProcess = WithoutCookieLink }
    };

    public SettingsPage(LanguageOption language, FlagOption flag)
    {
        _language = language;
        _videos = new SwitchRow("options_no_videos", () => Settings.TVOff, OnTubeOffChanged);
        // The row asks for fine graphics but the setting stores the opposite, SdGraphics, so it is
        // negated here and again in the handler.
        _fineGraphics = new SwitchRow("options_fine_graphics", () => !Settings.SdGraphics, OnHdGraphicsChanged, "options_needs_restart");
        _landscape = new SwitchRow("options_landscape", () => Settings.ForceLandscape, OnLandscapeModeChanged, "options_needs_restart");
        _goldenFrame = new SwitchRow("options_hide_frame", IsFrameHidden, OnHideGoldenFrameChanged);
        // Recall rereads only this group after an answer from the server, so rows that send
        // requests belong in it.
        _hero = Group(OptionsLocaConstants.HeadingLoggedIn,
            new SwitchRow("options_no_advice", AreTutorialsOff, OnDontShowTipsChanged),
            new SwitchRow("options_no_invitations", AreInvitationsOff, OnNoGroupInviteChanged),
            _goldenFrame);

        // The language comes first, for whoever cannot read the rest.
        Node[] device = [Language(flag), Sound(), Visual(), Reminders()], play = [Play(), Chat(), _hero, About()];
        this.Fill();
        // The single pane takes the device groups first, so the language stays at the top in
        // portrait too.
        if (ScreenManager.IsPortrait) this.With(Pane([.. device, .. play]).OnPage(Top, StageGrid.Bottom));
        else this.With(Pane(device).OnColumns(0, 6, Top), Pane(play).OnColumns(6, 6, Top));
    }

    private static Stack Sound() => Group("options_heading_sound",
        Volume("options_volume_all", () => Settings.MasterVolume, OnMasterVolumeChanged),
        Volume("options_volume_effects", () => Settings.EffectVolume, OnEffectsVolumeChanged),
        Volume("options_volume_ambient", () => Settings.AmbientVolume, OnAmbientVolumeChanged),
        Volume("options_volume_voices", () => Settings.VoiceVolume, OnVoiceVolumeChanged));

    private Stack Visual() => Group(OptionsLocaConstants.HeadingVisual,
        new SliderRow(OptionsLocaConstants.HeadingBrightness, () => BrightnessStep, OnBrightnessChanged),
        Only(DeviceInfo.IsStandalone, new SwitchRow("options_full_screen", () => GameLoop.Current.Window.IsFullScreen, OnFullScreenChanged)),
        Only(DeviceInfo.IsWebGL,
            new SwitchRow("options_custom_cursor", () => Settings.UseCustomCursorGraphics, OnCustomCursorGraphicsChanged)),
        Only(DeviceInfo.IsMobile, _landscape),
        Only(DeviceInfo.IsMobile && DeviceInfo.Is4to3AspectRatio && ScreenManager.IsLandscape,
            new SwitchRow("options_foldable_menu", () => Settings.FoldableMenu, OnFoldableMenuChanged)),
        _fineGraphics,
        new SwitchRow("options_other_colours", () => Settings.RedGreenAccessibility, OnGuildGreenBlueChanged));

    /// <summary>
    /// 320 for the language, 10 between and 510 for the flag make 840, the width of an option row.
    /// </summary>
    private Stack Language(FlagOption flag) => Group("options_language_and_flag",
        Line(92, _language.At(0, 2, 320, 88), flag.At(330, 2, 510, 88)));

    private Image About() => Line(50, _version.At(0, 0, 420, 50), _legal.ToRight().At(426, 0, 414, 50));

    private Stack Play() => Group("options_heading_play",
        new SwitchRow("options_compare", () => Settings.CompareItems, OnCompareItemsChanged),
        new SwitchRow("options_show_times", () => Settings.AlwaysShowTimer, OnAlwaysShowTimerChanged, "options_show_times_note"),
        new SwitchRow("options_skip_wheel", () => Settings.SkipWheelAnimation, OnNoWheelAnimationChanged, "options_skip_wheel_note"),
        new SwitchRow("options_calm_dungeon", () => Settings.DotLessAnimations, OnDotLessAnimationsChanged, "options_calm_note"),
        new SwitchRow("options_calm_tournament", () => Settings.GTLessAnimations, OnGTLessAnimationsChanged, "options_calm_note"),
        _videos,
        new SwitchRow("options_auto_login", () => Settings.AutoLogin, OnAutoLoginChanged));

    private static Stack Reminders()
    {
        var group = Group("options_heading_reminders",
            new SwitchRow("options_push", () => Settings.PushNotificationsActive, OnPushNotificationActiveChanged),
            new PushStatusRow());
        // Without a reminder service the whole group is hidden, so the button to the device
        // settings is not offered where it would open nothing.
        return Model.Services.Reminders != null ? group : group.Hidden();
    }

    private static Stack Chat() => Group(OptionsLocaConstants.HeadingChat,
        new SwitchRow("options_chat_sound", () => Settings.ChatSound, OnChatSoundChanged),
        new ChatAlertRow(() => Settings.ChatBlink, OnChatAlertLevelChanged));

    /// <summary>Groups below each other; they scroll where a device has more rows than the panel holds.</summary>
    private static Panel Pane(Node[] groups) =>
        new(new Scroller(new Stack(Axis.Vertical, groups) { Spacing = Gap.Sign, Across = Align.Start }).Fill(52, 48, 25, 44));

    /// <summary>
    /// The heading gets a line of its own, 60 high, so that the rows stack below it as ordinary
    /// children.
    /// </summary>
    private static Stack Group(string headingID, params ReadOnlySpan<Node> rows) =>
        new(Axis.Vertical, [Line(60, new Heading(headingID).At(0, 0)), .. rows]);

    /// <summary>
    /// The image is disabled, so it draws nothing and serves only to give its parts a fixed size to
    /// stand in.
    /// </summary>
    private static Image Line(float height, params ReadOnlySpan<Node> parts) =>
        new Image { Enabled = false }.Sized(OptionRow.Width, height).With(parts);

    /// <summary>
    /// The row is hidden, not left out, so it stays a child of its group and Refresh still reads
    /// its setting.
    /// </summary>
    private static OptionRow Only(bool isOffered, OptionRow row) => isOffered ? row : row.Hidden();
}
