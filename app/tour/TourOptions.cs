using System.Globalization;
using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <param name="Folder">Gets the pictures and the report.</param>
/// <param name="Screens">All, when there are none.</param>
/// <param name="IsLate">The hero is grown and can go everywhere.</param>
internal sealed record TourOptions(string Folder, SKSizeI Size, IReadOnlyList<ScreenType> Screens, bool IsLate)
{
    private static readonly SKSizeI UsualSize = new(1920, 1080);

    /// <summary>"--tour DIR --screens Town,Tavern --hero late --size 1280x720"; nothing when no tour is wanted.</summary>
    public static TourOptions? Parse(IReadOnlyList<string> arguments)
    {
        if (Value("--tour") is not { } folder) return null;
        var size = Value("--size")?.Split('x') is [var width, var height] ? new SKSizeI(Number(width), Number(height)) : UsualSize;
        string[] screens = Value("--screens")?.Split(',') ?? [];
        return new TourOptions(folder, size, [.. screens.Select(name => Enum.Parse<ScreenType>(name, ignoreCase: true))], Value("--hero") == "late");

        string? Value(string name)
        {
            for (int i = 0; i < arguments.Count - 1; i++)
                if (arguments[i] == name) return arguments[i + 1];
            return null;
        }
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
