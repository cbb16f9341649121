using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Requests;

/// <summary>Knows which videos the server offers: each has a text file beside it.</summary>
public static class VideoAvailabilityChecker
{
    private static readonly HashSet<string> Available = [];

    public static bool IsAvailable(string video) => Available.Contains(video);

    public static void Check(string video)
    {
        string file = Path.ChangeExtension(video, ".txt");
        // Once a day nobody's cache may answer.
        string day = GameLoop.Current.Clock.UtcNow.ToString("MMdd", CultureInfo.InvariantCulture);
        new CustomRequest("Video avail. check", $"{WebConstants.AssetPath}{file}?date={day}",
            _ => Available.Add(video), _ => Available.Remove(video)).Send();
    }
}
