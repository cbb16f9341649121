using VantorGames.Engine.Widgets;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Rolls a text from its top to its bottom at an even pace.</summary>
public sealed class TextScroller(ScrollView? scroller) : Component
{
    private bool _start;

    /// <summary>In seconds.</summary>
    public float Duration { get; set; } = 36;

    /// <summary>While it is hidden, it starts when it is shown next.</summary>
    public void StartScrolling()
    {
        _start = !IsShown;
        if (IsShown) Run(DotAnimations.Stepped(Duration, passed => scroller?.VerticalNormalizedPosition = 1 - passed));
    }

    protected override void OnShown()
    {
        if (_start) StartScrolling();
    }
}
