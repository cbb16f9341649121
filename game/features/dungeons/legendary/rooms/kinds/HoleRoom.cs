namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hole. The hero falls into it without being asked, for as long as the narrator talks.</summary>
public sealed class HoleRoom(DungeonRoomScreen screen, RoomOverlay specialOverlay01) : ADungeonRoom(screen)
{
    private const string Voice = "special_hole";
    // The narrator goes on after the landing. Without him there is time to read his line.
    private const float AfterLanding = 3, SilentDuration = 6.5f, ShortestFall = 1, Pause = 0.8f;

    private float _audioDuration = SilentDuration;

    public override float Gloom => 0;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        BackgroundImage.Sprite = Sprites?.Room;
        specialOverlay01.Show(Sprites, 0);
    }

    public void StartHoleRoom()
    {
        Screen.DisallowInteraction();
        if (LessAnimations) OnInteract();
        else LoadVoice("dot/" + Voice, Voice + "01", length =>
        {
            if (length != null) new PlayVoiceAction("dot/" + Voice, Voice).Execute();
            _audioDuration = length ?? SilentDuration;
            OnInteract();
        });
    }

    public override void OnInteract()
    {
        // A deadly fall is shown to its end.
        IsFighting = true;
        SendInteraction(DungeonInteractionType.SpecialUse, () => Screen.Run(HoleFall()));
    }

    public override void OnIgnore() => OnInteract();
    public override void LeaveRoom() => Screen.SendProceed();

    private IEnumerator<Wait> HoleFall()
    {
        float seconds = Math.Max(ShortestFall, _audioDuration - AfterLanding);
        yield return LessAnimations ? Wait.Seconds(Pause) : Await(Camera.ZoomTo(ZoomPoints.HoleZoomPoint, seconds, null, alpha: false, Through, 1));
        DotSounds.Play(DotSounds.HoleDrop);
        RoomEffects.Stars(ZoomPoints.HoleZoomPoint.Rect.WorldCenter, 10);
        ShowDamage();
        yield return Wait.Seconds(Pause);
        LeaveRoom();
    }
}
