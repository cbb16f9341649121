namespace VantorGames.Engine.Web;

public enum WebOutcome { Answered, Refused, Failed, TimedOut, Aborted }

public sealed record WebRequest(Uri Address)
{
    /// <summary>Sent as a form POST when there is one, else as a GET.</summary>
    public IReadOnlyDictionary<string, string>? Form { get; init; }
    public IReadOnlyDictionary<string, string> Headers { get; init; } = new Dictionary<string, string>();
    public TimeSpan TimeOut { get; init; } = TimeSpan.FromSeconds(100);
}

/// <summary>How a request ended. A refusal (a status of 400 and above) still has its body.</summary>
public sealed record WebReply(WebOutcome Outcome, int Status, byte[] Body, IReadOnlyDictionary<string, string> Headers, string Error)
{
    public string Text => System.Text.Encoding.UTF8.GetString(Body);
}

/// <summary>A request on its way.</summary>
public interface IWebCall
{
    /// <summary>Ends it as <see cref="WebOutcome.Aborted"/>, unless it has ended already.</summary>
    void Abort();
}

/// <summary>Sends requests. Each is completed exactly once, on the game's thread and never inside the call that started it.</summary>
public interface IWebTransport
{
    IWebCall Send(WebRequest request, Action<WebReply> completed);
}
