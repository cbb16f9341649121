/*
 * Tests the values that Dungeons derives from the plain fields a server report fills: the progress
 * pin, the current floor, the price of entry, the event and the portal. Each test sets the fields
 * on a fresh TestWorld and reads the derived property at once, as no call is needed in between.
 * Where time matters, the test sets LastTimeStamp or relies on the world's starting date.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class DungeonTests : IDisposable
{
    private readonly TestWorld _world = new();
    private Dungeons Dungeons => _world.Model.Dungeons;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A pin is reached when its boss room, 25, 50, 75 or 100, is done, not when the room is
    /// entered. Room 75 has rules of its own: dying there already shows pin 3, where dying in 50
    /// still shows 1, and completing the dungeon there shows 4. Both 101 and -1 show the last pin.
    /// </summary>
    [Theory]
    [InlineData(24, DungeonStatus.RoomCompleted, 0)]
    [InlineData(25, DungeonStatus.Step2, 0)]
    [InlineData(25, DungeonStatus.RoomCompleted, 1)]
    [InlineData(50, DungeonStatus.Dead, 1)]
    [InlineData(50, DungeonStatus.Decision, 2)]
    [InlineData(75, DungeonStatus.Step1, 2)]
    [InlineData(75, DungeonStatus.Decision, 3)]
    [InlineData(75, DungeonStatus.Dead, 3)]
    [InlineData(75, DungeonStatus.DungeonCompleted, 4)]
    [InlineData(99, DungeonStatus.Decision, 4)]
    [InlineData(100, DungeonStatus.Decision, 4)]
    [InlineData(100, DungeonStatus.Dead, 4)]
    [InlineData(100, DungeonStatus.DungeonCompleted, 5)]
    [InlineData(101, DungeonStatus.Step1, 5)]
    [InlineData(-1, DungeonStatus.None, 5)]
    public void A_pin_shows_how_far_the_run_has_come(int room, DungeonStatus status, int pin)
    {
        (Dungeons.Room, Dungeons.Status) = (room, status);
        Assert.Equal(pin, Dungeons.CurrentPin);
    }

    [Fact]
    public void Between_two_rooms_the_next_one_counts()
    {
        // Without floors the properties fall back on 0 and null instead of throwing.
        Assert.Equal((0, null, 0), (Dungeons.CurrentFloor, Dungeons.CurrentFloorData, Dungeons.LastBossRoom));
        // A floor begins with its first and last room. LastBossRoom is the end of the floor before
        // the current one, so it stays 0 on the first floor and becomes 24 on the second.
        Dungeons.Floors = [new(1, 24, 900, 0), new(25, 50, 901, 0)];
        (Dungeons.Room, Dungeons.Status) = (24, DungeonStatus.Step1);
        Assert.Equal((24, 0, true, 0), (Dungeons.VisualRoom, Dungeons.CurrentFloor, Dungeons.IsBossRoom, Dungeons.LastBossRoom));
        // Room itself stays 24; the completed status alone moves VisualRoom and the floor on by
        // one.
        Dungeons.Status = DungeonStatus.RoomCompleted;
        Assert.Equal((25, 1, true, 24), (Dungeons.VisualRoom, Dungeons.CurrentFloor, Dungeons.IsBossRoom, Dungeons.LastBossRoom));
    }

    /// <summary>
    /// The price falls by two mushrooms an hour: after 12 hours it is 48 - 2 * 12 = 24. It stays
    /// between 0 and 48, even for a last try that lies in the future.
    /// </summary>
    [Theory]
    [InlineData(0, 48)]
    [InlineData(12, 24)]
    [InlineData(24, 0)]
    [InlineData(100, 0)]
    [InlineData(-3, 48)]
    public void Strength_comes_back_within_a_day(int hoursAgo, int mushrooms)
    {
        _world.Model.Server.LastTimeStamp = 1_700_000_000;
        Dungeons.IADungeonLastTry = 1_700_000_000 - hoursAgo * 3600;
        Assert.Equal(mushrooms, Dungeons.DotEnterMushroomCost);
    }

    /// <summary>
    /// Both ends belong to the event: it is open at 1000 and still at 1010.
    /// </summary>
    [Theory]
    [InlineData(999, IADungeonType.None)]
    [InlineData(1000, IADungeonType.Gloria)]
    [InlineData(1010, IADungeonType.Gloria)]
    [InlineData(1011, IADungeonType.None)]
    public void The_event_opens_and_closes_on_the_second(int now, IADungeonType open)
    {
        (Dungeons.DungeonType, Dungeons.OpenTime, Dungeons.CloseTime) = (IADungeonType.Gloria, 1000, 1010);
        _world.Model.Server.LastTimeStamp = now;
        Assert.Equal(open, Dungeons.OpenDungeonType);
    }

    /// <summary>
    /// The level counts from 0. Level 37 is act 37 / 10 + 1 = 4, floor 37 % 10 + 1 = 8 and enemy
    /// 550 + 37 = 587. Level 50 is past the last floor: act and floor stay at 5 and 10, while enemy
    /// and location go one further. Level -1 gives floor 0.
    /// </summary>
    [Theory]
    [InlineData(-1, 1, 0, 549, 4)]
    [InlineData(0, 1, 1, 550, 5)]
    [InlineData(37, 4, 8, 587, 8)]
    [InlineData(50, 5, 10, 600, 10)]
    public void The_portal_has_five_acts_of_ten_floors(int level, int act, int floor, int enemy, int location)
    {
        Dungeons.PortalLevel = level;
        Assert.Equal((act, floor, enemy, location),
            (Dungeons.PlayerPortalAct, Dungeons.PlayerPortalFloor, Dungeons.PlayerPortalEnemy, Dungeons.PlayerPortalLocation));
    }

    /// <summary>
    /// The rows show the order of the checks. Level 98 is closed although its bonus is already 50,
    /// and a bonus of 50 is done although the portal was used today. Day 366 belongs to an earlier
    /// year, so it doesn't block the first of January.
    /// </summary>
    [Theory]
    [InlineData(98, 50, 2, DungeonState.Closed)]
    [InlineData(99, 50, 1, DungeonState.Done)]
    [InlineData(99, 49, 1, DungeonState.ClosedForToday)]
    [InlineData(99, 49, 366, DungeonState.Open)]
    public void The_portal_opens_once_a_day(int level, int bonus, short lastFight, DungeonState state)
    {
        var own = _world.Model.Players.Own;
        (own.Character.Level, own.Stats.PlayerPortalBonus, Dungeons.LastPortalFightDay) = (level, bonus, lastFight);   // it is the first of January
        Assert.Equal(state, Dungeons.PortalState);
    }
}
