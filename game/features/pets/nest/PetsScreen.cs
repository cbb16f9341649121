/*
 * Runs the pet nest, where one habitat's tiles are shown and the chosen pet is handed on to the
 * panes and the icon bar. Tab clicks, leafing, dragged fruit and most pet events end in Select,
 * which calls Show and then Welcome. OnOpenScreen calls Show by itself and leaves the welcome to
 * OnAfterOpenedScreen. Changes to the player's pets arrive through OnOwnPetsChanged, which holds
 * back part of the refresh while _hatching is set.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The kind of fight that Return repeats.</summary>
public enum PetFightHotkeyMode { None = 0, PvP = 1, Habitat = 2 }

/// <summary>
/// The hundred pets, one habitat at a time, and today's rival. The chosen pet, its values and its next fight are panes beside it.
/// </summary>
public sealed partial class PetsScreen : AHZScreen<CharacterScreenProperties>
{
    /// <summary>
    /// Indexed by the number of the PetType, so a type must lie between 0 and Pets.Elements - 1 to
    /// be used here. PetOf takes only the ID from an entry and asks Own for the pet again, and an
    /// entry whose pet has no level falls back to the first pet of the habitat.
    /// </summary>
    private readonly Pet?[] _lastSelected = new Pet?[Pets.Elements];
    private PetType _currentTab;
    private Glance _glance = new(Glance.AtScene);

    /// <summary>
    /// Static, so the choice outlives the screen. While it is None, Return does nothing here.
    /// </summary>
    public static PetFightHotkeyMode HotkeyMode { get; set; }

    public override ScreenType Type => ScreenType.Pets;
    protected override NavigationSection NavigationSection => NavigationSection.Stable;
    protected override string AmbientSound => "pets";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(PetMediumSprites))];

    /// <summary>Upright, the way back leads from the fights to the pets first.</summary>
    public override ACommand? AfterCloseClickedAction => IsOverlayShown ? new ExecuteActionAction(() => ToggleAttackPortrait()) : null;

    /// <summary>
    /// Null until OnOpenScreen has run Show. The setter does not compare with the old value, so
    /// setting the same pet again refreshes tiles and panes; a null is stored and changes nothing
    /// else.
    /// </summary>
    public Pet? CurrentPet
    {
        get;
        private set
        {
            field = value;
            if (value == null) return;
            _lastSelected[(int)value.Type] = value;
            // The match goes by ID, so the tiles must already carry the pets of the new habitat.
            foreach (var tile in _tiles) tile.Selected = tile.Id == value.ID;
            UpdateComponents(value);
        }
    }

    private OwnPetsData Own => GameModel.Pets.Own;
    /// <summary>An egg that waits comes before the pet that was asked for.</summary>
    private PetType FirstTab => Own.GetPetTypeWithEgg() is not PetType.Shadow and var egg ? egg : Properties.Pet?.Type ?? PetType.Shadow;

    /// <summary>Only the pets of the shown habitat have one.</summary>
    public PetView? FindPetView(int id) => Array.Find(_tiles, tile => tile.Id == id);

    protected override void OpenSubscreens()
    {
        // Upright, neither pane is opened, and UpdateComponents has to do without them.
        if (ScreenManager.IsPortrait) return;
        OpenSubscreen(ScreenType.CharacterStats, Properties, ScreenPosition.Right);
        OpenSubscreen(ScreenType.CharacterPortrait, Properties, ScreenPosition.Right);
    }

    protected override void RegisterEvents()
    {
        Listen(Own, OnOwnPetsChanged);
        Listen(GameModel.Ressources, SetPortraitFruitInfo);
        Listen(GameModel.Players.Own.OwnInventory, SetPortraitFruitInfo);
        // Handlers on the bus are taken off by hand: a new += here needs its -= in
        // UnregisterEvents, or the bus goes on calling a closed screen.
        EventBus.Instance?.OnItemStartDragEvent += ShowWhoEats;
        EventBus.Instance?.OnPetChangedEvent += OnPetChanged;
    }

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.OnItemStartDragEvent -= ShowWhoEats;
        EventBus.Instance?.OnPetChangedEvent -= OnPetChanged;
    }

    public override void OnOpenScreen()
    {
        PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
        ItemSprites.PreloadPetItems();
        // A hatching left over would keep OnOwnPetsChanged from updating the tiles, so it is
        // dropped on opening and on closing.
        ForgetHatching();
        _glance.Begin();
        _shownEnemyID = 0;
        // The pet that was asked for is read again by its ID, but only if its habitat is the one
        // to open. If an egg leads elsewhere, or no pet was asked for, PetOf chooses.
        Show(Properties.Pet?.Type == FirstTab ? Own.GetPet(Properties.Pet.ID) : PetOf(FirstTab));
        SetPvPOpponent();
        if (ScreenManager.IsPortrait) ShowOverlay(Properties.ShowPetAttackOverlay);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        UpdateComponents(CurrentPet!);
        AfterDialogs(Welcome);
    }

    public override void OnRefocusScreen() => TryUnlockNewPet();

    public override void OnCloseScreen() => ForgetHatching();

    public override void Frame()
    {
        base.Frame();
        BlinkTabs();
    }

    protected override void HandleKeyInput()
    {
        if (!IsConfirmed) return;
        // CurrentPet goes to the dungeon whatever the tiles show, while a fight with the rival
        // needs an element that is ready and a player who has seen the price.
        if (HotkeyMode == PetFightHotkeyMode.Habitat) new OpenPetDungeonAction(CurrentPet!).Execute();
        else if (HotkeyMode == PetFightHotkeyMode.PvP && _opponent.FirstReady is { } element && !IsUnseen()) Attack(element);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        Action toggle = () => ToggleAttackPortrait();
        // One of the two controls gets the toggle: the switch leads back from the fights, the
        // button leads to them. The other gets null, since its place is already shown.
        framePanel.AddBottomSwitch(IconProvider.StableIcon, IconProvider.PetIcon, DualButton.Side.Right, ToStables, IsOverlayShown ? toggle : null);
        framePanel.AddBottomButton(IconProvider.PetOpponentAttackIcon, IsOverlayShown ? null : toggle);
        framePanel.AddBottomButton(IconProvider.AttributesIcon, OpenPetStatsPortrait);
    }

    /// <summary>Whoever goes through one fight after the other with Return has not seen that the next one takes a mushroom.</summary>
    private bool IsUnseen() => !Own.HasFreePvPTry && _glance.IsTooSoon();

    private void OpenPetStatsPortrait() => new OpenPetStatsAction(CurrentPet!).Execute();

    private static void ToStables() => new OpenStableCommand(forceStable: true).Execute();

    private void OnOwnPetsChanged()
    {
        // A pet that is hatching must not be on its tile or in the nest before it has flown there.
        if (_hatching == null) UpdatePets();
        // Without a hatching the left side is null and differs from the chosen pet, so the panes
        // are refreshed. They wait only while the chosen pet is itself the one that hatches.
        if (_hatching?.Pet != CurrentPet) UpdateComponents(CurrentPet!);
        SetPvPOpponent();
    }

    /// <summary>Upright, a second tap on a pet offers what can be done with it.</summary>
    private void OnPetChanged(Pet pet)
    {
        if (pet == CurrentPet && ScreenManager.IsPortrait) new OpenPetContextMenuAction(pet).Execute();
        else Select(pet);
    }

    private void ShowWhoEats(Item item)
    {
        // PetType.None is kept away from PetOf, which uses the type as an index. Fruit for the
        // habitat already shown changes nothing.
        if (item.IsFruit && PetHelper.GetPetTypeFromFruit(item) is not PetType.None and var eaters && eaters != _currentTab) OnTabClicked(eaters);
    }

    private void OnTabClicked(PetType type) => Select(PetOf(type));

    /// <summary>
    /// Adding Pets.Elements keeps the sum from going negative, since % keeps the sign: from tab 0,
    /// a step of -1 gives Pets.Elements - 1. Unlike a click on a tab, leafing goes to the first pet
    /// and not to the one chosen last.
    /// </summary>
    private void Leaf(int step) => Select(Own.GetFirstPet((PetType)(((int)_currentTab + step + Pets.Elements) % Pets.Elements)));

    /// <summary>The one that was chosen there last, or else the first.</summary>
    private Pet PetOf(PetType type) =>
        _lastSelected[(int)type] is { } last && Own.GetPet(last.ID) is { Level: > 0 } pet ? pet : Own.GetFirstPet(type);

    private void Select(Pet pet)
    {
        Show(pet);
        Welcome();
    }

    private void Show(Pet pet)
    {
        // The order matters: UpdatePets works out its IDs from _currentTab, and the setter of
        // CurrentPet looks for its pet among the tiles that UpdatePets has filled.
        _currentTab = pet.Type;
        _tabController.Tab = (int)pet.Type;
        _habitat.Show(pet.Type);
        UpdatePets();
        CurrentPet = pet;
    }

    private void Welcome()
    {
        // The unlocking follows either way: after the tutorial through its callback, or at once if
        // no tutorial starts.
        if (!new ShowTutorialAction(TutorialCategory.Pets) { AfterTutorialCallback = TryUnlockNewPet }.TryExecute()) TryUnlockNewPet();
    }

    private void UpdatePets()
    {
        // IDs run on from habitat to habitat, beginning at 1: tab 0 starts at 1, tab 1 at
        // Pets.OfElement + 1.
        int first = (int)_currentTab * Pets.OfElement + 1;
        for (int place = 0; place < _tiles.Length; place++)
            _tiles[place].SetPetData(Own.GetPet(first + place), Own.GetProgress(_currentTab), GameModel.Pets.MaxFruitFeedCount);
        UpdateTabBlinking();
    }

    private void UpdateComponents(Pet pet)
    {
        GetSubScreen<CharacterStatsScreen>(ScreenType.CharacterStats)?.SetPet(pet);
        GetSubScreen<CharacterPortraitScreen>(ScreenType.CharacterPortrait)?.SetPet(pet);
        _petsIconBar?.UpdateHabitat(pet);
        SetPortraitFruitInfo();
    }

    /// <summary>
    /// The first two lines count within the habitat, the third over all habitats. The number seen
    /// never falls below PetView.AlwaysSeen, even with no progress.
    /// </summary>
    private string DescribeTab(PetType type) => string.Join('\n',
        Count("card_popup_petsseen", Math.Max(Own.GetProgress(type), PetView.AlwaysSeen), Pets.OfElement),
        Count("card_popup_petscaught", Own.CaughtPets(type), Pets.OfElement),
        Count("card_popup_petssum", Own.PetCount, Pets.Elements * Pets.OfElement));

    private static string Count(string textID, long count, int most) =>
        $"{LocaProvider.Localize(textID)}<end=340>{LocaProvider.Localize("unit_create_button", count.ToNumberString(), $"{most}").MakeWhite()}";
}
