/*
 * Maps the names of mount and pet sounds to recipes that build them on demand. Each method takes
 * the Dice it is given, starts a fresh Sketch, lays cries, knocks and noises on it at times in
 * seconds, and returns what Finish makes of it. The order of the chain matters where From appears,
 * because it stands before the calls it places.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>What carries the hero, and what he feeds.</summary>
internal static class Animals
{
    /// <summary>
    /// The table holds the methods themselves, so filling it renders nothing. A new sound needs a
    /// method taking Dice and an entry here.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        // In the order of the stable: four for the good, four for the others.
        ["sounds/mountsounds/mount_1"] = new(Cow, Loud.Coin),
        ["sounds/mountsounds/mount_2"] = new(Horse, Loud.Coin),
        ["sounds/mountsounds/mount_3"] = new(Tiger, Loud.Coin),
        ["sounds/mountsounds/mount_4"] = new(Griffin, Loud.Coin),
        ["sounds/mountsounds/mount_5"] = new(Pig, Loud.Coin),
        ["sounds/mountsounds/mount_6"] = new(Wolf, Loud.Coin),
        ["sounds/mountsounds/mount_7"] = new(Raptor, Loud.Coin),
        ["sounds/mountsounds/mount_8"] = new(Dragon, Loud.Coin),
        ["sounds/pets/feed_small"] = new(Nibble, Loud.Coin, Takes: 2),
        ["sounds/pets/feed_medium"] = new(Munch, Loud.Coin, Takes: 2),
        ["sounds/pets/feed_big"] = new(Devour, Loud.Coin),
        ["sounds/pets/open_egg"] = new(Hatch, Loud.Coin),
    };

    /// <summary>
    /// The call lasts 1.5 seconds and the bell comes in just as it ends. The pairs after the
    /// strength run from 0 to 1 along the cry, whatever its length.
    /// </summary>
    private static Clip Cow(Dice dice) => new Sketch(2.3f, Space.Room, dice)
        .Cry(0, 1.5f, new Throat(120, 1.55f, 0.12f, 0.12f), 1, (0, -5), (0.2f, 0), (0.6f, 3), (1, -4)).From(-8, 0.3f)
        .Ring(Bell.Chime, 1.5f, 0, 0.4f, 72).Finish();

    /// <summary>
    /// The whinny is over at 1.15, and the rush of breath follows at 1.2 so that the two stay
    /// apart.
    /// </summary>
    private static Clip Horse(Dice dice) => new Sketch(2, Space.Room, dice)
        .Cry(0, 1.15f, new Throat(430, 1.15f, 0.35f, 0.2f) { Flutter = 13 }, 1, (0, 3), (0.15f, 9), (0.5f, 5), (1, -6))
        .From(-8).Rush(1.2f, 0.35f, 700, 400, 0.5f, 1, 0.2f).Finish();

    private static Clip Tiger(Dice dice) => new Sketch(1.8f, Space.Room, dice)
        .Cry(0, 1.2f, new Throat(82, 1.35f, 0.85f, 0.6f), 1, (0, -2), (0.3f, 5), (1, -5)).Thump(0.05f, 84, 0.2f, 0.3f).Finish();

    /// <summary>
    /// Two wing beats follow the cry, at 0.75 and 1.05, placed on opposite sides by the second
    /// argument of From.
    /// </summary>
    private static Clip Griffin(Dice dice) => new Sketch(1.9f, Space.Square, dice)
        .Cry(0, 0.75f, new Throat(720, 0.62f, 0.45f, 0.4f), 1, (0, 4), (0.2f, 9), (1, -2))
        .From(-2, -0.2f).Slap(0.75f, 330, 0.13f, 0.7f).From(-4, 0.2f).Slap(1.05f, 300, 0.13f, 0.7f).Finish();

    /// <summary>
    /// Two short grunts and a longer squeal: they end at 0.16, 0.42 and 0.96, leaving a breath
    /// before each next one.
    /// </summary>
    private static Clip Pig(Dice dice) => new Sketch(1.4f, Space.Room, dice)
        .Cry(0, 0.16f, new Throat(118, 1.05f, 0.95f, 0.8f), 0.9f, (0, 0), (1, 3))
        .Cry(0.24f, 0.18f, new Throat(112, 1.05f, 0.95f, 0.8f), 1, (0, 0), (1, 4))
        .Cry(0.56f, 0.4f, new Throat(330, 0.8f, 0.5f, 0.3f), 0.8f, (0, 2), (0.4f, 9), (1, 5)).Finish();

    /// <summary>
    /// The howl climbs within the first fifth, 0.38 seconds, holds nearly level until 0.8 of its
    /// length, then drops.
    /// </summary>
    private static Clip Wolf(Dice dice) => new Sketch(2.9f, Space.Hall, dice)
        .Cry(0, 1.9f, new Throat(330, 1.05f, 0.05f, 0.1f), 1, (0, -7), (0.2f, 2), (0.5f, 3), (0.8f, 2), (1, -5)).Finish();

    /// <summary>
    /// Two short calls rise before the long one, which ends at 0.92; the claws tap at 1 and 1.06.
    /// </summary>
    private static Clip Raptor(Dice dice) => new Sketch(1.4f, Space.Room, dice)
        .Cry(0, 0.14f, new Throat(390, 0.9f, 0.7f, 0.4f), 0.9f, (0, 0), (1, 6))
        .Cry(0.2f, 0.14f, new Throat(400, 0.9f, 0.7f, 0.4f), 0.9f, (0, 0), (1, 6))
        .Cry(0.42f, 0.5f, new Throat(250, 0.95f, 0.8f, 0.5f), 1, (0, 7), (0.3f, 10), (1, -4)).From(-8).Knock(1, Material.Stick, 700, 2600, 0.7f)
        .Knock(1.06f, Material.Stick, 740, 2600, 0.6f).Finish();

    /// <summary>
    /// The fire starts at 0.8, while the roar still runs until 1.4, and the crackle lies on top of
    /// it from 1 to 1.8.
    /// </summary>
    private static Clip Dragon(Dice dice) => new Sketch(2.6f, Space.Hall, dice)
        .Cry(0, 1.4f, new Throat(62, 1.9f, 0.75f, 0.6f), 1, (0, -3), (0.35f, 6), (1, -5)).Thump(0.1f, 80, 0.3f, 0.4f)
        .From(-5).Rush(0.8f, 1.2f, 420, 900, 0.6f, 0.7f)
        .Scatter(1, 0.8f, 8, (sketch, time) => sketch.Knock(time, Material.Stick, sketch.Dice.Between(900, 1700), 3000, 0.4f)).Finish();

    /// <summary>
    /// Each bite is a slap and a knock at the same moment, so both must use the time that Scatter
    /// hands over.
    /// </summary>
    private static Clip Nibble(Dice dice) => new Sketch(0.9f, Space.Room, dice)
        .Scatter(0, 0.55f, 7, (sketch, time) =>
            sketch.Slap(time, 1300, 0.025f, 0.6f).Knock(time, Material.Stick, sketch.Dice.Between(900, 1300), 2200, 0.4f)).Finish(-18);

    /// <summary>
    /// Three chews of 0.16 seconds start 0.24 apart; the last ends at 0.64, before the swallow at
    /// 0.78.
    /// </summary>
    private static Clip Munch(Dice dice) => new Sketch(1.4f, Space.Room, dice)
        .Rustle(0, 0.16f, 1100, 0.7f, 60).Rustle(0.24f, 0.16f, 950, 0.7f, 60).Rustle(0.48f, 0.16f, 1000, 0.6f, 60).Gulp(0.78f, 230).Finish(-18);

    /// <summary>It does not chew. It is sorry afterwards.</summary>
    private static Clip Devour(Dice dice) => new Sketch(2.2f, Space.Room, dice)
        .Slap(0, 600, 0.09f, 0.9f).Thump(0, 115, 0.4f, 0.1f).Gulp(0.28f, 170, 1).Gulp(0.5f, 150, 1)
        .Cry(1.15f, 0.5f, new Throat(88, 1.5f, 0.9f, 0.3f), 0.9f, (0, 0), (0.4f, 4), (1, -3)).Finish();

    /// <summary>
    /// Shell first, then chick: the cracks are over by 0.9, and the two chirps start at 1.1 and
    /// 1.26.
    /// </summary>
    private static Clip Hatch(Dice dice) => new Sketch(2, Space.Room, dice)
        .Knock(0, Material.Clay, 1300, 3600, 0.5f).Knock(0.3f, Material.Clay, 1250, 3600, 0.6f)
        .Scatter(0.5f, 0.4f, 9, (sketch, time) => sketch.Knock(time, Material.Clay, sketch.Dice.Between(1100, 2100), 3800, 0.6f))
        .Slide(1.1f, 0.09f, 2300, 3000, 0.5f).Slide(1.26f, 0.12f, 2200, 3100, 0.6f).From(-10).Chimes(1.2f, 0.08f, 83, 88).Finish(-18);
}
