namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The guild has fought without the player. He may watch, or take note of it.</summary>
public sealed class CheckGuildFightCommand(Action? onSeen = null) : AUIAction
{
    public override bool CanExecute => base.CanExecute && HasGuildFight(GameModel);

    public static bool HasGuildFight(GameModel model) =>
        model.Guilds is { HasOwnGuild: true, Own: { } guild } && model.Players.Own is var own
        && (guild.FightTrigger > own.OwnFightTrigger || guild.FightTrigger == own.MissedFight);

    protected override void DoExecute() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "guild_battle_title", ContentTextID = "guild_battle_text",
        Sign = Sign.Attack,
        OkTextID = "guild_battle_watch",
        OKAction = ShowGuildBattle, CancelAction = DoNotShowGuildBattle, CloseAction = RefreshTownScreen
    }, PopupType.Automatic, hideChat: false).Execute();

    private void ShowGuildBattle() => new FightGuildBattleCommand(
        new OpenFightScreenCommand(FightType.Battle, isReplay: false, level: 0) { UserTriggered = true }, NoteWhetherSeen).Execute();

    private void DoNotShowGuildBattle()
    {
        GameModel.Players.Own.MissedFight = null;
        new FightGuildBattleCommand(followCommand: null, _ => RefreshTownScreen()).Execute();
    }

    /// <summary>Whoever wanted to watch and got no answer is asked again: at once, or when he comes back to the town.</summary>
    private void NoteWhetherSeen(Response response)
    {
        GameModel.Players.Own.MissedFight = response.IsLost ? GameModel.Guilds.Own?.FightTrigger : null;
        if (response.IsLost && ScreenManager.CurrentDialog == null && IsOpen(ScreenType.Town)) TryExecute();
    }

    /// <summary>What the town had to say was kept back until now.</summary>
    private void RefreshTownScreen()
    {
        if (IsOpen(ScreenType.Town)) onSeen?.Invoke();
    }
}
