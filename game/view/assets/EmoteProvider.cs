/*
 * Translates between what players type and the sprite tags that the text display draws.
 * EmotesToSprites lets each Emote replace its keywords by its tag, and SpritesToEmotes turns the
 * tags back into the first keyword. The way back is not exact: ":-)" returns as ":smile:".
 */
using System.Text.RegularExpressions;
using VantorGames.Engine.Text;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>A face in the chat.</summary>
/// <param name="Keywords">How players write it. The first is what the others turn into.</param>
public sealed record Emote(string Symbol, params string[] Keywords)
{
    // "Level <30" is no heart, and "the list:(one, two)" is not sad.
    private readonly Regex _keywords = new($@"(?:{string.Join('|', Keywords.Select(Regex.Escape))})(?:(?<=:)|(?!\w))");

    /// <summary>
    /// SpritesToEmotes looks for exactly this string, so both directions depend on its form.
    /// </summary>
    public string SymbolString { get; } = $"<sprite=\"{Symbol}\" index=0>";

    /// <summary>
    /// Regex.Replace reads a dollar sign in the replacement as a group, so a symbol must not
    /// contain one.
    /// </summary>
    public string PutInto(string text) => _keywords.Replace(text, SymbolString);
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
        // Every keyword contains at least one of these three characters. A new one without them
        // would be skipped here.
        if (txt.AsSpan().IndexOfAny(':', ')', PlainText.Bracket) < 0) return txt;
        foreach (var emote in Emotes) txt = emote.PutInto(txt);
        return txt;
    }

    public static string SpritesToEmotes(string txt)
    {
        if (!txt.Contains("<sprite=", StringComparison.Ordinal)) return txt;
        foreach (var emote in Emotes) txt = txt.Replace(emote.SymbolString, emote.Keywords[0], StringComparison.Ordinal);
        return txt;
    }

    /// <summary>
    /// The name between colons comes first and is therefore what SpritesToEmotes writes.
    /// </summary>
    private static Emote Face(string name, params string[] signs) => new("emote_" + name, [$":{name}:", .. signs]);
}
