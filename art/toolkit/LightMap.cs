using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace VantorGames.Art.Toolkit;

/// <summary>
/// The light of a background, painted small and soft and then multiplied over the whole picture at once.
/// Coordinates are those of the picture. Mid grey leaves a colour as it is, white doubles it, black swallows it;
/// haze is light that hangs in the air and is added on top. The brighter a colour is already, the less it gains, so highlights keep their drawing.
/// </summary>
internal sealed class LightMap : IDisposable
{
    /// <summary>What is left of the day under a moon.</summary>
    public static readonly SKColor Moonlight = Palette.Hex(0x3C3E62);

    private const int Shrink = 8, Neutral = 128;
    private readonly int _width, _height;
    private readonly SKSurface _gain, _haze;

    public LightMap(int width, int height, SKColor ambient, float pixelScale = 1)
    {
        (_width, _height) = (width, height);
        var info = new SKImageInfo(width / Shrink + 2, height / Shrink + 2, SKColorType.Bgra8888, SKAlphaType.Premul);
        _gain = SKSurface.Create(info);
        _haze = SKSurface.Create(info);
        _gain.Canvas.Clear(ambient);
        _haze.Canvas.Clear(SKColors.Black);
        foreach (var canvas in new[] { _gain.Canvas, _haze.Canvas })
            canvas.Scale(pixelScale / Shrink);
    }

    /// <summary>What gloom and shadows lead to; on snow it is blue.</summary>
    public SKColor Darkness { get; set; } = Palette.Hex(0x100818);

    public void Dispose()
    {
        _gain.Dispose();
        _haze.Dispose();
    }

    /// <summary>Everything that follows changes sides.</summary>
    public void Mirror(float pictureWidth)
    {
        foreach (var canvas in new[] { _gain.Canvas, _haze.Canvas })
        {
            canvas.Translate(pictureWidth, 0);
            canvas.Scale(-1, 1);
        }
    }

    /// <summary>The light of a scene as it falls on a part of it that begins at this corner.</summary>
    public void LookAt(float left, float top)
    {
        foreach (var canvas in new[] { _gain.Canvas, _haze.Canvas })
            canvas.Translate(-left, -top);
    }

    /// <summary>A lamp, fire or window that brightens what is round it.</summary>
    public void Lamp(float x, float y, float radius, SKColor color, float strength = 1, float squash = 1)
        => Radial(_gain.Canvas, x, y, radius, color, strength, squash, SKBlendMode.Screen, 0.45f);

    /// <summary>The glow in the air round a flame.</summary>
    public void Haze(float x, float y, float radius, SKColor color, float strength = 0.4f, float squash = 1)
        => Radial(_haze.Canvas, x, y, radius, color, strength, squash, SKBlendMode.Screen, 0.3f);

    /// <summary>A soft dark place: corners, under tables, behind barrels.</summary>
    public void Gloom(float x, float y, float radius, float strength = 0.5f, float squash = 1)
        => Radial(_gain.Canvas, x, y, radius, Darkness, strength, squash, SKBlendMode.SrcOver, 0.6f);

    /// <summary>Where a high window shows more of a scene, it grows darker over the viewer's head and before his feet.</summary>
    public void Dim(float above, float below)
    {
        // Both begin out of sight of a wide window.
        const float near = 280, far = Picture.Beyond + 600, blur = 90;
        Shadow(Form.Box(-600, -far, 3160, -near), above, blur);
        Shadow(Form.Box(-600, 1440 + near, 3160, 1440 + far), below, blur);
    }

    /// <summary>Panes and flames keep their own brightness, and warm the wall round them a little.</summary>
    public void Shine(IReadOnlyList<Form> lights)
    {
        foreach (var form in lights)
        {
            var box = form.Bounds;
            Shaft(form, Palette.Hex(0xF0C890), 0.62f, 3, inAir: false);
            Lamp(box.MidX, box.MidY, 26 + MathF.Max(box.Width, box.Height), Palette.Hex(0xD08848), 0.4f);
        }
    }

    /// <summary>Light that falls through an opening, as a soft-edged shape.</summary>
    public void Shaft(Form form, SKColor color, float strength, float blur, bool inAir)
        => Soft(inAir ? _haze.Canvas : _gain.Canvas, form, Palette.Fade(color, strength), blur, SKBlendMode.Screen);

    /// <summary>A soft-edged shadow.</summary>
    public void Shadow(Form form, float strength, float blur)
        => Soft(_gain.Canvas, form, Palette.Fade(Darkness, strength), blur, SKBlendMode.SrcOver);

    private static void Radial(SKCanvas canvas, float x, float y, float radius, SKColor color, float strength, float squash,
        SKBlendMode mode, float knee)
    {
        using var shader = SKShader.CreateRadialGradient(new(0, 0), radius,
            [Palette.Fade(color, strength), Palette.Fade(color, strength * 0.42f), Palette.Fade(color, 0)], [0, knee, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = mode };
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(1, squash);
        canvas.DrawRect(-radius, -radius, 2 * radius, 2 * radius, paint);
        canvas.Restore();
    }

    private static void Soft(SKCanvas canvas, Form form, SKColor color, float blur, SKBlendMode mode)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(form.Points, true);
        using var path = builder.Detach();
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { Color = color, BlendMode = mode, MaskFilter = filter, IsAntialias = true };
        canvas.DrawPath(path, paint);
    }

