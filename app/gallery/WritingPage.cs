/*
 * Shows text fields for one line, a password, a letter and text that can be read but not changed.
 * Field gives them the same frame and width, and Build then sets what differs.
 */
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

internal static class WritingPage
{
    public static Node Build()
    {
        var written = Text("", 28, Quiet);
        var name = Field("Your name", 84);
        name.MaxLength = 20;
        // Runs at each change and rewrites the line below the field: four letters typed give "4 of
        // 20 letters".
        name.Changed.Bind(text => written.Value = $"{text.Length} of {name.MaxLength} letters");
        var password = Field("Password", 84);
        password.Mode = InputMode.Password;
        var letter = Field("Dear Zindle ...", 320);
        letter.IsMultiLine = true;
        var reading = Field("", 84);
        (reading.IsReadOnly, reading.Value) = (true, "This can be read and copied, not changed.");
        return Column(Section("One line", name, written), Section("A secret", password), Section("A letter", letter), Section("To read", reading));
    }

    private static TextInput Field(string placeholder, float height)
    {
        var field = new TextInput { Margins = new(28, 20, 28, 16), Transition = Transition.SpriteSwap };
        field.Node.Add(Picture("field"));
        // No other state gets a picture of its own, so the frame changes with focus and not under
        // the pointer.
        field.Sprites = new StateSprites { Selected = Part("field_focus") };
        (field.Placeholder.Value, field.Placeholder.Color, field.Label.Color) = (placeholder, new SKColor(0xFF68452F), Ink);
        return field.Sized(900, height);
    }
}
