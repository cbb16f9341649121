/*
 * Makes the small pictures of the legendary dungeon and its screens, and files them by name in one
 * table per group. Private builders such as Sticker, Plaque and Sockets give a family of pictures
 * one look, and the tables call them with colours, signs and sizes. Two drawing spaces are in use:
 * what goes through Painted is laid out about a centre of 64, 64 whatever size is asked for, while
 * Studio.Figure is given coordinates in the picture's own width and height. The tables fill when
 * the type is first used, in the order written, and some of them take pictures from Storeys,
 * Containers and Doors.
 */
using System.Globalization;
using static VantorGames.Art.Tokens.Token;

namespace VantorGames.Art.Legendary;

/// <summary>The small things of the legendary dungeon: blessings and curses, gems of fate, and what its screens are built from.</summary>
internal static class Trinketry
{
    /// <summary>
    /// Position makes the name: Gold becomes sprites/buff_1, Renew sprites/buff_8, Armour
    /// sprites/debuff_1. Adding a sign in the middle therefore shifts the pictures of those after
    /// it. Both arrays must stay above Buffs, which would otherwise read them as null and fail
    /// while the type is being initialised.
    /// </summary>
    private static readonly Sign[] Blessings = [Sign.Gold, Sign.Damage, Sign.Soul, Sign.Lock, Sign.Key, Sign.Lure, Sign.Life, Sign.Renew], Curses =
    [
        Sign.Armour, Sign.MagicShop, Sign.Evasion, Sign.Defend, Sign.Strength
    ];

    private static Picture Sticker(Sign sign, Tone ground, Tone rim) => Painted(140, ink =>
    {
        // The disc comes first, as it would cover the sign.
        Disc(ink, ground, rim);
        GameIcon.On(ink, sign, 64, 64, 78);
    });

    private static Picture Plaque(int width, int height, SKColor wood, SKColor rim, Action<Ink>? more = null) =>
        new(width, height, () => Studio.Figure(width, height, 5, ink =>
    {
        // The rim is a whole box with the wood laid over it 14 further in, which leaves a border
        // of that width.
        ink.Paint(Form.Box(8, 8, width - 8, height - 8, 18), rim, new(0, 9, 5, 0));
        ink.Paint(Form.Box(22, 22, width - 22, height - 22, 12), wood, new(3, 0, 0, 0));
        // Extras go on last, over the wood, and are placed in the plaque's own coordinates: on one
        // of 420 by 560 the centre is 210, 280.
        more?.Invoke(ink);
    }, width, 5))
        { Edges = new(50, 50, 50, 50) };

    /// <summary>Their names end in the numbers by which the dungeon knows them.</summary>
    public static readonly Dictionary<string, Picture> Buffs = Blessings.Select((sign, i) =>
        (string.Create(CultureInfo.InvariantCulture, $"sprites/buff_{i + 1}"), Sticker(sign, Palette.Hex(0x3E7A6A), Palette.Gold)))
        .Concat(Curses.Select((sign, i) =>
            (string.Create(CultureInfo.InvariantCulture, $"sprites/debuff_{i + 1}"), Sticker(sign, Palette.Hex(0x7A2E4A), Palette.Iron))))
        .Append(("empty_buff_slot", Sticker(Sign.Plus, Palette.Hex(0x4A4440), Palette.Hex(0x7A6A58))))
        .Append(("empty_debuff_slot", Sticker(Sign.Minus, Palette.Hex(0x4A4440), Palette.Hex(0x7A6A58)))).Append(("fallback", Plain(Sign.Help)))
        .ToDictionary(part => part.Item1, part => part.Item2);

