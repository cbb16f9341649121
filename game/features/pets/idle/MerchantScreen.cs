/*
 * Lets the player choose one of the merchant's offers and buy it through a confirmation dialog.
 * Buttons, item types and prices belong together by slot, counted from 0. Opening the screen or a
 * change in ArenaManager refills the buttons, and clicks and arrow keys go through
 * CurrentSelected, whose setter redraws the selection. OnBuyClicked then prepares the request that
 * the dialog sends on confirmation.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The travelling merchant and his three offers for the band.</summary>
public sealed class MerchantScreen : AHZScreen<NullScreenProperties>
{
    /// <summary>
    /// Nothing lies outside the slots, so comparing it with a slot number selects no button.
    /// </summary>
    private const int Offers = 3, Nothing = -1;

    private static readonly ContentIdentifier Portrait =
        ContentIdentifierHelper.Picture("idlegame/idlegamemerchantportrait", "hz_idle_game_merchant_portrait");

    private readonly Speaker _merchant = new() { Name = { TextID = "idle_game_merchant_name" }, Words = { TextID = "idle_game_merchant_text" } };
    private readonly MaterialPool _pool = new(MaterialProvider.Glint), _platinPool = new(MaterialProvider.Glint) { GlintSpeed = 0.7f };
    private readonly MerchantItemButton[] _merchantItems;
    private readonly MainButton _buyButton = new("buy");

    /// <summary>
    /// The pools are field initialisers and thus exist before this runs. Each click handler keeps
    /// the slot number of its own button.
    /// </summary>
    public MerchantScreen() => _merchantItems =
        [.. Enumerable.Range(0, Offers).Select(slot => new MerchantItemButton(_pool, _platinPool).OnClick(() => OnPackageClicked(slot)))];

    public override ScreenType Type => ScreenType.Merchant;

    /// <summary>
    /// The initial value goes straight to the backing field without calling the setter, so
    /// ShowSelection does not run before the constructor has made the buttons.
    /// </summary>
    public int CurrentSelected
    {
        get;
        set
        {
            field = value;
            ShowSelection();
        }
    } = Nothing;

    protected override NavigationSection NavigationSection => NavigationSection.Arena;

    /// <summary>
    /// OnOpenScreen and the buttons fetch these with GetContent, so they are named here to be
    /// loaded ahead.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Portrait, ContentIdentifierHelper.GetIdentifier(typeof(IdleGameShopSprites))];

    private ArenaManager Manager => GameModel.ArenaManager;

    protected override Node BuildLayout()
    {
        Node.Add(_pool);
        Node.Add(_platinPool);
        return Dialog.Large("idle_game_merchant", [new Columns([.. _merchantItems.Select(item => item.Node)])], _buyButton.OnClick(OnBuyClicked))
            .SpokenBy(_merchant);
    }

    protected override void RegisterEvents() => Listen(Manager, OnIdleGameChanged);

    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _merchant.Face.Sprite = ContentManager.GetContent<Sprite>(Portrait);
        OnIdleGameChanged();
        // Drops the selection of an earlier visit. The setter also switches the buy button off
        // until an offer is chosen.
        CurrentSelected = Nothing;
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Left)) Left();
        if (Keys.WentUp(Key.Right)) Right();
        if (IsConfirmed) OnBuyClicked();
    }

    /// <summary>
    /// Offers is added before the remainder is taken, as C# keeps the sign: from slot 0 it is (0 +
    /// 3 - 1) % 3 = 2, the last one.
    /// </summary>
    private void Left() => CurrentSelected = (CurrentSelected + Offers - 1) % Offers;

    /// <summary>
    /// With nothing selected, -1 + 1 gives slot 0. Sold slots are not skipped; ShowSelection keeps
    /// them from being bought.
    /// </summary>
    private void Right() => CurrentSelected = (CurrentSelected + 1) % Offers;

    private void OnPackageClicked(int index) => CurrentSelected = index;

    private void OnIdleGameChanged()
    {
        foreach (var (slot, item) in _merchantItems.Index())
        {
            // Lists shorter than the row of buttons yield default values instead of an exception.
            // The type is needed first, as it tells whose income raise to look up.
            var type = Manager.MerchantItems.ElementAtOrDefault(slot);
            item.SetItemType(type, Manager.MoneyUpgrade.ElementAtOrDefault(MerchantItemButton.PlayerOf(type)));
            item.SetMushrooms(Manager.MerchantItemPrices.ElementAtOrDefault(slot));
        }
        // The selected offer may have just been sold, so the buy button has to be judged again by
        // the new types.
        ShowSelection();
    }

    private void ShowSelection()
    {
        foreach (var (slot, item) in _merchantItems.Index()) item.Selected = slot == CurrentSelected;
        // The first test guards the array access, since Nothing would be an index of -1.
        _buyButton.Interactable = CurrentSelected != Nothing && _merchantItems[CurrentSelected].Type != MerchantItemType.None;
    }

    private void OnBuyClicked()
    {
        // The confirm key comes here without passing through the button. An interactable button
        // also means that CurrentSelected is a real slot.
        if (!_buyButton.IsInteractable) return;
        var (offer, price) = (_merchantItems[CurrentSelected], Manager.MerchantItemPrices.ElementAtOrDefault(CurrentSelected));
        // The request is built now, with the slot, type and price of this moment, and only its
        // Execute waits for the confirmation. Slots are sent counting from 1, so slot 0 goes out
        // as 1. Cancelling opens the merchant again.
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "idle_game_merchant",
            ContentTextID = "idle_game_upgrade_confirmation_text",
            ContentTextValues = [offer.Title, offer.Detail],
            Picture = offer.ItemIcon,
            OkTextID = "buy",
            Price = Price.Mushrooms(price),
            OKAction = new IdleMerchantBuyRequest(CurrentSelected + 1, offer.Type, price).Execute,
            CancelAction = new OpenMerchantCommand().Execute
        }).Execute();
    }
}
