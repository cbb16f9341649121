/*
 * Maps the names of dungeon sounds to recipes and holds the methods that build them. Each method
 * starts its own Sketch, adds blows, creaks and notes at times in seconds, and ends with Finish,
 * so no sound shares state with another. The calls change the sketch they are made on, which is
 * why the loops can drop the returned value and still finish the same sketch. Most sounds tell a
 * small story, and their start times are tied to each other: moving one event usually means moving
 * those after it.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>Doors, traps, chests and strange rooms below the ground.</summary>
internal static class Dungeon
{
    /// <summary>
    /// Traps that strike use Loud.Blow, all else Loud.Coin. Methods that need more than dice are
    /// wrapped in a lambda that fixes the rest, so one method serves several names: Unlock with one
    /// lock or two, Flee with two pitches and two endings.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        ["sounds/dot/door/door_walk"] = new(Walk, Loud.Coin, Takes: 2),
        ["sounds/dot/door/door_open_wood"] = new(Things.Door, Loud.Coin, Takes: 2),
        ["sounds/dot/door/door_open_metal"] = new(Grate, Loud.Coin),
        ["sounds/dot/door/door_open_stone"] = new(Slab, Loud.Coin),
        ["sounds/dot/door/door_locked"] = new(dice => Rattle(dice, 2), Loud.Coin, Takes: 2),
        ["sounds/dot/door/door_blocked"] = new(Blocked, Loud.Coin),
        ["sounds/dot/door/door_unlock"] = new(dice => Unlock(dice, 1), Loud.Coin),
        ["sounds/dot/door/door_unlock_doublelocked"] = new(dice => Unlock(dice, 2), Loud.Coin),
        ["sounds/dot/door/door_unlock_sacrifice"] = new(Sacrifice, Loud.Coin),

        ["sounds/dot/trap/trap_02"] = new(Pendulum, Loud.Blow),
        ["sounds/dot/trap/trap_03"] = new(Bucket, Loud.Blow),
        ["sounds/dot/trap/trap_04"] = new(Jaws, Loud.Blow),
        ["sounds/dot/trap/trap_05"] = new(Cleaver, Loud.Blow),
        ["sounds/dot/trap/trap_06"] = new(Mallet, Loud.Blow),
        ["sounds/dot/trap/trap_07"] = new(Wire, Loud.Blow),
        ["sounds/dot/trap/trap_08"] = new(Spears, Loud.Blow),
        ["sounds/dot/trap/trap_09"] = new(Shark, Loud.Blow),
        ["sounds/dot/misc/trap_disarm"] = new(Disarm, Loud.Coin),

        ["sounds/dot/container/container_chest"] = new(Chest, Loud.Coin, Takes: 2),
        ["sounds/dot/container/container_box"] = new(Box, Loud.Coin, Takes: 2),
        ["sounds/dot/container/container_break"] = new(Splinters, Loud.Coin, Takes: 2),
        ["sounds/dot/container/container_corpse"] = new(Pockets, Loud.Coin, Takes: 2),
        ["sounds/dot/win/loot_rumble"] = new(Rumble, Loud.Coin, Takes: 2),

        ["sounds/dot/buff/receive_blessing"] = new(Blessing, Loud.Coin),
        ["sounds/dot/buff/receive_curse"] = new(Curse, Loud.Coin),
        ["sounds/dot/misc/gemoffate_receive"] = new(Fate, Loud.Coin),

        ["sounds/dot/map/map_chain_fade_out"] = new(Chain, Loud.Coin),
        ["sounds/dot/map/map_impact"] = new(Skull, Loud.Coin),
        ["sounds/dot/map/map_unlocknewarea"] = new(NewArea, Loud.Coin),
        ["sounds/dot/map/legendary_open"] = new(Treasure, Loud.Coin),

        ["sounds/dot/flee/flee_succeeded_female"] = new(dice => Flee(dice, 235, true), Loud.Coin),
        ["sounds/dot/flee/flee_succeeded_male"] = new(dice => Flee(dice, 130, true), Loud.Coin),
        ["sounds/dot/flee/flee_failed_female"] = new(dice => Flee(dice, 235, false), Loud.Coin),
        ["sounds/dot/flee/flee_failed_male"] = new(dice => Flee(dice, 130, false), Loud.Coin),
    };

    /// <summary>
    /// Four steps that walk away from the listener.
    /// </summary>
    private static Clip Walk(Dice dice)
    {
        var sketch = new Sketch(1.9f, Space.Hall, dice);
        // The steps fall at 0, 0.3, 0.6 and 0.9. From gets 0, -2, -4 and -6 as its first argument
        // and 0.2 to 0.65 as its third, while the second changes sign for left and right foot.
        for (int i = 0; i < 4; i++)
            sketch.From(-2 * i, 0.1f * (i % 2 == 0 ? -1 : 1), 0.2f + 0.15f * i).Knock(0.3f * i, Material.Stone, i % 2 == 0 ? 240 : 275, 1500, 0.9f)
                .Slap(0.3f * i + 0.02f, 700, 0.05f, 0.3f);
        return sketch.Finish();
    }

    /// <summary>
    /// The creak and its rattling end by 1.0, and the grate strikes at 1.1. From(0) undoes the -6
    /// of the rattling, or the final blow would be held back too.
    /// </summary>
    private static Clip Grate(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .Knock(0, Material.Plate, 420, 3000, 0.9f).Creak(0.1f, 0.9f, 38, 70, 520, 0.7f).From(-6)
        .Scatter(0.1f, 0.9f, 9, (sketch, time) => sketch.Knock(time, Material.Plate, sketch.Dice.Between(700, 1100), 2800, 0.5f))
        .From(0).Knock(1.1f, Material.Pot, 300, 2600, 1).Thump(1.1f, 88, 0.7f, 0.18f).Finish();

    /// <summary>
    /// Grinding for 1.3 seconds, then the slab drops at 1.35. Thump and knock share that moment so
    /// that they are heard as one weight.
    /// </summary>
    private static Clip Slab(Dice dice) => new Sketch(2.6f, Space.Hall, dice)
        .Rustle(0, 1.3f, 380, 1, 34).Thump(0, 95, 0.4f, 0.2f).From(-4)
        .Scatter(0.1f, 1.1f, 14, (sketch, time) => sketch.Knock(time, Material.Stone, sketch.Dice.Between(260, 700), 2000, 0.7f))
        .From(0).Thump(1.35f, 82, 0.9f, 0.22f).Knock(1.35f, Material.Stone, 210, 2200, 1.1f).Finish();

    /// <summary>
    /// One shake of the handle is three knocks within a tenth of a second: plate, oak, plate.
    /// </summary>
    private static Clip Rattle(Dice dice, int times)
    {
        var sketch = new Sketch(1.4f, Space.Hall, dice);
        // Shakes start 0.24 apart, so with two of them the last knock falls at 0.34.
        for (int i = 0; i < times; i++)
            sketch.Knock(0.24f * i, Material.Plate, 560, 2800, 0.8f).Knock(0.24f * i + 0.05f, Material.Oak, 190, 1500, 0.9f)
                .Knock(0.24f * i + 0.1f, Material.Plate, 610, 2800, 0.5f);
        return sketch.Finish();
    }

    /// <summary>A shoulder, the door, and the shoulder's opinion.</summary>
    private static Clip Blocked(Dice dice) => new Sketch(1.6f, Space.Hall, dice)
        .Thump(0, 88, 0.9f, 0.16f).Knock(0, Material.Oak, 135, 1500, 1.2f).From(-6).Rustle(0.05f, 0.3f, 900, 0.4f, 50)
        .From(-1).Cry(0.28f, 0.3f, new Throat(125, 1.05f, 0.3f), 0.8f, (0, 2), (0.2f, 4), (1, -4)).Finish();

    /// <summary>
    /// Opens the given number of locks one after the other, then moves the door.
    /// </summary>
    private static Clip Unlock(Dice dice, int locks)
    {
        var sketch = new Sketch(2, Space.Hall, dice);
        for (int i = 0; i < locks; i++)
        {
            // Every lock takes half a second: the key scrabbles first, and the bolt turns 0.28
            // later. A second lock starts at 0.5, turns at 0.78 and sounds at 460 instead of 400,
            // so that the two can be told apart.
            float at = 0.5f * i;
            sketch.From(-6).Scatter(at, 0.14f, 4, (key, time) => key.Knock(time, Material.Plate, key.Dice.Between(1300, 2000), 3800, 0.4f))
                .From(0).Knock(at + 0.28f, Material.Pot, 400 + 60 * i, 2600, 0.9f).Thump(at + 0.28f, 118, 0.5f, 0.08f);
        }
        // The door follows the last lock, at 0.5 for one and 1.0 for two. The sketch is 2 seconds
        // long, so four locks would push this knock to its very end.
        return sketch.Knock(0.5f * locks, Material.Oak, 165, 1400, 0.8f).Finish();
    }

    /// <summary>
    /// A cut, then two thumps 0.23 apart, the second weaker, like a heartbeat. The rush runs on
    /// until 1.2, past the stone that answers at 1.1.
    /// </summary>
    private static Clip Sacrifice(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .Slap(0, 1100, 0.05f, 0.6f).Thump(0.15f, 92, 0.8f, 0.15f).Thump(0.38f, 104, 0.6f, 0.12f).From(-6).Rush(0.3f, 0.9f, 300, 1200, 0.5f, 2)
        .From(0).Knock(1.1f, Material.Stone, 220, 2200, 1).Thump(1.1f, 84, 0.7f, 0.2f).Finish();

    /// <summary>
    /// The first swing lasts from 0.15 to 0.7, exactly where the second takes over from the other
    /// side. The blade rings at 0.98, while that one is still moving.
    /// </summary>
    private static Clip Pendulum(Dice dice) => new Sketch(1.8f, Space.Hall, dice)
        .Creak(0, 0.25f, 40, 60, 300, 0.4f).From(0, -0.6f).Swing(0.15f, 16, 0.55f, 1).From(0, 0.5f).Swing(0.7f, 17, 0.5f, 0.8f)
        .Knock(0.98f, Material.Blade, 880, 5200, 0.5f).Finish();

    /// <summary>It is only a bucket. It was full.</summary>
    private static Clip Bucket(Dice dice) => new Sketch(2, Space.Hall, dice)
        .Pour(0, 0.5f, 620, 1).Slap(0.05f, 700, 0.2f, 0.7f).Knock(0.55f, Material.Pot, 420, 2800, 1).From(-2, 0.3f)
        .Bounce(0.75f, 0.2f, 5, (sketch, time, force) => sketch.Knock(time, Material.Pot, 450, 2600, 0.7f * force)).Finish();

    /// <summary>
    /// The small click at 0 is the trigger. Plate, slap and thump all fall at 0.06 and make one
    /// bite; the later pot is its rattle.
    /// </summary>
    private static Clip Jaws(Dice dice) => new Sketch(1.2f, Space.Hall, dice)
        .Knock(0, Material.Plate, 900, 3000, 0.4f).Knock(0.06f, Material.Plate, 430, 4200, 1.2f).Slap(0.06f, 900, 0.06f, 0.7f)
        .Thump(0.06f, 105, 0.6f, 0.1f).From(-4).Knock(0.1f, Material.Pot, 530, 3000, 0.5f).Finish();

    /// <summary>
    /// The swing lasts 0.24 seconds but the blade lands at 0.2, so no gap opens between the air and
    /// the blow.
    /// </summary>
    private static Clip Cleaver(Dice dice) => new Sketch(1.3f, Space.Hall, dice)
        .From(-8).Swing(0, 13, 0.24f, 0.9f).From(0).Knock(0.2f, Material.Blade, 720, 5200, 0.8f).Knock(0.2f, Material.Oak, 170, 2400, 1.1f)
        .Thump(0.2f, 95, 0.6f, 0.12f).Finish();

    /// <summary>
    /// Built like the cleaver, only slower: the swing runs to 0.35 and the blow falls within it at
    /// 0.28. The chimes wait until 0.45, after the blow.
    /// </summary>
    private static Clip Mallet(Dice dice) => new Sketch(1.5f, Space.Hall, dice)
        .From(-8).Swing(0, 36, 0.35f, 0.9f).From(0).Thump(0.28f, 78, 1, 0.26f).Knock(0.28f, Material.Oak, 120, 2000, 1.2f).From(-7)
        .Chimes(0.45f, 0.08f, 88, 91, 88).Finish();

    /// <summary>
    /// The wire is a single lute note, so the spacing of 0 has no effect. The fall passes until
    /// 0.37, the body lands at 0.42, and something of metal drops at 0.6.
    /// </summary>
    private static Clip Wire(Dice dice) => new Sketch(1.6f, Space.Hall, dice)
        .Ring(Plucked.Lute, 0, 0, 1, 45).From(-8).Swing(0.12f, 22, 0.25f, 0.5f).From(0).Thump(0.42f, 90, 0.8f, 0.14f).Slap(0.42f, 420, 0.1f, 0.7f)
        .From(-6).Knock(0.6f, Material.Plate, 720, 2800, 0.5f).Finish();

    /// <summary>
    /// Each spear sets its own level for the flight and returns to 0 for the hit 0.12 later. That
    /// return also matters after the last spear, since the thump follows without a From.
    /// </summary>
    private static Clip Spears(Dice dice) => new Sketch(1.2f, Space.Hall, dice)
        .Scatter(0, 0.2f, 4, (sketch, time) =>
            sketch.From(-9).Swing(time, 10, 0.16f, 0.8f).From(0).Knock(time + 0.12f, Material.Stick, sketch.Dice.Between(420, 640), 3200, 0.9f))
                .Thump(0.2f, 120, 0.4f, 0.08f).Finish();

    /// <summary>Nobody has ever found out how it got in there.</summary>
    private static Clip Shark(Dice dice) => new Sketch(2, Space.Hall, dice)
        .Pour(0, 0.35f, 420, 1).Slap(0, 500, 0.16f, 0.7f).Slap(0.36f, 1000, 0.06f, 0.9f).Thump(0.36f, 100, 0.8f, 0.12f)
        .Knock(0.36f, Material.Stick, 620, 3000, 0.8f)
        .From(-2).Bubble(0.85f, 260, 0.12f, 0.9f).Pour(0.9f, 0.4f, 500, 0.5f).Finish();

    /// <summary>
    /// Two careful clicks, then the string goes slack at 0.3 and the wood gives way just after it.
    /// The chimes at 0.4 mark the success.
    /// </summary>
    private static Clip Disarm(Dice dice) => new Sketch(1.5f, Space.Hall, dice)
        .Knock(0, Material.Plate, 1100, 3400, 0.5f).Knock(0.16f, Material.Plate, 980, 3400, 0.6f).Ring(Plucked.Lute, 0.3f, 0, 0.6f, 57)
        .Knock(0.32f, Material.Oak, 260, 1600).From(-9).Chimes(0.4f, 0.08f, 81, 86).Finish();

    /// <summary>
    /// The lid creaks until 0.53 and meets its stop at 0.56. The chimes start at that same moment,
    /// so a change to one time needs the same change to the other.
    /// </summary>
    private static Clip Chest(Dice dice) => new Sketch(1.8f, Space.Hall, dice)
        .Knock(0, Material.Plate, 760, 3200, 0.8f).Creak(0.08f, 0.45f, 45, 95, 360, 0.8f).Knock(0.56f, Material.Oak, 150, 1500, 1).From(-8)
        .Chimes(0.56f, 0.07f, 79, 83, 86).Finish();

    /// <summary>
    /// The creak ends at 0.12, where the lid gives; the second knock at 0.22 brings the rustling of
    /// the contents with it.
    /// </summary>
    private static Clip Box(Dice dice) => new Sketch(1, Space.Hall, dice)
        .Creak(0, 0.12f, 80, 120, 520, 0.6f).Knock(0.12f, Material.Oak, 260, 2000, 1).Knock(0.22f, Material.Oak, 340, 1800, 0.6f).From(-6)
        .Rustle(0.22f, 0.25f, 1000, 0.5f, 60).Finish();

    /// <summary>
    /// One blow, then thirteen pieces within 0.35 seconds. Each piece draws its own side before its
    /// knock, which spreads them around the listener.
    /// </summary>
    private static Clip Splinters(Dice dice) => new Sketch(1.3f, Space.Hall, dice)
        .Thump(0, 100, 0.8f, 0.12f).Knock(0, Material.Oak, 150, 2800, 1.3f)
        .Scatter(0.01f, 0.35f, 13,
            (sketch, time) => sketch.From(0, sketch.Dice.Wobble(0.6f)).Knock(time, Material.Oak, sketch.Dice.Between(280, 900), 2800, 0.7f)).Finish();

    /// <summary>
    /// Cloth and small things until 0.5, then three coins from 0.55. Pick chooses among three fixed
    /// notes, and Audio.Frequency turns the note into the frequency that Knock expects.
    /// </summary>
    private static Clip Pockets(Dice dice) => new Sketch(1.5f, Space.Hall, dice)
        .Rustle(0, 0.4f, 620, 0.8f, 45).From(-3)
        .Scatter(0.1f, 0.4f, 4, (sketch, time) => sketch.Knock(time, Material.Stick, sketch.Dice.Between(480, 1000), 2800, 0.6f))
        .From(-4)
        .Scatter(0.55f, 0.15f, 3,
            (sketch, time) => sketch.Knock(time, Material.Coin, Audio.Frequency(sketch.Dice.Pick<int>([93, 95, 98])), 4200, 0.5f)).Finish();

    /// <summary>
    /// Wood and metal are scattered separately over the same 0.7 seconds, so they mix without
    /// falling together. This one uses Space.Room, where the other methods here use Space.Hall.
    /// </summary>
    private static Clip Rumble(Dice dice) => new Sketch(1.2f, Space.Room, dice)
        .Scatter(0, 0.7f, 12, (sketch, time) => sketch.Knock(time, Material.Oak, sketch.Dice.Between(140, 240), 1400, 0.8f)).From(-6)
        .Scatter(0, 0.7f, 9, (sketch, time) => sketch.Knock(time, Material.Plate, sketch.Dice.Between(700, 1200), 2800, 0.5f)).Finish();

    /// <summary>
    /// The harp's last note falls at 0.32 and the chimes go on from it at 0.35, higher still, so
    /// both are heard as one rising line. The rush lies far beneath them at -14.
    /// </summary>
    private static Clip Blessing(Dice dice) => new Sketch(2.6f, Space.Hall, dice)
        .Ring(Plucked.Harp, 0, 0.08f, 0.7f, 62, 66, 69, 74, 78).From(-5).Chimes(0.35f, 0.1f, 81, 86, 90).From(-14).Rush(0, 1.2f, 900, 2200, 0.3f, 2)
        .Finish();

    /// <summary>The same harp, after bad news.</summary>
    private static Clip Curse(Dice dice) => new Sketch(2.6f, Space.Hall, dice)
        .Ring(Plucked.Harp, 0, 0.1f, 0.7f, 74, 70, 65, 62, 56).From(-3).Ring(Bell.Church, 0.5f, 0, 0.5f, 50).From(-8)
        .Rush(0.1f, 1.3f, 1500, 320, 0.5f, 2.5f).Finish();

    /// <summary>
    /// The gem and the thump strike together; the harp climbs from 0.12 to 0.48, and the chimes
    /// answer at 0.6.
    /// </summary>
    private static Clip Fate(Dice dice) => new Sketch(2.6f, Space.Hall, dice)
        .Knock(0, Material.Glass, 1175, 5000, 0.8f).Thump(0, 98, 0.5f, 0.2f).From(-4).Ring(Plucked.Harp, 0.12f, 0.09f, 0.7f, 62, 69, 74, 76, 81)
        .From(-7).Chimes(0.6f, 0.12f, 88, 93).Finish();

    /// <summary>
    /// Twenty-two links get quieter as they go: the level is -4 times the time, so -3.6 at 0.9
    /// seconds. From(0) afterwards keeps the last knock from taking over the level of the last
    /// link.
    /// </summary>
    private static Clip Chain(Dice dice) => new Sketch(1.9f, Space.Hall, dice)
        .Scatter(0, 0.9f, 22, (sketch, time) =>
            sketch.From(-4 * time, sketch.Dice.Wobble(0.3f)).Knock(time, Material.Plate, sketch.Dice.Between(620, 1100), 3000, 0.6f)).From(0)
                .Knock(0.95f, Material.Plate, 380, 2600, 0.9f).Finish();

    /// <summary>
    /// Three sounds at time 0 make up the single impact. The chips begin 0.08 later, so they do not
    /// blur it.
    /// </summary>
    private static Clip Skull(Dice dice) => new Sketch(1.6f, Space.Hall, dice)
        .Thump(0, 92, 0.6f, 0.2f).Knock(0, Material.Stick, 420, 3000, 1.1f).Knock(0, Material.Stone, 260, 2400, 1).From(-7)
        .Scatter(0.08f, 0.3f, 5, (sketch, time) => sketch.Knock(time, Material.Stone, sketch.Dice.Between(500, 1200), 2600, 0.5f)).Finish();

    /// <summary>
    /// The two drum beats fall at 0.35 and 0.55, and the harp enters on the second. Its fifth note
    /// comes at 0.91, which leads into the chimes at 1.
    /// </summary>
    private static Clip NewArea(Dice dice) => new Sketch(3, Space.Hall, dice)
        .Rustle(0, 0.5f, 900, 0.6f, 60).From(-3).Ring(Drum.Great, 0.35f, 0.2f, 0.9f, Drum.Dum, Drum.Dum).From(-2)
        .Ring(Plucked.Harp, 0.55f, 0.09f, 0.8f, 50, 57, 62, 66, 69).From(-7).Chimes(1, 0.1f, 81, 86).Finish();

    /// <summary>
    /// Lock, lid, then riches: the creak ends at 0.68, the lid lands at 0.72 and the harp starts at
    /// 0.75. Eight notes 0.06 apart reach 1.17, just before the chimes at 1.2, while coins trickle
    /// from 0.8 to 1.7.
    /// </summary>
    private static Clip Treasure(Dice dice) => new Sketch(3.4f, Space.Hall, dice)
        .Knock(0, Material.Plate, 560, 3200, 0.9f).Creak(0.08f, 0.6f, 30, 90, 330, 0.8f).Thump(0.72f, 84, 0.8f, 0.2f)
        .Ring(Plucked.Harp, 0.75f, 0.06f, 0.8f, 50, 57, 62, 66, 69, 74, 78, 81)
        .From(-5).Chimes(1.2f, 0.09f, 86, 90, 93).From(-6)
        .Scatter(0.8f, 0.9f, 8,
            (sketch, time) => sketch.Knock(time, Material.Coin, Audio.Frequency(sketch.Dice.Pick<int>([91, 93, 95, 98])), 4200, 0.5f)).Finish();

    /// <summary>Quick feet, and relief; or quick feet, and a wall.</summary>
    private static Clip Flee(Dice dice, float pitch, bool succeeds)
    {
        var sketch = new Sketch(2.2f, Space.Hall, dice);
        // The threshold of 200 separates the two pitches in the table: 235 gets 0.88 as its second
        // value, 130 gets 1.
        var voice = new Throat(pitch, pitch > 200 ? 0.88f : 1, 0.1f, 0.4f);
        // Seven steps, 0.13 apart, the last at 0.78. On success the level sinks to -10.8 and the
        // third argument of From grows to 0.68, so the feet run off; on failure both stay put.
        for (int i = 0; i < 7; i++)
            sketch.From(succeeds ? -1.8f * i : 0, 0, succeeds ? 0.2f + 0.08f * i : 0.2f)
                .Knock(0.13f * i, Material.Stone, i % 2 == 0 ? 300 : 340, 1700, 0.7f).Slap(0.13f * i, 800, 0.04f, 0.3f);
        // The sigh comes at 1.05. From has to be set again here, or the voice would be as faint as
        // the last step.
        if (succeeds)
            return sketch.From(0, 0, 0.5f).Cry(1.05f, 0.5f, voice, 0.8f, (0, 5), (0.3f, 3), (1, -4)).Finish();
        // The wall is hit at 0.95, 0.17 after the last step, and the cry follows a tenth later.
        // The with expression makes a rougher copy and leaves voice as it was.
        return sketch.From(0).Thump(0.95f, 90, 0.9f, 0.16f).Knock(0.95f, Material.Stone, 190, 1800, 1).Slap(0.95f, 400, 0.1f, 0.6f)
            .Cry(1.05f, 0.3f, voice with { Rough = 0.4f }, 1, (0, 3), (0.2f, 7), (1, 0)).Finish();
    }
}