    /// <summary>
    /// Twenty-three gems from six colours and four cuts: i % 6 picks the colour, i / 6 the cut. Gem
    /// 14 is named gems_of_fate/14 and gets cut 2, the brass setting, with colour 2, the green. The
    /// last cut has only five gems, 18 to 22. Names are padded to two digits, so gem 7 is found
    /// under 07.
    /// </summary>
    public static readonly Dictionary<string, Picture> Gems = Enumerable.Range(0, 23)
        .ToDictionary(i => string.Create(CultureInfo.InvariantCulture, $"gems_of_fate/{i:00}"), i => Painted(180, ink =>
    {
        SKColor colour = new[]
        {
            Palette.Hex(0xC8404A), Palette.Hex(0x4A90C8), Palette.Hex(0x58A858), Palette.Hex(0xD8A83A), Palette.Hex(0x9A5AC0), Palette.Hex(0x40A8A0)
        }[i % 6];
        // Whole-number division, so each cut lasts for six gems in a row.
        if (i / 6 == 0)
            ink.Gem(64, 64, 48, colour, 1.25f, 8);
        else if (i / 6 == 1)
        {
            // The two side stones lean outwards and go first, so that the middle one covers their
            // inner edges.
            foreach (int s in new[] { -1, 1 })
                ink.Gem(64 + s * 26, 72, 28, colour, 1.5f, s * 18);
            ink.Gem(64, 58, 32, colour, 1.6f);
        }
        else if (i / 6 == 2)
        {
            ink.Paint(Form.Oval(64, 64, 54, 54), Palette.Brass, Large);
            ink.Gem(64, 64, 40, colour, 1, 20);
        }
        else
        {
            Star(ink, 64, 64, 60, Palette.Silver, Large, 6, 0.7f);
            ink.Gem(64, 64, 32, colour, 1.1f);
        }
        // The rune is chosen by i itself and painted last, which tells apart gems of the same
        // colour or cut.
        ink.Rune(64, 66, 34, i, Palette.Cream, colour);
    }));

    /// <summary>
    /// The long side is 130 for each socket and 50 over: 440 for three, 700 for five. With centres
    /// from 90 on and a radius of 50, that leaves 40 free at both ends. Upright swaps the direction
    /// and narrows the short side from 170 to 150, so the centre line moves from 85 to 75.
    /// </summary>
    private static Picture Sockets(int count, SKColor rim, bool upright = false) =>
        Plaque(upright ? 150 : 130 * count + 50, upright ? 130 * count + 50 : 170, Palette.Hex(0x4A3A48), rim, ink =>
    {
        for (int i = 0; i < count; i++)
            ink.Paint(Form.Oval(upright ? 75 : 90 + i * 130, upright ? 90 + i * 130 : 85, 50, 50), Palette.Hex(0x2A2030), new(5, 10, 3, 0));
    });

    /// <summary>
    /// The ultimate displays have five sockets and a gold rim, the others three; portrait ones are
    /// stacked. The key gem_of_fate_socket also stands in Map with an entry of its own, so a change
    /// to one does not reach the other.
    /// </summary>
    public static readonly Dictionary<string, Picture> Interface = new()
    {
        ["gem_of_fate_display"] = Sockets(3, Palette.Brass), ["gem_of_fate_display_ultimate"] = Sockets(5, Palette.Gold),
        ["gem_of_fate_display_portrait"] = Sockets(3, Palette.Brass, true),
        ["gem_of_fate_display_portrait_ultimate"] = Sockets(5, Palette.Gold, true), ["gem_of_fate_display_sockets_only"] = Sockets(3, Palette.Iron),
        ["gem_of_fate_selection_background"] = Plaque(700, 420, Palette.Hex(0x4E3A56), Palette.Gold),
        ["gem_of_fate_selection_glow"] = Shine(240, Palette.Witch),
        ["gem_of_fate_socket"] = Painted(140, ink => Disc(ink, Palette.Hex(0x2A2030), Palette.Brass)),
        ["gem_of_fate_selection_marker"] = Painted(120, ink => ink.Paint(Form.Poly(20, 20, 108, 20, 64, 110), Palette.Gold, Large)),
        ["gem_of_fate_dotted_line"] = new(400, 30, () => Studio.Figure(400, 30, 1, ink =>
        {
            // Thirteen dots, 30 apart, from 18 to 378: they fit the width of 400, and a longer
            // line needs a higher count as well.
            for (int i = 0; i < 13; i++)
                ink.Paint(Form.Oval(18 + i * 30, 15, 8, 7), Palette.Candle, new(2.6f, 3, 0, 0));
        }, 400, 2)),
        ["tutorial_arrow"] = Plain(Sign.Next, 200)
    };

