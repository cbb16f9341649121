/*
 * Plays a seeded random player against the whole game, on several hero levels and on two devices.
 * Begin makes a Road at a level and an hour taken from the seed, a RoughPlayer acts on it, and
 * Watch lets him play and then press every drawer. What breaks on the way is caught there and told
 * again with the settings and the end of his journal. The last test plays twice and compares the
 * journals, because a failure can be repeated only while a seed fixes the whole game.
 */
using System.Globalization;
using VantorGames.HarnockAndZindle.Network.Requests;

namespace VantorGames.Road.Tests;

/// <summary>
/// Lets the rough player loose on the whole game. HARNOCK_ROUGH_ACTS makes him play longer, HARNOCK_ROUGH_SEED differently; a failure tells
/// both, and what he did last.
/// </summary>
public sealed class RoughTests(ITestOutputHelper output)
{
    private const int ActsTold = 25, Day = 86_400;

    /// <summary>
    /// Read once for the whole class, so every test in a run shares one seed and one length.
    /// </summary>
    private static readonly int Acts = Setting("HARNOCK_ROUGH_ACTS", 1500), Seed = Setting("HARNOCK_ROUGH_SEED", 1);

    [Theory]
    [InlineData(HeroStart.New, "desktop", 25)]
    [InlineData(45, "desktop", 30)]
    [InlineData(HeroStart.Grown, "desktop", 40)]
    [InlineData(HeroStart.Grown, "phone", 25)]
    public void Nothing_breaks_and_every_drawer_still_opens(int level, string device, int leastScreens)
    {
        using var road = Begin(level, device);
        var player = new RoughPlayer(road, Seed);
        Watch(player, Acts);
        // Tells which screen types he never met. The list is only printed, while the test itself
        // asks for a number of screens.
        var missed = ScreenManager.ScreenPool.Types.Except(player.Visited).Order().ToList();
        output.WriteLine($"Level {level} on {device}: {player.Visited.Count} screens seen, {missed.Count} not: {string.Join(' ', missed)}");
        Assert.True(player.Visited.Count >= leastScreens, $"He does not get around: {string.Join(' ', player.Visited)}");
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void Nothing_breaks_in_the_tournament(string device)
    {
        using var road = Begin(HeroStart.Grown, device);
        var player = new RoughPlayer(road, Seed);
        // A fifth of 1500 acts is 300. He is led every 12 acts, which makes 25 times, so each of
        // the five ways comes round five times.
        Watch(player, Acts / 5,
            () => Enter(ScreenType.GuildTournamentRanking),
            () => Enter(ScreenType.GuildTournamentInteractionFrame, showShop: true),
            () => Enter(ScreenType.GuildTournamentInteractionFrame),
            () =>
            {
                Enter(ScreenType.GuildTournamentRanking);
                road.Run(new OpenScreenAction<NullScreenProperties>(ScreenType.GuildTournamentAreaSwitch, NullScreenProperties.Properties));
            },
            () =>
            {
                road.Wait(Day);
                Enter(ScreenType.GuildTournamentInteractionFrame);
            });
        output.WriteLine(string.Join(' ', player.Visited));
        Assert.Contains(ScreenType.GuildTournamentShop, player.Visited);

        void Enter(ScreenType page, bool showShop = false)
        {
            road.Run(new PollRequest());
            // Looks for a running tournament in steps of five days, at most seven of them, with a
            // poll after each so that the model hears of it.
            for (int days = 0; days < 31 && !Road.Model.GuildTournament.IsActive; days += 5)
            {
                road.Wait(5 * Day);
                road.Run(new PollRequest());
            }
            // The guild comes first, because the tournament is joined as a guild.
            if (!Road.Model.Guilds.HasOwnGuild) road.Run(new GroupFoundRequest($"{Road.Model.Players.Own.Name} and Co"));
            if (!Road.Model.GuildTournament.Joined) road.Run(new GroupTournamentJoinRequest());
            var properties = new GuildTournamentScreenProperties(reachedNewLevel: false, showGuild: "") { ShowShop = showShop };
            // On a wide screen the ranking is opened whatever page was asked for.
            road.Run(new OpenScreenAction<GuildTournamentScreenProperties>(
                ScreenManager.IsPortrait ? page : ScreenType.GuildTournamentRanking, properties));
        }
    }

    [Fact]
    public void The_same_seed_brings_the_same_game()
    {
        // The first road is disposed before the second one begins, so the two games do not
        // overlap.
        Assert.Equal(Play(), Play());

        static IReadOnlyList<string> Play()
        {
            using var road = Begin(HeroStart.Grown, "desktop");
            var player = new RoughPlayer(road, Seed);
            player.Play(acts: 300);
            return player.Journal;
        }
    }

    private static void Watch(RoughPlayer player, int acts, params Action[] haunts)
    {
        try
        {
            player.Play(acts, haunts);
            player.TryEveryDrawer();
        }
        catch (Exception fault)
        {
            // Tells the full Acts even when a fifth was played, since the test divides the setting
            // again.
            Assert.Fail($"HARNOCK_ROUGH_SEED={Seed} HARNOCK_ROUGH_ACTS={Acts}\n{fault}\n{string.Join('\n', player.Journal.TakeLast(ActsTold))}");
        }
    }

    /// <summary>Each seed has a day and an hour of its own, so that nights, seasons and events have their turn.</summary>
    private static Road Begin(int level, string device)
    {
        const int hoursOfYear = 365 * 24;
        return new Road(level, new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.Zero).AddHours(new Random(Seed).Next(hoursOfYear)), device);
    }

    /// <summary>
    /// An unset or empty variable gives the default, but a value that is no whole number throws.
    /// </summary>
    private static int Setting(string name, int otherwise) =>
        Environment.GetEnvironmentVariable(name) is { Length: > 0 } value ? int.Parse(value, CultureInfo.InvariantCulture) : otherwise;
}
