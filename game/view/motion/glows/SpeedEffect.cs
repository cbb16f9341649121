namespace VantorGames.HarnockAndZindle.View;

/// <summary>Shows copies of an image while it runs fast. Whoever makes the copies places and moves them.</summary>
public sealed class SpeedEffect(Image? parent, params Image[] ghosts) : Component, IFrameStep
{
    public bool IsActive { get; set; }

    public void Frame()
    {
        if (parent == null) return;
        foreach (var ghost in ghosts) (ghost.Shown, ghost.Sprite) = (IsActive, parent.Sprite);
    }
}
