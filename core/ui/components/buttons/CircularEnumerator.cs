namespace VantorGames.Core.UI.Components;

/// <summary>Goes through a list for ever.</summary>
public sealed class CircularEnumerator<T>
{
    private readonly IReadOnlyList<T> _list;

    public CircularEnumerator(IReadOnlyList<T> list, int index) => (_list, CurrentIndex) = (list, index);

    /// <summary>Larger values begin again from the start. With -1 the first move leads to the first element.</summary>
    public int CurrentIndex { get; set => field = _list.Count == 0 ? value : value % _list.Count; }
    public T Current => _list[CurrentIndex];

    public bool MoveNext()
    {
        if (_list.Count == 0) return false;
        CurrentIndex++;
        return true;
    }

    public void Reset() => CurrentIndex = 0;
}
