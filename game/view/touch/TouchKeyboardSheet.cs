/*
 * Builds the writing board from the inside out and hands the nodes that change while somebody
 * writes to a new TouchKeyboard, which also becomes the parent of the sheet. The sheet begins
 * hidden.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>The look of the <see cref="TouchKeyboard"/>: a board with the line that is being written and the button that ends it.</summary>
public static class TouchKeyboardSheet
{
    private const float Height = 210, LineHeight = 140, FieldWidth = 700;

    public static Component Make()
    {
        var echo = new TextBlock
        {
            IsEdited = true, HasMarkup = false, Wraps = false, Size = 36, MinSize = 24, Color = Field.Ink, VerticalAlign = VerticalAlign.Middle
        };
        var caret = new Image { Color = Field.Ink };
        var line = new Image { Enabled = false }.At(0, 0, Upright.Width, LineHeight).With(
            Artwork.Frame("field_focus").At(Upright.Edge, 38, FieldWidth, 92).With(echo.Fill(26, 10, 26, 10).With(caret)),
            new Note("touch_keyboard_note").Centered().At(0, LineHeight + 6, Upright.Width, 48));
        // It has the very place of the field within the line, so that either can be seen there,
        // and begins hidden.
        var standIn = new Note("touch_keyboard_note").Centered().At(Upright.Edge, 38, FieldWidth, 92).Hidden();
        var sheet = new Image(Artwork.Part("shelf_foot")) { TakesHits = true }.With(
            new Image { Enabled = false }.Sized(Upright.Width, Height).With(
                line, standIn, new MainButton("touch_keyboard_done").At(744, 32, 230, 104).OnClick(TouchKeyboard.Finish)));
        (sheet.Rect.AnchorMin, sheet.Rect.AnchorMax, sheet.Rect.Pivot) = (new(0, 0), new(1, 0), new(0.5f, 1));
        // The anchors span the lower edge of the parent, so a width of 0 means just as wide as
        // that. With the pivot at its top, the sheet hangs below the edge until it is moved up.
        sheet.Rect.SizeDelta = new(0, Height);
        return new TouchKeyboard(sheet.Node, line.Node, standIn.Node, echo, caret.Node).Fill().With(sheet.Hidden());
    }
}
