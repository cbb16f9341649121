using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// A sheet of a book while it is turned. Its rectangle is the open book, with the spine in the middle. The sheet lies flat up to a line,
/// rolls round a cylinder there and comes back showing its other side. Every pixel is worked out here, so it needs no graphics card.
/// </summary>
public sealed class PageCurl : Graphic
{
    // In heights of a page: how far a slanted sheet may reach out of the book, how thick its roll gets, and how far its shadows fall.
    private const float Overhang = 0.14f, ThickestRoll = 0.075f, ShadowReach = 0.1f, FlapShadowReach = 0.035f;
    private const int Whole = 256, PixelsOfOneCore = 1_000_000;

    /// <summary>What lies at a distance from the line: how much further along the sheet each side is there, and how light.</summary>
    private readonly record struct Bend(float ToFront, float ToBack, uint FrontLight, uint BackLight);

    private uint[] _front = [], _back = [], _picture = [];
    private Bend[] _bends = [];
    private SKImage? _image;
    private int _width, _height, _margin, _side;
    private Vector2 _corner, _way, _normal;
    private float _line, _radius;

    public override SKRect DrawnArea => new(0, -Overhang * Rect.Height - 2, Rect.Width, (1 + Overhang) * Rect.Height + 2);

    /// <summary>Takes the two sides of a sheet as they look now.</summary>
    /// <param name="side">Where it lies: 1 at the right of the spine, -1 at the left.</param>
    /// <param name="pixelsPerUnit">How fine the window shows it.</param>
    public void Lift(Node front, Node back, int side, float pixelsPerUnit)
    {
        (_side, _width, _height) = (side, (int)MathF.Round(Rect.Width / 2 * pixelsPerUnit), (int)MathF.Round(Rect.Height * pixelsPerUnit));
        _margin = (int)(Overhang * _height);
        Read(front, ref _front, pixelsPerUnit);
        Read(back, ref _back, pixelsPerUnit);
        Array.Resize(ref _picture, 2 * _width * (_height + 2 * _margin));
        Pull(1, default);
    }

    /// <summary>Moves a point of the outer edge.</summary>
    /// <param name="heldAt">Which point, from 0 at the top to 1.</param>
    /// <param name="way">X goes from 0, where it lies, to 1 on the other side of the spine. Y is in heights of the page, downwards.</param>
    public void Pull(float heldAt, Vector2 way)
    {
        (_corner, _way) = (new(_width, heldAt * _height), new(2 * _width * way.X, Math.Clamp(way.Y, -Overhang, Overhang) * _height));
        Forget();
        Redraw();
    }

