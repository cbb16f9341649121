/*
 * Keeps the state of one companion and derives its name, type, main attribute and damage reduction
 * from its class. Setting the class is therefore the step that gives a companion its identity.
 * Bonuses are not stored here: each query asks AttributeSources afresh and picks one source out of
 * the answer.
 */
namespace VantorGames.HarnockAndZindle.Models;

/// <summary>A character that fights beside the player. Every report of the tower brings new ones.</summary>
public sealed class Companion(GameModel root) : AModel<GameModel>(root), ICharacter
{
    public int Level { get; set; }
    public Class Class
    {
        get;
        set
        {
            field = value;
            // Overwrites any name set before, so a name of its own must be assigned after the
            // class. A Bard, for example, ends up with an empty name.
            Name = value is Class.Warrior or Class.Mage or Class.Scout ? value.ToString() : "";
        }
    }
    public long XP { get; set; }
    public long XPNext { get; set; }
    public long Armor { get; set; }
    /// <summary>In coins.</summary>
    public int Price { get; set; }
    public Inventory Inventory { get; } = new(root);
    public Stats Stats { get; } = new(root, StatsType.Companion);
    public FaceData Portrait { get; set; } = new();
    public string Name { get; set; } = "";
    public Gender Gender { get; set; }
    public Race Race { get; set; }

    /// <summary>
    /// The cast relies on equal numbers: Mage is 2 and so becomes Reza. Every other class gives
    /// None, which has the same value as Player.
    /// </summary>
    public CompanionType CompanionType => Class is Class.Warrior or Class.Mage or Class.Scout ? (CompanionType)Class : CompanionType.None;
    public AttributeType MainAttribute => Character.GetMainAttribute(Class);
    public int DamageReduction => CalculatedStats.GetDamageReduction(Stats.Armor, Level, Class);

    public int Basis(AttributeType type) => Stats.GetBaseAttribute(type);
    public int EquipmentBonus(AttributeType type) => AttributeSources.Of(this, type).Equipment;
    public int ItemAttributeBonus(AttributeType type) => AttributeSources.Of(this, type).Class;
    public int PotionBonus(AttributeType type) => AttributeSources.Of(this, type).Potion;
    public int PetBonus(AttributeType type) => AttributeSources.Of(this, type).Pets;

    public override void ResetModel() { }
}
