/*
 * Brings guild chat, whispers and news into the console's log, and sends what the player writes.
 * Messages arrive from the EventBus, become log lines, and may start the blinking and the sound.
 * Typing leads through OnInputChanged to an offered name; submitting either writes that name out
 * or runs the chat command. Frame runs each step to keep the chat in front of the dialog it was
 * opened over and to follow the newest line. RegisterEvents and UnregisterEvents must stay in
 * step.
 */
using VantorGames.Engine.Input;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The talk of the guild, and what others whisper to the player.</summary>
public sealed partial class ChatPanel : APanel, IFrameStep
{
    private const int FirstLettersOfName = 3;

    private readonly CanvasOrder _overDialog = new() { Order = ScreenManager.DialogOrder + 1 };
    /// <summary>
    /// The dialog that was there when the chat opened, or null if there was none.
    /// </summary>
    private AScreen? _coveredDialog;
    private string _completion = "", _noGuild = "";

    /// <summary>Of a new line. Nothing is heard until it is there.</summary>
    public static SoundClip? ChatSound { get; set; }

    public ConsoleController Console { get; } = new();
    public ConsoleView View => _view;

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
        // Whatever does not split into time, name and text is logged whole, with its links made
        // clickable.
        if (!MessagesResponseHandler.SplitChatMessage(msg, out string time, out string name, out string text))
        {
            Console.AppendLogLine(LinkCreator.MakeLinksClickable(msg, trustSource: false));
            return;
        }
        GameModel!.Messages.AddAutoCompleteName(name);
        // It was given back, and has been heard after all.
        if (name == GameModel.Players.Own.Name && text == PlainText.From(Input)) OnClearInput();
        Console.AppendLogLine(ChatLine(time, name, text));
    }

    public void AddSpecialLine(string line)
    {
        if (line.Length > 0) Console.AppendLogLine(SpecialLine.Localize(line));
    }

    /// <summary>For a line that may not have been heard. Whoever has begun another goes on with that.</summary>
    public void GiveBack(string line)
    {
        if (Input.Length == 0) OnSetInput(line);
    }

    /// <summary>Opened over a dialog, the chat lies over its veil too. A dialog that comes later covers it.</summary>
    public void Frame()
    {
        var dialog = ScreenManager.Instance?.CurrentDialog;
        // This stands still while the chat is open over a dialog. Opened over A, it stays A; when
        // B comes, B differs from it and the chat drops below, until A is current again. Opened
        // without a dialog it stays null, so a later one covers the chat.
        if (!IsVisible || dialog == null) _coveredDialog = dialog;
        _overDialog.Enabled = dialog != null && dialog == _coveredDialog;
        // Needed in each frame, because it compares the heights with those of the frame before to
        // tell scrolling from a change of size.
        FollowNewest();
        // After a click beside it, the key that opens the chat leads back to the line.
        if (IsVisible && dialog == _coveredDialog && VantorInputField.ActiveInputField == null && !GameLoop.Current.Focus.IsOnControl
            && GameLoop.Current.Input.WentUp(Key.Space)) _input.Focus();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Node.Add(_overDialog);
    }

    protected override void RegisterEvents()
    {
        Console.OnClearInputEvent += OnClearInput;
        Console.OnSetInputEvent += OnSetInput;
        Console.OnInputChangedEvent += OnInputChanged;
        Console.OnSubmitEvent += OnSubmit;
        // Assigned and not added, so a second registration replaces it.
        _input.Completes = () => CompleteName();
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
        // The first that comes from a guild.
        if (_noGuild.Length > 0) Console.Withdraw(_noGuild);
        string[] history = GameModel!.Messages.ChatHistory;
        // The history has its newest line first, and the log wants it last: of [c, b, a] with two
        // new lines, b is written and then c. Empty lines are dropped after the count, so fewer
        // may appear.
        var news = history.Take(newChatLines).Where(line => line.Length > 0).Reverse().ToArray();
        foreach (string line in news)
        {
            bool isSpecial = line.HasPrefix("#");
            if (isSpecial) AddSpecialLine(line);
            else AddChatLine(line);
            if (!isInitialChatHistory) Call(isSpecial ? ChatAlertLevel.AllMessages : ChatAlertLevel.ChatMessages);
        }
        // One sound for the whole batch, while each line may start the blinking. The initial
        // history does neither.
        if (news.Length > 0 && !isInitialChatHistory) PlayChatSound();
    }

    private void OnWhisperMessage(string timeStamp, string playerName, string messageContent)
    {
        // Without a time it is news and no whisper: it is logged as a special line and makes no
        // sound.
        if (timeStamp.Length == 0)
        {
            AddSpecialLine(messageContent);
            Call(ChatAlertLevel.AllMessages);
            return;
        }
        Console.AppendLogLine(WhisperLine(timeStamp, playerName, messageContent));
        Call(ChatAlertLevel.PrivateMessages);
        PlayChatSound();
    }

    private void Call(ChatAlertLevel leastSetting)
    {
        // The settings are compared by rank, so the order of the values in ChatAlertLevel decides
        // who is called.
        if (GameModel!.Settings.ChatBlink >= leastSetting && !IsVisible) Console.StartBlinking();
    }

    private void PlayChatSound()
    {
        if (GameModel!.Settings.ChatSound && ChatSound != null) SoundPlayer.Play(ChatSound, SoundType.Effect);
    }

    private void OnPlayerChanged(Player? player)
    {
        // An offer made for the former player must not stay.
        Complete("");
        IsToggleButtonVisible = player != null && GameModel!.Server.AllowsGameplay;
        if (player == null)
        {
            Console.Clear();
            _view.Forget();
            IsVisible = false;
        }
        else if (!GameModel!.Guilds.HasOwnGuild)
        {
            // The log is cleared before the notice is written and the held whispers are released,
            // so that neither is wiped. The text is kept in _noGuild, by which OnMessagesReceived
            // withdraws it.
            Console.Clear();
            Console.AppendLogLine(_noGuild = LocaProvider.Localize("error_no_guild_chat"));
            GameModel.PostponedResponses.Release("chatwhisper");
        }
    }

    private void OnInputChanged(string input)
    {
        string? name = null;
        if (IsName(input) && input.Length >= FirstLettersOfName)
        {
            string begun = DecodeSpaces(input[1..]).ToLowerInvariant();
            name = GameModel!.Messages.ChatAutoCompleteNames.LastOrDefault(known => known.HasPrefix(begun));
        }
        Complete(name == null ? "" : $"@{EncodeSpaces(name)}");
    }

    private void OnSubmit(string input)
    {
        if (!CompleteName()) new HandleChatInputCommand(input).Execute();
    }

    private bool CompleteName()
    {
        if (!IsName(Input) || _completion.Length == 0) return false;
        Console.SetInput($"{_completion} ");
        return true;
    }

    /// <summary>
    /// A blank ends the name, which is why names are offered with their blanks encoded.
    /// </summary>
    private static bool IsName(string input) => input.HasPrefix("@") && !input.Contains(' ');

    private void OnClearInput() => OnSetInput("");

    private void OnSetInput(string input)
    {
        // The offer belonged to the text that is replaced here, so it goes too.
        _input.Value = input;
        _input.MoveCaretToEnd();
        Complete("");
    }

    private void Complete(string name)
    {
        // Both must change together, or Tab would write out something other than the name shown.
        _completion = name;
        _suggestion.Text = name;
    }
}
