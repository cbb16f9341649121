using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// Says that nobody answers. It asks again from time to time, and when the player wants it; whoever hears an answer hides it.
/// </summary>
public sealed class ConnectionNotice : Component, IFrameStep
{
    /// <summary>Over everything, also over the first picture of the game.</summary>
    internal const int Order = 110;
    private const double RetrySeconds = 10;
    private const string SilenceTextID = "connection_error_overlay";

    private readonly Paragraph _text = new(SilenceTextID, 36);
    private readonly WoodButton _again = new("connection_retry", Sign.Renew);
    private Action? _retry;

    public ConnectionNotice()
    {
        Node.Add(new CanvasOrder { Order = Order });
        Node.Add(new Image { Color = Veil.Color(0.55f), TakesHits = true });
        this.Fill().With(new Board(
            new Icon(Sign.Warning, 110).At(50, 52), _text.At(190, 50, 710, 120),
            _again.At(289, 184, 370, 100).OnClick(TryAgain)).Sized(948, 320)).Hidden();
    }

    /// <param name="retry">What has to be repeated as a whole; without it any answer will do.</param>
    /// <param name="outcome">What has gone wrong, when that is known.</param>
    public void Show(Action? retry, WebOutcome? outcome)
    {
        _text.TextID = outcome switch
        {
            WebOutcome.Untrusted => "connection_error_untrusted",
            WebOutcome.Unusable => "connection_error_unusable",
            null when Node.ActiveSelf => _text.TextID,
            _ => SilenceTextID,
        };
        _retry ??= retry;
        _again.Interactable = true;
        Node.SetActive(true);
    }

    public void Hide()
    {
        _retry = null;
        Node.SetActive(false);
    }

    public void Frame()
    {
        var keys = GameLoop.Current.Input;
        if (!keys.WentDown(Key.Return) || InputHandler.IsAltHeld) return;
        // The screen below acts when the key comes up.
        keys.Take(Key.Return);
        if (_again.IsInteractable) TryAgain();
    }

    protected override void OnShown() => Run(AskFromTimeToTime());

    private IEnumerator<Wait> AskFromTimeToTime()
    {
        while (true)
        {
            yield return Wait.RealSeconds(RetrySeconds);
            TryAgain();
        }
    }

    private void TryAgain()
    {
        _again.Interactable = false;
        if (_retry != null) _retry();
        else if (GameModelManager.CurrentGameModel.Server.IsConnected) new PollRequest().Execute();
        else new GetServerVersionRequest().Execute();
    }
}
