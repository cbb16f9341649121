using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Pictures that all screens share.</summary>
public static class SpriteProvider
{
    /// <summary>Stands in for whatever has no picture.</summary>
    public static Sprite DefaultSprite => Artwork.Part("default");
    public static Sprite PixelSprite => Artwork.Part("pixel");
    public static Sprite PortraitGlowSprite => Artwork.Part("portrait_glow");
    public static Sprite LinearGradientBottom => Artwork.Part("gradient_bottom");
    public static Sprite LinearGradientTop => Artwork.Part("gradient_top");
    public static Sprite BilinearGradient => Artwork.Part("gradient_both");
    public static Sprite GameLogoSprite => Artwork.Part(SeasonHelper.IsWinter ? "logo_winter" : "logo");

    public static CustomCursor CustomCursor => new(Artwork.Part("cursor_default"), Artwork.Part("cursor_pointer"), Artwork.Part("cursor_not_allowed"),
        Artwork.Part("cursor_grab"), Artwork.Part("cursor_grabbing"), Artwork.Part("cursor_text"));

    public static RuneSprites? RuneSprites => ContentManager.GetContent<RuneSprites>();

    /// <summary>As soon as it is there.</summary>
    public static void SetRuneSprite(Image? image, RuneAttributeType rune)
    {
        if (image == null) return;
        PreloadRuneSprites(() =>
        {
            if (!image.IsGone && RuneSprites is { } runes) image.Sprite = runes.GetRuneSprite(rune);
        });
    }

    public static void PreloadRuneSprites(Action? action = null) => ContentManager.LoadContent<RuneSprites>(action);

    public static void SetGemSprite(Image image, int index) => image.Sprite = TinyGemSprites.GetGemSprite(index);

    /// <summary>The default picture where a set has fewer than it should.</summary>
    public static Sprite At(this Sprite[] sprites, int index) => sprites.ElementAtOrDefault(index) ?? DefaultSprite;
}

/// <summary>Gems as small as they sit in a socket.</summary>
public static class TinyGemSprites
{
    /// <param name="gemIndex">The tens tell how large it is (1 to 3), the rest which kind (0 to 6).</param>
    public static Sprite GetGemSprite(int gemIndex) => gemIndex is >= 10 and < 40 && gemIndex % 10 < 7
        ? Artwork.Get("gems", $"gem_{gemIndex}")
        : SpriteProvider.DefaultSprite;
}

/// <summary>The materials that pictures are drawn with.</summary>
public static class MaterialProvider
{
    public static Material DefaultUI => Material.Plain;
    public static Material HsvMaterial { get; } = new("hsv", Effects.Hsv);
    public static Material PortalDot { get; } = new Material("legendary portal", Effects.Hsv).Set("_HueShift", 0.4f);
    public static Material PortalGT { get; } = new Material("tournament portal", Effects.Hsv).Set("_HueShift", 0.3f);
    public static Material Glint { get; } = new("glint", Effects.Glint);
    /// <summary>For <see cref="GlintHelper.UpdateGlintAlternativeUVs"/>.</summary>
    public static Material GlintAlternativeUVs { get; } = new("slow glint", Effects.Glint);
    public static Material GrayScale { get; } = new("grey", Effects.Grey);
    public static Material InactiveBlue { get; } = new("inactive blue", Effects.InactiveBlue);
}
