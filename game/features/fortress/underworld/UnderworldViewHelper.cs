namespace VantorGames.HarnockAndZindle.View.Screens;

public static class UnderworldViewHelper
{
    /// <summary>Why nobody can be lured now, as a text's id.</summary>
    public static string? LureHindranceID => GameModelManager.CurrentGameModel.Underworld switch
    {
        { CanLure: true } => null,
        { HeroesLuredMax: 0 } => "underworld_lure_needs_gate",
        { HasGuards: false } => "underworld_no_guards",
        _ => "underworld_lure_done",
    };

    /// <summary>Shows the next hero who could be lured, or the hall of fame when the server knows of none.</summary>
    public static void OpenSaveFindHero() => new UnderworldFindHeroAction(isFound =>
    {
        // The search takes up to three requests, and the player may have gone elsewhere or searched twice meanwhile.
        if (ScreenManager.Instance is not { CurrentScreenType: ScreenType.Underworld, CurrentDialogType: not ScreenType.PvPPrefightDialog }) return;
        if (isFound) new OpenUnderworldPrefightDialogCommand().Execute();
        else new OpenRankingCommand(RankingType.Heroes, showLureButton: true).Execute();
    }).Execute();
}
