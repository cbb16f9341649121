namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A moment of a movement: when it is reached, in which pose, and where the body is then.</summary>
/// <param name="X">Layout units towards the opponent.</param>
/// <param name="Tilt">Degrees towards him.</param>
/// <param name="Squash">Above 0 broad and flat, below 0 long and thin.</param>
public readonly record struct Beat(float At, string Pose, float X = 0, float Y = 0, float Tilt = 0, float Squash = 0);

/// <summary>How a figure moves, from beat to beat.</summary>
public sealed class FigureMotion(params Beat[] beats)
{
    // What is faster than this is thrown, and slower things begin and end gently.
    private const float Thrown = 0.15f;

    /// <summary>What is shown on the way to each beat: the poses, and what lies between them.</summary>
    private readonly string[][] _ways = [.. beats.Select((beat, i) => i == 0 ? [beat.Pose] : WayOf(beats[i - 1], beat))];

    /// <summary>It stays where the last beat leaves it, until it does something else.</summary>
    public bool Stays { get; init; }
    /// <summary>Begins anew when it is over.</summary>
    public bool Repeats { get; init; }
    public float Length => beats[^1].At;
    public IEnumerable<string> Poses => _ways.SelectMany(way => way).Distinct();

    /// <summary>The picture of a time, and where the body is then.</summary>
    public (string Pose, Beat Body) At(float time)
    {
        if (time >= Length) return (beats[^1].Pose, beats[^1]);
        int next = 1;
        while (beats[next].At <= time) next++;
        var (from, to, way) = (beats[next - 1], beats[next], _ways[next]);
        float seconds = to.At - from.At, passed = (time - from.At) / seconds,
            share = seconds < Thrown ? Ease.OutQuad(passed) : Ease.Smooth(passed);
        // Just before a beat, rounding can make the way complete.
        return (way[Math.Min((int)(passed * way.Length), way.Length - 1)], to with
        {
            X = float.Lerp(from.X, to.X, share),
            Y = float.Lerp(from.Y, to.Y, share),
            Tilt = float.Lerp(from.Tilt, to.Tilt, share),
            Squash = float.Lerp(from.Squash, to.Squash, share)
        });
    }

    /// <summary>
    /// A blow needs two pictures on its way, so that the weapon is seen to fly. Other ways have one, and it serves in both directions.
    /// </summary>
    private static string[] WayOf(Beat from, Beat to)
    {
        if (from.Pose == to.Pose || !HasWay(from.Pose) || !HasWay(to.Pose)) return [to.Pose];
        if (from.Pose == "windup") return [$"{from.Pose}~{to.Pose}~33", $"{from.Pose}~{to.Pose}~66", to.Pose];
        bool isSorted = string.CompareOrdinal(from.Pose, to.Pose) < 0;
        return [isSorted ? $"{from.Pose}~{to.Pose}~50" : $"{to.Pose}~{from.Pose}~50", to.Pose];
    }

    /// <summary>The moods of monsters change at once.</summary>
    private static bool HasWay(string pose) => pose is not ("calm" or "angry" or "hurt");
}
