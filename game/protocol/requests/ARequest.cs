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

    /// <summary>Only its name goes out, where <see cref="CanUseParameterless"/> allows that.</summary>
    public bool Parameterless { get; init; }

    /// <summary>
    /// The domain that it goes to. Another world than the player's gets neither his session nor its keys. His own, when nothing is given.
    /// </summary>
    public string World { get => field.Length > 0 ? field : GameModel.Server.CurrentServerDomain; set; } = "";

    /// <summary>Errors of the reply have texts of their own under this name.</summary>
    public virtual string Group => "";

    protected virtual bool NeedsSessionID => true;
    /// <summary>Its parameters hold a password or a token, which the log must not see.</summary>
    protected virtual bool HasSecrets => false;
    protected virtual bool CanUseParameterless => false;
    protected virtual int MinParameters => 0;
    /// <summary>In the order of the wire.</summary>
    protected virtual IReadOnlyList<object?> Parameters => parameters;

    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>What the log may know of it.</summary>
    private string LogText => HasSecrets ? RequestName : ToString();

    /// <summary>The line that the server gets: "Name:first/second". It may hold a password.</summary>
    public override string ToString() => PlainText.Original(ConstructRequestString([.. Parameters.Select(RequestHelper.AsString)]));

    /// <param name="parameter">A null is left out; the first one still keeps its place.</param>
    protected string ConstructRequestString(string?[] parameter)
    {
        if (parameter.Length < MinParameters) throw new InvalidOperationException($"Not enough parameters set for {RequestName}");
        if (CanUseParameterless && Parameterless) return $"{RequestName}:";
        if (parameter.Count(text => text != null) < MinParameters)
            throw new InvalidOperationException($"To few valid parameters set for {RequestName}");
        return $"{RequestName}:{string.Join('/', parameter.Where((text, index) => text != null || index == 0))}";
    }
}
