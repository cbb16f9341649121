using System.Text.RegularExpressions;
using VantorGames.Engine.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The pictures that screens are built from. They are there at once; all others come through the content manager.</summary>
public static partial class Artwork
{
    private static readonly Dictionary<(string Bundle, string Name), Sprite> Found = [];

    /// <summary>Whoever paints; set once at the start.</summary>
    public static IAssetSource? Source { get; set; }

    /// <summary>A part of the interface: "panel", "slot#F2B632".</summary>
    public static Sprite Part(string name) => Get("ui", name);

    public static Sprite Part(string name, SKColor tint) => Part($"{name}#{tint.Red:X2}{tint.Green:X2}{tint.Blue:X2}");

    public static Sprite Of(Sign sign) => Get("icons", NameOf(sign));

    /// <summary>"HallOfFame" is the picture "hall_of_fame".</summary>
    public static string NameOf(Sign sign) => Humps().Replace(sign.ToString(), "_$0").ToLowerInvariant();

    private static Sprite Get(string bundle, string name)
    {
        if (Found.TryGetValue((bundle, name), out var sprite)) return sprite;
        var source = Source ?? throw new InvalidOperationException("Nobody paints: the artwork has no source.");
        return Found[(bundle, name)] = (Sprite)source.Make(bundle, name, typeof(Sprite))!;
    }

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex Humps();
}
