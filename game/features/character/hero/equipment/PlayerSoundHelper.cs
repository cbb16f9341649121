/*
 * Plays a companion's voice by looking its type up in a fixed table of sound paths; a type without
 * an entry, such as CompanionType.Doll, stays silent.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

internal static class PlayerSoundHelper
{
    private static readonly Dictionary<CompanionType, string> Voices = new()
    {
        [CompanionType.Vida] = "sounds/companions/companion_bertram",
        [CompanionType.Reza] = "sounds/companions/companion_markward",
        [CompanionType.Dozozizaz] = "sounds/companions/companion_dozozizaz"
    };

    public static void PlayCompanionSound(CompanionType type)
    {
        if (Voices.TryGetValue(type, out string? voice)) SoundPlayer.LoadAndPlayVoice(voice);
    }
}
