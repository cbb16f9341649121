/*
 * Checks how a language is loaded, first from a file in the language folder and then from the
 * answer of the server, and whether the fonts can write it. The constructor points the static
 * folder of RequestLanguageCommand at a temporary one holding a small German file. Request runs
 * one command and returns what "hello" said at its callback, while Pairs builds the bytes of a
 * language file. Dispose puts the usual folder back before it deletes the temporary one.
 */
using System.Text;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class LanguageTests : IDisposable
{
    private readonly TestWorld _world = new();
    /// <summary>
    /// The usual folder is remembered here because initialisers run before the constructor
    /// overwrites the static property.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName, _usualFolder = RequestLanguageCommand.Folder;

    public LanguageTests()
    {
        _ = new TestTexts(("hello", "Hello"));
        RequestLanguageCommand.Folder = _folder;
        WebConstants.ContentPath = "https://content.game.net/";
        // "Halo" differs from the "Hallo" that the server sends later, so a test can tell which
        // source spoke.
        File.WriteAllBytes(Path.Combine(_folder, "de"), Pairs("hello", "Halo", "bye", "Adieu"));
    }

    public void Dispose()
    {
        // The folder is static and outlives this test; without this line later tests would look
        // into a deleted directory.
        RequestLanguageCommand.Folder = _usualFolder;
        Directory.Delete(_folder, recursive: true);
        _world.Dispose();
    }

    [Fact]
    public void A_language_speaks_at_once_and_is_corrected_later()
    {
        string heard = Request("de");
        Assert.Equal("Halo", heard);
        // The answer has no "bye", yet "Adieu" must remain: the new texts are laid over those of
        // the file and do not replace them all.
        _world.Transport.Answer(Encoding.UTF8.GetString(Pairs("hello", "Hallo")));
        Assert.Equal(("Hallo", "Adieu"), (LocaProvider.Localize("hello"), LocaProvider.Localize("bye")));
    }

    [Theory]
    [InlineData(null)]
    [InlineData(new byte[0])]
    [InlineData(new byte[] { 200, 1, 2 })]
    [InlineData(new byte[] { 128, 128, 128, 128, 16, 0 })]      // a length beyond 32 bits
    public void The_old_language_goes_on_when_another_is_missing(byte[]? file)
    {
        // Null stands for no file at all. In 200, 1, 2 the first two bytes form the length 72 +
        // 128 = 200, but a single byte follows, so the text is cut short.
        if (file != null) File.WriteAllBytes(Path.Combine(_folder, "fr"), file);
        int asked = 0;
        LocaProvider.RequestLanguageAction = language =>
        {
            asked++;
            new RequestLanguageCommand(language, setAsCurrentLanguage: true, "15.200/").Execute();
        };
        LocaProvider.CurrentLanguage = "fr";
        Assert.Equal("Hello", LocaProvider.Localize("hello"));
        _world.Pass(seconds: 0.1);
        // After the failure the current language is "en" again, and the count of 1 shows that
        // going back asks for nothing more.
        Assert.Equal(("Hello", "en", 1), (LocaProvider.Localize("hello"), LocaProvider.CurrentLanguage, asked));
        // The action is static and holds on to this test's counter, so it must not stay behind for
        // other tests.
        LocaProvider.RequestLanguageAction = null;
    }

    public static TheoryData<string> Codes => [.. LocaProvider.SupportedLanguages];

    [Theory]
    [MemberData(nameof(Codes))]
    public void Every_language_writes_its_numbers_with_the_letters_of_the_game(string language)
    {
        // The text of "hello" is the language's own code, so hearing it proves that this very
        // language is in use.
        File.WriteAllBytes(Path.Combine(_folder, language), Pairs("hello", language));
        Assert.Equal(language, Request(language));
        string number = (-1234567.5).ToNumberString();
        // The sign and the group separators may be any character that is no digit, because
        // languages differ in them. Whatever they are, the font must have them, which the next
        // check asks letter by letter.
        Assert.Matches(@"^\D1\D234\D567[.,]5$", number);
        Assert.All(number, letter => Assert.True(FontProvider.RegularFont.Has(letter), $"U+{(int)letter:X4}"));
        FontLoader.UnloadAllFonts();
    }

    [Theory]
    [InlineData("áčďéěíňóřšťúůýžäĺľôŕąćęłńśźżőűăâîșț")]
    [InlineData("æøåöüßàçèêëïœùÿñãõìòğış¿¡«»„“")]
    [InlineData("αβγδεζηθικλμνξοπρσςτυφχψωάέήίόύώϊϋΐ")]
    [InlineData("абвгдеёжзийклмнопрстуфхцчшщъыьэюя№")]
    public void The_fonts_of_the_game_have_the_letters_of_Europe(string letters)
    {
        foreach (var font in new[] { FontProvider.RegularFont, FontProvider.BoldFont, FontProvider.ReadableStyle.Font })
            Assert.All(letters + letters.ToUpperInvariant() + 'İ', letter => Assert.True(font.Has(letter), $"{font.Name} lacks {letter}"));
    }

    private string Request(string language)
    {
        // This stays empty if the callback never runs, so a command that ends in silence fails the
        // comparison in the test.
        string heard = "";
        new RequestLanguageCommand(language, setAsCurrentLanguage: true, "15.200/")
        {
            ResponseAction = () => heard = LocaProvider.Localize("hello")
        }.Execute();
        _world.Pass(seconds: 0.1);
        _world.Stage.Settle();
        return heard;
    }

    private static byte[] Pairs(params string[] texts)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        // BinaryWriter puts the length in bytes before each text, so "hello" becomes a 5 and five
        // letters. Ids and texts must alternate.
        foreach (string text in texts) writer.Write(text);
        return file.ToArray();
    }
}
