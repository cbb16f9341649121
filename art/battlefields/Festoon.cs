/*
 * Paints one frame of the garlands as a strip across the picture, with one set of colours above
 * ground and one below. Life hangs four ropes and alternates pennants with lamps, which it hands
 * to Lamp along with whether they are lit.
 */
using static VantorGames.Art.Rooms.Fittings;

namespace VantorGames.Art.Battlefields;

/// <summary>What is hung up where an event takes place: garlands with lamps that shine in turn.</summary>
internal static class Festoon
{
    /// <summary>
    /// The sway repeats after six frames and the lamps after three, so this has to stay a multiple
    /// of 3 for the loop to close.
    /// </summary>
    public const int Frames = 6;
    private const int Height = 420;

    public static Picture Life(int frame, bool below) => Picture.Part(new(0, 0, Setting.Width, Height), Setting.Width,
        Setting.Height, () => Studio.Figure(Setting.Width, Height, 9, ink =>
    {
        ReadOnlySpan<SKColor> cloths = below ? [Palette.Plum, Palette.Wine, Palette.Soot] : [Palette.Brick, Palette.Ochre, Palette.Teal];
        for (int rope = 0; rope < 4; rope++)
        {
            float left = -60 + rope * 670, right = left + 670;
            var line = Form.Line(left, 20, (left + right) / 2, 250, right, 20).Resample(40);
            ink.Stroke(line, 9, below ? Palette.Iron : Palette.Walnut, 1, 1);
            for (int i = 1; i < 10; i++)
            {
                // Multiplying before dividing keeps the index whole and, with i up to 9, below the
                // length.
                var at = line.Points[i * line.Points.Length / 10];
                if (i % 2 == 0)
                    ink.Paint(Form.Poly(at.X - 36, at.Y, at.X + 36, at.Y, at.X + 7 * MathF.Sin((frame / (float)Frames + i * 0.3f) * MathF.Tau),
                        at.Y + 86), cloths[(i / 2 + rope) % cloths.Length], Medium);
                else
                    Lamp(ink, at.X, at.Y + 34, (i / 2 + rope + frame) % 3 == 0, below);
            }
        }
    }, Setting.Width, 0, grain: false));

    /// <summary>
    /// The point is the lamp's centre; its cap ends 32 higher, just under the rope.
    /// </summary>
    private static void Lamp(Ink ink, float x, float y, bool lit, bool below)
    {
        SKColor light = below ? Palette.Witch : Palette.Candle;
        if (lit)
        {
            ink.Fill(Form.Oval(x, y, 62, 62), Palette.Fade(light, 0.16f));
            ink.Fill(Form.Oval(x, y, 42, 42), Palette.Fade(light, 0.3f));
        }
        if (below)
        {
            ink.Paint(Form.Oval(x, y, 24, 23), lit ? Palette.Lit(light, 1.3f) : Palette.Bone, Fine);
            foreach (int s in Sides)
                ink.Fill(Form.Oval(x + s * 8, y - 2, 6, 7), Palette.Ink);
        }
        else
            ink.Paint(Form.Oval(x, y, 20, 25), lit ? Palette.Lit(light, 1.3f) : Palette.Shade(light), Fine);
        ink.Paint(Form.Box(x - 9, y - 32, x + 9, y - 20, 3), Palette.Brass, Fine);
    }
}
