namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A thing on the counter with its price beside it. What the player cannot pay is red.</summary>
internal sealed class Ware : Component
{
    public const float Width = 284, Height = 134;
    private const float SlotSize = 126, PriceLeft = SlotSize - 2, PriceWidth = 146;

    private readonly Label _coins = new("", Sizes.Note), _mushrooms = new("", Sizes.Note);

    public Ware() => this.With(Artwork.Frame("tray").At(60, 12, Width - 68, SlotSize - 24), Slot.At(0, 0),
        _coins.At(PriceLeft, 22, PriceWidth, 40), _mushrooms.At(PriceLeft, 64, PriceWidth, 40)).Sized(Width, Height);

    public Slot Slot { get; } = new(SlotSize);

    public void Show(int number, Item item, DragDropArea shop, Ressources purse)
    {
        Slot.Setup(number, item, shop);
        _coins.At(PriceLeft, item.Mushrooms > 0 ? 22 : 43);
        Show(_coins, item.Coins, ResourceLocaHelper.LocalizeCoinsIconFirst(item.Coins, showSilver: item.Coins < 100_000), purse.Coins);
        Show(_mushrooms, item.Mushrooms, ResourceLocaHelper.LocalizeMushroomsIconFirst(item.Mushrooms), purse.Mushrooms);
    }

    private static void Show(Label label, long price, string text, long owned)
    {
        label.Text = price > 0 ? text : "";
        label.Role = price > owned ? Role.Bad : Role.Text;
    }
}
