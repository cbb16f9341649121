/*
 * Maps sound paths to the recipes that make them, for building, harvesting, the underworld and the
 * catapult. Each recipe names a method that takes a Dice and returns a finished Clip, along with a
 * loudness and sometimes a number of takes. Nearly all the methods chain calls on a Sketch, giving
 * each sound its start time in seconds, and end with Finish; Gold hands over to Things.Coins
 * instead. From sets the level and position for the calls chained after it, so moving a call past
 * a From changes how it is heard.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>Builders, miners, harvests and machines of war.</summary>
internal static class Works
{
    /// <summary>
    /// The keys are the paths of the sounds, so renaming one changes which sound it stands for.
    /// Each method must accept just a Dice to fit a Recipe.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        ["sounds/building/building_start"] = new(Start, Loud.Coin),
        ["sounds/building/building_cancel"] = new(Cancel, Loud.Coin),
        ["sounds/building/building_finish"] = new(Done, Loud.Coin),
        ["sounds/fortress/harvest_wood"] = new(Wood, Loud.Coin, Takes: 2),
        ["sounds/fortress/harvest_stone"] = new(Stone, Loud.Coin, Takes: 2),
        ["sounds/fortress/harvest_exp"] = new(Wisdom, Loud.Coin),
        ["sounds/fortress/harvest_gem_start"] = new(Digging, Loud.Coin),
        ["sounds/fortress/harvest_gem_found"] = new(Gem, Loud.Coin),
        ["sounds/underworld/harvest_gold"] = new(Gold, Loud.Coin, Takes: 2),
        ["sounds/underworld/harvest_souls"] = new(Souls, Loud.Coin, Takes: 2),
        ["sounds/underworld/use_heart"] = new(Heart, Loud.Coin),
        ["sounds/catapult/catapult_launch"] = new(Launch, Loud.Blow),
        ["sounds/catapult/catapult_hit"] = new(Boulder, Loud.Blow),
    };

    /// <summary>
    /// Three rustles 0.26 s apart come first, then three knocks 0.2 s apart that climb 260, 285,
    /// 310, the last one harder and louder to close the figure.
    /// </summary>
    private static Clip Start(Dice dice) => new Sketch(2, Space.Square, dice)
        .From(-3, -0.3f).Rustle(0, 0.22f, 1500, 0.5f, 60).Rustle(0.26f, 0.22f, 1200, 0.5f, 60).Rustle(0.52f, 0.22f, 1500, 0.5f, 60)
        .From(0, 0.2f).Knock(0.85f, Material.Oak, 260, 2400, 0.9f).Knock(1.05f, Material.Oak, 285, 2400, 0.9f)
        .Knock(1.25f, Material.Oak, 310, 2600, 1).Finish();

    /// <summary>Planks fall, and after them the hammer.</summary>
    private static Clip Cancel(Dice dice) => new Sketch(1.9f, Space.Square, dice)
        .Scatter(0, 0.5f, 7, (sketch, time) => sketch.From(0, sketch.Dice.Wobble(0.5f))
        .Knock(time, Material.Oak, sketch.Dice.Between(150, 320), 1900, 0.9f))
        .Thump(0.3f, 95, 0.5f, 0.1f).From(-4, 0.3f)
        .Bounce(0.95f, 0.14f, 4, (sketch, time, force) => sketch.Knock(time, Material.Plate, 640, 3000, 0.6f * force)).Finish();

    /// <summary>
    /// The lute's four notes start 0.09 s apart, the last at 0.42 + 3 * 0.09 = 0.69, so the chimes
    /// at 0.72 carry the rising line on almost without a gap.
    /// </summary>
    private static Clip Done(Dice dice) => new Sketch(2.2f, Space.Square, dice)
        .Knock(0, Material.Oak, 300, 2400, 0.9f).Knock(0.18f, Material.Oak, 330, 2600, 1).Thump(0.18f, 110, 0.5f, 0.08f)
        .From(-3).Ring(Plucked.Lute, 0.42f, 0.09f, 0.8f, 62, 66, 69, 74).From(-9).Chimes(0.72f, 0.08f, 81, 86).Finish();

    /// <summary>
    /// Knock and thump share the scattered time, so each of the eight pieces is heard as one log
    /// with its own pitch and position.
    /// </summary>
    private static Clip Wood(Dice dice) => new Sketch(1.4f, Space.Square, dice)
        .Scatter(0, 0.6f, 8, (sketch, time) =>
            sketch.From(0, sketch.Dice.Wobble(0.5f)).Knock(time, Material.Oak, sketch.Dice.Between(210, 390), 1900, 0.8f).Thump(time, 140, 0.2f,
                0.05f)).Finish();

    /// <summary>
    /// The callback calls From for each stone, so the From(-12) after it is needed to put the
    /// dust-like rustle well below them.
    /// </summary>
    private static Clip Stone(Dice dice) => new Sketch(1.4f, Space.Square, dice)
        .Scatter(0, 0.6f, 12, (sketch, time) => sketch.From(0, sketch.Dice.Wobble(0.5f))
        .Knock(time, Material.Stone, sketch.Dice.Between(320, 900), 2600, 0.9f).Thump(time, 150, 0.3f, 0.05f))
        .From(-12).Rustle(0.1f, 0.8f, 1300, 0.4f, 60).Finish();

    /// <summary>Pages, and somebody who understands them.</summary>
    private static Clip Wisdom(Dice dice) => new Sketch(2, Space.Room, dice)
        .From(-3).Rustle(0, 0.3f, 1200, 0.5f, 85).Slap(0.28f, 420, 0.07f, 0.4f).From(-4)
        .Ring(Plucked.Harp, 0.34f, 0.07f, 0.7f, 62, 66, 69, 73, 78, 81).Finish(-18);

    /// <summary>
    /// Two strokes, each an anvil and a stone knock at the same moment; the second is slightly
    /// higher and louder. The chips begin at 0.5, just after it, and take their level from the
    /// From(-6) before the Scatter.
    /// </summary>
    private static Clip Digging(Dice dice) => new Sketch(1.8f, Space.Hall, dice)
        .Knock(0, Material.Anvil, 830, 3800, 0.5f).Knock(0, Material.Stone, 420, 2600, 0.9f).Knock(0.42f, Material.Anvil, 860, 3800, 0.6f)
        .Knock(0.42f, Material.Stone, 460, 2600, 1)
        .From(-6).Scatter(0.5f, 0.6f, 9, (sketch, time) => sketch.Knock(time, Material.Stone, sketch.Dice.Between(600, 1500), 2600, 0.5f)).Finish();

    /// <summary>
    /// The chimes start 0.1 s apart, the last at 0.66, and the glass at 0.76 falls on the next
    /// beat. Its 1568 is note 91 in the usual MIDI numbering, so it repeats the top chime; change
    /// the two together.
    /// </summary>
    private static Clip Gem(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .Knock(0, Material.Stone, 460, 2600, 0.9f).Knock(0.01f, Material.Glass, 1180, 5000, 0.7f).From(-4).Rustle(0.08f, 0.3f, 1300, 0.3f, 60)
        .From(-2).Chimes(0.36f, 0.1f, 79, 83, 86, 91).From(-6).Knock(0.76f, Material.Glass, 1568, 5000, 0.6f).Finish();

    private static Clip Gold(Dice dice) => Things.Coins(20, dice);

    /// <summary>Several small voices leave a bottle, relieved.</summary>
    private static Clip Souls(Dice dice)
    {
        var sketch = new Sketch(2.4f, Space.Hall, dice).Pop(0, 330).From(-11).Rush(0.05f, 1.2f, 500, 1600, 0.4f, 2.5f);
        // The gaps widen from 0.12 to 0.14 to 0.16 s, so the voices straggle out. The last starts
        // at 0.5 and ends at 1.35, which leaves about a second of the sketch for the hall.
        foreach (var (delay, note) in new[] { (0f, 62), (0.12f, 66), (0.26f, 69), (0.42f, 74) })
        {
            // Throat is given a frequency, not a note number, so the note is converted first.
            float pitch = Audio.Frequency(note);
            sketch.From(-3, dice.Wobble(0.7f), 0.6f)
                .Cry(0.08f + delay, 0.85f, new Throat(pitch, 0.8f, 0.02f, 0.5f), 0.6f, (0, -4), (0.4f, 0), (1, 3));
        }
        return sketch.Finish();
    }

    /// <summary>
    /// Two double beats, at 0 and 0.22 and again 0.85 s later at 0.85 and 1.07, each a lower thump
    /// and then a higher, softer one. The harp enters at 1.1, right on the final thump.
    /// </summary>
    private static Clip Heart(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .Thump(0, 92, 0.9f, 0.16f).Slap(0, 260, 0.06f, 0.4f).Thump(0.22f, 108, 0.7f, 0.13f).Slap(0.22f, 300, 0.05f, 0.3f)
        .Thump(0.85f, 92, 0.9f, 0.16f).Slap(0.85f, 260, 0.06f, 0.4f).Thump(1.07f, 108, 0.7f, 0.13f).From(-5)
        .Ring(Plucked.Harp, 1.1f, 0.05f, 0.7f, 50, 57, 62, 66).Finish();

    /// <summary>
    /// The first creak climbs from 26 to 62 and ends at 0.38, just before the arm strikes at 0.42.
    /// The swing follows 20 ms later, and the last creak runs back down as the frame settles.
    /// </summary>
    private static Clip Launch(Dice dice) => new Sketch(1.7f, Space.Square, dice)
        .Creak(0, 0.38f, 26, 62, 210, 0.7f).Knock(0.42f, Material.Oak, 130, 2000, 1.2f).Thump(0.42f, 84, 0.7f, 0.16f)
        .Knock(0.44f, Material.Plate, 420, 2400, 0.4f)
        .Swing(0.44f, 30, 0.7f, 0.9f).From(-6).Creak(0.6f, 0.4f, 50, 20, 190, 0.5f).Finish();

    /// <summary>
    /// Three layers share time 0 so that they fuse into one impact, with the wood 30 ms behind.
    /// Debris starts at 0.08 and the rustle runs until 1.2, leaving 0.7 s for the room to fade.
    /// </summary>
    private static Clip Boulder(Dice dice) => new Sketch(1.9f, Space.Square, dice)
        .Thump(0, 74, 1, 0.3f).Knock(0, Material.Stone, 190, 2600, 1.2f).Slap(0, 520, 0.2f, 0.8f).Knock(0.03f, Material.Oak, 150, 1900, 0.9f)
        .From(-3).Scatter(0.08f, 0.9f, 14, (sketch, time) => sketch.Knock(time, Material.Stone, sketch.Dice.Between(350, 1300), 2600, 0.7f)).From(-9)
        .Rustle(0.1f, 1.1f, 900, 0.4f, 50).Finish();
}
