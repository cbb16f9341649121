using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The talk of the guild, and what others whisper to the player.</summary>
public sealed partial class ChatPanel : APanel
{
    private const int FirstLettersOfName = 3;

    private string _completion = "";

    /// <summary>Of a new line. Nothing is heard until it is there.</summary>
    public static SoundClip? ChatSound { get; set; }

    public ConsoleController Console { get; } = new();

    /// <summary>The chat is open.</summary>
    public bool IsVisible { get => _view.IsVisible; set => _view.IsVisible = value; }
    /// <summary>Somebody has written and has not been read.</summary>
    public bool IsBlinking => _view is { IsToggleButtonBlinking: true, IsToggleButtonVisible: true };
    public bool IsToggleButtonVisible { set => _view.IsToggleButtonVisible = value; }
    public string Input { get => _input.Value; set => Console.SetInput(value); }

    public override void OpenPanel() { }
    public override void ClosePanel() { }

    public void AddChatLine(string msg)
    {
        string line = LinkCreator.MakeLinksClickable(msg, trustSource: false);
        if (ChatLines.Split(line) is var (time, name, text))
        {
            GameModel!.Messages.AddAutoCompleteName(name);
            line = ChatLines.Chat(time, name, text);
        }
        Console.AppendLogLine(line);
    }

    public void AddSpecialLine(string line)
    {
        if (line.Length > 0) Console.AppendLogLine(SpecialLine.Localize(line));
    }

    protected override void RegisterEvents()
    {
        Console.OnClearInputEvent += OnClearInput;
        Console.OnSetInputEvent += OnSetInput;
        Console.OnInputChangedEvent += OnInputChanged;
        Console.OnSubmitEvent += OnSubmit;
        if (EventBus.Instance is not { } events) return;
        events.OnChatMessagesReceivedEvent += OnMessagesReceived;
        events.OnPlayerSwitchedEvent += OnPlayerChanged;
        events.OnWhisperMessageEvent += OnWhisperMessage;
    }

    public override void UnregisterEvents()
    {
        Console.OnClearInputEvent -= OnClearInput;
        Console.OnSetInputEvent -= OnSetInput;
        Console.OnInputChangedEvent -= OnInputChanged;
        Console.OnSubmitEvent -= OnSubmit;
        if (EventBus.Instance is not { } events) return;
        events.OnChatMessagesReceivedEvent -= OnMessagesReceived;
        events.OnPlayerSwitchedEvent -= OnPlayerChanged;
        events.OnWhisperMessageEvent -= OnWhisperMessage;
    }

    private void OnMessagesReceived(bool isInitialChatHistory, int newChatLines)
    {
        string[] history = GameModel!.Messages.ChatHistory;
        var news = history.Take(newChatLines).Where(line => line.Length > 0).Reverse().ToArray();
        foreach (string line in news)
        {
            bool isSpecial = line.HasPrefix("#");
            if (isSpecial) AddSpecialLine(line);
            else AddChatLine(line);
            if (!isInitialChatHistory) Call(isSpecial ? ChatAlertLevel.AllMessages : ChatAlertLevel.ChatMessages);
        }
        if (news.Length > 0 && !isInitialChatHistory) PlayChatSound();
    }

    private void OnWhisperMessage(string timeStamp, string playerName, string messageContent)
    {
        if (timeStamp.Length == 0)
        {
            AddSpecialLine(messageContent);
            Call(ChatAlertLevel.AllMessages);
            return;
        }
        Console.AppendLogLine(ChatLines.Whisper(timeStamp, playerName, LinkCreator.MakeLinksClickable(messageContent, trustSource: false)));
        Call(ChatAlertLevel.PrivateMessages);
        PlayChatSound();
    }

    private void Call(ChatAlertLevel leastSetting)
    {
        if (GameModel!.Settings.ChatBlink >= leastSetting && !IsVisible) Console.StartBlinking();
    }

    private void PlayChatSound()
    {
        if (GameModel!.Settings.ChatSound && ChatSound != null) SoundPlayer.Play(ChatSound, SoundType.Effect);
    }

    private void OnPlayerChanged(Player? player)
    {
        Complete("");
        IsToggleButtonVisible = player != null && GameModel!.Server.AllowsGameplay;
        if (player == null)
        {
            Console.Clear();
            IsVisible = false;
        }
        else if (!GameModel!.Guilds.HasOwnGuild)
        {
            Console.Clear();
            Console.AppendLogLine(LocaProvider.Localize("error_no_guild_chat"));
            GameModel.PostponedResponses.RemovePostponedMessageType("chatwhisper", handlePostponedMessages: true);
        }
    }

    private void OnInputChanged(string input)
    {
        string? name = null;
        if (IsName(input) && input.Length >= FirstLettersOfName)
        {
            string begun = ChatLines.DecodeSpaces(input[1..]).ToLowerInvariant();
            name = GameModel!.Messages.ChatAutoCompleteNames.LastOrDefault(known => known.HasPrefix(begun));
        }
        Complete(name == null ? "" : $"@{ChatLines.EncodeSpaces(name)}");
    }

    private void OnSubmit(string input)
    {
        if (!IsName(input) || _completion.Length == 0) new HandleChatInputCommand(input).Execute();
        else Console.SetInput($"{_completion} ");
    }

    private static bool IsName(string input) => input.HasPrefix("@") && !input.Contains(' ');

    private void OnClearInput() => OnSetInput("");

    private void OnSetInput(string input)
    {
        _input.Value = input;
        _input.MoveCaretToEnd();
        Complete("");
    }

    private void Complete(string name)
    {
        _completion = name;
        _suggestion.Text = name;
    }
}
