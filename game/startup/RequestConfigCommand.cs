using System.Text.Json;

namespace VantorGames.HarnockAndZindle.Startup;

/// <summary>Fetches the configuration, without which nobody knows where the worlds are.</summary>
public sealed class RequestConfigCommand(Action<Config> onLoaded, Action<string> onFailed) : ACommand
{
    /// <summary>Which server is asked: -1 for tests, -2 for development, anything else for all players.</summary>
    public const string PreferenceKey = "config";

    public override bool CanExecute => true;

    public static string GetAddress()
    {
        string server = GameLoop.Current.Preferences.Get(PreferenceKey, 0) switch
        {
            -1 => WebConstants.TestConfigPath,
            -2 => WebConstants.DevConfigPath,
            _ => WebConstants.ConfigPath,
        };
        if (server.Length == 0) server = WebConstants.ConfigPath;
        if (!server.StartsWith("https://", StringComparison.Ordinal) && !server.StartsWith("http://", StringComparison.Ordinal))
            server = $"https://{server}";
        return $"{server.TrimEnd('/')}/config1.php";
    }

    protected override void DoExecute() => new CustomRequest("CONFIG", GetAddress(), Read, onFailed).Send();

    private void Read(string document)
    {
        Config config;
        try
        {
            config = Config.Parse(document);
        }
        catch (JsonException error)
        {
            onFailed($"The configuration cannot be read: {error.Message}");
            return;
        }
        onLoaded(config);
    }
}
