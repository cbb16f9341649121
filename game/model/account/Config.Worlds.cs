using System.Text.Json.Serialization;

namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The game worlds by country, and those that have not opened yet.</summary>
public sealed partial class Config
{
    private const string PreRegister = "pre";

    // Hosts that no configuration lists.
    private static readonly (string Label, int ID)[] TestWorlds = [("dev1", 6), ("dev2", 414), ("test1", 449), ("test2", 450), ("test3", 457)];

    /// <summary>The countries of all worlds, in the order of the document.</summary>
    [JsonIgnore] public List<string> GameWorldCategories { get; } = [];
    [JsonIgnore] public Dictionary<string, int> GameWorldIDs { get; } = [];
    [JsonIgnore] public List<GameWorld> GameWorldsPreRegister { get; } = [];
    /// <summary>Worlds that nobody may see yet.</summary>
    [JsonIgnore] public List<GameWorld> GameWorldsUnavailable { get; } = [];
    [JsonIgnore] public int LiveWorldCount { get; private set; }
    /// <summary>A world has moved between the lists. Whoever looks at it clears it.</summary>
    [JsonIgnore] public bool PreRegisterWorldsChanged { get; set; }

    /// <summary>The worlds of a country, of "pre" for those that take registrations, or else the international ones.</summary>
    public List<GameWorld> GetWorlds(string countryCode) => countryCode == PreRegister ? GameWorldsPreRegister : GetCountry(countryCode);

    public void AddWorld(GameWorld world) => CountryOf(world).Add(world);

    /// <summary>Moves worlds on that have been announced or opened in the meantime.</summary>
    public void UpdateWorlds()
    {
        var now = GameLoop.Current.Clock.UtcNow;
        foreach (var world in GameWorldsUnavailable.FindAll(world => !world.IsAnnounced(now)))
        {
            GameWorldsUnavailable.Remove(world);
            GameWorldsPreRegister.Add(world);
            PreRegisterWorldsChanged = true;
        }
        foreach (var world in GameWorldsPreRegister.FindAll(world => !world.TakesRegistrations(now)))
        {
            GameWorldsPreRegister.Remove(world);
            var country = CountryOf(world);
            country.Remove(world);
            country.Insert(0, world);
            LiveWorldCount++;
            PreRegisterWorldsChanged = true;
        }
    }

    /// <summary>The opening of a world that takes registrations, in Unix seconds, or 0.</summary>
    public long SecondsTillServerstart(string domain)
    {
        foreach (var world in GameWorldsPreRegister)
            if (world.d == domain) return world.SecondsToServerstart;
        return 0;
    }

    public static int GetServerID(string domain)
    {
        if (domain.Length == 0) return 0;
        if (GameModelManager.CurrentGameModel.Config?.GameWorldIDs.TryGetValue(domain, out int id) == true) return id;
        foreach (var (label, testID) in TestWorlds)
            if (domain.Contains(label, StringComparison.Ordinal)) return testID;
        Log.Warning($"Failed to find server ID for domain '{domain}'");
        return 0;
    }

    public static string GetWorldDomain(int worldID)
    {
        foreach (var (domain, id) in GameModelManager.CurrentGameModel.Config?.GameWorldIDs ?? [])
            if (id == worldID) return domain;
        return $"World {worldID}";
    }

    private void ParseServers()
    {
        var now = GameLoop.Current.Clock.UtcNow;
        foreach (var world in servers)
        {
            GameWorldIDs.TryAdd(world.d, world.i);
            if (world.IsAnnounced(now) || world.TakesRegistrations(now))
                world.SecondsToServerstart = (long)(world.r - DateTime.UnixEpoch).TotalSeconds;

            if (world.IsAnnounced(now)) GameWorldsUnavailable.Add(world);
            else
            {
                AddWorld(world);
                if (world.TakesRegistrations(now)) GameWorldsPreRegister.Add(world);
                else LiveWorldCount++;
            }
        }
        foreach (var country in GameWorldCategories.Select(GetCountry))
        {
            GameWorld[] sorted = [.. country.OrderBy(world => world.t).ThenByDescending(world => world.i)];
            country.Clear();
            country.AddRange(sorted);
        }
    }

    private List<GameWorld> CountryOf(GameWorld world)
    {
        if (!GameWorldCategories.Contains(world.c)) GameWorldCategories.Add(world.c);
        return GetCountry(world.c);
    }
}
