/*
 * Judges a written piece without playing it. Read gathers the voices of the players with a Home
 * above 0, describes each alone, then compares every pair beat by beat, asking Voice.At what
 * sounds. Compare finds rubs and parallels, Describe sums up range and melody. Clash works apart
 * from this: it knows no time, only how large a share each of the twelve notes has in a piece.
 */
namespace VantorGames.Art.Sound.Checks;

/// <summary>Reads a piece as a teacher would: what rubs, which voices move in parallel, how far a melody leaps, what it repeats.</summary>
internal static class Paper
{
    private static readonly string[] Names = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"];

    private sealed record Voice(string Part, int Low, int High, List<Written> Notes)
    {
        /// <summary>
        /// The 0.01 absorbs rounding and counts a note as over on the step where it ends: from step
        /// 4 with length 4 it sounds at 4 but no longer at 8.
        /// </summary>
        public int[] At(float step) => [.. Notes.Where(note => note.Step <= step + 0.01f && note.Step + note.Length > step + 0.01f)
            .Select(note => note.Note)];
    }

    public static IEnumerable<string> Read(Piece piece)
    {
        var tune = piece.Tune;
        Voice[] voices = [.. from part in piece.Players
                             let range = part.Player.Instrument.Range
                             where part.Player.Home > 0
                             select new Voice(part.Part, range.Low, range.High, Score.Read(tune, part.Part, part.Player.Home, range.Low))];
        foreach (var voice in voices)
            yield return Describe(voice);

        // Only beats are looked at; notes that come and go between them are not compared. With 16
        // steps per bar and 4 per beat, step 20 belongs to the second entry of the order, beat 2.
        for (int step = 0; step < tune.Order.Count * tune.StepsPerBar; step += tune.StepsPerBeat)
        {
            var (section, bar, _) = tune.Order[step / tune.StepsPerBar];
            string where = $"{section} bar {bar + 1} beat {step % tune.StepsPerBar / tune.StepsPerBeat + 1}";
            for (int a = 0; a < voices.Length; a++)
            {
                for (int b = a + 1; b < voices.Length; b++)
                {
                    foreach (string remark in Compare(voices[a], voices[b], step, tune.StepsPerBeat))
                        yield return $"  {where}: {remark}";
                }
            }
        }
    }

    /// <summary>How much of the time, in percent, two notes rub when one piece sounds over the other, wherever that has got to.</summary>
    public static float Clash(Piece one, Piece other)
    {
        float[] here = Shares(one), there = Shares(other);
        // A semitone up or down counts, in any octave. If one piece holds only C and the other
        // half C# and half G, the result is 50.
        return 100 * Enumerable.Range(0, 12).Sum(note => here[note] * (there[(note + 1) % 12] + there[(note + 11) % 12]));
    }

    /// <summary>
    /// Note 60 is C4.
    /// </summary>
    public static string Name(int note) => Names[note % 12] + (note / 12 - 1);

    private static float[] Shares(Piece piece)
    {
        float[] shares = new float[12];
        foreach (var (part, player) in piece.Players.Where(part => part.Player.Home > 0))
            foreach (var note in Score.Read(piece.Tune, part, player.Home, player.Instrument.Range.Low))
                shares[note.Note % 12] += note.Length;
        float sum = shares.Sum();
        return [.. shares.Select(share => share / sum)];
    }

    private static IEnumerable<string> Compare(Voice first, Voice second, float step, int beat)
    {
        int[] highs = first.At(step), lows = second.At(step);
        foreach (int high in highs)
        {
            foreach (int low in lows)
            {
                // 11 is a semitone turned over, such as C and the B above it; 13 counts as 1.
                if (Math.Abs(high - low) % 12 is 1 or 11)
                    yield return $"{first.Part} {Name(high)} rubs against {second.Part} {Name(low)}";
            }
        }
        int[] highsBefore = first.At(step - beat), lowsBefore = second.At(step - beat);
        if (highs.Length == 0 || lows.Length == 0 || highsBefore.Length == 0 || lowsBefore.Length == 0)
            yield break;
        // The ear follows the top of a chord.
        int top = highs.Max(), bottom = lows.Max(), topBefore = highsBefore.Max(), bottomBefore = lowsBefore.Max();
        int apart = Math.Abs(top - bottom) % 12, before = Math.Abs(topBefore - bottomBefore) % 12;
        // Only unisons, octaves and fifths count, and only when both voices move the same way: 60
        // and 67 going to 62 and 69 is reported, a held note is not.
        if (apart is 0 or 7 && apart == before && top != topBefore && bottom != bottomBefore && top > topBefore == bottom > bottomBefore)
            yield return $"{first.Part} {Name(top)} moves in parallel with {second.Part} {Name(bottom)}";
    }

    private static string Describe(Voice voice)
    {
        int lowest = voice.Notes.Min(note => note.Note), highest = voice.Notes.Max(note => note.Note);
        string range = $"{voice.Part}: {Name(lowest)} to {Name(highest)}{(lowest < voice.Low || highest > voice.High ? " OUT OF RANGE" : "")}";
        // One top note for each starting step; fewer of these than notes means that some start
        // together, hence chords.
        int[] melody = [.. voice.Notes.GroupBy(note => note.Step).Select(together => together.Max(note => note.Note))];
        if (melody.Length < voice.Notes.Count)
            return $"{range}, chords";
        int[] leaps = [.. melody.Zip(melody.Skip(1), (from, to) => Math.Abs(to - from))];
        int favourite = melody.GroupBy(note => note).Max(group => group.Count());
        int run = 1, longest = 1;
        for (int i = 1; i < melody.Length; i++)
            longest = Math.Max(longest, run = melody[i] == melody[i - 1] ? run + 1 : 1);
        return $"{range}, {100 * leaps.Count(leap => leap is 1 or 2) / leaps.Length} % steps, largest leap {leaps.Max()}, "
            + $"one note takes {100 * favourite / melody.Length} %, at most {longest} times in a row";
    }
}
