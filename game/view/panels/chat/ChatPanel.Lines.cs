/*
 * Builds the rich text of chat and whisper lines, and recognises such lines again later. ChatLine
 * and WhisperLine join a Head with a body, which is a coat of arms link or the text from Say. Say
 * makes links first and then puts faces into the other words. ChatLog asks IsSaid and IsWhisper,
 * which look for marks that Head has left in the text.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Turns what players have said into lines of the chat.</summary>
public sealed partial class ChatPanel
{
    private const string ColorTimestamp = "#FFFFFF", ColorColon = "#94782B";
    private const string ColorChatSender = "#FFD960", ColorChatAction = "#F0F082", ColorChat = "#F0C042";
    private const string ColorPMSender = "#FF00FF", ColorPMAction = "#FFDDFF", ColorPM = "#FF88FF";
    private const string Emote = "/me ", CoatOfArms = "#?";

    public static string TimestampTab => ScreenManager.IsPortrait ? "<pos=140>" : "<pos=86>";

    /// <summary>A click on the name begins a whisper.</summary>
    public static string PlayerNameWithLink(string playerName)
    {
        string target = EncodeSpaces(playerName.HasPrefix("@") ? playerName[1..] : playerName);
        return $"<link=\"sendpm:{PlainText.InTag(target)}\"><b>{PlainText.From(playerName)}</b></link>";
    }

    /// <summary>
    /// The order matters: replacing blanks first would turn their underscores into # too.
    /// </summary>
    public static string EncodeSpaces(string text) => text.Replace('_', '#').Replace(' ', '_');
    public static string DecodeSpaces(string text) => text.Replace('_', ' ').Replace('#', '_');

    /// <summary>Only what somebody says has its time in a column.</summary>
    internal static bool IsSaid(string line) => line.Contains(TimestampTab, StringComparison.Ordinal);
    /// <summary>
    /// The sender's colour is the mark of a whisper, so no other kind of line may use
    /// ColorPMSender.
    /// </summary>
    internal static bool IsWhisper(string line) => line.Contains(ColorPMSender, StringComparison.Ordinal);

    internal static string Paint(string color, string text) => $"<color={color}>{text}</color>";

    private static string ChatLine(string time, string name, string text) => Head(time, name, ColorChatSender)
        + (text.HasPrefix(CoatOfArms) ? Suggestion(text[CoatOfArms.Length..]) : Say(text, ColorChat, ColorChatAction));

    private static string WhisperLine(string time, string name, string text) => Head(time, name, ColorPMSender) + Say(text, ColorPM, ColorPMAction);

    /// <summary>
    /// The time is made plain before the tab is added; the other way round, the tab's own tag would
    /// be treated as text and IsSaid would miss the line.
    /// </summary>
    private static string Head(string time, string name, string color) =>
        Paint(ColorTimestamp, PlainText.From(time) + TimestampTab) + Paint(color, PlayerNameWithLink(name));

    private static string Suggestion(string arms) =>
        Paint(ColorChatAction, $"<link=\"showcoa:{PlainText.InTag(arms)}\"><b><u> {LocaProvider.Localize("chat_coa_suggested")}</u></b></link>");

    /// <summary>
    /// An emote has no colon: "/me waves" from Bob reads "Bob waves", in the action colour.
    /// </summary>
    private static string Say(string text, string color, string actionColor) => text.HasPrefix(Emote)
        ? " " + Paint(actionColor, WithLinksAndFaces(text[Emote.Length..]))
        : Paint(ColorColon, ":") + " " + Paint(color, WithLinksAndFaces(text));

    /// <summary>Faces are put in word by word, so that none lands in the address of a link.</summary>
    private static string WithLinksAndFaces(string text) => string.Join(' ', LinkCreator.MakeLinksClickable(text, trustSource: false).Split(' ')
        .Select(word => word.Contains("<link=", StringComparison.Ordinal) ? word : EmoteProvider.EmotesToSprites(word)));
}
