using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Upright, the menu is a page that stands on the bar at the foot, where a thumb reaches it. Too many lines are scrolled.</summary>
public sealed partial class VantorContextMenu
{
    private const float Inset = 60, Inner = Upright.Pane - 2 * Inset, LineHeight = 104, LineGap = 12, ItemSize = 172, PictureSize = 320;

    private Image Page(IReadOnlyList<ContextEntry> entries, Item? item, Sprite? sprite, string title)
    {
        var panel = new Panel();
        float top = Inset + AddHead(panel, item, sprite, title);
        var lines = new Stack(Axis.Vertical) { Spacing = LineGap };
        foreach (var entry in entries) lines.With(PageLine(entry).Sized(Inner, HeightOf(entry)));
        float room = Rect.Height - Upright.TopBar - Upright.BottomBar - 2 * Upright.Edge - top - Inset;
        float height = Math.Min(room, entries.Sum(entry => HeightOf(entry) + LineGap) - LineGap);
        panel.With(new Scroller(lines).At(Inset, top, Inner, height)).Sized(Upright.Pane, top + height + Inset);
        panel.Rect.AnchorMin = panel.Rect.AnchorMax = panel.Rect.Pivot = new(0.5f, 0);
        panel.Rect.Position = new(0, Upright.BottomBar + Upright.Edge);
        return new Image { Color = Veil.Color(0.55f) }.Fill().With(panel);
    }

    private Component PageLine(ContextEntry entry) => entry switch
    {
        { EquipItem: { } item } => new EquipButtonsComponent().Setup(entry.EquipArea, entry.EquipSlot, item),
        { IsGap: true } => new Group(),
        _ => Line(entry, new WoodButton())
    };

    private static float HeightOf(ContextEntry entry) => entry.IsGap ? SpacingEntryHeight : LineHeight;

    /// <returns>The height that it takes.</returns>
    private static float AddHead(Panel panel, Item? item, Sprite? sprite, string title)
    {
        if (sprite == null && item != null)
        {
            string name = ItemLocaHelper.GetLocalizedName(
                GameModelManager.CurrentGameModel, item, showAttributes: false, showPrice: false, showEpicSubtitle: false);
            panel.With(new ItemView(item, ItemSize).At(Inset, Inset),
                new Paragraph("", 40) { Text = name, VerticalAlign = VerticalAlign.Middle }
                    .At(Inset + ItemSize + StageGrid.Gutter, Inset, Inner - ItemSize - StageGrid.Gutter, ItemSize));
            return ItemSize + StageGrid.Gutter;
        }
        float top = 0;
        if (sprite != null)
        {
            panel.With(new Image(sprite) { PreserveAspect = true }.At(Inset, Inset, Inner, PictureSize));
            top = PictureSize + StageGrid.Gutter;
        }
        if (title.Length == 0) return top;
        float moreLines = 56 * title.Count(letter => letter == '\n');
        panel.With(new Paragraph("", 44) { Text = title }.Centered().At(Inset, Inset - 8 + top, Inner, 72 + moreLines));
        return top + 72 + LineGap + moreLines;
    }
}
