using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace VantorGames.HarnockAndZindle.PaymentModel;

public enum PaymentPlatformID { None = 0, WebGL = 1, Android = 2, IOS = 3, Steam = 4 }

/// <summary>What the dealer sells, as the server writes it.</summary>
public sealed partial class IAPCatalogInfo
{
    public bool success { get; set; }
    public string message { get; set; } = "";
    public Catalog catalog { get; set; } = new();

    /// <summary>Nothing for a text that is no such document.</summary>
    public static IAPCatalogInfo? CreateFromJSON(string text)
    {
        Log.Info($"NEW SHOP | Start JSON Parsing: {CustomRequest.ForLog(text)}");
        return ShopJson.Read(text, ShopJson.Default.IAPCatalogInfo);
    }
}

public sealed class Catalog
{
    /// <summary>In server time.</summary>
    public int timestampGenerated { get; set; }
    public Category[] categories { get; set; } = [];
    public Article[] articles { get; set; } = [];
    /// <summary>For the mushrooms of the basic packages; 1 is no bonus.</summary>
    public float bonusFactor { get; set; }
}

public sealed class Category
{
    public string identifier { get; set; } = "";
    public bool isSpecialOffer { get; set; }
    public Ruleset[] ruleset { get; set; } = [];
    /// <summary>The identifiers of its articles, in the order in which they are shown.</summary>
    public string[] articleList { get; set; } = [];
}

public sealed class Article
{
    /// <summary>Names it at the checkout.</summary>
    public string identifier { get; set; } = "";
    public string localizeKeyTitle { get; set; } = "";
    public string assetBundle { get; set; } = "";
    public Ruleset[] ruleset { get; set; } = [];
    /// <summary>The product of the store, which has the price.</summary>
    public string sku { get; set; } = "";
    public Content[] content { get; set; } = [];
}

public sealed record Content(string type = "", int amount = 0, int bonus = 0);

/// <summary>Who is offered an article or a category.</summary>
public sealed class Ruleset
{
    public string type { get; set; } = "";
    public string[] values { get; set; } = [];
}

/// <param name="hostedPaymentPage">Where the player pays on the web.</param>
public sealed record IAPCheckoutResponse(bool success = false, string message = "", int id = 0, int orderId = 0, string hostedPaymentPage = "")
{
    /// <summary>Nothing for a text that is no such document.</summary>
    public static IAPCheckoutResponse? CreateFromJSON(string text) => ShopJson.Read(text, ShopJson.Default.IAPCheckoutResponse);
}

[JsonSourceGenerationOptions(NumberHandling = JsonNumberHandling.AllowReadingFromString)]
[JsonSerializable(typeof(IAPCatalogInfo))]
[JsonSerializable(typeof(IAPCheckoutResponse))]
[JsonSerializable(typeof(PurchaseRecord))]
internal sealed partial class ShopJson : JsonSerializerContext
{
    public static T? Read<T>(string text, JsonTypeInfo<T> type) where T : class
    {
        try
        {
            return JsonDocuments.Read(text, type);
        }
        catch (JsonException error)
        {
            Log.Warning($"NEW SHOP | The reply is no {typeof(T).Name}: {error.Message}");
            return null;
        }
    }
}
