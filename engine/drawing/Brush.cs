namespace VantorGames.Engine.Drawing;

/// <summary>The one paint of a renderer, and the colour filters that pictures are tinted with.</summary>
internal sealed class Brush : IDisposable
{
    // Colours that change every frame would fill the memory.
    private const int MostTints = 256;

    private readonly SKPaint _paint = new();
    private readonly Dictionary<SKColor, SKColorFilter> _tints = [];

    /// <summary>For drawing a picture in its own colours times a colour.</summary>
    public SKPaint ForPicture(SKColorF color, SKBlendMode blend, bool isSmooth)
    {
        var tint = (SKColor)color.Clamp().WithAlpha(1);
        (_paint.ColorF, _paint.Shader, _paint.BlendMode, _paint.IsAntialias) = (new(0, 0, 0, color.Alpha), null, blend, isSmooth);
        _paint.ColorFilter = tint == SKColors.White ? null : Tint(tint);
        return _paint;
    }

    public SKPaint ForColor(SKColorF color, SKBlendMode blend)
    {
        (_paint.ColorF, _paint.Shader, _paint.BlendMode, _paint.IsAntialias) = (color, null, blend, true);
        _paint.ColorFilter = null;
        return _paint;
    }

    public void Dispose()
    {
        _paint.Dispose();
        ForgetTints();
    }

    private SKColorFilter Tint(SKColor color)
    {
        if (_tints.TryGetValue(color, out var known)) return known;
        if (_tints.Count == MostTints) ForgetTints();
        return _tints[color] = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate);
    }

    private void ForgetTints()
    {
        foreach (var filter in _tints.Values) filter.Dispose();
        _tints.Clear();
    }
}
