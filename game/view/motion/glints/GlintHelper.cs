namespace VantorGames.HarnockAndZindle.View;

/// <summary>Moves the band of light of a glint material. Its place is counted in widths of the picture.</summary>
public static class GlintHelper
{
    public const float GlintSpeed = 0.4f;
    /// <summary>Where the band is just outside the picture.</summary>
    public const float Before = -0.25f, Past = 1.2f;

    private const float Way = 1.5f, LongWay = 3.5f;

    /// <summary>Lets the band of a shared material run over an image again and again, or ends that.</summary>
    /// <param name="rests">For large pictures, which would be restless without a pause.</param>
    public static T SetGlint<T>(this T image, bool isOn = true, bool rests = false) where T : Image
    {
        image.Material = !isOn ? MaterialProvider.DefaultUI : rests ? MaterialProvider.GlintAlternativeUVs : MaterialProvider.Glint;
        (isOn ? image.Node.GetOrAdd<GlintUpdater>() : image.Node.Get<GlintUpdater>())?.Enabled = isOn;
        return image;
    }

    public static void UpdateGlint(Material? material) => UpdateGlintInternal(material, GlintSpeed, Way, Before);

    /// <summary>With a longer way, so that the picture rests between two sweeps.</summary>
    public static void UpdateGlintAlternativeUVs(Material? material) => UpdateGlintInternal(material, GlintSpeed * 0.8f, LongWay, Before);

    /// <param name="percentage">Of one sweep, from 0 to 1.</param>
    public static void UpdateGlintByPercentage(Material? material, float percentage) => UpdateGlintByPercent(material, percentage, Way, Before);

    public static void UpdateGlintInternal(Material? material, float speed, float locationFactor, float locationOffset) =>
        UpdateGlintByPercent(material, (float)(GameLoop.Current.Clock.GameTime * speed % 1), locationFactor, locationOffset);

    public static void UpdateGlintByPercent(Material? material, float progress, float locationFactor, float locationOffset) =>
        material?.Set(MaterialPool.GlintOffsetProperty, progress * locationFactor + locationOffset);
}

/// <summary>Moves the band of the material that the image of its object has.</summary>
public sealed class GlintUpdater : Component, IFrameStep
{
    private Image? Image => field ??= Node.Get<Image>();

    public void Frame()
    {
        if (Image?.Material == MaterialProvider.GlintAlternativeUVs) GlintHelper.UpdateGlintAlternativeUVs(Image.Material);
        else GlintHelper.UpdateGlint(Image?.Material);
    }
}
