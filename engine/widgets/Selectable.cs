namespace VantorGames.Engine.Widgets;

public enum WidgetState { Normal = 0, Highlighted = 1, Pressed = 2, Selected = 3, Disabled = 4 }

/// <summary>How a widget shows its state.</summary>
public enum Transition { None = 0, Tint = 1, SpriteSwap = 2, Custom = 3 }

/// <summary>Base of everything that can be pressed or chosen: it knows its state and shows it.</summary>
public abstract class Selectable : Component, IHitArea, IPointerOver, IPointerPress, IFocusTarget
{
    private bool _isUnderPointer, _isPressed, _isSelected;

    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            UpdateState();
        }
    } = true;

    /// <summary>Interactable itself, and so are the groups above it.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!Interactable || IsBarred) return false;
            for (var node = Node; node != null; node = node.Parent)
                if (node.Get<Group>() is { Enabled: true, Interactable: false }) return false;
            return true;
        }
    }

    /// <summary>Pointers meet its whole rectangle; otherwise only the pictures on it that take hits.</summary>
    public bool TakesHits { get; set; } = true;
    public Transition Transition { get; set; } = Transition.Tint;
    public StateColors Colors { get; set; } = new();
    public StateSprites Sprites { get; set; } = new();
    /// <summary>What shows the state: the picture of its own object, unless another one is set.</summary>
    public Graphic? Target { get => field ??= Node.Get<Graphic>(); set; }
    public WidgetState State { get; private set; }

    public virtual bool TakesFocus => IsShown && IsInteractable;

    /// <summary>The widget has a reason of its own not to be pressed.</summary>
    protected virtual bool IsBarred => false;

    public virtual bool IsHit(Vector2 worldPoint) => TakesHits && Rect.Contains(worldPoint);

    public virtual void OnPointerEnter(PointerEvent pointer) => Note(ref _isUnderPointer, true);
    public virtual void OnPointerExit(PointerEvent pointer) => Note(ref _isUnderPointer, false);
    public virtual void OnPointerDown(PointerEvent pointer) => Note(ref _isPressed, pointer.Button == PointerButton.Left);
    public virtual void OnPointerUp(PointerEvent pointer) => Note(ref _isPressed, false);
    public virtual void OnSelect() => Note(ref _isSelected, true);
    public virtual void OnDeselect() => Note(ref _isSelected, false);
    public virtual bool OnKey(RawInput.KeyDown key) => false;

    /// <summary>The state has changed, or whether it is interactable. <paramref name="atOnce"/>: without any fading.</summary>
    protected virtual void OnStateChanged(WidgetState state, bool atOnce)
    {
        if (Transition == Transition.Tint) Target?.FadeTint(Colors.For(state), atOnce ? 0 : Colors.FadeSeconds);
        else if (Transition == Transition.SpriteSwap && Target is Image image) image.OverrideSprite = Sprites.For(state);
    }

    protected override void OnShown() => UpdateState(atOnce: true);

    protected override void OnHidden() => _isUnderPointer = _isPressed = _isSelected = false;

    protected internal void UpdateState(bool atOnce = false)
    {
        if (!IsShown) return;
        State = !IsInteractable ? WidgetState.Disabled
            : _isPressed ? WidgetState.Pressed
            : _isUnderPointer ? WidgetState.Highlighted
            : _isSelected ? WidgetState.Selected
            : WidgetState.Normal;
        OnStateChanged(State, atOnce);
    }

    private void Note(ref bool fact, bool value)
    {
        if (fact == value) return;
        fact = value;
        UpdateState();
    }
}
