using System.Numerics;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// A thing in its place. It tells what it is, can be taken in the hand, and opens the menu of what can be done with it; a double click
/// does the most likely of that. Upright, a tap holds it against what is worn.
/// </summary>
public partial class DraggableItem : Selectable, IPointerClick
{
    // Whoever presses longer wanted to drag.
    private const double LongestTap = 0.25;
    // So long the menu waits for a second click.
    private const double SecondClick = 0.3;

    private double _pressed;
    // The others have been told that its thing is looked at.
    private bool _isActiveItem;
    private bool _isChosenByKeys;

    /// <summary>Where the thing lies.</summary>
    public Slot? Slot => field ??= Node.GetAbove<Slot>();
    public virtual DragDropArea Area => Slot?.Area ?? DragDropArea.None;
    public virtual int SlotNumber => Slot?.SlotNumber ?? 0;
    public ToolTip ToolTip { get; }
    public bool CanDrag { get; set; }
    /// <summary>How many the picture stands for.</summary>
    public int ItemCount { get; set; }
    /// <summary>Better than what is worn.</summary>
    public bool IsBetter { get; set => _frame.IsBetter = (field = value) && !IsDragged; }
    public bool IsHovered { get; private set; }

    public Item? Item
    {
        get;
        set
        {
            var item = value is { Type: not ItemType.None } ? value : null;
            bool isOther = !Equals(field, item);
            // A drop moves what lies in the place, and that must be what the player has in the hand.
            if (isOther && IsDragged) GameLoop.Current.Pointer.CancelDrag();
            field = item;
            CanDrag = ToolTip.Enabled = field != null;
            Show();
            if (!isOther || !_isActiveItem) return;
            if (item == null) PointerExit();
            else
            {
                PointerEnter();
                // The pointer rests here already, and would not come again to ask what this is.
                if (IsHovered) ToolTip.Show();
            }
        }
    }

    public override bool TakesFocus => base.TakesFocus && Item != null;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (!CanBeUsed || pointer.Button == PointerButton.Middle) return;
        StopRoutines();
        if (pointer.Button == PointerButton.Right) OpenMenu();
        else if (ScreenManager.IsPortrait)
        {
            if (Clock.RealTime - _pressed < LongestTap) OpenMenu();
        }
        else if (pointer.ClickCount == 2) DoMostLikely();
        else if (pointer.ClickCount == 1 && Clock.RealTime - _pressed < LongestTap) Run(OpenMenuLater());
    }

    public override bool OnKey(RawInput.KeyDown key)
    {
        if (key.Key is not (Key.Return or Key.Space) || key.Modifiers != KeyModifiers.None || !GameLoop.Current.Focus.IsVisible || !CanBeUsed)
            return false;
        if (!key.IsRepeat) OpenMenu();
        return true;
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        IsHovered = true;
        if (Item != null && !IsAnyDragged) PointerEnter();
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        IsHovered = false;
        if (Item != null && !IsAnyDragged) PointerExit();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        _pressed = Clock.RealTime;
    }

    public override void OnSelect()
    {
        base.OnSelect();
        _isChosenByKeys = GameLoop.Current.Focus.IsVisible && Item != null;
        if (!_isChosenByKeys) return;
        PointerEnter();
        ToolTip.Show();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        // A press on another thing deselects this one when the other is the active item already.
        if (!_isChosenByKeys || IsHovered || Item == null) return;
        PointerExit();
        ToolTip.Hide();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        ResetItem();
        IsHovered = false;
        if (_isActiveItem) PointerExit();
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static bool IsAnyDragged => MostRecentlyDragged.Alive() is { IsDragged: true };
    private bool CanBeUsed => Item != null && (CanDrag || ItemHelper.IsOwnedByPlayer(Item, Model, checkCompanions: true));
    /// <summary>It is for sale, or worn, so that whoever takes it needs room for it.</summary>
    private bool ComesToBackpack => Area is DragDropArea.WeaponShop or DragDropArea.MagicShop || Area.IsEquipment();
    private OpenItemContextMenuAction Menu => new(Area, SlotNumber, Item!);

    private IEnumerator<Wait> OpenMenuLater()
    {
        yield return Wait.RealSeconds(SecondClick);
        if (CanBeUsed) OpenMenu();
    }

    protected virtual void OpenMenu()
    {
        ToolTip.Hide();
        if (ScreenManager.IsPortrait) ItemCompareMenu.Open(Area, SlotNumber, Item!);
        else if (Menu.HasEntries) Menu.Execute();
        else if (ComesToBackpack) TellThatBackpackIsFull();
    }

    /// <summary>Where nothing is likely, the menu tells what else there is.</summary>
    private void DoMostLikely()
    {
        if (Menu.MainAction is { } action) action();
        else if (ComesToBackpack) TellThatBackpackIsFull();
        else OpenMenu();
    }

    private void TellThatBackpackIsFull() =>
        FloatingTextManager.CreateLocalized(Node, "floating_error_no_backspace_free")?.Text.Color = ColorProvider.FontColors.Red;

    private void PointerEnter()
    {
        _isActiveItem = true;
        if (CanDrag) CursorManager.SetGrab();
        else CursorManager.SetHand();
        EventBus.Instance?.OnActiveItemChanged(Item, Area, SlotNumber);
    }

    private void PointerExit()
    {
        _isActiveItem = false;
        CursorManager.SetDefault();
        EventBus.Instance?.OnActiveItemChanged(null, DragDropArea.None, SlotNumber);
    }

    /// <summary>The thing as it lies in its place.</summary>
    private void Show()
    {
        _frame.Rarity = Rarity.Of(Item);
        IsBetter = false;
        ShowPlace();
        if (Item == null) return;
        ItemSprites.LoadItem(_frame.Picture, Item.Identifier);
        if (Item.HasGem) ItemSprites.LoadGem(_gem, Item.Socket);
        if (Item.HasRune) SpriteProvider.SetRuneSprite(_rune, (RuneAttributeType)Item.AttributeTypes[2]);
    }

    /// <summary>While the thing is in the hand its place is empty, but for the rest of a stack.</summary>
    private void ShowPlace()
    {
        bool isShown = Item != null && !IsDragged;
        (_frame.IsFilled, _frame.IsBetter) = (isShown || Item != null && ItemCount > 1, isShown && IsBetter);
        _socket.Shown = isShown && Item is { HasSocket: true };
        _gem.Shown = isShown && Item is { HasGem: true };
        _rune.Shown = isShown && Item is { HasRune: true };
        UpdateUpgradeButton();
    }

    private void UpdateUpgradeButton() => _upgrade.Shown = Item != null && !IsDragged && CanBeUpgraded(Item);

    /// <summary>The blacksmith could improve it, and the player could pay him.</summary>
    private static bool CanBeUpgraded(Item item) => Model.Blacksmith.CanPerformAction(item, BlacksmithAction.AttributeUpgrade)
        && Model.Ressources.CanAffordAttributeUpgrade(item) && ItemHelper.IsOwnedByPlayer(item, Model, checkCompanions: true);

    private void OnUpgradeClicked() => ItemActionHelper.OpenBlacksmith(Item!, Area, SlotNumber, DragDropArea.BlacksmithUpgradeItem);
}
