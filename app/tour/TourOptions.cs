using System.Globalization;
using VantorGames.App.Devices;
using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <param name="Folder">Gets the pictures and the report.</param>
/// <param name="Screens">All, when there are none.</param>
/// <param name="IsLate">The hero is grown and can go everywhere.</param>
internal sealed record TourOptions(string Folder, SKSizeI Size, IReadOnlyList<ScreenType> Screens, bool IsLate)
{
    public Device Device { get; init; } = Device.Desktop;

    /// <summary>"--tour DIR --screens Town,Tavern --hero late --size 1280x720"; nothing when no tour is wanted.</summary>
    public static TourOptions? Parse(IReadOnlyList<string> arguments)
    {
        if (Value("--tour") is not { } folder) return null;
        var device = Device.Named(Value("--device") ?? "") ?? Device.Desktop;
        var size = Value("--size")?.Split('x') is [var width, var height] ? new SKSizeI(Number(width), Number(height)) : device.PictureSize;
        string[] screens = Value("--screens")?.Split(',') ?? [];
        return new TourOptions(folder, size, [.. screens.Select(name => Enum.Parse<ScreenType>(name, ignoreCase: true))], Value("--hero") == "late")
        {
            Device = device
        };

        string? Value(string name)
        {
            for (int i = 0; i < arguments.Count - 1; i++)
                if (arguments[i] == name) return arguments[i + 1];
            return null;
        }
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
