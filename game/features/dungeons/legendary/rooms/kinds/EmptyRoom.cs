/*
 * Nothing waits in this room: interacting sends Proceed, and the reply walks the hero on through
 * LeaveRoom.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed class EmptyRoom(DungeonRoomScreen screen) : APassageRoom(screen)
{
    public override void SetBackground(DotRoomSprites roomSprites) => BackgroundImage.Sprite = roomSprites.InteractionRoom;
    public override void OnInteract() => SendInteraction(DungeonInteractionType.Proceed, LeaveRoom);
}
