namespace VantorGames.Engine.Drawing;

/// <summary>Draws a tree of objects: parents before children, earlier siblings before later ones.</summary>
public static class SceneRenderer
{
    public static void Draw(SKCanvas canvas, Node root, SKSizeI pixels, float pixelsPerUnit)
    {
        canvas.Save();
        canvas.Clear(SKColors.Black);
        // The world has its origin in the middle of the window and y upwards.
        canvas.Translate(pixels.Width / 2f, pixels.Height / 2f);
        canvas.Scale(pixelsPerUnit, -pixelsPerUnit);
        Draw(canvas, root, 1, pixelsPerUnit);
        canvas.Restore();
    }

    /// <summary>One object with all below it, its upper left corner in that of the canvas, as if it were neither turned nor scaled.</summary>
    public static void DrawAlone(SKCanvas canvas, Node node, float pixelsPerUnit)
    {
        canvas.Save();
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(pixelsPerUnit, -pixelsPerUnit);
        canvas.Translate(-node.Rect.Min.X, -node.Rect.Max.Y);
        if (Matrix3x2.Invert(node.Rect.ToWorld, out var world))
            canvas.Concat(new SKMatrix(world.M11, world.M21, world.M31, world.M12, world.M22, world.M32, 0, 0, 1));
        Draw(canvas, node, 1, pixelsPerUnit);
        canvas.Restore();
    }

    private static void Draw(SKCanvas canvas, Node node, float alpha, float pixelsPerUnit)
    {
        if (!node.ActiveSelf) return;
        var components = node.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Group { Enabled: true } group) alpha *= group.Alpha;
        if (alpha <= 0) return;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is Graphic { Enabled: true } graphic) Draw(canvas, graphic, alpha, pixelsPerUnit);
        var children = node.Children;
        for (int i = 0; i < children.Count; i++) Draw(canvas, children[i], alpha, pixelsPerUnit);
    }

    private static void Draw(SKCanvas canvas, Graphic graphic, float alpha, float pixelsPerUnit)
    {
        var rect = graphic.Rect;
        var (world, corner) = (rect.ToWorld, new Vector2(rect.Min.X, rect.Max.Y));
        canvas.Save();
        canvas.Concat(new SKMatrix(world.M11, world.M21, world.M31, world.M12, world.M22, world.M32, 0, 0, 1));
        canvas.Translate(corner.X, corner.Y);
        canvas.Scale(1, -1);
        graphic.Draw(new Painter(canvas, new SKSize(rect.Width, rect.Height), alpha, pixelsPerUnit));
        canvas.Restore();
    }
}
