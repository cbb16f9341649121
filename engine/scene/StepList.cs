namespace VantorGames.Engine.Scene;

/// <summary>A list that may change while it is being gone through: what leaves is skipped at once, what comes waits for the next round.</summary>
internal sealed class StepList<T> where T : class
{
    private readonly List<T?> _items = [];
    private bool _hasGaps;

    public int Count => _items.Count;

    public T? this[int index] => _items[index];

    public void Add(T item) => _items.Add(item);

    public void Remove(T item)
    {
        int at = _items.IndexOf(item);
        if (at >= 0) RemoveAt(at);
    }

    public void RemoveAt(int index)
    {
        _items[index] = null;
        _hasGaps = true;
    }

    public void Close()
    {
        if (!_hasGaps) return;
        _items.RemoveAll(static item => item == null);
        _hasGaps = false;
    }
}

