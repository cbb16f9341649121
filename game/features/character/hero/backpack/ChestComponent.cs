/*
 * Shows the places of the chest as three drawers of ten, all drawn from one array of thirty slots.
 * OpenChest subscribes to the inventory and the event bus, CloseChest undoes that, and Shown
 * doubles as the mark of being open. A change of drawer and a change of the inventory both end in
 * OnInventoryChanged, which decides anew which slots are seen and what lies in them.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The chest in the fortress: all that has no room in the backpack, ten things to a drawer.</summary>
internal sealed class ChestComponent : Component, IFrameStep
{
    private const int FirstPlace = 15, PlacesOfTab = 10, TabCount = 3, Columns = 5;
    private const float SlotSize = 146;

    private readonly Slot[] _slots = [.. Enumerable.Range(0, TabCount * PlacesOfTab).Select(_ => new Slot(SlotSize))];
    private readonly Choice _tabs = new("chest_drawer_1", "chest_drawer_2", "chest_drawer_3");
    private readonly ItemGlintHelper _glint = new();

    /// <summary>Upright its places stand over those of the backpack, and it stays open.</summary>
    public ChestComponent()
    {
        _tabs.OnChange(OnTabChanged);
        if (ScreenManager.IsPortrait) this.With(new Icon(Sign.Chest, 88).At(32, 18), _tabs.At(150, 18, 704, 88));
        else this.With(new Tray().Fill(), _tabs.At(20, 12, 700, 84), new Tool(Sign.Close, 72).At(764, 18).OnClick(OnCloseClicked));
        var (left, top, across, down) = ScreenManager.IsPortrait ? (4, 122, 176, 152) : (20, 108, 168, 168);
        // Slots of different drawers lie on the same spot, so OnInventoryChanged must show one
        // drawer at a time. Slot 17 in landscape: column 17 % 5 = 2, row 17 % 10 / 5 = 1, hence x
        // = 20 + 336 and y = 108 + 168.
        foreach (var (i, slot) in _slots.Index()) this.With(slot.At(left + i % Columns * across, top + i % PlacesOfTab / Columns * down));
        Shown = false;
    }

    public bool ChestIsOpen => Shown;
    public int CurrentChestIndex { get; private set; }

    private static OwnInventory Inventory => GameModelManager.CurrentGameModel.Players.Own.OwnInventory;

    public void OpenChest()
    {
        // A second opening would subscribe the handlers twice, while CloseChest takes them off
        // once.
        if (ChestIsOpen) return;
        Inventory.Register(OnInventoryChanged);
        EventBus.Instance?.OnCompanionChangedEvent += OnCompanionChanged;
        EventBus.Instance?.OnActiveItemChangedEvent += OnActiveItemChanged;
        Shown = true;
        _tabs.SetSelectionOption(0);
        // Called directly, so that the places are filled even if setting the option reports no
        // change.
        OnTabChanged(0);
    }

    public void CloseChest()
    {
        if (!ChestIsOpen) return;
        Shown = false;
        Inventory.Unregister(OnInventoryChanged);
        EventBus.Instance?.OnCompanionChangedEvent -= OnCompanionChanged;
        EventBus.Instance?.OnActiveItemChangedEvent -= OnActiveItemChanged;
    }

    public void Frame() => _glint.UpdateGlint(_slots);

    /// <summary>
    /// Ends the subscriptions too, so that inventory and event bus do not go on calling a destroyed
    /// chest.
    /// </summary>
    protected override void OnDestroyed() => CloseChest();

    private static void OnCloseClicked() => EventBus.Instance?.OnChestClicked();

    private void OnTabChanged(int tab)
    {
        CurrentChestIndex = tab;
        OnInventoryChanged();
    }

    private void OnInventoryChanged()
    {
        int places = Inventory.ChestSize;
        // Rounds up, so that a drawer begun counts as usable: 12 places give (12 + 9) / 10 = 2
        // drawers, 0 places give none.
        _tabs.UsableOptions = (places + PlacesOfTab - 1) / PlacesOfTab;
        for (int i = 0; i < _slots.Length; i++)
        {
            _slots[i].Shown = i / PlacesOfTab == CurrentChestIndex;
            // The chest begins at index 15 of the extension, and a slot's number is one more than
            // its index: slot 0 shows index 15 as number 16. The extension must therefore reach at
            // least 15 + ChestSize entries, as far as there are slots.
            if (i < places) _slots[i].Setup(FirstPlace + i + 1, Inventory.BackpackExtension[FirstPlace + i], DragDropArea.FortressChest);
            else _slots[i].Close();
        }
    }

    private void OnCompanionChanged(CompanionType companion)
    {
        foreach (var slot in _slots) slot.CompareAgain();
    }

    private void OnActiveItemChanged(Item? item, DragDropArea area, int slotNumber)
    {
        // Compares by reference, so that of two equal items just the one in hand lights up. Null
        // puts every light out.
        foreach (var slot in _slots) slot.Highlighted = item != null && ReferenceEquals(slot.Item, item);
    }
}
