namespace VantorGames.World.Features;

/// <summary>Attacks on the fortresses of others.</summary>
internal static class FortressAttackRules
{
    private const int RestSeconds = 300;
    private const int Reach = 150;
    /// <summary>The hero wants to watch it all.</summary>
    private const int MostRaiders = 40;
    private const double SureSoldier = 0.6;
    /// <summary>Those who are sent against an empty wall, as a part of the level of him who stands there.</summary>
    private const double LevelOfRecruits = 0.7;
    /// <summary>For a hero who has outgrown such neighbours: how far above them he finds others, where 1 is the place of his equals.</summary>
    private const double Climb = 0.3;
    /// <summary>How many more raiders may come than an even fight takes, and how many fewer for each level of the wall and each lesson.</summary>
    private const double Surplus = 0.3, Respect = 0.008;

    public static RequestTable Requests { get; } = new()
    {
        ["FortressEnemy"] = FindEnemy,
        ["FortressAttack"] = Attack,
    };

    public static void BeginDay(Hero hero) => hero.RaidsToday = 0;

    public static long GetSearchPrice(Hero hero) => Growth.SilverOfQuest(hero.Level) / 2;

    private static void FindEnemy(Call call)
    {
        var hero = call.Hero;
        bool isPaid = call.Flag(0);
        call.Need(hero.GetBuilding(BuildingType.Fortress) > 0);
        var fight = call.Text(1).Length > 0 ? hero.Fights.Find(fight => fight.ID == call.Amount(1) && fight.Type == FightType.FortDefend) : null;
        // Whoever missed the answer asks once more, and hears of the same neighbour.
        bool isRepeated = !isPaid && fight == null && hero.NextEnemyID > 0 && call.Now < hero.NextFreeEnemy;
        if (fight != null && call.Realm.Meet(fight.Enemy) is { } known) hero.NextEnemyID = known.PlayerID;
        else if (!isRepeated)
        {
            if (isPaid) call.Pay(Resource.Silver, GetSearchPrice(hero));
            hero.NextEnemyID = Crowd.GetID(FindNeighbour(hero, call.Realm));
        }
        if (!isRepeated) hero.NextFreeEnemy = call.Now + RestSeconds;
        if (call.Realm.Meet(hero.NextEnemyID) is { } enemy) LookUpRules.Show(call, enemy);
    }

    /// <summary>Somebody of the crowd whose fortress is about as famous.</summary>
    public static int FindNeighbour(Hero hero, Realm realm)
    {
        hero.FortressRank = HallOfFameRules.Fortresses.GetRank(hero, realm);
        double place = hero.FortressRank - Climb * Math.Max(0, hero.FortressRank - Crowd.FindLevel(hero.Level));
        int middle = (int)Math.Clamp(place, Reach, HallOfFameRules.Fortresses.CrowdCount - Reach);
        return realm.Guilds.ChooseStranger(hero, middle - Reach + 1, 2 * Reach, realm.Chance);
    }

    /// <summary>So many soldiers of a hero have an even chance. A single one is only sent where he is sure to win.</summary>
    public static long GetAdvice(Hero hero, Hero enemy)
    {
        var soldier = GetUnit(UnitType.Soldier, GetSoldierLevel(hero));
        double needed = CountEquals(soldier, GetDefenders(enemy));
        return needed <= SureSoldier ? 1 : Math.Max(2, (long)Math.Round(needed));
    }

    /// <summary>So many of these soldiers are as strong as all defenders together.</summary>
    private static double CountEquals(Duelist soldier, List<Duelist> defenders) => defenders.Sum(defender =>
        defender.Life / Duel.GetAverageHit(soldier, defender) * Duel.GetAverageHit(defender, soldier) / soldier.Life);

