/*
 * Composes the tavern picture from a TavernLook, which holds the seed, the hour, the side and the
 * colours picked by the seed. Of hands Paint to Studio, and Paint sets one bend for all its ink
 * and then calls the parts roughly from back to front, so that later ones cover earlier ones.
 * Chance comes from the Dice of the shared Ink, while lamps and shadows gather in the LightMap.
 * Eye and the room's constants let separately painted parts meet.
 */
namespace VantorGames.Art.Tavern;

/// <summary>The seed decides what hangs, stands and sleeps where; the rest can be set to tell two inns apart at once.</summary>
internal sealed record TavernLook(int Seed, bool Night = true, bool Mirrored = false)
{
    /// <summary>
    /// Picked once, when the record is constructed. A copy made by "with" and a new Seed keeps the
    /// old colours, so build a new look to change them. Seed 7 takes option 2 here, option 3 for
    /// Cloth and option 1 of four for Cat.
    /// </summary>
    public SKColor Plaster { get; init; } = Pick(Seed, Palette.Hex(0xC79C62), Palette.Hex(0xB58F74), Palette.Hex(0x9FA07C), Palette.Hex(0xC08A63),
        Palette.Hex(0x8FA09C));
    /// <summary>Curtains and rug.</summary>
    public SKColor Cloth { get; init; } = Pick(Seed + 1, Palette.Wine, Palette.Fir, Palette.Royal, Palette.Plum, Palette.Teal);
    public SKColor Cat { get; init; } = Pick(Seed + 2, Palette.Pumpkin, Palette.Hex(0x5A5058), Palette.Linen, Palette.Hex(0x9A8F88));

    /// <summary>
    /// The cast to uint keeps the index from going negative: -1 becomes 4294967295, which leaves 0
    /// when divided by 5. An empty list would divide by zero, so pass at least one colour.
    /// </summary>
    private static SKColor Pick(int seed, params ReadOnlySpan<SKColor> options) => options[(int)((uint)seed % options.Length)];
}

/// <summary>A crooked tap-room, 2560 x 1440: bar on the left, window in the middle, fire on the right, open floor in front.</summary>
internal static partial class TavernRoom
{
    /// <summary>
    /// Width is in pixels, the rest in world units: x runs from Left to Right, height from 0 at the
    /// floor up to Ceiling, and depth from Near to Back, so a smaller z is closer to the viewer.
    /// Width must match the 2560 in Of, as mirroring turns about it.
    /// </summary>
    private const float Width = 2560, Left = -5, Right = 5, Ceiling = 4.2f, Back = 7.5f, Near = 2.9f, Panel = 1.15f;
    private static readonly Perspective Eye = new(1240, 600, 1.75f, 1500);
    private static readonly Finish Large = new(7, 14, 4, 0), Medium = new(5, 10, 3, 0), Fine = new(3.6f, 6, 2, 0);

    public static Picture Of(TavernLook look) => Picture.Scene(new(0, 0, 2560, 1440), area =>
        Studio.Background(area, look.Seed, look.Night ? Palette.Hex(0x545080) : Palette.Hex(0x867C74), (ink, light) => Paint(ink, light, look)));

    /// <summary>Nothing in this house is quite straight.</summary>
    private static SKPoint Crooked(SKPoint p) => new(
        p.X + 11 * MathF.Sin(p.Y / 215 + p.X / 800) + 4 * MathF.Sin(p.Y / 71),
        p.Y + 9 * MathF.Sin(p.X / 290 + 1) + 3 * MathF.Sin(p.X / 83 + p.Y / 300));

