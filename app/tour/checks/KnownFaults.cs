namespace VantorGames.App.Tour;

/// <summary>The faults that do not fail a tour, because they wait for other work. known-faults.txt explains its lines.</summary>
internal sealed class KnownFaults(string list)
{
    private sealed record Entry(string Line, string[] Conditions, string Fault);

    private readonly Entry[] _entries =
        [.. list.Split('\n', StringSplitOptions.TrimEntries).Where(line => line is not ("" or ['#', ..])).Select(Read)];
    private readonly HashSet<Entry> _met = [];

    public static KnownFaults Load() => new(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tour", "known-faults.txt")));

    /// <param name="conditions">Of the tour: its device, its hero, its language.</param>
    public bool Excuses(Fault fault, string[] conditions)
    {
        var entries = Under(conditions).Where(entry => entry.Fault == fault.ToString()).ToArray();
        _met.UnionWith(entries);
        return entries.Length > 0;
    }

    /// <summary>The lines that such a tour should have met, and has not.</summary>
    public IEnumerable<string> Unmet(string[] conditions) => Under(conditions).Except(_met).Select(entry => entry.Line);

    private IEnumerable<Entry> Under(string[] conditions) => _entries.Where(entry => entry.Conditions.All(conditions.Contains));

    private static Entry Read(string line) => line.Split('|', 2, StringSplitOptions.TrimEntries) is [var conditions, var fault]
        ? new(line, conditions.Split(' ', StringSplitOptions.RemoveEmptyEntries), fault)
        : throw new FormatException($"This is no known fault: {line}");
}
