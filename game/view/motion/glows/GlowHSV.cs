namespace VantorGames.HarnockAndZindle.View;

/// <summary>Lets the brightness of a material pulse, and with it all that is drawn with it.</summary>
public sealed class GlowHSV(Material glowMaterial, GlowCurve curve) : Component, IFrameStep
{
    public const float UsualFactor = 0.25f;
    private const float Brightness = 0.95f;

    private float _factor = UsualFactor;

    /// <summary>Stops it at the beginning of its curve.</summary>
    public void SetFactorZero() => _factor = 0;

    /// <param name="factor">Time of the curve in a second.</param>
    public void ResetFactor(float factor) => _factor = factor;

    public void Frame() => glowMaterial.Set("_Val", Brightness + curve.Curve((float)(Clock.GameTime * _factor)));
}
