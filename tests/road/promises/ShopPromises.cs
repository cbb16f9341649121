/*
 * Holds the promises of the shops, the smith, the witch and the stables, each as a row that
 * arranges a hero, opens a place, reads what it tells and takes it. Goods that exist only for
 * these rows are counted from the hero by the functions at the top. Rows of the same kind are
 * built by OfMenu, OfSmith, OfMount and OfWitch, which differ in how the place is opened and
 * confirmed. The menu and the smith work on a ring that GiveRing has put into the first stored
 * place, so opening their menu depends on that arrangement.
 */
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.World.Features;
using VantorGames.World.Players;
using Realm = VantorGames.World.Realm;
using Slot = VantorGames.HarnockAndZindle.View.Slot;

namespace VantorGames.Road.Tests;

/// <summary>Shops, smith, witch and stables.</summary>
internal static class ShopPromises
{
    /// <summary>
    /// Ten is both the Sockel value that SetGem writes and the fruit that a brew costs, so a new
    /// value changes both rows.
    /// </summary>
    private const int Ten = 10, FirstRune = 31;

    private static readonly Good Upgrades = new(nameof(Upgrades), hero => Carried(hero).Sum(item => item.UpgradeLevel));
    /// <summary>
    /// Counts things and not gems: a Sockel of 1 and one of 10 both add 1, so a new socket on the
    /// ring changes the sum by exactly 1.
    /// </summary>
    private static readonly Good Sockets = new(nameof(Sockets), hero => Carried(hero).Count(item => item.Sockel > 0));
    private static readonly Good Enchantments = new(nameof(Enchantments),
        hero => Enumerable.Range(0, Hero.Places).Count(place => hero.Worn(place).EnchantmentTyp > 0));
    /// <summary>
    /// A time that has run out counts as 0 and takes nothing from the others. The days are cut only
    /// after the sum: two potions with a day and a half each make 3, not 2.
    /// </summary>
    private static readonly Good PotionDays = new(nameof(PotionDays),
        hero => Enumerable.Range(0, PotionEffects.AtOnce).Sum(place => Math.Max(0, hero.PotionTime[place] - hero.LastSeen)) / Periods.Day);
    private static readonly Good PotionPower = new(nameof(PotionPower),
        hero => Enumerable.Range(0, PotionEffects.AtOnce).Sum(place => hero.PotionPower[place]));
    /// <summary>
    /// A mount whose time is over counts as 0 days, however long ago it ended, so a first mount is
    /// counted from nothing.
    /// </summary>
    private static readonly Good MountDays = new(nameof(MountDays), hero => Math.Max(0, hero.MountDurationTo - hero.LastSeen) / Periods.Day);

    private static readonly Good Speed = new(nameof(Speed), hero => StableRules.GetSpeed(hero, hero.LastSeen));

