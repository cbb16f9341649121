/*
 * Paints one picture for each trade, a market stall whose material, height and roof depend on its
 * place in the list. All goes through Kinds once and calls Stall for each entry, which paints from
 * back to front: roof, wall, sign, counter and awning.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>The ten businesses that earn money while their owner does something else.</summary>
internal static class Trades
{
    /// <summary>
    /// The order is the rank and also the name: the first entry is hz_icon_idlegame_1 with rank 0.
    /// It must stand before All, whose initialiser reads it.
    /// </summary>
    private static readonly (Sign Sign, SKColor Awning)[] Kinds =
        [(Sign.Cups, Palette.Brick), (Sign.Mushroom, Palette.Leaf), (Sign.Stable, Palette.Ochre), (Sign.Tavern, Palette.Denim), (Sign.Smithy,
            Palette.Pumpkin), (Sign.MagicShop, Palette.Plum), (Sign.Chest, Palette.Teal), (Sign.Portal, Palette.Royal), (Sign.Fortress, Palette.Wine),
            (Sign.Egg, Palette.Gold)];

    public static readonly Dictionary<string, Picture> All = Kinds.Select((kind, i) => (kind, i))
        .ToDictionary(trade => $"hz_icon_idlegame_{trade.i + 1}",
            trade => Painted(240, ink => Stall(ink, trade.kind.Sign, trade.kind.Awning, trade.i)));

    /// <summary>Better trades have higher houses.</summary>
    private static void Stall(Ink ink, Sign sign, Tone awning, int rank)
    {
        Tone wood = rank < 4 ? Palette.Oak : rank < 8 ? Palette.Stone : Palette.Hex(0xC9B48C);
        // y grows downwards, so a smaller top is a higher house: 52 for rank 0 and 30.4 for rank
        // 9.
        float top = 52 - rank * 2.4f;
        if (rank > 2)
        {
            ink.Paint(Form.Poly(16, top - 4, 64, top - 30, 112, top - 4), awning.Darker(0.35f), Large);
            ink.Paint(Form.Box(86, top - 34, 97, top - 8, 1), wood.Darker(0.3f), Medium);
        }
        ink.Paint(Form.Box(14, top, 114, 118, 2), wood.Darker(0.3f), Large);
        // The remainders scatter seven bricks the same way each time; for i = 2 the offsets are 74
        // and 2, so the brick runs from 94 to 108 and from 68 to 75.
        if (rank >= 4)
            for (int i = 0; i < 7; i++)
                ink.Fill(Form.Box(20 + i * 37 % 84, 66 + i * 23 % 44, 34 + i * 37 % 84, 73 + i * 23 % 44, 2), Palette.Fade(wood.Light, 0.4f));
        GameIcon.On(ink, sign, 64, 80, 54);
        ink.Paint(Form.Box(6, 104, 122, 121, 2), wood, Large);
        // Six stripes of 20 units reach from 4 to 124 and, painted last, hang over the joint
        // between roof and wall.
        for (int i = 0; i < 6; i++)
        {
            float x = 4 + i * 20;
            ink.Paint(Form.Blob(x + 3, top - 8, x + 3, top - 8, x + 18, top - 8, x + 18, top - 8, x + 20, top + 10, x + 10, top + 18, x, top + 10),
                i % 2 == 0 ? awning : Palette.Cream, Medium);
        }
    }
}
