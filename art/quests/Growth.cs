/*
 * Draws a clump of plants that rise from a common foot line, one stalk after another. For each
 * stalk Clump adds the strokes, flushes them, then opens a pose at the tip in which Head paints
 * what the plant carries. The Thorns method only adds strokes and relies on that flush. Ferns and
 * thorns have no case in Head, so their tips stay bare.
 */
namespace VantorGames.Art.Quests;

internal enum Undergrowth { Ferns, Reeds, Corn, Flowers, Thorns, Toadstools }

/// <summary>The dark plants in the lower corners of a landscape.</summary>
internal static class Growth
{
    /// <summary>
    /// The same height as the lower edge of the plain in Land.Ground.
    /// </summary>
    private const float Foot = 1470;

    public static void Clump(Ink ink, Undergrowth kind, float x, float size, Tone dark)
    {
        int stalks = kind == Undergrowth.Toadstools ? 3 : 11;
        for (int i = 0; i < stalks; i++)
        {
            float root = x + ink.Dice.Around(0, size * 0.6f), height = size * ink.Dice.Range(0.55f, 1.2f), lean = ink.Dice.Around(0, size * 0.4f);
            var stalk = Form.Line(root, Foot, root + lean * 0.3f, Foot - height * 0.6f, root + lean, Foot - height);
            ink.AddStroke(stalk, kind == Undergrowth.Toadstools ? 46 : 13, 1, 0.4f);
            if (kind == Undergrowth.Thorns)
                Thorns(ink, stalk);
            else if (kind != Undergrowth.Toadstools)
                ink.AddStroke(Form.Line(root, Foot, root - lean * 0.4f, Foot - height * 0.5f, root - lean * 1.6f, Foot - height * 0.7f), 26, 0.7f);
            ink.FlushStrokes(i % 2 == 0 ? dark.Dark : dark.Base);
            // The head tilts with its stalk: a lean of 40 on a height of 200 turns it by 14.
            using (ink.Posed(root + lean, Foot - height, lean / height * 70))
                Head(ink, kind, size, i);
        }
    }

    private static void Thorns(Ink ink, Form stalk)
    {
        // Begins a quarter of the way up and sets the spikes right and left by turns.
        for (int i = 2; i < 8; i++)
        {
            var at = stalk.Along(i / 8f).Point;
            ink.AddStroke(Form.Line(at.X, at.Y, at.X + (i % 2 == 0 ? 40 : -40), at.Y - 26), 13, 1);
        }
    }

    private static void Head(Ink ink, Undergrowth kind, float size, int number)
    {
        switch (kind)
        {
            case Undergrowth.Reeds:
                ink.Paint(Form.Box(-12, -50, 12, 26, 12), Palette.Walnut, Finish.Small);
                break;
            case Undergrowth.Corn:
                ink.Paint(Form.Oval(0, -24, 15, 50).Tufts(number, 16, 8, 0, -0.8f), Palette.Ochre, Finish.Small);
                break;
            case Undergrowth.Flowers:
                ink.Paint(Form.Oval(0, 0, 24, 19).Tufts(number, 22, 9, round: true), number % 3 == 0 ? Palette.Linen : Palette.Brick, Finish.Small);
                ink.Fill(Form.Oval(0, 0, 8, 7), Palette.Ochre);
                break;
            case Undergrowth.Toadstools:
                float half = size * 0.36f;
                ink.Paint(Form.Blob(-half, 14, -half, 14, -half * 0.6f, -half * 0.5f, half * 0.6f, -half * 0.5f, half, 14, half, 14), Palette.Plum);
                // Spots off the middle sit lower, as the cap curves down: -0.36 * half at the
                // centre, -0.11 * half at -0.5.
                foreach (float spot in new[] { -0.5f, 0, 0.45f })
                    ink.Fill(Form.Oval(spot * half, (MathF.Abs(spot) * 0.5f - 0.36f) * half, half * 0.13f, half * 0.08f), Palette.Rose);
                break;
        }
    }
}
