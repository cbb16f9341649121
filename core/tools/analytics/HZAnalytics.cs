/*
 * Turns calls from the game into report lines and, if allowed, into calls of the service. The
 * public event methods lead to Report, some through Progress or SendErrorEvent; it writes the line
 * first and then hands over the bare values. InitAnalytics has to come before other events,
 * because tracking is off until it runs, and Service has to be set before that, or its
 * configuration and the first events pass it by. TrackingUtils supplies words for use in such
 * reports.
 */
namespace VantorGames.Core.Tools;

/// <summary>Reports what happens in the game: always to the log, and to an outside service when tracking is allowed.</summary>
public static class HZAnalytics
{
    private static bool _trackingAllowed;

    public static IAnalyticsService? Service { get; set; }

    /// <param name="build">The version of the game.</param>
    public static void InitAnalytics(bool canTrack, string build)
    {
        // Comes first because Write picks its colour by it and Report, called by Initialize below,
        // forwards nothing without it.
        _trackingAllowed = canTrack;
        Write($"{nameof(InitAnalytics)} {Argument(nameof(build), build)}, {(canTrack ? "Tracking activated" : "Tracking deactivated only logs")}");
        if (!canTrack) return;
        Service?.Configure(build, submitsFrameRate: true);
        Initialize();
        NewTimedEvent(GAConstants.appstart_start);
    }

    public static void Initialize() => Report(nameof(Initialize));

    /// <summary>
    /// The method's name is what the service receives, so renaming the method changes the report.
    /// Both overloads send the same name and differ in the number of values.
    /// </summary>
    public static void NewDesignEvent(string eventName) => Report(nameof(NewDesignEvent), (nameof(eventName), eventName));

    public static void NewDesignEvent(string eventName, float eventValue) =>
        Report(nameof(NewDesignEvent), (nameof(eventName), eventName), (nameof(eventValue), eventValue));

    /// <summary>Its value is the time since the start.</summary>
    public static void NewTimedEvent(string eventName) => NewDesignEvent(eventName, (float)GameLoop.Current.Clock.RealTime);

    /// <summary>
    /// Warnings and errors reach the service under the one name SendErrorEvent; the severity in
    /// front of the message tells them apart.
    /// </summary>
    public static void NewWarningEvent(string warning01, string warning02) => SendErrorEvent(LogLevel.Warning, $"{warning01} {warning02}");

    public static void NewErrorEvent(string error01, string error02) => SendErrorEvent(LogLevel.Error, $"{error01} {error02}");

    public static void SendErrorEvent(LogLevel severity, string message) =>
        Report(nameof(SendErrorEvent), (nameof(severity), severity), (nameof(message), message));

    public static void NewProgressionStartEvent(string p01, string p02, string p03, int value) =>
        Progress(nameof(NewProgressionStartEvent), p01, p02, p03, value);

    public static void NewProgressionFailEvent(string p01, string p02, string p03, int value) =>
        Progress(nameof(NewProgressionFailEvent), p01, p02, p03, value);

    public static void NewProgressionCompleteEvent(string p01, string p02, string p03, int value) =>
        Progress(nameof(NewProgressionCompleteEvent), p01, p02, p03, value);

    public static void SetCustomDimension01(string customDimension) =>
        Report(nameof(SetCustomDimension01), (nameof(customDimension), customDimension));

    public static void SetCustomDimension02(string customDimension) =>
        Report(nameof(SetCustomDimension02), (nameof(customDimension), customDimension));

    public static void SetCustomDimension03(string customDimension) =>
        Report(nameof(SetCustomDimension03), (nameof(customDimension), customDimension));

    public static void SetCustomId(string userId) => Report(nameof(SetCustomId), (nameof(userId), userId));

    public static void StartSession() => Report(nameof(StartSession));

    public static void EndSession() => Report(nameof(EndSession));

    /// <summary>
    /// Two hex digits for each channel, without alpha: white gives #FFFFFF around the text.
    /// </summary>
    public static string Colorize(string s, SKColor c) => $"<color=#{c.Red:X2}{c.Green:X2}{c.Blue:X2}>{s}</color>";

    public static string Colorize(string s) => Colorize(s, SKColors.White);

    /// <summary>
    /// Parts a, b, c with value 5 go out as two values, "a:b:c" and 5. An empty part keeps its
    /// colon, as in "a::c".
    /// </summary>
    private static void Progress(string name, string p01, string p02, string p03, int value) =>
        Report(name, ("progression", $"{p01}:{p02}:{p03}"), (nameof(value), value));

    private static void Report(string name, params (string Name, object Value)[] arguments)
    {
        // Without arguments the joined text is empty, and TrimEnd takes away the space left behind
        // the name.
        Write($"{name} {string.Join(", ", arguments.Select(argument => Argument(argument.Name, argument.Value)))}".TrimEnd());
        // The service gets the values without their names, so their order is part of the contract.
        if (_trackingAllowed) Service?.Report(name, [.. arguments.Select(argument => argument.Value)]);
    }

    /// <summary>
    /// The invariant culture keeps numbers alike on every device: 1.5 never becomes 1,5.
    /// </summary>
    private static string Argument(string name, object value) => string.Create(CultureInfo.InvariantCulture, $"{Colorize(name)}: {value}");

    /// <summary>
    /// Magenta marks lines written while tracking is allowed, cyan those that stay in the log.
    /// </summary>
    private static void Write(string line) =>
        Log.Info($"{Colorize("HZ Game Analytics", _trackingAllowed ? SKColors.Magenta : SKColors.Cyan)} - {line}");
}

/// <summary>The words for the platforms in reports.</summary>
public static class TrackingUtils
{
    public const string AppStart = "appstart";

    /// <summary>
    /// Inside this class Platform means this property, so the enum is reached through Tools. A
    /// platform without a word of its own gives "unknown".
    /// </summary>
    public static string Platform => DeviceInfo.Platform switch
    {
        Tools.Platform.Android => "android",
        Tools.Platform.IOS => "ios",
        Tools.Platform.WebGL => "webgl",
        Tools.Platform.Standalone => "standalone",
        _ => "unknown"
    };
}
