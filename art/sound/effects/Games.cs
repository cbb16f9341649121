/*
 * Maps the paths of tavern sounds to recipes, each holding a function that draws the sound when it
 * is handed a Dice. Such a function opens a Sketch of fixed length, lays strokes on it in one
 * chain and closes it with Finish, which yields the Clip. Times in a chain count from the start of
 * the sketch, not from the stroke before, while From governs the strokes written after it, so
 * moving a From changes its neighbours.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>Cups, dice, the wheel, the bard's songs, and the smallest room of the tavern.</summary>
internal static class Games
{
    /// <summary>
    /// A copy of Stick in which Loss and LongestRing alone differ, so a change to Stick's other
    /// properties reaches the dice too.
    /// </summary>
    private static readonly Material Bone = Material.Stick with { Loss = 0.012f, LongestRing = 0.05f };

    /// <summary>
    /// The four dice impacts share one function, loudness and number of takes, so any difference
    /// between them must come from the Dice. Cup needs a lambda because it takes a second argument.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new()
    {
        ["sounds/start/wheel_step"] = new(Peg, Loud.Button + 2, Takes: 5),
        ["sounds/shellgamer/cup_up"] = new(dice => Cup(dice, 1), Loud.Coin, Takes: 2),
        ["sounds/shellgamer/cup_down"] = new(dice => Cup(dice, -1), Loud.Coin, Takes: 2),
        ["sounds/shellgamer/cup_move"] = new(Shuffle, Loud.Button, Takes: 4),
        ["sounds/shellgamer/dice_impact1"] = new(Die, Loud.Coin, Takes: 2),
        ["sounds/shellgamer/dice_impact2"] = new(Die, Loud.Coin, Takes: 2),
        ["sounds/shellgamer/dice_impact3"] = new(Die, Loud.Coin, Takes: 2),
        ["sounds/shellgamer/dice_impact4"] = new(Die, Loud.Coin, Takes: 2),
        ["sounds/toilet/drop"] = new(Drop, Loud.Coin, Takes: 2),
        ["sounds/toilet/flush"] = new(Flush, Loud.Coin),
        ["sounds/toilet/flush_try"] = new(Pull, Loud.Coin),
    };

    /// <summary>A leather flap jumps over a peg.</summary>
    private static Clip Peg(Dice dice) => new Sketch(0.3f, Space.Room, dice)
        .Knock(0, Material.Stick, 720, 2400, 0.6f).Slap(0, 900, 0.025f, 0.4f).From(-6).Knock(0.014f, Material.Oak, 330, 1300, 0.4f).Finish(-18);

    /// <summary>
    /// A positive way lifts the cup; zero or less puts it down. The table passes 1 and -1.
    /// </summary>
    private static Clip Cup(Dice dice, int way)
    {
        var sketch = new Sketch(0.7f, Space.Room, dice);
        // Lifting starts with the scrape, and the pop and the clay both fall at 0.08, the moment
        // the rim comes free.
        if (way > 0)
            return sketch.From(-5).Rustle(0, 0.1f, 1100, 0.4f, 140).From(0).Pop(0.08f, 380, 0.7f).From(-6)
            .Knock(0.08f, Material.Clay, 690, 1900, 0.4f).Finish(-18);
        // Putting down starts with the blow itself: clay at 0, the oak beneath it 3 ms later, and
        // a weaker clay knock at 0.06 as the cup settles.
        return sketch.Knock(0, Material.Clay, 560, 2300).Knock(0.003f, Material.Oak, 180, 1300).From(-8).Knock(0.06f, Material.Clay, 640, 1900, 0.3f)
            .Finish(-18);
    }

    /// <summary>
    /// The clay knocks at 0.2, just before the rustle ends at 0.22, so that slide and stop join
    /// without a gap.
    /// </summary>
    private static Clip Shuffle(Dice dice) => new Sketch(0.5f, Space.Room, dice)
        .From(0, -0.2f).Rustle(0, 0.22f, 760, 0.5f, 130).From(-7, 0.2f).Knock(0.2f, Material.Clay, 620, 1900, 0.5f).Finish(-18);

    /// <summary>It rolls for longer than one likes.</summary>
    private static Clip Die(Dice dice) => new Sketch(1.1f, Space.Room, dice)
        .Bounce(0, dice.Between(0.12f, 0.17f), 5 + dice.Pick(3), (sketch, time, force) =>
            sketch.From(0, sketch.Dice.Wobble(0.4f)).Knock(time, Bone, sketch.Dice.Between(1050, 1500), 3200, 0.8f * force)
                .Knock(time, Material.Oak, 240, 1400, 0.6f * force))
        .Finish();

    /// <summary>A long way down.</summary>
    private static Clip Drop(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .From(-10, 0, 0.3f).Slide(0.05f, 0.75f, 1150, 420, 0.3f, 0.6f)
        .From(0, 0, 0.6f).Bubble(0.95f, 190, 0.16f, 1).Slap(0.95f, 620, 0.12f, 0.5f).Pour(0.98f, 0.4f, 700, 0.5f).From(-9, 0, 0.6f)
        .Bubble(1.6f, 420, 0.08f, 0.7f).Finish();

    /// <summary>
    /// The parts overlap on purpose: the water pours from 0.3 to 2.5, and the gulps are scattered
    /// from 2.2 to 3.3, so they begin before it has run out. That leaves 0.9 of the 4.2 seconds for
    /// the room to die away. Each gulp draws its own pitch.
    /// </summary>
    private static Clip Flush(Dice dice) => new Sketch(4.2f, Space.Room, dice)
        .Creak(0, 0.2f, 40, 70, 420, 0.5f).Knock(0.22f, Material.Oak, 160, 1100)
        .From(0).Pour(0.3f, 2.2f, 520, 0.8f).From(-7).Rush(0.3f, 2.6f, 500, 900, 0.5f, 0.6f, 0.3f)
        .From(-2).Scatter(2.2f, 1.1f, 8, (sketch, time) => sketch.Gulp(time, sketch.Dice.Between(120, 210), 0.7f)).Finish();

    /// <summary>The rope moves. Nothing else does. Then a drop falls.</summary>
    private static Clip Pull(Dice dice) => new Sketch(1.9f, Space.Room, dice)
        .Creak(0, 0.25f, 45, 80, 420, 0.5f).Knock(0.27f, Material.Oak, 170, 1100, 0.6f).Creak(0.42f, 0.18f, 60, 40, 400, 0.4f)
        .Knock(0.6f, Material.Plate, 610, 2200, 0.3f)
        .From(-3).Bubble(1.35f, 880, 0.05f, 0.7f).Finish();
}
