/*
 * Runs a hero's fortress: building, production, training, lessons and the search for gems. Each
 * request handler checks its conditions with Need, takes the price that one of the price methods
 * works out, and changes the hero, who holds all the state. Stores are not counted continuously:
 * UpdateFortress adds what was made since StoresUpdated at the stored hourly rates and then sets
 * new rates, so it has to run before a level changes and again afterwards. PassTime does the same
 * for the training queues. Write sends the client prices from the same methods that the handlers
 * charge by.
 */
namespace VantorGames.World.Features;

/// <summary>The fortress: its buildings, its stores and its soldiers.</summary>
internal static class FortressRules
{
    /// <summary>
    /// After work on the keep or the wall, full protection lasts this long and half protection
    /// twice as long, counted from the same moment.
    /// </summary>
    private const int ProtectedSeconds = 6 * Hour;
    /// <summary>
    /// A store holds what its building makes in so many hours, and then stands still until somebody
    /// gathers.
    /// </summary>
    private const int StoreHours = 12;
    private const int HallPrice = 400;
    /// <summary>From here on a building takes a little more than a day brings in.</summary>
    private const int FirstLargeLevel = 3;
    private const int LevelsOfLesson = 5;
    private const int PercentOfMineLevel = 5;
    private const int SearchSeconds = 2 * Hour, SearchWood = 480;

    /// <summary>
    /// Indexed by UnitType minus 1, like Homes and the hero's UnitUpgrade, UnitsStartTime and
    /// UnitsFinishTime. A new unit needs its place in all of them.
    /// </summary>
    private static readonly (int Seconds, int Wood, int Stone)[] Units = [(300, 25, 10), (900, 60, 40), (600, 40, 25)];
    private static readonly BuildingType[] Homes = [BuildingType.Barracks, BuildingType.MagesTower, BuildingType.Archery];

    public static RequestTable Requests { get; } = new()
    {
        ["FortressBuildStart"] = StartBuilding,
        ["FortressBuildStop"] = StopBuilding,
        ["FortressBuildFinished"] = FinishBuilding,
        ["FortressGather"] = Gather,
        ["FortressGatherTreasure"] = TakeTreasure,
        ["FortressBuildUnitStart"] = Train,
        ["FortressUpgrade"] = UpgradeUnits,
        ["FortressGroupBonusUpgrade"] = UpgradeHall,
        ["FortressGemstoneStart"] = StartSearch,
        ["FortressGemstoneStop"] = call => EndSearch(call.Hero),
        ["FortressGemstoneFinished"] = FinishSearch,
    };

    public static Report[] Reports { get; } = [Write];

    private static string? Write(Realm realm, Hero hero)
    {
        // Goes one entry beyond the buildings that StartBuilding accepts. The count in the
        // brackets of the report has to match the number of prices.
        var buildings = Enumerable.Range(1, FortressWorks.Buildings + 1).Select(i => GetPrice(hero, (BuildingType)i));
        var units = Enumerable.Range(1, Units.Length).Select(i => GetPrice(hero, (UnitType)i));
        var upgrades = Enumerable.Range(1, Units.Length).Select(i => GetUpgradePrice(hero, (UnitType)i).Write());
        return $"fortressprice({FortressWorks.Buildings + 1}).fortressprice:{string.Join('/', buildings.Select(price => price.Write()))}"
            + $"&unitprice({Units.Length}).fortressprice:{string.Join('/', units.Select(price => price.Write()))}"
            + $"&upgradeprice({Units.Length}).upgradeprice:{string.Join('/', upgrades)}"
            + $"&unitlevel:{string.Join('/', GetUnitLevels(hero))}"
            + $"&fortresspricereroll:{FortressAttackRules.GetSearchPrice(hero)}"
            + $"&fortressgroupprice.fortressprice:{GetHallPrice(hero).Write()}"
            + $"&woodperhournextlevel:{GetProduction(BuildingType.WoodCuttersHut, hero.GetBuilding(BuildingType.WoodCuttersHut) + 1)}"
            + $"&stoneperhournextlevel:{GetProduction(BuildingType.Quarry, hero.GetBuilding(BuildingType.Quarry) + 1)}";
    }

