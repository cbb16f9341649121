/*
 * Turns signed store receipts into goods and tells the client what a hero was paid or has earned
 * outside the game. ShowCatalog lists what he may buy now; CheckOut checks a receipt, credits its
 * goods at once and sets HasFreshPurchase. Announce, run with a poll, reports that flag and pays
 * out what is still owed: life potions, and the lucky coins and mushrooms from films and vouchers.
 * StockBought goes by the place in DealerStock.All, so catalog and checkout must use the same
 * index.
 */
using System.Text.Json;
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.World.Features;

/// <summary>The mushroom dealer: his catalog, and the goods for a receipt of the local store.</summary>
internal static class DealerRules
{
    public const string PaymentDone = "payment_done";

    /// <summary>
    /// Goods missing here, such as gold, mounts, level-ups and life potions, need a case of their
    /// own in Give, whose default would throw for them. Stock.IsOfUse takes them to be of use to
    /// everybody.
    /// </summary>
    public static readonly Dictionary<OfferContentType, Resource> Resources = new()
    {
        [OfferContentType.Mushrooms] = Resource.Mushrooms, [OfferContentType.Wood] = Resource.Wood, [OfferContentType.Stone] = Resource.Stone,
        [OfferContentType.Hourglasses] = Resource.HourGlasses, [OfferContentType.Souls] = Resource.Souls, [OfferContentType.Metal] = Resource.Metal,
        [OfferContentType.Arcane] = Resource.Arcane, [OfferContentType.LuckyCoins] = Resource.LuckyCoins,
    };

    public static RequestTable Requests { get; } = new()
    {
        ["ShopCatalog"] = ShowCatalog,
        ["ShopCheckout"] = call => call.Page = JsonSerializer.Serialize(CheckOut(call)),
    };

    /// <summary>
    /// Letters go out under the dealer's name in the language spoken at the time, so his names in
    /// the other languages must be recognised too.
    /// </summary>
    public static bool IsDealer(string name) =>
        Array.Exists(Words.Languages, words => words.Dealer.Equals(name, StringComparison.OrdinalIgnoreCase));

    public static void Write(Hero hero, string subject, string text, long date) =>
        MailRules.Deliver(hero, Words.Spoken.Dealer, subject, text, date);

    /// <summary>
    /// Owed potions count as news just when one fits into the backpack; otherwise a full one would
    /// keep reporting news that Announce cannot clear.
    /// </summary>
    public static bool HasNews(Hero hero) =>
        hero.HasFreshPurchase || hero.LuckyCoinsOwed > 0 || hero.MushroomsOwed > 0 || (hero.LifePotionsOwed > 0 && hero.HasRoom);

    /// <summary>With a poll the hero hears of what was paid or earned outside the game.</summary>
    public static void Announce(Call call)
    {
        var hero = call.Hero;
        if (hero.HasFreshPurchase) call.Say("tracking.s", PaymentDone);
        hero.HasFreshPurchase = false;
        HandOverPotions(hero);
        // A reply has room for one gift.
        if (hero.LuckyCoinsOwed > 0) HandOver(Resource.LuckyCoins, ref hero.LuckyCoinsOwed);
        else if (hero.MushroomsOwed > 0) HandOver(Resource.Mushrooms, ref hero.MushroomsOwed);

        void HandOver(Resource resource, ref long owed)
        {
            new Gift(resource, owed).Give(call, RewardSource.Unknown);
            owed = 0;
        }
    }

    /// <summary>Those that find no room in the backpack wait until there is some.</summary>
    private static void HandOverPotions(Hero hero)
    {
        for (; hero.LifePotionsOwed > 0 && hero.HasRoom; hero.LifePotionsOwed--)
            hero.TryAddItem(Trinkets.Potion(ItemPictures.LifePotion, hero.Level));
    }

    private static int GetBonusPercent(long time) =>
        EventCalendar.At(time) is var (occasion, bonuses) ? DealerSales.GetBonus(occasion, bonuses.HasFlag(SpecialSubEvent.MushroomSale)) : 0;

