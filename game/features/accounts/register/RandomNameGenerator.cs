/*
 * Makes names by trial. GetName joins random parts from the tables until CanBeSpoken accepts the
 * word, and GetRandomName joins two such words until they are short enough. Both loops end only
 * with a hit, so whoever changes the tables or the rules must leave enough words that pass.
 */
using System.Buffers;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Proposes names for people who have none: two words that can be spoken after an ale or two.</summary>
public static class RandomNameGenerator
{
    /// <summary>
    /// Counts the space too: words of 7 and 8 letters fit, two of 8 do not.
    /// </summary>
    private const int LongestName = 16;
    private const string Vowels = "aeiou";

    // What stands there more than once comes more often.
    private static readonly string[] Starts =
    [
        "", "b", "c", "d", "f", "g", "h", "j", "k", "l", "m", "n", "p", "qu", "s", "t", "v", "w", "x", "y", "z", "th", "ph", "ch", "sch",
        "au", "eu", "br", "gn", "kr", "kl", "pr", "st", "sp",
    ];
    /// <summary>
    /// For example, "r" has 3 of the 32 places, so it is drawn about once in 11 times, before
    /// CanBeSpoken sorts words out.
    /// </summary>
    private static readonly string[] Middles =
    [
        "b", "r", "d", "k", "l", "m", "n", "p", "rd", "r", "st", "v", "w", "x", "ck", "l", "m", "n", "pp", "lp", "mp", "r", "rp", "lt", "ls",
        "rk", "nt", "nd", "x", "tz", "ss", "",
    ];
    private static readonly string[] MiddleVowels = ["a", "e", "i", "o", "y", "au", "eu", "u"];
    private static readonly string[] LastConsonants = ["b", "ch", "chr", "d", "ph", "g", "k", "l", "m", "r", "st"];
    private static readonly string[] LastVowels = ["a", "e", "i", "o", "y", "i", "o", "u"];
    private static readonly string[] Endings = ["ck", "d", "k", "n", "r", "s", "st", "x", "tz", ""];
    private static readonly string[] RarePairs = ["au", "eu", "ei", "qu", "ph", "pp"];

    private static readonly SearchValues<string> BadWords =
        SearchValues.Create(["fuck", "cunt", "shit", "piss", "cock", "pedo", "dick", "sex", "yi"], StringComparison.Ordinal);

    private static Random Chance => GameLoop.Current.Chance;

    public static string GetRandomName()
    {
        while (true)
        {
            string name = $"{GetName()} {GetName()}";
            if (name.Length <= LongestName) return name;
        }
    }

    private static string GetName()
    {
        while (true)
        {
            string name = Start() + Any(Middles) + Any(MiddleVowels) + Any(LastConsonants) + Any(LastVowels) + Any(Endings);
            // The test comes before the capital, since it knows only small letters. There is
            // always a first letter, as the start and both vowel tables never give an empty
            // string.
            if (CanBeSpoken(name)) return char.ToUpperInvariant(name[0]) + name[1..];
        }
    }

    /// <summary>
    /// Ends in a vowel, because nearly all middles begin with a consonant. "au" and "eu" bring
    /// their own. After other consonants, or none, a draw from 0 to 5 decides: 0 to 3 take a, e, i
    /// or o, while 4 and 5 choose between u and y, so each of the six has a chance of 1 in 6.
    /// </summary>
    private static string Start()
    {
        string start = Any(Starts);
        return start switch
        {
            "au" or "eu" => start,
            "qu" => start + Any("aeio"),
            "y" => start + Any(Vowels),
            _ => start + (Chance.Next(6) is < 4 and var common ? "aeio"[common] : Any("uy")),
        };
    }

    /// <summary>
    /// Expects small letters, since a capital vowel would count as a consonant and the bad words
    /// are compared exactly. One rare sound and one cluster are allowed: "bandoki" passes with its
    /// "nd", "bandosti" fails with "nd" and "st".
    /// </summary>
    public static bool CanBeSpoken(string name)
    {
        // Letters and pairs share one allowance, so "auxoki" fails with "au" and "x", while
        // "xaboki" passes.
        int rare = name.Count(letter => letter is 'x' or 'y'), clusters = 0;
        for (int i = 0; i + 2 < name.Length; i++)
            if (Array.IndexOf(RarePairs, name.Substring(i, 2)) >= 0) rare++;
        bool afterConsonant = false;
        foreach (char letter in name)
        {
            // Leaves afterConsonant as it was, so consonants on both sides of a y count as
            // neighbours: "byr" has one cluster.
            if (letter == 'y') continue;
            bool isConsonant = !Vowels.Contains(letter);
            if (isConsonant && afterConsonant) clusters++;
            afterConsonant = isConsonant;
        }
        return rare <= 1 && clusters <= 1 && !name.AsSpan().ContainsAny(BadWords);
    }

    private static string Any(string[] choices) => choices[Chance.Next(choices.Length)];
    private static char Any(string letters) => letters[Chance.Next(letters.Length)];
}
