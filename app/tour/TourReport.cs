using System.Text.Json;
using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <summary>What was seen and measured of one screen.</summary>
internal sealed class ScreenReport(ScreenType screen)
{
    public string Screen { get; } = screen.ToString();
    public List<string> Pictures { get; } = [];
    public bool Opened { get; set; }
    /// <summary>Until all of it was there, also its pictures.</summary>
    public double OpeningMilliseconds { get; set; }
    public double MedianFrameMilliseconds { get; set; }
    public long BytesPerFrame { get; set; }
    /// <summary>Warnings and errors.</summary>
    public List<string> Log { get; } = [];
}

/// <param name="StartMilliseconds">From the start of the program to the first screen.</param>
internal sealed record TourReport(double StartMilliseconds, int Megabytes, IReadOnlyList<ScreenReport> Screens, IReadOnlyList<string> Exceptions)
{
    private static readonly JsonSerializerOptions Readable = new()
    {
        WriteIndented = true, PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping
    };

    public bool IsGood => Exceptions.Count == 0 && Screens.All(screen => screen.Opened);

    public void Save(string file) => File.WriteAllText(file, JsonSerializer.Serialize(this, Readable));
}
