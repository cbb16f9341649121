using System.Runtime.InteropServices;

namespace VantorGames.Engine.Drawing;

/// <summary>The parts of a picture that have to be painted anew, in whole pixels.</summary>
internal sealed class ChangedAreas
{
    // Each part is a pass over the scene, so a few are enough.
    private const int Most = 6;

    private readonly List<SKRectI> _areas = [];

    public int Count => _areas.Count;
    public ReadOnlySpan<SKRectI> Areas => CollectionsMarshal.AsSpan(_areas);

    public float ShareOf(SKSizeI window)
    {
        long pixels = 0;
        foreach (var area in _areas) pixels += Size(area);
        return Math.Min(1, pixels / (float)(window.Width * window.Height));
    }

    public void Clear() => _areas.Clear();

    public void Add(SKRect area)
    {
        // Smooth edges reach one pixel further.
        if (!area.IsEmpty) Add(SKRectI.Inflate(SKRectI.Ceiling(area, outwards: true), 1, 1));
    }

    public void Add(SKRectI added)
    {
        for (int i = _areas.Count - 1; i >= 0; i--)
        {
            var union = SKRectI.Union(_areas[i], added);
            if (_areas.Count < Most && Size(union) > Size(_areas[i]) + Size(added)) continue;
            added = union;
            _areas.RemoveAt(i);
            i = _areas.Count;
        }
        _areas.Add(added);
    }

    private static long Size(SKRectI area) => (long)area.Width * area.Height;
}
