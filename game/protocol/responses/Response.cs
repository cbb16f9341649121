namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>A reply of the game server: named messages, and whether it did what was asked.</summary>
public sealed partial class Response
{
    private static int _instances;

    private readonly OrderedDictionary<string, ADataType> _messages = [];
    private readonly Dictionary<string, string> _rawMessages = [];
    private bool _hasOutcome;

    private Response(string group) => Group = group;

    /// <summary>A reply of one message.</summary>
    /// <param name="raw">The message as it was sent, with its header.</param>
    public Response(string type, ADataType data, string group, string? raw = null) : this(group) => Add(type, data, raw);

    /// <summary>Counts all replies; a battle is known by the reply that brought it.</summary>
    public int InstanceID { get; } = _instances++;
    /// <summary>See <see cref="ARequest.Group"/>.</summary>
    public string Group { get; }
    public bool Success { get; private set; } = true;
    /// <summary>The server's own words for why it refused.</summary>
    public string? ErrorMessage { get; private set; }
    /// <summary>No answer came: the connection failed, it took too long, or the request was aborted.</summary>
    public bool IsLost { get; private init; }
    /// <summary>
    /// It names an outcome or a message of the game, or is empty. The page of a gateway does not, and the world's own reply got lost with it.
    /// </summary>
    public bool IsOfWorld { get; private set; } = true;
    /// <summary>Nobody needs to show an error. Whoever takes care of one sets it.</summary>
    public bool ErrorHandled { get => field || Success || IsLost; set; }

    /// <summary>In the order of the reply.</summary>
    public IReadOnlyDictionary<string, ADataType> Messages => _messages;
    /// <summary>Each message as it was sent, with its header. Those of the session are not among them.</summary>
    public IReadOnlyDictionary<string, string> RawMessages => _rawMessages;
    /// <summary>The server's time, when the reply has it.</summary>
    public long? TimeStamp => _messages.TryGetValue("timestamp", out var time) ? time.AsLong() : null;

    /// <summary>Each reply has its own, because a held-back one may be applied while another is handled.</summary>
    private HashSet<IModel> DirtyModels { get; } = [];

    /// <summary>When its data was true, in server time.</summary>
    public long GetTimeStamp(GameModel model) => TimeStamp is > 0 and var time ? time : (long)model.Server.EstimatedServerTime;

    public static Response CreateErrorResponse(string errorMessage, string group) => new(group) { Success = false, ErrorMessage = errorMessage };

    public static Response CreateLostResponse(string group, string? reason = null) =>
        new(group) { Success = false, IsLost = true, ErrorMessage = reason };

    public bool HasMessage(string name) => _messages.ContainsKey(name);

    public bool TryGetMessage(string name, [NotNullWhen(true)] out ADataType? message) => _messages.TryGetValue(name, out message);

    /// <summary>The text of a message as it was sent, whatever its type.</summary>
    public string GetContent(string name) => _rawMessages.TryGetValue(name, out string? raw) ? raw[(raw.IndexOf(':') + 1)..] : "";

    /// <summary>For the log.</summary>
    public string GetMessageType() => _messages.Count switch { 0 => "-none-", 1 => _messages.GetAt(0).Key, _ => "-multiple-" };

    /// <summary>Tells its listeners once, when the whole reply is in the model.</summary>
    public void AddDirtyModel(IModel model) => DirtyModels.Add(model);

    internal void AddDirtyModels(params ReadOnlySpan<IModel> models)
    {
        foreach (var model in models) AddDirtyModel(model);
    }

    public void HandleDirtyModels()
    {
        IModel[] changed = [.. DirtyModels];
        DirtyModels.Clear();
        foreach (var model in changed) Guarded(model.Changed);
    }

    /// <summary>One part that fails must not take the rest of the reply with it.</summary>
    internal static void Guarded(Action step)
    {
        try
        {
            step();
        }
        catch (Exception error)
        {
            Faults.Report(error);
        }
    }

    private void Add(string name, ADataType message, string? raw)
    {
        _messages[name] = message;
        if (raw != null) _rawMessages[name] = raw;
    }
}
