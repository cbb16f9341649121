/*
 * Paints a bending passage from back to front: far opening, floor, track and puddles, then the
 * walls bay by bay, the things along them and at last the light. Places are given as x across, y
 * up from the floor and z into the depth, and InGallery bends them and turns them into picture
 * points, so a change there moves nearly everything together. Hazy fades colours with the same z.
 * The Wing decides the shape of the bend and which windows, lamps and track appear.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The passage in which monsters and chests are met.</summary>
internal sealed partial record Vault
{
    /// <summary>
    /// Depth of the far end, half the width, height, distance between ribs, and how far the far end
    /// is shifted to the right.
    /// </summary>
    private const float Far = 17, GalleryHalf = 3.1f, GalleryHigh = 4.3f, Bay = 2.1f, Aside = 6.6f;
    /// <summary>Where the carpenters' way turns: between two planks, for a plank across it would look cut off.</summary>
    private const float Corner = 4.05f;

    /// <summary>A gallery that leads away to the right, so that the way on is seen beside whoever stands in it.</summary>
    public Picture Gallery => Scene((ink, light) =>
    {
        ink.Fill(Form.Box(0, 0, Width, Height), Palette.Shade(Wall, 1.4f));
        var end = InGallery(0, 2, Far);
        using (ink.Posed(end.X, InGallery(0, 0, Far).Y))
            Passage(ink, Wing.Opening(250, 340), new(40, -120), Glow);
        // Here v counts from the far end towards the viewer, so the depth is Far - v, and u is
        // shifted to run evenly to both sides of the middle.
        Paving(ink, (u, v) => InGallery(u - GalleryHalf, 0, Far - v), new(2 * GalleryHalf, Far - Near), (_, v) => Hazy(Ground, Far - v));
        Track(ink);
        Puddles(ink, 734);
        // From far to near, so that nearer walls and ribs cover those behind them. The things
        // below are listed in the same order.
        for (float z = Far; z > Near; z -= Bay)
            GalleryBay(ink, light, z);
        // Counts down as the things come nearer: 2 at depth 11, 1 at 7.4, 0 at 5.6. Their size of
        // 1200 / z grows from about 109 to 214.
        int kind = 2;
        foreach (var (x, z) in new[] { (-2.3f, 11), (Wing == Wing.Carpenters ? 2 : 2.4f, 7.4f), (-2.4f, 5.6f) })
            Thing(ink, light, kind--, InGallery(x, 0, z).X, InGallery(x, 0, z).Y, 1200 / z);
        // The sconces have fixed picture points and do not follow the bend or the constants above.
        Sconce(ink, light, 480, 453, 1.16f);
        Sconce(ink, light, 2104, 459, 1.16f);
        light.Lamp(end.X, end.Y, 560, Palette.Shade(Glow, 0.6f), 0.6f);
        light.Haze(end.X + 30, end.Y, 300, Glow, 0.3f);
    });

    /// <summary>
    /// The share way reaches 1 at Far in each wing, so the end always lies 6.6 to the side. The
    /// carpenters go straight up to Corner and then evenly: z = 10.525 gives 0.5, a shift of 3.3.
    /// For the monks the clamped square makes the product 0 before 3.6, though the other factor is
    /// not clamped.
    /// </summary>
    private SKPoint InGallery(float x, float y, float z)
    {
        // The masons have built a curve, the carpenters a corner, and the monks have changed their minds half way.
        float way = Wing switch
        {
            Wing.Carpenters => Math.Max(0, (z - Corner) / (Far - Corner)),
            Wing.Monks => MathF.Pow(Math.Max(0, (z - 3.6f) / (Far - 3.6f)), 2) * (3 - 2 * (z - 3.6f) / (Far - 3.6f)),
            _ => MathF.Pow((z - Near) / (Far - Near), 2)
        };
        return Eye.At(x + Aside * way, y, z);
    }

    /// <summary>
    /// The share of haze grows evenly with depth, 0.45 half way and 0.9 at the end, so that some of
    /// the colour always remains.
    /// </summary>
    private Tone Hazy(SKColor colour, float z) => Palette.Mix(colour, Palette.Mix(Gloom, Glow, 0.24f), z / Far * 0.9f);

    /// <summary>Both walls from the top of the vault down, and the rib at their near end.</summary>
    private void GalleryBay(Ink ink, LightMap light, float z)
    {
        // The bow is measured in hundredths, so it is divided by 100 before it enters InGallery.
        var bow = Wing.Bow(GalleryHalf * 100, GalleryHigh * 100);
        float round = bow.Length / 100, rib = z - Bay;
        foreach (int side in Sides)
            Clad(ink, (u, v) =>
            {
                // The middle of the bow, 0.5, is its crown; v leads from there down to 0 or 1, the
                // two feet. The lower limit of 1.6 keeps the wall's near edge in front of the eye.
                var point = bow.Along(Math.Clamp(0.5f + side * v / round, 0, 1)).Point;
                return InGallery(point.X / 100, -point.Y / 100, Math.Max(1.6f, z - u));
            }, new(Bay, round / 2), (_, _) => Hazy(Wall, z - 1));
        if (Wing == Wing.Monks)
            SideWindow(ink, light, z - Bay / 2);
        // Ribs nearer than 3 are left out, and their lamp with them: the bay at 4.4 would have its
        // rib at 2.3.
        if (rib < 3)
            return;
        var foot = InGallery(0, 0, rib);
        using (ink.Posed(foot.X, foot.Y, 0, Eye.Scale(rib) / 100))
            Wing.Frame(ink, GalleryHalf * 100 - 36, GalleryHigh * 100 - 36, 36, Hazy(Dressed.Base, rib), Hazy(Timber.Base, rib), 19,
                Stripes is { } dye ? Hazy(dye, rib).Base : null);
        if (Wing == Wing.Carpenters)
            HangingLamp(ink, light, rib);
    }

    /// <summary>In the left wall, between two ribs.</summary>
    private void SideWindow(Ink ink, LightMap light, float z)
    {
        // Windows this close are skipped; z is the middle of the bay, so the nearest one drawn is
        // at 5.45.
        if (z < 4.6f)
            return;
        // Lays a flat arch onto the left wall: its x becomes depth and its y height above a sill
        // at 0.9. Frame and bars divide their widths by z, to shrink with distance.
        var pane = Wing.Bow(0.56f, 1.5f).Warp(p => InGallery(-GalleryHalf + 0.03f, 0.9f - p.Y, z - p.X));
        var opening = Form.Of(pane.Points, true);
        ink.Paint(opening.Grow(60 / z), Hazy(Dressed.Base, z), new(30 / z, 60 / z, 20 / z, 0));
        ink.Paint(opening, Hazy(Palette.Lit(Glow, 0.5f), z * 0.6f), new(30 / z, 0, 0, 0));
        foreach (float y in new[] { 1.35f, 1.85f })
            ink.Stroke(Through(InGallery(-GalleryHalf, y, z + 0.54f), InGallery(-GalleryHalf, y, z - 0.54f)), 30 / z, null, 1, 1);
        ink.Stroke(Through(InGallery(-GalleryHalf, 0.9f, z), InGallery(-GalleryHalf, 2.35f, z)), 30 / z, null, 1, 1);
        var middle = InGallery(-GalleryHalf, 1.7f, z);
        light.Lamp(middle.X, middle.Y, 2600 / z, Palette.Shade(Glow, 0.7f), 0.5f);
        light.Haze(middle.X, middle.Y, 1300 / z, Glow, 0.24f);
    }

    private void HangingLamp(Ink ink, LightMap light, float z)
    {
        var hook = InGallery(-0.9f, GalleryHigh - 0.4f, z);
        // The lamp is drawn about its hook at a scale of 12 / z. Its glass has its middle 105
        // down, and 105 * 12 gives the 1260 by which the light is lowered, so both must change
        // together.
        using (ink.Posed(hook.X, hook.Y, 0, 12 / z))
        {
            ink.Stroke(Form.Line(0, 0, 3, 50), 5, null, 1, 1);
            ink.Paint(Form.Poly(-34, 78, 0, 46, 34, 78), Palette.Brass, Fine);
            ink.Paint(Form.Box(-25, 78, 25, 132, 6), HasTorches ? Palette.Candle : Palette.Lit(Glow), Fine);
            ink.Paint(Form.Box(-32, 130, 32, 142, 3), Palette.Brass, Fine);
            if (HasTorches)
                ink.Flames(0, 130, 28, 46);
        }
        light.Lamp(hook.X, hook.Y + 1260 / z, 2400 / z, Fire, 0.55f);
        light.Haze(hook.X, hook.Y + 1260 / z, 640 / z, HasTorches ? Palette.Candle : Glow, 0.3f);
    }

    private void Track(Ink ink)
    {
        // Boards on boards would not be seen.
        bool isBoardwalk = Wing == Wing.Carpenters && Paving != Claddings.Boards;
        // Null means no carpet: then the loop lays either the boardwalk or, failing that, single
        // sleepers. Monks always get a carpet, dyed from the wall if there is no Runner.
        var carpet = Wing switch
        {
            Wing.Carpenters when isBoardwalk => null,
            Wing.Monks => Runner ?? Palette.Mix(Palette.Wine, Wall, 0.3f),
            _ => Runner
        };
        // Planks of 0.5 leave a gap in each step of 0.62, while carpet strips of 0.64 and more
        // overlap so that no seam shows.
        for (float z = Far; z > Near; z -= 0.62f)
            if (isBoardwalk)
                ink.Paint(Strip(-1.3f, 1.2f, z, 0.5f), Hazy(Timber.Lighter(ink.Dice.Range(0, 0.25f)).Base, z), Fine);
            else if (carpet is { } cloth)
            {
                ink.Fill(Strip(-1.25f, 1.25f, z, 0.64f), Hazy(Palette.Brass, z).Base);
                ink.Fill(Strip(-1.12f, 1.12f, z, 0.66f), Hazy(cloth, z).Base);
                foreach (float x in new[] { -0.7f, 0, 0.7f })
                    ink.Contour(Form.Of([InGallery(x, 0, z), InGallery(x + 0.33f, 0, z - 0.3f), InGallery(x, 0, z - 0.6f),
                        InGallery(x - 0.33f, 0, z - 0.3f)], true), 22 / z, Hazy(Palette.Mix(cloth, Palette.Brass, 0.5f), z).Base);
            }
            else
                ink.Paint(Strip(0.1f, 1.7f, z, 0.2f), Hazy(Palette.Walnut, z), Fine);
        // Rails are only for masons without a carpet, and go over the sleepers. The 31 points lead
        // from 17 to 2, and the rail widens from 3 to 14 on the way.
        foreach (float x in carpet == null && Wing == Wing.Masons ? new[] { 0.35f, 1.45f } : [])
            ink.Paint(Form.Ribbon(Through([.. Enumerable.Range(0, 31).Select(i => InGallery(x, 0.1f, Far - i / 2f))]), t => 3 + 11 * t),
                Palette.Steel, Fine);

        // The corners each pass through InGallery, so a strip follows the bend; depth is measured
        // towards the viewer.
        Form Strip(float left, float right, float z, float depth) =>
            Form.Of([InGallery(left, 0, z), InGallery(right, 0, z), InGallery(right, 0, z - depth), InGallery(left, 0, z - depth)], true);
    }
}
