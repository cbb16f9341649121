namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The videos that the player may watch for a reward.</summary>
public abstract class TVPanel : APanel
{
    public abstract bool IsVisible { get; }

    public abstract void OnTVClicked();
}
