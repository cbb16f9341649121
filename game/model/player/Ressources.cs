/*
 * Holds the own player's currencies and materials and answers whether they cover a price. Amounts
 * are plain values set from outside; the checks only compare and never deduct anything.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>What the own player has to spend.</summary>
public sealed class Ressources(GameModel root) : AModel<GameModel>(root)
{

    public long Mushrooms { get; set; }
    /// <summary>A hundred make one gold.</summary>
    public long Coins { get; set; }
    public long LuckyCoins { get; set; }
    public long HourGlassCount { get; set; }
    public long Wood { get; set; }
    /// <summary>Safe from attackers.</summary>
    public long SecretWood { get; set; }
    public long Stone { get; set; }
    public long SecretStone { get; set; }
    public long Metal { get; set; }
    public long Arcane { get; set; }
    public long Souls { get; set; }
    /// <summary>By the element that they feed.</summary>
    public long[] Fruits { get; set; } = [];

    /// <summary>
    /// Gold and silver are two views of the same coins: at a hundred to the gold, 250 coins show as
    /// 2 gold and 50 silver.
    /// </summary>
    public long GoldCoins => Coins / Money.SilverOfGold;
    public long SilverCoins => Coins % Money.SilverOfGold;
    public bool HasEnoughLuckyCoins => LuckyCoins >= Prices.WheelTurn;
    public bool CanSkipJourney => HourGlassCount > 0;
    public int TotalFruitCount
    {
        get
        {
            // Added up as long and narrowed only at the end; an empty array gives 0.
            long sum = 0;
            foreach (long count in Fruits) sum += count;
            return (int)sum;
        }
    }

    /// <summary>
    /// Both amounts must be covered, and having exactly the price is enough. Pass 0 for a currency
    /// that is not charged.
    /// </summary>
    public bool HasEnoughMoney(long coins, long mushrooms) => Coins >= coins && Mushrooms >= mushrooms;

    /// <summary>
    /// The var pattern only names the result, so one calculation serves both comparisons.
    /// </summary>
    public bool CanAffordAttributeUpgrade(Item item) =>
        PriceCalculations.GetBlacksmitUpgradePricing(item) is var price && Metal >= price.Metal && Arcane >= price.Arcane;

    public override void ResetModel()
    {
        Mushrooms = Coins = LuckyCoins = HourGlassCount = 0;
        Wood = SecretWood = Stone = SecretStone = Metal = Arcane = Souls = 0;
        // The array is empty after a reset, not filled with zeros, so check its length before
        // indexing by element.
        Fruits = [];
    }
}
