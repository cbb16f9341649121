/*
 * Turns one part of a written tune into sound and lays it on a Mixdown. Perform gives the notes
 * human timing and force and groups them into phrases, with AddTouched splitting ornamented notes
 * into several tones. Play then renders each phrase by itself, gathers them on one track and adds
 * that track as a single layer. Chance comes from the one Dice passed through, so adding, removing
 * or reordering draws changes what later notes get.
 */
namespace VantorGames.Art.Sound.Music;

/// <summary>Plays a tune as people would: nearly together, nearly even, and leaning into the phrase.</summary>
internal static class Band
{
    public static void Play(Mixdown mixdown, Tune tune, string part, Player player, float start, Dice dice)
    {
        var notes = Score.Read(tune, part, player.Home, player.Instrument.Range.Low);
        if (notes.Count == 0)
            throw new ArgumentException($"The tune has no part \"{part}\".");
        var phrases = Perform(tune, player, notes, dice);
        // The track begins at the earliest phrase and not at time 0, so first is taken off every
        // phrase here and given back when the layer is added.
        float first = phrases.Min(phrase => phrase[0].Start), last = phrases.Max(phrase => phrase.Max(tone => tone.End));
        float tail = player.Instrument.Tail;
        using var track = Scratch.Seconds(last - first + tail + 0.2f);
        foreach (var phrase in phrases)
        {
            float begin = phrase[0].Start;
            // The instrument gets tones counted from the start of their own phrase, in a buffer
            // with room for the tail. Tails of neighbouring phrases may overlap, as they are
            // summed.
            Tone[] tones = [.. phrase.Select(tone => tone with { Start = tone.Start - begin })];
            using var sound = Scratch.Seconds(tones.Max(tone => tone.End) + tail);
            player.Instrument.Play(sound.Span, tones, dice);
            Lanes.AddScaled(track.Span[Audio.Samples(begin - first)..], sound.Span, 1);
        }
        // The body works once on the finished track, so all phrases sound through the same one.
        player.Instrument.Body?.Run(track.Span);
        mixdown.Add(start + first, player.Place, track.Span);
    }

    /// <summary>Written notes become timed tones, grouped into breaths, bows or single strokes.</summary>
    private static List<List<Tone>> Perform(Tune tune, Player player, List<Written> notes, Dice dice)
    {
        var phrases = new List<List<Tone>>();
        float middle = (float)notes.Average(note => note.Note), mood = 0, end = -1;
        bool sings = player.Instrument is Sustained;
        foreach (var note in notes)
        {
            // A drift that carries over from note to note. As 0.8² + 0.6² = 1, independent wobbles
            // leave its spread no wider than that of a single one.
            mood = 0.8f * mood + 0.6f * dice.Wobble(player.Loose);
            float time = Time(tune, note.Step) + mood + dice.Wobble(0.5f * player.Loose) + player.Lean + note.Strum * player.Strum;
            float length = Time(tune, note.Step + note.Length) - Time(tune, note.Step);
            // Rises from 0 to 1 and falls back over every four bars, which moves the force between
            // 0.94 and 1.06.
            float arch = MathF.Sin(MathF.PI * (note.Step / (4 * tune.StepsPerBar) % 1));
            float force = player.Force * note.Force * (0.94f + 0.12f * arch) * (1 + 0.007f * Math.Clamp(note.Note - middle, -12, 12)) * dice.Around(1,
                0.08f);

            // With end at -1, a first note on step 0 touches nothing and opens a phrase, so
            // phrases[^1] exists whenever a note is joined.
            bool touches = sings && MathF.Abs(note.Step - end) < 0.01f;
            bool joined = touches && (note.Joined || (dice.Chance(player.Legato) && note.Step % tune.StepsPerBeat != 0));
            end = note.Step + note.Length;
            if (joined)
            {
                // The previous tone is stretched to the exact start of this one, closing the gap
                // it had left. It is the main note, since AddTouched puts ornaments before it.
                var last = phrases[^1][^1];
                phrases[^1][^1] = last with { Length = time - last.Start };
            }
            else
            {
                phrases.Add([]);
            }
            var touch = note.Touch == Touch.Plain && note.Length > 1.5f && dice.Chance(player.Ornament) ? Touch.Flick : note.Touch;
            // A separate note makes room for the next one.
            float held = sings ? length - MathF.Min(0.03f, 0.15f * length) : length + player.Ring;
            AddTouched(phrases[^1], new Tone(time, held, note.Note, force), touch, tune.Scale);
        }
        return phrases;
    }

    private static void AddTouched(List<Tone> phrase, Tone tone, Touch touch, Scale scale)
    {
        // Ornaments take their time from the front of the note, and left is what remains, so the
        // pieces meet and end where the plain note would. A flick on 0.5 s gives 0.044 s above and
        // 0.456 s of the note. Notes too short for their ornament are played plain.
        const float quick = 0.055f;
        float above = tone.Note + Above(scale, (int)tone.Note), left = tone.Length;
        switch (touch)
        {
            case Touch.Flick when left > 3 * quick:
                Add(quick * 0.8f, above, 0.85f);
                break;
            case Touch.Turn when left > 5 * quick:
                Add(1.4f * quick, tone.Note, 1);
                Add(quick, above, 0.9f);
                break;
            case Touch.Slide when left > 3 * quick:
                Add(1.2f * quick, tone.Note - 2, 0.8f);
                break;
        }
        Add(left, tone.Note, 1);

        void Add(float length, float note, float share)
        {
            phrase.Add(new Tone(tone.End - left, length, note, tone.Force * share));
            left -= length;
        }
    }

    /// <summary>How many semitones the next note of the scale lies above this one.</summary>
    private static int Above(Scale scale, int note)
    {
        // The second remainder lifts notes below the tonic into 0 to 11: -3 becomes 9. The
        // appended 12 then ensures a match, and the steps must ascend. With 0 2 4 5 7 9 11, place
        // 11 gives 1.
        int place = (((note - scale.Tonic) % 12) + 12) % 12;
        return scale.Steps.Append(12).First(step => step > place) - place;
    }

    /// <summary>Seconds from the start of the piece; the lilt lengthens the first step of every beat.</summary>
    private static float Time(Tune tune, float step)
    {
        float beat = MathF.Floor(step / tune.StepsPerBeat), within = step - beat * tune.StepsPerBeat;
        // The delay grows up to the first step and shrinks to nothing by the next beat, so beats
        // stay in place. With 4 steps and a lilt of 0.2, step 1 falls at 1.2, step 2 at 2.13 and
        // step 4 at 4. With one step to a beat, within stays below 1 and the division by 0 is not
        // reached.
        float late = within <= 1 ? within * tune.Lilt : tune.Lilt * (tune.StepsPerBeat - within) / (tune.StepsPerBeat - 1);
        return (step + late) * tune.StepSeconds;
    }
}
