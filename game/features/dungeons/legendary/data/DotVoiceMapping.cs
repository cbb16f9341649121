/*
 * Lists the narrator's recordings by situation, each with its text key and the bundle, variant and
 * index that find the sound. Lines derives all of these from a situation name and a count, so the
 * names of texts and bundles must keep to its pattern. Each new mapping builds its own arrays, and
 * an initializer may replace a whole set.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A line of the narrator: its text, and the recording that goes with it.</summary>
/// <param name="id">The number of the recording, from 1.</param>
public sealed class DotVoiceInfo(string locaKey, string bundleName, string variantName, int id)
{
    public string LocaKey => locaKey;
    public string BundleName => bundleName;
    public string VariantName => variantName;
    /// <summary>From 0, as the player of voices counts.</summary>
    public int Id => id - 1;
}

/// <summary>What the narrator has to say in each situation.</summary>
public sealed class DotVoiceMapping
{
    public DotVoiceInfo[] BlockedSamples { get; init; } = Lines("blocked", 6);
    public DotVoiceInfo[] BossGeneralSamples { get; init; } = Lines("boss", 4);
    public DotVoiceInfo[] FirstLevelBossSamples { get; init; } = Lines("boss_first", 2);
    public DotVoiceInfo[] SecondLevelBossSamples { get; init; } = Lines("boss_second", 2);
    public DotVoiceInfo[] ThirdLevelBossSamples { get; init; } = Lines("boss_third", 2);
    public DotVoiceInfo[] FourthLevelBossSamples { get; init; } = Lines("boss_fourth", 2);
    public DotVoiceInfo[] DarkSamples { get; init; } = Lines("dark", 6);
    public DotVoiceInfo[] DeathSamples { get; init; } = Lines("death", 9);
    public DotVoiceInfo[] LockedSamples { get; init; } = Lines("locked", 6);
    /// <summary>
    /// Empty, so whoever picks a line must allow for a situation that has none.
    /// </summary>
    public DotVoiceInfo[] LootSamples { get; init; } = [];
    public DotVoiceInfo[] LowHealthSamples { get; init; } = Lines("low_health", 6);
    public DotVoiceInfo[] MiscSamples { get; init; } = Lines("misc", 12);
    public DotVoiceInfo[] MonsterSamples { get; init; } = Lines("monster", 10);
    public DotVoiceInfo[] NewStageSamples { get; init; } = Lines("new_stage", 3);
    public DotVoiceInfo[] RespawnSamples { get; init; } = Lines("respawn", 4);
    /// <summary>Numbered like the traps.</summary>
    public DotVoiceInfo[] TrapSamples { get; init; } = Lines("trap", 9);
    public DotVoiceInfo[] VictorySamples { get; init; } = Lines("victory", 3);
    public DotVoiceInfo[] EmptyContainer { get; init; } = Lines("empty_container", 6);

    /// <summary>
    /// Numbers run from 1 to count: Lines("dark", 6) gives the keys dot_dark_1 to dot_dark_6, all
    /// with bundle "dot/dark" and variant "dark", while their Id runs from 0 to 5. A count that is
    /// raised needs a text and a recording for the new number.
    /// </summary>
    private static DotVoiceInfo[] Lines(string situation, int count) =>
        [.. Enumerable.Range(1, count).Select(number => new DotVoiceInfo($"dot_{situation}_{number}", "dot/" + situation, situation, number))];
}
