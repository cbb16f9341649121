/*
 * Sends a battle request with the given currency and opens the fight on the floor that was current
 * when the command was created, then expires the guild tournament ranking, whose standings the
 * fight may have changed.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fights for the floor.</summary>
public sealed class GuildTournamentFightCommand(GuildTournamentCurrency currency)
    : AFightCommand(
        _ => new GroupTournamentBattleRequest(currency),
        new OpenFightScreenCommand(FightType.GuildTournament, isReplay: false, (int)GameModelManager.CurrentGameModel.GuildTournament.Level)
        {
            UserTriggered = true
        })
{
    public override bool CanExecute =>
        base.CanExecute && GameModel.GuildTournament is { IsActive: true, Level: <= GuildTournament.MaxLevels };

    protected override void OnFought() => GameModel.Ranking.GuildTournament.Expire();
}
