namespace VantorGames.Engine.Drawing;

public static partial class Effects
{
    /// <summary>
    /// A slanting band of light. <c>_ShineLocation</c> is its place across the picture: about -0.25 just before it, above 1.2 past it.
    /// The place and size of the picture in its parent make the glitter in the band differ from picture to picture.
    /// </summary>
    public static readonly Effect Glint = new("glint", """
        uniform float _ShineLocation;
        uniform float4 _SourceTexUV;
        uniform float _OffsetX;
        uniform float _OffsetY;
        uniform float _FactorX;
        uniform float _FactorY;
        uniform float _Width;
        uniform float _Height;
        half4 shade(half4 color, float2 uv) {
            float2 reach = _Width > 0 && _Height > 0 ? float2(_Width, _Height) : size;
            // The slant is the same on wide and on tall pictures.
            float away = uv.x - _ShineLocation + 0.35 * (uv.y - 0.5) * min(reach.y / reach.x, 1.5);
            float band = smoothstep(0.17, 0.02, abs(away)) * 0.5 + smoothstep(0.045, 0.0, abs(away - 0.2)) * 0.25;
            float2 place = uv * (_FactorX > 0 && _FactorY > 0 ? float2(_FactorX, _FactorY) : size) + float2(_OffsetX, _OffsetY)
                + _SourceTexUV.xy * 512;
            band *= 0.85 + 0.35 * noise(place * 0.35);
            half3 light = half3(1, 0.95, 0.78) * band;
            return half4(1 - (1 - color.rgb) * (1 - light), color.a);
        }
        """)
    {
        ["_ShineLocation"] = new(-0.25f),
        IsIdle = material => material.GetFloat("_ShineLocation") is <= -0.25f or >= 1.5f
    };

    /// <summary>Light that is added to what lies behind, for sparks and rays.</summary>
    public static readonly Effect Glow = new("glow", "half4 shade(half4 color, float2 uv) { return color; }",
        SKBlendMode.Plus)
    { IsIdle = _ => true };

    /// <summary>Brighter, with a line of light round the shape of the picture, for what the pointer is on. See <see cref="HaloPixels"/>.</summary>
    public static readonly Effect Halo = new("halo", """
        uniform float _Val;
        uniform float _Width;
        uniform half4 _Color;
        half4 shade(half4 color, float2 uv) { return color; }
        """) { ["_Val"] = Vector4.One, ["_Width"] = new(6), ["_Color"] = Vector4.One };

    /// <summary>The light of a second picture shines through the first.</summary>
    public static readonly Effect ItemGlow = new("item glow", """
        uniform float4 _SourceTexUV;
        uniform float4 _TargetTexUV;
        uniform shader _TargetTex;
        uniform float _Value;
        half4 shade(half4 color, float2 uv) {
            half4 light = straight(_TargetTex.eval(mix(_TargetTexUV.xy, _TargetTexUV.zw, uv)));
            half strength = light.a * _Value;
            half opacity = max(color.a, strength);
            return half4((color.rgb * color.a * (1 - strength) + (color.rgb * color.a + light.rgb) * strength) / max(opacity, 0.001), opacity);
        }
        """) { ["_TargetTexUV"] = new(0, 0, 1, 1), ["_Value"] = new(0.01f) };

    /// <summary>From the picture (0) to a second one (1).</summary>
    public static readonly Effect TextureFade = new("texture fade", """
        uniform float4 _SourceTexUV;
        uniform float4 _TargetTexUV;
        uniform shader _TargetTex;
        uniform float _Value;
        half4 shade(half4 color, float2 uv) {
            half4 goal = straight(_TargetTex.eval(mix(_TargetTexUV.xy, _TargetTexUV.zw, uv)));
            half opacity = mix(color.a, goal.a, _Value);
            return half4(mix(color.rgb * color.a, goal.rgb * goal.a, _Value) / max(opacity, 0.001), opacity);
        }
        """)
    {
        ["_TargetTexUV"] = new(0, 0, 1, 1),
        IsIdle = material => material.GetFloat("_Value") <= 0
    };
}