    /// <summary>
    /// PromiseTests names "Taking apart" and "Soldiers who are trained" by their text, so a place
    /// that is renamed here has to be renamed there too.
    /// </summary>
    public static readonly Promise[] Rows =
    [
        new("A ware")
        {
            // Only what stands behind "Price" is read, as other numbers of the ware may come
            // before it. A price of 71.85 is told as -7185 silver.
            Opened = OpenShop,
            Said = _ => new() { [Good.Silver] = -Read.Gold(Read.Tips(Ware.Node)[^1].Split("Price")[1]), [Good.Things] = 1 },
            Taken = game =>
            {
                // Ware is looked up again for the second click, so both go to whatever then stands
                // first in the weapon shop.
                game.Stage.Click(Ware);
                game.Click(Ware);
            },
        },
        new("New wares")
        {
            Opened = OpenShop,
            Said = _ => new() { [Good.Mushrooms] = -Buttons.Number("New wares") },
            Taken = game =>
            {
                game.Click(Buttons.Find("New wares"));
                // Paying is only asked for when a dialog has come up; otherwise the click has
                // already done it.
                if (Road.Top == ScreenType.Dialog) game.Pay();
            },
        },
        OfMenu("A sale", "Sell"),
        OfMenu("What the witch wants today", "Give to the witch", hero => hero.Witch.TodayItem = ItemType.Ring),
        OfSmith("A socket", "Add socket", _ => Bill(-1, Sockets, 1)),
        OfSmith("A socket for mushrooms", "Add socket", _ => PaidWithMushrooms(Sockets), "Pay with"),
        OfSmith("A gem", "Remove gem", _ => Bill(-1, Good.Things, 1), arranged: SetGem),
        OfSmith("A gem for mushrooms", "Remove gem", _ => PaidWithMushrooms(Good.Things), "Pay with", SetGem),
        OfSmith("An improvement", "Improve", _ => new() { [Good.Metal] = -Buttons.Number("Improve"), [Upgrades] = 1 }),
        OfSmith("Taking apart", "Take apart", _ => Bill(1, Good.Things, -1)),
        OfSmith("Taking apart in the days of the anvil", "Take apart", _ => Bill(1, Good.Things, -1))
            with { Date = new(2026, 3, 17, 12, 0, 0, TimeSpan.Zero) },
        OfSmith("Another look", "Change look", game => Choose(game, "Change look")),
        OfSmith("Another rune", "Swap runes", game => Choose(game, "Swap runes"), arranged: hero =>
        {
            // The ring goes into the second place before the runes are written, so that the two
            // end up with different ones: 31 with 3 in the first and 32 with 4 in the second.
            hero.Stored(1).Put(hero.Stored(0));
            (hero.Stored(0).AttributTyp[2], hero.Stored(0).AttributValue[2]) = (FirstRune, 3);
            (hero.Stored(1).AttributTyp[2], hero.Stored(1).AttributValue[2]) = (FirstRune + 1, 4);
        }),
        OfMount("A first mount", HeroStart.New, "Hire", game => new()
        {
            [Good.Silver] = -Read.Gold(Buttons.Caption("Hire")),
            [Speed] = Read.Number(game.Stage.Texts.Single(text => text.EndsWith("0%", StringComparison.Ordinal))),
        }),
        OfMount("The mount with the full bags", HeroStart.Grown, "Extend", game => new()
        {
            [Good.Mushrooms] = -Buttons.Number("Extend"),
            [Good.Silver] = Read.Gold(game.Stage.Texts.Single(text => text.Contains("present", StringComparison.Ordinal)).Split("present")[1]),
        }),
        new("A potion")
        {
            Arranged = (hero, _) =>
            {
                // With all potion places empty, power and days start at 0, and the whole sum
                // afterwards comes from the one potion that is drunk.
                hero.PotionTyp.Clear();
                hero.PotionTime.Clear();
                hero.PotionPower.Clear();
            },
            Opened = OpenShop,
            Said = _ =>
            {
                // The text is cut at "+" and at "Lasts", so that part 1 begins with the power and
                // part 2 with the days: "+10" and "Lasts 3" give 10 and 3. Another plus sign
                // before "Lasts" would move the days to a later part.
                string[] tip = Read.Tips(Thing(ItemType.Potion).Node)[^1].Split(["+", "Lasts"], StringSplitOptions.None);
                return new() { [PotionPower] = Read.Number(tip[1]), [PotionDays] = Read.Number(tip[2]), [Good.Things] = -1 };
            },
            Taken = game =>
            {
                game.Stage.Click(Thing(ItemType.Potion));
                game.Click(Thing(ItemType.Potion));
            },
        },
        OfWitch("An enchantment", game => new()
        {
            [Good.Silver] = -Read.Gold(game.Stage.Texts.Single(text => text.StartsWith("each", StringComparison.Ordinal))), [Enchantments] = 1
        }, game =>
        {
            // A scroll has to be chosen first, since the button then works on that one.
            game.Click(Read.Shown<WitchScrollView>());
            game.Click("Enchant");
        }),
        OfWitch("A brew", _ => new() { [Good.Fruit] = -Ten, [Good.Things] = 1 }, game =>
        {
            game.Stage.Drag(Read.Shown<PetFruitComponent>(), Read.Shown<Kettle>());
            game.Wait(5);
        }),
    ];

    /// <summary>
    /// Read.Shown takes the first visible slot and throws when there is none, so the shop has to be
    /// open by now.
    /// </summary>
    private static Slot Ware => Read.Shown<Slot>(slot => slot.Area == DragDropArea.WeaponShop);

    /// <summary>
    /// Goes through the stored places only. What the hero wears is left out, and so does not count
    /// for Upgrades and Sockets.
    /// </summary>
    private static IEnumerable<World.Players.Slot> Carried(Hero hero) => Enumerable.Range(0, hero.StorageSize).Select(hero.Stored);

    /// <summary>
    /// The further arrangement runs last, so what it writes to the ring stays: SetGem would lose
    /// its socket if the 0 were written after it.
    /// </summary>
    private static Action<Hero, Realm> GiveRing(Action<Hero>? then) => (hero, realm) =>
    {
        hero.Stored(0).Put(Wares.Make(hero, ItemType.Ring, Quality.Epic, realm.Chance).ToOwned());
        // The ring is made by chance, so its socket is set to 0 outright. Otherwise a row that
        // adds one might find one there already.
        hero.Stored(0).Sockel = 0;
        then?.Invoke(hero);
    };

    /// <summary>
    /// Gives the ring a Sockel above 0 together with a power, which the rows that remove a gem need
    /// before the menu opens.
    /// </summary>
    private static void SetGem(Hero hero) => (hero.Stored(0).Sockel, hero.Stored(0).SockelPower) = (Ten, 1);

