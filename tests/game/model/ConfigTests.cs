/*
 * Tests how the configuration document is parsed, how game worlds are sorted into lists, and how
 * versions and host names are judged. Worlds depend on the clock that TestStage provides, so a
 * stage must exist before Parse. Moving the clock with Frame changes no list by itself;
 * UpdateWorlds then moves worlds whose time has come.
 */
using System.Text.Json;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class ConfigTests
{
    // The test's clock starts on 2026-03-01 at noon.
    private const string Document = """
        {
          "server_domain": "s1.game.net", "unknown": [1, 2],
          "sso": { "domain": "sign.game.net" },
          "payment": { "extras": { "coupons": { "api": "https://coupons" } } },
          "servers": [
            { "i": 1, "d": "s1.game.net", "c": "eu", "t": 0, "r": "2020-01-01T00:00:00Z" },
            { "i": 2, "d": "s2.game.net", "c": "eu", "t": 2 },
            { "i": 3, "d": "s3.game.net", "c": "eu", "t": 0, "p": "0001-01-01T00:00:00" },
            { "i": 4, "d": "s4.game.net", "c": "eu", "t": 1, "p": "2026-02-01T00:00:00Z", "r": "2026-03-01T12:00:30Z" },
            { "i": 5, "d": "s5.game.net", "c": "zz", "p": "2026-03-01T12:00:10Z", "r": "2026-03-01T13:00:20+01:00" },
            { "i": 6, "d": "s1.game.net", "c": "xx" }
          ]
        }
        """;

    [Fact]
    public void Worlds_stand_in_their_countries_and_move_on_as_they_open()
    {
        using var game = new TestStage();
        var config = Config.Parse(Document);
        // World 4 already stands in its country before it opens, and under "pre" as well. World 5
        // can't be registered for until ten seconds past noon, so it is only among the unavailable
        // ones.
        Assert.Equal([3, 1, 4, 2], IDs(config.GetWorlds("eu")));
        // An unknown category falls back on the worlds of "xx".
        Assert.Equal([6], IDs(config.GetWorlds("anywhere")));
        Assert.Equal([4], IDs(config.GetWorlds("pre")));
        Assert.Equal([5], IDs(config.GameWorldsUnavailable));
        // Worlds 1, 2, 3 and 6 are live. Worlds 1 and 6 share a domain, and the first one keeps
        // it.
        Assert.Equal((4, 1), (config.LiveWorldCount, config.GameWorldIDs["s1.game.net"]));
        // The value is the Unix time of the opening at 12:00:30, not the 30 seconds that remain.
        Assert.Equal(1_772_366_430, config.SecondsTillServerstart("s4.game.net"));

        // It is now 12:00:15, past the registration time of world 5 but before either opening.
        game.Frame(seconds: 15);
        config.UpdateWorlds();
        Assert.Equal([4, 5], IDs(config.GetWorlds("pre")));

        // At 12:00:35 both are open: world 4 since 12:00:30, and world 5 since 12:00:20, which is
        // 13:00:20 at an offset of one hour.
        game.Frame(seconds: 20);
        config.UpdateWorlds();
        Assert.Empty(config.GetWorlds("pre"));
        Assert.Equal([4, 3, 1, 2], IDs(config.GetWorlds("eu")));
        // World 5 carries "zz" but is listed with "xx", while "zz" still appears among the
        // categories.
        Assert.Equal([5, 6], IDs(config.GetWorlds("xx")));
        Assert.Equal(["eu", "xx", "zz"], config.GameWorldCategories);
        Assert.Equal((6, true), (config.LiveWorldCount, config.PreRegisterWorldsChanged));
    }

    [Fact]
    public void What_the_document_leaves_out_is_empty()
    {
        using var game = new TestStage();
        // The null server is dropped and the one without a domain is kept. Its category "pre"
        // doesn't make it a world for registration; it goes to GameWorldsInt.
        var config = Config.Parse("""{ "payment": { "extras": null }, "server_domain": null, "servers": [null, { "d": null, "c": "pre" }] }""");
        Assert.Equal(("", "", 1), (config.server_domain, config.payment.extras.coupons.api, config.LiveWorldCount));
        Assert.Equal((1, 0), (config.GameWorldsInt.Count, config.GameWorldsPreRegister.Count));
        // ThrowsAny also accepts types derived from JsonException, which the parser may throw for
        // malformed text.
        Assert.ThrowsAny<JsonException>(() => Config.Parse("<html>"));
        Assert.Equal("https://coupons", Config.Parse(Document).payment.extras.coupons.api);
    }

    [Theory]
    [InlineData("5.11.3", "5.12.0", false)]
    [InlineData("5.12.1", "5.12.0", true)]
    [InlineData("6.0.0", "5.12.0", true)]
    [InlineData("1.0", "9.9", true)]       // too short to mean anything
    [InlineData("6", "5.12.0", true)]
    [InlineData("5.11.3", "", true)]
    public void An_old_program_asks_for_an_update(string own, string needed, bool isNewEnough)
    {
        // AppVersion is static and shared with other tests, so the old value is put back at the
        // end.
        string version = Config.AppVersion;
        Config.AppVersion = own;
        Assert.Equal(isNewEnough, Config.CheckVersion(needed));
        Config.AppVersion = version;
    }

    [Theory]
    [InlineData("x.test2.game.net", 450)]
    [InlineData("", 0)]
    [InlineData("elsewhere.net", 0)]
    public void Test_hosts_have_numbers_of_their_own(string domain, int id)
    {
        using var game = new TestStage();
        Assert.Equal(id, Config.GetServerID(domain));
    }

    private static IEnumerable<int> IDs(IEnumerable<GameWorld> worlds) => worlds.Select(world => world.i);
}
