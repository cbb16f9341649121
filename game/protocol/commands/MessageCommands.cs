/*
 * Reads, sends, deletes and marks messages and combat logs, and sets who is a friend or ignored.
 * The plain commands pass a request to ARequestCommand, which sends it and reports the reply.
 * ReadMessageCommand and SetFriendStatusCommand steer their own requests, because they may need
 * none, or two in a row. Texts are cleaned or stripped of tags on their way into mails and
 * whispers.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Opens a mail. Its text is fetched once.</summary>
public sealed class ReadMessageCommand(long id, ACommand? followCommand) : AGameAction
{
    public long Id => id;

    protected override void DoExecute()
    {
        // A message that the model no longer has ends the command without a request, and
        // followCommand does not run.
        if (GameModel.Messages.GetMessageFromID(Id) is not { } message) return;
        if (message.Text.Length > 0)
        {
            // The text is here already, so the screen can go on without asking the server.
            followCommand?.Execute();
            return;
        }
        // News is asked for by its date, any other mail by its ID.
        ARequest request = message.IsAdminNews ? new PlayerNewsViewRequest(message.Date) : new PlayerMessageViewRequest(Id);
        request.ResponseAction = response =>
        {
            // Set for every reply, so a failure is marked as handled here too, and followCommand
            // simply does not run.
            response.ErrorHandled = true;
            if (response.Success) followCommand?.Execute();
        };
        request.Execute();
    }
}

/// <param name="sendGuildMessage">To all members of the guild in place of one receiver.</param>
public sealed class SendMessageCommand(
    string receiver, string subject, string content, bool sendGuildMessage, long replyToMessageID,
    ACommand? followCommand, ACommand? failedFollowCommand, Action<Response>? onResponse = null)
    : ARequestCommand(
        _ => sendGuildMessage
            ? new GroupMessageSendAroundRequest(GetSubject(subject), PlayerTexts.Clean(content))
            : new PlayerMessageSendRequest(receiver, GetSubject(subject), PlayerTexts.Clean(content), replyToMessageID),
        Then(followCommand, failedFollowCommand) + onResponse)
{
    /// <summary>A bare number is how the game itself writes. Nobody else may pass for it.</summary>
    private static string GetSubject(string subject)
    {
        // Cleaning comes before the test, because it may be what turns a subject into a bare
        // number. If "12" is a system message ID, it goes out as "12." and no longer reads as one.
        subject = PlayerTexts.Clean(subject, Writing.LongestSubject);
        return MailLocaHelper.GetSystemMessageID(subject) > 0 ? $"{subject}." : subject;
    }
}

public sealed class DeleteMessageCommand(long id, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerMessageDeleteRequest(id), onResponse)
{
    public long Id { get; } = id;
}

public sealed class DeleteCombatLogCommand(long combatLogID) : ARequestCommand(_ => new PlayerCombatLogDeleteRequest(combatLogID));
public sealed class MarkCombatLogCommand(long combatLogID, bool isSelected, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerCombatLogMarkRequest(isSelected ? CombatLogFlag.Mark : CombatLogFlag.Unmark, combatLogID), onResponse);
public sealed class UnmarkCombatLogCommand(long combatLogID)
    : ARequestCommand(_ => new PlayerCombatLogMarkRequest(CombatLogFlag.Unmark, combatLogID));
public sealed class SaveLastFightCommand() : ARequestCommand(_ => new PlayerLastFightStoreRequest());

public sealed class PlayerInviteFriendCommand(string mail, string text) : ARequestCommand(_ => new PlayerInviteFriendRequest(mail, text));

/// <param name="onLost">Runs when nobody may have heard it.</param>
public sealed class SendWhisperMessageCommand(string playerName, string text, Action? onLost = null)
    : ARequestCommand(_ => new PlayerWhisperRequest(playerName.ToLowerInvariant(), TagStripper.StripBadTags(text)))
{
    /// <summary>
    /// Checks the stripped text, the same that the request carries, so a whisper made up of nothing
    /// but removed tags is held back.
    /// </summary>
    public override bool CanExecute => base.CanExecute && !string.IsNullOrWhiteSpace(TagStripper.StripBadTags(text));

    protected override void OnResponse(Response response) => ChatErrors.Show(response, "error_send_pm_", onLost);
}

/// <summary>Makes a friend of a player, or ignores him.</summary>
/// <param name="onDone">Hears whether it worked. The model then has the player as he is now.</param>
public sealed class SetFriendStatusCommand(FriendStatus friendStatus, long playerID, string playerName, Action<bool>? onDone = null) : AGameAction
{
    /// <summary>
    /// The player may be given by ID or by name. With an ID the name stays empty, and with a name
    /// the ID is 0, which leads DoExecute to look the player up.
    /// </summary>
    public SetFriendStatusCommand(FriendStatus friendStatus, long playerID, Action<bool>? onDone = null)
        : this(friendStatus, playerID, "", onDone) { }
    public SetFriendStatusCommand(FriendStatus friendStatus, string playerName, Action<bool>? onDone = null)
        : this(friendStatus, 0, playerName, onDone) { }

    protected override void DoExecute()
    {
        var own = GameModel.Players.Own;
        // Nobody can befriend or ignore himself. This is answered with false at once, without a
        // request.
        if (playerID == own.ID || playerName == own.Name) onDone?.Invoke(false);
        else if (playerID != 0) Send(playerID);
        else if (GameModel.Players.TryGetPlayer(playerName, Send, out var player, invokeWithNullOnError: true)) Send(player);
    }

    private void Send(Player? player)
    {
        if (player == null) onDone?.Invoke(false);
        else Send(player.ID);
    }

    /// <summary>
    /// Two requests in a row: the first sets the status, the second fetches the player again.
    /// onDone(true) waits for the second reply, as calling it after the first would let the caller
    /// read the player as he was before.
    /// </summary>
    private void Send(long id) => new PlayerFriendSetRequest(id, friendStatus)
    {
        ResponseAction = response =>
        {
            if (!response.Success) onDone?.Invoke(false);
            else new PlayerLookAtRequest(RequestHelper.AsString(id)) { ResponseAction = _ => onDone?.Invoke(true) }.Execute();
        },
    }.Execute();
}
