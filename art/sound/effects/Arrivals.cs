/*
 * Builds the sounds played on entering special rooms, and a few for a wizard. Rooms holds, by bare
 * room name, functions that only add to a sketch; Heard wraps such a function in a recipe that
 * supplies the sketch and finishes it. Sounds is what the table offers outside: every room under
 * its full path, then the entries that need another path, length or loudness. Static fields are
 * set from top to bottom, and Sounds reads Rooms and Shrill at once, so both must stay above it.
 */
namespace VantorGames.Art.Sound.Effects;

/// <summary>
/// What is heard on coming into each strange room of the legendary dungeon. The narrator has no voice, so this plays where he would speak.
/// </summary>
internal static class Arrivals
{
    /// <summary>
    /// Prefix of the room keys in Sounds. Rooms and Shrill use names without it, and must agree
    /// with each other letter for letter.
    /// </summary>
    public const string Folder = "sounds/dot/rooms/";

    /// <summary>
    /// Voices shared between rooms, so changing one is heard in several places: Man speaks for the
    /// narrator, the auction and rock paper scissors, Gnome in both shops, Soul in the changing
    /// room and among the souls.
    /// </summary>
    private static readonly Throat Giant = new(52, 1.9f, 0.8f, 0.4f), Man = new(150, 1, 0.15f), Gnome = new(250, 0.8f, 0.15f),
        Pig = new(300, 0.85f, 0.7f, 0.3f), Soul = new(260, 1.1f, 0.02f, 0.9f);

    /// <summary>Whoever lives there is loud enough.</summary>
    private static readonly string[] Shrill = ["special_lantern_monster", "special_grave", "special_pigs", "special_spider"];

    /// <summary>
    /// Each function gets a fresh sketch of 3.4 seconds and must leave Finish to Heard. Times count
    /// from the moment of entering. Where one voice cries several times, the pitch pairs can carry
    /// on from each other: the three pigs go from -3 to 1, 1 to 5 and 5 to 10, which makes one long
    /// climb.
    /// </summary>
    private static readonly Dictionary<string, Func<Sketch, Sketch>> Rooms = new()
    {
        ["special_life_fountain"] = sketch => sketch.Pour(0, 1.8f, 1300).Chimes(0.3f, 0.14f, 76, 79, 84).Slide(1.3f, 0.14f, 900, 1300, 0.25f),
        ["special_rocks"] = sketch => sketch.Rustle(0, 1.3f, 300, 0.8f, 28)
            .Bounce(0.3f, 0.36f, 6, (it, time, force) => it.Knock(time, Material.Stone, 240, 2000, force)),
        ["special_lava"] = sketch => sketch.Rush(0, 2, 140, 260, 0.6f)
            .Scatter(0.1f, 1.8f, 9, (it, time) => it.Bubble(time, it.Dice.Between(110, 220), 0.16f, 0.8f)),
        ["special_narrator"] = sketch => sketch.Rustle(0, 0.3f, 2200).Cry(0.4f, 0.14f, Man, 0.8f, (0, -3), (1, -2))
            .Cry(0.62f, 0.45f, Man, 1, (0, 2), (1, -4)),
        ["special_wishing_well"] = sketch => sketch.Knock(0, Material.Plate, 2100, 7000, 0.5f).Slide(0.1f, 0.8f, 1700, 600, 0.15f)
            .Bubble(1.05f, 520, 0.1f, 0.9f).Chimes(1.3f, 0.16f, 88, 83),
        ["special_rock_paper_scissors"] = sketch => sketch.Thump(0, 130).Thump(0.32f, 130).Thump(0.64f, 150, 0.8f)
            .Cry(0.9f, 0.5f, Man, 0.8f, (0, 0), (1, -6)),
        ["special_sewer"] = sketch => sketch.Pour(0, 1.6f, 500).Gulp(0.4f, 230).Gulp(0.8f, 190).Slide(1.3f, 0.1f, 2400, 3100, 0.15f),
        ["special_lantern_monster"] = sketch => sketch.Creak(0, 0.5f, 40, 70, 900).Creak(0.7f, 0.5f, 70, 40, 820).Slap(1.4f, 600).Gulp(1.5f, 240),
        ["special_changing_room"] = sketch => sketch.Rustle(0, 0.5f, 1200, 0.7f)
            .Scatter(0, 0.4f, 6, (it, time) => it.Knock(time, Material.Plate, 1500, 5000, 0.3f)).Cry(0.8f, 0.3f, Soul, 1, (0, 3), (1, 10)),
        ["special_grave"] = sketch => sketch.Knock(0.1f, Material.Oak, 120, 900, 1).Knock(0.5f, Material.Oak, 120, 900, 1)
            .Knock(0.9f, Material.Oak, 112, 900, 1).Rustle(1.1f, 0.7f, 500, 0.4f, 30),
        ["special_balrog"] = sketch =>
            sketch.Rush(0, 1.9f, 200, 700, 0.5f).Cry(0.1f, 1.2f, Giant, 1, (0, -2), (0.3f, 3), (1, -4)).Slap(1.5f, 2800, 0.04f, 1),
        ["special_wood"] = sketch => sketch.Bounce(0, 0.2f, 4, (it, time, force) => it.Knock(time, Material.Oak, 210, 2400, force))
            .Creak(0.8f, 0.8f, 22, 34, 190, 0.9f).Slide(1.7f, 0.4f, 1100, 700, 0.12f),
        ["special_shop"] = sketch => sketch.Chimes(0, 0.09f, 91, 88, 91).Cry(0.7f, 0.4f, Gnome, 0.8f, (0, 0), (0.6f, -2), (1, 5)),
        ["tutorial_shop"] = sketch => sketch.Chimes(0, 0.09f, 91, 88, 91).Cry(0.7f, 0.6f, Gnome, 0.9f, (0, 0), (0.3f, 7), (1, 4)),
        ["special_shopdebuff"] = sketch => sketch.Chimes(0, 0.16f, 79, 78, 73).Laugh(0.6f, 120),
        ["special_wheel"] = sketch => sketch.Creak(0, 1.3f, 30, 18, 340, 0.5f)
            .Bounce(0, 0.09f, 9, (it, time, _) => it.Knock(time, Material.Stick, 760, 3000, 0.6f), 1.17f),
        ["special_spider"] = sketch => sketch.Scatter(0, 1, 22, (it, time) => it.Knock(time, Material.Stick, it.Dice.Between(1100, 1700), 4000, 0.3f))
            .Rush(1.1f, 0.6f, 1800, 2400, 0.3f, 2.5f),
        ["special_beta"] = sketch => sketch.Knock(0, Material.Oak, 300).Knock(0.25f, Material.Oak, 300).Slide(0.6f, 0.3f, 200, 700)
            .Bounce(1, 0.24f, 5, (it, time, force) => it.Knock(time, Material.Plate, 880, 5000, force)),
        ["special_tv"] = sketch => sketch.Pop(0).Rush(0.05f, 0.5f, 1600, 1600, 0.25f, 1.5f).Chimes(0.6f, 0.13f, 72, 76, 79, 84).Laugh(0.9f, 330),
        ["special_souls"] = sketch => sketch.Cry(0, 1.4f, Soul, 0.8f, (0, 0), (0.5f, 4), (1, -1)).Cry(0.4f, 1.4f, Soul, 0.7f, (0, 7), (1, 3))
            .Knock(0.2f, Material.Pot, 1300, 5000, 0.3f),
        ["special_arcane"] = sketch => sketch.Slide(0, 1.8f, 220, 233, 0.2f, 0.5f).Chimes(0.1f, 0.17f, 93, 86, 90, 97, 88, 95),
        ["special_rainbow"] = sketch => sketch.Chimes(0, 0.08f, 72, 74, 76, 77, 79, 81, 83, 84).Knock(1, Material.Pot, 260).Laugh(1.1f, 280),
        ["special_pigs"] = sketch => sketch.Cry(0, 0.2f, Pig, 1, (0, -3), (1, 1)).Cry(0.3f, 0.2f, Pig, 1, (0, 1), (1, 5))
            .Cry(0.6f, 0.3f, Pig, 1, (0, 5), (1, 10)).Rush(1.1f, 0.9f, 400, 900, 0.6f),
        ["special_auction"] = sketch => sketch.Cry(0, 0.2f, Man, 0.8f, (0, 2), (1, 4)).Cry(0.35f, 0.2f, Man, 0.8f, (0, 4), (1, 6))
            .Knock(0.9f, Material.Oak, 330, 3400, 1).Knock(1.1f, Material.Oak, 330, 3400, 1),
    };

