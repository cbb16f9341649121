namespace VantorGames.Art.Legendary;

/// <summary>The floors of the four themes, by the names of their bundles.</summary>
internal static class VaultFloors
{
    public static readonly Dictionary<string, Vault> All =
        Storeys.All.Keys.ToDictionary(name => name, name => Vault.Mountain[name[name.IndexOf('0') + 1] - '1']);
}
