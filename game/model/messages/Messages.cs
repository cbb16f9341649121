namespace VantorGames.HarnockAndZindle.Models;

public sealed class Messages(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>A reply or forward that the next mail screen starts from.</summary>
    public Message? NewMessageData { get; set; }
    public IReadOnlyList<Message> MessageList { get; private set; } = [];
    public long Capacity { get; set; }
    public long MessageCount { get; set; }
    public long UnreadMessages { get; set; }
    public long ChatTime { get; set; }
    public string[] ChatHistory { get; set; } = [];
    public HashSet<string> ChatAutoCompleteNames { get; } = [];

    public void SetMessages(IReadOnlyList<Message> messages) => MessageList = messages;

    public override void ResetModel()
    {
        NewMessageData = null;
        MessageList = [];
        ChatHistory = [];
        Capacity = MessageCount = UnreadMessages = ChatTime = 0;
        ChatAutoCompleteNames.Clear();
    }
}
