using VantorGames.Engine.Text;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A face in the chat.</summary>
/// <param name="Keywords">How players write it. The first is what the others turn into.</param>
public sealed record Emote(string Symbol, params string[] Keywords)
{
    public string SymbolString { get; } = $"<sprite=\"{Symbol}\" index=0>";
}

public static class EmoteProvider
{
    private static readonly Emote[] Emotes =
    [
        Face("smile", ":)", ":-)"), Face("laugh"), Face("wink", ";)", ";-)"), Face("tongue"), Face("kiss", ":*", ":-*"),
        Face("love", $"{PlainText.Bracket}3"), Face("cool"), Face("cry", ":'("), Face("sad", ":(", ":-("), Face("angry"), Face("shock"),
        Face("sleep"), Face("sick"), Face("think"), Face("blush"), Face("party"),
        new("symbol_mushroom", ":mushroom:"), new("symbol_coin_gold", ":gold:")
    ];

    public static string EmotesToSprites(string txt)
    {
        if (txt.AsSpan().IndexOfAny(':', ')', PlainText.Bracket) < 0) return txt;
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

    private static Emote Face(string name, params string[] signs) => new("emote_" + name, [$":{name}:", .. signs]);
}
