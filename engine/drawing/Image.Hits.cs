/*
 * Tells whether a pointer meets the image: the point, as a fraction of the rectangle, must lie in
 * the polygon of RaycastFilter and on a pixel of at least HitAlpha, each tested only where it is
 * set.
 */
namespace VantorGames.Engine.Drawing;

public partial class Image
{
    public override bool IsHit(Vector2 point)
    {
        var place = point / Vector2.Max(Rect.Size, Vector2.One);
        return (RaycastFilter == null || Contains(RaycastFilter, place)) && (HitAlpha <= 0 || AlphaAt(place) >= HitAlpha);
    }

    private float AlphaAt(Vector2 place)
    {
        if (ShownSprite is not { } sprite) return 1;
        var area = sprite.UvArea;
        var at = new Vector2(float.Lerp(area.X, area.Z, IsMirrored ? 1 - place.X : place.X), float.Lerp(area.Y, area.W, place.Y));
        if (!sprite.Texture.IsReady && !GameLoop.Current.WaitsForWork)
        {
            // The pointer finds it a few frames later; the game does not stand still for that.
            sprite.Texture.Prepare();
            // Zero is below any HitAlpha that leads here, so the point misses until the texture is
            // ready.
            return 0;
        }
        using var pixels = (sprite.Texture.Look() ?? sprite.Texture.Await()).PeekPixels();
        if (pixels == null) return 1;
        // A place of exactly 1 would give the column Width, one past the last.
        int column = Math.Clamp((int)(at.X * pixels.Width), 0, pixels.Width - 1);
        int row = Math.Clamp((int)(at.Y * pixels.Height), 0, pixels.Height - 1);
        return pixels.GetPixelColor(column, row).Alpha / 255f;
    }

    /// <summary>Counts the sides that a line from the point to the right crosses.</summary>
    private static bool Contains(Vector2[] corners, Vector2 point)
    {
        bool inside = false;
        var last = corners[^1];
        foreach (var corner in corners)
        {
            // Only a side with one end below the point and one not is divided, so a level side
            // cannot divide by zero.
            if (corner.Y > point.Y != last.Y > point.Y
                && point.X < (last.X - corner.X) * (point.Y - corner.Y) / (last.Y - corner.Y) + corner.X) inside = !inside;
            last = corner;
        }
        return inside;
    }
}
