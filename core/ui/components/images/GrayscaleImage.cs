/*
 * Draws through a grey material of its own while IsGrayscale is set; the setters only mark the
 * material, and GetModifiedMaterial writes the current brightness and colour into it.
 */
namespace VantorGames.Core.UI.Components;

/// <summary>An image that can lose its colours.</summary>
public sealed class GrayscaleImage : Image
{
    private Material? _grey;

    public bool IsGrayscale { get; set => ChangeLook(ref field, value); }
    public float Brightness { get; set => ChangeLook(ref field, value); } = 1.75f;
    public SKColorF GrayScaleColor { get; set => ChangeLook(ref field, value); } = SKColors.White;

    protected override Material GetModifiedMaterial(Material baseMaterial) =>
        IsGrayscale ? (_grey ??= new("grey", Effects.Grey)).Set("_BrightnessAmount", Brightness).Set("_Color", GrayScaleColor) : baseMaterial;

    private void ChangeLook<T>(ref T field, T value)
    {
        // An equal value ends here, so setting the same look repeatedly marks nothing.
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkMaterial();
    }
}
