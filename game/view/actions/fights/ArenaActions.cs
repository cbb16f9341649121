namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Opens the arena, and the idle game once it is there, by turns.</summary>
/// <param name="screen">One of the two, if it must be that one.</param>
public sealed class OpenArenaCommand(ScreenType screen = ScreenType.None) : AUIAction
{
    /// <summary>Nobody fights while he is busy, and without a band there is nothing else to do there.</summary>
    public bool TurnsAway => !Restrictions.CanAttackPlayer(GameModel) && !Restrictions.HasIdleGame(GameModel);

    protected override void DoExecute()
    {
        bool hasIdleGame = Restrictions.HasIdleGame(GameModel);
        ScreenType[] screens = hasIdleGame ? [ScreenType.Arena, ScreenType.IdleGame] : [ScreenType.Arena];
        var target = screen == ScreenType.None ? ScreenManager.Choices.Cycle(screens) : screen;
        if (target == ScreenType.Arena && Restrictions.CanAttackPlayer(GameModel)) OpenArena();
        else if (target == ScreenType.Arena && !hasIdleGame)
            Say("other_player_error_cannot_do_this_right_now_title", "other_player_error_cannot_do_this_right_now_text");
        else
        {
            HZScreenSwitchState.Arena = false;
            Open(ScreenType.IdleGame);
        }
    }

    private static void OpenArena()
    {
        HZScreenSwitchState.Arena = true;
        Fetch(new PlayerArenaEnemyRequest(), response =>
        {
            if (response.Success) Open(ScreenType.Arena);
        });
    }
}

/// <summary>Says why a place is closed, on the place itself.</summary>
public sealed class OpenFeatureLockedAction(string titleID, string descriptionID)
    : OpenSubscreenAction<DialogScreenProperties>(
        ScreenType.FeatureLocked, new DialogScreenProperties { TitelTextID = titleID, ContentTextID = descriptionID }, ScreenPosition.Default);

/// <summary>Before a fight against another player, or before luring him.</summary>
public sealed record PvPPrefightScreenProperties(Player? Enemy, FightType FightType, FightOrigin FightOrigin = FightOrigin.None) : IScreenProperties;
