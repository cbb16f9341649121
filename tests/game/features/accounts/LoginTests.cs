/*
 * Plays the login against a server that the test answers by hand: success, a wrong password, a
 * wrong count, a lost connection and a link from outside. Execute sends a request, the answer
 * makes the command repeat, fail or open the town, and LastSent shows what the latest request
 * carried. The constructor takes the player offline again with a count of 0, so that the first
 * proof is hashed with 1.
 */
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.HarnockAndZindle.Tests.View;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class LoginTests : IDisposable
{
    private const string Password = "pineapple7", Welcome = "sessionid:s&#ownplayersave:1/7";

    private readonly TestPlaces _game = new();

    public LoginTests()
    {
        _game.Model.Config = new Config();
        (_game.Model.Server.IsConnected, _game.Model.Server.LoginCount) = (false, 0);
        _game.Model.Players.Own.Character.Name = "Anna";
    }

    /// <summary>
    /// Needs at least one request; on an empty list the index throws.
    /// </summary>
    private static string LastSent => ARequest.Requests[^1].ToString();

    [Theory]
    [InlineData(Password, 1)]
    [InlineData("päßwörd", 2)]      // old accounts were made with ASCII, so both proofs are tried
    public void A_character_gets_in_and_is_remembered(string password, int requests)
    {
        new LoginCommand("Anna", password, new OpenTownCommand()).Execute();
        // Refuses each request but the last. "päßwörd" thus gets one refusal, and the second
        // request has to carry the hash checked below.
        for (int i = 1; i < requests; i++) _game.Server.Answer("error:wrong pass");
        Assert.Contains(RequestHelper.HashPassword(password, 1), LastSent);
        _game.Server.Answer(Welcome);
        Assert.Equal((ScreenType.Town, true), (_game.Top, _game.Model.Server.IsConnected));
        // The password is remembered as it was typed, not as the proof that got in.
        Assert.Equal(("Anna", password), (PlayerPrefHandling.FindAutoLoginPlayer()?.Name, PlayerPrefHandling.FindAutoLoginPlayer()?.Password));
    }

    [Fact]
    public void A_login_that_was_counted_wrong_is_repeated_a_few_times()
    {
        bool hasFailed = false;
        new LoginCommand("Anna", Password) { FailedAction = () => hasFailed = true }.Execute();
        // The counts 5, 6 and 7 are each taken from the answer into the next request. After these
        // three repeats the fourth complaint is final, and no request stays open.
        for (int count = 5; count < 8; count++)
        {
            _game.Server.Answer($"error:login count to low&login count:{count}");
            Assert.Contains($"{RequestHelper.HashPassword(Password, count)}/{count}/", LastSent);
        }
        Assert.False(hasFailed);
        _game.Server.Answer("error:login count to low&login count:9");
        Assert.Equal((true, 0), (hasFailed, ARequest.RequestCount));
    }

    [Fact]
    public void Whoever_cannot_get_in_may_try_again()
    {
        int failures = 0;
        // One command is executed three times, so a failure must leave nothing behind that blocks
        // the next try. A plain ASCII password has no second proof, and one refusal ends it.
        var login = new LoginCommand("Anna", Password, new OpenTownCommand()) { FailedAction = () => failures++ };
        login.Execute();
        _game.Server.Fail();
        login.Execute();
        _game.Server.Answer("error:wrong pass");
        login.Execute();
        _game.Server.Answer(Welcome);
        Assert.Equal((2, ScreenType.Town), (failures, _game.Top));
    }

    [Theory]
    [InlineData("https://game.test/Tavern", ScreenType.Tavern)]
    [InlineData("https://game.test/?from=mail&link=weaponshop&x=1", ScreenType.Shop)]
    [InlineData("https://game.test/?link=nowhere", ScreenType.Town)]
    [InlineData("https://game.test/?from=mail", ScreenType.Town)]
    [InlineData("tavern", ScreenType.Town)]
    public void A_link_from_outside_waits_for_the_player_and_leads_him(string link, ScreenType place)
    {
        DeepLinkHandler.OnDynamicLink(link);
        // Before the login the link leads nowhere, but it is kept. The login uses it up, and an
        // unknown or missing place ends in the town.
        DeepLinkHandler.GetDeepLinkCommand(null)?.Execute();
        Assert.Equal(ScreenType.None, _game.Top);
        new LoginCommand("Anna", Password, new OpenTownCommand()).Execute();
        _game.Server.Answer(Welcome);
        Assert.Equal((place, false), (_game.Top, DeepLinkHandler.HasDeepLink));
    }

    public void Dispose() => _game.Dispose();
}
