/*
 * Picks a colour by what raises the number: a potion counts first, then equipment or a portal
 * bonus, and without these the default remains.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>The colours of a hero's numbers tell what raises them.</summary>
public static class PlayerViewExtensions
{
    private const int LifePotion = 5;

    private static HZFontColorConstants Colors => ColorProvider.FontColors;

    public static SKColorF GetAttributeColor(Player player, AttributeType attribute) =>
        Of(AttributeSources.Of(player, player.Inventory, attribute), attribute);

    public static SKColorF GetAttributeColor(Doll doll, Player player, AttributeType attribute) => Of(doll.Attribute(player, attribute), attribute);

    /// <summary>Of what follows from an attribute: life, damage and the like.</summary>
    public static SKColorF GetSecondaryAttributeColor(Player player, AttributeType attribute)
    {
        // Checked first, so an active life potion hides the portal bonus of Constitution.
        if (attribute == AttributeType.Constitution && player.HealthPotionBoost > 0) return Colors.GetTemporaryBoost(LifePotion);
        // Constitution looks at the player's portal bonus alone; the guild's counts only for
        // another attribute that is the character's main one.
        bool isRaised = attribute == AttributeType.Constitution ? player.Stats.PlayerPortalBonus > 0
            : player.Stats.HasGuildPortalBonus && attribute == player.Character.MainAttribute;
        return isRaised ? Colors.EquipmentBoost : Colors.Default;
    }

    /// <summary>
    /// Potion 10 and equipment 3 give the potion's colour, 0 and 3 the equipment's, 0 and 0 the
    /// default.
    /// </summary>
    private static SKColorF Of(AttributeSources sources, AttributeType attribute) =>
        sources.Potion > 0 ? Colors.GetTemporaryBoost((int)attribute) : sources.Equipment < 1 ? Colors.Default : Colors.EquipmentBoost;
}
