/*
 * Keeps a growing list of signs, of which at most one is chosen. SetActiveEvents stores the
 * owner's two callbacks, fills a sign for each running event and hides the rest. A click and
 * ShowEvent both lead to OnEventIconSelected, which moves the ring and calls one of the callbacks.
 * Refilling or hiding the panel drops the choice without a callback, so the owner must reset its
 * own text.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The events of the world as rows of signs. Its owner tells about the chosen one.</summary>
internal sealed class IngameEventPanel : Grid
{
    private readonly List<IngameEventIcon> _eventIcons = [];
    private Action<string, string, EventIconType>? _onEventSelected;
    private Action? _resetSelectedEvent;

    public IngameEventPanel() => (CellSize, Spacing) = (new(ScreenManager.IsPortrait ? 88 : 96), new(Gap.Sign));

    public static ContentIdentifier EventIconsId => ContentIdentifierHelper.GetIdentifier(typeof(EventIconSprites));

    public IngameEventIcon? CurrentSelectedIcon { get; private set; }
    /// <summary>
    /// Evaluated anew at each loop over it, so it follows what is shown at that time.
    /// </summary>
    public IEnumerable<IngameEventIcon> ActiveEvents => _eventIcons.Where(icon => icon.Node.ActiveSelf);

    /// <summary>Hides itself when nothing runs.</summary>
    /// <param name="onEventSelected">Gets the name, the description and the type.</param>
    public void SetActiveEvents(Action<string, string, EventIconType> onEventSelected, Action resetSelectedEvent)
    {
        (_onEventSelected, _resetSelectedEvent) = (onEventSelected, resetSelectedEvent);
        // The signs are reused, so the chosen one may stand for another event after this.
        DeselectIcon();
        var model = GameModelManager.CurrentGameModel;
        // Until the pictures are loaded the list is empty, and the panel hides.
        var running = ContentManager.GetContent<EventIconSprites>() is { } pictures ? RunningEvents.Of(model, pictures).ToArray() : [];
        for (int i = 0; i < running.Length; i++) CreateNewIconInstance(i).Setup(running[i].Type, running[i].Picture, model.Tavern.SpecialEvent);
        // If five signs exist and two events run, signs 0 and 1 are filled and 2 to 4 are hidden
        // but kept for later.
        for (int i = 0; i < _eventIcons.Count; i++) _eventIcons[i].Shown = i < running.Length;
        SetPanelActive(running.Length > 0);
    }

    public void SetPanelActive(bool active)
    {
        if (Node.ActiveSelf == active) return;
        DeselectIcon();
        Shown = active;
    }

    public void ShowEvent(EventIconType type)
    {
        if (_eventIcons.Find(icon => icon.IconType == type) is { } icon) OnEventIconSelected(icon);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        DeselectIcon();
    }

    /// <summary>Choosing the same again lets go of it.</summary>
    private void OnEventIconSelected(IngameEventIcon icon)
    {
        // Must be read before DeselectIcon sets CurrentSelectedIcon to null, or a second click
        // would never count as one.
        bool isAgain = icon == CurrentSelectedIcon;
        DeselectIcon();
        if (isAgain)
        {
            _resetSelectedEvent?.Invoke();
            return;
        }
        (CurrentSelectedIcon, icon.IsSelected) = (icon, true);
        _onEventSelected?.Invoke(icon.EventName, icon.EventDescription, icon.IconType);
    }

    private void DeselectIcon()
    {
        CurrentSelectedIcon?.IsSelected = false;
        CurrentSelectedIcon = null;
    }

    private IngameEventIcon CreateNewIconInstance(int index)
    {
        // The caller counts up from 0, so a missing index is just the next one and the new sign
        // lands there.
        if (index < _eventIcons.Count) return _eventIcons[index];
        var icon = new IngameEventIcon();
        _eventIcons.Add(icon);
        // Added once, when the sign is made. The handler reads the type and the texts at the
        // click, so reuse needs no new one.
        this.With(icon.OnClick(() => OnEventIconSelected(icon)));
        return icon;
    }
}
