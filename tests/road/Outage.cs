using System.Text;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Web;

namespace VantorGames.Road.Tests;

/// <summary>A connection that breaks when the test says so.</summary>
public sealed class Outage : IWebTransport, IDisposable
{
    private const string Sending = "Send Request: ", GamePath = "/req.php", SignOnPath = "/account/";

    private readonly HashSet<string> _lost = [];
    private string _request = "", _line = "";
    private bool _isOdd;

    public Outage() => Log.Written += Listen;

    /// <summary>Where requests go. Each start of the game has a web of its own.</summary>
    public IWebTransport? Web { get; set; }
    /// <summary>Nobody gets anything.</summary>
    public bool IsCut { get; set; }
    /// <summary>This world is gone.</summary>
    public string? SilentHost { get; set; }
    /// <summary>The world gets nothing, and every request is told that it costs too much.</summary>
    public bool Refuses { get; set; }
    /// <summary>The world gets this request, but its answer never arrives.</summary>
    public string? Loses { get; set; }
    /// <summary>Each kind of request gets lost once, and comes through when it is sent again.</summary>
    public bool LosesEachOnce { get; set; }
    /// <summary>Is asked about each request to the world, with its parameters.</summary>
    public Func<string, bool>? LosesIf { get; set; }
    /// <summary>Of those, the world gets all, and only the answers are lost.</summary>
    public bool LosesAnswers { get; set; }
    /// <summary>What a proxy says in place of the answers that are lost.</summary>
    public string? Page { get; set; }
    /// <summary>How long a reply is under way.</summary>
    public double DelaySeconds { get; set; }
    /// <summary>Every other reply takes no time, and overtakes the one before.</summary>
    public bool Overtakes { get; set; }
    /// <summary>Changes the replies of the world, as a server would that does not mean well.</summary>
    public Func<string, string>? Rewrites { get; set; }
    public IReadOnlyCollection<string> Lost => _lost;

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        string path = request.Address.AbsolutePath, name = path == GamePath ? _request : path;
        var nothing = Page != null && (path == GamePath || path.StartsWith(SignOnPath, StringComparison.Ordinal))
            ? WebReply.Answer(Page)
            : WebReply.None(WebOutcome.Failed, "The cable is out.");
        bool isLostNow = LosesEachOnce && _lost.Add(name) || name == _request && LosesIf?.Invoke(_line) == true;
        var call = new SlowCall(completed, GameLoop.Current.Clock.RealTime + (Overtakes && (_isOdd = !_isOdd) ? 0 : DelaySeconds));
        if (IsCut || request.Address.Host == SilentHost || (isLostNow && !LosesAnswers)) GameLoop.Current.Post(() => call.End(nothing));
        else if (Refuses) GameLoop.Current.Post(() => call.End(WebReply.Answer([.. "Error:need more gold"u8])));
        else call.Inner = Web!.Send(request, reply => call.End(isLostNow || name == Loses ? nothing : Rewritten(request, reply)));
        return call;
    }

    /// <summary>Everything comes through again, and at once.</summary>
    public void Mend()
    {
        (IsCut, Refuses, Loses, LosesEachOnce, Page, DelaySeconds, Overtakes) = (false, false, null, false, null, 0, false);
        _lost.Clear();
    }

    public void Dispose() => Log.Written -= Listen;

    private WebReply Rewritten(WebRequest request, WebReply reply) => Rewrites == null || request.Address.AbsolutePath != GamePath
        ? reply
        : WebReply.Answer(Encoding.UTF8.GetBytes(Rewrites(Encoding.UTF8.GetString(reply.Body))));

    // What is sent cannot be read, but the log tells just before.
    private void Listen(LogLevel level, string line)
    {
        if (!line.StartsWith(Sending, StringComparison.Ordinal)) return;
        _line = line[Sending.Length..];
        _request = _line.Split(':')[0];
    }

    private sealed class SlowCall(Action<WebReply> completed, double dueTime) : IWebCall
    {
        private bool _isAborted;

        public IWebCall? Inner { get; set; }

        public void End(WebReply reply)
        {
            if (_isAborted) return;
            if (GameLoop.Current.Clock.RealTime < dueTime) GameLoop.Current.Post(() => End(reply));
            else completed(reply);
        }

        public void Abort()
        {
            _isAborted = true;
            Inner?.Abort();
        }
    }
}
