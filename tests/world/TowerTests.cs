/*
 * Checks how the tower, the underworld and the whirlwind open and how they are climbed. The tests
 * change Anna directly in the realm through Hero, then send requests and compare what the client's
 * model shows. xUnit makes a new object for each test and each row of data, so _game is never
 * shared, and Dispose ends it.
 */
using VantorGames.HarnockAndZindle.AlbumModel;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.UnderworldModel;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.World.Tests;

/// <summary>The tower, the underworld beneath it, and the whirlwind, which share their numbers.</summary>
public sealed class TowerTests : IDisposable
{
    private const int WhirlwindFloor = 15;

    private readonly PlayedWorld _game = new PlayedWorld().Begin();

    /// <summary>
    /// Looked up in the realm on each use. What is written here reaches the client's model only
    /// with a later answer or login.
    /// </summary>
    private Hero Hero => _game.World.Realm.Find("Anna")!;
    private DungeonState TowerState => DungeonHelper.GetDungeonState(_game.Model, DungeonType.Tower, isShadow: false);

    [Fact]
    public void Nobody_finds_the_underworld_before_the_tower_that_stands_on_it()
    {
        Hero.Level = OpensAt.Underworld;
        Assert.False(Finds());
        DungeonRules.Open(Hero, DungeonType.Tower, isShadow: false);
        Assert.True(Finds());

        // A hundred tries, so that mere bad luck can hardly explain that nothing was found.
        bool Finds()
        {
            for (int quest = 0; quest < 100; quest++) UnlockRules.Find(Hero, _game.World.Realm.Chance);
            return Hero.Unlocks.Contains((UnlockType.Underworld, 0));
        }
    }

    [Fact]
    public void Nobody_fights_for_the_key_of_the_smallest_room_while_he_has_no_place_for_it()
    {
        var fight = new PlayerDungeonBattleRequest(DungeonType.MinesOfGloria, useCoin: true);
        Hero.Level = OpensAt.Toilet;
        Beginnings.Raise(Hero, new Random(1));
        DungeonRules.Open(Hero, DungeonType.MinesOfGloria, isShadow: false);
        // The mushrooms pay for the fights, which are asked for with useCoin and so need not wait
        // for a free try.
        Hero.Gain(Resource.Mushrooms, 10);
        while (Hero.HasRoom) Hero.TryAddItem(new() { Type = ItemType.Talisman, PicIndex = 1 });
        _game.Refuses(fight, "need a free slot");
        // One free slot is enough, and the very same request now goes through.
        Hero.Stored(0).Clear();
        _game.Do(fight);
        Assert.True(_game.Model.Battles.CurrentBattle is { Won: true, RewardItem.Type: ItemType.Key });
        // The next one has nothing for him.
        _game.Do(fight);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // he has found the way down, but not gone there yet
    public void Whoever_has_found_the_underworld_first_gets_a_tower_that_he_can_climb(bool isWaiting)
    {
        Hero.Level = OpensAt.Underworld;
        if (isWaiting) Hero.AddUnlock(UnlockType.Underworld, 0);
        else Hero.Tower.BuildingLevel[(int)UnderworldBuildingType.HeartOfDarkness - 1] = 1;
        // The hero was changed behind the client's back, so a new login is needed to show him with
        // his tower.
        _game.Enter("Anna", login: 2);
        if (isWaiting) _game.Do(new UnlockFeatureRequest(new Unlock(UnlockType.Underworld, 0)));
        Assert.Equal(DungeonState.Open, TowerState);
        Assert.All(_game.Model.Towers.Own.Companions, companion => Assert.InRange(companion.Level, 1, OpensAt.Underworld));
        // An open state alone would not prove that the tower can be climbed, so he also fights
        // there.
        _game.Do(new PlayerTowerBattleRequest(_game.Model.Dungeons.NextTowerLevel, useCoin: false));
    }

    [Fact]
    public void Tower_and_whirlwind_are_climbed_each_by_itself()
    {
        Hero.Level = OpensAt.Whirlwind;
        DungeonRules.Open(Hero, DungeonType.Tower, isShadow: false);
        DungeonRules.Open(Hero, DungeonType.Twister, isShadow: true);
        // Both counters of the tower are set together to 13, so that the three fights lead to 14,
        // 15 and 16, across the whirlwind's floor 15.
        Hero.GetProgress(isShadow: false)[(int)DungeonType.Tower] = Hero.Tower.TowerLevel = WhirlwindFloor - 2;
        // Strong enough to win, since a lost fight would not move him up.
        Hero.Attribut.Fill(1_000_000);
        // The client must know the new floor before NextTowerLevel is read for the first request.
        _game.Do(new PollRequest());
        for (int floor = WhirlwindFloor - 1; floor <= WhirlwindFloor + 1; floor++)
            Fight(new PlayerTowerBattleRequest(_game.Model.Dungeons.NextTowerLevel, useCoin: false), tower: floor, whirlwind: 0);
        Fight(new PlayerDungeonBattleRequest(DungeonType.Twister, useCoin: false), tower: WhirlwindFloor + 1, whirlwind: 1);
        // The shadow world opens later.
        Assert.False(AchievementRules.IsDone(Hero, AchievementType.SHADOWTRAVELER));

        void Fight(ARequest request, int tower, int whirlwind)
        {
            // Without a coin he would otherwise have to wait between two fights.
            Hero.DungeonNextFreeTry = 0;
            _game.Do(request);
            Assert.Equal((tower, whirlwind), (Progress(isShadow: false), Progress(isShadow: true)));
        }

        // The client keeps the whirlwind as the shadow side of the tower, so one dungeon type
        // serves for both numbers.
        int Progress(bool isShadow) => DungeonHelper.GetDungeonLevel(_game.Model, DungeonType.Tower, isShadow);
    }

    public void Dispose() => _game.Dispose();
}
