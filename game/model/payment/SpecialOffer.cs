namespace VantorGames.HarnockAndZindle.PaymentModel;

public readonly record struct OfferContent(OfferContentType Type, int Amount);

/// <param name="Value">The last level at which it is offered, or the server time at which it ends.</param>
public readonly record struct SpecialOfferRestriction(SpecialOfferRestrictionType Type, long Value);

/// <summary>A starter pack or the offer of an event: mushrooms and other things for one price.</summary>
/// <param name="productID">The article of the catalog.</param>
public sealed class SpecialOffer(int id, string titleLocaKey, string assetBundleName, string productSKU, string productID)
{
    /// <summary>Lower numbers are starter packs.</summary>
    public const int FirstEventOffer = 8;

    /// <summary>The mushrooms first.</summary>
    public List<OfferContent> Content { get; } = [];
    public int Id => id;
    public int MushroomPayoutNoSale { get; private set; }
    public int MushroomPayoutFinal { get; private set; }
    public bool DisplayWithoutBonus { get; private set; }
    public string AssetBundleName => assetBundleName;
    /// <summary>The basic package that has the same price.</summary>
    public PaymentPackage? Package { get; private set; }
    public string ProductSKU => productSKU;
    public string ProductID => productID;
    public string TitleLocaKey => titleLocaKey;
    public SpecialOfferRestriction Restriction { get; init; }

    public void AddMushrooms(int payoutFinal, int payoutNoSale, bool displayWithoutBonus)
    {
        (MushroomPayoutFinal, MushroomPayoutNoSale, DisplayWithoutBonus) = (payoutFinal, payoutNoSale, displayWithoutBonus);
        Content.Insert(0, new(OfferContentType.Mushrooms, payoutFinal));
    }

    public void AddContent(OfferContentType type, int amount)
    {
        if (type == OfferContentType.Mushrooms) MushroomPayoutNoSale = amount;
        else Content.Add(new(type, amount));
    }

    public void LinkPaymentPackage(PaymentPackage? package) => Package = package;
}
