using System.Text;

namespace VantorGames.Core.Tools;

/// <summary>Builds texts again and again without fresh memory, and remembers the last one.</summary>
public sealed class StringFast(int initialCapacity = 32)
{
    private readonly StringBuilder _buffer = new(initialCapacity);
    private string? _text;
    private object? _control;
    private int _controlNumber = int.MinValue;

    public StringFast Append(string? value) => Changed(_buffer.Append(value));
    public StringFast Append(char value) => Changed(_buffer.Append(value));
    public StringFast Append(int value) => Changed(_buffer.Append(CultureInfo.InvariantCulture, $"{value}"));
    public StringFast Append(object value) => Append(value.ToString());

    /// <summary>Seven digits at most, with a point, and never an exponent.</summary>
    public StringFast Append(float value) => Changed(Math.Abs(value) < 1e7f
        ? _buffer.Append(CultureInfo.InvariantCulture, $"{(decimal)value}")
        : _buffer.Append(CultureInfo.InvariantCulture, $"{value:F0}"));

    public StringFast Replace(string oldStr, string? newStr) => Changed(_buffer.Replace(oldStr, newStr));

    public StringFast Set(string? str)
    {
        Clear().Append(str);
        _text = str;
        return this;
    }

    /// <summary>The text forms of all parts, one after the other.</summary>
    public StringFast Set(params ReadOnlySpan<object> parts)
    {
        Clear();
        foreach (object part in parts) Append(part);
        return this;
    }

    public StringFast Clear() => Changed(_buffer.Clear());

    public bool IsEmpty() => _buffer.Length == 0;

    /// <summary>Whether the value differs from that of the last call, so that a label is only rebuilt when it must be.</summary>
    public bool IsModified(int newControlValue)
    {
        if (newControlValue == _controlNumber) return false;
        _controlNumber = newControlValue;
        return true;
    }

    public bool IsModified(object? newControlValue)
    {
        if (Equals(newControlValue, _control)) return false;
        _control = newControlValue;
        return true;
    }

    public override string ToString() => _text ??= _buffer.ToString();

    private StringFast Changed(StringBuilder _)
    {
        _text = null;
        return this;
    }
}
