/*
 * Holds one fixed list of texts for input fields: plain names, numbers at and beyond the limits,
 * broken markup, odd Unicode, very long lines and chat commands.
 */
namespace VantorGames.Road.Tests;

/// <summary>What a player should not have written, and a few things that get him on.</summary>
internal static class Scribbles
{
    public static readonly string[] All =
    [
        "Wump the Second", "Borin", "kettle77", "wump@kettle.test", "1", "7", "250",
        "0", "-1", "1e9", "2147483648", "99999999999999999999", "1,5", "٣", " ", "   x   ", "admin",
        "a/b;c,d:e&f|g#h$i%1§", "$", "\"", @"\U0001F600 \UFFFFFFFF \U0000D800 \U00000000", "<size=900>big", "<link=\"url:x\">x", "<", "<br><br>",
        "www.kettle.test", "https://kettle.test/" + new string('x', 80), "http://[", "a@b.cd?x=%",
        "😀👨‍👩‍👧", "\uD83D", "a\u0301\u0301\u0301", "\u202Eمرحبا שלום", "漢字かな", "\0\t\u007F", "one\ntwo\r\nthree",
        new string('W', 300), string.Concat(Enumerable.Repeat("so many words ", 200)),
        "/help", "/advanced", "/me waves", "/w borin hello", "@borin hello", "@ ", "#?zzz", "#?", "#lu#x#1", "/friend Borin", "/ignore \"\"",
        "/gold bet 9223372036854775807", "/gold bet -5", "/mushrooms bet 3", "/coa", "/coa nonsense", "/todo", "/time", "/regstate", "/deviceinfo",
        "/night", "/day", "/special 1", "/hidegoldframe 1", "/hidemushrooms 1", "/setlan de", "/setlan en", "/setlan ../x", "/setlan", "/freemem",
        "/fillconsole", "/poll", "/rateapp", "/bless", "/sd 1", "/clear",
    ];
}
