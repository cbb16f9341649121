/*
 * Fills the card with an offer and guards its sale. SetItemInfo may run repeatedly on one card: it
 * stores the offer, refills tiles, buttons and texts, and lets Arrange place everything last.
 * Frame then follows the server's estimated time and renews the countdown when the second changes.
 * Clicks on tiles and buttons all end in OnOfferClicked, which passes the offer on only while it
 * has not run out.
 */
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The card of a special offer: what is in it, how long it lasts and what it costs.</summary>
internal sealed partial class SpecialOfferItem : Component, IFrameStep
{
    private readonly List<SpecialOfferContent> _offerContent = [];
    private readonly Action<SpecialOffer> _onOfferItemClicked;
    private SpecialOffer? _offer;
    /// <summary>
    /// The seconds now on display, so that Frame formats the text once a second and not on each
    /// call.
    /// </summary>
    private long _shownSeconds;

    /// <summary>Nothing for an offer that does not end at a certain time.</summary>
    private long? SecondsLeft => _offer?.Restriction is { Type: SpecialOfferRestrictionType.Time, Value: var end }
        ? end - (long)GameModelManager.CurrentGameModel.Server.EstimatedServerTime
        : null;

    /// <param name="isFirst">The first card has the green button and the rays; in an upright window the dealer presents it himself.</param>
    public void SetItemInfo(SpecialOffer offer, string currencyCode, SpecialOfferSprites sprites, SpecialOfferIcons icons,
        SpecialOfferAnimationSprites animationSprites, bool isFirst)
    {
        // This comes first because SecondsLeft reads the restriction from this field.
        _offer = offer;
        (_background.Sprite, _dealer.Sprite, _finger.Sprite) = (sprites.OfferBackground, sprites.Dealer, animationSprites.DealerFinger);
        _header.TextID = offer.TitleLocaKey;
        bool hasOwnEyes = offer.Id >= SpecialOffer.FirstEventOffer && sprites.HasAnimatedEyes;
        _eyes.Show(hasOwnEyes ? sprites.DealerEyes : animationSprites.DealerEyes);
        _contents.ShowEach(_offerContent, offer.Content, () => new SpecialOfferContent(OnOfferClicked), (view, content, index) =>
        {
            // Only mushrooms in an offer that displays its bonus get the figure without the sale;
            // other contents pass null.
            bool hasBonus = content.Type == OfferContentType.Mushrooms && !offer.DisplayWithoutBonus;
            view.SetContent(content, hasBonus ? offer.MushroomPayoutNoSale : null, sprites.GlowColor, icons, index);
        });
        foreach (var button in Buttons)
        {
            button.Show("dealer_buy", IAPLocaHelper.PriceFor(button.Text!, offer.Package!.Price, currencyCode));
            // A countdown that ran out may have disabled the buttons for an earlier offer.
            // ShowCountdown below can disable them again.
            button.Interactable = true;
        }
        _available.SetValues("1", "1");
        _restriction.Text = offer.Restriction is { Type: SpecialOfferRestrictionType.Level, Value: var level }
            ? LocaProvider.Localize("available_until_level", level.ToNumberString())
            : "";
        // This is called without comparing _shownSeconds, as the text was cleared just above and
        // Frame would skip an unchanged second.
        if (SecondsLeft is { } seconds) ShowCountdown(seconds);
        Arrange(offer.Content.Count, sprites, isFirst);
    }

    public void Frame()
    {
        if (SecondsLeft is { } seconds && seconds != _shownSeconds) ShowCountdown(seconds);
    }

    private void ShowCountdown(long seconds)
    {
        _shownSeconds = seconds;
        // The text stops at zero while the buttons go by the real value: at 0 one can still buy,
        // at -1 the text stays at zero and the buttons are off.
        string time = TimeLocaHelper.LocalizeSpan(Math.Max(0, seconds));
        _restriction.Text = $"{Artwork.InText(Sign.Clock)} {time}";
        foreach (var button in Buttons) button.Interactable = seconds >= 0;
    }

    private void OnOfferClicked()
    {
        // The time is checked here as well because the tiles also lead here, and the countdown
        // disables only the buttons.
        if (_offer != null && SecondsLeft is null or >= 0) _onOfferItemClicked(_offer);
    }
}
