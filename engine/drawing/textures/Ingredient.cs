namespace VantorGames.Engine.Drawing;

/// <summary>Something that pictures are made of and that may change by itself: a material, a texture. What shows it is drawn anew.</summary>
public abstract class Ingredient
{
    private const int Few = 4;

    // Weakly: a material that lives as long as the program would keep the whole scene of a game that has been restarted.
    private readonly HashSet<WeakReference<Graphic>> _shownBy = [];
    private int _most = Few;

    /// <summary>Counts its changes.</summary>
    internal int Version { get; private set; }

    internal abstract bool CanChange { get; }

    internal virtual void ShowOn(Graphic graphic)
    {
        if (!CanChange) return;
        if (_shownBy.Count >= _most)
        {
            _shownBy.RemoveWhere(static one => !one.TryGetTarget(out var shown) || !shown.IsShown);
            _most = Math.Max(Few, _shownBy.Count * 2);
        }
        _shownBy.Add(graphic.Weakly);
    }

    protected void Changed()
    {
        Version++;
        foreach (var one in _shownBy)
            if (one.TryGetTarget(out var graphic)) graphic.Node.Redraw();
        _shownBy.Clear();
    }
}
