namespace VantorGames.Engine.Drawing;

internal sealed partial class SceneRenderer
{
    /// <summary>
    /// Pictures that lie over each other fade as one, or the lower ones would shine through; that needs a layer.
    /// Where nothing overlaps, each picture is drawn more lightly.
    /// </summary>
    private int Fade(Node node, int scope, ref float alpha, float groupAlpha)
    {
        alpha *= groupAlpha;
        var area = SKRect.Empty;
        if (!Overlaps(node, _scopes.Visible(scope), ref area)) return scope;
        int faded = _scopes.AddFade(scope, alpha, area);
        alpha = 1;
        return faded;
    }

    private bool Overlaps(Node node, SKRect visible, ref SKRect area)
    {
        bool overlaps = false;
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not Graphic { Enabled: true } graphic) continue;
            var drawn = ToPixels(node.Rect).Bounds(graphic.DrawnArea);
            if (!drawn.Meets(visible)) continue;
            overlaps |= drawn.Meets(area);
            area = area.IsEmpty ? drawn : SKRect.Union(area, drawn);
        }
        var children = node.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i].ActiveSelf) overlaps |= Overlaps(children[i], visible, ref area);
        return overlaps;
    }
}