    /// <summary>The basic packages, the next starter pack of his level, and the offers of the event.</summary>
    private static void ShowCatalog(Call call)
    {
        var (hero, occasion, end) = (call.Hero, EventCalendar.At(call.Now).Event, EventCalendar.GetEnd(call.Now));
        int bonus = GetBonusPercent(call.Now);
        Stock[] basic = [.. DealerStock.All.Where(stock => !stock.IsSpecial)];
        // The first pack in list order that fits the level, is not bought and is of use. At level
        // 25 pack 1 is over, since Below is exclusive, and pack 2 comes before pack 3.
        Stock[] starters =
        [
            .. DealerStock.All.Where((stock, i) => hero.Level >= stock.Levels.From && hero.Level < stock.Levels.Below
                && hero.StockBought[i] == 0 && stock.IsOfUse(hero)).Take(1)
        ];
        // The client shows them from the last to the first.
        Stock[] sales =
        [
            .. DealerStock.All.Where((stock, i) => occasion != SpecialEvent.None && stock.Event == occasion && hero.StockBought[i] != end)
                .Select(stock => stock.For(hero)).Reverse()
        ];
        var catalog = new HarnockAndZindle.PaymentModel.Catalog
        {
            timestampGenerated = (int)call.Realm.ToUtc(call.Now),
            bonusFactor = 1 + bonus / 100f,
            categories = [List("Mushrooms", basic), List(IAPCatalogInfo.StarterPacks, starters), List("Event", sales, IAPCatalogInfo.EventRule)],
            articles = [.. basic.Concat(starters).Concat(sales).Select(stock => stock.ToArticle(bonus))],
        };
        call.Page = JsonSerializer.Serialize(new IAPCatalogInfo { success = true, catalog = catalog });
        Vouchers.IssueFirst(hero, call.Realm);

        Category List(string identifier, Stock[] things, params string[] rules) => new()
        {
            identifier = identifier,
            isSpecialOffer = things != basic,
            ruleset = [.. rules.Select(rule => new Ruleset { type = rule })],
            articleList = [.. things.Select(stock => stock.Identifier)],
        };
    }

    /// <summary>What has been paid for is handed over even when its offer has ended since. A receipt that comes again brings nothing more.</summary>
    private static IAPCheckoutResponse CheckOut(Call call)
    {
        var hero = call.Hero;
        int place = Array.FindIndex(DealerStock.All, stock => stock.Identifier == call.Text(1));
        if (Receipts.Check(call.Realm.Settings.ReceiptKey, call.Rest(2)) is not { } purchase) return new(message: "receipt invalid");
        // The underscore ends the number, so a payload for player 123 does not pass for player 12.
        // A missing payload is refused as well.
        if (purchase.developerPayload?.StartsWith($"player={RequestHelper.AsString(hero.PlayerID)}_", StringComparison.Ordinal) != true)
            return new(message: "wrong player");
        // Goods can share a product: mushrooms_3 and starter pack 2 are both price_3. So the
        // identifier in the call picks the goods, and the signed product must match their price.
        if (place < 0 || DealerStock.All[place].Sku != purchase.productId) return new(message: "wrong article");
        call.MustBeKept = true;
        // An order that this hero already has is answered with success but no goods; one that
        // another hero has is refused.
        bool isCredited = hero.HasOrder(purchase.orderId);
        if (!isCredited && call.Realm.Heroes.Values.Any(other => other.HasOrder(purchase.orderId))) return new(message: "receipt used");
        // After every success the client polls quickly until it hears of the goods, also when it has had them before.
        hero.HasFreshPurchase = true;
        if (isCredited) return new(success: true, "already credited");

        var stock = DealerStock.All[place].For(hero);
        long boughtAt = call.Realm.FromUtc(purchase.purchaseTime);
        // The better percentage of now and the time of payment counts, so a sale that ends in
        // between still applies. At 25 percent mushrooms_3 brings 130 + 33, as 32.5 is rounded up.
        int bonus = stock.GetBonus(Math.Max(GetBonusPercent(call.Now), GetBonusPercent(boughtAt)));
        int bought = stock.Goods[0].Amount + bonus;
        foreach (var (type, amount) in stock.Goods) Give(call, type, amount);
        hero.Gain(Resource.Mushrooms, bonus);
        hero.MushroomsBought += bought;
        hero.MushroomsGained -= bought;
        // Marks the event of the payment, so a late receipt does not use up the offer of a later
        // event. It must not be 0, which ShowCatalog reads as a starter pack not yet bought.
        hero.StockBought[place] = Math.Max(1, EventCalendar.GetEnd(boughtAt));
        hero.AddOrder(purchase.orderId);
        var (subject, text, more) = Words.Spoken.Receipt;
        string count = bought.ToString(CultureInfo.InvariantCulture);
        Write(hero, subject, string.Format(CultureInfo.InvariantCulture, text, count, stock.IsSpecial ? more : ""), call.Now);
        return new(success: true, "credited");
    }

    private static void Give(Call call, OfferContentType type, int amount)
    {
        var hero = call.Hero;
        switch (type)
        {
            case OfferContentType.Gold:
                hero.Gain(Resource.Silver, (long)amount * Money.SilverOfGold);
                break;
            case OfferContentType.Mount:
                StableRules.LendBest(hero, call.Now, days: amount);
                break;
            // The amount plays no part here; the packs with a level-up all give 1.
            case OfferContentType.LevelUp:
                Growth.GainExp(hero, hero.ExpNext);
                break;
            case OfferContentType.LifePotion:
                // Booked as owed first, so that potions without room stay owed until a later
                // Announce.
                hero.LifePotionsOwed += amount;
                HandOverPotions(hero);
                break;
            default:
                hero.Gain(Resources[type], amount);
                break;
        }
    }
}
