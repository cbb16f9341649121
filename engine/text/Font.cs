using System.Globalization;
using System.Text;
using HarfBuzz = HarfBuzzSharp;

namespace VantorGames.Engine.Text;

/// <summary>One drawn letter. Lengths are shares of the size of the text.</summary>
/// <param name="Letter">The place in its word of the first character that it stands for.</param>
internal readonly record struct Glyph(Font Font, ushort Id, int Letter, float Advance, Vector2 Offset)
{
    /// <summary>No font has it. A box takes its place.</summary>
    public bool IsMissing => Id == 0;
    /// <summary>That box, seen from the base line.</summary>
    public SKRect Box(float size) => new(0.08f * size, -0.7f * size, (Advance - 0.08f) * size, 0);
}

#pragma warning disable CA1001 // Texts hold on to their font, so it goes when the last of them has gone.
/// <summary>One face, and the fonts that stand in for the letters it lacks.</summary>
public sealed class Font
{
    private const int MostWords = 20_000;

    // Counts what was done to the fallbacks of any font.
    private static int _changes;

    // Every character keeps a letter of its own, so that it can be coloured and selected alone.
    private static readonly HarfBuzz.Feature[] Features = [HarfBuzz.Feature.Parse("-liga"), HarfBuzz.Feature.Parse("-clig")];

    private readonly SKTypeface _typeface;
    private readonly SKFont _pen;
    private readonly HarfBuzz.Font _shaper;
    private readonly HarfBuzz.Buffer _buffer = new();
    private readonly List<Font> _fallbacks = [];
    private readonly Dictionary<string, Glyph[]> _words = [];
    private readonly float _unitsPerEm;
    private int _seenChange;

    public Font(SKTypeface typeface)
    {
        _typeface = typeface;
        _unitsPerEm = typeface.UnitsPerEm;
        _pen = new SKFont(typeface, _unitsPerEm) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
        var metrics = _pen.Metrics;
        (Ascent, Descent) = (-metrics.Ascent / _unitsPerEm, metrics.Descent / _unitsPerEm);
        var face = new HarfBuzz.Face((_, tag) => Table(tag)) { UnitsPerEm = typeface.UnitsPerEm, GlyphCount = typeface.GlyphCount };
        _shaper = new HarfBuzz.Font(face);
        _shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        _shaper.SetFunctionsOpenType();
    }

    public string Name => _typeface.FamilyName;
    /// <summary>The face for text marked as bold; without one it is drawn as it is.</summary>
    public Font? Bold { get; init; }

    /// <summary>Room above and below the base line, as shares of the size.</summary>
    internal float Ascent { get; }
    internal float Descent { get; }

    /// <summary>Whether the face itself has a letter, whatever its fallbacks have.</summary>
    public bool Has(int letter) => _pen.ContainsGlyph(letter);

    /// <summary>Adds a font, with the fallbacks that it has itself, behind those that are there; once is enough.</summary>
    /// <param name="first">It is asked before the others, also when it was there already.</param>
    public void AddFallback(Font font, bool first = false)
    {
        int place = _fallbacks.IndexOf(font);
        if (font == this || place == 0 || (place > 0 && !first)) return;
        _fallbacks.Remove(font);
        _fallbacks.Insert(first ? 0 : _fallbacks.Count, font);
        _changes++;
        TextBlock.SetAllAgain();
    }

    public void ClearFallbacks()
    {
        _fallbacks.Clear();
        _changes++;
        TextBlock.SetAllAgain();
    }

    /// <summary>The face ready to draw at a size, until the next call.</summary>
    internal SKFont Pen(float size, bool slants)
    {
        _pen.Size = size;
        _pen.SkewX = slants ? -0.2f : 0;
        return _pen;
    }

    /// <summary>The letters of a word with their kerning.</summary>
    internal Glyph[] Shape(ReadOnlySpan<char> word)
    {
        if (_seenChange != _changes || _words.Count >= MostWords) _words.Clear();
        _seenChange = _changes;
        var words = _words.GetAlternateLookup<ReadOnlySpan<char>>();
        if (words.TryGetValue(word, out var known)) return known;
        var glyphs = new List<Glyph>(word.Length);
        // For spaces of other widths the shaper has substitutes, but not for the hyphen that holds words together.
        string letters = Has('\u2011') ? word.ToString() : word.ToString().Replace('\u2011', '-');
        for (int start = 0, end; start < letters.Length; start = end)
        {
            var font = Next(letters, start, out end);
            font.Shape(letters, start, end, glyphs);
        }
        return words[word] = [.. glyphs];
    }

    private void Shape(ReadOnlySpan<char> word, int start, int end, List<Glyph> glyphs)
    {
        _buffer.ClearContents();
        _buffer.AddUtf16(word, start, end - start);
        _buffer.GuessSegmentProperties();
        _shaper.Shape(_buffer, Features);
        var infos = _buffer.GetGlyphInfoSpan();
        var places = _buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
            glyphs.Add(new(this, (ushort)infos[i].Codepoint, (int)infos[i].Cluster, places[i].XAdvance / _unitsPerEm,
                new Vector2(places[i].XOffset, -places[i].YOffset) / _unitsPerEm));
    }

    /// <summary>The font for the letter at a place, and where its part of the word ends.</summary>
    private Font Next(ReadOnlySpan<char> word, int start, out int end)
    {
        Font? font = null;
        for (end = start; end < word.Length;)
        {
            Rune.DecodeFromUtf16(word[end..], out var letter, out int length);
            if (!FollowsItsNeighbour(letter))
            {
                var next = For(letter.Value);
                if (font != null && next != font) break;
                font = next;
            }
            end += length;
        }
        return font ?? this;
    }

    private Font For(int letter)
    {
        if (Has(letter)) return this;
        foreach (var fallback in _fallbacks)
        {
            if (fallback.Has(letter)) return fallback;
            foreach (var next in fallback._fallbacks)
                if (next.Has(letter)) return next;
        }
        return SystemFonts.Find(letter, _typeface.FontWeight) ?? this;
    }

    /// <summary>Accents, joiners and spaces take the font of the letter before them.</summary>
    private static bool FollowsItsNeighbour(Rune letter) => Rune.GetUnicodeCategory(letter)
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format or UnicodeCategory.SpaceSeparator;

    private unsafe HarfBuzz.Blob Table(HarfBuzz.Tag tag)
    {
        if (!_typeface.TryGetTableData(tag, out byte[] table) || table.Length == 0) return HarfBuzz.Blob.Empty;
        fixed (byte* data = table) return new HarfBuzz.Blob((IntPtr)data, table.Length, HarfBuzz.MemoryMode.Duplicate);
    }
}
