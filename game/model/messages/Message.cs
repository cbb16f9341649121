/*
 * Holds the data of a mail and of a contact, which Messages and Friends store and search. The
 * flags of a mail are computed from its status and sender on each read.
 */
namespace VantorGames.HarnockAndZindle.MessageModel;

/// <summary>A mail of the inbox. Its text stays empty until the player opens it.</summary>
public sealed class Message
{
    public MessageStatus Status { get; set; }
    public string Sender { get; set; } = "";
    public string Subject { get; set; } = "";
    public int Date { get; set; }
    public long ID { get; set; }
    public string Text { get; set; } = "";

    public bool IsRead => Status != MessageStatus.Unread;
    public bool IsAdmin => Sender.StartsWith("admin", StringComparison.OrdinalIgnoreCase);
    /// <summary>
    /// Such a sender also satisfies IsAdmin, so test this one first when telling them apart.
    /// </summary>
    public bool IsAdminNews => Sender.StartsWith("admin_news", StringComparison.OrdinalIgnoreCase);
}

public sealed class Friend
{
    public long PlayerID { get; set; }
    public string Name { get; set; } = "";
    public string Guild { get; set; } = "";
    public long Level { get; set; }
    public FriendStatus FriendStatus { get; set; }
}
