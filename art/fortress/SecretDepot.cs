/*
 * Paints a hidden store as a portrait: Render hands two painters to Studio.Portrait, Wall for the
 * masonry with the open hole and Painting for the picture that hung before it. Both use fixed
 * coordinates of about 0 to 512, whatever size is asked for. They have to agree on the left edge
 * of the hole, near x = 160, because the hinges sit there.
 */
using static VantorGames.Art.Monsters.Features;
using static VantorGames.Art.Toolkit.Palette;

namespace VantorGames.Art.Fortress;

/// <summary>A hole in the wall, full of wood and stone, and the painting that has been swung away from it.</summary>
internal static class SecretDepot
{
    public static SKImage Render(int size) => Studio.Portrait(size, 31, Wall, Painting, 4);

    private static void Wall(Ink ink)
    {
        ink.Masonry(Area(-20, -20, 532, 532), Hex(0x7C7078), 9, 96, Trim);
        var hole = Form.Blob(160, 450, 160, 450, 160, 170, 220, 84, 320, 60, 420, 84, 476, 170, 476, 450, 476, 450);
        ink.Paint(hole.Grow(16), Plaster, Detail);
        ink.Paint(hole, Hex(0x402830), Detail);
        // Keeps the glow, the stores and the lantern inside the hole. The shelf is painted after
        // this block, so it can stick out on both sides and cover the lower edge.
        using (ink.Within(hole))
        {
            ink.Glow(330, 170, 240, Ember, 0.7f);
            // From the bottom up. Whole-number division gives 3, 3, 2, 2 logs and 2, 2, 1, 1
            // stones, and the single stones are the right-hand ones, so the pile opens in the
            // middle below the lantern. Odd rows are shifted, so that the joints do not line up.
            for (int row = 0; row < 4; row++)
            {
                for (int i = 0; i < 3 - row / 2; i++)
                    Log(ink, 186 + i * 52 + row % 2 * 24, 424 - row * 46);
                for (int i = row / 2; i < 2; i++)
                    ink.Paint(Form.Box(0, -48, 70, 0, 6).Move(338 + i * 70 - row % 2 * 16, 450 - row * 48), Silver, Detail);
            }
            Rod(ink, Iron, 3, 330, 60, 330, 130);
            ink.Paint(Form.Poly(306, 140, 354, 140, 362, 206, 298, 206), Candle, Detail);
            ink.Flames(330, 200, 28, 46);
            ink.Metal(Form.Poly(296, 144, 330, 116, 364, 144), Iron, Trim);
        }
        ink.Paint(Form.Box(136, 446, 500, 478, 6), Stone, Detail);
    }

    private static void Log(Ink ink, float x, float y)
    {
        ink.Paint(Form.Oval(x, y, 27, 26), Walnut, Detail);
        ink.Fill(Form.Oval(x, y, 20, 19), Pine);
        ink.Contour(Form.Oval(x, y, 9, 9), 3, Oak);
    }

    /// <summary>It shows the depot as the neighbours should think of it: with a cobweb and nothing else.</summary>
    private static void Painting(Ink ink)
    {
        // The left side is 470 high and the right one 370, so the painting seems to swing towards
        // the viewer on the hinges at its right.
        var frame = Form.Poly(18, 26, 164, 76, 164, 446, 18, 496);
        ink.Metal(frame.Tufts(1, 30, 5, round: true), Gold, Mass);
        // Shrinks the shape around a point close to its middle, which leaves a golden border on
        // all four sides.
        var canvas = frame.Scale(0.7f, 0.84f, 92, 260);
        ink.Paint(canvas, Teal, Detail);
        using (ink.Within(canvas))
        {
            ink.Paint(Form.Blob(56, 400, 56, 400, 56, 220, 92, 170, 128, 226, 128, 390, 128, 390), Dusk, Trim);
            // The threads of the cobweb fan out from one corner, at 0, 26, 52 and 78 degrees.
            for (int i = 0; i < 4; i++)
                ink.Stroke(Form.Line(60, 214, 126, 214).Turn(i * 26, 60, 214), 3, Linen, 1, 1);
            ink.Strands(Form.Line(84, 214, 78, 230, 64, 238), Form.Line(116, 214, 100, 250, 70, 270), 3, 3, Linen);
        }
        foreach (float y in new[] { 150f, 370 })
            ink.Metal(Form.Box(154, y - 22, 178, y + 22, 7), Iron, Trim);
    }
}
