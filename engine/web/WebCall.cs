using System.Diagnostics.CodeAnalysis;

namespace VantorGames.Engine.Web;

/// <summary>Sees to it that a request ends once.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer holds nothing that must be freed.")]
internal sealed class WebCall(Action<WebReply> completed) : IWebCall
{
    private readonly CancellationTokenSource _abort = new();
    private bool _hasEnded;

    public CancellationToken Aborted => _abort.Token;
    public float Progress { get; set; }

    public void Abort()
    {
        if (!_hasEnded) _abort.Cancel();
    }

    /// <summary>Gets the reply and hands it over. An abort until now still counts.</summary>
    public void End(Func<WebReply> reply)
    {
        if (_hasEnded) return;
        _hasEnded = true;
        Progress = 1;
        completed(_abort.IsCancellationRequested ? WebReply.None(WebOutcome.Aborted, "The request was aborted.") : reply());
    }
}
