/*
 * Plays the legendary dungeon, from whole runs of 100 rooms to single rooms set up for one rule.
 * Whole runs go through Step, which reads the status from the model and sends one fitting request,
 * with Act choosing what to do in a room. Tests of one rule use StartRun and PutInRoom to place
 * Anna in the realm directly, often give her a blessing or a curse, and then send a single
 * interaction. The results are read from the client's model or from the run in the realm.
 */
using VantorGames.HarnockAndZindle.Common.Network.Requests;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.World.Legendary;
using VantorGames.World.Players;
using static VantorGames.HarnockAndZindle.Common.Network.Requests.DungeonInteractionType;

namespace VantorGames.World.Tests;

public sealed class LegendaryDungeonTests
{
    /// <summary>
    /// A bound for loops that play a whole run, so that a room that does not end fails the test
    /// instead of hanging it.
    /// </summary>
    private const int MostSteps = 5000;

    [Fact]
    public void A_patient_hero_gets_through_all_rooms_and_takes_the_prizes_along()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var dungeons = game.Model.Dungeons;
        game.Do(new DungeonStartRequest(dungeons.OpenDungeonType, ultimate: false));
        Assert.Equal((100, 4), (dungeons.RoomsTotal, dungeons.Floors.Length));
        // Given in the realm itself, to help her through the first half of the rooms.
        game.World.Realm.Find("Anna")!.Legendary.Run.Receive(DungeonBuffType.OneHitWonder, duration: 50, power: 0);
        bool hasUsedOne = false;

        for (int i = 0; dungeons.Status != DungeonStatus.DungeonCompleted; i++)
        {
            Assert.True(i < MostSteps, $"Room {dungeons.Room} does not end: {dungeons.Status}, {string.Join('/', dungeons.StepType)}.");
            Step(game);
            // Remembers whether an answer ever named exactly one blessing or curse as used up.
            hasUsedOne |= dungeons.UsedBuffs.Length + dungeons.UsedDebuffs.Length == 1;
        }

