namespace VantorGames.Engine.Drawing;

/// <summary>The effects that images can be drawn with. Their parameters are written by name, see <see cref="Material.Set(string, float)"/>.</summary>
public static class Effects
{
    /// <summary>A band of light. Its place is about -0.25 just before the picture and above 1.2 past it.</summary>
    public static readonly Effect Glint = new("glint", """
        uniform float _ShineLocation;
        half4 shade(half4 color, float2 uv) {
            float away = abs(uv.x + 0.3 * (uv.y - 0.5) - _ShineLocation);
            return half4(color.rgb + 0.7 * smoothstep(0.16, 0, away), color.a);
        }
        """) { ["_ShineLocation"] = new(-0.25f) };

    public static readonly Effect Grey = new("grey", """
        uniform float _BrightnessAmount;
        uniform half4 _Color;
        half4 shade(half4 color, float2 uv) {
            return half4(half3(grey(color.rgb) * _BrightnessAmount), color.a) * _Color;
        }
        """) { ["_BrightnessAmount"] = new(1.75f), ["_Color"] = Vector4.One };
}
