using static VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateGenerationEffect;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.World.Legendary;

/// <summary>Four floors with a guard at the end of each, and two doors before every room.</summary>
internal static class LegendaryFloors
{
    public const int RoomsOfFloor = 25;
    public const int Rooms = 4 * RoomsOfFloor;
    private const int Traps = 9;
    private const int TrapPercent = 25;
    private const int MonstersOfFloor = 30;

    // The guards of the four floors by theme, first those of the usual dungeon.
    private static readonly int[][] Guards =
    [
        [5045, 5072, 5044, 5073], [5142, 5144, 5146, 5148], [5141, 5143, 5145, 5147], [5214, 5215, 5216, 5217],
        [5159, 5160, 5172, 5168], [5226, 5227, 5228, 5229], [5197, 5198, 5199, 5200], [5236, 5237, 5238, 5239],
    ];

    // What is seen of a door, and how often.
    private static readonly (DungeonStep Door, int Weight, DungeonGemOfFateGenerationEffect More)[] Doors =
    [
        (Monster, 30, MonsterDoors), (Container, 16, MoreContainer), (Dark, 16, MoreUnknownRooms), (Special, 12, MoreSpecialRooms),
        (DoorLocked, 8, AlwaysLocked),
        (DoorLockedHalf, 4, AjarDoors), (DoorLockedDouble, 3, DoubleLockedDoors), (DoorLockedEpic, 2, EpicDoors), (DoorHP, 4, MoreHpDoors),
        (DoorCurse, 3, MoreDebuffDoors), (DoorMerchant, 4, default), (Blocked, 2, default),
    ];

    private static readonly DungeonStep[] SpecialRooms =
    [
        Special_Life_Fountain, Special_Hole, Special_Rocks, Special_Lava, Special_Narrator, Special_Water, Special_Wishing_Well,
        Special_Rock_Paper_Scissors,
        Special_Sewer, Special_Lantern_Monster, Special_Changing_Room, Special_Grave, Special_Balrog, Special_Wood, Special_Wheel,
        Special_Spider, Special_Beta,
        Special_TV, Special_Souls, Special_Arcane, Special_Rainbow, Special_Pigs, Special_Auction, Special_Karvossa,
    ];

    private static readonly DungeonStep[] Merchants = [Special_Merchant, Special_DebuffMerchant];
    private static readonly ContainerType[] Containers =
    [
        ContainerType.Box1, ContainerType.Box2, ContainerType.Box3, ContainerType.Barrel1, ContainerType.Barrel2, ContainerType.Barrel3,
        ContainerType.BuffBarrel,
        ContainerType.ChestBronze, ContainerType.ChestSilver, ContainerType.Corpse1, ContainerType.Corpse2, ContainerType.Mimic,
        ContainerType.ChestHP, ContainerType.ChestCurse,
    ];

    /// <summary>The floors as the map of the client wants them.</summary>
    public static string Describe(long theme, bool isUltimate) =>
        string.Join('/', GetGuards(theme, isUltimate).Select(guard => $"{RoomsOfFloor}/{guard}/0"));

    public static void ShowDoors(LegendaryRun run, GemsOfFate gems, Random chance)
    {
        run.Status = DungeonStatus.Decision;
        run.Level = Math.Min(run.Room, Rooms - 1) / RoomsOfFloor;
        run.StepType.Clear();
        run.StepValue.Clear();
        run.DoorTrap.Clear();
        if ((run.Room + 1) % RoomsOfFloor == 0)
        {
            run.StepType[..2].Fill((long)Boss);
            return;
        }
        for (int side = 0; side < 2; side++)
        {
            // One door always opens.
            do run.StepType[side] = (long)PickDoor(gems, chance);
            while (side == 1 && IsHard(run.StepType[0]) && IsHard(run.StepType[1]));
            if (chance.Next(100) < TrapPercent || gems.Leads(AlwaysTraps)) run.DoorTrap[side] = chance.Next(Traps) + 1;
        }
    }

    /// <summary>What waits behind a door: the kind of the room, and who or what is in it.</summary>
    public static (DungeonStep Room, long Value) Open(DungeonStep door, LegendaryRun run, Random chance)
    {
        var room = door switch
        {
            DungeonStep.Boss => door,
            Special => chance.GetItems(SpecialRooms, 1)[0],
            DoorMerchant => chance.GetItems(Merchants, 1)[0],
            Monster => chance.GetItems([Monster, Monster, MonsterWeak, MonsterStrong], 1)[0],
            Dark or DoorLockedHalf =>
                chance.GetItems([Monster, MonsterStrong, Container, Container, Empty, Special_Life_Fountain, Special_Spider], 1)[0],
            _ => Container,
        };
        return (room, room switch
        {
            DungeonStep.Boss => -GetGuards(run.Look, run.IsUltimate)[(int)run.Level],
            Monster or MonsterWeak or MonsterStrong or Special_Lantern_Monster or Special_Balrog or Special_Beta or Special_TV
                or Special_Pigs or Special_Karvossa
                => -(run.Level * MonstersOfFloor + chance.Next(MonstersOfFloor) + 1),
            Container when door == DoorLockedEpic => (long)ContainerType.ChestGold,
            Container when door is DoorLocked or DoorLockedDouble =>
                (long)(chance.Next(2) == 0 ? ContainerType.ChestSilver : ContainerType.ChestGold),
            Container => (long)chance.GetItems(Containers, 1)[0],
            Special_Life_Fountain => chance.Next(3) + 1,
            _ => 0,
        });
    }

    private static int[] GetGuards(long theme, bool isUltimate) => Guards[(int)(2 * (theme - 1)) + (isUltimate ? 1 : 0)];

    private static bool IsHard(long door) => (DungeonStep)door is Blocked or DoorLocked or DoorLockedDouble or DoorLockedEpic;

    private static DungeonStep PickDoor(GemsOfFate gems, Random chance)
    {
        int[] weights = [.. Doors.Select(door => door.Weight * (gems.Leads(door.More) ? 3 : 1))];
        int luck = chance.Next(weights.Sum()), i = 0;
        while ((luck -= weights[i]) >= 0) i++;
        return Doors[i].Door;
    }
}
