namespace VantorGames.Art.Toolkit;

/// <summary>
/// A simple eye for rooms and streets: world metres to picture units. x runs to the right, y up from the floor,
/// z away from the viewer.
/// </summary>
internal sealed record Perspective(float CentreX, float Horizon, float EyeHeight, float Lens)
{
    public SKPoint At(float x, float y, float z) => new(CentreX + Lens * x / z, Horizon - Lens * (y - EyeHeight) / z);

    /// <summary>Picture units per metre at this depth.</summary>
    public float Scale(float z) => Lens / z;

    /// <summary>An upright board that faces the viewer.</summary>
    public Patch Facing(float left, float right, float bottom, float top, float z) =>
        new(At(left, top, z), At(right, top, z), At(right, bottom, z), At(left, bottom, z));

    /// <summary>A side wall: from the far end to the near end.</summary>
    public Patch Side(float x, float bottom, float top, float far, float near) =>
        new(At(x, top, far), At(x, top, near), At(x, bottom, near), At(x, bottom, far));

    /// <summary>Something flat that lies at a height, far edge first.</summary>
    public Patch Flat(float left, float right, float y, float far, float near) =>
        new(At(left, y, far), At(right, y, far), At(right, y, near), At(left, y, near));

    /// <summary>A level disc: table tops, barrel heads, wheels.</summary>
    public Form Disc(float x, float y, float z, float radius)
    {
        var centre = At(x, y, z);
        float rx = radius * Scale(z);
        return Form.Oval(centre.X, centre.Y, rx, MathF.Max(2, rx * MathF.Abs(EyeHeight - y) / z));
    }
}

/// <summary>Four corners, clockwise from the upper left, that stand for one flat thing seen at a slant.</summary>
internal readonly record struct Patch(SKPoint A, SKPoint B, SKPoint C, SKPoint D)
{
    public Form Form => Form.Poly(A.X, A.Y, B.X, B.Y, C.X, C.Y, D.X, D.Y);

    /// <summary>Across (0..1) and down (0..1). Bilinear: near enough for hand-drawn things.</summary>
    public SKPoint At(float u, float v)
    {
        float top = 1 - v, left = 1 - u;
        return new((A.X * left + B.X * u) * top + (D.X * left + C.X * u) * v, (A.Y * left + B.Y * u) * top + (D.Y * left + C.Y * u) * v);
    }

    public Patch Part(float u0, float v0, float u1, float v1) => new(At(u0, v0), At(u1, v0), At(u1, v1), At(u0, v1));

    public Patch Turned => new(D, A, B, C);
}