    private static void Paint(Ink ink, LightMap light, TavernLook look)
    {
        // A mirrored house is lit from the upper left all the same: only its forms change sides.
        if (look.Mirrored)
            light.Mirror(Width);
        // Bends first and mirrors afterwards, so a mirrored room is the exact reflection of the
        // plain one: a point bent to 300 lands on 2260. The bend lasts until Paint returns and
        // holds for every part called below.
        using var _ = ink.Bent(look.Mirrored ? p => new(Width - Crooked(p).X, Crooked(p).Y) : Crooked);
        Floor(ink);
        Walls(ink, look);
        Window(ink, light, look);
        CeilingBeams(ink);
        Shelves(ink);
        Founder(ink, look);
        Fireplace(ink, light, look);
        RightCorner(ink);
        Toilet(ink, light);
        Guests.Barkeeper.Place(ink);
        Bar(ink, light, look.Night);
        Tables(ink, light, look);
        Guests.ShellGamer.Place(ink);
        Guests.CityGuard.Place(ink);
        Larder(ink);
        Chandelier(ink, light, look.Night);
        Foreground(ink, light, look.Night);
        Air(light, look);
    }

    private static void Floor(Ink ink)
    {
        Tone wood = Palette.Hex(0x8C5C38);
        var area = Eye.Flat(Left - 3, Right + 3, 0, Back, Near);
        ink.Paint(area.Form, wood, Finish.Bare);
        ink.Below(() => ink.Extend(area.Form, Eye.Flat(Left - 3, Right + 3, 0, Near + 0.05f, 1).Form, wood));
        const int Planks = 15;
        for (int i = 0; i < Planks; i++)
        {
            // Fifteen planks of about 0.93 share the width from -7 to 7. The joint falls at a
            // random depth between 4 and 6.6, always inside Near and Back, so both boards have
            // some length.
            float x0 = -7 + i * 14f / Planks, x1 = x0 + 14f / Planks, joint = ink.Dice.Range(4, 6.6f);
            var plank = Eye.Flat(x0, x1, 0, Back, Near);
            foreach (var (far, near) in new[] { (Back, joint), (joint, Near) })
            {
                var board = Eye.Flat(x0, x1, 0, far, near);
                float tint = ink.Dice.Around(0, 1);
                // The sign of the tint chooses light or dark and its size the strength: -0.5 gives
                // the dark tone at 0.17.
                ink.Fill(board.Form, Palette.Fade(tint > 0 ? wood.Light : wood.Dark, MathF.Abs(tint) * 0.34f));
                ink.Grain(board.Turned, wood, 4, ink.Dice.Chance(0.25f) ? 1 : 0);
                // The exact comparison holds because the second pair carries Near itself and a
                // joint is at least 4. Only the front board goes on below the picture, with its
                // own tint, so that no change of colour shows at the edge.
                if (near == Near)
                    ink.Below(() => CloseBy.Board(ink, Eye, wood, x0, x1, Near, tint, Palette.Fade(Palette.Ink, 0.85f)));
            }
            ink.AddStroke(Form.Line(plank.A.X, plank.A.Y, plank.D.X, plank.D.Y), 6.5f, 0.35f, 1);
            SKPoint a = Eye.At(x0, 0, joint), b = Eye.At(x1, 0, joint);
            ink.AddStroke(Form.Line(a.X, a.Y, b.X, b.Y), 5, 0.9f, 0.9f);
            ink.FlushStrokes(Palette.Fade(Palette.Ink, 0.85f));
            // The nails sit 12 pixels below the joint, which puts them in the nearer board.
            foreach (float u in new[] { 0.18f, 0.82f })
                ink.Fill(Form.Oval(a.X + (b.X - a.X) * u, a.Y + 12, 4, 3), Palette.Ink);
        }
    }

