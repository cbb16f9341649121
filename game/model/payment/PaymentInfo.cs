namespace VantorGames.HarnockAndZindle.PaymentModel;

/// <summary>So many mushrooms for the price of a product of the store.</summary>
/// <param name="CheckoutID">The article of the catalog.</param>
public sealed record PaymentPackage(
    decimal Price, int Mushrooms, int MushroomsWithBonus, string ProductSKU, string CheckoutID, StoreProduct BillingProduct)
{
    public bool ComparePackages(PaymentPackage other) => Mushrooms == other.Mushrooms && Price == other.Price;
}

/// <summary>One way to pay, with one package for each amount of mushrooms.</summary>
public sealed class PaymentInfo(string countryCode, string currencyCode)
{
    private readonly SortedDictionary<int, PaymentPackage> _packages = [];

    public string CountryCode => countryCode;
    public string CurrencyCode => currencyCode;
    /// <summary>Who takes the money on the web; 0 for a store.</summary>
    public long ProviderID { get; init; }

    public void AddPackage(PaymentPackage package) => _packages[package.Mushrooms] = package;

    public bool TryGetPackage(int mushrooms, [NotNullWhen(true)] out PaymentPackage? package) => _packages.TryGetValue(mushrooms, out package);

    /// <summary>The smallest first.</summary>
    public List<PaymentPackage> GetPackages() => [.. _packages.Values];

    public bool ContainsPackage(PaymentPackage package) => _packages.Values.Any(package.ComparePackages);
}
