namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Keeps a board at the foot of a scene above the bar, in a window that is higher than the page. Added once the board has its place.
/// </summary>
public sealed class FollowsBottomBar : Component, IFitsWindow
{
    private float _lowered;

    public void Fit(WindowFit window)
    {
        float lowered = (window.Rect.Height - Upright.Height) / 2;
        Rect.Position -= new System.Numerics.Vector2(0, lowered - _lowered);
        _lowered = lowered;
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }
}
