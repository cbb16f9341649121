namespace VantorGames.Art.Toolkit;

/// <summary>Captions that look cut by hand: each letter leans a little, has an ink edge and a light upper half.</summary>
internal static class Lettering
{
    /// <summary>Between letters, as a share of their size.</summary>
    private const float Spacing = 0.035f;

    private static readonly Lazy<SKTypeface> Title =
        new(() => SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "Title.ttf")) ?? SKTypeface.Default);

    /// <summary>x, y is the middle of the base line. A text that is wider than it may be is written smaller.</summary>
    public static void Caption(Ink ink, string text, float x, float y, float size, Tone tone, float edge = 0.16f, float maxWidth = float.MaxValue)
    {
        using var font = new SKFont(Title.Value, size) { Subpixel = true };
        size *= Math.Min(1, maxWidth / (font.MeasureText(text) + size * Spacing * text.Length));
        font.Size = size;
        using var fill = new SKPaint { IsAntialias = true };
        using var line = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = size * edge, StrokeJoin = SKStrokeJoin.Round, Color = Palette.Ink
        };
        using var light = SKShader.CreateLinearGradient(new(0, -size * 0.72f), new(0, 0),
            [tone.Light, tone.Base, Palette.Mix(tone.Base, tone.Dark, 0.45f)], [0, 0.55f, 1], SKShaderTileMode.Clamp);
        float spacing = size * Spacing, left = x - (font.MeasureText(text) + spacing * (text.Length - 1)) / 2;
        foreach (bool isEdge in new[] { true, false })
        {
            float pen = left;
            for (int i = 0; i < text.Length; i++)
            {
                string letter = text[i].ToString();
                float advance = font.MeasureText(letter);
                using var path = font.GetTextPath(letter, new SKPoint(-advance / 2, 0));
                ink.Canvas.Save();
                ink.Canvas.Translate(pen + advance / 2, y + size * 0.03f * Dice.Tremble(text.Length, i * 1.7f));
                ink.Canvas.RotateDegrees(3 * Dice.Tremble(text.Length + 5, i * 1.3f));
                if (isEdge)
                {
                    ink.Canvas.DrawPath(path, line);
                    ink.Canvas.Translate(size * 0.025f, size * 0.055f);
                    ink.Canvas.DrawPath(path, line);
                }
                else
                {
                    fill.Shader = light;
                    ink.Canvas.DrawPath(path, fill);
                }
                ink.Canvas.Restore();
                pen += advance + spacing;
            }
        }
    }
}
