namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Somebody outside the game who vouches for the player.</summary>
public interface ISignOnProvider
{
    /// <summary>Its own window has hidden the game, or shows it again.</summary>
    event Action<bool>? GameShownChanged;

    bool IsAvailable { get; }
    bool IsInitialized { get; }
    /// <summary>Nothing while nobody is signed in.</summary>
    SignIn? Current { get; }

    /// <param name="onDone">Runs also when it has failed.</param>
    void Initialize(Action onDone);
    void ActivateApp();

    /// <summary>Asks the player only when he has not agreed to these permissions yet.</summary>
    /// <param name="onResult">Gets nothing when he declines.</param>
    void SignIn(IReadOnlyList<string> permissions, Action<SignIn?> onResult);

    /// <summary>Asks for what the provider knows of the player.</summary>
    void Query(string path, Action<IReadOnlyDictionary<string, object>?> onResult);
}

/// <summary>Not a record, which would print its token.</summary>
public sealed class SignIn
{
    public required string UserID { get; init; }
    public required string Token { get; init; }
    public required DateTime Expires { get; init; }
    public required IReadOnlyList<string> Permissions { get; init; }
}
