/*
 * Tests the debug panel: how it is switched on, what its buttons open or change, and how it keeps
 * the history of resources. Most tests call ShowButtons first, because the panel offers its
 * buttons only in a test world, and then click them by their labels. Some switches of the panel
 * are static, so Dispose puts them back.
 */
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.Road.Tests;

public sealed class DebugPanelTests : IDisposable
{
    private readonly Road _road = Road.WithHero(HeroStart.Grown);

    private static DebugPanel Panel => PanelManager.Instance!.DebugPanel;

    /// <summary>
    /// These two flags belong to the class and not to the game, so they would last into the next
    /// test.
    /// </summary>
    public void Dispose()
    {
        (DebugPanel.LessPopups, DebugPanel.ShowResourceHistory) = (false, false);
        _road.Dispose();
    }

    [Fact]
    public void The_chat_command_lasts_over_a_restart_and_a_live_world_has_no_buttons()
    {
        _road.Run(new HandleChatInputCommand("/debugmenu"));
        _road.Restart();
        _road.WaitFor(() => Road.Screen == ScreenType.PlayerSelect);
        _road.Wait(0.5);
        Assert.Contains(_road.Stage.Texts, text => text.Contains("Cur. Scr.: PlayerSelect", StringComparison.Ordinal));
        Assert.DoesNotContain("Get gold", _road.Stage.Texts);
        _road.Press(Key.F2);
        Assert.False(DebugPanel.IsEnabled);
        _road.Press(Key.F2);
        // The first F2 has switched the panel off; the second switches it on again only in a debug
        // build.
        Assert.Equal(AppInfo.IsDebugBuild, DebugPanel.IsEnabled);
    }

    [Theory]
    [InlineData("Fake fight", ScreenType.Fight)]
    [InlineData("Fake level up", ScreenType.LevelUp)]
    [InlineData("Fake unlock", ScreenType.FeatureUnlock)]
    [InlineData("Fake achievement", ScreenType.Achievement)]
    [InlineData("Dungeon film", ScreenType.VideoPlayer)]
    [InlineData("End mount", ScreenType.MountEnded)]
    [InlineData("To-do list", ScreenType.ToDo)]
    public void A_button_opens_its_screen(string button, ScreenType screen)
    {
        ShowButtons();
        _road.Click(button);
        _road.WaitFor(() => Road.Top == screen);
        _road.Wait(2);
    }

    [Fact]
    public void Buildings_are_shown_in_every_level_and_then_begin_again()
    {
        ShowButtons();
        _road.Run(new OpenFortressCommand(forceFortress: true));
        // After 22 clicks the forced level must be back at 0, where it began.
        for (int click = 0; click < 22; click++) _road.Click("Building level");
        Assert.Equal(0, ((IShowsBuildings)ScreenManager.Instance!.CurrentScreen!).DebugForceLevel);
    }

    [Fact]
    public void The_languages_go_round()
    {
        ShowButtons();
        _road.Click("Next language");
        _road.WaitFor(() => Road.Model.Settings.Language == "de");
        // By now the label is German, so it is looked up instead of written out.
        _road.Click(Core.Loca.LocaProvider.Localize("debug_next_language"));
        _road.WaitFor(() => Road.Model.Settings.Language == "en");
    }

    [Fact]
    public void A_second_screenshot_takes_the_next_number()
    {
        ShowButtons();
        _road.Click("Screenshot");
        _road.Click("Screenshot");
        // The last five characters are the number and the ending, such as "1.png". They are sorted
        // below, as the folder gives its files in no promised order.
        var names = Directory.GetFiles(_road.SettingsFolder, "*-Town_*.png", SearchOption.AllDirectories).Select(file => file[^5..]);
        Assert.Equal(["1.png", "2.png"], names.Order());
    }

    [Fact]
    public void The_history_keeps_its_last_lines_and_no_repeats()
    {
        ShowButtons();
        _road.Click("Resource history");
        // The values run from 1 to 25, and the last five calls repeat 25 and must be dropped. Of
        // the 25 lines the newest 21 stay, so below the heading the first one shows 5.
        for (int metal = 1; metal <= 30; metal++)
            DebugPanel.AddResourceHistory(Road.Model, ResourceHistoryMode.ShowPredictedAddition, Math.Min(metal, 25), 0, dontAddIfEqual: true);
        _road.Wait(0.1);
        string[] lines = _road.Stage.Texts.Single(text => text.StartsWith("Resource History:", StringComparison.Ordinal)).Split('\n');
        Assert.Equal(1 + 21, lines.Length);
        Assert.Matches(@"^\(\+\)\s+5,", lines[1]);
    }

    /// <summary>The local world is a live one, so it passes for a test world just while the panel looks.</summary>
    private void ShowButtons()
    {
        _road.Run(new OpenTownCommand());
        string domain = Road.Model.Server.CurrentServerDomain;
        Road.Model.Server.CurrentServerDomain = $"test1.{domain}";
        // The panel decides on its buttons when it becomes active, so the changed domain has to be
        // in place before this and can be put back right after it.
        Panel.IsActive = true;
        Road.Model.Server.CurrentServerDomain = domain;
        _road.Wait(0.5);
    }
}
