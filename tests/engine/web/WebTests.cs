/*
 * Checks the two ways of sending web requests: HttpTransport over a real connection, and LocalWeb
 * with answers from inside the process. For the first, Serve plays the server on a loopback port,
 * taking one request and returning fixed text. Replies go into one list, and Ending settles the
 * stage, takes out the single reply and leaves the list empty for the next request. Serve has to
 * be started before the request is awaited through Ending.
 */
using System.Net.Sockets;
using System.Text;
using VantorGames.Engine.Web;

namespace VantorGames.Engine.Tests.Web;

public sealed class WebTests : IDisposable
{
    /// <summary>
    /// The form of the test below as it is encoded for sending: the space in "a b" becomes a plus,
    /// and the ampersand in "1&amp;2" becomes %26.
    /// </summary>
    private const string SentForm = "a+b=1%262";

    private readonly TestStage _stage = new();
    /// <summary>
    /// Port 0 lets the system choose a free one, which Request reads from the running listener.
    /// </summary>
    private readonly TcpListener _server = new(System.Net.IPAddress.Loopback, 0);
    private readonly HttpTransport _web = new();
    private readonly List<WebReply> _replies = [];

    public WebTests() => _server.Start();

    public void Dispose()
    {
        _server.Dispose();
        _web.Dispose();
        _stage.Dispose();
    }

    [Theory]
    [InlineData("200 OK", WebOutcome.Answered)]
    [InlineData("404 Not Found", WebOutcome.Refused)]
    [InlineData("503 Busy", WebOutcome.Refused)]
    public async Task A_reply_has_its_status_body_and_headers(string status, WebOutcome outcome)
    {
        // The four letters take six bytes in UTF-8 but the length says five, so the body ends
        // inside the last letter. That is why only the first three are compared below. The header
        // is sent in small letters and looked up in mixed case.
        var serving = Serve($"HTTP/1.1 {status}\r\nvt-node: 7\r\nContent-Length: 5\r\n\r\nGr\u00FC\u00DF");
        _web.Send(Request("/"), _replies.Add);
        var reply = Ending();
        Assert.Equal((outcome, status[..3], "Gr\u00FC", "7"), (reply.Outcome, $"{reply.Status}", reply.Text[..3], reply.Headers["VT-Node"]));
        // Awaiting the server brings out an exception that it may have met.
        await serving;
    }

    [Fact]
    public async Task Long_addresses_headers_and_forms_arrive()
    {
        // Far longer than the 8192 bytes Serve reads at once, so the request arrives in several
        // pieces.
        string path = "/" + new string('x', 70_000);
        var serving = Serve("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n");
        // No method is named here, yet POST is expected below: the form decides it.
        _web.Send(Request(path) with
        {
            Form = new Dictionary<string, string> { ["a b"] = "1&2" },
            Headers = new Dictionary<string, string> { ["VT-Session"] = "s" }
        }, _replies.Add);
        Ending();
        string request = await serving;
        Assert.StartsWith($"POST {path} HTTP/1.1", request);
        Assert.Contains("VT-Session: s\r\n", request);
        Assert.EndsWith("\r\n\r\n" + SentForm, request);
    }

    [Fact]
    public void Without_a_reply_a_request_still_ends_once()
    {
        // The listener is running but nobody accepts or answers, so only the time limit can end
        // this request.
        _web.Send(Request("/") with { TimeOut = TimeSpan.FromMilliseconds(1) }, _replies.Add);
        Assert.Equal(WebOutcome.TimedOut, Ending().Outcome);

        var call = _web.Send(Request("/"), _replies.Add);
        call.Abort();
        // A second Abort must not bring a second reply, which Ending would notice.
        call.Abort();
        Assert.Equal(WebOutcome.Aborted, Ending().Outcome);

        // Taken while the listener still runs, because after Stop its endpoint no longer tells the
        // port that was in use.
        var address = Request("/").Address;
        _server.Stop();
        _web.Send(new WebRequest(address), _replies.Add);
        Assert.Equal(WebOutcome.Failed, Ending().Outcome);
    }

