/*
 * Maps field names to places in an array of longs, and reads, writes, copies and prints them.
 * Reflection over TMessage builds one table per message type, in which Get, Set, All, Inner and
 * Take find their field. Places are counted in bytes, and four bytes of that layout take one long,
 * so fields of 1 or 2 bytes can share one. A record works on the array it was given, from index
 * first on, so records over one array see each other's changes.
 */
using System.Collections.Frozen;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace VantorGames.World.Players;

/// <summary>
/// A row of numbers that travels as a message. The properties of a record are named like the fields of the client's own table,
/// and that table tells where each number stands.
/// </summary>
internal abstract class Record<TMessage>(long[] numbers, int first = 0) : ISpanFormattable where TMessage : AComplexDataType
{
    /// <summary>
    /// The lookup throws on an unknown name, so a misspelled property fails at its first use.
    /// </summary>
    private static readonly FrozenDictionary<string, Field> Fields = (
        from property in typeof(TMessage).GetProperties()
        let order = property.GetCustomAttribute<MessageOrderAttribute>()
        where order != null
        select (property.Name, Field: new Field(order, property.PropertyType))).ToFrozenDictionary(row => row.Name, row => row.Field,
            StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Must stand below Fields: static initialisers run in textual order, and FindDecimals reads
    /// that table.
    /// </summary>
    private static readonly bool[] IsDecimal = FindDecimals();

    /// <summary>How many numbers the message has.</summary>
    public static int Size => IsDecimal.Length;

    public Span<long> Numbers => numbers.AsSpan(first, Size);

    /// <summary>The numbers as a reply carries them.</summary>
    public override string ToString() => ToString(null, CultureInfo.InvariantCulture);

    /// <summary>
    /// The interpolation calls TryFormat, again with a larger buffer after each false, so this does
    /// not call itself.
    /// </summary>
    public string ToString(string? format, IFormatProvider? provider) => string.Create(provider, $"{this}");

    /// <summary>Writes the numbers straight into a reply. Some of them are written at every poll.</summary>
    public bool TryFormat(Span<char> text, out int length, ReadOnlySpan<char> format, IFormatProvider? provider)
    {
        length = 0;
        for (int i = 0; i < Size; i++)
        {
            if (length == text.Length) return false;
            if (i > 0) text[length++] = '/';
            bool fits = IsDecimal[i]
                ? BitConverter.Int64BitsToDouble(Numbers[i]).TryFormat(text[length..], out int written, provider: CultureInfo.InvariantCulture)
                : Numbers[i].TryFormat(text[length..], out written, provider: CultureInfo.InvariantCulture);
            if (!fits) return false;
            length += written;
        }
        return true;
    }

    protected long Get([CallerMemberName] string name = "")
    {
        var field = Fields[name];
        // A field of 2 bytes at byte 6 lies in the long at index 1, shifted by 16 bits.
        long value = numbers[first + field.Byte / 4] >> field.Byte % 4 * 8;
        // One byte is read as unsigned, 0 to 255, but two bytes as signed, -32768 to 32767.
        return field.Bytes switch { 1 => (byte)value, 2 => (short)value, _ => value };
    }

    /// <summary>Small numbers share one with their neighbours.</summary>
    protected void Set(long value, [CallerMemberName] string name = "")
    {
        var field = Fields[name];
        ref long number = ref numbers[first + field.Byte / 4];
        if (field.Bytes >= 4)
        {
            number = value;
            return;
        }
        int shift = field.Byte % 4 * 8;
        long mask = (1L << field.Bytes * 8) - 1;
        // For 2 bytes at byte 6 only bits 16 to 31 change. What exceeds the width is cut off: 300
        // in one byte becomes 44.
        number = number & ~(mask << shift) | (value & mask) << shift;
    }

    protected double GetDecimal([CallerMemberName] string name = "") => BitConverter.Int64BitsToDouble(Get(name));
    protected void SetDecimal(double value, [CallerMemberName] string name = "") => Set(BitConverter.DoubleToInt64Bits(value), name);

    protected Span<double> AllDecimals([CallerMemberName] string name = "") => MemoryMarshal.Cast<long, double>(All(name));

    /// <summary>All numbers of a field.</summary>
    public Span<long> All([CallerMemberName] string name = "")
    {
        var field = Fields[name];
        // Five values of 4 bytes at byte 8 give five longs from index 2; a single value of 2 bytes
        // gives 2 / 4, an empty span.
        return numbers.AsSpan(first + field.Byte / 4, field.Amount * field.Bytes / 4);
    }

    /// <summary>Another record that stands inside this one.</summary>
    protected T Inner<T>(int index, Func<long[], int, T> make, [CallerMemberName] string name = "")
    {
        var field = Fields[name];
        // The cast turns a negative index into a huge one, so one comparison covers both ends.
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)field.Amount);
        return make(numbers, first + (field.Byte + index * field.Bytes) / 4);
    }

    /// <summary>Takes over every field that both messages have.</summary>
    protected void Take<TOther>(Record<TOther> other) where TOther : AComplexDataType
    {
        foreach (var (name, field) in Fields)
        {
            if (!Record<TOther>.Fields.ContainsKey(name)) continue;
            // Small fields need the shift and mask of Get and Set. Larger ones are copied up to
            // the shorter length, and the rest keeps its old value.
            if (field.Bytes < 4) Set(other.Get(name), name);
            else other.All(name)[..Math.Min(other.All(name).Length, All(name).Length)].CopyTo(All(name));
        }
    }

    private static bool[] FindDecimals()
    {
        // The highest last byte sets the size: byte 27 gives 27 / 4 + 1 = 7 longs.
        bool[] decimals = new bool[Fields.Values.Max(field => (field.Byte + field.Amount * field.Bytes - 1) / 4 + 1)];
        foreach (var field in Fields.Values)
            if (field.IsDecimal) decimals.AsSpan(field.Byte / 4, field.Amount).Fill(true);
        return decimals;
    }

    private readonly record struct Field(int Byte, int Bytes, int Amount, bool IsDecimal)
    {
        public Field(MessageOrderAttribute order, Type type)
            : this(order.FirstIndex, (order.LastIndex - order.FirstIndex + 1) / order.Amount, order.Amount,
                type == typeof(double?) || type == typeof(double?[]))
        { }
    }
}