    /// <summary>Of the walls, the soldiers, the mages and the archers.</summary>
    public static long[] GetUnitLevels(Hero hero) =>
        [5 * hero.GetBuilding(BuildingType.Fortifications), .. hero.UnitUpgrade.ToArray()
            .Select(upgrade => hero.Level / 2 + LevelsOfLesson * upgrade)];

    /// <summary>The next level of a building. What costs nothing is finished.</summary>
    private static fortresspriceDataType GetPrice(Hero hero, BuildingType building)
    {
        // However deep the mine is, or the deeper one would be the worse.
        if (building == BuildingType.GemSearch)
            return new() { time = Hasten(SearchSeconds), gold = 0, wood = SearchWood, stone = SearchWood * 2 / 5 };
        long next = hero.GetBuilding(building) + 1;
        bool isMine = building == BuildingType.GemMine;
        // An empty price tells the callers that there is nothing more to build. The mine has no
        // top level here.
        if (next > FortressWorks.GetTopLevel(building) && !isMine) return new();
        // Before the first trees are cut, only silver builds. A quarry needs no stones from another.
        long wood = next == 1 && building is BuildingType.Fortress or BuildingType.WoodCuttersHut ? 0
            : (next >= FirstLargeLevel && !isMine ? 300 : 30) * next * next;
        // The third level of a common building costs 1800 silver, 300 * 9 = 2700 wood and 1080
        // stone; the second takes just 120 wood and 48 stone. The mine stays at the low rate, so
        // its third level takes 270 wood.
        return new()
        {
            time = Hasten(120 * Math.Pow(next, 1.9)),
            gold = 200 * next * next,
            wood = wood,
            stone = next == 1 && building == BuildingType.Quarry ? 0 : wood * 2 / 5,
        };

        // Haste is a percentage of added speed, not of time saved: with 50, 7200 seconds become
        // 7200 * 100 / 150 = 4800.
        long Hasten(double seconds) => (long)(seconds * 100 / (100 + FortressWorks.GetHaste(hero.GetBuilding(BuildingType.LaborersQuarters))));
    }

    private static fortresspriceDataType GetPrice(Hero hero, UnitType unit) =>
        new() { time = GetTrainingSeconds(hero, unit), gold = 0, wood = Units[(int)unit - 1].Wood, stone = Units[(int)unit - 1].Stone };

    private static int GetTrainingSeconds(Hero hero, UnitType unit) => Units[(int)unit - 1].Seconds / hero.GetFactor(SpecialSubEvent.Fortress);

    private static upgradepriceDataType GetUpgradePrice(Hero hero, UnitType unit)
    {
        // A hero of level 40 with two lessons would reach 20 + 5 * 3 = 35 with the third, for 900
        // wood and 450 stone.
        long next = hero.UnitUpgrade[(int)unit - 1] + 1, level = hero.Level / 2 + LevelsOfLesson * next;
        // Asks whether even the highest smithy could teach this lesson. If not, the price has no
        // wood, by which UpgradeUnits knows to refuse, and nextlevel shows the present level.
        return !FortressWorks.CanTeach(FortressWorks.TopLevel, next - 1) ? new() { nextlevel = level - LevelsOfLesson } : new()
        {
            nextlevel = level, wood = 100 * next * next, stone = 50 * next * next
        };
    }

    private static fortresspriceDataType GetHallPrice(Hero hero)
    {
        // The third level costs 1200 wood and 600 stone. Beyond the top level the price is empty.
        long next = hero.HallOfKnights + 1;
        return next > FortressWorks.TopLevel ? new() : new() { wood = HallPrice * next, stone = HallPrice * next / 2 };
    }

    /// <summary>
    /// What is made in an hour: a hut of level 3 gives 120 + 90 = 210 wood, a quarry of level 3 45
    /// + 36 = 81 stone. Level 0 gives nothing.
    /// </summary>
    private static long GetProduction(BuildingType building, long level) => building switch
    {
        BuildingType.WoodCuttersHut => 40 * level + 10 * level * level,
        BuildingType.Quarry => 15 * level + 4 * level * level,
        _ => 0,
    };

