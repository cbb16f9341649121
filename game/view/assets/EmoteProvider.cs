namespace VantorGames.HarnockAndZindle.View;

/// <summary>A face in the chat.</summary>
/// <param name="Keywords">How players write it. The first is what the others turn into.</param>
public sealed record Emote(string Symbol, params string[] Keywords)
{
    public string SymbolString { get; } = $"<sprite=\"{Symbol}\" index=0>";
}

public static class EmoteProvider
{
    // With a colon at both ends no keyword is found in an address.
    private static readonly Emote[] Emotes =
    [
        .. new[]
        {
            "smile", "laugh", "wink", "tongue", "kiss", "love", "cool", "cry", "sad", "angry", "shock", "sleep", "sick", "think", "blush", "party"
        }.Select(name => new Emote("emote_" + name, $":{name}:")),
        new("symbol_mushroom", ":mushroom:"), new("symbol_coin_gold", ":gold:")
    ];

    public static string EmotesToSprites(string txt)
    {
        if (!txt.Contains(':')) return txt;
        foreach (var emote in Emotes)
            foreach (string keyword in emote.Keywords) txt = txt.Replace(keyword, emote.SymbolString, StringComparison.Ordinal);
        return txt;
    }

    public static string SpritesToEmotes(string txt)
    {
        if (!txt.Contains("<sprite=", StringComparison.Ordinal)) return txt;
        foreach (var emote in Emotes) txt = txt.Replace(emote.SymbolString, emote.Keywords[0], StringComparison.Ordinal);
        return txt;
    }
}
