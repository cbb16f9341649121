/*
 * Builds the menu as a page for a portrait window: a veil with a panel between the top and bottom
 * bars. Show calls Page in place of Box, and the image it returns becomes _box, which the next
 * Show destroys. Plain entries go through PageLine to Line and so land in _lines, where Show looks
 * for the first focus and ResetButtonCaptions for its captions.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>Upright, the menu is a page that stands on the bar at the foot, where a thumb reaches it. Too many lines are scrolled.</summary>
public sealed partial class VantorContextMenu
{
    private const float ItemSize = 172, PictureSize = 320;

    private Image Page(IReadOnlyList<ContextEntry> entries, Item? item, Sprite? sprite, string title)
    {
        // Made an array at once, because PageLine adds to _lines as it runs, and a second pass
        // would register the buttons twice.
        Node[] lines = [.. entries.Where(entry => entry.EquipItem == null).Select(PageLine)];
        var wearers = entries.Where(entry => entry.EquipItem != null)
            .Select(entry => (Node)new EquipButtonsComponent(isRoomy: true).Setup(entry.EquipArea, entry.EquipSlot, entry.EquipItem!));
        Node[] list = lines.Length == 0 ? [] : [new Scroller(new Card().Holding(lines))];
        var panel = new Panel().Holding([.. Head(item, sprite, title), .. wearers, .. list]).Wide(Upright.Pane);
        var place = new Stack(Axis.Vertical, panel) { Along = Align.End };
        return new Image { Color = Veil.Color(0.55f) }.Fill()
            .With(place.Fill(0, Upright.TopBar + Upright.Edge, 0, Upright.BottomBar + Upright.Edge));
    }

    private static IEnumerable<Node> Head(Item? item, Sprite? sprite, string title)
    {
        // A sprite wins over the item; the item with its name stands here only when no sprite is
        // given.
        if (sprite == null && item != null)
        {
            string name = ItemLocaHelper.GetLocalizedName(
                GameModelManager.CurrentGameModel, item, showAttributes: false, showPrice: false, showEpicSubtitle: false);
            yield return new Line(new ItemView(item, ItemSize).Sized(ItemSize, ItemSize),
                new Caption("", Sizes.Ribbon) { Text = name, Wraps = true }.ToLeft().Grows()).Apart(Gap.Group);
            yield break;
        }
        if (sprite != null) yield return new Image(sprite) { PreserveAspect = true }.High(PictureSize);
        if (title.Length > 0) yield return new Paragraph("", 44) { Text = title }.Centered();
    }

    /// <summary>
    /// The sign goes to InkLine and is taken out of the copy, or Words and Question would write it
    /// into the caption too.
    /// </summary>
    private Node PageLine(ContextEntry entry) =>
        entry.IsGap ? new Group().High(SpacingEntryHeight) : Line(entry with { Sign = null }, new InkLine(entry.Sign));
}
