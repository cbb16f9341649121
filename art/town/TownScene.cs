namespace VantorGames.Art.Town;

/// <summary>What the sky says.</summary>
internal readonly record struct Hour(bool Night, bool Winter);

/// <summary>A part of the town that is a picture of its own: where it lies in the scene of 2560 x 1440, and its painter.</summary>
internal sealed record Piece(SKRectI Area, Action<Ink, Hour> Paint);

/// <summary>The hub: a crooked market town by day, by night and in winter. What matters stands between x 300 and 2260.</summary>
internal static class TownScene
{
    public const int Width = 2560, Height = 1440;
    /// <summary>The foot of the portal, whatever event it leads to.</summary>
    public const int PortalX = 2110, PortalY = 1064;

    private static SKRectI At(int left, int top, int right, int bottom) => new(left, top, right, bottom);

    public static SKRectI PortalArea => At(PortalX - 164, PortalY - 380, PortalX + 166, PortalY + 50);

    /// <summary>From the back to the front.</summary>
    public static readonly IReadOnlyDictionary<string, Piece> Pieces = new Dictionary<string, Piece>
    {
        ["fortress"] = new(At(330, 80, 970, 680), Surroundings.Fortress),
        ["dungeon"] = new(At(1660, 130, 2560, 680), Surroundings.Dungeon),
        ["city_wall"] = new(At(770, 310, 1790, 700), Buildings.CityWall),
        ["hof"] = new(At(1040, 180, 1560, 670), Buildings.HallOfFame),
        ["city_wall_overlay"] = new(At(1060, 560, 1530, 700), Buildings.WallFlowers),
        ["guild"] = new(At(230, 330, 700, 870), Buildings.Guild),
        ["weapon_shop"] = new(At(920, 430, 1380, 860), Buildings.WeaponShop),
        ["magic_shop"] = new(At(1340, 300, 1670, 870), Buildings.MagicShop),
        ["blacksmith"] = new(At(1220, 560, 1450, 890), Buildings.Blacksmith),
        ["arena"] = new(At(1550, 506, 2170, 940), Buildings.Arena),
        ["tavern"] = new(At(500, 330, 1150, 950), Buildings.Tavern),
        ["portal"] = new(PortalArea, Street.Portal),
        ["witch"] = new(At(220, 760, 570, 1220), Buildings.Witch),
        ["well"] = new(At(1160, 790, 1440, 1070), Street.Well),
        ["stables"] = new(At(460, 820, 1040, 1240), Buildings.Stables),
        ["pets"] = new(At(900, 980, 1170, 1240), Street.Nest),
        ["todo_display"] = new(At(1230, 1040, 1470, 1260), Street.Notices),
        ["waggon"] = new(At(1430, 900, 1850, 1250), Street.Waggon),
        ["dealer"] = new(At(1874, 1056, 2234, 1426), Street.Stall),
        ["golden_frame_guy"] = new(At(1620, 1106, 1870, 1436), Street.FrameSeller),
        ["trees_and_crates"] = new(At(0, 1040, 560, 1440), Street.Crates),
        ["lamp"] = new(At(1450, 800, 1520, 1060), Street.Lamp)
    };

    public static SKColor Ambient(Hour hour) => hour.Night ? Palette.Hex(0x55548C) : hour.Winter ? Palette.Hex(0x888A96) : Palette.Hex(0x8A8276);

    public static SKImage Backdrop(Hour hour) =>
        Studio.Background(Width, Height, 3, Ambient(hour), (ink, light) =>
        {
            Surroundings.Paint(ink, hour);
            Air(light, hour);
        });

    public static SKImage Render(Piece piece, Hour hour) =>
        Studio.Layer(piece.Area, piece.Area.Left + 7, Ambient(hour), ink => piece.Paint(ink, hour), light => Air(light, hour));

    private static void Air(LightMap light, Hour hour)
    {
        if (hour.Night)
        {
            foreach (var (x, y, r) in new[] { (800f, 700f, 430f), (480f, 700f, 330f), (1130f, 740f, 330f), (1330f, 800f, 260f), (1500f, 660f, 330f),
                (1860f, 760f, 420f), (2030f, 520f, 300f), (730f, 1080f, 330f), (1650f, 1080f, 340f),
                (400f, 1000f, 300f), (2050f, 1266f, 320f), (1485f, 880f, 300f), (1290f, 500f, 300f) })
                light.Lamp(x, y, r, Palette.Hex(0xD89050), 0.72f);
            light.Lamp(PortalX, PortalY - 130, 240, Palette.Hex(0x8070E0), 0.8f);
            light.Gloom(0, 1440, 900, 0.45f);
            light.Gloom(2560, 1440, 900, 0.45f);
            return;
        }
        var sun = hour.Winter ? Palette.Hex(0xA8A4A0) : Palette.Hex(0xB89A68);
        light.Lamp(760, 60, 1700, sun, 0.5f);
        light.Lamp(1300, 980, 900, hour.Winter ? Palette.Hex(0x8A8C98) : Palette.Hex(0x9C8058), 0.34f, 0.5f);
        light.Gloom(200, 1520, 760, 0.5f);
        light.Gloom(2400, 1520, 760, 0.5f);
        light.Gloom(1280, 1580, 1500, 0.3f, 0.3f);
    }
}
