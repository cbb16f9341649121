namespace VantorGames.Core.UI.Components;

/// <summary>Shows only outside the mask that it lies below. Only the gallery uses it.</summary>
public sealed class InvertedMaskImage : Image
{
    public InvertedMaskImage() => Masking = Masking.Outside;
}
