using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Those who wait behind a fighter for their turn.</summary>
public sealed class UnitPanel : Component
{
    private const int MostNames = 4;

    private readonly List<string> _waiting = [];
    private readonly Note[] _lines = [.. Enumerable.Range(0, MostNames + 1).Select(_ => new Note())];

    public UnitPanel(bool isLeft)
    {
        var lines = new Stack(Axis.Vertical) { Stretch = true };
        foreach (var line in _lines)
        {
            line.Align = isLeft ? TextAlign.Left : TextAlign.Right;
            lines.Node.AddChild(line);
        }
        this.With(new Card(lines.Fill(24, 12, 24, 12)).Fill()).Sized(460, 40);
        Node.SetActive(false);
    }

    public int Count => _waiting.Count;

    public void Show(IEnumerable<string> names, bool isVisible)
    {
        _waiting.Clear();
        _waiting.AddRange(names);
        Write();
        Node.SetActive(isVisible && _waiting.Count > 0);
    }

    /// <summary>The next one has gone to fight.</summary>
    public void RemoveFirst()
    {
        if (_waiting.Count > 0) _waiting.RemoveAt(0);
        Write();
        if (_waiting.Count == 0) Node.SetActive(false);
    }

    private void Write()
    {
        for (int i = 0; i < _lines.Length; i++)
        {
            bool isRest = i == MostNames;
            _lines[i].Shown = i < _waiting.Count;
            _lines[i].Text = i >= _waiting.Count ? ""
                : isRest ? LocaProvider.Localize("fight_more_units", (_waiting.Count - MostNames).ToNumberString()) : _waiting[i];
        }
        // It grows downwards, away from the board above it.
        Rect.MovePivot(new(0.5f, 1));
        Rect.Height = 24 + 38 * Math.Min(_waiting.Count, MostNames + 1);
    }
}
