/*
 * Splits an attribute into basis, equipment, class share, potion and pets. The Of overloads
 * collect the inputs from the model, and OfHero and OfCompanion do the sums on plain numbers. The
 * order of the steps matters: the potion's percentage covers basis, equipment and class share, and
 * the pets' percentage covers all that plus the potion's share.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>Where the value of an attribute comes from. Each source builds on the ones before it.</summary>
public readonly record struct AttributeSources(int Basis, int Equipment, int Class, int Potion, int Pets)
{
    /// <summary>
    /// A whole percentage, unlike the hero's 11.1111. From 95 of equipment a companion gets 10, a
    /// hero 11.
    /// </summary>
    private const int CompanionClassPercent = 11;

    public int Bonus => Equipment + Class + Potion + Pets;
    public int Total => Basis + Bonus;

    /// <summary>A player's attribute as if he wore these items.</summary>
    public static AttributeSources Of(Player player, Inventory worn, AttributeType type) => OfHero(
        type, player.Character.Class, player.Stats.GetBaseAttribute(type), worn.ItemsEquipped, player.GetPotionPower(type),
        player.Root.Pets.GetPets(player.ID)?.GetBonus(type) ?? 0);

    /// <summary>Companions share the own hero's potions and pets.</summary>
    public static AttributeSources Of(Companion companion, AttributeType type)
    {
        // The potion and pets are looked up with the own player, but class, basis and items stay
        // the companion's.
        var own = companion.Root.Players.Own;
        return OfCompanion(type, companion.Class, companion.Stats.GetBaseAttribute(type), companion.Inventory.ItemsEquipped,
            own.GetPotionPower(type), companion.Root.Pets.GetPets(own.ID)?.GetBonus(type) ?? 0);
    }

    /// <param name="potion">In percent.</param>
    /// <param name="pets">In percent.</param>
    public static AttributeSources OfHero(AttributeType type, Class character, int basis, Item[] worn, int potion, int pets)
    {
        int equipment = Inventory.AttributeBonus(worn, type, character, addGemBonus: true);
        // A warlock's share counts the gems in his items, while a berserker's is worked out from a
        // second sum without them.
        int ownClass = character switch
        {
            PlayerModel.Class.Warlock => ClassBonus(equipment),
            PlayerModel.Class.Berserker => ClassBonus(Inventory.AttributeBonus(worn, type, character, addGemBonus: false)),
            _ => 0,
        };
        int withClass = basis + equipment + ownClass;
        // The product is taken as long so that it can't overflow, and halves round to the even
        // number. With basis 100, equipment 50, no class share and a potion of 25 percent, 37.5
        // becomes 38. Pets of 10 percent then add 18 of 188, for a total of 206.
        int fromPotion = (int)Math.Round(potion * (long)withClass / 100.0);
        return new AttributeSources(basis, equipment, ownClass, fromPotion, Share(pets, withClass + fromPotion));
    }

    /// <summary>Like a hero's, but every share is rounded down.</summary>
    /// <inheritdoc cref="OfHero"/>
    public static AttributeSources OfCompanion(AttributeType type, Class character, int basis, Item[] worn, int potion, int pets)
    {
        int equipment = Inventory.AttributeBonus(worn, type, character, addGemBonus: true);
        int ownClass = character is PlayerModel.Class.Warlock or PlayerModel.Class.Berserker ? Share(CompanionClassPercent, equipment) : 0;
        int withClass = basis + equipment + ownClass;
        // With the same numbers a companion gets 37 here, and so a total of 205.
        int fromPotion = Share(potion, withClass);
        return new AttributeSources(basis, equipment, ownClass, fromPotion, Share(pets, withClass + fromPotion));
    }

    /// <summary>
    /// Multiplies as long before dividing, so small percentages aren't lost and large values don't
    /// overflow.
    /// </summary>
    private static int Share(int percent, long value) => (int)(percent * value / 100);

    private static int ClassBonus(int equipment) => (int)MathF.Round(equipment * BattlemageHelper.AttributeClassBonus / 100);
}
