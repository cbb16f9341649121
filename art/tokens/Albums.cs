/*
 * Builds the scrapbook's pictures and offers them by name in two dictionaries, Tabs and Book. Tabs
 * come from one list of signs, each painted plain and chosen, while Book holds the cover and the
 * two pages, drawn by functions handed to Picture. Painted and Large come from Token through the
 * static import.
 */
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>The scrapbook: its cover, its pages and the tabs at their edge.</summary>
internal static class Albums
{
    private const int PageWidth = 760, PageHeight = 1080;

    /// <summary>
    /// Each name yields two keys, so "item_tab/0" is the plain tab and "item_tab/1" the chosen one.
    /// A name listed twice would make ToDictionary throw when the class is first used.
    /// </summary>
    public static readonly Dictionary<string, Picture> Tabs = new[]
    {
        ("achievement_tab", Sign.Honour), ("monster_tab", Sign.Raid), ("item_tab", Sign.Chest), ("warrior_weapons_tab", Sign.Warrior),
        ("mage_weapons_tab", Sign.Wizard), ("scout_weapons_tab", Sign.Scout), ("legendary_items_tab", Sign.Gem)
    }.SelectMany(tab => new[] { (tab.Item1 + "/0", Tab(tab.Item2, false)), (tab.Item1 + "/1", Tab(tab.Item2, true)) })
        .ToDictionary(tab => tab.Item1, tab => tab.Item2);

    private static Picture Tab(Sign sign, bool chosen) => Painted(130, ink =>
    {
        ink.Paint(Form.Blob(6, 122, 6, 122, 6, 30, 30, 8, 98, 8, 122, 30, 122, 122, 122, 122), chosen ? Palette.Cream : Palette.Hex(0xB8925C), Large);
        GameIcon.On(ink, sign, 64, 66, chosen ? 92 : 78);
    });

    /// <summary>
    /// The cover is 1600 by 1160, which leaves 40 pixels around two pages laid side by side.
    /// Picture and Figure are given the size separately, and the two must agree.
    /// </summary>
    public static readonly Dictionary<string, Picture> Book = new()
    {
        ["book"] = new(2 * PageWidth + 80, PageHeight + 80,
            () => Studio.Figure(2 * PageWidth + 80, PageHeight + 80, 1, Cover, 2 * PageWidth + 80, 7)),
        ["page_left"] = new(PageWidth, PageHeight, () => Page(false)), ["page_right"] = new(PageWidth, PageHeight, () => Page(true))
    };

    private static void Cover(Ink ink)
    {
        float w = 2 * PageWidth + 80, h = PageHeight + 80;
        ink.Paint(Form.Box(8, 8, w - 8, h - 8, 26), Palette.Fir, new(6, 26, 8, 0));
        ink.Contour(Form.Box(24, 24, w - 24, h - 24, 16), 5, Palette.Fade(Palette.Gold, 0.9f));
        // One corner piece serves all four: a scale of -1 flips it inwards, so at x = 1600 its
        // point 8 lands on 1592.
        foreach (float x in new[] { 0f, w })
            foreach (float y in new[] { 0f, h })
                using (ink.Posed(x, y, 0, x == 0 ? 1 : -1, y == 0 ? 1 : -1))
                    ink.Paint(Form.Blob(8, 8, 8, 8, 130, 10, 130, 10, 96, 60, 60, 96, 10, 130, 10, 130), Palette.Brass, new(5, 10, 4, 0));
    }

    private static SKImage Page(bool right) => Studio.Figure(PageWidth, PageHeight, right ? 3 : 2, ink =>
    {
        // The page is drawn with its fold at x = 0. For the left page the origin moves to 760 and
        // x is flipped, which puts the fold at its right edge.
        using var _ = ink.Posed(right ? 0 : PageWidth, 0, 0, right ? 1 : -1, 1);
        // Counts down so that the top sheet is painted last. Sheet 3 ends at 748 and sheet 0 at
        // 730, so the lower ones show as darker edges.
        for (int i = 3; i >= 0; i--)
            ink.Paint(Form.Blob(0, 10, 0, 10, 300, 4 + i * 3, PageWidth - 30 + i * 6, 16, PageWidth - 30 + i * 6, 16,
                PageWidth - 30 + i * 6, PageHeight - 16, PageWidth - 30 + i * 6, PageHeight - 16, 300, PageHeight - 4 - i * 2, 0, PageHeight - 10,
                0, PageHeight - 10), Palette.Mix(Palette.Parchment, Palette.ParchmentDark, i * 0.2f), new(3, 0, 0, 0));
        // The strips overlap from 14 to 102 pixels wide, so nine layers add up at the fold and a
        // single one is left at the outer end.
        for (int i = 0; i < 9; i++)
            ink.Fill(Form.Box(0, 12, 14 + i * 11, PageHeight - 12), Palette.Fade(Palette.Hex(0x6A4630), 0.06f)); // the fold
        for (int i = 0; i < 5; i++)
            ink.Fill(Form.Oval(ink.Dice.Range(120, 700), ink.Dice.Range(60, 1020), ink.Dice.Range(30, 90), ink.Dice.Range(20, 60)).Wobble(i, 9, 30),
                Palette.Fade(Palette.ParchmentDark, 0.16f));
    }, PageWidth, 0);
}
