/*
 * Plays a special that changes the hero's health. OnInteract sends SpecialUse, the reply brings
 * the camera near, and SpecialGetHealth then plays glitter and sound together before it shows the
 * change. The hero then walks on or, if dead, the room is ended.
 */
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The fountain, the narrator's tea and the rainbow: they change the hero's life, not always for the better.</summary>
public sealed class HealthRoom(DungeonRoomScreen screen, RoomOverlay specialOverlay) : ASideRoom(screen)
{
    private const float SoundSeconds = 1.8f;
    private const int GlitterWaves = 4;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.RightDoorRoom;
        specialOverlay.Show(Sprites, 0);
    }

    public override void OnInteract()
    {
        // Stays raised until the change of health has been shown, and SpecialGetHealth lowers it
        // before it acts on a death.
        IsFighting = true;
        SendInteraction(DungeonInteractionType.SpecialUse, StartSpecialHealthChanged, holdBack: true);
    }

    private void StartSpecialHealthChanged() => Approach(ZoomPoints.SpecialLeft, SpecialGetHealth());

    private IEnumerator<Wait> SpecialGetHealth()
    {
        SoundPlayer.StopVoice();
        if (!LessAnimations) Screen.Run(Glitter());
        // With effects muted or animations reduced this is false, and the health step follows
        // without a wait.
        if (PlayInteractionSoundeffect(Type, out float waitTime)) yield return Wait.Seconds(waitTime);
        yield return ShowHealthStep();
        IsFighting = false;
        // The living leave before the screen is released, while the dead get EndRoom after it.
        if (!IsDead) LeaveRoom();
        Screen.Release();
        if (IsDead) EndRoom(Dungeons.Status);
    }

    /// <summary>Whatever comes of it, it looks promising.</summary>
    private IEnumerator<Wait> Glitter()
    {
        // Four bursts 1.8 / 4 = 0.45 seconds apart fill the time the sound is given.
        for (int wave = 0; wave < GlitterWaves; wave++)
        {
            RoomEffects.Glitter(ZoomPoints.SpecialLeft.Rect.WorldCenter);
            yield return Wait.Seconds(SoundSeconds / GlitterWaves);
        }
    }

    private bool PlayInteractionSoundeffect(DungeonStep type, out float waitTime)
    {
        waitTime = 0;
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Effect) || LessAnimations) return false;
        var (sound, volume) = type switch
        {
            DungeonStep.Special_Rainbow => (DotSounds.Rainbow, 0.45f),
            DungeonStep.Special_Narrator => (DotSounds.NarratorDrink, 1),
            _ => (DotSounds.LifeFountain, 1),
        };
        SoundPlayer.LoadAndPlay(sound, SoundType.Effect, volume);
        waitTime = SoundSeconds;
        return true;
    }
}
