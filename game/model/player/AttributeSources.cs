namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>Where the value of an attribute comes from. Each source builds on the ones before it.</summary>
public readonly record struct AttributeSources(int Basis, int Equipment, int Class, int Potion, int Pets)
{
    public int Total => Basis + Equipment + Class + Potion + Pets;

    /// <summary>A player's attribute as if he wore these items.</summary>
    public static AttributeSources Of(Player player, Inventory worn, AttributeType type)
    {
        var character = player.Character.Class;
        int basis = player.Stats.GetBaseAttribute(type);
        int equipment = worn.AttributeBonus(type, character, addGemBonus: true);
        int ownClass = character switch
        {
            PlayerModel.Class.Warlock => ClassBonus(equipment),
            PlayerModel.Class.Berserker => ClassBonus(worn.AttributeBonus(type, character, addGemBonus: false)),
            _ => 0,
        };
        int potion = (int)Math.Round(player.GetPotionPower(type) * (long)(basis + equipment + ownClass) / 100.0);
        int pets = (player.Root.Pets.GetPets(player.ID)?.GetBonus(type) ?? 0) * (basis + equipment + ownClass + potion) / 100;
        return new AttributeSources(basis, equipment, ownClass, potion, pets);
    }

    private static int ClassBonus(int equipment) => (int)MathF.Round(equipment * BattlemageHelper.AttributeClassBonus / 100);
}