    /// <summary>
    /// Turns every room into a recipe, three decibels lower if Shrill names it. The entries in
    /// braces are set afterwards, so one with the path of a room would replace it silently. The
    /// hole has its own sketch because it runs 6.5 seconds: the fall fades out by 3.4, just before
    /// the landing at 3.5, and the chimes circle from 3.9.
    /// </summary>
    public static readonly Dictionary<string, Recipe> Sounds =
        new(Rooms.Select(room => KeyValuePair.Create(Folder + room.Key, Heard(room.Value, Loud.Coin - (Shrill.Contains(room.Key) ? 3 : 0)))))
        {
            // The hero lands three seconds before it ends.
            [Folder + "special_hole"] = new(dice => new Sketch(6.5f, Space.Hall, dice).Slide(0, 3.3f, 1900, 380, 0.3f).Rush(0, 3.4f, 300, 900, 0.4f)
                .Chimes(3.9f, 0.3f, 96, 100, 96, 100, 96, 100, 96).Finish(), Loud.Coin),
            ["sounds/dot/misc_wizard/bells_01"] = Heard(sketch => sketch.From(0, 0.4f, 0.7f).Chimes(0, 0.19f, 86, 90, 83, 93, 88), Loud.Noise),
            ["sounds/dot/misc_wizard/egg_01"] = Heard(sketch => sketch.From(0, -0.4f, 0.6f).Rustle(0, 0.7f, 700, 0.3f, 20).Slap(0.8f, 2400, 0.03f)
                .Slide(1.2f, 0.1f, 2300, 2900, 0.2f), Loud.Noise),
            ["sounds/dot/misc_wizard/bunny_01"] = Heard(sketch => sketch.From(0, 0.3f, 0.6f).Pop(0)
                .Bounce(0.4f, 0.3f, 5, (it, time, force) => it.Thump(time, 150, force, 0.08f), 0.95f), Loud.Noise),
        };

    /// <summary>
    /// The sketch is made inside the recipe's function, so every rendering starts empty with its
    /// own dice. Rooms differ only in what play adds; length and space are the same for all that
    /// come through here.
    /// </summary>
    private static Recipe Heard(Func<Sketch, Sketch> play, float decibels) =>
        new(dice => play(new Sketch(3.4f, Space.Hall, dice)).Finish(), decibels);
}
