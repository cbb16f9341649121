namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fights for the floor. What the hero wins is held back until the fight has been watched.</summary>
public sealed class GuildTournamentFightCommand(GuildTournamentCurrency currency) : AUIAction
{
    public override bool CanExecute => base.CanExecute && GameModel.GuildTournament is { IsActive: true, Level: <= GuildTournament.MaxLevels }
        && !ARequest.IsRequestInProgress(RequestNames.GroupTournamentBattle);

    protected override void DoExecute()
    {
        int level = (int)GameModel.GuildTournament.Level;
        var release = GameModel.PostponedResponses.Hold(PostponedResponses.Numbers);
        new GroupTournamentBattleRequest(currency)
        {
            ResponseAction = response =>
            {
                if (!response.Success)
                {
                    release();
                    return;
                }
                GameModel.Ranking.GuildTournament.Expire();
                new OpenFightScreenCommand(FightType.GuildTournament, isReplay: false, level) { UserTriggered = true }.Execute();
            }
        }.Execute();
    }
}
