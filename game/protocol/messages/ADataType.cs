namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The content of one message of a reply.</summary>
public abstract class ADataType;

public abstract class ADataType<T>(T value) : ADataType
{
    public T Value { get; } = value;
}

/// <summary>Text as it was sent; <see cref="Responses.ResponseHelper"/> undoes its escaping.</summary>
public sealed class StringDataType(string content) : ADataType<string>(content);

public sealed class StringArrayDataType(string content) : ADataType<string[]>(content.Split('/'));

public sealed class LongDataType(string content) : ADataType<long>(WireNumber.Whole(content));

public sealed class LongArrayDataType(string content) : ADataType<long[]>(WireNumber.List(content, WireNumber.Whole));

public sealed class DoubleDataType(string content) : ADataType<double>(WireNumber.Decimal(content));

public sealed class DoubleArrayDataType(string content) : ADataType<double[]>(WireNumber.List(content, WireNumber.Decimal));
