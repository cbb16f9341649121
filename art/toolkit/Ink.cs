namespace VantorGames.Art.Toolkit;

/// <summary>How a form is finished. Widths are in the units of the picture that is being painted.</summary>
internal readonly record struct Finish(float Contour, float Shadow, float Rim, float Hatch)
{
    /// <summary>Everything: contour, cel shadow, rim light, hatching.</summary>
    public static readonly Finish Full = new(5, 16, 3, 1);
    /// <summary>For small things on top of large ones.</summary>
    public static readonly Finish Small = new(3.2f, 7, 2, 0);
    /// <summary>Contour and flat paint.</summary>
    public static readonly Finish Flat = new(3.2f, 0, 0, 0);
    /// <summary>Paint without a contour.</summary>
    public static readonly Finish Bare = new(0, 0, 0, 0);
}

/// <summary>
/// The toolkit. It draws forms on a canvas in one manner: gouache fill, cel shadow, rim light from the
/// upper left, woodcut ticks in the shadow, and an ink contour that swells on the shadow side.
/// Owns its native paints; dispose it with the canvas.
/// </summary>
internal sealed partial class Ink(SKCanvas canvas, int seed = 1) : IDisposable
{
    /// <summary>Direction towards which light travels: from the upper left to the lower right.</summary>
    public const float LightX = 0.64f, LightY = 0.77f;

    private readonly SKPaint _fill = new() { IsAntialias = true };
    private readonly SKPathBuilder _builder = new();
    private readonly int _unclipped = canvas.SaveCount;
    private int _serial = seed * 977;
    private SKMatrix _pose = SKMatrix.Identity;
    private Func<SKPoint, SKPoint>? _bend;
    private readonly List<Form> _lights = [];
    private (Dice Dice, int Serial) _beyond = (new(seed + 1), seed);

    public SKCanvas Canvas => canvas;
    public Dice Dice { get; private set; } = new(seed);
    /// <summary>Colour of contours; night pictures set a bluer one.</summary>
    public SKColor LineColor { get; set; } = Palette.Ink;
    /// <summary>Off while something is painted that does not stand on its own feet.</summary>
    public bool CastsShadows { get; set; } = true;
    /// <summary>A silhouette line will be laid round the picture; it turns specks into black dots.</summary>
    public bool IsOutlined { get; set; }
    /// <summary>The picture is opaque and fills its frame.</summary>
    public bool IsScene { get; init; }
    /// <summary>Pixels per unit. Contours never get thinner than a readable line, however small the picture.</summary>
    public float PixelScale { get; set; } = 1;

    /// <summary>The box round all that has been filled outside of clips.</summary>
    public SKRect Reach { get; private set; }

    /// <summary>What gives light of its own, as it lies in the picture: panes, lanterns and flames.</summary>
    public IReadOnlyList<Form> Lights => _lights;

    /// <inheritdoc cref="Studio.SamplingFor"/>
    public SKSamplingOptions Sampling => Studio.SamplingFor(canvas);

    public void Dispose()
    {
        _fill.Dispose();
        _builder.Dispose();
    }

    /// <summary>Paints a closed form with the whole treatment of the house style.</summary>
    public void Paint(Form form, Tone tone, Finish finish)
    {
        form = Pose(form);
        using (var path = PathOf(form))
        {
            FillPath(path, tone.Base);
            var box = form.Bounds;
            if (box.Width > 24 || box.Height > 24)
                Wash(path, box);
        }
        if (finish.Shadow > 0)
            Crescent(form, 1, finish.Shadow, Palette.Fade(tone.Dark, 0.8f));
        if (finish.Rim > 0)
            Crescent(form, -1, finish.Rim, Palette.Fade(tone.Light, 0.85f));
        if (finish.Hatch > 0 && finish.Shadow > 0)
            DrawTicks(form, finish.Shadow * 1.5f * finish.Hatch, Math.Max(4.5f, finish.Contour * 1.5f),
                Palette.Fade(Palette.Mix(tone.Dark, LineColor, 0.55f), 0.75f));
        if (finish.Contour > 0)
            DrawContour(form, finish.Contour, LineColor);
    }

    public void Paint(Form form, Tone tone) => Paint(form, tone, Finish.Full);

    /// <summary>Plain flat paint.</summary>
    public void Fill(Form form, SKColor color)
    {
        using var path = PathOf(Pose(form));
        FillPath(path, color);
    }

    /// <summary>Flat paint that runs from one colour to another between two points.</summary>
    public void Fill(Form form, SKColor from, SKColor to, SKPoint start, SKPoint end)
    {
        using var path = PathOf(Pose(form));
        using var shader = SKShader.CreateLinearGradient(Pose(start.X, start.Y), Pose(end.X, end.Y), [from, to], SKShaderTileMode.Clamp);
        _fill.Shader = shader;
        _fill.Color = SKColors.Black;
        canvas.DrawPath(path, _fill);
        _fill.Shader = null;
    }

    /// <summary>The form gives light of its own, so that it stays bright in a picture of the night.</summary>
    public void Shine(Form form) => _lights.Add(Pose(form));

    /// <summary>Everything painted until the scope is disposed stays inside the form.</summary>
    public Scope Within(Form form)
    {
        using var path = PathOf(Pose(form));
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        return new(this, null, null);
    }

    /// <summary>
    /// Until the scope is disposed, forms are moved, turned and scaled before they are painted. The light keeps
    /// its direction and lines keep their width, which a turned canvas would not give.
    /// </summary>
    public Scope Posed(float x, float y, float degrees = 0, float scaleX = 1, float? scaleY = null)
    {
        var before = _pose;
        var (s, c) = MathF.SinCos(degrees * MathF.PI / 180);
        float sy = scaleY ?? scaleX;
        _pose = SKMatrix.Concat(before, new(c * scaleX, -s * sy, x, s * scaleX, c * sy, y, 0, 0, 1));
        return new(this, before, _bend);
    }

