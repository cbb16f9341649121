/*
 * Sells products for the money in a PaintedPurse. Buy stores an order with PaidAt 0, reports it as
 * purchasing and has Confirm ask the player; Pay then takes the money, stamps the order and
 * delivers it with a signed receipt. An order stays in the preferences until Finish is called for
 * its transaction, whether it was paid or failed. DeliverUnfinished goes through what is left, so
 * a purchase survives the end of the program.
 */
using System.Security.Cryptography;
using System.Text.Json;
using VantorGames.Core.Loca;
using VantorGames.Core.Tools;
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Loca;
using VantorGames.HarnockAndZindle.Services;
using VantorGames.World.Features;

namespace VantorGames.App.LocalServices;

/// <summary>A store that takes painted money only. Its receipts are good in the local world, and in no other.</summary>
/// <param name="key">Signs them.</param>
internal sealed class LocalStore(GameLoop game, IPreferences memory, PaintedPurse purse, string key, Func<bool> isAtHome) : IStore
{
    private const string OrdersKey = "store.orders", Currency = "EUR";

    private static readonly string[] Prices = ["1.99", "3.49", "7.99", "16.99", "39.99", "89.99"];

    private StoreProduct[] _products = [];
    private Action<IReadOnlyList<StoreTransaction>>? _onChanged;
    // The order whose confirmation is on the screen.
    private (Order Order, Sheet Sheet)? _atTill;

    public bool CanMakePayments => isAtHome();
    public IReadOnlyList<StoreProduct> Products => isAtHome() ? _products : [];

    private static long Now => (long)UnixTimestamp.UtcSecondsDouble;

    /// <summary>Those that have not been finished. A change is on the disk before anybody hears of it.</summary>
    private Order[] Orders
    {
        get => JsonSerializer.Deserialize<Order[]>(memory.Get(OrdersKey, "[]")) ?? [];
        set
        {
            memory.Set(OrdersKey, JsonSerializer.Serialize(value));
            memory.Save();
        }
    }

    /// <summary>
    /// Both this store's orders and the purse's own entries must be readable.
    /// </summary>
    public static bool CanRead(string key, string value) => (key != OrdersKey || Memories.IsListOf<Order>(value)) && PaintedPurse.CanRead(key, value);

    public void Initialize(Action<StoreSetUp> onInitialized, Action<IReadOnlyList<StoreTransaction>> onChanged)
    {
        // Kept before DeliverUnfinished below, whose reports go to this listener.
        _onChanged = onChanged;
        purse.Open();
        // The place in the list decides the product: "1.99" stands first and gets SkuOf(1). Moving
        // a price would therefore change what it buys.
        _products = [.. Prices.Select((price, i) => new StoreProduct(DealerStock.SkuOf(i + 1), $"Price {i + 1}", price, Currency))];
        onInitialized(new StoreSetUp(isAtHome() ? null : "The local store serves the local world only.", InvalidProductIDs: []));
        DeliverUnfinished();
    }

    public void Buy(StoreProduct product)
    {
        // The mask clears the sign bit of eight random bytes, so the number is not negative.
        var order = new Order(BitConverter.ToInt64(RandomNumberGenerator.GetBytes(sizeof(long))) & long.MaxValue, product.ID, PaidAt: 0, Now);
        if (!isAtHome())
        {
            Fail(order, "not available");
            return;
        }
        // Stored before the first report, so that an order is found again if the program ends
        // while the dialog is open.
        Orders = [.. Orders, order];
        Report(order.As(TransactionState.Purchasing));
        Confirm(order, product);
    }

    public void Finish(StoreTransaction transaction) => Orders = [.. Orders.Where(order => order.TransactionID != transaction.ID)];

