/*
 * Shows one piece of tutorial in a dialog, with a switch to refuse further tips. OnOpenScreen
 * fills it from Properties, Frame keeps the button's countdown current through ShowOk, and
 * OnCloseClicked runs the action that fits the switch. BuildLayout has to run before OnOpenScreen,
 * since it creates _dialog.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Harnock explains something, once. Whoever knows better need not hear more.</summary>
public sealed class TutorialScreen : AHZScreen<DialogScreenProperties>
{
    private static readonly ContentIdentifier Harnock = new(typeof(Sprite), "portraits/keepers", "harnock");

    private readonly Ribbon _title = new();
    private readonly Paragraph _text = new();
    private readonly Switch _noTips = new("tutorial_no_tips");
    private readonly MainButton _ok = new("ok");
    private readonly Image _teacher = new();
    private readonly PictureFrame _portrait;
    /// <summary>
    /// Null until BuildLayout has run.
    /// </summary>
    private Dialog _dialog = null!;
    /// <summary>
    /// The time that the button shows now. ShowOk never computes less than 0, so -1 forces it to
    /// write the label afresh.
    /// </summary>
    private long _secondsLeft = -1;

    public TutorialScreen() => _portrait = new(_teacher);

    public override ScreenType Type => ScreenType.Tutorial;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => [Harnock];

    protected override Node BuildLayout() =>
        _dialog = Dialog.Small(_title, [new Scroller(_text)], _noTips, _ok.OnClick(OnCloseClicked)).About(_portrait);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        if (Properties == null)
        {
            Close();
            return;
        }
        _teacher.Sprite = ContentManager.GetContent<Sprite>(Harnock);
        // The land passes by behind it, and wants to be seen.
        bool isOnTheRoad = ScreenManager.CurrentScreenType == ScreenType.Adventure;
        _dialog.StandsAside = isOnTheRoad;
        _dialog.CanClose = false;
        _portrait.Shown = !isOnTheRoad;
        Show(_title.Text, Properties.Title, Properties.TitelTextID, Properties.TitelTextValues);
        Show(_text, Properties.Message, Properties.ContentTextID, Properties.ContentTextValues);
        _noTips.SetIsOnSilently(false);
        _secondsLeft = -1;
        ShowOk();
    }

    /// <summary>
    /// Fills everything in again, which also turns the switch off.
    /// </summary>
    public override void OnRefocusScreen() => OnOpenScreen();

    public override void Frame()
    {
        ShowOk();
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmed) OnCloseClicked();
    }

    /// <summary>Whichever way the player closes it, he has read it.</summary>
    public override void OnCloseClicked()
    {
        // Chosen before closing, while Properties and the switch still belong to this tutorial,
        // and invoked only after it, so that the action finds the dialog closed.
        var answer = _noTips.IsOn ? Properties.CancelAction : Properties.OKAction;
        Close();
        _noTips.SetIsOnSilently(false);
        answer?.Invoke();
    }

    /// <summary>Until a time is over, the button counts down to it.</summary>
    private void ShowOk()
    {
        // Rounded up, so 2.3 shows as 3 and zero appears only when the time is really over. An end
        // in the past gives 0.
        long left = Math.Max(0, (long)Math.Ceiling(Properties.EndTime - GameModel.Server.EstimatedServerTime));
        // Called each frame, but the label changes only when the whole number does.
        if (left == _secondsLeft) return;
        _secondsLeft = left;
        if (left > 0) _ok.Show("nav_mushroom_time_hint", TimeLocaHelper.LocalizeDuration(left));
        else _ok.Show(Properties.OkTextID is { Length: > 0 } textID ? textID : "ok", Properties.OkTextValues);
    }

    /// <summary>
    /// Literal text wins over a text ID. The ID is emptied first in that case, and the text set
    /// last; with neither, the label ends up empty.
    /// </summary>
    private static void Show(LocaText label, string? text, string? textID, string[]? values)
    {
        label.Values = values == null ? null : [values];
        label.TextID = string.IsNullOrEmpty(text) ? textID ?? "" : "";
        if (!string.IsNullOrEmpty(text)) label.Text = text;
    }
}
