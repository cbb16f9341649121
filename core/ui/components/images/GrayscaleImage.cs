namespace VantorGames.Core.UI.Components;

/// <summary>An image that can lose its colours.</summary>
public sealed class GrayscaleImage : Image
{
    public bool IsGrayscale { get; set => ChangeLook(ref field, value); }
    public float Brightness { get; set => ChangeLook(ref field, value); } = 1.75f;
    public SKColorF GrayscaleColor { get; set => ChangeLook(ref field, value); } = SKColors.White;

    protected override Material GetModifiedMaterial(Material baseMaterial) => !IsGrayscale ? baseMaterial
        : new Material("grey", Effects.Grey).Set("_BrightnessAmount", Brightness).Set("_Color", GrayscaleColor);

    private void ChangeLook<T>(ref T field, T value)
    {
        field = value;
        MarkMaterial();
    }
}
