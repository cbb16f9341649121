namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Asks the server for news, the more seldom the longer nobody has touched the game.</summary>
public static class PollingSystem
{
    /// <summary>A purchase waits for the server to confirm it.</summary>
    public static bool WaitingForPaymentResponse { get; set; }
}
