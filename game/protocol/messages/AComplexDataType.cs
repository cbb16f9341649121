namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>
/// A message of many fields. Each property stands where its <see cref="MessageOrderAttribute"/> says and is null when the
/// server did not send it, so one handler applies whole and partial messages.
/// </summary>
public abstract class AComplexDataType : ADataType
{
    /// <summary>It tells of the own player or guild, not of another one.</summary>
    public bool IsOwn { get; set; }
    /// <summary>It carries only what has changed.</summary>
    public bool IsDelta { get; internal set; }

    /// <summary>Writes what was sent into the model.</summary>
    public virtual void Handle(GameModel model, Response response) => Log.Warning($"{GetType().Name} not handled");

    /// <summary>For whoever debugs: a line for each field.</summary>
    public override string ToString()
    {
        var text = new StringBuilder("{\n");
        foreach (var property in GetType().GetProperties())
        {
            object? value = property.GetValue(this);
            string shown = value is Array list ? $"[{string.Concat(list.Cast<object?>().Select(part => $"{TextOf(part)}, "))}]" : TextOf(value);
            text.Append(property.Name).Append(" = ").Append(shown).Append(",\n");
        }
        return text.Append('}').ToString();
    }
}

/// <summary>Several complex messages of one kind, sent under one name.</summary>
public sealed class ComplexDataTypeArray<T>(T[] elements) : ADataType<T[]>(elements) where T : AComplexDataType;