    /// <summary>What has happened since the last request: stores fill, and soldiers come out of training.</summary>
    public static void PassTime(Hero hero, long now)
    {
        // The hill has a hut for wood and stone before anything is built on it.
        if (hero.StoresUpdated == 0) UpdateFortress(hero, now);
        for (int i = 0; i < Units.Length; i++)
        {
            var unit = (UnitType)(i + 1);
            // One turn for each soldier who is ready, so a long absence is made up for at once.
            // With three in the queue from 1000 on, 300 seconds each, and now at 1700, two come
            // out at 1300 and 1600, and the third is due at 1900.
            for (; hero.GetQueue(unit) > 0 && hero.UnitsFinishTime[i] <= now; hero.SetQueue(unit, hero.GetQueue(unit) - 1))
            {
                hero.SetUnits(unit, hero.GetUnits(unit) + 1);
                // Those who began on one of the builders' days go on as fast afterwards.
                long seconds = Math.Min(hero.UnitsFinishTime[i] - hero.UnitsStartTime[i], GetTrainingSeconds(hero, unit));
                // The next one begins when the last was ready and not now, or the time between
                // requests would be lost.
                hero.UnitsStartTime[i] = hero.UnitsFinishTime[i];
                hero.UnitsFinishTime[i] += seconds;
            }
            if (hero.GetQueue(unit) == 0) hero.UnitsStartTime[i] = hero.UnitsFinishTime[i] = 0;
        }
    }

    /// <summary>Fills the stores up to now, and works out what the buildings make and hold from then on.</summary>
    public static void UpdateFortress(Hero hero, long now)
    {
        // On the first call there is no earlier moment to count from. Later the stores have to be
        // filled before the rates and limits below are replaced, since the time gone by belongs to
        // the old ones.
        if (hero.StoresUpdated > 0)
        {
            hero.WoodInStore = Fill(hero.WoodInStore, hero.WoodPerHour, hero.WoodInStoreMax);
            hero.StoneInStore = Fill(hero.StoneInStore, hero.StonePerHour, hero.StoneInStoreMax);
            hero.ExpInStore = Fill(hero.ExpInStore, hero.ExpPerHour, hero.ExpInStoreMax);
        }
        hero.WoodPerHour = GetProduction(BuildingType.WoodCuttersHut, hero.GetBuilding(BuildingType.WoodCuttersHut));
        hero.StonePerHour = GetProduction(BuildingType.Quarry, hero.GetBuilding(BuildingType.Quarry));
        // Each level of the academy brings a twentieth of a quest's experience in an hour, so
        // level 4 brings a fifth. It follows the hero's level as it was at the last update.
        hero.ExpPerHour = Growth.ExpOfQuest(hero.Level) * hero.GetBuilding(BuildingType.Academy) / 20;
        (hero.WoodInStoreMax, hero.StoneInStoreMax, hero.ExpInStoreMax) =
            (StoreHours * hero.WoodPerHour, StoreHours * hero.StonePerHour, StoreHours * hero.ExpPerHour);
        // One more than the level, so that even a bare hill holds 800 wood and 400 stone. A
        // fortress of level 4 holds 20000 and 10000, and a quarter of each can lie hidden.
        long size = hero.GetBuilding(BuildingType.Fortress) + 1;
        (hero.WoodMax, hero.StoneMax, hero.WoodMaxNext, hero.StoneMaxNext) =
            (800 * size * size, 400 * size * size, 800 * (size + 1) * (size + 1), 400 * (size + 1) * (size + 1));
        (hero.SafeWoodLimit, hero.SafeStoneLimit) = (hero.WoodMax / 4, hero.StoneMax / 4);
        hero.FortressLevel = hero.GetBuilding(BuildingType.Fortress);
        hero.ExtendChest((int)Math.Min(45, 3 * hero.GetBuilding(BuildingType.Treasury)));
        hero.StashCount = hero.ChestSize;
        // Comes after the filling, because Fill counts from the old value.
        hero.StoresUpdated = now;

        long Fill(long store, long perHour, long most) => Math.Min(most, store + Production.Since(hero.StoresUpdated, now, perHour));
    }

