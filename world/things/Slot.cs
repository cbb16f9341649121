namespace VantorGames.World.Players;

/// <summary>A place for an item: worn, carried, on sale or as a reward. Without a type it is empty.</summary>
internal sealed class Slot(long[] numbers, int first) : Record<itemDataType>(numbers, first)
{
    private const int SaleShare = 3;

    /// <summary>A place of its own, outside of any save.</summary>
    public Slot() : this(new long[Size], 0) { }

    public ItemType Type { get => (ItemType)Get(); set => Set((long)value); }
    /// <summary>The picture, over all classes.</summary>
    public long PicIndex { get => Get(); set => Set(value); }
    /// <summary>Of clothes: their armour.</summary>
    public long DamageMin { get => Get(); set => Set(value); }
    public long DamageMax { get => Get(); set => Set(value); }
    public Span<long> AttributTyp => All();
    public Span<long> AttributValue => All();
    /// <summary>Its price in silver.</summary>
    public long Gold { get => Get(); set => Set(value); }
    /// <summary>Its price in mushrooms.</summary>
    public long Coins { get => Get(); set => Set(value); }
    public long Sockel { get => Get(); set => Set(value); }
    public long SockelPower { get => Get(); set => Set(value); }
    public long EnchantmentTyp { get => Get(); set => Set(value); }
    public long EnchantmentPower { get => Get(); set => Set(value); }
    public long UpgradeLevel { get => Get(); set => Set(value); }

    public bool IsEmpty => Type == ItemType.None;

    public void Clear() => Numbers.Clear();

    /// <summary>The same thing in the hands of a hero. It was worth more before he touched it.</summary>
    public Slot ToOwned()
    {
        var owned = new Slot();
        owned.Put(this);
        (owned.Gold, owned.Coins) = (Gold / SaleShare, 0);
        return owned;
    }

    public void Put(Slot item) => item.Numbers.CopyTo(Numbers);

    public void Swap(Slot other)
    {
        var mine = new Slot();
        mine.Put(this);
        Put(other);
        other.Put(mine);
    }

    /// <summary>The item as the client's own rules and prices know it.</summary>
    public Item ToItem() => itemDataType.FromDataType(ToMessage(), null);

    public itemDataType ToMessage() => new()
    {
        type = (short)Type,
        picindex = (short)PicIndex,
        damagemin = DamageMin,
        damagemax = DamageMax,
        attributtyp = [AttributTyp[0], AttributTyp[1], AttributTyp[2]],
        attributvalue = [AttributValue[0], AttributValue[1], AttributValue[2]],
        gold = Gold,
        coins = (byte)Coins,
        sockel = (byte)Sockel,
        sockelpower = (short)SockelPower,
        enchantmenttyp = (byte)EnchantmentTyp,
        enchantmentpower = (short)EnchantmentPower,
        upgradelevel = (byte)UpgradeLevel,
    };
}
