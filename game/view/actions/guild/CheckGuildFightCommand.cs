namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The guild has fought without the player. He may watch, or take note of it.</summary>
public sealed class CheckGuildFightCommand(Action? onSeen = null) : AUIAction
{
    public override bool CanExecute => base.CanExecute && HasGuildFight(GameModel);

    public static bool HasGuildFight(GameModel model) =>
        model.Guilds is { HasOwnGuild: true, Own: { } guild } && guild.FightTrigger > model.Players.Own.OwnFightTrigger;

    protected override void DoExecute() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "guild_battle_title", ContentTextID = "guild_battle_text",
        Sign = Sign.Attack,
        OkTextID = "guild_battle_watch",
        OKAction = ShowGuildBattle, CancelAction = DoNotShowGuildBattle, CloseAction = RefreshTownScreen
    }, PopupType.Automatic, hideChat: false).Execute();

    private static void ShowGuildBattle() =>
        new FightGuildBattleCommand(new OpenFightScreenCommand(FightType.Battle, isReplay: false, level: 0) { UserTriggered = true }).Execute();

    private void DoNotShowGuildBattle() => new FightGuildBattleCommand(followCommand: null, _ => RefreshTownScreen()).Execute();

    /// <summary>What the town had to say was kept back until now.</summary>
    private void RefreshTownScreen()
    {
        if (IsOpen(ScreenType.Town)) onSeen?.Invoke();
    }
}
