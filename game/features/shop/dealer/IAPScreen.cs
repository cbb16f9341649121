/*
 * Runs the dealer's shop from catalog to receipt. Opening picks a country, loads the matching
 * packages into the two lists, or shows why that failed, and then brings an open checkout up to
 * date. A chosen offer opens the checkout dialog, and the payment events close it and report the
 * result. While CurrentPaymentMethod is null, nothing is for sale, and the other steps check for
 * that. An outdated catalog is renewed by running OpenDealerCommand again.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.PaymentModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the mushroom dealer sells: his special offers, and mushrooms in six measures.</summary>
public sealed partial class IAPScreen : AHZScreen<NullScreenProperties>
{
    private const string DefaultCountry = "de";

    /// <summary>
    /// Names the goods in the success message when the payment event brings no name. OpenCheckout
    /// replaces it with the name of the chosen article.
    /// </summary>
    private string _itemBoughtNameID = "dealer_your_purchase";
    /// <summary>
    /// _wasAsked notes that the dialog for saving the account has been seen. _isRenewing holds from
    /// the start of a renewal until OnOpenScreen, so that Frame does not start another with each
    /// frame.
    /// </summary>
    private bool _wasAsked, _isRenewing;

    public override ScreenType Type => ScreenType.InAppPurchase;
    protected override NavigationSection NavigationSection => NavigationSection.Dealer;
    protected override string AmbientSound => "mushroomdealer";

    /// <summary>
    /// Despite its name it holds the currency code of the store's first product once there is one.
    /// It is the key for the payment infos.
    /// </summary>
    public string CurrentCountry { get; private set; } = DefaultCountry;
    public PaymentInfo? CurrentPaymentMethod { get; private set; }

    /// <summary>
    /// Sprites of special offers are loaded only for those whose product the store lists. Without a
    /// store the comparison gives null, and none are added.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
    [
        Wood, IAPCheckoutDialog.PortraitOf(GameModel.Tavern),
        .. new[] { typeof(BasicOfferSprites), typeof(SpecialOfferAnimationSprites), typeof(SpecialOfferIcons) }
            .Select(set => ContentIdentifierHelper.GetPaymentAssetsIdentifier(set)),
        .. Payment.SpecialOffers.Where(offer => Store?.Products.Any(product => product.ID == offer.ProductSKU) == true)
            .Select(SpecialOffers.SpritesOf)
    ];

    private Payment Payment => GameModel.Payment;
    private IStore? Store => GameModel.Services.Store;
    /// <summary>
    /// Without a config the comparison with null is false, so there are no vouchers.
    /// </summary>
    private bool HasVouchers => GameModel.Config?.payment.extras.coupons.api.Length > 0;
    // Whoever cannot get back to his hero should not spend money on him.
    private bool CanUseDealer => !PlayerPrefHandling.IsUnsaved(GameModel);

    protected override void RegisterEvents()
    {
        EventBus.Instance?.PaymentSuccess += OnPaymentSuccess;
        EventBus.Instance?.PaymentFailure += OnPaymentFailure;
    }

    protected override void UnregisterEvents()
    {
        EventBus.Instance?.PaymentSuccess -= OnPaymentSuccess;
        EventBus.Instance?.PaymentFailure -= OnPaymentFailure;
    }

    protected override void OpenSubscreens()
    {
        if (ScreenManager.IsLandscape) OpenSubscreen(ScreenType.MushroomDealer, NullScreenProperties.Properties, ScreenPosition.Right);
    }

    public override void OnOpenScreen()
    {
        _wasAsked = _isRenewing = false;
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Wood);
        _scene.Picture.Tint = GameModel.Server.GetDaytime(eventOverride: false) == Daytime.Night ? Moonlight.OnThings : SKColors.White;
        // The country must be chosen first, because ShowOffers looks up the payment method by it.
        ChooseCountry();
        ShowErrorMessage(ShowOffers());
        ShowSpecialButtons();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // ShowOffers has failed and its reason is on the page, so there is nothing to greet for,
        // note or deliver.
        if (CurrentPaymentMethod == null) return;
        RenewCheckout(CurrentPaymentMethod);
        if (!CanUseDealer)
        {
            // The question waits until open dialogs are gone. Until the hero is saved, the offers
            // are not noted as seen and unfinished purchases are not delivered from here.
            AfterDialogs(AskToSave);
            return;
        }
        new PlayGreetingVoiceAction("dealer", "dealer").Execute();
        NoteOffersSeen();
        Store?.DeliverUnfinished();
    }

    public override void OnCloseScreen()
    {
        PollingSystem.WaitingForPaymentResponse = false;
        _scroller.ScrollToTop();
    }

    public override void OnPlayerLogout() => (OpenDealerCommand.HasBeenExecutedThisSession, CurrentPaymentMethod) = (false, null);

    /// <summary>
    /// While the dialog for saving is up, _wasAsked is set in each frame. Once it is gone and this
    /// screen is in front again, the flag is used up, and the shop closes if the hero is still
    /// unsaved.
    /// </summary>
    public override void Frame()
    {
        base.Frame();
        if (Payment.IsOutdated) RenewOffers();
        if (ScreenManager.CurrentDialogType == ScreenType.SaveAccount) _wasAsked = true;
        // Another screen that takes over just then must not be disturbed.
        if (!_wasAsked || ScreenManager.CurrentScreen != this || ScreenManager.CurrentDialog != null) return;
        _wasAsked = false;
        if (!CanUseDealer) Close();
    }

    /// <summary>A new level may have asked already.</summary>
    private void AskToSave()
    {
        // Checked again, since this runs later than OnAfterOpenedScreen and the hero may have been
        // saved or the dialog seen meanwhile.
        if (!CanUseDealer && !_wasAsked) new OpenSaveAccountCommand(PopupType.Automatic).Execute();
    }

    /// <summary>A purchase that has begun is brought to its end first, and so is whatever the player writes.</summary>
    private void RenewOffers()
    {
        if (!CanUseDealer || PanelManager.Instance is { ChatPanel.IsVisible: true }) return;
        // Nothing is lost by returning: Frame tries again as long as the catalog is outdated.
        if (_isRenewing || IsBeingLeft || ScreenManager.IsLoading || ScreenManager.CurrentDialog is IAPCheckoutDialog { IsBuying: true }) return;
        _isRenewing = true;
        new OpenDealerCommand().Execute();
    }

    /// <summary>Whoever stands at the till sees what he gets for his money now, or that it is not sold any more.</summary>
    private void RenewCheckout(PaymentInfo method)
    {
        // A checkout with a running purchase is left as it is, so its price and package cannot
        // change under the payment.
        if (ScreenManager.CurrentDialog is not IAPCheckoutDialog { IsBuying: false, Properties: var chosen } checkout) return;
        // A special offer is found again by its ProductID, a basic package by its CheckoutID. If
        // the new catalog lacks it, package is null and the checkout closes.
        var offer = Payment.SpecialOffers.Find(offer => offer.ProductID == chosen.SpecialOffer?.ProductID);
        var package = chosen.SpecialOffer != null
            ? offer?.Package
            : method.GetPackages().Find(package => package.CheckoutID == chosen.Package.CheckoutID);
        if (package == null) checkout.Close();
        else checkout.ShowAnew(method, package, offer);
    }

    private void ChooseCountry()
    {
        // Needs a store that can take payments and has at least one product. Otherwise the earlier
        // value stays, which is "de" at first.
        if (Store is { CanMakePayments: true, Products: [var first, ..] })
        {
            CurrentCountry = first.CurrencyCode;
            Log.Info($"PAYMENT: Using country {CurrentCountry}");
        }
        Log.Info($"Mushroom dealer: Using country {CurrentCountry}");
    }

    /// <returns>What keeps the dealer from selling, if anything does.</returns>
    private string? ShowOffers()
    {
        // Cleared first, so that each early return leaves the shop without a payment method.
        CurrentPaymentMethod = null;
        string domain = GameModel.Server.CurrentServerDomain;
        if (Config.GetServerID(domain) == 0) return $"cfg: unknown server ID for {domain}";
        var method = Payment.TryGetPaymentInfos(CurrentCountry)?[0];
        // The pattern fails for a missing method as well as for a missing or empty list, and the
        // returned text tells the first case from the others.
        if (method?.GetPackages() is not { Count: > 0 } packages)
        {
            Payment.HasPackages = false;
            return method == null ? "no payment info found" : "no package data";
        }
        CurrentPaymentMethod = method;
        // Special offers take their packages from the "display" catalog if there is one, otherwise
        // from that of the chosen method. Basic offers use the latter in both cases.
        var prices = Payment.TryGetPaymentInfos("display")?[0].GetPackages() ?? packages;
        // Linking comes before Setup, because the package of an offer is what the checkout later
        // sells.
        foreach (var offer in Payment.SpecialOffers) offer.LinkPaymentPackage(Payment.GetActiveStarterpack(prices, offer.ProductSKU));
        _specialOffers.Setup(Payment.SpecialOffers, method.CurrencyCode);
        // Comes after the setup of the special offers, as isAlone depends on whether their list is
        // active now.
        _basicOffers.Setup(packages, method.CurrencyCode, Payment.BasicOfferBonusPercentage(), isAlone: !_specialOffers.Node.ActiveSelf);
        return null;
    }

    private void ShowErrorMessage(string? error)
    {
        _errorMessage.Shown = error != null;
        _scroller.Shown = error == null;
        // Upright, the buttons are in the bottom bar, so this group is for landscape only.
        _specialButtons.Shown = error == null && ScreenManager.IsLandscape;
        if (error != null) _errorMessage.Words.Text = $"{LocaProvider.Localize("error_sandbox_error_text")}\n({error})";
    }

    private void ShowSpecialButtons()
    {
        _voucher.Shown = HasVouchers;
        _voucher.Hindrance = _offerWall.Hindrance = GameModel.Server.IsPreLaunch ? LocaProvider.Localize("serverstart_not_available") : "";
    }

    private void NoteOffersSeen()
    {
        // Ends here when there are no offers or the last one is already noted, which spares
        // writing the preference at each opening.
        if (Payment.SpecialOffers.Count == 0 || Payment.StarterPackSeen == Payment.GetLastStarterPackID()) return;
        Payment.StarterPackSeen = Payment.GetLastStarterPackID();
        PlayerPrefHandling.SetCurrentPlayerInt("starterpackSeen", GameModel, Payment.StarterPackSeen);
    }

    private void OnBasicOfferItemSelected(PaymentPackage package) =>
        OpenCheckout(package.CheckoutID, IAPLocaHelper.GetBasicOfferNameKey(package.Mushrooms), package, offer: null);

    private void OnSpecialOfferItemSelected(SpecialOffer offer)
    {
        Payment.LastBoughStarterPack = offer.Id;
        OpenCheckout(offer.ProductID, offer.TitleLocaKey, offer.Package!, offer);
    }

    private void OpenCheckout(string checkoutID, string nameID, PaymentPackage package, SpecialOffer? offer)
    {
        if (CurrentPaymentMethod is not { } method) return;
        (Payment.TransactionObserver.CheckoutID, _itemBoughtNameID) = (checkoutID, nameID);
        new OpenDialogAction<IAPCheckoutDialogProperties>(ScreenType.InAppPurchaseDialog, new(nameID, method, package, offer)).Execute();
    }

    private void OnPaymentSuccess(string itemName)
    {
        // The checkout goes first, so that its rewards can fly from its lines before the receipt
        // is opened.
        if (ScreenManager.CurrentDialog is IAPCheckoutDialog checkout) checkout.HandOver();
        EventBus.Instance?.OnIsLoading(false);
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "payment_success_title",
            ContentTextID = "payment_success_text",
            ContentTextValues = [LocaProvider.Localize(itemName.Length > 0 ? itemName : _itemBoughtNameID)],
            Picture = ContentManager.GetContent<Sprite>(IAPCheckoutDialog.PortraitOf(GameModel.Tavern)),
        }, PopupType.Automatic).Execute();
        SoundPlayer.LoadAndPlay(SoundPaths.Sale, SoundType.Effect);
        // Opens the shop anew, so that the offers are set up again after the purchase.
        new OpenDealerCommand().Execute();
    }

    private static void OnPaymentFailure(bool showErrorDialog, bool isCancelledByUser, string title, string text)
    {
        EventBus.Instance?.OnIsLoading(false);
        // After a cancellation by the player the checkout stays open for another try. Any other
        // failure closes it, also the one that the checkout raises itself when its patience runs
        // out.
        if (!isCancelledByUser) (ScreenManager.CurrentDialog as IAPCheckoutDialog)?.Close();
        if (showErrorDialog) new OpenDialogAction(title, text, PopupType.Automatic).Execute();
    }

    private static void OnVoucherClicked() =>
        new OpenDialogAction<NullScreenProperties>(ScreenType.Voucher, NullScreenProperties.Properties).Execute();

    private static void OnOfferwallClicked() => new ShowOfferWallCommand().Execute();
}
