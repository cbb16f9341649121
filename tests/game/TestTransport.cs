/*
 * Stands in for the web: Send stores the callback of a request, and Answer, Fail or End later
 * calls the oldest one, on the caller's thread.
 */
using VantorGames.Engine.Web;

namespace VantorGames.HarnockAndZindle.Tests;

/// <summary>Holds requests until the test answers them, in their order.</summary>
internal sealed class TestTransport : IWebTransport, IWebCall
{
    private readonly Queue<Action<WebReply>> _waiting = new();

    public int Waiting => _waiting.Count;
    /// <summary>
    /// Keeps answered requests too, unlike the queue.
    /// </summary>
    public List<WebRequest> Requests { get; } = [];

    public IWebCall Send(WebRequest request, Action<WebReply> completed)
    {
        Requests.Add(request);
        _waiting.Enqueue(completed);
        return this;
    }

    public void Answer(string text) => End(WebOutcome.Answered, 200, text);
    public void Fail() => End(WebOutcome.Failed, 0, "");
    public void Abort() { }

    /// <summary>
    /// Throws if nothing waits. The callback leaves the queue before it runs, so a request that it
    /// sends lines up behind the others.
    /// </summary>
    public void End(WebOutcome outcome, int status, string text) =>
        _waiting.Dequeue()(new WebReply(outcome, status, System.Text.Encoding.UTF8.GetBytes(text), new Dictionary<string, string>(), ""));
}
