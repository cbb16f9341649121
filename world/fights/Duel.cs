namespace VantorGames.World.Fights;

/// <summary>One fight to the end. Its rounds are told as the client replays them: who strikes, how, and what the other has left.</summary>
internal sealed class Duel
{
    // After a while both grow more furious with every turn, so that no fight goes on for ever.
    private const int CalmTurns = 6;
    private const double FuryOfTurn = 0.1;
    private const int CriticalFactor = 2;
    /// <summary>An eagle strikes hard, but many see it coming.</summary>
    private const int MissesOfDive = 45;
    /// <summary>The catapult takes one part of so many.</summary>
    private const int ShotShare = 10;
    private const int RevivalPercent = 44;
    private const double RevivedLife = 0.9;
    /// <summary>What the craft of a calling is worth on the average. Half of a berserker's blows bring another, but not the last one.</summary>
    private const double BlowsOfBerserker = 1.75, DivesOfDruid = 1.15, LivesOfDemonHunter = 1.2;

    private readonly Random _chance;
    private readonly List<string> _rounds = [];
    private int _turns;

    public Duel(Duelist left, Duelist right, Random chance)
    {
        _chance = chance;
        Header = [left.Describe(), right.Describe()];
        // The lucky one begins more often.
        bool isLeftFirst = chance.NextInt64(left.Attributes[4] + right.Attributes[4] + 2) <= left.Attributes[4];
        Side attacker = new(isLeftFirst ? left : right, chance), defender = new(isLeftFirst ? right : left, chance);
        Shoot(left, right);
        while (true)
        {
            TakeTurn(attacker, defender);
            if (defender.Fighter.Life <= 0) break;
            (attacker, defender) = (defender, attacker);
        }
        Winner = attacker.Fighter;
    }

    public fightheaderDataType?[] Header { get; }
    public Duelist Winner { get; }
    /// <summary>The client knows a monster by its number.</summary>
    public long WinnerID => Winner.IsMonster ? -Winner.Face[0] : Winner.ID;
    public string Rounds => string.Join(',', _rounds);

    private void Shoot(Duelist shooter, Duelist target)
    {
        for (; shooter.Shots > 0; shooter.Shots--)
        {
            target.Life -= target.Life / ShotShare;
            Tell(shooter, AttackType.Catapult, target.Life);
        }
    }

    private void TakeTurn(Side me, Side other)
    {
        bool isFirst = me.Turns++ == 0;
        switch (me.Fighter.Class)
        {
            case Class.Warlock when isFirst:
                ThrowFireball(me, other);
                break;
            case Class.Assassin:
                Hit(me, other, AttackType.NormalHit);
                if (other.Fighter.Life > 0) Hit(me, other, AttackType.NormalHitSecondary);
                break;
            case Class.Berserker:
                do Hit(me, other, AttackType.BerserkerNormalHit);
                while (other.Fighter.Life > 0 && Happens(50));
                break;
            case Class.Druid when Happens(me.DiveChance):
                me.DiveChance = DruidHelper.DiveAttackChance;
                Hit(me, other, AttackType.Special, 1 + DruidHelper.DiveAttackDamageFactor / DruidHelper.ClassValues.WeaponDamageFactor);
                break;
            case Class.Druid:
                me.DiveChance = Math.Min(me.DiveChance + DruidHelper.DiveIncrease, DruidHelper.DiveMaxChance);
                Hit(me, other, AttackType.NormalHit);
                break;
            case Class.Bard:
                Hit(me, other, AttackType.NormalHit, Sing(me, other));
                break;
            default:
                Hit(me, other, AttackType.NormalHit);
                break;
        }
        _turns++;
    }

    /// <param name="attack">A normal hit of its kind; the other outcomes follow it in the same order for every kind.</param>
    private void Hit(Side me, Side other, AttackType attack, double strength = 1)
    {
        bool isSpecial = attack == AttackType.Special;
        bool isBlock = other.Fighter.Class == Class.Warrior;
        // A bear evades nothing.
        if (!other.IsEnraged && ((isSpecial && Happens(MissesOfDive)) || other.Avoids(GetAvoided(me.Fighter, other.Fighter))))
        {
            other.IsEnraged = other.Fighter.Class == Class.Druid;
            Tell(me.Fighter, attack + (isSpecial ? isBlock ? 1 : 2 : isBlock ? 3 : 4), other.Fighter.Life);
            return;
        }
        var (most, more, harder) = me.IsEnraged
            ? (DruidHelper.BearMaxCriticalHitChanceRage, DruidHelper.BearCriticalHitChanceBonus, DruidHelper.BearCriticalHitDamageRage)
            : (Stats.BestCriticalHit, 0, 0);
        bool isCritical = !isSpecial
            && Happens(CalculatedStats.GetCritialHitChance(me.Fighter.Attributes[4], other.Fighter.Level, most, more));
        if (isCritical) strength *= CriticalFactor + (harder + me.Fighter.CriticalBonus) / 100.0;
        me.IsEnraged = false;
        double damage = GetDamage(me.Fighter, other.Fighter, isOtherHand: attack == AttackType.NormalHitSecondary);
        Wound(me, other, attack + (isCritical ? 1 : 0), (long)(strength * damage));
    }

