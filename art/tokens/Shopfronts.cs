using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Tokens;

/// <summary>What frames goods and people on screens that sell, celebrate or wait: boards, banners, lifts and their keepers.</summary>
internal static class Shopfronts
{
    private static Picture Board(int width, int height, SKColor wood, SKColor rim, bool glows = false) => new(width, height, () => Studio.Figure(width, height, 5, ink =>
    {
        ink.Paint(Form.Box(8, 8, width - 8, height - 8, 16), rim, new(0, 9, 5, 0));
        ink.Paint(Form.Box(20, 20, width - 20, height - 20, 10), wood, new(3, 0, 0, 0));
        foreach (float x in new[] { 22f, width - 22 }) foreach (float y in new[] { 22f, height - 22 }) ink.Rivet(x, y, 9, rim);
    }, width, 5, glows ? new Aura(Palette.Candle, 8, 0.8f) : null)) { Edges = new(50, 50, 50, 50) };

    private static Picture Keeper(HeroLook look, Action<Ink>? hat = null) => Picture.Square(640, size => HeroPortrait.WideBust(look, size * 2 / 3, hat));

    private static readonly HeroLook Vendor = Guests.Look(HeroClass.Bard, HeroRace.Demon, true, 2, 6, 1, 4, 13, 0, 3, 2, 3), Trader = Guests.Look(HeroClass.Scout, HeroRace.Goblin, false, 4, 3, 2, 3, 5, 2, 6, 3, 5);

    /// <summary>The lift of the tournament: its shop, its ropes and its doors.</summary>
    public static readonly Dictionary<string, Picture> Lift = new()
    {
        ["switch_rope"] = new(60, 420, () => Studio.Figure(60, 420, 1, ink => { ink.Wrapping(0, 360, 9, Palette.ParchmentDark, 16); }, 60, 4)),
        ["shop_background"] = new(1100, 900, () => Studio.Background(1100, 900, 90, Palette.Hex(0x80706C), (ink, light) =>
        {
            for (int i = 0; i < 11; i++) ink.Drape(Form.Box(i * 100, -10, i * 100 + 100, 910), i % 2 == 0 ? Palette.Wine : (Tone)Palette.Hex(0x9A4448), Form.Line(i * 100 + 10, 0, i * 100 + 10, 900), Form.Line(i * 100 + 90, 0, i * 100 + 90, 900), 3, Large);
            for (int row = 0; row < 2; row++) { Fittings.Shelf(ink, 60, 1040, 330 + row * 230, Palette.Oak); for (int i = 0; i < 8; i++) Fittings.Jar(ink, 120 + i * 122, 332 + row * 230, 130, new[] { Palette.Rose, Palette.Fel, Palette.Ochre, Palette.Arcane }[(i + row) % 4], i + row); }
            Fittings.Counter(ink, 20, 1080, 900, 230, Palette.Hex(0x8A5240), 5); light.Lamp(550, 250, 800, Palette.Hex(0xC89858), 0.8f); light.Gloom(0, 900, 500); light.Gloom(1100, 900, 500);
        }, 1100)) { IsOpaque = true },
        ["special_offer_display"] = Board(420, 160, Palette.Hex(0x7E3A44), Palette.Gold, true), ["shopkeeper"] = Keeper(Vendor), ["shopkeeper_animation/0"] = Keeper(Vendor with { Lids = 0.4f }), ["shopkeeper_animation/1"] = Keeper(Vendor with { Lids = 1 }),
        ["shop_card"] = Board(260, 340, Palette.Hex(0x5A3E2C), Palette.Brass), ["shop_card_hover"] = Board(260, 340, Palette.Hex(0x6E4C36), Palette.Candle, true), ["shop_card_inactive"] = Board(260, 340, Palette.Hex(0x5A5450), Palette.Iron),
        ["epic_shop_card"] = Board(260, 340, Palette.Hex(0x5E3A6A), Palette.Gold), ["epic_shop_card_hover"] = Board(260, 340, Palette.Hex(0x74487E), Palette.Candle, true), ["epic_shop_card_inactive"] = Board(260, 340, Palette.Hex(0x5C5560), Palette.Iron)
    };

    public static readonly Dictionary<string, Picture> Elevator = new() { ["elevator"] = new(1300, 1100, () => Studio.Figure(1300, 1100, 1, Cage, 1300, 6)), ["elevator_door_left"] = Door(-1), ["elevator_door_right"] = Door(1) };

