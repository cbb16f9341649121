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
    /// <summary>Tab and the arrows choose within this object; everywhere when there is none.</summary>
    public Node? Area { get; set; }
    public bool MovesByKeys { get; set; } = true;
    /// <summary>Drawn round what the keyboard has chosen. The look supplies it.</summary>
    public Node? Ring { get; set; }
    /// <summary>How far outside the ring runs.</summary>
    public float RingDistance { get; set; } = 8;

    public void Select(IFocusTarget? target)
    {
        if (target == Selected) return;
        var before = Selected;
        Selected = target;
        if (before is { Node.IsGone: false }) before.OnDeselect();
        if (Selected == target) target?.OnSelect();
    }

    /// <summary>Chooses the next one in reading order, and after the last the first.</summary>
    public void SelectNext(bool backwards = false)
    {
        var targets = Targets(Area);
        if (targets.Count == 0) return;
        int at = Selected == null ? -1 : targets.IndexOf(Selected), step = backwards ? -1 : 1;
        if (at < 0) at = backwards ? 0 : -1;
        Show(targets[(at + step + targets.Count) % targets.Count]);
    }

    /// <summary>Chooses the nearest one in a direction; false when there is none.</summary>
    public bool SelectTowards(Vector2 direction)
    {
        if (Selected == null || FindTowards(Selected, direction) is not { } target) return false;
        Show(target);
        return true;
    }

    public IFocusTarget? FindTowards(IFocusTarget from, Vector2 direction)
    {
        var start = Middle(from);
        IFocusTarget? nearest = null;
        float least = float.MaxValue;
        foreach (var target in Targets(Area))
        {
            var way = Middle(target) - start;
            float along = Vector2.Dot(way, direction), across = (way - along * direction).Length();
            // What lies more to the side than ahead belongs to another direction.
            if (target == from || along < 1 || across > along * 2 || along + across * 2 >= least) continue;
            (nearest, least) = (target, along + across * 2);
        }
        return nearest;
    }

    internal void Dispatch(GameLoop loop)
    {
        if (Selected is { } selected && (selected.Node is { IsGone: true } or { ActiveInTree: false } || !selected.TakesFocus)) Select(null);
        var inputs = loop.Input.Frame;
        for (int i = 0; i < inputs.Count; i++)
        {
            try
            {
                Dispatch(inputs[i]);
            }
            catch (Exception error)
            {
                Faults.Report(error, Selected?.Node);
            }
        }
    }

    internal void SelectPressed(Node? pressed)
    {
        IsVisible = false;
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
        bool isShown = IsVisible && Selected is { Node.IsGone: false };
        ring.SetActive(isShown);
        if (!isShown) return;
        var (rect, size) = (Selected!.Node.Rect, Selected.Node.Rect.Size);
        ring.SetParent(root);
        ring.Rect.SizeDelta = size + new Vector2(2 * RingDistance);
        ring.Rect.Position = rect.LocalToWorld(rect.Center);
    }

    private void Dispatch(RawInput input)
    {
        switch (input)
        {
            case RawInput.Typed typed: Selected?.OnText(typed.Text); break;
            case RawInput.Composing composing: Selected?.OnComposing(composing.Text, composing.Caret); break;
            case RawInput.KeyDown key when Selected?.OnKey(key) != true && MovesByKeys: Move(key); break;
        }
    }

    private void Move(RawInput.KeyDown key)
    {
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

    private static List<IFocusTarget> Targets(Node? area) => InReadingOrder(area.Alive() ?? GameLoop.Current.Scene.Root).Targets;

    /// <summary>Row by row from the top left. What lies in one part of the screen stays together.</summary>
    private static Part InReadingOrder(Node node)
    {
        List<IFocusTarget> targets = node.Get<IFocusTarget>() is { TakesFocus: true } own ? [own] : [];
        List<Part> parts = [.. node.Children.Where(child => child.ActiveSelf).Select(InReadingOrder).Where(part => part.Targets.Count > 0).OrderByDescending(part => part.Top)];
        while (parts.Count > 0)
        {
            // What reaches beside the uppermost part belongs to its row.
            float foot = parts[0].Bottom;
            var row = parts.FindAll(part => part.Middle > foot);
            parts.RemoveAll(row.Contains);
            foreach (var part in row.OrderBy(part => part.Left)) targets.AddRange(part.Targets);
        }
        return new(targets);
    }

    private sealed record Part(List<IFocusTarget> Targets)
    {
        public float Left { get; } = Targets.Count == 0 ? 0 : Targets.Min(target => Middle(target).X);
        public float Top { get; } = Targets.Count == 0 ? 0 : Targets.Max(target => target.Node.Rect.LocalToWorld(target.Node.Rect.Max).Y);
        public float Bottom { get; } = Targets.Count == 0 ? 0 : Targets.Min(target => target.Node.Rect.LocalToWorld(target.Node.Rect.Min).Y);
        public float Middle => (Top + Bottom) / 2;
    }

    private static Vector2 Middle(IFocusTarget target) => target.Node.Rect.LocalToWorld(target.Node.Rect.Center);
}
