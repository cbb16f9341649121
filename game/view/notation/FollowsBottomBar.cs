namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Keeps a board at the foot of a scene above the bar, in a window that is higher than the page. Added once the board has its place.
/// </summary>
public sealed class FollowsBottomBar : Component, IFitsWindow
{
    private float _lowered;

    /// <summary>Its upper edge stays where it is.</summary>
    public bool Grows { get; init; }

    public void Fit(WindowFit window)
    {
        float lowered = (window.Rect.Height - Upright.Height) / 2;
        var way = new System.Numerics.Vector2(0, lowered - _lowered);
        if (Grows) Rect.OffsetMin -= way;
        else Rect.Position -= way;
        _lowered = lowered;
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }
}