    private static void Walls(Ink ink, TavernLook look)
    {
        Tone plaster = look.Plaster, oak = Palette.Hex(0x6E4529);
        var back = Eye.Facing(Left, Right, 0, Ceiling, Back);
        ink.Paint(back.Form, plaster, Finish.Bare);
        ink.Paint(Eye.Side(Left, 0, Ceiling, Back, 5.4f).Form, plaster.Darker(0.2f), Finish.Bare);
        ink.Paint(Eye.Side(Right, 0, Ceiling, Back, 5.4f).Form, plaster.Darker(0.45f), Finish.Bare);
        ink.Cuts(new(20, 240, 2540, 740), 46, 46, Palette.Fade(plaster.Dark, 0.32f));
        BareBricks(ink, 1000, 290, plaster);
        BareBricks(ink, 1490, 640, plaster);
        // Panelling below, a rail on top of it.
        for (float x = Left; x < Right - 0.1f; x += 0.5f)
            ink.Board(Eye.Facing(x, x + 0.5f, 0, Panel, Back).Turned, oak, Fine, 3, 1.5f);
        ink.Board(Eye.Side(Left, 0, Panel, Back, 5.4f), oak.Darker(0.2f), Medium, 6);
        ink.Board(Eye.Side(Right, 0, Panel, Back, 5.4f), oak.Darker(0.4f), Medium, 6);
        ink.Board(Eye.Facing(Left, Right, Panel, Panel + 0.13f, Back - 0.05f), oak.Lighter(0.2f), Medium, 3);
        // Posts with braces carry the roof.
        foreach (float x in new[] { Left + 0.15f, -1.25f, 1.35f, Right - 0.15f })
        {
            ink.Board(Eye.Facing(x - 0.16f, x + 0.16f, 0, Ceiling, Back - 0.1f).Turned, oak, Large, 4, 3, 1);
            foreach (int side in Sides)
            {
                // The posts at -4.85 and 4.85 skip the brace on their outer side. It would end
                // 0.78 further out, at 5.63, beyond the side wall at 5.
                if (MathF.Abs(x) > 4 && side == MathF.Sign(x))
                    continue;
                SKPoint a = Eye.At(x + side * 0.12f, 3.15f, Back - 0.1f), m = Eye.At(x + side * 0.3f, 3.62f, Back - 0.1f),
                    b = Eye.At(x + side * 0.78f, Ceiling - 0.1f, Back - 0.1f);
                ink.Paint(Form.Ribbon(Form.Line(a.X, a.Y, m.X, m.Y, b.X, b.Y), _ => 19), oak, Medium);
            }
        }
    }

    /// <summary>A place where the plaster has come off.</summary>
    private static void BareBricks(Ink ink, float x, float y, Tone plaster)
    {
        var hole = Form.Blob(x - 86, y - 20, x - 50, y - 52, x + 10, y - 44, x + 74, y - 58, x + 92, y + 4, x + 40, y + 40, x - 40, y + 48)
            .Wobble(3, 9, 22);
        // This fill serves as the mortar: bricks of 52 by 20 pixels on a grid of 58 by 26 leave 6
        // of it showing between them.
        ink.Fill(hole, Palette.Shade(Palette.Clay, 0.7f));
        using (ink.Within(hole))
            for (int row = -2; row < 3; row++)
                for (int i = -2; i < 3; i++)
                {
                    // Odd rows shift by half a brick. The bit test works for negative rows as
                    // well, where -1 & 1 is 1, while -1 % 2 would give -1 and shift them the other
                    // way.
                    float bx = x + i * 58 + (row & 1) * 29, by = y + row * 26;
                    ink.Fill(Form.Box(bx - 26, by - 10, bx + 26, by + 10, 4).Wobble(row * 7 + i, 1.5f, 18),
                        Palette.Mix(Palette.Clay, Palette.Brick, ink.Dice.Unit()));
                }
        // Drawn after the clip has ended, so the line covers the cut edges of the bricks at its
        // full width.
        ink.Contour(hole, 4, Palette.Fade(plaster.Dark, 0.95f));
    }

