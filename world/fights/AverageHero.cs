namespace VantorGames.World.Fights;

/// <summary>A hero who spends his gold well, as he is on the average. Quests and dungeons are measured against him.</summary>
internal static class AverageHero
{
    private const int Newcomer = 15;
    private const double Main = 5.9, Constitution = 5.2, Others = 2;
    /// <summary>How much of what protects his class he wears. He finds it piece by piece.</summary>
    private static readonly (double First, double Grown) Armor = (0.2, 2 / 3.0);
    /// <summary>Until here attributes grow faster than levels, for every level pays for more of them.</summary>
    private const int SteadyLevel = 125;

    public static Duelist Make(Class type, long level)
    {
        var values = ClassValues.Get(type);
        long[] attributes = new long[HeroStats.Attributes];
        Array.Fill(attributes, Get(Others));
        attributes[(int)values.MainAttribute] = Get(Main);
        attributes[(int)AttributeType.Constitution] = Get(Constitution);
        long life = Stats.HitPoints(level, type, Get(Constitution), 0, 0, 0, isCompanion: false);
        long damage = Wares.GetDamage(values.WeaponClass, level);
        return new Duelist
        {
            ID = 0, Level = level, Class = type, Attributes = attributes, MaxLife = life, Life = life, DamageMin = damage, DamageMax = damage,
            OtherHand = (damage, damage),
            Protection = (long)(values.DamageReductionMaxPercentage * Growth.Glide(Armor, level)),
            Shield = type == Class.Warrior ? new Slot { Type = ItemType.Shield, DamageMin = Wares.BlockPercent } : new Slot(),
        };

        long Get(double attribute) => Newcomer + (long)(attribute * (level - 1) * Math.Pow(Math.Min(level, SteadyLevel) - 1, 0.24));
    }
}
