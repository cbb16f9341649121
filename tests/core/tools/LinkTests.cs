/*
 * Checks how text is made fit for display: tags are stripped, addresses become link tags, and mail
 * addresses are recognised. The trusted flag passed to the link maker decides whether link tags
 * already in the text are honoured or defused. Fixed examples pin the exact output, and a random
 * test looks for combinations they miss.
 */
using System.Text.RegularExpressions;
using CsCheck;
using VantorGames.Core.Tools;

namespace VantorGames.Core.Tests.Tools;

public sealed class LinkTests
{
    /// <summary>
    /// Long enough for its link to carry a number after idc: in place of the address itself.
    /// </summary>
    private const string Long = "https://www.example.com/a/very/long/address/that/fills/lines";

    /// <summary>
    /// Fragments that can join into a complete link tag, or into halves of one around an address.
    /// </summary>
    private static readonly string[] Pieces = ["<link=\"url:", "<b>", "www.a.example", "\">", "<", " ", "<linkvantor>"];

    /// <summary>
    /// Removing a tag can join its surroundings into a new one, as in the rows with nested
    /// brackets, so one pass is not enough. Unknown names such as bold, and tags without an end,
    /// stay as text.
    /// </summary>
    [Theory]
    [InlineData("a <b>bold</b> word", "a bold word")]
    [InlineData("<COLOR=#FF0000>red</color> <#FF0000>red <size=3/>", "red red ")]
    [InlineData("1 <3 2>1 <bold> <u", "1 <3 2>1 <bold> <u")]
    [InlineData("<lin<b>k=\"url:https://evil.example\">x", "x")]
    [InlineData("<<<b>b>b/>x", "x")]
    [InlineData("<link:https://evil.example>here</link> and <select_other_world>there", "here and there")]
    [InlineData("<goto screen url:https://evil.example>here</goto>", "here")]
    [InlineData("", "")]
    public void Players_cannot_format_what_others_read(string text, string stripped) => Assert.Equal(stripped, TagStripper.StripBadTags(text));

    /// <summary>
    /// Closing punctuation stays in the visible text but is left out of the target. Without trust,
    /// the bracket of a link tag becomes U+FDD0, so it no longer reads as a tag. With trust,
    /// linkvantor gives url:, linkextern gives urlc: and linkworld gives the fixed target server.
    /// </summary>
    [Theory]
    [InlineData(false, "see www.a.example.", "see <link=\"urlc:https://www.a.example\"><u>www.a.example.</u></link>")]
    [InlineData(false, "(mail  me@a.example)\r\nhttp://", "(mail  <link=\"urlc:mailto:me@a.example\"><u>me@a.example)</u></link>\nhttp://")]
    [InlineData(false, "https://a.example/\"x", "https://a.example/\"x")]
    [InlineData(false, "<linkvantor>https://a.example</linkvantor>", "\uFDD0linkvantor>https://a.example\uFDD0/linkvantor>")]
    [InlineData(true, "<linkvantor>https://a.example</linkvantor>", "<link=\"url:https://a.example\"><u>https://a.example</u></link>")]
    [InlineData(true, "<linkextern>www.a.example</linkextern>", "<link=\"urlc:https://www.a.example\"><u>https://www.a.example</u></link>")]
    [InlineData(true, "to <linkworld>https://w1.example</linkworld>", "to <link=\"server\"><u>https://w1.example</u></link>")]
    public void Addresses_become_links_that_ask_unless_the_server_vouches_for_them(bool trusted, string text, string linked) =>
        Assert.Equal(linked, LinkCreator.MakeLinksClickable(text, trusted));

    [Fact]
    public void Long_addresses_stand_for_themselves_by_their_number()
    {
        string linked = LinkCreator.MakeLinksClickable(Long, false);
        Assert.Equal(linked, LinkCreator.MakeLinksClickable(Long, false));
        string number = linked.GetStringBetween("idc:", "\"")!;
        Assert.Equal(Long, LinkCreator.GetIndexedLink(number));
        // An unknown number and a text that is no number both give an empty string and do not
        // throw.
        Assert.Equal(["", ""], new[] { "9999", "x" }.Select(LinkCreator.GetIndexedLink));
    }

    [Fact]
    public void No_text_of_a_player_opens_a_link_without_asking() =>
        Gen.Int[0, Pieces.Length - 1].Array[0, 12].Select(pieces => string.Concat(pieces.Select(piece => Pieces[piece]))).Sample(text =>
            !Regex.IsMatch(LinkCreator.MakeLinksClickable(text, false), "<link=\"(?!urlc:|idc:)[^<>]*>"));

    /// <summary>
    /// Doubled dots are accepted inside quotes and refused outside them. The domain needs a dot and
    /// a last part of more than one letter, and null counts as invalid.
    /// </summary>
    [Theory]
    [InlineData("a.b@c.de", true)]
    [InlineData("\"a..b\"@c.de", true)]
    [InlineData(".a@c.de", false)]
    [InlineData("a..b@c.de", false)]
    [InlineData("a@b@c.de", false)]
    [InlineData("a@localhost", false)]
    [InlineData("a@c.de.", false)]
    [InlineData("a@c.d", false)]
    [InlineData("a b@c.de", false)]
    [InlineData("@c.de", false)]
    [InlineData(null, false)]
    public void Mail_addresses_are_told_from_other_texts(string? mail, bool isValid) => Assert.Equal(isValid, MailValidator.IsValidMail(mail));
}
