/*
 * Shows a won item in a framed slot that is also a button, with a line below telling where it
 * went. It starts hidden, and SetItem shows or hides it and reports which, while clicks are left
 * to whoever uses Button.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>An item that was won.</summary>
public sealed class RewardTray : Component
{
    private readonly SlotFrame _slot = new(190);
    private readonly Image _picture = new() { PreserveAspect = true };
    private readonly VantorButton _button = new() { Transition = Transition.None };
    private readonly Note _where;

    public RewardTray(string whereID)
    {
        _where = new Note(whereID).Centered();
        _button.Node.Add(new Image { Color = SKColors.Transparent, TakesHits = true });
        this.With(new Tray(_button.With(_slot.With(_picture.Fill(16)).Fill()).At(40, 34, 190, 190), _where.At(10, 234, 250, 44)).Fill())
            .Sized(270, 296);
        Node.SetActive(false);
    }

    public Item? Item { get; private set; }
    public VantorButton Button => _button;

    /// <summary>Tells whether there is anything to show.</summary>
    public bool SetItem(Item? item)
    {
        // An item of type None counts as no item, just like null.
        Item = item is { Type: not ItemType.None } ? item : null;
        Node.SetActive(Item != null);
        if (Item == null) return false;
        // The first match wins: a legendary item with a rune keeps the legendary frame, and a rune
        // or enchantment only counts for the rest.
        _slot.Rarity = Item.IsLegendary ? Rarity.Legendary : Item.IsEpic ? Rarity.Epic : Item.HasRune || Item.Enchanted ? Rarity.Magic : Rarity.Plain;
        ItemSprites.LoadItem(_picture, Item.Identifier);
        return true;
    }
}
