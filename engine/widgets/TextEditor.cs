/*
 * Keeps a string with two indices into it, counted in UTF-16 units, and edits it without drawing
 * anything. Each change of Caret and Anchor ends in Choose, which does not check its range, so
 * callers pass places from 0 to Text.Length. Next and Previous only reckon a place; the caller
 * then moves there.
 */
using System.Globalization;

namespace VantorGames.Engine.Widgets;

/// <summary>A text with a caret. What lies between the caret and the anchor is chosen.</summary>
internal sealed class TextEditor
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }
    public int Anchor { get; private set; }

    public int First => Math.Min(Caret, Anchor);
    public int Last => Math.Max(Caret, Anchor);
    public bool HasChoice => Caret != Anchor;
    public string Chosen => Text[First..Last];

    public void SetText(string text)
    {
        Text = text;
        // A shorter text pulls both ends inside: a caret at 8 lands at 5 when five characters are
        // left.
        Choose(Math.Min(Anchor, text.Length), Math.Min(Caret, text.Length));
    }

    public void MoveTo(int place, bool extends = false) => Choose(extends ? Anchor : place, place);

    public void Choose(int anchor, int caret) => (Anchor, Caret) = (anchor, caret);

    public void ChooseWord(int at)
    {
        int first = at, last = at;
        while (first > 0 && IsWord(first - 1)) first--;
        while (last < Text.Length && IsWord(last)) last++;
        // Where no word touches the place, the one text element behind it is chosen; at the end of
        // the text that is nothing.
        Choose(first, last == first ? Next(at) : last);
    }

    /// <summary>Puts a text in the place of what is chosen.</summary>
    public void Replace(string text)
    {
        // With 1 to 3 chosen in "abcd", "X" gives "aXd" and the caret stands at 2.
        int end = First + text.Length;
        Text = string.Concat(Text.AsSpan(0, First), text, Text.AsSpan(Last));
        MoveTo(end);
    }

    /// <summary>Behind the next letter with all its accents, or behind the next word.</summary>
    public int Next(int at, bool byWord = false)
    {
        if (!byWord) return at == Text.Length ? at : at + StringInfo.GetNextTextElementLength(Text.AsSpan(at));
        while (at < Text.Length && !IsWord(at)) at++;
        while (at < Text.Length && IsWord(at)) at++;
        return at;
    }

    public int Previous(int at, bool byWord = false)
    {
        if (!byWord)
        {
            int place = 0;
            // Text elements are measured forwards, so this walks from the start and keeps the last
            // beginning before the place.
            for (int next = 0; next < at; next = Next(next)) place = next;
            return place;
        }
        while (at > 0 && !IsWord(at - 1)) at--;
        while (at > 0 && IsWord(at - 1)) at--;
        return at;
    }

    /// <summary>
    /// Surrogate halves count as letters, so a step by word does not stop inside a pair.
    /// </summary>
    private bool IsWord(int at) => char.IsLetterOrDigit(Text[at]) || char.IsSurrogate(Text[at]) || Text[at] == '_';
}
