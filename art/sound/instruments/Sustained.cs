namespace VantorGames.Art.Sound.Instruments;

/// <summary>What a player does at one moment of a held note.</summary>
internal readonly record struct Moment(float Frequency, float Pressure, float SinceAttack);

/// <summary>Instruments that are fed while they sound: bowed strings, pipes and reeds. A phrase is one breath or one bow.</summary>
internal abstract class Sustained : Instrument
{
    protected float Attack { get; init; } = 0.04f;

    protected float Release { get; init; } = 0.08f;

    /// <summary>Seconds the pitch needs from one slurred note to the next.</summary>
    protected float Glide { get; init; } = 0.01f;

    protected float VibratoRate { get; init; } = 5.2f;

    protected float VibratoCents { get; init; } = 12;

    /// <summary>How far below the note a phrase begins, and how far it sinks at its end, in cents.</summary>
    protected float Scoop { get; init; } = 15;

    /// <summary>How much a long note grows towards its middle.</summary>
    protected float Arc { get; init; } = 0.15f;

    /// <summary>How much every harmonic lives a life of its own; without it a held note is an organ.</summary>
    protected float Restless { get; init; } = 0.12f;

    protected abstract int Harmonics { get; }

    public override float Tail => Release + 0.05f;

    /// <summary>Sets how strong each harmonic is right now.</summary>
    protected abstract void Colour(Span<float> strengths, in Moment now);

    /// <summary>Adds breath or bow noise; <paramref name="pressure"/> tells how hard the phrase is played at any time.</summary>
    protected virtual void AddAir(Span<float> output, Shape pressure, ReadOnlySpan<Tone> phrase, Dice dice)
    {
    }

    public override void Play(Span<float> output, ReadOnlySpan<Tone> phrase, Dice dice)
    {
        int ticks = output.Length / Audio.Tick;
        var pressures = new float[ticks + 2];
        var tone = new HarmonicTone(Harmonics);
        Span<float> chance = stackalloc float[Harmonics], life = stackalloc float[Harmonics];
        life.Clear();
        uint seed = dice.Seed();
        Drift wander = new(dice.Seed(), 4), quiver = new(dice.Seed(), 11), swell = new(dice.Seed(), 6);
        float rate = dice.Around(VibratoRate, 0.12f), turn = dice.Next();
        float start = phrase[0].Start, end = phrase[^1].End, note = phrase[0].Note - Scoop / 100;
        float approach = 1 - MathF.Exp(-Audio.TickSeconds / Glide), lean = 1 - MathF.Exp(-Audio.TickSeconds / 0.015f);
        float force = phrase[0].Force;
        int current = 0;
        for (int tick = 0; tick < ticks; tick++)
        {
            float time = tick * Audio.TickSeconds;
            if (time < start)
                continue;
            while (current + 1 < phrase.Length && time >= phrase[current + 1].Start)
                current++;
            var now = phrase[current];
            float age = time - now.Start, through = Math.Clamp(age / now.Length, 0, 1);
            note += (now.Note - note) * approach;

            float fade = time < end ? 1 : Shapes.Ease(1 - (time - end) / Release);
            float arc = 1 + Arc * (MathF.Sin(MathF.PI * MathF.Pow(through, 0.8f)) - 0.6f) * Shapes.Ease(now.Length * 2);
            float join = current > 0 ? 1 - 0.5f * Shapes.Ease(age / 0.012f) * MathF.Exp(-age / 0.018f) : 1;
            force += (now.Force * arc * join - force) * lean;
            float pressure = force * Shapes.Ease((time - start) / Attack) * fade * (1 + 0.05f * swell.At(time));

            float vibrato = VibratoCents * Shapes.Ease((age - 0.18f) / 0.35f) * MathF.Sin(2 * MathF.PI * (turn + rate * time));
            float cents = vibrato + 3 * wander.At(time) + 2 * quiver.At(time) - Scoop * (1 - fade);
            float frequency = Audio.Frequency(note + cents / 100);

            pressures[tick + 1] = pressure;
            Colour(tone.Strengths, new Moment(frequency, pressure * (1 + 0.004f * vibrato), time - start));
            Noise.Fill(chance, seed + (uint)(tick * Harmonics));
            for (int k = 0; k < Harmonics; k++)
            {
                life[k] += 0.05f * (2 * chance[k] - life[k]);
                tone.Strengths[k] *= 1 + 3 * Restless * life[k];
            }
            tone.Add(output.Slice(tick * Audio.Tick, Audio.Tick), frequency);
        }
        AddAir(output, time => pressures[Math.Min((int)(time / Audio.TickSeconds), ticks)], phrase, dice);
    }
}
