/*
 * Prepare must run before For: it drops the kept shaders once anything they were built from
 * differs, and remembers the new inputs. For then builds the shader of a piece when it is first
 * asked for. Clear only disposes the shaders, so a later For builds them again from the same
 * inputs.
 */
namespace VantorGames.Engine.Drawing;

/// <summary>The shaders of one image, a piece each, kept while its material and its shape stay the same.</summary>
internal sealed class EffectShaders
{
    private readonly List<SKShader?> _shaders = [];
    private Material? _material;
    private int _version;
    private SKSize _size;
    private ImageShape _shape;
    private SKImage? _pixels;

    public void Prepare(Material material, SKSize size, in ImageShape shape, SKImage? pixels)
    {
        if (material == _material && material.Version == _version && size == _size && shape == _shape && pixels == _pixels
            && material.Effect?.IsMoving != true) return;
        Clear();
        (_material, _version, _size, _shape, _pixels) = (material, material.Version, size, shape, pixels);
    }

    public void Clear()
    {
        foreach (var shader in _shaders) shader?.Dispose();
        _shaders.Clear();
    }

    /// <summary>Nothing, when the effect cannot run.</summary>
    public SKShader? For(int index, in Piece piece)
    {
        while (_shaders.Count <= index) _shaders.Add(null);
        // The piece is not compared, so an index must mean the same piece until Prepare clears. A
        // failed shader stays null and is tried again.
        if (_shaders[index] is { } known) return known;
        using var picture = _pixels == null ? SKShader.CreateColor(SKColors.White) : Picture(_pixels, piece);
        return _shaders[index] = _material!.Shader(picture, _size);
    }

    private static SKShader Picture(SKImage pixels, in Piece piece)
    {
        // Maps From onto To, so that the effect reads the picture in the coordinates of the image.
        float width = piece.To.Width / piece.From.Width, height = piece.To.Height / piece.From.Height;
        var matrix = SKMatrix.CreateScaleTranslation(width, height, piece.To.Left - piece.From.Left * width, piece.To.Top - piece.From.Top * height);
        return pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Image.Sampling, matrix);
    }
}
