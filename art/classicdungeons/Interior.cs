/*
 * Paints the shell of a room on a scene 2560 wide, with the back wall meeting the floor at 960.
 * Paint lays wall, floor, passage and corners in that order, each over the last; PaintForeground
 * adds the dark frame that goes over whatever stands in the room, and Air puts shadows and lamps
 * into the light map. The passage, the floor and the corners share one perspective, given by
 * Receded, SizeAt and the vanishing point, which moves with the exit. Left and right exits mirror
 * each other through Side.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.ClassicDungeons;

/// <summary>On which side a passage leads out of a room.</summary>
internal enum Exit { Left = -1, None = 0, Right = 1 }

/// <summary>The shell of a dungeon room: a passage into the depth on one side, a corner on the other, and a dark frame in front.</summary>
/// <param name="Bond">How its walls are laid; a cave has none.</param>
/// <param name="Beyond">The light at the end of the passage.</param>
internal sealed partial record Interior(Bond? Bond, SKColor Stone, SKColor Floor, SKColor Beyond, Exit Exit)
{
    private const float Middle = 1280, Foot = 960, Horizon = 640, MouthHalf = 230, MouthHeight = 660;
    private const int Bays = 5;

    /// <summary>How far the things in the room make way for the passage.</summary>
    public float Shift => -250 * (int)Exit;

    /// <summary>
    /// Without an exit this is 1, so code that belongs to the passage has to ask for Exit itself.
    /// </summary>
    private int Side => Exit == Exit.Left ? -1 : 1;
    private float Mouth => Middle + Side * 580;
    /// <summary>
    /// 1720 for an exit on the right, 840 on the left and the middle, 1280, without one. It lies
    /// between the middle and the mouth, so the passage is seen a little from the side.
    /// </summary>
    private float Vanishing => Middle + (int)Exit * 440;

    /// <summary>
    /// Moves a point by at most 9 across and 8 up or down, in long waves. The shift depends on the
    /// point alone, so shapes that share a point still meet there.
    /// </summary>
    public static SKPoint Bend(SKPoint p) => new(p.X + 9 * MathF.Sin(p.Y / 215 + p.X / 800), p.Y + 8 * MathF.Sin(p.X / 290 + 1));

    public void Paint(Ink ink)
    {
        if (Bond is { } bond)
            CutStone.Lay(ink, new(new(-30, -30), new(2590, -30), new(2590, Foot), new(-30, Foot)), Stone, bond, Course(bond));
        else
            CaveRock.Wall(ink, Stone, Foot);
        PaintFloor(ink);
        if (Exit != Exit.None)
            PaintPassage(ink);
        // The corner opposite the passage; a room without an exit gets the other one as well.
        PaintCorner(ink, -Side);
        if (Exit == Exit.None)
            PaintCorner(ink, Side);
    }

    public void PaintForeground(Ink ink)
    {
        Tone dark = Palette.Mix(Palette.Shade(Stone), Palette.InkNight, 0.55f);
        if (Bond is { } bond)
        {
            // The pillar stands on the side of the passage. On the left inner is the greater of
            // the two, which is why the box below sorts them.
            float inner = Middle + Side * 990, outer = Middle + Side * 1320;
            CutStone.Lay(ink, new(new(inner, -30), new(outer, -30), new(outer, 1470), new(inner, 1470)), dark, bond, Course(bond) * 1.7f);
            ink.Paint(Form.Box(Math.Min(inner, outer) - 40, 1290, Math.Max(inner, outer) + 40, 1480, 14), dark.Lighter(0.1f), Large);
            if (bond == Scenery.Bond.Banded)
                foreach (var (top, foot, tone) in new[] { (-40f, 66f, dark.Darker(0.4f)), (66, 96, dark) })
                    ink.Paint(Form.Poly(-40, top, 2600, top, 2600, foot + Side * 26, -40, foot - Side * 26), tone, Large);
            else
                using (ink.Posed(Middle, 520, 0, 1, 0.5f))
                    CutStone.Arch(ink, Side * -260, 0, 1250, 420, dark.Darker(0.4f), 17);
        }
        else
            CaveRock.Fringe(ink, dark);
        // On the side away from the pillar, smaller towards the middle of the scene.
        foreach (var (aside, size) in new[] { (1180f, 400f), (930f, 230f), (760f, 120f) })
            Land.Rock(ink, Middle - Side * aside, 1480, size, dark);
    }

    public void Air(LightMap light)
    {
        light.Shadow(Form.Box(0, Foot - 10, 2560, Foot + 34), 0.25f, 14);
        light.Lamp(Middle, 1180, 1000, Palette.Mix(Beyond, Palette.Plaster, 0.6f), 0.3f, 0.4f);
        foreach (float x in new[] { 0f, 2560 })
        {
            light.Gloom(x, 1440, 800);
            light.Gloom(x, 0, 800);
        }
        // What follows lights the passage, and there is none without an exit.
        if (Exit == Exit.None)
            return;
        var end = Receded(new(Mouth, 700), Bays);
        light.Lamp(end.X, end.Y, 420, Beyond, 0.8f);
        light.Haze(end.X, end.Y, 260, Beyond, 0.25f);
        // Light falls out of the mouth onto the floor, spreading from 170 to 420 on either side
        // and leaning 200 towards the middle of the room.
        light.Shaft(Form.Poly(Mouth - 170, Foot, Mouth + 170, Foot, Mouth - Side * 200 + 420, 1300, Mouth - Side * 200 - 420, 1300), Beyond, 0.3f, 24,
            inAir: false);
    }

    /// <summary>
    /// The height of one course on the back wall. Nearer masonry multiplies it: 1.18 in the
    /// corners, 1.7 in the foreground.
    /// </summary>
    private static float Course(Bond bond) => bond switch { Scenery.Bond.Brick => 46, Scenery.Bond.Giant => 160, _ => 84 };

    /// <summary>
    /// 1 on the back wall, about 0.36 at bay 5, and more than 1 for negative bays, which lie before
    /// the wall. A bay has to stay above -2.7, since the divisor reaches 0 near -2.78.
    /// </summary>
    private static float SizeAt(float bay) => 1 / (1 + 0.36f * bay);

    /// <summary>Where a point of the back wall appears so many bays behind it, or before it.</summary>
    private SKPoint Receded(SKPoint p, float bay) => new(Vanishing + (p.X - Vanishing) * SizeAt(bay), Horizon + (p.Y - Horizon) * SizeAt(bay));

    public void PaintFloor(Ink ink)
    {
        Tone floor = Floor;
        ink.Paint(Form.Box(-30, Foot, 2590, 1470), floor, Finish.Flat);
        if (Bond == null)
        {
            CaveRock.Ground(ink, floor, Foot);
            return;
        }
        // Six rows of slabs come forward from the wall, every second one shifted by half a slab.
        // The last ends at bay -1.8, with a size of about 2.84 and y near 1549, well below the
        // scene's edge at 1440.
        for (int row = 0; row < 6; row++)
            for (float x = -200 + row % 2 * 100; x < 2700; x += 200)
            {
                float far = -0.3f * row, near = far - 0.3f, tint = ink.Dice.Around(0, 1);
                var slab = new Patch(Receded(new(x, Foot), far), Receded(new(x + 200, Foot), far), Receded(new(x + 200, Foot), near),
                    Receded(new(x, Foot), near));
                ink.Fill(slab.Form, Palette.Fade(tint > 0 ? floor.Light : floor.Dark, MathF.Abs(tint) * 0.45f));
                // Only the left and the near edge are drawn; the neighbouring slabs supply the
                // other two.
                ink.AddStroke(Form.Line(slab.A.X, slab.A.Y, slab.D.X, slab.D.Y), 5 + row, 0.5f, 1);
                ink.AddStroke(Form.Line(slab.D.X, slab.D.Y, slab.C.X, slab.C.Y), 5 + row, 0.6f, 0.9f);
            }
        ink.FlushStrokes(Palette.Mix(floor.Dark, Palette.Ink, 0.3f));
    }

    private void PaintCorner(Ink ink, int side)
    {
        float corner = Middle + side * (Exit == Exit.None ? 1000 : 850), edge = Middle + side * 1320;
        // Follows the line from the vanishing point through the foot of the corner out to the
        // edge, so that the side wall meets the floor in perspective. With the exit on the right:
        // 640 + 320 * 1760 / 1290, about 1077. The divisor is 1000 or 1290 in size, never 0.
        float nearFoot = Horizon + (Foot - Horizon) * (edge - Vanishing) / (corner - Vanishing);
        var shaded = ((Tone)Stone).Darker(0.6f);
        if (Bond is { } bond)
            CutStone.Lay(ink, new(new(corner, -30), new(edge, -290), new(edge, nearFoot), new(corner, Foot)), shaded, bond, Course(bond) * 1.18f);
        else
            Land.Crag(ink, Form.Poly(edge, -30, corner - side * 150, -30, corner - side * 20, 240, corner + side * 90, 520, corner + side * 30, 760,
                corner - side * 50, Foot + 40, edge, nearFoot + 30).Wobble(side, 14, 70), shaded);
    }
}
