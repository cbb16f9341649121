/*
 * Reads a language file into a dictionary and answers look-ups by text id. FromBytes fills a new
 * instance through ParseLocaFile, which refuses a repeated id; UpdateLoca lays further pairs over
 * the same dictionary, where the later text wins. Both go through ReadText, which takes one string
 * off the front of the span, so ids and texts have to be read strictly in turn.
 */
using System.Diagnostics;
using System.Text;

namespace VantorGames.Core.Loca;

/// <summary>A language file: pairs of text id and text, each with its length in front, to the end of the data.</summary>
public sealed class Localization(string language) : ILocalization
{
    private readonly Dictionary<string, string> _texts = new(5000);

    public string Language => language;

    /// <summary>Throws <see cref="InvalidDataException"/> when the file is empty or cut off, or when it has a text id twice.</summary>
    public static Localization FromBytes(string language, ReadOnlySpan<byte> bytes)
    {
        if (bytes.IsEmpty) throw new InvalidDataException("The language file is empty.");
        var started = Stopwatch.StartNew();
        var localization = new Localization(language);
        localization.ParseLocaFile(bytes);
        Log.Info($"Loca parsing (binary): {started.Elapsed.TotalSeconds:0.000} sec");
        return localization;
    }

    public void ParseLocaFile(ReadOnlySpan<byte> bytes)
    {
        _texts.Clear();
        while (bytes.Length > 0)
        {
            string textID = ReadText(ref bytes);
            if (!_texts.TryAdd(textID, ReadText(ref bytes))) throw new InvalidDataException($"The text id \"{textID}\" is there twice.");
        }
    }

    /// <summary>
    /// A missing id gives an empty string, just like an empty text; HasTranslation tells them
    /// apart.
    /// </summary>
    public string GetTranslation(string textID) => _texts.GetValueOrDefault(textID, "");

    public bool HasTranslation(string textID) => _texts.ContainsKey(textID);

    public void UpdateLoca(ReadOnlySpan<byte> bytes)
    {
        while (bytes.Length > 0)
        {
            string textID = ReadText(ref bytes);
            _texts[textID] = ReadText(ref bytes);
        }
    }

    private static string ReadText(ref ReadOnlySpan<byte> bytes)
    {
        long length = 0;
        int shift = 0, at = 0;
        byte group;
        do
        {
            // At most five groups of 7 bits, at shifts 0 to 28; a sixth byte is refused.
            if (at == bytes.Length || shift > 28) throw new InvalidDataException("The language file is damaged.");
            group = bytes[at++];
            // Lowest group first: 0xAC, 0x02 gives 44 + (2 << 7) = 300.
            length |= (group & 0x7FL) << shift;
            shift += 7;
        }
        while (group >= 0x80);
        // Compared as long, since five groups can exceed an int; once this is passed, the casts
        // below lose nothing.
        if (length > bytes.Length - at) throw new InvalidDataException("The language file ends in the middle of a text.");
        string text = Encoding.UTF8.GetString(bytes.Slice(at, (int)length));
        bytes = bytes[(at + (int)length)..];
        return text;
    }
}
