namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Shows a fight that the server has decided.</summary>
public abstract class AFightScreenAction(FightScreenProperties properties) : AUIAction<FightScreenProperties>(properties)
{
    /// <summary>Hides the chat.</summary>
    public bool UserTriggered { get; init; }

    protected override void DoExecute() => new OpenScreenAction<FightScreenProperties>(ScreenType.Fight, Properties, UserTriggered).Execute();
}

public sealed class OpenFightScreenCommand : AFightScreenAction
{
    public OpenFightScreenCommand(FightType fightType, FightOrigin fightOrigin = FightOrigin.None)
        : base(new FightScreenProperties { FightType = fightType, FightOrigin = fightOrigin, QuestTitleID = RunningQuestTitleID }) { }

    public OpenFightScreenCommand(FightType fightType, bool isReplay, int level)
        : base(new FightScreenProperties { FightType = fightType, IsReplay = isReplay, Level = level, QuestTitleID = RunningQuestTitleID }) { }

    /// <summary>Read before the request is sent, because its reply replaces the quests.</summary>
    private static string? RunningQuestTitleID =>
        GameModelManager.CurrentGameModel is { } model && model.Tavern.Quests.ElementAtOrDefault(model.GameStateMachine.CurrentQuest - 1) is { } quest
            ? Loca.QuestLocaHelper.QuestTitleTextID(quest)
            : null;
}

public sealed class OpenClassicDungeonFightScreenCommand(DungeonType dungeonType, int level, bool isShadow) : AFightScreenAction(
    new FightScreenProperties { FightType = FightType.ClassicDungeon, DungeonType = dungeonType, Level = level, IsShadow = isShadow });

public sealed class OpenTowerFightCommand(int level)
    : AFightScreenAction(new FightScreenProperties { FightType = FightType.Tower, DungeonType = DungeonType.Tower, Level = level });

public sealed class OpenDungeonFightScreenCommand() : AFightScreenAction(new FightScreenProperties { FightType = FightType.DungeonOfTerror });

/// <summary>Fights the hydra of the guild.</summary>
public sealed class EnterGuildPetsCommand : AUIAction
{
    protected override void DoExecute() =>
        new GuildPetBattleCommand(new OpenFightScreenCommand(FightType.GuildPet) { UserTriggered = true }).Execute();
}

public sealed class EnterGuildPortalCommand : AUIAction
{
    protected override void DoExecute() =>
        new GuildPortalBattleCommand(new OpenFightScreenCommand(FightType.GuildPortal) { UserTriggered = true }).Execute();
}

/// <summary>Looks at an opponent before the fight.</summary>
/// <param name="player">Nobody, when he was not found.</param>
public sealed class AttackPlayerCommand(Player? player, FightOrigin fightOrigin) : AUIAction
{
    protected override void DoExecute()
    {
        if (player != null && Restrictions.CanAttackPlayer(GameModel))
            OpenDialog(ScreenType.PvPPrefightDialog, new PvPPrefightScreenProperties(player, FightType.PVP, fightOrigin));
        else Say("other_player_error_cannot_do_this_right_now_title", "other_player_error_cannot_do_this_right_now_text");
    }
}

/// <summary>Where a fight was started from; its screen leads back there.</summary>
public enum FightOrigin
{
    None = 0, Tavern = 1, TimeMachine = 2, GlobalHallOfFameHeroes = 3, GlobalHallOfFameGuilds = 4, HallOfFameHeroes = 5, FriendsList = 6,
    BattleLog = 7,
}

public sealed record FightScreenProperties : IScreenProperties
{
    public FightOrigin FightOrigin { get; init; }
    public FightType FightType { get; init; }
    public DungeonType DungeonType { get; init; } = DungeonType.None;
    public bool IsReplay { get; init; }
    public int Level { get; init; }
    public bool IsShadow { get; init; }
    /// <summary>Who only watches the best of all worlds has no part in it.</summary>
    public bool IsOfOthers => FightOrigin is FightOrigin.GlobalHallOfFameHeroes or FightOrigin.GlobalHallOfFameGuilds;
    /// <summary>Of the quest that the hero was on.</summary>
    public string? QuestTitleID { get; init; }
}
