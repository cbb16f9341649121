namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the blacksmith takes and gives, in metal and arcane.</summary>
public static partial class PriceCalculations
{
    /// <summary>The next upgrade of an item.</summary>
    public static BlacksmithPrice GetBlacksmitUpgradePricing(Item item) =>
        item.Type.IsEquippable() ? new Workpiece(item).UpgradePrice : default;

    /// <summary>All upgrades that the stocks pay for, up to a limit; -1 for no limit.</summary>
    public static BlacksmithPrice GetBlacksmitUpgradeDetails(
        Item item, int metalAvailable, int arcaneAvailable, int upgradeLimit, out int upgradesPossible)
    {
        var piece = new Workpiece(item);
        int metal = 0, arcane = 0;
        for (upgradesPossible = 0; upgradesPossible != upgradeLimit && piece.UpgradeLevel < Smithy.TopUpgrade; upgradesPossible++)
        {
            var price = piece.UpgradePrice;
            if (metal + price.Metal > metalAvailable || arcane + price.Arcane > arcaneAvailable) break;
            metal += price.Metal;
            arcane += price.Arcane;
            piece.Upgrade();
        }
        return new BlacksmithPrice(metal, arcane);
    }

    /// <summary>The item's first attribute after so many more upgrades.</summary>
    public static int GetUpgradedValue(Item item, int upgrades)
    {
        var piece = new Workpiece(item);
        for (int i = 0; i < upgrades; i++) piece.Upgrade();
        return piece.FirstValue;
    }

    public static BlacksmithPrice GetBlacksmithAddingGemSocketPricing(Item item)
    {
        if (!TakesGems(item)) return default;
        var piece = new Workpiece(item);
        return new BlacksmithPrice(piece.ItemLevel * 5, Math.Max(10, piece.ItemLevel * piece.ByQuality(25, 50, 100) / 100 * 10));
    }

    public static BlacksmithPrice GetBlacksmithRemoveStonePricing(Item item)
    {
        if (!TakesGems(item)) return default;
        var piece = new Workpiece(item);
        return new BlacksmithPrice(
            Math.Max(10, piece.ItemLevel * 25 / 100 * 10),
            Math.Max(5, piece.ItemLevel * piece.ByQuality(1, 5, 50) / 100 * 5));
    }

    /// <summary>What all upgrades of an item are worth when it is sold.</summary>
    public static BlacksmithPrice GetArcaneMetalSellPrice(Item item)
    {
        var piece = new Workpiece(item);
        return TakeUpgradesOff(item, ref piece);
    }

    /// <param name="factor">How many times its worth the smith gives for the item. What its upgrades have cost comes back once.</param>
    public static BlacksmithPrice GetBlacksmithDismantleReward(Item item, int factor = 1)
    {
        if (!item.Type.IsEquippable()) return default;
        var piece = new Workpiece(item);
        var upgrades = TakeUpgradesOff(item, ref piece);
        var (metal, arcane) = piece.Quality switch
        {
            3 => (25 + GetBlacksmithRandom(item, 25), 50 + GetBlacksmithRandom(item, 50)),
            2 => (50 + GetBlacksmithRandom(item, 30), 5 + GetBlacksmithRandom(item, 5)),
            _ => (75 + GetBlacksmithRandom(item, 25), GetBlacksmithRandom(item, 1)),
        };
        var reward = piece.Share(metal, arcane);
        return new BlacksmithPrice(factor * reward.Metal + upgrades.Metal, factor * reward.Arcane + upgrades.Arcane);
    }

    public static int CalculateItemLevel(Item item) => new Workpiece(item).ItemLevel;
    public static int GetBlacksmithQuality(Item item) => new Workpiece(item).Quality;

    /// <summary>From 0 to <paramref name="max"/>, always the same for an item.</summary>
    public static int GetBlacksmithRandom(Item item, int max) =>
        (int)((item.RawPicIndex * 83 + (int)item.Type * 37 + item.MinDamage * 1731 + item.MaxDamage * 162) % (max + 1));

    private static bool TakesGems(Item item) => item.Type.IsEquippable() && item.Type != ItemType.Shield;

    private static BlacksmithPrice TakeUpgradesOff(Item item, ref Workpiece piece)
    {
        int metal = 0, arcane = 0;
        if (item.IsToiletFlushed && item.Type == ItemType.Weapon) return default;
        while (piece.UpgradeLevel > 0)
        {
            piece.Downgrade();
            metal += piece.UpgradePrice.Metal;
            arcane += piece.UpgradePrice.Arcane;
        }
        return new BlacksmithPrice(metal, arcane);
    }
}
