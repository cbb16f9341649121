/*
 * Carries 2D transforms over to Skia and gives rectangles the operations for bounding, joining and
 * overlap.
 */
namespace VantorGames.Engine.Drawing;

internal static class Matrices
{
    extension(in Matrix3x2 matrix)
    {
        // Numerics multiplies a row by the matrix, Skia the matrix by a column, so the terms are
        // transposed and the shift, M31 and M32, ends each row.
        public SKMatrix ToSkia() => new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

        /// <summary>The upright rectangle round the image of another.</summary>
        public SKRect Bounds(SKRect area)
        {
            var middle = Vector2.Transform(new(area.MidX, area.MidY), matrix);
            // A quarter turn has M11 = 0 and M21 = ±1, so an area 10 wide and 4 high gets half
            // sizes 2 and 5.
            float halfWidth = (MathF.Abs(matrix.M11) * area.Width + MathF.Abs(matrix.M21) * area.Height) / 2;
            float halfHeight = (MathF.Abs(matrix.M12) * area.Width + MathF.Abs(matrix.M22) * area.Height) / 2;
            return new(middle.X - halfWidth, middle.Y - halfHeight, middle.X + halfWidth, middle.Y + halfHeight);
        }
    }

    extension(SKRect area)
    {
        /// <summary>What both have in common; empty when that is nothing.</summary>
        public SKRect Cut(SKRect other) => SKRect.Intersect(area, other);

        /// <summary>The smallest one that holds both.</summary>
        public SKRect With(SKRect other) => area.IsEmpty ? other : other.IsEmpty ? area : SKRect.Union(area, other);

        // Rectangles that only share a border do not meet.
        public bool Meets(SKRect other) =>
            area.Left < other.Right && other.Left < area.Right && area.Top < other.Bottom && other.Top < area.Bottom;
    }
}
