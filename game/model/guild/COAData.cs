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

    public static IReadOnlyList<SKColorF> Colors { get; } =
    [
        new(0, 0, 1), new(1, 0, 0), new(0.7f, 0, 0.8f), new(0.1f, 0.1f, 0.1f), new(0, 0.6f, 0), new(1, 0.8f, 0),
        new(0.9f, 0.9f, 0.9f), new(0.7f, 0.4f, 0.2f), new(0.5f, 0.5f, 0.5f), new(0.7f, 0, 0), new(0.5f, 0, 0.3f),
        new(1, 0.6f, 0), new(1, 0.8f, 0.8f),
    ];
}