    private static void Attack(Call call)
    {
        var hero = call.Hero;
        long soldiers = call.Number(0, 1, Math.Max(1, hero.GetUnits(UnitType.Soldier)));
        var enemy = call.Realm.Meet(hero.NextEnemyID);
        call.Need(enemy != null && soldiers <= hero.GetUnits(UnitType.Soldier), "no soldiers");
        if (enemy == null || call.Refusal != null) return;

        var battle = new BattleReport(FightType.FortAttack);
        long level = GetSoldierLevel(hero);
        var troop = Enumerable.Range(0, (int)soldiers).Select(_ => GetUnit(UnitType.Soldier, level).OnOwnSide()).ToArray();
        bool won = battle.FightAll(troop, GetDefenders(enemy), call.Chance);
        long survivors = troop.Count(soldier => soldier.Life > 0);
        hero.SetUnits(UnitType.Soldier, hero.GetUnits(UnitType.Soldier) - soldiers + survivors);
        // Only what the own fortress makes has to wait until there is room. Loot is piled up as high as it gets.
        var (wood, stone) = won ? (LookAtRecord.GetLoot(enemy, hero, Resource.Wood), LookAtRecord.GetLoot(enemy, hero, Resource.Stone)) : (0, 0);
        hero.Gain(Resource.Wood, wood);
        hero.Gain(Resource.Stone, stone);
        if (won)
        {
            hero.RaidsToday++;
            EndFeud(hero, enemy);
        }
        long honor = Stakes.Settle(call.Realm, HallOfFameRules.Fortresses, hero, enemy, won);
        hero.FortressHonor += honor;
        hero.FortressRank = HallOfFameRules.Fortresses.GetRank(hero, call.Realm);
        hero.NextEnemyID = 0;
        battle.Tell(call, enemy.Name, won, new fortresspillagerv1DataType
        {
            won = won ? 1 : 0,
            wood = wood,
            stone = stone,
            fortresshonor = honor,
            fortresssoldiers = soldiers - survivors,
        });
    }

    /// <summary>Revenge is taken once.</summary>
    private static void EndFeud(Hero hero, Hero enemy)
    {
        foreach (var (i, fight) in hero.Fights.ToArray().Index())
            if (fight.Type == FightType.FortDefend && Crowd.Translate(fight.Enemy) == enemy.Name)
                hero.Fights[i] = fight with { Type = FightType.FortDefendNoRevenge };
    }

    /// <summary>Somebody has attacked the hero's own fortress while he was away. Nothing is carried off. Tells whether it held.</summary>
    public static bool Defend(Hero hero, Hero enemy, long date, Realm realm)
    {
        var battle = new BattleReport(FightType.FortAttack);
        var defenders = GetGarrison(hero);
        bool isManned = hero.GetUnits(UnitType.Mage) + hero.GetUnits(UnitType.Archer) > 0;
        var keeper = GetKeeper(hero, 0.75);
        // Whoever has nobody to put on his wall stands beside it himself.
        if (!isManned) defenders.Add(keeper);
        var (level, most) = isManned ? FindMatch(hero, defenders) : FindRecruits(hero, keeper, defenders);
        int raiders = realm.Chance.Next(most) + 1;
        var troop = Enumerable.Range(0, raiders).Select(_ => GetUnit(UnitType.Soldier, level).OnOwnSide());
        bool won = !battle.FightAll(troop, defenders, realm.Chance);
        long honor = Stakes.Settle(realm, HallOfFameRules.Fortresses, hero, enemy, won);
        if (!won && date <= hero.FortressProtectionTimerHalf) honor /= 2;
        hero.FortressHonor += honor;
        var result = new fortresspillagerv1DataType { won = won ? 1 : 0, fortresshonor = honor };
        CombatLogRules.Note(hero, enemy.Name, won, FightType.FortDefend, date, battle.Write(result));
        return won;
    }

