/*
 * Pairs the paths of everyday sounds, from the backpack to the voices of the companions, with
 * recipes that can draw them. A recipe holds its function without running it; once called with a
 * Dice, the function builds a Sketch, adds knocks, rustles, chimes or cries at times counted from
 * the start, and turns it into a Clip with Finish. Where a sound needs many similar strokes,
 * Scatter or Bounce hands a time to a callback, which draws fresh values from the sketch's own
 * Dice. The functions share no changing state, so each can be altered alone, but its latest stroke
 * has to leave room before the sketch ends.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>What the hero carries, buys, opens and drops.</summary>
internal static class Household
{
    /// <summary>
    /// The keys are set through the indexer, so a path entered twice raises no error: the later
    /// recipe silently replaces the earlier one. Numbers added to a Loud value shift that one sound
    /// against its group, as with the 3 on moveitem. The elevator bell names neither loudness nor
    /// takes and so follows the defaults of Recipe.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        ["sounds/start/moveitem"] = new(Item, Loud.Button + 3, Takes: 4),
        ["sounds/start/chat"] = new(Letter, Loud.Button, Takes: 2),
        ["sounds/misc/backpack"] = new(Backpack, Loud.Noise, Takes: 2),
        ["sounds/misc/drop_cauldron"] = new(Cauldron, Loud.Coin, Takes: 3),
        ["sounds/misc/socket"] = new(Socket, Loud.Coin),
        ["sounds/misc/town_crystals"] = new(Crystals, Loud.Coin, Takes: 3),
        ["sounds/misc/loot_hourglass"] = new(Hourglass, Loud.Coin),
        ["sounds/misc/loot_metal"] = new(Bars, Loud.Coin, Takes: 2),
        // The game plays it at a quarter of its volume, once a second.
        ["sounds/misc/prestart_tick"] = new(Tick, Loud.Button + 6, Takes: 2),
        ["sounds/miscrare/unlock"] = new(Unlock, Loud.Coin),
        ["sounds/miscrare/blacksmith"] = new(Hammer, Loud.Coin, Takes: 2),
        ["sounds/miscrare/elevator_bell"] = new(Elevator),
        ["sounds/companions/companion_bertram"] = new(Knight, Loud.Coin, Takes: 2),
        ["sounds/companions/companion_markward"] = new(Scout, Loud.Coin, Takes: 2),
        ["sounds/companions/companion_dozozizaz"] = new(Wizard, Loud.Coin, Takes: 2),
    };

    /// <summary>Something in leather is put down on a board.</summary>
    private static Clip Item(Dice dice) => new Sketch(0.5f, Space.Room, dice)
        .From(-8).Rustle(0, 0.13f, 900, 0.4f, 110)
        .From(0).Slap(0.09f, 420, 0.05f).Knock(0.095f, Material.Hide, 250, 1500).From(-3).Knock(0.1f, Material.Oak, 205, 1300, 0.6f).Finish(-18);

    /// <summary>Somebody knocks, politely.</summary>
    private static Clip Letter(Dice dice) => new Sketch(1.2f, Space.Room, dice)
        .Knock(0, Material.Oak, 460, 1500, 0.6f).Knock(0.11f, Material.Oak, 520, 1500, 0.7f).From(-13).Chimes(0.12f, 0.09f, 81, 86).Finish(-18);

    /// <summary>A buckle, a flap, and everything inside shifts.</summary>
    private static Clip Backpack(Dice dice) => new Sketch(1, Space.Room, dice)
        .From(-9).Knock(0, Material.Plate, 980, 3000, 0.4f).Knock(0.06f, Material.Plate, 1240, 3000, 0.3f)
        .From(0).Rustle(0.07f, 0.3f, 620, 0.5f, 70).Creak(0.1f, 0.2f, 70, 110, 430, 0.4f).Slap(0.33f, 330, 0.07f)
        .From(-8, 0.2f).Scatter(0.34f, 0.2f, 4, (sketch, time) => sketch.Knock(time, Material.Clay, sketch.Dice.Between(600, 1100), 2200, 0.4f))
        .Finish();

    /// <summary>Plop. The brew thinks about it, and likes it.</summary>
    private static Clip Cauldron(Dice dice) => new Sketch(1.8f, Space.Room, dice)
        .Bubble(0, 240, 0.12f, 0.9f).Slap(0, 500, 0.06f, 0.3f).Pour(0.03f, 0.25f, 520, 0.5f)
        .Scatter(0.45f, 0.8f, 9, (sketch, time) => sketch.Bubble(time, sketch.Dice.Between(190, 420), 0.07f, 0.5f))
        .From(-14).Rush(0.1f, 1.1f, 2400, 1500, 0.2f, 0.6f, 0.15f).Finish();

    /// <summary>A stone slides into its setting, and the setting closes.</summary>
    private static Clip Socket(Dice dice) => new Sketch(1.6f, Space.Room, dice)
        .From(-5).Knock(0, Material.Glass, 1450, 4500, 0.4f).Rustle(0.02f, 0.1f, 1900, 0.2f, 160)
        .From(0).Knock(0.14f, Material.Plate, 760, 3200).Knock(0.2f, Material.Plate, 930, 3200, 0.6f)
        .From(-8).Chimes(0.22f, 0.08f, 86, 90, 93).Finish();

    /// <summary>They ring in the scale of the town, so that they fit whatever plays.</summary>
    private static Clip Crystals(Dice dice) => new Sketch(2, Space.Hall, dice)
        .From(-2, -0.2f, 0.3f).Scatter(0, 0.45f, 9, (sketch, time) =>
            sketch.Knock(time, Material.Glass, Audio.Frequency(sketch.Dice.Pick<int>([86, 88, 91, 93, 95, 98])), 4800,
                sketch.Dice.Between(0.3f, 0.8f)))
        .From(-9, 0.2f, 0.4f).Chimes(0.1f, 0.11f, 79, 83, 86).Finish(-18);

    /// <summary>
    /// Glass and then its wooden frame touch down within 0.05 seconds, and the sand runs from 0.1
    /// to 1.05. The chime comes at 0.55, about halfway through the sand, so the two are heard
    /// together. Lengthening the rustle means lengthening the sketch of 1.4 seconds as well, or the
    /// tail gets shorter.
    /// </summary>
    private static Clip Hourglass(Dice dice) => new Sketch(1.4f, Space.Room, dice)
        .Knock(0, Material.Glass, 880, 3600, 0.5f).From(-3).Knock(0.05f, Material.Oak, 330, 1400, 0.6f)
        .From(-7).Rustle(0.1f, 0.95f, 1900, 0.35f, 220).From(-12).Chimes(0.55f, 0.1f, 83).Finish(-18);

    /// <summary>
    /// Bounce is asked for four blows and gives the callback the time and force of each. Both
    /// strokes are scaled by that force, so ring and thud keep their ratio of 7 to 3 as it changes:
    /// at a force of 0.5 they get 0.35 and 0.15. The pitch is drawn anew for each blow, between 480
    /// and 760, so that the bars do not sound like one bar struck again and again.
    /// </summary>
    private static Clip Bars(Dice dice) => new Sketch(1.2f, Space.Room, dice)
        .Bounce(0, 0.14f, 4, (sketch, time, force) => sketch.Knock(time, Material.Anvil, sketch.Dice.Between(480, 760), 8000, 0.7f * force)
        .Thump(time, 130, 0.3f * force, 0.06f))
        .Finish();

    /// <summary>
    /// The metal follows the wood by 12 ms and at half its force, close enough to be heard as one
    /// click. At 0.3 seconds the sketch is over well before the next second's tick is due.
    /// </summary>
    private static Clip Tick(Dice dice) => new Sketch(0.3f, Space.Room, dice)
        .Knock(0, Material.Stick, 940, 2600, 0.5f).From(-6).Knock(0.012f, Material.Plate, 1500, 3400, 0.25f).Finish(-18);

    /// <summary>A key that does not quite fit, and then does.</summary>
    private static Clip Unlock(Dice dice) => new Sketch(1.5f, Space.Room, dice)
        .From(-6).Scatter(0, 0.2f, 5, (sketch, time) => sketch.Knock(time, Material.Plate, sketch.Dice.Between(1300, 2100), 4000, 0.4f))
        .From(-2).Knock(0.34f, Material.Plate, 820, 3000, 0.6f).Creak(0.36f, 0.14f, 60, 90, 700, 0.4f)
        .From(0).Knock(0.52f, Material.Pot, 430, 2600, 0.8f).Thump(0.52f, 120, 0.6f, 0.09f).Knock(0.6f, Material.Oak, 190, 1500).From(-10)
        .Chimes(0.66f, 0.09f, 81, 86).Finish();

    /// <summary>
    /// Two heavy blows fall at 0 and 0.36, then two lighter ones at 0.92 and 1.08. The third
    /// argument of Ring is the step between strokes, so it sets the rhythm within a pair, and the
    /// second argument sets where the pair begins. More than a second is left after the last blow
    /// for the anvil to ring out.
    /// </summary>
    private static Clip Hammer(Dice dice) => new Sketch(2.2f, Space.Room, dice)
        .Ring(Anvil.Smith, 0, 0.36f, 0.9f, Drum.Dum, Drum.Dum).Ring(Anvil.Smith, 0.92f, 0.16f, 0.6f, Drum.Tak, Drum.Ka).Finish();

    /// <summary>
    /// The second bell is an octave lower, 71 against 83, and comes only 2 ms later with less
    /// force, so it thickens the first instead of sounding as a second stroke. The creak ends at
    /// 0.95 and the thump lands at 0.98, which makes the cabin stop moving before it settles.
    /// </summary>
    private static Clip Elevator(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .Ring(Bell.Chime, 0, 0, 0.8f, 83).From(-6).Ring(Bell.Chime, 0.002f, 0, 0.6f, 71).From(-5).Creak(0.45f, 0.5f, 30, 50, 240, 0.4f)
        .Thump(0.98f, 90, 0.6f, 0.15f).Finish();

    /// <summary>He puts down his visor before he has finished speaking.</summary>
    private static Clip Knight(Dice dice) => new Sketch(1.6f, Space.Room, dice)
        .Cry(0, 0.32f, new Throat(104, 1.1f, 0.35f), 0.8f, (0, 2), (0.4f, 5), (1, -2)).From(-2).Knock(0.42f, Material.Plate, 520, 3200)
        .From(-8).Cry(0.5f, 0.3f, new Throat(100, 1.5f, 0.3f), 0.7f, (0, 0), (1, -3)).From(-9).Knock(0.62f, Material.Plate, 700, 2800, 0.4f).Finish();

    /// <summary>
    /// A whistle in two parts: up from 1250 to 1750 until 0.18, a gap of 0.06, then down from 1800
    /// to 1150 until 0.58. The rush starts at 0 again, although it is written last, and lies under
    /// both as breath.
    /// </summary>
    private static Clip Scout(Dice dice) => new Sketch(1.4f, Space.Room, dice)
        .Slide(0, 0.18f, 1250, 1750, 0.4f).Slide(0.24f, 0.34f, 1800, 1150, 0.45f).From(-14).Rush(0, 0.6f, 1900, 1500, 0.2f, 2).Finish(-18);

    /// <summary>Something small explodes in his sleeve.</summary>
    private static Clip Wizard(Dice dice) => new Sketch(1.8f, Space.Room, dice)
        .From(-4).Cry(0, 0.5f, new Throat(165, 0.95f, 0.15f), 0.7f, (0, 0), (0.5f, 4), (1, 7)).From(0).Pop(0.55f, 420).Slap(0.55f, 800, 0.12f)
        .From(-9).Chimes(0.6f, 0.07f, 88, 83, 79, 76).Finish();
}
