namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fights for the floor. What the hero wins is held back until the fight has been watched.</summary>
public sealed class GuildTournamentFightCommand(GuildTournamentCurrency currency) : AUIAction
{
    private static readonly string[] HeldBack = ["ownplayersave", "resources"];

    public override bool CanExecute => base.CanExecute && GameModel.GuildTournament is { IsActive: true, Level: <= GuildTournament.MaxLevels }
        && !ARequest.IsRequestInProgress(RequestNames.GroupTournamentBattle);

    protected override void DoExecute()
    {
        int level = (int)GameModel.GuildTournament.Level;
        foreach (string message in HeldBack) GameModel.PostponedResponses.AddPostponedMessageType(message);
        new GroupTournamentBattleRequest(currency) { ResponseAction = response => OnAnswered(response, level) }.Execute();
    }

    private void OnAnswered(Response response, int level)
    {
        if (response.Success)
        {
            new OpenFightScreenCommand(FightType.GuildTournament, isReplay: false, level) { UserTriggered = true }.Execute();
            return;
        }
        foreach (string message in HeldBack) GameModel.PostponedResponses.RemovePostponedMessageType(message, handlePostponedMessages: true);
    }
}
