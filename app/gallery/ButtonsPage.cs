/*
 * Builds the gallery page for buttons, in three sections. The first shows every kind of button
 * frozen in every widget state, the second has live buttons that share one counter, and the third
 * has a group that a button beside it locks and unlocks. Kinds gives the picture part, size and
 * text size for the first two.
 */
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

internal static class ButtonsPage
{
    private static readonly (string Part, float Width, float Height, float Size)[] Kinds =
    [
        ("main", 300, 120, 38), ("button", 300, 100, 34), ("small", 300, 76, 28)
    ];

    /// <summary>Shows one state for ever.</summary>
    private sealed class Posed(WidgetState state) : Button
    {
        public override bool TakesFocus => false;
        /// <summary>
        /// Whatever state the button really enters, the base class is told the fixed one, so the
        /// look never changes.
        /// </summary>
        protected override void OnStateChanged(WidgetState _, bool atOnce) => base.OnStateChanged(state, atOnce);
    }

    public static Node Build()
    {
        var states = new Grid { CellSize = new(300, 130), Spacing = new(24, 8), Columns = 5 };
        // The kind's own width is left out: each button is 300 wide to match the grid's cells.
        foreach (var (part, _, height, size) in Kinds)
            foreach (var state in Enum.GetValues<WidgetState>())
                states.Node.AddChild(new Node(new Posed(state).Framed(part, 300, height).Labelled($"{state}", size)));

        // One variable captured by all three handlers, so presses of different buttons add up.
        int count = 0;
        var counter = Text("Nobody has pressed anything yet.");
        var row = Row();
        foreach (var (part, width, height, size) in Kinds)
            row.Node.AddChild(new Button().Framed(part, width, height).Labelled("Press me", size)
                .OnClick(() => counter.Value = $"Pressed <b>{++count}</b> times."));

        var off = new Group();
        var tinted = new Button { Colors = new StateColors { Normal = new SKColor(0xFFC0C0C0), Highlighted = SKColors.White } }.Sized(300, 100)
            .Labelled("Tinted");
        tinted.Node.Add(new Image { Color = new SKColor(0xFF456F2E) });
        var group = Row(tinted, Trigger("In a group", 300));
        // The group sits on the inner row and governs the two buttons in it. The lock button
        // stands in the outer row; inside the group it would lock itself and could not unlock
        // again.
        group.Node.Add(off);
        var lockButton = Trigger("Lock it", 300).OnClick(() =>
        {
            off.Interactable = !off.Interactable;
            off.Alpha = off.Interactable ? 1 : 0.6f;
        });
        return Column(Section("All states", states), Section("Alive", row, counter), Section("A group that can be locked", Row(group, lockButton)));
    }
}