    /// <summary>How many of a hundred hits are blocked or evaded.</summary>
    private static int GetAvoided(Duelist me, Duelist other) => other.Class switch
    {
        _ when me.Class == Class.Mage => 0,
        Class.Warrior => (int)other.Shield.DamageMin,
        Class.Scout or Class.Assassin => 50,
        Class.Druid => DruidHelper.NormalFormEvasionChance,
        _ => 0,
    };

    /// <summary>What a plain hit does on the average, while nobody is furious yet.</summary>
    public static double GetHit(Duelist me, Duelist other) =>
        (me.DamageMin + me.DamageMax) / 2.0 * GetForce(me, other) * (me.Class == Class.Bard ? 1 + GetSong(me) : 1);

    /// <summary>The same, if those count that are blocked or evaded.</summary>
    public static double GetAverageHit(Duelist me, Duelist other) => GetHit(me, other) * (100 - GetAvoided(me, other)) / 100;

    /// <summary>What somebody does in a turn, if all counts: critical hits, runes, and that some callings strike more than once.</summary>
    public static double GetAverageTurn(Duelist me, Duelist other)
    {
        double strikes = me.Class switch
        {
            Class.Assassin => GetRunes(me.Powers.Damage)
                + GetRunes(me.Powers.OtherHand) * (me.OtherHand.Min + me.OtherHand.Max) / (me.DamageMin + me.DamageMax),
            Class.Berserker => BlowsOfBerserker * GetRunes(me.Powers.Damage),
            Class.Druid => DivesOfDruid * GetRunes(me.Powers.Damage),
            _ => GetRunes(me.Powers.Damage)
        };
        double criticalHits = CalculatedStats.GetCritialHitChance(me.Attributes[4], other.Level, Stats.BestCriticalHit, 0) / 100.0;
        return GetAverageHit(me, other) * strikes * (1 + criticalHits * (CriticalFactor - 1 + me.CriticalBonus / 100.0));

        static double GetRunes(int[] damage) => 1 + damage.Sum() / 100.0;
    }

    /// <summary>How many hits of the other one somebody stands, if those count that he evades, and the lives that he may have left.</summary>
    public static double GetAverageEndurance(Duelist me, Duelist other) =>
        me.Life / GetAverageHit(other, me) * (me.Class == Class.DemonHunter ? LivesOfDemonHunter : 1);

    /// <summary>What his songs add on the average of all turns, also of those without one.</summary>
    private static double GetSong(Duelist bard) =>
        BardHelper.Effects.Average() / 100 * (BardHelper.BaseDurations.Average() + GetLungs(bard)) / BardHelper.EffectCastRate;

    private static int GetLungs(Duelist bard) => BardHelper.GetDurationBonus(bard.Attributes[2], bard.Attributes[3]);

    /// <summary>What becomes of the damage of a weapon.</summary>
    private static double GetForce(Duelist me, Duelist other)
    {
        var values = ClassValues.Get(me.Class);
        int main = (int)values.MainAttribute;
        // Half of what the other has of the same kind helps him, but never against more than half of the strength.
        long strength = Math.Max(me.Attributes[main] / 2, me.Attributes[main] - other.Attributes[main] / 2);
        double armor = me.Class == Class.Mage ? 0 : other.GetProtection(me) / 100.0;
        double magic = (1 + me.Enchantments.Grip / 100.0) * (1 - other.Enchantments.Skin / 100.0);
        return (1 + strength / 10.0) * values.WeaponDamageFactor * (1 - armor) * magic;
    }

    private double GetDamage(Duelist me, Duelist other, bool isOtherHand)
    {
        var (min, max) = isOtherHand ? me.OtherHand : (me.DamageMin, me.DamageMax);
        return _chance.NextInt64(min, Math.Max(min, max) + 1) * GetForce(me, other) * (1 + FuryOfTurn * Math.Max(0, _turns - CalmTurns))
            * GetElements(me, other, isOtherHand);
    }