    private static void OpenShop(Road game)
    {
        game.Run(new OpenShopCommand(ShopType.Weapon));
        game.Wait(1);
    }

    /// <summary>
    /// The same words find the entry for reading and for confirming. The amount is read from its
    /// caption as a gain, and the ring has to be gone afterwards.
    /// </summary>
    private static Promise OfMenu(string place, string entry, Action<Hero>? arranged = null) => new(place)
    {
        Arranged = GiveRing(arranged),
        Opened = game =>
        {
            OpenShop(game);
            OpenMenu(game);
        },
        Said = _ => new() { [Good.Silver] = Read.Gold(Buttons.Caption(entry)), [Good.Things] = -1 },
        Taken = game => Buttons.Confirm(game, entry),
    };

    /// <summary>
    /// The work is the entry of the menu that leads to the smith, and the order is the button that
    /// confirms there. Without an order both have the same words; with "Pay with" the same work is
    /// paid in mushrooms.
    /// </summary>
    private static Promise OfSmith(string place, string work, Func<Road, Dictionary<Good, long>> said, string? order = null,
        Action<Hero>? arranged = null) => new(place)
        {
            Arranged = GiveRing(arranged),
            Opened = game =>
            {
                OpenShop(game);
                OpenMenu(game);
                // The amounts that Bill reads are looked up only after this click, since Said runs
                // when Opened is done.
                game.Click(work);
            },
            Said = said,
            Taken = game => Buttons.Confirm(game, order ?? work),
        };

    /// <summary>
    /// The days are added to a copy of what the row itself tells, so each row names only its price
    /// and its other gains.
    /// </summary>
    private static Promise OfMount(string place, int start, string order, Func<Road, Dictionary<Good, long>> said) => new(place)
    {
        Start = start,
        Opened = game => game.Run(new OpenStableCommand(forceStable: true)),
        // The first number of days is how long the present mount stays yet.
        Said = game => new(said(game)) { [MountDays] = Read.Number(game.Stage.Texts.Last(text => text.EndsWith(" days", StringComparison.Ordinal))) },
        Taken = game =>
        {
            game.Click(Buttons.Find(order));
            game.Pay();
        },
    };

    /// <param name="sign">Below 0 for what he takes.</param>
    private static Dictionary<Good, long> Bill(int sign, Good other, long change) => new()
    {
        [Good.Metal] = sign * Read.Number(Read.Amount("Metal")),
        [Good.Splinters] = sign * Read.Number(Read.Amount("Arcane splinters")),
        [other] = change
    };

    /// <summary>
    /// Metal and splinters are told as 0 on purpose: only goods that are named get compared, and so
    /// the row also fails if they are taken along with the mushrooms.
    /// </summary>
    private static Dictionary<Good, long> PaidWithMushrooms(Good gain) =>
        new() { [Good.Mushrooms] = -Buttons.Number("Pay with"), [Good.Metal] = 0, [Good.Splinters] = 0, [gain] = 1 };

    /// <summary>
    /// Reading is not free of effects here: the key moves the choice first, and the price is read
    /// for what is chosen then. Said has to run once, before the order is given.
    /// </summary>
    private static Dictionary<Good, long> Choose(Road game, string order)
    {
        game.Press(Key.Left);
        return new() { [Good.Mushrooms] = -Buttons.Number(order) };
    }

    private static Promise OfWitch(string place, Func<Road, Dictionary<Good, long>> said, Action<Road> taken) => new(place)
    {
        Arranged = (hero, _) =>
        {
            // Marks every scroll as cooked and sets the count to match, so that there are scrolls
            // to choose from and the two agree.
            for (int i = 0; i < Cauldron.Scrolls; i++) hero.Witch.Scroll(i).CookDate = 1;
            hero.Witch.CookedCount = Cauldron.Scrolls;
        },
        Opened = game => game.Run(new OpenWitchCommand()),
        Said = said,
        Taken = taken,
    };

    /// <summary>That of a ring in the backpack.</summary>
    private static void OpenMenu(Road game)
    {
        game.Stage.Click(Thing(ItemType.Ring), PointerButton.Right);
        // The entries are looked for next, so the menu gets half a second to appear.
        game.Wait(0.5);
    }

    /// <summary>
    /// The type has to fit in either area, since "or" belongs to the pattern and binds before
    /// "&amp;&amp;". An empty slot has no type and never fits.
    /// </summary>
    private static Slot Thing(ItemType type) =>
        Read.Shown<Slot>(slot => slot.Area is DragDropArea.Backpack or DragDropArea.FortressChest && slot.Item?.Type == type);
}
