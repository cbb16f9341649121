using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.Common.Models.Config;

/// <summary>What can be bought with real money: the articles of the server's catalog, at the prices of the store.</summary>
public sealed class Payment(GameModel root) : AModel<GameModel>(root)
{
    // A store knows no countries, so its currency stands for one.
    private readonly Dictionary<string, List<PaymentInfo>> _paymentInfosByCountry = [];

    /// <summary>Those of events first.</summary>
    public List<SpecialOffer> SpecialOffers { get; } = [];
    /// <summary>The last special offer that the player has seen.</summary>
    public int StarterPackSeen { get; set; }
    /// <summary>The special offer that was chosen last.</summary>
    public int LastBoughStarterPack { get; set; }
    public bool HasPackages { get; set; }
    /// <summary>A payment went through, so the next visit to the dealer needs a new catalog.</summary>
    public bool ForceCatalogUpdate { get; set; }
    public IAPCatalogInfo? IAPCatalog { get; set; }
    /// <summary>The event in which the catalog was asked for.</summary>
    public TavernOccasion Occasion { get; set; }
    /// <summary>The next event has other offers, and other amounts for the same money.</summary>
    public bool IsOutdated => Occasion != Root.Tavern.Occasion;
    public TransactionObserver TransactionObserver { get; } = new(root);

    public static PaymentPackage? GetActiveStarterpack(IEnumerable<PaymentPackage>? packages, string sku) =>
        packages?.FirstOrDefault(package => package.ProductSKU == sku);

    /// <summary>Matches the catalog with the products of the store.</summary>
    public void ParseMobilePackages(IEnumerable<StoreProduct> products)
    {
        if (IAPCatalog is not { } catalog) return;
        ResetModel();
        foreach (var product in products)
        {
            if (catalog.FindPackage(product.ID) is { content: [var mushrooms, ..] } article)
                GetPaymentInfoForCountry(product.CurrencyCode, product.CurrencyCode).AddPackage(new PaymentPackage(
                    product.Amount, mushrooms.amount, mushrooms.amount + mushrooms.bonus, article.sku, article.identifier, product));
            else Log.Info($"PAYMENT: Could not find a catalog article for {product.ID}");
        }
        HasPackages = true;
        GetSpecialOffers(catalog);
    }

    public PaymentInfo GetPaymentInfoForCountry(string countryCode, string currencyCode) =>
        (TryGetPaymentInfos(countryCode) ?? (_paymentInfosByCountry[countryCode] = [new(countryCode, currencyCode)]))[0];

    public List<PaymentInfo>? TryGetPaymentInfos(string code) => _paymentInfosByCountry.GetValueOrDefault(code);

    public int BasicOfferBonusPercentage() => Math.Max(0, (int)MathF.Round((IAPCatalog?.catalog.bonusFactor ?? 0) * 100) - 100);

    public int GetLastStarterPackID() => SpecialOffers is [.., var last] ? last.Id : 0;

    public override void ResetModel()
    {
        _paymentInfosByCountry.Clear();
        HasPackages = false;
        LastBoughStarterPack = 0;
    }

    private void GetSpecialOffers(IAPCatalogInfo info)
    {
        SpecialOffers.Clear();
        var listed =
            from category in info.catalog.categories
            where category.isSpecialOffer
            from identifier in category.articleList
            from article in info.catalog.articles
            where article.identifier == identifier
            select (category, article);
        foreach (var (category, article) in listed)
        {
            int place = category.identifier == IAPCatalogInfo.StarterPacks ? SpecialOffers.Count : 0;
            SpecialOffers.Insert(place, info.CreateStarterPack(article, category, Root.Tavern.SpecialEnd));
        }
    }
}