    /// <summary>What runes add to a hit of a hero, or take from one of a monster that strikes with an element.</summary>
    private static double GetElements(Duelist me, Duelist other, bool isOtherHand)
    {
        double factor = me.Element == ElementalType.None ? 1 : 1 - other.Powers.Resistance[(int)me.Element - 1] / 100.0;
        foreach (var (i, percent) in (isOtherHand ? me.Powers.OtherHand : me.Powers.Damage).Index())
            if (i != (int)other.Element - 1) factor += percent * (100 - other.Powers.Resistance[i]) / 10_000.0;
        return factor;
    }

    private void ThrowFireball(Side me, Side other)
    {
        if (other.Fighter.Class == Class.Mage) Tell(me.Fighter, AttackType.BattleMageCounter, other.Fighter.Life);
        else Wound(me, other, AttackType.BattleMageAttack, GetFireball(me.Fighter, other.Fighter));
    }

    /// <summary>What the first attack of a warlock does. A mage catches it.</summary>
    public static long GetFireball(Duelist me, Duelist other)
    {
        if (other.Class == Class.Mage) return 0;
        float share = BattlemageHelper.FireballLifePercentages[ClassValues.Get(other.Class).LifeMultiplier switch { 2 => 0, 4 => 1, _ => 2 }];
        long most = other.MaxLife * BattlemageHelper.MaxEnemyDamagePercentage / 100;
        return Math.Min(most, BattlemageHelper.FireBallPercentageDamage(me.MaxLife, share));
    }

    /// <summary>Every few turns a new song, which makes the hits of some rounds stronger.</summary>
    private double Sing(Side me, Side other)
    {
        if (me.SongRounds == 0 && me.Turns % BardHelper.EffectCastRate == 1)
        {
            int dice = _chance.Next(100), quality = 0;
            while ((dice -= BardHelper.QualityLevelChances[quality]) >= 0) quality++;
            (me.SongQuality, me.SongRounds) = (quality + 1, BardHelper.BaseDurations[quality] + GetLungs(me.Fighter));
        }
        if (me.SongQuality == 0) return 1;
        if (me.SongRounds == 0) me.SongQuality = 0;
        Tell(me.Fighter, AttackType.BardSong + me.SongQuality + 10 * me.SongRounds, other.Fighter.Life);
        me.SongRounds = Math.Max(0, me.SongRounds - 1);
        return me.SongQuality == 0 ? 1 : 1 + BardHelper.Effects[me.SongQuality - 1] / 100.0;
    }

    private void Wound(Side me, Side other, AttackType attack, long damage)
    {
        var fighter = other.Fighter;
        fighter.Life = Math.Max(0, fighter.Life - Math.Max(1, damage));
        Tell(me.Fighter, attack, fighter.Life);
        if (fighter.Life > 0 || fighter.Class != Class.DemonHunter || !Happens(RevivalPercent >> other.Revivals)) return;
        other.Revivals++;
        fighter.Life = (long)(fighter.MaxLife * Math.Pow(RevivedLife, other.Revivals));
        Tell(me.Fighter, AttackType.DemonHunterRevivalPotion, fighter.Life);
    }

    private void Tell(Duelist attacker, AttackType attack, long defenderLife) =>
        _rounds.Add(string.Create(CultureInfo.InvariantCulture, $"{attacker.ID},{(int)attack},{defenderLife}"));

    private bool Happens(double percent) => _chance.NextDouble() * 100 < percent;

    private sealed class Side(Duelist fighter, Random chance)
    {
        private int _percent, _avoided, _next = chance.Next(100);

        public Duelist Fighter => fighter;
        public int Turns { get; set; }
        public bool IsEnraged { get; set; }
        /// <summary>It grows with every round on foot.</summary>
        public float DiveChance { get; set; } = DruidHelper.DiveAttackChance;
        public int SongQuality { get; set; }
        public int SongRounds { get; set; }
        public int Revivals { get; set; }

        /// <summary>
        /// Whether the next hit is blocked or evaded. Chance only tells which one of every few it is (at 50 % one of two, at 25 % one of four),
        /// so that nobody loses by a long row of misses.
        /// </summary>
        public bool Avoids(int percent)
        {
            _percent += percent;
            if (_percent <= _next) return false;
            _next = 100 * ++_avoided + chance.Next(100);
            return true;
        }
    }
}
