namespace VantorGames.World.Fights;

/// <summary>Monsters, as strong as their level and their place make them.</summary>
internal static class Monsters
{
    /// <summary>The strength of one that a hero of its level usually beats.</summary>
    public const double Tame = 0.5;
    /// <summary>Of one that asks for preparation.</summary>
    public const double Wild = 0.9;

    // What they strike with, from claws to stone fists.
    private const int Weapons = 7;
    /// <summary>By what part the blows of one that is made for a hero are at most larger or smaller than others.</summary>
    private const double Spread = 0.15;

    /// <summary>One that stands as many hits of a mage as of a warrior, and whose blows take as large a part of either.</summary>
    public static Duelist For(Hero hero, long number, long level, Odds odds)
    {
        var (monster, he, model) = (Of(number, level, Tame), Duelist.Of(hero), AverageHero.Make(hero.Class, level));
        // With a hide it would need less life, and look small beside its blows.
        monster.Protection = 0;
        // A warlock begins with a fireball in place of a hit.
        bool isWarlock = hero.Class == Class.Warlock;
        double hits = isWarlock ? odds.Monster - 1 : odds.Monster;
        double regard = odds.HasLifeOfItsOwn ? 0 : odds.Regard;
        monster.MaxLife = (long)Math.Ceiling(hits * Weigh(GetBlow(he), GetBlow(model), regard));
        if (isWarlock) monster.MaxLife += (long)Weigh(Duel.GetFireball(he, monster), Duel.GetFireball(model, monster), regard);
        monster.Life = monster.MaxLife;
        double damage = (monster.DamageMin + monster.DamageMax) / 2.0
            * Weigh(GetEndurance(he), GetEndurance(model), odds.Regard) / odds.Hero;
        (monster.DamageMin, monster.DamageMax) = ((long)((1 - Spread) * damage), (long)Math.Ceiling((1 + Spread) * damage));
        return monster;

        double GetBlow(Duelist me) => odds.IsFair ? Duel.GetAverageTurn(me, monster) : Duel.GetAverageHit(me, monster);
        double GetEndurance(Duelist me) => odds.IsFair ? Duel.GetAverageEndurance(me, monster) : me.Life / Duel.GetHit(monster, me);
        static double Weigh(double his, double models, double regard) => Math.Pow(his, regard) * Math.Pow(models, 1 - regard);
    }

    /// <param name="strength">1 for the equal of an average hero.</param>
    /// <param name="weapon">What it strikes with, if not with whatever it finds.</param>
    public static Duelist Of(long number, long level, double strength, ItemType? weapon = null)
    {
        var type = (Class)(number % 3 + 1);
        var values = ClassValues.Get(type);
        long[] attributes = new long[5];
        Array.Fill(attributes, (long)(strength * (5 + 3 * level)));
        attributes[(int)values.MainAttribute] = attributes[3] = (long)(strength * (10 + 7 * level));
        double damage = Wares.GetDamage(type, level);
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
