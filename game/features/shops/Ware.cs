/*
 * Shows an item for sale in a slot, with a line for coins and one for mushrooms. The public Show
 * passes each price and the player's matching funds to the private one, which decides on text and
 * colour.
 */
namespace VantorGames.HarnockAndZindle.Features;

/// <summary>A thing on the counter with its price below. What the player cannot pay is red.</summary>
internal sealed class Ware : Component
{
    public const float Width = 141;
    private const float SlotSize = 126;

    private readonly Label _coins = new Label("", 30).Centered(), _mushrooms = new Label("", 30).Centered();

    /// <summary>
    /// The slot is centred: (141 - 126) / 2 leaves 7.5 on each side.
    /// </summary>
    public Ware() => this.With(Slot.At((Width - SlotSize) / 2, 0), _coins.At(0, 130, Width, 40), _mushrooms.At(0, 168, Width, 40)).Sized(Width, 210);

    public Slot Slot { get; } = new(SlotSize);

    public void Show(int number, Item item, DragDropArea shop, Ressources purse)
    {
        Slot.Setup(number, item, shop);
        Show(_coins, item.Coins, ResourceLocaHelper.LocalizeCoinsIconFirst(item.Coins, showSilver: item.Coins < 100_000), purse.Coins);
        Show(_mushrooms, item.Mushrooms, ResourceLocaHelper.LocalizeMushroomsIconFirst(item.Mushrooms), purse.Mushrooms);
    }

    private static void Show(Label label, long price, string text, long owned)
    {
        // A price of zero leaves its line empty. A price equal to what the player owns is still
        // affordable and keeps the normal colour.
        label.Text = price > 0 ? text : "";
        label.Role = price > owned ? Role.Bad : Role.Text;
    }
}
