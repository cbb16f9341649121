namespace VantorGames.Art.Sound.Music;

/// <summary>A key: where its first degree lies and which steps lead to the octave.</summary>
internal sealed record Scale(int Tonic, int[] Steps)
{
    private static readonly Dictionary<string, int[]> Modes = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["mixolydian"] = [0, 2, 4, 5, 7, 9, 10],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["phrygian"] = [0, 1, 3, 5, 7, 8, 10],
    };

    /// <summary>Reads "D dorian" or "F# minor".</summary>
    public static Scale Parse(string name)
    {
        string[] words = name.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length != 2 || !Modes.TryGetValue(words[1], out var steps) || "C.D.EF.G.A.B".IndexOf(words[0][0]) is var tonic && tonic < 0)
            throw new FormatException($"Unknown key \"{name}\". Write a note and one of: {string.Join(", ", Modes.Keys)}.");
        return new Scale(tonic + words[0].Count(letter => letter == '#') - words[0].Count(letter => letter == 'b'), steps);
    }

    /// <summary>
    /// The note number of a degree (1 is the tonic, 8 the tonic above, 0 the degree below), counted from the first tonic
    /// at or above <paramref name="home"/>.
    /// </summary>
    public int Note(int degree, int home)
    {
        int index = degree - 1, octave = (int)MathF.Floor(index / 7f);
        int tonic = home + (((Tonic - home) % 12) + 12) % 12;
        return tonic + 12 * octave + Steps[index - 7 * octave];
    }
}
