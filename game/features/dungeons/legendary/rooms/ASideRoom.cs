namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A room with something at the left that may be used, and the way on at the right.</summary>
public abstract class ASideRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    public override void OnIgnore() => SendInteraction(DungeonInteractionType.SpecialIgnore,
        () => StartIgnore(ZoomPoints.SpecialRight, ZoomPoints.SpecialRight, ZoomPoints.SpecialRight));

    public override void LeaveRoom() => StartEndRoomZoom(ZoomPoints.SpecialRight, ZoomPoints.SpecialLeft, Through, Near, WalkSeconds);

    /// <summary>Waits until what has happened to the hero's life has been seen.</summary>
    protected Wait ShowHealthStep()
    {
        if (Dungeons.LatestBuffType != DungeonBuffType.Potion) ShowDamage();
        return Dungeons.HasHealthDiff ? ShowLatestBuff(otherwiseSeconds: 0.5f) : Wait.Seconds(0.1);
    }
}
