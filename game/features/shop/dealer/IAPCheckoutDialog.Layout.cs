/*
 * Lays out the checkout dialog: the dealer's portrait in a frame, the name of the article, a
 * scrolling list of its contents and the buttons to cancel or buy. The nodes are made once and
 * stay empty until OnOpenScreen gives them sprite, texts and price, which ShowAnew repeats for a
 * newer catalog.
 */
using VantorGames.Engine.Layout;
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class IAPCheckoutDialog
{
    private readonly Image _dealer = new();
    private readonly Caption _name = new Caption("", Sizes.Ribbon).ToLeft();
    private readonly Column _lines = new Column().Apart(Gap.Sign);
    /// <summary>
    /// Line n belongs to the nth entry of Contents. ShowEach keeps that order, and HandOver relies
    /// on it when it pairs the two to let the rewards start from their lines.
    /// </summary>
    private readonly List<IAPCheckoutItem> _contentItems = [];
    private readonly MainButton _buy = new();

    protected override Node BuildLayout() => Dialog.Middle("checkout",
        [new Column(_name, new Paragraph("dealer_checkout_words")).Apart(Gap.Sign), new Scroller(new Tray().Holding(_lines))],
        new WoodButton("cancel").OnClick(OnCloseClicked), _buy.OnClick(OnBuyButton)).About(new PictureFrame(_dealer));

    /// <summary>One of the things that are bought, and what the player should know about it.</summary>
    private sealed class IAPCheckoutItem : Line
    {
        private readonly Icon _icon = new(Sign.Mushroom, 76);
        private readonly Label _name = new();
        private readonly Paragraph _warning = new("", Sizes.Note) { Role = Role.Link };
        private readonly Caption _amount = new Caption("", Sizes.Ribbon).ToRight();

        public IAPCheckoutItem() =>
            this.With(_icon, new Column(_name, _warning) { Along = Align.Center, Spacing = 0 }.Grows(), _amount.Wide(220));

        public void Setup(OfferContent content, OwnPlayer player)
        {
            _icon.Sign = IAPIconHelper.GetIcon(content.Type);
            (_name.Text, _amount.Text) = (IAPIconHelper.GetName(content.Type, player), IAPIconHelper.GetContentLabel(content));
            _warning.TextID = IAPIconHelper.GetWarning(content.Type, player);
            // Lines are used again, so this must be set both ways, or a warning would stay hidden
            // for the next content.
            _warning.Shown = _warning.TextID.Length > 0;
        }
    }
}
