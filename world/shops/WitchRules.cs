/*
 * Collects items until a batch is full, cooks it for a set time, and so unlocks one scroll after
 * another for enchanting. The WitchRecord of the hero goes from gathering to cooking in Take, and
 * PassTime brings it back to gathering or, after the last scroll, to done. Cooking ends only when
 * PassTime is called after DoneTime. BeginDay picks the wish and the enchanting price of the day,
 * which Wants and Enchant then read. Brewing potions opens once all scrolls are cooked.
 */
namespace VantorGames.World.Features;

/// <summary>The witch cooks scrolls out of old things, and potions out of fruit.</summary>
internal static class WitchRules
{
    private const int CookingSeconds = Hour;
    /// <summary>
    /// The first scroll takes 3 items and each later one takes 1 more than the last: 3, 4, 5 and so
    /// on.
    /// </summary>
    private const int FirstItems = 3;
    private const int MoreItems = 1;
    private const int Cooking = 1;
    private const string Unwanted = "the witch does not want this item today";

    // What each scroll is for, and what it adds: percent, seconds of every way, and a beer.
    private static readonly (ItemType Type, int Power)[] Scrolls =
    [
        (ItemType.Weapon, 5), (ItemType.Armor, 5), (ItemType.Shoes, 10), (ItemType.Gloves, 5), (ItemType.Helmet, 10), (ItemType.Belt, 1),
        (ItemType.Necklace, 10), (ItemType.Ring, 10), (ItemType.Talisman, 5),
    ];

    public static RequestTable Requests { get; } = new()
    {
        ["PlayerWitchSpendItem"] = Spend,
        ["PlayerWitchEnchantItem"] = Enchant,
        ["PlayerWitchBrewPotion"] = Brew,
    };

    public static Report[] Reports { get; } = [(_, hero) => hero.Level < OpensAt.Witch ? null : $"witch.witchdata:{hero.Witch}"];

    public static void PassTime(Hero hero, Realm realm)
    {
        if (hero.Level < OpensAt.Witch) return;
        var witch = hero.Witch;
        // Zero means that the record has not been set up. The hero may reach the level in the
        // middle of a day, so he gets a wish and a price at once.
        if (witch.ExpNext == 0)
        {
            Begin(witch);
            BeginDay(hero, realm);
        }
        if (witch.Status != Cooking || witch.DoneTime > realm.Now) return;
        // The count goes up after it has served as the index, so the first batch dates scroll 0
        // and leaves a count of 1. The next line then asks for 3 + 1 * 1 = 4 items. The date is
        // when cooking ended, not when this was noticed.
        witch.Scroll((int)witch.CookedCount++).CookDate = witch.DoneTime;
        witch.Status = witch.CookedCount < Cauldron.Scrolls ? Cauldron.Gathering : Cauldron.Done;
        (witch.Exp, witch.ExpNext) = (0, witch.Status == Cauldron.Done ? Cauldron.Done : FirstItems + MoreItems * witch.CookedCount);
    }

    /// <summary>She wants something that the shops of the day have, if possible without mushrooms.</summary>
    public static void BeginDay(Hero hero, Realm realm)
    {
        if (hero.Level < OpensAt.Witch) return;
        var wares = ShopRules.GetWares(hero).ToArray();
        hero.Witch.LastDay = realm.Now / Day;
        // The lowest mushroom price wins, and chance decides between equals. If two types can be
        // had for 0 mushrooms, either may come up.
        hero.Witch.TodayItem = Scrolls.Select(scroll => scroll.Type).MinBy(type => (GetMushrooms(type), realm.Chance.Next()));
        // Stays fixed until the next call, even if the hero gains levels during the day.
        hero.WitchPrice = 2 * Growth.SilverOfQuest(hero.Level);

        // The cheapest fitting ware in mushrooms. A type that no shop has gets the highest number,
        // so it is chosen only if no type is on sale.
        long GetMushrooms(ItemType type) => wares.Where(ware => Cauldron.Wants(ware.Type, ware.Gold, type, takesAll: false))
            .Select(ware => ware.Coins).DefaultIfEmpty(long.MaxValue).Min();
    }

    private static void Begin(WitchRecord witch)
    {
        witch.ExpNext = FirstItems;
        // ScrollIndex counts from 1, while the scrolls and the table count from 0. Enchant later
        // writes ScrollPicIndex on the item as its enchantment.
        for (int i = 0; i < Scrolls.Length; i++)
            (witch.Scroll(i).ScrollIndex, witch.Scroll(i).ScrollPicIndex) = (i + 1, 10 * (int)Scrolls[i].Type + 1);
    }

