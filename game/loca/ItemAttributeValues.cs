/*
 * Splits the bonuses of an item into three rows of five numbers, so that tooltips can show and
 * compare them. The constructor does all the work: it sets Special, spreads each stored bonus over
 * the attributes it raises by Add, then enters the gem. Afterwards nothing changes. ItemComparison
 * builds one of these for each worn item and reads the same rows.
 */
namespace VantorGames.HarnockAndZindle.Loca;

/// <summary>What an item gives in each of the five attributes: by itself, by its upgrades and by its gem.</summary>
public sealed class ItemAttributeValues
{
    public const int Count = 5;

    /// <summary>
    /// Index i means the same attribute in all three; 0 means that nothing is given.
    /// </summary>
    private readonly int[] _regular = new int[Count], _improvement = new int[Count], _socket = new int[Count];

    /// <param name="ownedByClass">Of the wearer, where one is shown.</param>
    public ItemAttributeValues(Item item, Class ownedByClass, GameModel model)
    {
        // Weapons and shields keep a value of 0, while other items fall to -1, which CompareSuffix
        // leaves out if both sides have it.
        Special = item.Type switch
        {
            ItemType.Weapon => item.AverageDamage,
            ItemType.Shield => item.MinDamage,
            _ => item.MinDamage >= 1 ? item.MinDamage : -1
        };
        for (int i = 0; i < item.AttributeTypes.Length; i++)
            if (item.AttributeValues[i] != 0) Add(item.AttributeTypes[i], item.AttributeValues[i], item.UpgradeLevel);
        for (int attribute = 0; attribute < Count; attribute++)
            if (item.GemType != AttributeType.None && GemRaises((AttributeType)attribute, item, ownedByClass, model))
                _socket[attribute] = item.SocketPower;
    }

    /// <summary>Average damage, block chance or armour; -1 for none of them.</summary>
    public int Special { get; }
    /// <summary>Without the upgrades.</summary>
    public IReadOnlyList<int> Regular => _regular;
    /// <summary>
    /// What the upgrades add to Regular; 0 at level 0.
    /// </summary>
    public IReadOnlyList<int> Improvement => _improvement;
    public IReadOnlyList<int> Socket => _socket;

    public bool IsSameInAll
    {
        get
        {
            for (int i = 1; i < Count; i++)
                if ((_regular[i], _improvement[i], _socket[i]) != (_regular[0], _improvement[0], _socket[0])) return false;
            return true;
        }
    }

    /// <summary>The stored value has all upgrades in it, one upon the other.</summary>
    private void Add(int code, int value, int upgradeLevel)
    {
        for (int attribute = 0; attribute < Count; attribute++)
        {
            if (!Raises(code, (AttributeType)attribute)) continue;
            // Takes the upgrades off again one level at a time, rounding at each step, so one
            // division by the whole factor could give another number. The rest goes to the
            // improvement, so both add up to the whole.
            int whole = _regular[attribute] + value, plain = whole;
            for (int level = 0; level < upgradeLevel; level++) plain = (int)MathF.Round(plain / Smithy.UpgradeFactor);
            (_regular[attribute], _improvement[attribute]) = (plain, whole - plain);
        }
    }

    /// <summary>
    /// Single codes are one higher than the attribute: code 1 raises attribute 0. A threefold code
    /// raises its own attribute by the offset, and Constitution and Luck besides.
    /// </summary>
    private static bool Raises(int code, AttributeType attribute) =>
        code == (int)attribute + 1 || code == AttributeCodes.All || code == (int)attribute + (int)AttributeType.StrengthConstitutionLuck
        || (Item.IsThreefold(code) && attribute is AttributeType.Constitution or AttributeType.Luck);

    /// <summary>
    /// Unlike the codes in Raises, gem kinds count from 0, so kind 0 raises attribute 0. Kind 6
    /// needs the class to find the main attribute.
    /// </summary>
    private static bool GemRaises(AttributeType attribute, Item item, Class ownedByClass, GameModel model) => (int)item.GemType switch
    {
        5 => true,
        6 => attribute == AttributeType.Constitution || attribute == ItemHelper.GetMainAttribute(item, model, ownedByClass),
        var kind => kind == (int)attribute
    };
}
