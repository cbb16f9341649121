namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Keeps a board at the foot of a scene from covering what stands above it, in a window whose painting is enlarged or goes on. Added once
/// the board has its place.
/// </summary>
/// <param name="top">Of the board, where the painting has its own size.</param>
public sealed class FollowsScene(float top) : Component, IFitsWindow
{
    /// <summary>Between the board and the edge of the window.</summary>
    private const float Least = 16;

    private float _lowered;

    public void Fit(WindowFit window)
    {
        float enlarged = (Backdrop.CoverOf(window.Free.Size) - 1) * (top - StageGrid.Height / 2);
        float lowered = MathF.Round(Math.Min(enlarged, window.Free.Bottom - StageGrid.Bottom - Least));
        Rect.Position -= new System.Numerics.Vector2(0, lowered - _lowered);
        _lowered = lowered;
    }

    protected override void OnCreated()
    {
        if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
    }
}
