namespace VantorGames.Engine.Drawing;

public static partial class Effects
{
    /// <summary>A bar that shows up to <c>_Value</c>; a second share, where it is larger, follows in a paler colour.</summary>
    public static readonly Effect Progress = new("progress", """
        uniform float _Value;
        uniform float _Value2;
        uniform float _SecondaryBar;
        uniform float _Alpha;
        half4 shade(half4 color, float2 uv) {
            float soft = 1 / size.x;
            float first = smoothstep(soft, -soft, uv.x - _Value) * step(0.0001, _Value);
            float second = smoothstep(soft, -soft, uv.x - _Value2) * step(0.5, _SecondaryBar);
            half3 pale = mix(half3(grey(color.rgb)), color.rgb, 0.5) * 0.7 + 0.3;
            half edge = 0.35 * smoothstep(10 / size.x, 0, abs(uv.x - _Value)) * step(_Value, 0.999);
            return half4(mix(pale, color.rgb + edge, first), color.a * max(first, second) * _Alpha);
        }
        """) { ["_Value"] = Vector4.One, ["_Alpha"] = Vector4.One };

    /// <summary>
    /// Six colours along a track: the first and the last at its ends, the others at their places from 0 to 1. Beyond the value they are dim.
    /// </summary>
    public static readonly Effect TrackGradient = new("track gradient", """
        uniform half4 _Color1;
        uniform half4 _Color2;
        uniform half4 _Color3;
        uniform half4 _Color4;
        uniform half4 _Color5;
        uniform half4 _Color6;
        uniform float _Pos2;
        uniform float _Pos3;
        uniform float _Pos4;
        uniform float _Pos5;
        uniform float _Value;
        half4 next(half4 before, half4 after, float from, float to, float at) {
            return mix(before, after, saturate((at - from) / max(to - from, 0.001)));
        }
        half4 shade(half4 color, float2 uv) {
            half4 c = next(_Color1, _Color2, 0, _Pos2, uv.x);
            if (uv.x > _Pos2) c = next(_Color2, _Color3, _Pos2, _Pos3, uv.x);
            if (uv.x > _Pos3) c = next(_Color3, _Color4, _Pos3, _Pos4, uv.x);
            if (uv.x > _Pos4) c = next(_Color4, _Color5, _Pos4, _Pos5, uv.x);
            if (uv.x > _Pos5) c = next(_Color5, _Color6, _Pos5, 1, uv.x);
            if (uv.x > _Value) c.rgb *= 0.35;
            return color * c;
        }
        """)
    {
        ["_Color1"] = Vector4.One, ["_Color2"] = Vector4.One, ["_Color3"] = Vector4.One,
        ["_Color4"] = Vector4.One, ["_Color5"] = Vector4.One, ["_Color6"] = Vector4.One,
        ["_Pos2"] = Vector4.One, ["_Pos3"] = Vector4.One, ["_Pos4"] = Vector4.One, ["_Pos5"] = Vector4.One,
        ["_Value"] = Vector4.One
    };

    /// <summary>The picture burns away between 0 and 1.</summary>
    public static readonly Effect Dissolve = new("dissolve", """
        uniform float _Value;
        half4 shade(half4 color, float2 uv) {
            float2 place = uv * size / 55;
            float grain = noise(place) * 0.6 + noise(place * 2.7) * 0.3 + noise(place * 7.1) * 0.1;
            float left = saturate((grain - 0.2) / 0.6) + 0.02 - _Value * 1.04;
            half3 ember = mix(half3(1, 0.86, 0.4), half3(0.75, 0.2, 0.05), saturate(left / 0.07));
            return half4(mix(ember, color.rgb, smoothstep(0.05, 0.12, left)), color.a * smoothstep(-0.01, 0.01, left));
        }
        """) { IsIdle = material => material.GetFloat("_Value") <= 0 };
}
