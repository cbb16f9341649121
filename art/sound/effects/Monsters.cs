/*
 * Every creature is a Monster: an optional throat, the length of its cry, and a body that draws
 * its own noises on a Sketch. Hit, Die and Appear arrange these parts in time and finish the clip.
 * Ordinary creatures come from the Kinds table and become a hit and a death recipe each in Sounds.
 * Bosses are not listed anywhere: Boss draws one from its number whenever a recipe is played, and
 * the entries of Bosses are path beginnings that still lack that number.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>What the dungeon says when one hits it, and when one has hit it often enough.</summary>
internal static class Monsters
{
    /// <param name="Length">Of the cry when it is hit, in seconds. Nothing for those without a voice.</param>
    /// <param name="Body">What is heard of it at the blow, from the given second on.</param>
    private sealed record Monster(Throat? Voice, float Length, Action<Sketch, float> Body);

    /// <summary>
    /// This table must stay above Sounds, since static fields are initialised in the order of the
    /// text and Sounds walks through it at once. A kind without a voice has length 0, which also
    /// makes it fall early in Die.
    /// </summary>
    private static readonly Dictionary<string, Monster> Kinds = new()
    {
        ["monster"] = new(new(105, 1.3f, 0.7f, 0.3f), 0.35f, Flesh),
        ["beast"] = new(new(88, 1.45f, 0.85f, 0.4f), 0.4f, Flesh),
        ["black_warrior"] = new(new(92, 1.2f, 0.35f), 0.28f, Armour),
        ["demon"] = new(new(66, 1.7f, 0.7f, 0.3f), 0.5f, Embers),
        ["ghost"] = new(new(230, 1.1f, 0.02f, 0.9f), 0.7f, (sketch, at) => sketch.From(-6).Rush(at, 0.6f, 500, 1100, 0.4f, 3)),
        ["golem"] = new(null, 0, Rubble),
        ["magician"] = new(new(140, 1, 0.15f), 0.3f, (sketch, at) => sketch.From(-7).Chimes(at, 0.05f, 88, 81)),
        ["pixie"] = new(new(880, 0.6f, 0.05f, 0.1f), 0.16f, (sketch, at) => sketch.From(-6).Chimes(at + 0.05f, 0.05f, 93, 91)),
        ["rat"] = new(new(980, 0.6f, 0.3f, 0.2f), 0.13f, (sketch, at) => sketch.Slap(at, 700, 0.05f)),
        ["spider"] = new(null, 0, (sketch, at) => sketch.Slap(at, 900, 0.06f).Scatter(at + 0.03f, 0.3f, 11, Leg)),
        ["undead"] = new(new(96, 1.35f, 0.45f, 0.5f), 0.6f, (sketch, at) => sketch.Slap(at, 420, 0.1f).From(-5).Scatter(at, 0.2f, 3, Bone)),
        ["witch"] = new(new(260, 0.95f, 0.4f, 0.2f), 0.35f, (sketch, at) => sketch.From(-4).Rustle(at, 0.25f, 900, 0.4f)),
        ["tv"] = new(null, 0, Static),
        ["pig"] = new(new(310, 0.85f, 0.6f, 0.3f), 0.3f, Flesh),
        ["crow"] = new(new(430, 0.75f, 0.8f, 0.3f), 0.2f, (sketch, at) => sketch.From(-3).Slap(at + 0.05f, 500, 0.08f).Slap(at + 0.17f, 450, 0.08f)),
        ["skeleton"] = new(null, 0, (sketch, at) => sketch.Knock(at, Material.Stick, 520, 3000, 0.9f).Scatter(at + 0.02f, 0.22f, 6, Bone)),
        ["snake"] = new(null, 0, (sketch, at) => sketch.Slap(at, 600, 0.06f).From(-3).Rush(at + 0.03f, 0.45f, 2100, 2700, 0.5f, 2.5f, 0.2f)),
    };

    /// <summary>
    /// Each key becomes two paths, such as enemy_rat_hit and enemy_rat_death, and only the hit asks
    /// for two takes. The entries below go in through the indexer, so one with an existing path
    /// would replace it silently.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new(Kinds.SelectMany(kind => new KeyValuePair<string, Recipe>[]
    {
        new($"sounds/dot/monster/enemy_{kind.Key}_hit", new(dice => Hit(kind.Value, dice), Loud.Blow, Takes: 2)),
        new($"sounds/dot/monster/enemy_{kind.Key}_death", new(dice => Die(kind.Value, dice), Loud.Blow)),
    }))
    {
        ["sounds/dot/monster/claw_attack"] = new(Claw, Loud.Blow, Takes: 3),
        ["sounds/dot/boss/all/boss_laugh"] = new(Laugh, Loud.Blow),
    };

    /// <summary>Bosses are known by their numbers.</summary>
    public static readonly Dictionary<string, Func<int, Recipe>> Bosses = new(
        from theme in new[] { "diablo", "gloria", "wizard", "birthday" }
        from moment in new (string Name, Func<Monster, Dice, Clip> Make)[] { ("intro", Appear), ("hit", Hit), ("death", Die) }
        select new KeyValuePair<string, Func<int,
            Recipe>>($"sounds/dot/boss/{theme}/boss_{moment.Name}_", number => new Recipe(dice => moment.Make(Boss(number), dice), Loud.Blow)));

    /// <summary>
    /// The number alone seeds the draws, so intro, hit and death agree on throat and body without
    /// anything being stored, and the theme plays no part. The order of the draws matters: one more
    /// at the top would change the bosses that follow from it. A boss always has a voice, on which
    /// Appear relies.
    /// </summary>
    private static Monster Boss(int number)
    {
        var dice = new Dice((ulong)number);
        var voice = new Throat(dice.Between(48, 98), dice.Between(1.5f, 2.1f), dice.Between(0.4f, 0.9f), dice.Between(0.1f, 0.5f));
        return new(voice, dice.Between(0.45f, 0.7f), dice.Pick<Action<Sketch, float>>([Flesh, Armour, Rubble, Embers]));
    }

    private static Clip Hit(Monster monster, Dice dice)
    {
        var sketch = new Sketch(1.6f, Space.Hall, dice).Thump(0, 110, 0.3f, 0.06f);
        // The body goes first and may move the place with From, so the cry sets its own level
        // afterwards.
        monster.Body(sketch, 0);
        if (monster.Voice is { } voice)
            sketch.From(2).Cry(0.03f, monster.Length, voice, 1, (0, 1), (0.2f, 5), (1, -2));
        return sketch.Finish();
    }

    private static Clip Die(Monster monster, Dice dice)
    {
        var sketch = new Sketch(2.6f, Space.Hall, dice);
        // The moment of the fall follows the cry, which lasts 2.2 times the length. With 0.35 the
        // cry ends at 0.77 s and the body drops at 0.78 s; without a voice it drops at 0.15 s.
        float fall = 0.15f + 1.8f * monster.Length;
        if (monster.Voice is { } voice)
            sketch.From(2).Cry(0, 2.2f * monster.Length, voice, 1, (0, 2), (0.15f, 6), (0.5f, 0), (1, -8));
        sketch.From(0);
        monster.Body(sketch, 0);
        // From(0) is needed again because a body can leave another level behind, as Embers does
        // with -8.
        sketch.From(0).Thump(fall, 84, 0.8f, 0.18f).Slap(fall, 280, 0.12f, 0.6f);
        // The body sounds a second time as it lands, 4 dB down. That holds only until the body
        // calls From itself: the ghost goes straight to its own -6.
        monster.Body(sketch.From(-4), fall + 0.03f);
        return sketch.Finish();
    }

    /// <summary>First the floor, then the voice, then whatever hung on the wall.</summary>
    private static Clip Appear(Monster monster, Dice dice)
    {
        // Two thumps at 0 and 0.55 s, loose stones from 0.6 s, the voice from 1 to 2.5 s with the
        // body inside it at 1.4 s, and the pot from 2.6 s.
        var sketch = new Sketch(3.6f, Space.Hall, dice).Thump(0, 78, 0.9f, 0.3f).Thump(0.55f, 74, 1, 0.35f).From(-8).Scatter(0.6f, 0.5f, 6, Pebble);
        sketch.From(2).Cry(1, 1.5f, monster.Voice!, 1, (0, -4), (0.3f, 6), (0.6f, 4), (1, -6)).From(-3);
        monster.Body(sketch, 1.4f);
        // With the default shrink the pot lands at about 2.6, 2.76, 2.87, 2.94 and 2.99 s, each
        // time at three quarters of the last force.
        return sketch.From(-3, 0.4f).Bounce(2.6f, 0.16f, 5, (place, time, force) => place.Knock(time, Material.Pot, 610, 2800, 0.6f * force))
            .Finish();
    }

    /// <summary>
    /// The blow at 0.13 s falls inside the swing, which lasts 0.2 s, so that the air and the hit
    /// melt into one movement.
    /// </summary>
    private static Clip Claw(Dice dice) => new Sketch(0.9f, Space.Room, dice)
        .Swing(0, 14, 0.2f, 0.8f).Slap(0.13f, 900, 0.07f, 0.8f).From(-2).Rustle(0.13f, 0.12f, 1500, 0.6f, 190).From(0).Thump(0.14f, 120, 0.4f, 0.07f)
        .Finish();

    private static Clip Laugh(Dice dice)
    {
        // The square term lets the laugh run down: cries start at 0, 0.25, 0.53, 0.83, 1.15 and
        // 1.5 s. Each falls by four semitones and begins one lower and a little weaker than the
        // last.
        var sketch = new Sketch(3, Space.Hall, dice);
        for (int i = 0; i < 6; i++)
            sketch.Cry(0.24f * i + 0.012f * i * i, 0.17f, new Throat(78, 1.7f, 0.35f, 0.3f), 1 - 0.09f * i, (0, 5 - i),
            (1, 1 - i));
        return sketch.Finish();
    }

    private static void Flesh(Sketch sketch, float at) => sketch.Slap(at, 520, 0.08f, 0.7f).Knock(at, Material.Hide, 200, 1500, 0.8f);
    private static void Armour(Sketch sketch, float at) => sketch.Knock(at, Material.Plate, 400, 3600, 0.9f)
        .Knock(at + 0.07f, Material.Plate, 620, 2800, 0.5f).Knock(at + 0.13f, Material.Plate, 700, 2800, 0.3f);
    private static void Rubble(Sketch sketch, float at) => sketch.Knock(at, Material.Stone, 230, 2600, 1.1f).Thump(at, 92, 0.5f, 0.12f)
        .Scatter(at + 0.04f, 0.45f, 9, Pebble);
    /// <summary>
    /// It leaves the sketch at -8 dB, so whoever calls it must set the place before adding more.
    /// </summary>
    private static void Embers(Sketch sketch, float at) => sketch.Slap(at, 600, 0.1f, 0.6f).From(-8).Rush(at, 0.5f, 500, 900, 0.5f, 0.7f)
        .Scatter(at, 0.4f, 6, (place, time) => place.Knock(time, Material.Stick, place.Dice.Between(900, 1700), 3000, 0.4f));
    /// <summary>
    /// The pitch is drawn before Knock is called, because Knock derives the ring from it: a high
    /// pebble may die away sooner than a low one.
    /// </summary>
    private static void Pebble(Sketch sketch, float at) => sketch.Knock(at, Material.Stone, sketch.Dice.Between(350, 1100), 2600, 0.7f);
    private static void Bone(Sketch sketch, float at) => sketch.Knock(at, Material.Stick, sketch.Dice.Between(480, 1100), 3000, 0.7f);
    private static void Leg(Sketch sketch, float at) => sketch.Knock(at, Material.Stick, sketch.Dice.Between(1300, 2200), 3600, 0.4f);

    /// <summary>Nobody knows what it is. It hums, and it has seen things.</summary>
    private static void Static(Sketch sketch, float at) => sketch
        .Knock(at, Material.Oak, 240, 1600, 0.9f).Knock(at, Material.Glass, 900, 4200, 0.4f).From(-7).Rustle(at + 0.02f, 0.35f, 1600, 0.6f, 320)
        .Slide(at, 0.4f, 960, 955, 0.1f);
}
