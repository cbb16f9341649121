/*
 * Runs a hero's underworld: buildings that fill stores of souls and silver, guards who fight, a
 * time machine, and the luring of other heroes. Requests names a handler for each request, and
 * Reports offers the text of prices and rates. What the buildings and guards are worth is derived
 * from their levels in UpdateUnderworld, which first credits the stores at the old rates and then
 * works out new ones. So a change of level or upgrade has to be followed by that call, and
 * gathering starts with it. Open must have raised the heart above 0 before building can start.
 */
namespace VantorGames.World.Features;

/// <summary>The underworld: its buildings, its guards, and the heroes who are lured into it.</summary>
internal static class UnderworldRules
{
    private const int StoreHours = 12;
    /// <summary>
    /// FindHero adds 0 to 99 places to the rank it starts from, so that repeated searches vary.
    /// </summary>
    private const int Choice = 100;
    // Enough for the way to the first lured hero: a goblin pit, a larger heart and the gate.
    private const int FirstSouls = 700;
    /// <summary>
    /// The time machine counts in units of thirst: a mushroom adds 20, each of its levels allows 8
    /// a day, and 5 are worth one quest.
    /// </summary>
    private const int ThirstOfMushroom = 20, ThirstOfLevel = 8, ThirstOfQuest = 5;
    private const int BaseSouls = 100;

    /// <summary>
    /// The order is a rule. Index i here is also the index of the tower's companion, unit type i +
    /// 1, and the number in an upgrade request less one. Another order would give guards the levels
    /// of the wrong home.
    /// </summary>
    private static readonly UnderworldBuildingType[] Homes =
    [
        UnderworldBuildingType.GoblinPit, UnderworldBuildingType.TrollBlock, UnderworldBuildingType.Keeper
    ];

    public static RequestTable Requests { get; } = new()
    {
        ["UnderworldBuildStart"] = StartBuilding,
        ["UnderworldBuildStop"] = StopBuilding,
        ["UnderworldBuildFinished"] = FinishBuilding,
        ["UnderworldGather"] = Gather,
        ["UnderworldUpgradeUnit"] = UpgradeUnit,
        ["UnderworldLoadTimeMachine"] = LoadTimeMachine,
        ["UnderworldAttack"] = Lure,
    };

    public static Report[] Reports { get; } = [Write];

