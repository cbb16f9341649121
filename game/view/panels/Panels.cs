namespace VantorGames.HarnockAndZindle.View;

/// <summary>What all screens ask of the frame round the game.</summary>
public abstract class FramePanel : APanel
{
    /// <summary>The login state can be used.</summary>
    public abstract bool ButtonsEnabled { set; }

    /// <summary>What the open screen has put at the foot of an upright window.</summary>
    public abstract int BottomObjectCount { get; }
    /// <summary>Says there why nothing can be done before a world opens.</summary>
    public abstract bool NotAvailableTooltipEnabled { set; }

    public abstract void ClearBottomButtons();

    /// <summary>Upright, the menu is folded away until somebody wants it.</summary>
    public abstract bool ButtonPanelVisible { get; set; }

    public abstract void ShowConnectionError(bool show);
    public abstract void SetNavigationButtonActive(bool isActive);
}

/// <summary>What all screens ask of the menu.</summary>
public abstract class ButtonPanel : APanel
{
    public abstract bool ButtonsEnabled { get; set; }
    /// <summary>Says why the buttons do nothing before a world opens.</summary>
    public abstract bool NotAvailableTooltipEnabled { set; }
    /// <summary>Where the player is.</summary>
    public abstract NavigationSection CurrentNavSection { set; }
    /// <summary>Where a hint leads.</summary>
    public abstract NavigationSection ForceFlashSection { set; }

    public abstract void Fold();
    public abstract void SetLogingStateActive(bool isActive);
}

public abstract class StatsPanel : APanel
{
    public abstract bool StatsVisible { set; }
    public abstract bool RegistrationPanelMode { set; }
}

public abstract class ChatPanel : APanel
{
    /// <summary>The chat is open.</summary>
    public abstract bool IsVisible { get; set; }
    public abstract bool IsToggleButtonVisible { set; }
    public abstract string Input { get; set; }
}

/// <summary>The videos that the player may watch for a reward.</summary>
public abstract class TVPanel : APanel
{
    public abstract bool IsVisible { get; }

    public abstract void OnTVClicked();
}
