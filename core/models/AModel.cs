namespace VantorGames.Core.Models;

/// <summary>A part of the model tree whose root is a <typeparamref name="T"/>. The root itself is made without one.</summary>
public abstract class AModel<T>(T? root) : IModel where T : class
{
    private static int _instanceCounter;

    public event Action? ModelChangedEvent;

    public T Root { get; set; } = root!;
    /// <summary>Counts all models of one tree in the order of their creation, from 1.</summary>
    public int InstanceID { get; } = ++_instanceCounter;

    public void Changed() => ModelChangedEvent?.Invoke();

    public void UnregisterAll() => ModelChangedEvent = null;

    /// <summary>Clears the data as if newly made. The listeners stay.</summary>
    public abstract void ResetModel();

    public override int GetHashCode() => InstanceID;
}
