namespace VantorGames.World;

/// <summary>The world itself: its players, its time and its chance.</summary>
internal sealed class Realm(WorldSettings settings, StoredWorld stored)
{
    private const long FirstID = 100_001;

    public WorldSettings Settings => settings;
    /// <summary>By their ids.</summary>
    public Dictionary<long, Hero> Heroes { get; } = stored.Heroes.Select(Hero.Restore).ToDictionary(hero => hero.PlayerID);
    public Random Chance { get; } = settings.Seed is { } seed ? new Random(seed) : new Random();
    /// <summary>In Unix seconds.</summary>
    public long Now => settings.Clock.GetUtcNow().ToUnixTimeSeconds();
    public long NextID => Heroes.Count == 0 ? FirstID : Heroes.Keys.Max() + 1;

    public StoredWorld Store() => new([.. Heroes.Values.Select(hero => hero.Store())]);

    public Hero? Find(string name) => Heroes.Values.FirstOrDefault(hero => hero.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
