/*
 * Composes the ambience of each hall as a static value: a tune parsed from text, the players that
 * perform it, the space it sounds in, and a function that lays incidental noises over the music.
 * The name beside each player must match a voice name in the tune, since that ties a written line
 * to its instrument. In the order line a lone dot stands for one empty bar, and each ambience here
 * ends on such bars. Closing noises are placed backwards from life.Seconds to fall in or near that
 * silence, so a new tempo or another number of dots calls for new offsets.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>Where heroes meet, boast, fight and keep animals.</summary>
internal static class Halls
{
    /// <summary>
    /// A 4/4 bar is written as eight steps; dashes hold a note, dots are silent, and the marks '
    /// and , belong to the figure before them and take no step. At 100 beats a bar lasts 4 * 60 /
    /// 100 = 2.4 seconds, so I, A, B, A and four empty bars make 32 bars or 76.8 seconds. The band
    /// falls silent 9.6 seconds before the end and the cheer starts 1.1 seconds later. The thump
    /// and the plate share one moment so that they are heard as a single fall. The low voice plays
    /// only in I.
    /// </summary>
    public static readonly Ambience Arena = new(new(Tune.Parse("""
        key D minor
        time 4/4 at 100
        order I A:0.95 B:0.85 A . . . .

        drum   I D..k D.D. | D..k D.tt | D..k D.D. | D.D. Dttt
        low    I [15]------- | -------- | [15]------- | ------..

        chords A 1 1 6 7 1 4 5 1
        shawm  A 1-1- 5--4 | 3-4- 5--. | 6-6- 1'--6 | 7-5- 4--. | 1'-1'- 5--4 | 6-4- 1-4- | 5-4- 2-7,- | 1--- --..
        second A 1--- 3--- | 1-2- 3--. | 3-1- 6,--. | 2--- 2--. | 3--- 1--. | 4-1- ..1- | 2--- 7,--. | 1--- --..
        drum   A D..k D.D. | D..k D.tk | D..k D.D. | D..k D.tt | D..k D.D. | D..k D.tk | D..k D.D. | D.D. D...
        lute   A r.c. r.c. | r.c. rfc. | r.c. r.c. | r.c. rfc. | r.c. r.c. | r.c. rfc. | r.c. r.c. | r.c. c...

        chords B 6 3 4 1 6 7 5 5
        second B 6--5 3--- | 5--4 3--. | 4--3 1--- | 1-3- 5--. | 6--5 3--- | 4--3 2--. | 5-4- 2--- | 5--- --..
        fiddle B 1'--- 6--- | 7--- 5--. | 6--- 4--- | 5--- --.. | 1'--- 3'--- | 2'--- 7--. | 2'-1'- 7-5- | 7--- --..
        lute   B r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h...
        drum   B D... ..k. | D... k.k. | D... ..k. | D... k.k. | D... ..k. | D... k.k. | D... k.k. | D.k. Dttt
        """),
        ("shawm", Musicians.Shawm(-4, -0.3f)), ("second", Musicians.LowShawm(-7, 0.3f)), ("fiddle", Musicians.Fiddle(-6, 0.1f)),
        ("lute", Musicians.Lute(-8, -0.1f)),
        ("low", Musicians.Drone(-11, 0.2f)), ("drum", Musicians.GreatDrum(-7))), Space.Hall, life => life
        .Crowd(9, 0.8f, -18).Wind(-25, 0.15f)
        .Every(3, 5, 11, time => life.From(-13, life.Dice.Wobble(0.9f), 0.7f).Knock(time, Material.Blade, life.Dice.Between(800, 1100), 4600, 0.5f)
        .Knock(time + 0.3f, Material.Plate, 560, 3000, 0.5f))
        // Somebody has won. Somebody else is asked to leave.
        .From(-8, 0.3f, 0.7f).Cheer(life.Seconds - 8.5f, 9).From(-9, -0.4f, 0.6f).Thump(life.Seconds - 2.2f, 90, 0.8f, 0.2f)
        .Knock(life.Seconds - 2.2f, Material.Plate, 380, 2800, 0.8f));

    /// <summary>
    /// At 84 beats a bar lasts about 2.86 seconds, and the three empty bars at the end leave some
    /// 8.6 seconds without music. The laugh at 6 seconds and the rustle at 3 seconds before the end
    /// both need that gap. In B the pipe takes the tune over from the fiddle and the drum is left
    /// out, which sets B apart from the two rounds of A. Clay and oak are struck 0.01 seconds apart
    /// from the same place, so the ear takes them for one mug meeting one table; a longer delay
    /// would split them into two events.
    /// </summary>
    public static readonly Ambience Guild = new(new(Tune.Parse("""
        key G mixolydian
        time 4/4 at 84
        lilt 0.05
        order A:0.9 B A . . .

        chords A 1 7 4 1 1 7 4/5 1
        fiddle A 1--2 3-5- | 4-2- 7,--. | 1-4- 6-4- | 5-3- 1--. | 5--6 5-3- | 4-2- 4--. | 6-4- 5-2- | 2-1- --..
        shawm  A 1--- 3--- | 2--- 2--. | 4--- 1--- | 3--- 5,--. | 3--- 1--- | 2--- 2--. | 1-1- 2-7,- | 1--- --..
        lute   A r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- h-m- | r-m- r-m- | r-m- h...
        drum   A D... k... | D... k.k. | D... k... | D... k.k. | D... k... | D... k.k. | D... D... | D... ....

        chords B 6 4 1 7 6 4 7 1
        pipe   B 3--1 6,--. | 1--4 6--. | 5--3 5-1'- | 7--- 4--. | 6--5 3-1- | 4-6- 1'--. | 7-4- 2-4- | 3--- --..
        shawm  B 1--- 3--- | 4--- 1--- | 3--- 1--- | 2--- 7,--. | 1--- 3--- | 4--- 6,--. | 2--- 7,--- | 1--- --..
        lute   B r--- c--. | r--- c--. | r--- c--. | r--- c--. | r--- c--. | r--- c--. | r--- c--. | r--- c...
        """),
        ("fiddle", Musicians.Fiddle(-4, -0.25f, 67)), ("pipe", Musicians.Pipe(-6, 0.3f, 79)), ("shawm", Musicians.LowShawm(-8, 0.2f, 43)),
        ("lute", Musicians.Lute(-6, -0.1f)),
        ("drum", Musicians.FrameDrum(-9))), Space.Room, life => life
        .Crowd(8, 0.45f, -19).Fire(-17, -0.6f, 1.8f)
        .Every(4, 6, 12, time => life.From(-8, life.Dice.Wobble(0.8f), 0.5f).Knock(time, Material.Clay, life.Dice.Between(620, 1000), 2500, 0.5f)
        .Knock(time + 0.01f, Material.Oak, 160, 1000, 0.5f))
        .From(-12, 0.4f, 0.5f).Laugh(life.Seconds - 6, 118).From(-8, 0.2f, 0.5f).Rustle(life.Seconds - 3, 0.4f, 900, 0.4f));

    /// <summary>
    /// Two empty bars of about 3.48 seconds each give just under 7 seconds of silence, while the
    /// steps begin 8.5 seconds before the end, so the walk starts under the last notes of the band.
    /// Nine steps 0.55 seconds apart put the last one about 4.1 seconds before the end, a second
    /// ahead of the first cough. Moving the steps, their number or their spacing shifts the moment
    /// he stops, and the coughs have to follow. The second cough comes 0.3 seconds after the first,
    /// which lasts 0.16, so the two stay separate.
    /// </summary>
    public static readonly Ambience HallOfFame = new(new(Tune.Parse("""
        key D major
        time 4/4 at 69
        order A:0.9 B A . .

        chords A 1 4 5 1 6 2 5 1
        shawm  A 1--3 5--- | 6--5 4--. | 5--4 2--- | 3--- --.. | 1'--7 6--- | 4--3 2--. | 5-4- 2-7,- | 1--- --..
        second A 1--- 3--- | 4--3 1--. | 2--- 7,--- | 1--- --.. | 3--2 1--- | 2--1 6,--. | 7,--- 2--- | 1--- --..
        low    A 1--- ---- | 4--- ---. | 5--- ---- | 1--- ---. | 6--- ---- | 2--- ---. | 5--- ---- | 1--- ---.
        drum   A D... ..tk | D... .... | D... ..tk | D... .... | D... ..tk | D... .... | D... ..tk | D... ....

        chords B 4 1 6 5
        pipe   B 6--- 4-6- | 5--- 3--. | 1'--- 6-1'- | 7--- --..
        harp   B rlmh mlml | rlmh mlml | rlmh mlml | rlmh m...
        low    B 4--- ---- | 1--- ---. | 6--- ---- | 5--- ---.
        """),
        ("shawm", Musicians.Shawm(-5, -0.2f)), ("second", Musicians.LowShawm(-8, 0.3f)), ("pipe", Musicians.Pipe(-6, 0.1f)),
        ("harp", Musicians.Harp(-6, -0.3f)),
        ("low", Musicians.LowFiddle(-9, 0.2f)), ("drum", Musicians.GreatDrum(-9))), Space.Hall, life => life
        .Wind(-17, 0.1f)
        // A visitor walks past the great names, stops at his own, and coughs.
        .Steps(life.Seconds - 8.5f, 9, 0.55f, -9).From(-12, 0.3f, 0.7f)
        .Cry(life.Seconds - 3, 0.16f, new Throat(125, 1, 0.6f, 0.8f), 0.8f, (0, 3), (1, -2))
        .Cry(life.Seconds - 2.7f, 0.2f, new Throat(120, 1, 0.6f, 0.8f), 0.8f, (0, 3), (1, -3)));

    /// <summary>
    /// A 2/4 bar holds four steps and lasts 1.25 seconds at 96 beats. The order plays six sections
    /// of eight bars and then six empty bars: 54 bars, or 67.5 seconds, with the last 7.5 free of
    /// music. The rush starts 2 seconds into that gap, and the cry 2.1 seconds after it. Section C
    /// leaves only the low voice and the drum, so it thins the sound before B returns. In the
    /// second Every the oak knock and the thump use the same time and the same From, which makes
    /// them one blow with a body to it.
    /// </summary>
    public static readonly Ambience Stable = new(new(Tune.Parse("""
        key G mixolydian
        time 2/4 at 96
        lilt 0.1
        order A:0.9 A B A C B:0.9 . . . . . .

        chords A 1 1 7 4 1 1 7 1
        top    A 1-35 | 5-3- | 4-24 | 6-4- | 5-35 | 3-1- | 2-42 | 2-1.
        lute   A r.c. | rfc. | r.c. | rfc. | r.c. | rfc. | r.c. | c-..
        drum   A D.k. | D.tk | D.k. | D.tk | D.k. | D.tk | D.k. | D...

        chords B 4 1 4 1 7 4 5 1
        pipe   B 6-4- | 5--. | 6-1'- | 5--. | 4-2- | 4-6- | 5-2- | 1--.
        top    B 4--- | 3--. | 4--- | 3--. | 2--- | 1--. | 2-7,- | 1--.
        lute   B r.c. | r.c. | r.c. | r.c. | r.c. | r.c. | r.c. | c-..
        drum   B D.k. | D.k. | D.k. | D.k. | D.k. | D.k. | Dktk | D...

        chords C 1 4 1 7 1 4 7 1
        low    C 1.3. | 4.6. | 5.3. | 2--. | 1.3. | 4.6. | 4.2. | 1--.
        drum   C D.kk | D.kk | D.kk | D.tt | D.kk | D.kk | D.kk | D.tt
        """),
        ("top", Musicians.Lute(-3, 0.15f, 67, 0.22f)), ("lute", Musicians.Lute(-8, -0.2f)), ("pipe", Musicians.Pipe(-5, -0.3f, 79)),
        ("low", Musicians.LowShawm(-5, 0.3f, 43)),
        ("drum", Musicians.HandDrum(-9, 0.1f))), Space.Room, life => life
        .Crowd(5, 0.4f, -22).Wind(-24, 0.1f)
        .Every(1, 3, 7, time => life.From(-12, life.Dice.Wobble(0.9f), 0.4f).Rustle(time, life.Dice.Between(0.4f, 1), 1000, 0.5f, 45))
        .Every(5, 7, 13, time => life.From(-10, life.Dice.Wobble(0.7f), 0.5f).Knock(time, Material.Oak, 150, 1100, 0.7f)
        .Thump(time, 110, 0.4f, 0.07f))
        .From(-12, -0.5f, 0.5f).Rush(life.Seconds - 5.5f, 0.5f, 750, 380, 0.5f, 1, 0.2f)
        .From(-11, 0.5f, 0.5f).Cry(life.Seconds - 3.4f, 1.1f, new Throat(120, 1.55f, 0.12f), 0.8f, (0, -4), (0.3f, 1), (1, -4)));

    /// <summary>A pipe says something, and a smaller one says it again.</summary>
    public static readonly Ambience Pets = new(new(Tune.Parse("""
        key C major
        time 6/8 at 100
        lilt 0.08
        order A A B A:0.9 C B . . . . . .

        chords A 1 1 5 5 4 1 5 1
        pipe   A 1.3 5-. | ... ... | 2.5 7-. | ... ... | 1'-6 4-. | 5-3 1-. | 2-5 7-5 | 1'-- -..
        second A ... ... | 1.3 5-. | ... ... | 2.5 7-. | 4-4 1-. | 3-1 1-. | 2-2 5-2 | 3-- -..
        lute   A r.m h.m | r.m h.m | r.m h.m | r.m h.m | r.m h.m | r.m h.m | r.m h.m | c-- ...

        chords B 6 3 4 1 2 6 5 5
        fiddle B 1'-- 6-- | 7-- 5-. | 6-- 4-- | 5-- 3-. | 4-- 6-- | 1'-- 3'-. | 2'-1' 7-5 | 7-- -..
        lute   B r-- c-. | r-- c-. | r-- c-. | r-- c-. | r-- c-. | r-- c-. | r-- c-. | r-- c-.

        chords C 1 5 1 5 4 1 5 1
        second C 1.1 3.1 | 2.2 5-. | 3.3 5.3 | 2.2 2-. | 4.4 6.4 | 5.3 1-. | 2.2 5.2 | 1-- -..
        drum   C D.k ..k | D.k k.k | D.k ..k | D.k k.k | D.k ..k | D.k k.k | D.k k.k | D.. ...
        lute   C r.. c.. | r.. c.. | r.. c.. | r.. c.. | r.. c.. | r.. c.. | r.. c.. | c-- ...
        """),
        ("pipe", Musicians.Pipe(-4, -0.4f, 72)), ("second", Musicians.Pipe(-6, 0.45f, 72)), ("fiddle", Musicians.Fiddle(-7, 0.1f, 60)),
        ("lute", Musicians.Lute(-6, 0, 55, 0.1f)),
        ("drum", Musicians.HandDrum(-10))), Space.Room, life => life
        .Wind(-18, 0.08f)
        .Every(1, 2, 6, time => life.From(-12, life.Dice.Wobble(0.9f), 0.4f)
        .Song(time, life.Dice.Pick<Critters.Whistle[]>([Critters.Sparrow, Critters.Titmouse])))
        .Every(4, 5, 11, time => life.From(-14, life.Dice.Wobble(0.8f), 0.4f)
        .Cry(time, 0.12f, new Throat(life.Dice.Between(500, 900), 0.6f, 0.1f), 0.6f, (0, 0), (1, 5)))
        .From(-14, 0.3f, 0.3f).Rustle(life.Seconds - 5, 0.3f, 1100, 0.6f, 60).Rustle(life.Seconds - 4.5f, 0.3f, 1000, 0.6f, 60)
        .Gulp(life.Seconds - 3.6f, 230, 0.7f));
}
