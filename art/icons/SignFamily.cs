namespace VantorGames.Art.Icons;

/// <summary>The bundle "icons": every sign by its name in small letters ("weapon_shop"), at any size ("weapon_shop@64").</summary>
internal sealed class SignFamily : IFamily
{
    public const string Bundle = "icons";
    /// <summary>From this size on a sign is a thing, and its usual line would be too broad.</summary>
    private const int DefaultSize = 128, LeastThing = 400;

    private static readonly Dictionary<string, Sign> Signs = Enum.GetValues<Sign>().ToDictionary(sign => Words.Snake(sign.ToString()));

    // The seals of the sign-on methods bear signs of the game, and nobody's real one.
    private static readonly Dictionary<string, Sign> Emblems = new()
    {
        ["sso_facebook"] = Sign.Friend, ["sso_google_play_games"] = Sign.Dice, ["sso_game_center"] = Sign.Cups, ["sso_steam"] = Sign.Hammer,
        ["sso_appleid"] = Sign.Key,
    };

    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents => [(Bundle, [.. Signs.Keys, .. Emblems.Keys, SealingWax.Name])];

    public Picture? Find(string bundle, AssetName asset)
    {
        if (bundle != Bundle)
            return null;
        int side = asset.Size ?? DefaultSize;
        if (Signs.TryGetValue(asset.Name, out var sign) || Emblems.TryGetValue(asset.Name, out sign))
            return Picture.Square(side, size => side < LeastThing ? GameIcon.Render(sign, size) : GameIcon.RenderThing(sign, size));
        return asset.Name == SealingWax.Name ? Picture.Square(side, SealingWax.Render) : null;
    }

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
