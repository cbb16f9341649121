/*
 * Keeps the catalogue of pictures for the album, the calendar and the band: a static table from
 * bundle to asset name to Picture. Contents lists the names and Find looks them up. The band's
 * players are the exception, as Find makes a new picture for them with the jacket and pose asked
 * for. Entries made by Wide hold a callback and paint nothing while the table is built.
 */
using System.Globalization;

namespace VantorGames.Art.Pastimes;

/// <summary>The album, the calendar and the goblin band.</summary>
internal sealed class LeisureFamily : IFamily
{
    /// <summary>
    /// The same prefix builds the players' names and is cut off again in Find to get the number, so
    /// both must use it.
    /// </summary>
    private const string Players = "idlegame/idlegameicons", Player = "hz_icon_idlegame_";
    private const int PlayerSize = 400;

    private static readonly HeroLook Trader = Guests.Look(HeroClass.Scout, HeroRace.Goblin, false, 4, 3, 2, 3, 5, 2, 6, 3, 5);

    /// <summary>
    /// Must stay above Bundles, as must Trader. Static fields are set in the order of the text, and
    /// Bundles reads both while it is being built; below it, Tabs would loop over null and the type
    /// would fail to load.
    /// </summary>
    private static readonly (string Name, SKColor Cloth)[] Bookmarks =
    [
        ("achievement", Palette.Royal), ("monster", Palette.Wine), ("item", Palette.Teal), ("warrior_weapons", Palette.Brick),
        ("mage_weapons", Palette.Plum), ("scout_weapons", Palette.Leaf), ("legendary_items", Palette.Denim)
    ];

    private static readonly Dictionary<string, Dictionary<string, Picture>> Bundles = new()
    {
        ["icons"] = new() { ["symbol_notes"] = Token.Painted(128, Band.Note), ["symbol_rune"] = Token.Painted(128, Band.Rune) },
        ["albumsprites"] = Tabs(),
        ["albumbooksprites"] = new(Lurkers.All.Index().ToDictionary(lurker => $"unknown/{lurker.Index}",
            lurker => Wide(Scrapbook.MountSize, Scrapbook.MountSize, 0, lurker.Item)))
        {
            // These join the entries unknown/0 to unknown/3, made from Lurkers.All. Setting by
            // index replaces an equal name silently, so a duplicate would go unnoticed.
            ["book"] = Wide(Scrapbook.Width, Scrapbook.Height, 5, Scrapbook.Book),
            ["page_left"] = Wide(Scrapbook.PageWidth, Scrapbook.PageHeight, 0, ink => Scrapbook.LoosePage(ink, isLeft: true)),
            ["page_right"] = Wide(Scrapbook.PageWidth, Scrapbook.PageHeight, 0, ink => Scrapbook.LoosePage(ink, isLeft: false)),
            ["mount"] = Wide(Scrapbook.MountSize, Scrapbook.MountSize, 0, Scrapbook.Mount),
            ["corners"] = Wide(Scrapbook.MountSize, Scrapbook.MountSize, 0, Scrapbook.Corners),
            ["flower"] = Wide(Scrapbook.MountSize, Scrapbook.MountSize, 0, Scrapbook.PressedFlower),
            ["star"] = Star, ["wash"] = Token.Shine(256, SKColors.White)
        },
        ["adventcalendarsprites"] = Doors(),
        [Players] = Enumerable.Range(0, Band.Members).ToDictionary(i => $"{Player}{i + 1}", i => PlayerOf(i, null, null)),
        ["idlegame/bandstand"] = new()
        {
            ["whole"] = Wide(Bandstand.Width + 2 * Bandstand.PostRoom, Bandstand.Height + 2 * Bandstand.RidgeRoom, 0, Bandstand.Whole),
            ["narrow"] = Wide(Bandstand.NarrowWidth, Bandstand.Height, 0, Bandstand.Narrow),
            ["storey"] = Wide(Bandstand.NarrowWidth, Bandstand.FloorHeight, 0, Bandstand.Storey),
            ["cord"] = Wide(Bandstand.CordWidth, Bandstand.CordHeight, 3, Bandstand.Cord)
        },
        ["idlegame/idlegamemerchant"] = new() { ["hz_idle_merchant"] = Shopfronts.Keeper(Trader, Guests.Hat(3, 3, 5, 2)) },
        ["idlegame/idlegamemerchantportrait"] = new()
        {
            ["hz_idle_game_merchant_portrait"] =
                Picture.Square(512, size => HeroPortrait.Render(Trader, size, Guests.Hat(3, 3, 5, 2))) with { IsOpaque = true }
        },
        ["idlegame/idlegameshopsprites"] = new()
        {
            ["merchant_item_background"] = Shopfronts.Board(260, 300, Palette.Hex(0x5A3E2C), Palette.Brass),
            ["merchant_item_background_hover"] = Shopfronts.Board(260, 300, Palette.Hex(0x96642C), Palette.Candle, glows: true),
            ["package_glow"] = Token.Shine(320, Palette.Candle), ["price_tag"] = Wide(240, 84, 3, Bandstand.PriceTag)
        },
        ["idlegame/idlegamecompletedsprites"] = new()
        {
            ["top_rune"] = Picture.Square(512, size => Studio.Figure(size, 3, Bandstand.GreatRune, outline: 7)),
            ["top_rune_background_glow"] = Token.Shine(256, Palette.Arcane), ["banner_background_glow"] = Token.Shine(256, Palette.Ember),
            ["banner_opened"] = Wide(Bandstand.BannerWidth, Bandstand.BannerHeight, 0, Bandstand.Banner),
            ["moving_banner_bottom"] = Wide(Bandstand.RollWidth, Bandstand.RollHeight, 3, Bandstand.Roll),
            ["harnock"] = Shopfronts.Keeper(Shops.Harnock), ["zindle"] = Shopfronts.Keeper(Shops.Zindle, Shops.ZindleHat),
            ["bottom_runes_background"] = Wide(Bandstand.Width, Bandstand.HeapHeight, 3, Bandstand.Heap)
        }
    };

