namespace VantorGames.World.Players;

/// <summary>What can be earned and spent, by its place in the report of the resources.</summary>
internal enum Resource
{
    Mushrooms = 1, Silver = 2, LuckyCoins = 3, HourGlasses = 4, Wood = 5, SafeWood = 6, Stone = 7, SafeStone = 8, Metal = 9, Arcane = 10,
    Souls = 11, Fruit = 12,
}

internal sealed partial class Hero
{
    private const int Resources = 17;
    // Far above what anybody earns, and far below what a number can hold.
    private const long Most = 1_000_000_000_000;

    public long this[Resource resource] => Row("resources", Resources)[(int)resource];

    /// <summary>Nobody finds or buys what he cannot spend yet.</summary>
    public bool HasUseFor(Resource resource) => resource switch
    {
        Resource.Wood or Resource.Stone => Level >= OpensAt.Fortress,
        Resource.Metal or Resource.Arcane => Level >= OpensAt.Blacksmith,
        // Its door is found, on some quest after that level.
        Resource.Souls => Tower.GetBuilding(UnderworldBuildingType.HeartOfDarkness) > 0,
        _ => true
    };

    /// <summary>One kind of fruit for each element of the pets.</summary>
    public long GetFruit(int element) => this[Resource.Fruit + element];

    public string WriteResources()
    {
        long[] row = Row("resources", Resources);
        row[0] = PlayerID;
        return string.Join('/', row);
    }

    public void Gain(Resource resource, long amount)
    {
        ref long owned = ref Row("resources", Resources)[(int)resource];
        owned = Math.Min(Most, owned + Math.Max(0, amount));
        if (resource == Resource.Mushrooms) MushroomsGained += Math.Max(0, amount);
    }

    public bool TrySpend(Resource resource, long amount)
    {
        ref long owned = ref Row("resources", Resources)[(int)resource];
        if (amount < 0 || amount > owned) return false;
        owned -= amount;
        return true;
    }
}
