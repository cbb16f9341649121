/*
 * Crossing the lava: SpecialUse is sent, and the reply calls LeaveRoom, which shows the damage and
 * embers before the usual walk out.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed class LavaRoom(DungeonRoomScreen screen, RoomOverlay specialOverlay01, RoomOverlay specialOverlay02) : APassageRoom(screen)
{
    public override float Gloom => 0.7f;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.EventRoom;
        specialOverlay01.Show(Sprites, 0);
        specialOverlay02.Show(Sprites, 1);
    }

    public override void OnInteract() => SendInteraction(DungeonInteractionType.SpecialUse, LeaveRoom);

    public override void LeaveRoom()
    {
        ShowDamage();
        RoomEffects.Embers(ZoomPoints.ContainerZoomPoint.Rect.WorldCenter);
        // HasHealthDiff keeps the sound for a crossing that changed the hero's health; the embers
        // rise either way.
        if (Dungeons.HasHealthDiff) DotSounds.Play(DotSounds.LavaDrop, 0.7f);
        base.LeaveRoom();
    }
}
