using VantorGames.Core.Helper;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How the hero steps up to something, and walks out of the room.</summary>
public abstract partial class ADungeonRoom
{
    protected const float Near = 1.5f, Through = 5, WalkSeconds = 0.5f;
    private const float ApproachSeconds = 0.5f, NoAnimationProceedDelay = 0.2f, IgnoreZoomDelay = 0.2f;

    /// <summary>Steps up to a point, and then does something there.</summary>
    protected IEnumerator<Wait> StartLandscapeZoom(LayoutRect zoomPoint, IEnumerator<Wait> action, bool alphaFade)
    {
        (Camera.StartPosition, Camera.TargetLeft, Camera.Scale, Camera.StartScale, Camera.TargetScale) = (null, zoomPoint, true, 1, Near);
        (Camera.AlphaEdge, Camera.AlphaCenter) = (alphaFade ? DotCamera.AlphaEdgeDefault : 1, 1);
        yield return Await(DotAnimations.Stepped(ApproachSeconds, phase => Camera.DoUpdate(-Ease.Smooth(phase)), () => Camera.DoUpdate(-1)));
        (Camera.StartPosition, Camera.StartScale) = (Camera.TargetLeft, Camera.TargetScale);
        yield return Await(action);
    }

    /// <summary>Upright the swipe has brought the hero there already, and with fewer animations nobody walks.</summary>
    protected void Approach(LayoutRect zoomPoint, IEnumerator<Wait> action, bool alphaFade = true) =>
        screen.Run(IsLandscape && !LessAnimations ? StartLandscapeZoom(zoomPoint, action, alphaFade) : action);

    /// <summary>Walks past what the server has agreed to ignore.</summary>
    protected void StartIgnore(LayoutRect landscapeZoomPoint, LayoutRect zoomTarget, LayoutRect zoomStart)
    {
        if (Dungeons.Status == DungeonStatus.RoomCompleted) Approach(landscapeZoomPoint, Ignore(zoomTarget, zoomStart));
        else OnError();
    }

    protected void StartEndRoomZoom(LayoutRect zoomTarget, LayoutRect? zoomStart, float targetScale, float startScale, float duration)
    {
        if (screen.Visible) screen.Run(EndRoomZoom(zoomTarget, zoomStart, targetScale, startScale, duration, zoomDelay: 0));
        else if (Type != DungeonStep.Boss) screen.SendProceed();
    }

    /// <summary>Out of a room in which the hero has not stepped up to anything.</summary>
    /// <param name="swipedTo">Where the swipe has left the camera, upright.</param>
    protected void WalkStraightTo(LayoutRect zoomTarget, LayoutRect swipedTo) =>
        StartEndRoomZoom(zoomTarget, IsLandscape ? null : swipedTo, Through, IsLandscape ? 1 : Near, WalkSeconds);

    private IEnumerator<Wait> Ignore(LayoutRect zoomTarget, LayoutRect zoomStart)
    {
        Hud.ShowHealthChange(Dungeons, showBorder: false, immediate: false);
        DotSounds.Play(DotSounds.DoorWalk, Scatter.Between(0.5f, 0.75f), Scatter.Between(0.9f, 1.1f));
        yield return Await(EndRoomZoom(zoomTarget, zoomStart, Through, Near, WalkSeconds, IgnoreZoomDelay));
    }

    private IEnumerator<Wait> EndRoomZoom(
        LayoutRect zoomTarget, LayoutRect? zoomStart, float targetScale, float startScale, float duration, float zoomDelay)
    {
        DoingPassThrough = true;
        yield return Wait.Seconds(LessAnimations ? NoAnimationProceedDelay : zoomDelay);
        if (!LessAnimations) yield return Await(Camera.ZoomTo(zoomTarget, duration, zoomStart, alpha: false, targetScale, startScale));
        DoingPassThrough = false;
        if (Type == DungeonStep.Boss && !LessAnimations) screen.EndBossRoom();
        else screen.SendProceed();
    }
}
