namespace VantorGames.HarnockAndZindle.Models;

/// <summary>Pets are numbered from 1 to 100, twenty of each element.</summary>
public sealed class Pet(int id, GameModel gameModel) : IStats
{
    /// <summary>The monster whose name and picture the first pet has.</summary>
    public const int FirstMonster = 800;

    public GameModel GameModel => gameModel;
    public int ID => id;
    public int Level { get; set; }
    public Class Class { get; set; }
    public int Strength { get; set; }
    public int Dexterity { get; set; }
    public int Intelligence { get; set; }
    public int Constitution { get; set; }
    public int Luck { get; set; }
    public int Armor { get; set; }
    public int StrengthBonus { get; set; }
    public int DexterityBonus { get; set; }
    public int IntelligenceBonus { get; set; }
    public int ConstitutionBonus { get; set; }
    public int LuckBonus { get; set; }
    public int DamageMin { get; set; }
    public int DamageMax { get; set; }
    /// <summary>How many fruits it has eaten today.</summary>
    public int Status { get; set; }
    /// <summary>The combat values are as young as the last report of its level.</summary>
    public bool HasCurrentStats { get; set; }
    public int GuildPortalBonus { get; set; }
    public int PlayerPortalBonus { get; set; }

    public PetType Type => (PetType)((id - 1) / Pets.OfElement);
    /// <summary>In its habitat, from 0.</summary>
    public int Place => (id - 1) % Pets.OfElement;
    public int MonsterID => FirstMonster + id - 1;
    public int DamageReduction => CalculatedStats.GetDamageReduction(Armor, Level, Class);
    public bool HasEgg => GetEgg() != null;

    public StatsType StatsType => StatsType.Pet;
    public int TotalStrength => Strength + StrengthBonus;
    public int TotalDexterity => Dexterity + DexterityBonus;
    public int TotalIntelligence => Intelligence + IntelligenceBonus;
    public int TotalConstitution => Constitution + ConstitutionBonus;
    public int TotalLuck => Luck + LuckBonus;
    public int GetBaseAttribute(AttributeType type) => 0;
    public int GetBonus(AttributeType type) => 0;

    /// <summary>The egg that waits for the player to hatch this pet.</summary>
    public Unlock? GetEgg()
    {
        foreach (var unlock in gameModel.Players.Own.FeatureUnlocks)
            if (unlock.Type == UnlockType.Pet && unlock.ID == id) return unlock;
        return null;
    }
}
