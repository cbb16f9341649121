/*
 * Paints the front of a besieged fortress in three pieces: the gatehouse between its towers, the
 * lowered bridge and a siege tower. Each method measures everything from the position it is given,
 * so a piece moves as a whole with its arguments. Nothing is remembered between them. Within each,
 * the calls go from back to front, and what is painted later hides what it overlaps.
 */
using static VantorGames.Art.ClassicDungeons.Setting;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>The gate of somebody else's fortress, and what has been rolled up to it.</summary>
internal static partial class Battlegrounds
{
    /// <summary>
    /// The arch and the clip for what is inside it both use these two numbers; if they differed,
    /// the grating would stick out of the arch or stop short of it.
    /// </summary>
    private const float GateHalf = 112, GateHeight = 330;
    private static readonly Tone Timber = Palette.Oak;

    private static void Gatehouse(Ink ink, float x, float foot, Tone stone)
    {
        CutStone.Lay(ink, new(new(x - 190, foot - 420), new(x + 190, foot - 420), new(x + 190, foot), new(x - 190, foot)), stone.Lighter(0.15f),
            Bond.Ashlar, 52);
        for (int i = -2; i <= 2; i++)
            ink.Paint(Form.Box(x + i * 84 - 28, foot - 474, x + i * 84 + 28, foot - 412, 5), stone.Lighter(0.3f), Medium);
        Gate(ink, x, foot, GateHalf, GateHeight, Palette.Hex(0x2E2430), stone.Lighter(0.45f));
        using (ink.Within(CutStone.Opening(x, foot, GateHalf, GateHeight)))
        {
            // Somebody is at home.
            foreach (int side in Sides)
                ink.Eye(x + side * 22, foot - 178, 18, Palette.Ochre, Palette.InkNight, 0.2f);
            // Five bars, 44 apart, end in points 22 above the ground. Each eye, 22 aside and 178
            // up, looks through the middle of a hole: between the bars at 0 and 44, and the
            // crossbars at 144 and 210.
            for (float bar = x - 88; bar < x + 100; bar += 44)
                ink.Paint(Form.Poly(bar - 8, foot - GateHeight, bar + 8, foot - GateHeight, bar + 8, foot - 46, bar, foot - 22, bar - 8, foot - 46),
                    Palette.Iron, Fine);
            for (float y = foot - 276; y < foot - 60; y += 66)
                ink.Paint(Form.Box(x - GateHalf - 10, y - 8, x + GateHalf + 10, y + 8), Palette.Iron, Fine);
        }
        foreach (int side in Sides)
        {
            House.Tower(ink, x + side * 262, foot + 8, 200, 500, stone, null);
            Banner(ink, x + side * 262, foot - 430, 106, 256, Palette.Brick, Sign.Fortress);
        }
    }

    /// <summary>It is down, for there is a mat on it.</summary>
    private static void Drawbridge(Ink ink, float x, float far, float near)
    {
        ink.CastShadow(x, near + 6, 200, 16, 0.5f);
        for (int plank = 0; plank < 6; plank++)
        {
            // Six planks spread from 236 at the far end to 320 at the near one: the last covers 79
            // to 118 there and 107 to 160 here, counted from x.
            float left = x - 118 + plank * 39.4f, widened = x - 160 + plank * 53.4f;
            ink.Board(new(new(left, far), new(left + 39, far), new(widened + 53, near), new(widened, near)),
                Timber.Lighter(plank % 3 * 0.12f), Medium, 3);
        }
        ink.Board(new(new(x - 160, near), new(x + 160, near), new(x + 160, near + 18), new(x - 160, near + 18)), Palette.Walnut, Medium, 2);
        // The mat ends 74 below far whatever the length of the bridge, so near must lie well
        // beyond that.
        ink.Paint(Form.Poly(x - 66, far + 34, x + 66, far + 34, x + 78, far + 74, x - 78, far + 74), Palette.Wine, Medium);
        ink.Stroke(Form.Line(x - 54, far + 54, x + 54, far + 54), 7, Palette.Ochre, 1, 1);
        foreach (int side in Sides)
        {
            var chain = Form.Line(x + side * 132, far - 250, x + side * 154, near - 4);
            // The wide stroke goes first, so 4 of it stay visible on each side of the iron as an
            // edge.
            ink.Stroke(chain, 14, null, 1, 1);
            ink.Stroke(chain, 6, Palette.Iron, 1, 1);
        }
    }

    /// <summary>Three floors on wheels, seen from behind, where one climbs in.</summary>
    private static void SiegeTower(Ink ink, float x, float foot)
    {
        const float half = 122, storey = 160;
        ink.CastShadow(x, foot, half * 1.4f, 26);
        for (int floor = 0; floor < 3; floor++)
        {
            // Floors count from 0 at the bottom: low is 60, 220 and 380 above foot, and the top is
            // at 540.
            float low = foot - 60 - floor * storey;
            ink.Paint(Form.Box(x - half + 10, low - storey, x + half - 10, low), Palette.Hex(0x4E3830), Medium);
            ink.Board(new(new(x - half, low - 62), new(x + half, low - 62), new(x + half, low), new(x - half, low)),
                Timber.Lighter(floor * 0.12f), Medium, 4, 3, 1);
        }
        float top = foot - 60 - 3 * storey;
        foreach (int side in Sides)
            BuildingParts.Beam(ink, x + side * half, foot - 40, x + side * half, top - 30, 13, Palette.Walnut);
        foreach (int side in Sides)
            BuildingParts.Beam(ink, x + side * 30, foot - 20, x + side * 30, top + 10, 7, Palette.Pine);
        for (float rung = foot - 50; rung > top + 20; rung -= 42)
            BuildingParts.Beam(ink, x - 36, rung, x + 36, rung, 6, Palette.Pine);
        foreach (float left in new[] { x - 128, x - 40, x + 48 })
            ink.Board(new(new(left, top - 58), new(left + 80, top - 58), new(left + 80, top + 10), new(left, top + 10)),
                Timber.Lighter(0.3f), Medium, 2);
        foreach (var (aside, floor, cloth) in new[] { (78f, 1, Palette.Ochre), (-78f, 2, Palette.Royal) })
        {
            // This is 32 above the floor, the middle of the rail that is 62 high, so the shield
            // hangs on it: on floor 1 at foot - 252.
            float y = foot - 92 - floor * storey;
            ink.Paint(Form.Oval(x + aside, y, 38, 38), cloth, Medium);
            ink.Rivet(x + aside, y, 12, Palette.Iron);
        }
        foreach (int side in Sides)
        {
            ink.Paint(Form.Oval(x + side * 100, foot - 34, 56, 56), Palette.Walnut, Large);
            ink.Paint(Form.Oval(x + side * 100, foot - 34, 36, 36), Timber.Lighter(0.2f), Medium);
            ink.Rivet(x + side * 100, foot - 34, 13, Palette.Iron);
        }
        House.Flag(ink, x + half, top - 20, 120, Palette.Royal, 0.08f);
    }
}
