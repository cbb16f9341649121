/*
 * Decides how the hero spends his gold and what becomes of the things in his backpack. Spend
 * tidies the backpack, then lets Choose pick among training, wares and mounts until the pick costs
 * more than he may spend. Each offer carries its gain, its price and the request that buys it.
 * Requests go through Do, which waits for the answer, so the next round reckons with the changed
 * model.
 */
using VantorGames.HarnockAndZindle.Common;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.HarnockAndZindle.StableModel;

namespace VantorGames.Bench.Road;

/// <summary>What he does with his gold and with the things that he finds.</summary>
internal sealed partial class Life
{
    /// <summary>How much stronger a point makes him that is neither of his main attribute nor of his constitution, at the first level.</summary>
    private const double SmallPoint = 0.025;

    /// <summary>
    /// Gold that a careless hero keeps back, and what he had when he last stopped spending. For a
    /// careful one the first stays zero.
    /// </summary>
    private long _saved, _left;
    /// <summary>What lies in the shops, and at which level he has seen it first.</summary>
    private readonly Dictionary<(ShopType Shop, int Place), (string Ware, int Level)> _shelves = [];

    private long Coins => _model.Ressources.Coins;
    /// <summary>
    /// The cheapest thing in the weapon shop that can be worn; the shop must hold at least one.
    /// </summary>
    private long PriceOfWare => _model.WeaponShop.Items.Where(ware => ware.Type.IsEquippable()).Min(ware => ware.Coins);

    /// <summary>How many of a hundred wares have come since he reached his level.</summary>
    private double GetFreshWares()
    {
        foreach (var (shop, wares) in ((ShopType, Item[])[])[(ShopType.Weapon, _model.WeaponShop.Items), (ShopType.Magic, _model.MagicShop.Items)])
            foreach (var (place, ware) in wares.Index())
            {
                // Wares are told apart by type, index, price and attributes. When another one lies
                // in the same place, the present level is noted for it; a place not seen before
                // counts as changed too.
                string what = $"{ware.Type}/{ware.Index}/{ware.Coins}/{string.Join('/', ware.AttributeValues)}";
                if (_shelves.GetValueOrDefault((shop, place)).Ware != what) _shelves[(shop, place)] = (what, Level);
            }
        // With 3 of 12 places filled at the present level this gives 25.
        return _shelves.Values.Average(ware => ware.Level == Level ? 100 : 0);
    }

    private void Spend()
    {
        Tidy();
        // Two thirds of what came in since the last time are put aside. From nothing to 300 coins
        // saves 200 and leaves 100 to spend. If he has lost gold meanwhile, the savings do not
        // shrink. Tidying comes first, so that what he sells counts as income.
        if (!_habits.IsCareful) _saved += Math.Max(0, Coins - _left) * 2 / 3;
        // A careful hero stops at the best offer that he cannot pay yet, and so saves up for it
        // instead of taking a worse one. For a careless one, a random pick that is too dear ends
        // the spending.
        while (Choose() is var offer && offer.Price <= Coins - _saved)
        {
            Do(offer.Request);
            Tidy();
        }
        _left = Coins;
    }

    private Offer Choose()
    {
        Offer[] offers = [.. GetTraining(), .. GetWares(), .. GetMounts()];
        // The list is never empty, as training always offers five attributes. Offers that open
        // something have the largest possible gain and so come before ordinary ones.
        return _habits.IsCareful ? offers.MaxBy(offer => offer.Gain / offer.Price)! : offers[_chance.Next(offers.Length)];
    }

    private IEnumerable<Offer> GetTraining() =>
        from type in Attributes select new Offer(GetPoint(type), GetPrice(type), new PlayerAttributeIncreaseRequest((int)type + 1));

    /// <summary>
    /// Wares that cost mushrooms are left out. An opener that is too dear must not be offered,
    /// since it would win each choice and stop all other spending. Places in the request count from
    /// one.
    /// </summary>
    private IEnumerable<Offer> GetWares() =>
        from shop in ((DragDropArea Area, Item[] Wares)[])
            [(DragDropArea.WeaponShop, _model.WeaponShop.Items), (DragDropArea.MagicShop, _model.MagicShop.Items)]
        from ware in shop.Wares.Index()
        let gain = GetGain(ware.Item)
        // What opens a part of the game is worth any price, but nobody goes naked for it.
        where ware.Item.Mushrooms == 0 && gain > 0 && (gain < double.MaxValue || ware.Item.Coins <= Coins)
        select new Offer(gain, ware.Item.Coins, new PlayerItemMoveRequest(shop.Area, ware.Index + 1, DragDropArea.Inventory, 0, ware.Item));

