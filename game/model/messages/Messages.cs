/*
 * Holds the inbox, the chat history and the names offered for completion in chat. Lookups by ID
 * find an index first and then read the list by it, so neighbours are one step away and an index
 * out of range gives null. SetMessages replaces the whole list, while the counters are set
 * separately from outside.
 */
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

    /// <summary>
    /// Counts the mails held here; MessageCount is a value of its own.
    /// </summary>
    public int StoredMessages => MessageList.Count;

    public void SetMessages(IReadOnlyList<Message> messages) => MessageList = messages;

    public int GetIndexFromID(long id)
    {
        for (int i = 0; i < MessageList.Count; i++)
            if (MessageList[i].ID == id) return i;
        return -1;
    }

    public Message? GetMessageFromID(long id) => GetMessageFromIndex(GetIndexFromID(id));
    public Message? GetMessageFromTimestamp(long timestamp) => MessageList.FirstOrDefault(message => message.Date == timestamp);
    public Message? GetMessageFromIndex(int index) => MessageList.ElementAtOrDefault(index);

    /// <summary>The first message follows one that is gone.</summary>
    public Message? GetNextMessage(long id) => GetMessageFromIndex(GetIndexFromID(id) + 1);
    /// <summary>
    /// Both the first mail (0 - 1) and an unknown ID (-1 - 1) lead to a negative index, hence null.
    /// </summary>
    public Message? GetPreviousMessage(long id) => GetMessageFromIndex(GetIndexFromID(id) - 1);
    public bool HasNextMessage(long id) => GetNextMessage(id) != null;
    public bool HasPreviousMessage(long id) => GetPreviousMessage(id) != null;

    /// <summary>Announces a message of the game's staff that the player has not read.</summary>
    public void CheckForNewSystemMessage()
    {
        // Only the first staff mail in the list is examined: if it is read, or its subject has
        // fewer than three characters, nothing is announced, even when a later one is unread.
        if (MessageList.FirstOrDefault(message => message.IsAdmin) is { IsRead: false, Subject.Length: > 2 } message)
            EventBus.Instance?.OnNewSystemMessage(message.ID);
    }

    /// <summary>Offers a name to whoever begins to whisper.</summary>
    public void AddAutoCompleteName(string name)
    {
        // The player's own name is left out, and lower case lets the set drop names that differ
        // only in case.
        if (name.Length > 0 && !name.Equals(Root.Players.Own.Name, StringComparison.OrdinalIgnoreCase))
            ChatAutoCompleteNames.Add(name.ToLowerInvariant());
    }

    public void AddGuildMembersToChatCache(Guild guild)
    {
        // The smaller of the two counts bounds the loop, and empty slots are skipped.
        for (int i = 0; i < Math.Min(guild.MemberCount, guild.SlotCount); i++)
            if (guild.Item(i) is { } member) AddAutoCompleteName(member.Name);
    }

    public override void ResetModel()
    {
        NewMessageData = null;
        MessageList = [];
        ChatHistory = [];
        Capacity = MessageCount = UnreadMessages = ChatTime = 0;
        ChatAutoCompleteNames.Clear();
    }
}
