namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A room that has only one way: whatever the player presses is the same choice.</summary>
public abstract class APassageRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    public override bool HasUpArrowInteraction => true;

    public override void OnRightClicked() => OnInteract();
    public override void OnUpArrow() => OnInteract();
    public override void LeaveRoom() => WalkStraightTo(ZoomPoints.PassageZoomPoint, ZoomPoints.PassageZoomPoint);
}
