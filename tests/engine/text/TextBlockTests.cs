/*
 * Checks how a TextBlock breaks, shrinks, colours and links its text, and that odd or very long
 * input does not break it. Tests of layout set the block's rectangle and read its measures or the
 * boxes of its letters. Tests of appearance render the block through the shared TestStage and look
 * at pixels. Letters are counted as shown, without tags, and boxes are measured downwards from the
 * top of the rectangle.
 */
using System.Numerics;
using CsCheck;
using SkiaSharp;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Text;

namespace VantorGames.Engine.Tests.Text;

public sealed class TextBlockTests : IDisposable
{
    private readonly TestStage _stage = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// The second column is a text whose width becomes the width of the block, and bars in the
    /// third mark where new lines begin. No-break spaces, no-break hyphens and nobr hold words
    /// together. A hyphen after a single letter does not part the word, so "e-mail" moves down
    /// whole, while "well-known" may break after its hyphen.
    /// </summary>
    [Theory]
    [InlineData("the soup is hot", "the soup", "the soup |is hot")]
    [InlineData("a soup\u00A0bowl now", "soup bowl", "a |soup\u00A0bowl |now")]
    [InlineData("old well\u2011known inn", "well-known", "old |well\u2011known |inn")]
    [InlineData("old well-known inn", "old well-k", "old well-|known |inn")]
    [InlineData("an e-mail now", "an e-ma", "an |e-mail |now")]
    [InlineData("a <nobr>soup of</nobr> day", "soup of", "a |soup of |day")]
    [InlineData("a so<b>up</b> day", "soup d", "a |soup |day")]
    [InlineData("今天的汤，比今天还老", "今天的汤", "今天的|汤，比今|天还老")]
    [InlineData("他说「汤」很老", "他说「", "他说|「汤」|很老")]
    [InlineData("スープはとっても古い", "スープはと", "スープは|とっても古|い")]
    [InlineData("오늘의 수프는", "오늘의 수", "오늘의 |수프는")]
    [InlineData("incomprehensible", "incomp", "incomp|rehensi|ble")]
    public void Lines_end_where_the_script_allows(string text, string width, string lines)
    {
        var block = new TextBlock { Value = text };
        // One unit more than the measured width keeps rounding from pushing out the last letter,
        // and the height of 1000 leaves room for all lines.
        block.Rect.Size = new(block.Measure(width).X + 1, 1000);
        Assert.Equal(lines, ShownLines(block, lines.Replace("|", "")));
    }

    [Fact]
    public void A_text_shrinks_to_its_rectangle_and_then_ends_in_dots()
    {
        const string Text = "The soup of the day is older than the day.";
        var block = new TextBlock { Value = Text, Size = 40, MinSize = 20, EndsInDots = true };
        // The height the text takes at full size when wrapped at 300, from which the rectangles
        // below are derived.
        float needed = block.Measure(Text, 300).Y;

        block.Rect.Size = new(300, needed);
        Assert.Equal(40, block.FittedSize);
        // With 60 percent of the height the text must shrink, but it still fits above the smallest
        // size, so nothing is cut.
        block.Rect.Size = new(300, needed * 0.6f);
        Assert.InRange(block.FittedSize, 20, 39);
        Assert.False(block.IsCut);
        // Here even size 20 is too large, so the size stops at its minimum and the text is cut.
        block.Rect.Size = new(100, 30);
        Assert.Equal(20, block.FittedSize);
        Assert.True(block.IsCut);
    }

    [Fact]
    public void A_link_is_found_on_each_of_its_lines_and_nowhere_else()
    {
        var block = new TextBlock { Value = "See <link=\"showplayer:Zindle\"><u>the innkeeper</u></link> now" };
        // This width has room for "See the inn" but not for "innkeeper", so the link breaks after
        // "the" and covers two lines.
        block.Rect.Size = new(block.Measure("See the inn").X, 200);
        _stage.Show(block);
        var link = Assert.Single(block.Links);
        // The link starts at 4 because "See " fills places 0 to 3 and the tags count for nothing.
        Assert.Equal(("showplayer:Zindle", "the innkeeper", 4), (link.Id, link.Text, link.First));
        var boxes = block.BoxesOf(link.First, link.Length);
        Assert.Equal(2, boxes.Count);
        Assert.All(boxes, box => Assert.Equal(link, block.LinkAt(InWindow(block, box.MidX, box.MidY))));
        // Five units before the first box lies the space after "See", and five after the second
        // the space before "now". Neither belongs to the link.
        Assert.Null(block.LinkAt(InWindow(block, boxes[0].Left - 5, boxes[0].MidY)));
        Assert.Null(block.LinkAt(InWindow(block, boxes[1].Right + 5, boxes[1].MidY)));
    }

