namespace VantorGames.Art.Icons;

/// <summary>The bundle "icons": every sign by its name in small letters ("weapon_shop"), at any size ("weapon_shop@64").</summary>
internal sealed class SignFamily : IFamily
{
    public const string Bundle = "icons";
    private const int DefaultSize = 128;

    private static readonly Dictionary<string, Sign> Signs = Enum.GetValues<Sign>().ToDictionary(sign => Words.Snake(sign.ToString()));

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, Signs.Keys)];

    public Picture? Find(string bundle, AssetName asset) =>
        bundle == Bundle && Signs.TryGetValue(asset.Name, out var sign)
            ? Picture.Square(asset.Size ?? DefaultSize, size => GameIcon.Render(sign, size))
            : null;

    /// <summary>The sign that a name speaks of, if any: two words that belong together count before single ones.</summary>
    public static Sign? Guess(string name)
    {
        string[] words = Words.Of(name);
        for (int i = 0; i + 1 < words.Length; i++)
            if (Signs.TryGetValue($"{words[i]}_{words[i + 1]}", out var both))
                return both;
        foreach (string word in words)
            if (Signs.TryGetValue(word, out var sign))
                return sign;
        return null;
    }
}
