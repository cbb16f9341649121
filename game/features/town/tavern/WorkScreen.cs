/*
 * Shows a guard shift, from the countdown to the payment. ShowState switches between the working
 * and the finished view whenever the state machine reports a change, and Frame drives the
 * countdown. When the time is up, Frame asks the server to finish the shift; OnFinished then sets
 * WorkFinished, which TakeWages clears again before closing. Cancelling goes through a dialog and
 * a request of its own.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero guards the town until his shift ends, and is paid then.</summary>
public sealed class WorkScreen : AHZScreen<NullScreenProperties>
{
    private readonly GuardOnDuty _hero = new(720);
    private readonly Paragraph _text = new("", 34);
    private readonly Bar _progress = new Bar(Dye.Leaf).WithEffects(ParticleEffects.Smoke, ParticleEffects.Embers);
    private readonly Note _until = new();
    private readonly WoodButton _cancel = new("work_cancel", Sign.Back);
    private readonly MainButton _ok = new("ok");
    /// <summary>
    /// The seconds last drawn. Real values are never below 0, so -1 forces the first drawing.
    /// </summary>
    private long _shown = -1;
    /// <summary>
    /// Set when the server turns down the finish request. It keeps Frame from asking again until
    /// the screen is reopened.
    /// </summary>
    private bool _isRefused;

    /// <summary>
    /// Assigned in BuildLayout, so it must not be touched before the layout exists.
    /// </summary>
    private Backdrop _scene = null!;

    public override ScreenType Type => ScreenType.Work;
    protected override NavigationSection NavigationSection => NavigationSection.Tavern;
    protected override string AmbientSound => "cityguard_snore";
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Place];

    /// <summary>
    /// Used for preloading and again for fetching the sprite on opening, so both name the same
    /// picture.
    /// </summary>
    private static ContentIdentifier Place => ContentIdentifierHelper.GetIdentifier(BackgroundType.Work, 0);
    private GameStateMachine State => GameModel.GameStateMachine;

    /// <summary>
    /// _cancel and _ok share one spot; ShowState shows just one of them at a time.
    /// </summary>
    protected override Node BuildLayout() => new Stage(
        _scene = new Backdrop(),
        _hero.At(1180, 400),
        new Signboard(Sign.Guard, "work_title"), new CloseButton().OnClick(OnCloseClicked),
        new Board(
            _text.At(56, 34, 1000, 96), _until.ToRight().At(1080, 34, 454, 48), _progress.At(50, 138, 1060, 58),
            _cancel.At(1160, 120, 384, 100).OnClick(AskToCancel), _ok.At(1160, 108, 384, 120).OnClick(TakeWages)).At(765, 1140, 1590, 250));

    protected override void LayOutUpright(Node stage)
    {
        const float inset = 50, inner = Upright.Pane - 2 * inset;
        stage.GetBelow<Board>()!.AboveBar(1068);
        _text.At(inset, 34, inner, 100);
        _progress.At(inset, 140, inner, 58);
        _until.ToLeft().At(inset, 236, 430, 48);
        // Measured from the right: with a width of 384 the button ends where the progress bar
        // ends.
        _cancel.At(inset + inner - 384, 212);
        // Spans the full width across the places of _until and _cancel, which are hidden whenever
        // this button is shown.
        _ok.At(inset, 190, inner, 120);
    }

    protected override void RegisterEvents() => State.Register(ShowState);
    protected override void UnregisterEvents() => State.Unregister(ShowState);

    protected override void SetBottomContent(FramePanel framePanel) => TavernBar.Fill(framePanel, this);

    /// <summary>
    /// Clears what the last visit left behind first, so that a refused finish may be asked for
    /// again and the countdown is redrawn even if the seconds are the same.
    /// </summary>
    public override void OnOpenScreen()
    {
        (_isRefused, _shown) = (false, -1);
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Place);
        _hero.Show(GameModel.Players.Own);
        ShowState();
    }

    public override void Frame()
    {
        base.Frame();
        if (State.WorkState != WorkState.Working) return;
        ShowProgress();
        // This condition stays true frame after frame once the time is up, so IsAsking holds back
        // a second request while one is under way.
        if (State.ActionHasEnded && !IsAsking && !_isRefused) Ask(new PlayerWorkFinishedRequest { ResponseAction = OnFinished });
    }

    protected override void HandleKeyInput()
    {
        if (State.WorkFinished && IsConfirmed) TakeWages();
    }

    /// <summary>
    /// Working goes before finished. If neither holds, _ok is shown and the text stays as it was.
    /// </summary>
    private void ShowState()
    {
        bool isWorking = State.WorkState == WorkState.Working;
        foreach (var part in new Component[] { _progress, _until, _cancel }) part.Shown = isWorking;
        _ok.Shown = !isWorking;
        _hero.IsOnDuty = isWorking;
        if (isWorking) _text.TextID = "working_text";
        else if (State.WorkFinished)
        {
            string wages = ResourceLocaHelper.LocalizeCoinsIconFirst(State.WorkReward, showSilver: true);
            if (GameModel.Tavern.IsGoldEvent)
                wages += $"\n({LocaProvider.Localize("event_bonus_incl", $"{SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Gold)}")})";
            _text.Values = [[wages]];
            _text.TextID = "work_finished_text";
        }
    }

    private void ShowProgress()
    {
        // Fractions are cut and overdue time counts as 0, so the labels are rebuilt only when a
        // whole second has passed.
        long left = Math.Max(0, (long)State.ActionSecondsLeft), whole = State.ActionEndTime - State.ActionStartTime;
        if (left == _shown) return;
        _shown = left;
        _progress.Text.Text = TimeLocaHelper.LocalizeDuration(left);
        // With 900 of 3600 seconds left the bar stands at 0.75. A shift without length counts as
        // full, which also avoids dividing by zero.
        _progress.Value = whole > 0 ? Math.Clamp(1 - (float)left / whole, 0, 1) : 1;
        _until.Values = [[TimeLocaHelper.LocalizeWorkTime(Server.UnixTimeStampToDateTime(State.ActionEndTime + GameModel.Server.ServerTimeDelta))]];
        _until.TextID = "work_arrives";
    }

    private void OnFinished(Response response)
    {
        // Whoever got no answer asks again; a refusal stands.
        _isRefused = response is { Success: false, IsLost: false };
        if (!response.Success) return;
        // Has to be set before ShowState, which reads it to choose the wages text.
        State.WorkFinished = true;
        SoundPlayer.LoadAndPlay(SoundPaths.Jingle, SoundType.Effect);
        ShowState();
    }

    /// <summary>
    /// Reached by the button or the confirm key. The button also shows when no shift has finished,
    /// so the gold flies only if WorkFinished is set; the flag is then cleared so that the same
    /// wages are not celebrated twice.
    /// </summary>
    private void TakeWages()
    {
        if (State.WorkFinished) Flight.Reward(Sign.Gold, _ok, pieces: 8);
        State.WorkFinished = false;
        OnCloseClicked();
    }

    private void AskToCancel() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "work_dialog_title", ContentTextID = "work_cancel_text", OkTextID = "yes", CancelTextID = "no", Destroys = true,
        Sign = Sign.Guard,
        ForceShowCancelButton = true, OKAction = Cancel
    }).Execute();

    private void Cancel() => Ask(new PlayerWorkStopRequest
    {
        ResponseAction = response =>
        {
            // After a failure the screen stays open and the shift runs on.
            if (!response.Success) return;
            new SaveActionStateInPrefs().Execute();
            Close();
        }
    });
}
