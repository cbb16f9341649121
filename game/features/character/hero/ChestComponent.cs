/*
 * Shows the part of the own backpack that lies in the fortress chest, spread over three tabs of
 * ten slots. All thirty slots exist from the start and the ten of one tab lie on the same spots as
 * those of the others; Fill shows those of the chosen tab and loads them from the inventory. Open
 * and Close are a pair: the component listens to the inventory and the event bus only between
 * them, and the active state of its node is the one record of whether it is open.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The chest in the fortress: all that has no room in the backpack, ten things to a drawer.</summary>
internal sealed class ChestComponent : Component, IFrameStep
{
    /// <summary>
    /// The chest begins at index 15 of BackpackExtension; the places before it are not shown here.
    /// </summary>
    private const int FirstPlace = 15, PlacesOfTab = 10, TabCount = 3, Columns = 5;
    private const float SlotSize = 146, Pitch = 168, Left = 20;

    private readonly Slot[] _slots = [.. Enumerable.Range(0, TabCount * PlacesOfTab).Select(_ => new Slot(SlotSize))];
    private readonly Choice _tabs = new("chest_drawer_1", "chest_drawer_2", "chest_drawer_3");
    private readonly ItemGlintHelper _glint = new();
    private int _tab;

    public ChestComponent()
    {
        var tray = new Tray(_tabs.OnChange(ShowTab).At(Left, 12, 700, 84),
            new Tool(Sign.Close, 72).At(764, 18).OnClick(() => EventBus.Instance?.OnChestClicked())).Fill();
        // The tab does not count for the position. Slot 17 is in column 17 % 5 = 2 and row 17 % 10
        // / 5 = 1, which puts it at 20 + 336 = 356 and 108 + 168 = 276, just where slot 7 lies.
        for (int i = 0; i < _slots.Length; i++)
            tray.With(_slots[i].At(Left + i % Columns * Pitch, 108 + i % PlacesOfTab / Columns * Pitch));
        this.With(tray);
        // IsOpen reads this state, so the chest starts closed and the first Open is not turned
        // away.
        Node.SetActive(false);
    }

    public bool IsOpen => Node.ActiveSelf;

    private static OwnInventory Inventory => GameModelManager.CurrentGameModel.Players.Own.OwnInventory;

    public void Open()
    {
        // Without this a second call would add the handlers twice, while Close takes them off
        // once.
        if (IsOpen) return;
        Inventory.Register(Fill);
        EventBus.Instance?.OnCompanionChangedEvent += CompareAgain;
        EventBus.Instance?.OnActiveItemChangedEvent += Highlight;
        Node.SetActive(true);
        _tabs.SetSelectionOption(0);
        ShowTab(0);
    }

    public void Close()
    {
        if (!IsOpen) return;
        Node.SetActive(false);
        Inventory.Unregister(Fill);
        EventBus.Instance?.OnCompanionChangedEvent -= CompareAgain;
        EventBus.Instance?.OnActiveItemChangedEvent -= Highlight;
    }

    public void Frame() => _glint.UpdateGlint(_slots);

    /// <summary>
    /// A chest destroyed while open would otherwise stay referenced by the inventory and the event
    /// bus.
    /// </summary>
    protected override void OnDestroyed() => Close();

    private void ShowTab(int tab)
    {
        _tab = tab;
        Fill();
    }

    private void Fill()
    {
        int places = Inventory.ChestSize;
        for (int i = 0; i < _slots.Length; i++)
        {
            _slots[i].Shown = i / PlacesOfTab == _tab;
            // Slot numbers count from one and indices from zero: slot 12 of the chest gets number
            // 28 and the item at index 27. Slots from ChestSize on are closed and the inventory is
            // not read for them.
            if (i < places) _slots[i].Setup(FirstPlace + i + 1, Inventory.BackpackExtension[FirstPlace + i], DragDropArea.FortressChest);
            else _slots[i].Close();
        }
    }

    private void CompareAgain(CompanionType companion)
    {
        foreach (var slot in _slots) slot.CompareAgain();
    }

    private void Highlight(Item? item, DragDropArea area, int slotNumber)
    {
        // Compares by reference, so an equal item in another slot stays dark. A null item clears
        // the highlight everywhere, which the first test ensures for empty slots too.
        foreach (var slot in _slots) slot.Highlighted = item != null && ReferenceEquals(slot.Item, item);
    }
}
