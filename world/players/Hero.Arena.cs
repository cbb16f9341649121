namespace VantorGames.World.Players;

internal sealed partial class Hero
{
    public long PvpNextFreeFight { get => Get(); set => Set(value); }
    public long PvpBattleWithExpCount { get => Get(); set => Set(value); }
    public Span<long> ArenaEnemyID => All();
    public long ArenaEnemyNextReroll { get => Get(); set => Set(value); }
    /// <summary>Mushrooms that went into the time machine.</summary>
    public long TimeMachineCoins { get => Get(); set => Set(value); }
    /// <summary>Only the magic mirror lets a hero fight while he is busy.</summary>
    public bool Mirror { get => Get() > 0; set => Set(value ? 1 : 0); }
}
