/*
 * Restarts a world under a clock that jumps forwards and backwards, and checks that time-bound
 * things such as hires, calendar doors, guilds, seasons and letters end up as the right clock
 * would have them. Most tests arrange the hero, go through a list of jumps with Visit, and then
 * look him up again in the realm. The others let time run across an evening or midnight, or change
 * the stored world between two starts. The realm's time is compared with the local clock, though
 * it is kept as a count of seconds.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.FortressModel;
using VantorGames.HarnockAndZindle.GameStateModel;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;
using VantorGames.World;
using VantorGames.World.Features;
using VantorGames.World.Legendary;
using VantorGames.World.Players;

namespace VantorGames.Road.Tests;

/// <summary>What becomes of a world when the computer's clock is wrong at some of its starts.</summary>
public sealed class ClockTests
{
    private const string Name = "Brunhilde";
    private const int Hour = 3600;
    /// <summary>
    /// Both are in hours and are multiplied by Hour where they are added to the realm's time.
    /// </summary>
    private const int Lease = 336, Building = 100;

    /// <param name="moves">How the clock moves, in hours, between one start and the next.</param>
    /// <param name="lease">Hours that are left of a hired mount and of a potion.</param>
    /// <param name="wait">Hours until something is built.</param>
    [Theory]
    [InlineData("a day later", new[] { 24 }, Lease - 24, Building - 24)]
    [InlineData("once a month ahead", new[] { 720, -720 }, Lease, Building)]
    [InlineData("a month ahead for two days", new[] { 720, 24, 24, -720 }, Lease - 48, Building - 48)]
    [InlineData("two hours wrong at every other start", new[] { 2, -2, 2, -2, 2, -2 }, Lease, Building)]
    [InlineData("a month behind at one start", new[] { -720, 720 }, Lease, Building)]
    [InlineData("two hours behind at every other start", new[] { -2, 2, -2, 2, -2, 2 }, Lease, Building)]
    [InlineData("behind at every boot, for a day each time", new[] { -720, 24, 720, -9000, 24, 9000 }, Lease - 48, Building - 48)]
    [InlineData("twice further behind, and put right at once", new[] { -720, -48, 768 }, Lease, Building)]
    [InlineData("a day ahead all the time", new[] { -24 }, Lease, Building)]
    [InlineData("a year ahead all the time, and a week passes", new[] { -8760, 168 }, Lease - 168, 0)]
    public void The_world_comes_back_with_the_clock_and_takes_nothing(string story, int[] moves, int lease, int wait)
    {
        // What counts is the time that truly passed, not the jumps. 720, 24, 24, -720 add up to 48
        // hours, so 336 hours of hire become 288. A clock that only goes back takes nothing, and
        // what passes afterwards counts again: after -8760 and 168 there are 168 hours of hire
        // left, and the building, due in 100, is finished.
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange((hero, realm) =>
        {
            (hero.Mount, hero.MountDurationTo) = (4, realm.Now + Lease * Hour);
            (hero.PotionTyp[0], hero.PotionPower[0], hero.PotionTime[0]) = (11, 25, realm.Now + Lease * Hour);
            (hero.BuildIndex, hero.BuildStartTime, hero.BuildFinishTime) = (BuildingType.Quarry, realm.Now, realm.Now + Building * Hour);
        });
        foreach (int hours in moves) Visit(game, hours);
        var me = game.Realm.Find(Name)!;
        // The realm's seconds are turned into a date as if they were UTC, but they have to match
        // the local time of the clock.
        Assert.Equal(game.Stage.Loop.Clock.LocalNow, DateTimeOffset.FromUnixTimeSeconds(game.Realm.Now).UtcDateTime, TimeSpan.FromSeconds(20));
        // The story is part of both tuples so that a failure names its case. A building that is
        // overdue counts as 0 hours.
        Assert.Equal((story, 4, 11, lease, lease, wait), (story, me.Mount, me.PotionTyp[0], Left(me.MountDurationTo), Left(me.PotionTime[0]),
            Math.Max(0, Left(me.BuildFinishTime))));

        // Rounds to whole hours, because each visit also uses up some seconds of play.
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
    [InlineData(new[] { -720, 720, -720, 720 }, 1)]
    [InlineData(new[] { -720, 720, 24 }, 2)]
    public void No_day_brings_anything_twice(int[] moves, int doors)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => (hero.CalendarDoors, hero.NextCalendarDate) = (0, 0));
        // The first door is opened before any jump, so two right days after it make three doors.
        // With 24, -24, 24, -24, 24 the same second day comes three times and still gives one
        // door, which makes two.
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
            // Thirst was brought to 0 on the last visit, so any that is there now comes from a new
            // day. It must be refilled on just those days on which a door may be opened.
            Assert.Equal(isFresh, today.Thirst > 0);
            // On a day whose door is already open the world refuses the request. The error is
            // marked as handled because the refusal is expected here.
            new PlayerOpenCalenderRequest { ResponseAction = response => response.ErrorHandled = true }.Execute();
            game.Stage.Settle();
            game.Arrange(hero => hero.Thirst = 0);
            return game.Realm.Find(Name)!;
        }
    }

    /// <param name="zone">Hours ahead of UTC.</param>
    [Theory]
    [InlineData(-8)]
    [InlineData(5.5)]
    [InlineData(13)]
    public void Wherever_the_player_lives_the_sun_sets_in_the_evening_and_the_day_ends_at_midnight(double zone)
    {
        // Starts at 17:59 on the player's own clock, whatever the zone. The waits lead to 18:01,
        // about 23:55 and about 00:07, so the first crosses sunset and the last crosses midnight.
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 6, 9, 17, 59, 0, TimeSpan.Zero), zone: zone);
        game.Arrange(hero => hero.NextCalendarDate = 0);
        // Opens today's door, so that CanClaimBonus is false until the next day begins.
        game.Run(new PlayerOpenCalenderRequest());
        Assert.Equal((Daytime.Day, false), Now());
        game.Wait(2 * 60);
        Assert.Equal((Daytime.Night, false), Now());
        game.Wait(5.9 * Hour);
        Assert.Equal((Daytime.Night, false), Now());
        game.Wait(0.2 * Hour);
        Assert.Equal((Daytime.Night, true), Now());

        static (Daytime, bool) Now() => (Road.Model.Server.GetDaytime(eventOverride: false), Road.Model.Calendar.CanClaimBonus);
    }

    [Fact]
    public void A_journey_leaves_the_clock_of_the_world_alone_and_an_older_world_keeps_to_UTC()
    {
        using var game = Road.WithHero(zone: 9);
        long before = game.Realm.Now;
        // The zones lie 17 hours apart, so a world that followed the traveller would go back 16
        // hours during this visit. It has to go forward by the one hour that passed.
        game.Zone = Road.MakeZone(-8);
        Visit(game, 1);
        Assert.InRange(game.Realm.Now - before, Hour, Hour + 60);

        string file = Path.Combine(game.SettingsFolder, "world.json");
        game.Restart(() =>
        {
            var world = JsonNode.Parse(File.ReadAllText(file))!.AsObject();
            // Fails if the property was not in the file, as the rest would then prove nothing
            // about a world without it. Such a world is compared with UtcNow and not with
            // LocalNow.
            Assert.True(world.Remove(nameof(StoredWorld.AheadOfUtc)));
            File.WriteAllText(file, world.ToJsonString());
        });
        Assert.Equal(game.Stage.Loop.Clock.UtcNow, DateTimeOffset.FromUnixTimeSeconds(game.Realm.Now).UtcDateTime, TimeSpan.FromSeconds(20));
    }

    [Fact]
    public void A_world_whose_clock_stops_before_midnight_is_not_asked_all_the_time()
    {
        var midnight = new DateTimeOffset(2026, 6, 25, 0, 0, 0, TimeSpan.Zero);
        using var game = Road.WithHero(HeroStart.Grown, midnight.AddSeconds(-10));
        int asked = 0;
        // Counts the replies and sets their timestamp to one second before midnight. For the
        // client the new day is thus always about to begin, and it must not answer that by asking
        // without pause.
        game.Outage.Rewrites = reply =>
        {
            asked++;
            return reply.Replace($"timestamp:{game.Realm.Now}", $"timestamp:{midnight.ToUnixTimeSeconds() - 1}", StringComparison.Ordinal);
        };
        game.Stage.Advance(60);
        // At least one reply shows that the rewriting was at work. Twenty in a minute is the most
        // that is allowed.
        Assert.InRange(asked, 1, 20);
    }

    [Fact]
    public void Who_rests_over_midnight_finds_the_wages_of_the_new_day()
    {
        const int untilRest = 400, untilMidnight = 100;
        var midnight = new DateTimeOffset(2026, 6, 25, 0, 0, 0, TimeSpan.Zero);
        // Begins 500 seconds before midnight. The old wages are read 100 seconds before it, and
        // the single second at the end leads past it.
        using var game = Road.WithHero(HeroStart.Grown, midnight.AddSeconds(-untilRest - untilMidnight));
        game.Wait(untilRest);
        long wages = Road.Model.GameStateMachine.WagesPerHour;
        game.Wait(untilMidnight);
        game.Wait(1);
        // The new day has to bring at most half of the old wages, so a client that kept
        // yesterday's value fails.
        Assert.InRange(Road.Model.GameStateMachine.WagesPerHour, 1, wages / 2);
    }

    /// <param name="days">After so many days of a right clock the guild would be the same.</param>
    [Theory]
    [InlineData(new[] { 24, 0 }, 1)]
    [InlineData(new[] { 24, -24, 24, -24, 24 }, 1)]
    [InlineData(new[] { 24, 24, -48, 48 }, 2)]
    [InlineData(new[] { -24, 24 }, 0)]
    public void A_guild_lives_through_each_day_once(int[] moves, int days)
    {
        // Compares with a second game that has only known a right clock. For 24, 24, -48, 48 that
        // is two days, and for -24, 24 it is none, where the guild must be as it was at the start.
        Assert.Equal(Live(Enumerable.Repeat(24, days)), Live(moves));

        static (long, long)[] Live(IEnumerable<int> moves)
        {
            using var game = Road.WithHero(HeroStart.Grown);
            foreach (int hours in moves) Visit(game, hours);
            var guild = game.Realm.Guilds.Find(game.Realm.Find(Name)!.GroupID)!;
            // Takes the members in their order with their levels. The remainder drops what
            // JoinsAttack adds to a level, so only the level below it is compared.
            return [.. guild.MemberID.ToArray().Zip(guild.MemberLevel.ToArray(), (id, level) => (id, level % GuildPlaces.JoinsAttack))];
        }
    }

    [Theory]
    [InlineData(720, -720)]     // ahead at one start
    [InlineData(48, -48)]       // in the same tournament
    [InlineData(-720, 720)]     // behind
    [InlineData(-792, 792)]     // before the tournament of that month
    public void Tournament_season_and_letters_are_those_of_the_right_month_again(int wrong, int right)
    {
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 6, 9, 12, 0, 0, TimeSpan.Zero));
        game.Run(new GroupTournamentJoinRequest());
        // The prize lasts 20 days, which is less than the 30 that the clock jumps in two of the
        // cases. It would have run out under the wrong clock and has to be there again under the
        // right one.
        game.Arrange((hero, realm) =>
        {
            (hero.Tournament.Level, hero.Tournament.Points, hero.TrackPoints, hero.TrackClaimed) = (20, 70, 160, 50);
            (hero.SpecialFlags, hero.TournamentPrizeUntil) = ((long)PlayerSpecialFlags.GuildTournamentGold, realm.Now + 20 * 24 * Hour);
            MailRules.Deliver(hero, "Old Malte", "June", "Nice, isn't it?", realm.Now);
        });
        Visit(game, wrong);
        // This letter is written while the clock is wrong, the one before while it was right. The
        // two jumps cancel out, so in the end both must be dated within the last minute.
        game.Arrange((hero, realm) => MailRules.Deliver(hero, "Old Malte", "July", "Hot, isn't it?", realm.Now));
        Visit(game, right);
        var me = game.Realm.Find(Name)!;
        Assert.Equal((20, 70, 160, 50), (me.Tournament.Level, me.Tournament.Points, me.TrackPoints, me.TrackClaimed));
        Assert.Equal(PlayerSpecialFlags.GuildTournamentGold, Road.Model.Players.Own.SpecialFlags);
        Assert.All(me.Letters.Where(letter => letter.Sender == "Old Malte"),
            letter => Assert.InRange(letter.Date, game.Realm.Now - 60, game.Realm.Now + 10));
    }

    [Fact]
    public void Nobody_begins_a_season_anew_whose_rewards_he_has_had()
    {
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 6, 20, 12, 0, 0, TimeSpan.Zero));
        long june = game.Realm.Find(Name)!.TrackSeason;
        // Copies the tasks, so that later changes to the hero cannot change what they are compared
        // with.
        long[] tasks = [.. game.Realm.Find(Name)!.TrackTasks];
        // Goes from 20 June to 21 June, 1 July and 2 July, and then 288 hours back to 20 June. The
        // season's number must then differ from the first one although it is June again, while the
        // tasks must be the same as before.
        foreach (int hours in (int[])[24, 240, 24, -288]) Visit(game, hours);
        game.Run(new PollAction());
        var me = game.Realm.Find(Name)!;
        Assert.NotEqual(june, me.TrackSeason);
        Assert.Equal(tasks, me.TrackTasks.ToArray());
    }

    [Theory]
    [InlineData(720, -720)]
    [InlineData(-720, 720)]
    [InlineData(-240, 240)]     // to a day on which the dungeon is closed
    public void A_run_in_the_legendary_dungeon_goes_on_when_the_clock_is_right_again(int wrong, int right)
    {
        using var game = Road.WithHero(HeroStart.Grown, new DateTimeOffset(2026, 6, 20, 12, 0, 0, TimeSpan.Zero));
        game.Arrange((hero, realm) =>
        {
            LegendaryRules.Begin(hero, realm.Now, isUltimate: false, realm.Chance);
            // Room 30 is far from a fresh start, so a run that was begun anew or dropped during
            // the wrong visit would show.
            hero.Legendary.Run.Room = 30;
        });
        Visit(game, wrong);
        Visit(game, right);
        var run = game.Realm.Find(Name)!.Legendary.Run;
        Assert.Equal((DungeonStatus.Decision, 30), (run.Status, run.Room));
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
            // Moves the last visit and the end of the hire by as much as the world itself is
            // ahead, so that by the world's own time the hire is still 336 hours long. After one
            // hour's visit 335 must be left.
            hero.LastSeen += Ahead;
            hero.MountDurationTo += Ahead;
            File.WriteAllText(file, JsonSerializer.Serialize(world with { Heroes = [hero.Store()], SecondsAhead = Ahead }));
        });
        Visit(game, 1);
        var me = game.Realm.Find(Name)!;
        Assert.Equal(Lease - 1, (me.MountDurationTo - game.Realm.Now) / (double)Hour, 0.1);
        Assert.Equal(game.Stage.Loop.Clock.LocalNow, DateTimeOffset.FromUnixTimeSeconds(me.LastSeen).UtcDateTime, TimeSpan.FromMinutes(1));
    }

    [Fact]
    public void Yesterday_comes_back_also_from_the_snapshots_of_an_older_game()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Arrange(hero => hero.Beers = 7);
        Visit(game, 24);
        game.Arrange(hero =>
        {
            // Shortens each snapshot by its last number, as an older game would have kept it.
            // ToArray is needed because KeepSnapshot changes the collection that is being gone
            // through.
            foreach (long[] day in hero.GetSnapshots("day").ToArray()) hero.KeepSnapshot("day", day[..^1], day.Length);
        });
        Visit(game, -24);
        // The beers were drunk before the jump to the next day, so they can only be back if the
        // shortened snapshot was still accepted.
        Assert.Equal(7, game.Realm.Find(Name)!.Beers);
    }

    /// <summary>
    /// Every jump of the clock goes through here: the game is restarted with its clock moved by the
    /// hours, which may be negative or 0. The hero must then be chosen again, and the second
    /// afterwards lets the game run on before anything is checked.
    /// </summary>
    private static void Visit(Road game, int hours)
    {
        game.Restart(later: TimeSpan.FromHours(hours));
        game.Click(Name);
        game.Stage.Advance(1);
    }
}