    /// <summary>Until the scope is disposed, forms are bent by a function: one drawing fits many skulls, walls or bodies.</summary>
    public Scope Bent(Func<SKPoint, SKPoint> bend)
    {
        var (pose, before) = (_pose, _bend);
        _bend = p => before is null ? pose.MapPoint(bend(p)) : before(pose.MapPoint(bend(p)));
        _pose = SKMatrix.Identity;
        return new(this, pose, before);
    }

    /// <summary>From now on what is drawn straight onto the canvas stands where forms do, until the result is disposed.</summary>
    public SKAutoCanvasRestore CanvasInPose()
    {
        var before = new SKAutoCanvasRestore(Canvas, true);
        Canvas.Concat(_pose);
        return before;
    }

    // The inner scope works first: poses since the last bend, then the bend with all that lies outside it.
    private Form Pose(Form form)
    {
        if (!_pose.IsIdentity)
            form = form.Map(_pose);
        return _bend is null ? form : form.Warp(_bend);
    }

    private SKPoint Pose(float x, float y)
    {
        var p = _pose.MapPoint(x, y);
        return _bend is null ? p : _bend(p);
    }

    /// <summary>Ends a clip or a pose.</summary>
    public readonly ref struct Scope
    {
        private readonly Ink _ink;
        private readonly SKMatrix? _pose;
        private readonly Func<SKPoint, SKPoint>? _bend;

        internal Scope(Ink ink, SKMatrix? pose, Func<SKPoint, SKPoint>? bend) => (_ink, _pose, _bend) = (ink, pose, bend);

        public void Dispose()
        {
            if (_pose is { } pose)
                (_ink._pose, _ink._bend) = (pose, _bend);
            else
                _ink.Canvas.Restore();
        }
    }

    private SKPath PathOf(Form form)
    {
        _builder.AddPoly(form.Points, true);
        return _builder.Detach();
    }

    private void FillPath(SKPath path, SKColor color)
    {
        if (canvas.SaveCount == _unclipped)
            Reach = Reach.IsEmpty ? path.Bounds : SKRect.Union(Reach, path.Bounds);
        _fill.Color = color;
        canvas.DrawPath(path, _fill);
    }

    /// <summary>One soft gradient with brush marks, light at the upper left; a baked tile, since gradients are slow on the CPU.</summary>
    private void Wash(SKPath path, SKRect box)
    {
        using var shader = Paper.Gouache.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Nearest),
            new SKMatrix(box.Width / Paper.WashSize, 0, box.Left, 0, box.Height / Paper.WashSize, box.Top, 0, 0, 1));
        _fill.Shader = shader;
        _fill.Color = SKColors.Black;
        canvas.DrawPath(path, _fill);
        _fill.Shader = null;
    }

    /// <summary>
    /// The band that the edges facing the shadow (side 1) or the light (side -1) sweep when they move into the
    /// form by the given depth: a cel shadow or a rim light. Where the form is thin the band thins too, so that
    /// it needs no clip, which would cost more than all the rest.
    /// </summary>
    private void Crescent(Form form, float side, float depth, SKColor color)
    {
        var p = form.Points;
        int n = p.Length, start = 0;
        float outward = form.Outward * side, dx = -LightX * side, dy = -LightY * side;
        bool Faces(int i)
        {
            SKPoint a = p[i % n], b = p[(i + 1) % n];
            return ((b.Y - a.Y) * LightX - (b.X - a.X) * LightY) * outward > 0;
        }
        while (start < n && Faces(start))
            start++;
        if (start == n)
            return;
        Span<SKPoint> band = n < 250 ? stackalloc SKPoint[2 * n + 2] : new SKPoint[2 * n + 2];
        for (int i = start; i < start + n; i++)
        {
            if (!Faces(i))
                continue;
            int first = i;
            while (Faces(i))
                i++;
            int count = i - first + 1;
            for (int k = 0; k < count; k++)
            {
                int at = (first + k) % n;
                float reach = Math.Min(depth, 0.6f * Thickness(p, at, dx, dy));
                band[k] = p[at];
                band[2 * count - 1 - k] = new(p[at].X + dx * reach, p[at].Y + dy * reach);
            }
            _builder.AddPoly(band[..(2 * count)], true);
        }
        FlushStrokes(color);
    }

    /// <summary>How far one can go from a contour point in a direction before leaving the form; 0 if that way leads out at once.</summary>
    private static float Thickness(SKPoint[] p, int at, float dx, float dy)
    {
        SKPoint o = p[at];
        int n = p.Length, crossings = 0;
        SKPoint a = p[n - 1];
        float sideA = (a.X - o.X) * dy - (a.Y - o.Y) * dx, nearest = float.MaxValue;
        for (int i = 0; i < n; i++)
        {
            SKPoint b = p[i];
            float sideB = (b.X - o.X) * dy - (b.Y - o.Y) * dx;
            if (sideA < 0 != sideB < 0 && i != at && i != (at + 1) % n)
            {
                float f = sideA / (sideA - sideB), t = (a.X + (b.X - a.X) * f - o.X) * dx + (a.Y + (b.Y - a.Y) * f - o.Y) * dy;
                if (t > 0)
                {
                    crossings++;
                    if (t < nearest)
                        nearest = t;
                }
            }
            (a, sideA) = (b, sideB);
        }
        return crossings % 2 == 0 ? 0 : nearest;
    }
}
