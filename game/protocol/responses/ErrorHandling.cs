namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>What becomes of an error that whoever sent the request has not dealt with.</summary>
public static class ErrorHandling
{
    public const string NameTaken = "character exists", NameImpossible = "name is not available";

    /// <summary>No news to the player, unless a screen waits for them.</summary>
    private static readonly HashSet<string> IgnoredIfNotHandled = [NameTaken, NameImpossible, "language not supported"];

    /// <summary>Shows an error that it knows as a short text, and tells whether it did.</summary>
    public static Func<Response, bool>? ShowFloatingError { get; set; }
    public static Action<Response>? ShowErrorDialog { get; set; }
    /// <summary>Where the player goes when the server has ended the session.</summary>
    public static Action? PostLogoutAction { get; set; }

    /// <summary>The server no longer lets the player in, who learns why where he can log in again.</summary>
    internal static void EndSession(Response refusal)
    {
        new LogoutCommand($"errorHandling:{refusal.ErrorMessage}").Execute();
        PostLogoutAction?.Invoke();
        ShowErrorDialog?.Invoke(refusal);
    }

    internal static void HandleError(GameModel model, Response response)
    {
        switch (response.ErrorMessage)
        {
            case null or "":
                break;
            case "sessionid invalid" or "sessionStringLength":
                EndSession(response);
                break;
            case "cryptoid not found":
                model.Server.CryptoIDString = "";
                model.Server.CryptoKey = [];
                break;
            case var _ when model.ErrorHandlers.HandleError(model, response):
                break;
            case var error when IgnoredIfNotHandled.Contains(error):
                Log.Warning($"ignored unhandled error: {error}");
                break;
            default:
                if (ShowFloatingError?.Invoke(response) != true) ShowErrorDialog?.Invoke(response);
                break;
        }
    }
}
