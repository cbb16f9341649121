/*
 * Chooses a tune from the tavern's event state and plays it as a quiet effect, remembering the
 * last one to avoid repeats.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>A short tune for the event that runs. None is played twice in a row.</summary>
public static class EventJingleHelper
{
    private const string Folder = "sounds/jingles/jingle_";
    private const float Volume = 0.2f;

    /// <summary>
    /// Full path of the last tune started, shared by all callers.
    /// </summary>
    private static string? _lastJinglePlayed;

    /// <param name="useDealerEvent">The dealer sings of what he sells.</param>
    public static void PlayJingle(GameModel gameModel, bool useDealerEvent)
    {
        // No running event means no name, and then nothing is played or remembered.
        if ((useDealerEvent ? OfDealer(gameModel.Tavern) : OfTavern(gameModel.Tavern.SpecialEvent)) is { } name) PlayJingle(Folder + name);
    }

    public static void PlayJingle(string name)
    {
        // Leaving before the name is stored means that a tune held back by the sound settings can
        // still play later.
        if (name == _lastJinglePlayed || !SoundPlayer.CanPlaySoundGroup(SoundType.Effect)) return;
        SoundPlayer.LoadAndPlay(name, SoundType.Effect, Volume);
        _lastJinglePlayed = name;
    }

    /// <summary>
    /// The first match wins, so Christmas goes before a sale that runs at the same time.
    /// </summary>
    private static string? OfDealer(Tavern tavern) => tavern switch
    {
        { XmasStart: true } or { XmasEnd: true } => "xmas",
        { Halloween: true } => "halloween",
        { EasterStart: true } or { EasterEnd: true } => "easter",
        { AnniversaryStart: true } or { AnniversaryEnd: true } or { IsAnySale: true } => "event",
        _ => null
    };

    /// <summary>
    /// Events without a tune of their own get the general one; only None stays silent.
    /// </summary>
    private static string? OfTavern(SpecialEvent special) => special switch
    {
        SpecialEvent.None => null,
        SpecialEvent.AnniversaryLDStart => "birthday",
        SpecialEvent.XmasLDStart or SpecialEvent.XmasLDEnd => "xmas",
        SpecialEvent.EasterLDStart => "easter",
        SpecialEvent.Halloween => "halloween",
        SpecialEvent.Oktoberfest => "oktoberfest",
        _ => "event"
    };
}
