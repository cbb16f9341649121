/*
 * Converts typed fields to and from the text values of a message. Positions are counted in bytes,
 * four to a value, so small numbers can share one. FieldKind<T>.Instance gets its reader and
 * writer from FieldKind.Of, which takes plain types from a table and treats any other type as a
 * nested message laid out by MessageLayout. Readers return null for a value that is not there, and
 * writers fill the given array in place.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>How a field of one type is read from the values of a message and written into them.</summary>
internal sealed record FieldKind<T>(int Bytes, FieldKind<T>.Reader Read, FieldKind<T>.Writer Write)
{
    public delegate T? Reader(MessageValues values, int firstByte);
    public delegate void Writer(string?[] values, int firstByte, T field);

    /// <summary>
    /// Looked up once for each T. The cast holds only if an entry in Plain is stored under the same
    /// type that its FieldKind is made for.
    /// </summary>
    public static FieldKind<T> Instance { get; } = (FieldKind<T>)FieldKind.Of(typeof(T));
}

internal static class FieldKind
{
    /// <summary>
    /// Dividing the position by 4 picks the value, and the remainder times 8 is the shift in bits.
    /// If value 1 is 131077, a short at byte 4 reads 5, and one at byte 6 is shifted by 16 and
    /// reads 2.
    /// </summary>
    private static readonly Dictionary<Type, object> Plain = new()
    {
        [typeof(long?)] = new FieldKind<long?>(4,
            (values, at) => values.TryGet(at / 4, out var text) ? Number(text) : null,
            (values, at, field) => values[at / 4] = Text(field)),
        [typeof(double?)] = new FieldKind<double?>(4,
            (values, at) => values.TryGet(at / 4, out var text) ? WireNumber.Decimal(text) : null,
            (values, at, field) => values[at / 4] = Text(field)),
        [typeof(string)] = new FieldKind<string>(4,
            (values, at) => values.TryGet(at / 4, out var text) ? text.ToString().UnescapeString() : null,
            (values, at, field) => values[at / 4] = field.EscapeString()),
        [typeof(short?)] = new FieldKind<short?>(2,
            (values, at) => values.TryGet(at / 4, out var text) ? (short)(Number(text) >> at % 4 * 8) : null,
            (values, at, field) => Pack(values, at, (ushort)field!)),
        [typeof(byte?)] = new FieldKind<byte?>(1,
            (values, at) => values.TryGet(at / 4, out var text) ? (byte)(Number(text) >> at % 4 * 8) : null,
            (values, at, field) => Pack(values, at, (byte)field!)),
    };

    /// <summary>A field can also be a message of its own.</summary>
    public static object Of(Type type) =>
        Plain.GetValueOrDefault(type) ?? typeof(FieldKind).GetMethod(nameof(Message))!.MakeGenericMethod(type).Invoke(null, null)!;

    /// <summary>
    /// Of finds this by name through reflection, which sees only public methods here, so it must
    /// stay public and have no overloads. A nested message takes up whole values, hence the 4 bytes
    /// for each.
    /// </summary>
    public static FieldKind<T> Message<T>() where T : AComplexDataType, new() => new(4 * MessageLayout<T>.Size,
        (values, at) => values.From(at / 4) is var own && own.HasAny(MessageLayout<T>.Size) ? MessageLayout<T>.Read(own) : null,
        (values, at, field) => MessageLayout<T>.Values(field).CopyTo(values, at / 4));

    /// <summary>Large numbers may be shortened: 12k is 12,000 and 3m is 3,000,000.</summary>
    private static long Number(ReadOnlySpan<char> text)
    {
        // Plain numbers are tried first. For 12k that fails, so the factor becomes 1,000 and the
        // trimmed 12 gives 12,000. A text such as 1.5m fails both times and yields 0 with a
        // warning.
        if (long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out long value)) return value;
        long factor = text.Contains('k') ? 1_000 : text.Contains('m') ? 1_000_000 : 1;
        if (long.TryParse(text.TrimEnd("mk"), NumberStyles.Integer, CultureInfo.InvariantCulture, out value)) return value * factor;
        Log.Warning($"Could not parse long value from {text}");
        return 0;
    }

    /// <summary>
    /// The invariant culture keeps a decimal point from becoming a comma; a null field becomes an
    /// empty text.
    /// </summary>
    private static string Text<T>(T field) => string.Create(CultureInfo.InvariantCulture, $"{field}");

    /// <summary>Small numbers share a value with their neighbours.</summary>
    private static void Pack(string?[] values, int firstByte, long field)
    {
        // The bits are merged in with OR, which cannot clear old ones, so each field should be
        // written only once. Writing 5 at byte 4 and 2 at byte 6 gives 5 + 2 * 65536 = 131077. The
        // callers cast to unsigned types first, since the sign bits of a negative number would
        // otherwise spill over its neighbours.
        ref string? value = ref values[firstByte / 4];
        value = Text(WireNumber.Whole(value) | field << firstByte % 4 * 8);
    }
}
