namespace VantorGames.HarnockAndZindle.View.Panels;

public enum InteractionMode { Clicked = 0, Enter = 1, Exit = 2 }

/// <summary>
/// A drawer of the cabinet, which leads to one section of the game. It is light where the player is, its rim breathes when something
/// waits there, and while something runs its label fills and tells the time.
/// </summary>
public sealed partial class NavigationButton : VantorButton
{
    private const float PulsePerSecond = 5, FaintestRim = 0.3f;
    // Between its steps nothing has to be drawn.
    private const int PulseSteps = 12;

    private readonly string _textID;

    public NavigationSection NavigationSection { get; }

    /// <summary>Hears of the pointer's coming and going even while the drawer cannot be pressed.</summary>
    public Signal<InteractionMode> ClickAction { get; } = new();

    /// <summary>The player is there.</summary>
    public bool Highlighted
    {
        get;
        set
        {
            field = value;
            ShowState(State);
        }
    }

    /// <summary>Something waits there.</summary>
    public bool IsFlashing
    {
        get;
        set
        {
            field = value;
            _rim.Shown = value;
        }
    }

    /// <summary>How far that which runs there has come, up to 1.</summary>
    public float Progress { set => _name.Filled = value; }

    /// <summary>Tells the time that can be shown in place of the name.</summary>
    public Func<GameModel, string>? HoverTextFunc { get; set; }

    /// <summary>Shows the name, or the time when the pointer or the player's setting asks for it.</summary>
    public void DoUpdate(GameModel model, bool alwaysShowTimer)
    {
        bool isAsked = alwaysShowTimer || State is WidgetState.Highlighted or WidgetState.Pressed;
        if (HoverTextFunc != null && isAsked) _name.Text = HoverTextFunc(model);
        else _name.TextID = _textID;
    }

    /// <summary>Nothing runs there any more.</summary>
    public void ResetText() => (HoverTextFunc, _name.TextID) = (null, _textID);

    /// <summary>All rims breathe in step.</summary>
    public void Pulse()
    {
        if (!IsFlashing) return;
        double step = Math.Round(Wave.Between(0, 1, PulsePerSecond) * PulseSteps);
        _rim.Tint = new(1, 1, 1, float.Lerp(FaintestRim, 1, (float)step / PulseSteps));
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce) => ShowState(state);
}