    [Fact]
    public void Crossed_tags_colour_their_own_letters()
    {
        // The colour ends while bold is still open, so closing one tag must not close the other.
        // The alpha 80 in hexadecimal is the 128 expected below.
        var block = new TextBlock { Value = "<color=#FF0000><b>HHHH</color></b><#00FF0080>HHHH", Color = SKColors.White };
        block.Rect.Size = block.PreferredSize;
        _stage.Show(block);
        var picture = Picture(block);
        // The middle fifth is left out, since bold and plain letters differ in width and their
        // border need not lie at half.
        Assert.Equal(SKColors.Red, Strongest(picture, 0, 0.4f));
        Assert.Equal(new SKColor(0, 255, 0, 128), Strongest(picture, 0.6f, 1));
    }

    [Fact]
    public void A_letter_that_no_font_has_is_a_box_and_one_line_in_the_log()
    {
        // These are private-use characters. Two different ones in three places must still give a
        // single log line.
        var block = new TextBlock { Value = "\U000F0001\U000F0002 \U000F0001" };
        block.Rect.Size = block.PreferredSize;
        var picture = Picture(block);
        Assert.Equal(SKColors.White, Strongest(picture, 0, 0.2f));
        Assert.Single(_stage.LogLines);
    }

    [Fact]
    public void No_text_breaks_the_frame()
    {
        string[] seeds =
        [
            "<", ">", "</", "\"", "=", " ", "\n", "\t", "#", "%", "em", "-", "9999", "<size=", "<size=0>", "<pos=-50%>", "<indent=200%>", "<nobr>",
            "<mspace=0>", "<line-height=0>", "<voffset=-9em>", "<align=justified>", "<link=\"a\">", "</link>", "<sprite=\"a\" index=0>",
            "\u0301", "\u200D", "\uD83D", "\uDC4D", "中文", "日本語、", "עברית"
        ];
        // A piece is either a random string or one of the seeds, among them single halves of
        // surrogate pairs and tags with extreme values. Up to twenty are joined, so tags come to
        // stand in unforeseen order.
        var piece = Gen.OneOf(Gen.String[Gen.Char['\u0001', '\u0377'], 0, 60], Gen.Int[0, seeds.Length - 1].Select(i => seeds[i]));
        var text = piece.Array[0, 20].Select(string.Concat);
        // The samples run on one thread because they draw through the same stage.
        Gen.Select(text, Gen.Float[0, 300], Gen.Bool, Gen.Bool).Sample((value, width, dots, caption) =>
        {
            var style = caption ? TextStyle.Caption : TextStyle.Plain;
            var block = new TextBlock { Value = value, EndsInDots = dots, MinSize = dots ? 10 : 0, Style = style };
            block.Rect.Size = new(width, 100);
            Picture(block);
            Assert.True(float.IsFinite(block.PreferredSize.X) && float.IsFinite(block.Measure(value, width).Y));
            // The boxes are not compared with anything: asking for them must merely not throw.
            foreach (var link in block.Links) block.BoxesOf(link.First, link.Length);
        }, iter: 200, threads: 1);
    }

    [Theory]
    [InlineData("<")]
    [InlineData("<b>")]
    [InlineData("<link=\"a\">")]
    [InlineData("a")]
    [InlineData("中")]
    public void Endless_texts_are_set_in_time(string piece)
    {
        // With 100,000 pieces, work that grew with the square of the length would take some ten
        // thousand million steps. The test sets no time limit, so slowness shows only as a run
        // that hardly ends.
        var block = new TextBlock { Value = string.Concat(Enumerable.Repeat(piece, 100_000)) };
        block.Rect.Size = new(500, 100);
        Assert.False(block.IsCut);
    }

    private SKBitmap Picture(TextBlock block)
    {
        // The image is asked for before the frame is run and its pixels are read only afterwards,
        // so keep this order.
        using var image = Snapshot.Of(block.Node);
        _stage.Frame();
        return SKBitmap.FromImage(image);
    }

    /// <summary>The colour of the most opaque pixel in a part of the width.</summary>
    private static SKColor Strongest(SKBitmap picture, float from, float to)
    {
        // The start value has alpha 0 and only a greater alpha replaces it. Among equally opaque
        // pixels the leftmost column wins, and within it the topmost.
        var strongest = SKColors.Empty;
        for (int x = (int)(from * picture.Width); x < (int)(to * picture.Width); x++)
            for (int y = 0; y < picture.Height; y++)
                if (picture.GetPixel(x, y) is var pixel && pixel.Alpha > strongest.Alpha) strongest = pixel;
        return strongest;
    }

    /// <summary>
    /// Boxes count y downwards from the top edge while the rectangle counts it upwards, so y is
    /// taken off the upper edge before the point is turned into window space.
    /// </summary>
    private static Vector2 InWindow(TextBlock block, float x, float y) => block.Rect.LocalToWorld(new(block.Rect.Min.X + x, block.Rect.Max.Y - y));

    private static string ShownLines(TextBlock block, string letters)
    {
        string lines = "";
        float top = 0;
        for (int i = 0; i < letters.Length; i++)
        {
            foreach (var box in block.BoxesOf(i, 1))
            {
                // A bar is set when a letter lies more than one unit lower than the one before,
                // which forgives small differences within a line. As top begins at 0, the first
                // line gets no bar.
                if (box.Top > top + 1) lines += "|";
                top = box.Top;
            }
            lines += letters[i];
        }
        return lines;
    }
}