    private static void Spend(Call call)
    {
        var item = ItemRules.FindForSale(call, 0);
        call.Need(Wants(call.Hero, item), Unwanted);
        // Take sells the item and may start the cooking, so it must not run after a refusal.
        if (call.Refusal == null) Take(call, item);
    }

    /// <summary>
    /// Beyond the wish of the day she takes other things only when all scrolls are done and her
    /// event is on.
    /// </summary>
    public static bool Wants(Hero hero, Slot item) => hero.Level >= OpensAt.Witch && item.Gold > 0 && Cauldron.Wants(
        item.Type, item.Gold, hero.Witch.TodayItem, takesAll: hero.Witch.Status == Cauldron.Done && hero.Enjoys(SpecialSubEvent.Witch));

    /// <summary>It is what she has asked for today.</summary>
    public static bool IsWanted(Hero hero, Slot ware) =>
        hero.Level >= OpensAt.Witch && Cauldron.Wants(ware.Type, ware.Gold, hero.Witch.TodayItem, takesAll: false);

    /// <summary>She buys at any time. What she still needs for a scroll also fills the cauldron.</summary>
    public static void Take(Call call, Slot item)
    {
        var witch = call.Hero.Witch;
        ShopRules.Sell(call.Hero, item, Cauldron.PayFactor);
        // Exp goes up only while she gathers, because the first test stops the second. With
        // ExpNext at 3, the third item starts the cooking.
        if (witch.Status == Cauldron.Gathering && ++witch.Exp >= witch.ExpNext)
            (witch.Status, witch.DoneTime) = (Cooking, call.Now + CookingSeconds);
    }

    private static void Enchant(Call call)
    {
        var hero = call.Hero;
        int number = call.Number(0, 1, Cauldron.Scrolls) - 1;
        var area = (DragDropArea)call.Number(1, 1, (int)DragDropArea.Doll);
        var (type, power) = Scrolls[number];
        // Any other equipment area belongs to a companion, who can have only weapon and gloves
        // enchanted.
        bool isCompanion = area is not (DragDropArea.Inventory or DragDropArea.Doll);
        call.Need(area.IsEquipment() && hero.Witch.Scroll(number).CookDate > 0 && (!isCompanion || type is ItemType.Weapon or ItemType.Gloves));
        // The first item of the scroll's type is taken. It is null if there is none, and as Need
        // does not stop the method, the later lines must bear that.
        var item = Enumerable.Range(1, Hero.Places).Select(slot => hero.GetPlace(area, slot)).FirstOrDefault(item => item?.Type == type);
        call.Need(item != null, "cannot enchant empty item slot");
        // An item that already has an enchantment is refused, so a scroll cannot replace another.
        call.Need(item?.EnchantmentTyp == 0);
        call.Pay(Resource.Silver, hero.WitchPrice);
        if (item != null) (item.EnchantmentTyp, item.EnchantmentPower) = (hero.Witch.Scroll(number).ScrollPicIndex, power);
    }

    private static void Brew(Call call)
    {
        int fruit = call.Number(0, 0, Cauldron.Potions.Count - 1);
        call.Need(call.Hero.Witch.CookedCount == Cauldron.Scrolls, Unwanted);
        // What the hero carries goes in first, and makes room for the potion.
        var carried = ((DragDropArea[])[DragDropArea.Backpack, DragDropArea.FortressChest])
            .SelectMany(area => Enumerable.Range(1, int.MaxValue).Select(slot => call.Hero.GetPlace(area, slot)).TakeWhile(item => item != null))
            .OfType<Slot>().Where(item => item.Type == ItemType.Egg && item.PicIndex == ItemPictures.FirstFruit + fruit)
            .Take(Cauldron.FruitOfPotion).ToList();
        // The stock pays what the carried fruit does not cover. No more than FruitOfPotion were
        // taken above, so this is not below zero.
        call.Pay(Resource.Fruit + fruit, Cauldron.FruitOfPotion - carried.Count);
        // The fruit he carries must stay if the stock cannot pay the rest.
        if (call.Refusal != null) return;
        carried.ForEach(item => item.Clear());
        call.Need(call.Hero.TryAddItem(Trinkets.Potion(Cauldron.Potions[fruit], call.Hero.Level).ToOwned()), Refusals.BackpackFull);
    }
}
