using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;

namespace VantorGames.App.Tour;

/// <summary>Finds the buttons of one picture that look as if they could be pressed, and cannot.</summary>
internal static class ButtonCheck
{
    // Of the size of a button, and of the place that it lies on.
    private const float LeastPlace = 10, MostOfPlace = 0.75f;

    // Shares of a rectangle. The middle is among them.
    private static readonly Vector2[] Spots =
        [.. from x in Enumerable.Range(0, 5) from y in Enumerable.Range(0, 5) select new Vector2(x + 0.5f, y + 0.5f) / 5];
    private static readonly int Middle = Spots.Length / 2;

    public static IEnumerable<Fault> Find(Node root)
    {
        foreach (var button in root.GetAllBelow<Button>().Where(button => button is { IsShown: true, IsInteractable: true }))
        {
            // A thing in a painting is hit where it is painted, and may stand behind another. A screen that has a dialog on it waits.
            if (button.Node.Get<PaintedPlace>() != null || button.Node.GetAbove<AScreen>() is { } screen && !TourGame.IsInFront(screen)) continue;
            var name = new Fault(ShownText.OwnerOf(button.Node), FaultKind.DeadButton, NameOf(button));
            if (!IsHeard(button)) yield return name;
            if (CoverOf(button) is { } cover) yield return name with { Kind = FaultKind.CoveredButton, Detail = $"under {cover.Path}" };
        }
    }

    /// <summary>The id of what is written on a control, or of its tooltip.</summary>
    public static string? TextOf(Selectable control) =>
        control.Node.GetAllBelow<LocaText>().FirstOrDefault(text => text.TextID != "")?.TextID
        ?? control.Node.GetAllBelow<ToolTip>().FirstOrDefault(tip => !string.IsNullOrEmpty(tip.ToolTipTextID))?.ToolTipTextID;

    private static string NameOf(Button button) =>
        TextOf(button) ?? button.Node.GetAllBelow<Icon>().FirstOrDefault()?.Sprite?.Texture.Name ?? button.GetType().Name;

    /// <summary>Some act when they are pressed or dragged, and not when they are clicked.</summary>
    private static bool IsHeard(Button button) => button.IsHeard
        || button.Node.Components.Any(part => part is IPointerDrag or PointerDownButton || part is IPointerClick && part != button);

    /// <summary>What takes the presses on its middle or on most of it.</summary>
    private static Node? CoverOf(Button button)
    {
        // The player pulls a list or a painting until he can reach a button. One as large as the window closes what lies on it.
        if (IsMovable(button.Node) || SizeOf(Areas.Of(button.Node)) > MostOfPlace * SizeOf(Areas.Of(GameLoop.Current.Scene.Root))) return null;
        var (rect, sight) = (button.Rect, Areas.InSight(button.Node));
        Node?[] covers =
        [
            .. Spots.Select(share => rect.LocalToWorld(rect.Min + share * rect.Size))
                .Select(point => CoverAt(point, sight.Contains(point.X, point.Y), button.Node))
        ];
        return covers[Middle] ?? (covers.Count(cover => cover != null) > covers.Length / 2 ? covers.First(cover => cover != null) : null);
    }

    private static Node? CoverAt(Vector2 point, bool isSeen, Node button)
    {
        var hits = GameLoop.Current.Pointer.AllAt(point);
        var over = hits.TakeWhile(hit => !IsWithin(hit, button)).ToArray();
        // A picture may leave a corner free.
        bool isFree = over.Length == 0 || isSeen && over.Length == hits.Count;
        return isFree || over.Any(hit => IsMeant(hit, button)) ? null : over[0];
    }

    private static bool IsMovable(Node? node) =>
        node != null && (node.Components.Any(part => part is { Enabled: true } and IPointerDrag) || IsMovable(node.Parent));

    /// <summary>Panes lie on the screen that they belong to, and a menu has a canvas above all.</summary>
    private static bool IsMeant(Node cover, Node button) =>
        cover.GetAbove<CanvasOrder>() is { Order: > 0 } canvas && canvas != button.GetAbove<CanvasOrder>()
        || cover.GetAbove<AScreen>() is { } pane && button.GetAbove<AScreen>()?.Subscreens.Contains(pane) == true
        || IsUnfolded(cover) || IsVeil(Areas.Of(cover), button);

    /// <summary>It takes the presses on a whole card, panel or screen.</summary>
    private static bool IsVeil(SKRect cover, Node button)
    {
        float size = SizeOf(Areas.Of(button));
        for (var place = button.Parent; place != null; place = place.Parent)
        {
            var whole = Areas.Of(place);
            if (SizeOf(whole) > LeastPlace * size && SizeOf(SKRect.Intersect(whole, cover)) > MostOfPlace * SizeOf(whole)) return true;
        }
        return false;
    }

    private static float SizeOf(SKRect area) => area.Width * area.Height;

    /// <summary>The player has opened it over the rest, and closes it again.</summary>
    private static bool IsUnfolded(Node? node) =>
        node != null && (node.Components.Any(part => part is Veil or ChatPanel or DebugPanel or LanguagePicker) || IsUnfolded(node.Parent));

    private static bool IsWithin(Node? node, Node other) => node != null && (node == other || IsWithin(node.Parent, other));
}
