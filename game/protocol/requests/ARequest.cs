namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>
/// One question to the game server: a name and parameters. Executing it sends it; the reply writes the game model before
/// <see cref="ResponseAction"/> runs.
/// </summary>
public abstract partial class ARequest(string requestName, params object?[] parameters) : ACommand<GameModel>
{
    public string RequestName { get; } = requestName;

    /// <summary>
    /// Runs exactly once for every request that was sent, however it ends. A refusal has no <see cref="Response.Success"/>;
    /// neither has a request that got no answer at all (<see cref="Response.IsLost"/>).
    /// </summary>
    public Action<Response>? ResponseAction { get; set; }

    /// <summary>Errors of the reply have texts of their own under this name.</summary>
    public virtual string Group => "";

    protected virtual bool NeedsSessionID => true;
    /// <summary>Its parameters hold a password or a token, which the log must not see.</summary>
    protected virtual bool HasSecrets => false;
    protected virtual int MinParameters => 0;
    /// <summary>In the order of the wire.</summary>
    protected virtual IReadOnlyList<object?> Parameters => parameters;

    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>The line that the server gets: "Name:first/second".</summary>
    public string ToWire()
    {
        if (Parameters.Count < MinParameters) throw new InvalidOperationException($"Not enough parameters set for {RequestName}");
        return PlainText.Original($"{RequestName}:{string.Join('/', Parameters.Select(RequestHelper.AsString))}");
    }

    public override string ToString() => RequestName;
}
