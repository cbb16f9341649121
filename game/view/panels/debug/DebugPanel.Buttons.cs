/*
 * Supplies what happens when a button of the debug panel is clicked: gifts requested from the
 * server, faked events and fights, switches, language change and screenshots. Actions pairs text
 * IDs with handlers, while the two switches whose words change keep their own buttons and set the
 * TextID after each click. The faked unlocks and achievements walk through fixed lists with
 * counters kept in the panel, so repeated clicks show one entry after another. Handlers that use
 * GameModel with "!" need a model to be present when they are clicked.
 */
using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>What the buttons do.</summary>
public sealed partial class DebugPanel
{
    /// <summary>
    /// BuildingLevels counts level 0 too, so the forced levels run from 0 to 20.
    /// </summary>
    private const int Plenty = 500_000_000, BuildingLevels = 21;

    /// <summary>
    /// Shown in this order, one per click. A type may occur several times with different numbers.
    /// </summary>
    private static readonly Unlock[] Unlocks =
    [
        new(UnlockType.Dungeon, 1), new(UnlockType.Fortress, 1), new(UnlockType.Witch, 1), new(UnlockType.Blacksmith, 1),
        new(UnlockType.SinglePortal, 1), new(UnlockType.IdleGame, 1), new(UnlockType.Dungeon, 15), new(UnlockType.ShadowDungeon, 15),
        new(UnlockType.ShadowDungeon, 18), new(UnlockType.ShadowDungeon, 1), new(UnlockType.Album, 1), new(UnlockType.MirrorShards, 1),
        new(UnlockType.MirrorCompleted, 1), new(UnlockType.PetNest, 1), new(UnlockType.HolyGrail, 1), new(UnlockType.Toilet, 1),
        new(UnlockType.Doll, 1), new(UnlockType.Underworld, 1), new(UnlockType.WheelOfFortune, 1),
    ];

    /// <summary>
    /// Copied once into an array, so that it can be read by index, beginning with the last
    /// achievement of the album.
    /// </summary>
    private static readonly AchievementType[] FakedAchievements = [.. Achievements.InAlbumOrder.Reverse()];

    private int _currentUnlockIndex, _currentAchievementIndex;

    /// <summary>In the order of the column. The buttons whose words change are not among them.</summary>
    private (string TextID, Action Click)[] Actions =>
    [
        ("debug_poll", static () => new PollRequest().Execute()),
        ("debug_poll_stores", static () => new PollProtectStoresRequest().Execute()),
        ("debug_get_mirror", static () => Bless(BlessAction.Mirrorgive, 0)),
        ("debug_clear_mirror", static () => Bless(BlessAction.Mirrorclear, 0)),
        ("debug_get_mushrooms", static () => Bless(BlessAction.Coins, Plenty)),
        ("debug_get_gold", static () => Bless(BlessAction.Gold, Plenty)),
        ("debug_get_wood", static () => Bless(BlessAction.Fortresswood, Plenty)),
        ("debug_get_stone", static () => Bless(BlessAction.Fortressstone, Plenty)),
        ("debug_get_souls", static () => Bless(BlessAction.Souls, Plenty)),
        ("debug_building_level", OnChangeBuildingLevel),
        ("debug_day", () => GameModel!.Server.DaytimeOverride = Daytime.Day),
        ("debug_night", () => GameModel!.Server.DaytimeOverride = Daytime.Night),
        ("debug_fake_fight", FakeResponse),
        ("debug_mount_expire", static () => EventBus.Instance?.OnMountEnded()),
        ("debug_video", PlayVideo),
        ("debug_todo", static () => new OpenDialogAction<NullScreenProperties>(ScreenType.ToDo, NullScreenProperties.Properties).Execute()),
        ("debug_next_language", NextLanguage),
        ("debug_load_bundles", static () => AssetBundlePreloader.PreloadAll(cancelWithCarrier: false)),
        ("debug_history", static () => ShowResourceHistory = !ShowResourceHistory),
        ("debug_screenshot", TakeScreenshot),
    ];

    private static void OnChangeBuildingLevel()
    {
        // Does nothing on a screen that shows no buildings.
        if (ScreenManager.Instance?.CurrentScreen is not IShowsBuildings screen) return;
        // From -1, where buildings have their own level, the first click gives 0; after 20 comes
        // (20 + 1) % 21 = 0. SetBuildings must follow, so that the screen takes up the new level.
        screen.DebugForceLevel = (screen.DebugForceLevel + 1) % BuildingLevels;
        screen.SetBuildings();
    }

    private static void Bless(BlessAction action, long value) => new BlessRequest(action, value).Execute();