    private static void Cage(Ink ink)
    {
        ink.Metal(Form.Box(10, 10, 1290, 1090, 20), Palette.Hex(0x8A7A64), new(7, 20, 8, 0.3f)); ink.Cut(Form.Box(110, 130, 1190, 1000, 16)); ink.Contour(Form.Box(110, 130, 1190, 1000, 16), 10);
        for (int i = 0; i < 14; i++) foreach (float y in new[] { 50f, 1050 }) ink.Rivet(70 + i * 89, y, 12, Palette.Brass);
        ink.Paint(Form.Box(480, 26, 820, 108, 12), Palette.Ink, Large); for (int i = 0; i < 6; i++) { ink.Fill(Form.Oval(526 + i * 50, 67, 15, 15), i == 5 ? Palette.Ember : Palette.Fade(Palette.Candle, 0.5f)); }
        foreach (float y in new[] { 500f, 600 }) ink.Paint(Form.Oval(1240, y, 25, 25), Palette.Brass, Large);
    }

    private static Picture Door(int side) => new(560, 900, () => Studio.Figure(560, 900, 2, ink =>
    {
        ink.Metal(Form.Box(6, 6, 554, 894, 4), Palette.Hex(0x9A9490), new(6, 20, 8, 0.3f)); ink.Paint(Form.Box(70, 90, 490, 420, 14), Palette.Hex(0x7E7874), new(5, 12, 4, 0)); ink.Paint(Form.Box(70, 480, 490, 810, 14), Palette.Hex(0x7E7874), new(5, 12, 4, 0));
        GameIcon.On(ink, Sign.Tournament, 280, 256, 240); GameIcon.On(ink, Sign.Raid, 280, 646, 230); ink.Paint(Form.Box(side < 0 ? 516 : 10, 380, side < 0 ? 550 : 44, 520, 8), Palette.Brass, new(5, 8, 3, 0));
    }, 560, 5));

    public static readonly Dictionary<string, Picture> Bargains = new()
    {
        ["merchant_item_background"] = Board(260, 300, Palette.Hex(0x5A3E2C), Palette.Brass), ["merchant_item_background_hover"] = Board(260, 300, Palette.Hex(0x6E4C36), Palette.Candle, true), ["package_glow"] = Shine(320, Palette.Candle),
        ["price_tag"] = Painted(160, ink => EventIcons.Tag(ink, Palette.Ochre))
    };

    /// <summary>The factory has paid off.</summary>
    public static readonly Dictionary<string, Picture> Success = new()
    {
        ["top_rune"] = Painted(260, ink => { Disc(ink, Palette.Hex(0x4E5A7A), Palette.Gold); ink.Rune(64, 64, 66, 3, Palette.Candle, Palette.Ember); }), ["top_rune_background_glow"] = Shine(320, Palette.Ember), ["banner_background_glow"] = Shine(320, Palette.Candle),
        ["banner_opened"] = Banner(900, 260), ["moving_banner_bottom"] = Banner(900, 120), ["harnock"] = Keeper(Shops.Harnock), ["zindle"] = Keeper(Shops.Zindle), ["bottom_runes_background"] = Board(900, 240, Palette.Hex(0x4A3024), Palette.Gold)
    };

    private static Picture Banner(int width, int height) => new(width, height, () => Studio.Figure(width, height, 3, ink =>
    {
        foreach (int s in new[] { -1, 1 }) ink.Paint(Form.Poly(width / 2 + s * (width / 2 - 110), 24, width / 2 + s * (width / 2 - 8), 24, width / 2 + s * (width / 2 - 50), height / 2, width / 2 + s * (width / 2 - 8), height - 10, width / 2 + s * (width / 2 - 110), height - 10), Palette.Shade(Palette.Wine, 0.5f), new(5, 12, 4, 0));
        ink.Paint(Form.Box(70, 10, width - 70, height - 26, 6), Palette.Wine, new(5, 16, 5, 0)); foreach (float y in new[] { 24f, height - 42 }) ink.Stroke(Form.Line(80, y, width - 80, y), 5, Palette.Ochre, 1, 1);
    }, width, 5)) { Edges = new(140, 30, 140, 30) };

    public static readonly Dictionary<string, Picture> Waiting = new()
    {
        ["harnock"] = Keeper(Shops.Harnock), ["zindle"] = Keeper(Shops.Zindle), ["frame_left"] = Board(120, 900, Palette.Hex(0x5A3E2C), Palette.Brass), ["frame_right"] = Board(120, 900, Palette.Hex(0x5A3E2C), Palette.Brass)
    };

    public static Picture Merchant(bool portrait) => portrait ? Picture.Square(512, size => HeroPortrait.Render(Trader, size, Guests.Hat(3, 3, 5, 2))) with { IsOpaque = true } : new(HeroFigure.WidthAt(700), 700, () => HeroFigure.Render(Trader, HeroPose.Of("serve"), 700, false, ink => GameIcon.On(ink, Sign.Workshop, 0, 20, 130), Guests.Hat(3, 3, 5, 2)));
}
