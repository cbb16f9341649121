namespace VantorGames.HarnockAndZindle.View;

public abstract class ChatPanel : APanel
{
    /// <summary>The chat is open.</summary>
    public abstract bool IsVisible { get; set; }
    /// <summary>Somebody has written and has not been read.</summary>
    public abstract bool IsBlinking { get; }
    public abstract bool IsToggleButtonVisible { set; }
    public abstract string Input { get; set; }
}

/// <summary>The videos that the player may watch for a reward.</summary>
public abstract class TVPanel : APanel
{
    public abstract bool IsVisible { get; }

    public abstract void OnTVClicked();
}
