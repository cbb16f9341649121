using SkiaSharp;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>How many pictures of each kind there are for coats of arms, and their palette.</summary>
public static class COAData
{
    public const int HelmVariants = 21;
    public const int SupporterVariants = 34;
    public const int ShieldVariants = 23;
    public const int BannerVariants = 12;
    public const int HelmetVariants = 24;
    public const int OrderVariants = 16;
    public const int EmblemVariants = 68;

    /// <summary>The variants of each element, in the order of the text form.</summary>
    public static IReadOnlyList<int> CoaElementCount { get; } =
        [HelmVariants, SupporterVariants, ShieldVariants, BannerVariants, HelmetVariants, OrderVariants, EmblemVariants];

    /// <summary>Blue, red, violet, black, green, yellow, white, brown, grey, dark red, wine, orange and rose, as enamel has them.</summary>
    public static IReadOnlyList<SKColorF> Colors { get; } =
    [
        new SKColor(0xFF3A5FA5), new SKColor(0xFFC6422F), new SKColor(0xFF8450A0), new SKColor(0xFF332C30), new SKColor(0xFF4C8A45),
        new SKColor(0xFFE9B93E), new SKColor(0xFFEDE3CC), new SKColor(0xFFA06A3C), new SKColor(0xFF8A8888), new SKColor(0xFF922A28),
        new SKColor(0xFF6E2850), new SKColor(0xFFE0852F), new SKColor(0xFFE3A5A2),
    ];
}
