/*
 * Draws the doors and rooms of a run and keeps the fixed tables they come from. ShowDoors writes
 * the two doors of the next choice into the run, with their traps, and Open turns a chosen door
 * into a room and a value. PickDoor weighs the Doors table by the gems held. Markets ties three
 * methods together: ShowDoors places the merchant by it, Open marks the visit, and Describe
 * reports it to the client. The class has no changing state of its own; it writes to the run and
 * state it is given.
 */
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateGenerationEffect;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.World.Legendary;

/// <summary>Four floors with a guard at the end of each, and two doors before every room.</summary>
internal static class LegendaryFloors
{
    private const int Traps = 9;
    private const int TrapPercent = 25;

    // Who lives on the four floors of each theme.
    private static readonly int[][][] Dwellers =
    [
        [[1, 9, 8, 24, 38, 22, 87, 99, 103], [11, 21, 18, 12, 10, 105, 58, 19, 50], [3, 6, 43, 94, 14, 46, 64, 78, 30],
            [15, 33, 95, 70, 84, 98, 44, 55, 40]],
        [[41, 49, 61, 7, 20, 5, 28, 103, 92], [16, 36, 82, 90, 96, 108, 83, 46, 17], [37, 31, 47, 51, 85, 86, 34, 77, 32],
            [73, 80, 23, 35, 39, 60, 55, 102, 63]],
        [[87, 100, 104, 75, 19, 12, 68, 107, 25], [26, 66, 71, 50, 98, 88, 27, 9, 65], [13, 29, 48, 89, 94, 53, 69, 24, 99],
            [31, 91, 52, 109, 84, 85, 107, 97, 79]],
        [[101, 104, 45, 54, 42, 105, 62, 59, 106], [100, 5, 57, 81, 109, 76, 97, 108, 67], [95, 30, 4, 56, 84, 106, 81, 70, 47],
            [38, 78, 98, 49, 83, 10, 93, 74, 72]],
    ];

    // What is seen of a door, and how often.
    private static readonly (DungeonStep Door, int Weight, DungeonGemOfFateGenerationEffect More)[] Doors =
    [
        (Monster, 30, default), (Container, 16, MoreContainer), (Dark, 16, MoreUnknownRooms), (Special, 12, MoreSpecialRooms),
        (DoorLocked, 8, AlwaysLocked),
        (DoorLockedHalf, 4, AjarDoors), (DoorLockedDouble, 3, DoubleLockedDoors), (DoorLockedEpic, 2, EpicDoors), (DoorHP, 4, MoreHpDoors),
        (DoorCurse, 3, MoreDebuffDoors), (DoorMerchant, 4, default), (Blocked, 2, default),
    ];

    /// <summary>
    /// Open draws from these only after all.IsOfUse has filtered them, so a room listed here may
    /// still be held back.
    /// </summary>
    private static readonly DungeonStep[] SpecialRooms =
    [
        Special_Life_Fountain, Special_Hole, Special_Rocks, Special_Lava, Special_Narrator, Special_Water, Special_Wishing_Well,
        Special_Rock_Paper_Scissors,
        Special_Sewer, Special_Lantern_Monster, Special_Changing_Room, Special_Grave, Special_Balrog, Special_Wood, Special_Wheel,
        Special_Spider, Special_Beta,
        Special_TV, Special_Souls, Special_Arcane, Special_Rainbow, Special_Pigs, Special_Auction, Special_Karvossa,
    ];

    private static readonly DungeonStep[] Merchants = [Special_Merchant, Special_DebuffMerchant];
    /// <summary>
    /// ChestGold is not among them: a drawn one comes only from behind a locked door.
    /// </summary>
    private static readonly ContainerType[] Containers =
    [
        ContainerType.Box1, ContainerType.Box2, ContainerType.Box3, ContainerType.Barrel1, ContainerType.Barrel2, ContainerType.Barrel3,
        ContainerType.BuffBarrel,
        ContainerType.ChestBronze, ContainerType.ChestSilver, ContainerType.Corpse1, ContainerType.Corpse2, ContainerType.Mimic,
        ContainerType.ChestHP, ContainerType.ChestCurse,
    ];

