/*
 * Turns a list of offers into a column of cards. Setup filters the offers first, hides the whole
 * column if none remains, and then fills one card for each, with its own pictures and the icons
 * and animation pictures that all cards share.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The special offers below each other. One without a price or without pictures is left out.</summary>
internal sealed class SpecialOffers(Action<SpecialOffer> onClick) : Column
{
    private readonly List<SpecialOfferItem> _offerItems = [];

    public static ContentIdentifier SpritesOf(SpecialOffer offer) =>
        ContentIdentifierHelper.GetPaymentAssetsIdentifier(typeof(SpecialOfferSprites), offer.AssetBundleName);

    public void Setup(IReadOnlyList<SpecialOffer> offers, string currencyCode)
    {
        var shown = offers.Where(offer => offer.Package != null && ContentManager.HasContent(SpritesOf(offer))).ToList();
        Shown = shown.Count > 0;
        // The index counts the filtered offers, so the first one shown gets the prominent card
        // even if others before it were left out.
        this.ShowEach(_offerItems, shown, () => new SpecialOfferItem(onClick), (item, offer, index) => item.SetItemInfo(
            offer, currencyCode, ContentManager.GetContent<SpecialOfferSprites>(SpritesOf(offer))!, Get<SpecialOfferIcons>(),
            Get<SpecialOfferAnimationSprites>(), isFirst: index == 0));
    }

    private static T Get<T>() where T : class => ContentManager.GetContent<T>(ContentIdentifierHelper.GetPaymentAssetsIdentifier(typeof(T)))!;
}
