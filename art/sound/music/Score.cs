namespace VantorGames.Art.Sound.Music;

/// <summary>A note as it stands on paper: when and how long in steps, and how much the section and the beat lean on it.</summary>
internal readonly record struct Written(float Step, float Length, int Note, float Force, Touch Touch, bool Joined, int Strum);

/// <summary>Turns the signs of one part into notes.</summary>
internal static class Score
{
    /// <param name="home">The first degree is the first tonic at or above this note.</param>
    /// <param name="lowest">The lowest note the instrument has; basses are built from there.</param>
    public static List<Written> Read(Tune tune, string part, int home, int lowest)
    {
        var notes = new List<Written>();
        int[] voices = [home + 2, home + 6, home + 9];
        for (int bar = 0; bar < tune.Order.Count; bar++)
        {
            if (tune.Find(part, bar) is not { } written)
                continue;
            float start = bar * tune.StepsPerBar;
            for (int i = notes.Count - 1; written.Held > 0 && i >= 0 && notes[i].Step + notes[i].Length >= start - 0.01f; i--)
                notes[i] = notes[i] with { Length = notes[i].Length + written.Held };
            foreach (var mark in written.Marks)
            {
                float force = tune.Order[bar].Force * Weight(tune, mark.Step) * (mark.Touch == Touch.Accent ? 1.25f : 1);
                int chord = tune.Chord(bar, mark.Step);
                if (mark.Sign is 'l' or 'm' or 'h' or 'c')
                    voices = Voicing(tune.Scale, chord, voices, home);
                int[] sounding = mark.Sign switch
                {
                    'n' => [tune.Scale.Note(mark.Degree, home) + mark.Bend],
                    'r' => [Bass(tune.Scale, chord, lowest)],
                    'f' => [Bass(tune.Scale, chord + 4, lowest)],
                    'l' => [voices[0]],
                    'm' => [voices[1]],
                    'h' => [voices[2]],
                    'c' => voices,
                    'D' => [Instruments.Drum.Dum],
                    't' => [Instruments.Drum.Tak],
                    _ => [Instruments.Drum.Ka],
                };
                for (int i = 0; i < sounding.Length; i++)
                    notes.Add(new Written(start + mark.Step, mark.Length, sounding[i], force, mark.Touch, mark.Joined, i));
            }
        }
        return notes;
    }

    /// <summary>The chord as three notes, in the position that lies closest to the hand's last one.</summary>
    private static int[] Voicing(Scale scale, int root, int[] last, int home)
    {
        int[] best = last;
        int least = int.MaxValue;
        for (int turn = 0; turn < 3; turn++)
        {
            for (int octave = -1; octave <= 1; octave++)
            {
                int[] notes = [.. Enumerable.Range(0, 3)
                    .Select(i => scale.Note(root + 2 * ((i + turn) % 3) + ((i + turn) / 3 * 7) + 7 * octave, home))];
                // Staying near the home of the hand keeps the chords from wandering off over a long piece.
                int way = notes.Zip(last, (to, from) => Math.Abs(to - from)).Sum() + Math.Abs(notes[1] - home - 5) / 2;
                if (way < least)
                    (best, least) = (notes, way);
            }
        }
        return best;
    }

    /// <summary>A degree as low as the instrument can play it.</summary>
    private static int Bass(Scale scale, int degree, int lowest)
    {
        int note = scale.Note(degree, lowest);
        return note - (note - lowest) / 12 * 12;
    }

    private static float Weight(Tune tune, float step) =>
        step == 0 ? 1.08f : step % tune.StepsPerBeat == 0 ? 1 : MathF.Floor(step) == step ? 0.88f : 0.8f;
}