    /// <summary>The rooms in which the merchant always stands behind the right door.</summary>
    public static readonly long[] Markets = [8, 18, 33, 44, 57, 69, 88];

    /// <summary>The floors as the map of the client wants them. A stand that has not been visited counts below 0.</summary>
    public static string Describe(LegendaryState all) =>
        string.Join('/', DotMonsters.Bosses(all.Theme, all.Run.IsUltimate).SelectMany((guard, floor) =>
    {
        int[] stands =
        [
            .. Markets.Index().Where(market => market.Item / DungeonRuns.RoomsOfFloor == floor)
                .Select(market => (all.Markets[market.Index] > 0 ? 1 : -1) * (int)Special_Merchant),
        ];
        // The count of stands goes before them because floors differ in how many they have. The
        // guard is positive here, while Open negates it.
        return (int[])[DungeonRuns.RoomsOfFloor, guard, stands.Length, .. stands];
    }));

    public static void ShowDoors(LegendaryRun run, GemsOfFate gems, Random chance)
    {
        run.Status = DungeonStatus.Decision;
        // Counted from 0, as Dwellers and the list of bosses are indexed by it. The cap keeps a
        // run that has finished its last room on the last floor.
        run.Level = Math.Min(run.Room, DungeonRuns.Rooms - 1) / DungeonRuns.RoomsOfFloor;
        run.StepType.Clear();
        run.StepValue.Clear();
        run.DoorTrap.Clear();
        // The side that must have a trap, 0 or 1; -1 matches neither side.
        int trapped = gems.Leads(AlwaysTraps) ? chance.Next(2) : -1;
        // Room still counts the rooms before this choice, hence the + 1. The guard stands behind
        // both doors, and here only the gem sets a trap, without the usual roll.
        if ((run.Room + 1) % DungeonRuns.RoomsOfFloor == 0)
        {
            run.StepType[..2].Fill((long)Boss);
            if (trapped >= 0) run.DoorTrap[trapped] = PickTrap(chance);
            return;
        }
        // The second door is drawn again while both are hard to open. The side that must be
        // trapped is drawn again until its door can carry a trap; otherwise the gem would have no
        // effect there.
        for (int side = 0; side < 2; side++)
        {
            // One door always opens.
            do run.StepType[side] = (long)PickDoor(gems, chance);
            while ((side == 1 && IsHard(run.StepType[0]) && IsHard(run.StepType[1])) || (side == trapped && IsTrap(run.StepType[side])));
            if (!IsTrap(run.StepType[side]) && (side == trapped || chance.Next(100) < TrapPercent)) run.DoorTrap[side] = PickTrap(chance);
        }
        // Set after the loop, so the merchant replaces whatever was drawn, even a door forced by
        // MonsterDoors. A trap already rolled for this side stays.
        if (Markets.Contains(run.Room + 1)) run.StepType[1] = (long)DoorMerchant;
    }

    /// <summary>The party ends in the wine cellar or in the cake: the first door of its last floor decides.</summary>
    public static void ChooseWay(LegendaryState all, int side)
    {
        if (all.Theme == IADungeonType.Birthday && all.Run.Room == Dungeons.DECISION_ROOM && side == 0) all.Run.Look = DungeonRuns.CakeLook;
    }

