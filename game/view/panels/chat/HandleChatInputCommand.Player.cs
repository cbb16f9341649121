/*
 * Handles the everyday chat commands: help, guild and whisper messages, friends and ignored
 * players, and bets in the shell game. Its table is merged into Commands, and TryHandleCommand
 * runs the entry found with _parameter already set. Bets and friend changes each share one method,
 * to which the entries pass only what differs. Whether the typed line survives depends on
 * _keepsInput, which some entries set themselves and others through Refuse.
 */
namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Commands that everybody uses.</summary>
public sealed partial class HandleChatInputCommand
{
    /// <summary>
    /// Endings of the text IDs "chat_command_help_...", in the order in which they are printed. A
    /// new entry needs a localised text.
    /// </summary>
    private static readonly string[] HelpTexts = ["gold", "mushrooms", "me", "friend", "unfriend", "ignore", "unignore", "pm"];

    private static Dictionary<string, Action<HandleChatInputCommand>> PlayerCommands => new()
    {
        ["help"] = line =>
        {
            // Only the exact word "advanced" leads to the other list; any other parameter shows
            // the normal help.
            if (line._parameter == "advanced") ShowAdvancedHelp();
            else ShowHelp();
        },
        ["me"] = line =>
        {
            // "/me" alone stays in the line to be completed. With text, the whole line is sent,
            // "/me" included, because ToString returns the input unchanged.
            line._keepsInput = line._parameter.Length == 0;
            if (!line._keepsInput) line.SendGuildChatMessage(line.ToString());
        },
        ["w"] = line =>
        {
            // SendWhisperMessage clears the line itself once it has sent something. Set here, this
            // keeps TryHandleCommand from clearing an incomplete whisper.
            line._keepsInput = true;
            line.SendWhisperMessage();
        },
        ["friend"] = line => line.SetFriend(FriendStatus.Friend, "{0} added to friends.", "Failed to add \"{0}\" as friend (invalid name?)"),
        ["unfriend"] = line =>
            line.SetFriend(FriendStatus.Neutral, "{0} removed from friends.", "Failed to remove \"{0}\" from friends (invalid name?)"),
        ["ignore"] = line => line.SetFriend(FriendStatus.Ignore, "{0} will now be ignored.", "Failed to ignore \"{0}\" (invalid name?)"),
        ["unignore"] = line =>
            line.SetFriend(FriendStatus.Neutral, "{0} will no longer be ignored.", "Failed to unignore \"{0}\" as friend (invalid name?)"),
        ["gold"] = line => line.Bet("Gold", amount => EventBus.Instance?.OnSetShellGamerBet(ToLongParam(amount), 0)),
        ["mushrooms"] = BetMushrooms,
        ["mushroom"] = BetMushrooms,
        ["pilze"] = BetMushrooms,
    };

    public override string ToString() => input;

    private static void BetMushrooms(HandleChatInputCommand line) =>
        line.Bet("Mushroom", amount => EventBus.Instance?.OnSetShellGamerBet(0, ToIntParam(amount)));

    /// <summary>
    /// "/gold bet 50" gives "bet" and "50", and the bet action gets "50". Split yields at least one
    /// element, so the first may be read even without a parameter. A missing amount clears the
    /// line, while the wrong screen keeps it for another try.
    /// </summary>
    private void Bet(string what, Action<string> bet)
    {
        if (Parameters[0] != "bet") return;
        if (Parameters.Length < 2) Error($"{what} amount parameter required.");
        else if (ScreenManager.CurrentDialogType != ScreenType.ShellGamer) Refuse("Only works in shell game screen.");
        else bet(Parameters[1]);
    }

    /// <summary>
    /// Unfriend and unignore both set Neutral and differ only in their texts. Replace is used
    /// instead of a format call, so braces in a name do no harm.
    /// </summary>
    private void SetFriend(FriendStatus status, string success, string error) => new SetFriendStatusCommand(status, 0, Name, isDone =>
    {
        if (isDone) Success(success.Replace("{0}", PlainText.From(Name)));
        else Error(error.Replace("{0}", PlainText.From(Name)));
    }).Execute();

    private static void ShowHelp()
    {
        Heading(LocaProvider.Localize("chat_command_help_heading"));
        foreach (string text in HelpTexts) Info(LocaProvider.Localize($"chat_command_help_{text}"));
        Info("/help advanced - advanced commands");
        Info("");
    }
}
