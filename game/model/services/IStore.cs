using System.Globalization;

namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Takes the player's money and gives a receipt for it. What he gets for the receipt is the game server's affair.</summary>
public interface IStore
{
    bool CanMakePayments { get; }
    /// <summary>Empty until it has been initialised.</summary>
    IReadOnlyList<StoreProduct> Products { get; }

    /// <summary>Fetches the products, and then delivers what is unfinished.</summary>
    /// <param name="onChanged">Hears of every transaction from now on.</param>
    void Initialize(Action<StoreSetUp> onInitialized, Action<IReadOnlyList<StoreTransaction>> onChanged);
    void Buy(StoreProduct product);
    /// <summary>Until then the store keeps a transaction, also over a restart.</summary>
    void Finish(StoreTransaction transaction);
    /// <summary>Reports once more every transaction that has not been finished.</summary>
    void DeliverUnfinished();
}

/// <param name="Error">Nothing when the store is ready.</param>
public sealed record StoreSetUp(string? Error, IReadOnlyList<string> InvalidProductIDs);

/// <summary>A price at which something can be bought.</summary>
/// <param name="Price">With a decimal point, and without its currency.</param>
public sealed record StoreProduct(string ID, string Title, string Price, string CurrencyCode)
{
    /// <summary>0 for a price that cannot be read.</summary>
    public decimal Amount => decimal.TryParse(Price, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal amount) ? amount : 0;
}

public enum TransactionState { Purchasing, Purchased, Failed, Restored, Deferred, Refunded }

/// <param name="ID">Some stores give none before the purchase is made.</param>
public sealed record StoreTransaction(string ID, string ProductID, TransactionState State)
{
    public const string UserCanceled = "USER_CANCELED";

    /// <summary>Why it has failed.</summary>
    public string Error { get; init; } = "";
    /// <summary>Proves a purchase to the game server. It never goes into the log.</summary>
    public StoreReceipt? Receipt { get; init; }
}

/// <param name="PurchaseData">A JSON object.</param>
public sealed record StoreReceipt(string PurchaseData, string Signature)
{
    public override string ToString() => $"receipt of {PurchaseData.Length} characters";
}
