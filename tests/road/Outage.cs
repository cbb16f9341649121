using System.Text;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Web;

namespace VantorGames.Road.Tests;

/// <summary>A connection that breaks when the test says so.</summary>
public sealed class Outage : IWebTransport, IDisposable
{
    private const string Sending = "Send Request: ", GamePath = "/req.php";

    private readonly HashSet<string> _lost = [];
    private string _request = "";

    public Outage() => Log.Written += Listen;

    /// <summary>Where requests go. Each start of the game has a web of its own.</summary>
    public IWebTransport? Web { get; set; }
    /// <summary>Nobody gets anything.</summary>
    public bool IsCut { get; set; }
    /// <summary>The world gets this request, but its answer never arrives.</summary>
    public string? Loses { get; set; }
    /// <summary>Each kind of request gets lost once, and comes through when it is sent again.</summary>
    public bool LosesEachOnce { get; set; }
    /// <summary>Of those, the world gets all, and only the answers are lost.</summary>
    public bool LosesAnswers { get; set; }
    /// <summary>Changes the replies of the world, as a server would that does not mean well.</summary>
    public Func<string, string>? Rewrites { get; set; }
    public IReadOnlyCollection<string> Lost => _lost;

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        var nothing = WebReply.None(WebOutcome.Failed, "The cable is out.");
        string name = request.Address.AbsolutePath == GamePath ? _request : request.Address.AbsolutePath;
        bool isLostNow = LosesEachOnce && _lost.Add(name);
        if (!IsCut && (!isLostNow || LosesAnswers))
            return Web!.Send(request, reply => completed(isLostNow || name == Loses ? nothing : Rewritten(request, reply)));
        GameLoop.Current.Post(() => completed(nothing));
        return new NoCall();
    }

    public void Dispose() => Log.Written -= Listen;

    private WebReply Rewritten(WebRequest request, WebReply reply) => Rewrites == null || request.Address.AbsolutePath != GamePath
        ? reply
        : WebReply.Answer(Encoding.UTF8.GetBytes(Rewrites(Encoding.UTF8.GetString(reply.Body))));

    // What is sent cannot be read, but the log tells just before.
    private void Listen(LogLevel level, string line)
    {
        if (line.StartsWith(Sending, StringComparison.Ordinal)) _request = line[Sending.Length..].Split(':')[0];
    }

    private sealed class NoCall : IWebCall
    {
        public void Abort() { }
    }
}
