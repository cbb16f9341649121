/*
 * Draws a picture whose rows stay level, mirrored or not. FindColumns works out, for each eight
 * target columns, which source pixels they mix and how far they are covered; DrawUpright then goes
 * down the rows, finds the two source rows of each and blends block after block. It writes through
 * raw pointers, so callers must have filled _source with Takes and cut the area to the target. The
 * blocks lie in _columns, which the next call overwrites.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// A picture that is not turned, as all large ones are. Every row reads the same columns, and these lie side by side, so they are worked out
/// once and loaded in one piece.
/// </summary>
internal sealed unsafe partial class Blitter
{
    /// <summary>
    /// At the smallest scale the source advances 1 / 0.49 = 2.04 pixels per target pixel, so eight
    /// of them span about 14.3 and usually fit with their right neighbours. Blocks that need more
    /// fail AreClose.
    /// </summary>
    private const int Loaded = 2 * Lanes;

    private Columns[] _columns = [];

    /// <summary>What eight pixels of a row are made of.</summary>
    private struct Columns
    {
        /// <summary>The two neighbours of each, counted from <see cref="First"/>.</summary>
        public Vector256<int> Left, Right;
        public Vector256<int> Wanted;
        public Vector256<ushort> Across;
        public Vector256<float> Cover;
        public int First;
        /// <summary>False where a repeated picture begins again.</summary>
        public bool AreClose;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void DrawUpright(SKRectI area, SKRect from, in Matrix3x2 toSource, Vector2 scale, SKColorF color, bool adds, bool repeats)
    {
        var blocks = FindColumns(area, from, toSource, scale.X, repeats);
        int* source = (int*)_source.GetPixels(), target = (int*)_target.GetPixels();
        var (stride, targetStride, lastRow) = (_source.RowBytes / 4, _target.RowBytes / 4, Vector256.Create(_source.Height - 1));
        var (tintEven, tintOdd) = TintOf(color);
        for (int y = area.Top; y < area.Bottom; y++)
        {
            var v = Vector256.Create((y + 0.5f) * toSource.M22 + toSource.M32);
            // Places are taken at pixel centres, hence half a pixel on in the target and half back
            // in the source. At double size, row 5 gives v = 2.75, so rows 2 and 3 are mixed with
            // a share of 64 for the lower.
            var (y0, y1, down) = Neighbours(v - Vector256.Create(0.5f), lastRow, repeats);
            var inY = Within(v, from.Top, from.Bottom, scale.Y);
            int* upper = source + (long)y0[0] * stride, lower = source + (long)y1[0] * stride, at = target + (long)y * targetStride + area.Left;
            for (int i = 0; i < blocks.Length; i++, at += Lanes)
            {
                ref var block = ref blocks[i];
                Vector256<int> a, b, c, d;
                if (block.AreClose)
                {
                    // Pick takes a place from these two halves: its low three bits choose the
                    // pixel and bit 3 the half, so place 11 is pixel 3 of the second.
                    var (upperLow, upperHigh) = (Vector256.Load(upper + block.First), Vector256.Load(upper + block.First + Lanes));
                    var (lowerLow, lowerHigh) = (Vector256.Load(lower + block.First), Vector256.Load(lower + block.First + Lanes));
                    // Colours are multiplied by alpha, so pixels that are zero throughout neither
                    // add nor hide anything in either blend mode.
                    if ((upperLow | upperHigh | lowerLow | lowerHigh) == Vector256<int>.Zero) continue;
                    (a, b) = (Pick(upperLow, upperHigh, block.Left), Pick(upperLow, upperHigh, block.Right));
                    (c, d) = (Pick(lowerLow, lowerHigh, block.Left), Pick(lowerLow, lowerHigh, block.Right));
                }
                else
                {
                    (a, b) = (Avx2.GatherVector256(upper + block.First, block.Left, 4), Avx2.GatherVector256(upper + block.First, block.Right, 4));
                    (c, d) = (Avx2.GatherVector256(lower + block.First, block.Left, 4), Avx2.GatherVector256(lower + block.First, block.Right, 4));
                }
                var cover = Both(block.Cover * inY);
                var even = Times(Times(Mix(Mix(Even(a), Even(b), block.Across), Mix(Even(c), Even(d), block.Across), down), tintEven), cover);
                var odd = Times(Times(Mix(Mix(Odd(a), Odd(b), block.Across), Mix(Odd(c), Odd(d), block.Across), down), tintOdd), cover);
                // Only the last block can reach past the right edge of the area, so only it needs
                // the slower masked access.
                if (i < blocks.Length - 1) Over(Vector256.Load(at), even, odd, adds).Store(at);
                else Avx2.MaskStore(at, block.Wanted, Over(Avx2.MaskLoad(at, block.Wanted), even, odd, adds));
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private Span<Columns> FindColumns(SKRectI area, SKRect from, in Matrix3x2 toSource, float scale, bool repeats)
    {
        int count = (Math.Max(0, area.Width) + Lanes - 1) / Lanes, width = _source.Width;
        if (_columns.Length < count) _columns = new Columns[2 * count];
        for (int i = 0; i < count; i++)
        {
            var columns = Vector256<int>.Indices + Vector256.Create(area.Left + i * Lanes);
            var u = (Vector256.ConvertToSingle(columns) + Vector256.Create(0.5f)) * toSource.M11 + Vector256.Create(toSource.M31);
            var (x0, x1, across) = Neighbours(u - Vector256.Create(0.5f), Vector256.Create(width - 1), repeats);
            // In a mirrored picture the last lane is the leftmost, hence both ends are compared.
            // The limit keeps sixteen loaded pixels inside the row: with a width of 24, a block
            // that begins at column 20 loads from 8 and finds it at place 12.
            int first = Math.Min(Math.Min(x0[0], x0[Lanes - 1]), width - Loaded);
            // Where a repeated picture wraps, places can be negative or large. Read as unsigned
            // they then exceed fifteen, AreClose is false, and the pixels are gathered singly from
            // the same First.
            var (left, right) = (x0 - Vector256.Create(first), x1 - Vector256.Create(first));
            _columns[i] = new()
            {
                Left = left, Right = right, Wanted = Vector256.LessThan(columns, Vector256.Create(area.Right)), Across = across,
                Cover = Within(u, from.Left, from.Right, scale), First = first,
                AreClose = Vector256.LessThanAll((left | right).AsUInt32(), Vector256.Create((uint)Loaded))
            };
        }
        return _columns.AsSpan(0, count);
    }

    /// <summary>Eight of sixteen pixels.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<int> Pick(Vector256<int> low, Vector256<int> high, Vector256<int> places) => Avx.BlendVariable(
        Avx2.PermuteVar8x32(low, places).AsSingle(), Avx2.PermuteVar8x32(high, places).AsSingle(), (places << 28).AsSingle()).AsInt32();
}
