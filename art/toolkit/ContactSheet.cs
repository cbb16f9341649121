/*
 * Draws a list of pictures into a grid of equal cells, filled row by row, and saves the sheet at
 * the given path. The pictures stay with the caller; only the surface and the snapshot are
 * disposed here.
 */
namespace VantorGames.Art.Toolkit;

/// <summary>Lays many pictures out on one ground, to look at them together.</summary>
internal static class ContactSheet
{
    public static void Write(string path, int columns, int cellWidth, int cellHeight, IReadOnlyList<SKImage> pictures, SKColor ground)
    {
        // Rounds the number of rows up: 10 pictures in 4 columns give 13 / 4 = 3. The columns must
        // not be 0.
        int gap = Math.Max(4, cellWidth / 24), rows = (pictures.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * (cellWidth + gap) + gap, rows * (cellHeight + gap) + gap, SKColorType.Bgra8888,
            SKAlphaType.Premul));
        surface.Canvas.Clear(ground);
        for (int i = 0; i < pictures.Count; i++)
        {
            var picture = pictures[i];
            // The smaller ratio keeps the whole picture in its cell without distortion; small
            // pictures are enlarged.
            float scale = Math.Min(cellWidth / (float)picture.Width, cellHeight / (float)picture.Height), w = picture.Width * scale,
                h = picture.Height * scale;
            float x = gap + i % columns * (cellWidth + gap) + (cellWidth - w) / 2, y = gap + i / columns * (cellHeight + gap) + (cellHeight - h) / 2;
            surface.Canvas.DrawImage(picture, SKRect.Create(x, y, w, h), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using var sheet = surface.Snapshot();
        Studio.Save(sheet, path);
    }
}
