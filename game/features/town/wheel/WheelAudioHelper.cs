/*
 * Plays the voice of the wheel's owner: the limit line in place of a greeting once the turns are
 * used up, and after that a reaction chosen by mood.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the owner of the wheel says.</summary>
public static class WheelAudioHelper
{
    public static void PlayGreetingAudio(bool reachedMaxTurns)
    {
        if (reachedMaxTurns) new PlayVoiceAction("wheel/limit", "limit", "wheelLimit").Execute();
        else new PlayGreetingVoiceAction("wheel/greeting", "wheelguy").Execute();
    }

    public static void PlayReactionAudio(FortuneGuyMood mood)
    {
        // Angry has no case of its own and takes the default.
        string variant = mood switch { FortuneGuyMood.Happy => "mood_happy", FortuneGuyMood.SuperAngry => "mood_superangry", _ => "mood_angry" };
        new PlayVoiceAction("wheel/" + variant, variant).Execute();
    }
}
