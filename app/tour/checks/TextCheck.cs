using System.Text.RegularExpressions;
using VantorGames.Core.UI.Components;

namespace VantorGames.App.Tour;

/// <summary>Reads all texts of one picture as a player does, and finds those that are missing, cut off or in each other's way.</summary>
internal sealed partial class TextCheck
{
    // In layout units.
    private const float Tolerance = 4;
    private const float FaintestAlpha = 0.5f;

    private readonly List<Graphic> _drawn = [];
    private readonly List<ShownText> _texts;

    public TextCheck(Node root)
    {
        Collect(root);
        _texts = [.. _drawn.Select((graphic, order) => graphic is TextBlock block ? new ShownText(block, order) : null).OfType<ShownText>()];
        _texts.RemoveAll(text =>
            text.Words.Length == 0 || !text.Area.IntersectsWith(text.Sight) || DrawnOver(text).Any(graphic => Veils(graphic, text)));
    }

    /// <param name="later">The same scene a moment later. What has moved by then, like a rising amount, may be anywhere.</param>
    public IEnumerable<Fault> Find(TextCheck later)
    {
        var resting = _texts.FindAll(text => later._texts.Exists(same => same.Block == text.Block && same.Area == text.Area));
        return [.. _texts.SelectMany(FindInWords), .. resting.SelectMany(FindInPlace), .. FindOverlaps(resting)];
    }

    /// <summary>In the order of drawing: what has a canvas of its own comes after the rest.</summary>
    private void Collect(Node canvas)
    {
        List<Node> raised = [];
        Walk(canvas, alpha: 1);
        foreach (var node in raised.OrderBy(OrderOf)) Collect(node);

        void Walk(Node node, float alpha)
        {
            alpha *= node.Get<Engine.Drawing.Group>() is { Enabled: true } group ? group.Alpha : 1;
            if (!node.ActiveSelf || alpha < FaintestAlpha) return;
            if (node != canvas && OrderOf(node) != 0)
            {
                raised.Add(node);
                return;
            }
            _drawn.AddRange(node.Components.OfType<Graphic>().Where(graphic => graphic.Enabled && graphic.Color.Alpha * graphic.Tint.Alpha > 0.1f));
            foreach (var child in node.Children) Walk(child, alpha);
        }
    }

    private static IEnumerable<Fault> FindInWords(ShownText text)
    {
        foreach (Match id in MissingText().Matches(text.Block.Letters)) yield return new(text.Owner, FaultKind.MissingText, id.Groups[1].Value);
        if (RawValue().IsMatch(text.Block.Letters)) yield return About(text, FaultKind.RawValue);
    }

    private static IEnumerable<Fault> FindInPlace(ShownText text)
    {
        var node = text.Block.Node;
        if (text.Block.IsCut && text.Block is not VantorText { MayEndInDots: true }) yield return About(text, FaultKind.CutText);
        // What is being written moves within its field.
        if (node.GetAbove<TextInput>() != null) yield break;
        // A text without a width or a height is only pinned to a point.
        if (node.Rect is { Width: > 0, Height: > 0 } && !Holds(Areas.Of(node), text.Area)) yield return About(text, FaultKind.TextOutside);
        else if (node.GetAbove<IPointerDrag>() == null && node.GetAbove<Backdrop>() == null && !Holds(text.Sight, text.Area))
            yield return About(text, FaultKind.CutText);
    }

    private IEnumerable<Fault> FindOverlaps(List<ShownText> texts) =>
        from upper in texts
        from lower in texts.TakeWhile(text => text != upper)
        where Meet(lower, upper) && !IsShielded(lower, upper)
        select new Fault(upper.Owner, FaultKind.TextOverText, $"{upper.Name} over {lower.Name}", $"{upper.Beginning} / {lower.Beginning}");

    private static bool Meet(ShownText lower, ShownText upper)
    {
        var sight = SKRect.Intersect(lower.Sight, upper.Sight);
        return lower.Area.IntersectsWith(upper.Area) && lower.Words.Any(one => upper.Words.Any(other =>
            SKRect.Intersect(SKRect.Intersect(one, other), sight) is { Width: > Tolerance, Height: > Tolerance }));
    }

    /// <summary>The upper text lies in another layer, or on a ground that hides the lower one. A button is no ground: it is in the way.</summary>
    private bool IsShielded(ShownText lower, ShownText upper) =>
        lower.Block.Node.GetAbove<CanvasOrder>() != upper.Block.Node.GetAbove<CanvasOrder>()
        || DrawnOver(lower).Take(upper.Order - lower.Order).Any(graphic =>
            graphic is Image && graphic.Node.GetAbove<Button>() == null && Holds(Areas.Of(graphic.Node), SKRect.Intersect(lower.Area, upper.Area)));

    private IEnumerable<Graphic> DrawnOver(ShownText text) => _drawn.Skip(text.Order + 1);

    private static bool Veils(Graphic graphic, ShownText text) =>
        graphic.Node.Get<Veil>() != null && Areas.Of(graphic.Node).IntersectsWith(text.Area);

    private static bool Holds(SKRect room, SKRect area) => SKRect.Inflate(room, Tolerance, Tolerance).Contains(area);

    private static int OrderOf(Node node) => node.Get<CanvasOrder>() is { Enabled: true } canvas ? canvas.Order : 0;

    private static Fault About(ShownText text, FaultKind kind) => new(text.Owner, kind, text.Name, text.Beginning);

    /// <summary>A text that is not there is shown as its id in brackets.</summary>
    [GeneratedRegex(@"\[([a-z][a-z0-9_]*[a-zA-Z0-9_]{2,})\]")]
    private static partial Regex MissingText();

    [GeneratedRegex(@"%\d")]
    private static partial Regex RawValue();
}
