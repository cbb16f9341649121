/*
 * Checks the escaping of texts, the way back, and a set of small cutting and counting helpers.
 * Escaping replaces each reserved sign by a dollar and a letter, and the random test ties both
 * directions together.
 */
using CsCheck;
using VantorGames.Core.Tools;

namespace VantorGames.Core.Tests.Tools;

public sealed class StringExtensionsTests
{
    /// <summary>
    /// The dollar is itself escaped, as $d, so that a text containing $c is not read back as a
    /// colon. A CR LF pair gives one $b, not two.
    /// </summary>
    [Theory]
    [InlineData("a:b/c", "a$cb$sc")]
    [InlineData("100%", "100$P")]
    [InlineData("$c", "$dc")]
    [InlineData("x\r\ny\nz", "x$by$bz")]
    [InlineData(",;|&\"#", "$C$S$p$+$q$r")]
    [InlineData("gr\u00FC\u00DFe \u2028", "gr\u00FC\u00DFe \u2028")]
    [InlineData("", "")]
    [InlineData(null, null)]
    public void Texts_are_escaped_as_the_server_does(string? text, string? escaped) => Assert.Equal(escaped, text.EscapeString());

    /// <summary>
    /// Codes are read once from left to right: $dc gives $c, which is not read again. An unknown
    /// code or a dollar at the end stays as it is.
    /// </summary>
    [Theory]
    [InlineData("$x$", "$x$")]
    [InlineData("$dc", "$c")]
    [InlineData("$$c$dd", "$:$d")]
    [InlineData(null, null)]
    public void Codes_are_read_and_other_signs_stay(string? escaped, string? text) => Assert.Equal(text, escaped.UnescapeString());

    /// <summary>
    /// The alphabet mixes the signs with the letters used in codes, so raw texts often look escaped
    /// already. Line breaks come back as a plain LF, whatever they were.
    /// </summary>
    [Fact]
    public void Every_text_comes_back_and_no_separator_travels() =>
        Gen.String[Gen.Char["$%:,;|/&\"#\r\ndPcCSps+qrb \u00E9"]].Sample(text =>
        {
            string escaped = text.EscapeString();
            return escaped.IndexOfAny([.. ":/|&,;\r\n"]) < 0
                && escaped.UnescapeString() == text.Replace("\r\n", "\n").Replace('\r', '\n');
        });

    /// <summary>
    /// The first row also loses its stray &gt; and its unclosed tag; the second has no &lt; and
    /// keeps its sign.
    /// </summary>
    [Theory]
    [InlineData("<b>a</b> > b<br", "a  b")]
    [InlineData("1 > 0", "1 > 0")]
    [InlineData(null, "")]
    public void All_tags_are_removed(string? text, string plain) => Assert.Equal(plain, text.RemoveTags());

    [Fact]
    public void Helpers_cut_and_count()
    {
        Assert.Equal("a<b>red</color>", "a<b><COLOR=#F00>red</color>".RemoveColor());
        Assert.Equal("name", "name\tx<br>\n".CutOffAtSpecialChar());
        Assert.Equal("c:d", "b:c:d".GetAfter(":"));
        Assert.Equal("b", "[a](b)(c)".GetStringBetween("(", ")"));
        Assert.Null("(a".GetStringBetween("(", ")"));
        Assert.Equal("\"", "\"".RemoveQuotes());
        Assert.Equal("a\"b", "\"a\"b\"".RemoveQuotes());
        // Matches do not overlap, so aaaa holds two. The limit -1 means none, 1 gives one match
        // and 2 gives both.
        Assert.Equal([2, 1, 2], new[] { -1, 1, 2 }.Select(end => "aaaa".CountOccurrences("aa", end)));
        Assert.Equal("a\u00A0b\u2011c", "a b-c".DontBreak());
    }
}
