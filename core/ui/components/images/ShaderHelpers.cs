namespace VantorGames.Core.UI.Components;

/// <summary>Keeps the material of the image of its object informed of the image's sprite and size.</summary>
public abstract class AShaderHelper : Component
{
    protected Image? Image => field ??= Node.Get<Image>();

    protected override void OnShown()
    {
        Image?.ShapeChanged += OnImageDirty;
        OnImageDirty();
    }

    protected override void OnHidden() => Image?.ShapeChanged -= OnImageDirty;

    protected void OnImageDirty()
    {
        if (Image is { } image) Write(image, image.Material);
    }

    protected abstract void Write(Image image, Material material);
}

public class UIShaderHelper : AShaderHelper
{
    protected override void Write(Image image, Material material) => material.Set("_Width", Rect.Width).Set("_Height", Rect.Height);
}

/// <summary>For an image with a glint material of its own; a shared one would get the size of one of its users. Only the gallery uses it.</summary>
public sealed class GlintShaderHelper : UIShaderHelper
{
    protected override void Write(Image image, Material material)
    {
        base.Write(image, material);
        if (image.ShownSprite is { } sprite) material.Set("_SourceTexUV", sprite.UvArea);
        material.Set("_OffsetX", Rect.LocalPosition.X).Set("_OffsetY", Rect.LocalPosition.Y);
        material.Set("_FactorX", Rect.SizeDelta.X).Set("_FactorY", Rect.SizeDelta.Y);
    }
}
