using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>
/// Says that nobody answers, and asks again from time to time; whoever hears an answer hides it. It is only a mark, under which everything
/// can be used as before. While the game starts there is nothing to use yet: then it lies over all, and the player may ask himself.
/// </summary>
public sealed class ConnectionNotice : Component, IFrameStep
{
    /// <summary>Over everything, also over the first picture of the game.</summary>
    internal const int Order = 110;
    private const double RetrySeconds = 10;
    private const string SilenceTextID = "connection_error_overlay";

    private readonly Paragraph _markText = new(SilenceTextID, Sizes.Note) { VerticalAlign = VerticalAlign.Middle }, _text = new(SilenceTextID, 36);
    private readonly WoodButton _again = new("connection_retry", Sign.Renew);
    private readonly Component _mark, _start;
    private Action? _retry;

    public ConnectionNotice()
    {
        Node.Add(new CanvasOrder { Order = Order });
        _mark = new Board(new Icon(Sign.Warning, 76).At(34, 26), _markText.At(130, 14, 640, 100))
            .At(ScreenManager.IsPortrait ? (Upright.Width - 800) / 2 : 940, ScreenManager.IsPortrait ? Upright.TopBar + 8 : 12, 800, 128);
        _mark.Node.Add(new Group { TakesHits = false });
        _start = new Image { Color = Veil.Color(0.55f), TakesHits = true }.Fill().With(new Board(
            new Icon(Sign.Warning, 110).At(50, 52), _text.At(190, 50, 710, 120),
            _again.At(289, 184, 370, 100).OnClick(TryAgain)).Sized(948, 320));
        this.Fill().With(_mark, _start).Hidden();
    }

    /// <param name="retry">The step of the start that has to be repeated as a whole; without it any answer will do.</param>
    /// <param name="outcome">What has gone wrong, when that is known.</param>
    public void Show(Action? retry, WebOutcome? outcome)
    {
        _markText.TextID = _text.TextID = outcome switch
        {
            WebOutcome.Untrusted => "connection_error_untrusted",
            WebOutcome.Unusable => "connection_error_unusable",
            null when Node.ActiveSelf => _text.TextID,
            _ => SilenceTextID,
        };
        _retry ??= retry;
        (_mark.Shown, _start.Shown) = (_retry == null, _retry != null);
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
        if (_retry == null || !keys.WentDown(Key.Return) || InputHandler.IsAltHeld) return;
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
