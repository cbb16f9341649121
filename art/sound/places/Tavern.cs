/*
 * Builds the tavern from a jig and noises timed around it. Evening starts crowd and fire, then
 * lets AddMugs scatter mugs under the music and AddToast fill the rest after it. Both helpers
 * write straight to the mixdown, and their time limits keep them apart: mugs stop 9 seconds before
 * the end and the toast begins at 6.2.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>The tavern: a small band that stops for a drink, talk, a fire and mugs.</summary>
internal static class Tavern
{
    /// <summary>
    /// Has to stand above Evening, which reads it while static fields are being set from top to
    /// bottom. A voice line may serve several sections, as in A,E, so a change to the fiddle there
    /// alters both. The band grows by section: A has fiddle and lute, E adds pipe and drum, and F
    /// gives the tune more notes.
    /// </summary>
    private static readonly Piece Jig = new(Tune.Parse("""
        key D mixolydian
        time 6/8 at 92
        lilt 0.12
        order A:0.8 E B C:0.75 B:0.95 F . . . . . .

        chords A,E,F 1 7 4/1 5 1 4 5 1
        fiddle A,E 123 5-. | 4-5 ~7-- | 654 3-. | 2-3 5,-. | 123 5-. | 6-7 1'-- | 7-5 4-2 | 3-1 1-.
        fiddle F   123 565 | 4-5 7-5 | 654 321 | 2-3 5,-. | 135 5-3 | 6-7 1'-7 | 754 2-7, | 3-1 1-.
        pipe   E   ... ... | ... ... | 654 3-. | 2-3 5-. | ... ... | ... ... | 7-5 4-2 | 3-1 1-.
        pipe   F   5-- 3-- | 4-- 2-- | 4-- 3-. | 7-- -.. | 5-- 3-- | 6-- 4-- | 5-- 7,-- | 1-- -..
        lute   A   r-c f-c | r-c f-c | r-c r-c | r-c r-. | r-c f-c | r-c f-c | r-c r-c | r-c r-.
        lute   E,F r-c f-c | r-c fcc | r-c r-c | r-c rfr | r-c f-c | r-c fcc | r-c r-c | r-c r-.
        drum   E,F D.t k.t | D.t ktk | D.t D.t | D.t t.. | D.t k.t | D.t ktk | D.t Dtk | D.t D..

        chords B 4 1 7 5 4 1 7 1
        pipe   B 1'-- 6-4 | 5-- -.3 | 4-5 7-6 | 5-- -.. | 1'-2' 1'-6 | 5-6 3-- | 4-3 2-7, | 1-- -..
        fiddle B 6-- 4-- | 3-- 5-. | 2-- 4-- | 7-6 5-. | 6-- 4-- | 3-- 1-- | 2-- 7,-- | 1-- -..
        lute   B rlm hml | rlm hml | rlm hml | rlm h.. | rlm hml | rlm hml | rlm hml | rlm h..
        drum   B D.k k.t | D.k k.. | D.k k.t | D.k t.k

        chords C 6 4 1 5 6 4 5 1
        top    C 6-7 1'-- | 6-4 4-. | 3-4 5-- | 2-- -.. | 6-7 1'-- | 2'-1' 6-. | 5-4 2-7, | 1-- -..
        lute   C r-- f-- | r-- f-- | r-- f-- | r-- f-- | r-- f-- | r-- f-- | r-- f-- | r-- -..
        low    C ... ... | ... ... | ... ... | ... ... | 6-- --- | 4-- --- | 2-- --- | 1-- --.
        """),
        ("fiddle", new Player(Fiddle.Treble, 62, new Place(-4, -0.35f, 0.35f)) { Legato = 0.45f, Ornament = 0.15f }),
        ("pipe", new Player(Recorder.Alto, 74, new Place(-6.5f, 0.35f, 0.35f)) { Legato = 0.3f, Ornament = 0.2f, Lean = 0.005f }),
        ("lute", new Player(Plucked.Lute, 57, new Place(-7, 0.1f, 0.28f)) { Ring = 0.18f }),
        ("top", new Player(Plucked.Lute, 62, new Place(-3, 0.1f, 0.28f)) { Ring = 0.2f }),
        ("low", new Player(Fiddle.Low, 38, new Place(-9, -0.3f, 0.5f)) { Legato = 0.6f }),
        ("drum", new Player(Drum.Frame, 0, new Place(-7, -0.05f, 0.35f)) { Lean = -0.003f }));

    public static readonly Ambience Evening = new(Jig, Space.Room, life =>
    {
        life.Crowd(13, 0.5f, -20).Fire(-16, 0.6f, 2.2f);
        // Mugs and toast draw from different forks, each with its own number.
        AddMugs(life.Mixdown, life.Dice.Fork(4));
        // The toast counts back from the end of the jig, into the six empty bars that close it.
        AddToast(life.Mixdown, Jig.Seconds - 6.2f, life.Dice.Fork(5));
    });

    private static void AddMugs(Mixdown mixdown, Dice dice)
    {
        for (float time = 2; time < mixdown.Seconds - 9; time += dice.Between(3, 8))
        {
            // Place and table are drawn once per mug, outside the callback, so clay and wood share
            // one spot.
            var place = new Place(-5, dice.Between(-0.8f, 0.8f), dice.Between(0.4f, 0.7f));
            bool table = dice.Chance(0.6f);
            mixdown.Add(time, 0.4f, place, sound =>
            {
                Struck.Add(sound, Material.Clay, dice.Between(620, 1050), 2600, 0.5f, dice);
                // The wood sounds in about six of ten cases; otherwise the clay is heard alone, as
                // when two mugs touch.
                if (table)
                    Struck.Add(sound, Material.Oak, dice.Between(130, 190), 900, 0.7f, dice);
            });
        }
    }

    /// <summary>When the band rests, mugs meet, somebody laughs, and somebody swallows.</summary>
    private static void AddToast(Mixdown mixdown, float time, Dice dice)
    {
        for (int i = 0; i < 4; i++)
        {
            // Four mugs meet 0.07 seconds apart, spread from -0.3 to 0.3 across the room. The
            // small wobble keeps them from sounding like a roll.
            mixdown.Add(time + 0.07f * i + dice.Wobble(0.02f), 0.4f, new Place(-1, -0.3f + 0.2f * i, 0.4f), sound =>
                Struck.Add(sound, Material.Clay, dice.Between(700, 1200), 3000, 0.7f, dice));
        }
        mixdown.Add(time + 1.3f, 2, new Place(-11, 0.3f, 0.6f), sound => new Talker(118, 1, dice).Laugh(sound, 7, 0.9f));
        // The second laugh starts 0.6 seconds after the first and overlaps it. It has another
        // voice, and sits on the other side and further down in level.
        mixdown.Add(time + 1.9f, 2, new Place(-14, -0.5f, 0.7f), sound => new Talker(190, 1.12f, dice).Laugh(sound, 5, 0.8f));
        // This knock on oak comes at 4.2, after both laughs have had their 2 seconds, which end at
        // 3.3 and 3.9. It closes the scene 2 seconds before the loop ends.
        mixdown.Add(time + 4.2f, 0.4f, new Place(-5, 0.1f, 0.35f), sound => Struck.Add(sound, Material.Oak, 150, 900, 0.8f, dice));
    }
}
