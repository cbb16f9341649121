namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>The shop answers with a document of its own in place of messages.</summary>
/// <param name="onCompleted">Gets the document, or nothing when there is none.</param>
public abstract class AShopRequest(string requestName, Action<string?> onCompleted) : ARequest(requestName)
{
    protected override bool HasSecrets => true;

    protected override void OnResponse(string text) => Response.Guarded(() => onCompleted(text.Length > 0 ? text : null));

    protected override void OnAfterResponseHandled(Response response) => onCompleted(null);
}

/// <param name="platform">1 web, 2 Android, 3 iOS, 4 Steam; for all requests of the shop.</param>
public sealed class GetShopCatalogRequest(int platform, Action<string?> onCompleted) : AShopRequest("ShopCatalog", onCompleted)
{
    protected override IReadOnlyList<object?> Parameters => [platform];
}

/// <summary>Tells the server of a purchase. Each platform proves it in its own way; what is absent is left out.</summary>
public sealed class ShopCheckoutRequest(int platform, string productID, Action<string?> onCompleted) : AShopRequest("ShopCheckout", onCompleted)
{
    private const int Web = 1;
    private const int IOS = 3;
    private const int Steam = 4;

    public string? Signature { get; init; }
    public string? Currency { get; init; }
    public long ProviderID { get; init; }
    public string? Locale { get; init; }
    public string? Description { get; init; }
    public string? StorefrontLocation { get; init; }

    protected override IReadOnlyList<object?> Parameters =>
        [platform, productID, .. ((IEnumerable<object?>)(platform switch
        {
            Web => [ProviderID, Locale, Description, GetProof()],
            IOS => [StorefrontLocation],
            Steam => [GetProof(), Currency],
            _ => [GetProof()],
        })).Where(parameter => parameter != null)];

    private LastWords? GetProof() => Signature == null ? null : new LastWords(Signature);
}

public sealed class ShopInitRequest(int platform, string productID, string currency, string description, string userID, Action<string?> onCompleted)
    : AShopRequest("ShopInit", onCompleted)
{
    protected override IReadOnlyList<object?> Parameters => [platform, productID, "", currency, description, userID];
}

public sealed class GetShopVersionRequest() : ARequest("ShopVersion")
{
    protected override bool NeedsSessionID => false;
}
