namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the client knows of one hall of fame.</summary>
public abstract class ARanking<T>(GameModel root) : AModel<GameModel>(root) where T : class, IRankItem
{
    private readonly Dictionary<long, T> _ranks = [];
    private readonly Dictionary<string, T> _ranksByName = [];

    public long MaxRank { get; set; }

    public T? GetRank(long rank) => _ranks.GetValueOrDefault(rank);
    public T? GetRank(string name) => _ranksByName.GetValueOrDefault(name.ToLowerInvariant());

    public void AddRank(T entry)
    {
        _ranks[entry.Rank] = entry;
        _ranksByName[entry.Name.ToLowerInvariant()] = entry;
        MaxRank = Math.Max(MaxRank, entry.Rank);
    }

    public override void ResetModel()
    {
        _ranks.Clear();
        _ranksByName.Clear();
    }
}

public sealed class HeroRanking(GameModel root) : ARanking<HeroRank>(root);

public sealed class GuildRanking(GameModel root) : ARanking<GuildRank>(root);

public sealed class GlobalHeroRanking(GameModel root) : ARanking<HeroRank>(root);

public sealed class GlobalGuildRanking(GameModel root) : ARanking<GuildRank>(root);

public sealed class FortressRanking(GameModel root) : ARanking<FortressRank>(root);

public sealed class UnderworldRanking(GameModel root) : ARanking<UnderworldRank>(root);

public sealed class PetsRanking(GameModel root) : ARanking<PetsRank>(root);

public sealed class GuildTournamentRanking(GameModel root) : ARanking<GuildTournamentRank>(root);

/// <summary>The halls of fame.</summary>
public sealed class Ranking(GameModel root) : AModel<GameModel>(root)
{
    public HeroRanking Hero { get; } = new(root);
    public GuildRanking Guild { get; } = new(root);
    public GlobalHeroRanking GlobalHero { get; } = new(root);
    public GlobalGuildRanking GlobalGuild { get; } = new(root);
    public FortressRanking Fortress { get; } = new(root);
    public UnderworldRanking Underworld { get; } = new(root);
    public PetsRanking Pets { get; } = new(root);
    public GuildTournamentRanking GuildTournament { get; } = new(root);

    public override void ResetModel()
    {
        Hero.ResetModel();
        Guild.ResetModel();
        GlobalHero.ResetModel();
        GlobalGuild.ResetModel();
        Fortress.ResetModel();
        Underworld.ResetModel();
        Pets.ResetModel();
        GuildTournament.ResetModel();
    }
}
