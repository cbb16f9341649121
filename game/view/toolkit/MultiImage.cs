/*
 * Feeds two sprites, each with its tint, to a single material. The setters of Sprite2, Tint1 and
 * Tint2 store their value and mark the material, and GetModifiedMaterial fills it from the values
 * that hold at that time.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>A second picture over the first, each in a tint of its own. Only the gallery uses it.</summary>
public sealed class MultiImage : Image
{
    private readonly Material _material = new("two pictures", Effects.TwoPictures);

    public MultiImage() => ShapeChanged += MarkMaterial;

    public Sprite? Sprite2 { get; set => ChangeLook(ref field, value); }
    public SKColorF Tint1 { get; set => ChangeLook(ref field, value); } = SKColors.White;
    public SKColorF Tint2 { get; set => ChangeLook(ref field, value); } = SKColors.White;

    protected override Material GetModifiedMaterial(Material baseMaterial)
    {
        if (ShownSprite is not { } first) return baseMaterial;
        // Without a second sprite the first one fills both slots, and a transparent tint is passed
        // in place of Tint2.
        var second = Sprite2 ?? first;
        return _material
            .Set("_MainTex", first.Texture).Set("_UVS", first.UvArea).Set("_FirstTintColor", Tint1)
            .Set("_SecondTex", second.Texture).Set("_SecondUVS", second.UvArea)
            .Set("_SecondTintColor", Sprite2 == null ? SKColors.Transparent : Tint2);
    }

    private void ChangeLook<T>(ref T field, T value)
    {
        field = value;
        MarkMaterial();
    }
}
