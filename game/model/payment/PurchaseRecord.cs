using System.Net;
using System.Text.Json;

namespace VantorGames.HarnockAndZindle.PaymentModel;

/// <summary>Who has bought what. It stays in the preferences, under the id of its transaction, until the server has accepted the receipt.</summary>
/// <param name="checkoutID">The article; empty when nobody knows it any more.</param>
public sealed record PurchaseRecord(long playerID, long paymentID, int worldID, string checkoutID = "")
{
    private const string PayloadName = "\"developerPayload\"";
    private const int Micros = 1_000_000;

    public static PurchaseRecord Of(GameModel model, string checkoutID) =>
        new(model.Players.Own.ID, model.Server.PaymentID, Config.GetServerID(model.Server.CurrentServerDomain), checkoutID);

    public static PurchaseRecord? Load(string transactionID) => GameLoop.Current.Preferences.Get(transactionID, "") is { Length: > 0 } text
        ? ShopJson.Read(text, ShopJson.Default.PurchaseRecord)
        : null;

    public static void Remove(string transactionID)
    {
        GameLoop.Current.Preferences.Delete(transactionID);
        GameLoop.Current.Preferences.Save();
    }

    /// <summary>On the disk at once: the program may be killed while the player pays.</summary>
    public void Store(string transactionID)
    {
        GameLoop.Current.Preferences.Set(transactionID, JsonSerializer.Serialize(this, ShopJson.Default.PurchaseRecord));
        GameLoop.Current.Preferences.Save();
    }

    /// <summary>The receipt as the server takes it, with buyer and price written into the store's purchase data.</summary>
    public string Enclose(StoreReceipt receipt, StoreProduct product)
    {
        string extra = FormattableString.Invariant($"player={playerID}_{paymentID}_{worldID}_1&price={(long)(product.Amount * Micros)}")
            + $"&currency={WebUtility.UrlEncode(product.CurrencyCode)}";
        string data = receipt.PurchaseData;
        if (!data.Contains(PayloadName, StringComparison.Ordinal) && data.LastIndexOf('}') is >= 0 and var end)
            data = $"{data[..end]}, {PayloadName}:\"{extra}\"}}";
        return $"signature={WebUtility.UrlEncode(receipt.Signature)}&baseJson={Convert.ToBase64String(Encoding.UTF8.GetBytes(data))}"
            .Replace("+", "%2B");
    }
}
