namespace VantorGames.HarnockAndZindle.Rules;

/// <summary>What the blacksmith can do to a thing, and what he takes in mushrooms in place of metal and splinters.</summary>
public static class Smithy
{
    public const int TopUpgrade = 20;
    public const int SocketMushrooms = 25;
    public const int GemMushrooms = 10;
    /// <summary>What an upgrade makes of each attribute.</summary>
    public const float UpgradeFactor = 1.03f;

    public static int Upgrade(int attribute) =>
        attribute > 0 ? PriceCalculations.RoundPureBasicEquivalent(attribute * UpgradeFactor) : attribute;

    /// <summary>How many of the day's works it takes to take something apart: the weapons of mages and scouts count twice.</summary>
    public static int DismantlesFor(ItemType type, Class maker) => type == ItemType.Weapon && maker != Class.Warrior ? 2 : 1;

    /// <summary>A look is known to whoever has found one of these. Legendary clothes count for all classes.</summary>
    public static IEnumerable<ItemIdentifier> FindersOf(ItemIdentifier look) =>
        look.Index >= ItemPictures.FirstLegendary && look.Type is >= ItemType.Armor and <= ItemType.Belt
            ? new[] { Class.Warrior, Class.Mage, Class.Scout }.Select(maker => new ItemIdentifier(look.Type, look.Index, 1, maker))
            : [look];
}
