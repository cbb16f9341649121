/*
 * Checks that repeated actions such as forging, gem searches, the time machine and luring guests
 * give no more than they should, and that higher levels bring more. Every test runs in a grown
 * hero's world of its own: it sets the state on Hero, lets the rules or a request work on it, and
 * compares what the hero owns before and after. GoTo moves that world to a date, for the tests
 * that must hold on special days too.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.UnderworldModel;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>What things bring beside what they cost. No click makes a hero rich by being repeated, and no level makes him poorer.</summary>
public sealed class WorthTests : IDisposable
{
    private const string UsualDay = "2027-03-15", DayOfAnvil = "2027-03-17", DayOfBuilders = "2027-05-01";

    /// <summary>
    /// xUnit builds the class anew for each test, so no test sees the metal, gems or levels of
    /// another.
    /// </summary>
    private readonly PlayedWorld _game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();

    /// <summary>
    /// Looks the hero up at each use, so a test does not hold on to a reference across requests.
    /// </summary>
    private Hero Hero => _game.World.Realm.Find("Anna")!;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(UsualDay)]
    [InlineData(DayOfAnvil)]
    public void Nobody_gets_more_metal_out_of_a_ring_than_he_has_put_in(string date)
    {
        GoTo(date);
        Assert.True(Forge(upgrades: 8) <= Forge(upgrades: 0));

        // What is left of the metal after all of it.
        long Forge(int upgrades)
        {
            long metal = Hero[Resource.Metal];
            // Plenty of arcane, so that the upgrades cannot fail for lack of it and only the metal
            // is weighed.
            Hero.Gain(Resource.Arcane, 1_000_000);
            // The same seed for both runs, so that an upgraded ring is compared with its like.
            Hero.Stored(0).Put(Wares.Make(Hero, ItemType.Ring, Quality.Good, new Random(1)));
            for (int i = 0; i < upgrades; i++) Work(DragDropArea.BlacksmithUpgradeItem);
            // The reward is foretold from the model before the ring is gone, and must match what
            // the hero then gets.
            var told = Blacksmith.GetDismantleReward(_game.Model, Hero.Stored(0).ToItem());
            long before = Hero[Resource.Metal];
            Work(DragDropArea.BlacksmithDismantle);
            Assert.Equal(told.Metal, Hero[Resource.Metal] - before);
            return Hero[Resource.Metal] - metal;
        }

        void Work(DragDropArea place) => _game.Do(new PlayerItemMoveRequest(DragDropArea.Backpack, 1, place, 1, Hero.Stored(0).ToItem()));
    }

    [Theory]
    [InlineData(UsualDay)]
    [InlineData(DayOfBuilders)]
    public void A_deeper_mine_finds_better_gems_in_the_same_time_and_none_makes_rich(string date)
    {
        GoTo(date);
        var (power, seconds) = Search(depth: 1);
        var (better, same) = Search(depth: 20);
        Assert.Equal(seconds, same);
        // Twenty levels deep must pay off by at least a fifth, but at most double.
        Assert.InRange(better, power * 1.2, power * 2);

        (double PowerOfSize, long Seconds) Search(int depth)
        {
            const int Searches = 5;
            double power = 0;
            long gold = 0, begin = _game.World.Realm.Now;
            // The list of levels starts at 0 and the building types at 1, hence the - 1.
            Hero.BuildingLevel[(int)BuildingType.GemMine - 1] = depth;
            for (int search = 0; search < Searches; search++)
            {
                // Each search is paid for anew, and the slot is emptied so that the gem lands
                // where it is read.
                Hero.Gain(Resource.Wood, 10_000);
                Hero.Gain(Resource.Stone, 10_000);
                Hero.Stored(0).Clear();
                _game.Do(new FortressGemstoneStartRequest());
                _game.Pass(Hero.GemFinishTime - _game.World.Realm.Now);
                _game.Do(new FortressGemstoneFinishedRequest(0));
                gold += Hero.Stored(0).Gold;
                // Power is measured per gem size, so that a lucky big gem does not count as a
                // better one. The division in the inner brackets is one of whole numbers and drops
                // its remainder before the cast.
                power += Hero.Stored(0).SockelPower / (double)(Hero.Stored(0).PicIndex / ItemPictures.OfGemSize);
            }
            long passed = _game.World.Realm.Now - begin;
            // The guard pays two quests an hour.
            Assert.InRange(gold * 3600 / passed, 1, Growth.SilverOfQuest(Hero.Level) / 2);
            return (power, passed);
        }
    }

    [Fact]
    public void A_treasury_ends_where_it_has_room_for_no_more_shelves()
    {
        int top = FortressWorks.GetTopLevel(BuildingType.Treasury);
        // Every building stands at the top, so that no other one holds the treasury back.
        Hero.BuildingLevel.Fill(FortressWorks.TopLevel);
        long room = 0;
        // Each of the last two levels must still enlarge the chest. A top level set too high would
        // add no room and fail here.
        for (int level = top - 1; level <= top; level++)
        {
            Hero.BuildingLevel[(int)BuildingType.Treasury - 1] = level;
            FortressRules.UpdateFortress(Hero, _game.World.Realm.Now);
            Assert.True(Hero.ChestSize > room);
            room = Hero.ChestSize;
        }
        _game.Do(new PollRequest());
        Assert.True(Restrictions.IsMaxedOut(_game.Model.Fortresses.Own, BuildingType.Treasury));
        _game.Refuses(new FortressBuildStartRequest(BuildingType.Treasury));
    }

    [Fact]
    public void A_time_machine_takes_a_days_thirst_in_mushrooms_and_no_more_until_tomorrow()
    {
        const int ThirstOfMushroom = 20;
        // The day passes in the loop's last part, so the second round proves that the limit starts
        // afresh, and the lines after the loop run on a new day.
        for (int day = 0; day < 2; day++, _game.Pass(86_400))
        {
            int mushrooms = 0;
            while (_game.Ask(new UnderworldLoadTimeMachineRequest(1)).Success)
            {
                mushrooms++;
                // Emptying the store after each mushroom leaves the day's limit as the reason for
                // the refusal that ends the loop.
                _game.Do(new UnderworldGatherRequest(UnderworldResourceType.AdventureTime));
            }
            // The mushrooms must be the fewest that reach the limit: for a limit of 90 that is
            // five, since 100 lies between 90 and 109.
            Assert.InRange(mushrooms * ThirstOfMushroom, Hero.Tower.TimeOfDayMax, Hero.Tower.TimeOfDayMax + ThirstOfMushroom - 1);
            _game.Refuses(new UnderworldLoadTimeMachineRequest(1), "time machine has had enough");
        }
        // Whoever has been away is not told to come back tomorrow.
        Hero.Tower.TimeInStore = Hero.Tower.TimeInStoreMax;
        _game.Refuses(new UnderworldLoadTimeMachineRequest(1), "time machine is full");
    }

    [Fact]
    public void Better_guests_leave_more_souls_and_a_higher_gate_lets_them_in()
    {
        const int Beginner = Crowd.Count, Gate = 5;
        // The order is gate 5 with a beginner, gate 5 with an equal, then the same for gate 10. So
        // souls[1] and souls[3] are the equals at the lower and the higher gate.
        long[] souls = [.. from gate in (int[])[Gate, Gate + 5] from isEqual in (bool[])[false, true] select Lure(gate, isEqual)];
        Assert.InRange(souls[0], 0, souls[1] / 10);
        // The model still shows the state of the last attack, the equal at gate 10, which is why
        // it is compared with souls[3].
        Assert.Equal(_game.Model.Underworld.SoulsPerKilledHero, souls[3]);
        Assert.True(souls[3] > souls[1]);

        long Lure(int gate, bool isEqual)
        {
            var tower = Hero.Tower;
            tower.BuildingLevel[(int)UnderworldBuildingType.UnderworldGate - 1] = gate;
            (tower.Companion(0).UnitUpgrade, tower.BattlesToday) = (1000, 0);
            // Must follow the new gate level and precede the attack, which picks its equal by
            // EnemyLevel.
            UnderworldRules.UpdateUnderworld(Hero, _game.World.Realm.Now);
            long before = Hero[Resource.Souls];
            _game.Do(new UnderworldAttackRequest(Crowd.GetID(isEqual ? Crowd.FindLevel(tower.EnemyLevel) : Beginner)));
            Assert.True(_game.Model.Battles.CurrentBattle!.Won);
            return Hero[Resource.Souls] - before;
        }
    }

    [Fact]
    public void The_calendars_level_leaves_the_experience_that_the_hero_has()
    {
        const int LastDoor = 23;
        (Hero.CalendarDoors, Hero.Exp) = (LastDoor, Hero.ExpNext - 1);
        // The hero is one point short of the next level. Were the door to pay in experience, the
        // number would change; it must raise the level and leave the points.
        var (level, experience) = (Hero.Level, Hero.Exp);
        _game.Pass(86_400);
        _game.Do(new PlayerOpenCalenderRequest());
        Assert.Equal((level + 1, experience), (Hero.Level, Hero.Exp));
    }

    [Fact]
    public void Souls_are_for_those_who_have_an_underworld()
    {
        // The level alone is not enough: souls are of use once the underworld has been opened.
        var hero = new Hero { Level = OpensAt.Underworld };
        Assert.False(hero.HasUseFor(Resource.Souls));
        UnderworldRules.Open(hero, _game.World.Realm.Now);
        Assert.True(hero.HasUseFor(Resource.Souls));
    }

    private void GoTo(string date)
    {
        // Pass takes seconds, here those from the world's present to midnight UTC of the date, so
        // the date must lie ahead of it.
        _game.Pass(DateTimeOffset.Parse($"{date}T00:00Z", CultureInfo.InvariantCulture).ToUnixTimeSeconds() - _game.World.Realm.Now);
        _game.Do(new PollRequest());
    }
}
