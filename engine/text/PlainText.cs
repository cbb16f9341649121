namespace VantorGames.Engine.Text;

/// <summary>
/// Text from outside, which must never act as markup. Its opening brackets are exchanged for a letter that is shown as "&lt;" and opens no
/// tag, so it stays harmless however it is cut, joined or put into other texts.
/// </summary>
public static class PlainText
{
    /// <summary>One of the code points that Unicode leaves to programs for their own use.</summary>
    public const char Bracket = '\uFDD0';

    public static string From(string text) => text.Replace('<', Bracket);

    /// <summary>The text as it was written: to send it on, or where its source is trusted to write markup.</summary>
    public static string Original(string text) => text.Replace(Bracket, '<');

    /// <summary>For a value between the quotes of a tag: without whatever could end the value or the tag, also after a later decoding.</summary>
    public static string InTag(string text) => string.Concat(text.Where(letter => letter is not ('"' or '<' or '>' or '\\' or Bracket)));
}