        Assert.True(hasUsedOne);
        Assert.Equal((1, 100), (dungeons.CompleteRuns, dungeons.Room));
        Assert.Equal(3, dungeons.GemOfFateCount);
        Assert.True(dungeons.PendingItemsLeft);
        // The chest is emptied slot by slot from 1. Single throws if a slot has no prize or more
        // than one, so a gap in the numbers would be noticed.
        for (int slot = 1; !dungeons.AllItemsCollected; slot++)
        {
            var prize = dungeons.PendingItemRewards.Single(reward => reward.SlotIndex == slot).Item;
            game.Do(new PlayerItemMoveRequest(DragDropArea.DOTMultiRewardScreen, slot, DragDropArea.WeaponShop, 0, prize));
        }
    }

    [Fact]
    public void Whoever_knows_neither_smith_nor_underworld_finds_nothing_for_them()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = OpensAt.LegendaryDungeon }).Begin();
        var (dungeons, things) = (game.Model.Dungeons, game.Model.Ressources);
        // Step pays with mushrooms when she has died, which a hero of this level may need more
        // often.
        game.World.Realm.Find("Anna")!.Gain(Resource.Mushrooms, 10_000);
        game.Do(new DungeonStartRequest(dungeons.OpenDungeonType, ultimate: false));
        // Here the bound ends the loop quietly. The check for room 100 below then tells that the
        // run was not finished.
        for (int i = 0; i < MostSteps && dungeons.Status != DungeonStatus.DungeonCompleted; i++) Step(game);
        Assert.Equal((100, 0L, 0L, 0L), (dungeons.Room, things.Metal, things.Arcane, things.Souls));
    }

    /// <summary>
    /// An ordinary monster costs the magnet one of its five rooms. Mini boss and boss leave it at
    /// five.
    /// </summary>
    [Theory]
    [InlineData(DungeonStep.Monster, 4)]
    [InlineData(DungeonStep.MiniBoss, 5)]
    [InlineData(DungeonStep.Boss, 5)]
    public void A_magnet_is_used_up_only_where_keys_can_drop(DungeonStep room, int left)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var realm = game.World.Realm;
        // The boss is put in room 25, the last of a floor, and the others in the middle of one.
        var run = realm.Find("Anna")!.StartRun(realm).PutInRoom(realm, room, number: room == DungeonStep.Boss ? 25 : 10).Legendary.Run;
        run.Receive(DungeonBuffType.Magnet, duration: 5, power: 75);
        game.Do(new DungeonInteractRequest(MonsterFight));
        Assert.Equal(left, game.Model.Dungeons.Buffs.Single(buff => buff.Type == DungeonBuffType.Magnet).Duration);
    }

    [Theory]
    [InlineData(DungeonStep.Monster)]
    [InlineData(DungeonStep.MiniBoss)]
    [InlineData(DungeonStep.Boss)]
    public void Whoever_is_taken_for_one_of_theirs_is_not_hurt(DungeonStep room)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var realm = game.World.Realm;
        var run = realm.Find("Anna")!.StartRun(realm).PutInRoom(realm, room, number: room == DungeonStep.Boss ? 25 : 10).Legendary.Run;
        run.Receive(DungeonBuffType.Masquerade, duration: 5, power: 100);
        game.Do(new DungeonInteractRequest(MonsterFight));
        // Full health after the fight: with a power of 100 not even a boss has done any harm.
        Assert.Equal(game.Model.Dungeons.PlayerHealthMax, game.Model.Dungeons.PlayerHealth);
    }

    [Theory]
    [InlineData(1000, 1)]
    [InlineData(1, 0)]
    public void Only_monsters_that_the_hero_survives_are_beaten(int life, int beaten)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var realm = game.World.Realm;
        // With 1000 points of life she survives the monster and it is counted. With 1 she falls,
        // and the count stays.
        var all = realm.Find("Anna")!.StartRun(realm).PutInRoom(realm, DungeonStep.Monster, number: 10).Legendary;
        (all.Run.PlayerHealthMax, all.Run.PlayerHealth) = (1000, life);
        long before = all.Total[2];
        game.Do(new DungeonInteractRequest(MonsterFight));
        Assert.Equal(beaten, realm.Find("Anna")!.Legendary.Total[2] - before);
    }

    [Theory]
    [InlineData(DungeonStep.Special_Auction)]
    [InlineData(DungeonStep.Special_Changing_Room)]
    public void Whoever_bids_or_looks_behind_a_curtain_goes_on_with_something(DungeonStep room)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var realm = game.World.Realm;
        // The outcome is left to chance, so thirty fresh runs are tried.
        for (int visit = 0; visit < 30; visit++)
        {
            realm.Find("Anna")!.StartRun(realm).PutInRoom(realm, room);
            game.Do(new DungeonInteractRequest(SpecialUse));
            // A range over the order of the enum: the next step has to be one of the kinds of loot
            // between these two.
            Assert.InRange(game.Model.Dungeons.StepType[1], DungeonStep.LootItem, DungeonStep.LootHourglasses);
        }
    }

    [Fact]
    public void What_two_gems_shorten_still_lasts_for_more_than_one_room()
    {
        var gems = new GemsOfFate(new long[GemsOfFate.Size]);
        gems.Take((int)DungeonGemOfFate.GemOfFate3);
        gems.Take((int)DungeonGemOfFate.GemOfFate16);
        // The effects of the two gems add up to 55 percent less.
        Assert.Equal(-55, gems[DungeonGemOfFateEffect.BuffDuration]);
        // Parts of a room count as a whole: 3 * 0.45 = 1.35 becomes 2, and 1 * 0.45 = 0.45 becomes
        // 1.
        Assert.Equal((2, 1), (gems.Bend(DungeonBuffType.OneHitWonder, 3, 0).Duration, gems.Bend(DungeonBuffType.Potion, 1, 30).Duration));
    }

    [Theory]
    [InlineData(DungeonStep.Monster)]
    [InlineData(DungeonStep.Empty)]
    public void One_good_hit_is_good_for_as_many_rooms_as_it_says_whatever_is_in_them(DungeonStep room)
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var (dungeons, realm) = (game.Model.Dungeons, game.World.Realm);
        var run = realm.Find("Anna")!.StartRun(realm).PutInRoom(realm, room).Legendary.Run;
        run.Receive(DungeonBuffType.OneHitWonder, duration: 2, power: 0);
        // An empty room has nothing to fight and is left by going on.
        game.Do(new DungeonInteractRequest(room == DungeonStep.Empty ? Proceed : MonsterFight));
        // The room is done but not yet left, so the blessing still shows both its rooms. It loses
        // one only when she stands before the next doors.
        Assert.Equal((2, dungeons.PlayerHealthMax), (dungeons.Buffs[0].Duration, dungeons.PlayerHealth));
        while (dungeons.Status != DungeonStatus.Decision) Step(game);
        Assert.Equal(1, dungeons.Buffs[0].Duration);
    }

    [Theory]
    [InlineData(DungeonStep.MonsterWeak)]
    [InlineData(DungeonStep.Monster)]
    [InlineData(DungeonStep.MonsterStrong)]
    public void In_broken_armour_every_monster_hurts_as_much_more_as_the_curse_says(DungeonStep monster)
    {
        // The first fight is without effect, at power 0, and is the measure for the second at 30.
        long[] losses = [.. ((int[])[0, 30]).Select(Fight)];
        // The loss has to be 1.3 times as large. The tolerance of 0.01 leaves room for rounding to
        // whole points.
        Assert.Equal(1.3, losses[1] / (double)losses[0], 0.01);

        // In worlds of the same chance, so that nothing else differs.
        long Fight(int power)
        {
            using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
            var (dungeons, realm) = (game.Model.Dungeons, game.World.Realm);
            var run = realm.Find("Anna")!.StartRun(realm).PutInRoom(realm, monster).Legendary.Run;
            run.Receive(DungeonBuffType.BrokenArmor, duration: 3, power);
            game.Do(new DungeonInteractRequest(MonsterFight));
            // The run starts at full health, so what is missing is the damage of this one fight.
            return dungeons.PlayerHealthMax - dungeons.PlayerHealth;
        }
    }

    [Fact]
    public void A_run_stays_in_its_dungeon_until_its_chest_is_empty_though_the_month_has_another()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var (dungeons, realm) = (game.Model.Dungeons, game.World.Realm);
        var ofMonth = dungeons.OpenDungeonType;
        // Any dungeon but the one of this month.
        var other = Enum.GetValues<IADungeonType>().First(type => type != IADungeonType.None && type != ofMonth);
        // The run stands in room 24, so that the next door leads to the first boss.
        realm.Find("Anna")!.StartRun(realm, other, room: 24).Legendary.OwnTheme = IADungeonType.None;
        game.Enter("Anna", login: 2);
        Assert.Equal(other, dungeons.OpenDungeonType);
        Step(game);
        // The boss belongs to the dungeon of the run, not to that of the month. His number may
        // come with a minus sign, hence Abs.
        Assert.Equal(DotMonsters.Bosses(other, isUltimate: false)[0], Math.Abs(dungeons.StepValue[0]));

        realm.Find("Anna")!.FinishRun(realm);
        game.Do(new PollRequest());
        // The run is finished, but a prize is still in the chest, and that alone keeps the old
        // dungeon open.
        Assert.Equal(other, dungeons.OpenDungeonType);
        var prize = dungeons.PendingItemRewards.Single();
        game.Do(new PlayerItemMoveRequest(DragDropArea.DOTMultiRewardScreen, prize.SlotIndex, DragDropArea.WeaponShop, 0, prize.Item));
        // Taking the last prize out frees her for the dungeon of the month.
        Assert.Equal(ofMonth, dungeons.OpenDungeonType);
        game.Do(new DungeonStartRequest(ofMonth, ultimate: false));
        Assert.Equal(ofMonth, dungeons.OpenDungeonType);
    }

    [Fact]
    public void Nobody_passes_a_blocked_door_fights_without_a_monster_or_chooses_a_gem_that_is_not_offered()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        // No run has begun, so there is no door to go through.
        game.Refuses(new DungeonInteractRequest(GoLeft));
        game.Do(new DungeonStartRequest(game.Model.Dungeons.OpenDungeonType, ultimate: false));
        // At the doors only the ways of going through them are allowed. The pattern relies on the
        // order of the enum, where these lie after None and up to GoRightWithKey.
        foreach (var act in Enum.GetValues<DungeonInteractionType>().Where(act => act is None or > GoRightWithKey))
            game.Refuses(new DungeonInteractRequest(act));
        game.Refuses(new DungeonSelectGemOfFateRequest(DungeonGemOfFate.GemOfFate1));
        game.Refuses(new DungeonMerchantBuyRequest(DungeonBuffType.Greed, 2));
        // A second start is refused while the first run is going on.
        game.Refuses(new DungeonStartRequest(game.Model.Dungeons.OpenDungeonType, ultimate: false));
    }

    [Fact]
    public void The_doors_keep_to_what_the_gems_of_fate_say()
    {
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var realm = game.World.Realm;
        var all = realm.Find("Anna")!.StartRun(realm).Legendary;
        foreach (var gem in (DungeonGemOfFate[])[DungeonGemOfFate.GemOfFate5, DungeonGemOfFate.GemOfFate14]) all.Gems.Take((int)gem);
        // Doors are drawn by chance, so the rule is tried a thousand times: both lead to monsters,
        // and at least one has a trap.
        for (int i = 0; i < 1000; i++)
        {
            LegendaryFloors.ShowDoors(all.Run, all.Gems, realm.Chance);
            Assert.Equal([DungeonStep.Monster, DungeonStep.Monster], all.Run.StepType[..2].ToArray().Select(door => (DungeonStep)door));
            Assert.Contains(all.Run.DoorTrap.ToArray(), trap => trap > 0);
        }
        // Before the last room of a floor the boss comes before the wishes of the gems, but the
        // trap stays, and there is just one.
        all.Run.Room = DungeonRuns.RoomsOfFloor - 1;
        LegendaryFloors.ShowDoors(all.Run, all.Gems, realm.Chance);
        Assert.Equal((DungeonStep.Boss, 1), ((DungeonStep)all.Run.StepType[0], all.Run.DoorTrap.ToArray().Count(trap => trap > 0)));
    }

    [Fact]
    public void Whoever_is_inside_when_the_dungeon_closes_has_two_days_more()
    {
        const int day = 86_400;
        using var game = new PlayedWorld(PlayedWorld.Settings with { Start = HeroStart.Grown }).Begin();
        var dungeons = game.Model.Dungeons;
        long closes = dungeons.CloseTime;
        game.Do(new DungeonStartRequest(dungeons.OpenDungeonType, ultimate: false));
        // Starting a run does not move the closing time.
        Assert.Equal(closes, dungeons.CloseTime);

        // One day after closing. Whoever was not inside would find nothing open.
        game.Pass(dungeons.DotSecondsLeft + day);
        game.Enter("Anna", login: 2);
        // The two days count from the regular closing time, not from her return.
        Assert.Equal(closes + 2 * day, dungeons.CloseTime);
        Assert.NotEqual(IADungeonType.None, dungeons.OpenDungeonType);
        Step(game);

        // One second past the extended time, even a run that has begun is over.
        game.Pass(dungeons.DotSecondsLeft + 1);
        game.Enter("Anna", login: 3);
        Assert.Equal(IADungeonType.None, dungeons.OpenDungeonType);
        game.Refuses(new DungeonInteractRequest(Proceed), "dungeon is closed");
    }

    /// <summary>
    /// Does one thing that fits the present status. Callers repeat it until they see the status
    /// they want. It reads prices, doors and gems from the model, so the last answer has to be in
    /// there.
    /// </summary>
    private static void Step(PlayedWorld game)
    {
        var dungeons = game.Model.Dungeons;
        switch (dungeons.Status)
        {
            // Buys back full life at the price the model names. The run goes on only after another
            // start.
            case DungeonStatus.Dead:
                game.Do(new DungeonGetLifeRequest(dungeons.OpenDungeonType, IADungeonGetLifeType.LifeFull, dungeons.DotFullLifeMushroomCost));
                game.Do(new DungeonStartRequest(dungeons.OpenDungeonType, ultimate: false));
                break;
            case DungeonStatus.Decision:
                // The left door is taken unless it is blocked or needs a key. Otherwise the right
                // one is tried, which then has to be passable.
                bool isOpen = dungeons.StepType[0] is not (DungeonStep.Blocked or DungeonStep.DoorLocked or DungeonStep.DoorLockedEpic
                    or DungeonStep.DoorLockedDouble);
                game.Do(new DungeonInteractRequest(isOpen ? GoLeft : GoRight));
                break;
            case DungeonStatus.RoomCompleted:
                game.Do(new DungeonInteractRequest(Proceed));
                break;
            default:
                // A gem is chosen with a request of its own; the first one offered will do.
                if (dungeons.StepType[dungeons.CurrentStep] == DungeonStep.LootGemOfFate)
                    game.Do(new DungeonSelectGemOfFateRequest(dungeons.OfferedGemsOfFate[0].Type));
                else Act(game, dungeons.StepType[dungeons.CurrentStep]);
                break;
        }
    }

    /// <summary>
    /// The arms are tried from the top, so the special rooms with an answer of their own have to
    /// stand before the range that uses all the others. A find is left behind when the backpack is
    /// full, because there would be no place to put it. What is not named is collected.
    /// </summary>
    private static void Act(PlayedWorld game, DungeonStep step) => game.Do(new DungeonInteractRequest(step switch
    {
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong or DungeonStep.MiniBoss or DungeonStep.Boss => MonsterFight,
        DungeonStep.Container => ContainerOpen,
        DungeonStep.Special_Merchant or DungeonStep.Special_DebuffMerchant => SpecialIgnore,
        // Some are locked.
        DungeonStep.Special_Grave when game.Model.Dungeons.Keys == 0 => SpecialIgnore,
        DungeonStep.Special_Rock_Paper_Scissors => RPSShowPaper,
        >= DungeonStep.Special_Life_Fountain and <= DungeonStep.Special_Karvossa => SpecialUse,
        DungeonStep.LootItem when game.Model.Players.Own.OwnInventory.FreeStorageSlots == 0 => ItemIgnore,
        DungeonStep.Empty or DungeonStep.Stairs => Proceed,
        _ => ItemCollect,
    }));
}
