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
    public const int PortalX = 2110, PortalY = 1004;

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
        ["trees_and_crates"] = new(At(0, 1040, 560, 1480), Street.Crates),
        ["lamp"] = new(At(1450, 800, 1520, 1060), Street.Lamp)
    };

    /// <summary>What burns outside at night, and how far it is seen.</summary>
    private static readonly (float X, float Y, float Radius)[] Lanterns =
    [
        (796, 800, 210), (1000, 738, 130), (532, 780, 130), (1176, 756, 130), (1548, 746, 130), (1292, 820, 150), (1485, 870, 210),
        (1508, 1060, 150), (760, 1090, 130), (438, 990, 120), (2198, 1168, 190), (1930, 1020, 180), (1862, 480, 150),
        (2206, 480, 150), (1296, 540, 170), (1840, 850, 210)
    ];

    public static SKColor Ambient(Hour hour) =>
        hour.Night ? LightMap.Moonlight : hour.Winter ? Palette.Hex(0x888A96) : Palette.Hex(0x8A8276);

    public static Picture Backdrop(Hour hour) => Picture.Scene(At(0, 0, Width, Height), area =>
        Studio.Background(area, 3, Ambient(hour), (ink, light) =>
        {
            Surroundings.Paint(ink, hour);
            Air(light, hour);
        }));

    public static SKImage Render(Piece piece, Hour hour)
    {
        IReadOnlyList<Form> lights = [];
        return Studio.Layer(piece.Area, piece.Area.Left + 7, Ambient(hour), ink =>
        {
            piece.Paint(ink, hour);
            lights = ink.Lights;
        }, light =>
        {
            Air(light, hour);
            if (hour.Night)
                light.Shine(lights);
        });
    }

    private static void Air(LightMap light, Hour hour)
    {
        light.Dim(0, 0.4f);
        if (hour.Night)
        {
            light.Lamp(1010, 170, 1500, Palette.Hex(0x484E84), 0.4f);
            light.Haze(1010, 170, 760, Palette.Hex(0x6878C0), 0.3f);
            light.Haze(1280, 560, 1800, Palette.Hex(0x6A5088), 0.3f, 0.2f);
            foreach (var (x, y, radius) in Lanterns)
                light.Lamp(x, y, radius, Palette.Hex(0xD89050), 0.7f);
            light.Lamp(PortalX, PortalY - 130, 240, Palette.Hex(0x8070E0), 0.8f);
            light.Gloom(0, 1440, 900, 0.4f);
            light.Gloom(2560, 1440, 900, 0.4f);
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
