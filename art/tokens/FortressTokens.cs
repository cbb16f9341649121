/*
 * Fills two tables of pictures along with the class's static fields: tools, and the faces of
 * troops. Drawn tools go through Tool, which sets the pose their shapes are written for, while the
 * others are plain signs. Troops joins nine ranked faces, five smileys and a default under text
 * keys, and a key that came twice would make ToDictionary throw.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>Tools that work on a building, and the faces of the troops.</summary>
internal static class FortressTokens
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
            // The slot runs from y -66 to -38 and the oval's top is at -60, so the cut opens its
            // upper edge. It has to follow both paints; the contour then gives the slot an
            // outline.
            ink.Cut(Form.Box(-9, -66, 9, -38, 2));
            ink.Contour(Form.Box(-9, -66, 9, -38, 2), 3);
        })
    };

    private static Picture Tool(Action<Ink> paint) => Painted(128, ink => { using (ink.Posed(64, 64, 38)) paint(ink); });

    /// <summary>
    /// Centred on the origin, so it needs Tool's pose, and it goes first so that the head lies over
    /// it.
    /// </summary>
    private static void Handle(Ink ink) => ink.Paint(Form.Box(-6, -56, 6, 56, 4), Palette.Oak, Medium);

    /// <summary>Three ranks of each; the more they have learnt, the better they are dressed.</summary>
    public static readonly Dictionary<string, Picture> Troops = Enumerable.Range(0, 3).SelectMany(rank => new[]
    {
        ($"soldier/{rank}", Face(HeroClass.Warrior, rank)), ($"mage/{rank}", Face(HeroClass.Mage, rank)),
        ($"archer/{rank}", Face(HeroClass.Scout, rank))
    }).Concat(Enumerable.Range(0, 5).Select(worry => ($"smiley/{worry}", Picture.Square(400, size => Fortress.Siege.Sergeant(worry, size)))))
        .Append(("default", Plain(Sign.Soldier))).ToDictionary(part => part.Item1, part => part.Item2);

    /// <summary>
    /// Recruit.Of runs at once, while Troops is being filled; only Portrait is handed on to be
    /// given a size.
    /// </summary>
    private static Picture Face(HeroClass calling, int rank) => Picture.Square(240, Recruit.Of(calling, rank).Portrait);
}
