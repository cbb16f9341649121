/*
 * Checks what leaves the client and what a reply does to it. A test executes a request, reads it
 * back from Web.Requests, feeds a reply through Web.Answer or Web.End, then looks at the session,
 * the endings, the log or the next request. Some settings, such as ARequest.UseEncryption and
 * ARequest.OnNetworkError, are static, so a change to them outlives the request that it was made
 * for. The password hashes are checked directly, without a request.
 */
using System.Text;
using System.Web;
using VantorGames.Engine.Web;

namespace VantorGames.HarnockAndZindle.Tests.Protocol;

public sealed class SendingTests : ProtocolTest
{
    [Fact]
    public void Requests_are_enciphered_with_the_default_key_until_the_session_has_one()
    {
        new AccountCheckRequest("Thalric").Execute();
        // The first 16 characters of req are the id of the key, here the default one, and the
        // enciphered line follows directly without a separator.
        Assert.StartsWith(
            "https://s1.game.net/req.php?req=0-00000000000000_kyuUhw57ypdg22OCLTwww6eo0k1oL2uxBILxEGopUbjz8ejmQYwOM-bR8X5Y1_18voXy-bgacbskqeMJZqG6"
            + "Q==&rnd=0",
            Web.Requests[0].Address.AbsoluteUri);
        Assert.EndsWith("&c=0", Web.Requests[0].Address.AbsoluteUri);

        // The id and key in a reply hold from the next request on: the 16 letters now stand at the
        // start of req.
        Web.Answer("cryptoid:abcdefghijklmnop&cryptokey:SessionKey012345");
        new PlayerWorkStartRequest(8).Execute();
        Assert.StartsWith(
            "https://s1.game.net/req.php?req=abcdefghijklmnopb1fmSR8TjRs4Hjh7icI2xkkM54iXnVc--riZxjrMlHaRW8i5JDoC_8UBJ856_9S8vyTyybFCTqt1GwYAx3DCS"
            + "A==",
            Web.Requests[1].Address.AbsoluteUri);
        Assert.EndsWith("&c=1", Web.Requests[1].Address.AbsoluteUri);
        // The reply above named neither a session nor a player, so both header values were in
        // place before it came.
        Assert.Equal("0123456789abcdef0123456789abcdef", Web.Requests[1].Headers["VT-Session"]);
        Assert.Equal("7", Web.Requests[1].Headers["VT-Player"]);

        // This error makes the client drop the session's key, and the following request goes out
        // under the default id again.
        Web.Answer("error:cryptoid not found");
        new PollRequest().Execute();
        Assert.Contains("?req=0-00000000000000", Web.Requests[2].Address.AbsoluteUri);
    }

    [Fact]
    public void A_session_is_taken_letter_for_letter_and_an_impossible_time_not_at_all()
    {
        var server = GameModelManager.CurrentGameModel.Server;
        new PollRequest().Execute();
        // Values arrive escaped: $+ stands for &, $r for #, $P for % and $s for /. A bare <, > or
        // + is taken as it is. Unescaped, the cryptoid has its 16 characters.
        Web.Answer("sessionid:a<b>$+c&cryptoid:1-<>$+$r$P+=a$sbcdef&cryptokey:01234<6789abcdef&timestamp:1700000000");
        Assert.Equal(("a<b>&c", "01234<6789abcdef"), (server.SessionID, Encoding.ASCII.GetString(server.CryptoKey)));
        new PollRequest().Execute();
        // ParseQueryString undoes the URL escapes, so the id is compared as a server would read
        // it.
        Assert.StartsWith("1-<>&#%+=a/bcdef", HttpUtility.ParseQueryString(Web.Requests[^1].Address.Query)["req"]);
        // The largest long is far beyond any date. It must be ignored, which leaves the time of
        // the first reply, 1700000000, in November 2023.
        Web.Answer("timestamp:9223372036854775807");
        Assert.Equal(2023, server.EstimatedServerDateTime.Year);
    }

