/*
 * Builds the gallery's screen: a column of toggles at the left and a panel beside it that holds
 * one page at a time. The constructor makes an entry for each row of Pages and binds it to Open,
 * which empties _page, runs the page's Build method and stretches the result over it. Turning on
 * the first entry brings up the first page by that same path.
 */
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>Shows what the engine can do, page by page. Everything in it works with the mouse and with the keyboard.</summary>
public sealed class Gallery : Component
{
    private const float ListWidth = 460;

    /// <summary>
    /// The order here is the order of the list and of PageNames. The Build methods are stored, not
    /// run, so a page is not made until its entry is turned on.
    /// </summary>
    private static readonly (string Name, Func<Node> Build)[] Pages =
    [
        ("Buttons", ButtonsPage.Build), ("Choices", ChoicesPage.Build), ("Lists", ListsPage.Build), ("Layout", LayoutPage.Build),
        ("Texts", TextsPage.Build), ("Writing", WritingPage.Build), ("Drag and drop", DragPage.Build),
        ("Motion", MotionPage.Build), ("Dialogs", DialogsPage.Build), ("Effects", EffectsPage.Build), ("Particles", ParticlesPage.Build),
        ("Widgets", WidgetsPage.Build), ("Controls", ControlsPage.Build), ("Pickers", PickersPage.Build), ("Pictures", PicturesPage.Build)
    ];

    private readonly Node _page = new() { Name = "page" };

    public static IEnumerable<string> PageNames => Pages.Select(page => page.Name);

    public Gallery()
    {
        // A source that is already set stays. This comes before the first page is built, since
        // pages such as MotionPage draw through Artwork.
        HarnockAndZindle.View.Artwork.Source ??= Paint;
        Rect.Stretch();
        Node.Add(new Image { Color = new SKColor(0xFF2E1E18) });
        var list = Column();
        (list.Spacing, list.Stretch, list.Padding) = (8, true, new(40, 80, 20, 40));
        list.Node.Add(new ToggleGroup());
        (list.Rect.AnchorMin, list.Rect.AnchorMax, list.Rect.Pivot) = (Vector2.Zero, new(0, 1), new(0, 0.5f));
        list.Rect.SizeDelta = new(ListWidth, 0);
        foreach (var (name, build) in Pages) list.Node.AddChild(Entry(name, build));

        var panel = Picture("panel");
        panel.Rect.Stretch(ListWidth + 20, 60, 40, 40);
        panel.Node.AddChild(new Image(Part("grain")) { Kind = ImageKind.Tiled }.Filling(14));
        panel.Node.AddChild(_page);
        _page.Rect.Stretch(70, 60, 70, 60);
        Node.AddChild(list);
        Node.AddChild(panel);
        // Has to stay last: Open needs the entries and _page in place.
        list.Node.GetBelow<Toggle>()!.IsOn = true;
    }

    protected override void OnCreated()
    {
        var focus = GameLoop.Current.Focus;
        focus.Ring = Picture("focus");
        focus.Ring.Add(new CanvasOrder { Order = 100 });
    }

    private Toggle Entry(string name, Func<Node> build)
    {
        var entry = new Toggle().Lit("row", ListWidth, 76);
        entry.Mark = Picture("row_selected").Filling();
        entry.Node.AddChild(entry.Mark);
        // Going off is ignored, so the old page stays until another entry goes on and replaces it.
        entry.Changed.Bind(isOn =>
        {
            if (isOn) Open(build);
        });
        return entry.Labelled(name);
    }

    private void Open(Func<Node> build)
    {
        // The old page is destroyed, not hidden, so what was typed or chosen on it is gone when it
        // is opened again.
        _page.DestroyChildren();
        var content = build();
        content.Rect.Stretch();
        _page.AddChild(content);
    }
}
