using VantorGames.Core.UI.Screens;

namespace VantorGames.Core.UI;

/// <summary>One dialog is shown at a time; those of the game itself wait for their turn.</summary>
public sealed partial class ScreenManager
{
    /// <summary>The canvas that dialogs lie on.</summary>
    public const int DialogOrder = 10;

    // A dialog may cover a form that has come over another one. The last of them comes back first.
    private readonly List<AScreen> _coveredForms = [];

    public AScreen? CurrentDialog { get; private set; }
    public AScreen? PreviousDialog { get; private set; }
    public ScreenType CurrentDialogType => CurrentDialog?.Type ?? ScreenType.None;
    public ScreenType PreviousDialogType => PreviousDialog?.Type ?? ScreenType.None;
    public List<PopupQueueEntry> PopupQueue { get; } = [];

    public AScreen<T>? GetDialogue<T>(ScreenType type) where T : IScreenProperties =>
        (PreviousDialog?.Type == type ? PreviousDialog : _screenPool.GetScreen(type, ScreenPosition.Default)) as AScreen<T>;

    public AScreen<T>? OpenDialog<T>(ScreenType type, T properties, PopupType popupType, bool hideChat = true, bool stopVoice = true)
        where T : IScreenProperties
    {
        if (ReportIfMissing("dialog", type)) return null;
        PreviousDialog = CurrentDialog;
        Cleanup(hideChat, stopVoice);
        var dialog = GetDialogue<T>(type);
        _coveredForms.RemoveAll(form => form.Type == type);
        if (CurrentDialog != null && CurrentDialog.Type != type)
        {
            if (CurrentDialog.ComesBack) _coveredForms.Add(CurrentDialog);
            CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: true);
        }
        if (dialog == null)
        {
            Log.Error($"Could not open dialog of type {type}");
            return null;
        }
        ScreenHelper.PrepareScreen(dialog);
        if (!dialog.CanOpen) return dialog;
        IsLoading = true;
        PreviousDialog?.OnUnfocusScreen();
        CurrentDialog = dialog;
        dialog.Bind(properties);
        dialog.IsSubscreen = false;
        dialog.PopupType = popupType;
        ScreenHelper.SetUpScreen(dialog, ScreenPosition.Default);
        return dialog;
    }

    /// <summary>Opens the dialog now, or, when it can wait, as soon as nothing is in its way.</summary>
    public AScreen<T>? OpenOrQueueDialog<T>(ScreenType type, T properties, PopupType popupType, bool hideChat = true, bool stopVoice = true)
        where T : IScreenProperties
    {
        if (popupType == PopupType.None)
        {
            Log.Warning($"PopupType of a dialog should never be {popupType}. PopupType for {type} will be converted to {PopupType.Automatic}");
            popupType = PopupType.Automatic;
        }
        if (popupType != PopupType.Queueable) return OpenDialog(type, properties, popupType, hideChat, stopVoice);
        PopupQueue.Add(new(type, popupType, () => OpenDialog(type, properties, popupType, hideChat, stopVoice)));
        TryOpenNextPopup();
        return null;
    }

    public bool CanOpenQueueablePopup() =>
        CurrentDialog is null or { PopupType: PopupType.UserTriggered } && CurrentScreen is not { KeepsPopupsWaiting: true };

    public bool TryOpenNextPopup()
    {
        while (PopupQueue.Count > 0 && CanOpenQueueablePopup())
        {
            var head = PopupQueue[0];
            if (head.ShowAction() is { CanOpen: true }) return true;
            // What cannot open must not keep the others waiting.
            PopupQueue.Remove(head);
        }
        return false;
    }

    public void CloseCurrentDialog(bool callRefocus = true, bool isOpeningNewDialog = false)
    {
        if (CurrentDialog is not { CanClose: true } dialog) return;
        if (dialog.StopVoiceOnClose) StopVoice?.Invoke();
        dialog.CloseSubscreens();
        ScreenHelper.CloseScreen(dialog);
        if (dialog.PopupType == PopupType.Queueable && !isOpeningNewDialog && PopupQueue.Count > 0) PopupQueue.RemoveAt(0);
        PreviousDialog = dialog;
        IsLoading = false;
        CurrentDialog = null;
        foreach (var child in _container.Children)
        {
            if (child.Get<AScreen>() is not { IsDialog: true, Visible: true } below) continue;
            CurrentDialog = below;
            below.OnRefocusScreen();
            return;
        }
        if (isOpeningNewDialog || TryOpenNextPopup()) return;
        if (_coveredForms is [.., var form]) form.OpenAnew();
        else if (callRefocus) ScreenHelper.RefocusScreen(CurrentScreen);
    }

    /// <summary>Nothing that waits is shown any more.</summary>
    public void DropWaitingDialogs()
    {
        PopupQueue.Clear();
        _coveredForms.Clear();
    }

    /// <summary>This form has done its work behind the dialog that covers it.</summary>
    internal void DropCovered(AScreen form) => _coveredForms.Remove(form);

    /// <summary>A dialog is about to be shown; there is never more than one.</summary>
    internal void BecomeCurrentDialog(AScreen dialog)
    {
        var other = CurrentDialog;
        CurrentDialog = dialog;
        if (other == null || other == dialog) return;
        Log.Error($"Inconsistent dialog state. Trying to open {dialog.GetType().Name} but {other.GetType().Name} is already opened!");
        other.Visible = false;
    }
}
