using System.Diagnostics.CodeAnalysis;

namespace VantorGames.Engine.Web;

/// <summary>Sees to it that a request ends once, and on the game's thread.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer holds nothing that must be freed.")]
internal sealed class WebCall(Action<WebReply> completed) : IWebCall
{
    private readonly GameLoop _game = GameLoop.Current;
    private readonly CancellationTokenSource _abort = new();
    private bool _hasEnded;

    public CancellationToken Aborted => _abort.Token;
    public float Progress { get; set; }

    public void Abort()
    {
        if (!_hasEnded) _abort.Cancel();
    }

    /// <summary>Gets the reply and hands it over before the next frame. An abort until then still counts.</summary>
    public void End(Func<WebReply> reply) => _game.Post(() =>
    {
        if (_hasEnded) return;
        _hasEnded = true;
        Progress = 1;
        completed(_abort.IsCancellationRequested ? WebReply.None(WebOutcome.Aborted, "The request was aborted.") : reply());
    });
}
