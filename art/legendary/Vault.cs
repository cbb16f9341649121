using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// A floor of the legendary dungeon through the hero's eyes, 2560 x 1440. Every view has depth, fire against the cold light of the floor,
/// and something dark close before the eyes. The flames themselves are laid on by the game.
/// </summary>
/// <param name="Glow">What shines on this floor: its crystals, and the far end of every passage.</param>
internal sealed partial record Vault(int Seed, SKColor Wall, SKColor Ground, SKColor Glow, SKColor Ambient)
{
    public const int Width = 2560, Height = 1440;
    public const float LeftDoor = 810, RightDoor = 1750, Sill = 950;
    private const float Back = 6, Near = 2.4f, Half = 4.2f, High = 4.9f, LeftTorch = 440, RightTorch = 2120, TorchFoot = 520;

    public static readonly SKColor Torchlight = Palette.Hex(0xC88420);

    public static readonly Vault[] Mountain =
    [
        new(1, Palette.Hex(0x9A7A5C), Palette.Hex(0x86684E), Palette.Candle, Palette.Hex(0x645A6E))
        {
            Things = [Belongings.Pickaxe, Belongings.Lantern]
        },
        new(2, Palette.Hex(0x5E8890), Palette.Hex(0x4A7480), Palette.Hex(0x9AE0C0), Palette.Hex(0x50607A))
        {
            Things = [Belongings.Anchor, Belongings.Barrel], Flood = Palette.Hex(0x3C8490), Fire = Palette.Hex(0x58A068), Air = Clutter.Drop
        },
        new(3, Palette.Hex(0x706A84), Palette.Hex(0x766C7C), Palette.Arcane, Palette.Hex(0x4E4C6A))
        {
            Things = [Belongings.Bell, Belongings.Pickaxe], Air = Clutter.Twinkle
        },
        new(4, Palette.Hex(0x8A4A4C), Palette.Hex(0x70403E), Palette.Ember, Palette.Hex(0x604A64))
        {
            Things = [ink => GoldHeap(ink, 0, 0, 260), Belongings.Trophy], Fire = Palette.Hex(0xD86420), Air = Clutter.Twinkle
        }
    ];

    private static readonly Perspective Eye = new(1280, 610, 1.75f, 1200);

    public Cladding Walls { get; init; } = Claddings.Hewn;
    public Cladding Paving { get; init; } = Claddings.Hewn;
    public Func<Ink, Vault, SKPoint> Keeper { get; init; } = Doorkeepers.King;
    public Action<Ink, Vault> Fringe { get; init; } = Fringes.Stalactites;
    /// <summary>What stands about. Where a floor has fewer than three kinds, crystals grow.</summary>
    public Action<Ink>[] Things { get; init; } = [];
    /// <summary>Paints one of three kinds of what drifts through the air.</summary>
    public Action<Ink, int, SKColor> Air { get; init; } = Clutter.Crumb;
    /// <summary>The light of its torches.</summary>
    public SKColor Fire { get; init; } = Torchlight;
    /// <summary>Without them, glowing fruit hangs in their places.</summary>
    public bool HasTorches { get; init; } = true;
    /// <summary>Every second stone of its arches.</summary>
    public SKColor? Stripes { get; init; }
    /// <summary>The carpet of its gallery; without one there are rails.</summary>
    public SKColor? Runner { get; init; }
    /// <summary>What stands on the ground.</summary>
    public SKColor? Flood { get; init; }

    public Wing Wing { get; init; }

    public Tone Dressed => Palette.Mix(Wall, Palette.Linen, Stripes == null ? 0.42f : 0.8f);
    private Tone Timber => Palette.Mix(Palette.Walnut, Wall, 0.25f);
    private SKColor Mood => Wing switch
    {
        Wing.Carpenters => Palette.Mix(Ambient, Torchlight, 0.12f),
        Wing.Monks => Palette.Mix(Ambient, Glow, 0.1f),
        _ => Ambient
    };

    /// <summary>Two openings for the pictures of doors, and the keeper between them.</summary>
    public Picture Doors => Scene((ink, light) =>
    {
        Shell(ink, light);
        Doorway(ink, light, LeftDoor, shines: false);
        Doorway(ink, light, RightDoor, shines: false);
        light.Shadow(Form.Box(1410, 400, 1500, 1000), 0.3f, 22);
        var flame = Keeper(ink, this);
        Firelight(light, flame.X, flame.Y - 40, 0.55f, Fire);
        Sconce(ink, light, LeftTorch, TorchFoot);
        Sconce(ink, light, RightTorch, TorchFoot);
    });

