/*
 * Checks the language files in the "lang" folder beside the test program, taking the English one
 * as the measure. The theories get their rows from the folder itself, so a file added there is
 * tested without a change here. Read turns a file into texts by id and Places turns a text into
 * its set of placeholder numbers. One theory compares ids, placeholders and tags with English; the
 * other checks the texts listed in CutTexts against the pattern each one needs.
 */
using System.Text.RegularExpressions;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

/// <summary>The languages that come with the game, held against each other.</summary>
public sealed class WordingTests : IDisposable
{
    // A drawer of the guild cuts its name off the rest, and a table its columns.
    private static readonly (string Ids, string Shape)[] CutTexts =
    [
        ("^guild_(about|(attack|defense|raid|catapult|catapult_full|catapult_confirmation)_label)", "^<white>.+?</white>."),
        ("^guild_(treasure|instructor)_info$", "<white>.+</white>(.+?<pos=240>%.){4}"),
        (@"^attribute_line_(\d|weapon_new|armor|block_chance_new|potion_|resource_bundle_)", "[^>]<tab:140>.*%1"),
    ];

    private readonly TestWorld _world = new();

    public void Dispose() => _world.Dispose();

    public static TheoryData<string> Languages => [.. Directory.GetFiles(Folder).Select(file => Path.GetFileName(file))];

    /// <summary>
    /// The paths stay relative to Folder, because Read joins its argument to that folder again.
    /// GetFiles doesn't look into subfolders, so Languages leaves these files out and they need
    /// rows of their own.
    /// </summary>
    public static TheoryData<string> Days => [.. Directory.GetFiles(Path.Combine(Folder, "days")).Select(file => Path.GetRelativePath(Folder, file))];

    [Fact]
    public void All_languages_are_supported() => Assert.Empty(Languages.Select(row => row.Data).Except(LocaProvider.SupportedLanguages));

    [Theory]
    [MemberData(nameof(Languages))]
    [MemberData(nameof(Days))]
    public void A_language_has_known_tags_and_the_places_of_the_English_texts(string language)
    {
        var english = Read("en");
        foreach (var (id, text) in Read(language))
        {
            // Only ids missing in English fail. An English id that the other file lacks passes, so
            // a file with a few texts can be held against the full English one.
            Assert.True(english.TryGetValue(id, out string? original), $"{id} has no English text.");
            // Sets are compared, so a translation may reorder or repeat a value but neither drop
            // nor add one.
            Assert.True(Places(text).SetEquals(Places(original)), $"{id} has other places for values than the English text: {text}");
            // Letters is what remains once the text block has taken out the tags it knows, so a
            // '<' left over belongs to an unknown one.
            string letters = new TextBlock { Value = HZRichTextHelper.CorrectRichText(text) }.Letters;
            Assert.False(letters.Contains('<'), $"{id} has an unknown tag: {letters}");
        }
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void A_text_that_a_control_cuts_up_has_the_tags_for_it(string language)
    {
        var texts = Read(language);
        foreach (var (ids, shape) in CutTexts)
        {
            var cut = texts.Where(text => Regex.IsMatch(text.Key, ids)).ToArray();
            // A pattern that matches no id would let the next check pass on an empty list.
            Assert.NotEmpty(cut);
            // Singleline lets the dot match line breaks too, as a shape may span several lines of
            // a text.
            Assert.DoesNotContain(cut, text => !Regex.IsMatch(text.Value, shape, RegexOptions.Singleline));
        }
    }

    private static string Folder => Path.Combine(AppContext.BaseDirectory, "lang");

    private static HashSet<int> Places(string text) => [.. Wildcards.Find(text)];

    private static Dictionary<string, string> Read(string language)
    {
        using var file = new BinaryReader(File.OpenRead(Path.Combine(Folder, language)));
        // The file is a plain run of id and text pairs up to its end. Add throws on a repeated id,
        // so a duplicate fails the test.
        Dictionary<string, string> texts = [];
        while (file.BaseStream.Position < file.BaseStream.Length) texts.Add(file.ReadString(), file.ReadString());
        return texts;
    }
}
