/*
 * Shows widgets that change their own size or that of others: accordion tabs, a choice of one, a
 * grid, an icon with text and a frame around moving content. The names in Courses fill both kinds
 * of tabs and the dishes. Where a widget has to know its parts, as the menu and the selector do,
 * the parts are added first and the call that sets it up follows.
 */
using VantorGames.Core.UI.Components;
using VantorGames.Core.UI.Layouts;
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>Widgets and layouts that change their size or their neighbours.</summary>
internal static class WidgetsPage
{
    private const float TabWidth = 700;

    private static readonly string[] Courses = ["Soup", "Stew", "Pie"];

    public static Node Build() => Column(
        Section("Tabs in a menu, and tabs in a column", Row(Menu(), Tabs())),
        Section("One of several; a click makes it wiggle", Choices()),
        Section("Cells that fill their room, an icon with its text, and a frame that follows its content", Row(Cells(), Price(), Following())));

    private static Group Menu()
    {
        var menu = new PoolingAccordionMenu();
        foreach (string course in Courses) Filled(menu.CreateTab(), course).Icon.Sprite = Sign("tavern");
        // Opening the first tab needs the tabs to exist, so this follows the loop.
        menu.SetAccordionState(AccordionState.FirstOpen);
        menu.Rect.Position = default;
        return new Group().Sized(TabWidth, 540).With(menu);
    }

    private static Group Tabs()
    {
        var column = new Stack(Axis.Vertical, [.. Courses.Select(course => Filled(new AccordionTabV2(), course).Node)]) { Stretch = true };
        return new Group().Sized(TabWidth, 540).With(column.Filling());
    }

    /// <summary>
    /// Returns the tab in its own type, so that Menu can still reach Icon. The content is 90 high,
    /// and insets of 24 leave 42 for a line of size 32.
    /// </summary>
    private static T Filled<T>(T tab, string title) where T : AAccordionTab
    {
        tab.Title.Text = title;
        tab.Content.Rect.Height = 90;
        tab.Content.AddChild(Text("Served all day, and mostly warm.").Filling(24));
        return tab;
    }

    private static Stack Choices()
    {
        var selector = new Selector();
        var row = Row([.. Courses.Select(course => new Dish().Labelled(course).Node)]).Having(selector);
        // Called once the dishes are in the row and the selector sits on it. Dishes added later
        // would need another call.
        selector.UpdateSelectables();
        return row;
    }

    /// <summary>
    /// Seven cells in three columns make three rows, the last with a single cell. With gaps of 8, a
    /// cell comes to about 134 by 74.
    /// </summary>
    private static AutoGridLayout Cells() =>
        new AutoGridLayout([.. Enumerable.Range(0, 7).Select(_ => Picture("card").Node)]) { Columns = 3, Spacing = new(8) }.Sized(420, 240);

    private static Image Price()
    {
        var price = new CenterIconText(new Image().Sized(64, 64), new VantorText { Size = 40, Wraps = false });
        price.Setup(Sign("gold"), "1,250", spacing: 12, padding: 20);
        return Picture("tray").Sized(360, 120).With(price.Filling());
    }

    private static Node Following()
    {
        var frame = Picture("tray");
        // The helper is handed the frame's Rect, so the content drives a frame that is its
        // sibling. The group around both keeps a fixed size, and the row does not shift with them.
        var content = new Image(Sign("mushroom")).Sized(90, 90)
            .Having(new ScaleAnimation { ScaleFactor = new(0.8f) }, new ContentSizeFitterHelper(frame.Rect) { ParentSizeOffset = new(48) });
        return new Group().Sized(260, 240).With(frame, content);
    }

    private sealed class Dish : Button, ISelectable
    {
        private readonly Image _mark = Picture("row_selected").Filling();

        /// <summary>
        /// The mark already exists here, since field initialisers run before the constructor's
        /// body. The label comes later, in Choices, and so lies over it.
        /// </summary>
        public Dish() => this.Lit("row", 300, 84).With(_mark).OnClick(Choose);

        /// <summary>
        /// The mark's visibility is the state itself, so the two cannot disagree.
        /// </summary>
        public bool Selected { get => _mark.Shown; set => _mark.Shown = value; }
        Action? ISelectable.OnSelected { get; set; }

        /// <summary>
        /// OnSelected runs before Selected is set, so even if its listener clears every dish, this
        /// one ends up marked. With no listener, the dish is still marked and wiggles.
        /// </summary>
        private void Choose()
        {
            ((ISelectable)this).OnSelected?.Invoke();
            Selected = true;
            this.Wiggle(duration: 0.8f, wigglesPerSeconds: 5, rotation: 6);
        }
    }
}
