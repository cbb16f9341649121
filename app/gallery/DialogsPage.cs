/*
 * Shows one dialog with the parts that the game's dialogs are built from: ribbon, paragraph,
 * stepper, amounts, hindrance and three kinds of foot button. It is only for looking at: the
 * buttons get no click handler and closing runs an empty action. Titled and Worded set the words
 * on parts that Build then puts in place.
 */
using VantorGames.HarnockAndZindle.View;

namespace VantorGames.App.Gallery;

/// <summary>The parts that the game's dialogs are written in.</summary>
internal static class DialogsPage
{
    public static Node Build()
    {
        var dialog = Dialog.Middle(Titled("A dialog"),
            [
                new Paragraph { Text = "It is as high as what it holds, and places ribbon, close tool and foot row itself." },
                new Stepper(new AmountSlider { Max = 10, Value = 3 }),
                new Columns(new Amount(Sign.Wood) { Value = "1,470" }, new Amount(Sign.Stone) { Value = "490" }),
                new Hindrance { Text = "This tells why something cannot be done." }
            ],
            Worded(new WoodButton { Destroys = true }, "Destroy"),
            Worded(new WoodButton { Hindrance = "It tells why." }, "Not now"),
            Worded(new MainButton(), "Do it"));
        // The page is not the stage, whose middle a dialog stands in.
        return new Mask().With(dialog.About(Sign.Chest).OnClose(() => { }).At(-620, -100, StageGrid.Right, StageGrid.Height));
    }

    private static Ribbon Titled(string title) => new() { Text = { Text = title } };

    /// <summary>
    /// Returns the button it was given, so a style can be chosen and worded in one expression. The
    /// button must already have its Text, or this fails.
    /// </summary>
    private static WordButton Worded(WordButton button, string words)
    {
        button.Text!.Text = words;
        return button;
    }
}
