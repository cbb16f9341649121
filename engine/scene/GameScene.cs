namespace VantorGames.Engine.Scene;

/// <summary>One tree of objects that is shown. Its root is as large as the window, with its pivot in the middle.</summary>
public sealed class GameScene
{
    private readonly List<Node> _created = [];
    private int _creations;

    internal GameScene(int number, params ReadOnlySpan<Node> objects)
    {
        Number = number;
        Layout = new LayoutPass();
        Root = new Node { Name = $"scene {number}" };
        foreach (var node in objects) Root.AddChild(node);
    }

    public int Number { get; }
    public Node Root { get; }
    public LayoutPass Layout { get; }
    /// <summary>Something visible has changed since the last drawing.</summary>
    public bool IsPictureOld { get; private set; } = true;

    /// <summary>Where objects were drawn that have left since.</summary>
    internal List<SKRect> Vacated { get; } = [];

    /// <summary>Those that are shown, the latest last.</summary>
    internal List<Underlay> Underlays { get; } = [];

    public void MarkPicture() => IsPictureOld = true;

    internal void PictureDrawn() => IsPictureOld = false;

    /// <summary>Creates all objects. What is kept of the scene before comes over without being hidden in between.</summary>
    internal void Open(GameScene? before)
    {
        List<Node> kept = [];
        if (before != null)
        {
            CollectKept(before.Root, kept);
            foreach (var node in kept) node.SetParent(before.Root, keepPlace: true);
            for (int i = before.Root.Children.Count - 1; i >= 0; i--)
                if (!before.Root.Children[i].IsKept) before.Root.Children[i].Destroy();
        }
        Root.Enter(this);
        foreach (var node in kept) node.SetParent(Root);
        before?.Root.Destroy();
    }

    internal void BeginCreation() => _creations++;

    /// <summary>
    /// Objects are shown when the last of those that belong together is created, also of those that others add when they are created.
    /// </summary>
    internal void EndCreation(Node node)
    {
        _created.Add(node);
        if (--_creations > 0) return;
        for (int i = _created.Count - 1; i >= 0; i--) _created[i].UpdateShown();
        _created.Clear();
    }

    private static void CollectKept(Node node, List<Node> kept)
    {
        foreach (var child in node.Children)
            if (child.IsKept) kept.Add(child);
            else CollectKept(child, kept);
    }
}
