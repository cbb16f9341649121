using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>One of the people of the game says something. Nobody speaks too often, or twice the same.</summary>
/// <param name="bundle">The set of recordings, such as "barkeeper/standard".</param>
/// <param name="variant">Begins the names of the recordings.</param>
/// <param name="id">The speaker. Nobody in particular may speak at any time.</param>
/// <param name="variantCount">0 for one recording without a number. When nothing is given, what is known of the set counts.</param>
/// <param name="index">From 0. Chance decides, when nothing is given.</param>
public sealed class PlayVoiceAction(string bundle, string variant, string id = "", int? variantCount = null, int? index = null) : AUIAction
{
    private const string BundlePathRoot = "sounds/voice/", FallbackVoiceLanguage = "en";
    private const int MaxPlayRate = 300;

    private static readonly string[] SupportedVoiceLanguages = [FallbackVoiceLanguage, "de", "cs", "fr", "pl"];
    // By speaker, in seconds since the start.
    private static readonly Dictionary<string, double> LastPlayedTime = [];
    // The file that each set has played last.
    private static readonly Dictionary<string, string> LastPlayedVersion = [];

    private readonly string _set = GetSetPath(bundle);
    private readonly int _count = variantCount ?? VoiceCounts?.GetVoiceCount(VoiceLanguage, bundle) ?? 1;

    /// <summary>Loaded at the start; until then each line has one recording.</summary>
    public static VoiceCounts? VoiceCounts { get; set; }

    internal static string VoiceLanguage => GetVoiceLanguage(LocaProvider.CurrentLanguage);

    public static string GetVoiceLanguage(string language) => SupportedVoiceLanguages.Contains(language) ? language : FallbackVoiceLanguage;

    /// <summary>Where the recordings of a set are, in the language that is spoken.</summary>
    public static string GetSetPath(string bundle) => $"{BundlePathRoot}{VoiceLanguage}/{bundle}";

    /// <summary>A yes counts as having spoken.</summary>
    public static bool CanSpeakAgain(string id)
    {
        if (id.Length == 0) return true;
        double now = GameLoop.Current.Clock.RealTime;
        if (LastPlayedTime.TryGetValue(id, out double last) && now - last < AppParameters.GetInt("voicerate", MaxPlayRate)) return false;
        LastPlayedTime[id] = now;
        return true;
    }

    protected override void DoExecute()
    {
        if (SoundPlayer.CanPlayVoice() && CanSpeakAgain(id)) SoundPlayer.LoadAndPlayVoice(ChooseFile());
    }

    private string ChooseFile()
    {
        if (_count == 0) return $"{_set}/{variant}";
        int chosen = index ?? GameLoop.Current.Chance.Next(_count);
        if (index == null && FileOf(chosen) == LastPlayedVersion.GetValueOrDefault(_set)) chosen = (chosen + 1) % _count;
        return LastPlayedVersion[_set] = FileOf(chosen);
    }

    private string FileOf(int number) => $"{_set}/{variant}{number + 1:00}";
}

/// <summary>Greets as the time of the day demands.</summary>
public sealed class PlayGreetingVoiceAction : AUIAction
{
    private const string GenericPrefix = "generic", MorningPrefix = "morning", DayPrefix = "day", EveningPrefix = "evening", NightPrefix = "night";
    private const double GenericShare = 0.3;

    private static readonly Dictionary<string, string> LastPlayedVersion = [];

    private readonly string _set, _id;

    /// <inheritdoc cref="PlayVoiceAction" path="/param"/>
    public PlayGreetingVoiceAction(string bundle, string id)
    {
        (_set, _id) = (PlayVoiceAction.GetSetPath(bundle), id);
        if (PlayVoiceAction.VoiceCounts?.GetGreetingCount(PlayVoiceAction.VoiceLanguage, bundle) is { } counts)
            (_, _, GenericVariants, MorningVariants, DayVariants, EveningVariants, NightVariants) = counts;
    }

    /// <summary>Lowering it keeps the last lines from being said.</summary>
    public int GenericVariants { get; set; }
    public int MorningVariants { get; }
    public int DayVariants { get; }
    public int EveningVariants { get; }
    public int NightVariants { get; }

    public int MorningStart { get; init; } = 6;
    public int MorningEnd { get; init; } = 10;
    public int DayStart { get; init; } = 11;
    public int DayEnd { get; init; } = 16;
    public int EveningStart { get; init; } = 18;
    public int EveningEnd { get; init; } = 21;
    public int NightStart { get; init; } = 22;
    public int NightEnd { get; init; } = 5;

    private static Random Chance => GameLoop.Current.Chance;

    protected override void DoExecute()
    {
        if (SoundPlayer.CanPlayVoice() && PlayVoiceAction.CanSpeakAgain(_id)) SoundPlayer.LoadAndPlayVoice(ChooseFile());
    }

    private string ChooseFile()
    {
        var (prefix, count) = ChooseKind(GameLoop.Current.Clock.LocalNow.Hour);
        int number = Choose(count);
        if (FileOf(prefix, number) == LastPlayedVersion.GetValueOrDefault(_set))
        {
            if (count > 1) number = number % count + 1;
            else if (GenericVariants > 0) (prefix, number) = (GenericPrefix, Choose(GenericVariants));
        }
        return LastPlayedVersion[_set] = FileOf(prefix, number);
    }

    private (string Prefix, int Count) ChooseKind(int hour)
    {
        var generic = (GenericPrefix, GenericVariants);
        var timely = MorningVariants > 0 && IsWithin(MorningStart, MorningEnd) ? (MorningPrefix, MorningVariants)
            : DayVariants > 0 && IsWithin(DayStart, DayEnd) ? (DayPrefix, DayVariants)
            : EveningVariants > 0 && IsWithin(EveningStart, EveningEnd) ? (EveningPrefix, EveningVariants)
            : NightVariants > 0 && IsWithin(NightStart, NightEnd) ? (NightPrefix, NightVariants)
            : generic;
        return GenericVariants > 0 && Chance.NextDouble() < GenericShare ? generic : timely;

        bool IsWithin(int start, int end) => start <= end ? hour >= start && hour <= end : hour >= start || hour <= end;
    }

    private static int Choose(int count) => count < 1 ? 1 : Chance.Next(count) + 1;

    private string FileOf(string prefix, int number) => $"{_set}/{prefix}{number:00}";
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
