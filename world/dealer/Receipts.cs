using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Web;

namespace VantorGames.World.Features;

/// <summary>What the local store says of a purchase.</summary>
/// <param name="purchaseTime">In Unix seconds.</param>
/// <param name="developerPayload">Who has bought it. The client adds it after the signing.</param>
internal sealed record Purchase(long orderId, string productId, long purchaseTime, string? developerPayload = null);

/// <summary>The receipts of the local store. Only the store and the world of one installation have the key.</summary>
internal static class Receipts
{
    public static StoreReceipt Make(string key, long orderId, string productId, long purchaseTime)
    {
        string data = JsonSerializer.Serialize(new { orderId, productId, purchaseTime });
        return new(data, Convert.ToBase64String(HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes(data))));
    }

    /// <summary>Nothing for a receipt that this store has not signed.</summary>
    /// <param name="proof">As the client sends it.</param>
    public static Purchase? Check(string key, string proof)
    {
        var fields = HttpUtility.ParseQueryString(proof);
        if (key.Length == 0 || Read(fields["baseJson"] ?? "") is not { } purchase) return null;
        string expected = Make(key, purchase.orderId, purchase.productId, purchase.purchaseTime).Signature;
        return CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(expected), Encoding.UTF8.GetBytes(fields["signature"] ?? ""))
            ? purchase
            : null;
    }

    private static Purchase? Read(string baseJson)
    {
        try
        {
            return JsonSerializer.Deserialize<Purchase>(Convert.FromBase64String(baseJson));
        }
        catch (Exception error) when (error is FormatException or JsonException)
        {
            return null;
        }
    }
}
