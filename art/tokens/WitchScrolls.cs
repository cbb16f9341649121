/*
 * Paints one scroll for each blessing, named scrolls/0 to scrolls/8 by its position in the list,
 * so reordering the list changes which sign a name shows. The parts are laid over each other: the
 * sheet, rods over its ends, then the sign and two lines of writing.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>The enchantments that the witch writes down.</summary>
internal static class WitchScrolls
{
    /// <summary>
    /// Has to be declared before Scrolls, which reads it while static fields are being set.
    /// </summary>
    private static readonly Sign[] Blessings =
    [
        Sign.Strength, Sign.Dexterity, Sign.Intelligence, Sign.Constitution, Sign.Luck, Sign.Armour, Sign.Damage, Sign.Speed, Sign.Mushroom
    ];

    /// <summary>What the witch has written down for those who feed her cauldron.</summary>
    public static readonly Dictionary<string, Picture> Scrolls = Enumerable.Range(0, Blessings.Length)
        .ToDictionary(i => $"scrolls/{i}", i => Painted(200, ink =>
    {
        ink.Paint(Form.Blob(30, 20, 30, 20, 98, 20, 98, 20, 94, 64, 100, 108, 100, 108, 32, 108, 32, 108, 36, 62), Palette.Parchment, Large);
        foreach (float y in new[] { 18f, 110f })
        {
            ink.Paint(Form.Box(18, y - 8, 110, y + 8, 8), Palette.ParchmentDark, Medium);
            foreach (int s in Sides)
                ink.Paint(Form.Oval(64 + s * 50, y, 6, 10), Palette.Plum, Tiny);
        }
        GameIcon.On(ink, Blessings[i], 65, 60, 54);
        // The second line ends at 72 instead of 84, like the last line of a text.
        for (int k = 0; k < 2; k++)
            ink.Stroke(Form.Line(46, 90 + k * 7, 84 - k * 12, 90 + k * 7), 2.6f, Palette.Fade(Palette.Walnut, 0.7f), 1, 1);
    }));
}
