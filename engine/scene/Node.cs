namespace VantorGames.Engine.Scene;

/// <summary>
/// An object of the scene: a rectangle with components and children. It can be built and changed before it enters a scene;
/// once destroyed it tests as <see cref="IsGone"/> and ignores whatever is still done to it.
/// </summary>
public sealed partial class Node
{
    private List<Component> _components = [];
    private readonly List<Node> _children = [];

    public Node(params Node[] children) : this(null, children) { }

    internal Node(Component? component, params Node[] children)
    {
        Rect = new LayoutRect(this);
        if (component != null) _components.Add(component);
        foreach (var child in children) AddChild(child);
    }

    public string Name { get => field ?? (_components.Count > 0 ? _components[0].GetType().Name : "node"); set; }
    /// <summary>For the log: the names from the root down to this object.</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";
    public LayoutRect Rect { get; }
    public GameScene? Scene { get; private set; }
    public bool IsGone { get; private set; }
    public IReadOnlyList<Component> Components => _components;

    public bool ActiveSelf { get; private set; } = true;
    public bool ActiveInTree => ActiveSelf && (Parent?.ActiveInTree ?? true);

    public void SetActive(bool active)
    {
        if (active == ActiveSelf || IsGone) return;
        ActiveSelf = active;
        UpdateShown();
        if (active) Redraw();
        else Parent?.Vacate(this);
        Parent?.Rect.MarkLayout();
    }

    /// <summary>Puts one more component on this object.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.PutOn(this);
        _components.Add(component);
        if (Scene != null)
        {
            component.Create();
            component.UpdateShown();
        }
        Redraw();
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The nearest one on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node != null; node = node.Parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first one on this object or below it; hidden children are passed over unless asked for.</summary>
    public T? GetBelow<T>(bool hidden = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if ((hidden || child.ActiveSelf) && child.GetBelow<T>(hidden) is { } found) return found;
        return null;
    }

    public List<T> GetAllBelow<T>(bool hidden = false) where T : class
    {
        List<T> found = [];
        Collect(this);
        return found;

        void Collect(Node node)
        {
            if (!hidden && !node.ActiveSelf) return;
            foreach (var component in node._components)
                if (component is T match) found.Add(match);
            foreach (var child in node._children) Collect(child);
        }
    }

    /// <summary>Takes effect at the end of the frame for the screen, and at once for everybody who holds a reference.</summary>
    public void Destroy()
    {
        if (IsGone) return;
        var parent = Parent;
        Disappear();
        parent?.Remove(this);
    }

    /// <summary>Destroys one component; the object stays.</summary>
    public void Destroy(Component component)
    {
        if (component.Node != this || component.IsGone) return;
        // A new list, since a component may end itself in a hook while the old one is gone through.
        _components = [.. _components.Where(other => other != component)];
        component.Destroy();
        Redraw();
    }

    public void DestroyChildren()
    {
        for (int i = _children.Count - 1; i >= 0; i--) _children[i].Destroy();
    }

    private void Disappear()
    {
        MarkGone();
        End();
    }

    // All below is gone before the first hook runs, so hooks can change nothing any more.
    private void MarkGone()
    {
        IsGone = true;
        foreach (var child in _children) child.MarkGone();
    }

    private void End()
    {
        foreach (var child in _children) child.End();
        foreach (var component in _components) component.Destroy();
        Scene = null;
    }

    internal void Enter(GameScene? scene)
    {
        if (scene == null)
        {
            LeaveAll();
            UpdateShown();
            return;
        }
        scene.BeginCreation();
        CreateAll(scene);
        scene.EndCreation(this);
    }

    private void CreateAll(GameScene scene)
    {
        Scene = scene;
        var components = _components;
        for (int i = 0; i < components.Count; i++) components[i].Create();
        for (int i = 0; i < _children.Count; i++) _children[i].CreateAll(scene);
    }

    private void LeaveAll()
    {
        Scene = null;
        foreach (var child in _children) child.LeaveAll();
    }

    internal void UpdateShown()
    {
        var components = _components;
        for (int i = 0; i < components.Count; i++) components[i].UpdateShown();
        for (int i = 0; i < _children.Count; i++) _children[i].UpdateShown();
    }
}
