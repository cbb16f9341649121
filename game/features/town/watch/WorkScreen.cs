/*
 * Shows the hero on duty, counts the shift down and hands over to the wages when it ends. Frame
 * drives the countdown and, once the time is up, calls TryFinishWork, which asks the server to
 * close the shift. A success sets WorkFinished, and UpdateState then swaps the progress bar and
 * cancel button for the wages and the OK button. Cancelling goes through a dialog to StopWork and
 * its own request. WorkFinished lives in the game model and outlasts this screen, while _isRefused
 * is reset on each opening.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero guards the town until his shift ends, and is paid then.</summary>
public sealed class WorkScreen : AHZScreen<NullScreenProperties>
{
    private const float FootTop = 1150;

    private readonly GuardOnDuty _hero = new(780);
    private readonly Paragraph _text = new("", 34);
    private readonly WorkProgress _progress = new();
    private readonly WoodButton _cancel = new("work_cancel", Sign.Back);
    private readonly MainButton _ok = new("ok");
    /// <summary>
    /// Set when the server has turned down the request to finish. It stops TryFinishWork from
    /// asking again each frame and lets the player cancel although the time is up.
    /// </summary>
    private bool _isRefused;

    private Backdrop _scene = null!;

    public override ScreenType Type => ScreenType.Work;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => "cityguard_snore";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Place];

    /// <summary>The wall at night, or by day.</summary>
    private ContentIdentifier Place => ContentIdentifierHelper.GetIdentifier(BackgroundType.Work,
        GameModel.Server.GetDaytime(eventOverride: true) == Daytime.Night ? 0 : 1);

    private GameStateMachine State => GameModel.GameStateMachine;
    /// <summary>Who has hesitated until his shift was over has earned his wages.</summary>
    private bool CanLeave => State.WorkState == WorkState.Working && (_isRefused || !State.ActionHasEnded);

    protected override Node BuildLayout() => new Stage(
        _scene = new Backdrop(),
        _hero.At(StageGrid.Middle - _hero.Rect.Width / 2, (ScreenManager.IsPortrait ? 1090 : 1160) - _hero.Rect.Height).WithScene(FootTop),
        new Signboard(Sign.Guard, "work_title"), new ExitButton(),
        new Board(
            _text.At(56, 44, 1478, 160), _progress.At(50, 138, 1000, 58),
            _cancel.At(1160, 120, 384, 100).OnClick(AskToCancel), _ok.At(1160, 65, 384, 120).OnClick(TakeWages))
            .At(765, FootTop, 1590, 250).WithScene(FootTop));

    protected override void LayOutUpright(Node stage)
    {
        const float inset = 50, inner = Upright.Pane - 2 * inset;
        stage.GetBelow<Board>()!.AboveBar(1068);
        _text.At(inset, 26, inner, 168);
        _progress.At(inset, 138, inner, 58);
        _cancel.At(inset, 206, inner, 100);
        _ok.At(inset, 190, inner, 120);
    }

    protected override void RegisterEvents() => Listen(State, UpdateState);
    protected override void UnregisterEvents() { }

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    public override void OnOpenScreen()
    {
        _isRefused = false;
        // Who has not stayed to count the wages of the shift before has them all the same.
        if (State.WorkState == WorkState.Working) State.WorkFinished = false;
        // Without this a reopened screen could keep the old bar and text until the next second.
        _progress.Init();
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Place);
        _hero.Show(GameModel.Players.Own);
        UpdateState();
    }

    public override void Frame()
    {
        base.Frame();
        if (State.WorkState != WorkState.Working) return;
        _progress.UpdateWorking(GameModel);
        // Checked each frame, because the button has to lock at the moment the shift runs out.
        _cancel.Interactable = CanLeave;
        // Runs each frame until WorkState changes; TryFinishWork itself sees to it that only one
        // request is under way.
        if (State.ActionHasEnded) TryFinishWork();
    }

    protected override void HandleKeyInput()
    {
        if (State.WorkFinished && IsConfirmed) TakeWages();
    }

    private void UpdateState()
    {
        bool isWorking = State.WorkState == WorkState.Working;
        // Cancel and OK overlap on the board, so only one of them may be shown.
        _progress.Shown = _cancel.Shown = isWorking;
        _ok.Shown = !isWorking;
        // The text box reaches down behind the progress bar, so the text keeps to the top while
        // the bar is there and moves to the middle afterwards.
        _text.VerticalAlign = isWorking ? VerticalAlign.Top : VerticalAlign.Middle;
        _hero.IsOnDuty = isWorking;
        if (isWorking) _text.TextID = "working_text";
        else if (State.WorkFinished)
        {
            string wages = ResourceLocaHelper.LocalizeCoinsIconFirst(State.WorkReward, showSilver: true);
            if (GameModel.Tavern.IsGoldEvent)
                wages += $"\n({LocaProvider.Localize("event_bonus_incl", $"{SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Gold)}")})";
            // One line of values with a single entry: the wages, with the event bonus already
            // appended.
            _text.Values = [[wages]];
            _text.TextID = "work_finished_text";
        }
    }

    private void TryFinishWork()
    {
        // The question of an earlier visit may still be on its way.
        bool isAsked = IsAsking || ARequest.Requests.Any(static request => request is PlayerWorkFinishedRequest);
        if (!isAsked && !_isRefused && !GameModel.Server.HasMissedReply)
            Ask(new PlayerWorkFinishedRequest { ResponseAction = OnWorkFinishedResponse });
    }

    private void OnWorkFinishedResponse(Response response)
    {
        // Whoever got no answer asks again when the connection is back; a refusal stands.
        _isRefused = response is { Success: false, IsLost: false };
        if (!response.Success) return;
        // Has to precede UpdateState, which writes the wages only if this is set and WorkState is
        // no longer Working.
        State.WorkFinished = true;
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        UpdateState();
    }

    private void TakeWages()
    {
        // Only the flight of coins happens here; no request is sent. Without finished work the
        // button merely closes the screen.
        if (State.WorkFinished) Flight.Reward(Sign.Gold, _ok, pieces: 8);
        State.WorkFinished = false;
        OnCloseClicked();
    }

    private void AskToCancel() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "work_dialog_title", ContentTextID = "work_cancel_text", OkTextID = "yes", CancelTextID = "no", Destroys = true,
        Sign = Sign.Guard,
        ForceShowCancelButton = true, OKAction = StopWork
    }).Execute();

    private void StopWork()
    {
        // Asked again because the shift may have ended while the dialog was open. Then the wages
        // are due, and no stop request goes out.
        if (CanLeave) Ask(new PlayerWorkStopRequest { ResponseAction = OnWorkStopResponse });
    }

    private void OnWorkStopResponse(Response response)
    {
        if (response.Success) Close();
    }
}