    private static string? Write(Realm realm, Hero hero)
    {
        var tower = hero.Tower;
        // Without a heart there is no underworld yet, so nothing is reported.
        if (tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) == 0) return null;
        var prices = Enumerable.Range(1, UnderworldWorks.Buildings).Select(i => GetPrice(tower, (UnderworldBuildingType)i).Write());
        var upgrades = Enumerable.Range(0, Homes.Length).Select(i => GetUpgradePrice(tower, i).Write());
        return $"underworldprice({UnderworldWorks.Buildings}).underworldprice:{string.Join('/', prices)}"
            + $"&underworldupgradeprice({Homes.Length}).underworldupgradeprice:{string.Join('/', upgrades)}"
            + $"&underworldmaxsouls:{GetSouls(tower)}"
            + $"&soulsperhournextlevel:{GetSoulsPerHour(tower.GetBuilding(UnderworldBuildingType.SoulExtractor) + 1)}"
            + $"&goldperhournextlevel:{GetSilverPerHour(hero, tower.GetBuilding(UnderworldBuildingType.GoldPit) + 1)}";
    }

    /// <summary>
    /// Gives a new underworld its heart and first souls, then has its rates worked out.
    /// </summary>
    public static void Open(Hero hero, long now)
    {
        hero.Tower.PlayerID = hero.PlayerID;
        // A reference into the array, so that assigning to heart below changes the building
        // itself. Building n has its level at index n - 1.
        ref long heart = ref hero.Tower.BuildingLevel[(int)UnderworldBuildingType.HeartOfDarkness - 1];
        // Has to come before the heart is raised, because level 0 is the only sign that the first
        // souls were not given yet.
        if (heart == 0) hero.Gain(Resource.Souls, FirstSouls);
        heart = Math.Max(1, heart);
        hero.UnderworldHonor = 100;
        TowerRules.OpenForUnderworld(hero);
        UpdateUnderworld(hero, now);
    }

    /// <summary>The time machine keeps what was left of the thirst for adventure, and on days without him that was all of it.</summary>
    /// <param name="lastSeen">When he was last here.</param>
    /// <param name="nights">Since then.</param>
    public static void BeginDay(Hero hero, long lastSeen, long nights)
    {
        var tower = hero.Tower;
        (tower.BattlesToday, hero.TimeMachineCoins) = (0, 0);
        // A base share of the day's limit plus the unused thirst in percent, cut at that limit.
        // With a machine of level 10 the limit is 80: half the thirst left brings 50 and the base
        // share, a full one brings 80.
        long saved = Math.Min(tower.TimeOfDayMax, tower.TimeOfDayMax / UnderworldWorks.NightlyPart + 100 * hero.Thirst / Thirst.OfDay);
        // The event of the day he was last here multiplies only that day's savings. Each further
        // night adds a full day's limit without it, so nights has to be at least 1; at 1 that last
        // part is zero.
        tower.TimeInStore = Math.Min(tower.TimeInStoreMax,
            tower.TimeInStore + saved * hero.GetFactor(SpecialSubEvent.Underworld, lastSeen) + (nights - 1) * tower.TimeOfDayMax);
    }

    /// <summary>Fills the stores up to now, and works out what the buildings and their guards do from then on.</summary>
    public static void UpdateUnderworld(Hero hero, long now)
    {
        var tower = hero.Tower;
        // Before the first update there is no time to count from, so nothing is credited and only
        // the rates are set.
        if (tower.StoresUpdated > 0)
        {
            // Uses the rate and limit stored by the last update. They must not be worked out anew
            // before this, or the time gone by would be paid at a pace that did not yet apply.
            tower.SoulsInStore = Math.Min(tower.SoulsInStoreMax, tower.SoulsInStore + Production.Since(tower.StoresUpdated, now, tower.SoulsPerHour));
            tower.SilverInStore = Math.Min(tower.SilverInStoreMax,
                tower.SilverInStore + Production.Since(tower.StoresUpdated, now, tower.SilverPerHour));
        }
        tower.SoulsPerHour = GetSoulsPerHour(tower.GetBuilding(UnderworldBuildingType.SoulExtractor));
        tower.SilverPerHour = GetSilverPerHour(hero, tower.GetBuilding(UnderworldBuildingType.GoldPit));
        (tower.SoulsInStoreMax, tower.SilverInStoreMax) = (StoreHours * tower.SoulsPerHour, StoreHours * tower.SilverPerHour);
        // The limit of souls a hero may hold grows with the square: 4000 with a heart of level 1,
        // and 9000 with the next.
        long heart = tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness);
        (tower.SoulsMax, tower.SoulsMaxNext) = (1000 * (heart + 1) * (heart + 1), 1000 * (heart + 2) * (heart + 2));
        // A hero of level 100 with a gate of level 3 gets 25 + 30 = 55. FindHero searches around
        // this level, and the souls of a guest are measured against it.
        tower.EnemyLevel = hero.Level / 4 + 10 * tower.GetBuilding(UnderworldBuildingType.UnderworldGate);
        tower.TimeOfDayMax = ThirstOfLevel * tower.GetBuilding(UnderworldBuildingType.TimeMachine);
        tower.TimeInStoreMax = 5 * tower.TimeOfDayMax;
        // The limit is five days' worth and has just been worked out anew, so what is stored is
        // cut to fit it.
        tower.TimeInStore = Math.Min(tower.TimeInStore, tower.TimeInStoreMax);
        for (int i = 0; i < Homes.Length; i++)
        {
            var unit = tower.Companion(i);
            unit.UnitCount = UnderworldGuards.GetCount((UnderworldUnitType)(i + 1), (int)tower.GetBuilding(Homes[i]));
            // Without guards the level is 0, and so is the attribute made from it. Otherwise a
            // hero of level 100 with a home of level 4 has guards of level 50 + 20 = 70.
            unit.UnitLevel = unit.UnitCount == 0 ? 0 : hero.Level / 2 + 5 * tower.GetBuilding(Homes[i]);
            unit.UnitAttribute = unit.UnitLevel * (5 + unit.UnitUpgrade);
        }
        // Stamped last, since the crediting above needs the old time. The next update counts from
        // here, so no span is paid twice.
        tower.StoresUpdated = now;
    }

    /// <summary>The rank of a hero of about the level that the gate is made for.</summary>
    public static long FindHero(Call call)
    {
        call.Need(call.Hero.Tower.GetBuilding(UnderworldBuildingType.UnderworldGate) > 0);
        int strongest = Crowd.FindLevel(call.Hero.Tower.EnemyLevel);
        // Higher ranks are weaker heroes, so the choice goes from the found rank downwards and
        // stops at the last of the crowd.
        return Math.Min(strongest + call.Chance.Next(Choice), Crowd.Count);
    }

    /// <summary>
    /// Level 5 brings 100 + 100 = 200 an hour.
    /// </summary>
    private static long GetSoulsPerHour(long level) => 20 * level + 4 * level * level;
    private static long GetSilverPerHour(Hero hero, long level) => Growth.SilverOfQuest(hero.Level) * level / 10;

    /// <summary>A gate that lets in no more guests than the one before lets in better ones.</summary>
    private static long GetSouls(TowerRecord tower)
    {
        long gate = tower.GetBuilding(UnderworldBuildingType.UnderworldGate);
        // Each gate level that brings no further lure adds a tenth. A torture chamber of level 4
        // and a gate of level 5 with 2 lures make 100 * 5 * 13 / 10 = 650. Dividing last keeps the
        // tenths in whole numbers.
        return BaseSouls * (1 + tower.GetBuilding(UnderworldBuildingType.TortureChamber)) * (10 + gate - UnderworldWorks.GetLures(gate)) / 10;
    }

    /// <summary>Beginners have small souls. Those whom the gate is made for need not be of its level exactly.</summary>
    private static long GetSouls(TowerRecord tower, Hero guest) =>
        GetSouls(tower) * Math.Min(tower.EnemyLevel, guest.Level * 6 / 5) / tower.EnemyLevel;

    private static underworldpriceDataType GetPrice(TowerRecord tower, UnderworldBuildingType building)
    {
        long next = tower.GetBuilding(building) + 1;
        // Above the top level the price is empty, which StartBuilding takes as a refusal, as a
        // missing amount is not greater than 0. The gold pit has no such end. Level 3 costs
        // 180,000 and 900 souls.
        return next > UnderworldWorks.TopLevel && building != UnderworldBuildingType.GoldPit
            ? new() : new() { time = (long)(300 * Math.Pow(next, 1.9)), gold = 20_000 * next * next, souls = 100 * next * next };
    }

    private static underworldupgradepriceDataType GetUpgradePrice(TowerRecord tower, int unit)
    {
        long next = tower.Companion(unit).UnitUpgrade + 1;
        return new() { nextlevel = next, gold = 10_000 * next, souls = 50 * next };
    }

    private static UnderworldBuildingType ChooseBuilding(Call call) => (UnderworldBuildingType)call.Number(0, 1, UnderworldWorks.Buildings);

    /// <summary>
    /// Takes the price and notes the times. The level itself stays as it is until FinishBuilding
    /// raises it.
    /// </summary>
    private static void StartBuilding(Call call)
    {
        var tower = call.Hero.Tower;
        var building = ChooseBuilding(call);
        int needed = UnderworldWorks.GetNeededLevel(building, tower.GetBuilding(building));
        var price = GetPrice(tower, building);
        call.Need(tower.BuildIndex == UnderworldBuildingType.None, "no free workers");
        call.Need(price.gold > 0 && tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) > 0);
        // The heart limits how far the others may grow, but not itself.
        call.Need(building == UnderworldBuildingType.HeartOfDarkness || tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) >= needed);
        call.Pay(Resource.Silver, price.gold ?? 0);
        call.Pay(Resource.Souls, price.souls ?? 0);
        (tower.BuildIndex, tower.BuildStartTime, tower.BuildFinishTime) = (building, call.Now, call.Now + (price.time ?? 0));
    }

    private static void StopBuilding(Call call)
    {
        var tower = call.Hero.Tower;
        call.Need(ChooseBuilding(call) == tower.BuildIndex);
        if (call.Refusal != null) return;
        // The level has not risen while building, so this is the same price that was paid, and all
        // of it goes back.
        var price = GetPrice(tower, tower.BuildIndex);
        call.Hero.Gain(Resource.Silver, price.gold ?? 0);
        call.Hero.Gain(Resource.Souls, price.souls ?? 0);
        EndBuilding(tower);
    }

    private static void FinishBuilding(Call call)
    {
        var tower = call.Hero.Tower;
        call.Need(ChooseBuilding(call) == tower.BuildIndex);
        // Is given the planned end, as he may ask to finish before it.
        call.PaySkip(tower.BuildFinishTime);
        if (call.Refusal != null) return;
        // As in the fortress, it works as soon as it is ready.
        long ready = Math.Min(call.Now, Math.Max(tower.StoresUpdated, tower.BuildFinishTime));
        // Pays the old pace up to the moment of completion, so it has to come before the level
        // rises. Stores updated at 800, work done at 1000 and now 1500 give 200 at the old pace
        // and 500 at the new. If the stores were updated after the work was done, that later time
        // counts, and nothing is paid twice.
        UpdateUnderworld(call.Hero, ready);
        // Needs BuildIndex, so EndBuilding may clear it only afterwards.
        tower.BuildingLevel[(int)tower.BuildIndex - 1]++;
        EndBuilding(tower);
        // From here on at the new level's pace.
        UpdateUnderworld(call.Hero, ready);
        UpdateUnderworld(call.Hero, call.Now);
    }

    private static void EndBuilding(TowerRecord tower) =>
        (tower.BuildIndex, tower.BuildStartTime, tower.BuildFinishTime) = (UnderworldBuildingType.None, 0, 0);

    private static void Gather(Call call)
    {
        var (hero, tower) = (call.Hero, call.Hero.Tower);
        // Brings the stores up to now, so that he also gets what was made since the last update.
        UpdateUnderworld(hero, call.Now);
        switch ((UnderworldResourceType)call.Number(0, 1, 3))
        {
            case UnderworldResourceType.Gold:
                long silver = (long)(tower.SilverInStore * (hero.Enjoys(SpecialSubEvent.Gold) ? Underworld.GoldmineEventMultiplicator : 1));
                hero.Gain(Resource.Silver, silver);
                AchievementRules.Advance(hero, AchievementType.UNDERWORLDHARVEST25000000GOLD, silver / Money.SilverOfGold);
                tower.SilverInStore = 0;
                break;
            case UnderworldResourceType.Souls:
                int factor = hero.GetFactor(Resource.Souls);
                // Takes no more than he has room for, and nothing if he is already above the
                // limit. With 3500 of 4000 souls, 400 in store and a factor of 2 he gets 500
                // rather than 800.
                long souls = Math.Clamp(tower.SoulsMax - hero[Resource.Souls], 0, tower.SoulsInStore * factor);
                hero.Gain(Resource.Souls, souls);
                // The store holds souls before the factor, so the 500 of that example take 250
                // from it and 150 stay.
                tower.SoulsInStore -= souls / factor;
                AchievementRules.Advance(hero, AchievementType.UNDERWORLDHARVEST25000000SOULS, souls);
                break;
            default:
                UseTimeMachine(call);
                break;
        }
    }

    /// <summary>A quest that needs no thirst, for all the time in the machine.</summary>
    private static void UseTimeMachine(Call call)
    {
        var (hero, tower) = (call.Hero, call.Hero.Tower);
        call.Need(tower.TimeInStore > 0);
        var battle = new BattleReport(FightType.Quest, Battle.TimeMachineLocationPicIndex);
        var me = Duelist.Of(hero);
        long enemy = call.Chance.Next(QuestScenes.Foes) + 1;
        bool won = battle.Fight(me, Monsters.Of(enemy, hero.Level, Monsters.Tame), call.Chance) == me;
        // Parts of a quest count too: 42 units are worth 8.4 quests.
        double worth = (double)tower.TimeInStore / ThirstOfQuest;
        // Emptied only after its worth was read, and whether he wins or loses.
        tower.TimeInStore = 0;
        new Reward(won ? (long)(worth * Growth.SilverOfQuest(hero.Level)) : 0, won ? (long)(worth * Growth.ExpOfQuest(hero.Level)) : 0)
            .Give(call, battle, won, $"{enemy}");
    }

    private static void LoadTimeMachine(Call call)
    {
        var tower = call.Hero.Tower;
        int mushrooms = call.Number(0, 1, 100);
        call.Need(tower.GetBuilding(UnderworldBuildingType.TimeMachine) > 0);
        // The last one of a day may be more than it needs.
        long filled = (call.Hero.TimeMachineCoins + mushrooms - 1) * ThirstOfMushroom;
        call.Need(tower.TimeInStore < tower.TimeInStoreMax, "time machine is full");
        // With a machine of level 5 the day's limit is 40. Two mushrooms pass, as 20 is below it,
        // but a third makes 40 and is refused.
        call.Need(filled < tower.TimeOfDayMax, "time machine has had enough");
        call.Pay(Resource.Mushrooms, mushrooms);
        // What goes beyond the store's limit is lost, though the mushrooms are paid in full.
        tower.TimeInStore = Math.Min(tower.TimeInStoreMax, tower.TimeInStore + mushrooms * ThirstOfMushroom);
        // Counts towards the day's limit until BeginDay sets it back to 0.
        call.Hero.TimeMachineCoins += mushrooms;
    }

    private static void UpgradeUnit(Call call)
    {
        // Requests count units from 1, Homes and companions from 0.
        int unit = call.Number(0, 1, Homes.Length) - 1;
        var price = GetUpgradePrice(call.Hero.Tower, unit);
        call.Need(call.Hero.Tower.GetBuilding(Homes[unit]) > 0);
        call.Pay(Resource.Silver, price.gold ?? 0);
        call.Pay(Resource.Souls, price.souls ?? 0);
        call.Hero.Tower.Companion(unit).UnitUpgrade++;
        // The attribute of the guards is made from their upgrades, so it has to be worked out
        // again.
        UpdateUnderworld(call.Hero, call.Now);
    }

    private static void Lure(Call call)
    {
        var (hero, tower) = (call.Hero, call.Hero.Tower);
        var guest = call.Realm.Meet(call.Text(0));
        call.Need(guest != null && guest.PlayerID != hero.PlayerID, "player not found");
        // The gate sets how many may be lured in a day, and at least one home of guards must
        // stand.
        call.Need(tower.BattlesToday < UnderworldWorks.GetLures(tower.GetBuilding(UnderworldBuildingType.UnderworldGate))
            && Array.Exists(Homes, home => tower.GetBuilding(home) > 0));
        if (guest == null || call.Refusal != null) return;
        // Counted before the fight, so a lost one uses up a lure as well.
        tower.BattlesToday++;
        var battle = new BattleReport(FightType.Underworld);
        // One fighter for each guard, home by home. A home without guards adds none, and each
        // upgrade adds 0.14 to the strength: 5 of them make 1.4.
        var units = from i in Enumerable.Range(0, Homes.Length)
                    let unit = tower.Companion(i)
                    from index in Enumerable.Range(1, (int)unit.UnitCount)
                    let picture = UnderworldGuards.GetPicture((UnderworldUnitType)(i + 1), (int)tower.GetBuilding(Homes[i]), index)
                    select Monsters.Of(picture, unit.UnitLevel, 0.7 + 0.14 * unit.UnitUpgrade);
        bool won = battle.FightAll(units, [Duelist.Of(guest)], call.Chance);
        // The guest's level counts with a fifth added, up to the enemy level. If that is 50, a
        // guest of level 30 brings 36 / 50 of the full souls, and one of 42 brings them all.
        long souls = won ? GetSouls(tower, guest) * hero.GetFactor(Resource.Souls) : 0;
        long silver = won ? Growth.SilverOfQuest(hero.Level) / 2 : 0;
        hero.Gain(Resource.Souls, souls);
        hero.Gain(Resource.Silver, silver);
        // Settle returns the change of the hero's honor, which is added here to what he has.
        hero.UnderworldHonor += Stakes.Settle(call.Realm, HallOfFameRules.Underworlds, hero, guest, won);
        if (won) AchievementRules.NoteLured(hero, guest.Rank);
        battle.Tell(call, guest.Name, won, new underworldpillageDataType { won = won ? 1 : 0, souls = souls, gold = silver });
    }
}
