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
}

/// <summary>Several complex messages of one kind, sent under one name.</summary>
public sealed class ComplexDataTypeArray<T>(T[] elements) : ADataType<T[]>(elements) where T : AComplexDataType;
