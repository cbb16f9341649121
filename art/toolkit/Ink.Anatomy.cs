namespace VantorGames.Art.Toolkit;

/// <summary>Limbs and what is at their ends.</summary>
internal sealed partial class Ink
{
    /// <summary>An arm, leg, tail or neck through its joints; it swells by the muscle between them.</summary>
    public void Limb(Tone skin, float from, float to, float muscle, params ReadOnlySpan<float> joints) =>
        Paint(Form.Ribbon(Form.Line(joints).Resample(28), t => Rounded(t) * (from + (to - from) * t + muscle * MathF.Abs(MathF.Sin(t * MathF.Tau)))),
            skin, new(5, Math.Min(from * 0.5f, 16), 4, 0.4f));

    /// <summary>1 along a limb, and down to 0 in a quarter circle at its ends.</summary>
    private static float Rounded(float t)
    {
        float left = MathF.Max(0, 1 - t / 0.14f), right = MathF.Max(0, (t - 0.9f) / 0.1f);
        return MathF.Sqrt(MathF.Max(0, 1 - left * left)) * MathF.Sqrt(MathF.Max(0, 1 - right * right));
    }

    /// <summary>A closed hand whose fingers lie to the left of the present pose.</summary>
    public void Fist(float x, float y, float size, Tone skin, float degrees = 0)
    {
        using var _ = Posed(x, y, degrees, size / 40);
        Paint(Form.Blob(-30, -34, 6, -42, 38, -28, 42, 8, 26, 36, -12, 38, -34, 20), skin, new(5, 12, 4, 0));
        for (int i = 0; i < 3; i++)
            Paint(Form.Blob(-40, -28 + i * 20, -20, -34 + i * 20, -2, -26 + i * 20, -4, -12 + i * 20, -24, -8 + i * 20, -40, -14 + i * 20), skin,
                new(4.4f, 7, 2, 0));
        Paint(Form.Blob(-22, -46, 2, -50, 20, -36, 10, -24, -16, -28), skin, new(4.4f, 7, 3, 0));
    }

    /// <summary>Forms that grow into one another: one line round all of them.</summary>
    public void Merge(Tone tone, Finish finish, params ReadOnlySpan<Form> forms)
    {
        foreach (var form in forms)
            Fill(form.Grow(finish.Contour * 0.55f), LineColor);
        foreach (var form in forms)
            Paint(form, tone, finish with { Contour = 0 });
    }

    /// <summary>An open hand that reaches to the left, with claws when it has them.</summary>
    public void Hand(float x, float y, float size, Tone skin, float degrees = 0, Tone? claws = null, int fingers = 3)
    {
        using var _ = Posed(x, y, degrees, size / 40);
        var forms = new Form[fingers + 2];
        for (int i = 0; i <= fingers; i++)
        {
            bool thumb = i == fingers;
            float angle = thumb ? 74 : ((fingers - 1) / 2f - i) * 27, length = thumb ? 42 : 55 - Math.Abs(i - 1) * 5;
            SKPoint root = thumb ? new(0, -14) : new(-12, (i - (fingers - 1) / 2f) * 14);
            if (claws is { } tone)
                using (Posed(root.X, root.Y, angle))
                    Paint(Form.Blob(-length + 8, -8, -length + 8, -8, -length - 24, 4, -length - 24, 4, -length + 8, 10, -length + 8, 10),
                        tone, new(4, 5, 2, 0));
            forms[i] = Form.Blob(8, -12, -length * 0.5f, -11, -length, -10, -length - 8, 1, -length, 11, -length * 0.5f, 11, 8, 12).Turn(angle, 0, 0)
                .Move(root.X, root.Y);
        }
        forms[^1] = Form.Oval(6, 0, 30, 28, 0.15f);
        Merge(skin, new(5, 8, 3, 0), forms);
    }

    /// <summary>A paw or bare foot that points to the left; x, y is the heel on the ground.</summary>
    public void Paw(float x, float y, float size, Tone skin, Tone? claws = null, int toes = 3)
    {
        using var _ = Posed(x, y, 0, size / 60);
        Paint(Form.Blob(22, -50, 22, -50, 34, -18, 28, 0, 28, 0, -70, 0, -70, 0, -84, -16, -66, -34, -24, -44, -12, -56, -12, -56),
            skin, new(5, 13, 4, 0));
        for (int i = 0; i < toes; i++)
        {
            float tx = -70 + i * 25;
            Paint(Form.Blob(tx - 16, 0, tx - 18, -16, tx - 2, -25, tx + 12, -14, tx + 12, 0), skin, new(4.4f, 7, 3, 0));
            if (claws is { } tone)
                Paint(Form.Blob(tx - 16, -12, tx - 16, -12, tx - 34, 2, tx - 34, 2, tx - 10, 2, tx - 10, 2), tone, new(3.8f, 5, 2, 0));
        }
    }

    /// <summary>A heavy boot that points to the left; x, y is the heel on the ground.</summary>
    public void Boot(float x, float y, float size, Tone leather)
    {
        using var _ = Posed(x, y, 0, size / 60);
        Paint(Form.Blob(-26, -78, -26, -78, 34, -80, 34, -80, 34, -10, 34, 0, 34, 0, -74, 0, -74, 0, -80, -26, -52, -38, -26, -44), leather,
            new(5, 14, 4, 0.4f));
        Paint(Form.Box(-32, -90, 40, -66, 8), leather.Lighter(0.3f), new(4.6f, 7, 3, 0));
        Stroke(Form.Line(-74, -9, 32, -9), 5, null, 1, 1);
    }

    /// <summary>A leathery wing that rises from 0, 0 of the present pose to the upper right.</summary>
    public void Wing(Tone skin, float size, int fingers = 3)
    {
        using var _ = Posed(0, 0, 0, size / 200);
        var web = new List<float> { 0, 0, 0, 0, 60, -130, 60, -130 };
        for (int i = 0; i <= fingers; i++)
        {
            float a = -78 + i * 84f / fingers, r = 214 - i * 18;
            (float s, float c) = MathF.SinCos(a * MathF.PI / 180);
            float x = 50 + c * r, y = -60 + s * r * 0.86f;
            if (i > 0)
                web.AddRange([(web[^2] + x) / 2 - 20, (web[^1] + y) / 2 + 22]);
            web.AddRange([x, y, x, y]);
        }
        web.AddRange([90, 26, 20, 30]);
        Paint(Form.Blob([.. web]), skin.Darker(0.15f), new(5.5f, 18, 5, 0.4f));
        for (int i = 0; i <= fingers; i++)
        {
            float a = -78 + i * 84f / fingers, r = 206 - i * 18;
            (float s, float c) = MathF.SinCos(a * MathF.PI / 180);
            Stroke(Form.Line(60, -126, 66 + c * r * 0.5f, -104 + s * r * 0.4f, 50 + c * r, -60 + s * r * 0.86f), 9, skin.Dark, 0.9f, 0.2f);
        }
        Paint(Form.Ribbon(Form.Line(0, 10, 24, -60, 62, -134), t => 15 - 6 * t), skin, new(5, 9, 4, 0));
        Paint(Form.Blob(52, -126, 52, -126, 62, -166, 62, -166, 76, -126, 76, -126), Palette.Bone, new(4, 5, 2, 0));
    }
}
