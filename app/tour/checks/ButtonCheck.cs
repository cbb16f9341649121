using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;

namespace VantorGames.App.Tour;

/// <summary>Finds the buttons of one picture that look as if they could be pressed, and cannot.</summary>
internal static class ButtonCheck
{
    private const float MostOfScreen = 0.75f;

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

    /// <summary>What takes the presses on its middle or on most of what is in sight.</summary>
    private static Node? CoverOf(Button button)
    {
        var (rect, sight) = (button.Rect, Areas.InSight(button.Node));
        Node?[] covers =
        [
            .. Spots.Select(share => rect.LocalToWorld(rect.Min + share * rect.Size)).Where(point => sight.Contains(point.X, point.Y))
                .Select(point => CoverAt(point, button.Node))
        ];
        bool isCovered = covers.Length == Spots.Length && covers[Middle] != null || covers.Count(cover => cover != null) > covers.Length / 2;
        return isCovered ? covers.First(cover => cover != null) : null;
    }

    private static Node? CoverAt(Vector2 point, Node button)
    {
        var hits = GameLoop.Current.Pointer.AllAt(point);
        var over = hits.TakeWhile(hit => !IsWithin(hit, button)).ToArray();
        return over.Length == 0 || over.Length == hits.Count || over.Any(hit => IsMeant(hit, button)) ? null : over[0];
    }

    /// <summary>What takes the presses on a whole screen is a veil, and panes lie on the screen that they belong to.</summary>
    private static bool IsMeant(Node cover, Node button)
    {
        var screen = button.GetAbove<AScreen>();
        var whole = Areas.Of(screen?.Node ?? GameLoop.Current.Scene.Root);
        var taken = SKRect.Intersect(whole, Areas.Of(cover));
        return taken.Width * taken.Height > MostOfScreen * whole.Width * whole.Height
            || !Areas.AreInOneLayer(cover, button) || IsUnfolded(cover)
            || screen != null && cover.GetAbove<AScreen>() is { } pane && screen.Subscreens.Contains(pane);
    }

    /// <summary>The player has opened it over the rest, and closes it again.</summary>
    private static bool IsUnfolded(Node? node) =>
        node != null && (node.Components.Any(part => part is Veil or ChatPanel or DebugPanel or LanguagePicker) || IsUnfolded(node.Parent));

    private static bool IsWithin(Node? node, Node other) => node != null && (node == other || IsWithin(node.Parent, other));
}
