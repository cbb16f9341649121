/*
 * Keeps a separate inventory beside the worn one and computes damage, armour, attributes and life
 * from it. The items come from the doll, while class, level, potion and portal bonuses come from
 * the own player or from the player passed in. Nothing is cached, so a changed inventory shows at
 * the next read.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The training doll: a second set of equipment, and what the own player would be worth in it.</summary>
public sealed class Doll(GameModel root) : AModel<GameModel>(root)
{
    public Inventory Inventory { get; } = new(root);

    /// <summary>
    /// The bare-handed value steps in when there is no weapon slot or its damage is 0; minimum and
    /// maximum decide this separately.
    /// </summary>
    public int GetWeaponDamageMin => Weapon is { MinDamage: not 0 } weapon ? weapon.MinDamage : Fist.Min;
    public int GetWeaponDamageMax => Weapon is { MaxDamage: not 0 } weapon ? weapon.MaxDamage : Fist.Max;

    public int GetArmorValue
    {
        get
        {
            int sum = 0;
            // Both hands are left out, because MinDamage means damage on a weapon; a shield in
            // slot 9 therefore adds nothing here.
            for (int slot = 0; slot < Inventory.ItemsEquipped.Length; slot++)
                if (slot is not (Inventory.WeaponIndex or Inventory.SecondWeaponIndex)) sum += Inventory.ItemsEquipped[slot].MinDamage;
            return sum;
        }
    }

    /// <summary>
    /// Null while the array has fewer than nine entries, as after a reset.
    /// </summary>
    private Item? Weapon => Inventory.ItemsEquipped.ElementAtOrDefault(Inventory.WeaponIndex);
    private (int Min, int Max) Fist =>
        CalculatedStats.GetUnarmedDamage(Root.Players.Own.Character.Class, isSecondaryDamage: false, Root.Players.Own.Character.Level);

    public AttributeSources Attribute(Player player, AttributeType type) => AttributeSources.Of(player, Inventory, type);
    public int TotalAttributeValue(Player player, AttributeType type) => Attribute(player, type).Total;

    public long LifeBarValue(Player player) => Stats.HitPoints(
        player.Character.Level, player.Character.Class, TotalAttributeValue(player, AttributeType.Constitution),
        player.Stats.PlayerPortalBonus, player.HealthPotionBoost,
        CalculatedStats.GetRuneBonus(Inventory, RuneAttributeType.AdventureHealthBonus), isCompanion: false);

    public override void ResetModel() => Inventory.ResetModel();
}

public static class InventoryHelper
{
    /// <summary>These classes hold something in their other hand.</summary>
    public static bool HasDollSecondarySlot(Class character) => character is Class.Warrior or Class.Assassin;
}
