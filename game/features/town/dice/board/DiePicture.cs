using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where a die is, how its pips are turned, and how long its edge is.</summary>
public readonly record struct DiePose(Vector3 Centre, Quaternion Rotation, float Size)
{
    public static DiePose Between(DiePose one, DiePose other, float share) => new(
        Vector3.Lerp(one.Centre, other.Centre, share), Quaternion.Slerp(one.Rotation, other.Rotation, share),
        float.Lerp(one.Size, other.Size, share));
}

/// <summary>A die as the <see cref="DiceCamera"/> sees it, drawn round the middle of its own rectangle.</summary>
public sealed class DiePicture : Graphic
{
    // Shares of an edge.
    private const float Outline = 0.1f, GlowOutline = 0.26f, PipPlace = 0.26f, Pip = 0.095f, Steepest = 0.08f;

    private static readonly SKColor Bone = new(0xFFFAEECB), Violet = new(0xFFA86ED6), Ink = new(0xFF2B1A16), Red = new(0xFFB03428);
    private static readonly SKColor Glow = new(0xFFFFD97A);
    private static readonly SKPaint Paint = new() { IsAntialias = true };
    // A face is put together from these pairs of pips and one in the middle.
    private static readonly Vector2[] Pips = [new(-1, -1), new(1, 1), new(1, -1), new(-1, 1), new(-1, 0), new(1, 0)];

    public DiePose Pose { get; set => Change(ref field, value); }
    /// <summary>The direction that the light comes from.</summary>
    public Vector3 Light { get; set => Change(ref field, value); } = Vector3.UnitY;
    public bool IsLit { get; set => Change(ref field, value); }
    /// <summary>Something epic can be won.</summary>
    public bool IsEpic { get; set => Change(ref field, value); }

    /// <summary>The direction in which a face looks.</summary>
    public Vector3 NormalOf(int face) => Vector3.Transform(DiceGameComponent.FaceDirs[face], Pose.Rotation);

    public override void Draw(in Painter painter)
    {
        var canvas = painter.Canvas;
        var middle = DiceCamera.See(Pose.Centre);
        for (int pass = 0; pass < 2; pass++)
            for (int face = 0; face < DiceDataUtils.Sides; face++)
            {
                var normal = NormalOf(face);
                var place = Pose.Centre + normal * (Pose.Size / 2);
                // A face that is seen edge-on has no room to be drawn in.
                if (Vector3.Dot(normal, Vector3.Normalize(DiceCamera.Eye - place)) < 0.02f) continue;
                var own = DiceGameComponent.FaceDirs[face] * Pose.Size;
                int before = canvas.Save();
                canvas.Translate(painter.Size.Width / 2 - middle.X, painter.Size.Height / 2 - middle.Y);
                var across = Vector3.Transform(new Vector3(own.Y, own.Z, own.X), Pose.Rotation);
                var along = Vector3.Transform(new Vector3(own.Z, own.X, own.Y), Pose.Rotation);
                canvas.Concat(DiceCamera.OnPlane(place, across, along));
                if (pass == 0) DrawOutline(canvas, Foreshortened(place, across), Foreshortened(place, along), painter.Alpha);
                else DrawFace(canvas, face + 1, 0.66f + 0.44f * Math.Max(0, Vector3.Dot(normal, Light)), painter.Alpha);
                canvas.RestoreToCount(before);
            }
    }

    /// <summary>How short an edge of a face is seen, as a share of its length.</summary>
    private float Foreshortened(Vector3 place, Vector3 edge) =>
        Vector2.Distance(DiceCamera.See(place + edge / 2), DiceCamera.See(place - edge / 2)) / (Pose.Size * DiceCamera.ScaleAt(place));

    /// <summary>As thick on a face that is seen from the side.</summary>
    private void DrawOutline(SKCanvas canvas, float across, float along, float alpha)
    {
        float line = (IsLit ? GlowOutline : Outline) / 2, x = 0.5f + line / Math.Max(across, Steepest), y = 0.5f + line / Math.Max(along, Steepest);
        Paint.Color = (IsLit ? Glow : Ink).WithAlpha((byte)(255 * alpha));
        canvas.DrawRoundRect(-x, -y, 2 * x, 2 * y, 0.16f, 0.16f, Paint);
    }

    private void DrawFace(SKCanvas canvas, int pips, float light, float alpha)
    {
        Fill(IsEpic ? Violet : Bone, light * 0.84f, alpha);
        canvas.DrawRoundRect(-0.505f, -0.505f, 1.01f, 1.01f, 0.09f, 0.09f, Paint);
        Fill(IsEpic ? Violet : Bone, light, alpha);
        canvas.DrawRoundRect(-0.46f, -0.46f, 0.92f, 0.92f, 0.2f, 0.2f, Paint);
        Fill(IsEpic ? Bone : pips == 1 ? Red : Ink, light, alpha);
        if (pips % 2 == 1) canvas.DrawCircle(0, 0, pips == 1 ? 0.16f : Pip, Paint);
        foreach (var pip in Pips.AsSpan(0, pips / 2 * 2)) canvas.DrawCircle(pip.X * PipPlace, pip.Y * PipPlace, Pip, Paint);
    }

    private void Fill(SKColorF color, float light, float alpha) => Paint.ColorF = new(
        Math.Min(1, color.Red * light * Color.Red), Math.Min(1, color.Green * light * Color.Green), Math.Min(1, color.Blue * light * Color.Blue),
        alpha);
}
