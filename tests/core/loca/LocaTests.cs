/*
 * Tests how LocaProvider turns stored texts into shown ones and how it changes languages. Texts
 * are written by File in the binary form that Localization.FromBytes reads, and Store adds them as
 * English. LocaProvider keeps its state statically, so the constructor sets the language and the
 * request action anew for each test.
 */
using System.Text;
using VantorGames.Core.Loca;

namespace VantorGames.Core.Tests.Loca;

public sealed class LocaTests : IDisposable
{
    private readonly TestStage _game = new();

    public LocaTests()
    {
        _game.Loop.Scene.Root.AddChild(new LocaProvider());
        // Cleared before the language is set, so that an action left by another test is not
        // called.
        LocaProvider.RequestLanguageAction = null;
        LocaProvider.CurrentLanguage = "en";
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The longest number counts: %10 is the tenth value, not the first with a 0 behind it, and %11
    /// stays whole as there are only ten. A percent sign without a number stays too. A bar breaks
    /// the line, and "\/" gives a plain slash. Tags that are unknown, unclosed or out of range pass
    /// unchanged, while &lt;select_other_world&gt; drops itself and the rest.
    /// </summary>
    [Theory]
    [InlineData("%10 before %1", "ten before one")]
    [InlineData("%2 and %2", "two and two")]
    [InlineData("100% of %1, 5%", "100% of one, 5%")]
    [InlineData("%11 stays", "%11 stays")]
    [InlineData("a|b\\/c", "a\nb/c")]
    [InlineData("<green>yes</green><br>no", "<color=#2DDC03FF>yes</color>\nno")]
    [InlineData("<tab:220>x<tab:-133>y<tab:999>z", "<pos=400>x<indent=-266>y<tab:999>z")]
    [InlineData("<mushroom>5 <b>bold</b> 1 < 2", "<sprite=\"symbol_mushroom\" index=0>5 <b>bold</b> 1 < 2")]
    [InlineData("see <goto screen 12>here</goto screen>, <link:a.b>there</link>",
        "see <link=\"12\"><u>here</u></link>, <link=\"a.b\"><u>there</u></link>")]
    [InlineData("broken <link:a", "broken <link:a")]
    [InlineData("log in<select_other_world>or not", "log in")]
    public void A_text_gets_its_values_and_its_tags(string stored, string shown)
    {
        Store(("id", stored));
        Assert.Equal(shown, LocaProvider.Localize("id", "one", "two", "3", "4", "5", "6", "7", "8", "9", "ten"));
    }

    [Fact]
    public void Missing_texts_show_their_id_and_empty_ones_nothing()
    {
        // A text that is there but empty differs from a missing one, which shows its id in
        // brackets.
        Store(("empty", ""), ("parts", "a|b|c"));
        Assert.Equal("[missing]", LocaProvider.Localize("missing"));
        Assert.Equal("", LocaProvider.Localize("empty"));
        // Bars divide a text into parts. The settings pick one part, or join them all without
        // breaks.
        Assert.Equal("b", LocaProvider.Localize("parts", LocaSettings.SecondPart));
        Assert.Equal("a", LocaProvider.Localize("parts", LocaSettings.FirstPart));
        Assert.Equal("abc", LocaProvider.Localize("parts", LocaSettings.NoBreaks));
    }

    [Fact]
    public void A_language_that_is_not_there_is_asked_for_once_while_the_old_one_goes_on()
    {
        Store(("id", "hello"));
        Assert.Equal("hello", LocaProvider.Localize("id"));
        int asked = 0;
        LocaProvider.RequestLanguageAction = _ => asked++;
        LocaProvider.CurrentLanguage = "de";
        // Until German arrives the English text goes on. Asking twice shows that a lookup does not
        // send the request again.
        Assert.Equal("hello", LocaProvider.Localize("id"));
        Assert.Equal("hello", LocaProvider.Localize("id"));
        Assert.Equal(1, asked);
        // Adding the language is enough to switch to it; nobody sets CurrentLanguage again.
        LocaProvider.AddLocalization(Localization.FromBytes("de", File(("id", "hallo"))));
        Assert.Equal("hallo", LocaProvider.Localize("id"));
        Assert.Equal("1.234,50", 1234.5.ToString("n", LocaProvider.CurrentCultureInfo));
    }

    [Fact]
    public void A_damaged_language_file_is_refused_whole()
    {
        byte[] whole = File(("id", new string('x', 300)));
        // The whole file has 305 bytes: 3 for the id with its length, 2 for the length of the text
        // and 300 for the text. The cuts at 1, 8, 15 and so on to 302 fall into each of these
        // pieces.
        for (int length = 1; length < whole.Length; length += 7)
            Assert.Throws<InvalidDataException>(() => Localization.FromBytes("en", whole.AsSpan(0, length)));
        // An id that occurs twice is refused as well, rather than one text winning.
        Assert.Throws<InvalidDataException>(() => Localization.FromBytes("en", File(("id", "a"), ("id", "b"))));
    }

    private static void Store(params (string, string)[] texts) => LocaProvider.AddLocalization(Localization.FromBytes("en", File(texts)));

    /// <summary>
    /// Ids and texts alternate to the end, with no count before them. BinaryWriter puts the length
    /// in bytes before each string and holds nothing back, so the stream is complete when it is
    /// copied.
    /// </summary>
    private static byte[] File(params (string ID, string Text)[] texts)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        foreach (var (id, text) in texts)
        {
            writer.Write(id);
            writer.Write(text);
        }
        return stream.ToArray();
    }
}
