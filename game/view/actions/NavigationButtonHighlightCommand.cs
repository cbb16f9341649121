using System.Diagnostics.CodeAnalysis;
using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>A screen on which one sees where the buttons of the menu lead.</summary>
public interface IShowsPlaces
{
    bool TryGetHighlightComponent(NavigationSection route, [NotNullWhen(true)] out HighlightedImage? component);
}

/// <summary>Lights up the place that a button of the menu leads to, while the pointer rests on the button.</summary>
public sealed class NavigationButtonHighlightCommand(NavigationSection route, bool isUnderPointer) : AUIAction
{
    private static HighlightedImage? _lit;

    /// <summary>For screens that come back: the pointer may have left the button meanwhile.</summary>
    public static void ClearHighlight()
    {
        _lit.Alive()?.Highlighted = false;
        _lit = null;
    }

    protected override void DoExecute()
    {
        ClearHighlight();
        if (!isUnderPointer || ScreenManager.IsPortrait || ScreenManager.CurrentScreen is not IShowsPlaces screen) return;
        if (!screen.TryGetHighlightComponent(route, out var place)) return;
        place.Highlighted = true;
        _lit = place;
    }
}
