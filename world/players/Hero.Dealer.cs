namespace VantorGames.World.Players;

/// <summary>What the dealer and the advertisers know of a hero.</summary>
internal sealed partial class Hero
{
    private const string OrderRow = "orders";

    public long MushroomsBought { get => Get("coinsrealbought"); set => Set(value, "coinsrealbought"); }
    /// <summary>All that he did not pay for.</summary>
    public long MushroomsGained { get => Get("coinsgained"); set => Set(value, "coinsgained"); }

    /// <summary>For each thing of the dealer's stock: 0 until he has bought it; for the offer of an event, the end of that event.</summary>
    public long[] StockBought => Row("stock", DealerStock.All.Length);

    /// <summary>He has yet to hear that a purchase is through.</summary>
    public bool HasFreshPurchase { get => Dealings[0] > 0; set => Dealings[0] = value ? 1 : 0; }
    public ref long LuckyCoinsOwed => ref Dealings[1];
    public ref long MushroomsOwed => ref Dealings[2];
    public ref long VoucherNumber => ref Dealings[3];
    /// <summary>When his voucher runs out; 0 once it is used.</summary>
    public ref long VoucherEnd => ref Dealings[4];
    public ref long LifePotionsOwed => ref Dealings[5];

    /// <summary>For each film of the offer wall: from when on it is paid for again.</summary>
    public long[] OffersRest => Row("offerwall", VideoRules.OfferFilms);

    private long[] Dealings => Row("dealings", 6);

    /// <summary>Films of today: for lucky coins all that he has seen, for a skip those that he has not used yet.</summary>
    public ref long FilmsSeen(PlacementType placement) => ref Row("films", (int)PlacementType.SkipArena + 1)[(int)placement];

    public bool HasOrder(long order) => Row(OrderRow, 0).Contains(order);

    public void AddOrder(long order) => Row(OrderRow, Row(OrderRow, 0).Length + 1)[^1] = order;
}
