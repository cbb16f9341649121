/*
 * Holds one row of fixed values for each class, which other code reads through Get. The rows are
 * created once and shared by all callers.
 */
namespace VantorGames.HarnockAndZindle.Common.Helper;

/// <summary>What tells the classes apart. The three first classes own the weapons and armour that the others borrow.</summary>
public sealed record ClassValues(
    AttributeType MainAttribute, Class WeaponClass, Class ArmorClass,
    int LifeMultiplier, float WeaponDamageFactor, int DamageReductionFactor, int DamageReductionMaxPercentage)
{
    /// <summary>
    /// The position of a row is the number of its class, with None at 0, so rows must keep the
    /// order of the Class enum. A new class needs its row at the matching place.
    /// </summary>
    private static readonly ClassValues[] ByClass =
    [
        new(AttributeType.None, Class.None, Class.None, 4, 1, 1, 25),
        new(AttributeType.Strength, Class.Warrior, Class.Warrior, 5, 1, 1, 50),
        new(AttributeType.Intelligence, Class.Mage, Class.Mage, 2, 1, 1, 10),
        new(AttributeType.Dexterity, Class.Scout, Class.Scout, 4, 1, 1, 25),
        new(AttributeType.Dexterity, Class.Warrior, Class.Scout, 4, 0.625f, 1, 25),        // Assassin
        new(AttributeType.Strength, Class.Warrior, Class.Mage, 5, 1, 5, 50),               // Warlock
        new(AttributeType.Strength, Class.Warrior, Class.Warrior, 4, 1, 1, 25),            // Berserker
        new(AttributeType.Dexterity, Class.Scout, Class.Warrior, 4, 1, 1, 50),             // DemonHunter
        new(AttributeType.Intelligence, Class.Mage, Class.Scout, 5, 1 / 3f, 2, 40),        // Druid
        new(AttributeType.Intelligence, Class.Mage, Class.Scout, 2, 1.125f, 2, 50),        // Bard
    ];

    /// <summary>
    /// ToClass has to return a number from 0 to 9, as anything else throws when the array is read.
    /// </summary>
    public static ClassValues Get(Class character) => ByClass[(int)ModelEnumExtensions.ToClass((long)character)];
}