    /// <summary>
    /// Lists the players by their plain names only. Names with a pose are not listed, though Find
    /// answers them.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Bundles.Select(bundle => (bundle.Key, (IEnumerable<string>)bundle.Value.Keys));

    private static Picture Star => Token.Painted(96, ink => Token.Star(ink, 64, 66, 54, Palette.Gold, Token.Large));

    /// <summary>"hz_icon_idlegame_3/5#E9B93E" is the third player in his sixth pose and a golden jacket.</summary>
    public Picture? Find(string bundle, AssetName asset)
    {
        string[] parts = asset.Name.Split('/');
        // Other bundles are searched by the whole name, slash included, as in unknown/2, and their
        // tint is ignored. An unknown bundle, asset or player gives null.
        if (bundle != Players || !Bundles[Players].ContainsKey(parts[0]))
            return Bundles.GetValueOrDefault(bundle)?.GetValueOrDefault(asset.Name);
        // Cannot fail, since the check above has shown that the name is one built from the prefix
        // and a number. Names count from 1 and players from 0, so hz_icon_idlegame_3 gives 2.
        int number = int.Parse(parts[0].AsSpan(Player.Length), CultureInfo.InvariantCulture) - 1;
        // A pose counts only if there is exactly one slash with a whole number after it. Otherwise
        // the player is still drawn, with a null pose.
        return PlayerOf(number, asset.Tint, parts is [_, var text] && int.TryParse(text, out int pose) ? pose : null);
    }

    private static Picture PlayerOf(int number, SKColor? jacket, int? pose) =>
        Picture.Square(PlayerSize, size => Band.Render(number, size, jacket, pose));

    private static Dictionary<string, Picture> Tabs()
    {
        var tabs = new Dictionary<string, Picture>();
        // Each name gets two tabs, /0 in its own cloth and /1 in ochre, which is the same for all.
        foreach (var (name, cloth) in Bookmarks)
            (tabs[name + "_tab/0"], tabs[name + "_tab/1"]) = (Bookmark(cloth), Bookmark(Palette.Ochre));
        return tabs;

        static Picture Bookmark(SKColor cloth) => Wide(Scrapbook.MarkWidth, Scrapbook.MarkHeight, 3, ink => Scrapbook.Bookmark(ink, cloth));
    }

    private static Dictionary<string, Picture> Doors()
    {
        var doors = new Dictionary<string, Picture>
        {
            ["opened_checkmark"] = Token.Plain(Sign.Check, 120), ["star"] = Star, ["glow"] = Token.Shine(256, Palette.Candle)
        };
        // A foreach gives each round its own door for the lambdas to capture. In a plain for loop
        // they would share one variable, and pictures painted later would all get its last value.
        foreach (int door in Enumerable.Range(0, CalendarHouse.Columns * CalendarHouse.Floors))
        {
            doors[$"door_closed/{door:00}"] = Window(ink => CalendarHouse.Door(ink, door, CalendarHouse.Shutters.Shut));
            doors[$"door_can_open/{door:00}"] = Window(ink => CalendarHouse.Door(ink, door, CalendarHouse.Shutters.Ready));
            doors[$"door_opened/{door:00}"] = Window(ink => CalendarHouse.Door(ink, door, CalendarHouse.Shutters.Open));
            doors[$"shutters/{door:00}"] = Window(ink => CalendarHouse.Shutter(ink, door), outline: 0);
            // The names run from 00 while the painted numbers run from 1, so door_numbers/00 shows
            // a 1.
            doors[$"door_numbers/{door:00}"] = Token.Painted(96, ink => Lettering.Caption(ink, $"{door + 1}", 64, 92, 80, Palette.Cream));
        }
        return doors;

        static Picture Window(Action<Ink> paint, float outline = 3) => Wide(CalendarHouse.DoorWidth, CalendarHouse.DoorHeight, outline, paint);
    }

    /// <summary>
    /// The painters count in the picture's own units: Heap, for one, fills a width of 2000 on a
    /// picture 2000 wide.
    /// </summary>
    private static Picture Wide(int width, int height, float outline, Action<Ink> paint) =>
        new(width, height, () => Studio.Figure(width, height, 7, paint, width, outline));
}
