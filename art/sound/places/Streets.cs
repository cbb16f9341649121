/*
 * Composes corners of the town, each from a tune, its players, a space and a function that adds
 * noises. Where tune and noise must agree, the tempo decides the numbers: the lullaby runs in 3/4
 * at 54, so a bar and a snore both take 10 / 3 seconds. Fifteen snores, two silent bars and four
 * more fill its 21 bars, and a new tempo or order would break that count. Likewise Gate runs at
 * 60, so its clock ticks once a beat, and rounding the time to even or odd picks the higher or
 * lower tick.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>Corners of the town: the wheel, the watch, the smallest room, and the gate that is not open yet.</summary>
internal static class Streets
{
    /// <summary>
    /// A 3/4 bar at 156 beats lasts about 1.15 seconds, and the order adds up to 52 bars, exactly
    /// 60 seconds. The four empty bars after the first B and the two after C are pauses in which
    /// the crowd and the sticks are heard alone. The six at the end last about 6.9 seconds, and the
    /// cheer at 6 and the laugh at 3 seconds before the end belong there. Scatter calls back with
    /// the time of each stick, so the knock must use at, not time, or the sticks would all fall
    /// together. Both sections hold eight bars per voice, which keeps the parts aligned.
    /// </summary>
    public static readonly Ambience Wheel = new(new(Tune.Parse("""
        key F major
        time 3/4 at 156
        order A B . . . . A:0.8 C . . B . . . . . .

        chords A 1 1 5 5 2 5 1 1
        pipe   A 3-1-3- | 5----. | 2-7,-2- | 5----. | 4-2-4- | 7-5-2- | 3-1-5- | 1----.
        second A 1----- | 3----. | 7,----- | 2----. | 2----- | 5-2--- | 1----- | 1----.
        lute   A r-c-c- | f-c-c- | r-c-c- | f-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-..
        drum   A D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.t.t.

        chords B 4 4 1 1 2 2 5 5
        pipe   B 6-4-6- | 1'----. | 5-3-5- | 1'----. | 6-4-6- | 4----. | 5-7-2'- | 7----.
        second B 4----- | 6----. | 3----- | 5----. | 4----- | 2----. | 2-5--- | 5----.
        lute   B r-c-c- | f-c-c- | r-c-c- | f-c-c- | r-c-c- | f-c-c- | r-c-c- | f-c-c-
        drum   B D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | Dktktk

        chords C 6 3 4 1 4 1 5 1
        shawm  C 1'--76- | 7--53- | 6--54- | 5----. | 6-4-1'- | 5-3-1- | 2-5-7- | 1'----.
        second C 3----- | 5----- | 4----- | 3----. | 1----- | 3----- | 2----- | 3----.
        lute   C r-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-c- | r-c-..
        drum   C D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.k.k. | D.....
        """),
        ("pipe", Musicians.Pipe(-4, -0.25f, 77)), ("second", Musicians.Pipe(-9, 0.3f, 77)), ("shawm", Musicians.LowShawm(-5, 0.2f, 41)),
        ("lute", Musicians.Lute(-6, 0.1f, 57, 0.06f)),
        ("drum", Musicians.FrameDrum(-9))), Space.Square, life => life
        .Crowd(9, 0.6f, -17)
        .Every(6, 9, 15, time => life.From(-13, 0.4f, 0.5f).Scatter(time, 1.4f, 9, at => life.Knock(at, Material.Stick, 720, 2400, 0.5f)))
        .From(-8, -0.2f, 0.6f).Cheer(life.Seconds - 6, 6).From(-14, 0.5f, 0.6f).Laugh(life.Seconds - 3, 190));

    /// <summary>A lullaby in the time of his breath. Once he stops, and everybody waits.</summary>
    public static readonly Ambience SleepingGuard = new(new(Tune.Parse("""
        key G major
        time 3/4 at 54
        order A B A:0.85 .

        chords A 1 4 1 5 6 4 5 1
        pipe   A 5---3- | 4---6- | 5--43- | 2----. | 3---1- | 4---1- | 2--17,- | 1----.
        harp   A r-l-m- | r-l-m- | r-l-m- | r-l-m- | r-l-m- | r-l-m- | r-l-m- | r-l-..

        chords B 4 1 2 5
        pipe   B 6---1'- | 5---3- | 4--32- | 2----.
        harp   B r-m-h- | r-m-h- | r-m-h- | r-m-..
        """),
        ("pipe", Musicians.LowPipe(-3, 0.2f, 67)), ("harp", Musicians.Harp(-6, -0.25f, 55, 2.2f))), Space.Square, life => life
        .Wind(-25, 0.1f).Cricket(-17, -0.7f, 4200).Cricket(-20, 0.7f, 4480)
        .Snore(0, 10 / 3f, 15).Snore(17 * 10 / 3f, 10 / 3f, 4));

    /// <summary>Somebody takes his time. He gets nowhere, and then quite suddenly somewhere.</summary>
    public static readonly Ambience Toilet = new(new(Tune.Parse("""
        key C major
        time 2/4 at 76
        lilt 0.05
        order A:0.9 A C A B . . . . . . .

        chords A 1 5 1 5 4 1 5 1
        shawm  A 1.3. | 5--. | 3.1. | 2--. | 4.6. | 5-3. | 2.7,. | 1--.
        lute   A ..c. | ..c. | ..c. | ..cc | ..c. | ..c. | ..c. | ..c.

        chords C 6 3 4 1
        pipe   C 1'-6- | 7--5 | 6-4- | 5--.
        lute   C r-c. | r-c. | r-c. | r-c.

        chords B 1 5 1 4 1 5 5 5
        shawm  B 1--. | 2--. | 3--. | 4--. | 5--. | ~5--- | 7--- | ----
        lute   B r.c. | r.c. | r.c. | r.c. | r.c. | rfcf | cccc | ....
        """),
        ("shawm", Musicians.LowShawm(-3, -0.1f, 48)), ("pipe", Musicians.Pipe(-6, 0.3f, 72)), ("lute", Musicians.Lute(-7, 0.2f, 55, 0.05f))),
        Space.Room, life => life
        .Stream(-27, 0.6f).Fly(4, -0.7f, 0.2f).Fly(life.Seconds - 4.2f, 0.5f, -0.1f)
        .Every(1, 1.5f, 4, time => life.From(-11, 0.6f, 0.5f).Bubble(time, life.Dice.Between(900, 1300), 0.05f, 0.6f))
        .Every(5, 9, 16, time => life.From(-18, -0.5f, 0.4f).Creak(time, 0.5f, 24, 42, 330))
        .From(-10, 0, 0.4f).Slide(life.Seconds - 9.6f, 0.7f, 1100, 420, 0.3f, 0.6f).From(-1, 0, 0.5f).Bubble(life.Seconds - 8.6f, 180, 0.18f, 1)
        .Pour(life.Seconds - 8.55f, 0.4f, 700, 0.6f)
        .From(-9, 0, 0.4f).Cry(life.Seconds - 7.2f, 0.9f, new Throat(118, 1.1f, 0.05f, 0.8f), 0.7f, (0, 5), (0.3f, 4), (1, -4)).From(-12, 0.1f, 0.3f)
        .Rustle(life.Seconds - 5, 0.4f, 1400, 0.6f, 70));

    /// <summary>The world is about to open. The clock is sure of it.</summary>
    public static readonly Ambience Gate = new(new(Tune.Parse("""
        key A minor
        time 3/4 at 60
        order A:0.85 B A . . .

        chords A 1 6 3 7 4 1 5 1
        harp   A rlmhml | rlmhml | rlmhml | rlmhml | rlmhml | rlmhml | rlmhml | rlmh..
        chime  A 5----- | 6---1'- | 7---5- | 4----. | 6---4- | 5---3- | 2---5- | 1----.

        chords B 6 7 3 1 6 4 5 5
        pipe   B 3---1- | 4---2- | 5--43- | 1----. | 1'---6- | 6---4- | 5--42- | 5----.
        harp   B r---m- | r---m- | r---m- | r---m- | r---m- | r---m- | r---m- | r-----
        """),
        ("harp", Musicians.Harp(-5, -0.2f, 57)), ("chime", Musicians.Chime(-8, 0.25f, 69)), ("pipe", Musicians.LowPipe(-5, 0.2f, 57))), Space.Hall,
        life => life
        .Wind(-16, 0.25f)
        .Every(0, 1, 1, time => life.From(-15, -0.3f, 0.4f).Knock(time, Material.Stick, (int)MathF.Round(time) % 2 == 0 ? 900 : 800, 2400, 0.5f))
        .Every(9, 13, 20, time => life.From(-13, 0.4f, 0.7f).Knock(time, Material.Oak, 130, 1300, 0.8f)
        .Knock(time + 0.3f, Material.Oak, 135, 1300, 0.8f)))
    { PlayedAt = 4 };
}
