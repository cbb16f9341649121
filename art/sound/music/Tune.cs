namespace VantorGames.Art.Sound.Music;

/// <summary>
/// A piece as text. One line for each thing it says:
/// <code>
/// key D dorian            C to B with # or b, then major, mixolydian, lydian, dorian, minor or phrygian
/// time 6/8 at 92          beats (here dotted quarters) per minute; a step is an eighth
/// lilt 0.1                how much longer the first step of a beat is
/// order A A:0.8 . . B     sections with their loudness; every dot is a bar of rest for the whole band
/// chords A 1 7 1/4 5      one per bar, or several with a slash
/// fiddle A,B 1-3 5-. | ... a part in one or more sections; when it is shorter than the section, it starts over
/// </code>
/// Inside a part one sign is one step: a degree 1 to 7 (' raises it an octave, comma lowers it, # and b bend it), - holds on,
/// . is silence, (12) joins notes under one bow or breath, &lt;12> squeezes notes into one step, [135] sounds together.
/// Before a note: ! accent, ^ a flick from above, ~ a turn, / a slide up into it.
/// From the chord: r its root in the bass, f its fifth, l m h its low, middle and high voice, c all three.
/// For drums: D the middle, t the rim, k a light finger.
/// </summary>
internal sealed class Tune
{
    private readonly Dictionary<(string Part, string Section), List<Bar>> _parts = [];
    private readonly Dictionary<string, List<int[]>> _chords = [];

    public Scale Scale { get; private set; } = new(0, [0, 2, 4, 5, 7, 9, 11]);

    public int StepsPerBar { get; private set; } = 8;

    public int StepsPerBeat { get; private set; } = 2;

    public float BeatsPerMinute { get; private set; } = 90;

    public float Lilt { get; private set; }

    /// <summary>The bars of the whole piece: which section, which of its bars, how loud. A rest has no section.</summary>
    public List<(string Section, int Bar, float Force)> Order { get; } = [];

    public float StepSeconds => 60 / BeatsPerMinute / StepsPerBeat;

    public float Seconds => Order.Count * StepsPerBar * StepSeconds;

    public static Tune Parse(string text)
    {
        var tune = new Tune();
        string order = "A";
        foreach (string line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            string[] words = line.Split(' ', 2, StringSplitOptions.TrimEntries);
            string rest = words.Length > 1 ? words[1] : "";
            switch (words[0])
            {
                case "key":
                    tune.Scale = Scale.Parse(rest);
                    break;
                case "time":
                    tune.ReadTime(rest);
                    break;
                case "lilt":
                    tune.Lilt = Number(rest);
                    break;
                case "order":
                    order = rest;
                    break;
                default:
                    tune.ReadPart(words[0], rest);
                    break;
            }
        }
        tune.ReadOrder(order);
        return tune;
    }

    /// <summary>What a part does in one bar of the piece, or nothing.</summary>
    public Bar? Find(string part, int bar)
    {
        var (section, number, _) = Order[bar];
        return _parts.TryGetValue((part, section), out var bars) ? bars[number % bars.Count] : null;
    }

    /// <summary>The root degree of the chord at a step of a bar; the tonic where none is written.</summary>
    public int Chord(int bar, float step)
    {
        var (section, number, _) = Order[((bar % Order.Count) + Order.Count) % Order.Count];
        if (!_chords.TryGetValue(section, out var chords))
            return 1;
        int[] here = chords[number % chords.Count];
        return here[Math.Clamp((int)(step * here.Length / StepsPerBar), 0, here.Length - 1)];
    }

    private void ReadTime(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        (StepsPerBar, StepsPerBeat) = words[0] switch
        {
            "4/4" => (8, 2),
            "3/4" => (6, 2),
            "2/4" => (4, 2),
            "6/8" => (6, 3),
            "9/8" => (9, 3),
            "12/8" => (12, 3),
            _ => throw new FormatException($"Unknown time \"{words[0]}\"."),
        };
        BeatsPerMinute = Number(words[^1]);
    }

    private void ReadPart(string part, string text)
    {
        string[] words = text.Split(' ', 2, StringSplitOptions.TrimEntries);
        if (words.Length < 2)
            throw new FormatException($"Expected a section and its music after \"{part}\".");
        foreach (string section in words[0].Split(','))
        {
            if (part == "chords")
                _chords[section] = [.. words[1].Split(' ').Select(bar => bar.Split('/').Select(int.Parse).ToArray())];
            else
                _parts[(part, section)] = [.. words[1].Split('|').Select((bar, i) => Bar.Parse(bar, StepsPerBar, $"{part} {section}, bar {i + 1}"))];
        }
    }

    private void ReadOrder(string text)
    {
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == ".")
            {
                Order.Add(("", 0, 0));
                continue;
            }
            string[] halves = word.Split(':');
            int bars = _parts.Where(part => part.Key.Section == halves[0]).Select(part => part.Value.Count)
                .Append(_chords.TryGetValue(halves[0], out var chords) ? chords.Count : 0).Max();
            for (int bar = 0; bar < bars; bar++)
                Order.Add((halves[0], bar, halves.Length > 1 ? Number(halves[1]) : 1));
        }
    }

    private static float Number(string text) => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture);
}
