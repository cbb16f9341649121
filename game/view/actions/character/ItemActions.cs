namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Takes a thing from one place to another, which can mean to wear, buy, sell or use it. The server decides.</summary>
/// <param name="targetItem">What lies there now.</param>
public sealed class MoveItemAction(DragDropArea sourceArea, int sourceSlot, Item sourceItem, DragDropArea targetArea, int targetSlot = 0,
    Item? targetItem = null) : AUIAction
{
    private const int AttributionLevel = 10;
    private const int LastEgg = 30;

    private readonly bool _isUsed = targetArea is DragDropArea.Backpack or DragDropArea.FortressChest && IsUsedAtOnce(sourceItem.Type);

    /// <summary>Runs when the server has agreed.</summary>
    public Action? MoveAction { get; set; }
    /// <inheritdoc cref="MoveAction"/>
    public Action<Response>? AfterMoveAction { get; set; }

    /// <summary>A thing that is on its way already is not sent again, however often the player clicks.</summary>
    public override bool CanExecute =>
        base.CanExecute && !ARequest.Requests.Any(request => request is PlayerItemMoveRequest move && move.Source == (sourceArea, sourceSlot));

    /// <summary>These are never put away but used, wherever they are dropped.</summary>
    public static bool IsUsedAtOnce(ItemType type) => type
        is ItemType.Egg or ItemType.Key or ItemType.Hourglass or ItemType.Album or ItemType.Doll or ItemType.Heart or ItemType.NewWheel;

    private DragDropArea TargetArea => _isUsed ? DragDropArea.Inventory : targetArea;

    protected override void DoExecute()
    {
        if (targetArea is DragDropArea.SmartEquip or DragDropArea.UseWithBlacksmith)
        {
            var flags = targetArea == DragDropArea.SmartEquip ? ItemContextMenuFlags.UseAndEquip : ItemContextMenuFlags.Blacksmith;
            new OpenItemContextMenuAction(sourceArea, sourceSlot, sourceItem, flags).Execute();
            return;
        }
        new PlayerItemMoveRequest(sourceArea, sourceSlot, TargetArea, _isUsed ? 0 : targetSlot,
            sourceItem)
        { ResponseAction = HandleMoveItemResponse }.Execute();
    }

    private void HandleMoveItemResponse(Response response)
    {
        if (!response.Success) return;
        EventBus.Instance?.OnItemDropped(sourceItem, TargetArea);
        MoveAction?.Invoke();
        if (!_isUsed && targetItem is { HasSocket: true, HasGem: false } && sourceItem.Type == ItemType.Gem && TargetArea.IsEquipment()
            && TargetArea != DragDropArea.Doll)
        {
            Play(SoundPaths.Socket);
            return;
        }
        if (sourceItem.Type == ItemType.Album && IsPutOn(sourceArea, DragDropArea.MagicShop)
            && GameModel.Players.Own.Character.Level == AttributionLevel)
            TrackAttributionCommand.ForEarlyPurchase("scrapbook").Execute();
        if (Sound is { } sound) Play(sound);
        AfterMoveAction?.Invoke(response);
    }

    private string? Sound
    {
        get
        {
            if (sourceItem.IsPotion && TargetArea == DragDropArea.Inventory) return SoundPaths.Drink;
            if (sourceItem.Type == ItemType.Album && IsPutOn(sourceArea, DragDropArea.MagicShop)) return SoundPaths.MoveItem;
            if (sourceItem.Type == ItemType.Doll && IsPutOn(sourceArea, DragDropArea.WeaponShop)) return SoundPaths.MoveItem;
            if (sourceArea != TargetArea && (IsShop(sourceArea) || IsShop(TargetArea))) return SoundPaths.Sale;
            if ((int)TargetArea is >= 200 and <= 220) return SoundPaths.Blacksmith;
            return TargetArea == DragDropArea.Pets && sourceItem is { Type: ItemType.Egg, RawPicIndex: <= LastEgg } ? null : SoundPaths.MoveItem;
        }
    }

    private bool IsPutOn(DragDropArea from, DragDropArea shop) =>
        TargetArea == DragDropArea.Inventory && (from == shop || from is DragDropArea.Backpack or DragDropArea.FortressChest);

    private static bool IsShop(DragDropArea area) => area is DragDropArea.WeaponShop or DragDropArea.MagicShop;

    private static void Play(string sound) => SoundPlayer.LoadAndPlay(sound, SoundType.Effect, singleInstance: sound == SoundPaths.Blacksmith);
}

/// <summary>Everything that can be done with a thing where it lies.</summary>
public sealed class OpenItemContextMenuAction(DragDropArea area, int slot, Item item, ItemContextMenuFlags flags = ItemContextMenuFlags.All)
    : AContextMenuAction
{
    private readonly ItemContextMenuHelper _actions = new(area, slot, item, flags);

    protected override Item? Item { get; } = item;

    /// <summary>What a double click does: the same as to drag the thing where it belongs.</summary>
    public Action? MainAction => _actions.MainAction;

    public bool HasEntries => _actions.GetItemActions().Any();

    protected override IEnumerable<ContextEntry> Entries => _actions.GetItemActions();
}
