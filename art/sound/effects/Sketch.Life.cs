/*
 * These methods add the long-running and the living sounds of a place to the same mixdown and dice
 * as the rest of Sketch, and return the sketch for chaining. Fire, Wind, Stream, Crowd and Cricket
 * take their level as an argument and ignore what From has set. Song, Laugh and Cheer start from
 * the current place instead. Drips, Fly, Steps, Snore and Cheer move that place as they go and do
 * not put it back, so call From again after them.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>What goes on in a place for as long as its loop lasts.</summary>
internal sealed partial class Sketch
{
    public Mixdown Mixdown => mixdown;
    public float Seconds => mixdown.Seconds;

    /// <summary>Again and again, never quite in time.</summary>
    public Sketch Every(float first, float shortest, float longest, Action<float> happen)
    {
        // Nothing starts in the last 0.3 of the shortest pause: in a loop of 10 s with a shortest
        // pause of 2, the last start lies before 9.4 s. If first is already later, nothing happens
        // at all. Only the drawn pause moves time on, so keep it above zero.
        for (float time = first; time < Seconds - 0.3f * shortest; time += dice.Between(shortest, longest))
            happen(time);
        return this;
    }

    public Sketch Scatter(float at, float length, int count, Action<float> happen) => Scatter(at, length, count, (_, time) => happen(time));

    public Sketch Bounce(float at, float gap, int count, Action<float, float> land) => Bounce(at, gap, count, (_, time, force) => land(time, force));

    public Sketch Fire(float decibels, float pan, float snaps)
    {
        // Fire, wind and crowd each fork the dice under a number of their own: 1, 2 and 3.
        Elements.AddFire(mixdown, new Place(decibels, pan, 0.3f), snaps, dice.Fork(1));
        return this;
    }

    public Sketch Wind(float decibels, float force)
    {
        Elements.AddWind(mixdown, decibels, force, dice.Fork(2));
        return this;
    }

    public Sketch Stream(float decibels, float pan)
    {
        float period = Seconds;
        // Both drifts get the length of the loop as their period, so that the flow can meet itself
        // at the seam.
        Drift swirl = new(dice.Seed(), 0.8f, period), bed = new(dice.Seed(), 3, period);
        // The pour is as long as the buffer it receives, counted in samples and divided by the
        // rate.
        mixdown.AddBed(new Place(decibels, pan, 0.4f),
            sound => Liquid.AddPour(sound, (float)sound.Length / Audio.Rate, t => 0.7f + 0.2f * swirl.At(t) + 0.1f * bed.At(t), 520, dice));
        return this;
    }

    public Sketch Crowd(int people, float lively, float decibels)
    {
        Materials.Crowd.AddTo(mixdown, people, lively, decibels, dice.Fork(3));
        return this;
    }

    public Sketch Song(float at, Critters.Whistle[] song)
    {
        Critters.AddSong(mixdown, at, _place, song, dice);
        return this;
    }

    public Sketch Cricket(float decibels, float pan, float pitch)
    {
        Critters.AddCricket(mixdown, new Place(decibels, pan, 0.5f), pitch, dice);
        return this;
    }

    public Sketch Laugh(float at, float pitch) => Add(at, 2, sound => new Talker(pitch, pitch > 160 ? 1.12f : 1, dice).Laugh(sound, 6, 0.9f));

    /// <summary>
    /// The first drop waits for one second, so a very short loop has none.
    /// </summary>
    public Sketch Drips(float shortest, float longest) => Every(1, shortest, longest, time =>
        From(-15 + dice.Wobble(4), dice.Wobble(0.9f), 0.7f).Bubble(time, dice.Between(700, 1400), 0.06f, 0.8f));

    /// <summary>It comes, looks around, and sits down.</summary>
    public Sketch Fly(float at, float pan, float to)
    {
        // Cries of 0.55 s start every 0.42 s and overlap into one buzz, rising from -19 to -9 dB.
        // The pan moves in sixths: from -0.6 towards 0.6 the last part sits at 0.4.
        const int parts = 6;
        for (int i = 0; i < parts; i++)
            From(-19 + 2 * i, pan + (to - pan) * i / parts, 0.3f)
                .Cry(at + 0.42f * i, 0.55f, new Throat(175, 0.8f, 0.1f, 0), 0.5f, (0, dice.Wobble(2)), (0.5f, dice.Wobble(3)), (1, dice.Wobble(2)));
        return this;
    }

    /// <summary>Somebody crosses the floor from left to right.</summary>
    public Sketch Steps(float at, int count, float gap, float decibels)
    {
        // Two pitches in turn make a left and a right foot. With eight steps the pan runs from
        // -0.8 to 0.6.
        for (int i = 0; i < count; i++)
            From(decibels, 1.6f * i / count - 0.8f, 0.65f).Knock(at + gap * i, Material.Stone, i % 2 == 0 ? 250 : 285, 1500, 0.8f)
                .Slap(at + gap * i + 0.02f, 700, 0.05f, 0.3f);
        return this;
    }

    /// <summary>Many throats and twice as many hands.</summary>
    public Sketch Cheer(float at, int people)
    {
        // Kept aside because the claps below call From, which overwrites the field. Reading the
        // level from there would make each clap 6 dB quieter than the one before.
        var place = _place;
        for (int i = 0; i < people; i++)
        {
            bool high = i % 3 == 2;
            _place = place with { Pan = dice.Wobble(0.9f) };
            var throat = new Throat(high ? dice.Between(230, 300) : dice.Between(120, 185), high ? 0.88f : 1, 0.35f, 0.4f);
            Cry(at + dice.Between(0, 0.8f), dice.Between(1.2f, 2.8f), throat, dice.Between(0.4f, 0.8f), (0, 0), (0.3f, dice.Between(3, 6)), (1, -2));
        }
        return Scatter(at + 0.3f, 2.4f, 8 * people, time => From(place.Decibels - 6, dice.Wobble(0.9f), 0.7f)
            .Slap(time, dice.Between(800, 1400), 0.03f, 0.5f));
    }

    /// <summary>In, and out again. The first is the loudest.</summary>
    public Sketch Snore(float first, float gap, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // In a gap of 4 s the breath goes in until 1.52 s and out from 2 to 3.6 s, which
            // leaves a short rest before the next.
            float at = first + gap * i;
            From(i == 0 ? -9 : -14, 0.4f, 0.4f).Cry(at, 0.38f * gap, new Throat(64, 1.4f, 0.95f, 1.2f), 0.8f, (0, -2), (0.7f, 3), (1, 4));
            From(-20, 0.4f, 0.4f).Rush(at + 0.5f * gap, 0.4f * gap, 900, 420, 0.5f, 1.4f, 0.2f);
        }
        return this;
    }
}
