/*
 * Gathers the pictures for tools, troops and opened eggs in static tables, and builds those of
 * pets on request. Keys are the names by which pictures are looked up, such as "soldier/2" or
 * "unlock/7". Tools share one pose and mostly one handle, faces are put together from the hero's
 * class and rank, and eggs are drawn over a rendered item. The smileys come ready from Emotes.All,
 * so a mood missing there would stop the whole class from initialising.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>Tools that work, troops that wait, and eggs that have just been opened.</summary>
internal static class Helpers
{
    public static readonly Dictionary<string, Picture> Tools = new()
    {
        ["default"] = Plain(Sign.Workshop), ["axe"] = Tool(ink =>
        {
            Handle(ink);
            ink.Paint(Form.Blob(-4, -40, -4, -40, 30, -58, 30, -58, 44, -34, 38, -8, 38, -8, -4, -16, -4, -16), Palette.Steel, Large);
        }),
        ["pickaxe"] = Tool(ink =>
        {
            Handle(ink);
            ink.Paint(Form.Blob(-54, -14, -54, -14, -30, -44, 0, -50, 30, -44, 54, -14, 54, -14, 24, -30, 0, -33, -24, -30), Palette.Steel, Large);
        }), ["hammer"] = Plain(Sign.Hammer), ["books"] = Plain(Sign.Album),
        ["scythe"] = Tool(ink =>
        {
            Handle(ink);
            ink.Paint(Form.Blob(4, -48, 4, -48, -30, -56, -56, -24, -56, -24, -30, -36, 4, -32, 4, -32), Palette.Steel, Large);
        }),
        ["wrench"] = Tool(ink =>
        {
            ink.Paint(Form.Box(-9, -26, 9, 52, 6), Palette.Steel, Large);
            ink.Paint(Form.Oval(0, -36, 25, 24), Palette.Steel, Large);
            ink.Cut(Form.Box(-9, -66, 9, -38, 2));
            ink.Contour(Form.Box(-9, -66, 9, -38, 2), 3);
        })
    };

    /// <summary>
    /// Tools are written upright around (0, 0); the pose moves that point to the middle at (64, 64)
    /// and turns it by 38 degrees, ending when paint returns.
    /// </summary>
    private static Picture Tool(Action<Ink> paint) => Painted(128, ink => { using (ink.Posed(64, 64, 38)) paint(ink); });

    private static void Handle(Ink ink) => ink.Paint(Form.Box(-6, -56, 6, 56, 4), Palette.Oak, Medium);

    /// <summary>Three ranks of each; the more they have learnt, the better they are dressed.</summary>
    public static readonly Dictionary<string, Picture> Troops = Enumerable.Range(0, 3).SelectMany(rank => new[]
    {
        ($"soldier/{rank}", Face(HeroClass.Warrior, rank)), ($"mage/{rank}", Face(HeroClass.Mage, rank)),
        ($"archer/{rank}", Face(HeroClass.Scout, rank))
    }).Concat(new[] { "laugh", "smile", "think", "sad", "cry" }.Select((mood, i) => ($"smiley/{i}", Emotes.All["emote_" + mood])))
        .Append(("default", Plain(Sign.Soldier))).ToDictionary(part => part.Item1, part => part.Item2);

    /// <summary>
    /// Most features are computed from the rank, so ranks differ without a table: rank 0 passes 2,
    /// 0, 1, 2, 0, 2, 0, 0 to Look after the flag, and rank 2 passes 4, 2, 3, 4, 6, 4, 2, 0.
    /// </summary>
    private static Picture Face(HeroClass hero, int rank) =>
        Picture.Square(240,
            size =>
                HeroPortrait.Bust(Guests.Look(hero, HeroRace.Human, hero == HeroClass.Scout, rank, 2 + rank, rank, 1 + rank, 2 + rank,
                    rank * 3, 2 + rank, rank, 0), size, Guests.Hat((int)hero + 1, 1 + rank, 1 + rank * 3, (int)hero + rank)));

    /// <summary>The five eggs as they break, and the five that only look like it.</summary>
    public static readonly Dictionary<string, Picture> Eggs = Enumerable.Range(0, 10)
        .ToDictionary(i => $"unlock/{i}", i => Picture.Square(400, size => Studio.Figure(size, i, ink =>
    {
        // The ten pictures share five eggs: i = 2 and i = 7 both give "itm16_3_1".
        using var egg = ItemFamily.Render($"itm16_{i % 5 + 1}_1", size);
        ink.Canvas.Save();
        // The egg is rendered at the full pixel size, so it must be drawn without the figure's
        // scaling. Restore brings the matrix back for the shapes below, which are in the figure's
        // units.
        ink.Canvas.ResetMatrix();
        ink.Canvas.DrawImage(egg, 0, 0, SKSamplingOptions.Default);
        ink.Canvas.Restore();
        ink.Paint(Form.Poly(110, 236, 150, 196, 190, 240, 232, 190, 276, 238, 318, 192, 356, 240, 402, 208, 390, 300, 350, 280, 300, 316, 250, 284,
            200, 320, 150, 286, 116, 310), Palette.Hex(0x34242C), new(6, 0, 0, 0));
        // Pictures 0 to 4 get a pair of eyes in the dark gap, 5 to 9 get three sparks instead.
        if (i < 5)
        {
            foreach (var (x, r) in new[] { (216f, 23f), (300f, 28f) })
                ink.Eye(x, 252, r, Palette.Ochre, Palette.Hex(0x6A5A50), 0.2f);
            return;
        }
        foreach (var (x, y) in new[] { (180f, 130f), (340f, 120f), (256f, 80f) })
            ink.Spark(x, y, 34, Palette.Candle);
    })));

    /// <summary>
    /// Covers monsters 800 to 899, and each call makes a new dictionary for the given size.
    /// </summary>
    public static Dictionary<string, Picture> Pets(int size) => Enumerable.Range(800, 100)
        .ToDictionary(number => $"pet_small/monster{number}", number => Picture.Square(size, pixels => Bestiary.Render(number, pixels)));
}
