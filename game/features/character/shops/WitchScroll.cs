/*
 * A button for one scroll, which shows whether it is written and already used, and asks before it
 * is read. Show must run first, as it sets the scroll that the texts and the dialog rely on. A
 * click opens a dialog with the price, and only its OK calls the read action with the scroll's
 * number.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>An enchantment that the witch has written down. She reads it to what somebody wears, for gold.</summary>
internal sealed class WitchScroll : VantorButton
{
    private const float Size = 92;

    private readonly SlotFrame _frame = new(Size, Sign.Lock);
    private readonly ToolTip _tip = new() { DynamicMode = false, Offset = new(0, Size / 2 + 8) };
    private readonly Icon _done = new(Sign.Check, 36);
    private readonly Action<int> _read;
    private readonly int _index;
    /// <summary>
    /// Null until the first Show; TextID and Written must not be used before.
    /// </summary>
    private Scroll? _scroll;

    /// <param name="read">Gets the number of the scroll, from 1.</param>
    public WitchScroll(int index, Action<int> read)
    {
        (_index, _read, Transition) = (index, read, Transition.None);
        this.With(_frame.Fill(), _done.At(Size - 40, Size - 40).Hidden()).Sized(Size, Size);
        Node.Add(_tip);
        this.OnClick(Ask);
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>
    /// Worked out at each call, so the price and its marking follow the coins that the player has
    /// at that moment.
    /// </summary>
    private static string PriceText =>
        ResourceLocaHelper.ToGoldCostNumberString(Model.MagicShop.WitchPrice, Model.Ressources.Coins >= Model.MagicShop.WitchPrice);
    private string TextID => ItemLocaHelper.ItemNameTextID(new ItemIdentifier(ItemType.Scroll, _scroll!.PicIndex));
    private string Written => TimeLocaHelper.LocalizeDate(Server.UnixTimeStampToDateTime(_scroll!.CookDate + Model.Server.ServerTimeDelta));

    /// <param name="worn">Of whoever wears what is enchanted.</param>
    /// <param name="canWear">Companions trust her with their weapon and their gloves only.</param>
    public void Show(Scroll scroll, Inventory worn, bool canWear)
    {
        _scroll = scroll;
        // A CookDate of 0 means not yet written: the frame stays plain and empty, the button is
        // off and the tip says so.
        bool isWritten = scroll.CookDate > 0, isEnchanted = worn.IsEnchanted(scroll.Type);
        _frame.Rarity = isWritten ? Rarity.Quest : Rarity.Plain;
        _frame.IsFilled = isWritten;
        _done.Shown = isWritten && isEnchanted;
        if (isWritten) ItemSprites.LoadItem(_frame.Picture, new ItemIdentifier(ItemType.Scroll, scroll.PicIndex));
        // All four must hold: the scroll is written, the worn item is not enchanted yet, there is
        // an item of that type, and the wearer may have it enchanted.
        Interactable = isWritten && !isEnchanted && !worn.IsEmpty(scroll.Type) && canWear;
        // The tip keeps the two flags from this call, so a new state shows only after the next
        // Show, whereas the price is read when the tip asks for it.
        _tip.GetText = () => !isWritten ? LocaProvider.Localize("witch_not_written")
            : $"{LocaProvider.Localize(TextID, LocaSettings.FirstPart).MakeWhite()}\n{LocaProvider.Localize(TextID, LocaSettings.SecondPart)}\n"
                + (isEnchanted ? LocaProvider.Localize("witch_item_is_enchanted") : LocaProvider.Localize("witch_enchantment_price", PriceText));
    }

    /// <summary>
    /// Takes the picture that Show loaded into the frame, so the dialog shows the same scroll as
    /// the button.
    /// </summary>
    private void Ask() => new OpenDialogAction(new DialogScreenProperties
    {
        Title = LocaProvider.Localize(TextID, LocaSettings.FirstPart), ContentTextID = "witch_scroll_dialog", ForceShowCancelButton = true,
        OKAction = () => _read(_index), OkTextID = "witch_enchant", Price = Price.Coins(Model.MagicShop.WitchPrice), Picture = _frame.Picture.Sprite,
        ContentTextValues = [LocaProvider.Localize(TextID, LocaSettings.SecondPart), Written]
    }).Execute();
}
