using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>
/// A floor of the legendary dungeon through the hero's eyes, 2560 x 1440. Every view has depth, warm fire against the cold light of the floor,
/// and dark rock close before the eyes.
/// </summary>
/// <param name="Glow">What shines on this floor: its crystals, and the far end of every passage.</param>
internal sealed record Vault(int Seed, SKColor Wall, SKColor Ground, SKColor Glow, SKColor Ambient)
{
    public const int Width = 2560, Height = 1440;
    public const float LeftDoor = 810, RightDoor = 1750, Sill = 950;
    private const float Back = 6, Near = 2.4f, Half = 4.2f, High = 4.9f;

    public static readonly Vault[] Mountain =
    [
        new(1, Palette.Hex(0x9A7A5C), Palette.Hex(0x86684E), Palette.Candle, Palette.Hex(0x645A6E)),
        new(2, Palette.Hex(0x5E8890), Palette.Hex(0x4A7480), Palette.Hex(0x9AE0C0), Palette.Hex(0x50607A)),
        new(3, Palette.Hex(0x706A84), Palette.Hex(0x766C7C), Palette.Arcane, Palette.Hex(0x4E4C6A)),
        new(4, Palette.Hex(0x8A4A4C), Palette.Hex(0x70403E), Palette.Ember, Palette.Hex(0x604A64))
    ];

    private static readonly Perspective Eye = new(1280, 610, 1.75f, 1200);

    public Tone Dressed => Palette.Mix(Wall, Palette.Linen, 0.42f);

    /// <summary>Two openings for the pictures of doors, and the old king between them. His pipe is the middle torch.</summary>
    public Picture Doors => Scene((ink, light) =>
    {
        Shell(ink, light);
        foreach (float x in new[] { LeftDoor, RightDoor })
            Doorway(ink, light, x, isOpen: false);
        King(ink, light, 1280, 526);
        foreach (float x in new[] { 440f, 2120 })
            Torch(ink, light, x, 520);
        light.Lamp(1280, 1080, 900, Palette.Hex(0xA87848), 0.5f, 0.35f);
    });

    /// <summary>Something takes the left two thirds, from the floor to the vault, and brings its own light. The way on is at the right.</summary>
    public Picture Room(Action<Ink, LightMap> subject, bool hasLeftTorch = true) => Scene((ink, light) =>
    {
        Shell(ink, light);
        Doorway(ink, light, RightDoor + 40, isOpen: true);
        if (hasLeftTorch)
            Torch(ink, light, 440, 520);
        Torch(ink, light, 2140, 520);
        subject(ink, light);
    });

    public Picture SideRoom => Room((_, _) => { }, hasLeftTorch: false);
    public Picture Hall => Shrine;
    public Picture Mote(int kind) => Picture.Square(64, size => Studio.Figure(size, kind, ink => ink.Spark(32, 32, 14, Glow), 64, 0));

    /// <summary>No way on, and a niche in the middle: where something is handed over.</summary>
    public Picture Shrine => Scene((ink, light) =>
    {
        Shell(ink, light);
        foreach (var (x, size) in new[] { (760f, 0.92f), (1800, 0.92f), (1280, 1.08f) })
            using (ink.Posed(x, Sill + 10, 0, size))
            {
                ink.Paint(Opening(), Palette.Mix(Gloom, Wall, 0.3f), Large);
                Arch(ink, DoorHalf, DoorHeight, 56, Dressed);
            }
        foreach (float x in new[] { 440f, 2120 })
            Torch(ink, light, x, 520);
    });

