namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A wheel of fortune. The server decides the prize, and the wheel is stopped on a field that shows it.</summary>
/// <param name="specialOverlay01">The stand.</param>
/// <param name="specialOverlay02">The pointer.</param>
public sealed class WheelRoom(
    DungeonRoomScreen screen, RoomOverlay specialOverlay01, RoomOverlay specialOverlay02, RoomOverlay wheel, WheelSpinner wheelSpinner)
    : ASideRoom(screen)
{
    private const float Axle = 1030, HubY = 620, PointerY = 270;

    /// <summary>From 0: a blessing, keys lost, gold, a curse, keys won.</summary>
    public static int GetWheelField(DungeonStep stepType, long stepValue) => stepType switch
    {
        DungeonStep.LootGold => 2,
        DungeonStep.LootItem => stepValue < 1 ? 1 : 4,
        _ => stepValue <= (int)DungeonBuffType.HealOverTime ? 0 : 3,
    };

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.RightDoorRoom;
        specialOverlay01.Show(Sprites, 0);
        specialOverlay02.Show(Sprites, 1);
        specialOverlay02.PivotAt(Axle, PointerY);
        wheel.Show(Sprites, 2);
        wheel.PivotAt(Axle, HubY);
        wheelSpinner.SetStopper(specialOverlay02.Rect);
        wheelSpinner.IsAnimated = true;
    }

    public override void OnInteract() => SendInteraction(DungeonInteractionType.SpecialUse, StartWheel);
    public override void OnRewardChosen() => StartWheel();

    private void StartWheel() => Approach(ZoomPoints.SpecialLeft, SpecialWheel(), alphaFade: false);

    private IEnumerator<Wait> SpecialWheel()
    {
        int field = GetWheelField(Dungeons.Step, Dungeons.Value);
        if (LessAnimations) wheelSpinner.SetWheelTo(field);
        else wheelSpinner.SpinTowards(field);
        while (wheelSpinner.IsSpinning) yield return Wait.Seconds(0.5);
        yield return Wait.Seconds(0.2);
        Loot();
    }
}
