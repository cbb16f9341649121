/*
 * Sells the snacks on offer and keeps their cards in step with the models. A change in a model
 * only sets _isStale, and the next Frame redraws through UpdateState, which also runs on opening,
 * on refocus and when IsAsking changes. A click on a card goes through OnSnackClicked to a dialog,
 * whose OK sends the purchase. OnStartScreen has to give the cards their slots and sprites before
 * UpdateState fills them.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The stall with three snacks. Who lacks the tickets pays with mushrooms.</summary>
public sealed partial class GuildTournamentShopScreen : ALiftView
{
    private const int Slots = TournamentSave.Offers;
    private const double ComplaintPauseSeconds = 0.5;

    /// <summary>
    /// The time of the last complaint in each slot, not of the last click. The starting value lies
    /// so far back that the first complaint is not held up.
    /// </summary>
    private readonly double[] _lastSlotClickedTime = [double.MinValue, double.MinValue, double.MinValue];
    private bool _isStale;

    public override ScreenType Type => ScreenType.GuildTournamentShop;

    private static GTInteractionFrameSprites ShopSprites => ContentManager.GetContent<GTInteractionFrameSprites>()!;
    private IModel[] Heard => [Tournament, GameModel.Players.Own, GameModel.Ressources];

    protected override void RegisterEvents() => Array.ForEach(Heard, model => Listen(model, MarkStale));
    protected override void UnregisterEvents() { }

    public override void OnStartScreen()
    {
        (_shopBackground.Sprite, _specialOfferDisplay.Sprite) = (ShopSprites.ShopBackground, ShopSprites.SpecialOfferDisplay);
        for (int slot = 0; slot < Slots; slot++) _snackSelection[slot].Setup(slot, ShopSprites);
    }

    public override void OnOpenScreen() => UpdateState();
    public override void OnRefocusScreen() => UpdateState();

    /// <summary>One reply may change all that the stall listens to, and is drawn once.</summary>
    public override void Frame()
    {
        if (_isStale) UpdateState();
    }

    /// <summary>
    /// One currency has to cover the whole cost, as the two are not added up: a snack for 5 is out
    /// of reach with 3 tickets and 4 mushrooms.
    /// </summary>
    public bool CanBuySnack(GuildTournamentSnackPurchaseData data) => Tournament.Tickets >= data.Cost || GameModel.Ressources.Mushrooms >= data.Cost;

    public void OnSnackClicked(int slot)
    {
        // Clicks are dropped while a request is under way, so that no dialog opens on an offer
        // that the reply may change.
        if (IsAsking) return;
        var offer = Tournament.SnackPurchaseData[slot];
        if (CanBuySnack(offer)) AskToBuy(slot, offer);
        else if (Clock.GameTime - _lastSlotClickedTime[slot] > ComplaintPauseSeconds)
        {
            // Set only when a complaint is shown. If each click set it, steady clicking would keep
            // pushing the next complaint away.
            _lastSlotClickedTime[slot] = Clock.GameTime;
            FloatingTextManager.CreateLocalized(_snackSelection[slot], "floating_error_need_more_coins")?.Text.Color = ColorProvider.FontColors.Error;
        }
    }

    /// <summary>Buys what the player has agreed to. The server refuses when the offer has changed since.</summary>
    public void OnSnackPurchaseClicked(int slot, GuildTournamentSnackPurchaseData offer, GuildTournamentSnackCurrency currency) =>
        Ask(new GroupTournamentShopBuyRequest(slot, offer.Snack.Type, offer.Cost, currency), OnSnackPurchaseDone);

    public void OnNewGoodsClicked()
    {
        // The second click of a double click is dropped, so that it does not ask for yet another
        // set of snacks.
        if (!GameLoop.Current.Pointer.IsDoubleClick) Ask(new GroupTournamentShopRerollRequest());
    }

    /// <summary>
    /// The models do not tell of IsAsking, so without this call the button for new goods would keep
    /// its old state.
    /// </summary>
    protected override void OnAskingChanged() => UpdateState();

    private static void OnSnackPurchaseDone(Response response)
    {
        if (response.Success) SoundPlayer.LoadAndPlay(SoundPaths.FeedMediumPet, SoundType.Effect);
    }

    private void MarkStale() => _isStale = true;

    private void AskToBuy(int slot, GuildTournamentSnackPurchaseData offer)
    {
        // Tickets go first. The choice is made once and captured together with the offer, so the
        // currency shown in the dialog is the one sent, even if the number of tickets changes
        // while it is open.
        bool hasTickets = Tournament.Tickets >= offer.Cost;
        var currency = hasTickets ? GuildTournamentSnackCurrency.Tickets : GuildTournamentSnackCurrency.Mushrooms;
        var question = new GuildTournamentShopPurchaseDialogProperties
        {
            TitelTextID = "gt_shop_purchase_dialog_title",
            ContentTextID = GuildTournamentLocaHelper.GetSnackTitleTextID(offer.Snack.Type),
            OkTextID = "buy",
            Price = Price.Of(hasTickets ? Good.Tickets : Good.Mushrooms, offer.Cost),
            Picture = ShopSprites.Shopkeeper,
            ForceShowCancelButton = true,
            PurchaseData = offer,
            ShowWarningText = Tournament.ActiveSnack.IsActive,
            OKAction = () => OnSnackPurchaseClicked(slot, offer, currency)
        };
        new OpenDialogAction<GuildTournamentShopPurchaseDialogProperties>(ScreenType.GuildTournamentShopPurchaseDialog, question).Execute();
    }

    private void UpdateState()
    {
        _isStale = false;
        _specialOfferDisplay.Shown = Tournament.BonusEffectPower > 0;
        _dailyBonusText.Text = Tournament.BonusEffectPower.ToPercentString(signed: true);
        _specialOfferTooltip.Enabled = Tournament.BonusEffectType != GuildTournamentSnackType.Invalid;
        var offers = Tournament.SnackPurchaseData;
        for (int slot = 0; slot < Slots; slot++)
        {
            // The count is tested first, so a short list is not read past its end: with two
            // offers, slot 2 is hidden without a look at offers[2]. A hidden card is not filled
            // and keeps its old content.
            _snackSelection[slot].Shown = slot < offers.Count && offers[slot].Snack.Type != GuildTournamentSnackType.Invalid;
            if (_snackSelection[slot].Shown) _snackSelection[slot].SetSnack(offers[slot], SnackSprites, CanBuySnack(offers[slot]));
        }
        ShowActiveSnack();
        _newGoodsButton.Interactable = !IsAsking;
    }

    private string DescribeBonus() => LocaProvider.Localize("gt_daily_bonus_effect", Tournament.BonusEffectPower.ToNumberString());
}
