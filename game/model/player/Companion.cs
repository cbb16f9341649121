namespace VantorGames.HarnockAndZindle.Models;

/// <summary>A character that fights beside the player. Every report of the tower brings new ones.</summary>
public sealed class Companion(GameModel root) : AModel<GameModel>(root), ICharacter
{
    private const int ClassBonusPercent = 11;

    public int Level { get; set; }
    public Class Class
    {
        get;
        set
        {
            field = value;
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

    public CompanionType CompanionType => Class is Class.Warrior or Class.Mage or Class.Scout ? (CompanionType)Class : CompanionType.None;
    public AttributeType MainAttribute => Character.GetMainAttribute(Class);
    public int DamageReduction => CalculatedStats.GetDamageReduction(Stats.Armor, Level, Class);

    // Companions share the player's potions and pets, but every share of theirs is rounded down.

    public int Basis(AttributeType type) => Stats.GetBaseAttribute(type);
    public int EquipmentBonus(AttributeType type) => Inventory.AttributeBonus(type, Class, addGemBonus: true);
    public int ItemAttributeBonus(AttributeType type) =>
        Class is Class.Warlock or Class.Berserker ? EquipmentBonus(type) * ClassBonusPercent / 100 : 0;
    public int PotionBonus(AttributeType type) => Root.Players.Own.GetPotionPower(type) * WithEquipment(type) / 100;
    public int PetBonus(AttributeType type) =>
        (Root.Pets.GetPets(Root.Players.Own.ID)?.GetBonus(type) ?? 0) * (WithEquipment(type) + PotionBonus(type)) / 100;

    public override void ResetModel() { }

    private int WithEquipment(AttributeType type) => Basis(type) + EquipmentBonus(type) + ItemAttributeBonus(type);
}
