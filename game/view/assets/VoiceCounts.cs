namespace VantorGames.HarnockAndZindle.View;

/// <param name="Id">The set, such as "barkeeper/standard".</param>
public sealed record VoiceCount(string Language, string Id, int Count)
{
    public bool DoesMatch(string language, string id) => Language == language && Id == id;

    public override string ToString() => $"{Language}: {Id} = {Count}";
}

/// <summary>The lines with which somebody greets, by the time of the day.</summary>
public sealed record GreetingCount(
    string Language, string Id, int GenericVariants, int MorningVariants, int DayVariants, int EveningVariants, int NightVariants)
{
    public bool DoesMatch(string language, string id) => Language == language && Id == id;

    public override string ToString() =>
        $"{Language}: {Id} = {{{GenericVariants}, {MorningVariants}, {DayVariants}, {EveningVariants}, {NightVariants}}}";
}

/// <summary>How many recordings there are of each spoken line.</summary>
public sealed record VoiceCounts(VoiceCount[] Counts, GreetingCount[] Greetings)
{
    public int GetVoiceCount(string language, string id) => Array.Find(Counts, count => count.DoesMatch(language, id))?.Count ?? 0;

    public GreetingCount? GetGreetingCount(string language, string id) => Array.Find(Greetings, count => count.DoesMatch(language, id));
}
