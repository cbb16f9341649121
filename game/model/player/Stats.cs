/*
 * Stores base attributes and their bonuses separately and adds them up on demand. IStats is the
 * view that Stats.Damage works with, so the formula does not depend on the concrete class. Stats
 * implements it for the kind of owner given at construction, and that kind also decides whose
 * portal bonus is read. Callers can reach an attribute by its property or by its AttributeType;
 * both lead to the same values.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>The attributes of a player, a companion or a pet. Bonuses come from equipment, class, potions and pets.</summary>
public interface IStats
{
    StatsType StatsType { get; }
    int Strength { get; set; }
    int Dexterity { get; set; }
    int Intelligence { get; set; }
    int Constitution { get; set; }
    int Luck { get; set; }
    /// <summary>
    /// Kept apart from the base value, so that either can be replaced without recalculating the
    /// other.
    /// </summary>
    int StrengthBonus { get; set; }
    int DexterityBonus { get; set; }
    int IntelligenceBonus { get; set; }
    int ConstitutionBonus { get; set; }
    int LuckBonus { get; set; }
    int TotalStrength { get; }
    int TotalDexterity { get; }
    int TotalIntelligence { get; }
    int TotalConstitution { get; }
    int TotalLuck { get; }
    int DamageMin { get; set; }
    int DamageMax { get; set; }
    int GuildPortalBonus { get; set; }
    int PlayerPortalBonus { get; set; }

    int GetBaseAttribute(AttributeType type);
    int GetBonus(AttributeType type);
}

public sealed partial class Stats(GameModel root, StatsType type) : AModel<GameModel>(root), IStats
{
    /// <summary>
    /// Fixed for the lifetime of the object, as there is no setter.
    /// </summary>
    public StatsType StatsType => type;
    public long Armor { get; set; }
    /// <summary>
    /// A stored value only; Player.LifeBarValue does not read it but calculates life from
    /// constitution, level and bonuses.
    /// </summary>
    public long Life { get; set; }

    public int Strength { get; set; }
    public int Dexterity { get; set; }
    public int Intelligence { get; set; }
    public int Constitution { get; set; }
    public int Luck { get; set; }
    public int StrengthBonus { get; set; }
    public int DexterityBonus { get; set; }
    public int IntelligenceBonus { get; set; }
    public int ConstitutionBonus { get; set; }
    public int LuckBonus { get; set; }
    /// <summary>
    /// The totals have no storage of their own: 120 strength and a bonus of 30 read as 150, and a
    /// change to either shows at once.
    /// </summary>
    public int TotalStrength => Strength + StrengthBonus;
    public int TotalDexterity => Dexterity + DexterityBonus;
    public int TotalIntelligence => Intelligence + IntelligenceBonus;
    public int TotalConstitution => Constitution + ConstitutionBonus;
    public int TotalLuck => Luck + LuckBonus;

    public int DamageMin { get; set; }
    public int DamageMax { get; set; }
    /// <summary>Damage from the portal of the guild, in percent.</summary>
    public int GuildPortalBonus { get; set; }
    /// <summary>Life from the own demon portal, in percent. Companions share the player's.</summary>
    public int PlayerPortalBonus
    {
        // Companions are redirected to the own player, whose Stats are of type Player, so the
        // redirection ends after one step. A value assigned to a companion lands in its own field,
        // which this getter does not return.
        get => type == StatsType.Companion ? Root.Players.Own.Stats.PlayerPortalBonus : field;
        set;
    }

    public bool HasGuildPortalBonus => GuildPortalBonus > 0;
    /// <summary>Luck does not count.</summary>
    public int GetHighestAttribute => Math.Max(Math.Max(Strength, Dexterity), Math.Max(Intelligence, Constitution));

    /// <summary>
    /// Types outside the five attributes, such as Life, give 0 instead of an exception.
    /// </summary>
    public int GetBaseAttribute(AttributeType attribute) => attribute switch
    {
        AttributeType.Strength => Strength,
        AttributeType.Dexterity => Dexterity,
        AttributeType.Intelligence => Intelligence,
        AttributeType.Constitution => Constitution,
        AttributeType.Luck => Luck,
        _ => 0,
    };

    /// <summary>
    /// Must cover the same five types as GetBaseAttribute, since GetTotalAttribute adds the two
    /// results.
    /// </summary>
    public int GetBonus(AttributeType attribute) => attribute switch
    {
        AttributeType.Strength => StrengthBonus,
        AttributeType.Dexterity => DexterityBonus,
        AttributeType.Intelligence => IntelligenceBonus,
        AttributeType.Constitution => ConstitutionBonus,
        AttributeType.Luck => LuckBonus,
        _ => 0,
    };

    /// <summary>
    /// Luck 40 with a bonus of 10 gives 50, the same as TotalLuck; a type unknown to both switches
    /// gives 0.
    /// </summary>
    public int GetTotalAttribute(AttributeType attribute) => GetBaseAttribute(attribute) + GetBonus(attribute);

    public override void ResetModel()
    {
        // On a companion this clears only its unused field, and the player's bonus remains.
        PlayerPortalBonus = 0;
        Armor = Life = 0;
        Strength = Dexterity = Intelligence = Constitution = Luck = 0;
        StrengthBonus = DexterityBonus = IntelligenceBonus = ConstitutionBonus = LuckBonus = 0;
    }
}