    /// <summary>The left two thirds are free for whatever the room is about. The way on is at the right.</summary>
    public Picture SideRoom => Scene((ink, light) =>
    {
        Shell(ink, light);
        Doorway(ink, light, RightDoor + 40, shines: true);
        if (HasLeftTorch)
            Sconce(ink, light, LeftTorch, TorchFoot);
        Sconce(ink, light, RightTorch, TorchFoot);
        light.Lamp(980, 660, 760, Palette.Hex(0x988060), 0.55f);
    });

    /// <summary>In its <see cref="SideRoom"/> too.</summary>
    public bool HasLeftTorch { get; init; }

    /// <summary>A great gate between two banners: where a boss stands, and wherever there is only one way.</summary>
    public Picture Hall => Scene((ink, light) =>
    {
        Shell(ink, light);
        foreach (int side in Sides)
        {
            Ornament(ink, light, 1280 + side * 570, side);
            Thing(ink, light, 1 - side, 1280 + side * 560, 1010, 210);
            Sconce(ink, light, 1280 + side * 840, TorchFoot);
        }
        using (ink.Posed(1280, Sill))
        {
            float high = Wing == Wing.Carpenters ? 650 : 700;
            Passage(ink, Wing.Opening(300, high), new(0, -290), Glow);
            Wing.Frame(ink, 300, high, 92, Dressed, Timber, 19, Stripes);
            ink.Gem(0, -high - 68, 32, Glow, 1.2f);
            Steps(ink, 390, Dressed);
        }
        light.Lamp(1280, 640, 800, Palette.Shade(Glow, 0.7f), 0.5f);
        light.Haze(1280, 660, 380, Glow, 0.35f, 1.2f);
        light.Shaft(Form.Poly(1000, Sill, 1560, Sill, 1800, 1260, 760, 1260), Glow, 0.25f, 30, inAir: false);
    });

    /// <summary>No way on, and a niche in the middle: where something is handed over. Its flames are painted in.</summary>
    public Picture Shrine => Scene((ink, light) =>
    {
        Shell(ink, light);
        foreach (var (x, size) in new[] { (760f, 0.92f), (1800, 0.92f), (1280, 1.08f) })
            using (ink.Posed(x, Sill + 10, 0, size))
            {
                ink.Paint(Opening(), Palette.Mix(Gloom, Wall, 0.3f), Large);
                Arch(ink, DoorHalf, DoorHeight, 56, Dressed, stripes: Stripes);
            }
        Torch(ink, light, LeftTorch, TorchFoot);
        Torch(ink, light, RightTorch, TorchFoot);
    });

    /// <summary>What the master of the floor stands before on his card.</summary>
    public Picture Niche => Picture.Square(640, size => Studio.Background(size, size, Seed, Ambient, (ink, light) =>
    {
        ink.Fill(Form.Box(0, 0, 1000, 1000), Palette.Shade(Wall, 1.4f));
        Walls(ink, (u, v) => new(u * 200, v * 200), new(5, 4.4f), (_, _) => Wall);
        Paving(ink, (u, v) => new(500 + (u - 2.5f) * (200 + v * 50), 860 + v * 80), new(5, 2), (_, _) => Ground);
        using (ink.Posed(500, 860))
        {
            Passage(ink, Opening(320, 740), new(0, -400), Glow);
            Arch(ink, 320, 740, 84, Dressed, stripes: Stripes);
        }
        foreach (int side in Sides)
            Thing(ink, light, side + 1, 500 + side * 400, 940, 220);
        light.Lamp(500, 480, 760, Palette.Shade(Glow, 0.6f), 0.55f);
        light.Haze(500, 480, 420, Glow, 0.4f);
    }, 1000));

    public Picture Mote(int kind) => Picture.Square(64, size => Studio.Figure(size, size, kind, ink => Air(ink, kind, Glow), 64, 0, grain: false));

    public Picture Ripple => new(300, 60, () => Studio.Figure(300, 60, 0, ink =>
    {
        foreach (float size in new[] { 1, 0.6f })
            ink.Contour(Form.Oval(150, 30, 142 * size, 24 * size), 5, Palette.Lit(Flood ?? Glow, 1.4f));
    }, 300, 0, grain: false));

    private Picture Scene(Action<Ink, LightMap> paint) =>
        new(Width, Height, () => Studio.Background(Width, Height, Seed + 100 * (int)Wing, Mood, (ink, light) =>
        {
            paint(ink, light);
            Foreground(ink, light);
        }))
        { IsOpaque = true };
}
