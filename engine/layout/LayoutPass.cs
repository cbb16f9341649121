namespace VantorGames.Engine.Layout;

public enum Axis { Horizontal, Vertical }

/// <summary>Knows how large it would like to be. Asked first for its width, then, at the width it got, for its height.</summary>
public interface ILayoutElement
{
    float Preferred(Axis axis);
}

/// <summary>Gives its children (or itself) their sizes and places along one axis.</summary>
public interface ILayoutGroup
{
    void Place(Axis axis);
}

/// <summary>Finds sizes and places again for all that was marked: first every width from the top down, then every height.</summary>
public sealed class LayoutPass
{
    private readonly List<Node> _marked = [], _moved = [];

    public bool IsNeeded => _marked.Count > 0 || _moved.Count > 0;

    public void Mark(Node node)
    {
        if (!_marked.Contains(node)) _marked.Add(node);
    }

    internal void Moved(Node node)
    {
        if (!_moved.Contains(node)) _moved.Add(node);
    }

    public void Run()
    {
        _marked.Clear();
        _moved.Clear();
    }
}