    private static void CeilingBeams(Ink ink)
    {
        Tone oak = Palette.Hex(0x5C3924);
        var planks = Eye.Flat(Left, Right, Ceiling, Back, 5).Form;
        ink.Paint(planks, oak.Darker(0.5f), Finish.Bare);
        for (float x = Left; x <= Right; x += 0.9f)
        {
            SKPoint a = Eye.At(x, Ceiling, Back), b = Eye.At(x, Ceiling, 5);
            ink.AddStroke(Form.Line(a.X, a.Y, b.X, b.Y), 6, 0.8f, 0.8f);
        }
        ink.FlushStrokes(Palette.Ink);
        // The far beam comes first so that the near one can overlap it. Larder hangs its goods
        // from the beam at 6.3 and repeats that depth and the 0.38 of its lower edge, so keep them
        // in step.
        foreach (float z in new[] { 7.2f, 6.3f })
        {
            ink.Fill(Eye.Facing(Left - 2, Right + 2, Ceiling - 0.55f, Ceiling - 0.2f, z).Form, Palette.Fade(Palette.Ink, 0.25f));
            ink.Board(Eye.Facing(Left - 2, Right + 2, Ceiling - 0.38f, Ceiling + 0.05f, z), oak, Large, 7, 4, 5);
        }
        // Carries the planks on from depth 5, where the ones in the picture stop. Both ranges must
        // keep meeting there.
        ink.Above(() =>
        {
            ink.Extend(planks, Eye.Flat(Left, Right, Ceiling, 5, 1.5f).Form, oak.Darker(0.5f));
            CloseBy.Ceiling(ink, Eye, Right, Ceiling, 5, oak);
        });
    }

    private static void Larder(Ink ink)
    {
        // Only the height is used, so x can be 0. The 12 pixels up start the goods behind the
        // beam's lower edge, with no gap under it. The x values below are pixels.
        float beam = Eye.At(0, Ceiling - 0.38f, 6.3f).Y - 12;
        foreach (var (x, size, goods) in new[]
        {
            (66f, 150f, Pantry.Sausages), (168f, 172f, Pantry.Ham), (258f, 128f, Pantry.Onions), (1612f, 132f, Pantry.Herbs),
            (2196f, 150f, Pantry.Pan), (2540f, 150f, Pantry.Onions)
        })
            Props.Hanging(ink, x, beam, size, goods);
        ink.Above(() =>
        {
            foreach (var (x, size, goods) in new[]
            {
                (700f, 240f, Pantry.Onions), (1010f, 250f, Pantry.Herbs), (1660f, 260f, Pantry.Ham), (1830f, 230f, Pantry.Sausages),
                (2150f, 240f, Pantry.Herbs)
            })
                Props.Hanging(ink, x, Eye.At(0, Ceiling - 0.38f, 3.3f).Y - 14, size, goods);
        });
    }

    private static void Air(LightMap light, TavernLook look)
    {
        // Where things meet it is dark: below the counter, the mantel, the shelves and along the foot of the wall.
        light.Shadow(Form.Box(0, 776, 940, 812), 0.42f, 10);
        light.Shadow(Form.Box(1580, 640, 2250, 672), 0.4f, 10);
        light.Shadow(Form.Box(270, 556, 930, 586), 0.35f, 10);
        light.Shadow(Form.Box(930, 930, 1600, 972), 0.4f, 14);
        light.Shadow(Form.Box(0, 180, 2560, 226), 0.4f, 16);
        light.Gloom(60, 1440, 900, 0.55f);
        light.Gloom(2560, 1440, 800, 0.5f);
        light.Gloom(1280, -60, 1500, 0.6f, 0.26f);
        light.Gloom(0, 100, 700, 0.45f);
        light.Gloom(2560, 100, 700, 0.4f);
        light.Dim(0.4f, 0.35f);
        if (!look.Night)
            return;
        // The one lamp here that depends on the hour; the shadows and gloom above apply by day as
        // well.
        light.Lamp(560, 600, 760, Palette.Hex(0xB06C3C), 0.62f);
    }
}
