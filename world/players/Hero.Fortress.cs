/*
 * Gives names and types to the numbers kept for a hero's fortress: buildings, units, stores, raids
 * and the search for gems. Nearly everything goes through Get, Set or All under a text key, while
 * the raids of the day lie in a row of their own. No rule of the game is applied here: a setter
 * compares its value with no limit and touches no related number, so whoever changes one has to
 * keep the others in step.
 */
namespace VantorGames.World.Players;

/// <summary>The hero's fortress. Rows of units go soldiers, mages, archers.</summary>
internal sealed partial class Hero
{
    public Span<long> BuildingLevel => All("fortressbuildinglevel");
    /// <summary>
    /// Kept as the plain number of the building type, so renumbering that enum would change what
    /// stored heroes are building. The same number, less one, finds the level in BuildingLevel.
    /// </summary>
    public BuildingType BuildIndex { get => (BuildingType)Get("fortressbuildindex"); set => Set((long)value, "fortressbuildindex"); }
    public long BuildStartTime { get => Get("fortressbuildstarttime"); set => Set(value, "fortressbuildstarttime"); }
    public long BuildFinishTime { get => Get("fortressbuildfinishtime"); set => Set(value, "fortressbuildfinishtime"); }

    /// <summary>
    /// One index means the same unit here, in UnitsFinishTime and in UnitUpgrade: 0 is the
    /// soldiers, 2 the archers.
    /// </summary>
    public Span<long> UnitsStartTime => All("fortressunitsbuildstarttime");
    public Span<long> UnitsFinishTime => All("fortressunitsbuildfinishtime");
    public Span<long> UnitUpgrade => All("fortressunitupgrade");

    public long WoodInStore { get => Get("fortresswoodinstore"); set => Set(value, "fortresswoodinstore"); }
    public long StoneInStore { get => Get("fortressstoneinstore"); set => Set(value, "fortressstoneinstore"); }
    public long ExpInStore { get => Get("fortressexpinstore"); set => Set(value, "fortressexpinstore"); }
    public long WoodInStoreMax { get => Get("fortresswoodinstoremax"); set => Set(value, "fortresswoodinstoremax"); }
    public long StoneInStoreMax { get => Get("fortressstoneinstoremax"); set => Set(value, "fortressstoneinstoremax"); }
    public long ExpInStoreMax { get => Get("fortressexpinstoremax"); set => Set(value, "fortressexpinstoremax"); }
    /// <summary>
    /// Applies to the time since StoresUpdated, so bring the store up to date before changing it.
    /// If 100 became 150 after two hours without that, those hours would count as 300 instead of
    /// 200.
    /// </summary>
    public long WoodPerHour { get => Get("fortresswoodperhour"); set => Set(value, "fortresswoodperhour"); }
    public long StonePerHour { get => Get("fortressstoneperhour"); set => Set(value, "fortressstoneperhour"); }
    public long ExpPerHour { get => Get("fortressexpperhour"); set => Set(value, "fortressexpperhour"); }
    /// <summary>
    /// Gain reads neither this nor StoneMax; it stops only at the ceiling common to all resources.
    /// </summary>
    public long WoodMax { get => Get("fortresswoodmax"); set => Set(value, "fortresswoodmax"); }
    public long StoneMax { get => Get("fortressstonemax"); set => Set(value, "fortressstonemax"); }
    public long WoodMaxNext { get => Get("fortresswoodmaxnext"); set => Set(value, "fortresswoodmaxnext"); }
    public long StoneMaxNext { get => Get("fortressstonemaxnext"); set => Set(value, "fortressstonemaxnext"); }
    public long SafeWoodLimit { get => Get("fortresssafewoodlimit"); set => Set(value, "fortresssafewoodlimit"); }
    public long SafeStoneLimit { get => Get("fortresssafestonelimit"); set => Set(value, "fortresssafestonelimit"); }
    /// <summary>When the stores were last brought up to date; they grow from then on.</summary>
    public long StoresUpdated { get => Get("fortressresourcetimestamp"); set => Set(value, "fortressresourcetimestamp"); }

    /// <summary>
    /// Without a key, the property's own name tells Get and Set which number is meant, so renaming
    /// such a property would look elsewhere.
    /// </summary>
    public long FortressLevel { get => Get(); set => Set(value); }
    public long FortressHonor { get => Get(); set => Set(value); }
    public long FortressRank { get => Get(); set => Set(value); }
    public long NextFreeEnemy { get => Get("fortressnextfreeenemydate"); set => Set(value, "fortressnextfreeenemydate"); }
    public long NextEnemyID { get => Get("fortressnextenemyid"); set => Set(value, "fortressnextenemyid"); }
    public long FortressProtectionTimerFull { get => Get(); set => Set(value); }
    public long FortressProtectionTimerHalf { get => Get(); set => Set(value); }
    public long StashCount { get => Get(); set => Set(value); }
    /// <summary>How many others he has plundered today.</summary>
    public ref long RaidsToday => ref Row("raids", 1)[0];
    public long HallOfKnights { get => Get("fortressgroupbonus"); set => Set(value, "fortressgroupbonus"); }

    public long GemSearch { get => Get("fortressgemstoneindex"); set => Set(value, "fortressgemstoneindex"); }
    public long GemStartTime { get => Get("fortressgemstonestarttime"); set => Set(value, "fortressgemstonestarttime"); }
    public long GemFinishTime { get => Get("fortressgemstonefinishtime"); set => Set(value, "fortressgemstonefinishtime"); }

    /// <summary>
    /// Building types count from 1 and the row from 0: type 3 is read at index 2. A type of 0 would
    /// ask for index -1 and throw.
    /// </summary>
    public long GetBuilding(BuildingType building) => BuildingLevel[(int)building - 1];

    /// <summary>
    /// The unit's number ends the key as it is, with nothing taken off: unit 2 is read from
    /// "fortressunits2". SetUnits has to form the same key.
    /// </summary>
    public long GetUnits(UnitType unit) => Get($"fortressunits{(int)unit}");
    public void SetUnits(UnitType unit, long count) => Set(count, $"fortressunits{(int)unit}");
    public long GetQueue(UnitType unit) => Get($"fortressunitsinqueue{(int)unit}");
    public void SetQueue(UnitType unit, long count) => Set(count, $"fortressunitsinqueue{(int)unit}");
}
