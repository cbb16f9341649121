using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What frames goods and people on screens that sell, celebrate or wait: boards, banners, lifts and their keepers.</summary>
internal static class Shopfronts
{
    private static Picture Board(int width, int height, SKColor wood, SKColor rim, bool glows = false) =>
        new(width, height, () => Studio.Figure(width, height, 5, ink =>
    {
        ink.Paint(Form.Box(8, 8, width - 8, height - 8, 16), rim, new(0, 9, 5, 0));
        ink.Paint(Form.Box(20, 20, width - 20, height - 20, 10), wood, new(3, 0, 0, 0));
        foreach (float x in new[] { 22f, width - 22 })
            foreach (float y in new[] { 22f, height - 22 })
                ink.Rivet(x, y, 9, rim);
    }, width, 5, glows ? new Aura(Palette.Candle, 8, 0.8f) : null))
        { Edges = new(50, 50, 50, 50) };

    private static Picture Keeper(HeroLook look, Action<Ink>? hat = null) =>
        Picture.Square(640, size => HeroPortrait.WideBust(look, size * 2 / 3, hat));

    private static readonly HeroLook Trader = Guests.Look(HeroClass.Scout, HeroRace.Goblin, false, 4, 3, 2, 3, 5, 2, 6, 3, 5);

    public static readonly Dictionary<string, Picture> Bargains = new()
    {
        ["merchant_item_background"] = Board(260, 300, Palette.Hex(0x5A3E2C), Palette.Brass), ["merchant_item_background_hover"] = Board(260, 300,
            Palette.Hex(0x6E4C36), Palette.Candle, true), ["package_glow"] = Shine(320, Palette.Candle),
        ["price_tag"] = Painted(160, ink => EventIcons.Tag(ink, Palette.Ochre))
    };

    /// <summary>The factory has paid off.</summary>
    public static readonly Dictionary<string, Picture> Success = new()
    {
        ["top_rune"] = Painted(260, ink =>
        {
            Disc(ink, Palette.Hex(0x4E5A7A), Palette.Gold);
            ink.Rune(64, 64, 66, 3, Palette.Candle, Palette.Ember);
        }), ["top_rune_background_glow"] = Shine(320, Palette.Ember), ["banner_background_glow"] = Shine(320, Palette.Candle),
        ["banner_opened"] = Banner(900, 260), ["moving_banner_bottom"] = Banner(900, 120), ["harnock"] = Keeper(Shops.Harnock),
        ["zindle"] = Keeper(Shops.Zindle), ["bottom_runes_background"] = Board(900, 240, Palette.Hex(0x4A3024), Palette.Gold)
    };

    private static Picture Banner(int width, int height) => new(width, height, () => Studio.Figure(width, height, 3, ink =>
    {
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Poly(width / 2 + s * (width / 2 - 110), 24, width / 2 + s * (width / 2 - 8), 24,
                width / 2 + s * (width / 2 - 50), height / 2, width / 2 + s * (width / 2 - 8), height - 10,
                width / 2 + s * (width / 2 - 110), height - 10), Palette.Shade(Palette.Wine, 0.5f), new(5, 12, 4, 0));
        ink.Paint(Form.Box(70, 10, width - 70, height - 26, 6), Palette.Wine, new(5, 16, 5, 0));
        foreach (float y in new[] { 24f, height - 42 })
            ink.Stroke(Form.Line(80, y, width - 80, y), 5, Palette.Ochre, 1, 1);
    }, width, 5))
    { Edges = new(140, 30, 140, 30) };

    public static readonly Dictionary<string, Picture> Waiting = new()
    {
        ["harnock"] = Keeper(Shops.Harnock), ["zindle"] = Keeper(Shops.Zindle), ["frame_left"] = Board(120, 900, Palette.Hex(0x5A3E2C),
            Palette.Brass), ["frame_right"] = Board(120, 900, Palette.Hex(0x5A3E2C), Palette.Brass)
    };

    public static Picture Merchant(bool portrait) =>
        portrait
            ? Picture.Square(512, size => HeroPortrait.Render(Trader, size, Guests.Hat(3, 3, 5, 2))) with { IsOpaque = true }
            : new(HeroFigure.WidthAt(700), 700,
                () => HeroFigure.Render(Trader, HeroPose.Of("serve"), 700, false, ink => GameIcon.On(ink, Sign.Workshop, 0, 20, 130),
                    Guests.Hat(3, 3, 5, 2)));
}
