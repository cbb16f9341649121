using System.Globalization;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class ServerTests
{
    private const long Noon = 1_767_268_800;       // 2026-01-01 12:00

    [Fact]
    public void The_server_clock_runs_on_between_replies_and_after_a_logout()
    {
        using var game = new TestStage();
        var model = new GameModel();
        model.Server.LastTimeStamp = Noon;
        game.Frame(seconds: 10);
        Assert.Equal(Noon + 10, model.Server.EstimatedServerTime, 0.001);

        model.ResetModel();
        game.Frame(seconds: 5);
        Assert.Equal(Noon + 15, model.Server.EstimatedServerTime, 0.001);
        Assert.Equal(1, ServerHelper.DaysLeft(model.Server, Noon + 47 * 3600));
        Assert.Equal(0, ServerHelper.HoursLeft(model.Server, Noon + 3600));
    }

    [Fact]
    public void The_server_clock_goes_on_evenly_when_the_clocks_of_the_country_change()
    {
        using var game = new TestStage { Zone = Ahead(hours: 1) };
        var server = new GameModel().Server;
        server.LastTimeStamp = Noon;
        Assert.Equal(game.Start.Hour + 1, Server.UnixTimeStampToDateTime(Noon + server.ServerTimeDelta).Hour);
        game.Zone = Ahead(hours: 2);
        Assert.Equal(Noon, server.EstimatedServerTime, 0.001);
        Assert.Equal(game.Start.Hour + 2, Server.UnixTimeStampToDateTime(Noon + server.ServerTimeDelta).Hour);

        static TimeZoneInfo Ahead(int hours) => TimeZoneInfo.CreateCustomTimeZone($"{hours}", TimeSpan.FromHours(hours), null, null);
    }

    [Theory]
    [InlineData("2026-03-28T12:00", "2026-03-29T12:00")]
    [InlineData("2026-10-24T12:00", "2026-10-25T12:00")]
    public void The_hour_of_tomorrow_and_of_an_old_letter_is_the_one_on_the_wall(string today, string tomorrow)
    {
        var london = TimeZoneInfo.FindSystemTimeZoneById("Europe/London");
        using var game = new TestStage { Zone = london, Start = new DateTimeOffset(Utc(today), TimeSpan.Zero) };
        var server = new GameModel().Server;
        server.LastTimeStamp = Noon;
        double day = (Utc(tomorrow) - Utc(today)).TotalSeconds;
        Assert.Equal(game.Loop.Clock.LocalNow, server.ToWallClock(Noon));
        Assert.Equal(DateTime.Parse(tomorrow, CultureInfo.InvariantCulture), server.ToWallClock(Noon + day));
        game.Frame(day);
        Assert.Equal(DateTime.Parse(today, CultureInfo.InvariantCulture), server.ToWallClock(Noon));

        DateTime Utc(string onTheWall) => TimeZoneInfo.ConvertTimeToUtc(DateTime.Parse(onTheWall, CultureInfo.InvariantCulture), london);
    }

    [Theory]
    [InlineData(5, Daytime.Night)]
    [InlineData(6, Daytime.Day)]
    [InlineData(17, Daytime.Day)]
    [InlineData(18, Daytime.Night)]
    public void Night_falls_by_the_servers_clock(int hour, Daytime daytime)
    {
        using var game = new TestStage();
        var model = new GameModel();
        model.Server.LastTimeStamp = Noon + (hour - 12) * 3600;
        Assert.Equal(daytime, model.Server.GetDaytime(eventOverride: true));

        model.Tavern.Special = (int)SpecialEvent.Halloween;
        Assert.Equal(Daytime.Night, model.Server.GetDaytime(eventOverride: true));
        model.Server.DaytimeOverride = Daytime.Day;
        Assert.Equal(Daytime.Day, model.Server.GetDaytime(eventOverride: true));
    }

    [Theory]
    [InlineData(-1, false)]
    [InlineData(0, true)]
    [InlineData(99, true)]
    [InlineData(100, false)]
    public void A_new_world_lets_nobody_play_before_it_opens(int secondsAfterRegistration, bool isClosed)
    {
        using var game = new TestStage();
        var server = new GameModel().Server;
        server.LastTimeStamp = Noon + secondsAfterRegistration;
        (server.PreRegistrationTime, server.ServerStartTime) = (Noon, Noon + 100);
        Assert.Equal(isClosed, server.IsPreLaunch);
        Assert.Equal(Math.Max(0, 100 - secondsAfterRegistration), server.SecondsTillServerStart);
    }

    [Theory]
    [InlineData("s7.game.net", "7", "net", true, false)]
    [InlineData("w12.game.net", "12", "00", true, false)]
    [InlineData("s1.dev2.game.net", "1", "net", false, false)]
    [InlineData("s3.beta1.game.net", "3", "net", true, true)]
    [InlineData("localhost", "localhot", "localhost", true, false)]
    public void A_domain_tells_what_kind_of_world_it_is(string domain, string world, string country, bool isLive, bool isBeta)
    {
        var server = new GameModel().Server;
        server.CurrentServerDomain = domain;
        Assert.Equal((world, country, isLive, isBeta), (server.CurrentWorld, server.CurrentCountry, server.IsLive, server.IsPublicBeta));
    }

    [Fact]
    public void A_visit_to_another_world_ends_where_it_began()
    {
        var server = new GameModel().Server;
        server.RestoreLastServerValues();
        (server.CurrentServerDomain, server.SessionID, server.CryptoKey) = ("s1.game.net", "home", [1, 2, 3]);

        server.SetTempServerValues(new ServerParams([], "", "", "s2.game.net"));
        Assert.Equal(("2", "", false), (server.CurrentWorld, server.SessionID, server.UseTempValues));
        server.RestoreLastServerValues();
        Assert.Equal(("1", "home", true), (server.CurrentWorld, server.SessionID, server.UseTempValues));
        Assert.Equal([1, 2, 3], server.CryptoKey);
    }

    [Fact]
    public void An_action_ends_once_and_again_after_the_next()
    {
        using var game = new TestStage();
        var model = new GameModel();
        int ended = 0;
        model.GameStateMachine.ActionEndedEvent += () => ended++;
        model.Server.LastTimeStamp = Noon;
        model.GameStateMachine.ActionEndTime = Noon + 5;

        Run(game, model, seconds: 4);
        Assert.Equal(0, ended);
        Run(game, model, seconds: 10);
        Assert.Equal(1, ended);
        model.GameStateMachine.ActionEndTime = Noon + 16;
        Run(game, model, seconds: 10);
        Assert.Equal(2, ended);
    }

    [Fact]
    public void A_mount_runs_out_once_and_never_for_the_next_player()
    {
        using var game = new TestStage();
        game.Loop.Scene.Root.Add(new EventBus());
        game.Frame();
        int ended = 0;
        EventBus.Instance!.MountEndedEvent += () => ended++;
        var model = new GameModel();
        model.Server.LastTimeStamp = Noon;
        model.Server.IsConnected = true;

        model.Players.Own.MountDurationTo = Noon + 3;
        Run(game, model, seconds: 10);
        Assert.Equal(1, ended);

        model.ResetModel();
        Run(game, model, seconds: 5);
        Assert.Equal(1, ended);
        model.Server.IsConnected = true;
        Run(game, model, seconds: 5);
        Assert.Equal(2, ended);
    }

    private static void Run(TestStage game, GameModel model, int seconds)
    {
        for (int frame = 0; frame < seconds * 20; frame++)
        {
            game.Frame(0.05);
            model.Update();
        }
    }
}