    /// <summary>
    /// Whoever attacks archers has heard of them: his soldiers are nearly as well trained, and at most a few more than an even fight would take.
    /// So two archers hold about every other time and ten seven times out of ten, at any level, and better still behind a high wall and after many
    /// lessons. But no wall is ever safe.
    /// </summary>
    private static (long Level, int Most) FindMatch(Hero hero, List<Duelist> defenders)
    {
        // He pays for lessons, so a part of what they bring is his advantage.
        long untaught = hero.Level / 2, taught = FortressRules.GetUnitLevels(hero)[(int)UnitType.Archer];
        var (level, even) = FindSoldiers((untaught + 3 * taught) / 4, MostRaiders / (1 + Surplus), defenders);
        double respect = Respect * (hero.GetBuilding(BuildingType.Fortifications) + GetLessons(hero));
        return (level, Math.Min(MostRaiders, 2 + (int)(even * (1 + Surplus - respect))));
    }

    /// <summary>Where so many of this level are too few for an even fight, better ones come.</summary>
    private static (long Level, double Even) FindSoldiers(long level, double most, List<Duelist> defenders)
    {
        double even;
        while ((even = CountEquals(GetUnit(UnitType.Soldier, level), defenders)) > most) level += 1 + level / 50;
        return (level, even);
    }

    /// <summary>Of those on the wall, on the average.</summary>
    private static double GetLessons(Hero hero)
    {
        long archers = hero.GetUnits(UnitType.Archer), mages = hero.GetUnits(UnitType.Mage);
        return (double)(archers * hero.UnitUpgrade[(int)UnitType.Archer - 1] + mages * hero.UnitUpgrade[(int)UnitType.Mage - 1]) / (archers + mages);
    }

    /// <summary>
    /// Against an empty wall nobody sends his best, so it holds more often than not. But once there could be archers, word gets round that there
    /// are none.
    /// </summary>
    private static (long Level, int Most) FindRecruits(Hero hero, Duelist keeper, List<Duelist> defenders)
    {
        // What he has learned is his advantage, as on a manned wall.
        long untaught = hero.Level / 2, taught = GetSoldierLevel(hero);
        long recruits = (long)Math.Ceiling(LevelOfRecruits * keeper.Level * (untaught + 3 * taught) / (4 * taught));
        long rumours = Math.Max(0, hero.GetBuilding(BuildingType.Fortress) - FortressWorks.GetNeededLevel(BuildingType.Archery, 0) + 1);
        // A high wall alone is no match for many.
        var (level, even) = FindSoldiers(recruits, MostRaiders / 2.0, defenders);
        return (level, Math.Min(MostRaiders, 1 + (int)(even * (1.3 + 4 * rumours))));
    }

    private static long GetSoldierLevel(Hero owner) => FortressRules.GetUnitLevels(owner)[(int)UnitType.Soldier];

    private static List<Duelist> GetDefenders(Hero enemy)
    {
        var garrison = GetGarrison(enemy);
        // Somebody always opens the door.
        return garrison.Count > 0 ? garrison : [GetKeeper(enemy, 0.5)];
    }

    /// <param name="part">Of the level of a soldier.</param>
    private static Duelist GetKeeper(Hero owner, double part) =>
        GetUnit(UnitType.Soldier, Math.Max(1, (long)(GetSoldierLevel(owner) * part)));

    /// <summary>The wall, and those who stand on it.</summary>
    private static List<Duelist> GetGarrison(Hero owner)
    {
        long[] levels = FortressRules.GetUnitLevels(owner);
        List<Duelist> garrison = [];
        if (owner.GetBuilding(BuildingType.Fortifications) is > 0 and var wall)
            garrison.Add(Monsters.Of(UnitPictures.OfWall((int)wall), levels[0], Monsters.Tame));
        Add(UnitType.Mage);
        Add(UnitType.Archer);
        return garrison;

        void Add(UnitType unit) =>
            garrison.AddRange(Enumerable.Range(0, (int)owner.GetUnits(unit)).Select(_ => GetUnit(unit, levels[(int)unit])));
    }

    private static Duelist GetUnit(UnitType unit, long level) => Monsters.Of(UnitPictures.Of(unit, level), level, Monsters.Tame);
}
