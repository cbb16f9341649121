/*
 * Fills a dialog from its Properties at each opening and turns clicks and Return into the
 * callbacks they carry. OnOpenScreen sets the widgets anew, since one screen serves one dialog
 * after another. Frame then keeps the countdown current and lets the base read the keys. The OK,
 * cancel and close handlers copy Properties before Close and run the callback after it; only the
 * pointer-down action runs while the dialog is still open.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A message or a question. Everything on it comes from its properties.</summary>
public abstract partial class ADialogScreen<T> : AHZScreen<T> where T : class, IDialogScreenProperties
{
    /// <summary>
    /// The count that the OK text was last drawn with; Frame redraws the text only when SecondsLeft
    /// differs from it.
    /// </summary>
    private long _secondsLeft;

    public override ScreenType Type => ScreenType.Dialog;
    /// <summary>
    /// Also true while Properties is null, so a screen without any can still be closed.
    /// </summary>
    public override bool CanClose => Properties is not { PreventClosing: true };

    /// <summary>A short notice.</summary>
    public static void Open(string titleTextID, string contentTextID, PopupType popupType = PopupType.UserTriggered, Action? okAction = null,
        Action? cancelAction = null, bool forceShowCancelButton = false, string[]? contentTextValues = null) =>
            new OpenDialogAction(new DialogScreenProperties
            {
                TitelTextID = titleTextID, ContentTextID = contentTextID, ContentTextValues = contentTextValues,
                OKAction = okAction, CancelAction = cancelAction, ForceShowCancelButton = forceShowCancelButton
            }, popupType).Execute();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        if (Properties == null)
        {
            Close();
            return;
        }
        Show(_titleText.Text, Properties.Title, Properties.TitelTextID, Properties.TitelTextValues);
        Show(_contentText, Properties.Message, Properties.ContentTextID, Properties.ContentTextValues);
        _cancelButton.TextID = Properties.CancelTextID is { Length: > 0 } textID ? textID : "cancel";
        // Hidden only if both cancel actions are missing and nobody forces it; a
        // CancelWithToggleAction alone is enough to show it.
        _cancelButton.Shown = Properties is not { CancelAction: null, CancelWithToggleAction: null, ForceShowCancelButton: false };
        _dialog.CanClose = !Properties.PreventClosing;
        _toggle.TextID = Properties.ToggleTextID ?? "";
        _toggleRow.Shown = !string.IsNullOrEmpty(Properties.ToggleTextID);
        // The box starts unchecked at each opening, which is why OkayOnlyIfToggleOn can simply
        // turn OK off in the next step.
        _toggle.SetIsOnSilently(false);
        _okButton.Interactable = !Properties.OkayOnlyIfToggleOn;
        (_okButton.Shown, _okButton.Price, _okButton.Destroys) = (!Properties.NoOkButton, Properties.Price, Properties.Destroys);
        // A second quick Return was meant for what has led here, and agrees to no price.
        if (GameLoop.Current.Focus.IsVisible || !Properties.Price.IsFree || SecondsLeft > 0) _okButton.HoldKeys();
        // Has to follow the setting of the cancel button's Shown, because the choice of sign looks
        // at whether that button is active.
        ShowSubject();
        ShowOkText();
        Properties.AfterOpenAction?.Invoke();
    }

    /// <summary>
    /// Coming back from under another dialog fills everything again: the box loses its check and
    /// AfterOpenAction runs once more.
    /// </summary>
    public override void OnRefocusScreen() => OnOpenScreen();

    public override void OnCloseScreen()
    {
        _titleText.Text.TextID = _contentText.TextID = "";
        // OnCloseClicked leaves the action out when this flag is set, so it does not run twice.
        if (Properties is { AlwaysCallCloseAction: true }) Properties.CloseAction?.Invoke();
    }

    public override void OnCloseClicked()
    {
        if (!CanClose || ScreenManager.CurrentDialog != this) return;
        // The next dialog that waits may open on this very screen.
        var properties = Properties;
        Close();
        if (properties is { AlwaysCallCloseAction: false }) properties.CloseAction?.Invoke();
    }

    public override void Frame()
    {
        if (SecondsLeft != _secondsLeft) ShowOkText();
        // Whoever has written his password for this may go on pressing Return.
        if (Properties.Destroys && ScreenManager.Instance is { IsStillWriting: true }) _okButton.HoldKeys();
        // The keys are read in here, so HoldKeys must come before it to count for this same frame.
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (IsConfirmedFor(_okButton)) OnOkClicked();
    }

    /// <summary>
    /// Rounds up and stops at 0: with EndTime 100 and server time 97.7, the 2.3 seconds left give
    /// 3, and 0 comes only once the time is reached.
    /// </summary>
    private long SecondsLeft => Math.Max(0, (long)Math.Ceiling(Properties.EndTime - GameModel.Server.EstimatedServerTime));

    private void OnOkClicked()
    {
        // HandleKeyInput calls this method directly, so the button's state is checked here for
        // Return as well.
        if (!_okButton.IsInteractable) return;
        var (properties, isOn) = (Properties, _toggle.IsOn);
        Close();
        if (properties.OKWithToggleAction != null) properties.OKWithToggleAction(isOn);
        // The keyboard clicks the button without pressing it down.
        else (properties.OKAction ?? properties.OKPointerDownAction)?.Invoke();
    }

    private void OnOkPointerDownClicked()
    {
        if (!_okButton.IsInteractable || Properties.OKPointerDownAction == null) return;
        var properties = Properties;
        properties.OKPointerDownAction();
        // The action may have put another dialog on this screen. Then Properties is a different
        // object, and closing would hit the newcomer.
        if (Properties == properties) Close();
    }

    private void OnCancelClicked()
    {
        var (properties, isOn) = (Properties, _toggle.IsOn);
        Close();
        if (properties.CancelWithToggleAction != null) properties.CancelWithToggleAction(isOn);
        else properties.CancelAction?.Invoke();
    }

    private void OnToggleChanged(bool isOn)
    {
        if (Properties.OkayOnlyIfToggleOn) _okButton.Interactable = isOn;
    }

    private void ShowSubject()
    {
        // Without a picture, the dialog's own sign wins, then Warning for what destroys, then Help
        // if there is a cancel button, else Info. A plain notice with only OK thus gets Info.
        if (Properties.Picture is { } picture) _picture.Thing.Sprite = picture;
        else _picture.Sign = Properties.Sign ?? (Properties.Destroys ? Sign.Warning : _cancelButton.Node.ActiveSelf ? Sign.Help : Sign.Info);
    }

    /// <summary>Until a time is over, the button counts down to it.</summary>
    private void ShowOkText()
    {
        // Stored before drawing; otherwise Frame would see a difference and redraw in every frame.
        _secondsLeft = SecondsLeft;
        if (_secondsLeft > 0) _okButton.Show("nav_mushroom_time_hint", TimeLocaHelper.LocalizeDuration(_secondsLeft));
        else _okButton.Show(Properties.OkTextID is { Length: > 0 } textID ? textID : "ok", Properties.OkTextValues);
    }

    /// <summary>
    /// Plain text wins over the id. The id is set first, and emptied for plain text, so that Text
    /// is written last.
    /// </summary>
    private static void Show(LocaText label, string? text, string? textID, string[]? values)
    {
        bool isPlain = !string.IsNullOrEmpty(text);
        label.Values = values == null ? null : [values];
        label.TextID = isPlain ? "" : textID ?? "";
        if (isPlain) label.Text = text!;
    }
}

/// <summary>
/// Adds nothing of its own; it binds the dialog to the plain properties that Open fills in.
/// </summary>
public sealed class DialogScreen : ADialogScreen<DialogScreenProperties>;
