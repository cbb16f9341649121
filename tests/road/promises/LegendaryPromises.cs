/*
 * Checks what the legendary dungeon names at its portal, at its merchants and after a boss.
 * AtPortal, AtMerchant and OfBoss each build rows of one kind, whose Arranged puts the hero into a
 * run at the fitting stage before Enter opens the dungeon. Gains are measured on the run itself,
 * as keys, life or rooms, or on what the hero owns. The order of the steps in Arranged matters,
 * since each one builds on the run that the last has left.
 */
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.World.Legendary;
using VantorGames.World.Players;
using Realm = VantorGames.World.Realm;

namespace VantorGames.Road.Tests;

internal static class LegendaryPromises
{
    private static readonly Good Keys = new(nameof(Keys), hero => hero.Legendary.Run.Keys);
    /// <summary>
    /// A legend is counted by the place it fills, so one that is taken adds 1 here and 1 to the
    /// things as well.
    /// </summary>
    private static readonly Good Legends = new(nameof(Legends),
        hero => Enumerable.Range(0, hero.StorageSize).Count(place => hero.Stored(place).ToItem().IsLegendary));
    /// <summary>
    /// The dead regain life over one day, and this is how much of it has passed, in percent, never
    /// more than 100. Six hours give 25, and a gulp of 20 percent makes that 45.
    /// </summary>
    private static readonly Good LifeOfTheDead = new(nameof(LifeOfTheDead),
        hero => Math.Min(Periods.Day, hero.LastSeen - hero.LegendaryLastTry) * 100 / Periods.Day);
    /// <summary>
    /// Whole percent, rounded down. There must be a run whose greatest life is above zero, or the
    /// division throws.
    /// </summary>
    private static readonly Good Life = new(nameof(Life), hero => hero.Legendary.Run.PlayerHealth * 100 / hero.Legendary.Run.PlayerHealthMax);

    // They change how long everything lasts, and how well it heals.
    private static readonly DungeonGemOfFate[] Gems = [DungeonGemOfFate.GemOfFate11, DungeonGemOfFate.GemOfFate18];

    public static readonly Promise[] Rows =
    [
        AtPortal("The dear gate", (hero, _) => hero.Gain(Resource.Mushrooms, 1000), game =>
        {
            // The price appears only after this step, so Said goes further in than Opened did, and
            // Taken carries on from there.
            game.Click("Enter");
            game.Wait(2);
            return new() { [Good.Mushrooms] = -Buttons.Number("650") };
        }, "650"),
        AtPortal("A gulp of life", Die, game => new()
        {
            [Good.Mushrooms] = -Buttons.Number("Refill"),
            [LifeOfTheDead] = Read.Number(game.Stage.Texts.First(text => text.EndsWith("20%", StringComparison.Ordinal)))
        }, "Refill"),
        AtPortal("A whole life", Die, _ => new() { [Good.Mushrooms] = -Buttons.Number("Fill up"), [Life] = 100 }, "Fill up"),
        AtPortal("A legend from the chest", (hero, realm) => hero.StartRun(realm).FinishRun(realm), game =>
        {
            // The key has to be pressed before there is a legend to take. What follows is known
            // without reading.
            game.Press(Key.Return);
            return new() { [Legends] = 1, [Good.Things] = 1 };
        }, "Take"),
        AtMerchant("A blessing", DungeonStep.Special_Merchant, DungeonBuffType.Greed),
        AtMerchant("A flask", DungeonStep.Special_Merchant, DungeonBuffType.Potion),
        AtMerchant("A curse", DungeonStep.Special_DebuffMerchant, DungeonBuffType.Modesty),
        OfBoss("A reward that is sold", "Sell", isForAll: false),
        OfBoss("A reward for the witch", "To the witch", isForAll: false),
        OfBoss("All rewards", "Sell everything", isForAll: true),
    ];

    /// <summary>
    /// Used both for reading and for clicking, so that "Sell" is looked for in the same entry when
    /// several rewards show the same caption.
    /// </summary>
    private static DotMultiRewardEntry FirstReward => Read.Shown<DotMultiRewardEntry>();

    /// <summary>
    /// Six hours leave the returning life well below full, so that a gulp can count in whole.
    /// </summary>
    private static void Die(Hero hero, Realm realm) => hero.StartRun(realm, room: 4).Die(realm, hoursAgo: 6);

