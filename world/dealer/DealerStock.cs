using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.PaymentModel;
using static VantorGames.HarnockAndZindle.Common.Models.OfferContentType;

namespace VantorGames.World.Features;

/// <summary>Something that the dealer sells for the price of one product of the store.</summary>
/// <param name="Tier">The product, from 1 for the cheapest.</param>
/// <param name="Goods">The mushrooms first.</param>
internal sealed record Stock(string Identifier, int Tier, params (OfferContentType Type, int Amount)[] Goods)
{
    /// <summary>The gold in the offer of an event is worth so many quests for each of its mushrooms.</summary>
    private const double QuestsOfMushroom = 0.2;

    /// <summary>For a starter pack: the first level at which it is offered, and the first at which it is not.</summary>
    public (int From, int Below) Levels { get; init; }
    /// <summary>For what is sold during an event only.</summary>
    public SpecialEvent Event { get; init; }

    // At Pentecost the souls give it its name, and without them it has the usual one.
    private SpecialEvent EventOfTitle => Event == SpecialEvent.Pentecost && !Goods.Any(good => good.Type == Souls) ? SpecialEvent.None : Event;

    public string Sku => DealerStock.SkuOf(Tier);
    public bool IsStarterPack => Levels.Below > 0;
    public bool IsSpecial => IsStarterPack || Event != SpecialEvent.None;

    /// <summary>The mushrooms that a sale adds, rounded up. The offers of an event are a sale already.</summary>
    public int GetBonus(int percent) => Event == SpecialEvent.None ? (Goods[0].Amount * percent + 99) / 100 : 0;

    /// <summary>What an event offers to a hero: gold grows with him, and takes the place of what he has no use for yet.</summary>
    public Stock For(Hero hero)
    {
        if (Event == SpecialEvent.None) return this;
        int gold = (int)(QuestsOfMushroom * Goods[0].Amount * Growth.SilverOfQuest(hero.Level) / Money.SilverOfGold);
        return this with { Goods = [.. Goods.Select(good => good.Type == Gold || !IsOfUse(good.Type, hero) ? (Gold, gold) : good)] };
    }

    public bool IsOfUse(Hero hero) => Array.TrueForAll(Goods, good => IsOfUse(good.Type, hero));

    private static bool IsOfUse(OfferContentType type, Hero hero) =>
        !DealerRules.Resources.TryGetValue(type, out var resource) || hero.HasUseFor(resource);

    public Article ToArticle(int bonusPercent) => new()
    {
        identifier = Identifier,
        sku = Sku,
        localizeKeyTitle = IsSpecial ? IAPLocaHelper.GetSpecialOfferNameKey(IAPCatalogInfo.GetOldID(Identifier), EventOfTitle) : "",
        ruleset = IsStarterPack ? [new() { type = IAPCatalogInfo.LevelRule, values = [RequestHelper.AsString(Levels.Below)] }] : [],
        content =
        [
            .. Goods.Select(good => new Content(IAPCatalogInfo.NameOf(good.Type), good.Amount, good.Type == Mushrooms ? GetBonus(bonusPercent) : 0))
        ],
    };
}

/// <summary>All that the dealer has. A hero's purchases are kept by their place in this list, so new things go to its end.</summary>
internal static class DealerStock
{
    public static readonly Stock[] All =
    [
        new("mushrooms_1", 1, (Mushrooms, 25)),
        new("mushrooms_2", 2, (Mushrooms, 50)),
        new("mushrooms_3", 3, (Mushrooms, 130)),
        new("mushrooms_4", 4, (Mushrooms, 300)),
        new("mushrooms_5", 5, (Mushrooms, 800)),
        new("mushrooms_6", 6, (Mushrooms, 2000)),

        Starter(1, 2, (1, 25), (Mushrooms, 60), (Gold, 20), (Hourglasses, 20), (OfferContentType.Mount, 14)),
        Starter(2, 3, (25, 60), (Mushrooms, 150), (Wood, 5000), (Stone, 2000), (Hourglasses, 30)),
        Starter(3, 3, (10, 100), (Mushrooms, 150), (OfferContentType.Mount, 28), (Hourglasses, 50), (LifePotion, 1)),
        Starter(4, 3, (60, 125), (Mushrooms, 160), (Gold, 20_000), (LifePotion, 2), (LevelUp, 1)),
        Starter(5, 4, (90, 200), (Mushrooms, 350), (Metal, 20_000), (Arcane, 5000), (OfferContentType.Mount, 14)),
        Starter(6, 4, (125, 300), (Mushrooms, 350), (Souls, 50_000), (Hourglasses, 100)),
        Starter(7, 5, (200, 500), (Mushrooms, 900), (LuckyCoins, 800), (LevelUp, 1)),

        .. Sale("wintersale", SpecialEvent.WinterSale, 4, Wood),
        .. Sale("summersale", SpecialEvent.SummerSale, 3, Stone),
        .. Sale("blackfriday", SpecialEvent.Blackfriday, 4, Metal),
        .. Sale("christmas", SpecialEvent.XmasLDEnd, 3, Gold),
        .. Sale("pentecost", SpecialEvent.Pentecost, 1, Souls),
        .. Sale("newyear", SpecialEvent.NewYearsEve, 1, Arcane),
    ];

    public static string SkuOf(int tier) => FormattableString.Invariant($"price_{tier}");

    private static Stock Starter(int number, int tier, (int, int) levels, params (OfferContentType, int)[] goods) =>
        new(FormattableString.Invariant($"{IAPCatalogInfo.StarterPackItem}{number}"), tier, goods) { Levels = levels };

    /// <summary>Each offer of an event holds about two and a half times as much as the one before.</summary>
    private static IEnumerable<Stock> Sale(string name, SpecialEvent occasion, int count, OfferContentType specialty) =>
        from step in ((int[])[3, 8, 18, 48]).Take(count).Index()
        select new Stock(FormattableString.Invariant($"{name}_item_{step.Index + 1}"), step.Index + 2,
            (Mushrooms, 25 * step.Item), (specialty, 2000 * step.Item), (Hourglasses, 10 * step.Item), (LuckyCoins, 20 * step.Item))
        { Event = occasion };
}
