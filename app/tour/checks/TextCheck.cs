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

    public IReadOnlyList<ShownText> Texts => _texts;

    /// <param name="later">The same scene a moment later. What has moved by then, like a rising amount, may be anywhere.</param>
    public List<ShownText> Resting(TextCheck later) =>
        _texts.FindAll(text => later._texts.Exists(same => same.Block == text.Block && same.Area == text.Area));

    /// <inheritdoc cref="Resting"/>
    public IEnumerable<Fault> Find(TextCheck later)
    {
        var resting = Resting(later);
        return [.. _texts.SelectMany(text =>
            FindInWords(text, text.Owner)), .. resting.SelectMany(FindInPlace), .. FindCovered(resting), .. FindOverlaps(resting)];
    }

    /// <summary>Reads the tooltips that the pointer could call up, each for a moment between two frames.</summary>
    public static List<Fault> FindInTooltips(Node root)
    {
        List<Fault> faults = [];
        foreach (var tip in root.GetAllBelow<ToolTip>().Where(tip => tip is { IsShown: true, Enabled: true, IsShowing: false }).ToArray())
        {
            tip.Show();
            if (tip.IsShowing) faults.AddRange(FindInWords(new ShownText(ToolTip.VisibleTooltips[^1].Text, order: 0), ShownText.OwnerOf(tip.Node)));
            tip.Hide();
        }
        return faults;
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

    private static IEnumerable<Fault> FindInWords(ShownText text, string owner)
    {
        foreach (Match id in MissingText().Matches(text.Block.Letters)) yield return new(owner, FaultKind.MissingText, id.Groups[1].Value);
        if (RawValue().IsMatch(text.Block.Letters)) yield return About(text, FaultKind.RawValue) with { Screen = owner };
    }

    private static IEnumerable<Fault> FindInPlace(ShownText text)
    {
        var node = text.Block.Node;
        if (text.Block.IsCut && text.Block is not VantorText { MayEndInDots: true }) yield return About(text, FaultKind.CutText);
        // What is being written moves within its field.
        if (node.GetAbove<TextInput>() != null) yield break;
        // A text without a width or a height is only pinned to a point.
        if (node.Rect is { Width: > 0, Height: > 0 } && !Holds(Areas.Of(node), text.Area)) yield return About(text, FaultKind.TextOutside);
        else if (!IsMovable(node) && !Holds(text.Sight, text.Area)) yield return About(text, FaultKind.CutText);
    }

    /// <summary>A ground may hide a text, as a pane hides the scene, but not a part of it.</summary>
    private IEnumerable<Fault> FindCovered(List<ShownText> texts) =>
        from text in texts
        where !IsMovable(text.Block.Node)
        let grounds = DrawnOver(text).Select(graphic => graphic.Node.GetAbove<Ground>()).OfType<Ground>().Distinct()
            .Where(ground => Areas.AreInOneLayer(ground.Node, text.Block.Node) && !ground.Node.GetAllBelow<TextBlock>().Contains(text.Block))
            .Select(ground => SKRect.Intersect(Areas.Of(ground.Node), Areas.InSight(ground.Node))).ToArray()
        where grounds.Any(ground => text.Words.Any(word => Overlap(ground, word))) && !grounds.Any(ground => Holds(ground, text.Area))
        select About(text, FaultKind.CutText);

    private IEnumerable<Fault> FindOverlaps(List<ShownText> texts) =>
        from upper in texts
        from lower in texts.TakeWhile(text => text != upper)
        where Meet(lower, upper) && !IsShielded(lower, upper)
        select new Fault(upper.Owner, FaultKind.TextOverText, $"{upper.Name} over {lower.Name}", $"{upper.Beginning} / {lower.Beginning}");

    private static bool Meet(ShownText lower, ShownText upper)
    {
        var sight = SKRect.Intersect(lower.Sight, upper.Sight);
        return lower.Area.IntersectsWith(upper.Area)
            && lower.Words.Any(one => upper.Words.Any(other => Overlap(SKRect.Intersect(one, other), sight)));
    }

    /// <summary>The upper text lies in another layer, or on a ground that hides the lower one. A button is no ground: it is in the way.</summary>
    private bool IsShielded(ShownText lower, ShownText upper) =>
        !Areas.AreInOneLayer(lower.Block.Node, upper.Block.Node)
        || DrawnOver(lower).Take(upper.Order - lower.Order).Any(graphic =>
            graphic is Image && graphic.Node.GetAbove<Button>() == null && Holds(Areas.Of(graphic.Node), SKRect.Intersect(lower.Area, upper.Area)));

    private IEnumerable<Graphic> DrawnOver(ShownText text) => _drawn.Skip(text.Order + 1);

    private static bool Veils(Graphic graphic, ShownText text) =>
        graphic.Node.Get<Veil>() != null && Areas.Of(graphic.Node).IntersectsWith(text.Area);

    /// <summary>The player can pull it into sight.</summary>
    private static bool IsMovable(Node node) => node.GetAbove<IPointerDrag>() != null || node.GetAbove<Backdrop>() != null;

    private static bool Overlap(SKRect one, SKRect other) => SKRect.Intersect(one, other) is { Width: > Tolerance, Height: > Tolerance };

    private static bool Holds(SKRect room, SKRect area) => SKRect.Inflate(room, Tolerance, Tolerance).Contains(area);

    private static int OrderOf(Node node) => node.Get<CanvasOrder>() is { Enabled: true } canvas ? canvas.Order : 0;

    private static Fault About(ShownText text, FaultKind kind) => new(text.Owner, kind, text.Name, text.Beginning);

    /// <summary>A text that is not there is shown as its id in brackets.</summary>
    [GeneratedRegex(@"\[([a-z][a-z0-9_]*[a-zA-Z0-9_]{2,})\]")]
    private static partial Regex MissingText();

    [GeneratedRegex(@"%\d")]
    private static partial Regex RawValue();
}
