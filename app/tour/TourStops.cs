using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.UIActions;

namespace VantorGames.App.Tour;

/// <summary>The way to every screen, in the order in which the tour visits them.</summary>
internal static class TourStops
{
    public static IReadOnlyList<TourStop> All { get; } =
    [
        new(ScreenType.RegisterSelectClassScreen, () => new OpenRegisterSelectClassAction().Execute(), new Moment("a moment later", 0.3)) { IsBeforeHero = true },
        new(ScreenType.RegisterSelectLookScreen, () => new OpenRegisterSelectLookAction(isPortraitNameStep: false).Execute()) { IsBeforeHero = true },
        new(ScreenType.Town, () => new OpenTownCommand().Execute(), new Moment("chat", Do: TourTalk.Begin), new Moment("quiet", Do: TourTalk.End)),
        new(ScreenType.Character, () => new OpenCharacterCommand { ForceCharacter = true }.Execute(),
            [new("thing", 1, TourThings.LookAtFirst), new("companion", 0.6, TourThings.ShowCompanion), new("chest", 0.4, TourThings.OpenChest)]),
        new(ScreenType.Fight, TourFights.Quest, [new("blow", 0.35), new("answer", 0.8), new("later", 0.9), new("won", 1.6, TourFights.End)]),
        new(ScreenType.Fight, TourFights.Arena, [new("blow", 0.35), new("answer", 0.8), new("later", 0.9), new("won", 1.6, TourFights.End)]),
        new(ScreenType.Dialog, () => new OpenDialogAction("quit_confirmation_title", "quit_confirmation_text").Execute()),
    ];
}
