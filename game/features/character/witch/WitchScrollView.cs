/*
 * Shows one written scroll as a button and asks before any gold is spent. The screen fills in the
 * flags, the price and the area and sets Scroll last, which draws the view and renews its tooltip.
 * A click opens a dialog, and only its OK raises OnClickedEvent, with the index and the area that
 * the screen needs for its command. The view itself changes nothing in the game model.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>An enchantment that the witch has written down. It shows the kind of item that she reads it to, for gold.</summary>
public sealed class WitchScrollView : VantorButton
{
    private static readonly SKColorF OutOfReach = new(0.6f, 0.56f, 0.56f);

    private readonly Image _paper = new(), _kind = new() { PreserveAspect = true };
    private readonly Icon _done;

    public WitchScrollView(float size)
    {
        Transition = Transition.None;
        // All measures are shares of the size. At 114 the check is about 52 wide and starts at
        // about 62, so it ends at the right edge of the scroll.
        _done = new Icon(Sign.Check, size * 0.46f);
        ToolTip = new ToolTip { DynamicMode = false, Offset = new(0, size / 2 + 8), GetText = Describe };
        this.With(_paper.Fill(3), _kind.Fill(size * 0.16f), _done.At(size * 0.54f, size * 0.52f)).Sized(size, size);
        Node.Add(ToolTip);
        this.OnClick(Confirm);
    }

    public event Action<int, DragDropArea>? OnClickedEvent;

    /// <summary>From 1.</summary>
    public int Index { get; init; }
    /// <summary>Where the item is worn.</summary>
    public DragDropArea Area { get; set; }
    public long EnchantmentPrice { get; set; }
    public bool HasEnchantedItem { get; set; }
    public bool HasItemInInventory { get; set; }
    public ToolTip ToolTip { get; }
    public Sprite Sprite { set => _paper.Sprite = value; }

    /// <summary>Set last: it draws the view from all the rest.</summary>
    public Scroll? Scroll
    {
        get;
        set
        {
            field = value;
            // A null is kept, but the old picture stays; the screen hides such a view instead of
            // clearing it.
            if (value == null) return;
            ItemSprites.LoadItem(_kind, WitchScreen.ExampleOf(value.Type));
            _done.Shown = HasEnchantedItem;
            // An enchanted item keeps full colour although its scroll cannot be clicked. Only
            // scrolls that are of no use to this wearer are dimmed.
            _paper.Color = _kind.Color = Interactable || HasEnchantedItem ? SKColors.White : OutOfReach;
            UpdateToolTip();
        }
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;

    /// <summary>
    /// Needs a Scroll, as do Title, Effect and CookDate, which is why Describe checks for null
    /// before it uses them.
    /// </summary>
    private ItemIdentifier Identifier => new(ItemType.Scroll, Scroll!.PicIndex);
    private string Title => LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(Identifier), LocaSettings.FirstPart);
    private string Effect => LocaProvider.Localize(ItemLocaHelper.ItemNameTextID(Identifier), LocaSettings.SecondPart);
    private string CookDate => TimeLocaHelper.LocalizeDate(Model.Server.ToWallClock(Scroll!.CookDate));

    private string PriceText => LocaProvider.Localize("witch_enchantment_price",
        ResourceLocaHelper.ToGoldCostNumberString(EnchantmentPrice, Model.Ressources.Coins >= EnchantmentPrice));

    private void UpdateToolTip()
    {
        // The tooltip keeps its text until it is marked as dirty; after that UpdateText fetches it
        // again through Describe.
        ToolTip.SetDirty();
        ToolTip.UpdateText();
    }

    private string Describe()
    {
        if (Scroll == null) return "";
        string offer = HasEnchantedItem ? LocaProvider.Localize("witch_item_is_enchanted") : PriceText;
        string text = LocaProvider.Localize("witch_scroll_popup", Title.MakeWhite().Bold(), Effect, CookDate, offer);
        // If the scroll is blocked, the item is not enchanted and yet something is worn, the only
        // reason left is that companions may not have this type. Otherwise nothing is worn in that
        // place.
        return Interactable || HasEnchantedItem ? text
            : $"{text}\n{LocaProvider.Localize(HasItemInInventory ? "witch_not_for_companions" : "witch_nothing_worn")}";
    }

    private void Confirm()
    {
        // Held in a local, so that the OK action remembers the price that the dialog showed even
        // if EnchantmentPrice changes while it is open.
        long price = EnchantmentPrice;
        new OpenDialogAction(new DialogScreenProperties
        {
            Title = Title, ContentTextID = "witch_scroll_dialog", ContentTextValues = [Effect, CookDate], Picture = _kind.Sprite,
            OkTextID = "witch_enchant", Price = Price.Coins(price), OKAction = () => OnOkClicked(price), ForceShowCancelButton = true
        }).Execute();
    }

    /// <summary>She has a new price every day, and whoever was asked about the old one is asked again.</summary>
    private void OnOkClicked(long agreedPrice)
    {
        // Agreed at 100 and now 120, the dialog opens again with 120. At the same or a lower price
        // the click goes through without a second question.
        if (EnchantmentPrice > agreedPrice) Confirm();
        else OnClickedEvent?.Invoke(Index, Area);
    }
}
