namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a screen asks the server: one question at a time, and nothing stays locked or held back when it goes wrong.</summary>
public abstract partial class AHZScreen<T>
{
    // The level comes before what it opens, so they keep their order.
    private readonly List<string> _heldBack = [];
    private readonly Dictionary<object, ARequest> _asked = [];
    // Answers to any other question come too late.
    private object? _question;

    /// <summary>An answer is awaited.</summary>
    protected bool IsAsking => _question != null;
    /// <summary>Messages wait until the screen has shown how they came about.</summary>
    protected bool IsHoldingBack => _heldBack.Count > 0;

    /// <summary>It is still to be seen, but the next screen is loading already.</summary>
    protected bool IsBeingLeft => ScreenManager.PreviousScreen is { IsSubscreen: false, IsDialog: false } old && old != ScreenManager.CurrentScreen
        && (old == this || old.Subscreens.Contains(this));

    /// <summary>Runs when the question is on its way and again when it has ended, for the buttons that depend on <see cref="IsAsking"/>.</summary>
    protected virtual void OnAskingChanged() { }

    /// <summary>Sends a request, or runs a command that sends one. It does nothing while an answer is awaited.</summary>
    /// <param name="then">
    /// Hears how it ended, unless the screen has been closed or opened anew since. What must happen in any case belongs to the command.
    /// </param>
    /// <param name="holdBack">
    /// Messages that wait for <see cref="ReleaseMessages"/>. A refusal, a lost answer and the closing of the screen release them too.
    /// </param>
    protected void Ask(ACommand command, Action<Response>? then = null, string[]? holdBack = null) => Ask(answer =>
    {
        if (ARequest.SentBy(command.Execute) is { } request) request.ResponseAction += answer;
    }, then, holdBack);

    /// <summary>The same for a part of the screen. Its button stays off until <see cref="OnAskingChanged"/> draws it again.</summary>
    public void Ask(Selectable button, ACommand command)
    {
        if (IsAsking) return;
        button.Interactable = false;
        Ask(command);
    }

    /// <summary>
    /// For what can be asked beside everything else, such as the emptying of several stores. Only what is awaited about the same thing is
    /// not asked again.
    /// </summary>
    /// <returns>It has been sent, or goes out after the one before.</returns>
    protected bool AskAbout(object thing, ACommand command)
    {
        if (IsBeingLeft || _asked.TryGetValue(thing, out var earlier) && ARequest.Requests.Contains(earlier)) return false;
        if (ARequest.SentBy(command.Execute) is not { } request) return false;
        _asked[thing] = request;
        return true;
    }

    /// <summary>The same for what takes several requests. It calls the action that it is given with the last answer.</summary>
    protected void Ask(Action<Action<Response>> send, Action<Response>? then = null, string[]? holdBack = null)
    {
        if (IsAsking || IsBeingLeft) return;
        object question = _question = new();
        _heldBack.AddRange((holdBack ?? []).Except(_heldBack));
        GameModel.PostponedResponses.Hold(holdBack ?? []);
        if (ARequest.SentBy(() => send(response => End(question, response, then))) == null) End(question, null, then);
        else if (_question == question) OnAskingChanged();
    }

    /// <summary>Applies the messages of these names that were held back; all of them when none is named.</summary>
    protected void ReleaseMessages(params string[] messages)
    {
        foreach (string message in messages.Length > 0 ? messages : [.. _heldBack])
            if (_heldBack.Remove(message)) GameModel.PostponedResponses.Release(message);
    }

    protected sealed override void OnVisitEnded()
    {
        _question = null;
        ReleaseMessages();
    }

    /// <param name="response">Nothing, when the command had no reason to send anything.</param>
    private void End(object question, Response? response, Action<Response>? then)
    {
        if (_question != question) return;
        _question = null;
        if (response is not { Success: true }) ReleaseMessages();
        if (response != null) then?.Invoke(response);
        if (Visible) OnAskingChanged();
    }
}
