/*
 * Collects the texts of each language from its folder, checks them against English and writes them
 * as binary files for the game to load. Execute reads everything first, then compares, and writes
 * only if no error was logged, so a faulty text stops the build before any file is touched.
 * Languages named in the English text "whole_languages" must be complete; others may have gaps,
 * which are filled with English. The wordings for single days are checked in the same way but
 * written as they are, without filling.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Microsoft.Build.Framework;
using Microsoft.Build.Utilities;

/// <summary>
/// Writes one language file for each folder of texts, and one for each day on which people say something else ("days/en-2"); the build runs it.
/// README.md says how a text is written.
/// </summary>
public sealed class LanguageFiles : Task
{
    private const string WholeLanguages = "whole_languages";
    private static readonly Regex Wildcard = new Regex(@"%\d+");

    /// <summary>
    /// The name of the folder that holds a file is its language, so several files in one folder
    /// make up one language.
    /// </summary>
    [Required] public ITaskItem[] Sources { get; set; }
    /// <summary>Files of a folder "days" in that of a language: what is said otherwise on some days.</summary>
    public ITaskItem[] OtherWords { get; set; } = new ITaskItem[0];
    [Required] public string Folder { get; set; }

    public override bool Execute()
    {
        var languages = new Dictionary<string, Dictionary<string, string>>();
        foreach (var source in Sources)
        {
            string path = source.GetMetadata("FullPath"), language = Path.GetFileName(Path.GetDirectoryName(path));
            if (!languages.TryGetValue(language, out var texts)) languages[language] = texts = new Dictionary<string, string>();
            Read(path, texts);
        }
        var wordings = new Dictionary<string, Dictionary<string, string>>();
        foreach (var source in OtherWords)
        {
            // Two folders up lies the language: "en/days/2.txt" becomes the key "en-2".
            string path = source.GetMetadata("FullPath"), folder = Path.GetDirectoryName(Path.GetDirectoryName(path));
            Read(path, wordings[Path.GetFileName(folder) + "-" + Path.GetFileNameWithoutExtension(path)] = new Dictionary<string, string>());
        }
        // Comparing half-read texts would only add misleading errors to the real ones.
        if (Log.HasLoggedErrors) return false;

        // English is the measure for everything below, so it must be there and must hold the list
        // of offered languages, separated by spaces.
        var english = languages["en"];
        string[] offered = english[WholeLanguages].Split(' ');
        foreach (string code in offered.Except(languages.Keys))
            Log.LogError("The options offer the language \"" + code + "\", but it has no folder in texts/.");
        foreach (var language in languages)
            Compare(language.Key, language.Value, english, offered.Contains(language.Key));
        foreach (var wording in wordings) CompareWording(wording.Key, wording.Value, wordings, english, offered);
        if (Log.HasLoggedErrors) return false;

        Directory.CreateDirectory(Folder);
        // English is among these languages too. It has all of its own keys, so nothing is added to
        // it while it is being walked through.
        foreach (var language in languages)
        {
            foreach (var text in english)
                if (!language.Value.ContainsKey(text.Key)) language.Value.Add(text.Key, text.Value);
            Write(Path.Combine(Folder, language.Key), language.Value);
        }
        string days = Directory.CreateDirectory(Path.Combine(Folder, "days")).FullName;
        foreach (var wording in wordings) Write(Path.Combine(days, wording.Key), wording.Value);
        return true;
    }

    private void Compare(string code, Dictionary<string, string> texts, Dictionary<string, string> english, bool isOffered)
    {
        // Wrong wildcards and unknown ids are errors in every language, while gaps count only in
        // those offered.
        CompareWildcards(code, texts, english);
        if (!isOffered) return;
        // The list of languages is kept in English alone, so other folders need not repeat it.
        foreach (string id in english.Keys.Where(id => id != WholeLanguages && !texts.ContainsKey(id)))
            Log.LogError("texts/" + code + " lacks the text \"" + id + "\": " + english[id]);
    }

    private void CompareWildcards(string code, Dictionary<string, string> texts, Dictionary<string, string> english)
    {
        foreach (var text in texts)
        {
            // The wildcards are compared as sets: "%2 of %1" matches "%1 of %2", and a repeated
            // one does no harm, but a missing or additional one is reported.
            if (!english.TryGetValue(text.Key, out string original))
                Log.LogError("texts/" + code + " has the text \"" + text.Key + "\", which is not in texts/en.");
            else if (!WildcardsOf(text.Value).SetEquals(WildcardsOf(original)))
                Log.LogError("In texts/" + code + ", the text \"" + text.Key + "\" has other wildcards than the English: " + original);
        }
    }

    /// <summary>A day has the same texts in all languages that are offered.</summary>
    private void CompareWording(string code, Dictionary<string, string> texts, Dictionary<string, Dictionary<string, string>> all,
        Dictionary<string, string> english, string[] offered)
    {
        CompareWildcards(code, texts, english);
        // Keeps the last hyphen and what follows: "en-2" gives "-2", which is then put behind each
        // offered language.
        string day = code.Substring(code.LastIndexOf('-'));
        foreach (string other in offered.Select(language => language + day))
            foreach (string id in texts.Keys.Where(id => !all.TryGetValue(other, out var others) || !others.ContainsKey(id)))
                Log.LogError("texts/" + other + " lacks the text \"" + id + "\", which texts/" + code + " has.");
    }

    private static HashSet<string> WildcardsOf(string text) =>
        new HashSet<string>(Wildcard.Matches(text).Cast<Match>().Select(match => match.Value));

    private void Read(string path, Dictionary<string, string> texts)
    {
        // The text that an indented line continues; null before the first text and after a line
        // that could not be read.
        string id = null;
        int number = 0;
        foreach (string line in File.ReadLines(path))
        {
            number++;
            string content = line.Trim();
            if (content.Length == 0 || content[0] == '#') continue;
            // Asks the untrimmed line, as the indent that marks a continuation is gone from
            // content.
            if (char.IsWhiteSpace(line[0]))
            {
                if (id == null) Complain(path, number, "This line continues no text.");
                else texts[id] = Join(texts[id], content);
                continue;
            }
            // Only the first '=' divides, so "a = b = c" is the id "a" with the text "b = c". A
            // line that starts with '=' has no id and is refused.
            int equals = content.IndexOf('=');
            id = equals > 0 ? content.Substring(0, equals).TrimEnd() : null;
            if (id == null) Complain(path, number, "A text is written \"id = text\", and its further lines begin with a space.");
            else if (texts.ContainsKey(id)) Complain(path, number, "The text \"" + id + "\" is there twice.");
            else texts[id] = content.Substring(equals + 1).TrimStart();
        }
    }

    /// <summary>
    /// Lines are joined with a space, except beside a '|' or after an empty text: "one|" and "two"
    /// become "one|two". The next line is never empty here, because Read skips blank ones.
    /// </summary>
    private static string Join(string text, string next) =>
        text.Length == 0 || text.EndsWith("|") || next[0] == '|' ? text + next : text + " " + next;

    private static void Write(string file, Dictionary<string, string> texts)
    {
        // Each string is written with its length before it, id and text in turn and without a
        // count, so a reader goes on to the end of the file.
        using (var writer = new BinaryWriter(File.Create(file)))
        {
            foreach (var text in texts)
            {
                writer.Write(text.Key);
                writer.Write(text.Value);
            }
        }
    }

    /// <summary>
    /// Passing the file and line lets the build point to the faulty text itself.
    /// </summary>
    private void Complain(string path, int line, string message) => Log.LogError(null, null, null, path, line, 0, 0, 0, message);
}
