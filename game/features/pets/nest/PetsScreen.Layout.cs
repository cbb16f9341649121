/*
 * Builds the pets screen for both window shapes. BuildLayout places what they share, the tabs
 * above a panel of tiles, and adds the rival, the stables button and the exit for a wide window.
 * LayOutUpright instead puts the trough under the tiles and moves the rival to an overlay
 * container that starts hidden. That container and _collection are the two halves that ShowOverlay
 * swaps.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PetsScreen
{
    private const int TilesInRow = 5;
    private const float Inset = 50, TileGap = 12, TabsTop = 172, PanelTop = 248, PanelBottom = 1120, FootTop = PanelBottom + Gap.Group;
    private const float UprightHabitatTop = 700;

    private readonly HabitatBackdrop _habitat = new();
    private readonly Tabs _tabController = new([.. Pets.Types.Select(PetsLocaHelper.GetTabTextID)]);
    /// <summary>
    /// Built in the order of Pets.Types but looked up by the number of the type, as the tabs are,
    /// so the list has to follow the enum values from 0.
    /// </summary>
    private readonly Icon[] _eggs = [.. Pets.Types.Select(_ => new Icon(Sign.Egg, 56).Hidden())];
    private readonly PetView[] _tiles = [.. Enumerable.Range(0, Pets.OfElement).Select(_ => new PetView())];
    private readonly Group _collection = new(), _opponentContainer = new Group().Hidden();
    private readonly PetOpponentView _opponent;

    // Only upright.
    private PetIconBar? _petsIconBar;
    /// <summary>
    /// Stays null in a wide window, so its users have to allow for that.
    /// </summary>
    private PetTrough? _fruitView;

    /// <summary>
    /// Made here and not in a field initializer, because Attack needs the instance.
    /// </summary>
    public PetsScreen() => _opponent = new PetOpponentView(Attack);

    protected override StagePage UprightPage => StagePage.Left;

    protected override Node BuildLayout()
    {
        var panel = new Panel();
        panel.Node.Add(new Swipe(Leaf));
        // Fills row by row. Place 7 is column 2 of row 1, at 50 + 2 * 172 = 394 across and 50 +
        // 196 = 246 down.
        foreach (var (place, tile) in _tiles.Index())
            panel.With(tile.At(Inset + place % TilesInRow * (PetView.Width + TileGap), Inset + place / TilesInRow * (PetView.Height + TileGap)));
        foreach (var type in Pets.Types) Dress(type);
        _collection.Fill().With(
            _tabController.At(StageGrid.X(0) - 4, TabsTop, StageGrid.Span(6) + 8, Tabs.Height), panel.OnColumns(0, 6, PanelTop, PanelBottom));
        var stage = new Stage(_habitat.Scene, _collection, _opponentContainer.Fill(), new Signboard(Sign.Pet, "pets_title"));
        return ScreenManager.IsPortrait ? stage : stage.With(
            _opponent.OnColumns(0, 6, FootTop),
            new WoodButton("navigation_button_stable", Sign.Stable).At(2120, 38, 280, 96).OnClick(ToStables),
            new ExitButton());
    }

    /// <summary>The rival makes room for the one fruit of the habitat, and has a page together with the habitat's next fight.</summary>
    protected override void LayOutUpright(Node stage)
    {
        // The trough gets a function and not the pet, since the current pet changes after the
        // layout is built.
        _collection.With((_fruitView = new PetTrough(() => CurrentPet)).OnColumns(0, 6, FootTop),
            new SwipeIndicator("pets").At(StageGrid.X(3) - 182, PanelBottom - 44));
        _opponentContainer.With(
            _opponent.OnColumns(0, 6, TabsTop, UprightHabitatTop - Gap.Group),
            (_petsIconBar = new PetIconBar(isLarge: true)).OnColumns(0, 6, UprightHabitatTop));
    }

    /// <summary>
    /// Without a trough CurrentPet is not even read; with one, a pet must already be chosen.
    /// </summary>
    private void SetPortraitFruitInfo() => _fruitView?.Show(CurrentPet!);

    /// <summary>
    /// Gives a tab its sign before the name, its click, its egg and its tooltip. The egg hangs on
    /// the button, so it moves with the tab, and UpdateTabBlinking only has to show or hide it.
    /// </summary>
    private void Dress(PetType type)
    {
        var (button, text, egg) = (_tabController.TabButtons[(int)type], _tabController.TabTexts[(int)type], _eggs[(int)type]);
        (text.Size, text.PostProcess) = (Sizes.SmallButton, name => PetLook.SignInText(type) + name);
        text.Localize();
        button.OnClick(() => OnTabClicked(type)).With(egg.At(136, -26));
        button.Node.Add(new ToolTip { GetText = () => DescribeTab(type) });
    }
}
