using System.Text.RegularExpressions;

namespace VantorGames.Engine.Drawing;

/// <summary>
/// A small program that colours the pixels of an image: a function <c>half4 shade(half4 color, float2 uv)</c> that gets the picture's own
/// colour and the place in it (0 to 1, y downwards) and gives the colour to draw. Both have straight alpha. Its uniforms with a leading
/// underscore are the parameters that materials set by name; textures among them are read by fractions of their size. It may use
/// <c>size</c> (of the image, in layout units), <c>time</c> (game seconds), <c>grey</c> and <c>noise</c>.
/// </summary>
public sealed partial class Effect(string name, string code, SKBlendMode blend = SKBlendMode.SrcOver)
{
    private const string Frame = """
        uniform shader picture;
        uniform float2 size;
        uniform float time;
        half4 straight(half4 c) { return c.a > 0 ? half4(c.rgb / c.a, c.a) : c; }
        half grey(half3 c) { return dot(c, half3(0.299, 0.587, 0.114)); }
        float grain(float2 p) { return fract(sin(dot(p, float2(12.9898, 78.233))) * 43758.5453); }
        float noise(float2 p) {
            float2 cell = floor(p), at = fract(p);
            at *= at * (3 - 2 * at);
            return mix(mix(grain(cell), grain(cell + float2(1, 0)), at.x), mix(grain(cell + float2(0, 1)), grain(cell + 1), at.x), at.y);
        }

        """;
    private const string Main = """

        half4 main(float2 p) {
            half4 c = shade(straight(picture.eval(p)), p / size);
            return half4(saturate(c.rgb) * saturate(c.a), saturate(c.a));
        }
        """;

    private SKRuntimeEffect? _program;
    private bool _isBroken;

    public string Name => name;
    public SKBlendMode Blend => blend;
    /// <summary>It moves by itself, so it is drawn anew in every frame.</summary>
    public bool IsMoving { get; } = code.Contains("time", StringComparison.Ordinal);

    /// <summary>Tells for which values it leaves a picture as it is, so that it can be spared.</summary>
    internal Func<Material, bool>? IsIdle { get; init; }

    /// <summary>The same as a matrix for red, green, blue and alpha, where it does no more than mix the colours of each pixel.</summary>
    internal Func<Material, Matrix4x4>? Recolor { get; init; }

    internal Parameter[] Parameters { get; } =
        [.. Uniform().Matches(code).Select(found => new Parameter(found.Groups[2].Value, found.Groups[1].Value switch
        {
            "shader" => 0,
            "float" => 1,
            _ => 4
        }))];

    internal sealed record Parameter(string Name, int Size)
    {
        public Vector4 Default { get; set; }
    }

    /// <summary>What a parameter is until a material sets it.</summary>
    public Vector4 this[string parameter]
    {
        set => Parameters.First(known => known.Name == parameter).Default = value;
    }

    /// <summary>Nothing, when this machine cannot run it; the image is drawn plainly then.</summary>
    internal SKRuntimeEffect? Program
    {
        get
        {
            if (_program != null || _isBroken) return _program;
            _program = SKRuntimeEffect.CreateShader(Frame + code + Main, out string errors);
            _isBroken = _program == null;
            if (_isBroken) Log.Error($"The effect {name} cannot be drawn: {errors}");
            return _program;
        }
    }

    [GeneratedRegex(@"uniform\s+(shader|float|float4|half4)\s+(_\w+)")]
    private static partial Regex Uniform();
}
