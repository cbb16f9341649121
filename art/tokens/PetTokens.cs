/*
 * Makes the pictures of opened eggs and of small pets. Eggs are a fixed table of ten, drawn over a
 * rendered item, while Pets builds a new table at each call for the size it is given. Cubs sets
 * which monsters there are, so the keys follow its range.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>Eggs that have just been opened, and pets for small places.</summary>
internal static class PetTokens
{
    /// <summary>The five eggs as they break, and the five that only look like it.</summary>
    public static readonly Dictionary<string, Picture> Eggs = Enumerable.Range(0, 10)
        .ToDictionary(i => $"unlock/{i}", i => Picture.Square(400, size => Studio.Figure(size, i, ink =>
    {
        // Eggs repeat after five, so "unlock/1" and "unlock/6" share "itm16_2_1" and differ in
        // what shows in the gap.
        using var egg = ItemFamily.Render($"itm16_{i % 5 + 1}_1", size);
        ink.Canvas.Save();
        // The egg already has the full pixel size, so the figure's scaling is lifted until
        // Restore.
        ink.Canvas.ResetMatrix();
        ink.Canvas.DrawImage(egg, 0, 0, ink.Sampling);
        ink.Canvas.Restore();
        ink.Paint(Form.Poly(110, 236, 150, 196, 190, 240, 232, 190, 276, 238, 318, 192, 356, 240, 402, 208, 390, 300, 350, 280, 300, 316, 250, 284,
            200, 320, 150, 286, 116, 310), Palette.Hex(0x34242C), new(6, 0, 0, 0));
        if (i < 5)
        {
            foreach (var (x, r) in new[] { (216f, 23f), (300f, 28f) })
                ink.Eye(x, 252, r, Palette.Ochre, Palette.Hex(0x6A5A50), 0.2f);
            return;
        }
        foreach (var (x, y) in new[] { (180f, 130f), (340f, 120f), (256f, 80f) })
            ink.Spark(x, y, 34, Palette.Candle);
    })));

    public static Dictionary<string, Picture> Pets(int size) => Enumerable.Range(Cubs.FirstMonster, Cubs.Count)
        .ToDictionary(number => $"pet_small/monster{number}", number => Picture.Square(size, pixels => Cubs.Render(number, pixels)));
}
