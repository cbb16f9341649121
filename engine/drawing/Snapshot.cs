namespace VantorGames.Engine.Drawing;

/// <summary>Pictures of the scene, or of any object in it, for files and for tests.</summary>
public static class Snapshot
{
    public static SKImage Of(GameScene scene, float pixelsPerUnit = 1) => Of(scene.Root, pixelsPerUnit);

    /// <summary>The object with all below it, as large as its rectangle.</summary>
    public static SKImage Of(Node node, float pixelsPerUnit = 1)
    {
        var size = node.Rect.Size * pixelsPerUnit;
        using var surface = SKSurface.Create(new SKImageInfo(Math.Max(1, (int)MathF.Round(size.X)), Math.Max(1, (int)MathF.Round(size.Y)),
            SKColorType.Bgra8888, SKAlphaType.Premul));
        using var renderer = new SceneRenderer(awaited: null, usesCaches: false);
        // Its upper left corner comes into that of the picture, as if it were neither turned nor scaled.
        var view = Matrix3x2.Invert(node.Rect.ToWorld, out var toLocal) ? toLocal : Matrix3x2.Identity;
        view *= Matrix3x2.CreateTranslation(-node.Rect.Min.X, -node.Rect.Max.Y) * Matrix3x2.CreateScale(pixelsPerUnit, -pixelsPerUnit);
        renderer.Draw(surface.Canvas, node, view, surface.Canvas.DeviceClipBounds);
        return surface.Snapshot();
    }

    public static void Save(this SKImage image, string file)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