    /// <summary>What waits behind a door: the kind of the room, and who or what is in it.</summary>
    public static (DungeonStep Room, long Value) Open(DungeonStep door, LegendaryState all, Random chance)
    {
        // A planned room or value goes before anything drawn below. Room None and a null Value
        // mean that nothing is planned.
        var (run, planned) = (all.Run, all.TakePlannedRoom());
        // Unlike in ShowDoors there is no + 1, so Room must already be the number of the room
        // being entered. A merchant door in any other room gives -1 and draws one of the
        // Merchants.
        int market = door == DoorMerchant ? Array.IndexOf(Markets, run.Room) : -1;
        if (market >= 0) all.Markets[market] = 1;
        // The first arm that fits wins, so a plan beats a market, and a market beats the plain
        // merchant door. A half locked door hides a MiniBoss one time in four and otherwise shares
        // the list of the dark door. Doors without an arm, such as DoorHP or DoorCurse, lead to a
        // container.
        var room = door switch
        {
            _ when planned.Room != DungeonStep.None => planned.Room,
            _ when market >= 0 => Special_Merchant,
            DungeonStep.Boss => door,
            Special => chance.GetItems([.. SpecialRooms.Where(all.IsOfUse)], 1)[0],
            DoorMerchant => chance.GetItems(Merchants, 1)[0],
            Monster => chance.GetItems([Monster, Monster, MonsterWeak, MonsterStrong], 1)[0],
            DoorLockedHalf when chance.Next(4) == 0 => MiniBoss,
            Dark or DoorLockedHalf =>
                chance.GetItems([Monster, MonsterStrong, Container, Container, Empty, Special_Life_Fountain, Special_Spider], 1)[0],
            _ => Container,
        };
        // Monsters are stored below 0 and containers as their type, so a drawn dweller 24 becomes
        // -24. Dwellers is indexed by theme less one, since themes count from 1.
        return (room, planned.Value ?? room switch
        {
            DungeonStep.Boss => -DotMonsters.Bosses(all.Theme, run.IsUltimate)[(int)run.Level],
            Monster or MonsterWeak or MonsterStrong or MiniBoss => -chance.GetItems(Dwellers[(int)all.Theme - 1][(int)run.Level], 1)[0],
            _ when DotTools.HasMonster(room) => -DotMonsters.Of(room),
            Container when door == DoorLockedEpic => (long)ContainerType.ChestGold,
            Container when door is DoorLocked or DoorLockedDouble =>
                (long)(chance.Next(2) == 0 ? ContainerType.ChestSilver : ContainerType.ChestGold),
            Container => (long)chance.GetItems(Containers, 1)[0],
            Special_Life_Fountain or Special_Spider => chance.Next(3) + 1,
            Special_Grave or Special_Wheel => chance.Next(2) + 1,
            _ => 0,
        });
    }

    private static bool IsHard(long door) => (DungeonStep)door is Blocked or DoorLocked or DoorLockedDouble or DoorLockedEpic;

    /// <summary>What blocks, bites or curses needs no trap.</summary>
    private static bool IsTrap(long door) => (DungeonStep)door is Blocked or DoorHP or DoorCurse;

    /// <summary>
    /// Gives 1 to 9, as the upper bound of Next is exclusive. It never gives 0, which is what a
    /// cleared DoorTrap holds.
    /// </summary>
    private static int PickTrap(Random chance) => chance.Next(Traps) + 1;

    private static DungeonStep PickDoor(GemsOfFate gems, Random chance)
    {
        if (gems.Leads(MonsterDoors)) return Monster;
        int[] weights = [.. Doors.Select(WeightOf)];
        // Walks down the weights until the luck is used up. Without gems they add up to 104; a
        // luck of 50 leaves 20 after Monster, 4 after Container and falls below 0 at Dark. As luck
        // is less than the sum, i stays within the table.
        int luck = chance.Next(weights.Sum()), i = 0;
        while ((luck -= weights[i]) >= 0) i++;
        return Doors[i].Door;

        // A gem triples the doors it favours, so Dark goes from 16 to 48, or down to 4 with
        // LessUnknownRooms. Doors marked default are never tripled, because Leads is false for
        // default.
        int WeightOf((DungeonStep Door, int Weight, DungeonGemOfFateGenerationEffect More) door) =>
            (door.Door == Dark && gems.Leads(LessUnknownRooms) ? door.Weight / 4 : door.Weight) * (gems.Leads(door.More) ? 3 : 1);
    }
}
