/*
 * Shows what a text block can do: alignment, styles, scripts, columns, links and text that is too
 * long for its place. The texts carry their styling as tags within the string. Linked, at the end,
 * is a text block that turns a click on a link into a call with the link's id, with which Build
 * rewrites the line called told.
 */
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

internal static class TextsPage
{
    /// <summary>
    /// The colour in the tag repeats Gold from Props, as the column heads below repeat Quiet. A
    /// change there has to be made here too.
    /// </summary>
    private const string Story =
        "Harnock had <b>two</b> rules: <color=#F2B632>never fight before breakfast</color>, and <i>never</i> trust a door that smiles. "
        + "Zindle had <size=125%>none</size>, which is why the <u>door</u> had both their hats.";

    public static Node Build()
    {
        // Made before the section because the link's callback writes to it.
        var told = Text("Press one of the links.", 28, Quiet);
        var aligned = Row();
        foreach (var align in Enum.GetValues<TextAlign>())
        {
            var block = Text(Story, 28);
            (block.Align, block.Rect.Width) = (align, 420);
            aligned.Node.AddChild(block);
        }
        // Starts at the usual size of 32 and may shrink to 28 before the dots come in. Without
        // wrapping it stays on one line, which is what makes it too long.
        var small = Text("This line had more to say than there was room for, so it grew smaller and at last it ended in dots.").Sized(760, 50);
        (small.MinSize, small.Wraps, small.EndsInDots) = (28, false, true);
        return Column(
            Section("Aligned", aligned),
            Section("Styles", Row(Caption("Tavern", 54).Sized(300, 80), Heading("The Smiling Door").Sized(420, 80),
                Text("Running text").Sized(260, 60))),
            Section("Languages", Text("Žluťoučký kůň · Ελληνικά · Русский · 日本語 · 한국어 · 中文")),
            Section("Columns",
                Text("<color=#D9BE92>Name<pos=500>Level<pos=800>Gold</color>\nHarnock<pos=500>38<pos=800>1,204\nZindle<pos=500>41<pos=800>7")
                    .Sized(1200, 140)),
            Section("Links", new Linked("Ask <link=\"Harnock\"><u>Harnock</u></link> or <link=\"Zindle\"><u>Zindle</u></link>.",
                name => told.Value = $"{name} has not seen your hat."), told),
            Section("Too long", small));
    }

    private static TextBlock Heading(string text)
    {
        var heading = Text(text, 44, Gold);
        heading.Style = TextStyle.Heading;
        return heading;
    }

    private sealed class Linked : TextBlock, IPointerClick
    {
        private readonly Action<string> _open;

        /// <summary>
        /// TakesHits is set so that the pointer finds this text and clicks arrive.
        /// </summary>
        public Linked(string text, Action<string> open)
        {
            (Value, Color, TakesHits, _open) = (text, Cream, true, open);
            this.Sized(600, 50);
        }

        public void OnPointerClick(PointerEvent pointer)
        {
            // A click beside the links finds none and does nothing. What is passed on is the id
            // from the tag, not the words shown.
            if (LinkAt(pointer.Position) is { } link) _open(link.Id);
        }
    }
}