    private static void StartBuilding(Call call)
    {
        var hero = call.Hero;
        var building = (BuildingType)call.Number(0, 1, FortressWorks.Buildings);
        int needed = FortressWorks.GetNeededLevel(building, hero.GetBuilding(building));
        var price = GetPrice(hero, building);
        call.Need(hero.Level >= OpensAt.Fortress && hero.BuildIndex == BuildingType.None, "no free workers");
        // A price without silver means that the building is finished. The fortress itself is
        // exempt from the level that it has to have for the others.
        call.Need(price.gold > 0 && (building == BuildingType.Fortress || hero.GetBuilding(BuildingType.Fortress) >= needed));
        call.Need(building != BuildingType.Smithy
            || (Homes.All(home => hero.GetBuilding(home) > 0) && hero.GetBuilding(BuildingType.Fortifications) > 0));
        // The place in Homes leads back to the unit, and -1 means that nobody lives there. No home
        // is rebuilt while its own units are in training.
        int home = Array.IndexOf(Homes, building);
        call.Need(home < 0 || hero.GetQueue((UnitType)(home + 1)) == 0);
        // StartSearch has the counterpart of this check, so that neither order of starting gets
        // round the rule.
        call.Need(building != BuildingType.GemMine || hero.GemSearch == 0 || FortressWorks.CanImproveDuringSearch(hero.GetBuilding(building)));
        Pay(call, price);
        UpdateFortress(hero, call.Now);
        (hero.BuildIndex, hero.BuildStartTime, hero.BuildFinishTime) = (building, call.Now, call.Now + (price.time ?? 0));
    }

    /// <summary>The builders give everything back.</summary>
    private static void StopBuilding(Call call)
    {
        var hero = call.Hero;
        call.Need(hero.BuildIndex != BuildingType.None && (BuildingType)call.Number(0, 1, FortressWorks.Buildings) == hero.BuildIndex);
        // A refusal does not end the method by itself, and without this nothing would keep it from
        // paying out.
        if (call.Refusal != null) return;
        // The price can be worked out again because the level rises only when the work is
        // finished, so it is still the one that was paid. The laborers change nothing but the
        // time.
        var price = GetPrice(hero, hero.BuildIndex);
        hero.Gain(Resource.Silver, price.gold ?? 0);
        hero.Gain(Resource.Wood, price.wood ?? 0);
        hero.Gain(Resource.Stone, price.stone ?? 0);
        UpdateFortress(hero, call.Now);
        EndBuilding(hero);
    }

    private static void FinishBuilding(Call call)
    {
        var hero = call.Hero;
        call.Need(hero.BuildIndex != BuildingType.None && (BuildingType)call.Number(0, 1, FortressWorks.Buildings) == hero.BuildIndex);
        call.PaySkip(hero.BuildFinishTime);
        if (call.Refusal != null) return;
        // It works as soon as it is ready, and not only when somebody looks.
        long ready = Math.Min(call.Now, Math.Max(hero.StoresUpdated, hero.BuildFinishTime));
        // Last update at 400, ready at 1000, now 5000: the old rates count up to 1000 and the new
        // ones from there. If the stores were updated at 3000 in between, the change is set at
        // 3000, so no hour counts twice. If the work is cut short, it is set at now.
        UpdateFortress(hero, ready);
        hero.BuildingLevel[(int)hero.BuildIndex - 1]++;
        // The first finished building brings the hero into the hall of fortresses, where zero
        // honour has no rank.
        hero.FortressHonor = Math.Max(100, hero.FortressHonor);
        // Whoever has improved the keep or the wall is left in peace for a while.
        if (hero.BuildIndex is BuildingType.Fortress or BuildingType.Fortifications)
            (hero.FortressProtectionTimerFull, hero.FortressProtectionTimerHalf) = (call.Now + ProtectedSeconds, call.Now + 2 * ProtectedSeconds);
        EndBuilding(hero);
        // From here on at the new level's pace.
        UpdateFortress(hero, ready);
        // The call before this one spans no time and just sets the new rates; this one fills the
        // stores with them.
        UpdateFortress(hero, call.Now);
    }

