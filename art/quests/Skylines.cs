/*
 * Paints a horizon in three passes from far to near, in the shape that the Land's Skyline names.
 * Paint works out the position, size and tone of a pass and hands them to a shape method or to
 * Distance.Hills. Nearer passes cover farther ones, so the loop must run upwards. Y grows
 * downwards, so a smaller one is higher in the picture.
 */
namespace VantorGames.Art.Quests;

/// <summary>
/// Peaks has no case in Paint and draws nothing there; a new member without a case would do the
/// same.
/// </summary>
internal enum Skyline { Peaks, Downs, Plain, Forest, Mesas, Needles, Sea }

/// <summary>The horizons of the lands that have no chain of peaks. Each is painted in layers, the palest first.</summary>
internal static class Skylines
{
    private const float Left = -30, Right = 2590, Foot = 900;
    private static readonly Finish Faint = new(3, 0, 4, 0);

    public static void Paint(Ink ink, Land land, int seed)
    {
        for (int layer = 0; layer < 3; layer++)
        {
            // The share of the sky's colour falls from 0.2 to 0.1 and 0, so the land gains
            // strength as it comes nearer.
            Tone tone = Palette.Mix(land.Between(layer * 0.3f).Base, land.Sky.High, 0.2f - layer * 0.1f);
            switch (land.Skyline)
            {
                case Skyline.Downs:
                    Distance.Hills(ink, 520 + layer * 90, 74 - layer * 20, tone, Palette.Mix(land.Leaf, land.Far, 0.5f - layer * 0.2f),
                        seed + layer * 3, layer * 0.4f, layer > 0, land.Snow);
                    break;
                case Skyline.Plain:
                    Distance.Hills(ink, 660 + layer * 34, 3, tone, Palette.Mix(land.Leaf, land.Far, 0.6f - layer * 0.2f), seed + layer,
                        layer * 0.3f - 0.3f, false, land.Snow);
                    break;
                case Skyline.Forest:
                    Firs(ink, 470 + layer * 110, 90 + layer * 50, Palette.Mix(land.Far, land.Leaf, 0.1f + layer * 0.3f), seed + layer);
                    break;
                // Bases sink by 40 while heights shrink by 80, so the farther mesas stay in view:
                // before the dice vary them, the tops lie at 390, 510 and 630.
                case Skyline.Mesas:
                    Mesas(ink, 690 + layer * 40, 300 - layer * 80, tone);
                    break;
                case Skyline.Needles:
                    Needles(ink, 690 + layer * 44, 430 - layer * 130, tone.Darker(layer * 0.15f));
                    break;
                case Skyline.Sea:
                    Sea(ink, land, layer, tone);
                    break;
            }
        }
    }

    private static void Firs(Ink ink, float y, float size, Tone tone, int seed)
    {
        SKColor needles = tone.Darker(0.2f).Base;
        // Trees and ground share this line. A tree's foot is 30 below it, and the ground, filled
        // afterwards in the same colour, hides the feet.
        float Slope(float x) => y + 70 * MathF.Sin(x / 420 + seed * 2);
        for (float x = Left - 60; x < Right + 60; x += size * ink.Dice.Range(0.3f, 0.6f))
        {
            float foot = Slope(x) + 30, h = size * ink.Dice.Range(0.6f, 1.2f), w = size * 0.24f;
            ink.Fill(Form.Poly(x - w, foot, x - w * 0.5f, foot - h * 0.3f, x - w * 0.8f, foot - h * 0.28f, x - w * 0.25f, foot - h * 0.62f,
                x - w * 0.5f, foot - h * 0.6f, x, foot - h, x + w * 0.5f, foot - h * 0.58f, x + w * 0.25f, foot - h * 0.6f,
                x + w * 0.8f, foot - h * 0.26f, x + w * 0.5f, foot - h * 0.28f, x + w, foot), needles);
        }
        var ground = new List<float> { Left, Foot, Left, Foot };
        for (float x = Left; x <= Right; x += 130)
            ground.AddRange([x, Slope(x)]);
        ink.Fill(Form.Blob([.. ground, Right, Foot, Right, Foot]), needles);
    }

