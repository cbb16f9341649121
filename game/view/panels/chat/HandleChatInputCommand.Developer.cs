/*
 * Carries out chat commands for testing: switches, overrides, requests and printed details about
 * server, player and device. The table joins the same Commands dictionary as the player and
 * advanced ones, so its words must differ from theirs. Conditions are checked by the single
 * commands: several run only when IsTestWorld is true, and AddWorld asks for IsInDevMode. When
 * such a condition fails, the command ends without a message and the line is still cleared,
 * because _keepsInput stays false. Parameters are read by the lenient To...Param helpers, which
 * turn what they cannot read into 0 or false.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Commands for those who make and test the game. They are in no list.</summary>
public sealed partial class HandleChatInputCommand
{
    private const int LinesToFill = 70;

    private static Dictionary<string, Action<HandleChatInputCommand>> DeveloperCommands => new()
    {
        ["close"] = _ => Console.Hide(),
        ["todo"] = _ => new OpenDialogAction<NullScreenProperties>(ScreenType.ToDo, NullScreenProperties.Properties).Execute(),
        ["sd"] = line =>
        {
            // "/sd" alone means off, as only "1" and "on" count as true.
            bool isOn = ToBoolParam(line._parameter);
            line.ChangeSettings(settings => settings.SdGraphics = isOn, $"SD = {isOn}; Restart to see changes!");
        },
        ["hidemushrooms"] = line =>
        {
            bool isOn = ToBoolParam(line._parameter);
            line.ChangeSettings(settings => settings.HideMushrooms = isOn, $"hide mushrooms mode is {(isOn ? "on" : "off")}");
            // Comes after ChangeSettings, so that the panel finds the new setting. Before there is
            // a panel, only the setting changes.
            PanelManager.Instance?.StatsPanel.SetMushroomDisplay(true);
        },
        ["dtut"] = line =>
        {
            DotTutorial.ShowAll = ToBoolParam(line._parameter);
            // Only switching on resets the stored state; switching off leaves it as it is.
            if (DotTutorial.ShowAll) DotTutorial.ResetPrefs();
            Msg($"Show all dungeon tutorials: {(DotTutorial.ShowAll ? "ON" : "off")}");
        },
        ["setlan"] = line =>
        {
            // The code must match a supported language exactly, otherwise nothing is requested and
            // nothing is printed.
            if (!LocaProvider.SupportedLanguages.Contains(line._parameter)) return;
            new RequestLanguageCommand(line._parameter, setAsCurrentLanguage: true, $"{AppInfo.BaseVersion}/")
            {
                // The screen is opened anew only in the response, since the new language has to be
                // requested first.
                ResponseAction = () => ScreenManager.Instance?.OpenScreenAnew()
            }.Execute();
        },
        ["rateapp"] = _ => new RateAppAction(forceShow: true).Execute(),
        ["poll"] = _ => new PollRequest().Execute(),
        ["serverid"] = line => Msg($"Server ID: {Config.GetServerID(line.Domain)} ({line.Domain})"),
        ["playerid"] = line => Msg($"Player ID: {line.GameModel.Players.Own.ID} ({line.GameModel.Players.Own.Name} @ {line.Domain})"),
        ["adid"] = line => Msg($"Add ID String: {line.GameModel.PlayerIDString}"),
        ["regstate"] = line =>
        {
            var server = line.GameModel.Server;
            Msg(
                $"SSO: {server.SSOValidated} ({(int)server.SSOValidated}; {PrintTime(server.SSOValidatedDate)}), E-Mail Valid: "
                + $"{server.EmailValid} ({PrintTime(server.EmailValidDate)})");
        },
        ["deviceinfo"] = _ => DescribeDevice(),
        ["day"] = line => line.GameModel.Server.DaytimeOverride = Daytime.Day,
        ["night"] = line => line.GameModel.Server.DaytimeOverride = Daytime.Night,
        ["special"] = line => Player.SpecialFlagsOverride = (PlayerSpecialFlags)ToIntParam(line._parameter),
        ["logging"] = line => Log.Enabled = ToBoolParam(line._parameter),
        ["debugmenu"] = _ => PanelManager.Instance?.DebugPanel.ToggleAndStore(),
        ["freemem"] = _ => AssetBundleManager.UnloadAllBundles(),
        ["fillconsole"] = _ =>
        {
            for (int i = 1; i <= LinesToFill; i++) Msg($"moin {i}");
        },
        ["bless"] = line =>
        {
            // Split at single blanks: "/bless gold 500" gives "gold" and "500" and sends the value
            // 500. One word alone is sent with 0, and so is a second part that is not a number.
            string[] parts = line.Parameters;
            if (parts.Length > 1) new BlessRequest(parts[0].Replace("\"", ""), ToLongParam(parts[1])).Execute();
            else new BlessRequest(line.Name, 0).Execute();
        },
        ["unsubscribe"] = _ =>
        {
            PushServiceManager.UnsubscribeAll();
            Msg("Unsubscribed from all news.");
        },
        ["testads"] = line =>
        {
            if (line.IsTestWorld) line.GameModel.Services.Videos?.ShowTestSuite();
        },
        ["importflashacc"] = _ => Error("platform not supported"),
        ["testsso"] = line => line.SetTestPreference(SsoInitAction.TestPreferenceKey),
        ["testpush"] = line =>
        {
            if (line.IsTestWorld) Startup.NotificationManager.TestNotifications = ToBoolParam(line._parameter);
        },
        ["config"] = line => line.SetTestPreference("config"),
        ["event"] = line =>
        {
            if (line.IsTestWorld) line.GameModel.Tavern.EventOverride = ToIntParam(line._parameter);
        },
        ["addworld"] = line => line.AddWorld(),
    };

    private string Domain => GameModel.Server.CurrentServerDomain;
    /// <summary>
    /// Guards testads, testsso, testpush, config and event, which do nothing on other servers.
    /// </summary>
    private bool IsTestWorld => GameModel.Server.IsTest || GameModel.Server.IsDev;

    private static string PrintTime(long serverTime) =>
        GameModelManager.CurrentGameModel.Server.ToWallClock(serverTime).ToString("r", CultureInfo.InvariantCulture);

    private static void DescribeDevice()
    {
        var window = GameLoop.Current.Window;
        // A density below 1 counts as 1, so that a window reporting 0 causes no division by zero.
        // With 1920x1080 pixels at 96 DPI, width is 20 and height 11.25 inches.
        float dpi = Math.Max(1, window.DotsPerInch), width = window.DisplaySize.Width / dpi, height = window.DisplaySize.Height / dpi;
        Msg($"Device Name: {Environment.MachineName}");
        Msg($"Device Model: {DeviceInfo.Platform}");
        Msg($"GPU: {window.Graphics.Api}, {window.Graphics.Version}");
        Msg($"GPU Mem.: {window.VideoMemory} mb");
        Msg($"Res.: {window.DisplaySize.Width}x{window.DisplaySize.Height} pixels, {dpi} DPI");
        // Pythagoras on the inches: 20 and 11.25 give the square root of 526.56, printed as 22.95.
        // The invariant culture keeps the decimal point in every language.
        Msg(string.Create(CultureInfo.InvariantCulture,
            $"Diagonal: {MathF.Sqrt(width * width + height * height):0.##}\" ({width:0.##}\"x{height:0.##}\")"));
    }

    /// <summary>
    /// Stores the parameter as a whole number under the key, 0 when it is missing or unreadable. It
    /// is saved at once because the change is meant for the next start.
    /// </summary>
    private void SetTestPreference(string key)
    {
        if (!IsTestWorld) return;
        GameLoop.Current.Preferences.Set(key, ToIntParam(_parameter));
        GameLoop.Current.Preferences.Save();
        Msg("Client restart required.");
    }

    private void AddWorld()
    {
        // One of the pieces between the dots must be exactly "hzgame": "a.hzgame.b" passes,
        // "a.hzgame2.b" does not. Without a loaded config there is no list to add to.
        if (!IsInDevMode || GameModel.Config is not { } config || !_parameter.Split('.').Contains("hzgame")) return;
        var worlds = config.GetWorlds("de");
        // A world already in the list is not added again; the comparison heeds upper and lower
        // case.
        if (worlds.TrueForAll(world => world.d != _parameter)) worlds.Add(new GameWorld { d = _parameter });
    }
}
