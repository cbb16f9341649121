using SkiaSharp;
using VantorGames.Art.Sound.Checks;

namespace VantorGames.Art.Sound;

/// <summary>Writes every sound as a file to listen to, pictures of them to look at, a table with their loudness, balance and faults, and what a
/// teacher would say of the music.</summary>
public static class SoundSheets
{
    private const int Width = 380, LoopWidth = 1500, Columns = 5, Rows = 6, Margin = 20;

    /// <param name="names">The beginnings of the wanted paths; without any, all are written.</param>
    public static void WriteAll(string folder, params IReadOnlyCollection<string> names)
    {
        Directory.CreateDirectory(folder);
        var sounds = Catalogue.Sounds.Where(sound => names.Count == 0 || names.Any(name => sound.Key.StartsWith(name, StringComparison.Ordinal)))
            .Select(sound => (Name: sound.Key["sounds/".Length..], sound.Value)).ToArray();
        List<string> lines = [Report.Header], music = [];
        List<(string Name, Clip Clip)> effects = [];
        foreach (var (name, recipe) in sounds)
        {
            var clip = recipe.Make(Dice.For("sounds/" + name));
            string file = Path.Combine(folder, name.Replace('/', '-'));
            WavFile.Write(file + ".wav", clip);
            lines.Add(Report.Of(name, clip, Milliseconds("sounds/" + name, recipe, clip.Loops)).ToString());
            if (recipe.Music is { } piece)
                music.AddRange([name, clip.Loops ? Breath(clip) : Clashes(piece), .. Paper.Read(piece).Distinct()]);
            if (clip.Loops)
                WriteSheet(file + ".png", [(name, clip)], 1, LoopWidth);
            else
                effects.Add((name, clip));
        }
        int page = 0;
        foreach (var part in effects.Chunk(Columns * Rows))
            WriteSheet(Path.Combine(folder, $"effects-{++page}.png"), part, Columns, Width);
        File.WriteAllLines(Path.Combine(folder, "report.txt"), lines);
        File.WriteAllLines(Path.Combine(folder, "music.txt"), music);
    }

    /// <summary>Whether the name of a sound begins like this.</summary>
    public static bool Has(string name) => Catalogue.Sounds.Any(sound => sound.Key.StartsWith(name, StringComparison.Ordinal));

    /// <summary>Music that one can hear for long grows and shrinks by 6 to 12 dB.</summary>
    private static string Breath(Clip clip) =>
        $"loudness every four seconds: {string.Join(' ', Loudness.Curve(clip, 40).Select(level => $"{level:f0}"))}";

    /// <summary>A jingle sounds over whatever plays there.</summary>
    private static string Clashes(Piece jingle) => "rubs against the music of places, in percent: " + string.Join(", ",
        from loop in Loops.Sounds
        let share = Paper.Clash(jingle, loop.Value.Music!)
        orderby share descending
        select $"{loop.Key[(loop.Key.LastIndexOf('/') + 1)..]} {share:f0}");

    /// <summary>The compiler needs some rounds until the code is as fast as it stays in a running game, so the best counts.</summary>
    private static double Milliseconds(string path, Recipe recipe, bool loops)
    {
        double best = double.MaxValue;
        for (int i = 0; i < (loops ? 4 : 12); i++)
        {
            // Not by the clock: others may be at work on this computer.
            var start = Environment.CpuUsage.TotalTime;
            recipe.Make(Dice.For(path));
            best = Math.Min(best, (Environment.CpuUsage.TotalTime - start).TotalMilliseconds);
        }
        return best;
    }

    private static void WriteSheet(string path, (string Name, Clip Clip)[] sounds, int columns, int width)
    {
        int rows = (sounds.Length + columns - 1) / columns, height = Picture.Height + Margin;
        using var surface = SKSurface.Create(new SKImageInfo(columns * (width + Margin), rows * height));
        surface.Canvas.Clear(new SKColor(50, 44, 56));
        using var font = new SKFont(SKTypeface.Default, 13);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (int i = 0; i < sounds.Length; i++)
        {
            int x = i % columns * (width + Margin), y = i / columns * height;
            using var picture = Picture.Draw(sounds[i].Clip, width);
            surface.Canvas.DrawBitmap(picture, x, y + Margin, new SKSamplingOptions());
            surface.Canvas.DrawText($"{sounds[i].Name}  {sounds[i].Clip.Seconds:f1} s", x, y + 14, SKTextAlign.Left, font, ink);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
