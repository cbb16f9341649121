using System.Globalization;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>What the player has written in the chat: a command after "/", a whisper after "@", or something for his guild.</summary>
public sealed partial class HandleChatInputCommand(string input) : AUIAction
{
    private const string InfoColor = "#BFE7FB", HeadingColor = "#77B9D9", ErrorColor = "#FE0000", SuccessColor = "#55FF00";
    private const string WhisperCommand = "/w ";

    private static readonly Dictionary<string, Action<HandleChatInputCommand>> Commands =
        new(PlayerCommands.Concat(AdvancedCommands).Concat(DeveloperCommands));

    /// <summary>All behind the command, without the blanks around it.</summary>
    private string _parameter = "";
    /// <summary>The line stays, to be corrected or copied.</summary>
    private bool _keepsInput;

    /// <summary>Hidden tools for those who know how to find them. It lasts until the program ends.</summary>
    public static bool IsInDevMode { get; internal set; }

    private static ConsoleController Console => ConsoleController.Instance!;

    private string[] Parameters => _parameter.Split(' ');
    private string Name => _parameter.Replace("\"", "");

    protected override void DoExecute()
    {
        if (TryHandleCommand()) return;
        if (input.HasPrefix("@")) SendWhisperMessage();
        else SendGuildChatMessage(input);
    }

    public bool TryHandleCommand()
    {
        if (!input.HasPrefix("/")) return false;
        int end = input.IndexOf(' ', StringComparison.Ordinal);
        _parameter = end > 1 ? input[(end + 1)..].Trim() : "";
        if (Commands.TryGetValue(end > 1 ? input[1..end] : input[1..], out var run)) run(this);
        else Error($"Command \"{PlainText.From(input)}\" is not available. Use \"/help\" for a list!");
        if (!_keepsInput) Console.ClearInput();
        return true;
    }

    /// <summary>"@name text" or "/w name text". Without a name or a text nothing happens, and the line stays.</summary>
    public void SendWhisperMessage()
    {
        string line = input.HasPrefix("@") ? input[1..] : input.HasPrefix(WhisperCommand) ? input[WhisperCommand.Length..] : "";
        int end = line.IndexOf(' ', StringComparison.Ordinal);
        if (end < 1) return;
        string name = ChatPanel.DecodeSpaces(line[..end].Trim()), text = line[end..].Trim();
        if (name.Length == 0 || string.IsNullOrWhiteSpace(TagStripper.StripBadTags(text))) return;
        GameModel.Messages.AddAutoCompleteName(name);
        new SendWhisperMessageCommand(name, text, GiveBack).Execute();
        EventBus.Instance?.OnWhisperMessage(TimeLocaHelper.LocalizeChatTime(GameLoop.Current.Clock.LocalNow), $"@{name}", text);
        Console.ClearInput();
    }

    public void SendGuildChatMessage(string message)
    {
        Console.ClearInput();
        if (GameModel.Guilds.HasOwnGuild) new SendGuildChatMessageCommand(message, GiveBack).Execute();
        else Error(LocaProvider.Localize("error_no_guild_chat"));
    }

    private void GiveBack() => PanelManager.Instance?.ChatPanel.GiveBack(input);

    private static void Msg(string text) => Console.AppendLogLine(text);

    private static void Info(string text)
    {
        foreach (string line in text.Split('\n')) Console.AppendLogLine(ChatPanel.Paint(InfoColor, line.Replace("\\n", "").Trim()));
    }

    private static void Heading(string text)
    {
        Console.AppendLogLine("");
        Console.AppendLogLine(ChatPanel.Paint(HeadingColor, $"<uppercase><b><u>{text}</u></b></uppercase>"));
    }

    private static void Error(string text) => Console.AppendLogLine(ChatPanel.Paint(ErrorColor, text));
    private static void Success(string text) => Console.AppendLogLine(ChatPanel.Paint(SuccessColor, text));

    private void Refuse(string text)
    {
        Error(text);
        _keepsInput = true;
    }

    private static int ToIntParam(string text) =>
        int.TryParse(text.Replace("\"", ""), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : 0;
    private static long ToLongParam(string text) =>
        long.TryParse(text.Replace("\"", ""), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number) ? number : 0;
    private static bool ToBoolParam(string text) => text.Replace("\"", "") is "1" or "on";
}

/// <summary>Opens the chat with something already written, or closes it.</summary>
public sealed class ShowChatCommand(bool show, string insertText = "") : AUIAction
{
    protected override void DoExecute()
    {
        if (ConsoleController.Instance is not { } console) return;
        if (!show)
        {
            console.Hide();
            return;
        }
        console.Show();
        // What was begun before something came between is still there.
        if (insertText.Length > 0) console.SetInput(insertText);
    }
}

/// <summary>Unlocks the chat commands that only developers need.</summary>
public sealed class EnterDevModeCommand : AUIAction
{
    protected override void DoExecute() => HandleChatInputCommand.IsInDevMode = true;
}