    public override void Draw(in Painter painter)
    {
        if (_width == 0 || _height == 0) return;
        _image ??= Paint();
        var canvas = painter.Canvas;
        var matrix = canvas.TotalMatrix;
        var (spine, unit) = (matrix.MapPoint(painter.Size.Width / 2, 0), painter.Size.Height / _height);
        var paint = painter.Brush.ForPicture(DrawnColor(painter), SKBlendMode.SrcOver, isSmooth: false);
        canvas.Save();
        // Pixel onto pixel it is a plain copy. Only a window that has changed its size meanwhile needs more.
        if (Math.Abs(matrix.ScaleY * painter.Size.Height - _height) < 1)
            canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(spine.X), MathF.Round(spine.Y)));
        else canvas.Concat(SKMatrix.CreateScaleTranslation(unit, unit, painter.Size.Width / 2, 0));
        canvas.DrawImage(_image, -_width, -_margin, SKSamplingOptions.Default, paint);
        canvas.Restore();
    }

    internal override void Release()
    {
        Forget();
        (_front, _back, _picture, _width) = ([], [], [], 0);
    }

    private void Forget()
    {
        _image?.Dispose();
        _image = null;
    }

    private static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);

    private unsafe void Read(Node page, ref uint[] pixels, float pixelsPerUnit)
    {
        using var picture = Snapshot.Of(page, pixelsPerUnit);
        Array.Resize(ref pixels, _width * _height);
        fixed (uint* first = pixels) picture.ReadPixels(Info(_width, _height), (nint)first);
    }

    private SKImage Paint()
    {
        PlaceRoll();
        int rows = _height + 2 * _margin;
        // For a small picture, waiting for a busy core would take longer than the work.
        if (_picture.Length > PixelsOfOneCore) Parallel.For(0, rows, PaintRow);
        else
            for (int row = 0; row < rows; row++) PaintRow(row);
        return SKImage.FromPixelCopy(Info(2 * _width, rows), MemoryMarshal.AsBytes<uint>(_picture));
    }

    /// <summary>All is measured as for a right page, in pixels from the top of the spine.</summary>
    private void PlaceRoll()
    {
        // A sheet that has hardly moved cannot slant much, and neither can one that is nearly over.
        float lifted = Math.Max(0, MathF.Sin(MathF.PI * _way.X / (2 * _width)));
        var back = new Vector2(Math.Max(_way.X, 0.01f), -Math.Clamp(_way.Y, -lifted * _width / 3, lifted * _width / 3));
        (_normal, _radius) = (Vector2.Normalize(back), 1 + ThickestRoll * _height * lifted);
        // The sheet is bound: the line never passes the spine.
        _line = Math.Max(Vector2.Dot(_corner, _normal) - (back.Length() + MathF.PI * (_radius - 1)) / 2, Math.Max(0, _height * _normal.Y));
        Array.Resize(ref _bends, (int)_radius + 2);
        for (int distance = 0; distance < _bends.Length; distance++)
        {
            float sine = Math.Min(1, distance / _radius), arc = _radius * MathF.Asin(sine), upright = 1 - MathF.Sqrt(1 - sine * sine);
            float shine = 0.06f * MathF.Sin(MathF.PI * Math.Min(1, sine * 1.6f));
            _bends[distance] = new(arc - distance, MathF.PI * _radius - arc - distance,
                (uint)(Whole * (1 - 0.45f * sine * lifted)), (uint)(Whole * (1 - (0.06f - shine + 0.42f * upright) * lifted)));
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void PaintRow(int row)
    {
        var pixels = _picture.AsSpan(row * 2 * _width, 2 * _width);
        float y = row - _margin, shadow = Math.Min(1, (_radius - 1) / (0.5f * ThickestRoll * _height));
        float reach = ShadowReach * _height, flapReach = FlapShadowReach * _height;
        bool isInBook = y >= 0 && y < _height;
        // Most of a row is empty or lies flat. Only from the edge of the flap to the end of the roll's shadow is there anything to work out.
        float atLine = (_line - y * _normal.Y) / _normal.X;
        float flapWidth = (_width + flapReach - atLine - _normal.X * MathF.PI * _radius) / (2 * _normal.X * _normal.X - 1);
        int first = (int)Math.Clamp(atLine - Math.Max(0, flapWidth) - 2, -_width, _width);
        int end = (int)Math.Clamp(atLine + (_radius + reach) / _normal.X + 2, first, _width);
        pixels.Clear();
        if (isInBook && first > 0)
        {
            int start = _side > 0 ? 0 : _width - first;
            _front.AsSpan((int)y * _width + start, first).CopyTo(pixels[(_side > 0 ? _width : start)..]);
        }
        for (int x = first; x < end; x++)
        {
            float distance = x * _normal.X + y * _normal.Y - _line;
            uint pixel = 0;
            if (isInBook && x >= 0 && distance >= 0 && distance < _radius + reach)
            {
                // The roll's shadow on the page that it uncovers.
                float near = 1 - Math.Max(0, distance - _radius) / reach;
                pixel = (uint)(near * near * shadow * 0.45f * (_front[(int)y * _width + FromSpine(x, _side)] >> 24)) << 24;
            }
            if (distance <= _radius)
            {
                var bend = _bends[Math.Max(0, (int)distance)];
                float toBack = distance < 0 ? MathF.PI * _radius - 2 * distance : bend.ToBack;
                float backX = x + _normal.X * toBack, backY = y + _normal.Y * toBack;
                uint flap = Lit(Sample(_back, backX, backY, -_side), bend.BackLight);
                if (flap < 0xFF000000)
                {
                    if (distance >= 0)
                        pixel = Over(Lit(Sample(_front, x + _normal.X * bend.ToFront, y + _normal.Y * bend.ToFront, _side), bend.FrontLight), pixel);
                    else if (isInBook && x >= 0) pixel = _front[(int)y * _width + FromSpine(x, _side)];
                    // The flap's shadow, round its edges.
                    float outside = Math.Max(backX - _width, Math.Max(-backY, backY - _height) + flapReach);
                    float near = Math.Clamp(1 - outside / flapReach, 0, 1);
                    if (near > 0) pixel = Over((uint)(near * near * shadow * 90) << 24, pixel);
                }
                pixel = Over(flap, pixel);
            }
            pixels[_side > 0 ? _width + x : _width - 1 - x] = pixel;
        }
    }

    private int FromSpine(int x, int side) => side > 0 ? x : _width - 1 - x;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private uint Sample(uint[] page, float x, float y, int side)
    {
        if (x < 0 || y < 0 || x >= _width - 1 || y >= _height - 1) return 0;
        int at = (int)y * _width + FromSpine((int)x, side);
        uint across = (uint)((x - (int)x) * Whole), down = (uint)((y - (int)y) * Whole);
        return Mix(Mix(page[at], page[at + side], across), Mix(page[at + _width], page[at + _width + side], across), down);
    }

    /// <summary>Shares are counted in 256ths, and two channels are multiplied at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Mix(uint first, uint second, uint share) =>
        (first & 0xFF00FF) * (Whole - share) + (second & 0xFF00FF) * share >> 8 & 0xFF00FF
        | (first >> 8 & 0xFF00FF) * (Whole - share) + (second >> 8 & 0xFF00FF) * share & 0xFF00FF00;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Lit(uint pixel, uint light) => Mix(pixel & 0xFF000000, pixel, light);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Over(uint upper, uint lower) => upper + Mix(lower, 0, (upper >> 24) + (upper >> 31));
}