    /// <summary>Lays the light over opaque Bgra pixels of the full size.</summary>
    public void Develop(Span<byte> pixels)
    {
        using var gainPixels = _gain.PeekPixels();
        using var hazePixels = _haze.PeekPixels();
        var gain = new RowPair(gainPixels, _width);
        var haze = new RowPair(hazePixels, _width);
        int stride = _width * 4, lanes = Vector<byte>.Count;
        for (int y = 0; y < _height; y++)
        {
            gain.MoveTo(y / Shrink);
            haze.MoveTo(y / Shrink);
            var below = new Vector<ushort>((ushort)(y % Shrink));
            var above = new Vector<ushort>((ushort)(Shrink - y % Shrink));
            var row = pixels.Slice(y * stride, stride);
            for (int x = 0; x + lanes <= stride; x += lanes)
            {
                Vector.Widen(new Vector<byte>(row[x..]), out var p0, out var p1);
                gain.Read(x, above, below, out var g0, out var g1);
                haze.Read(x, above, below, out var h0, out var h1);
                Vector.Narrow(Expose(p0, g0, h0), Expose(p1, g1, h1)).CopyTo(row[x..]);
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector<ushort> Expose(Vector<ushort> paint, Vector<ushort> gain, Vector<ushort> haze)
    {
        var full = new Vector<ushort>(255);
        var dimming = Vector.Min(gain, new Vector<ushort>(Neutral));
        var headroom = full - (paint * paint >>> 8);
        var lit = Vector.Min(paint * dimming + (paint * headroom >>> 8) * (gain - dimming) >>> 7, full);
        return Vector.Min(lit + (haze * (full - (lit * lit >>> 8)) >>> 8), full);
    }

    private static int Expose(int paint, int gain)
    {
        int dimming = Math.Min(gain, Neutral), headroom = 255 - (paint * paint >> 8);
        return paint * dimming + (paint * headroom >> 8) * (gain - dimming) >> 7;
    }

    /// <summary>Lays the light over premultiplied Bgra pixels that are partly transparent; haze belongs to what lies behind them.</summary>
    public void DevelopFigure(Span<byte> pixels)
    {
        using var map = _gain.PeekPixels();
        var gain = map.GetPixelSpan<byte>();
        int rowBytes = map.RowBytes;
        for (int y = 0; y < _height; y++)
            for (int x = 0; x < _width; x++)
            {
                int at = 4 * (y * _width + x), alpha = pixels[at + 3];
                if (alpha == 0)
                    continue;
                int cell = y / Shrink * rowBytes + 4 * (x / Shrink), fx = x % Shrink, fy = y % Shrink;
                for (int c = 0; c < 3; c++)
                {
                    int upper = gain[cell + c] * (Shrink - fx) + gain[cell + 4 + c] * fx,
                        lower = gain[cell + rowBytes + c] * (Shrink - fx) + gain[cell + rowBytes + 4 + c] * fx;
                    int light = (upper * (Shrink - fy) + lower * fy) / (Shrink * Shrink);
                    pixels[at + c] = (byte)Math.Min(alpha, Expose(pixels[at + c], light));
                }
            }
    }

    /// <summary>Two neighbouring rows of the small map, stretched to the full width.</summary>
    private sealed class RowPair(SKPixmap map, int width)
    {
        private readonly byte[] _source = map.GetPixelSpan<byte>().ToArray();
        private readonly int _stride = map.RowBytes;
        private byte[] _upper = new byte[width * 4], _lower = new byte[width * 4];
        private int _row = -2;

        public void MoveTo(int row)
        {
            if (row == _row)
                return;
            if (row == _row + 1)
                (_upper, _lower) = (_lower, _upper);
            else
                Stretch(row, _upper);
            Stretch(row + 1, _lower);
            _row = row;
        }

        public void Read(int x, Vector<ushort> above, Vector<ushort> below, out Vector<ushort> first, out Vector<ushort> second)
        {
            Vector.Widen(new Vector<byte>(_upper, x), out var u0, out var u1);
            Vector.Widen(new Vector<byte>(_lower, x), out var l0, out var l1);
            first = Vector.ShiftRightLogical(u0 * above + l0 * below, 3);
            second = Vector.ShiftRightLogical(u1 * above + l1 * below, 3);
        }

        private void Stretch(int row, byte[] target)
        {
            var source = MemoryMarshal.Cast<byte, uint>(_source.AsSpan(row * _stride, _stride));
            var result = MemoryMarshal.Cast<byte, uint>(target.AsSpan());
            for (int x = 0; x < width; x++)
            {
                uint a = source[x / Shrink], b = source[x / Shrink + 1], f = (uint)(x % Shrink), e = Shrink - f;
                uint even = ((a & 0xFF00FF) * e + (b & 0xFF00FF) * f) >> 3 & 0xFF00FF;
                uint odd = ((a >> 8 & 0xFF00FF) * e + (b >> 8 & 0xFF00FF) * f) >> 3 & 0xFF00FF;
                result[x] = even | odd << 8;
            }
        }
    }
}
