namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Keeps the head of a wide scene at the upper edge of a window that is higher than the stage, where what lies behind it has its main
/// things in the middle. Added once the part has its place.
/// </summary>
public sealed class FollowsTop : Component, IFitsWindow
{
    private float _raised;

    public void Fit(WindowFit window)
    {
        float raised = ScreenManager.IsPortrait ? 0 : -window.Whole.Top;
        Rect.Position += new System.Numerics.Vector2(0, raised - _raised);
        _raised = raised;
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }
}
