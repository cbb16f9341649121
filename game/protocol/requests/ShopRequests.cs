using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>The shop answers with a document of its own in place of messages.</summary>
public abstract class AShopRequest(string requestName) : ARequest(requestName)
{
    protected override bool HasSecrets => true;

    /// <summary>Runs once however the request ends: with the document, or with nothing.</summary>
    protected abstract void OnDocument(string? text);

    protected override void OnResponse(string text) => Response.Guarded(() => OnDocument(text.Length > 0 ? text : null));

    protected override void OnAfterResponseHandled(Response response) => OnDocument(null);
}

public sealed class GetShopCatalogRequest(PaymentPlatformID platform, Action<IAPCatalogInfo> onRequestCompleted, Action onRequestFailed)
    : AShopRequest("ShopCatalog")
{
    protected override IReadOnlyList<object?> Parameters => [platform];

    protected override void OnDocument(string? text)
    {
        if (text != null && IAPCatalogInfo.CreateFromJSON(text) is { } catalog) onRequestCompleted(catalog);
        else onRequestFailed();
    }
}

/// <summary>Tells the server of a purchase. Each platform proves it in its own way; what is absent is left out.</summary>
/// <param name="onCheckoutRequestCompleted">Gets nothing when no answer has come, or none that can be read.</param>
public sealed class ShopCheckoutRequest(PaymentPlatformID platform, string productID, Action<IAPCheckoutResponse?> onCheckoutRequestCompleted)
    : AShopRequest("ShopCheckout")
{
    public string? Signature { get; init; }
    public string? Currency { get; init; }
    public long ProviderID { get; init; }
    public string? Locale { get; init; }
    public string? Description { get; init; }
    public string? IOSStorefrontLocation { get; init; }

    protected override IReadOnlyList<object?> Parameters =>
        [platform, productID, .. ((IEnumerable<object?>)(platform switch
        {
            PaymentPlatformID.WebGL => [ProviderID, Locale, Description, GetProof()],
            PaymentPlatformID.IOS => [IOSStorefrontLocation],
            PaymentPlatformID.Steam => [GetProof(), Currency],
            _ => [GetProof()],
        })).Where(parameter => parameter != null)];

    protected override void OnDocument(string? text)
    {
        // The document stays out of the log: the address of its payment page lets anybody in.
        var checkout = text == null ? null : IAPCheckoutResponse.CreateFromJSON(text);
        if (checkout != null) Log.Info($"NEW SHOP | After json parsing checkout: {checkout.success}");
        onCheckoutRequestCompleted(checkout);
    }

    private LastWords? GetProof() => Signature == null ? null : new LastWords(Signature);
}

public sealed class ShopInitRequest(
    PaymentPlatformID platform, string productID, string currency, string description, string userID, Action<string?> onInitRequestCompleted)
    : AShopRequest("ShopInit")
{
    protected override IReadOnlyList<object?> Parameters => [platform, productID, "", currency, description, userID];

    protected override void OnDocument(string? text) => onInitRequestCompleted(text);
}

public sealed class GetShopVersionRequest() : ARequest("ShopVersion")
{
    protected override bool NeedsSessionID => false;
}
