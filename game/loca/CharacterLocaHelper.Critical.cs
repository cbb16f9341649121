/*
 * Builds the tooltip for critical hits and adds up their damage. Two sources are looked up, the
 * gladiator trainer through CalculatedStats and the enchantment of the equipped weapon, and
 * LocalizeBonus turns each into a line or an empty string. The total is worked out only for an
 * OwnPlayer.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>Critical hits, which the underworld's gladiator trainer and an enchanted weapon make worse.</summary>
public static partial class CharacterLocaHelper
{
    /// <summary>
    /// The base in percent: with 10 from the trainer and an enchantment of 5 the total is 115.
    /// </summary>
    private const int CriticalDamage = 100;

    public static string[] GetCriticalHitToolTipValues(GameModel model, Player? player, Companion? companion, bool isPet)
    {
        // Looks at the player only; null gives false, whatever the class of the companion.
        bool isDruid = player?.Character.Class == Class.Druid;
        return
        [
            Localize("crit_long"),
            Localize("crit_attribute_explanation", AttributeLocaHelper.LocalizeName(AttributeType.Luck)),
            GetCriticalHitGladiatorBonus(model, player, companion != null, isPet),
            GetCriticalHitEnchantmentBonus(player, companion),
            isDruid ? "<br><br>" : "",
            isDruid ? Localize("druid_info_crit").MakeGreen() : "",
        ];
    }

    /// <summary>All that fight for the player have learnt from the trainer.</summary>
    public static string GetCriticalHitGladiatorBonus(GameModel model, Player? player, bool isCompanion, bool isPet) =>
        isCompanion || isPet || player is OwnPlayer ? LocalizeBonus("gladiator_critical_damage_bonus", CalculatedStats.GetGladiatorBonus(model)) : "";

    public static string GetCriticalHitEnchantmentBonus(Player? player, Companion? companion)
    {
        // The player's weapon comes first and the companion's only when that gives 0, so the two
        // do not add up.
        int bonus = player is OwnPlayer ? EnchantmentOf(player.Inventory) : 0;
        if (bonus == 0 && companion != null) bonus = EnchantmentOf(companion.Inventory);
        return LocalizeBonus("enchantment_critical_damage_bonus", bonus);
    }

    /// <summary>In percent, or -1 for others, of whom nobody knows.</summary>
    public static int GetOwnTotalCricialDamageBonus(GameModel model, Player player) =>
        player is OwnPlayer ? CriticalDamage + CalculatedStats.GetGladiatorBonus(model) + EnchantmentOf(player.Inventory) : -1;

    /// <summary>
    /// No weapon and a weapon without enchantment both give 0.
    /// </summary>
    private static int EnchantmentOf(Inventory inventory) =>
        inventory.GetEquippedItem(ItemType.Weapon) is { Enchanted: true } weapon ? weapon.EnchantmentPower : 0;
}
