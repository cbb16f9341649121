/*
 * Checks which tags the text markup knows and what they do to the width of a line. Both tests put
 * marked-up text into a TextBlock, without a stage: one reads back the letters that remain, the
 * other compares two measured widths.
 */
using VantorGames.Engine.Text;

namespace VantorGames.Engine.Tests.Text;

public sealed class MarkupTests
{
    /// <summary>
    /// The link opened in front is not closed, so it spans the whole text and its Text is just what
    /// is shown. Tags may close in crossed order or without having been opened. Unknown names and
    /// malformed values stay visible as they were written.
    /// </summary>
    [Theory]
    [InlineData("a<b>b</b><i>c</i><u>d</u>", "abcd")]
    [InlineData("<color=#F0C042FF><b>Name: </color></b>text", "Name: text")]
    [InlineData("<color=#F0C042><size=105%>5</color></size=105%>/7", "5/7")]
    [InlineData("rest of a line that was cut</b></color>", "rest of a line that was cut")]
    [InlineData("<#FF0000>a</color><color=\"white\">b</color><color=red>c", "abc")]
    [InlineData("one<br>two<lt>b<gt>", "one\ntwo<b>")]
    [InlineData("<uppercase>über</uppercase> all", "ÜBER all")]
    [InlineData("<sprite=\"coin\" index=\"0\"/>5", "\uFFFC5")]
    [InlineData("1 < 2 > 1, <3, <hero>, <>, </>, < b>", "1 < 2 > 1, <3, <hero>, <>, </>, < b>")]
    [InlineData("<size=large>a<color=#12>b<size=1e9>c<pos>d", "<size=large>a<color=#12>b<size=1e9>c<pos>d")]
    public void Known_tags_vanish_and_all_else_is_shown(string text, string shown) =>
        Assert.Equal(shown, new TextBlock { Value = "<link=\"all\">" + text }.Links[0].Text);

    /// <summary>
    /// Each row pairs a text with another that must be equally wide at size 32. There 200% and 64
    /// are the same, so one such letter equals two plain ones, and 1em is 32. A percentage refers
    /// to the block's size, not to the enclosing tag: 100% inside 200% is 32 again. After an end
    /// tag the number stops at 300, whatever its own width, and what follows it is added: " days"
    /// begins there.
    /// </summary>
    [Theory]
    [InlineData("<size=64>aa</size>", "aaaa")]
    [InlineData("<size=200%>a<size=64>a</size>a</size>", "aaaaaa")]
    [InlineData("<size=200%>a<size=100%>aa", "aaaa")]
    [InlineData("<size=200%><b>a</size></b>aa", "<size=200%><b>a</b></size>aa")]
    [InlineData("aa<space=1em>aa", "aaaa<space=32>")]
    [InlineData("a<pos=300>a", "<space=300>a")]
    [InlineData("a<end=300>1,<b>204</b>", "<space=300>")]
    [InlineData("a<end=300>7 days", "<space=300> days")]
    [InlineData("<mspace=40>ab1</mspace>", "<space=120>")]
    [InlineData("<mspace=0.6em>11:11</mspace>", "<mspace=0.6em>28:46</mspace>")]
    public void Tags_change_widths(string text, string asWideAs)
    {
        var block = new TextBlock { Size = 32 };
        Assert.Equal(block.Measure(asWideAs).X, block.Measure(text).X, 0.01);
    }
}
