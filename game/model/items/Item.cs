namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>An item with the values that the server gave it. An empty slot holds one of the type <see cref="ItemType.None"/>.</summary>
public sealed class Item(ItemIdentifier identifier) : IEquatable<Item>
{
    public Item(ItemType type, long index, long color, Class characterClass) : this(new ItemIdentifier(type, index, color, characterClass)) { }

    public ItemIdentifier Identifier => identifier;
    public ItemType Type => identifier.Type;
    public long Index => identifier.Index;
    public long Color => identifier.Color;
    public Class Class => identifier.Class;
    /// <summary>The picture as the server sent it, and as it wants it back.</summary>
    public long RawPicIndex { get; init; } = identifier.RawPicIndex;

    public byte EnchantmentType { get; init; }
    /// <summary>Of an egg: what tells it apart from others with the same picture.</summary>
    public short EnchantmentPower { get; init; }
    public int UpgradeLevel { get; init; }
    /// <summary>Of an armour piece: its armour.</summary>
    public int MinDamage { get; init; }
    public int MaxDamage { get; init; }
    public long Coins { get; init; }
    public long Mushrooms { get; init; }
    /// <summary>What each of the three slots raises, beside <see cref="AttributeValues"/>.</summary>
    public int[] AttributeTypes { get; init; } = new int[3];
    public int[] AttributeValues { get; init; } = new int[3];
    /// <summary>0 without a socket, 1 with an empty one, more with a gem.</summary>
    public int Socket { get; init; }
    public int SocketPower { get; init; }

    public bool Enchanted => EnchantmentType != 0;
    public bool HasSocket => Socket > 0;
    public bool HasGem => Socket > 1;
    public AttributeType GemType => Socket < ItemPictures.OfGemSize ? AttributeType.None : (AttributeType)(Socket % ItemPictures.OfGemSize);
    public bool HasRune => Array.Exists(AttributeTypes, ModelEnumExtensions.IsRuneAttribute);
    public int AverageDamage => (MinDamage + MaxDamage) / 2;
    public bool IsEpic => Type <= ItemType.Talisman && Index is >= ItemPictures.FirstEpic and < ItemPictures.FirstLegendary;
    public bool IsLegendary => Type <= ItemType.Talisman && Index >= ItemPictures.FirstLegendary;
    public bool IsPotion => Type == ItemType.Potion && Index <= ItemPictures.LifePotion;
    public bool IsFruit => Type == ItemType.Egg && Index >= ItemPictures.FirstFruit;
    /// <summary>Equipment loses its price in the toilet.</summary>
    public bool IsToiletFlushed => Coins == 0 && Mushrooms == 0 && Type.IsEquippable();
    public bool HasSaleValue => Coins > 0 || Mushrooms > 0 || (UpgradeLevel > 0 && (Coins != 0 || Type != ItemType.Weapon));

    /// <summary>What the fight shows in the hand: a bard strikes with the instrument that he plays.</summary>
    public ItemIdentifier FightWeaponIdentifier => Type.IsBardInstrument()
        ? new ItemIdentifier(Index > 0 ? ItemType.Weapon : ItemType.None, Index, Color, Class)
        : identifier;

    public bool IsEquippableByClass(Class character)
    {
        if (character == Class.None || !Type.IsEquippable()) return false;
        if (!Type.IsClassSpecific() || Class == character) return true;
        return Type switch
        {
            ItemType.Shield => character == Class.Warrior,
            ItemType.Weapon => Class == ClassValues.Get(character).WeaponClass,
            _ => Class == ClassValues.Get(character).ArmorClass,
        };
    }

    /// <summary>What the item adds to an attribute of its wearer, whose class has the given main attribute.</summary>
    public int GetAttributeBonus(AttributeType type, Class ownerClass, bool addGemBonus, AttributeType mainAttribute)
    {
        int bonus = Value((int)type + 1) + Value(AttributeCodes.All) + type switch
        {
            AttributeType.Strength => Value((int)AttributeType.StrengthConstitutionLuck),
            AttributeType.Dexterity => Value((int)AttributeType.DexterityConstitutionLuck),
            AttributeType.Intelligence => Value((int)AttributeType.IntelligenceConstitutionLuck),
            AttributeType.Constitution or AttributeType.Luck => LastThreefoldValue(),
            _ => 0,
        };
        if (addGemBonus && GemRaises(type, mainAttribute))
            bonus += Type == ItemType.Weapon && ownerClass != Class.Assassin ? 2 * SocketPower : SocketPower;
        return bonus;
    }

    private int Value(int code)
    {
        int slot = Array.IndexOf(AttributeTypes, code);
        return slot < 0 ? 0 : AttributeValues[slot];
    }

    private int LastThreefoldValue()
    {
        for (int slot = AttributeTypes.Length - 1; slot >= 0; slot--)
            if (IsThreefold(AttributeTypes[slot])) return AttributeValues[slot];
        return 0;
    }

    /// <summary>Whether a slot raises a main attribute together with constitution and luck.</summary>
    internal static bool IsThreefold(int code) =>
        (AttributeType)code is >= AttributeType.StrengthConstitutionLuck and <= AttributeType.IntelligenceConstitutionLuck;

    private bool GemRaises(AttributeType type, AttributeType mainAttribute) => Socket % 10 == 6
        ? type == AttributeType.Constitution || type == mainAttribute
        : GemType == type || GemType == AttributeType.All;

    /// <summary>Compares values. Who holds an item is a question of the very object.</summary>
    public bool Equals(Item? other) =>
        other != null && identifier == other.Identifier
        && EnchantmentType == other.EnchantmentType && EnchantmentPower == other.EnchantmentPower && UpgradeLevel == other.UpgradeLevel
        && MinDamage == other.MinDamage && MaxDamage == other.MaxDamage
        && Coins == other.Coins && Mushrooms == other.Mushrooms && Socket == other.Socket
        && AttributeTypes.AsSpan().SequenceEqual(other.AttributeTypes) && AttributeValues.AsSpan().SequenceEqual(other.AttributeValues);

    public override bool Equals(object? obj) => Equals(obj as Item);
    public override int GetHashCode() => identifier.GetHashCode();
}
