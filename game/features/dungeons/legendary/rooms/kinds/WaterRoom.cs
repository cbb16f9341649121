namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A lake that rises while the narrator talks. Whoever has not dived when the room is full is washed out of it.</summary>
/// <param name="specialOverlay01">The water that has risen.</param>
/// <param name="waterEffect">Its crest, who floats on that, and the fish below.</param>
public sealed class WaterRoom(
    DungeonRoomScreen screen, RoomOverlay specialOverlay01, RoomOverlay lake, RoomOverlay waterEffect, DungeonRoomFire fire) : APassageRoom(screen)
{
    private const string Voice = "special_water";
    private const float SilentDuration = 12, TorchLevel = 0.54f;
    // How high the lake stands when the hero comes in, and how far it rises.
    private const float Shore = 540, Rise = DotView.Height - Shore;

    private static readonly SKColorF WaterColor = new(0, 0.5f, 1, 0.254902f);

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = roomSprites.EventRoom;
        lake.Show(Sprites, 0);
        waterEffect.Show(Sprites, 1);
        specialOverlay01.Rect.Stretch();
        (specialOverlay01.IsPlate, specialOverlay01.Color, specialOverlay01.Shown) = (true, WaterColor, true);
        specialOverlay01.Node.ToFront();
        ShowLevel(0);
    }

    public void StartWaterRoom()
    {
        Screen.AllowInteraction();
        DotSounds.Play(DotSounds.Water, 0.85f);
        LoadVoice("dot/" + Voice, Voice + "01", length =>
        {
            if (length != null) new PlayVoiceAction("dot/" + Voice, Voice).Execute();
            Screen.Run(StartWaterTimer(Math.Max(1, length ?? SilentDuration)));
        });
    }

    public override void OnInteract() => SendInteraction(DungeonInteractionType.SpecialUse, LeaveRoom);

    private IEnumerator<Wait> StartWaterTimer(float duration)
    {
        bool isLit = true;
        foreach (float level in DotAnimations.Phases(duration))
        {
            ShowLevel(level);
            if (isLit && level > TorchLevel)
            {
                isLit = false;
                DotSounds.Play(DotSounds.TorchOff);
                fire.TurnOff();
                Screen.Darken(1);
            }
            yield return DotAnimations.Step;
        }
        // A dive that is under way may still fail.
        while (Screen.IsSending) yield return DotAnimations.Step;
        if (Dungeons.CurrentStep != 0) yield break;
        Screen.DisallowInteraction();
        SendInteraction(DungeonInteractionType.SpecialIgnore, () =>
        {
            ShowDamage();
            LeaveRoom();
        });
    }

    private void ShowLevel(float level)
    {
        specialOverlay01.Rect.Stretch(top: Rise * (1 - level));
        waterEffect.Rect.Position = new(0, Rise * level);
    }
}
