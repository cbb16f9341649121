/*
 * Builds the page of the shop: one scrolling column with special offers above basic ones, and an
 * error note in the same panel. Lying screens have the two extra buttons on the stage, upright
 * ones in the bottom bar.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class IAPScreen
{
    private const float Inset = 50, UprightInset = 44;
    private const int MushroomWood = 14;

    private readonly Backdrop _scene = new() { Shade = 0.35f };
    private readonly SpecialOffers _specialOffers;
    private readonly BasicOffers _basicOffers;
    private readonly Scroller _scroller;
    private readonly Panel _panel;
    private readonly EmptyNote _errorMessage = new(Sign.Dealer);
    private readonly WoodButton _voucher = new("dealer_voucher", Sign.Ticket), _offerWall = new("dealer_offer_wall", Sign.Video);
    private readonly SideBySide _specialButtons;

    /// <summary>
    /// These parts are made here and not at their fields, since they need the click handlers of
    /// this instance and one another: the lists go into the scroller, and the scroller into the
    /// panel.
    /// </summary>
    public IAPScreen()
    {
        (_specialOffers, _basicOffers) = (new(OnSpecialOfferItemSelected), new(OnBasicOfferItemSelected));
        _scroller = new Scroller(new Column(_specialOffers, _basicOffers).Apart(Gap.Group));
        _panel = new Panel(_scroller.Fill(Inset), _errorMessage.Fill(Inset));
        _specialButtons = new SideBySide(_voucher.OnClick(OnVoucherClicked), _offerWall.OnClick(OnOfferwallClicked)) { Along = Align.End };
    }

    private static ContentIdentifier Wood => ContentIdentifierHelper.GetIdentifier(BackgroundType.Quest, MushroomWood);

    /// <summary>The four columns at the right stay free for the dealer's booth.</summary>
    protected override Node BuildLayout() => new Stage(
        _scene,
        new Signboard(Sign.Dealer, "dealer_title"),
        _panel.OnColumns(0, 8),
        _specialButtons.At(1340, 36, 1064, 100),
        new ExitButton());

    /// <summary>The list has the whole page, and the two buttons are in the bar.</summary>
    protected override void LayOutUpright(Node stage)
    {
        _panel.OnPage(StageGrid.Top, StageGrid.Bottom);
        // Replaces the wider inset that the constructor has set.
        _scroller.Fill(UprightInset);
        _voucher.Sign = _offerWall.Sign = null;
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        // Without a payment method nothing can be sold, so the bar gets neither button.
        if (CurrentPaymentMethod == null) return;
        // The voucher button is left out of the bar altogether when the config names no coupon
        // service.
        if (HasVouchers) framePanel.AddBottomObject(_voucher, width: 340);
        framePanel.AddBottomObject(_offerWall, width: 536);
    }
}