    /// <summary>An order that was never confirmed counts as cancelled.</summary>
    public void DeliverUnfinished() => game.Post(() =>
    {
        if (!isAtHome()) return;
        // Orders gives a fresh array, so a listener may call Finish during the loop without
        // disturbing it.
        foreach (var order in Orders)
        {
            // A paid order is delivered again until it is finished. An unpaid one fails as
            // cancelled, unless its dialog is still open. Orders read from storage are new
            // objects, so that comparison rests on the record's equality by value.
            if (order.PaidAt > 0) Deliver(order);
            else if (_atTill is not { Sheet.IsGone: false } till || till.Order != order) Fail(order, StoreTransaction.UserCanceled);
        }
    });

    private void Confirm(Order order, StoreProduct product)
    {
        var sheet = new Sheet(() => Fail(order, StoreTransaction.UserCanceled));
        var label = new Label();
        long cents = (long)(product.Amount * 100);
        bool isTooDear = cents > purse.Cents;
        // Set before the dialog is shown, so DeliverUnfinished leaves this order alone meanwhile.
        _atTill = (order, sheet);
        // If the purse holds less than the price, cancelling is the one answer offered. A price
        // equal to what it holds can be paid.
        Node[] answers = isTooDear ? [new WoodButton("cancel").OnClick(sheet.Leave)] :
        [
            new WoodButton("cancel").OnClick(sheet.Leave),
            new WoodButton("store_decline").OnClick(() => sheet.End(() => Fail(order, "declined"))),
            new MainButton("button_confirm").OnClick(() => sheet.End(() => Pay(order, cents)))
        ];
        sheet.Show(Dialog.Middle("store_title",
            [
                new Paragraph(isTooDear ? "store_too_dear" : "store_text") { Values = [[Write(PaintedPurse.OfDay)]] },
                new Tray().Holding(
                    Sheet.Row(LocaProvider.Localize("store_price"), Write(cents)),
                    Sheet.Row(LocaProvider.Localize("store_purse"), Write(purse.Cents)),
                    Sheet.Row(LocaProvider.Localize("store_charged"), Write(0)))
            ], answers).About(Sign.Dealer));

        string Write(long sum) => IAPLocaHelper.PriceFor(label, sum / 100m, product.CurrencyCode);
    }

    private void Pay(Order order, long cents)
    {
        // The purse has the last word here, whatever the dialog found when it opened.
        if (!purse.TryPay(cents))
        {
            Fail(order, "declined");
            return;
        }
        var paid = order with { PaidAt = Now };
        // The stamped order is on the disk before delivery. If the player has left the local
        // world, it waits there for a later DeliverUnfinished.
        Orders = [.. Orders.Where(other => other != order), paid];
        if (isAtHome()) Deliver(paid);
    }

    /// <summary>A sale may end while he stands at the till. He gets what he was told when he came there.</summary>
    private void Deliver(Order order)
    {
        // An order begun at 1000 and paid at 1060 gets a receipt for 1000. One with BegunAt 0
        // falls back to the time of payment.
        long boughtAt = order.BegunAt > 0 ? order.BegunAt : order.PaidAt;
        Report(order.As(TransactionState.Purchased) with { Receipt = Receipts.Make(key, order.Number, order.ProductID, boughtAt) });
    }

    /// <summary>
    /// Reports without removing the order; that is left to Finish.
    /// </summary>
    private void Fail(Order order, string error) => Report(order.As(TransactionState.Failed) with { Error = error });

    private void Report(StoreTransaction transaction) => _onChanged?.Invoke([transaction]);

    /// <param name="PaidAt">In Unix seconds; 0 until it is confirmed.</param>
    /// <param name="BegunAt">Older orders lack it.</param>
    private sealed record Order(long Number, string ProductID, long PaidAt, long BegunAt = 0)
    {
        /// <summary>
        /// Derived from the number, so 42 gives "order-42". Finish finds the order by this text, so
        /// its form must stay the same for transactions and stored orders.
        /// </summary>
        internal string TransactionID => FormattableString.Invariant($"order-{Number}");

        public StoreTransaction As(TransactionState state) => new(TransactionID, ProductID, state);
    }
}