    private static void Mesas(Ink ink, float y, float height, Tone rock)
    {
        for (float x = ink.Dice.Range(-100, 400); x < Right; x += ink.Dice.Range(620, 1000))
        {
            // The scree begins 0.42 of the height above the base and ends h beyond the cliff on
            // either side. With y 690, h 200 and w 100, the top is at 490, the scree at 606, and
            // the foot runs from x - 300 to x + 300.
            float w = ink.Dice.Range(70, 240), h = height * ink.Dice.Range(0.7f, 1.1f), top = y - h, scree = y - h * 0.42f;
            var mesa = Form.Poly(x - w - h, y + 4, x - w - 20, scree, x - w, top + 14, x - w + 24, top, x + w * 0.3f, top + 4,
                x + w * 0.36f, top + 24, x + w, top + 28, x + w + 22, scree, x + w + h, y + 4);
            ink.Paint(mesa, rock.Toward(Palette.Clay, 0.24f), Faint);
            ink.Fill(Form.Poly(x + w * 0.5f, top + 26, x + w, top + 28, x + w + 22, scree, x + w + h, y, x + w * 0.9f, y, x + w * 0.42f, scree),
                Palette.Fade(rock.Dark, 0.4f));
            for (int i = 1; i < 4; i++)
                ink.AddStroke(Form.Line(x - w, top + h * 0.16f * i, x, top + h * 0.16f * i + 8, x + w, top + h * 0.16f * i + 10), 7);
            ink.FlushStrokes(Palette.Fade(rock.Dark, 0.4f));
        }
        // Comes after the mesas because their feet reach 4 below y; the box covers that edge and
        // fills the land down to Foot.
        ink.Fill(Form.Box(Left, y, Right, Foot), rock.Base);
    }

    private static void Needles(Ink ink, float y, float height, Tone rock)
    {
        for (float x = Left; x < Right; x += ink.Dice.Range(90, 380))
        {
            float h = height * ink.Dice.Range(0.35f, 1.1f), w = 40 + h * 0.24f, tip = x + ink.Dice.Around(0, 40);
            ink.Paint(Form.Poly(x - w * 1.6f, y + 4, x - w * 0.7f, y - h * 0.3f, x - w * 0.56f, y - h * 0.62f,
                x - w * 0.3f, y - h * 0.66f, tip, y - h, x + w * 0.5f, y - h * 0.52f, x + w * 0.7f, y - h * 0.46f,
                x + w * 1.4f, y + 4), rock, Faint);
            // The shaded side repeats points of the outline's right flank, so a change to one must
            // be made in the other.
            ink.Fill(Form.Poly(tip, y - h, x + w * 0.5f, y - h * 0.52f, x + w * 0.7f, y - h * 0.46f, x + w * 1.4f, y,
                x + w * 0.2f, y, x, y - h * 0.5f), Palette.Fade(rock.Dark, 0.4f));
        }
        ink.Fill(Form.Box(Left, y, Right, Foot), rock.Base);
    }

    private static void Sea(Ink ink, Land land, int layer, Tone tone)
    {
        // Water must lie first, since the two later layers set headlands on it.
        if (layer == 0)
        {
            Land.Water(ink, 600, Foot, new(Palette.Mix(land.Sky.High, Palette.Teal, 0.4f), Palette.Mix(land.Sky.Low, land.Sky.High, 0.4f), default));
            return;
        }
        // The sign of reach lets one outline serve both shores: layer 1 runs from the right edge
        // to x 1830 with its base at 626, layer 2 from the left edge to 530 at 682.
        float shore = layer == 1 ? Right : Left, reach = layer == 1 ? -760 : 560, y = 570 + layer * 56;
        ink.Paint(Form.Poly(shore, y, shore, y - 170, shore + reach * 0.4f, y - 140, shore + reach * 0.7f, y - 100, shore + reach * 0.76f, y - 30,
            shore + reach, y).Wobble(layer, 8, 60), tone, new(3, 22, 4, 0));
    }
}
