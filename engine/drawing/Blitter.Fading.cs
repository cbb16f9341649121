/*
 * BeginFade copies the pixels of an area onto a stack kept in one array, and EndFade pops them and
 * mixes them with what was drawn since. Fades may be nested, each EndFade closing the latest
 * BeginFade. Both work on _target, so it must stay aimed at the same canvas in between.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// Fades a group without a layer, in which only Skia could draw: what lies behind the group is put aside, the group is drawn fully, and the
/// two are mixed.
/// </summary>
internal sealed unsafe partial class Blitter
{
    private readonly Stack<(SKRectI Area, int Start)> _fades = [];
    private int[] _behind = [];
    private int _used;

    public void BeginFade(SKRectI area)
    {
        area = SKRectI.Intersect(area, _target.Rect);
        _fades.Push((area, _used));
        int end = _used + area.Width * area.Height;
        // Resize keeps the pixels that outer fades have put aside, which a fresh array would lose.
        if (_behind.Length < end) Array.Resize(ref _behind, Math.Max(end, _target.Width * _target.Height));
        for (int y = area.Top; y < area.Bottom; y++, _used += area.Width) RowOf(area, y).CopyTo(_behind.AsSpan(_used));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void EndFade(float alpha)
    {
        (var area, _used) = _fades.Pop();
        int share = Share(alpha);
        var shares = Vector256.Create((ushort)share);
        for (int y = area.Top; y < area.Bottom; y++)
        {
            Span<int> drawn = RowOf(area, y), behind = _behind.AsSpan(_used + (y - area.Top) * area.Width, area.Width);
            int x = 0;
            for (; x <= drawn.Length - Lanes; x += Lanes)
            {
                var (below, above) = (Vector256.Create<int>(behind[x..]), Vector256.Create<int>(drawn[x..]));
                (Mix(Even(below), Even(above), shares) | Mix(Odd(below), Odd(above), shares) << 8).AsInt32().CopyTo(drawn[x..]);
            }
            Span<byte> rest = MemoryMarshal.AsBytes(drawn[x..]), restBehind = MemoryMarshal.AsBytes(behind[x..]);
            // The columns left over after the last eight get the same sum as Mix, byte by byte:
            // 100 behind, 200 drawn and a share of 128 give (25600 + 12800 + 128) >> 8 = 150.
            for (int i = 0; i < rest.Length; i++) rest[i] = (byte)((restBehind[i] << 8) + (rest[i] - restBehind[i]) * share + 128 >> 8);
        }
    }

    private Span<int> RowOf(SKRectI area, int y) => new((void*)_target.GetPixels(area.Left, y), area.Width);
}
