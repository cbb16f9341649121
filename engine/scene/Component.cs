namespace VantorGames.Engine.Scene;

/// <summary>Has a step each frame while it is shown.</summary>
public interface IFrameStep
{
    void Frame();
}

/// <summary>Has a step each frame after the layout, while it is shown.</summary>
public interface ILateStep
{
    void LateFrame();
}

/// <summary>
/// What an object of the scene can do. A component made on its own brings its own object, so a tree of objects
/// can be written as a tree of components; <see cref="Node.Add{T}(T)"/> puts further ones on the same object.
/// </summary>
public abstract class Component
{
    private Node? _node;
    private List<Routine>? _routines;
    private bool _isCreated, _isDestroyed;

    public Node Node => _node ??= new Node(this);
    public LayoutRect Rect => Node.Rect;
    public bool IsGone => _isDestroyed || _node is { IsGone: true };
    /// <summary>Switched on, and its object is shown in a running scene.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Whether its object is switched on; one whose parent is hidden is not seen all the same.</summary>
    public bool Shown
    {
        get => Node.ActiveSelf;
        set => Node.SetActive(value);
    }

    public bool Enabled
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
            UpdateShown();
        }
    } = true;

    protected static GameClock Clock => GameLoop.Current.Clock;

    public static implicit operator Node(Component component) => component.Node;

    /// <summary>
    /// Once, when its object enters a scene, also when it is hidden; all objects that enter together are created before any starts.
    /// </summary>
    protected virtual void OnCreated() { }
    /// <summary>Once, before the first frame in which it is shown.</summary>
    protected virtual void OnStarted() { }
    protected virtual void OnShown() { }
    protected virtual void OnHidden() { }
    protected virtual void OnDestroyed() { }
    /// <summary>The rectangle has another size than before.</summary>
    protected virtual void OnResized() { }

    /// <summary>What is drawn here has changed.</summary>
    protected void Redraw() => _node?.Redraw();

    /// <summary>The size or the wishes of its object have changed.</summary>
    protected void MarkLayout() => _node?.Rect.MarkLayout();

    /// <summary>Starts work that waits across frames. Hiding or destroying the object ends it; on a hidden object nothing starts.</summary>
    public Routine Run(IEnumerator<Wait> steps)
    {
        var routine = new Routine(this, steps, Clock);
        if (!IsObjectShown)
        {
            routine.Stop();
            return routine;
        }
        (_routines ??= []).Add(routine);
        GameLoop.Current.Add(routine);
        routine.Begin();
        return routine;
    }

    public void StopRoutines()
    {
        if (_routines == null) return;
        foreach (var routine in _routines) routine.Stop();
        _routines.Clear();
    }

    internal void PutOn(Node node)
    {
        if (_node != null) throw new InvalidOperationException($"{GetType().Name} already belongs to {_node.Path}.");
        _node = node;
    }

    internal void Forget(Routine routine) => _routines?.Remove(routine);

    internal bool IsStarted { get; private set; }

    private bool IsObjectShown => _isCreated && !IsGone && Node is { ActiveInTree: true, Scene: not null };

    internal void Create()
    {
        if (_isCreated) return;
        _isCreated = true;
        Guarded(static component => component.OnCreated());
    }

    internal void Start()
    {
        IsStarted = true;
        Guarded(static component => component.OnStarted());
    }

    internal void UpdateShown()
    {
        bool objectShown = IsObjectShown, shown = objectShown && Enabled;
        if (!objectShown) StopRoutines();
        if (shown == IsShown) return;
        IsShown = shown;
        if (shown)
        {
            GameLoop.Current.Enter(this);
            Guarded(static component => component.OnShown());
        }
        else
        {
            GameLoop.Current.Leave(this);
            Release();
            Guarded(static component => component.OnHidden());
        }
    }

    internal void Destroy()
    {
        _isDestroyed = true;
        UpdateShown();
        if (_isCreated) Guarded(static component => component.OnDestroyed());
    }

    /// <summary>It is hidden, and lets go of what it keeps only for drawing.</summary>
    internal virtual void Release() { }

    internal virtual void Resize() => Guarded(static component => component.OnResized());

    private void Guarded(Action<Component> hook) => Faults.Guard(this, hook, Node);
}

public static class Gone
{
    /// <summary>Nothing, when the object has been destroyed: <c>thing.Alive()?.Refresh()</c>.</summary>
    public static T? Alive<T>(this T? component) where T : Component => component is { IsGone: false } ? component : null;

    public static Node? Alive(this Node? node) => node is { IsGone: false } ? node : null;
}