    private static void FakeLevelUp() => new OpenPlayerLevelUpCommand().Execute();

    /// <summary>
    /// The counter is read before it is raised, so the first click shows entry 0. The remainder
    /// starts the list again after its end.
    /// </summary>
    private void FakeAchievement() =>
        new OpenAchievementUnlockedCommand((int)FakedAchievements[_currentAchievementIndex++ % FakedAchievements.Length]).Execute();

    private void FakeUnlock()
    {
        var (type, id) = Unlocks[_currentUnlockIndex++ % Unlocks.Length];
        new OpenFeatureUnlockedCommand(type, id).Execute();
    }

    /// <summary>
    /// The sample reply is made for the player's own character. The fight screen is opened by the
    /// callback that goes with it, not by this method.
    /// </summary>
    private void FakeResponse() => new HandleFakeResponseAction(SampleFight.Reply(GameModel!.Players.Own), group: "",
        static _ => new OpenFightScreenCommand(FightType.Quest) { UserTriggered = true }.Execute()).Execute();

    private static void PlayVideo()
    {
        // Prepared first because both ways need it: with a video it is handed to Play, without one
        // the screen opens directly.
        var open = new OpenScreenAction<NullScreenProperties>(ScreenType.DungeonContinue, NullScreenProperties.Properties);
        if (DotVideo.GetURL().Length > 0) DotVideo.Play(open);
        else open.Execute();
    }

    private void NextLanguage()
    {
        var settings = GameModel!.Settings;
        // A language without a file is not set, and the round would end before it.
        string[] languages = [.. RequestLanguageCommand.WholeLanguages];
        // With three languages, index 2 leads to (2 + 1) % 3 = 0, the first again. An unknown
        // language gives -1, which is logged and also leads to 0.
        int index = Array.IndexOf(languages, settings.Language);
        if (index < 0) Log.Error("Could not find current language index!");
        settings.SetLanguage(languages[(index + 1) % languages.Length]);
        settings.SaveInPreferences();
        ScreenManager.Instance?.OpenScreenAnew();
    }

    private static void TakeScreenshot()
    {
        var game = GameLoop.Current;
        var today = game.Clock.LocalNow;
        // Without a settings folder, the pictures go beside the program.
        string folder = Path.Combine(game.SettingsFolder?.Location ?? AppContext.BaseDirectory, "screenshots");
        // Day, month and year without separators: 5 March 2024 begins with "050324-", followed by
        // the screen type.
        string name = $"{today.Day:00}{today.Month:00}{today.Year % 100}-{ScreenManager.Instance?.CurrentScreenType}";
        // The sequence has no end but is read lazily, and First stops at the first free number. If
        // 1 and 3 exist, 2 is taken. A folder that does not exist yet simply gives 1.
        string file = Enumerable.InfiniteSequence(1, 1).Select(n => Path.Combine(folder, $"{name}_{n}.png")).First(path => !File.Exists(path));
        try
        {
            // Save needs the folder. An existing one is left as it is.
            Directory.CreateDirectory(folder);
            using var picture = Snapshot.Of(game.Scene, game.PixelsPerUnit);
            picture.Save(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Only file and access errors end here, so a full disk does not stop the game; others
            // go on to the caller.
            Log.Error($"The screenshot was not saved: {error.Message}");
        }
    }

    private static void DeletePreferences()
    {
        GameLoop.Current.Preferences.DeleteAll();
        GameLoop.Current.Preferences.Save();
    }

    // The two switches say what the next click does.
    private void ToggleAllItems()
    {
        var settings = GameModel!.Settings;
        settings.ShowAllItems = !settings.ShowAllItems;
        _allItems.TextID = settings.ShowAllItems ? "debug_all_items_off" : "debug_all_items_on";
    }

    private void ToggleLessPopups()
    {
        LessPopups = !LessPopups;
        ShowLessPopups();
    }

    /// <summary>
    /// Only reads LessPopups and brings words and buttons in line with it, so it can be called
    /// without switching anything.
    /// </summary>
    private void ShowLessPopups()
    {
        _lessPopups.TextID = LessPopups ? "debug_all_popups" : "debug_less_popups";
        foreach (var button in _popupButtons) button.Shown = !LessPopups;
    }
}

/// <summary>A screen whose buildings can be looked at in every level.</summary>
public interface IShowsBuildings
{
    /// <summary>Below 0 each has its own.</summary>
    int DebugForceLevel { get; set; }

    /// <summary>
    /// Has to be called after DebugForceLevel has changed, as setting the level alone need not
    /// redraw anything.
    /// </summary>
    void SetBuildings();
}
