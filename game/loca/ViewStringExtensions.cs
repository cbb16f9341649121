/*
 * Puts rich text tags around a string and returns the new string. Colours go through Wrap, which
 * leaves an empty text empty, while Bold, Italic and Underline tag whatever they get. Links go
 * through Link, which returns the bare name when it is empty or when PlainText.InTag would change
 * it.
 */
using SkiaSharp;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Wraps texts in the tags of colours, styles and links.</summary>
public static class ViewStringExtensions
{
    /// <summary>
    /// The four tags are built once, when the class is first used, so a later change of the font
    /// colours would not reach them.
    /// </summary>
    private static readonly string RedTag = Tag(ColorProvider.FontColors.Red);
    private static readonly string GreenTag = Tag(ColorProvider.FontColors.Green);
    private static readonly string WhiteTag = Tag(ColorProvider.FontColors.White);
    /// <summary>
    /// Yellow is the default font colour.
    /// </summary>
    private static readonly string YellowTag = Tag(ColorProvider.FontColors.Default);

    public static string Colorize(this string text, SKColorF color) => Wrap(Tag(color), text);
    /// <param name="color">A name such as "white", or a "#" with its digits.</param>
    public static string Colorize(this string text, string color) => Wrap($"<color={color}>", text);

    public static string MakeRed(this string text) => Wrap(RedTag, text);
    public static string MakeGreen(this string text) => Wrap(GreenTag, text);
    public static string MakeWhite(this string text) => Wrap(WhiteTag, text);
    public static string MakeYellow(this string text) => Wrap(YellowTag, text);

    public static string Bold(this string text) => $"<b>{text}</b>";
    public static string Italic(this string text) => $"<i>{text}</i>";
    public static string Underline(this string text) => $"<u>{text}</u>";

    public static string ToPlayerNameLink(this string name) => Link("showplayer", name);
    public static string ToGuildNameLink(this string name) => Link("showguild", name);

    private static string Wrap(string tag, string text) => text.Length == 0 ? "" : $"{tag}{text}</color>";

    private static string Tag(SKColorF color)
    {
        // The cast turns the float channels into bytes. Alpha is written last, so opaque pure red
        // gives "<color=#FF0000FF>".
        var bytes = (SKColor)color;
        return $"<color=#{bytes.Red:X2}{bytes.Green:X2}{bytes.Blue:X2}{bytes.Alpha:X2}>";
    }

    // A name that could end the tag before its time gets no link.
    private static string Link(string target, string name) =>
        name.Length == 0 || PlainText.InTag(name) != name ? name : $"<link=\"{target}:{name}\">{name}</link>";
}
