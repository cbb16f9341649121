/*
 * Lets an item be dropped on a deed instead of on a place. The area given to the constructor picks
 * sign, caption and texts from the table, and later decides both what is accepted and what
 * happens. SetForItem is called whenever another item becomes active and sets CanDrop with the
 * look that goes with it; MoveItem then carries out the drop. Deeds that give the item away pass
 * through Confirm first, the others act at once.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// Stands for something that can be done with an item. It lights up for the item under the finger, and does it when that is dropped.
/// </summary>
internal sealed class ItemActionSlot : Slot, IPointerOver
{
    private const float DropHoveredAlpha = 1, DropNotHoveredAlpha = 0.65f, IdleAlpha = 0.45f, CaptionWidth = 1.33f;

    /// <summary>
    /// Area is the key for the sign and for the question in Confirm, so an area without an entry
    /// here makes the constructor throw. Deed serves as tooltip, and in Confirm as title and button
    /// text.
    /// </summary>
    private static readonly Dictionary<DragDropArea, (Sign Sign, string Caption, string Deed)> Actions = new()
    {
        [DragDropArea.Backpack] = (Sign.Backpack, "backpack_title", "pocket"),
        [DragDropArea.SmartEquip] = (Sign.Hero, "use", "item_action_use_hint"),
        [DragDropArea.Toilet] = (Sign.Toilet, "item_action_toilet", "throw_in_toilet"),
        [DragDropArea.Witch] = (Sign.Witch, "item_action_witch", "give_to_witch"),
        [DragDropArea.UseWithBlacksmith] = (Sign.Smithy, "item_action_smith", "item_action_smith_hint"),
        [DragDropArea.WeaponShop] = (Sign.Sell, "sell", "sell"),
        [DragDropArea.Dump] = (Sign.Bin, "give_away", "give_away")
    };

    private readonly Icon _icon;
    private readonly Label _caption;
    private readonly Image _dropIndicator = Artwork.Frame("focus").Fill(-8).Hidden();

    public ItemActionSlot(DragDropArea area, float size) : base(size)
    {
        var (sign, caption, deed) = Actions[Area = area];
        _icon = new Icon(sign, size * 0.66f);
        _caption = new Label(caption, size > 150 ? Sizes.Heading : Sizes.Note).Centered();
        // The caption is wider than the slot and centred beneath it. At size 108 it is 143.64 wide
        // and begins at 108 * (1 - 1.33) / 2 = -17.82, which still fits a pitch of 146 between
        // neighbours.
        this.With(_icon, _dropIndicator, _caption.At(size * (1 - CaptionWidth) / 2, size, size * CaptionWidth, size * 0.34f));
        (DragItem.ToolTip.ToolTipTextID, Active) = (deed, true);
    }

    public override bool Active
    {
        get => base.Active;
        set
        {
            // Icon, caption and indicator must exist before Active is set, which is why the
            // constructor does it last.
            base.Active = _icon.Shown = DragItem.ToolTip.Enabled = value;
            _caption.Role = value ? Role.Text : Role.Disabled;
            // Clears whatever was marked for the previous item, so a change of Active has to be
            // followed by another SetForItem if an item is still in hand.
            SetForItem(null, GameModelManager.CurrentGameModel);
        }
    }

    public void SetForItem(Item? item, GameModel model)
    {
        // An empty place may be handed over as an item of type None, which counts the same as
        // null.
        bool hasItem = item is { Type: not ItemType.None };
        // The order matters: Takes is reached only with a real item, and an inactive place refuses
        // before any rule is asked.
        CanDrop = _dropIndicator.Shown = Active && hasItem && Takes(item!, model);
        _dropIndicator.Color = new(1, 1, 1, DropNotHoveredAlpha);
        // The icon fades only when there is an item and it is refused. With nothing in hand it
        // stays at full strength.
        _icon.Color = new(1, 1, 1, hasItem && !CanDrop ? IdleAlpha : 1);
    }

    /// <summary>
    /// Changes the strength of the frame and not whether it is seen; that stays with SetForItem.
    /// </summary>
    public void OnPointerEnter(PointerEvent pointer) => _dropIndicator.Color = new(1, 1, 1, DropHoveredAlpha);
    public void OnPointerExit(PointerEvent pointer) => _dropIndicator.Color = new(1, 1, 1, DropNotHoveredAlpha);

    public override void MoveItem(DraggableItem source)
    {
        // Read at once, because the confirmed deeds run later, when the source may already hold
        // something else. The source must carry an item.
        var (area, slot, item) = (source.Area, source.SlotNumber, source.Item!);
        switch (Area)
        {
            case DragDropArea.Backpack:
                // With no free place in the backpack the drop has no effect.
                if (GameModelManager.CurrentGameModel.Players.Own.OwnInventory.TryGetFreeBackpackSlot(out var freeArea, out int freeSlot))
                    MoveItem(source, freeArea, freeSlot);
                break;
            case DragDropArea.WeaponShop or DragDropArea.Dump:
                // Selling and giving away run the same move to the shop; they differ in the text
                // of the question and in which items Takes lets through.
                Confirm(source, new MoveItemAction(area, slot, item, DragDropArea.WeaponShop).Execute);
                break;
            case DragDropArea.Witch:
                Confirm(source, () => ItemActionHelper.ThrowIntoCauldron(area, slot));
                break;
            case DragDropArea.Toilet:
                Confirm(source, () => ItemActionHelper.ThrowIntoToilet(area, slot, item));
                break;
            default:
                // Using, equipping and the blacksmith go to the base slot without a question.
                base.MoveItem(source);
                break;
        }
    }

    private bool Takes(Item item, GameModel model) => Area switch
    {
        DragDropArea.Backpack => !model.Players.Own.OwnInventory.InventoryFull,
        DragDropArea.WeaponShop => ItemActionHelper.CanSell(item),
        DragDropArea.Witch => ItemActionHelper.CanThrowIntoCauldron(item, model),
        DragDropArea.Toilet => ItemActionHelper.CanFlush(item, model),
        DragDropArea.Dump => ItemActionHelper.CanDrop(item),
        DragDropArea.SmartEquip => ItemActionHelper.CanUseOrEquip(item),
        _ => IsForBlacksmith(item, model)
    };

    /// <summary>What is worn is neither taken apart nor robbed of its gem.</summary>
    private static bool IsForBlacksmith(Item item, GameModel model)
    {
        // One possible deed is enough. An attribute upgrade must also be affordable, while the
        // other three are judged by the blacksmith alone. An item that can only be dismantled is
        // thus taken from the backpack and refused while it is worn.
        return (Can(BlacksmithAction.AttributeUpgrade) && model.Ressources.CanAffordAttributeUpgrade(item)) || Can(BlacksmithAction.SocketUpgrade)
            || (!ItemHelper.IsEquipped(item, model) && (Can(BlacksmithAction.Dismantling) || Can(BlacksmithAction.GemExtraction)));

        bool Can(BlacksmithAction action) => model.Blacksmith.CanPerformAction(item, action);
    }

    /// <summary>
    /// Nothing happens to the item until the player agrees: the deed is handed to the dialog as its
    /// OKAction. The cancel button is forced and the dialog is marked as destroying.
    /// </summary>
    private void Confirm(DraggableItem source, Action then)
    {
        string deed = Actions[Area].Deed;
        string item = ItemLocaHelper.GetLocalizedName(
            GameModelManager.CurrentGameModel, source.Item!, showAttributes: true, showPrice: true, showEpicSubtitle: true);
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = deed, OkTextID = deed, Picture = source.Image.Sprite, ForceShowCancelButton = true, Destroys = true, OKAction = then,
            // The colours of an item's description are made for dark ground, and its columns for a tooltip.
            Message = $"{LocaProvider.Localize("generic_confirmation_text")}<br><br>{InInk(item)}"
        }).Execute();
    }

    /// <summary>
    /// The space goes in before the end tags are removed, so that the words on both sides of a tag
    /// do not run together: "Strength&lt;end=40&gt;12" becomes "Strength 12".
    /// </summary>
    private static string InInk(string text) => text.RemoveTags("color").Replace("<end=", " <end=").RemoveTags("end").TrimEnd();
}
