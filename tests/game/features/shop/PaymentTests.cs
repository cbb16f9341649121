/*
 * Checks what happens around a purchase: turning the shop's JSON catalog and the store's products
 * into packages and special offers, and wrapping a receipt for the server. Catalog tests go
 * through Parse, which fills in the Document template, loads it into a fresh payment model and
 * adds store products that are matched to articles by sku. Smaller theories cover level rules,
 * version comparison, level groups for analytics and the choice of support language.
 */
using System.Text;
using VantorGames.HarnockAndZindle.Common.Helper;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PaymentModel;
using VantorGames.HarnockAndZindle.Services;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class PaymentTests
{
    /// <summary>
    /// Not valid JSON until Parse has replaced FACTOR and BASIC_IS_SPECIAL. Three articles share
    /// sku "a" on purpose: one regular, one in a starter pack and one in a seasonal sale.
    /// </summary>
    private const string Document = """
        {"success": true, "catalog": {"bonusFactor": FACTOR, "providers": [{"id": 1}], "categories": [
          {"identifier": "Basic", "isSpecialOffer": BASIC_IS_SPECIAL},
          {"identifier": "StarterPacks", "isSpecialOffer": true, "articleList": ["starterpacks_item_3"]},
          {"identifier": "Winter", "isSpecialOffer": true, "ruleset": [{"type": "eventRequired"}],
           "articleList": ["wintersale_item_1", "wintersale_item_2"]}],
         "articles": [
          {"identifier": "starterpacks_item_3", "sku": "a",
           "content": [{"type": "MOUNT_4", "amount": 28}, {"type": "COINS", "amount": 100, "bonus": 20}]},
          {"identifier": "large", "sku": "b", "content": [{"type": "COINS", "amount": 500}]},
          {"identifier": "small", "sku": "a", "content": [{"type": "COINS", "amount": 50, "bonus": 10}]},
          {"identifier": "small again", "sku": "c", "content": [{"type": "COINS", "amount": 50}]},
          {"identifier": "empty", "sku": "d"},
          {"identifier": "wintersale_item_1", "sku": "a", "content": [{"type": "COINS", "amount": 100, "bonus": 20}]},
          {"identifier": "wintersale_item_2", "sku": "b"}]}}
        """;

    /// <summary>
    /// Packages come out sorted by amount, not in store order, and leave out articles listed in
    /// special categories. "small" shows 50 + 10 = 60 with its bonus. Of two articles with 50 coins
    /// one remains, here "small again". Products without content or unknown to the catalog are
    /// dropped.
    /// </summary>
    [Theory]
    [InlineData("b a", "small:50:60 large:500:500")]
    [InlineData("a c", "small again:50:50")]
    [InlineData("d unknown a", "small:50:60")]
    public void Products_of_the_store_become_packages(string products, string packages)
    {
        using var stage = new TestStage();
        var found = Parse(products: products).TryGetPaymentInfos("EUR")![0].GetPackages();
        Assert.Equal(packages, string.Join(' ', found.Select(package => $"{package.CheckoutID}:{package.Mushrooms}:{package.MushroomsWithBonus}")));
    }

    /// <summary>
    /// Besides a login page in HTML, the cases hold an escape for half a surrogate pair, which fits
    /// the JSON grammar but cannot become valid text, once as a name and once as a value. The
    /// result has to be null, not an exception.
    /// </summary>
    [Theory]
    [InlineData("<html>Hotel login</html>")]
    [InlineData("""{"\ud800":1}""")]
    [InlineData("""{"message":"\ud800"}""")]
    public void A_page_that_cannot_be_read_is_no_reply_of_the_shop(string page)
    {
        using var stage = new TestStage();
        Assert.Null(IAPCheckoutResponse.CreateFromJSON(page));
    }

    [Fact]
    public void A_catalog_of_special_offers_alone_has_no_packages()
    {
        using var stage = new TestStage();
        var payment = Parse(hasBasicCategory: false);
        // HasPackages and the list per currency answer different questions: special offers satisfy
        // the first, but without a regular category there is no list.
        Assert.True(payment.HasPackages);
        Assert.Null(payment.TryGetPaymentInfos("EUR"));
    }

    /// <summary>
    /// The percentage is the factor's part above 1 and never below zero, so 0.9 gives 0. A starter
    /// pack pays its bonus of 20 as soon as the factor exceeds 1, always in full: 1.05 and 1.5 both
    /// give 120.
    /// </summary>
    [Theory]
    [InlineData("0.9", 0, 100)]
    [InlineData("1", 0, 100)]
    [InlineData("1.05", 5, 120)]
    [InlineData("1.5", 50, 120)]
    public void A_sale_adds_to_starter_packs_and_never_to_the_offers_of_events(string factor, int percent, int payout)
    {
        using var stage = new TestStage();
        var payment = Parse(factor);
        Assert.Equal(percent, payment.BasicOfferBonusPercentage());
        // Highest Id first. The seasonal items 1 and 2 get 8 and 9, while the starter pack keeps
        // the 3 from its name.
        Assert.Equal([9, 8, 3], payment.SpecialOffers.Select(offer => offer.Id));
        Assert.Equal([new(OfferContentType.Mushrooms, payout), new(OfferContentType.Mount, 28)], payment.SpecialOffers[2].Content);
        // The seasonal article has a bonus of 20 too, but its payout stays at 100 whatever the
        // factor.
        Assert.Equal((100, SpecialOfferRestrictionType.Time),
            (payment.SpecialOffers[1].MushroomPayoutFinal, payment.SpecialOffers[1].Restriction.Type));
    }

    /// <summary>
    /// "Below 50" makes 49 the last allowed level. Zero and text that is no number are skipped in
    /// favour of the next rule, and if none is left there is no restriction.
    /// </summary>
    [Theory]
    [InlineData("50", 49)]
    [InlineData("0 abc 30", 29)]
    [InlineData("0 abc", 0)]
    public void The_first_level_rule_that_can_be_read_counts(string values, int lastLevel)
    {
        Ruleset[] rules = [.. values.Split(' ').Select(value => new Ruleset { type = "charLevelBelow", values = [value] })];
        var type = lastLevel > 0 ? SpecialOfferRestrictionType.Level : SpecialOfferRestrictionType.None;
        Assert.Equal(new(type, lastLevel), IAPCatalogInfo.GetRestriction(rules, [], eventEnd: 9));
    }

    /// <summary>
    /// The payload is added before the closing brace, with the price in millionths: 4.99 becomes
    /// 4990000. A price with a comma cannot be read and counts as 0. Data that already has a
    /// payload, or is no object, is sent as it is.
    /// </summary>
    [Theory]
    [InlineData("""{"a":1}""", "4.99", """{"a":1, "developerPayload":"player=5_6_7_1&price=4990000&currency=EUR"}""")]
    [InlineData("""{"a":"~~~"}""", "4,99", """{"a":"~~~", "developerPayload":"player=5_6_7_1&price=0&currency=EUR"}""")]
    [InlineData("""{"developerPayload":"own"}""", "1", """{"developerPayload":"own"}""")]
    [InlineData("no object", "1", "no object")]
    public void A_receipt_is_sent_with_buyer_and_price(string data, string price, string sent)
    {
        string proof = new PurchaseRecord(5, 6, 7).Enclose(new StoreReceipt(data, "a+b/c="), new StoreProduct("p", "", price, "EUR"));
        // The tildes in the second case produce a plus sign in Base64, which would be read as a
        // blank in form data if it were not escaped.
        Assert.Equal($"signature=a%2Bb%2Fc%3D&baseJson={Convert.ToBase64String(Encoding.UTF8.GetBytes(sent)).Replace("+", "%2B")}", proof);
    }

    /// <summary>
    /// Parts are compared as numbers, so 1.10 is above 1.9. A fifth part is ignored, and where a
    /// part is missing or unreadable the versions count as equal.
    /// </summary>
    [Theory]
    [InlineData("1.2.3", "1.2.4", -1)]
    [InlineData("1.10.0", "1.9.9", 1)]
    [InlineData("1.2", "1.2.0.1", 0)]
    [InlineData("1.2.3.4.5", "1.2.3.4.6", 0)]
    [InlineData("1.3b", "1.4", 0)]
    public void Versions_are_compared_by_their_first_four_numbers(string local, string remote, int order) =>
        Assert.Equal(order, WebGLVersionChecker.Compare(local, remote));

    /// <summary>
    /// Levels below 100 stand for themselves, and then steps of ten follow. 374 lands in 350 rather
    /// than 370, so the steps are wider up there.
    /// </summary>
    [Theory]
    [InlineData(99, 99)]
    [InlineData(123, 120)]
    [InlineData(349, 340)]
    [InlineData(374, 350)]
    public void High_levels_are_reported_in_groups(int level, int range) => Assert.Equal(range, HZAnalyticsHelper.PlayerLevelRange(level));

    /// <summary>
    /// Chat and manual exist in different sets of languages: Spanish has a chat of its own but
    /// falls back to the English manual.
    /// </summary>
    [Theory]
    [InlineData("sk", "cs", "cs")]
    [InlineData("pt-br", "pt", "en")]
    [InlineData("es", "es", "en")]
    [InlineData("ja", "en", "en")]
    [InlineData("de", "de", "de")]
    public void The_support_answers_in_the_nearest_language(string language, string chat, string manual) =>
        Assert.Equal((chat, manual), (SupportChatManager.GetSupportChatLanguage(language), SupportChatManager.GetSupportManualLanguage(language)));

    /// <summary>
    /// The catalog goes in before the store products, which need its articles to match against.
    /// Every product is priced in EUR, the currency the tests then ask for.
    /// </summary>
    private static Common.Models.Config.Payment Parse(string factor = "1", string products = "a b", bool hasBasicCategory = true)
    {
        var payment = new GameModel().Payment;
        payment.IAPCatalog =
            IAPCatalogInfo.CreateFromJSON(Document.Replace("FACTOR", factor).Replace("BASIC_IS_SPECIAL", hasBasicCategory ? "false" : "true"));
        payment.ParseMobilePackages(products.Split(' ').Select(id => new StoreProduct(id, "", "1.99", "EUR")));
        return payment;
    }
}
