namespace VantorGames.Core.UI.Components;

/// <summary>Mixes a second picture into the image of its object. An image whose material cannot do that gets one that can.</summary>
public abstract class ATextureShaderHelper(Effect effect, float startValue) : AShaderHelper
{
    /// <summary>0 shows the image itself, 1 all of the other picture.</summary>
    public float Value { get; set => Change(ref field, value); } = startValue;
    public Sprite? TargetTexture { get; set => Change(ref field, value); }

    protected override void Write(Image image, Material material)
    {
        if (image.ShownSprite is not { } source || TargetTexture is not { } target) return;
        if (!material.Has("_TargetTex")) image.Material = material = new(effect.Name, effect);
        material.Set("_SourceTexUV", source.UvArea).Set("_TargetTexUV", target.UvArea).Set("_TargetTex", target.Texture).Set("_Value", Value);
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        // Before it is shown it may not be on its image's object yet.
        if (IsShown) OnImageDirty();
    }
}

/// <summary>Leads the picture over into the other one. Only the gallery uses it.</summary>
public sealed class TextureFadeShaderHelper() : ATextureShaderHelper(Effects.TextureFade, startValue: 0);

/// <summary>Lets the light of the other picture shine through it. Only the gallery uses it.</summary>
public sealed class ItemGlowShaderHelper() : ATextureShaderHelper(Effects.ItemGlow, startValue: 0.01f);
