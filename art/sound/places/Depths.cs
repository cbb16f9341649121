/*
 * Holds the sound of the underground places and darker moments as ready-made Ambience values. Each
 * joins a Piece, a Space and a function that adds the noises of the place; Ambience.Render later
 * mixes them into one loop as long as the tune. The tunes are parsed when the class is
 * initialised, so one bad bar makes the whole class fail on first use, while the noise functions
 * run at rendering. The name beside each player must match a part in the text, since Tune.Find
 * answers an unknown name with null, not an error. Each order ends in dots, bars where the band
 * rests and the place is heard.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>Below the ground it is dark, and there is time to listen.</summary>
internal static class Depths
{
    /// <summary>Evil at home: it tiptoes in its own hall.</summary>
    public static readonly Ambience Underworld = new(new(Tune.Parse("""
        key D minor
        time 4/4 at 84
        lilt 0.08
        order A:0.9 B A . .

        chords A 1 1 6 5 1 4 5 1
        shawm  A 1..1 3-5- | 5--. 3--. | 6..6 1'-6- | 5--. 2--. | 1..1 3-5- | 6--. 4--. | 5-4- 2-7,- | 1--- ....
        lute   A r.c. r.c. | r.c. rfc. | r.c. r.c. | r.c. rfc. | r.c. r.c. | r.c. rfc. | r.c. r.c. | r.c. c...
        bell   A .... .... | .... .... | .... .... | .... .... | .... .... | .... .... | .... .... | .... 1---

        chords B 4 7 3 6 4 5 1 1
        fiddle B 1'--6 4--- | 2'--7 4--. | 7--5 3--- | 6--- 3--. | 4-6- 1'-6- | 5-7- 2'-7- | 1'--- --.. | .... ....
        low    B 4--- 6--- | 7--- 2--. | 3--- 5--- | 6--- 1--. | 4--- 1--- | 5--- 2--- | 1--- --.. | .... ....
        lute   B r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-c. c... | .... ..rr
        """),
        ("shawm", Musicians.LowShawm(-4, -0.2f, 48)), ("fiddle", Musicians.Fiddle(-5, 0.2f, 60)), ("low", Musicians.LowFiddle(-9, -0.3f, 36)),
        ("lute", Musicians.Lute(-6, 0.1f, 57, 0.06f)),
        ("bell", Musicians.Church(-9, 0.5f, 60))), Space.Hall, life => life
        .Fire(-15, 0.6f, 1.6f).Wind(-20, 0.1f)
        .Every(5, 8, 14, time => life.From(-14, life.Dice.Wobble(0.9f), 0.7f)
        .Scatter(time, 0.7f, 8, at => life.Knock(at, Material.Plate, life.Dice.Between(600, 1000), 2800, 0.5f)))
        .From(-11, -0.4f, 0.8f).Laugh(life.Seconds - 4.4f, 84));

    /// <summary>It goes down only. The music tries to make up for it.</summary>
    public static readonly Ambience Hellevator = new(new(Tune.Parse("""
        key D dorian
        time 4/4 at 112
        lilt 0.06
        order A:0.9 B C D A:0.9 . . .

        chords A 1 4 1 4 3 7 5 1
        pipe   A 5-65 3--- | 4--6 4--. | 5-65 1'--5 | 6--- --.. | 7-57 5--3 | 4-2- 4--. | 5-4- 2--4 | 1--- --..
        lute   A r.cr .cr. | r.cr .cr. | r.cr .cr. | r.cr .cr. | r.cr .cr. | r.cr .cr. | r.cr .cr. | r.cr c...
        drum   A D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk t...

        chords B 7 1 7 1
        chime  B 4-2- 7,-2- | 5-3- 1--. | 4-4- 2-4- | 3--- --..
        lute   B r.cr .cr. | r.cr .cr. | r.cr .cr. | r.cr .cr.
        drum   B D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt.

        chords C 4 1 4 5
        fiddle C 1'--6 4--- | 5--3 1--- | 6--4 6-1'- | 7--- --..
        lute   C r.cr .cr. | r.cr .cr. | r.cr .cr. | r.cr .cr.
        drum   C D.kk .kt. | D.kk .kt. | D.kk .kt. | Dtkt t.t.

        chords D 3 7 1 4 3 7 5 1
        pipe   D 5--3 5-7- | 4--2 4--. | 3-1- 5--3 | 6-4- 6--. | 7-5- 3--5 | 4-2- 7,--. | 5-4- 7,-2- | 2-1- --..
        chime  D 3--- 5--- | 2--- ---. | 1--- 3--- | 4--- ---. | 5--- 3--- | 2--- ---. | .... .... | .... ....
        lute   D r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. r-c. | r.cr .cr. | r.cr c...
        drum   D D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk .kt. | D.kk t...
        """),
        ("pipe", Musicians.Pipe(-5, 0.1f, 74)), ("chime", Musicians.Chime(-7, -0.2f, 74)), ("fiddle", Musicians.Fiddle(-6, 0.25f)),
        ("lute", Musicians.Lute(-5, -0.2f, 57, 0.05f)),
        ("drum", Musicians.HandDrum(-11, 0.15f))), Space.Room, life => life
        .Wind(-17, 0.04f)
        .Every(0, 2.1f, 2.4f, time => life.From(-12, -0.4f, 0.5f).Creak(time, 0.7f, 22, 30, 210).Knock(time + 0.8f, Material.Plate, 380, 2000, 0.4f))
        .From(-7, 0.3f, 0.3f).Chimes(life.Seconds - 5.6f, 0, 83).From(-8, 0, 0.4f).Thump(life.Seconds - 5, 84, 0.8f, 0.2f)
        .Creak(life.Seconds - 4.6f, 0.7f, 30, 50, 260)
        .From(-15, 0, 0.7f).Cry(life.Seconds - 3.8f, 1.2f, new Throat(210, 1.1f, 0.05f, 0.5f), 0.7f, (0, 0), (0.5f, 3), (1, -2)));

    /// <summary>A carol that lost its way, with bells on.</summary>
    public static readonly Ambience SnowedIn = new(new(Tune.Parse("""
        key E minor
        time 3/4 at 88
        order A:0.9 B A C . . . .

        chords A 1 4 1 7 1 4 5 1
        chime  A 5---3- | 4---6- | 5-4-3- | 2----. | 5---1'- | 6---4- | 5-4-2- | 1----.
        harp   A r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-..
        sleigh A k.k.k. | k.k.k. | k.k.k. | k..... | k.k.k. | k.k.k. | k.k.k. | k.....

        chords B 6 3 4 1 6 7 5 5
        pipe   B 3---1- | 5---3- | 4-3-1- | 3----. | 6---1'- | 7---4- | 5-4-2- | 5----.
        harp   B r---m- | r---m- | r---m- | r---m- | r---m- | r---m- | r---m- | r---m-

        chords C 4 1 5 1
        chime  C 6---4- | 5---3- | 2---5- | 1----.
        harp   C rlmhml | rlmhml | rlmhml | rlmh..
        """),
        ("chime", Musicians.Chime(-5, 0.2f, 76)), ("pipe", Musicians.LowPipe(-5, -0.25f, 64)), ("harp", Musicians.Harp(-6, 0.1f, 52)),
        ("sleigh", Musicians.HandDrum(-17, 0.3f))),
        Space.Hall, life => life.Wind(-18, 0.4f).Drips(5, 13));

    /// <summary>
    /// At 60 beats a minute with two steps to a beat, a step lasts half a second and a bar four.
    /// The order gives 6 + 4 + 6 bars and two of rest, 18 in all, so the loop lasts 72 seconds. The
    /// bell waits five bars in section A and is struck in the sixth, at 20 seconds and again at 60.
    /// The homes 59, 47 and 71 are each a B, so degree 1 falls right on them; a comma goes below,
    /// and 6, on the low fiddle is 43. Changing the key moves these notes unless the homes change
    /// too.
    /// </summary>
    public static readonly Ambience DeepSnow = new(new(Tune.Parse("""
        key B minor
        time 4/4 at 60
        order A B:0.9 A:0.85 . .

        chords A 1 3 6 5 1 4
        fiddle A 1---3--- | 5---3--. | 6---3-1- | 2------. | 5---1'--- | 6---4--.
        low    A 1------- | 3------. | 6,------- | 5,------. | 1------- | 4------.
        bell   A ........ | ........ | ........ | ........ | ........ | 1-------

        chords B 6 7 3 1
        chime  B 1'-6-3-6- | 7-4-2-4- | 5-3-7,-3- | 1-------
        low    B 6,------- | 7,------- | 3------- | 1------.
        """),
        ("fiddle", Musicians.Fiddle(-6, -0.2f, 59)), ("low", Musicians.LowFiddle(-9, 0.25f, 47)), ("chime", Musicians.Chime(-7, 0.3f, 71)),
        ("bell", Musicians.Church(-8, 0.6f, 59))),
        Space.Hall, life => life.Wind(-16, 0.55f)
            .Every(4, 8, 14, time => life.From(-16, life.Dice.Wobble(0.9f), 0.6f).Rustle(time, 0.7f, 700, 0.5f, 40)));

    /// <summary>Behind one of these doors somebody large is breathing.</summary>
    public static readonly Ambience BossDoor = new(new(Tune.Parse("""
        key D minor
        time 4/4 at 92
        order A B A C . .

        low    A [15]------- | -------- | [16]------- | -------. | [15]------- | -------- | [26]------- | -------.
        drum   A D..D .... | D..D ..k. | D..D .... | D..D .tk. | D..D .... | D..D ..k. | D..D .... | D.D. Dttt
        horn   A ........ | ........ | ........ | ........ | 1---5--- | 6---5--. | 4---2--- | 1---....

        chords B 1 6 4 5
        horn   B 1-13 5--- | 6-61' 6--. | 4-46 1'--- | 7--- --..
        low    B 1------- | 6------- | 4------- | 5------.
        drum   B D.DD .k.. | D.DD .k.. | D.DD .k.. | D.DD tttt

        chords C 1 2 1 1
        fiddle C 5---4#--- | 5---6--. | 5------- | -----...
        low    C [15]------- | [26]------- | [15]------- | -------.
        drum   C D..D .... | D..D .... | D..D .... | D.......
        """),
        ("horn", Musicians.LowShawm(-4, -0.2f, 50)), ("fiddle", Musicians.Fiddle(-8, 0.3f)), ("low", Musicians.Drone(-9, 0.2f, 38)),
        ("drum", Musicians.GreatDrum(-9))),
        Space.Hall, life => life.Wind(-18, 0.1f)
            .Every(3, 5.2f, 5.2f, time => life.From(-13, 0.2f, 0.8f).Cry(time, 1.9f, new Throat(52, 2, 0.8f, 1), 0.7f, (0, 0), (0.5f, 3), (1, -2))))
    { PlayedAt = 5 };

    /// <summary>One hears one's own heart, and regrets several doors.</summary>
    public static readonly Ambience NearDeath = new(new(Tune.Parse("""
        key A minor
        time 4/4 at 66
        order A A:0.9 B . .

        chords A 1 6 4 5
        fiddle A 5------- | 6-----5- | 4------- | 5------.
        drum   A DD.. DD.. | DD.. DD.. | DD.. DD.. | DD.. DD..
        harp   A r---l--- | r---l--- | r---l--- | r-------

        chords B 6 4 5 1
        pipe   B 3---1--- | 4---6,--- | 2---7,--- | 1------.
        drum   B DD.. DD.. | DD.. DD.. | DD.. DD.. | DD.. DD..
        harp   B r---m--- | r---m--- | r---m--- | r-------
        """),
        ("fiddle", Musicians.Fiddle(-9, 0.3f, 69)), ("pipe", Musicians.LowPipe(-6, -0.2f, 69)), ("harp", Musicians.Harp(-8, -0.2f, 57, 2)),
        ("drum", Musicians.FrameDrum(-6))),
        Space.Hall, life => life.Wind(-24, 0.1f)
            .Every(1, 3.6f, 3.7f, time => life.From(-15, 0, 0.2f).Rush(time, 1.1f, 700, 1100, 0.4f, 0.8f, 0.5f)
            .Rush(time + 1.4f, 1.4f, 900, 500, 0.4f, 0.8f, 0.3f)))
    { PlayedAt = 4.5f };

    /// <summary>A fire, an armchair, and somebody who knows how it ends.</summary>
    public static readonly Ambience Narrator = new(new(Tune.Parse("""
        key F major
        time 4/4 at 76
        lilt 0.05
        order A B A:0.9 . .

        chords A 1 6 4 5 1 6 2/5 1
        top    A 3--1 5--- | 3--1 6,--. | 4--6 1'-6- | 5--- --.. | 5--3 1'--- | 6--3 1--. | 4-2- 7,-2- | 1--- --..
        lute   A r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- r-m- | r-m- h...

        chords B 4 1 2 5
        pipe   B 6--- 4-1'- | 5--- 3--. | 4--3 2-4- | 2--- --..
        lute   B r--- c--. | r--- c--. | r--- c--. | r--- c--.
        """),
        ("top", Musicians.Lute(-3, 0.15f, 65, 0.3f)), ("lute", Musicians.Lute(-7, -0.15f, 55, 0.25f)), ("pipe", Musicians.LowPipe(-5, 0.3f, 65))),
        Space.Room, life => life
        .Fire(-14, 0.4f, 2).Every(7, 13, 19, time => life.From(-15, -0.3f, 0.3f).Rustle(time, 0.35f, 1200, 0.5f, 85)).From(-13, -0.3f, 0.3f)
        .Gulp(life.Seconds - 4, 190, 0.7f).Knock(life.Seconds - 3, Material.Clay, 700, 2000, 0.6f))
    { PlayedAt = 2 };

    /// <summary>
    /// A bar has four steps and lasts about 1.74 seconds; four sections of eight bars and six bars
    /// of rest make a loop of about 66 seconds, the last ten without the band. The shawm has no
    /// part in B and the pipe none in A, so they take turns over the lute. With home 55 the lute's
    /// hand starts at 57, 61, 64, and Score.Voicing answers the first G minor chord with 58, 62,
    /// 67, which costs 6 against 8 for 55, 58, 62. PlayedAt is taken off the recipe's level in
    /// decibels, so it must follow how loud the game plays this loop.
    /// </summary>
    public static readonly Ambience Sewer = new(new(Tune.Parse("""
        key G dorian
        time 2/4 at 69
        order A:0.9 A B A . . . . . .

        chords A 1 1 4 1 7 4 5 1
        shawm  A 1..1 | 3--. | 4.6. | 5--. | 4..2 | 4.1. | 2.7,. | 1--.
        lute   A r.c. | r.c. | r.c. | r.c. | r.c. | r.c. | r.c. | r...

        chords B 3 7 1 4 3 7 5 5
        pipe   B 5--3 | 4-2- | 3--1 | 4--. | 7--5 | 4-7- | 5-2- | 7,--.
        lute   B r-c. | r-c. | r-c. | r-c. | r-c. | r-c. | r-c. | r-..
        """),
        ("shawm", Musicians.LowShawm(-4, 0.2f, 43)), ("pipe", Musicians.LowPipe(-6, -0.3f, 67)), ("lute", Musicians.Lute(-8, -0.1f, 55, 0.06f))),
        Space.Hall, life => life
        .Stream(-16, 0.3f).Drips(0.5f, 2)
        .Every(4, 7, 13, time => life.From(-13, -0.4f, 0.6f).Bubble(time, 170, 0.15f, 0.8f).Bubble(time + 0.25f, 210, 0.12f, 0.7f))
        .Every(9, 15, 22, time => life.From(-16, 0.7f, 0.7f).Cry(time, 0.12f, new Throat(950, 0.6f, 0.2f), 0.6f, (0, 0), (1, 4))
        .Cry(time + 0.2f, 0.1f, new Throat(980, 0.6f, 0.2f), 0.6f, (0, 2), (1, 5))))
    { PlayedAt = 2 };
}
