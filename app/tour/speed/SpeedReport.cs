using System.Text.Json.Serialization;
using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <summary>What one stop costs. Frames and pictures are milliseconds of the game's thread.</summary>
internal sealed class ScreenSpeed(TourStop stop)
{
    public string Screen => stop.Name;
    [JsonIgnore] public ScreenType Type => stop.Screen;
    public bool Opened { get; set; }
    /// <summary>From the last act until the whole picture is in the window; the music may come later.</summary>
    public double OpeningMilliseconds { get; set; }
    public double LongestOpeningFrame { get; set; }
    public int PicturesMadeOnGameThread { get; set; }

    public double PicturesPerSecond { get; set; }
    /// <summary>Of all threads; 100 is one core.</summary>
    public double CpuPercent { get; set; }
    public double MeanPicture { get; set; }
    public double LongestFrame { get; set; }
    /// <summary>Of the window, in the mean picture.</summary>
    public double ChangedPercent { get; set; }
    public int Recordings { get; set; }
    public long BytesPerFrame { get; set; }
    /// <summary>Of all frames that ask the server or hear from it.</summary>
    public long PollBytes { get; set; }
    /// <summary>Of one poll in the same moment as the last; nothing without a hero.</summary>
    public long? QuietPollBytes { get; set; }

    /// <summary>The frame in which the pointer comes onto a painted place, if the screen has one.</summary>
    public double? LightingUp { get; set; }
    public double? WholeWindowWithPointer { get; set; }
}

/// <summary>In megabytes. The rest is code, fonts, mapped files and what the drivers hold.</summary>
internal sealed record MemoryUse(long Total, long Managed, long Pictures, long Textures)
{
    public long OtherNative => Total - Managed - Pictures - Textures;

    public static MemoryUse Of(SpeedBench bench) => new(
        Environment.WorkingSet >> 20, GC.GetGCMemoryInfo().TotalCommittedBytes >> 20, bench.Textures.Bytes >> 20, bench.Display.CardBytes >> 20);
}

/// <summary>The figures of a speed tour. They are for reading: nothing fails by the clock.</summary>
internal sealed record SpeedReport
{
    public required string Drawing { get; init; }
    public required string Size { get; init; }
    public required bool IsCold { get; init; }
    public required string LoadAverage { get; init; }
    public required StartSpeed Start { get; init; }
    public required double CpuSeconds { get; init; }
    public required double WallSeconds { get; init; }
    public required MemoryUse MemoryAtEnd { get; init; }
    /// <summary>The most at the end of any stop.</summary>
    public required MemoryUse MemoryAtMost { get; init; }
    public required long PeakMegabytes { get; init; }
    public required long CacheMegabytes { get; init; }
    public required IReadOnlyList<ScreenSpeed> Screens { get; init; }
}
