using System.Runtime.InteropServices;

namespace VantorGames.Engine.Text;

internal enum PieceKind : byte { Word, Space, Picture, Column, ColumnEnd, Tab, Gap, LineFeed }

/// <summary>What is set as one: a word, a space, a picture. Only a word longer than its line is ever taken apart.</summary>
internal readonly record struct Piece(PieceKind Kind, int First, int Format, bool MayBreak)
{
    public Glyph[] Glyphs { get; init; } = [];
    /// <summary>Width of all glyphs, as a share of the size.</summary>
    public float Advance { get; init; }
    /// <summary>Where a column begins or ends, or how wide a gap is.</summary>
    public Length Amount { get; init; }
    public Sprite? Picture { get; init; }

    /// <summary>Its letters; everything else counts as one.</summary>
    public int Count => Math.Max(1, Glyphs.Length);

    /// <summary>Which letter of the whole text one of its letters is.</summary>
    public int LetterAt(int index) => Glyphs.Length == 0 ? First : First + Glyphs[index].Letter;
}

/// <summary>A text cut into pieces, in reading order, whatever size and width it will be set in.</summary>
internal sealed class TextFlow
{
    private readonly List<char> _letters = [];
    private readonly List<Format> _formats = [];
    private readonly List<Piece> _pieces = [];

    /// <summary>What is shown, one character for each picture and column.</summary>
    public ReadOnlySpan<char> Letters => CollectionsMarshal.AsSpan(_letters);
    public ReadOnlySpan<Piece> Pieces => CollectionsMarshal.AsSpan(_pieces);
    public ReadOnlySpan<Format> Formats => CollectionsMarshal.AsSpan(_formats);
    public List<TextLink> Links { get; } = [];
    public Font Font { get; private set; } = Fonts.Text;
    /// <summary>Stands for what is left out.</summary>
    public Piece Dots { get; private set; }

    public void Begin(Font font)
    {
        Font = font;
        _letters.Clear();
        _formats.Clear();
        _pieces.Clear();
        Links.Clear();
        SetFormat(new Format());
        Dots = Shaped(PieceKind.Word, "…", 0);
    }

    public void SetFormat(in Format format) => _formats.Add(format);

    public void AddText(ReadOnlySpan<char> text)
    {
        int start = _letters.Count;
        if (_formats[^1].IsUpper)
            foreach (char letter in text) _letters.Add(TextBlock.Culture.TextInfo.ToUpper(letter));
        else _letters.AddRange(text);
        for (int i = start; i < _letters.Count; i++)
        {
            if (_letters[i] == PlainText.Bracket) _letters[i] = '<';
            char letter = _letters[i];
            if (char.IsControl(letter) || LineBreaks.IsSpace(letter))
            {
                AddWords(start, i);
                AddBlank(i, letter);
                start = i + 1;
            }
            else if (i > start && LineBreaks.Before(Letters, i) && !_formats[^1].IsUnbroken)
            {
                AddWords(start, i);
                start = i;
            }
        }
        AddWords(start, _letters.Count);
    }

    public bool AddLetter(char letter)
    {
        AddText([letter]);
        return true;
    }

    public bool AddColumn(Length? at) => at is { } place && AddSign('\t', PieceKind.Column, place);

    /// <summary>What follows, up to the next space or column, ends at this place, as numbers below each other do.</summary>
    public bool AddColumnEnd(Length? at) => at is { } place && AddSign('\t', PieceKind.ColumnEnd, place);

    public bool AddGap(Length? width) => width is { } amount && AddSign('\u00A0', PieceKind.Gap, amount);

    public bool AddPicture(ReadOnlySpan<char> sheet, int index) =>
        AddSign('\uFFFC', PieceKind.Picture, default, TextBlock.Pictures(sheet.ToString(), index));

    public int OpenLink(ReadOnlySpan<char> id)
    {
        Links.Add(new TextLink(id.ToString(), "", _letters.Count));
        return Links.Count - 1;
    }

    public void CloseLink(int index) => Links[index] = Links[index] with { Text = Letters[Links[index].First..].ToString() };

    private bool AddSign(char letter, PieceKind kind, Length amount, Sprite? picture = null)
    {
        _letters.Add(letter);
        _pieces.Add(New(kind, _letters.Count - 1) with { Amount = amount, Picture = picture });
        return true;
    }

    private void AddBlank(int at, char letter)
    {
        switch (letter)
        {
            case '\n': _pieces.Add(New(PieceKind.LineFeed, at)); break;
            case '\t': _pieces.Add(New(PieceKind.Tab, at)); break;
            default:
                if (!char.IsControl(letter)) AddShaped(PieceKind.Space, at, at + 1);
                break;
        }
    }

    private void AddWords(int start, int end)
    {
        if (end > start) AddShaped(PieceKind.Word, start, end);
    }

    private void AddShaped(PieceKind kind, int start, int end) => _pieces.Add(Shaped(kind, Letters[start..end], start));

    private Piece Shaped(PieceKind kind, ReadOnlySpan<char> letters, int first)
    {
        var font = _formats[^1].IsBold ? Font.Bold ?? Font : Font;
        var glyphs = font.Shape(letters);
        float advance = 0;
        foreach (var glyph in glyphs) advance += glyph.Advance;
        return New(kind, first) with { Glyphs = glyphs, Advance = advance };
    }

    private Piece New(PieceKind kind, int first)
    {
        bool isHeld = _formats[^1].IsUnbroken && _pieces.Count > 0 && _formats[_pieces[^1].Format].IsUnbroken;
        return new(kind, first, _formats.Count - 1, !isHeld && LineBreaks.Before(Letters, first));
    }
}
