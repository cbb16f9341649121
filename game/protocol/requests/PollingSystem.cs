namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Asks the server for news, the more seldom the longer nobody has touched the game.</summary>
public static class PollingSystem
{
    private const double LeastSeconds = 1;

    private static double _lastPoll;
    private static Func<bool> _isConsoleVisible = () => false;
    private static bool _autoPoll = true;

    /// <summary>A purchase waits for the server to confirm it.</summary>
    public static bool WaitingForPaymentResponse { get; set; }
    /// <summary>Seconds since the start of the program.</summary>
    public static double LastUserInteraction { get; set; }

    private static double Now => GameLoop.Current.Clock.RealTime;

    public static void Init(Func<bool> isConsoleVisible)
    {
        _isConsoleVisible = isConsoleVisible;
        _autoPoll = !AppParameters.HasParam("nopoll");
        _lastPoll = 0;
        LastUserInteraction = Now;
    }

    /// <summary>Every frame.</summary>
    public static void UpdatePolling()
    {
        if (GameLoop.Current.Input is { Frame.Count: > 0 } or { IsAnyHeld: true }) LastUserInteraction = Now;
        if (_autoPoll && Now - _lastPoll > GetInterval(Now - LastUserInteraction)) Poll();
    }

    /// <param name="force">Also when the last one was sent only just now.</param>
    public static void Poll(bool force = false)
    {
        var server = GameModelManager.CurrentGameModel.Server;
        if ((!force && Now - _lastPoll <= LeastSeconds) || server.SessionID.Length == 0 || !server.IsConnected) return;
        _lastPoll = Now;
        if (!ARequest.IsRequestInProgress(RequestNames.Poll)) new PollRequest().Execute();
    }

    public static void OnApplicationFocus(bool hasFocus)
    {
        if (!hasFocus) return;
        Poll();
        LastUserInteraction = Now;
    }

    private static double GetInterval(double idleSeconds) => idleSeconds switch
    {
        >= 300 => 300,
        >= 120 => 60,
        _ when _isConsoleVisible() => DeviceInfo.IsMobile ? 5 : 1.5,
        _ when WaitingForPaymentResponse => 2,
        < 30 => DeviceInfo.IsMobile ? 15 : 5,
        _ => DeviceInfo.IsMobile ? 30 : 10,
    };
}

/// <summary>Asks for news at once.</summary>
/// <param name="afterPollAction">Runs when they are there.</param>
/// <param name="clearPostponements">Whatever a screen still holds back is applied before.</param>
public sealed class PollAction(ACommand? afterPollAction = null, bool clearPostponements = false) : ACommand<GameModel>
{
    protected override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected override void DoExecute()
    {
        if (clearPostponements) GameModel.PostponedResponses.ClearPostponedMessageTypes(handlePostponedMessages: true);
        new PollRequest { ResponseAction = _ => afterPollAction?.Execute() }.Execute();
    }
}
