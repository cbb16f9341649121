/*
 * Picks a configuration server by a stored preference, turns it into a full address and sends one
 * request there, handing the reply to the caller's callback.
 */
namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Fetches the configuration, without which nobody knows where the worlds are.</summary>
public sealed class RequestConfigCommand(Action<WebReply> onRequestCompleted) : ACommand
{
    /// <summary>Which server is asked: -1 for tests, -2 for development, anything else for all players.</summary>
    public const string PreferenceKey = "config";

    public override bool CanExecute => true;

    public static string GetAddress()
    {
        // With no stored preference the 0 given here leads to the server for all players.
        string server = GameLoop.Current.Preferences.Get(PreferenceKey, 0) switch
        {
            -1 => WebConstants.TestConfigPath,
            -2 => WebConstants.DevConfigPath,
            _ => WebConstants.ConfigPath,
        };
        // Test and development addresses are empty where no such server exists; a stored -1 then
        // still reaches the ordinary one.
        if (server.Length == 0) server = WebConstants.ConfigPath;
        // A bare host gets https, while an explicit http is kept.
        if (!server.StartsWith(WebConstants.Https, StringComparison.Ordinal) && !server.StartsWith(WebConstants.Http, StringComparison.Ordinal))
            server = WebConstants.Https + server;
        return $"{server.TrimEnd('/')}/config1.php";
    }

    protected override void DoExecute()
    {
        string address = GetAddress();
        // The transport must be set before this runs.
        ARequest.Transport!.Send(new WebRequest(new Uri(address)) { TimeOut = TimeSpan.FromSeconds(ARequest.RequestTimeout) }, onRequestCompleted);
        Log.Info($"CONFIG: {address}");
    }
}