    private static void Scraps(Ink ink, int seed)
    {
        // Places come from the ink's dice; the seed only adds to the angle. The margin of 16 is
        // more than the 13 from a scrap's middle to its corner, so none is cut off at the edge of
        // the 1000 by 600 picture, however it is turned.
        for (int i = 0; i < 70; i++)
            using (ink.Posed(ink.Dice.Range(16, 984), ink.Dice.Range(16, 584), i * 37 + seed))
                ink.Paint(Form.Box(-11, -7, 11, 7, 2), new[] { Palette.Brick, Palette.Candle, Palette.Teal, Palette.Plum, Palette.Leaf }[i % 5],
                    new(2.6f, 3, 0, 0));
    }

    /// <summary>
    /// The background is one of the rooms in Storeys, looked up while this type is initialised.
    /// Renaming that key there would make every table here unusable, not just this one.
    /// </summary>
    public static readonly Dictionary<string, Picture> Victory = new()
    {
        ["background"] = Storeys.All["birthday_rooms04b"].Seen(View.InteractionRoom),
        ["foreground"] = new(LegendRoom.Width, 500, () => Studio.Figure(LegendRoom.Width, 500, 4, ink =>
        {
            // Two heaps whose base is at 500, the lower edge of the picture.
            foreach (float x in new[] { 300f, 1700 })
                using (ink.Posed(0, 0))
                    Setting.Hoard(ink, x, 500, 900);
        }, LegendRoom.Width, 5)),
        ["chest_closed"] = Containers.Of(2, false), ["chest_opened"] = Containers.Of(2, true),
        ["confetti_1"] = new(1000, 600, () => Studio.Figure(1000, 600, 1, ink => Scraps(ink, 1), 1000, 0)),
        ["confetti_2"] = new(1000, 600, () => Studio.Figure(1000, 600, 1, ink => Scraps(ink, 5), 1000, 0))
    };

    /// <summary>
    /// Serves both the large card, 1242 by 1110, and the small tab, 640 by 222. The flag ultimate
    /// changes only colours, sign and the figure's number, never the layout.
    /// </summary>
    private static Picture Mode(bool ultimate, bool tab) =>
        new(tab ? 640 : 1242, tab ? 222 : 1110, () => Studio.Figure(tab ? 640 : 1242, tab ? 222 : 1110, ultimate ? 2 : 1, ink =>
    {
        float w = tab ? 640 : 1242, h = tab ? 222 : 1110;
        ink.Paint(Form.Box(8, 8, w - 8, h - 8, 22), ultimate ? Palette.Gold : Palette.Brass, new(6, 14, 6, 0));
        ink.Paint(Form.Box(34, 34, w - 34, h - 34, 14), ultimate ? Palette.Hex(0x6A2E48) : Palette.Hex(0x3E5A6A), new(5, 0, 0, 0));
        // A tab is finished with its sign; the rays and the large sign are for the card alone.
        if (tab)
        {
            GameIcon.On(ink, ultimate ? Sign.Raid : Sign.Portal, w / 2, h / 2, 150);
            return;
        }
        for (int i = 0; i < 9; i++)
        {
            // Nine rays start 0.70 radians apart and are 0.33 wide, so a little under half the
            // panel is tinted. Their length of 1200 carries them past the farthest corner, some
            // 910 away, and the clip trims them to the inner panel.
            var (s, c) = MathF.SinCos(i * MathF.Tau / 9);
            var (s2, c2) = MathF.SinCos(i * MathF.Tau / 9 + 0.33f);
            using (ink.Within(Form.Box(36, 36, w - 36, h - 36, 14)))
                ink.Fill(Form.Poly(w / 2, h * 0.4f, w / 2 + c * 1200, h * 0.4f + s * 1200, w / 2 + c2 * 1200, h * 0.4f + s2 * 1200),
                    Palette.Fade(ultimate ? Palette.Brick : Palette.Arcane, 0.16f));
        }
        GameIcon.On(ink, ultimate ? Sign.Raid : Sign.Portal, w / 2, h * 0.4f, 470);
    }, tab ? 640 : 1242, 6));

