/*
 * Paints the ground below a theme as slanting layers of rock, one for each colour in its Floors,
 * with a dragon's skeleton and the theme's keepsakes stuck in them. Of builds the scene from the
 * surface down and gives each find its own lamp, while Fossil draws the skeleton in a pose of its
 * own.
 */
using static VantorGames.Art.Legendary.Stonework;
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Legendary;

/// <summary>The ground under a dungeon, cut open: layer under layer in the colours of its four floors, and what has got stuck in them.</summary>
internal static class Strata
{
    /// <summary>
    /// The index of a place is also the number handed to Keepsake, so changing the order moves the
    /// keepsakes about.
    /// </summary>
    private static readonly (float X, float Y, float Degrees)[] Finds =
    [
        (1010, 150, 20), (1420, 190, -30), (2130, 250, 14), (1950, 300, -50), (1130, 1050, 70), (380, 1060, -12), (1640, 1080, 40), (2230, 1070, -24),
        (140, 500, 30), (2430, 620, 0)
    ];

    public static Picture Of(Entrance theme) => Entrance.Scene(Palette.Hex(0x5C566E), (ink, light) =>
    {
        ink.Fill(Form.Box(0, 0, Entrance.Width, Entrance.Height), Palette.Night);
        foreach (var (i, floor) in theme.Floors.Index())
        {
            List<float> edge = [2600, 1500, -40, 1500];
            // The upper edge runs from left to right, 620 lower for each floor and climbing by
            // 0.42 per unit, with up to 34 of chance. Its last x is 2600, right above the corner
            // that starts the list, so the side closes straight. Each layer reaches down to 1500
            // and the next covers its lower part.
            for (float x = -40; x < 2700; x += 110)
                edge.AddRange([x, -60 + i * 620 - x * 0.42f + ink.Dice.Range(-34, 34)]);
            Rock(ink, Form.Poly([.. edge]), Palette.Shade(Palette.Hex(floor), 0.4f), 130);
        }
        Fossil(ink, 560, 1020);
        foreach (var (i, find) in Finds.Index())
        {
            // Cast before the find and outside its pose, so the shadow falls the same way however
            // the find is turned.
            ink.CastShadow(find.X + 6, find.Y + 10, 70, 64, 0.5f);
            using (ink.Posed(find.X, find.Y, find.Degrees, 0.8f))
                theme.Keepsake(ink, i);
            light.Lamp(find.X, find.Y, 170, Palette.Hex(0x786850), 0.5f);
        }
        light.Lamp(760, 1030, 460, Palette.Hex(0x786850), 0.6f, 0.5f);
        light.Lamp(2200, 1200, 900, Palette.Brick, 0.6f);
    });

    /// <summary>A dragon of long ago, from the skull to the tip of the tail.</summary>
    private static void Fossil(Ink ink, float x, float y)
    {
        Tone bone = Palette.Shade(Palette.Bone, 0.3f);
        using var _ = ink.Posed(x, y);
        var spine = Form.Line(0, -6, 120, -30, 260, -6, 400, 50, 540, 60, 660, 14);
        // From the tail to the neck, so that each vertebra overlaps the smaller one behind it; the
        // scale goes from 0.42 up to 1. Only 2 to 7 carry ribs, the longest at 4, where the tip is
        // at 124, against 82 at 7.
        for (int i = 17; i >= 0; i--)
        {
            var (at, angle) = spine.Along(i / 17.5f);
            using var vertebra = ink.Posed(at.X, at.Y, angle, 1 - i * 0.034f);
            if (i is > 1 and < 8)
                ink.Horn(Form.Line(0, 0, -8, 60, 18, 124 - Math.Abs(i - 4) * 14), 10, bone, 0);
            ink.Paint(Form.Poly(-18, 14, -18, -12, 6, -38, 18, -12, 18, 14), bone, Fine);
        }
        ink.Horn(Form.Line(-20, -30, 10, -60, 54, -70), 14, bone, 2);
        ink.Paint(Form.Poly(-10, 20, -120, 64, -116, 80, -20, 54), bone, Medium);
        for (int i = 0; i < 4; i++)
            ink.Paint(Form.Poly(-130 + i * 22, 16, -120 + i * 22, 42, -112 + i * 22, 16), bone, Finish.Flat);
        // The skull comes after the spine, the horn and the teeth, and covers where they begin.
        ink.Paint(Form.Blob(6, -10, -34, -46, -80, -24, -136, -12, -138, 20, -138, 20, -10, 26), bone, Medium);
        ink.Fill(Form.Oval(-44, -12, 15, 13), Palette.Ink);
    }
}
