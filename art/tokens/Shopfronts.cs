/*
 * Makes wooden boards of any size and pictures of shopkeepers. Board paints a rim, a panel inside
 * it and four rivets.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What frames goods and people on screens that sell, celebrate or wait: boards and keepers.</summary>
internal static class Shopfronts
{
    public static Picture Board(int width, int height, SKColor wood, SKColor rim, bool glows = false) =>
        new(width, height, () => Studio.Figure(width, height, 5, ink =>
    {
        ink.Paint(Form.Box(8, 8, width - 8, height - 8, 16), rim, new(0, 9, 5, 0));
        ink.Paint(Form.Box(20, 20, width - 20, height - 20, 10), wood, new(3, 0, 0, 0));
        // Rivets keep 22 from the edges whatever the size, well within the 50 set as Edges.
        foreach (float x in new[] { 22f, width - 22 })
            foreach (float y in new[] { 22f, height - 22 })
                ink.Rivet(x, y, 9, rim);
    }, width, 5, glows ? new Aura(Palette.Candle, 8, 0.8f) : null))
        { Edges = new(50, 50, 50, 50) };

    /// <summary>
    /// The division is in whole numbers: 640 gives 426.
    /// </summary>
    public static Picture Keeper(HeroLook look, Action<Ink>? hat = null) =>
        Picture.Square(640, size => HeroPortrait.WideBust(look, size * 2 / 3, hat));
}
