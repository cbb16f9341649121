/*
 * Lists what dungeons, the portal, companions and the map of keys promise, as rows in the form of
 * Promise. Arranged puts the hero in a state where the promise applies, Opened shows the place,
 * Said reads the promise from signs, tips and buttons, and Taken earns it. Costs are negative
 * amounts, so a price and a gain can stand in one table. KeyOf builds the rows about keys, which
 * differ only in the dungeon, the place named on the map and the way to get there.
 */
using VantorGames.HarnockAndZindle.Common.Models;
using VantorGames.HarnockAndZindle.Common.Network.Requests;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.HarnockAndZindle.ShopsModel;
using VantorGames.World.Features;
using VantorGames.World.Players;
using Realm = VantorGames.World.Realm;
using Slot = VantorGames.HarnockAndZindle.View.Slot;

namespace VantorGames.Road.Tests;

internal static class DungeonPromises
{
    /// <summary>
    /// Counts only unlocks of dungeons; other kinds would blur the gain of one key.
    /// </summary>
    private static readonly Good Keys = new(nameof(Keys), hero => hero.Unlocks.Count(unlock => unlock.Type == UnlockType.Dungeon));

    private static readonly Good Life = new(nameof(Life), hero => hero.Life);
    /// <summary>
    /// Sums the levels of all companions, so training any one of them raises this by 1.
    /// </summary>
    private static readonly Good Companions = new(nameof(Companions),
        hero => Enumerable.Range(0, TowerRecord.Companions).Sum(companion => hero.Tower.Companion(companion).Level));

    public static readonly Promise[] Rows =
    [
        new("The last foe of a dungeon")
        {
            Arranged = (hero, realm) =>
            {
                Strengthen(hero, realm);
                // With nine floors done, the next fight is the one against the last foe.
                SetFloors(hero, DungeonType.CircusOfTerror, 9);
                // Hell counts as not opened, so that its key can still be won.
                SetFloors(hero, DungeonType.Hell, -1);
            },
            Opened = game => game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.CircusOfTerror, DungeonScreenMode.Default)),
            Said = ReadSigns,
            Taken = game => game.Click("Fight"),
        },
        new("The demon of the day")
        {
            Arranged = Strengthen,
            Opened = game => game.Run(new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default)),
            Said = game => new()
            {
                [Life] = Read.Number(game.Stage.Texts.Single(text => text.Contains("After this floor", StringComparison.Ordinal)).Split("floor")[1])
            },
            Taken = game => game.Click("Fight"),
        },
        new("A fight that does not wait")
        {
            Arranged = (hero, realm) => hero.DungeonNextFreeTry = realm.Now + Periods.Hour,
            Opened = game => game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default)),
            Said = _ => new() { [Good.Mushrooms] = -Buttons.Number("Fight") },
            Taken = game => game.Click(Buttons.Find("Fight")),
        },
        new("A companion's next level")
        {
            Opened = game => game.Run(new OpenCompanionLevelUpCommand(CompanionType.Vida)),
            Said = _ => new() { [Good.Silver] = -Read.Gold(Buttons.Caption("Train")), [Companions] = 1 },
            Taken = game => game.Click(Buttons.Find("Train")),
        },
        KeyOf(DungeonType.Ring, "in your gem mine", game =>
        {
            // Mining needs its day before the fortress is opened again to see what was found.
            game.Run(new FortressStartMiningCommand());
            game.Wait(Periods.Day);
            game.Run(new OpenFortressCommand(forceFortress: true));
        }),
        KeyOf(DungeonType.ToxicTree, "in the magic shop", game => Buy(game, ShopType.Magic)),
        KeyOf(DungeonType.PyramidsOfMadness, "in the weapon shop", game => Buy(game, ShopType.Weapon)),
    ];

    /// <summary>What the signs over the foes say that the next ones guard.</summary>
    private static Dictionary<Good, long> ReadSigns(Road game)
    {
        // A sign that is missing gives 0, not a missing entry, so a reward that nobody announced
        // is noticed too.
        string[] tips = Read.Tips(game.Stage.Loop.Scene.Root);
        return new()
        {
            [Good.Things] = tips.Count(tip => tip.Contains("Guards an epic item", StringComparison.Ordinal)),
            [Keys] = tips.Count(tip => tip.Contains("Hell Key", StringComparison.Ordinal)),
        };
    }

    private static Promise KeyOf(DungeonType dungeon, string place, Action<Road> taken) => new($"A key {place}")
    {
        Arranged = (hero, realm) =>
        {
            SetFloors(hero, DungeonType.CircusOfTerror, 5);
            SetFloors(hero, dungeon, -1);
            // Comes after the floors are set, so the wares are drawn while the dungeon is still
            // closed.
            ShopRules.BeginDay(hero, realm.Chance);
        },
        Opened = game => game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default)),
        Said = _ =>
        {
            var map = (DungeonsScreen)ScreenManager.Instance!.CurrentScreen!;
            // Fills the tip for this dungeon without a pointer over it; the texts read next
            // contain the place only after that.
            map.UpdateConditionTooltip(Read.Shown<DungeonButton>(button => button.Type == dungeon));
            return new() { [Keys] = Read.Texts(map).Count(text => text.Contains(place, StringComparison.Ordinal)) };
        },
        Taken = taken,
    };

    private static void Buy(Road game, ShopType shop)
    {
        game.Run(new OpenShopCommand(shop));
        var key = Read.Shown<Slot>(slot => slot.Item?.Type == ItemType.Key);
        // Two clicks on the same slot buy the key. The slot is looked up once, before the first
        // click, so both hit the same one.
        game.Stage.Click(key);
        game.Click(key);
    }

    private static void Strengthen(Hero hero, Realm realm)
    {
        // The loop variable is a reference, so each attribute is changed in place: 100 becomes
        // 2000.
        foreach (ref long attribute in hero.Attribut) attribute *= 20;
        // Follows the raise, so that achievements reached by it are settled now and do not mix
        // with the reward of the fight.
        AchievementRules.CatchUp(hero, realm);
    }

    /// <summary>
    /// Changes the ordinary dungeons only, not their shadow side; -1 marks one that is not open
    /// yet.
    /// </summary>
    private static void SetFloors(Hero hero, DungeonType dungeon, int floors) => hero.GetProgress(isShadow: false)[(int)dungeon] = floors;
}
