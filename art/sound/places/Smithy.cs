/*
 * Builds the smithy from a work song and two layers of noise made directly on the mixdown. The
 * hammer is a voice of the tune, so its strokes keep time with the music by themselves, while
 * bellows and quench are timed in seconds. Forge joins these parts, and its helpers draw from
 * separate forks of the dice.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>The blacksmith: a hammer that swings, a low shawm that hums along, bellows and fire.</summary>
internal static class Smithy
{
    /// <summary>
    /// Must stay above Forge, since static fields are set in the order they are written and Forge
    /// takes this value at once. In A the hammer fills the second half of bars four and eight,
    /// where shawm and lute are silent. With the rests the song has 28 bars, or 80 seconds at 84
    /// beats.
    /// </summary>
    private static readonly Piece WorkSong = new(Tune.Parse("""
        key D dorian
        time 4/4 at 84
        lilt 0.1
        order A C . I:0.8 A:0.95 . . .

        chords I 1 1 7 1
        lute   I r..r c.r. | r..r c... | r..r c.r. | r..r ....
        hammer I D.t. D.tk | D.t. D... | D.t. D.tk | D.t. ....

        chords A 1 1 7 1 4 1 5 1
        shawm  A 1-1. 3-1. | 4-3- 1--. | 7,-7,. 2-7,. | 1--- .... | 4-4. 6-4. | 5-43 1--. | 2-1- 7,-5,- | 1--- ....
        lute   A r..c r.c. | r..c r.c. | r..c r.c. | r..c ....
        drum   A D..k D.k. | D..k D.tk | D..k D.k. | D..k t.tk
        hammer A .... .... | .... ..t. | .... .... | .... D.tk | .... .... | .... ..t. | .... .... | ..t. D...

        chords C 4 1 7 5
        low    C [14]------- | [15]------- | [7,4]------- | [25]-----..
        lute   C rlmh mlml | rlmh mlml | rlmh mlml | rlmh m...
        hammer C D... D... | D... D.tk | D... D... | D.t. ....
        """),
        ("shawm", new Player(Shawm.Bass, 50, new Place(-4, -0.2f, 0.35f)) { Legato = 0.3f, Ornament = 0.1f }),
        ("lute", new Player(Plucked.Lute, 57, new Place(-8, 0.25f, 0.3f)) { Ring = 0.12f }),
        ("low", new Player(Fiddle.Drone, 50, new Place(-13, -0.35f, 0.45f))),
        ("drum", new Player(Drum.Great, 0, new Place(-8, 0, 0.45f))),
        ("hammer", new Player(Anvil.Smith, 0, new Place(-5, 0.4f, 0.45f)) { Loose = 0.012f }));

    public static readonly Ambience Forge = new(WorkSong, Space.Room, life =>
    {
        life.Fire(-15, -0.5f, 1.6f);
        AddBellows(life.Mixdown, life.Dice.Fork(3));
        // The song closes with three empty bars, about 8.6 seconds, so the quench starts well
        // after the last note. Its 2.4 seconds end 0.2 before the song does.
        AddQuench(life.Mixdown, WorkSong.Seconds - 2.6f, life.Dice.Fork(4));
    });

    private static void AddBellows(Mixdown mixdown, Dice dice)
    {
        // A pair of strokes is over within 3 seconds, and the shortest gap is 5, so pairs never
        // overlap. Stopping 8 seconds early keeps the last pair clear of the quench.
        for (float time = 1; time < mixdown.Seconds - 8; time += dice.Between(5, 8))
        {
            for (int i = 0; i < 2; i++)
            {
                // The breath gets 1.4 seconds and the next one comes after 1.5, which leaves a
                // short pause between the two strokes.
                mixdown.Add(time + 1.5f * i, 1.4f, new Place(-25, -0.55f, 0.35f), sound =>
                    Hiss.Add(sound, dice.Seed(), Shapes.Swell(1.2f, 0.7f, 0.3f), Shapes.Path((0, 260), (0.7f, 520), (1.2f, 300)), 1));
                // The leather creaks 1.15 seconds into the stroke, as the air is running out.
                mixdown.Add(time + 1.5f * i + 1.15f, 0.3f, new Place(-18, -0.55f, 0.35f), sound =>
                    Soft.AddCreak(sound, Shapes.Steady(60), Shapes.Swell(0.25f, 0.1f, 0.6f), 310, dice));
            }
        }
    }

    /// <summary>The finished piece goes into the water.</summary>
    private static void AddQuench(Mixdown mixdown, float time, Dice dice)
    {
        mixdown.Add(time, 2.4f, new Place(-17, 0.5f, 0.4f), sound =>
        {
            // Steam bursts out within 0.03 seconds and darkens from 3600 to 1900 while it fades;
            // the pour below it is shorter, so the hiss is left alone at the end.
            Hiss.Add(sound, dice.Seed(), Shapes.Strike(0.03f, 2.2f, 0.4f), Shapes.Path((0, 3600), (1.5f, 1900)), 0.6f);
            Liquid.AddPour(sound, 1.3f, Shapes.Strike(0.05f, 1.6f, 0.3f), 520, dice);
        });
    }
}
