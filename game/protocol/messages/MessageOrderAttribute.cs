namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>
/// Where a field of a message stands. The values of a message are counted in bytes, four to a value, so that small
/// numbers can share one.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class MessageOrderAttribute(int firstIndex, int lastIndex, int amount) : Attribute
{
    public MessageOrderAttribute(int index) : this(index, index, 1) { }

    public int FirstIndex { get; } = firstIndex;
    public int LastIndex { get; } = lastIndex;
    /// <summary>How many elements share the range.</summary>
    public int Amount { get; } = amount;

    /// <summary>How many numbers of four bytes one element takes.</summary>
    public int ElementLongLength => Amount == 0 ? 0 : (LastIndex - FirstIndex + 1) / 4 / Amount;

    public bool IsInRange(int index) => index >= FirstIndex && index <= LastIndex;
    public int FirstIndexDelta(int index) => index - FirstIndex;
}
