namespace VantorGames.Engine.Drawing;

/// <summary>What images can be drawn with. The materials of the game name an effect and set its parameters.</summary>
public static partial class Effects
{
    /// <summary>Hue (a turn of the colour wheel is 1), saturation and brightness: highlights, night, coloured flames.</summary>
    public static readonly Effect Hsv = new("hsv", """
        uniform float _HueShift;
        uniform float _Sat;
        uniform float _Val;
        uniform half4 _Color;
        half4 shade(half4 color, float2 uv) {
            float turn = _HueShift * 6.2831853;
            half3 axis = half3(0.57735);
            half3 c = color.rgb * cos(turn) + cross(axis, color.rgb) * sin(turn) + axis * dot(axis, color.rgb) * (1 - cos(turn));
            return half4(mix(half3(grey(c)), c, _Sat) * _Val, color.a) * _Color;
        }
        """)
    {
        ["_Sat"] = Vector4.One, ["_Val"] = Vector4.One, ["_Color"] = Vector4.One,
        Recolor = material => Matrix4x4.CreateFromAxisAngle(Vector3.Normalize(Vector3.One), material.GetFloat("_HueShift") * MathF.Tau)
            * Toned(material.GetFloat("_Sat"), material.GetFloat("_Val"), material.GetVector("_Color")),
        IsIdle = material => material.GetFloat("_HueShift") == 0 && material.GetFloat("_Sat") == 1
            && material.GetFloat("_Val") == 1 && material.GetVector("_Color") == Vector4.One
    };

    /// <summary>Without colours, for what cannot be used.</summary>
    public static readonly Effect Grey = new("grey", """
        uniform float _BrightnessAmount;
        uniform half4 _Color;
        half4 shade(half4 color, float2 uv) {
            return half4(half3(grey(color.rgb) * _BrightnessAmount * 0.5), color.a) * _Color;
        }
        """)
    {
        ["_BrightnessAmount"] = new(1.75f), ["_Color"] = Vector4.One,
        Recolor = material => Toned(saturation: 0, material.GetFloat("_BrightnessAmount") / 2, material.GetVector("_Color"))
    };

    /// <summary>From the picture's own colours (0) to a dark, nearly colourless rest (1).</summary>
    public static readonly Effect Resting = new("resting", """
        uniform float _EffectAmount;
        half4 shade(half4 color, float2 uv) {
            return half4(mix(color.rgb, mix(half3(grey(color.rgb)), color.rgb, 0.35) * half3(0.5, 0.46, 0.56), _EffectAmount), color.a);
        }
        """) { ["_EffectAmount"] = Vector4.One };

    /// <summary>Drawn in cold blue, as behind a closed door.</summary>
    public static readonly Effect InactiveBlue = new("inactive blue", """
        half4 shade(half4 color, float2 uv) {
            return half4(mix(half3(0.09, 0.11, 0.2), half3(0.62, 0.74, 0.92), grey(color.rgb)), color.a);
        }
        """);

    /// <summary>A boiling brew: its colour takes over the picture and begins to glow.</summary>
    public static readonly Effect Bubbles = new("bubbles", """
        uniform half4 _Color;
        uniform float _BrightnessAmount;
        uniform float _EffectAmount;
        half4 shade(half4 color, float2 uv) {
            half light = grey(color.rgb);
            half3 glowing = _Color.rgb * light * 1.3 + half3(light * light * 0.25);
            return half4(mix(color.rgb * _Color.rgb, glowing, _EffectAmount) * mix(1, _BrightnessAmount, 0.5), color.a * _Color.a);
        }
        """) { ["_Color"] = Vector4.One, ["_BrightnessAmount"] = Vector4.One };

    /// <summary>Three colours for the red, green and blue of the picture; what is white in it stays white.</summary>
    public static readonly Effect ThreeTints = new("three tints", """
        uniform half4 _TintColor1;
        uniform half4 _TintColor2;
        uniform half4 _TintColor3;
        half4 shade(half4 color, float2 uv) {
            half white = min(color.r, min(color.g, color.b));
            half3 share = color.rgb - white;
            half4 tinted = _TintColor1 * share.r + _TintColor2 * share.g + _TintColor3 * share.b;
            return half4(tinted.rgb + white, color.a);
        }
        """) { ["_TintColor1"] = Vector4.One, ["_TintColor2"] = Vector4.One, ["_TintColor3"] = Vector4.One };

    /// <summary>A second picture over the first, each in its own tint. The places in the textures are those of <see cref="Sprite.UvArea"/>.</summary>
    public static readonly Effect TwoPictures = new("two pictures", """
        uniform half4 _Color;
        uniform shader _MainTex;
        uniform half4 _FirstTintColor;
        uniform float4 _UVS;
        uniform shader _SecondTex;
        uniform half4 _SecondTintColor;
        uniform float4 _SecondUVS;
        half4 shade(half4 color, float2 uv) {
            half4 below = straight(_MainTex.eval(mix(_UVS.xy, _UVS.zw, uv))) * _FirstTintColor;
            half4 above = straight(_SecondTex.eval(mix(_SecondUVS.xy, _SecondUVS.zw, uv))) * _SecondTintColor;
            half opacity = above.a + below.a * (1 - above.a);
            return half4((above.rgb * above.a + below.rgb * below.a * (1 - above.a)) / max(opacity, 0.001), opacity) * _Color;
        }
        """) { ["_Color"] = Vector4.One, ["_FirstTintColor"] = Vector4.One, ["_SecondTintColor"] = Vector4.One };

    private static Matrix4x4 Toned(float saturation, float brightness, Vector4 tint)
    {
        var white = new Vector4(1, 1, 1, 0);
        var grey = Matrix4x4.Create(0.299f * white, 0.587f * white, 0.114f * white, Vector4.UnitW);
        var scale = Matrix4x4.CreateScale(tint.AsVector3() * brightness) with { M44 = tint.W };
        return Matrix4x4.Lerp(grey, Matrix4x4.Identity, saturation) * scale;
    }
}
