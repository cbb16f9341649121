namespace VantorGames.Engine.Web;

public enum WebOutcome
{
    Answered, Refused, Failed, TimedOut, Aborted,
    /// <summary>The server could not prove who it is.</summary>
    Untrusted,
    /// <summary>Something came, but too much or not what was asked for.</summary>
    Unusable,
}

public sealed record WebRequest(Uri Address)
{
    /// <summary>Sent as a form POST when there is one, else as a GET.</summary>
    public IReadOnlyDictionary<string, string>? Form { get; init; }
    public IReadOnlyDictionary<string, string> Headers { get; init; } = new Dictionary<string, string>();
    public TimeSpan TimeOut { get; init; } = TimeSpan.FromSeconds(100);
    /// <summary>The size of the largest reply that is taken, after unpacking.</summary>
    public int MostBytes { get; init; } = 16 << 20;
    /// <summary>It carries what only its own host may know, and follows no redirect to another.</summary>
    public bool StaysOnHost { get; init; }
}

/// <summary>How a request ended. A refusal still has its status and its body.</summary>
public sealed record WebReply(WebOutcome Outcome, int Status, byte[] Body, IReadOnlyDictionary<string, string> Headers, string Error)
{
    private static readonly Dictionary<string, string> NoHeaders = [];

    public string Text => System.Text.Encoding.UTF8.GetString(Body);

    public static WebReply Answer(byte[] body) => new(WebOutcome.Answered, 200, body, NoHeaders, "");
    public static WebReply Answer(string text) => Answer(System.Text.Encoding.UTF8.GetBytes(text));
    /// <summary>For requests that got no reply at all.</summary>
    public static WebReply None(WebOutcome outcome, string error) => new(outcome, 0, [], NoHeaders, error);
}

/// <summary>A request on its way.</summary>
public interface IWebCall
{
    /// <summary>The part of the reply that is here, from 0 to 1.</summary>
    float Progress => 0;
    /// <summary>Ends it as <see cref="WebOutcome.Aborted"/>, unless it has ended already.</summary>
    void Abort();
}

/// <summary>Sends requests. Each is completed exactly once, on the game's thread and never inside the call that started it.</summary>
public interface IWebTransport
{
    IWebCall Send(WebRequest request, Action<WebReply> completed);
}
