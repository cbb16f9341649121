namespace VantorGames.World.Fights;

/// <summary>Monsters, as strong as their level and their place make them.</summary>
internal static class Monsters
{
    /// <summary>The strength of one that anybody beats.</summary>
    public const double Harmless = 0.25;
    /// <summary>Of one that a hero of its level usually beats.</summary>
    public const double Tame = 0.5;
    /// <summary>Of one that asks for preparation.</summary>
    public const double Wild = 0.9;

    // What they strike with, from claws to stone fists.
    private const int Weapons = 7;

    /// <param name="strength">1 for the equal of a well-kept hero.</param>
    /// <param name="weapon">What it strikes with, if not with whatever it finds.</param>
    public static Duelist Of(long number, long level, double strength, ItemType? weapon = null)
    {
        var type = (Class)(number % 3 + 1);
        var values = ClassValues.Get(type);
        long[] attributes = new long[5];
        Array.Fill(attributes, (long)(strength * (5 + 3 * level)));
        attributes[(int)values.MainAttribute] = attributes[3] = (long)(strength * (10 + 7 * level));
        double damage = (level + 2) * (type switch { Class.Mage => 4.5, Class.Scout => 2.5, _ => 2 });
        long life = Stats.HitPoints(level, type, attributes[3], 0, 0, 0, isCompanion: false);
        return new Duelist
        {
            ID = -number,
            Level = level,
            Class = type,
            Face = [-number, 0, 0, 0, 0, 0, 0, 0, 0, 0],
            Attributes = attributes,
            MaxLife = life,
            Life = life,
            DamageMin = (long)(damage * 0.6),
            DamageMax = (long)Math.Ceiling(damage * 1.4),
            Protection = values.DamageReductionMaxPercentage / 2,
            Weapon = new Slot { Type = weapon ?? (ItemType)(-1 - number % Weapons) },
        };
    }
}
