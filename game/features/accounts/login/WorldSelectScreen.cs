/*
 * Lets the player pick the world that the server object points to. Opening loads the worlds,
 * orders the regions and selects the current world; a choice of region refills the list of worlds,
 * and that in turn renews the name shown above. The selected indexes of the two lists are the only
 * record of the choice, and nothing reaches the server object until OK is clicked. Meanwhile each
 * frame brings the opening time of the chosen world up to date.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Which world a hero lives in, or is to live in: first the region, then its worlds.</summary>
public sealed partial class WorldSelectScreen : AHZScreen<NullScreenProperties>
{
    private const string Europe = "eu", Workshop = "dev", International = "xx";

    private IReadOnlyList<string> _regions = [];
    private IReadOnlyList<GameWorld> _worlds = [];
    /// <summary>
    /// The wait that the text now shows, in seconds. Real waits are never below 0, so -1 makes the
    /// next frame write the text.
    /// </summary>
    private long _shownSeconds = -1;

    public override ScreenType Type => ScreenType.WorldSelectDialog;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(FlagSprites))];

    /// <summary>Some installations know only one world.</summary>
    public static bool AllowWorldSelect =>
        GameModelManager.CurrentGameModel.Config is { allow_world_selection: true } && AppParameters.GetInt("allow_world_selection", 1) == 1;

    private Config Config => GameModel.Config!;
    /// <summary>
    /// An index outside the list gives null, which leaves the list of worlds empty.
    /// </summary>
    private string? CurrentCountryCode => _regions.ElementAtOrDefault(_regionList.SelectedIndex);
    private GameWorld? Chosen => _worlds.ElementAtOrDefault(_worldList.SelectedIndex);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        Config.UpdateWorlds();
        Config.PreRegisterWorldsChanged = false;
        _shownSeconds = -1;
        InitGameWorldScroller();
    }

    private void InitGameWorldScroller()
    {
        _regions = OrderRegions(Config.GameWorldCategories);
        // Room is made for the longest list there is, so the dialog keeps its size when the region
        // changes. The count of regions is appended, so Max has a number even without regions.
        FitLists(_regions.Select(code => Config.GetWorlds(code).Count).Append(_regions.Count).Max());
        string current = GameModel.Server.CurrentServerDomain;
        // FindIndex gives -1 if no region holds the current world; the first region is taken then.
        int region = Math.Max(0, _regions.ToList().FindIndex(code => Config.GetWorlds(code).Exists(world => world.d == current)));
        _regionList.Show(_regions.Count, (row, index) =>
            row.Show(Flag(_regions[index]), LocaProvider.Localize(WorldSelectLocaHelper.WorldCountryTextID(_regions[index]))));
        _regionList.SelectIndexSilently(region);
        _regionList.ScrollToIndex(region);
        // The silent selection above does not report itself, so the worlds are filled in by hand.
        OnCountryChanged();
    }

    public override void Frame()
    {
        ShowOpening();
        base.Frame();
    }

    /// <summary>Regions come before countries, and worlds for everybody before those of one.</summary>
    public static IReadOnlyList<string> OrderRegions(IEnumerable<string> codes) =>
        [.. codes.OrderBy(code => code switch { Europe => 0, Workshop => 1, International => 2, _ => 3 })];

    private void OnCountryChanged()
    {
        _worlds = CurrentCountryCode is { } code ? Config.GetWorlds(code) : [];
        // In a region without the current world, the first of its worlds is selected.
        int current = Math.Max(0, _worlds.ToList().FindIndex(world => world.d == GameModel.Server.CurrentServerDomain));
        _worldList.Show(_worlds.Count, (row, index) => row.Show(
            Artwork.Of(SecondsUntil(_worlds[index]) > 0 ? Sign.Clock : Sign.World),
            WorldSelectLocaHelper.GetLocalizedWorldName(_worlds[index].d)));
        _worldList.SelectIndexSilently(current);
        _worldList.ScrollToIndex(current);
        OnServerChanged();
    }

    private void OnServerChanged() => _name.Text = Chosen is { } world ? WorldSelectLocaHelper.GetLocalizedWorldName(world.d) : "";

    /// <summary>A world that takes names already tells when its doors open.</summary>
    private void ShowOpening()
    {
        // From an hour on, the odd seconds are dropped: 7385 becomes 7380, so the text changes
        // once a minute. 3599 stays as it is and counts down by seconds.
        long seconds = Chosen is { } world ? SecondsUntil(world) : 0;
        // A wait of hours is told to the minute.
        if (seconds >= TimeSpan.SecondsPerHour) seconds -= seconds % TimeSpan.SecondsPerMinute;
        // Runs every frame, so the text is only localized again when the number to show has
        // changed.
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _opening.Role = seconds > 0 ? Role.Bad : Role.Text;
        _opening.Text = seconds > 0
            ? LocaProvider.Localize("world_not_open_yet", TimeLocaHelper.LocalizeSpan(seconds))
            : LocaProvider.Localize("world_is_open");
    }

    private void OnOkClicked()
    {
        if (Chosen is { } world && AllowWorldSelect)
        {
            GameModel.Server.SetCurrentServerDomain(world.d);
            if (ScreenManager.IsOpen(ScreenType.RegisterSelectLookScreen)) HZAnalytics.NewTimedEvent(GAConstants.gameworldchanged);
        }
        OnCloseClicked();
    }

    /// <summary>
    /// A start that has passed counts as 0, which means open.
    /// </summary>
    private static long SecondsUntil(GameWorld world) => Math.Max(0, world.SecondsToServerstart - UnixTimestamp.UtcSeconds);

    private static Sprite? Flag(string code) =>
        ContentManager.GetContent<FlagSprites>()?.GetSprite(FlagType.Country, code == International ? FlagSprites.International : code);
}
