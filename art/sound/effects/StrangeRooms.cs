/*
 * Each builder here opens a Sketch, strings its sounds together with explicit start times, and
 * finishes it into a clip. The calls need not follow the clock, but the order still counts: From
 * applies to what is added after it, until the next From. Sounds joins the one-off recipes, keyed
 * by path, with the numbered series that Noises spells out. Because the dice are passed in, one
 * builder can serve a whole series and still vary.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>Rooms with a will of their own, and what stirs in the dark between them.</summary>
internal static class StrangeRooms
{
    /// <summary>
    /// Noises turns a name and a count into paths: misc/drip with 5 gives sounds/dot/misc/drip_01
    /// to drip_05, all with the same builder. A path repeated there would throw in ToDictionary,
    /// while one repeated in the list below would quietly replace the earlier recipe.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds = new(Noises())
    {
        ["sounds/dot/special/special_life_fountain"] = new(Fountain, Loud.Coin),
        ["sounds/dot/special/special_hole_drop"] = new(Hole, Loud.Coin),
        ["sounds/dot/special/special_lava_drop"] = new(Lava, Loud.Coin),
        ["sounds/dot/special/special_water"] = new(Water, Loud.Coin),
        ["sounds/dot/special/special_narrator_drink"] = new(Narrator, Loud.Coin),
        ["sounds/dot/special/special_rainbow"] = new(Rainbow, Loud.Coin),
        ["sounds/dot/special/special_coffin_open"] = new(Coffin, Loud.Coin),
        ["sounds/dot/special/special_auctionhouse"] = new(Auction, Loud.Coin),
        ["sounds/dot/special/special_arcane"] = new(Splinter, Loud.Coin, Takes: 2),
        ["sounds/dot/special/special_merchant_open"] = new(ShopBell, Loud.Coin),
        ["sounds/dot/special/special_merchant_buy"] = new(dice => Things.Coins(8, dice), Loud.Coin, Takes: 2),
        ["sounds/dot/special/special_monster_lantern_on"] = new(dice => Lantern(dice, true), Loud.Coin),
        ["sounds/dot/special/special_monster_lantern_off"] = new(dice => Lantern(dice, false), Loud.Coin),
        ["sounds/dot/misc/torch_off"] = new(Hissing, Loud.Coin),
        ["sounds/dot/death/death"] = new(Death, Loud.Blow),
        ["sounds/dot/misc_gloria/hohoho_01"] = new(HoHoHo, Loud.Noise),
    };

    /// <summary>Numbered noises in the dark.</summary>
    private static Dictionary<string, Recipe> Noises() => new (string Name, int Count, Func<Dice, Clip> Make)[]
    {
        ("misc/drip", 5, Drip), ("misc/knock", 5, Knock), ("misc/rustle", 5, Rustle), ("misc/bat", 5, Bat), ("misc/scratch", 3, Scratch),
        ("misc/creaking", 1, Creaking),
        ("misc_gloria/bells", 2, SleighBells)
    }.SelectMany(noise => Enumerable.Range(1, noise.Count),
        (noise, number) => (Path: $"sounds/dot/{noise.Name}_{number:00}", Recipe: new Recipe(noise.Make, Loud.Noise)))
        .ToDictionary(noise => noise.Path, noise => noise.Recipe);

    /// <summary>
    /// Six harp notes about 0.13 s apart, the last near 0.85 s, so the bells at 1 s answer when the
    /// run is over. The water goes on beneath both.
    /// </summary>
    private static Clip Fountain(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .Pour(0, 1.4f, 900, 0.8f).From(-3).Ring(Plucked.Harp, 0.2f, 0.13f, 0.7f, 62, 66, 69, 74, 76, 81).From(-9).Chimes(1, 0.1f, 86, 90).Finish();

    /// <summary>A pebble, to find out how deep it is. Deep.</summary>
    private static Clip Hole(Dice dice) => new Sketch(3.2f, Space.Hall, dice)
        .Knock(0, Material.Stone, 700, 2600, 0.6f).From(-1).Cry(0.1f, 1.3f, new Throat(210, 1, 0.1f, 0.2f), 0.8f, (0, 6), (0.2f, 8), (1, -9))
        .From(1, 0, 0.9f).Thump(1.9f, 84, 0.9f, 0.2f).Slap(1.9f, 300, 0.14f, 0.7f).Finish();

    /// <summary>
    /// The bubbles are added before From(-6) and keep their full level; only the hiss is lowered.
    /// That hiss starts at 0.08 s although it is written last, and peaks a tenth of the way
    /// through, like steam after the plunge.
    /// </summary>
    private static Clip Lava(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .Bubble(0, 130, 0.22f, 1).Slap(0.05f, 330, 0.16f, 0.6f)
        .Scatter(0.3f, 1, 7, (sketch, time) => sketch.Bubble(time, sketch.Dice.Between(120, 230), 0.15f, 0.7f)).From(-6)
        .Rush(0.08f, 1.6f, 1900, 1100, 0.5f, 1, 0.1f).Finish();

    /// <summary>
    /// The rush outlasts the pour by a little and peaks at 0.3 of its length. Both end before the
    /// clip does, which leaves the hall some time to fade.
    /// </summary>
    private static Clip Water(Dice dice) => new Sketch(4.6f, Space.Hall, dice)
        .Pour(0, 4, 560, 0.9f).From(-9).Rush(0, 4.2f, 500, 700, 0.5f, 0.6f, 0.3f).Finish();

    /// <summary>He drinks, and goes on.</summary>
    private static Clip Narrator(Dice dice) => new Sketch(2.2f, Space.Room, dice)
        .Knock(0, Material.Glass, 980, 3200, 0.4f).Gulp(0.25f, 190, 0.9f).Gulp(0.52f, 180, 0.9f).Gulp(0.8f, 170, 0.9f)
        .From(-1).Cry(1.15f, 0.4f, new Throat(112, 1.1f, 0.1f, 0.7f), 0.7f, (0, 4), (0.3f, 3), (1, -3)).From(-3)
        .Knock(1.7f, Material.Oak, 190, 1200, 0.8f).Finish();

    /// <summary>
    /// Ten harp notes 0.07 s apart reach their last at about 0.63 s. The bells come in at 0.5 s,
    /// while the harp is still climbing.
    /// </summary>
    private static Clip Rainbow(Dice dice) => new Sketch(2.8f, Space.Hall, dice)
        .Ring(Plucked.Harp, 0, 0.07f, 0.6f, 55, 59, 62, 64, 67, 71, 74, 76, 79, 83).From(-6).Chimes(0.5f, 0.1f, 79, 83, 86, 91).Finish();

    /// <summary>
    /// The creak speeds up from 24 to 60 and is over by 1.15 s, before the lid lands at 1.3 s.
    /// From(0) brings the landing back to full level after the quieter scraping of stone; thump and
    /// knock share one moment so that they are heard as a single weight.
    /// </summary>
    private static Clip Coffin(Dice dice) => new Sketch(2.6f, Space.Hall, dice)
        .Creak(0, 1.1f, 24, 60, 260, 0.9f).From(-5).Rustle(0.1f, 0.9f, 500, 0.6f, 40).From(0).Thump(1.3f, 82, 0.9f, 0.2f)
        .Knock(1.3f, Material.Oak, 110, 1500, 1.2f).Finish();

    /// <summary>Going, going, gone.</summary>
    private static Clip Auction(Dice dice) => new Sketch(1.9f, Space.Hall, dice)
        .Knock(0, Material.Oak, 300, 2200, 0.7f).Knock(0.4f, Material.Oak, 300, 2200, 0.8f).Knock(0.95f, Material.Oak, 270, 2600, 1.2f)
        .Thump(0.95f, 110, 0.5f, 0.1f)
        .From(-7, 0.3f)
        .Scatter(1.05f, 0.2f, 4,
            (sketch, time) => sketch.Knock(time, Material.Coin, Audio.Frequency(sketch.Dice.Pick<int>([93, 95, 98])), 9000, 0.5f)).Finish();

    /// <summary>
    /// Shards take their pitches from a fixed set of notes, so however they fall they fit together.
    /// The two slides keep a ratio of about 1.5 from beginning to end, 633 to 420 and 1320 to 880,
    /// and rise as one chord.
    /// </summary>
    private static Clip Splinter(Dice dice) => new Sketch(1.9f, Space.Hall, dice)
        .Scatter(0, 0.22f, 6, (sketch, time) =>
            sketch.Knock(time, Material.Glass, Audio.Frequency(sketch.Dice.Pick<int>([84, 86, 89, 91, 93])), 5000, 0.6f)).From(-6)
                .Slide(0, 0.7f, 420, 880, 0.3f).Slide(0, 0.7f, 633, 1320, 0.2f).Finish(-18);

    /// <summary>
    /// The same two bells ring again 5 dB lower from 0.3 s, as if the bell swung back, before the
    /// wooden knock at 0.55 s.
    /// </summary>
    private static Clip ShopBell(Dice dice) => new Sketch(2, Space.Room, dice)
        .Chimes(0, 0.13f, 86, 83).From(-5).Chimes(0.3f, 0.12f, 86, 83).From(-3).Rustle(0.25f, 0.3f, 800, 0.5f, 60)
        .Knock(0.55f, Material.Oak, 230, 1500, 0.7f).Finish(-18);

    /// <summary>
    /// Both directions share the clank of the lantern and then mirror each other. Burning, the air
    /// rushes up from 300 to 900 and the voice rises; going out, the air falls from 1500 to 300 and
    /// the voice sinks by fifteen semitones. The last clank at 0.95 s comes exactly when that voice
    /// ends.
    /// </summary>
    private static Clip Lantern(Dice dice, bool burns)
    {
        var sketch = new Sketch(1.8f, Space.Hall, dice).Knock(0, Material.Plate, 900, 3000, 0.6f);
        return burns
            ? sketch.Rush(0.08f, 0.6f, 300, 900, 0.6f, 0.8f, 0.2f).From(-2)
                .Cry(0.15f, 0.5f, new Throat(150, 1.2f, 0.7f, 0.5f), 0.8f, (0, 0), (0.4f, 5), (1, 2)).Finish()
            : sketch.Rush(0.05f, 0.5f, 1500, 300, 0.6f, 0.8f, 0.1f).From(-2)
                .Cry(0.05f, 0.9f, new Throat(150, 1.2f, 0.5f, 0.6f), 0.8f, (0, 3), (1, -12)).From(-3).Knock(0.95f, Material.Plate, 640, 2600, 0.7f)
                .Finish();
    }

    /// <summary>
    /// The rush peaks after 0.08 s and then sinks from 2000 towards 1200, so the hiss is strongest
    /// right after the slap.
    /// </summary>
    private static Clip Hissing(Dice dice) => new Sketch(1.5f, Space.Hall, dice)
        .Slap(0, 700, 0.1f, 0.6f).Pour(0, 0.2f, 700, 0.5f).Rush(0.04f, 1, 2000, 1200, 0.5f, 1.2f, 0.08f).Finish(-18);

    /// <summary>The hero falls, piece by piece. His helmet takes its time.</summary>
    private static Clip Death(Dice dice) => new Sketch(4.4f, Space.Hall, dice)
        .Thump(0, 80, 1, 0.25f).Knock(0, Material.Plate, 330, 3200, 1).Slap(0.02f, 350, 0.12f, 0.7f).Knock(0.2f, Material.Blade, 880, 4600, 0.5f)
        .Knock(0.42f, Material.Blade, 900, 4600, 0.3f)
        .From(-1).Ring(Fiddle.Low, 0.5f, 0.42f, 0.8f, 50, 48, 46, 45).From(1, 0.4f)
        .Bounce(2.3f, 0.2f, 9, (sketch, time, force) => sketch.Knock(time, Material.Pot, 560, 2800, 0.7f * force), 0.8f).Finish();

    /// <summary>
    /// The side is drawn once and holds for both drops, since they fall in the same spot. The
    /// second comes 0.14 to 0.3 s later at half the force.
    /// </summary>
    private static Clip Drip(Dice dice) => new Sketch(1.2f, Space.Hall, dice)
        .From(0, dice.Wobble(0.8f), 0.6f).Bubble(0, dice.Between(700, 1300), 0.07f, 0.8f)
        .Bubble(dice.Between(0.14f, 0.3f), dice.Between(800, 1500), 0.05f, 0.4f).Finish();

    /// <summary>
    /// There are two knocks plus whatever Pick adds. Scatter gives each its own share of the 0.6 s:
    /// with two, the first falls before about 0.24 s and the second after it, so they never swap or
    /// pile up at random.
    /// </summary>
    private static Clip Knock(Dice dice) => new Sketch(1.6f, Space.Hall, dice)
        .From(0, dice.Wobble(0.8f), 0.8f)
        .Scatter(0, 0.6f, 2 + dice.Pick(3), (sketch, time) => sketch.Knock(time, Material.Oak, sketch.Dice.Between(140, 240), 1300, 0.9f)).Finish();

    /// <summary>
    /// The grain of 30 to 60 is coarser than Sketch's default of 85, which makes it rustle more
    /// slowly, like something large.
    /// </summary>
    private static Clip Rustle(Dice dice) => new Sketch(1.5f, Space.Hall, dice)
        .From(0, dice.Wobble(0.8f), 0.6f).Rustle(0, dice.Between(0.4f, 0.9f), dice.Between(600, 1100), 0.6f, dice.Between(30, 60)).Finish();

    private static Clip Bat(Dice dice)
    {
        var sketch = new Sketch(1.6f, Space.Hall, dice);
        // The sign decides from which side it comes. The pan runs from -side over 0 at the fifth
        // beat to +side at the ninth.
        float side = dice.Chance(0.5f) ? 1 : -1;
        for (int i = 0; i < 9; i++)
            sketch.From(-MathF.Abs(i - 4) * 1.5f, side * (i / 4f - 1), 0.4f).Slap(0.085f * i, 480 + 20 * i, 0.035f, 0.7f);
        // Two squeaks from the middle, at 0.3 and 0.42 s, sit around the beat at 0.34 s, when the
        // wings are closest and loudest.
        return sketch.From(-9, 0, 0.5f).Slide(0.3f, 0.05f, 3600, 2700, 0.3f).Slide(0.42f, 0.05f, 3700, 2800, 0.3f).Finish();
    }

    /// <summary>
    /// Each scratch is a short rustle of 0.14 s. The grain of 170 is twice as fine as the default
    /// and sounds like claws, not cloth.
    /// </summary>
    private static Clip Scratch(Dice dice) => new Sketch(1.6f, Space.Hall, dice)
        .From(0, dice.Wobble(0.8f), 0.6f).Scatter(0, 0.7f, 3 + dice.Pick(2), (sketch, time) => sketch.Rustle(time, 0.14f, 1500, 0.6f, 170)).Finish();

    /// <summary>
    /// Slower than the coffin, from 14 to 38, so that single slips can be told apart.
    /// </summary>
    private static Clip Creaking(Dice dice) => new Sketch(2.4f, Space.Hall, dice)
        .From(0, dice.Wobble(0.6f), 0.7f).Creak(0, 1.3f, 14, 38, 230, 0.8f).Finish();

    private static Clip SleighBells(Dice dice)
    {
        // The place is set once, before the loop, and holds for the whole run of bells.
        var sketch = new Sketch(2, Space.Hall, dice).From(0, dice.Wobble(0.6f), 0.6f);
        // Every shake is two coins 12 ms apart at different pitches, which blur into one jingle.
        // Strong and weak shakes take turns, and the last of the six begins at 0.95 s.
        for (int i = 0; i < 6; i++)
            sketch.Knock(0.19f * i, Material.Coin, 2350, 4200, i % 2 == 0 ? 0.8f : 0.5f)
            .Knock(0.19f * i + 0.012f, Material.Coin, 2640, 4200, 0.5f);
        return sketch.Finish(-18);
    }

    private static Clip HoHoHo(Dice dice)
    {
        var sketch = new Sketch(2.4f, Space.Hall, dice).From(0, 0.2f, 0.7f);
        // Each cry drops by four semitones and starts one lower than the last: 3 to -1, 2 to -2, 1
        // to -3. They last 0.3 s and start every 0.42 s, so there is a breath between them.
        for (int i = 0; i < 3; i++)
            sketch.Cry(0.42f * i, 0.3f, new Throat(98, 1.35f, 0.1f, 0.3f), 1, (0, 3 - i), (1, -1 - i));
        return sketch.Finish();
    }
}
