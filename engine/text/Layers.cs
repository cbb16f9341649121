namespace VantorGames.Engine.Text;

/// <summary>The open tags of one kind; the last one counts.</summary>
internal abstract class Layers
{
    /// <summary>False when there was none.</summary>
    public abstract bool Pop();
}

internal sealed class Layers<T> : Layers where T : struct
{
    private readonly Stack<T> _values = new();

    public T? Top => _values.TryPeek(out var value) ? value : null;
    public bool IsOpen => _values.Count > 0;

    /// <summary>False when the tag had no sensible value.</summary>
    public bool Push(T? value)
    {
        if (value == null) return false;
        _values.Push(value.Value);
        return true;
    }

    public override bool Pop() => _values.TryPop(out _);
}
