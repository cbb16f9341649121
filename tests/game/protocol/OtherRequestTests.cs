/*
 * Tests requests outside the plain command pattern: custom web pages, request chains, server
 * passwords, polling and the postponed achievement of a dungeon fight. Web stands in for the
 * network, and a test ends its requests by hand to steer what happens next.
 */
using VantorGames.Engine.Storage;
using VantorGames.Engine.Web;

namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class OtherRequestTests : ProtocolTest
{
    [Theory]
    [InlineData(WebOutcome.Answered, "page", "got page")]
    [InlineData(WebOutcome.Answered, "", "error Help response is empty")]
    [InlineData(WebOutcome.Refused, "gone for good", "error gone for good")]
    [InlineData(WebOutcome.Refused, "", "error Help HTTP error: ")]
    [InlineData(WebOutcome.TimedOut, "", "error Help network error: ")]
    public void Pages_end_in_one_of_two_ways(WebOutcome outcome, string body, string expected)
    {
        var endings = new List<string>();
        new CustomRequest("Help", "https://help.net/x", text => endings.Add($"got {text}"), error => endings.Add($"error {error}")).Send();
        // The code is 200 in all rows, so the ending depends on the outcome and the body alone. A
        // refusal passes its body on as the error, and an empty body gets a general text instead.
        Web.End(outcome, 200, body);
        Assert.Equal([expected], endings);
    }

    [Fact]
    public void A_chain_ends_with_the_first_refusal()
    {
        RequestCommandChain.ChainExecute(new PlayerWorkStopRequest(), new PollRequest(), new PlayerGetPetsRequest());
        Web.Answer("success:");
        // The poll starts only after the first request has succeeded. Its refusal below stops the
        // chain, so the third request is never sent and the count stays at 2.
        Assert.True(ARequest.IsRequestInProgress("Poll"));
        Web.Answer("error:no");
        Assert.Equal(2, Web.Requests.Count);
    }

    [Fact]
    public void Protected_servers_get_their_password_until_it_is_forgotten()
    {
        var store = new Preferences();
        var plain = Engine.Scene.GameLoop.Current.Preferences;
        plain.Set("httpUsr", "a");
        plain.Set("httpPw", "b");
        RequestAuthorization.Initialize(store);
        // Initialize moves the password: it is gone from the plain preferences and can be read
        // from the store.
        Assert.Equal((false, "b"), (plain.Has("httpPw"), store.Get("httpPw", "")));
        new PollRequest().Execute();
        Assert.Equal("Basic YTpi", Web.Requests[0].Headers["AUTHORIZATION"]);
        RequestAuthorization.Clear();
        // The same store is read again, so this shows that Clear emptied the stored values and not
        // just those in memory.
        RequestAuthorization.Initialize(store);
        new PollRequest().Execute();
        Assert.DoesNotContain("AUTHORIZATION", Web.Requests[1].Headers.Keys);
    }

    [Fact]
    public void Polls_become_rare_while_nobody_plays()
    {
        Model.Server.IsConnected = true;
        PollingSystem.Init(isConsoleVisible: () => false);
        var polls = new List<double>();
        for (int second = 1; second <= 700; second++)
        {
            Game.Frame(seconds: 1);
            PollingSystem.UpdatePolling();
            // Only seconds in which a poll went out are noted. It is answered at once, since an
            // open poll would be counted again in the next second.
            if (Web.Waiting == 0) continue;
            polls.Add(second);
            Web.Answer("");
        }
        // The gaps grow from 6 seconds (four polls) to 11 (eight), 61 (three) and then 301. The
        // poll after 596 would fall beyond the 700 seconds of the loop.
        Assert.Equal([6, 12, 18, 24, 35, 46, 57, 68, 79, 90, 101, 112, 173, 234, 295, 596], polls);
        PollingSystem.OnApplicationFocus(hasFocus: true);
        // Regaining the focus ends the long gap, so this poll goes out without any time passing.
        PollingSystem.Poll();
        Assert.Equal(1, Web.Waiting);
    }

    [Fact]
    public void The_last_fight_of_the_dungeon_keeps_its_achievement_for_later_unless_it_fails()
    {
        (Model.Dungeons.Room, Model.Dungeons.RoomsTotal) = (9, 9);
        // Room 9 of 9 is the last one. The achievement is held back from the moment of sending, so
        // a failure has to release it, or later achievements would stay hidden.
        new Common.Network.Requests.DungeonInteractRequest(Common.Network.Requests.DungeonInteractionType.MonsterFight).Execute();
        Assert.True(Model.PostponedResponses.IsPostponed("achievement"));
        Web.Fail();
        Assert.False(Model.PostponedResponses.IsPostponed("achievement"));
    }
}
