namespace VantorGames.HarnockAndZindle.View.Screens;

public static class UnderworldViewHelper
{
    /// <summary>Shows the next hero who could be lured, or the hall of fame when the server knows of none.</summary>
    public static void OpenSaveFindHero() => new UnderworldFindHeroAction(isFound =>
    {
        // The search takes up to three requests, and the player may have gone elsewhere or searched twice meanwhile.
        if (ScreenManager.Instance is not { CurrentScreenType: ScreenType.Underworld, CurrentDialogType: not ScreenType.PvPPrefightDialog }) return;
        if (isFound) new OpenUnderworldPrefightDialogCommand().Execute();
        else new OpenRankingCommand(RankingType.Heroes, showLureButton: true).Execute();
    }).Execute();
}
