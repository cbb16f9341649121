/*
 * Takes a raw chat line apart and builds rich text from the pieces. Split yields time, name and
 * text; Chat or Whisper then joins a Head, which holds the time and a clickable name, with a body
 * from Say. Names inside links go through EncodeSpaces, and DecodeSpaces turns them back.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Turns what players have said into lines of the chat.</summary>
internal static class ChatLines
{
    private const string ColorTimestamp = "#FFFFFF", ColorColon = "#94782B";
    private const string ColorChatSender = "#FFD960", ColorChatAction = "#F0F082", ColorChat = "#F0C042";
    private const string ColorPMSender = "#FF00FF", ColorPMAction = "#FFDDFF", ColorPM = "#FF88FF";
    private const string Emote = "/me ", CoatOfArms = "#?", EndOfName = ":§";

    public static string TimestampTab => ScreenManager.IsPortrait ? "<pos=140>" : "<pos=86>";

    /// <summary>The time, the name and the text of a line, or nothing when it is none of a player.</summary>
    public static (string Time, string Name, string Text)? Split(string line)
    {
        // For "12:30 Bob:§ hi" the first blank is at 5 and the marker at 9, so the text starts at
        // 9 + 2 + 1 = 12, past the blank after the marker. Math.Min gives an empty text when the
        // line ends at the marker. A missing blank or marker gives null.
        int time = line.IndexOf(' ', StringComparison.Ordinal), name = line.IndexOf(EndOfName, StringComparison.Ordinal);
        return time < 1 || name <= time ? null : (line[..time], line[(time + 1)..name], line[Math.Min(line.Length, name + EndOfName.Length + 1)..]);
    }

    /// <summary>
    /// The coat of arms is tested before Say, whose branches would print its code as plain text.
    /// Whisper makes no such test.
    /// </summary>
    public static string Chat(string time, string name, string text) => Head(time, name, ColorChatSender) + (text switch
    {
        _ when text.HasPrefix(CoatOfArms) =>
            Paint(ColorChatAction,
                $"<link=\"showcoa:{text[CoatOfArms.Length..]}\"><b><u> {LocaProvider.Localize("chat_coa_suggested")}</u></b></link>"),
        _ => Say(text, ColorChat, ColorChatAction),
    });

    public static string Whisper(string time, string name, string text) => Head(time, name, ColorPMSender) + Say(text, ColorPM, ColorPMAction);

    public static string Paint(string color, string text) => $"<color={color}>{text}</color>";

    /// <summary>A click on the name begins a whisper.</summary>
    public static string PlayerNameWithLink(string playerName) =>
        $"<link=\"sendpm:{EncodeSpaces(playerName.HasPrefix("@") ? playerName[1..] : playerName)}\"><b>{playerName}</b></link>";

    /// <summary>
    /// Underscores must go first, or the new ones would become # as well. "Max_the Great" becomes
    /// "Max#the_Great" and comes back whole; a name that has a # itself comes back with an
    /// underscore there.
    /// </summary>
    public static string EncodeSpaces(string text) => text.Replace('_', '#').Replace(' ', '_');
    public static string DecodeSpaces(string text) => text.Replace('_', ' ').Replace('#', '_');

    private static string Head(string time, string name, string color) =>
        Paint(ColorTimestamp, time + TimestampTab) + Paint(color, PlayerNameWithLink(name));

    private static string Say(string text, string color, string actionColor) => text.HasPrefix(Emote)
        ? " " + Paint(actionColor, EmoteProvider.EmotesToSprites(text[Emote.Length..]))
        : Paint(ColorColon, ":") + " " + Paint(color, EmoteProvider.EmotesToSprites(text));
}