    /// <summary>
    /// Offered only while he has no mount, and only those that he can pay. As all have the same
    /// gain, the lowest price in coins wins for a careful hero.
    /// </summary>
    private IEnumerable<Offer> GetMounts() =>
        from type in (MountType[])[MountType.Tiger, MountType.Horse, MountType.Cow]
        let mount = MountData.GetMount(type, Attitude.Good)
        where Own.Mount == 0 && _model.Ressources.HasEnoughMoney(mount.PriceCoins, mount.PriceMushrooms)
        select new Offer(double.MaxValue, mount.PriceCoins, new PlayerMountBuyRequest((int)type));

    /// <summary>Wears what is better, and sells the rest.</summary>
    private void Tidy()
    {
        // The backpack is read anew at each step, because wearing a thing may leave the one it
        // replaces in the same place. The second line then sells that one, or whatever was not
        // worth wearing.
        for (int place = 0; place < Own.OwnInventory.BaseBackpack.Length; place++)
        {
            if (GetGain(Own.OwnInventory.BaseBackpack[place]) > 0) Move(DragDropArea.Inventory);
            if (Own.OwnInventory.BaseBackpack[place].Type != ItemType.None) Move(DragDropArea.WeaponShop);

            void Move(DragDropArea target) =>
                Do(new PlayerItemMoveRequest(DragDropArea.Backpack, place + 1, target, 0, Own.OwnInventory.BaseBackpack[place]));
        }
    }

    /// <summary>By what part it makes him stronger than he is.</summary>
    private double GetGain(Item item) => item.Type switch
    {
        ItemType.Key or ItemType.Album or ItemType.Doll or ItemType.NewWheel or ItemType.Hourglass => double.MaxValue,
        ItemType.Potion => GetGainOfPotion(item),
        _ when item.IsEquippableByClass(Own.Character.Class) =>
            GetWorth(item) - (Own.Inventory.GetEquippedItem(item.Type) is { } worn ? GetWorth(worn) : 0),
        _ => 0
    };

    /// <summary>
    /// Worth nothing without a free place or while one of its type still works. 15% more of his
    /// main attribute count 0.15; 15% of another one with 200 points at level 50 count 0.15 * 200 *
    /// 0.025 / 50 = 0.015.
    /// </summary>
    private double GetGainOfPotion(Item potion)
    {
        var type = ModelEnumExtensions.ToPotionAttributeType(potion.Index);
        if (!Own.Potions.Contains(null) || Own.Potions.Any(drunk => drunk?.Type == type)) return 0;
        return potion.AttributeValues[0] / 100.0 * (type == AttributeType.Life ? 1 : Own.Stats.GetTotalAttribute(type) * GetPoint(type));
    }

    /// <summary>
    /// Adds up shares of his present strength. A weapon counts its average damage against his own:
    /// 30 against a range of 20 to 40 gives 2 * 30 / 60 = 1. Shields and armour count their
    /// percentages as parts of one.
    /// </summary>
    private double GetWorth(Item item) =>
        Attributes.Sum(type =>
            GetPoint(type) * item.GetAttributeBonus(type, Own.Character.Class, addGemBonus: true, Own.Character.MainAttribute))
        + item.Type switch
        {
            ItemType.Weapon => 2.0 * item.AverageDamage / (Own.Stats.DamageMin + Own.Stats.DamageMax),
            ItemType.Shield => item.MinDamage / 100.0,
            _ => CalculatedStats.GetDamageReduction(item.MinDamage, Level, Own.Character.Class) / 100.0,
        };

    /// <summary>
    /// With 200 points in his main attribute, one more counts 1 / 200 = 0.005. A point in a lesser
    /// attribute counts 0.025 at level 1 and 0.0025 at level 10, however many he has.
    /// </summary>
    private double GetPoint(AttributeType type) =>
        type == Own.Character.MainAttribute || type == AttributeType.Constitution ? 1.0 / Own.Stats.GetTotalAttribute(type) : SmallPoint / Level;

    private int GetPrice(AttributeType type) => PriceCalculations.CalculateAttributeBoostPrice(Own.AttributeBought[(int)type]);

    private static AttributeType[] Attributes { get; } =
        [AttributeType.Strength, AttributeType.Dexterity, AttributeType.Intelligence, AttributeType.Constitution, AttributeType.Luck];

    /// <summary>
    /// The gain is a share of his present strength, or double.MaxValue for what opens a part of the
    /// game; the price is in coins.
    /// </summary>
    private sealed record Offer(double Gain, long Price, ARequest Request);
}
