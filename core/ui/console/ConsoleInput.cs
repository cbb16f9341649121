namespace VantorGames.Core.UI.Components;

/// <summary>What the player has written lately. He can leaf through it, round and round.</summary>
public sealed class ConsoleInput
{
    private const int Most = 30;

    private readonly List<string> _lines = [];
    private int _position;

    public void Add(string line)
    {
        _lines.Add(line);
        if (_lines.Count > Most) _lines.RemoveAt(0);
        _position = _lines.Count;
    }

    public void Clear() => _lines.Clear();

    /// <summary>Nothing as long as he has written nothing.</summary>
    /// <param name="step">-1 for what was written before, 1 for what came after.</param>
    public string? Leaf(int step)
    {
        if (_lines.Count == 0) return null;
        _position = step < 0 ? _position - 1 : _position + 1;
        if (_position < 0) _position = _lines.Count - 1;
        if (_position >= _lines.Count) _position = 0;
        return _lines[_position];
    }
}
