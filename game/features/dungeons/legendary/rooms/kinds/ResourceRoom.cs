/*
 * Gathers a resource in a passage room and then lets the hero move on. OnInteract asks the server
 * first, while OnRewardChosen goes straight on; both meet in OnCollectResource, which passes
 * CollectItem a callback that runs the OnResourceCollected coroutine.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Stone, wood, souls or splinters that lie in the way and are taken along.</summary>
/// <param name="specialOverlay02">What is left of them.</param>
public sealed class ResourceRoom(DungeonRoomScreen screen, RoomOverlay specialOverlay01, RoomOverlay specialOverlay02) : APassageRoom(screen)
{
    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.EventRoom;
        specialOverlay01.Show(Sprites, 0);
        specialOverlay02.Show(Sprites, 1);
        // Shown first so that it has its picture, then hidden until OnResourceCollected fades or
        // swaps it in for the first overlay.
        specialOverlay02.Conceal();
    }

    public override void OnInteract() => SendInteraction(DungeonInteractionType.SpecialUse, OnCollectResource);
    public override void OnRewardChosen() => OnCollectResource();

    private void OnCollectResource() => CollectItem(() => Screen.Run(OnResourceCollected()));

    private IEnumerator<Wait> OnResourceCollected()
    {
        // Special_Arcane, the fourth step that builds this room, takes the default branch.
        DotSounds.Play(Type switch
        {
            DungeonStep.Special_Rocks => SoundPaths.HarvestStone,
            DungeonStep.Special_Wood => SoundPaths.HarvestWood,
            DungeonStep.Special_Souls => SoundPaths.HarvestSouls,
            _ => DotSounds.Arcane,
        });
        RoomEffects.Puff(ZoomPoints.ContainerZoomPoint.Rect.WorldCenter, 0.8f);
        if (LessAnimations) specialOverlay02.Replace(specialOverlay01);
        else yield return Await(DotAnimations.FadeTo(specialOverlay01, specialOverlay02, 1));
        DotTools.ShowLoot(ZoomPoints.Center, Dungeons, DungeonInfo, playSound: false);
        yield return Wait.Seconds(0.7);
        LeaveRoom();
    }
}
