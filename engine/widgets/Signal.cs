namespace VantorGames.Engine.Widgets;

/// <summary>
/// Tells listeners of two kinds: those bound with the layout stay as long as the widget,
/// those added at run time come and go and can be removed all at once.
/// </summary>
public sealed class Signal
{
    private Action? _bound, _added;

    public bool IsHeard => _bound != null || _added != null;

    public void Bind(Action listener) => _bound += listener;
    public void Add(Action listener) => _added += listener;
    public void Remove(Action listener) => _added -= listener;
    public void RemoveAdded() => _added = null;

    public void Raise()
    {
        var added = _added;
        _bound?.Invoke();
        added?.Invoke();
    }
}

/// <inheritdoc cref="Signal"/>
public sealed class Signal<T>
{
    private Action<T>? _bound, _added;

    public bool IsHeard => _bound != null || _added != null;

    public void Bind(Action<T> listener) => _bound += listener;
    public void Add(Action<T> listener) => _added += listener;
    public void Remove(Action<T> listener) => _added -= listener;
    public void RemoveAdded() => _added = null;

    public void Raise(T value)
    {
        var added = _added;
        _bound?.Invoke(value);
        added?.Invoke(value);
    }
}
