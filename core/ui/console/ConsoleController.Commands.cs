/*
 * Splits a line into words, looks up the first among the registered commands and gives the others
 * to its handler. The public methods that take an array of words have the shape of a handler, but
 * must be registered too before a line can reach them. Answers and complaints go to the log, not
 * back to the caller.
 */
using System.Text;

namespace VantorGames.Core.UI.Components;

/// <summary>Runs lines whose first word somebody has registered as a command.</summary>
public sealed partial class ConsoleController
{
    private const string RepeatCommandName = "!!";

    private readonly Dictionary<string, CommandRegistration> _commands = [];
    private readonly List<string> _commandHistory = [];

    /// <summary>
    /// The name must be in lower case, since RunCommand lowers the typed word before the lookup.
    /// Registering a name twice throws.
    /// </summary>
    public void RegisterCommand(string command, Action<string[]>? handler, string help) => _commands.Add(command, new(command, handler, help));

    public void RunCommandString(string commandString)
    {
        AppendLogLine($"$ {commandString}");
        if (SplitWords(commandString) is not [var command, .. var arguments])
        {
            AppendLogLine($"Unable to process command '{commandString}'");
            return;
        }
        RunCommand(command, arguments);
        // Entered only once the handler has returned, so a handler finds earlier lines here and
        // not its own. Unknown commands are entered too.
        _commandHistory.Add(commandString);
    }

    /// <summary>Says a text so many times.</summary>
    public void Babble(string[] args)
    {
        // "hi" and "3" give "hi 0", "hi 1" and "hi 2"; a count of zero or less gives nothing.
        if (args is not [var text, var times]) AppendLogLine("Expected 2 arguments.");
        else if (text.Length == 0) AppendLogLine("Expected arg1 to be text.");
        else if (!int.TryParse(times, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int count))
            AppendLogLine("Expected an integer for arg2.");
        else for (int i = 0; i < count; i++) AppendLogLine($"{text} {i}");
    }

    public void Echo(string[] args) => AppendLogLine(string.Join(',', args));

    public void Help(string[] args)
    {
        foreach (var (command, _, help) in _commands.Values) AppendLogLine($"{command}: {help}");
    }

    public void Hide(string[] args) => Hide();

    public void RepeatCommand(string[] args)
    {
        // After "echo a" and "!!" this runs "echo a", which thereby enters the history once more.
        if (_commandHistory.FindLast(line => line != RepeatCommandName) is { } last) RunCommandString(last);
    }

    public static void Reload(string[] args) => GameLoop.Current.Scenes.ReloadActive();

    public static void ResetPrefs(string[] args)
    {
        GameLoop.Current.Preferences.DeleteAll();
        GameLoop.Current.Preferences.Save();
    }

    private void RunCommand(string command, string[] arguments)
    {
        if (!_commands.TryGetValue(command.ToLowerInvariant(), out var registration))
            AppendLogLine($"Unknown command '{command}', type 'help' for list.");
        else if (registration.Handler == null) AppendLogLine($"Unable to process command '{command}', handler was null.");
        else registration.Handler(arguments);
    }

    /// <summary>Blanks separate words, except between double quotes.</summary>
    private static string[] SplitWords(string line)
    {
        List<string> words = [];
        var word = new StringBuilder();
        bool isQuoted = false;
        foreach (char letter in line)
        {
            // The quote itself is dropped and ends no word: a"b c"d becomes "ab cd". One that is
            // never closed holds the rest of the line together.
            if (letter == '"') isQuoted = !isQuoted;
            else if (letter != ' ' || isQuoted) word.Append(letter);
            else EndWord();
        }
        EndWord();
        return [.. words];

        void EndWord()
        {
            // Blanks in a row, or an empty pair of quotes, make no word.
            if (word.Length > 0) words.Add(word.ToString());
            word.Clear();
        }
    }

    private sealed record CommandRegistration(string Command, Action<string[]>? Handler, string Help);
}