    public static readonly Dictionary<string, Picture> Modes = new()
    {
        ["standard_mode_bg"] = Mode(false, false), ["ultimate_mode_bg"] = Mode(true, false), ["inactive_mode_tab"] = Mode(false, true),
        ["inactive_ultimate_mode_tab"] = Mode(true, true)
    };

    private static Picture Cloth(SKColor cloth) => new(900, 170, () => Studio.Figure(900, 170, 2, ink =>
    {
        // Mirrored about the middle at 450. The tails go first and in a darker shade, so that the
        // band covers their inner ends from 70 to 830 and they seem to hang behind it.
        foreach (int s in new[] { -1, 1 })
            ink.Paint(Form.Poly(450 + s * 340, 36, 450 + s * 440, 36, 450 + s * 400, 92, 450 + s * 440, 156, 450 + s * 340, 156),
                Palette.Shade(cloth, 0.5f), new(5, 12, 4, 0));
        ink.Paint(Form.Box(70, 12, 830, 136, 6), cloth, new(5, 16, 5, 0));
        // Both lines run 14 inside the band, whose edges are at 12 and 136.
        foreach (float y in new[] { 26f, 122 })
            ink.Stroke(Form.Line(80, y, 820, y), 5, Palette.Ochre, 1, 1);
    }, 900, 5))
    { Edges = new(150, 40, 150, 40) };

    private static Picture Antlers(bool ultimate) => new(680, 290, () => Studio.Figure(680, 290, 2, ink =>
    {
        // The horns go before the skull, which then covers their roots.
        foreach (int s in new[] { -1, 1 })
            ink.Horn(Form.Line(340 + s * 90, 230, 340 + s * 260, 200, 340 + s * 280, 60), 40, ultimate ? Palette.Gold : Palette.Bone, 6);
        Setting.Skull(ink, 340, 280, 220);
    }, 680, 6));

    public static readonly Dictionary<string, Picture> Banners = new()
    {
        ["banner"] = Cloth(Palette.Denim), ["banner_ultimate"] = Cloth(Palette.Wine), ["banner_decoration"] = Antlers(false),
        ["banner_decoration_ultimate"] = Antlers(true)
    };

    public static readonly Dictionary<string, Picture> Spoils = new()
    {
        ["reward_background"] = Plaque(360, 460, Palette.Hex(0x5A3E2C), Palette.Gold), ["backpack_icon"] = Plain(Sign.Backpack, 200),
        ["backpack_icon_gold"] = Painted(200, ink =>
    {
        // The same sign as the plain icon, but on a gold-rimmed disc that must be painted before
        // it.
        Disc(ink, Palette.Ochre, Palette.Gold);
        GameIcon.On(ink, Sign.Backpack, 64, 64, 92);
    })
    };

