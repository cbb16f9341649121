/*
 * Turns a text with tags into calls on a TextFlow: the stretches between tags go to AddText, and a
 * tag that is obeyed changes the format, adds a sign such as a column or picture, or both. Read
 * finds the brackets, Obey tells closing from opening tags, and Open acts on the name. The open
 * layers are fields of the instance, so it can read only one text at a time, and Read empties them
 * at its end. The flow must have been begun before, since AddText looks at its newest format.
 */
namespace VantorGames.Engine.Text;

/// <summary>
/// Reads the tags of a text. Each kind of tag has layers of its own and a closing tag takes off the top layer of its kind, so they
/// may be closed in any order. An unknown tag is shown as it stands; one that closes nothing is passed over.
/// </summary>
internal sealed class Markup
{
    private readonly Layers<SKColorF> _color = new();
    private readonly Layers<Length> _size = new(), _raise = new(), _indent = new(), _pitch = new(), _lineHeight = new();
    private readonly Layers<bool> _bold = new(), _slanted = new(), _underlined = new(), _upper = new(), _unbroken = new();
    private readonly Layers<TextAlign> _align = new();
    private readonly Layers<int> _link = new();
    /// <summary>
    /// Finds the layers for a closing tag by a slice of the text, without making a string of the
    /// name.
    /// </summary>
    private readonly Dictionary<string, Layers>.AlternateLookup<ReadOnlySpan<char>> _layers;

    public Markup() => _layers = new Dictionary<string, Layers>(StringComparer.OrdinalIgnoreCase)
    {
        ["color"] = _color, ["size"] = _size, ["voffset"] = _raise, ["indent"] = _indent, ["mspace"] = _pitch, ["line-height"] = _lineHeight,
        ["b"] = _bold, ["i"] = _slanted, ["u"] = _underlined, ["uppercase"] = _upper, ["nobr"] = _unbroken, ["align"] = _align, ["link"] = _link
    }.GetAlternateLookup<ReadOnlySpan<char>>();

    public void Read(ReadOnlySpan<char> text, TextFlow flow)
    {
        int shown = 0, at = text.IndexOf('<');
        while (at >= 0)
        {
            // Whichever bracket comes first decides. In "a < b <i>" the first '<' meets another
            // '<' before any '>', so it stays text and the search goes on from the second.
            int length = text[(at + 1)..].IndexOfAny('<', '>');
            if (length < 0) break;
            int end = at + 1 + length;
            if (text[end] == '>')
            {
                // Must come before the tag is obeyed, so that these letters still get the format
                // that held up to here.
                flow.AddText(text[shown..at]);
                // A refused tag leaves shown at its '<', so it is written out with the next
                // stretch of text.
                shown = Obey(new Tag(text[(at + 1)..end]), flow) ? end + 1 : at;
            }
            int next = text[end..].IndexOf('<');
            at = next < 0 ? -1 : end + next;
        }
        // Also takes in a '<' that was never closed. It comes before the links are closed, because
        // a link's text runs up to the last letter added so far.
        flow.AddText(text[shown..]);
        while (_link.IsOpen) CloseLink(flow);
        // What is still open here would otherwise carry over into the next text.
        foreach (var layers in _layers.Dictionary.Values)
            while (layers.Pop()) { }
    }

    private bool Obey(Tag tag, TextFlow flow)
    {
        if (tag.Closes)
        {
            if (!_layers.TryGetValue(tag.Name, out var layers)) return false;
            // A link has its text recorded in the flow before its layer goes; the other kinds only
            // lose their top layer.
            if (layers == _link) CloseLink(flow);
            else layers.Pop();
        }
        else if (!Open(tag, flow)) return false;
        // Later pieces take the newest format. Signs added by Open came before this one and keep
        // the format before the tag.
        flow.SetFormat(new Format
        {
            Color = _color.Top, Size = _size.Top ?? Length.Whole, Raise = _raise.Top ?? default, Indent = _indent.Top ?? default,
            Pitch = _pitch.Top, LineHeight = _lineHeight.Top, Align = _align.Top, Link = _link.Top,
            IsBold = _bold.IsOpen, IsSlanted = _slanted.IsOpen, IsUnderlined = _underlined.IsOpen, IsUpper = _upper.IsOpen,
            IsUnbroken = _unbroken.IsOpen
        });
        return true;
    }

    /// <summary>
    /// False makes Read show the tag as text, as for "pos" without a readable length, which the
    /// flow turns down. Names such as "pos" or "br" act at once and have no layers, so
    /// "&lt;/pos&gt;" counts as unknown.
    /// </summary>
    private bool Open(Tag tag, TextFlow flow) => tag.Name switch
    {
        "color" => _color.Push(tag.Color),
        "size" => _size.Push(tag.Length),
        "b" => _bold.Push(true),
        "i" => _slanted.Push(true),
        "u" => _underlined.Push(true),
        "uppercase" => _upper.Push(true),
        "nobr" => _unbroken.Push(true),
        "mspace" => _pitch.Push(tag.Length),
        "line-height" => _lineHeight.Push(tag.Length),
        "voffset" => _raise.Push(tag.Length),
        "indent" => _indent.Push(tag.Length) && flow.AddColumn(tag.Length),
        "align" => _align.Push(tag.Align),
        "link" => _link.Push(flow.OpenLink(tag.Value)),
        "pos" => flow.AddColumn(tag.Length),
        "end" => flow.AddColumnEnd(tag.Length),
        "space" => flow.AddGap(tag.Length),
        "sprite" => flow.AddPicture(tag.Value, tag.Index),
        "br" => flow.AddLetter('\n'),
        "lt" => flow.AddLetter('<'),
        "gt" => flow.AddLetter('>'),
        _ => false
    };

    private void CloseLink(TextFlow flow)
    {
        // With no link open, Top is null and the flow stays as it is.
        if (_link.Top is { } index) flow.CloseLink(index);
        _link.Pop();
    }
}
