namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>The values of one message by their position. A partial message lacks most of them.</summary>
internal readonly ref struct MessageValues(ReadOnlySpan<char> text, ReadOnlySpan<int> starts, bool isDelta)
{
    private const int Absent = -1;

    private readonly ReadOnlySpan<char> _text = text;
    private readonly ReadOnlySpan<int> _starts = starts;

    public bool IsDelta { get; } = isDelta;

    /// <summary>Notes where each value begins: all of them in their order, or pairs of a position and its value.</summary>
    /// <returns>How many values the text has.</returns>
    public static int Find(ReadOnlySpan<char> text, Span<int> starts, bool isDelta, string messageName)
    {
        starts.Fill(Absent);
        int count = 0, position = 0;
        foreach (var part in text.Split('/'))
        {
            int start = part.Start.Value;
            if (!isDelta)
            {
                if (count < starts.Length) starts[count] = start;
            }
            else if (count % 2 == 0)
            {
                if (!int.TryParse(text[part], out position)) position = Absent;
            }
            else if ((uint)position < starts.Length)
            {
                starts[position] = start;
            }
            else if (position != Absent)
            {
                Log.Warning($"Could not find PropertyInfo for index {4L * position} in Type {messageName}");
            }
            count++;
        }
        return count;
    }

    public MessageValues From(int first) => new(_text, first < _starts.Length ? _starts[first..] : [], IsDelta);

    public bool HasAny(int count) => _starts[..Math.Min(count, _starts.Length)].ContainsAnyExcept(Absent);

    public bool TryGet(int index, out ReadOnlySpan<char> value)
    {
        value = default;
        if (index >= _starts.Length || _starts[index] == Absent) return false;
        value = _text[_starts[index]..];
        int end = value.IndexOf('/');
        if (end >= 0) value = value[..end];
        return true;
    }
}
