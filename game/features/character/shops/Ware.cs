namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>An item on the counter with its price tag. What the player cannot pay is red.</summary>
internal sealed class Ware : Component
{
    public const float Width = 284, Height = 150;
    private const float SlotSize = 142, TagWidth = 134;

    private readonly Label _coins = new("", Sizes.Note), _mushrooms = new("", Sizes.Note);

    public Ware() => this.Sized(Width, Height).With(
        new DyedWood("tray").At(60, 18, Width - 64, SlotSize - 36),
        Slot.At(0, 0),
        new Column(_coins.High(40), _mushrooms.High(40)) { Along = Engine.Layout.Align.Center, Spacing = 0 }.At(SlotSize, 0, TagWidth, SlotSize));

    public Slot Slot { get; } = new(SlotSize);

    /// <summary>The tag has room for a short price; the item's tooltip tells the exact one.</summary>
    public void ShowPrice(Ressources purse)
    {
        var (coins, mushrooms) = (Slot.Item?.Coins ?? 0, Slot.Item?.Mushrooms ?? 0);
        Show(_coins, coins, purse.Coins, Artwork.InText(Sign.Gold) + ResourceLocaHelper.ShortenCoins(coins));
        Show(_mushrooms, mushrooms, purse.Mushrooms, Artwork.InText(Sign.Mushroom) + mushrooms.ToNumberString());
    }

    private static void Show(Label label, long price, long owned, string text) =>
        (label.Shown, label.Text, label.Role) = (price > 0, text, price > owned ? Role.Bad : Role.Text);
}
