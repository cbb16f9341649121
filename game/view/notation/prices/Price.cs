namespace VantorGames.HarnockAndZindle.View;

/// <summary>What something costs: <c>Price.Wood(40) + Price.Stone(15)</c>. Goods of which it takes nothing are left out.</summary>
public sealed class Price
{
    public static readonly Price Free = new([]), OneMushroom = Mushrooms(1), OneHourglass = Hourglasses(1);

    private readonly Cost[] _costs;

    private Price(Cost[] costs) => _costs = costs;

    public IReadOnlyList<Cost> Costs => _costs;
    public bool IsFree => _costs.Length == 0;

    /// <summary>The same amounts where the player gets them or has paid already, so that they are never too dear.</summary>
    public Price NotOwed => new(_costs) { IsOwed = false };

    public bool IsTooDear
    {
        get
        {
            foreach (var cost in _costs)
                if (Missing(cost) > 0) return true;
            return false;
        }
    }

    /// <summary>What the player lacks, as a sentence. Empty while it can be paid.</summary>
    public string Shortfall => !IsTooDear ? "" : LocaProvider.Localize("price_missing",
        string.Join(", ", _costs.Where(cost => Missing(cost) > 0).Select(cost => cost with { Amount = Missing(cost) })));

    private bool IsOwed { get; init; } = true;

    public static Price Of(Good good, long amount) => amount > 0 ? new([new(good, amount)]) : Free;
    public static Price Coins(long silver) => Of(Good.Coins, silver);
    public static Price Mushrooms(long count) => Of(Good.Mushrooms, count);
    public static Price Hourglasses(long count) => Of(Good.Hourglasses, count);
    public static Price LuckyCoins(long count) => Of(Good.LuckyCoins, count);
    public static Price Wood(long count) => Of(Good.Wood, count);
    public static Price Stone(long count) => Of(Good.Stone, count);
    public static Price Metal(long count) => Of(Good.Metal, count);
    public static Price Arcane(long count) => Of(Good.Arcane, count);
    public static Price Souls(long count) => Of(Good.Souls, count);
    public static Price Time(long seconds) => Of(Good.Time, seconds);

    public static Price Of(FortressPrice price) => Coins(price.Gold) + Wood(price.Wood) + Stone(price.Stone);
    public static Price Of(BlacksmithPrice price) => Metal(price.Metal) + Arcane(price.Arcane);

    public static Price operator +(Price first, Price second) => new([.. first._costs, .. second._costs]) { IsOwed = first.IsOwed && second.IsOwed };

    /// <summary>It takes what is hard to come by.</summary>
    public bool IsDear => IsOwed && AmountOf(Good.Mushrooms) + AmountOf(Good.Hourglasses) > 0;

    /// <summary>It takes more of some good, or another one.</summary>
    public bool IsMoreThan(Price other) => IsOwed && Array.Exists(_costs, cost => cost.Amount > other.AmountOf(cost.Good));

    public long AmountOf(Good good) => _costs.Where(cost => cost.Good == good).Sum(cost => cost.Amount);

    public long Missing(Cost cost) => IsOwed ? Math.Max(0, cost.Amount - cost.Good.Owned(GameModelManager.CurrentGameModel)) : 0;

    /// <summary>Sign and number of each good, for a text on wood. What the player lacks is red.</summary>
    public override string ToString() => string.Join("  ", _costs.Select(cost =>
        Missing(cost) > 0 ? $"{Artwork.InText(cost.Good.Sign)} <color=#{Roles.OnWood.Bad:X6}>{cost.Number}</color>" : cost.ToString()));
}