    /// <summary>
    /// The floor debuffs at the end choose their own signs and do not read Curses, so a change to
    /// that array leaves them alone. Doors are taken from Doors.Kinds by key, and a missing key
    /// there stops the type from initialising.
    /// </summary>
    public static readonly Dictionary<string, Picture> Map = new()
    {
        ["corner_piece"] = Painted(160,
            ink => ink.Paint(Form.Blob(4, 4, 4, 4, 122, 8, 122, 8, 84, 50, 50, 84, 8, 122, 8, 122), Palette.Brass, Large)),
        ["bottom_ui_background"] = Plaque(1400, 220, Palette.Hex(0x4A3024), Palette.Brass),
        ["gem_of_fate_plate"] = Plaque(340, 340, Palette.Hex(0x4E3A56), Palette.Gold),
        ["gem_of_fate_plate_chain"] = new(30, 260, () => Studio.Figure(30, 260, 1, ink =>
        {
            // Wide and narrow links alternate, as a chain shows its links from the front and from
            // the side. They are 26 long and 23 apart, so they interlock by 3, and the last one
            // ends at 257 of 260.
            for (int i = 0; i < 11; i++)
                ink.Contour(Form.Oval(15, 14 + i * 23, i % 2 == 0 ? 9 : 4, 13), 5, Palette.Steel);
        }, 30, 2)), ["gem_of_fate_socket"] = Painted(140, ink => Disc(ink, Palette.Hex(0x2A2030), Palette.Brass)),
        ["glow_back"] = Shine(400, Palette.Candle), ["glow_front"] = Painted(400, ink =>
        {
            for (int i = 0; i < 10; i++)
            {
                // A step of 0.63 is close to a tenth of a full turn, so ten sparks close the ring.
                var (s, c) = MathF.SinCos(i * 0.63f);
                ink.Spark(64 + c * 44, 64 + s * 44, 10, Palette.Candle);
            }
        }), ["back"] = Plain(Sign.Back, 160),
        ["locked_background"] = Plaque(420, 560, Palette.Hex(0x4A4450), Palette.Iron, ink => GameIcon.On(ink, Sign.Lock, 210, 280, 220)),
        ["victory_background"] = Plaque(420, 560, Palette.Hex(0x7A5A2E), Palette.Gold, ink => GameIcon.On(ink, Sign.HallOfFame, 210, 280, 260)),
        ["open_door"] = Doors.Kinds["door_closed_half"], ["closed_door"] = Doors.Kinds["door_locked"],
        ["frame"] = new(420, 560, () => Studio.Figure(420, 560, 1, ink =>
        {
            // Paint, cut, then outline: the cut opens the middle and leaves a border 22 wide. An
            // outline drawn before the cut would lose its inner half.
            ink.Paint(Form.Box(6, 6, 414, 554, 16), Palette.Brass, new(4, 12, 5, 0));
            ink.Cut(Form.Box(28, 28, 392, 532, 10));
            ink.Contour(Form.Box(28, 28, 392, 532, 10), 5);
        }, 420, 4)), ["area_info"] = Plaque(420, 130, Palette.Hex(0x6A452C), Palette.Brass),
        ["bar_frame"] = Plaque(600, 70, Palette.Hex(0x3B2620), Palette.Brass), ["skull"] = Plain(Sign.Raid, 160),
        ["victory_skull"] = Painted(160, ink =>
        {
            Disc(ink, Palette.Ochre, Palette.Gold);
            GameIcon.On(ink, Sign.Raid, 64, 64, 80);
        }),
        ["chain"] = new(600, 60, () => Studio.Figure(600, 60, 1, ink =>
        {
            // Links are 46 long and 40 apart. The first starts just before 0 and the last ends at
            // 605, so the chain runs off both sides of the picture.
            for (int i = 0; i < 15; i++)
                ink.Contour(Form.Oval(22 + i * 40, 30, 23, i % 2 == 0 ? 15 : 6), 8, Palette.Steel);
        }, 600, 3)), ["icons_back"] = Plaque(360, 110, Palette.Hex(0x4A3024), Palette.Brass), ["shop_icon"] = Plain(Sign.Dealer, 140),
        ["second_floor_debuff"] = Sticker(Sign.Armour, Palette.Hex(0x7A2E4A), Palette.Bronze), ["third_floor_debuff"] = Sticker(Sign.Damage,
            Palette.Hex(0x7A2E4A), Palette.Silver), ["fourth_floor_debuff"] = Sticker(Sign.Raid, Palette.Hex(0x7A2E4A), Palette.Gold)
    };
}
