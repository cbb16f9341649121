namespace VantorGames.HarnockAndZindle.Services;

/// <summary>Brings news by topic, and the links that the app was opened with.</summary>
public interface IPushService
{
    event Action<string>? TokenReceived;
    /// <summary>With the sender.</summary>
    event Action<string>? MessageReceived;
    event Action<Uri?>? DynamicLinkReceived;

    /// <summary>The current world can send through it. Any other is not given the token.</summary>
    bool ServesWorld { get; }

    /// <param name="onChecked">Gets what the service lacks, or nothing when it is ready.</param>
    void Start(Action<string?> onChecked);
    void Subscribe(string topic);
    void Unsubscribe(string topic);
}
