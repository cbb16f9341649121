using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <summary>What was seen and measured at one stop.</summary>
internal sealed class ScreenReport(ScreenType screen)
{
    public string Screen { get; } = screen.ToString();
    public List<string> Pictures { get; } = [];
    public bool Opened { get; set; }
    /// <summary>The whole way from the town, until all of the screen was there.</summary>
    public double OpeningMilliseconds { get; set; }
    public double MedianFrameMilliseconds { get; set; }
    public long BytesPerFrame { get; set; }
    /// <summary>Warnings and errors.</summary>
    public List<string> Log { get; } = [];
    [JsonIgnore] public List<Fault> Faults { get; } = [];
}

/// <param name="StartMilliseconds">From the start of the program to the first screen.</param>
/// <param name="Faults">Each once, however many stops have met it.</param>
/// <param name="Mended">Lines of the known faults that a whole tour has not met. They fail it, so that the list shrinks.</param>
internal sealed record TourReport(
    double StartMilliseconds, int Megabytes, IReadOnlyList<Fault> Faults, IReadOnlyList<string> Mended, IReadOnlyList<ScreenReport> Screens)
{
    public static readonly JsonSerializerOptions Readable = new()
    {
        WriteIndented = true, PropertyNamingPolicy = JsonNamingPolicy.CamelCase, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping
    };

    public IEnumerable<string> Exceptions => Faults.Where(fault => fault.Kind == FaultKind.Exception).Select(fault => fault.Detail);
    public bool IsGood => Faults.All(fault => fault.IsKnown) && Mended.Count == 0;

    public void Save(string file) => File.WriteAllText(file, JsonSerializer.Serialize(this, Readable));

    public void Print(TextWriter output)
    {
        int known = Faults.Count(fault => fault.IsKnown);
        foreach (string line in Mended) output.WriteLine($"Mended, so take it out of known-faults.txt: {line}");
        double seconds = ProgramAge.Milliseconds / 1000;
        output.WriteLine(FormattableString.Invariant($"{seconds:0} s, {seconds / Math.Max(1, Screens.Count):0.00} s a stop"));
        output.WriteLine($"{Screens.Count} stops, {Faults.Count - known} faults, {known} known faults, {Mended.Count} mended");
    }
}
