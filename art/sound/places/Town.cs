/*
 * Builds the square by day and by night from two pieces of music and the noises around them. Day
 * turns bar numbers of the stroll into seconds, so that bells and horse enter while the lute
 * rests, and leaves birds to chance. Night places its owls at fixed seconds. Both pieces are
 * declared ahead of the ambiences that take them, because static fields are set in the order of
 * the text.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>The town square: by day a lute that strolls, by night a pipe that thinks.</summary>
internal static class Town
{
    /// <summary>
    /// Counting bars from zero, A fills 0 to 8, B 10 to 16 and the second A 18 to 26; the dots
    /// between are empty. Day relies on these numbers, so a change to the order moves its rests
    /// away from the bells.
    /// </summary>
    private static readonly Piece Stroll = new(Tune.Parse("""
        key G major
        time 4/4 at 88
        lilt 0.06
        order A . . B . . A:0.9 .

        tune   A 3-5- 1'--5 | 6-5- 4#--. | 5--- 2--. | 3--- --.. | 3-5- 1'--7 | 6-4- 3-1- | 2-3- 4-2- | 2-1- --..
        bass   A 1-3-5-3- | 2-3-6-2- | 5-6-7-5- | 1-2-3-5- | 6-5-3-1- | 4-6-5-3- | 2-1-5-7- | 1'-5-1---

        tune   B ..1- 4-6- | 5--- 3--. | ..2- 3-4- | 3--- 1--. | 2-1- 6,-1- | 2--- --..
        bass   B 4---6--- | 3---1--- | 2---1--- | 6---3--- | 2---3--- | 5-4-3-2-
        """),
        ("tune", new Player(Plucked.Lute, 67, new Place(-2, 0.1f, 0.3f)) { Ring = 0.25f, Ornament = 0.1f }),
        ("bass", new Player(Plucked.Lute, 43, new Place(-5, -0.1f, 0.3f)) { Ring = 0.1f, Force = 0.6f }));

    /// <summary>
    /// At 60 beats a bar lasts 4 seconds, and the order gives 20 bars, 80 seconds. It opens on an
    /// empty bar, so the wind and crickets are heard before the pipe.
    /// </summary>
    private static readonly Piece Musing = new(Tune.Parse("""
        key E minor
        time 4/4 at 60
        order . A . . B . . .

        chords A 1 3 7 1 6 3 4 1
        pipe   A ..1- 3-4- | /5--- --43 | 4--- 2--. | 1--- --.. | ..1- 3-6- | 7--- 5--. | 6-54 3-1- | 2-1- --..
        harp   A r---m--- | r---h--- | r---m--- | r---l-m- | r---m--- | r---h--- | r---m--- | r---l---

        chords B 6 3 4 7 1 1
        pipe   B ..3- 6-1'- | 7--- 5-3- | 4--5 6--. | 5-4- 2--- | 3--2 1--- | ---- ....
        harp   B r---m--- | r---h--- | r---l--- | r---m--- | r---l-m- | h--- ....
        """),
        ("pipe", new Player(Recorder.LowPipe, 64, new Place(-5, 0.15f, 0.35f)) { Legato = 0.75f, Ornament = 0.25f, Loose = 0.02f, Force = 0.65f }),
        ("harp", new Player(Plucked.Harp, 52, new Place(-6, -0.25f, 0.4f)) { Ring = 2.2f, Loose = 0.015f, Force = 0.55f }));

    /// <summary>Seconds of one bar of the stroll, to place what happens in its rests.</summary>
    private const float Bar = 4 * 60 / 88f;

    public static readonly Ambience Day = new(Stroll, Space.Square, life =>
    {
        var (mixdown, dice) = (life.Mixdown, life.Dice);
        // With a bar of about 2.73 seconds this is 22.4 seconds, just inside the rest of bars 8
        // and 9. Three strokes 1.75 apart begin before the lute returns at 27.3.
        AddBells(mixdown, 8.2f * Bar, 3, 64, dice.Fork(2));
        AddBells(mixdown, 26.1f * Bar, 2, 71, dice.Fork(7));
        AddBirds(mixdown, dice.Fork(3));
        // The horse enters in the rest at bar 16 and is still walking when the tune returns at bar
        // 18.
        AddHorse(mixdown, 16.2f * Bar, dice.Fork(4));
        life.Crowd(7, 0.4f, -22).Wind(-19, 0.1f);
    });

    /// <summary>
    /// The first owl calls during B; the second, at 71.5 seconds, has the closing rest from 68 to
    /// 80 to itself.
    /// </summary>
    public static readonly Ambience Night = new(Musing, Space.Hall, life => life
        .Wind(-21, 0.2f).Cricket(-13, -0.6f, 4150).Cricket(-16, 0.7f, 4480).Cricket(-19, 0.2f, 3900)
        .From(-19, 0.6f, 0.8f).Song(58, Critters.Owl).From(-21, 0.65f, 0.85f).Song(71.5f, Critters.Owl));

    /// <summary>Strokes from a tower while the lute pauses. A bell carries a minor chord of its own; on E or B it fits the key of G.</summary>
    private static void AddBells(Mixdown mixdown, float time, int strokes, float note, Dice dice)
    {
        for (int i = 0; i < strokes; i++)
        {
            // The slot is as long as the bell's own tail, so strokes overlap and ring into each
            // other.
            mixdown.Add(time + 1.75f * i, Bell.Church.Tail, new Place(-6, 0.45f, 0.75f), sound =>
                Bell.Church.Play(sound, [new Tone(0, 1, note, 0.7f)], dice));
        }
    }

    private static void AddBirds(Mixdown mixdown, Dice dice)
    {
        for (float time = 1.5f; time < mixdown.Seconds; time += dice.Between(3.2f, 8.5f))
        {
            var song = dice.Pick<Critters.Whistle[]>([Critters.Sparrow, Critters.Blackbird, Critters.Titmouse]);
            // Drawn before the repeats, so one bird stays where it is until its song is done.
            var place = new Place(-14 + dice.Wobble(4), dice.Between(-0.9f, 0.9f), dice.Between(0.5f, 0.9f));
            // Adding one means a draw of zero still gives a song. Each round moves time past the
            // whole song and a quarter second, so the repeats never overlap and the next bird
            // waits for this one.
            for (int again = 1 + dice.Pick(3); again > 0; again--, time += song.Sum(note => note.Length + note.Pause) + 0.25f)
                Critters.AddSong(mixdown, time, place, song, dice);
        }
    }

    /// <summary>A horse crosses the square from left to right.</summary>
    private static void AddHorse(Mixdown mixdown, float time, Dice dice)
    {
        const int steps = 22;
        for (int i = 0; i < steps; i++)
        {
            // The first step gives across -1 and near 0, step 11 gives 0 and 1, and the last about
            // 0.91, so the horse is loudest and closest in the middle.
            float across = 2f * i / steps - 1, near = 1 - MathF.Abs(across);
            // Every second hoof comes 0.05 early, which turns an even 0.29 into gaps of 0.24 and
            // 0.34 before the wobble: a limping clip-clop.
            float at = time + 0.29f * i + (i % 2 == 0 ? 0 : -0.05f) + dice.Wobble(0.012f);
            mixdown.Add(at, 0.15f, new Place(-13 + 8 * near, 0.9f * across, 0.75f - 0.3f * near), sound =>
            {
                // The loop shares one i among its rounds, so the two hoof pitches alternate only
                // while this callback runs within its own round.
                Struck.Add(sound, Material.Stone, dice.Around(i % 2 == 0 ? 820 : 690, 0.04f), 2400, 0.8f, dice);
                Struck.AddThump(sound, 150, 0.3f, 0.05f);
            });
        }
    }
}
