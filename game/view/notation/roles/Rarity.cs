/*
 * Picks one of five fixed colours for an item or for none.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>Rims of slots and names in tooltips.</summary>
public static class Rarity
{
    public static readonly SKColor Plain = new(0xFFB39B7C), Magic = new(0xFF5E9AD0), Epic = new(0xFFF2B632), Legendary = new(0xFFF07050),
        Quest = new(0xFF62B8A8);

    /// <summary>
    /// The first match wins: a potion or gem stays Plain even if legendary or epic, and quality is
    /// asked of equippable items only.
    /// </summary>
    public static SKColor Of(Item? item) => item switch
    {
        null or { Type: ItemType.Potion or ItemType.Gem } => Plain,
        { IsLegendary: true } => Legendary,
        { IsEpic: true } => Epic,
        _ when !item.Type.IsEquippable() => Quest,
        _ => PriceCalculations.GetBlacksmithQuality(item) > 1 ? Magic : Plain
    };
}
