using System.Text.RegularExpressions;
using VantorGames.Engine.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The pictures that screens are built from. They are there at once; all others come through the content manager.</summary>
public static partial class Artwork
{
    /// <summary>What texts name their signs by.</summary>
    private static readonly Dictionary<string, Sign> SignsInTexts = new()
    {
        ["symbol_coin_gold"] = Sign.Gold, ["symbol_mushroom"] = Sign.Mushroom, ["symbol_luckycoins"] = Sign.LuckyCoin,
        ["symbol_hourglass"] = Sign.Hourglass,
        ["symbol_wood"] = Sign.Wood, ["symbol_stone"] = Sign.Stone, ["symbol_souls"] = Sign.Soul, ["symbol_metal"] = Sign.Metal,
        ["symbol_arcane"] = Sign.Splinter, ["symbol_gt_ticket"] = Sign.Ticket, ["symbol_gt_points"] = Sign.Tournament,
        ["symbol_tooltip_arrow"] = Sign.Next,
        ["symbol_xp"] = Sign.Experience, ["symbol_hp"] = Sign.Life, ["symbol_duration"] = Sign.Clock, ["symbol_guild"] = Sign.Guild
    };

    private static readonly Dictionary<(string Bundle, string Name), Sprite> Found = [];

    /// <summary>Whoever paints; set once at the start.</summary>
    public static IAssetSource? Source
    {
        get;
        set
        {
            field = value;
            Found.Clear();
            TextBlock.Pictures = (name, _) => SignsInTexts.TryGetValue(name, out var sign) ? Of(sign) : Get("icons", name);
        }
    }

    /// <summary>A part of the interface: "panel", "slot#F2B632".</summary>
    public static Sprite Part(string name) => Get("ui", name);

    public static Sprite Part(string name, SKColor tint) => Part($"{name}#{tint.Red:X2}{tint.Green:X2}{tint.Blue:X2}");

    /// <summary>A part that is stretched between its edges.</summary>
    public static Image Frame(string part) => new(Part(part)) { Kind = ImageKind.Sliced };

    public static Image Frame(string part, SKColor tint) => new(Part(part, tint)) { Kind = ImageKind.Sliced };

    public static Sprite Particle(string name) => Get("particles", name);

    /// <summary>With so many pixels from the beginning, for a place where half of them would not do.</summary>
    public static Sprite Particle(string name, int size) => Get("particles", Sized(name, size));

    /// <summary>Of the coin that turns between the fortress and the underworld.</summary>
    public static Sprite CoinSide(bool isBelow) => Get("icons", isBelow ? "coin_below" : "coin_above");

    public static Sprite Of(Sign sign) => Get("icons", NameOf(sign));

    /// <summary>Painted for a place of this size, where the usual one would be blurred.</summary>
    public static Sprite Of(Sign sign, int size) => Get("icons", Sized(NameOf(sign), size));

    /// <summary>A sign as a letter of a text.</summary>
    public static string InText(Sign sign) => $"<sprite=\"{NameOf(sign)}\" index=0>";

    /// <summary>"HallOfFame" is the picture "hall_of_fame".</summary>
    private static string NameOf(Sign sign) => Humps().Replace(sign.ToString(), "_$0").ToLowerInvariant();

    /// <summary>The painting that the game begins with.</summary>
    public static Sprite Title(bool isWinter) => (Sprite)Source!.Make("start", isWinter ? "title_winter" : "title", typeof(Sprite))!;

    /// <summary>Each paints one picture of the interface. They may run beside the game, so that no screen has to wait for it later.</summary>
    public static IEnumerable<Func<object?>> Preparations => Source == null ? [] :
        from bundle in (string[])["ui", "icons"]
        from name in Source.AssetsOf(bundle)
        select (Func<object?>)(() => Source.Make(bundle, name, typeof(Sprite)));

    internal static string Sized(string name, int size) => string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{name}@{size}");

    internal static Sprite Get(string bundle, string name)
    {
        if (Found.TryGetValue((bundle, name), out var sprite)) return sprite;
        var source = Source ?? throw new InvalidOperationException("Nobody paints: the artwork has no source.");
        return Found[(bundle, name)] = (Sprite)source.Make(bundle, name, typeof(Sprite))!;
    }

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex Humps();
}
