namespace VantorGames.Engine.Drawing;

/// <summary>Something that pictures are made of and that may change by itself: a material, a texture. What shows it is drawn anew.</summary>
public abstract class Ingredient
{
    private const int Few = 4;

    private readonly HashSet<Graphic> _shownBy = [];
    private int _most = Few;

    /// <summary>Counts its changes.</summary>
    internal int Version { get; private set; }

    internal abstract bool CanChange { get; }

    internal virtual void ShowOn(Graphic graphic)
    {
        if (!CanChange) return;
        if (_shownBy.Count >= _most)
        {
            _shownBy.RemoveWhere(static one => !one.IsShown);
            _most = Math.Max(Few, _shownBy.Count * 2);
        }
        _shownBy.Add(graphic);
    }

    protected void Changed()
    {
        Version++;
        foreach (var graphic in _shownBy) graphic.Node.Redraw();
        _shownBy.Clear();
    }
}
