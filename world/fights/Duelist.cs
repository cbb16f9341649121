namespace VantorGames.World.Fights;

/// <summary>Somebody in a fight, with what counts there.</summary>
internal sealed class Duelist
{
    public required long ID { get; set; }
    public string Name { get; init; } = "";
    public required long Level { get; init; }
    public required Class Class { get; init; }
    public Race Race { get; init; }
    public Gender Gender { get; init; }
    public long[] Face { get; init; } = new long[10];
    /// <summary>Strength, dexterity, intelligence, constitution and luck, with all that adds to them.</summary>
    public required long[] Attributes { get; init; }
    public required long MaxLife { get; set; }
    /// <summary>It stays between the fights of a battle.</summary>
    public long Life { get; set; }
    public required long DamageMin { get; set; }
    public required long DamageMax { get; set; }
    /// <summary>The second weapon of an assassin.</summary>
    public (long Min, long Max) OtherHand { get; set; }
    public ElementPowers Powers { get; set; } = ElementPowers.None;
    /// <summary>Of a monster: it strikes with it, and does not feel it.</summary>
    public ElementalType Element { get; set; }
    public long Armor { get; init; }
    /// <summary>The percentage of a hit that something else takes, or a hide.</summary>
    public long Protection { get; set; }
    /// <summary>What critical hits do beyond the usual, in percent of a plain one.</summary>
    public long CriticalBonus { get; set; }
    /// <summary>Enchanted gloves and armour: how much harder he hits, and how much less he feels, in percent.</summary>
    public (int Grip, int Skin) Enchantments { get; init; }
    /// <summary>Mushrooms that the catapult throws at his first enemy.</summary>
    public long Shots { get; set; }
    public Slot Weapon { get; init; } = new();
    public Slot Shield { get; init; } = new();

    public bool IsMonster => Face[0] < 0;

    /// <summary>Armour helps less against those of a higher level.</summary>
    public long GetProtection(Duelist enemy) => Protection + CalculatedStats.GetDamageReduction(Armor, enemy.Level, Class);

    /// <summary>A monster that fights for the hero has a positive number, so that its blows can be told from those of an enemy of its kind.</summary>
    public Duelist OnOwnSide()
    {
        ID = Math.Abs(ID);
        return this;
    }

    public static Duelist Of(Hero hero)
    {
        var worn = hero.GetWorn();
        var other = worn[Inventory.SecondWeaponIndex];
        var (otherMin, otherMax) = other.Type == ItemType.Weapon
            ? (other.MinDamage, other.MaxDamage)
            : CalculatedStats.GetUnarmedDamage(hero.Class, isSecondaryDamage: true, (int)hero.Level);
        return new()
        {
            ID = hero.PlayerID,
            Name = hero.Name,
            Level = hero.Level,
            Class = hero.Class,
            Race = hero.Race,
            Gender = hero.Gender,
            Face = hero.Face.ToArray(),
            Attributes = [.. Enumerable.Range(0, 5).Select(i => hero.Attribut[i] + hero.AttributBonus[i])],
            MaxLife = hero.Life,
            Life = hero.Life,
            DamageMin = WithPortal(hero.DamageMin),
            DamageMax = WithPortal(hero.DamageMax),
            OtherHand = (WithPortal(otherMin), WithPortal(otherMax)),
            Powers = ElementPowers.Of(worn),
            Armor = hero.Armor,
            CriticalBonus = hero.GladiatorBonus + hero.Worn(Inventory.WeaponIndex).EnchantmentPower,
            Enchantments = EnchantmentsOf(worn),
            Weapon = hero.Worn(Inventory.WeaponIndex),
            Shield = hero.Worn(Inventory.SecondWeaponIndex),
        };

        long WithPortal(long damage) => damage * (100 + hero.PortalDamageBonus) / 100;
    }

    public static (int Grip, int Skin) EnchantmentsOf(Item[] worn) =>
        (Hero.GetEnchantment(worn, ItemType.Gloves), Hero.GetEnchantment(worn, ItemType.Armor));

    public fightheaderDataType Describe() => new()
    {
        id = ID,
        name = Name.EscapeString(),
        level = Level,
        lifemax = MaxLife,
        lifestart = Life,
        attribut = [.. Attributes.Select(value => (long?)value)],
        face = [.. Face.Select(value => (long?)value)],
        race = (long)Race,
        gender = (long)Gender,
        _class = (long)Class,
        weapon = Weapon.ToMessage(),
        shield = Shield.ToMessage(),
    };
}
