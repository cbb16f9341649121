namespace VantorGames.Core.Helper;

/// <summary>Lends out objects that are costly to make, and takes them back.</summary>
public sealed class Pool<T>(Func<T> createFunction, Action<T>? onGet = null, Action<T>? onReturn = null)
{
    private readonly List<T> _instancesInUse = [];
    private readonly Stack<T> _free = [];

    public bool HasInstancesInUse => _instancesInUse.Count > 0;
    public IReadOnlyList<T> InstancesInUse => _instancesInUse;

    /// <summary>A copy, for callers that return instances while they go through it.</summary>
    public List<T> GetInstancesInUse() => [.. _instancesInUse];

    public T Get()
    {
        var instance = _free.TryPop(out var free) ? free : createFunction();
        _instancesInUse.Add(instance);
        onGet?.Invoke(instance);
        return instance;
    }

    /// <summary>An object that is not lent out, or came back already, is ignored.</summary>
    public void Return(T returnedObject)
    {
        if (!_instancesInUse.Remove(returnedObject)) return;
        onReturn?.Invoke(returnedObject);
        _free.Push(returnedObject);
    }

    /// <param name="onlyCallOnReturn">Resets all objects, also the free ones, but leaves them where they are.</param>
    public void ReturnAll(bool onlyCallOnReturn = false)
    {
        if (!onlyCallOnReturn)
        {
            foreach (var instance in GetInstancesInUse()) Return(instance);
            return;
        }
        foreach (var instance in _instancesInUse) onReturn?.Invoke(instance);
        foreach (var instance in _free) onReturn?.Invoke(instance);
    }
}
