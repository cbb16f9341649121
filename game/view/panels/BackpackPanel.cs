namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// What the player carries. Screens that deal with things open it below their own content; there it is a drawer, and a rope or a thing in
/// the hand pulls it up.
/// </summary>
public sealed partial class BackpackPanel : APanel, IFrameStep, IFitsWindow
{
    private readonly ItemGlintHelper _glint = new();
    private bool _wasOpen;

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>The panel is a drawer. Without a rope it always hangs out whole.</summary>
    public bool ShowRope { get; set; }

    /// <summary>Where it hangs whole on an upright page.</summary>
    public (float Top, float Bottom) UprightRoom { get; set; } = (WholeTop, WholeTop + Height);

    /// <summary>How many things the player can carry.</summary>
    public int Slots { get; private set; }

    public override void OpenPanel()
    {
        if (ScreenManager.Instance?.CurrentScreen is not { } screen) return;
        if (Shown) RememberDrawer();
        Node.SetParent(screen.Node);
        Node.ToFront();
        // Above the drawer stands what the player wants to see beside the thing.
        foreach (var slot in _slots) slot.DragItem.PlaceToolTip(ShowRope ? new(-SlotSize / 2 - 12, 0) : new(0, -SlotSize / 2 - 12));
        OnInventoryChanged();
        EventBus.Instance?.OnCompanionChangedEvent -= CompareAgain;
        EventBus.Instance?.OnCompanionChangedEvent += CompareAgain;
        Node.SetActive(true);
        _drawer.ShowSlider = ShowRope;
        _drawer.SliderValue = ShowRope && !_wasOpen ? SlidablePanel.MinValue : _drawer.MaxValue;
    }

    public override void ClosePanel()
    {
        if (Shown) RememberDrawer();
        Node.SetActive(false);
        // A hidden screen may be thrown away, and all that hangs on it.
        Node.SetParent(ScreenManager.ScreenContainer);
        EventBus.Instance?.OnCompanionChangedEvent -= CompareAgain;
    }

    /// <summary>Keeps the tooltips off something above the panel that is read along with them, until the panel is opened again.</summary>
    public void LiftToolTipsAbove(Engine.Layout.LayoutRect clear)
    {
        foreach (var slot in _slots) slot.DragItem.ToolTip.Offset = new(0, clear.Max.Y - clear.WorldToLocal(slot.Rect.WorldCenter).Y);
    }

    protected override void RegisterEvents()
    {
        GameModel!.Players.Own.OwnInventory.Register(OnInventoryChanged);
        EventBus.Instance?.OnActiveItemChangedEvent += Highlight;
    }

    public override void UnregisterEvents()
    {
        GameModel?.Players.Own.OwnInventory.Unregister(OnInventoryChanged);
        EventBus.Instance?.OnActiveItemChangedEvent -= Highlight;
        EventBus.Instance?.OnCompanionChangedEvent -= CompareAgain;
    }

    public void Fit(WindowFit window)
    {
        if (Shown) OnInventoryChanged();
    }

    public void Frame() => _glint.UpdateGlint(_slots);

    private int RowCount => (Slots + Columns - 1) / Columns;

    /// <summary>The first places are the backpack; those of the fortress chest that belong to it follow.</summary>
    private void OnInventoryChanged()
    {
        var inventory = Model.Players.Own.OwnInventory;
        int own = inventory.BaseBackpack.Length;
        Slots = Math.Min(inventory.BackpackSize, _slots.Length);
        for (int i = 0; i < _slots.Length; i++)
        {
            if (i >= Slots) _slots[i].Close();
            else if (i < own) _slots[i].Setup(i + 1, inventory.BaseBackpack[i], DragDropArea.Backpack);
            else _slots[i].Setup(i - own + 1, inventory.BackpackExtension[i - own], DragDropArea.FortressChest);
        }
        _places.Text = LocaProvider.Localize("backpack_places", _slots.Count(slot => slot.Item != null).ToNumberString(), Slots.ToNumberString());
        ArrangeRows();
        _drawer.SlotRows = RowCount - _rowsInView + 1;
    }

    private void RememberDrawer()
    {
        if (_drawer.ShowSlider) _wasOpen = _drawer.SliderValue > SlidablePanel.MinValue;
    }

    private void CompareAgain(CompanionType companion)
    {
        foreach (var slot in _slots) slot.CompareAgain();
    }

    private void Highlight(Item? item, DragDropArea area, int slotNumber)
    {
        foreach (var slot in _slots) slot.Highlighted = item != null && ReferenceEquals(slot.Item, item);
    }
}
