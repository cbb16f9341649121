namespace VantorGames.Art.Sound.Effects;

/// <summary>
/// An effect, told in the order in which it happens: when, what, how high, how hard. Pitches are in Hz and stray a little, so that no two
/// takes are the same.
/// </summary>
internal sealed partial class Sketch(Mixdown mixdown, Dice dice)
{
    private Place _place = new(Decibels: 0);

    public Sketch(float seconds, Space space, Dice dice) : this(new Mixdown(seconds, space), dice)
    {
    }

    public Dice Dice => dice;

    /// <summary>Where and how loud everything is that follows.</summary>
    public Sketch From(float decibels, float pan = 0, float distance = 0.2f)
    {
        _place = new(decibels, pan, distance);
        return this;
    }

    public Sketch Add(float at, float length, Paint paint)
    {
        mixdown.Add(MathF.Max(0, at), length, _place, paint);
        return this;
    }

    /// <param name="hardness">The frequency up to which the blow wakes partials: 800 for a fist, 3000 for wood, 8000 for steel.</param>
    public Sketch Knock(float at, Material what, float pitch, float hardness = 2600, float force = 0.7f)
    {
        float ring = MathF.Min(what.LongestRing, 2.2f / (what.Loss * pitch));
        return Add(at, 0.06f + 1.4f * ring, sound => Struck.Add(sound, what, dice.Around(pitch, 0.04f), hardness, force, dice));
    }

    /// <summary>The push of something heavy.</summary>
    public Sketch Thump(float at, float pitch = 90, float force = 0.6f, float length = 0.2f) =>
        Add(at, 2 * length + 0.05f, sound => Struck.AddThump(sound, dice.Around(pitch, 0.05f), force, length));

    public Sketch Slap(float at, float centre, float length = 0.08f, float force = 0.5f) =>
        Add(at, 2 * length + 0.02f, sound => Soft.AddSlap(sound, dice.Around(centre, 0.05f), length, force, dice));

    /// <summary>Cloth, leather, leaves, gravel. A coarser grain rustles more slowly.</summary>
    public Sketch Rustle(float at, float length, float centre, float force = 0.4f, float grain = 85) =>
        Add(at, length + 0.02f,
            sound => Soft.AddRustle(sound, Shapes.Swell(length, 0.35f * length, force), Shapes.Steady(dice.Around(centre, 0.06f)), grain, dice));

    public Sketch Swing(float at, float thickness, float length, float force = 0.6f) =>
        Add(at, length, sound => Soft.AddSwing(sound, thickness, length, force, dice));

    /// <summary>Wood or rope under load, from one speed to another.</summary>
    public Sketch Creak(float at, float length, float from, float to, float pitch, float force = 0.6f) =>
        Add(at, length + 0.05f,
            sound => Soft.AddCreak(sound, Shapes.Path((0, from), (length, to)), Shapes.Swell(length, 0.5f * length, force), dice.Around(pitch, 0.06f),
                dice));

    /// <summary>Air that rushes from one height to another.</summary>
    public Sketch Rush(float at, float length, float from, float to, float force = 0.3f, float sharpness = 1, float peak = 0.4f) =>
        Add(at, length, sound =>
            Hiss.Add(sound, dice.Seed(), Shapes.Swell(length, peak * length, force), Shapes.Path((0, from), (length, to)), sharpness));

    /// <summary>A plain tone that slides from one height to another.</summary>
    public Sketch Slide(float at, float length, float from, float to, float force = 0.3f, float peak = 0.2f) =>
        Add(at, length, sound => Partial.AddGliding(sound, Shapes.Path((0, from), (length, to)), Shapes.Swell(length, peak * length, force)));

    /// <summary>Small bells, by their note numbers, one after the other.</summary>
    public Sketch Chimes(float at, float gap, params ReadOnlySpan<int> notes) => Ring(Bell.Chime, at, gap, 0.6f, notes);

    public Sketch Ring(Instrument what, float at, float gap, float force, params ReadOnlySpan<int> notes)
    {
        foreach (int note in notes)
        {
            Add(at, what.Tail + 0.4f, sound => what.Play(sound, [new Tone(0, 0.4f, note, force)], dice));
            at += gap * dice.Around(1, 0.06f);
        }
        return this;
    }

    public Sketch Bubble(float at, float pitch, float length = 0.06f, float force = 0.5f) =>
        Add(at, 2 * length, sound => Liquid.AddBubble(sound, dice.Around(pitch, 0.08f), 0.4f, length, force));

    public Sketch Pour(float at, float length, float centre, float force = 0.5f) =>
        Add(at, length + 0.1f, sound => Liquid.AddPour(sound, length, Shapes.Swell(length, 0.3f * length, force), centre, dice));

    public Sketch Gulp(float at, float pitch = 210, float force = 0.8f) => Add(at, 0.25f, sound => Liquid.AddGulp(sound, pitch, force, dice));

    public Sketch Pop(float at, float pitch = 560, float force = 0.9f) => Add(at, 0.2f,
        sound => Liquid.AddPop(sound, dice.Around(pitch, 0.06f), force, dice));

    /// <param name="melody">Pairs of a share of the length and semitones above the throat's own pitch.</param>
    public Sketch Cry(float at, float length, Throat throat, float force, params (float Time, float Semitones)[] melody)
    {
        var pitch = Shapes.Path([.. melody.Select(point => (point.Time * length, point.Semitones))]);
        return Add(at, length + 0.1f, sound => throat.Cry(sound, length, pitch, force, dice));
    }

    /// <summary>The same thing many times within a while, more at its beginning.</summary>
    public Sketch Scatter(float at, float length, int count, Action<Sketch, float> happen)
    {
        for (int i = 0; i < count; i++)
            happen(this, at + length * MathF.Pow((i + dice.Next()) / count, 1.3f));
        return this;
    }

    /// <summary>Something falls and bounces: each time sooner and softer.</summary>
    public Sketch Bounce(float at, float gap, int count, Action<Sketch, float, float> land, float shrink = 0.68f)
    {
        float force = 1;
        for (int i = 0; i < count; i++, at += gap, gap *= shrink, force *= 0.75f)
            land(this, at, force);
        return this;
    }

    public Clip Finish(float loudness = -17) => mixdown.Finish(Mixing.Finish.Effect with { Loudness = loudness });
}