    private static void EndBuilding(Hero hero) => (hero.BuildIndex, hero.BuildStartTime, hero.BuildFinishTime) = (BuildingType.None, 0, 0);

    private static void Gather(Call call)
    {
        var hero = call.Hero;
        // Brings in what was made since the last update, which would otherwise be missing from
        // this gathering.
        UpdateFortress(hero, call.Now);
        switch ((ResourceType)call.Number(0, 1, 3))
        {
            case ResourceType.Wood:
                hero.WoodInStore -= Carry(hero, Resource.Wood, hero.WoodInStore, hero.WoodMax, Resource.SafeWood, hero.SafeWoodLimit);
                break;
            case ResourceType.Stone:
                hero.StoneInStore -= Carry(hero, Resource.Stone, hero.StoneInStore, hero.StoneMax, Resource.SafeStone, hero.SafeStoneLimit);
                break;
            default:
                // Experience has no limit to fit under, so the whole store is emptied. An event
                // multiplies what he gains, not what was stored.
                Growth.GainExp(hero, hero.ExpInStore * hero.GetFactor(SpecialSubEvent.XP));
                hero.ExpInStore = 0;
                break;
        }
    }

    private static long Carry(Hero hero, Resource resource, long store, long most, Resource depot, long mostHidden)
    {
        // Loot can lift him above the limit, which makes the room negative and is cut to 0. With a
        // limit of 800, 700 in hand and 250 in store, 100 are carried.
        long carried = Math.Clamp(most - hero[resource], 0, store);
        hero.Gain(resource, carried);
        // What does not fit is hidden, as far as that goes.
        if (hero.GetBuilding(BuildingType.Treasury) == 0) return carried;
        // Of the 150 left in that example, a depot with 120 of 200 takes 80. The sum of 180 is
        // returned for Gather to subtract, and 70 stay in the store.
        long hidden = Math.Clamp(mostHidden - hero[depot], 0, store - carried);
        hero.Gain(depot, hidden);
        return carried + hidden;
    }

    private static void TakeTreasure(Call call)
    {
        var hero = call.Hero;
        long wood = call.Amount(0), stone = call.Amount(1);
        call.Pay(Resource.SafeWood, wood);
        call.Pay(Resource.SafeStone, stone);
        // Loot may have piled up one of them beyond its limit, and the other is still to be had.
        call.Need((wood == 0 || hero[Resource.Wood] + wood <= hero.WoodMax) && (stone == 0 || hero[Resource.Stone] + stone <= hero.StoneMax),
            "fortress cannot exceed store limit");
        hero.Gain(Resource.Wood, wood);
        hero.Gain(Resource.Stone, stone);
    }

    private static void Train(Call call)
    {
        var hero = call.Hero;
        var unit = (UnitType)call.Number(0, 1, Units.Length);
        int i = (int)unit - 1, amount = call.Number(1, 1, 1000);
        var skip = (SkipFlag)call.Number(2, 0, (int)SkipFlag.HourGlass);
        int beds = FortressWorks.GetBeds(unit, hero.GetBuilding(Homes[i]));
        // Those in training need a bed too: with 10 beds, 7 soldiers and 2 in the queue, there is
        // room for one more.
        call.Need(hero.GetUnits(unit) + hero.GetQueue(unit) + amount <= beds);
        call.Pay(Resource.Wood, amount * Units[i].Wood);
        call.Pay(Resource.Stone, amount * Units[i].Stone);
        if (skip != SkipFlag.None)
        {
            // Costs one mushroom or hourglass a head, whatever the unit's training time. These
            // come out at once and leave a running queue as it is.
            call.Pay(skip == SkipFlag.Paid ? Resource.Mushrooms : Resource.HourGlasses, amount);
            hero.SetUnits(unit, hero.GetUnits(unit) + amount);
            return;
        }
        // Has to look at the queue before it grows. If somebody is in training already, his times
        // stay, and PassTime sets those of each one after him.
        if (hero.GetQueue(unit) == 0) (hero.UnitsStartTime[i], hero.UnitsFinishTime[i]) = (call.Now, call.Now + GetTrainingSeconds(hero, unit));
        hero.SetQueue(unit, hero.GetQueue(unit) + amount);
    }