    /// <summary>
    /// Only an answer can succeed, and an error that the server reports is still an answer. The
    /// other four outcomes count as lost.
    /// </summary>
    [Theory]
    [InlineData(WebOutcome.Answered, "success:", true, false)]
    [InlineData(WebOutcome.Answered, "error:no", false, false)]
    [InlineData(WebOutcome.Refused, "a page", false, true)]
    [InlineData(WebOutcome.Failed, "", false, true)]
    [InlineData(WebOutcome.TimedOut, "", false, true)]
    [InlineData(WebOutcome.Aborted, "", false, true)]
    public void Whoever_waits_hears_of_every_ending_once(WebOutcome outcome, string text, bool success, bool isLost)
    {
        var endings = new List<Response>();
        bool? isConnected = null;
        // The handler gets null when the connection works. Starting from a bool without a value
        // also catches the case that it is not called at all.
        ARequest.OnNetworkError = reply => isConnected = reply == null;
        new PollRequest { ResponseAction = endings.Add }.Execute();
        Assert.True(ARequest.IsRequestInProgress("Poll"));

        Web.End(outcome, outcome == WebOutcome.Answered ? 200 : 0, text);

        // Single fails on no ending as well as on a second one.
        var ending = Assert.Single(endings);
        Assert.Equal((success, isLost), (ending.Success, ending.IsLost));
        Assert.Equal(!isLost, isConnected);
        Assert.False(ARequest.IsRequestInProgress("Poll"));
    }

    [Fact]
    public void A_late_reply_to_an_aborted_request_is_dropped()
    {
        var endings = new List<Response>();
        new PollRequest { ResponseAction = endings.Add }.Execute();
        ARequest.AbortRequests(ignoreResult: true);
        Web.Answer("playerid:99");
        // The abort has already given the waiting code its lost ending, so the reply may add
        // neither a second one nor its player id: 7 stays.
        Assert.True(Assert.Single(endings).IsLost);
        Assert.Equal(7, Model.Players.Own.ID);
    }

    [Fact]
    public void A_request_can_go_out_unencrypted_and_with_a_form()
    {
        ARequest.UseEncryption = false;
        new AccountCheckRequest("A&B").SendPost(new Dictionary<string, string> { ["a"] = "b" });
        // Set back before the assertions, since one that fails would leave encryption off for
        // later tests.
        ARequest.UseEncryption = true;
        // The plain line follows the id, 32 zeros and a |, with |, : and & escaped as %7C, %3A and
        // %26. EndsWith also shows that no rnd or c comes after it.
        Assert.EndsWith($"/req.php?req=0-000000000000-0{new string('0', 32)}%7CAccountCheck%3AA%26B", Web.Requests[0].Address.AbsoluteUri);
        Assert.Equal("b", Web.Requests[0].Form?["a"]);
    }

    [Fact]
    public void Secrets_stay_out_of_the_log()
    {
        var log = new List<string>();
        void Listen(LogLevel level, string line) => log.Add(line);
        Log.Enabled = true;
        Log.Written += Listen;
        new AccountLoginRequest("Anna", "HASH", 3, "PC", "TOKEN", 1).Execute();
        // The last cryptokey has five letters instead of 16, so a key of the wrong length is
        // covered too.
        Web.Answer("sessionid:SESSION&cryptokey:SessionKey012345&helpshiftauthtoken:CHAT&playerid:7&#ownplayersave:1/7&cryptokey:short");
        Log.Written -= Listen;
        Assert.Equal("SESSION", Model.Server.SessionID);
        // Proves that the reply was logged at all; with an empty log the next check would pass for
        // nothing.
        Assert.Contains(log, line => line.Contains("playerid:7"));
        Assert.DoesNotContain(log, line => line.Contains("HASH") || line.Contains("TOKEN") || line.Contains("SESSION")
            || line.Contains("SessionKey") || line.Contains("CHAT") || line.Contains("short"));
    }

    [Fact]
    public void Passwords_are_hashed_with_the_count_of_logins()
    {
        RequestHelper.PasswordSalt = "0123456789abcdefghijklmnopqrstuv";
        Assert.Equal("934fb640a76407952c3f2f00e0684a4d5c30c46a", RequestHelper.HashPasswordSaltOnly("Geheim#1"));
        Assert.Equal("69c967901b8a288e2ae519b51a672e822fdc716c", RequestHelper.HashPassword("Geheim#1", 7));
        // The ü tells the encodings apart: ASCII turns it into a question mark, so the same
        // password and count give another hash.
        Assert.Equal("07baf12bf698fead61de0ab8b1c714bcd0a02698", RequestHelper.HashPassword("Schlüssel", 7));
        Assert.Equal("5bf993e9601031932b37b93722f9f14fd86c3f55", RequestHelper.HashPassword("Schlüssel", 7, Encoding.ASCII));
    }
}
