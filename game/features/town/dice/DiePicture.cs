/*
 * Draws a die without a 3D engine, by a parallel projection onto the canvas. See maps table space
 * to layout units, and Draw uses it for the shadow and for the sides that face the eye. DrawSide
 * lays a unit square onto each such side and paints outline, face and pips in it. The picture
 * stays in the middle of its own room: of the pose, size and rotation shape the die, while the
 * centre affects only the shadow here, and the owner has to move the room.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A die as the player sees it from his chair, around the middle of its room, with its shadow on the table.</summary>
public sealed class DiePicture : Graphic
{
    /// <summary>Units of the layout for an edge.</summary>
    public const float Edge = 92;

    /// <summary>
    /// Sight is the angle at which the eye looks down on the table, in radians. Outline and
    /// FarShadow are layout units, PipPlace is a part of an edge.
    /// </summary>
    private const float Sight = 58 * MathF.PI / 180, Outline = 7, PipPlace = 0.26f, FarShadow = 190;

    /// <summary>
    /// Two unit vectors at right angles. One edge of depth is seen 92 * 0.85 = 78 units higher, one
    /// edge of height 92 * 0.53 = 49.
    /// </summary>
    private static readonly Vector3 ToEye = new(0, MathF.Sin(Sight), -MathF.Cos(Sight)), Up = new(0, MathF.Cos(Sight), MathF.Sin(Sight));
    private static readonly Vector3 Light = Vector3.Normalize(new(-0.45f, 0.85f, -0.35f));
    private static readonly SKColor Bone = new(0xFFF4E6C2), Violet = new(0xFF9A62C8), Ink = new(0xFF2B1A16), Red = new(0xFFB03428),
        Glow = new(0xFFFFD97A);
    /// <summary>
    /// Shared by all pictures, so style and colour have to be set before drawing and may not be
    /// relied on from an earlier call.
    /// </summary>
    private static readonly SKPaint Paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    // Left and right, up and down; the sides are put together from four pairs of pips and one in the middle.
    private static readonly Vector2[] Corners = [new(-1, -1), new(1, 1), new(1, -1), new(-1, 1), new(-1, 0), new(1, 0)];

    /// <summary>Turns a die that lies on the table so that one sees its upper side only.</summary>
    public static readonly Quaternion FacingPlayer = Quaternion.CreateFromAxisAngle(Vector3.UnitX, Sight - MathF.PI / 2);

    public DiePose Pose { get; set => Change(ref field, value); } = new(new(0, 0.5f, 0), Quaternion.Identity);
    public bool IsLit { get; set => Change(ref field, value); }
    /// <summary>Something epic can be won.</summary>
    public bool IsEpic { get; set => Change(ref field, value); }
    public bool HasShadow { get; init; } = true;

    /// <summary>
    /// Larger than the room, because the shadow leaves it. Under a die whose centre is 3 edges up
    /// it lies about 3 * 49 = 146 units lower.
    /// </summary>
    public override SKRect DrawnArea => new(-Edge, -Edge, Rect.Width + Edge, Rect.Height + FarShadow);

    /// <summary>Where a point over the table is seen, from the point of the table that all is measured from.</summary>
    public static Vector2 See(Vector3 point) => new Vector2(point.X, -Vector3.Dot(point, Up)) * Edge;

    public override void Draw(in Painter painter)
    {
        var canvas = painter.Canvas;
        int before = canvas.Save();
        canvas.Translate(painter.Size.Width / 2, painter.Size.Height / 2);
        // Drawn before the scaling, since DrawShadow reckons with the size itself.
        if (HasShadow) DrawShadow(canvas, painter.Alpha);
        canvas.Scale(Pose.Size);
        // All outlines come first and the faces cover them, so a line remains only around the
        // whole die and not between its sides. Sides turned away from the eye, or seen edge-on,
        // are left out.
        foreach (bool isOutline in new[] { true, false })
            for (int side = 1; side <= DiceDataUtils.Sides; side++)
                if (Vector3.Dot(Turned(DieRoll.Sides[side - 1]), ToEye) > 0.01f) DrawSide(canvas, side, isOutline, painter.Alpha);
        canvas.RestoreToCount(before);
    }

    private Vector3 Turned(Vector3 vector) => Vector3.Transform(vector, Pose.Rotation);

    private void DrawShadow(SKCanvas canvas, float alpha)
    {
        // Height of the gap under a lying die, 0 at rest. At a height of 2 the shadow is 1.5 times
        // as wide and its opacity is divided by 1.5.
        float height = Math.Max(0, Pose.Centre.Y - Pose.Size / 2), soft = 1 + height * 0.25f;
        var place = See(new(0.12f + height * 0.2f, -Pose.Centre.Y, 0)) + new Vector2(0, Edge * 0.06f);
        Paint.Style = SKPaintStyle.Fill;
        // Three ovals of growing size overlap, which makes the middle darker than the rim.
        for (int i = 0; i < 3; i++)
        {
            Paint.ColorF = new(0, 0, 0, 0.16f / soft * alpha);
            canvas.DrawOval(place.X, place.Y, Edge * Pose.Size * (0.58f + i * 0.08f) * soft, Edge * Pose.Size * (0.48f + i * 0.07f) * soft, Paint);
        }
    }

    private void DrawSide(SKCanvas canvas, int side, bool isOutline, float alpha)
    {
        var ahead = DieRoll.Sides[side - 1];
        // Shifting the components of an axis gives the two others: (0, 1, 0) leads to (1, 0, 0)
        // and (0, 0, 1).
        var (across, along) = (new Vector3(ahead.Y, ahead.Z, ahead.X), new Vector3(ahead.Z, ahead.X, ahead.Y));
        var (middle, right, down) = (See(Turned(ahead / 2)), See(Turned(across)), See(Turned(along)));
        int before = canvas.Save();
        // From here on the side is a square from -0.5 to 0.5, and the matrix slants it as the eye
        // sees it.
        canvas.Concat(new SKMatrix(right.X, down.X, middle.X, right.Y, down.Y, middle.Y, 0, 0, 1));
        if (isOutline)
        {
            Paint.Style = SKPaintStyle.StrokeAndFill;
            // Half of the stroke falls outside the square, hence the factor 2 for an outline of 7
            // units, or 14 when lit.
            Paint.StrokeWidth = (IsLit ? 2 : 1) * 2 * Outline / Edge;
            Paint.Color = (IsLit ? Glow : Ink).WithAlpha((byte)(255 * alpha));
            canvas.DrawRoundRect(-0.5f, -0.5f, 1, 1, 0.1f, 0.1f, Paint);
        }
        else
        {
            Paint.Style = SKPaintStyle.Fill;
            // Ranges from 0.58 in shade to 1.04 facing the light; Fill cuts off what exceeds 1.
            float light = 0.58f + 0.46f * Math.Max(0, Vector3.Dot(Turned(ahead), Light));
            // The darker square remains visible as a rim around the rounded face drawn over it.
            Fill(IsEpic ? Violet : Bone, light * 0.86f, alpha);
            canvas.DrawRect(-0.5f, -0.5f, 1, 1, Paint);
            Fill(IsEpic ? Violet : Bone, light, alpha);
            canvas.DrawRoundRect(-0.47f, -0.47f, 0.94f, 0.94f, 0.2f, 0.2f, Paint);
            Fill(side == 1 ? Red : IsEpic ? Bone : Ink, side == 1 ? light : 1, alpha);
            if (side % 2 == 1) canvas.DrawCircle(0, 0, side == 1 ? 0.16f : 0.095f, Paint);
            // Takes the even part of the number: 5 / 2 * 2 = 4 pips here and the fifth in the
            // middle above. For 1 the span is empty.
            foreach (var corner in Corners.AsSpan(0, side / 2 * 2)) canvas.DrawCircle(corner.X * PipPlace, corner.Y * PipPlace, 0.095f, Paint);
        }
        canvas.RestoreToCount(before);
    }

    private void Fill(SKColor color, float light, float alpha)
    {
        // Multiplies by the graphic's own Color too, which is how the pulsing in DiceTable.Frame
        // reaches faces and pips.
        SKColorF own = color;
        Paint.ColorF = new(Math.Min(1, own.Red * light * Color.Red), Math.Min(1, own.Green * light * Color.Green),
            Math.Min(1, own.Blue * light * Color.Blue), alpha);
    }
}
