/*
 * Composes the ambience of each shop from a tune, its players, a space and a function that adds
 * the noises of the trade. Noises inside Every return through the whole piece and vary by
 * life.Dice, while those timed from life.Seconds form a small scene in the empty bars that close
 * each tune. Such a scene depends on its inner order: in Magic the jar pops 4.4 seconds before the
 * end, the voice starts at 4.1 and lasts half a second, and the lid knocks at 3.5, just after it
 * stops. Inside the callbacks From comes ahead of the sound it places.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>Where heroes leave their money.</summary>
internal static class Shops
{
    public static readonly Ambience Weapons = new(new(Tune.Parse("""
        key D dorian
        time 4/4 at 94
        lilt 0.08
        order A:0.9 B I A . . .

        lute   I r.fr ..f. | r.fr ..c. | r.fr ..f. | r.fr c...
        drum   I D..k D.k. | D..k D.tk | D..k D.k. | D..k t.t.

        chords A 1 4 1 7 1 4 5 1
        top    A 1-35 4-3- | 4-6- 4--. | 3-1- 5-3- | 2-4- 2--. | 5--6 5-3- | 4-6- 1'-6- | 5-4- 2-4- | 1--- --..
        lute   A r.fr ..f. | r.fr ..f. | r.fr ..f. | r.fr ..c. | r.fr ..f. | r.fr ..f. | r.fr ..f. | r.fr c...
        drum   A D..k D.k. | D..k D.tk | D..k D.k. | D..k D.tk | D..k D.k. | D..k D.tk | D..k D.k. | D..k t.t.

        chords B 3 7 4 1 3 7 5 1
        fiddle B 5--3 5-7- | 4--2 4--. | 6--4 6-1'- | 5-3- 1--. | 7--5 7-3'- | 2'-7- 4--. | 5-7- 2'-7- | 1'--- --..
        shawm  B 3--- 5--- | 2--- 7,--. | 4--- 6--- | 3--- 1--. | 5--- 3--- | 4--- 2--. | 2--- 5--- | 3--- --..
        lute   B r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. r-c. | r-c. c...
        drum   B D.k. D.k. | D.k. D.tk | D.k. D.k. | D.k. D.tk | D.k. D.k. | D.k. D.tk | D.k. D.k. | D.D. D...
        """),
        ("top", Musicians.Lute(-3, 0.15f, 62, 0.22f)), ("fiddle", Musicians.Fiddle(-5, -0.3f)), ("shawm", Musicians.LowShawm(-9, 0.35f)),
        ("lute", Musicians.Lute(-7, -0.15f)),
        ("drum", Musicians.HandDrum(-9, 0.1f))), Space.Room, life => life
        .Fire(-16, -0.7f, 1.2f)
        // A grindstone, and a thumb that finds out whether it was worth it.
        .Every(3, 9, 15, time => life.From(-18, 0.6f, 0.4f).Rustle(time, 1.6f, 2600, 0.4f, 190).From(-14, 0.6f, 0.4f)
        .Knock(time + 1.7f, Material.Blade, 1040, 4200, 0.4f))
        .From(-9, -0.3f, 0.4f).Knock(life.Seconds - 5.4f, Material.Blade, 920, 4600, 0.6f).Knock(life.Seconds - 5, Material.Plate, 520, 3000, 0.6f)
        .From(-11, 0.4f, 0.5f).Bounce(life.Seconds - 3, 0.17f, 6, (at, force) => life.Knock(at, Material.Pot, 580, 2800, 0.6f * force)));

    /// <summary>A box that plays by itself, and has done so since before the shop was built.</summary>
    public static readonly Ambience Magic = new(new(Tune.Parse("""
        key G lydian
        time 3/4 at 108
        order A:0.9 A B A:0.95 C . . . .

        chords A 1 2 1 2 6 2 5 1
        chime  A 5-3-5- | 6-4-6- | 5-3-1- | 2----. | 3-6-1'- | 6-4-2- | 2-5-7- | 1'----.
        harp   A r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-..

        chords B 5 3 6 2 5 3 2 5
        pipe   B 5---7- | 7--65- | 6---3- | 4---2- | 5--67- | 5-3-7,- | 4-6-4- | 5----.
        harp   B r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h- | r-m-h-

        chords C 1 2 5 1
        chime  C 1'-7-5- | 6-4-2- | 7-5-2- | 1----.
        pipe   C 3-5--- | 4-6--- | 2-5--- | 3----.
        harp   C r-m-h- | r-m-h- | r-m-h- | r-----
        """),
        ("chime", Musicians.Chime(-5, 0.15f, 79)), ("pipe", Musicians.LowPipe(-5, -0.3f, 67)), ("harp", Musicians.Harp(-5, 0.3f, 55))), Space.Room,
        life => life
        .Fire(-19, -0.6f, 0.8f)
        .Every(4, 4, 8, time => life.From(-13, life.Dice.Wobble(0.9f), 0.4f)
        .Knock(time, Material.Glass, Audio.Frequency(life.Dice.Pick<int>([81, 83, 85, 86, 88])), 4200, 0.4f))
        .Every(7, 9, 16, time => life.From(-20, 0.5f, 0.3f).Rustle(time, 0.4f, 1000, 0.5f, 80))
        .Every(2, 2, 5, time => life.From(-13, -0.6f, 0.4f).Bubble(time, 300, 0.07f).Bubble(time + 0.2f, 360, 0.06f))
        // A jar is opened. It is closed again at once.
        .From(-10, -0.3f, 0.4f).Pop(life.Seconds - 4.4f, 430).From(-14, -0.3f, 0.5f)
        .Cry(life.Seconds - 4.1f, 0.5f, new Throat(520, 0.7f, 0.1f, 0.5f), 0.7f, (0, 0), (0.6f, 7), (1, 8))
        .From(-9, -0.3f, 0.4f).Knock(life.Seconds - 3.5f, Material.Clay, 640, 2400, 0.7f));

    /// <summary>
    /// A 3/4 bar is six steps and lasts about 2.61 seconds at 69 beats, so the three empty bars
    /// leave about 7.8 seconds for the cat at 6.5 and the brew at 3.4 seconds before the end. The
    /// drone holds its note over bars by dashes alone, with a dot in the fourth bar to let go
    /// before it starts again; it is silent in B. Bubbles are spaced by no more than 1.3 seconds
    /// and vary in level, place in time and pitch, so they run on as a bed. The last bubble and the
    /// pour are 0.1 seconds apart to be heard as one boil.
    /// </summary>
    public static readonly Ambience Witch = new(new(Tune.Parse("""
        key E phrygian
        time 3/4 at 69
        order A B A:0.9 . . .

        chords A 1 2 1 7 6 2 7 1
        pipe   A ..1-3- | 4---2- | 3--21- | 7,----. | 1-3-6- | 6--42- | 4-2-7,- | 1----.
        harp   A r-l-m- | r-m-h- | r-l-m- | r-m-l- | r-l-m- | r-m-h- | r-m-l- | r-l-m-
        drone  A 1----- | ------ | ------ | -----. | 1----- | ------ | ------ | -----.

        chords B 4 1 2 1 4 3 2 1
        pipe   B 4---6- | 5--43- | 4--32- | 1----. | 4---1'- | 7--53- | 4-2-6,- | 1----.
        harp   B rlmhml | rlmhml | rlmhml | rlmhml | rlmhml | rlmhml | rlmhml | rlmh..
        """),
        ("pipe", Musicians.LowPipe(-4, 0.15f, 64)), ("harp", Musicians.Harp(-5, -0.25f, 52)), ("drone", Musicians.Drone(-14, 0.3f, 40))), Space.Hall,
        life => life
        .Fire(-16, 0.5f, 1.4f)
        .Every(0, 0.4f, 1.3f, time => life.From(-12 + life.Dice.Wobble(4), 0.3f, 0.35f).Bubble(time, life.Dice.Between(150, 330), 0.09f, 0.6f))
        .Every(6, 10, 17, time => life.From(-18, -0.6f, 0.5f).Creak(time, 0.8f, 18, 34, 300))
        // The cat has an opinion, and the brew has another.
        .From(-12, -0.5f, 0.5f).Cry(life.Seconds - 6.5f, 0.7f, new Throat(480, 0.75f, 0.1f, 0.1f), 0.7f, (0, -3), (0.4f, 4), (1, -4))
        .From(-7, 0.3f, 0.4f).Bubble(life.Seconds - 3.4f, 120, 0.25f, 1).Pour(life.Seconds - 3.3f, 0.4f, 420, 0.5f));

    /// <summary>He has something for you. Do not ask where it grew.</summary>
    public static readonly Ambience MushroomDealer = new(new(Tune.Parse("""
        key A phrygian
        time 4/4 at 104
        lilt 0.12
        order A B I A C . . .

        lute   I r.fr ..r. | f.rf ..r. | r.fr ..r. | f.r. ....
        drum   I D..k k.D. | k.tk D.k. | D..k k.D. | k.t. ....

        chords A 1 2 1 7 1 2 7 1
        pipe   A 1.13 5-3- | 4-2- 6--. | 5-43 1-3- | 2--- --.. | 1.13 5-1'- | 6-4- 2--. | 4-2- 7,-2- | 1--- --..
        lute   A r.fr ..c. | r.fr ..c. | r.fr ..c. | r.fr ..c. | r.fr ..c. | r.fr ..c. | r.fr ..c. | r.f. c...
        drum   A D..k k.D. | k.tk D.k. | D..k k.D. | k.tk D.k. | D..k k.D. | k.tk D.k. | D..k k.D. | k.t. D...

        chords B 4 1 2 1
        shawm  B 4.46 1'--. | 5.53 1--. | 6-42 4-2- | 1--- --..
        lute   B r.c. r.c. | r.c. r.c. | r.c. r.c. | r.c. c...
        drum   B D.k. D.k. | D.k. D.k. | D.k. D.k. | D.t. ..t.

        chords C 1 7 2 1
        shawm  C 1--- 5,--. | 2--- 7,--. | 4-2- 6,-2- | 1--- --..
        pipe   C 5-.5 3-.1 | 4-.4 2-.7, | 6-.6 4-.2 | 3--- --..
        lute   C r.fr ..c. | r.fr ..c. | r.fr ..c. | r.f. c...
        drum   C D..k k.D. | k.tk D.k. | D..k k.D. | t... t...
        """),
        ("pipe", Musicians.Pipe(-5, 0.25f, 69)), ("shawm", Musicians.LowShawm(-4, -0.3f, 45)), ("lute", Musicians.Lute(-6, -0.1f, 57, 0.08f)),
        ("drum", Musicians.HandDrum(-8, 0.2f))),
        Space.Square, life => life
        .Wind(-17, 0.12f).Crowd(4, 0.3f, -22)
        .Every(4, 5, 10, time => life.From(-12, 0.5f, 0.4f)
        .Knock(time, Material.Coin, Audio.Frequency(life.Dice.Pick<int>([91, 93, 95, 98])), 9000, 0.5f))
        .Every(6, 9, 15, time => life.From(-19, -0.5f, 0.4f).Rustle(time, 0.5f, 800, 0.5f, 60))
        .From(-13, -0.2f, 0.4f).Slide(life.Seconds - 5, 0.16f, 1300, 1750, 0.4f).Slide(life.Seconds - 4.75f, 0.3f, 1750, 1200, 0.4f)
        .From(-11, 0.4f, 0.5f).Knock(life.Seconds - 2.6f, Material.Oak, 240, 1500, 0.7f).Knock(life.Seconds - 2.3f, Material.Oak, 250, 1500, 0.7f));
}
