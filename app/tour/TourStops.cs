using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.UIActions;

namespace VantorGames.App.Tour;

/// <summary>The way to every screen, in the order in which the tour visits them.</summary>
internal static class TourStops
{
    public static IReadOnlyList<TourStop> All { get; } =
    [
        new(ScreenType.Town, () => new OpenTownCommand().Execute()),
        new(ScreenType.Dialog, () => new OpenDialogAction("quit_confirmation_title", "quit_confirmation_text").Execute()),
    ];
}
