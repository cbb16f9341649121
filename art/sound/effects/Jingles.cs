namespace VantorGames.Art.Sound.Effects;

/// <summary>Short pieces that say how something went.</summary>
internal static class Jingles
{
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        ["sounds/misc/jingle"] = new(QuestWon),
        ["sounds/jingles/jingle_dungeon"] = new(LevelUp),
    };

    public static readonly Piece LevelUpPiece = new(Tune.Parse("""
        key D major
        time 6/8 at 130
        chords A 1 4/5 1
        shawm  A 135 5-- | 46- 72'- | !3'-- --.
        second A ..1 3-- | 14- 25- | 1'-- --.
        lute   A r-- c-- | r-- c-. | c-- -..
        drum   A D.. D.k | D.. Dtt | !D.. ...
        chime  A ... ... | ... ... | <13><51'><3'5'> ...
        """),
        ("shawm", new Player(Shawm.Treble, 62, new Place(-3, -0.25f, 0.35f)) { Force = 0.75f, Loose = 0.004f }),
        ("second", new Player(Shawm.Treble, 62, new Place(-6, 0.3f, 0.4f)) { Force = 0.65f, Loose = 0.005f }),
        ("lute", new Player(Plucked.Lute, 55, new Place(-2, -0.4f, 0.3f)) { Ring = 0.3f }),
        ("drum", new Player(Drum.Great, 0, new Place(-7, 0, 0.3f)) { Loose = 0.003f }),
        ("chime", new Player(Bell.Chime, 74, new Place(-7, 0.2f, 0.45f)) { Loose = 0.003f }));

    public static readonly Piece QuestWonPiece = new(Tune.Parse("""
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

    public static readonly Piece QuestLostPiece = new(Tune.Parse("""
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

    public static Clip LevelUp(Dice dice)
    {
        var stage = new Stage(3.1f, Space.Hall);
        LevelUpPiece.Play(stage, 0.01f, dice);
        return stage.Finish(Finish.Effect);
    }

    public static Clip QuestWon(Dice dice)
    {
        var stage = new Stage(2.9f, Space.Hall);
        QuestWonPiece.Play(stage, 0.01f, dice);
        return stage.Finish(Finish.Effect);
    }

    /// <summary>The low shawm sinks, gives up, and somewhere a lid falls off a pot.</summary>
    public static Clip QuestLost(Dice dice)
    {
        var stage = new Stage(3, Space.Room);
        QuestLostPiece.Play(stage, 0.01f, dice);
        float time = 1.75f, gap = 0.19f, force = 0.5f;
        for (int i = 0; i < 9; i++, time += gap, gap *= 0.78f, force *= 0.83f)
            stage.Add(time, 0.5f, new Place(6, 0.45f, 0.35f), sound => Struck.Add(sound, Material.Pot, dice.Around(610, 0.03f), 3000, force, dice));
        return stage.Finish(Finish.Effect);
    }
}
