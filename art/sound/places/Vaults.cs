/*
 * Builds four Ambience values from text scores when the type is initialised. Each field hands
 * Vault its own parts, a callback for the chance noises and the players. Vault puts the common
 * header in front of the parts, has Tune.Parse read the whole, and joins the result with
 * Space.Hall and a wind on which the callback builds.
 */
namespace VantorGames.Art.Sound.Places;

/// <summary>
/// The four kinds of room below the mountain. Any of them may lie behind the next door, so they share one tune, its key and its pace, and only
/// the players change.
/// </summary>
internal static class Vaults
{
    /// <summary>
    /// Each string holds four bars of eight steps, counting a comma or apostrophe with its note.
    /// Asks and Answers together fill the eight chords of A in Vault, and Wonders fills the four of
    /// B, so a bar added here needs a chord there.
    /// </summary>
    private const string Asks = "5---3-4- | 6---4-3- | 4---1-3- | 2------.", Answers = "1--35--- | 7---5-3- | 4-2-7,-2- | 2-1----.",
        Wonders = "1'---6--- | 7---4-2- | 6-5-4-1- | 1-7,----.", Silent = "........ | ........ | ........ | ........";

    /// <summary>
    /// The name that opens a line of the score is the name paired with a player below. Wobble(0.9f)
    /// is drawn anew at each call and stays between -0.9 and 0.9.
    /// </summary>
    public static readonly Ambience Cellar = Vault($"""
        pipe   A {Asks} | {Answers}
        harp   A r---m-h- | r---m-l- | r---l-m- | r---m--- | r---m-h- | r---m-l- | r---l-m- | r---m---
        low    A [15]------- | [13]------- | [14]------- | [25]------. | [15]------- | [35]------- | [24]------- | [15]------.

        fiddle B {Wonders}
        harp   B r---m--- | r---m--- | r---l-m- | r-l-m---
        """,
        life => life.Drips(1, 5).Every(8, 12, 20, time => life.From(-16, life.Dice.Wobble(0.9f), 0.8f).Knock(time, Material.Stone, 300, 1600, 0.8f)),
        ("pipe", Musicians.LowPipe(-2, 0.2f, 62)), ("harp", Musicians.Harp(-7, -0.3f, 50, 2.4f)), ("fiddle", Musicians.Fiddle(-8, 0.35f, 62)),
        ("low", Musicians.Drone(-13, 0, 38)));

    /// <summary>A horn asks. Something answers, but not from where one expects it.</summary>
    public static readonly Ambience Caves = Vault($"""
        horn   A {Asks} | {Silent}
        echo   A {Silent} | {Answers}
        harp   A r---m--- | r---l--- | r---m--- | r---m-h- | r---m--- | r---l--- | r---m--- | r---m---

        horn   B {Wonders}
        harp   B r-m-h-m- | r-m-l-m- | r-m-h-m- | r-m-l---
        """,
        life => life.Drips(2, 7).Every(5, 9, 16, time => life.From(-16, life.Dice.Wobble(0.9f), 0.7f)
            .Scatter(time, 0.5f, 6, at => life.Knock(at, Material.Stone, life.Dice.Between(500, 1200), 2200, 0.5f))),
        ("horn", Musicians.LowShawm(-5, -0.4f, 50)), ("echo", Musicians.LowPipe(-2, 0.6f, 62)), ("harp", Musicians.Harp(-6, 0.2f, 50, 2)));

    /// <summary>
    /// The pipe has Asks and Answers written out with extra notes, 5---3-4- becoming 5-453-4-, so a
    /// change to those strings does not reach this room.
    /// </summary>
    public static readonly Ambience Crypt = Vault($"""
        pipe   A 5-453-4- | 6-764-3- | 4-341-3- | 2--12--. | 1-135--- | 7-575-3- | 4-2-7,-2- | 2-1----.
        harp   A rlmhmlml | rlmhmlml | rlmhmlml | rlmhm--- | rlmhmlml | rlmhmlml | rlmhmlml | rlmhm---

        fiddle B {Wonders}
        harp   B r---m--- | r---m--- | r---m--- | r---m---
        """,
        life => life.Drips(2, 6).Every(4, 8, 15, time => life.From(-16, life.Dice.Wobble(0.9f), 0.7f).Creak(time, 0.9f, 14, 28, 240)),
        ("pipe", Musicians.LowPipe(-2, 0.25f, 62)), ("harp", Musicians.Harp(-6, -0.2f, 50, 1.2f)), ("fiddle", Musicians.Fiddle(-7, 0.1f, 62)));

    /// <summary>
    /// The shawm too has its own copy of the melody. Both anvil knocks hang on one From, so they
    /// share a single Wobble draw, the second 0.6 later.
    /// </summary>
    public static readonly Ambience Mine = Vault($"""
        shawm  A 5-5-3-4- | 6-6-4-3- | 4-4-1-3- | 2-2---.. | 1-1-5--- | 7-7-5-3- | 4-2-7,-2- | 2-1---..
        lute   A r..r..c. | r..r..c. | r..r..c. | r..r..c. | r..r..c. | r..r..c. | r..r..c. | r..rc...
        drum   A D.....k. | D....... | D.....k. | D.....t. | D.....k. | D....... | D.....k. | D...D...

        chime  B {Wonders}
        lute   B r-m-h-m- | r-m-h-m- | r-m-h-m- | r-m-....
        """,
        life => life.Drips(2, 6).Every(3, 6, 12, time => life.From(-17, life.Dice.Wobble(0.9f), 0.85f)
            .Knock(time, Material.Anvil, 830, 3000, 0.5f).Knock(time + 0.6f, Material.Anvil, 840, 3000, 0.5f)),
        ("shawm", Musicians.LowShawm(-5, -0.3f, 50)), ("chime", Musicians.Chime(-5, 0.4f, 74)), ("lute", Musicians.Lute(-6, 0.15f, 57, 0.4f)),
        ("drum", Musicians.GreatDrum(-10)));

    /// <summary>
    /// Raw strings lose their indentation before the parts are put in, so header and parts begin at
    /// the same column.
    /// </summary>
    private static Ambience Vault(string parts, Action<Sketch> life, params (string Part, Player Player)[] players) => new(new(Tune.Parse($"""
        key D minor
        time 4/4 at 66
        order A:0.95 B A:0.85 . .
        chords A 1 6 4 5 1 3 7 1
        chords B 6 7 4 5
        {parts}
        """), players), Space.Hall, sketch => life(sketch.Wind(-16, 0.13f)));
}