    /// <summary>
    /// The order is the caption of the button that Taken confirms, so it must be on the screen once
    /// Said is done.
    /// </summary>
    private static Promise AtPortal(string place, Action<Hero, Realm> arranged, Func<Road, Dictionary<Good, long>> said, string order) => new(place)
    {
        Arranged = arranged,
        Opened = Enter,
        Said = said,
        Taken = game => Buttons.Confirm(game, order),
    };

    private static void Enter(Road game)
    {
        game.Run(new StartDungeonCommand());
        game.Wait(1);
    }

    private static Promise AtMerchant(string place, DungeonStep merchant, DungeonBuffType ware)
    {
        // Made for each row, because the rooms are counted for one ware only.
        var left = new Good("Rooms", hero => CountRooms(hero, ware));
        return new(place)
        {
            Arranged = (hero, realm) =>
            {
                // With only a tenth of his life, the hero has room for all that the flask heals,
                // and nine keys let him pay.
                hero.StartRun(realm, room: 4, keys: 9).PutInRoom(realm, merchant).SetLife(hero.Life / 10);
                var all = hero.Legendary;
                // Only the first run has a present from the merchant.
                all.Total[0] = 1;
                foreach (var gem in Gems) all.Gems.Take((int)gem);
                // The wares are drawn by chance and Said reads the first offer, so the drawing is
                // repeated until the wanted one comes first. The ware must be one that this
                // merchant can put first, as nothing else ends the loop. The slash closes the
                // number, so that 1 is not found in 12.
                do all.FillMerchant(merchant, realm.Chance);
                while (!all.WriteMerchant()!.StartsWith($"iamerchant:{(int)ware}/", StringComparison.Ordinal));
            },
            Opened = game =>
            {
                Enter(game);
                game.WaitFor(() => Buttons.Has("See offers"));
                game.Click("See offers");
            },
            Said = _ =>
            {
                string[] offer = Read.Texts(Read.Shown<DungeonShopOffer>());
                long keys = Read.Number(offer[^1]);
                // The last text of an offer has the keys and the second its effect. A flask is
                // counted in life, the rest in rooms. Keys are paid for a blessing but received
                // with a curse, hence the sign.
                return ware == DungeonBuffType.Potion
                    ? new() { [Keys] = -keys, [Life] = Read.Number(offer[1]) }
                    : new() { [Keys] = merchant == DungeonStep.Special_Merchant ? -keys : keys, [left] = Read.Number(offer[1]) };
            },
            Taken = game =>
            {
                // The first click picks the offer and the second buys it. The doors come back when
                // the trade is done.
                game.Click(Read.Shown<DungeonShopOffer>());
                game.Click(Read.Shown<MainButton>());
                game.WaitFor(() => Road.Top == ScreenType.DungeonDoors);
            },
        };
    }

    private static long CountRooms(Hero hero, DungeonBuffType ware)
    {
        // Spending uses the rooms up, so it is done on a copy. With three rooms left, three calls
        // succeed, the fourth fails and the count is 3.
        var run = hero.Copy().Legendary.Run;
        int rooms = 0;
        while (run.Spend(ware)) rooms++;
        return rooms;
    }

    private static Promise OfBoss(string place, string order, bool isForAll) => new(place)
    {
        Arranged = (hero, realm) =>
        {
            hero.StartRun(realm, room: 74).PutInRoom(realm, DungeonStep.Boss, number: 75);
            LegendaryRules.Reward(hero, realm.Chance);
            // For "Sell" the witch wants nothing, and for the other two orders she wants the kind
            // of the first reward. That reward must have been given by then, so this line comes
            // last.
            hero.Witch.TodayItem = order == "Sell" ? ItemType.None : hero.Waiting(0).Type;
        },
        Opened = game =>
        {
            Enter(game);
            game.WaitFor(() => Road.Top == ScreenType.DotMultiReward);
        },
        Said = _ => new() { [Good.Silver] = Read.Gold(Buttons.Caption(order, isForAll ? null : FirstReward)) },
        Taken = game => Buttons.Confirm(game, order, isForAll ? null : FirstReward),
    };
}
