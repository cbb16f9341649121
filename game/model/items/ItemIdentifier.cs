using System.Globalization;

namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>
/// What an item is, apart from its values. The text form is also the key of its picture: "itm6_12_3_1" names type, picture,
/// colour and class, "itm11_4_1" an item that comes in one colour only.
/// </summary>
public readonly struct ItemIdentifier(ItemType type, long index, long color, Class characterClass) : IEquatable<ItemIdentifier>
{
    private const int PrefixLength = 3;

    public ItemIdentifier(ItemType type, long index) : this(type, index, 0, Class.Warrior) { }
    public ItemIdentifier(string text) : this(ItemType.None, 0) => this = Parse(text);

    public ItemType Type => type;
    /// <summary>The picture: epic from 50 and legendary from 100 on, for equipment.</summary>
    public long Index => index;
    public long Color => color;
    /// <summary>Whose picture it is; a warrior's when all classes share it.</summary>
    public Class Class => characterClass;

    public bool IsInvalid => type == ItemType.None;
    /// <summary>The picture as the server numbers it, over all classes.</summary>
    public int RawPicIndex => (int)index + (int)characterClass * 1000 - 1000;

    /// <summary>Whether the colour belongs to the identity.</summary>
    public static bool HasFourValues(int type, long index) =>
        type < (int)ItemType.Talisman && (index < 64 || type is not ((int)ItemType.Necklace or (int)ItemType.Ring));

    public bool Equals(ItemIdentifier other) =>
        type == other.Type && index == other.Index && characterClass == other.Class
        && (color == other.Color || !HasFourValues((int)type, index));

    public override bool Equals(object? obj) => obj is ItemIdentifier other && Equals(other);

    public override int GetHashCode() =>
        unchecked((int)index + (int)type * 100_000 + (int)characterClass * 10_000 + (HasFourValues((int)type, index) ? (int)color * 1000 : 0));

    public static bool operator ==(ItemIdentifier left, ItemIdentifier right) => left.Equals(right);
    public static bool operator !=(ItemIdentifier left, ItemIdentifier right) => !left.Equals(right);

    public override string ToString() => HasFourValues((int)type, index)
        ? string.Create(CultureInfo.InvariantCulture, $"itm{(int)type}_{index}_{color}_{(int)characterClass}")
        : string.Create(CultureInfo.InvariantCulture, $"itm{(int)type}_{index}_1");

    private static ItemIdentifier Parse(string text)
    {
        string rest = text.Length > PrefixLength ? text[PrefixLength..] : "";
        string[] values = rest.Split('_');

        if (!TryRead(0, out long type) || type != (int)type) return Invalid("bad/missing type (value 1)");
        if (type > (int)ItemType.Doll) return Invalid("too large type index (value 1)");
        if (!TryRead(1, out long index)) return Invalid("bad/missing index (value 2)");
        if (!HasFourValues((int)type, index)) return new ItemIdentifier((ItemType)type, index);
        if (!TryRead(2, out long color)) return Invalid("bad/missing color (value 3)");
        if (!TryRead(3, out long character) || character != (int)character) return Invalid("bad/missing class (value 4)");

        if (character is < (int)Class.Warrior or > (int)Class.Scout)
            Log.Warning($"Unexpected class (value no. 4) in '{rest}': {character}");
        return new ItemIdentifier((ItemType)type, index, color, (Class)character);

        bool TryRead(int position, out long value)
        {
            value = 0;
            return position < values.Length && long.TryParse(values[position], NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
        }

        ItemIdentifier Invalid(string reason)
        {
            Log.Error($"Failed to convert '{rest}' to item identifier: {reason}");
            return new ItemIdentifier(ItemType.None, 0);
        }
    }
}
