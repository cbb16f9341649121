using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <param name="Package">Has the price, also that of a special offer.</param>
/// <param name="SpecialOffer">Nothing for a basic package.</param>
public sealed record IAPCheckoutDialogProperties(string TitleLocaKey, PaymentInfo PaymentMethod, PaymentPackage Package, SpecialOffer? SpecialOffer)
    : IScreenProperties;

/// <summary>The last look at what is bought. It stays while the store and the server do their part.</summary>
public sealed partial class IAPCheckoutDialog : AHZScreen<IAPCheckoutDialogProperties>
{
    // The server announces the goods with one of the next polls. When that reply is lost, nothing else would end the wait.
    private const double PatienceSeconds = 12;
    private const int FlyingPieces = 10;

    // While a purchase runs: when the store or the server was last at work.
    private double? _lastProgress;

    public override ScreenType Type => ScreenType.InAppPurchaseDialog;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [PortraitOf(GameModel.Tavern)];

    /// <summary>The store and the server are at it.</summary>
    public bool IsBuying => _lastProgress != null;

    private IReadOnlyList<OfferContent> Contents =>
        Properties.SpecialOffer?.Content ?? [new(OfferContentType.Mushrooms, Properties.Package.MushroomsWithBonus)];

    public static ContentIdentifier PortraitOf(Tavern tavern) =>
        ContentIdentifierHelper.GetDealerCheckoutPortrait(tavern.SpecialEvent, tavern.IsMushroomSale);

    protected override void RegisterEvents() => EventBus.Instance?.PaymentFailure += OnPaymentFailure;
    protected override void UnregisterEvents() => EventBus.Instance?.PaymentFailure -= OnPaymentFailure;

    public override void OnOpenScreen()
    {
        _lastProgress = null;
        _dealer.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        _name.TextID = Properties.TitleLocaKey;
        _lines.ShowEach(_contentItems, Contents, () => new IAPCheckoutItem(), (line, content, _) => line.Setup(content, GameModel.Players.Own));
        _buy.Promise = string.Join(' ', Contents);
        _buy.Show("dealer_buy", IAPLocaHelper.PriceFor(_buy.Text!, Properties.Package.Price, Properties.PaymentMethod.CurrencyCode));
    }

    public override void OnCloseScreen() => EventBus.Instance?.OnIsLoading(false);

    public override void Frame()
    {
        _buy.Interactable = !IsBuying && BuyMushroomsCommand.IsReady && !GameModel.Payment.IsOutdated;
        base.Frame();
        if (_lastProgress == null) return;
        if (GameModel.Payment.TransactionObserver.IsBusy) _lastProgress = Clock.RealTime;
        else if (Clock.RealTime - _lastProgress > PatienceSeconds)
        {
            GameModel.Payment.ForceCatalogUpdate = true;
            EventBus.Instance?.OnPaymentFailure(showErrorDialog: true, isCancelledByUser: false, "dealer_late_title", "dealer_late_text");
        }
    }

    /// <summary>The goods have been credited: they fly to the hero, and the dialog is over.</summary>
    public void HandOver()
    {
        if (IsBuying)
            foreach (var (content, line) in Contents.Zip(_contentItems))
                Flight.Reward(IAPIconHelper.GetIcon(content.Type), line, Math.Max(1, FlyingPieces / Contents.Count));
        Close();
    }

    /// <summary>The same article, from a newer catalog.</summary>
    public void ShowAnew(PaymentInfo method, PaymentPackage package, SpecialOffer? offer)
    {
        Properties = Properties with { PaymentMethod = method, Package = package, SpecialOffer = offer };
        OnOpenScreen();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmedFor(_buy) && _buy.Interactable) OnBuyButton();
    }

    private void OnBuyButton()
    {
        _lastProgress = Clock.RealTime;
        EventBus.Instance?.OnIsLoading(true, "payment_in_progress");
        new BuyMushroomsCommand { PaymentInfo = Properties.PaymentMethod, Mushrooms = Properties.Package.Mushrooms }.Execute();
    }

    /// <summary>The dealer's page may have given way to another by now, so the wait ends here.</summary>
    private void OnPaymentFailure(bool showErrorDialog, bool isCancelledByUser, string title, string text)
    {
        _lastProgress = null;
        EventBus.Instance?.OnIsLoading(false);
    }
}
