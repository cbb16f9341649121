/*
 * Holds the paths of sounds for callers to play themselves; the gate alone is loaded and played
 * from here, at a volume of 0.3, so that its callers need not know path or loudness.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What is heard between the rooms of the legendary dungeon.</summary>
internal static class DotRunSounds
{
    public const string GemOfFate = "sounds/dot/misc/gemoffate_receive";
    public const string Blessing = "sounds/dot/buff/receive_blessing", Curse = "sounds/dot/buff/receive_curse";
    public const string Chain = "sounds/dot/map/map_chain_fade_out", Impact = "sounds/dot/map/map_impact";
    public const string NewFloor = "sounds/dot/map/map_unlocknewarea";
    public const string Death = "sounds/dot/death/death", LegendaryOpen = "sounds/dot/map/legendary_open";

    public static void PlayGate() => SoundPlayer.LoadAndPlay(SoundPaths.DungeonGate, SoundType.Effect, volume: 0.3f);
}
