/*
 * Paints the dungeon's themes from outside, by night. Outside passes its theme's colours and
 * building to Night, which has Paint lay down the sky, stars and moon before the building and the
 * light of its door go on top. Hills, Pavement, Sconces and Watcher are pieces for whoever paints
 * such a scene, and they rely on the same Door and Foot, so that doors, baskets and lights meet.
 * Scene is the plainer way in, with no sky of its own.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// A theme of the legendary dungeon from outside, by night. All have their door and their two fire baskets in the same places, left of the
/// middle; the game puts the flames in.
/// </summary>
/// <param name="Floors">The colours of its four floors.</param>
/// <param name="Keepsake">Paints one of the small things that it is full of, round 0, 0 and about 140 large.</param>
internal sealed record Entrance(
    string Name, SKColor Horizon, SKColor Glow, uint[] Floors, Action<Ink, LightMap> Building, Action<Ink, int> Keepsake)
{
    public const int Width = 2560, Height = 1440;
    /// <summary>
    /// Door is the middle of the door across, Foot the height at which walls meet the ground.
    /// </summary>
    public const float Door = 800, Foot = 1030;

    /// <summary>
    /// Measured from the door: the baskets hang at 800 - 296 = 504 and at 1096. Sconces and
    /// LightDoor both use these, so the light moves along with the iron.
    /// </summary>
    private const float SconceAside = 296, SconceTop = 690;

    public static readonly Entrance[] All =
    [
        new("treat", Palette.Hex(0xC0708A), Palette.Hex(0xFF8A4A), [0x9A7050, 0x504468, 0xA8742E, 0x8A3E3C], SweetHouse.Paint, SweetHouse.Sweet),
        new("gloria", Palette.Hex(0x9A78A8), Palette.Arcane, [0x9A7A5C, 0x5E8890, 0x706A84, 0x8A4A4C], MountainGates.Mine, Nugget),
        new("wizard", Palette.Hex(0x5A9A98), Palette.Fel, [0x6A5A94, 0x8A6244, 0x4E8060, 0x44548C], WizardsTower.Paint, WizardsTower.Book),
        new("birthday", Palette.Hex(0xC88A6A), Palette.Hex(0xF078D0), [0x5A7080, 0x84508C, 0xA07848, 0x7E3848], PartyPalace.Paint, PartyPalace.Gift)
    ];

    /// <summary>
    /// Each read makes a new picture.
    /// </summary>
    public Picture Outside => Night(Horizon, new(1500, 190), (ink, light) =>
    {
        Building(ink, light);
        LightDoor(light, Glow);
        light.Lamp(Door, 440, 620, Palette.Hex(0x706078), 0.5f);
    });

    public static Picture Scene(SKColor ambient, Action<Ink, LightMap> paint) =>
        new(Width, Height, () => Studio.Background(Width, Height, 11, ambient, paint)) { IsOpaque = true };

    public static Picture Night(SKColor horizon, SKPoint moon, Action<Ink, LightMap> things) =>
        Picture.Scene(new(0, 0, Width, Height), area =>
            Studio.Background(area, 11, Palette.Hex(0x565676), (ink, light) => Paint(ink, light, horizon, moon, things)));

    private static void Paint(Ink ink, LightMap light, SKColor horizon, SKPoint moon, Action<Ink, LightMap> things)
    {
        ink.Above(() =>
        {
            // The strip above the picture ends in the same Night with which the sky below begins,
            // and it overlaps by 1, so that no seam shows. Its stars stop at -14 while the largest
            // is 13, which keeps them off that edge.
            ink.Fill(Form.Box(0, -Picture.Beyond, Width, 1), Palette.Shade(Palette.Night, 0.4f), Palette.Night, new(0, -Picture.Beyond), new(0, 0));
            for (int i = 0; i < 150; i++)
                ink.Spark(ink.Dice.Range(0, Width), ink.Dice.Range(-Picture.Beyond, -14), ink.Dice.Range(4, 13), Palette.Cream);
        });
        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Night, horizon, new(0, 0), new(0, 860));
        for (int i = 0; i < 90; i++)
            ink.Spark(ink.Dice.Range(0, Width), ink.Dice.Range(0, 520), ink.Dice.Range(4, 13), Palette.Cream);
        var disc = Form.Oval(moon.X, moon.Y, 76, 76);
        ink.Paint(disc, Palette.Parchment, new(0, 16, 0, 0));
        ink.Spots(disc, 7, 16, Palette.ParchmentDark);
        light.Lamp(moon.X, moon.Y, 380, Palette.Parchment, 0.36f);
        light.Haze(moon.X, moon.Y, 240, Palette.Moon, 0.16f);
        // Comes after the sky and the moon, so that a building can stand in front of them.
        things(ink, light);
        light.Gloom(1280, 1540, 1500, 0.5f, 0.25f);
        light.Dim(0, 0.45f);
    }

    /// <summary>Two rows of hills, the far one paler.</summary>
    public static void Hills(Ink ink, Tone near)
    {
        // Both rows run 60 past the sides and down to 1100, which is below Foot. Paint the
        // pavement afterwards, to cover their lower edges.
        ink.Paint(Form.Blob(-60, 1100, -60, 1100, -60, 700, 260, 620, 700, 740, 1300, 660, 1700, 560, 2200, 700, 2620, 620, 2620, 1100, 2620, 1100),
            near.Toward(Palette.Dusk, 0.7f), Medium);
        ink.Paint(Form.Blob(-60, 1100, -60, 1100, -60, 860, 400, 820, 1000, 900, 1500, 830, 2000, 880, 2620, 800, 2620, 1100, 2620, 1100), near,
            Large);
    }

    public static void Pavement(Ink ink, Tone stone)
    {
        // The depth of one row of slabs. 4.6 is just under seven rows, 4.62, and the second call
        // starts at exactly 7 * row, so the pattern goes on without a break below the picture.
        const float row = 0.66f;
        var ground = Form.Box(-20, Foot, Width + 20, Height + 20);
        ink.Paint(ground, stone.Darker(0.9f), Large);
        ink.Below(() => ink.Extend(ground, Form.Box(-20, Height, Width + 20, Height + Picture.Beyond + 20), stone.Darker(0.9f)));
        Blocks(ink, At, new(14, 4.6f), new(1, row), _ => stone);
        ink.Below(() => Blocks(ink, (u, v) => At(u, v + 7 * row), new(14, 9 * row - 0.1f), new(1, row), _ => stone));

        // Turns a place on the floor into one in the picture. u = 7 is the middle, and slabs grow
        // towards the viewer: at v = 0 they are 190 wide and the row lies at 1030, at v = 4.6 they
        // are about 392 wide at 1493, past the lower edge. At v = 0 the 14 slabs reach from -50 to
        // 2610, just over the full width.
        static SKPoint At(float u, float v) => new(1280 + (u - 7) * (190 + v * 44), Foot + v * (50 + v * 11));
    }

    public static void Sconces(Ink ink)
    {
        foreach (int side in Sides)
            Sconce(ink, Door + side * SconceAside, SconceTop);
    }

    /// <summary>An iron basket on a wall; x, y is where its flame stands.</summary>
    public static void Sconce(Ink ink, float x, float y)
    {
        using var _ = ink.Posed(x, y);
        ink.Paint(Form.Poly(-12, 40, 12, 40, 7, 170, -7, 170), Palette.Walnut, Medium);
        ink.Metal(Form.Box(-26, 96, 26, 118, 5), Palette.Iron, Medium);
        ink.Metal(Form.Poly(-50, -8, -26, 4, 0, -8, 26, 4, 50, -8, 28, 56, -28, 56), Palette.Iron, Medium);
    }

    /// <summary>
    /// Adds light and paints nothing. The lamps sit 40 above the baskets, where the flames would
    /// be, and the glow from the door falls forward in a beam that widens from 300 at the foot to
    /// 660 at 1400.
    /// </summary>
    public static void LightDoor(LightMap light, SKColor glow)
    {
        foreach (int side in Sides)
            light.Lamp(Door + side * SconceAside, SconceTop - 40, 380, Palette.Hex(0xD88840), 0.6f);
        light.Lamp(Door, Foot - 160, 520, Palette.Shade(glow, 0.8f), 0.6f);
        light.Haze(Door, Foot - 200, 260, glow, 0.4f);
        light.Shaft(Form.Poly(Door - 150, Foot, Door + 150, Foot, Door + 330, 1400, Door - 330, 1400), glow, 0.25f, 34, inAir: false);
    }

    /// <summary>A window in which something is awake.</summary>
    public static void Watcher(Ink ink, float x, float y, float radius, Tone frame, SKColor iris, float lid, float lean)
    {
        // The frame is 1.3 times as large as the eye painted on it, so a radius of 50 leaves a
        // border of 15.
        ink.Paint(Form.Oval(x, y, radius * 1.3f, radius * 1.3f), frame, Large);
        ink.Eye(x, y, radius, iris, frame.Darker(0.6f), lid, lean, 0.2f, 0.4f);
    }

    private static void Nugget(Ink ink, int kind)
    {
        // Odd kinds are gold. Even ones are gems in two colours by turns: 0 and 4 are Arcane, 2
        // and 6 are Witch.
        if (kind % 2 == 0)
            ink.Gem(0, 0, 46, kind % 4 == 0 ? Palette.Arcane : Palette.Witch, 1.35f);
        else
            Rock(ink, Form.Poly(-60, 20, -44, -34, 6, -52, 56, -24, 62, 28, 10, 50), Palette.Gold, 44);
        ink.Spark(-26, -30, 26, Palette.Cream);
    }
}
