/*
 * Holds the start parameters in one dictionary, filled from the command line at first use or
 * replaced as a whole by ParseUrlParameters. All sources pass through Parse, which lowers the key
 * and lets a later entry overwrite an earlier one. Lookups and Remove take the key as given, so
 * callers must pass it in lower case.
 */
namespace VantorGames.Core.Tools;

/// <summary>What the program was started with: "--link=guild" and "-nopoll" alike, by the key in lower case.</summary>
public static class AppParameters
{
    private static Dictionary<string, string>? _parameters;

    public static IReadOnlyDictionary<string, string> Parameters => All;

    /// <summary>
    /// The first argument is the program itself, hence the skip.
    /// </summary>
    private static Dictionary<string, string> All => _parameters ??= ParseCommandlineParameters(Environment.GetCommandLineArgs().Skip(1));

    /// <summary>
    /// The test for a bare switch such as "-nopoll": its value is "", which GetBool reads as false.
    /// </summary>
    public static bool HasParam(string key) => All.ContainsKey(key);

    public static void Remove(string key) => All.Remove(key);

    public static string GetString(string key, string defaultValue) => All.GetValueOrDefault(key, defaultValue);

    /// <summary>
    /// A missing key reads as "", which fails to parse just as a word does, so both give the
    /// default.
    /// </summary>
    public static int GetInt(string key, int defaultValue) =>
        int.TryParse(GetString(key, ""), CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    /// <summary>Anything but "1" and "true" means no.</summary>
    public static bool GetBool(string key, bool defaultValue) => All.TryGetValue(key, out string? value)
        ? value == "1" || value.Equals("true", StringComparison.OrdinalIgnoreCase)
        : defaultValue;

    public static void ParseParameter(string param) => Parse(param, All);

    /// <summary>In a web page, the parameters are those of its address and no others.</summary>
    public static void ParseUrlParameters(string address) => _parameters = ParseCommandlineParameters(
        address.Split('?', 2) is [_, var query] ? query.Split('&').Select(Uri.UnescapeDataString) : []);

    private static Dictionary<string, string> ParseCommandlineParameters(IEnumerable<string> arguments)
    {
        Dictionary<string, string> found = [];
        foreach (string argument in arguments)
            if (argument.Length > 0) Parse(argument, found);
        if (found.Count == 0) Log.Info("ParseAppParameters: No parameters found");
        return found;
    }

    private static void Parse(string param, Dictionary<string, string> into)
    {
        param = param.TrimStart('-');
        // The first sign splits, so "a=b=c" gives "b=c" to "a". At position 0 it splits nothing
        // and stays in the key.
        int equals = param.IndexOf('=');
        string key = (equals > 0 ? param[..equals] : param).ToLowerInvariant();
        into[key] = equals > 0 ? param[(equals + 1)..] : "";
        Log.Info(equals > 0 ? $"APP PARAM '{key}' = '{into[key]}'" : $"APP PARAM '{key}' = <NO VALUE>");
    }
}
