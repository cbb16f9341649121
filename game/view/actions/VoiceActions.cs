using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>One of the people of the game says something. Nobody speaks too often, or twice the same.</summary>
public abstract class AVoiceAction : AUIAction
{
    private const double MaxPlayRate = 300;
    private const string FallbackLanguage = "en";

    private static readonly string[] SupportedLanguages = [FallbackLanguage, "de", "cs", "fr", "pl"];
    // By speaker, in seconds since the start.
    private static readonly Dictionary<string, double> LastPlayed = [];

    private readonly string _id;

    /// <param name="id">The speaker. Nobody in particular may speak at any time.</param>
    protected AVoiceAction(string set, string id)
    {
        (_id, Name) = (id, set);
        Language = GetVoiceLanguage(LocaProvider.CurrentLanguage);
        Set = $"sounds/voice/{Language}/{set}";
    }

    /// <summary>Loaded at the start; until then each line has one recording.</summary>
    public static VoiceCounts? VoiceCounts { get; set; }

    protected string Language { get; }
    protected string Name { get; }
    /// <summary>Where the recordings are.</summary>
    protected string Set { get; }

    protected static Random Chance => GameLoop.Current.Chance;

    public static string GetVoiceLanguage(string language) => SupportedLanguages.Contains(language) ? language : FallbackLanguage;

    public static bool CanSpeakAgain(string id)
    {
        if (id.Length == 0) return true;
        double now = GameLoop.Current.Clock.RealTime;
        if (LastPlayed.TryGetValue(id, out double last) && now - last < AppParameters.GetInt("voicerate", (int)MaxPlayRate)) return false;
        LastPlayed[id] = now;
        return true;
    }

    protected sealed override void DoExecute()
    {
        // Who is muted has not spoken.
        if (SoundPlayer.CanPlayVoice() && CanSpeakAgain(_id)) SoundPlayer.LoadAndPlayVoice(ChooseFile());
    }

    protected abstract string ChooseFile();
}

/// <param name="variant">Begins the names of the recordings.</param>
/// <param name="variantCount">0 for one recording without a number. When nothing is given, what is known of the set counts.</param>
/// <param name="index">From 0. Chance decides, when nothing is given.</param>
public sealed class PlayVoiceAction(string set, string variant, string id = "", int? variantCount = null, int? index = null) : AVoiceAction(set, id)
{
    private static readonly Dictionary<string, string> LastFiles = [];

    protected override string ChooseFile()
    {
        int count = variantCount ?? VoiceCounts?.GetVoiceCount(Language, Name) ?? 1;
        if (count == 0) return $"{Set}/{variant}";
        int chosen = index ?? Chance.Next(count);
        if (index == null && FileOf(chosen) == LastFiles.GetValueOrDefault(Set)) chosen = (chosen + 1) % count;
        return LastFiles[Set] = FileOf(chosen);
    }

    private string FileOf(int number) => $"{Set}/{variant}{number + 1:00}";
}

/// <summary>Greets as the time of the day demands.</summary>
public sealed class PlayGreetingVoiceAction(string set, string id) : AVoiceAction(set, id)
{
    private const string Generic = "generic";
    private const double GenericShare = 0.3;

    private static readonly Dictionary<string, string> LastFiles = [];

    public int MorningStart { get; init; } = 6;
    public int MorningEnd { get; init; } = 10;
    public int DayStart { get; init; } = 11;
    public int DayEnd { get; init; } = 16;
    public int EveningStart { get; init; } = 18;
    public int EveningEnd { get; init; } = 21;
    public int NightStart { get; init; } = 22;
    public int NightEnd { get; init; } = 5;

    protected override string ChooseFile()
    {
        var counts = VoiceCounts?.GetGreetingCount(Language, Name) ?? new GreetingCount(Language, Name, 0, 0, 0, 0, 0);
        var (prefix, count) = ChooseKind(counts, GameLoop.Current.Clock.LocalNow.Hour);
        int number = Choose(count);
        if (FileOf(prefix, number) == LastFiles.GetValueOrDefault(Set))
        {
            if (count > 1) number = number % count + 1;
            else if (counts.Generic > 0) (prefix, number) = (Generic, Choose(counts.Generic));
        }
        return LastFiles[Set] = FileOf(prefix, number);
    }

    private (string Prefix, int Count) ChooseKind(GreetingCount counts, int hour)
    {
        var (prefix, count) = IsWithin(MorningStart, MorningEnd) ? ("morning", counts.Morning)
            : IsWithin(DayStart, DayEnd) ? ("day", counts.Day)
            : IsWithin(EveningStart, EveningEnd) ? ("evening", counts.Evening)
            : IsWithin(NightStart, NightEnd) ? ("night", counts.Night)
            : (Generic, 0);
        bool isGeneric = count == 0 || (counts.Generic > 0 && Chance.NextDouble() < GenericShare);
        return isGeneric ? (Generic, counts.Generic) : (prefix, count);

        bool IsWithin(int start, int end) => start <= end ? hour >= start && hour <= end : hour >= start || hour <= end;
    }

    private static int Choose(int count) => count == 0 ? 1 : Chance.Next(count) + 1;

    private string FileOf(string prefix, int number) => $"{Set}/{prefix}{number:00}";
}

/// <param name="singleInstance">It never plays over itself.</param>
public sealed class PlaySoundAction(SoundClip sound, SoundType type, bool singleInstance = false, float volume = 1) : AUIAction
{
    protected override void DoExecute()
    {
        if (singleInstance) SoundPlayer.PlaySingleInstance(sound, type, volume, restartExisting: false);
        else SoundPlayer.Play(sound, type, volume);
    }
}