    [Fact]
    public void Local_replies_wait_in_their_order_until_what_they_tell_is_saved()
    {
        var saving = new TaskCompletionSource();
        // WhenSaved takes one task for each request: the first stays open, the second is already
        // done.
        var savings = new Queue<Task>([saving.Task, Task.CompletedTask]);
        var hosts = new Dictionary<string, Func<WebRequest, WebReply>> { ["home"] = request => WebReply.Answer(request.Address.AbsolutePath) };
        var web = new LocalWeb(hosts) { WhenSaved = savings.Dequeue };
        List<string> heard = [];
        foreach (string path in (string[])["buy", "poll"]) web.Send(new(new Uri($"https://home/{path}")), reply => heard.Add(reply.Text));
        _stage.Frame();
        // Both tasks have been taken after one frame, yet no reply has come. "poll" could be told
        // at once but has to wait behind "buy".
        Assert.Empty(savings);
        Assert.Empty(heard);
        // The loop has to know about the waiting replies, as Settle below relies on it to deliver
        // them.
        Assert.True(_stage.Loop.IsAwaiting);
        saving.SetResult();
        _stage.Settle();
        Assert.Equal(["/buy", "/poll"], heard);
    }

    [Fact]
    public void Chosen_hosts_are_answered_inside_the_process()
    {
        // One of the hosts throws on purpose, and its request must end as Failed instead of the
        // exception reaching the sender.
        _stage.AllowsFaults = true;
        var web = new LocalWeb(new Dictionary<string, Func<WebRequest, WebReply>>
        {
            ["world.example"] = request => WebReply.Answer(request.Address.Query),
            ["broken.example"] = _ => throw new InvalidOperationException("Broken.")
        });
        web.Send(new WebRequest(new Uri("https://world.example/?req=1")), _replies.Add);
        Assert.Equal("?req=1", Ending().Text);
        // The answer needs no network, but an Abort straight after Send still comes first.
        web.Send(new WebRequest(new Uri("https://world.example/")), _replies.Add).Abort();
        Assert.Equal(WebOutcome.Aborted, Ending().Outcome);
        foreach (string host in new[] { "broken.example", "elsewhere.example" })
        {
            web.Send(new WebRequest(new Uri($"https://{host}/")), _replies.Add);
            Assert.Equal(WebOutcome.Failed, Ending().Outcome);
        }
    }

    private WebRequest Request(string path) => new(new Uri($"http://{_server.LocalEndpoint}{path}"));

    /// <summary>The reply, which comes once and between two frames.</summary>
    private WebReply Ending()
    {
        // The list must be empty here, which shows that neither Send nor Abort called back at
        // once. A second reply for the same request would fail at Single.
        Assert.Empty(_replies);
        _stage.Settle();
        var reply = Assert.Single(_replies);
        _replies.Clear();
        return reply;
    }

    /// <summary>Answers one request, and gives it as it came.</summary>
    private async Task<string> Serve(string reply)
    {
        using var client = await _server.AcceptTcpClientAsync();
        var stream = client.GetStream();
        byte[] buffer = new byte[8192];
        var request = new StringBuilder();
        do request.Append(Encoding.ASCII.GetString(buffer, 0, await stream.ReadAsync(buffer)));
        while (!IsWhole(request.ToString()));
        await stream.WriteAsync(Encoding.UTF8.GetBytes(reply));
        return request.ToString();
    }

    /// <summary>
    /// A request is whole once its blank line has come and, if it announces a length, once the body
    /// equals SentForm. A test that sends another body has to extend this, or Serve keeps on
    /// reading.
    /// </summary>
    private static bool IsWhole(string request) =>
        request.Split("\r\n\r\n") is [var head, var body] && (!head.Contains("Content-Length: ") || body == SentForm);
}
