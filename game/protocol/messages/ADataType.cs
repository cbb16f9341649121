using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The content of one message of a reply.</summary>
public abstract class ADataType
{
    private protected static string TextOf(object? value) => Convert.ToString(value ?? "null", CultureInfo.InvariantCulture) ?? "";
}

public abstract class ADataType<T>(T value) : ADataType
{
    public T Value { get; } = value;

    /// <summary>For whoever debugs: the value, or a list as "[1 2 ]".</summary>
    public override string ToString() =>
        Value is Array list ? $"[{string.Concat(list.Cast<object?>().Select(part => $"{TextOf(part)} "))}]" : TextOf(Value);
}

/// <summary>Text as it was sent; <see cref="Responses.ResponseHelper"/> undoes its escaping.</summary>
public sealed class StringDataType(string content) : ADataType<string>(content);

public sealed class StringArrayDataType(string content) : ADataType<string[]>(content.Split('/'));

public sealed class LongDataType(string content) : ADataType<long>(WireNumber.Whole(content));

public sealed class LongArrayDataType(string content) : ADataType<long[]>(WireNumber.List(content, WireNumber.Whole));

public sealed class DoubleDataType(string content) : ADataType<double>(WireNumber.Decimal(content));

public sealed class DoubleArrayDataType(string content) : ADataType<double[]>(WireNumber.List(content, WireNumber.Decimal));
