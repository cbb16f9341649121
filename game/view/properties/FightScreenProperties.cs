namespace VantorGames.HarnockAndZindle.View;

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
}

/// <summary>Before a fight against another player, or before luring him.</summary>
public sealed record PvPPrefightScreenProperties(Player? Enemy, FightType FightType, FightOrigin FightOrigin = FightOrigin.None) : IScreenProperties;

public sealed record RankingScreenProperties(RankingType RankingType, long Rank, bool ShowLureButton) : IScreenProperties;
