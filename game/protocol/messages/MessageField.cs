/*
 * Moves a single property between a message object and its row of values. MessageLayout calls Of
 * once for each marked property, keeps the results, and then uses Read and Write for every
 * message. Reflection is needed just for the setup; after that the getter and setter run as
 * delegates.
 */
using System.Reflection;

namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>One property of a message: where it stands, and quick access to it.</summary>
internal abstract class MessageField<TMessage>
{
    /// <summary>The position behind its last value.</summary>
    public abstract int End { get; }

    public abstract void Read(TMessage message, MessageValues values);
    public abstract void Write(TMessage message, string?[] values);

    /// <summary>
    /// An array property gets an ArrayField of its element type, any other a SingleField. Both are
    /// created by reflection, so their constructors must go on taking a property and its order.
    /// </summary>
    public static MessageField<TMessage> Of(PropertyInfo property, MessageOrderAttribute order)
    {
        var type = property.PropertyType;
        var field = type.IsArray ? typeof(ArrayField<,>) : typeof(SingleField<,>);
        return (MessageField<TMessage>)Activator.CreateInstance(
            field.MakeGenericType(typeof(TMessage), type.GetElementType() ?? type), property, order)!;
    }
}

internal sealed class SingleField<TMessage, T>(PropertyInfo property, MessageOrderAttribute order) : MessageField<TMessage>
{
    private readonly FieldKind<T> _kind = FieldKind<T>.Instance;
    private readonly Func<TMessage, T?> _get = property.GetMethod!.CreateDelegate<Func<TMessage, T?>>();
    private readonly Action<TMessage, T?> _set = property.SetMethod!.CreateDelegate<Action<TMessage, T?>>();

    /// <summary>
    /// Counts values, not bytes: a field of four bytes at 12 ends at (12 + 4 - 1) / 4 + 1 = 4,
    /// behind value 3.
    /// </summary>
    public override int End => (order.FirstIndex + _kind.Bytes - 1) / 4 + 1;

    public override void Read(TMessage message, MessageValues values) => _set(message, _kind.Read(values, order.FirstIndex));

    public override void Write(TMessage message, string?[] values)
    {
        if (_get(message) is { } field) _kind.Write(values, order.FirstIndex, field);
    }
}

/// <summary>A field of several elements. Those that were not sent are null.</summary>
internal sealed class ArrayField<TMessage, T>(PropertyInfo property, MessageOrderAttribute order) : MessageField<TMessage>
{
    private readonly FieldKind<T> _kind = FieldKind<T>.Instance;
    private readonly Func<TMessage, T?[]?> _get = property.GetMethod!.CreateDelegate<Func<TMessage, T?[]?>>();
    private readonly Action<TMessage, T?[]?> _set = property.SetMethod!.CreateDelegate<Action<TMessage, T?[]?>>();

    public override int End => (order.FirstIndex + order.Amount * _kind.Bytes - 1) / 4 + 1;

    /// <summary>
    /// The array is made when the first element turns up, so a field without any stays null.
    /// Otherwise it has its full length, with null in the gaps.
    /// </summary>
    public override void Read(TMessage message, MessageValues values)
    {
        T?[]? elements = null;
        for (int i = 0; i < order.Amount; i++)
            if (_kind.Read(values, order.FirstIndex + i * _kind.Bytes) is { } element)
                (elements ??= new T?[order.Amount])[i] = element;
        _set(message, elements);
    }

    /// <summary>
    /// Runs over the length of the array, which must not exceed the Amount of the attribute, or
    /// elements land in the fields behind.
    /// </summary>
    public override void Write(TMessage message, string?[] values)
    {
        if (_get(message) is not { } elements) return;
        for (int i = 0; i < elements.Length; i++)
            if (elements[i] is { } element) _kind.Write(values, order.FirstIndex + i * _kind.Bytes, element);
    }
}
