namespace VantorGames.Engine.Input;

/// <summary>A component that can be chosen, and then hears the keys.</summary>
public interface IFocusTarget
{
    Node Node { get; }
    /// <summary>Tab and the arrows stop here, and a press chooses it.</summary>
    bool TakesFocus { get; }
    void OnSelect();
    void OnDeselect();
    /// <summary>True when it has used the key; otherwise the key may move the focus.</summary>
    bool OnKey(RawInput.KeyDown key);
    /// <summary>Finished text.</summary>
    void OnText(string text) { }
    /// <summary>Text that the input method is still working on.</summary>
    void OnComposing(string text, int caret) { }
}

/// <summary>A press on it leaves the selection where it is, as one on a keyboard must.</summary>
public interface IKeepsFocus;

/// <summary>Brings an object below it into view, as lists do.</summary>
public interface IReveals
{
    void Reveal(Node node);
}

/// <summary>The one component that is selected. It hears the keys first; Tab and the arrows that it leaves choose another one.</summary>
public sealed class Focus
{
    public IFocusTarget? Selected { get; private set; }
    /// <summary>Chosen by the keyboard, so the player has to see where it is.</summary>
    public bool IsVisible { get; private set; }
    /// <summary>The player walks from control to control, so the arrows, Return and Space are meant for those.</summary>
    public bool IsOnControl => IsVisible && Selected != null;
    /// <summary>Tab and the arrows choose within this object; everywhere when there is none.</summary>
    public Node? Area { get; set; }
    /// <summary>Where Tab begins when nothing is chosen.</summary>
    public Node? Entrance { get; set; }
    public bool MovesByKeys { get; set; } = true;
    /// <summary>Outside an area the screen may need the arrows for itself.</summary>
    public bool MovesByArrows { get; set; } = true;
    /// <summary>Drawn round what the keyboard has chosen. The look supplies it.</summary>
    public Node? Ring { get; set; }
    /// <summary>How far outside the ring runs.</summary>
    public float RingDistance { get; set; } = 8;

    public void Select(IFocusTarget? target)
    {
        if (target == Selected) return;
        var before = Selected;
        Selected = target;
        if (before is { Node.IsGone: false }) Faults.Guard(before, static target => target.OnDeselect(), before.Node);
        if (target != null && Selected == target) Faults.Guard(target, static target => target.OnSelect(), target.Node);
    }

    /// <summary>Chooses the next one in reading order, and after the last the first.</summary>
    public void SelectNext(bool backwards = false)
    {
        var targets = FocusOrder.Targets(Area);
        if (targets.Count == 0) return;
        int at = Selected == null ? -1 : targets.IndexOf(Selected), step = backwards ? -1 : 1;
        if (at < 0)
        {
            int entrance = FocusOrder.Targets(Entrance) is [var first, ..] ? Math.Max(0, targets.IndexOf(first)) : 0;
            at = backwards ? entrance : entrance - 1;
        }
        Show(targets[(at + step + targets.Count) % targets.Count]);
    }

    /// <summary>Chooses the nearest one in a direction, when there is one.</summary>
    public void SelectTowards(Vector2 direction)
    {
        if (Selected != null && FocusOrder.Next(Selected, direction, Area) is { } target) Show(target);
    }

    internal void Dispatch(GameLoop loop)
    {
        if (Selected is { } selected && (selected.Node is { IsGone: true } or { ActiveInTree: false } || !selected.TakesFocus)) Select(null);
        var inputs = loop.Input.Frame;
        for (int i = 0; i < inputs.Count; i++)
        {
            Faults.Guard(this, inputs[i], static (focus, input) => focus.Dispatch(input), Selected?.Node);
        }
    }

    internal void SelectPressed(Node? pressed)
    {
        IsVisible = false;
        if (pressed?.GetAbove<IKeepsFocus>() != null) return;
        for (; pressed != null; pressed = pressed.Parent)
        {
            if (pressed.Get<IFocusTarget>() is not { TakesFocus: true } target) continue;
            Select(target);
            return;
        }
        Select(null);
    }

    internal void PlaceRing(Node root)
    {
        if (Ring is not { IsGone: false } ring) return;
        bool isShown = IsVisible && Selected is { Node.IsGone: false } && IsInArea(Selected.Node);
        ring.SetActive(isShown);
        if (!isShown) return;
        var (rect, size) = (Selected!.Node.Rect, Selected.Node.Rect.Size);
        ring.SetParent(root);
        ring.Rect.SizeDelta = size + new Vector2(2 * RingDistance);
        ring.Rect.Position = rect.LocalToWorld(rect.Center);
    }

    /// <summary>What is outside may lie under the area, and its ring would stand on top of it.</summary>
    private bool IsInArea(Node? node) => Area == null || node != null && (node == Area || IsInArea(node.Parent));

    private void Dispatch(RawInput input)
    {
        switch (input)
        {
            case RawInput.Typed typed: Selected?.OnText(typed.Text); break;
            case RawInput.Composing composing: Selected?.OnComposing(composing.Text, composing.Caret); break;
            case RawInput.KeyDown key: Press(key); break;
        }
    }

    /// <summary>A control acts when a key goes down, most screens when it comes up; one press must not do both.</summary>
    private void Press(RawInput.KeyDown key)
    {
        bool isUsed = Selected?.OnKey(key) == true;
        if (isUsed && !key.Modifiers.HasFlag(KeyModifiers.Alt)) GameLoop.Current.Input.Take(key.Key);
        if (!isUsed && MovesByKeys && (key.Modifiers & ~KeyModifiers.Shift) == 0) Move(key);
    }

    /// <summary>The arrows only go on with a walk that Tab has begun. After a click they belong to the screen.</summary>
    private void Move(RawInput.KeyDown key)
    {
        if (key.Key != Key.Tab && !(IsVisible && (MovesByArrows || Area != null))) return;
        switch (key.Key)
        {
            case Key.Tab: SelectNext(backwards: key.Modifiers.HasFlag(KeyModifiers.Shift)); break;
            case Key.Left: SelectTowards(-Vector2.UnitX); break;
            case Key.Right: SelectTowards(Vector2.UnitX); break;
            case Key.Up: SelectTowards(Vector2.UnitY); break;
            case Key.Down: SelectTowards(-Vector2.UnitY); break;
        }
    }

    private void Show(IFocusTarget target)
    {
        IsVisible = true;
        Select(target);
        for (var node = target.Node.Parent; node != null; node = node.Parent) node.Get<IReveals>()?.Reveal(target.Node);
    }
}
