namespace VantorGames.HarnockAndZindle.View;

/// <param name="Id">The set, such as "barkeeper/standard".</param>
public sealed record VoiceCount(string Language, string Id, int Count);

/// <summary>The lines with which somebody greets, by the time of the day.</summary>
public sealed record GreetingCount(string Language, string Id, int Generic, int Morning, int Day, int Evening, int Night);

/// <summary>How many recordings there are of each spoken line.</summary>
public sealed record VoiceCounts(VoiceCount[] Counts, GreetingCount[] Greetings)
{
    public int GetVoiceCount(string language, string id) =>
        Array.Find(Counts, count => count.Language == language && count.Id == id)?.Count ?? 0;

    public GreetingCount? GetGreetingCount(string language, string id) =>
        Array.Find(Greetings, count => count.Language == language && count.Id == id);
}
