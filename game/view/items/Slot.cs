using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A place for one thing. What is dropped on it is moved there, when the server agrees.</summary>
public class Slot : Component, IPointerDrop, IHitArea
{
    private static readonly SKColorF Closed = new(1, 1, 1, 0.35f);

    private readonly SlotFrame _frame;
    private readonly Image _light = Artwork.Frame("focus").Fill(-8).Hidden();
    private readonly Image _gold = Artwork.Frame("gold_frame").Fill(-7).Hidden();
    private readonly Icon _lock;

    /// <param name="empty">The sign of what belongs here.</param>
    public Slot(float size, Sign? empty = null)
    {
        _frame = new SlotFrame(size, empty);
        _lock = new Icon(Sign.Lock, size * 0.36f) { IsFaded = true }.Hidden();
        DragItem = new DraggableItem(_frame, size);
        _gold.PixelsPerUnitMultiplier = 2.2f;
        this.With(_gold, _frame.Fill(), _lock, _light, DragItem.Fill()).Sized(size, size);
    }

    public DragDropArea Area { get; set; }
    /// <summary>From 1, as the server counts the places of an area.</summary>
    public int SlotNumber { get; set; }
    /// <summary>What belongs here.</summary>
    public ItemType ItemType { get; set; }
    public bool CanDrop { get; set; } = true;
    public DraggableItem DragItem { get; }
    public Item? Item => DragItem.Item;
    /// <summary>Stands here while nothing else does.</summary>
    public Image Empty => _frame.Empty;

    /// <summary>A thing can go here, or is the one that is looked at.</summary>
    public bool Highlighted { get => _light.Node.ActiveSelf; set => _light.Shown = value; }

    /// <summary>Its owner has the golden frame.</summary>
    public bool IsGolden { set => _gold.Shown = value; }

    /// <summary>The place is there; others wait until the player has earned them.</summary>
    public virtual bool Active
    {
        get;
        set
        {
            field = value;
            _frame.Tint = value ? SKColors.White : Closed;
            _lock.Shown = !value;
        }
    } = true;

    public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);

    /// <param name="equippedClass">Of the wearer, where the thing is worn.</param>
    public void Setup(int number, Item? item, DragDropArea area, Class equippedClass = Class.None, bool showPrice = true)
    {
        (Active, SlotNumber, Area) = (true, number, area);
        DragItem.Item = item;
        if (Item is { } thing)
        {
            ItemToolTipHelper.SetItemToolTip(DragItem.ToolTip, GameModelManager.CurrentGameModel, thing, equippedClass, showPrice,
                compare: !ScreenManager.IsPortrait);
            DragItem.IsBetter = ItemWorth.IsBetter(thing, GameModelManager.CurrentGameModel);
        }
        DragItem.ToolTip.UpdateText();
    }

    /// <summary>Somebody else would wear it now.</summary>
    public void CompareAgain()
    {
        DragItem.ToolTip.SetDirty();
        DragItem.ToolTip.UpdateText();
    }

    /// <summary>Nothing lies here, and nothing can.</summary>
    public void Close()
    {
        DragItem.Item = null;
        Active = false;
        var tip = DragItem.ToolTip;
        (tip.Enabled, tip.ToolTipTextID, tip.IndexSelection, tip.GetValues) = (true, "slot_closed", null, null);
    }

    public void OnDrop(PointerEvent pointer)
    {
        if (Active && CanDrop && DraggableItemHelper.GetDraggableItem(pointer) is { } source && IsValidOperation(source)) MoveItem(source);
    }

    public static bool IsValidOperation(DraggableItem source) => source is { CanDrag: true, Item: not null };

    public virtual void MoveItem(DraggableItem source)
    {
        if (!ShowSocketDialog(source, tryAddSocket: true)) MoveItem(source, Area, SlotNumber);
    }

    protected void MoveItem(DraggableItem source, DragDropArea targetArea, int targetSlot)
    {
        bool staysInShop = source.Area == targetArea && targetArea is DragDropArea.WeaponShop or DragDropArea.MagicShop;
        if (source.Item != null && !staysInShop && source.Slot != this)
            new MoveItemAction(source.Area, source.SlotNumber, source.Item, targetArea, targetSlot, Item).Execute();
    }

    /// <summary>A gem that is set stays there until the blacksmith breaks it out, so the player is asked first.</summary>
    public bool ShowSocketDialog(DraggableItem source, bool tryAddSocket)
    {
        if (source.Item is not { Type: ItemType.Gem } || Item is not { } jewel || !Area.IsEquipment() || !jewel.Type.IsEquippable()) return false;
        EventBus.Instance?.OnActiveItemChanged(null, DragDropArea.None, 0);
        if (tryAddSocket && !jewel.HasSocket && GameModelManager.CurrentGameModel.Blacksmith.CanPerformAction(jewel, BlacksmithAction.SocketUpgrade))
        {
            ItemActionHelper.OpenBlacksmith(jewel, Area, SlotNumber, DragDropArea.BlacksmithAddSocket,
                onSuccess: () => ShowSocketDialog(source, tryAddSocket: false));
            return true;
        }
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "item_socketing_confirmation_title", ContentTextID = "item_socketing_confirmation_text", ForceShowCancelButton = true,
            Picture = source.Image.Sprite, OKAction = () => MoveItem(source, Area, SlotNumber)
        }).Execute();
        return true;
    }
}
