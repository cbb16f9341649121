using VantorGames.Core.Commands;
using VantorGames.Core.Loca;
using VantorGames.Core.Models;
using VantorGames.Core.UI.Components;
using VantorGames.Core.UI.Screens;

namespace VantorGames.Core.UI;

/// <summary>
/// A screen, a dialog, or a pane inside one. It is built once, hidden when it closes and opened again later;
/// the screen manager calls its steps in a fixed order.
/// </summary>
public abstract partial class AScreen : Component
{
    public const float PortraitScaleFactor = 1.242f;

    private readonly List<(IModel Model, Action Handler)> _heard = [];
    private LocaText[]? _locaTexts;
    private string? _language;

    public abstract ScreenType Type { get; }

    /// <summary>What the screen looks like. Runs once, before anything else.</summary>
    protected abstract Node BuildLayout();

    /// <summary>Leads away from a full screen that closes itself.</summary>
    public Action? OnClose { get; set; }
    public IGameModel? Model { get; set; }
    public PopupType PopupType { get; set; }
    public bool IsSubscreen { get; set; }
    public bool StopVoiceOnClose { get; set; } = true;
    public bool IsDialog => PopupType != PopupType.None;
    /// <summary>It is filled, and <see cref="OnAfterOpenedScreen"/> comes as soon as it is shown.</summary>
    internal bool IsArriving { get; set; }
    /// <summary>It has put texts together, and measured them, in a language that is spoken no more. A new one has to take its place.</summary>
    internal bool IsOutdated => _language != LocaProvider.CurrentLocalization?.Language;
    protected static ScreenManager ScreenManager => ScreenManager.Instance!;

    /// <summary>Runs after a dialog has been closed by its button, or instead of leaving a full screen.</summary>
    public virtual ACommand? AfterCloseClickedAction => null;
    public virtual ScreenTransition Transition => ScreenTransition.None;
    public virtual bool DontSkipFloatingTextOnClose => false;
    public virtual bool CanOpen => true;
    public virtual bool CanClose => true;
    /// <summary>Pop-ups that can wait do so until this full screen is over.</summary>
    public virtual bool KeepsPopupsWaiting => false;
    /// <summary>This dialog stays when another full screen opens behind it.</summary>
    public virtual bool OutlastsScreens => false;
    /// <summary>This dialog is a form, or there is no way on without it: when another one covers it, it opens again after that.</summary>
    public virtual bool ComesBack => false;
    /// <summary>The arrows choose something on this full screen, so they never move the ring of the keyboard; Tab does.</summary>
    public virtual bool KeepsArrows => false;
    /// <summary>Where Tab begins.</summary>
    public virtual Node Entrance => Node;
    /// <summary>A full screen stays, because it has closed something of its own instead.</summary>
    public virtual bool StopScreenClosing => false;

    public abstract void SetKeyMappings();
    protected abstract void RegisterEvents();
    protected abstract void UnregisterEvents();
    public virtual void OnStartScreen() { }
    /// <summary>Fills the screen from its properties and the model.</summary>
    public abstract void OnOpenScreen();
    public virtual void OnClosePanels() { }
    public virtual void OnCloseScreen() { }
    /// <summary>It is on top again.</summary>
    public virtual void OnRefocusScreen() { }
    public virtual void OnUnfocusScreen() { }
    /// <summary>It is there to be seen, a pane as well as a screen.</summary>
    public virtual void OnAfterOpenedScreen() { }
    public virtual void UpdateNavigation() { }
    protected virtual void OnLocalize() { }
    public virtual void OnPlayerLogout() { }

    /// <summary>The player wants it closed, by its button or by the way back. Screens that have something to do first override it.</summary>
    public virtual void OnCloseClicked() => Close();

    /// <summary>Closes this screen, dialog or pane and nothing else. It does nothing when that is gone already.</summary>
    public void Close()
    {
        if (!CanClose) return;
        ScreenManager.DropCovered(this);
        if (ScreenManager.CurrentDialog == this)
        {
            ScreenManager.CloseCurrentDialog();
            AfterCloseClickedAction?.Execute();
        }
        else if (ScreenManager.CurrentScreen == this) OnClose?.Invoke();
        else if (ScreenHelper.GetParentScreen(this) is { } parent) parent.ClosePane(this);
        else if (IsPopup) ScreenManager.CurrentScreen?.ClosePopupscreen();
        else return;
        OnClosePanels();
    }

    /// <summary>Shown with its listeners registered, or hidden without them.</summary>
    public bool Visible
    {
        get => Node.ActiveSelf;
        set
        {
            if (Node.ActiveSelf == value) return;
            if (value && IsDialog) ScreenManager.BecomeCurrentDialog(this);
            if (value) GameLoop.Current.Presenter.ExpectNewScreen();
            Node.SetActive(value);
            if (value) RegisterEvents();
            else EndVisit();
        }
    }

    public void Localize()
    {
        OnLocalize();
        foreach (var text in _locaTexts ??= [.. Node.GetAllBelow<LocaText>(hidden: true)]) text.Localize();
    }

    /// <summary>Opens this screen or dialog once more, as for a player who has left it and comes back.</summary>
    internal abstract void OpenAnew();

    internal void Build()
    {
        _language = LocaProvider.CurrentLocalization?.Language;
        Node.Name = GetType().Name;
        Node.Rect.Stretch();
        Node.SetActive(false);
        var layout = Node.AddChild(BuildLayout());
        if (ScreenManager.IsPortrait) LayOutUpright(layout);
    }

    /// <summary>It is hidden, or about to show something else. What it has waited for does not concern it any more.</summary>
    protected virtual void OnVisitEnded() { }

    /// <summary>For <see cref="RegisterEvents"/>: it ends with the visit by itself.</summary>
    protected void Listen(IModel? model, Action handler)
    {
        if (model == null) return;
        model.Register(handler);
        _heard.Add((model, handler));
    }

    private protected void EndVisit()
    {
        StopListening();
        OnVisitEnded();
    }

    internal void Remove()
    {
        if (Visible) StopListening();
        Node.Destroy();
    }

    private void StopListening()
    {
        UnregisterEvents();
        foreach (var (model, handler) in _heard) model.Unregister(handler);
        _heard.Clear();
    }
}

/// <summary>A screen with the properties it is opened with.</summary>
public abstract class AScreen<T> : AScreen where T : IScreenProperties
{
    public T Properties { get; set; } = default!;

    /// <summary>A screen that is reused while it is shown stops listening to its old subject, and listens to the new one.</summary>
    internal void Bind(T properties)
    {
        if (Visible) EndVisit();
        Properties = properties;
        if (Visible) RegisterEvents();
    }

    internal override void OpenAnew()
    {
        if (IsDialog) ScreenManager.OpenDialog(Type, Properties, PopupType, hideChat: false);
        else ScreenManager.OpenScreen(Type, Properties, hideChat: false);
    }

    public void OnOpenScreen(T properties)
    {
        Properties = properties;
        OnOpenScreen();
    }

    public void OnRefocusScreen(T properties)
    {
        Properties = properties;
        OnRefocusScreen();
    }
}
