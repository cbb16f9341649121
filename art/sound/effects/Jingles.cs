/*
 * Writes short pieces as text notation and turns them into recipes that play them. Tune.Parse
 * reads the score, and each part in it is given to the Player listed under the same name. Jingle
 * wraps a Piece in a Recipe; when that is called, Play lays the music on a new Mixdown, and Finish
 * makes the Clip. Give and Toast step in between those two, adding struck sounds before the
 * mixdown is finished. The pieces are parsed while the class initialises, so an exception from a
 * bad score would show up as a failure of the whole class.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>Short pieces that say how something went.</summary>
internal static class Jingles
{
    /// <summary>
    /// It sounds over the music of every place, whatever its key. So it is made of D, G and A, which belong to nearly all of them: a call
    /// in fourths and fifths, as one plays it from a tower. There are as many ends as it has takes.
    /// </summary>
    private static readonly Piece[] Call =
    [
        Calling("!1'-- --.", "<14><51'><4'5'>"), Calling("!1'-5 1'-.", "<1'5><1'4'>5'"), Calling("145 !1'-.", "..<51'>")
    ];

    /// <summary>
    /// Builds one version of the call: end becomes the third bar of the shawm, sparkle the first
    /// half of the chime's third bar, and the rest is shared. A bar of 6/8 has six slots, so end
    /// must fill six and sparkle three. Marks such as ! and ' take no slot, and a bracketed pair
    /// takes one: "&lt;1'5&gt;&lt;1'4'&gt;5'" is three slots.
    /// </summary>
    private static Piece Calling(string end, string sparkle) => new(Tune.Parse($"""
        key D major
        time 6/8 at 130
        shawm  A 145 1'-- | 4-5 45- | {end}
        second A ..1 5-- | 1-1 1-- | !1-- --.
        lute   A [15]-- 1-- | 4-- [15]-. | [151']-- -..
        drum   A D.. D.k | D.. Dtt | !D.. ...
        chime  A ... ... | ... ... | {sparkle} ...
        """),
        ("shawm", new Player(Shawm.Treble, 62, new Place(-3, -0.25f, 0.35f)) { Force = 0.75f, Loose = 0.004f }),
        ("second", new Player(Shawm.Treble, 62, new Place(-6, 0.3f, 0.4f)) { Force = 0.65f, Loose = 0.005f }),
        ("lute", new Player(Plucked.Lute, 50, new Place(-2, -0.4f, 0.3f)) { Ring = 0.3f }),
        ("drum", new Player(Drum.Great, 0, new Place(-7, 0, 0.3f)) { Loose = 0.003f }),
        ("chime", new Player(Bell.Chime, 74, new Place(-7, 0.2f, 0.45f)) { Loose = 0.003f }));

    /// <summary>
    /// The chords line has one entry a bar, and a slash splits a bar between two chords, so "1 7/5
    /// 1" covers the same three bars as the parts. Adding a bar means adding it to the chords and
    /// to each part.
    /// </summary>
    private static readonly Piece Won = new(Tune.Parse("""
        key D mixolydian
        time 6/8 at 134
        chords A 1 7/5 1
        pipe   A 566 5-3 | 454 7,-2 | !1-- -..
        fiddle A 3-- 1-- | 2-- 5,-- | 3-- -..
        lute   A r-c f-. | r-c r-. | c-- -r.
        drum   A D.t k.t | D.t Dtt | D.. .k.
        """),
        ("pipe", new Player(Recorder.Alto, 74, new Place(-2, 0.2f, 0.3f)) { Force = 0.8f, Loose = 0.004f, Ornament = 0.3f }),
        ("fiddle", new Player(Fiddle.Treble, 62, new Place(-6, -0.3f, 0.35f)) { Loose = 0.005f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(0, -0.1f, 0.25f)) { Ring = 0.3f }),
        ("drum", new Player(Drum.Frame, 0, new Place(-4, 0.1f, 0.3f)) { Loose = 0.003f }));

    /// <summary>
    /// In the second bar the parts play in the first two of eight slots and then rest. That leaves
    /// the end free for the strikes that Give adds, so notes written there would sound together
    /// with them.
    /// </summary>
    private static readonly Piece Lost = new(Tune.Parse("""
        key D minor
        time 4/4 at 126
        chords A 1/4 5
        shawm  A 5-4- 3-2- | 1-.. ....
        lute   A r.c. r.c. | r-.. ....
        drum   A D.k. D.k. | D... ....
        """),
        ("shawm", new Player(Shawm.Tired, 50, new Place(-2, 0.1f, 0.25f)) { Loose = 0.008f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(-1, -0.3f, 0.25f)) { Ring = 0.2f }),
        ("drum", new Player(Drum.Hand, 0, new Place(-5, 0.2f, 0.25f))));

    /// <summary>
    /// The low part moves with the chords: in bar two it holds [63] for four slots and [74] for
    /// four, just as "6/7" changes in the middle of the bar. Change one and the other has to
    /// follow.
    /// </summary>
    private static readonly Piece Dungeon = new(Tune.Parse("""
        key D minor
        time 4/4 at 116
        chords A 1 6/7 1
        horn   A 1-15 --1'- | 6-61' 7-5- | !1'--- --..
        low    A [15]------- | [63]---[74]--- | [15]--- --..
        drum   A D...D.DD | D...D.DD | !D... ....
        """),
        ("horn", new Player(Shawm.Bass, 50, new Place(-2, -0.2f, 0.4f)) { Force = 0.8f, Loose = 0.004f }),
        ("low", new Player(Fiddle.Low, 38, new Place(-8, 0.3f, 0.5f))),
        ("drum", new Player(Drum.Great, 0, new Place(-10, 0, 0.35f)) { Loose = 0.003f }));

    /// <summary>A carol that nobody has sung before.</summary>
    private static readonly Piece Winter = new(Tune.Parse("""
        key D major
        time 4/4 at 152
        chords A 1 1 4 5/1
        chime  A 5-3- 5-6- | 5-3- 1--- | 4-6- 1'-6- | 5-2- 1---
        pipe   A 3-1- 3-4- | 3-1- 5,--- | 1-4- 6-4- | 2-7,- 1---
        lute   A r-m- l-m- | r-m- l-m- | r-m- l-m- | r-m- r---
        sleigh A k.kk k.kk | k.kk k.kk | k.kk k.kk | k.k. k...
        """),
        ("chime", new Player(Bell.Chime, 74, new Place(-3, 0.1f, 0.35f)) { Loose = 0.004f }),
        ("pipe", new Player(Recorder.Alto, 74, new Place(-8, -0.3f, 0.4f)) { Loose = 0.005f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(-5, 0.3f, 0.3f)) { Ring = 0.3f }),
        ("sleigh", new Player(Drum.Hand, 0, new Place(-15, 0, 0.3f))));

    /// <summary>It creeps in on its toes, and trips on the last step.</summary>
    private static readonly Piece Haunting = new(Tune.Parse("""
        key D minor
        time 3/4 at 138
        chords A 1 1 4 5 1
        shawm  A 1.3.5. | 1'--5-. | 6.4.1. | 2--5,-. | 1-- ...
        harp   A r.l.m. | r.l.m. | r.l.m. | r.l.m. | c-----
        low    A ...... | ...... | 4----- | 5----- | 1-----
        """),
        ("shawm", new Player(Shawm.Tired, 50, new Place(-2, -0.1f, 0.3f)) { Loose = 0.008f }),
        ("harp", new Player(Plucked.Harp, 62, new Place(-4, 0.35f, 0.4f)) { Ring = 0.8f }),
        ("low", new Player(Fiddle.Low, 38, new Place(-9, -0.3f, 0.5f))));

    /// <summary>Something with long ears crosses a meadow.</summary>
    private static readonly Piece Spring = new(Tune.Parse("""
        key D major
        time 6/8 at 112
        chords A 1 4 1/5 1
        pipe   A 1.3 5.3 | 6.4 1'-. | 5.3 2.5 | !1-- -..
        second A ... 3.1 | 4.1 6-. | 3.1 7,.2 | 5,-- -..
        lute   A r.m h.m | r.m h.m | r.m r.m | c-- -..
        drum   A D.k ..k | D.k ..k | D.k D.k | D.. ...
        """),
        ("pipe", new Player(Recorder.Alto, 74, new Place(-2, 0.2f, 0.3f)) { Loose = 0.005f, Ornament = 0.2f }),
        ("second", new Player(Recorder.Alto, 74, new Place(-7, -0.3f, 0.4f)) { Loose = 0.007f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(-3, -0.1f, 0.25f)) { Ring = 0.15f }),
        ("drum", new Player(Drum.Hand, 0, new Place(-8, 0.1f, 0.3f))));

    /// <summary>
    /// The chime waits two bars and enters on the last. Its "&lt;13&gt;&lt;51'&gt;5'-" fills four
    /// slots, because each pair counts as one, and the four after it complete the bar of eight.
    /// </summary>
    private static readonly Piece Fair = new(Tune.Parse("""
        key D major
        time 4/4 at 144
        chords A 1 4/5 1
        shawm  A 1-13 5-3- | 4-6- 7-2'- | !1'--- --..
        second A ..1- 3-1- | 1-4- 5-7- | 3--- --..
        lute   A c-r- c-r- | c-c- c-c- | c--- --..
        drum   A D.kk D.kk | D.D. Dttt | !D... ....
        chime  A .... .... | .... .... | <13><51'>5'- --..
        """),
        ("shawm", new Player(Shawm.Treble, 62, new Place(-3, -0.2f, 0.35f)) { Force = 0.75f, Loose = 0.004f }),
        ("second", new Player(Shawm.Treble, 62, new Place(-7, 0.3f, 0.4f)) { Loose = 0.005f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(-3, -0.4f, 0.3f)) { Ring = 0.2f }),
        ("drum", new Player(Drum.Frame, 0, new Place(-5, 0, 0.3f)) { Loose = 0.003f }),
        ("chime", new Player(Bell.Chime, 74, new Place(-9, 0.2f, 0.45f))));

    /// <summary>Everybody sings, nobody agrees when.</summary>
    private static readonly Piece Birthday = new(Tune.Parse("""
        key D major
        time 3/4 at 168
        chords A 1 5 5 1 4 1 5 1
        fiddle A 1-3-5- | 4-2--. | 2-4-6- | 5-3--. | 4-6-1'- | 5-3-1- | 2-3-7,- | 1----.
        shawm  A 1-1-3- | 2-7,--. | 7,-2-4- | 3-1--. | 1-4-6- | 3-1-5,- | 7,-7,-5,- | 5,----.
        lute   A r-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-c- | c-....
        drum   A D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.t. | !D.....
        """),
        ("fiddle", new Player(Fiddle.Treble, 62, new Place(-3, -0.35f, 0.3f)) { Legato = 0.2f, Loose = 0.02f }),
        ("shawm", new Player(Shawm.Bass, 50, new Place(-6, 0.35f, 0.3f)) { Loose = 0.028f, Lean = 0.02f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(-4, 0.1f, 0.25f)) { Ring = 0.1f }),
        ("drum", new Player(Drum.Frame, 0, new Place(-7, 0, 0.3f))));

    /// <summary>The low notes walk, the mugs keep time.</summary>
    private static readonly Piece Harvest = new(Tune.Parse("""
        key D major
        time 2/4 at 118
        chords A 1 1 5 5 5 5 1 1
        shawm  A 1-35 | 5-3- | 4-24 | 4-2- | 2-46 | 5-4- | 3-2- | 1--.
        bass   A r.f. | r.f. | r.f. | r.f. | r.f. | r.f. | r.f. | r...
        lute   A .c.c | .c.c | .c.c | .c.c | .c.c | .c.c | .c.c | c-..
        drum   A D.t. | D.t. | D.t. | D.t. | D.t. | D.t. | D.tt | D...
        """),
        ("shawm", new Player(Shawm.Treble, 62, new Place(-4, -0.2f, 0.3f)) { Loose = 0.01f }),
        ("bass", new Player(Shawm.Bass, 38, new Place(-3, 0.3f, 0.3f)) { Loose = 0.01f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(-5, 0.1f, 0.25f)) { Ring = 0.05f }),
        ("drum", new Player(Drum.Frame, 0, new Place(-6, 0, 0.3f))));

    /// <summary>
    /// Static fields are initialised from top to bottom, and this table reads the pieces at once,
    /// so they have to be declared above it; a piece moved below would still be null here. Event
    /// may stand below because it is a constant. For the first entry, take modulo three picks the
    /// ending, so take 4 plays Call[1], while Music stays Call[0] for all takes. Where Make is
    /// replaced, loudness and Music still come from Jingle.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        ["sounds/misc/jingle"] = Jingle(Call[0], 3.1f) with
        {
            Make = dice => Play(Call[dice.Take % Call.Length], 3.1f, Space.Hall, dice).Finish(Finish.Effect),
            Takes = Call.Length
        },
        ["sounds/jingles/jingle_dungeon"] = Jingle(Dungeon, 5.4f),
        ["sounds/jingles/jingle_xmas"] = Jingle(Winter, 7.2f, Event),
        ["sounds/jingles/jingle_halloween"] = Jingle(Haunting, 7, Event),
        ["sounds/jingles/jingle_easter"] = Jingle(Spring, 5, Event),
        ["sounds/jingles/jingle_event"] = Jingle(Fair, 5.2f, Event),
        ["sounds/jingles/jingle_birthday"] = Jingle(Birthday, 9.2f, Event),
        ["sounds/jingles/jingle_oktoberfest"] = Jingle(Harvest, 8.9f, Event) with { Make = Toast },
        ["sounds/dot/boss/all/dot_bossfight_win"] = Jingle(Won, 2.9f),
        ["sounds/dot/boss/all/dot_bossfight_lost"] = Jingle(Lost, 3) with { Make = Give },
    };

    /// <summary>The tunes of events are greetings at a fifth of their volume, and at times rewards in full.</summary>
    private const float Event = -1;

    /// <summary>
    /// Nothing is rendered here: the lambda keeps the piece and its length until the recipe is
    /// made. Without a third argument the loudness is -4, as for the dungeon; the event tunes pass
    /// Event and get -1.
    /// </summary>
    private static Recipe Jingle(Piece music, float seconds, float decibels = -4) =>
        new(dice => Play(music, seconds, Space.Hall, dice).Finish(Finish.Effect), decibels) { Music = music };

    /// <summary>
    /// Returns the mixdown unfinished, so that a caller can still add sounds to it. Each caller has
    /// to call Finish itself to get a Clip.
    /// </summary>
    private static Mixdown Play(Piece music, float seconds, Space space, Dice dice)
    {
        // A new mixdown for each call, so takes never mix into one another.
        var mixdown = new Mixdown(seconds, space);
        // The music starts 0.01 seconds in, not at zero; times added later by Give and Toast count
        // from the start of the mixdown.
        music.Play(mixdown, 0.01f, dice);
        return mixdown;
    }

    /// <summary>The low shawm sinks, gives up, and somewhere a lid falls off a pot.</summary>
    private static Clip Give(Dice dice)
    {
        // The piece, its length and the smaller space are set here, not by the Jingle entry whose
        // Make this replaces. A new length for the lost fight has to be entered here to be heard.
        var mixdown = Play(Lost, 3, Space.Room, dice);
        // Nine strikes start at 1.75 and close up like a lid spinning to rest: the next come at
        // 1.94 and about 2.09, the last at about 2.495 with a force near 0.11. That is half a
        // second before the mixdown ends, so a wider gap or more strikes need more than 3 seconds.
        float time = 1.75f, gap = 0.19f, force = 0.5f;
        // The order in the loop header matters: time moves on by the current gap before the gap
        // shrinks. The lambda reads the shared variable force, not a copy, so each strike gets its
        // own force only if Add runs the lambda before it returns.
        for (int i = 0; i < 9; i++, time += gap, gap *= 0.78f, force *= 0.83f)
            mixdown.Add(time, 0.5f, new Place(6, 0.45f, 0.35f), sound => Struck.Add(sound, Material.Pot, dice.Around(610, 0.03f), 3000, force, dice));
        // Finish comes last, once the strikes lie on the same mixdown as the music.
        return mixdown.Finish(Finish.Effect);
    }

    /// <summary>
    /// Plays the harvest tune and, as it ends, knocks four mugs together. It stands in for the Make
    /// that Jingle built.
    /// </summary>
    private static Clip Toast(Dice dice)
    {
        // As in Give, this length is the one that counts for the sound. It must exceed
        // Harvest.Seconds by enough for the mugs, the last of which starts 0.18 after the tune; a
        // slower tempo or more bars therefore call for a larger number here. Their places run from
        // -0.5 to 0.4 in steps of 0.3, and each mug draws its own pitch.
        var mixdown = Play(Harvest, 8.9f, Space.Room, dice);
        for (int i = 0; i < 4; i++)
            mixdown.Add(Harvest.Seconds + 0.06f * i, 0.4f, new Place(2, 0.3f * i - 0.5f, 0.3f),
                sound => Struck.Add(sound, Material.Clay, dice.Between(700, 1200), 3000, 0.8f, dice));
        return mixdown.Finish(Finish.Effect);
    }
}
