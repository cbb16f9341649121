/*
 * Carries mail, chat, combat log and friend messages of a server reply into the game model. The
 * Messages table maps names to handlers, which get the model, the message and the whole Response.
 * Mails, fights and friends are read, sorted and stored, and their model is marked dirty, so that
 * HandleDirtyModels can tell the listeners later. Chat times and whispers go out over the EventBus
 * at once, and SetChatTime also releases whispers held in PostponedResponses.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Responses;

/// <summary>Mailbox, chat, combat log and friends.</summary>
public static class MessagesResponseHandler
{
    private const string SystemLine = "#";
    private const string NameEnd = ":§";

    /// <summary>
    /// Names are in lower case, as Response.Parse makes them. A chat history for which
    /// AsStringArray gives null leaves the old one in place.
    /// </summary>
    internal static MessageTable Messages { get; } = new()
    {
        ["inboxcapacity"] = (model, capacity, _) => model.Messages.Capacity = capacity.AsLong(),
        ["messagelist"] = SetMails,
        ["messagetext"] = null,
        ["chathistory"] = (model, lines, _) => model.Messages.ChatHistory = lines.AsStringArray() ?? model.Messages.ChatHistory,
        ["chattime"] = SetChatTime,
        ["chatwhisper"] = AddWhispers,
        ["combatloglist"] = SetCombatLog,
        ["friendlist"] = SetFriends,
    };

    /// <summary>Takes a chat line apart: "12:05 Anna:§ hello".</summary>
    public static bool SplitChatMessage(string message, out string timeStamp, out string playerName, out string messageContent)
    {
        timeStamp = playerName = messageContent = "";
        // In the example the blank is at 5 and the marker at 10, so the name runs from 6 up to 10.
        int blank = message.IndexOf(' '), colon = message.IndexOf(NameEnd, StringComparison.Ordinal);
        // Needs a time before the first blank, the marker behind it and something after the
        // marker; otherwise the out texts stay empty.
        if (blank < 1 || colon <= blank || message.Length <= colon + NameEnd.Length) return false;
        timeStamp = message[..blank];
        playerName = message[(blank + 1)..colon];
        // The one character after the marker is skipped whatever it is, so the text starts at 13
        // in the example.
        messageContent = message[(colon + NameEnd.Length + 1)..];
        return true;
    }

    private static void SetMails(GameModel model, ADataType message, Response response)
    {
        var mails = message.AsEntries().Select(GetMail).OrderByDescending(mail => mail.IsAdminNews).ThenByDescending(mail => mail.Date);
        model.Messages.SetMessages([.. mails]);
        response.AddDirtyModel(model.Messages);
    }

    private static Message GetMail(string[] entry)
    {
        // Read first because it can also become the ID: an entry with ID 0 and date 500 gets -500.
        int date = (int)WireNumber.Whole(entry.ElementAtOrDefault(4));
        return new Message
        {
            // News have no id of their own.
            ID = WireNumber.Whole(entry[0]) is not 0 and var id ? id : -date,
            Sender = entry.ElementAtOrDefault(1) ?? "",
            Status = (MessageStatus)WireNumber.Whole(entry.ElementAtOrDefault(2)),
            Subject = entry.ElementAtOrDefault(3) ?? "",
            Date = date,
        };
    }

    private static void SetChatTime(GameModel model, ADataType time, Response response)
    {
        // Kept before it is overwritten: going from 0 to 40 reports 40 as initial, going on to 43
        // reports 3 as not initial.
        long old = model.Messages.ChatTime;
        model.Messages.ChatTime = time.AsLong();
        EventBus.Instance?.OnChatMessagesReceived(isInitial: old == 0, (int)(model.Messages.ChatTime - old));
        // Whispers wait for the history that they belong under.
        model.PostponedResponses.Release("chatwhisper");
    }

    private static void AddWhispers(GameModel model, ADataType message, Response response)
    {
        // Lines are announced from last to first. One that is no system line and does not split is
        // dropped.
        foreach (string line in message.AsList('/').Reverse())
        {
            if (line.StartsWith(SystemLine, StringComparison.Ordinal))
            {
                EventBus.Instance?.OnWhisperMessage("", "", line);
            }
            else if (SplitChatMessage(line, out string time, out string player, out string text))
            {
                EventBus.Instance?.OnWhisperMessage(time, player, text);
                model.Messages.AddAutoCompleteName(player);
            }
        }
    }

    private static void SetCombatLog(GameModel model, ADataType message, Response response)
    {
        model.CombatLog.ResetModel();
        // Of the first six fields all but the enemy's name must be numbers. An entry that fails is
        // left out, and the others stay.
        model.CombatLog.SetCombatLogs(
            from entry in message.AsEntries()
            where entry.Length >= 6 && new[] { 0, 2, 3, 4, 5 }.All(part => IsNumber(entry[part]))
            let status = ModelEnumExtensions.ToCombatLogStatus(WireNumber.Whole(entry[5]))
            let date = (int)WireNumber.Whole(entry[4])
            orderby date descending
            select new CombatLogEntry
            {
                ID = WireNumber.Whole(entry[0]),
                Enemy = entry[1],
                Won = WireNumber.Whole(entry[2]) != 0,
                FightType = ModelEnumExtensions.ToFightType(WireNumber.Whole(entry[3])),
                Date = date,
                Status = status,
                IsMarked = status is CombatLogStatus.MarkedRead or CombatLogStatus.MarkedUnread,
            });
        response.AddDirtyModel(model.CombatLog);
    }

    private static void SetFriends(GameModel model, ADataType message, Response response)
    {
        model.Friends.ResetModel();
        var friends = from entry in message.AsEntries()
                      where entry.Length >= 5 && IsNumber(entry[0]) && IsNumber(entry[3]) && IsNumber(entry[4])
                      select new Friend
                      {
                          PlayerID = WireNumber.Whole(entry[0]),
                          Name = entry[1],
                          Guild = entry[2],
                          Level = WireNumber.Whole(entry[3]),
                          FriendStatus = (FriendStatus)WireNumber.Whole(entry[4]),
                      };
        // Lower case and ordinal comparison keep the order independent of capitals and of the
        // player's culture.
        foreach (var friend in friends.OrderBy(friend => friend.Name.ToLowerInvariant(), StringComparer.Ordinal))
        {
            model.Friends.AddFriend(friend);
            model.Messages.AddAutoCompleteName(friend.Name);
        }
        response.AddDirtyModel(model.Friends);
    }

    /// <summary>
    /// Also false for null, empty text and numbers beyond the range of long, which drops the entry
    /// in both filters above.
    /// </summary>
    private static bool IsNumber(string text) => long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out _);
}
