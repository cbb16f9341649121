namespace VantorGames.World.Features;

/// <summary>The two shops. Harnock sells what cuts and covers, Zindle what glitters and bubbles.</summary>
internal static class ShopRules
{
    private static readonly ItemType[] Arms =
    [
        ItemType.Weapon, ItemType.Shield, ItemType.Armor, ItemType.Shoes, ItemType.Gloves, ItemType.Helmet, ItemType.Belt
    ];
    private static readonly ItemType[] Jewels = [ItemType.Necklace, ItemType.Ring, ItemType.Talisman];

    private const int DaysOfKey = 1;
    /// <summary>One ware of so many is for a companion, for whoever has any.</summary>
    private const int WaresForCompanion = 3;
    /// <summary>One ware of so many stays when the hero reaches a level.</summary>
    private const int Remainder = 3;

    // What opens a part of the game, from which level, and how many days of quests it costs.
    private static readonly (ShopType Shop, ItemType Type, int Level, int Days)[] Rarities =
    [
        (ShopType.Magic, ItemType.Album, 10, 2), (ShopType.Weapon, ItemType.Doll, OpensAt.Doll, 2),
        (ShopType.Magic, ItemType.NewWheel, OpensAt.NewWheel, 2),
    ];

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerNewWares"] = call =>
        {
            call.Pay(Resource.Mushrooms, 1);
            TaskRules.Count(call.Hero, RewardTrackTaskType.ShopReRolls);
            Fill(call.Hero, (ShopType)call.Number(0, 1, 2), call.Chance);
        },
    };

    public static void BeginDay(Hero hero, Random chance)
    {
        Fill(hero, ShopType.Weapon, chance);
        Fill(hero, ShopType.Magic, chance);
        hero.StockedLevel = hero.Level;
    }

    /// <summary>Pays for a ware and takes it along. Something else lies in its place at once.</summary>
    public static Slot Buy(Call call, Slot ware, DragDropArea area)
    {
        call.Pay(Resource.Silver, ware.Gold);
        call.Pay(Resource.Mushrooms, ware.Coins);
        var bought = ware.ToOwned();
        Replace(call.Hero, area == DragDropArea.WeaponShop ? ShopType.Weapon : ShopType.Magic, ware, call.Chance);
        return bought;
    }

    /// <param name="factor">How many times its worth the buyer pays.</param>
    public static void Sell(Hero hero, Slot item, int factor = 1)
    {
        var upgrades = PriceCalculations.GetArcaneMetalSellPrice(item.ToItem());
        hero.Gain(Resource.Silver, factor * item.Gold);
        hero.Gain(Resource.Metal, upgrades.Metal);
        hero.Gain(Resource.Arcane, upgrades.Arcane);
        item.Clear();
    }

    private static void Fill(Hero hero, ShopType shop, Random chance)
    {
        var rarities = GetRarities(hero, shop).ToArray();
        foreach (var ware in GetWares(hero, shop)) ware.Clear();
        for (int place = 0; place < Hero.Wares; place++)
            GetWare(hero, shop, place).Put(place < rarities.Length ? rarities[place] : MakeOther(hero, shop, chance));
    }

    private static void Replace(Hero hero, ShopType shop, Slot ware, Random chance)
    {
        ware.Clear();
        ware.Put(MakeOther(hero, shop, chance));
    }

    /// <summary>Whoever has grown finds much that is new, and still something that the witch wants.</summary>
    public static void RestockAfterLevelUp(Hero hero, Random chance)
    {
        if (hero.StockedLevel == hero.Level) return;
        foreach (var shop in (ShopType[])[ShopType.Weapon, ShopType.Magic])
        {
            var rarities = GetRarities(hero, shop).ToArray();
            for (int place = 0; place < Hero.Wares; place++)
            {
                var ware = GetWare(hero, shop, place);
                if (rarities.Any(rarity => rarity.Type == ware.Type)) continue;
                if (place < rarities.Length) ware.Put(rarities[place]);
                else if ((place + hero.Level) % Remainder == 0) continue;
                else if (WitchRules.IsWanted(hero, ware)) ware.Put(MakeEquipment(hero, [ware.Type], Quality.Simple, chance));
                else Replace(hero, shop, ware, chance);
            }
        }
        hero.StockedLevel = hero.Level;
    }

    /// <summary>Who has found a key elsewhere needs no second.</summary>
    public static void WithdrawKeys(Hero hero, Random chance)
    {
        foreach (var shop in (ShopType[])[ShopType.Weapon, ShopType.Magic])
            for (int place = 0; place < Hero.Wares; place++)
                if (GetWare(hero, shop, place) is { Type: ItemType.Key } ware && KeyRules.GetWare(hero, shop) == null)
                    Replace(hero, shop, ware, chance);
    }

    /// <summary>Of both shops.</summary>
    public static IEnumerable<Slot> GetWares(Hero hero) => [.. GetWares(hero, ShopType.Weapon), .. GetWares(hero, ShopType.Magic)];

    private static IEnumerable<Slot> GetWares(Hero hero, ShopType shop) =>
        Enumerable.Range(0, Hero.Wares).Select(place => GetWare(hero, shop, place));

    private static Slot GetWare(Hero hero, ShopType shop, int place) => shop == ShopType.Weapon ? hero.WeaponWare(place) : hero.MagicWare(place);

    private static IEnumerable<Slot> GetRarities(Hero hero, ShopType shop)
    {
        foreach (var rarity in Rarities)
            if (rarity.Shop == shop && hero.Level >= rarity.Level && !UnlockRules.IsUsed(hero, rarity.Type))
                yield return new Slot { Type = rarity.Type, PicIndex = 1, Gold = Price(rarity.Days) };
        if (KeyRules.GetWare(hero, shop) is not { } key) yield break;
        key.Gold = Price(DaysOfKey);
        yield return key;

        long Price(int days) => 10 * days * Growth.SilverOfQuest(hero.Level);
    }

    /// <summary>Not one that looks like its neighbour, unless chance insists.</summary>
    private static Slot MakeOther(Hero hero, ShopType shop, Random chance)
    {
        var ware = Make(hero, shop, chance);
        for (int tries = 0; tries < 3 && GetWares(hero, shop).Any(other => (other.Type, other.PicIndex) == (ware.Type, ware.PicIndex)); tries++)
            ware = Make(hero, shop, chance);
        return ware;
    }

    private static Slot Make(Hero hero, ShopType shop, Random chance)
    {
        // What an event is about is never missing.
        if (hero.Enjoys(SpecialSubEvent.EpicShop) && !GetWares(hero, shop).Any(ware => ware.ToItem().IsEpic))
            return MakeEquipment(hero, shop == ShopType.Weapon ? Arms : Jewels, Quality.Epic, chance);
        if (hero.Enjoys(SpecialSubEvent.Hourglass) && shop == ShopType.Magic && !GetWares(hero, shop).Any(ware => ware.Type == ItemType.Hourglass))
            return MakeHourglass(hero);
        if (shop == ShopType.Weapon) return MakeEquipment(hero, Arms, chance);
        return chance.Next(10) switch
        {
            < 3 => Trinkets.Potion(hero.Level, chance),
            3 => MakeHourglass(hero),
            4 when hero.Level >= OpensAt.Pets =>
                new Slot { Type = ItemType.Egg, PicIndex = ItemPictures.FirstFruit + chance.Next(5), Gold = 2 * Growth.SilverOfQuest(hero.Level) },
            _ => MakeEquipment(hero, Jewels, chance),
        };
    }

    /// <summary>On days of good sand they are sold by the ten.</summary>
    private static Slot MakeHourglass(Hero hero)
    {
        int picture = hero.GetFactor(Resource.HourGlasses) > 1 ? 2 : 1;
        return new Slot
        {
            Type = ItemType.Hourglass, PicIndex = picture, Gold = 3 * ItemPictures.HourglassesIn(picture) * Growth.SilverOfQuest(hero.Level)
        };
    }

    private static Slot MakeEquipment(Hero hero, ItemType[] types, Random chance) =>
        MakeEquipment(hero, types, Wares.GetQuality(hero, chance, SpecialSubEvent.EpicShop), chance);

    /// <summary>The best things are not for silver alone.</summary>
    private static Slot MakeEquipment(Hero hero, ItemType[] types, Quality quality, Random chance)
    {
        var wearer = hero.Tower.Companion(0).Level > 0 && chance.Next(WaresForCompanion) == 0
            ? hero.Tower.Companion(chance.Next(TowerRecord.Companions)).Class
            : hero.Class;
        // In place of a shield, others would find a second weapon.
        if (wearer != Class.Warrior && types.Length > 1) types = [.. types.Except([ItemType.Shield])];
        var ware = Wares.Make(hero, types[chance.Next(types.Length)], quality, chance, wearer: wearer);
        ware.Coins = quality switch { Quality.Epic => 15, Quality.Good when chance.Next(3) == 0 => 1, _ => 0 };
        return ware;
    }
}
