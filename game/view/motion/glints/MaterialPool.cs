/*
 * Lends images copies of one prototype material and keeps returned copies for reuse. Frame moves
 * the band of each lent copy by its own timer. The copy is also the key to the image's old
 * material, so the image must still wear it when ReturnMaterial is called.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Gives each image a glint of its own with random pauses, so that neighbours do not glint in step.</summary>
public sealed class MaterialPool(Material materialPrototype) : Component, IFrameStep
{
    public const string GlintOffsetProperty = "_ShineLocation";

    private readonly Stack<Material> _pool = [];
    private readonly Dictionary<Material, MaterialMapping> _usedMaterials = [];

    /// <summary>Widths of the picture in a second.</summary>
    public float GlintSpeed { get; init; } = GlintHelper.GlintSpeed;

    public void GetMaterial(Image image)
    {
        // A second call would otherwise record the lent copy as the old material.
        if (_usedMaterials.ContainsKey(image.Material)) return;
        var material = _pool.TryPop(out var free) ? free : materialPrototype.Copy();
        _usedMaterials[material] = new(image.Material) { FXTimer = In(5, 10) };
        image.Material = material.Set(GlintOffsetProperty, GlintHelper.Before);
    }

    public void ReturnMaterial(Image image)
    {
        if (!_usedMaterials.Remove(image.Material, out var mapping)) return;
        // This has to come before the old material is put back, which takes the copy off the
        // image.
        _pool.Push(image.Material);
        image.Material = mapping.OldMaterial;
    }

    public void Frame()
    {
        foreach (var (material, mapping) in _usedMaterials)
        {
            mapping.GlintOffset += Clock.SmoothDelta * GlintSpeed;
            // At 0.4 widths a second the way from -0.25 to 1.2 takes about 3.6 seconds, so a wait
            // of 7 leaves a rest of about 3.4, and a wait of 2 leaves none.
            if (mapping.GlintOffset > GlintHelper.Past && Clock.RealTime > mapping.FXTimer)
                (mapping.GlintOffset, mapping.FXTimer) = (GlintHelper.Before, In(2, 7));
            material.Set(GlintOffsetProperty, mapping.GlintOffset);
        }
    }

    private static double In(float leastSeconds, float mostSeconds) => Clock.RealTime + Scatter.Between(leastSeconds, mostSeconds);

    private sealed record MaterialMapping(Material OldMaterial)
    {
        /// <summary>No new sweep starts before this real time.</summary>
        public double FXTimer { get; set; }
        public float GlintOffset { get; set; } = GlintHelper.Before;
    }
}
