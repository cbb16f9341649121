using System.Diagnostics.CodeAnalysis;
using VantorGames.Core.UI.Components;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>A screen on which one sees where the buttons of the menu lead.</summary>
public interface IShowsPlaces
{
    bool TryGetHighlightComponent(NavigationSection route, [NotNullWhen(true)] out HighlightedImage? component);
}

/// <summary>Lights up the place that a button of the menu leads to, while the pointer rests on the button.</summary>
/// <param name="tintColor">Without one the place keeps its colour.</param>
public sealed class NavigationButtonHighlightCommand(NavigationSection route, InteractionMode interactionMode, SKColorF? tintColor = null)
    : AUIAction
{
    protected override void DoExecute()
    {
        if (ScreenManager.IsPortrait || interactionMode == InteractionMode.Clicked) return;
        var screen = ScreenManager.CurrentScreenType;
        // A drawer may lead elsewhere by the time the pointer leaves it, so whatever is lit goes out.
        NavigationButtonHighlightHandler.ClearHighlight(screen);
        if (ScreenManager.CurrentScreen is not IShowsPlaces places || !places.TryGetHighlightComponent(route, out var place)) return;
        bool isLit = interactionMode == InteractionMode.Enter;
        if (isLit) NavigationButtonHighlightHandler.AddNavigationHighlight(screen, place);
        new HighlightComponentCommand(place, isLit, tintColor).Execute();
    }
}

/// <summary>Switches a part of a scene on or off, in the way of its kind. A building takes its hover light along.</summary>
public sealed class HighlightComponentCommand(Component? component, bool setHighlighted, SKColorF? highlightColor = null) : AUIAction
{
    protected override void DoExecute()
    {
        if (component is Image tinted && highlightColor is { } color) tinted.Color = color;
        switch (component)
        {
            case HighlightedImage building:
                building.Highlighted = setHighlighted;
                if (building.Node.Get<LightFxHover>() is { } itsLight) Switch(itsLight);
                break;
            case Image image:
                image.Enabled = setHighlighted;
                break;
            case LightFxHover light:
                Switch(light);
                break;
            default:
                Log.Warning($"Cannot handle highlighting for building component {component?.Node.Name}!");
                break;
        }
    }

    private void Switch(LightFxHover light)
    {
        if (setHighlighted) light.Show();
        else light.Hide();
    }
}

/// <summary>Remembers the place that is lit on each screen.</summary>
public static class NavigationButtonHighlightHandler
{
    private static readonly Dictionary<ScreenType, Component> CurrentlyHighlighted = [];

    public static void AddNavigationHighlight(ScreenType screen, Component element) => CurrentlyHighlighted[screen] = element;

    public static void RemoveNavigationHighlight(ScreenType screen) => CurrentlyHighlighted.Remove(screen);

    /// <summary>Also for screens that come back: the pointer may have left the button meanwhile.</summary>
    public static void ClearHighlight(ScreenType screen)
    {
        if (!CurrentlyHighlighted.TryGetValue(screen, out var element)) return;
        RemoveNavigationHighlight(screen);
        if (!element.IsGone) new HighlightComponentCommand(element, setHighlighted: false).Execute();
    }
}
