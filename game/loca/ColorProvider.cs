/*
 * Holds the fixed colours of classes and habitats, and finds a class colour by its place in a
 * table. All values are created once, when the type is initialised, and shared by every caller.
 */
using SkiaSharp;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Colours with a meaning that code picks.</summary>
public static class ColorProvider
{
    // A colour for each class, from warrior to bard.
    private static readonly SKColorF[] ClassColors =
    [
        new SKColor(0xFFD0604A), new SKColor(0xFF5E9AD0), new SKColor(0xFF8FBF5A), new SKColor(0xFF9A86B8), new SKColor(0xFFE0813C),
        new SKColor(0xFFC24A5E), new SKColor(0xFF6FB0A6), new SKColor(0xFFC2A154), new SKColor(0xFFE6A8B8),
    ];

    public static HZFontColorConstants FontColors { get; } = new();

    public static SKColorF ShadowHabitat { get; } = new SKColor(0xFF7D6AA8);
    public static SKColorF LightHabitat { get; } = new SKColor(0xFFF2CF5B);
    public static SKColorF EarthHabitat { get; } = new SKColor(0xFF8CB04F);
    public static SKColorF FireHabitat { get; } = new SKColor(0xFFE0623C);
    public static SKColorF WaterHabitat { get; } = new SKColor(0xFF4F9FC9);
    public static SKColorF PortraitDefault { get; } = new SKColor(0xFF9A7B55);

    /// <summary>
    /// The class number itself is compared with the length, which fits a warrior numbered 1: class
    /// 9 then takes index 8, the last one. Classes outside the range get white instead of an
    /// exception.
    /// </summary>
    public static SKColorF GetClassColor(Class character) =>
        character >= Class.Warrior && (int)character <= ClassColors.Length ? ClassColors[character - Class.Warrior] : SKColors.White;
}
