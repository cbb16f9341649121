using System.Text.Json;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.World;
using VantorGames.World.Features;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

/// <summary>What becomes of a world when the computer's clock is wrong at some of its starts.</summary>
public sealed class ClockTests
{
    private const string Name = "Brunhilde";
    private const int Hour = 3600;
    private const int Lease = 336, Building = 100;

    /// <param name="moves">How the clock moves, in hours, between one start and the next.</param>
    /// <param name="lease">Hours that are left of a hired mount and of a potion.</param>
    /// <param name="wait">Hours until something is built.</param>
    [Theory]
    [InlineData("a day later", new[] { 24 }, Lease - 24, Building - 24)]
    [InlineData("once a month ahead", new[] { 720, -720 }, Lease, Building)]
    [InlineData("a month ahead for two days", new[] { 720, 24, 24, -720 }, Lease - 48, Building - 48)]
    [InlineData("two hours wrong at every other start", new[] { 2, -2, 2, -2, 2, -2 }, Lease, Building)]
    [InlineData("a day ahead all the time", new[] { -24 }, Lease, Building)]
    [InlineData("a year ahead all the time, and a week passes", new[] { -8760, 168 }, Lease - 168, 0)]
    public void The_world_comes_back_with_the_clock_and_takes_nothing(string story, int[] moves, int lease, int wait)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange((hero, realm) =>
        {
            (hero.Mount, hero.MountDurationTo) = (4, realm.Now + Lease * Hour);
            (hero.PotionTyp[0], hero.PotionPower[0], hero.PotionTime[0]) = (11, 25, realm.Now + Lease * Hour);
            (hero.BuildIndex, hero.BuildStartTime, hero.BuildFinishTime) = (BuildingType.Quarry, realm.Now, realm.Now + Building * Hour);
        });
        foreach (int hours in moves) Visit(game, hours);
        var me = game.Realm.Find(Name)!;
        Assert.Equal(game.Stage.Loop.Clock.UtcNow, DateTimeOffset.FromUnixTimeSeconds(game.Realm.Now).UtcDateTime, TimeSpan.FromSeconds(20));
        Assert.Equal((story, 4, 11, lease, lease, wait), (story, me.Mount, me.PotionTyp[0], Left(me.MountDurationTo), Left(me.PotionTime[0]),
            Math.Max(0, Left(me.BuildFinishTime))));

        int Left(long time) => (int)Math.Round((time - game.Realm.Now) / (double)Hour);
    }

    /// <param name="doors">Of the calendar, which has one for each day.</param>
    [Theory]
    [InlineData(new[] { 24, 24 }, 3)]
    [InlineData(new[] { 24, -24 }, 2)]
    [InlineData(new[] { 24, -24, 24, -24, 24 }, 2)]
    [InlineData(new[] { 24, -24, 24, 24 }, 3)]
    [InlineData(new[] { 720, -720, 24 }, 3)]
    [InlineData(new[] { 720, -720, 720 }, 2)]
    [InlineData(new[] { -24 }, 1)]
    [InlineData(new[] { -24, 24, 24 }, 2)]
    public void No_day_brings_anything_twice(int[] moves, int doors)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => (hero.CalendarDoors, hero.NextCalendarDate) = (0, 0));
        var me = Live();
        foreach (int hours in moves)
        {
            Visit(game, hours);
            me = Live();
        }
        Assert.Equal(doors, me.CalendarDoors);

        // Each day he drinks up, and opens his door.
        Hero Live()
        {
            var today = game.Realm.Find(Name)!;
            bool isFresh = game.Realm.Now > today.NextCalendarDate;
            Assert.Equal(isFresh, today.Thirst > 0);
            new PlayerOpenCalenderRequest { ResponseAction = response => response.ErrorHandled = true }.Execute();
            game.Stage.Settle();
            game.Arrange(hero => hero.Thirst = 0);
            return game.Realm.Find(Name)!;
        }
    }

    [Fact]
    public void Tournament_season_and_letters_are_those_of_the_right_month_again()
    {
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 6, 9, 12, 0, 0, TimeSpan.Zero));
        game.Run(new GroupTournamentJoinRequest());
        game.Arrange(hero => (hero.Tournament.Level, hero.Tournament.Points, hero.TrackPoints, hero.TrackClaimed) = (20, 70, 160, 50));
        Visit(game, 720);
        game.Arrange((hero, realm) => MailRules.Deliver(hero, "Old Malte", "July", "Hot, isn't it?", realm.Now));
        Visit(game, -720);
        var me = game.Realm.Find(Name)!;
        Assert.Equal((20, 70, 160, 50), (me.Tournament.Level, me.Tournament.Points, me.TrackPoints, me.TrackClaimed));
        Assert.InRange(me.Letters[0].Date, game.Realm.Now - 60, game.Realm.Now);
    }

    [Fact]
    public void A_world_that_had_run_away_from_the_clock_comes_back_to_it()
    {
        const int Ahead = 720 * Hour;
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange((hero, realm) => (hero.Mount, hero.MountDurationTo) = (4, realm.Now + Lease * Hour));
        string file = Path.Combine(game.SettingsFolder, "world.json");
        game.Restart(() =>
        {
            var world = JsonSerializer.Deserialize<StoredWorld>(File.ReadAllText(file))!;
            var hero = new Hero(world.Heroes[0]);
            hero.LastSeen += Ahead;
            hero.MountDurationTo += Ahead;
            File.WriteAllText(file, JsonSerializer.Serialize(world with { Heroes = [hero.Store()], SecondsAhead = Ahead }));
        });
        Visit(game, 1);
        var me = game.Realm.Find(Name)!;
        Assert.Equal(Lease - 1, (me.MountDurationTo - game.Realm.Now) / (double)Hour, 0.1);
        Assert.Equal(game.Stage.Loop.Clock.UtcNow, DateTimeOffset.FromUnixTimeSeconds(me.LastSeen).UtcDateTime, TimeSpan.FromMinutes(1));
    }

    private static void Visit(Road game, int hours)
    {
        game.Restart(later: TimeSpan.FromHours(hours));
        game.Click(Name);
        game.Stage.Advance(1);
    }
}
