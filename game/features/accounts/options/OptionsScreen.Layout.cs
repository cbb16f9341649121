/*
 * Builds the options screen from a backdrop, three tabs, and the pages for settings, account and
 * help, of which ShowPage leaves one visible. BuildLayout makes the common form; LayOutUpright
 * then moves the tabs, rearranges the help page and sets the backdrop panning.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class OptionsScreen
{
    private const int PanStepsPerSecond = 12;

    private readonly Node _overlay = new();
    private readonly Backdrop _scene;
    private readonly Tabs _tabs = new(OptionsLocaConstants.HeadingConfig, "options_tab_account", "options_tab_help");
    private readonly PickList _pick = new();
    private readonly FlagOption _flag;
    private readonly SettingsPage _settings;
    private readonly AccountPage _account = new();
    private readonly HelpPage _help = new();

    public OptionsScreen()
    {
        _scene = new Backdrop(_overlay) { Shade = 0.2f };
        Sign[] signs = [Sign.Options, Sign.Key, Sign.Help];
        for (int i = 0; i < signs.Length; i++) _tabs.TabButtons[i].Text!.After(signs[i]);
        // Language and flag share one list, so a single overlay serves both choices.
        _flag = new FlagOption(_pick);
        _settings = new SettingsPage(new LanguageOption(_pick), _flag);
    }

    protected override bool HasRoomForLogo => false;

    /// <summary>
    /// The pick list comes last, so that it lies over the pages.
    /// </summary>
    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Options, OptionsLocaConstants.Title),
        new ExitButton(),
        _tabs.OnChange(ShowPage).At(640, 172, 900, 92),
        _settings, _account, _help,
        _pick);

    protected override void LayOutUpright(Node stage)
    {
        _tabs.At(Upright.Left + StageGrid.Gutter, 172);
        _help.StandUpright();
        Pace.Add(_scene.Node, PanStepsPerSecond, new SlowPan(_scene));
    }

    /// <summary>An upright window shows only a part of the workshop, so the view wanders to and fro.</summary>
    private sealed class SlowPan(Backdrop scene) : Component, IFrameStep
    {
        private const float SecondsOneWay = 30;

        /// <summary>
        /// Half a sine wave covers π radians, so at π / 30 a second one way takes 30 seconds.
        /// </summary>
        public void Frame() => scene.Aim = Wave.Sine(MathF.PI / SecondsOneWay);
    }
}
