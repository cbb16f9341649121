using System.Reflection;

namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>Where the fields of one kind of message stand. Found once, from the properties of its class.</summary>
internal static class MessageLayout<TMessage> where TMessage : AComplexDataType, new()
{
    private static readonly MessageField<TMessage>[] Fields =
        [.. from property in typeof(TMessage).GetProperties()
            let order = property.GetCustomAttribute<MessageOrderAttribute>()
            where order != null
            select MessageField<TMessage>.Of(property, order)];

    /// <summary>How many values a whole message has.</summary>
    public static int Size { get; } = Fields.Max(field => field.End);

    public static TMessage Read(string content, bool isDelta)
    {
        Span<int> starts = stackalloc int[Size];
        var text = content.AsSpan().TrimEnd('/');
        int count = MessageValues.Find(text, starts, isDelta, typeof(TMessage).Name);
        if (!isDelta && count < Size) Log.Error($"Not enough values sent for {typeof(TMessage).Name}");
        return Read(new MessageValues(text, starts, isDelta));
    }

    /// <summary>Several messages in one row of values. Nothing for a count that cannot be right.</summary>
    public static ComplexDataTypeArray<TMessage>? ReadMany(string content, int count)
    {
        if (count == 0) return new([]);
        var text = content.AsSpan().TrimEnd('/');
        int[] starts = new int[text.Count('/') + 1];
        if (count < 0 || count > starts.Length) return null;
        MessageValues.Find(text, starts, false, typeof(TMessage).Name);
        var elements = new TMessage[count];
        int length = starts.Length / count;
        for (int i = 0; i < count; i++) elements[i] = Read(new MessageValues(text, starts.AsSpan(i * length, length), false));
        return new(elements);
    }

    public static TMessage Read(MessageValues values)
    {
        var message = new TMessage { IsDelta = values.IsDelta };
        foreach (var field in Fields) field.Read(message, values);
        return message;
    }

    /// <summary>The text of each value; null where no field has one.</summary>
    public static string?[] Values(TMessage message)
    {
        string?[] values = new string?[Size];
        foreach (var field in Fields) field.Write(message, values);
        return values;
    }
}