    /// <summary>A gallery that bends away to the right, so that the way on is seen beside whoever stands in it.</summary>
    public Picture Gallery => Scene((ink, light) =>
    {
        const float far = 17, half = 3.1f, high = 4.3f;
        SKPoint At(float x, float y, float z) => Eye.At(x + 0.031f * (z - Near) * (z - Near), y, z);
        Tone Hazy(SKColor colour, float z) => Palette.Mix(colour, Palette.Mix(Gloom, Glow, 0.24f), z / far * 0.9f);
        var bow = Bow(half * 100, high * 100);
        float round = bow.Length / 100;

        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Shade(Wall, 1.4f));
        var end = At(0, 2, far);
        using (ink.Posed(end.X, At(0, 0, far).Y))
            Passage(ink, Opening(250, 340), new(40, -120), Glow);
        Blocks(ink, (u, v) => At(u - half, 0, far - v), new(2 * half, far - Near), new(1.1f, 0.6f), v => Hazy(Ground, far - v));
        for (float z = far; z > Near; z -= 0.62f)
            ink.Paint(Form.Of([At(0.1f, 0.03f, z), At(1.7f, 0.03f, z), At(1.7f, 0.03f, z - 0.2f), At(0.1f, 0.03f, z - 0.2f)], true),
                Hazy(Palette.Walnut, z), Fine);
        foreach (float x in new[] { 0.35f, 1.45f })
            ink.Paint(Form.Ribbon(Through([.. Enumerable.Range(0, 30).Select(i => At(x, 0.1f, far - i / 2f))]), t => 3 + 11 * t),
                Palette.Steel, Fine);
        for (float z = far; z > Near; z -= 2.1f)
        {
            float from = z, rib = z - 2.1f, size = Eye.Scale(rib) / 100;
            Blocks(ink, (u, v) =>
            {
                var point = bow.Along(Math.Clamp(u / round, 0, 1)).Point;
                return At(point.X / 100, -point.Y / 100, Math.Max(1.6f, from - v));
            }, new(round, 2.05f), new(0.62f, 0.7f), v => Hazy(Wall, from - v));
            if (rib < 3)
                break;
            var foot = At(0, 0, rib);
            using (ink.Posed(foot.X, foot.Y, 0, size))
                Arch(ink, half * 100 - 36, high * 100 - 36, 36, Hazy(Dressed.Base, rib), 19);
        }
        foreach (var (x, z) in new[] { (-2.9f, 4.2f), (2.9f, 4.4f) })
            Torch(ink, light, At(x, 2.3f, z).X, At(x, 2.3f, z).Y, 5 / z);
        foreach (var (x, z) in new[] { (2.5f, 7.4f), (-2.3f, 11f) })
            Cluster(ink, light, At(x, 0, z).X, At(x, 0, z).Y, 1100 / z, 0, Glow);
        light.Lamp(end.X, end.Y, 560, Palette.Shade(Glow, 0.6f), 0.6f);
        light.Haze(end.X + 30, end.Y, 300, Glow, 0.3f);
        light.Lamp(1200, 1100, 800, Palette.Hex(0xA87848), 0.55f, 0.4f);
    });

    /// <summary>What the master of the floor stands before on his card.</summary>
    public Picture Niche => Picture.Square(640, size => Studio.Background(size, size, Seed, Ambient, (ink, light) =>
    {
        ink.Fill(Form.Box(0, 0, 1000, 1000), Palette.Shade(Wall, 1.4f));
        Blocks(ink, (u, v) => new(u * 200, v * 200), new(5, 4.4f), new(0.9f, 0.5f), _ => Wall);
        Blocks(ink, (u, v) => new(500 + (u - 2.5f) * (200 + v * 50), 860 + v * 80), new(5, 2), new(0.9f, 0.6f), _ => Ground);
        using (ink.Posed(500, 860))
        {
            Passage(ink, Opening(320, 740), new(0, -400), Glow);
            Arch(ink, 320, 740, 84, Dressed);
        }
        foreach (int side in new[] { -1, 1 })
            Cluster(ink, light, 500 + side * 400, 940, 220, -side * 10, Glow);
        light.Lamp(500, 480, 760, Palette.Shade(Glow, 0.6f), 0.55f);
        light.Haze(500, 480, 420, Glow, 0.4f);
    }, 1000));

    private Picture Scene(Action<Ink, LightMap> paint) => new(Width, Height, () => Studio.Background(Width, Height, Seed, Ambient, (ink, light) =>
    {
        paint(ink, light);
        Foreground(ink, light);
    }))
    { IsOpaque = true };

    private void Shell(Ink ink, LightMap light)
    {
        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Shade(Wall, 1.4f));
        Blocks(ink, (u, v) => Eye.At(u - Half, 0, Back - v), new(2 * Half, Back - Near), new(0.95f, 0.5f), _ => Ground);
        Blocks(ink, (u, v) => Eye.At(u - Half, High - v, Back), new(2 * Half, High - 0.1f), new(0.86f, 0.49f), _ => Wall);
        foreach (int side in new[] { -1, 1 })
        {
            Blocks(ink, (u, v) => Eye.At(side * Half, High - v, Back - u), new(Back - Near, High - 0.1f), new(0.7f, 0.49f),
                _ => Palette.Shade(Wall, 0.5f));
            float x = Eye.At(side * Half, 0, Back).X;
            for (int drum = 0; drum < 7; drum++)
                ink.Paint(Form.Box(x - 58, drum * 130, x + 58, drum * 130 + 130, 9), Dressed.Darker(0.35f), Medium);
            foreach (float y in new[] { 290f, 910 })
                ink.Paint(Form.Box(x - 78, y, x + 78, y + (y < 500 ? 44 : 80), 7), Dressed.Darker(0.15f), Medium);
        }
        light.Shadow(Form.Box(440, Sill - 30, 2120, Sill + 50), 0.4f, 26);
        for (int i = 0; i < 12; i++)
            Land.Rock(ink, ink.Dice.Range(380, 2200), ink.Dice.Range(1010, 1200), ink.Dice.Range(24, 56), Wall);
    }

    private void Doorway(Ink ink, LightMap light, float x, bool isOpen)
    {
        light.Shadow(Opening(DoorHalf + 90, DoorHeight + 96).Move(x + 18, Sill + 14), 0.2f, 14);
        using (ink.Posed(x, Sill))
        {
            if (isOpen)
                Passage(ink, Opening(), new(30, -260), Glow);
            else
                ink.Fill(Opening(), Gloom);
            Arch(ink, DoorHalf, DoorHeight, 76, Dressed);
            ink.Gem(0, -DoorHeight - 56, 24, Glow, 1.2f);
            Steps(ink, DoorHalf + 74, Dressed);
        }
        light.Lamp(x, 620, 520, Palette.Hex(0x988060), 0.6f, 1.2f);
        if (!isOpen)
            return;
        light.Haze(x + 24, Sill - 270, 260, Glow, 0.4f, 1.3f);
        light.Shaft(Form.Poly(x - 170, Sill, x + 170, Sill, x + 300, 1240, x - 330, 1240), Glow, 0.3f, 30, inAir: false);
    }

    private void King(Ink ink, LightMap light, float x, float y)
    {
        Tone stone = Palette.Mix(Wall, Dressed.Base, 0.3f), beard = stone.Lighter(0.15f), gilt = stone.Toward(Palette.Brass, 0.4f);
        Finish bold = new(7, 20, 6, 0.4f);
        light.Shadow(Form.Box(x + 130, y - 120, x + 220, y + 480), 0.3f, 22);
        using (ink.Posed(x, y, 0, 0.88f))
        {
            ink.Paint(Form.Box(-160, 400, 160, 520, 8), stone.Darker(0.4f), Large);
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Oval(s * 150, -14, 34, 48), stone.Darker(0.15f), Medium);
            ink.Paint(Form.Blob(-146, -30, -186, 130, -150, 300, -70, 410, 0, 480, 0, 480, 70, 410, 150, 300, 186, 130, 146, -30)
                .Tufts(4, 56, 16, 0, 0.8f), beard, bold);
            ink.Strands(Form.Line(-130, 70, -150, 220, -50, 410), Form.Line(130, 70, 150, 220, 50, 410), 13, 6, beard.Dark);
            foreach (int s in new[] { -1, 1 })
            {
                for (int i = 4; i >= 0; i--)
                    ink.Paint(Form.Oval(s * (118 - i * 4) + i % 2 * 10 - 5, 170 + i * 42, 36 - i * 2, 31), beard, Medium);
                ink.Metal(Form.Box(s * 100 - 30, 356, s * 100 + 30, 392, 8), gilt, Medium);
            }
            ink.Paint(Form.Oval(0, -16, 136, 112, 0.3f), stone, bold);
            foreach (int s in new[] { -1, 1 })
            {
                ink.Eye(s * 62, -30, 31, Palette.Teal, stone, 0.36f, s * 8, 0, 0.25f);
                ink.Paint(Form.Blob(s * 16, -80, s * 60, -100, s * 132, -58, s * 132, -58, s * 60, -66).Tufts(s, 22, 7), beard, Medium);
            }
            ink.Paint(Form.Blob(-158, -112, -158, -112, -124, -214, 0, -272, 124, -214, 158, -112, 158, -112), stone.Darker(0.25f), bold);
            ink.Metal(Form.Poly(-168, -100, -176, -206, -112, -158, -66, -232, -34, -166, 0, -262, 34, -166, 66, -232, 112, -158, 176, -206,
                168, -100), gilt, Large);
            for (int i = -1; i <= 1; i++)
                ink.Gem(i * 96, -132, i == 0 ? 24 : 15, i == 0 ? Glow : stone.Light);
            ink.Paint(Form.Blob(-40, 92, 0, 96, 40, 92, 24, 132, -24, 132), Gloom, Medium);
            ink.Paint(Form.Ribbon(Form.Line(6, 112, 26, 200, 70, 256, 120, 240), t => 9 + 9 * t), Palette.Bog, Medium);
            foreach (int s in new[] { -1, 1 })
                ink.Paint(Form.Blob(0, 50, s * 70, 42, s * 130, 70, s * 196, 44, s * 196, 44, s * 150, 118, s * 60, 112), beard, Large);
            ink.Paint(Form.Blob(-20, -50, 20, -50, 36, 4, 58, 44, 0, 80, -58, 44, -36, 4), stone.Toward(Palette.Rose, 0.25f), Large);
            ink.Flames(126, 192, 70, 112);
            ink.Paint(Form.Blob(78, 186, 78, 186, 174, 186, 174, 186, 168, 250, 126, 282, 84, 250), Palette.Walnut, Large);
            ink.Paint(Form.Box(72, 178, 180, 200, 7), Palette.Brass, Medium);
        }
        Firelight(light, x + 110, y + 124, 0.55f);
    }

    private void Foreground(Ink ink, LightMap light)
    {
        Tone dark = Palette.Mix(Wall, Gloom, 0.62f);
        List<float> roof = [-20, -20, Width + 20, -20];
        for (float x = Width + 20; x > -120; x -= ink.Dice.Range(70, 130))
        {
            float edge = 96 + 330 * MathF.Pow(MathF.Abs(x - 1280) / 1280, 3);
            roof.AddRange([x, edge + ink.Dice.Range(-20, 10), x - 26, edge + ink.Dice.Range(20, 110), x - 56, edge]);
        }
        Rock(ink, Form.Poly([.. roof]), dark);
        foreach (int side in new[] { -1, 1 })
        {
            if (side > 0)
                Cluster(ink, light, 2230, 230, 140, 214, Glow);
            Cluster(ink, light, 1280 + side * 960, 1090, 190 - side * 20, -side * 16, Glow);
            var rock = Form.Poly(-20, 760, 120, 820, 200, 1010, 330, 1070, 430, 1090, 520, 1230, 680, 1330, 740, 1460, -20, 1460);
            Rock(ink, side < 0 ? rock : rock.Mirror(1280), dark);
        }
        light.Gloom(1280, 1520, 1300, 0.5f, 0.28f);
        light.Gloom(1280, 0, 1300, 0.45f, 0.26f);
    }
}
