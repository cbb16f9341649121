using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>What all rooms of a floor have in common, and its gallery.</summary>
internal sealed partial record Vault
{
    private const float Far = 17, GalleryHalf = 3.1f, GalleryHigh = 4.3f, Bay = 2.1f;

    /// <summary>A gallery that bends away to the right, so that the way on is seen beside whoever stands in it.</summary>
    public Picture Gallery => Scene((ink, light) =>
    {
        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Shade(Wall, 1.4f));
        var end = InGallery(0, 2, Far);
        using (ink.Posed(end.X, InGallery(0, 0, Far).Y))
            Passage(ink, Opening(250, 340), new(40, -120), Glow);
        Paving(ink, (u, v) => InGallery(u - GalleryHalf, 0, Far - v), new(2 * GalleryHalf, Far - Near), (_, v) => Hazy(Ground, Far - v));
        Track(ink);
        Puddles(ink, 760);
        for (float z = Far; z > Near; z -= Bay)
            GalleryBay(ink, z);
        int kind = 0;
        foreach (var (x, z) in new[] { (-2.3f, 11f), (2.4f, 7.4f), (-2.4f, 5.6f) })
            Thing(ink, light, kind++, InGallery(x, 0, z).X, InGallery(x, 0, z).Y, 1200 / z);
        Sconce(ink, light, 480, 453, 1.16f);
        Sconce(ink, light, 2104, 459, 1.16f);
        light.Lamp(end.X, end.Y, 560, Palette.Shade(Glow, 0.6f), 0.6f);
        light.Haze(end.X + 30, end.Y, 300, Glow, 0.3f);
    });

    private static SKPoint InGallery(float x, float y, float z) => Eye.At(x + 0.031f * (z - Near) * (z - Near), y, z);

    private Tone Hazy(SKColor colour, float z) => Palette.Mix(colour, Palette.Mix(Gloom, Glow, 0.24f), z / Far * 0.9f);

    /// <summary>Both walls from the top of the vault down, and the rib at their near end.</summary>
    private void GalleryBay(Ink ink, float z)
    {
        var bow = Bow(GalleryHalf * 100, GalleryHigh * 100);
        float round = bow.Length / 100, rib = z - Bay;
        foreach (int side in new[] { -1, 1 })
            Walls(ink, (u, v) =>
            {
                var point = bow.Along(Math.Clamp(0.5f + side * v / round, 0, 1)).Point;
                return InGallery(point.X / 100, -point.Y / 100, Math.Max(1.6f, z - u));
            }, new(Bay, round / 2), (_, _) => Hazy(Wall, z - 1));
        if (rib < 3)
            return;
        var foot = InGallery(0, 0, rib);
        using (ink.Posed(foot.X, foot.Y, 0, Eye.Scale(rib) / 100))
            Arch(ink, GalleryHalf * 100 - 36, GalleryHigh * 100 - 36, 36, Hazy(Dressed.Base, rib), 19,
                Stripes is { } dye ? Hazy(dye, rib).Base : null);
    }

    private void Track(Ink ink)
    {
        for (float z = Far; z > Near; z -= 0.62f)
            if (Runner is { } carpet)
            {
                ink.Fill(Strip(-1.25f, 1.25f, z, 0.64f), Hazy(Palette.Brass, z).Base);
                ink.Fill(Strip(-1.12f, 1.12f, z, 0.66f), Hazy(carpet, z).Base);
                foreach (float x in new[] { -0.7f, 0, 0.7f })
                    ink.Contour(Form.Of([InGallery(x, 0, z), InGallery(x + 0.33f, 0, z - 0.3f), InGallery(x, 0, z - 0.6f), InGallery(x - 0.33f,
                        0, z - 0.3f)], true),
                        22 / z, Hazy(Palette.Mix(carpet, Palette.Brass, 0.5f), z).Base);
            }
            else
                ink.Paint(Strip(0.1f, 1.7f, z, 0.2f), Hazy(Palette.Walnut, z), Fine);
        foreach (float x in Runner == null ? new[] { 0.35f, 1.45f } : [])
            ink.Paint(Form.Ribbon(Through([.. Enumerable.Range(0, 30).Select(i => InGallery(x, 0.1f, Far - i / 2f))]), t => 3 + 11 * t),
                Palette.Steel, Fine);

        static Form Strip(float left, float right, float z, float depth) =>
            Form.Of([InGallery(left, 0, z), InGallery(right, 0, z), InGallery(right, 0, z - depth), InGallery(left, 0, z - depth)], true);
    }

    private void Puddles(Ink ink, float top)
    {
        if (Flood is not { } flood)
            return;
        ink.Fill(Form.Box(0, top, Width, Height), Palette.Fade(flood, 0.55f), Palette.Fade(flood, 0.9f), new(0, top), new(0, top + 240));
        for (int i = 0; i < 60; i++)
        {
            float x = ink.Dice.Range(200, 2300), y = ink.Dice.Range(top + 14, 1300), half = ink.Dice.Range(0.06f, 0.2f) * (y - 600);
            ink.Stroke(Form.Line(x - half, y, x, y + 4, x + half, y), 6, Palette.Fade(Palette.Lit(flood, 1.6f), 0.6f));
        }
    }

    private void Shell(Ink ink, LightMap light)
    {
        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Shade(Wall, 1.4f));
        Paving(ink, (u, v) => Eye.At(u - Half, 0, Back - v), new(2 * Half, Back - Near), (_, _) => Ground);
        Puddles(ink, Sill);
        Walls(ink, (u, v) => Eye.At(u - Half, High - v, Back), new(2 * Half, High - 0.1f), (_, _) => Wall);
        foreach (int side in new[] { -1, 1 })
        {
            Walls(ink, (u, v) => Eye.At(side * Half, High - v, Back - u), new(Back - Near, High - 0.1f), (_, _) => Palette.Shade(Wall, 0.5f));
            float x = Eye.At(side * Half, 0, Back).X;
            for (int drum = 0; drum < 7; drum++)
                ink.Paint(Form.Box(x - 58, drum * 130, x + 58, drum * 130 + 130, 9),
                    (drum % 2 == 0 ? Stripes : null) ?? Dressed.Darker(0.35f), Medium);
            foreach (float y in new[] { 290f, 910 })
                ink.Paint(Form.Box(x - 78, y, x + 78, y + (y < 500 ? 44 : 80), 7), Dressed.Darker(0.15f), Medium);
        }
        light.Shadow(Form.Box(440, Sill - 30, 2120, Sill + 50), 0.4f, 26);
        for (int i = 0; i < 10; i++)
            Land.Rock(ink, ink.Dice.Range(380, 2200), ink.Dice.Range(1010, 1200), ink.Dice.Range(24, 56), Wall);
    }

    /// <param name="shines">Else its far end only glimmers, for a door will hang before it.</param>
    private void Doorway(Ink ink, LightMap light, float x, bool shines)
    {
        light.Shadow(Opening(DoorHalf + 90, DoorHeight + 96).Move(x + 18, Sill + 14), 0.2f, 14);
        using (ink.Posed(x, Sill))
        {
            Passage(ink, Opening(), new(shines ? 30 : 0, -260), shines ? Glow : Palette.Mix(Gloom, Glow, 0.45f));
            Arch(ink, DoorHalf, DoorHeight, 76, Dressed, stripes: Stripes);
            ink.Gem(0, -DoorHeight - 56, 24, Glow, 1.2f);
            Steps(ink, DoorHalf + 74, Dressed);
        }
        light.Lamp(x, 620, 520, Palette.Hex(0x988060), 0.6f, 1.2f);
        if (!shines)
            return;
        light.Haze(x + 24, Sill - 270, 260, Glow, 0.4f, 1.3f);
        light.Shaft(Form.Poly(x - 170, Sill, x + 170, Sill, x + 300, 1240, x - 330, 1240), Glow, 0.3f, 30, inAir: false);
    }

    private void Banner(Ink ink, float x, int side)
    {
        using var _ = ink.Posed(x, 250, 0, side, 1);
        var cloth = Form.Poly(-96, 0, 96, 0, 96, 440, 50, 410, 40, 460, 0, 400, -96, 480);
        ink.Drape(cloth, Runner ?? Palette.Wine, Form.Line(-70, 0, -76, 440), Form.Line(70, 0, 74, 410), 4, Large);
        ink.Contour(cloth.Grow(-16), 5, Palette.Brass);
        Setting.Skull(ink, 0, 250, 110);
        ink.Metal(Form.Box(-124, -14, 124, 8, 8), Palette.Brass, Medium);
    }

    private void Sconce(Ink ink, LightMap light, float x, float y, float size = 1)
    {
        if (HasTorches)
            Basket(ink, x, y, size);
        else
        {
            ink.Limb(Palette.Leaf, 9, 6, 0, x - 30, 100, x + 20, y - 220, x, y - 90);
            ink.Paint(Form.Oval(x, y - 40, 44, 56), Palette.Lit(Glow), Medium);
            ink.Paint(Form.Oval(x, y - 90, 40, 17).Tufts(1, 22, 12, 0, 1), Palette.Leaf, Medium);
        }
        Firelight(light, x, y - 50 * size, size, Fire);
    }

    private void Thing(Ink ink, LightMap light, int kind, float x, float y, float size)
    {
        if (kind >= Things.Length)
        {
            Cluster(ink, light, x, y, size, (1280 - x) / 70, Glow);
            return;
        }
        using (ink.Posed(x, y, 0, size / 200))
        {
            ink.CastShadow(6, 0, 110, 16);
            Things[kind](ink);
        }
        light.Lamp(x, y - size / 2, size * 1.3f, Palette.Hex(0x786450), 0.45f);
    }

    private void Foreground(Ink ink, LightMap light)
    {
        Fringe(ink, this);
        Thing(ink, light, 1, 410, 1116, 230);
        Thing(ink, light, 2, 2150, 1112, 210);
        light.Lamp(1240, 1090, 860, Palette.Hex(0xA87848), 0.5f, 0.36f);
        light.Gloom(1280, 1520, 1300, 0.5f, 0.28f);
        light.Gloom(1280, 0, 1500, 0.6f, 0.26f);
        light.Gloom(130, 760, 420, 0.5f, 2.2f);
        light.Gloom(Width - 130, 760, 420, 0.5f, 2.2f);
    }
}