    private static void UpgradeUnits(Call call)
    {
        var unit = (UnitType)call.Number(0, 1, Units.Length);
        var price = GetUpgradePrice(call.Hero, unit);
        long smithy = call.Hero.GetBuilding(BuildingType.Smithy), lessons = call.Hero.UnitUpgrade[(int)unit - 1];
        // The first part fails when no smithy could teach more, the second when the hero's own is
        // too low for the next lesson.
        call.Need(price.wood > 0 && FortressWorks.CanTeach(smithy, lessons));
        call.Pay(Resource.Wood, price.wood ?? 0);
        call.Pay(Resource.Stone, price.stone ?? 0);
        call.Hero.UnitUpgrade[(int)unit - 1]++;
    }

    private static void UpgradeHall(Call call)
    {
        // The hall can't outgrow the fortress.
        call.Need(call.Hero.HallOfKnights < call.Hero.GetBuilding(BuildingType.Fortress));
        Pay(call, GetHallPrice(call.Hero));
        call.Hero.HallOfKnights++;
    }

    private static void StartSearch(Call call)
    {
        var hero = call.Hero;
        var price = GetPrice(hero, BuildingType.GemSearch);
        call.Need(hero.GetBuilding(BuildingType.GemMine) > 0 && hero.GemSearch == 0
            && (hero.BuildIndex != BuildingType.GemMine || FortressWorks.CanSearchDuringWorks(hero.GetBuilding(BuildingType.GemMine))));
        Pay(call, price);
        (hero.GemSearch, hero.GemStartTime, hero.GemFinishTime) = (1, call.Now, call.Now + (price.time ?? 0));
    }

    private static void FinishSearch(Call call)
    {
        var hero = call.Hero;
        call.Need(hero.GemSearch > 0);
        call.PaySkip(hero.GemFinishTime);
        AchievementRules.Advance(hero, AchievementType.MINEEXPERT);
        // Both are read before the search is cleared and the gem is packed, which would change the
        // start time and the free place. The factor is that of the day on which the search began.
        int place = hero.FreePlace, factor = hero.GetFactor(SpecialSubEvent.Fortress, hero.GemStartTime);
        // It is enough that the search began or is collected during the event.
        bool isLegendary = Array.Exists([hero.GemStartTime, call.Now], time => EventCalendar.At(time).Event == SpecialEvent.Blackfriday);
        EndSearch(hero);
        // A mine of level 11 gives 100 + 5 * 10 = 150 percent, and a factor of 2 makes that 300.
        long percent = (100 + PercentOfMineLevel * (hero.GetBuilding(BuildingType.GemMine) - 1)) * factor;
        var gem = Trinkets.Gem(hero.Level, call.Chance, isLegendary, percent).ToOwned();
        call.Need(hero.TryAddItem(gem), Refusals.BackpackFull);
        // The client shows one thing only, and a key is rarer than the gem beside it.
        call.Say("gemstonebackpackslot", KeyRules.TryDig(hero) ? 0 : place + 1);
    }

    private static void EndSearch(Hero hero) => (hero.GemSearch, hero.GemStartTime, hero.GemFinishTime) = (0, 0, 0);

    /// <summary>
    /// What a price leaves out counts as 0, so an empty price takes nothing, and the callers have
    /// to check beforehand whether there is anything to buy.
    /// </summary>
    private static void Pay(Call call, fortresspriceDataType price)
    {
        call.Pay(Resource.Silver, price.gold ?? 0);
        call.Pay(Resource.Wood, price.wood ?? 0);
        call.Pay(Resource.Stone, price.stone ?? 0);
    }
}
