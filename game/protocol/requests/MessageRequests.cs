/*
 * Names the requests for mail, news, whispers, friends, invitations and the combat log, and hands
 * their parameters to ARequest in the order the server reads them. Subjects and message texts pass
 * through EscapeString on the way. Two kinds also act on the reply: reading a mail or a news item
 * writes its text into the model, and viewing a logged fight may change the fight's type before
 * the messages are handled.
 */
namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>The reply has the text of a mail, and the model gets it.</summary>
public abstract class AReadMessageRequest(string requestName, long message, Func<GameModel, Message?> find) : ARequest(requestName, message)
{
    /// <summary>
    /// Looks the message up only once the reply is there, so one that has left the model in the
    /// meantime is skipped. When AsString yields null the text becomes empty, never null.
    /// </summary>
    protected override void OnAfterResponseHandled(Response response)
    {
        if (response.Success && find(GameModel) is { } read)
            read.Text = response.Messages.GetValueOrDefault("messagetext").AsString() ?? "";
    }
}

public sealed class PlayerMessageViewRequest(long messageID)
    : AReadMessageRequest("PlayerMessageView", messageID, model => model.Messages.GetMessageFromID(messageID));
/// <summary>News are known by their time.</summary>
public sealed class PlayerNewsViewRequest(long timestamp)
    : AReadMessageRequest("PlayerNewsView", timestamp, model => model.Messages.GetMessageFromTimestamp(timestamp));

public sealed class PlayerMessageListRequest() : ARequest("PlayerMessageList");
public sealed class PlayerMessageDeleteRequest(long messageID) : ARequest("PlayerMessageDelete", messageID);
/// <summary>
/// Escapes the subject and text itself, so callers pass them as typed; escaping them beforehand
/// would do it twice.
/// </summary>
public sealed class PlayerMessageSendRequest(string receiver, string subject, string text, long replyToMessageID = 0)
    : ARequest("PlayerMessageSend", receiver, subject.EscapeString(), text.EscapeString(), replyToMessageID);

public sealed class PlayerWhisperRequest(string playerName, string text) : ARequest("PlayerWhisper", playerName, text.EscapeString());
public sealed class PlayerFriendSetRequest(long friendID, FriendStatus flag) : ARequest("PlayerFriendSet", friendID, flag);
/// <summary>
/// The text must stay the last parameter, because LastWords is written without replacing field
/// signs: "a/b" stays "a/b", where a plain string would become "a$sb".
/// </summary>
public sealed class PlayerInviteFriendRequest(string mail, string text) : ARequest("PlayerInviteFriend", mail, new LastWords(text));

public enum CombatLogFlag { Unmark = 0, Mark = 1 }

/// <summary>
/// Takes the flag first but sends it last: (Mark, 77) goes out as 77, then 1.
/// </summary>
public sealed class PlayerCombatLogMarkRequest(CombatLogFlag flag, long combatLogID) : ARequest("PlayerCombatLogMark", combatLogID, flag);
public sealed class PlayerCombatLogDeleteRequest(long combatLogID) : ARequest("PlayerCombatLogDelete", combatLogID);
/// <summary>Keeps the last fight in the combat log.</summary>
public sealed class PlayerLastFightStoreRequest() : ARequest("PlayerLastFightStore");

/// <summary>Shows a fight of the combat log once more.</summary>
public sealed class PlayerCombatLogViewRequest(long combatLogID, FightType fightType) : ARequest("PlayerCombatLogView", combatLogID)
{
    protected override void OnResponse(string text)
    {
        // Parses here, so that the type can be set before HandleResponse passes the messages on.
        var response = Response.Parse(text, Group);
        // The log knows better than the fight itself that the own fortress was attacked.
        if (FightKind.Of(fightType).IsFortressDefence)
            foreach (var fighters in response.Messages.Values.OfType<fightersDataType>()) fighters.fighttype = (long)FightType.FortDefend;
        HandleResponse(response);
    }
}
