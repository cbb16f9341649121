/*
 * Turns catalog articles into SpecialOffer objects and finds the basic package for a store
 * product. Payment calls CreateStarterPack for the articles of special categories, which combines
 * the offer's number, its restriction and its contents. FindPackage serves Payment and
 * TransactionObserver; it returns null when no category is an ordinary one, which includes a
 * catalog without categories.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.PaymentModel;

/// <summary>How the articles of the catalog become special offers.</summary>
public sealed partial class IAPCatalogInfo
{
    public const string StarterPacks = "StarterPacks", StarterPackItem = "starterpacks_item_";
    public const string LevelRule = "charLevelBelow", EventRule = "eventRequired";

    // In the order of OfferContentType, from 1.
    private static readonly string[] ContentTypes =
    [
        "COINS", "GOLD", "MOUNT_4", "FORTRESS_WOOD", "FORTRESS_STONE", "HOURGLASSES", "SOULS", "SMITH_METAL", "SMITH_ARCANE", "LUCKY_COINS",
        "LIFEPOTION", "XP"
    ];

    /// <summary>
    /// The numbers start at SpecialOffer.FirstEventOffer, which separates events from starter
    /// packs. Events share them: 9 is wintersale_item_2 as well as christmas_item_1, so a number
    /// alone does not identify an article.
    /// </summary>
    private static readonly Dictionary<string, int> EventOffers = new()
    {
        ["wintersale_item_1"] = 8, ["wintersale_item_2"] = 9, ["wintersale_item_3"] = 10, ["wintersale_item_4"] = 11,
        ["summersale_item_1"] = 9, ["summersale_item_2"] = 10, ["summersale_item_3"] = 11,
        ["blackfriday_item_1"] = 9, ["blackfriday_item_2"] = 10, ["blackfriday_item_3"] = 11, ["blackfriday_item_4"] = 12,
        ["christmas_item_1"] = 9, ["christmas_item_2"] = 10, ["christmas_item_3"] = 11,
        ["pentecost_item_1"] = 10, ["newyear_item_1"] = 12,
    };

    /// <summary>
    /// "COINS" is at index 0 and gives 1; a name that is not listed gives -1 + 1 = 0.
    /// </summary>
    public static OfferContentType GetType(string type) => (OfferContentType)(Array.IndexOf(ContentTypes, type) + 1);

    /// <summary>
    /// Accepts 1 to 12 only; 0 would read index -1 and throw.
    /// </summary>
    public static string NameOf(OfferContentType type) => ContentTypes[(int)type - 1];

    /// <summary>The number of an offer; 0 for an article that has none.</summary>
    public static int GetOldID(string identifier) => identifier.Contains(StarterPackItem, StringComparison.Ordinal)
        ? ToNumber(identifier[(identifier.LastIndexOf('_') + 1)..])
        : EventOffers.GetValueOrDefault(identifier);

    /// <param name="eventEnd">When the running event is over, in server time.</param>
    public static SpecialOfferRestriction GetRestriction(Ruleset[] articleRules, Ruleset[] categoryRules, long eventEnd)
    {
        // An event rule on the category wins over level rules on the article.
        if (categoryRules.Any(rule => rule.type == EventRule)) return new(SpecialOfferRestrictionType.Time, eventEnd);
        // Takes the first level rule whose first value is a positive number; missing or unreadable
        // values count as 0 and are passed over.
        int below = articleRules.Where(rule => rule.type == LevelRule).Select(rule => ToNumber(rule.values.FirstOrDefault()))
            .FirstOrDefault(level => level > 0);
        // The rule names the first level that is excluded, the restriction the last that is
        // allowed: below 26 becomes 25.
        return below > 0 ? new(SpecialOfferRestrictionType.Level, below - 1) : default;
    }

    /// <inheritdoc cref="GetRestriction" path="/param"/>
    public SpecialOffer CreateStarterPack(Article article, Category category, long eventEnd)
    {
        var offer = new SpecialOffer(GetOldID(article.identifier), article.localizeKeyTitle, article.assetBundle, article.sku, article.identifier)
        {
            Restriction = GetRestriction(article.ruleset, category.ruleset, eventEnd)
        };
        // Only numbers under 8 get the bonus. An amount of 100 with a bonus of 50 pays 150 on
        // sale, and 100 otherwise.
        bool isOnSale = offer.Id < SpecialOffer.FirstEventOffer && catalog.bonusFactor > 1;
        foreach (var (name, amount, bonus) in article.content)
        {
            var type = GetType(name);
            if (type == OfferContentType.Mushrooms) offer.AddMushrooms(isOnSale ? amount + bonus : amount, amount, displayWithoutBonus: !isOnSale);
            else offer.AddContent(type, amount);
        }
        return offer;
    }

    /// <summary>The basic package that a product of the store pays for.</summary>
    public Article? FindPackage(string sku) => catalog.categories.All(category => category.isSpecialOffer)
        ? null
        : Array.Find(catalog.articles, article => article.sku == sku && !article.identifier.Contains("starterpack", StringComparison.Ordinal));

    /// <summary>
    /// Null, non-numeric and overflowing text gives 0, which callers treat as no number.
    /// </summary>
    private static int ToNumber(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
