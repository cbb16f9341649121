namespace VantorGames.Core.UI.Components;

/// <summary>Leads the picture of an image over into another one, or lets the other one's light shine through it.</summary>
/// <param name="effect"><see cref="Effects.TextureFade"/> or <see cref="Effects.ItemGlow"/>.</param>
public sealed class TextureFade(Image image, Effect effect) : Component
{
    private readonly Material _material = new("fade", effect);

    /// <summary>0 shows the image itself, 1 all of the other.</summary>
    public float Value { get; set => Write(field = value); }

    public Sprite? TargetTexture
    {
        get;
        set
        {
            field = value;
            if (value != null) _material.Set("_TargetTex", value.Texture).Set("_TargetTexUV", Part(value));
            Write(Value);
        }
    }

    protected override void OnCreated() => image.Material = _material;

    private static Vector4 Part(Sprite sprite)
    {
        var (area, texture) = (sprite.Area, sprite.Texture);
        return new(area.Left / texture.Width, area.Top / texture.Height, area.Right / texture.Width, area.Bottom / texture.Height);
    }

    private void Write(float value)
    {
        _material.Set("_Value", value);
        if (image.ShownSprite is { } shown) _material.Set("_SourceTexUV", Part(shown));
        image.MarkMaterial();
    }
}
